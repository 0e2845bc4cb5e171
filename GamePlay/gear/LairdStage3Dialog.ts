/*
 * Fills the list of stages for the boss: the main gun lends the picture, the boss's stage tells
 * how far things are, and `lordGift` supplies what a stage gives.
 */
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { heroPicture } from "#uikit/icons/heroPicture";
import { showStages } from "../heroes/stages/showStage";
import { lordGift } from "../heroes/stages/stageChange";
import type prefab from "./LairdStage3Dialog.prefab";

export class LairdStage3Dialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const heroes = getModel("HeroesModel");
    showStages(this.ui, heroPicture(heroes.lordGun.id), "lord", heroes.getData().laird.stage, lordGift);
  }
}
