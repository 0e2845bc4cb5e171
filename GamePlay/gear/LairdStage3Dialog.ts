import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { showStages } from "../heroes/stages/showStage";
import { lordGift } from "../heroes/stages/stageChange";
import type prefab from "./LairdStage3Dialog.prefab";

export class LairdStage3Dialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    showStages(this.ui, getModel("HeroesModel").getData().laird.stage, lordGift);
  }
}
