import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { AvatarInfo } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import { Pressable } from "#uikit/pieces/Pressable";
import { countBattleInfo } from "../../fighters/camps";
import type { ServerBattleInfo } from "../../fighters/server";
import type { BattleInstance } from "../../flow/BattleInstance";
import type { battleButtonKids, campBonusKids, fighterPanelKids } from "../parts";

export class BattleButton extends Pressable<Names<typeof battleButtonKids>> {
  show(o: { word: string; state?: string; on?: boolean; locked?: boolean }): void {
    const { word, state, lock } = this.ui;
    const color = o.on ? "good" : "second";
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
  show(o: { name: string; avatarInfo?: Partial<AvatarInfo> }): void {
    this.ui.name.text = o.name;
    IconUtils.showHead(this.ui.head, o.avatarInfo ?? {});
  }
  set hp([now, most]: readonly [now: number, most: number]) {
    this.ui.hp.show(now, most);
  }
}

const camps = [1, 2, 3, 4] as const;
/** By the tier that is reached. */
const pills = ["tex/ui/pill/label", "tex/ui/pill/green", "tex/ui/pill/blue", "tex/ui/pill/purple"];

export class CampBonus extends Piece<Names<typeof campBonusKids>> {
  /** side 0: the player's. `only`: the one camp that counts. */
  show(battle: BattleInstance, side: 0 | 1, only?: number): void {
    const { serverInfo, campAddCount = 3 } = battle.GetBattleInfo();
    const counts = countBattleInfo(serverInfo as ServerBattleInfo)[side];
    for (const n of camps) {
      const count = counts[n] ?? 0;
      const row = tab.campAddition[n];
      const shown = !!row && count > 0 && (!only || only === n);
      this.ui[`camp${n}`].visible = shown;
      if (!shown) continue;
      const tiers = [row.add1, row.add2, row.add3].map(([first]) => first![0]);
      const next = tiers.slice(0, campAddCount).find((tier) => count <= tier) ?? tiers[campAddCount - 1]!;
      this.ui[`name${n}`].text = tab.camp[n]?.name ?? "";
      this.ui[`count${n}`].text = `${count}/${next}`;
      this.ui[`pill${n}`].pic = pills[tiers.filter((tier) => count >= tier).length]!;
    }
  }
  /** A tap on a camp. */
  onCamp(f: (camp: number) => void): void {
    for (const n of camps) this.ui[`camp${n}`].onTap(() => f(n));
  }
}
