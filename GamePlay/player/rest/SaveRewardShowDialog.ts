/*
 * Writes the result of a rest, handed over by SavePowerView as inData, into the summary: stages as
 * level numbers, incomes as they come, the time as a duration and the rewards as pairs of id and
 * count.
 */
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { ShownItem } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import type prefab from "./SaveRewardShowDialog.prefab";

interface Earned {
  saveStageInfo: { startStageId: number; stageIdN: number };
  reward: readonly Pick<ShownItem, "id" | "count">[];
  /** In seconds. */
  time: number;
  /**
   * Finished texts from hourlyIncome, before and after the rest, so they are shown without further
   * formatting.
   */
  starUp: string;
  endUP: string;
}

/** What the street has brought while the screen was dark. */
export class SaveRewardShowDialog extends BaseDialog<typeof prefab, Earned> {
  override oninit(): void {
    const { ui } = this;
    const { saveStageInfo, reward, time, starUp, endUP } = this.inData;
    const stage = (id: number) => format(I18N("第{0}关"), getModel("BattleModel").getStageLvById(id));
    ui.stageThen.text = stage(saveStageInfo.startStageId);
    ui.stageNow.text = stage(saveStageInfo.stageIdN);
    ui.incomeThen.text = starUp;
    ui.incomeNow.text = endUP;
    ui.time.text = format(I18N("睡了{0}"), DateTool.leftTimeFormat(time));
    // Sorted in a copy, because sort works in place and reward is readonly. By id, 11001 comes
    // before 103105.
    ui.rewards.show([...reward].sort((a, b) => a.id - b.id).map(({ id, count }) => [id, count]));
  }
}
