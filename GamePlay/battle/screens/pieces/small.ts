import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { ShowDialog } from "#main/BaseView";
import type { AvatarInfo } from "#proto/gen/messages";
import { HeroesUtils } from "#shared/HeroesUtils";
import { IconUtils } from "#uikit/IconUtils";
import { setPowerNumberShow, shortNumber } from "#uikit/numbers";
import { Pressable } from "#uikit/pieces/Pressable";
import { ALL_TIERS, campGoal, pills, tierReached } from "../../../formations/camps/tiers";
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

/** Who fights on a side: a player, or somebody with this picture. */
export interface SideLook {
  name: string;
  avatarInfo?: Partial<AvatarInfo>;
  face?: string;
  power?: number;
  /** A tap on the head tells about them: a row of prompt. */
  about?: number;
}
/** An enemy, a row of pawn. */
export function enemyLook(id: number): SideLook {
  const { name, heroA } = tab.pawn[id]!;
  return { name, face: `tex/ui/heroIcon/${tab.heroArt[heroA]!.art}` };
}

/** Seconds until a blow is over, for whoever looks at the bar. */
const RUNS_DOWN = 0.4;

export class FighterPanel extends Piece<Names<ReturnType<typeof fighterPanelKids>>> {
  override ready(): void {
    const mirrored = this.ui.head.node.place?.right !== undefined;
    this.friend = !mirrored;
    // Both bars run down towards their own face.
    if (mirrored) this.ui.hp.node.scaleX = -1;
  }
  show(o: SideLook): void {
    const { ui } = this;
    ui.name.text = o.name;
    ui.strength.visible = !!o.power;
    ui.power.text = setPowerNumberShow(o.power ?? 0);
    if (o.face) ui.head.show({ face: o.face });
    else IconUtils.setHeadPicByAvatarInfo(ui.head, o.avatarInfo, true, true);
    const { about: bossDucId } = o;
    ui.more.visible = !!bossDucId;
    ui.head.onTap(
      bossDucId ? () => ShowDialog("heroView", "HeroDesDia", { bossDucId, endNode: ui.head.node }) : undefined,
    );
  }
  /** On the viewer's side, wherever it stands. */
  set friend(on: boolean) {
    this.ui.plate.pic = on ? "tex/ui/fight/ours" : "tex/ui/fight/theirs";
    this.ui.left.fillPic = on ? "tex/ui/bar/goodL" : "tex/ui/bar/dangerL";
  }
  /** What is lost runs down in white. */
  set hp([now, most, text = `${shortNumber(now)}/${shortNumber(most)}`]: readonly [
    now: number,
    most: number,
    text?: string,
  ]) {
    const { left, lost, hpText } = this.ui;
    hpText.text = text;
    const share = most > 0 ? now / most : 1;
    if (share === left.progress) return;
    left.progress = share;
    stopTweens(lost);
    if (lost.progress > share) tween(lost).to(RUNS_DOWN, { progress: share }, "quadIn").start();
    else lost.progress = share;
  }
}

export class CampCount extends Pressable<Names<typeof campCountKids>> {
  /** `most`: the highest tier that counts in this battle. */
  show(camp: number, count: number, most: number): void {
    const { ui } = this;
    ui.pill.pic = pills[tierReached(camp, count)]!;
    ui.icon.pic = HeroesUtils.getHeroCampPath(0, camp);
    ui.count.text = `${count}/${campGoal(camp, count, most)}`;
  }
}

const camps = [1, 2, 3, 4] as const;

export class CampBonus extends Piece<Names<ReturnType<typeof campBonusKids>>> {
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
