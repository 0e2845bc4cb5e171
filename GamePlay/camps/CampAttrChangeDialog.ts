import { BaseDialog } from "#main/BaseView";
import { showPowerChange } from "#uikit/rewards";
import type prefab from "./CampAttrChangeDialog.prefab";
import type { CampAttrSnapshot, CampBonusInfo } from "./CampModel";
import { schoolGrowth, showGrowth, teacherGrowth } from "./growth";

/** Seconds for which each part stands before it can be closed. */
const [SCHOOL, TEACHERS] = [1.3, 1.1];

/** A school brings more than before; then, what all teachers together do. */
export class CampAttrChangeDialog extends BaseDialog<
  typeof prefab,
  {
    campId: number;
    oldData?: CampAttrSnapshot;
    newData?: CampAttrSnapshot;
    oldArmyData?: CampBonusInfo;
    newArmyData?: CampBonusInfo;
  }
> {
  override readonly sound = "sound/power";

  override oninit(): void {
    const { ui } = this;
    const { campId, oldData, newData } = this.inData;
    ui.close.visible = false;
    ui.close.onTap(() => {
      this.close();
      showPowerChange();
    });
    if (!oldData || !newData) return this.showTeachers();
    showGrowth(ui, schoolGrowth(campId, oldData, newData));
    this.delayCall(1000 * SCHOOL, () => this.showTeachers(), 1);
  }
  private showTeachers(): void {
    const { oldArmyData: before, newArmyData: after } = this.inData;
    const grown = before && after ? teacherGrowth(before, after) : [];
    if (!grown.length) return this.mayClose();
    showGrowth(this.ui, grown);
    this.delayCall(1000 * TEACHERS, () => this.mayClose(), 1);
  }
  private mayClose(): void {
    this.ui.close.visible = true;
  }
}
