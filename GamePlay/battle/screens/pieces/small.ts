import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import type { AvatarInfo } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import { setPowerNumberShow } from "#uikit/numbers";
import { Pressable } from "#uikit/pieces/Pressable";
import { campGoal } from "../../../formations/teams";
import { HeroesUtils } from "../../../heroes/HeroesUtils";
import { countBattleInfo } from "../../fighters/camps";
import type { ServerBattleInfo } from "../../fighters/server";
import type { BattleInstance } from "../../flow/BattleInstance";
import type { battleButtonKids, campBonusKids, campCountKids, fighterPanelKids } from "../parts";

export class BattleButton extends Pressable<Names<typeof battleButtonKids>> {
  /** off: not yet. */
  show(o: { word: string; state?: string; on?: boolean; off?: boolean; locked?: boolean }): void {
    const { word, state, lock } = this.ui;
    const color = o.off ? "off" : o.on ? "good" : "second";
    this.pic = `tex/ui/btn/sq/${color}`;
    word.text = o.word;
    word.style = `${color}M`;
    word.node.replace({ y: o.state ? 17 : 2 });
    state.text = o.state ?? "";
    state.style = `${color}S`;
    lock.visible = !!o.locked;
  }
}

export class FighterPanel extends Piece<Names<ReturnType<typeof fighterPanelKids>>> {
  show(o: { name: string; avatarInfo?: Partial<AvatarInfo>; power?: number }): void {
    const { ui } = this;
    ui.name.text = o.name;
    ui.strength.visible = !!o.power;
    ui.power.text = setPowerNumberShow(o.power ?? 0);
    IconUtils.setHeadPicByAvatarInfo(ui.head, o.avatarInfo, true, true);
  }
  set hp([now, most]: readonly [now: number, most: number]) {
    this.ui.hp.show(now, most);
  }
}

/** Of a camp's bonus, where the battle names no other number. */
export const ALL_TIERS = 3;
/** By the tier that is reached. */
const pills = ["tex/ui/pill/label", "tex/ui/pill/green", "tex/ui/pill/blue", "tex/ui/pill/purple"];

export class CampCount extends Pressable<Names<typeof campCountKids>> {
  /** `most`: the highest tier that counts in this battle. */
  show(camp: number, count: number, most: number): void {
    const { ui } = this;
    const { next, reached } = campGoal(camp, count, most);
    ui.pill.pic = pills[reached]!;
    ui.icon.pic = HeroesUtils.getHeroCampPath(0, camp);
    ui.count.text = `${count}/${next}`;
  }
}

const camps = [1, 2, 3, 4] as const;

export class CampBonus extends Piece<Names<typeof campBonusKids>> {
  /** side 0: the player's. `only`: the one camp that counts. */
  show(battle: BattleInstance, side: 0 | 1, only?: number): void {
    const { serverInfo, campAddCount = ALL_TIERS } = battle.GetBattleInfo();
    const counts = countBattleInfo(serverInfo as ServerBattleInfo)[side];
    for (const n of camps) {
      const count = counts[n] ?? 0;
      const camp = this.ui[`camp${n}`];
      camp.visible = !!tab.campAddition[n] && count > 0 && (!only || only === n);
      if (camp.visible) camp.show(n, count, campAddCount);
    }
  }
  /** A tap on a camp. */
  onCamp(f: (camp: number, place: Node) => void): void {
    for (const n of camps) this.ui[`camp${n}`].onTap(() => f(n, this.ui[`camp${n}`].node));
  }
}
