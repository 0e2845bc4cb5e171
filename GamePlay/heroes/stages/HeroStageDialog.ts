import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type prefab from "./HeroStageDialog.prefab";
import { showStages } from "./showStage";
import { heroGift } from "./stageChange";

export class HeroStageDialog extends BaseDialog<typeof prefab, { id: number }> {
  override oninit(): void {
    const { id } = this.inData;
    showStages(this.ui, getModel("HeroesModel").getDataById(id)!.stage, (stage) => heroGift(id, stage));
  }
}
