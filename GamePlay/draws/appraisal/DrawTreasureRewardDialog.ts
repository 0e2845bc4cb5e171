/*
 * Lists the milestones that the tries in the appraisal pool lead up to, with the rewards of each
 * and a button to take them. Every refresh builds the whole dialog anew from the task table and
 * the model's record, so no state is kept here between two draws. A claim only sends the request;
 * the cell itself is not changed by the tap.
 */
import { tab } from "#content/tab";
import type { TreasureTask } from "#content/tables/draws/treasureTask";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import { APPRAISALS } from "./appraisalRules";
import type prefab from "./DrawTreasureRewardDialog.prefab";

/** Presents for coming often: first those that are still to come, then the last ones that were taken. */
export class DrawTreasureRewardDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    this.keepDrawn(() => this.refresh(), "DrawTreasureModel");
  }
  private refresh(): void {
    const { ui } = this;
    const { times = 0, takenIds = [] } = getModel("DrawTreasureModel").getDataById(APPRAISALS);
    const isTaken = ({ id }: TreasureTask) => takenIds.includes(id);
    const all = Object.values(tab.treasureTask).map((row) => row!);
    // Both filters keep the order of the table: of rows 1 to 4 with 1 and 2 taken, the list reads
    // 3, 4, 2, 1.
    const rows = [...all.filter((row) => !isTaken(row)), ...all.filter(isTaken).reverse()];
    ui.total.text = format(Lang("TREASURE_CARDTIMES"), times);
    ui.wares.show(all.flatMap(({ re }) => re));
    ui.milestones.show(
      rows,
      (cell, row) => {
        const taken = isTaken(row);
        cell.caption.text = format(Lang("TREASURE_MILESTONE"), row.times);
        cell.progress.show(times, row.times);
        cell.rewards.show(row.re);
        cell.done.visible = taken;
        // Reaching the number exactly is enough: 50 tries can claim a row of 50. A row out of
        // reach shows neither mark nor button.
        cell.claim.visible = !taken && times >= row.times;
      },
      {
        claim: ({ id }) =>
          claim("DrawServer", "TreasureTakeAwd", { id: APPRAISALS, ids: [id] }, undefined, { type: 2 }),
      },
    );
  }
}
