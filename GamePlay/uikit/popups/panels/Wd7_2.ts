import { tab } from "#content/tab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { HintPanel } from "../tips/HintPanel";
import type prefab from "./Wd7_2.prefab";

export interface BlessingShown {
  /** A row of rogueBless. */
  id: number;
  /** It is on offer: one more of its suit would be there. */
  pro?: boolean;
}
/** Owned once, and can be raised. */
const RAISABLE = 1;
const TURN = 0.12;
const BLINK = 1;
const FADED = 110;

/** A blessing as a card: on its back stands the suit it belongs to. */
export class Wd7_2 extends HintPanel<typeof prefab, BlessingShown> {
  override oninit(): void {
    const { ui } = this;
    const { id } = this.inData.data;
    const run = getModel("ExplorationModel");
    const { name, des, des1, quality, icon, group = 0 } = tab.rogueBless[id]!;
    const suit = tab.rogueBlessSuit[group];
    ui.icon.show({ icon, quality });
    ui.name.text = I18N(name);
    ui.name.style = `q${quality}`;
    ui.des.text = I18N(run.getIsCanLevelUp(id) === RAISABLE ? des1 : des);
    ui.suit.visible = ui.pips.visible = !!suit;
    if (!suit) return;
    ui.suit.text = `${I18N(suit.name)} ›`;
    this.showSuit(suit.condition);
    ui.card.onTap(() => this.turnOver());
  }

  private showSuit(members: readonly number[]): void {
    const { heading, members: names, count, turn, pips } = this.ui;
    const owned = new Set(Object.keys(getModel("ExplorationModel").blessings).map(Number));
    const have = members.filter((id) => owned.has(id)).length;
    heading.text = Lang("ROGUE_TEXT_65");
    turn.text = Lang("ROGUE_TEXT_92");
    names.show(members, ({ member }, id) => {
      member.text = I18N(tab.rogueBless[id]!.name);
      member.node.opacity = owned.has(id) ? 255 : FADED;
    });
    count.text = `${have}/${members.length}`;
    const { pro } = this.inData.data;
    const lit = pro ? Math.min(have + 1, members.length) : have;
    pips.show(members, ({ pip }, _, i) => {
      pip.pic = `tex/ui/mark/starM${i < lit ? 1 : 0}`;
      if (pro && i === lit - 1)
        tween(pip.node)
          .repeat(Number.POSITIVE_INFINITY, (t) => t.to(BLINK, { opacity: 0 }).to(BLINK, { opacity: 255 }))
          .start();
    });
  }
  private turnOver(): void {
    const { card, front, back } = this.ui;
    stopTweens(card.node);
    tween(card.node)
      .to(TURN, { scaleX: 0 })
      .call(() => {
        front.visible = !front.visible;
        back.visible = !front.visible;
      })
      .to(TURN, { scaleX: 1 })
      .start();
  }
}
