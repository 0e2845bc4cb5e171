import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import { CAMP_TOWERS } from "../towerRules";
import { fillGoal, GoalState, listGoals } from "./goals";
import type prefab from "./TowerJinDuRewardDialog.prefab";

/** Rewards for whoever climbs all four towers of the camps: the lowest of them counts. */
export class TowerJinDuRewardDialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("TowerCampModel");
  private taken = this.model.getCampTowerJdReward() ?? 0;

  override oninit(): void {
    this.ui.title.text = Lang("ZYPT_21");
    this.ui.about.text = Lang("ZYPT_20");
    this.refresh();
  }

  private refresh(): void {
    const { ui, model } = this;
    const goals = Object.values(tab.towerJD).map((row) => ({ ...row!, rewards: row!.jd }));
    const taken = model.getCampTowerJdReward() ?? 0;
    const listed = listGoals(goals, model.getCampTowerMinCengNum(), taken, this.taken);
    this.taken = taken;
    ui.wares.show(goals.flatMap(({ rewards }) => rewards));
    ui.goals.show(listed, (cell, goal) => fillGoal(cell, goal, format(Lang("ZYPT_5"), goal.tg)), {
      take: () => claim("TowerServer", "TakeCampMinReward", {}, () => this.refresh()),
    });
    // When all is claimed, the last goal stays, and every bar is full.
    const next = listed.find(({ state }) => state !== GoalState.Taken) ?? goals.at(-1)!;
    for (const id of CAMP_TOWERS) ui[`camp${id}`].show(Math.min(model.getSingleCampTowerNum(id), next.tg), next.tg);
  }
}
