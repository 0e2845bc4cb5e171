import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import type prefab from "./TowerDailyRewardDialog.prefab";

/** What all floors of the camps' towers pay together, once a day. */
export class TowerDailyRewardDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { take, ok } = this.ui;
    ok.onTap(() => this.close());
    take.onTap(() => claim("TowerServer", "TakeCampDayReward", {}, undefined, { callBack: () => this.close() }));
    this.keepDrawn(() => this.draw(), "TowerCampModel");
  }
  /** At midnight what was promised is due. */
  private draw(): void {
    const { total, about, rewards, take, ok } = this.ui;
    const model = getModel("TowerCampModel");
    const due = model.getDailyRewardRed();
    take.visible = due;
    ok.visible = !due;
    total.text = due
      ? format(Lang("ZYPT_1"), model.getBeforeDayCampTowerNum())
      : format(Lang("ZYPT_3"), model.getCampTowerTotalNum());
    about.text = Lang(due ? "ZYPT_2" : "ZYPT_4");
    rewards.show(model.getCampTowerTotalReward());
  }
}
