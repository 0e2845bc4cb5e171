import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import type { LiveSeat } from "./LiveModel";
import type prefab from "./VtuberLiveRewardDialog.prefab";

/** What a show brings at each of its levels; today's is lit. */
export class VtuberLiveRewardDialog extends BaseDialog<typeof prefab, { vtubers: readonly LiveSeat[] }> {
  override oninit(): void {
    const { currentLevel } = getModel("VtuberModel").getCurrentLiveLevelProcessByArr(this.inData.vtubers);
    const { rows } = this.ui;
    rows.show(
      Object.values(tab.vtuberLiveAward).map((row) => row!),
      (cell, { level, award }) => {
        cell.ground.pic = level === currentLevel ? "tex/ui/panel/lord" : "tex/ui/panel/card";
        cell.level.text = format(Lang("VTUBER_UI_4"), level);
        cell.award.show(award);
      },
    );
  }
}
