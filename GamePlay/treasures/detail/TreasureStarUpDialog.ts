import { layout } from "#engine/layout";
import { screen } from "#engine/screen";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Treasure } from "#proto/gen/messages";
import { showPowerChange } from "#uikit/rewards";
import { describeStar } from "../describe";
import { starOf } from "../rules/treasureRules";
import { showSections } from "../showSections";
import type prefab from "./TreasureStarUpDialog.prefab";

/** Taps in the first moment, in ms, are still meant for the button that led here. */
const SETTLE = 500;
/** All that stands above and below the list. */
const AROUND = 640;

/** A treasure has another star: before, and now. */
export class TreasureStarUpDialog extends BaseDialog<
  typeof prefab,
  { id: number; oldInfo: Pick<Treasure, "star">; closeCb?: () => void }
> {
  override readonly sound = "sound/starUp";
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { ui } = this;
    const { id, oldInfo } = this.inData;
    ui.wonder.show({ id, mood: "sing" });
    ui.wonder.hop(0.2);
    ui.before.show(starOf(oldInfo));
    ui.after.show(getModel("TreasureModel").grownOf(id).star);
    showSections(ui.does, describeStar(id));
    layout();
    ui.room.node.replace({ h: Math.min(ui.does.node.h, screen.h - AROUND) });
    this.delayCall(SETTLE, () => ui.outside.onTap(() => this.leave()), 1);
  }
  private leave(): void {
    this.close();
    showPowerChange(this.inData.closeCb);
  }
}
