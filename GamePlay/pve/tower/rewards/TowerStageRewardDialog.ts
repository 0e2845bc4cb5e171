import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import { claim } from "#uikit/claim";
import { CAMP_TOWERS } from "../towerRules";
import { fillGoal, listGoals } from "./goals";
import type prefab from "./TowerStageRewardDialog.prefab";

/** Rewards for floors in each of the camps' towers. */
export class TowerStageRewardDialog extends BaseDialog<typeof prefab, { towerId: number }> {
  private readonly model = getModel("TowerCampModel");
  private towerId = 0;
  private taken = 0;

  override oninit(): void {
    const { title, towers } = this.ui;
    const { towerId } = this.inData;
    title.text = LangWithParam("ZYPT_23", [Lang(tab.towerZ[towerId]!.bt)]);
    towers.changed = (i) => this.choose(CAMP_TOWERS[i]!);
    towers.choose(towerId - 1);
  }
  private choose(towerId: number): void {
    this.towerId = towerId;
    this.taken = this.model.getCampTowerStageRewardById(towerId);
    this.refresh();
    this.ui.goals.scrollTo(0);
  }

  private refresh(): void {
    const { ui, model, towerId } = this;
    const goals = model.getCampTowerStageData(towerId).map((row) => ({ ...row, rewards: row.jl }));
    const taken = model.getCampTowerStageRewardById(towerId);
    const listed = listGoals(goals, model.getSingleCampTowerNum(towerId), taken, this.taken);
    this.taken = taken;
    const tower = Lang(tab.towerZ[towerId]!.bt);
    ui.wares.show(goals.flatMap(({ rewards }) => rewards));
    ui.goals.show(listed, (cell, goal) => fillGoal(cell, goal, LangWithParam("ZYPT_22", [tower, goal.tg])), {
      take: () => claim("TowerServer", "TakeCampReward", { id: towerId }, () => this.refresh()),
    });
    for (const [i, id] of CAMP_TOWERS.entries()) ui.towers.red(i, model.getSingleStageRewardRed(id));
  }
}
