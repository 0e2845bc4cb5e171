import { BaseDialog } from "#main/BaseView";
import type prefab from "./CampBonusAttrChangeDialog.prefab";
import type { CampBonusInfo } from "./CampModel";
import { showGrowth, teacherGrowth } from "./growth";

/** All teachers together bring more than before. */
export class CampBonusAttrChangeDialog extends BaseDialog<
  typeof prefab,
  { campId: number; oldArmyData: CampBonusInfo; newArmyData: CampBonusInfo; cb?: () => void }
> {
  override oninit(): void {
    const { oldArmyData, newArmyData, cb } = this.inData;
    showGrowth(this.ui, teacherGrowth(oldArmyData, newArmyData));
    this.ui.close.onTap(() => {
      this.close();
      cb?.();
    });
  }
}
