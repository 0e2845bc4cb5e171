/*
 * Asks whether the boss shall take the next stage. The change is worked out once at the opening,
 * and both the comparison and the button's offer are drawn from it.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { advanceLord } from "../heroes/stages/advanceLord";
import { showStage, stageOffer } from "../heroes/stages/showStage";
import { lordStageChange } from "../heroes/stages/stageChange";
import type prefab from "./LairdStageDialog.prefab";

export interface LordStageQuestion {
  /** After the celebration. */
  updateCall?: () => void;
}

export class LairdStageDialog extends BaseDialog<typeof prefab, LordStageQuestion> {
  override oninit(): void {
    const { mainGunId } = getModel("HeroesModel");
    const change = lordStageChange();
    showStage(this.ui, change);
    // The boss's face in the main gun's quality, as the boss has no row of his own here.
    this.ui.face.show({ face: "tex/ui/heroIcon/chef", quality: tab.heroBase[mainGunId]!.qu });
    this.ui.action.show(stageOffer(change));
    // `advanceLord` gets the closing as a function and decides when it runs.
    this.ui.action.onTap(() => advanceLord(this.inData.updateCall, () => this.close()));
  }
}
