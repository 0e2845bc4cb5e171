import { tab } from "#content/tab";
import { BaseView, ShowAnimType, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { showPowerChange } from "#uikit/rewards";
import { describe } from "../describe";
import { showSections } from "../showSections";
import type prefab from "./TreasureGetView.prefab";

/** Taps in the first moment, in ms, are still meant for the button that led here. */
const SETTLE = 600;

/** Somebody new has woken up. With the last one of a suit, the suit begins to sing. */
export class TreasureGetView extends BaseView<typeof prefab, { id: number; needCheck?: boolean }> {
  override readonly sound = "sound/reward";
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { ui } = this;
    const { id } = this.inData;
    const { qu, name, des } = tab.treasure[id]!;
    ui.wall.tint = HeroesUtils.qualityLight(qu);
    ui.quality.show(qu);
    ui.name.text = Lang(name);
    ui.about.text = I18N(des);
    ui.wonder.show({ id, mood: "sing" });
    ui.wonder.drop(() => ui.wonder.hop(0.3));
    showSections(ui.does, describe({ id }));
    this.delayCall(SETTLE, () => ui.outside.onTap(() => this.leave()), 1);
    showPowerChange();
  }
  private leave(): void {
    const { id, needCheck = true } = this.inData;
    this.close();
    if (needCheck && getModel("TreasureModel").checkNewSuitActive(id))
      ShowDialog("treasure", "TreasureActive2Dialog", { id });
  }
}
