import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { I18N } from "#main/text";
import { showPowerChange } from "#uikit/rewards";
import type { VehicleRecord } from "./BookRecords";
import type prefab from "./BookUpStarSucessDialog.prefab";
import { driveIn } from "./driveIn";
import { bonusLines, showBonuses } from "./showBonuses";
import { ridePicture, skillName, skillOrPromise } from "./vehicleLook";
import { levelCap, starBonuses } from "./vehicleRules";

/** Taps in the first moment, in ms, are still meant for the button that led here. */
const SETTLE = 500;

/** The vehicle, as it was before, has a star more. */
export class BookUpStarSucessDialog extends BaseDialog<typeof prefab, { itemData: VehicleRecord }> {
  override readonly sound = "sound/starUp";
  override showAnimType: number = ShowAnimType.None;

  override setEnterData(): void {
    this.preloadResList = [ridePicture(this.inData.itemData.id)];
  }
  override oninit(): void {
    const { ui } = this;
    const { id, star } = this.inData.itemData;
    ui.ride.show(ridePicture(id));
    driveIn(ui.ride.node);
    ui.before.show(star);
    ui.after.show(star + 1);
    const caps = { what: I18N("等级上限"), now: String(levelCap(star)), next: String(levelCap(star + 1)) };
    showBonuses(ui.bonuses, [...bonusLines(starBonuses(id, star), starBonuses(id, star + 1)), caps]);
    ui.skill.text = skillName(id, star + 1);
    ui.words.text = skillOrPromise(id, star + 1);
    this.delayCall(SETTLE, () => ui.outside.onTap(() => this.leave()), 1);
  }
  private leave(): void {
    this.close();
    showPowerChange();
  }
}
