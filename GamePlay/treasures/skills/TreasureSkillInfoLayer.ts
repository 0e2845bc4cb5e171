import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { FormationType } from "#shared/FormationType";
import { heroesOf } from "#shared/teams";
import { heroPicture } from "#uikit/icons/heroPicture";
import { showOnlookers } from "../onlookers";
import type prefab from "./TreasureSkillInfoLayer.prefab";

/** Explains what treasures add to heroes: two of them do it. */
export class TreasureSkillInfoLayer extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { left, right, hero } = this.ui;
    showOnlookers([left, right], "sing", "sing");
    for (const [i, one] of [left, right].entries()) one.hop(0.2 * (i + 1));
    const [team] = getModel("FormationModel").getDataByType(FormationType.PVE) ?? [];
    const [first] = team ? heroesOf(team) : [];
    hero.visible = !!first;
    if (first) hero.show(heroPicture(first));
  }
}
