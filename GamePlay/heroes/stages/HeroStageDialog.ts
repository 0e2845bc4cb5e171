/*
 * Lists the stages of one hero with the gift of each. The stage reached is read once on opening,
 * and showStages gets a function that looks up the gift for any stage it asks about.
 */
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { heroPicture } from "#uikit/icons/heroPicture";
import type prefab from "./HeroStageDialog.prefab";
import { showStages } from "./showStage";
import { heroGift } from "./stageChange";

export class HeroStageDialog extends BaseDialog<typeof prefab, { id: number }> {
  override oninit(): void {
    const { id } = this.inData;
    const { stage: reached } = getModel("HeroesModel").getDataById(id)!;
    showStages(this.ui, heroPicture(id), "hero", reached, (stage) => heroGift(id, stage), id);
  }
}
