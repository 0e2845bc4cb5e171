import { AudioManager } from "#main/AudioManager";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { HeroesUtils } from "../heroes/HeroesUtils";
import { showStage } from "../heroes/stages/showStage";
import type { StageChange } from "../heroes/stages/stageChange";
import type prefab from "./LairdStage2Dialog.prefab";
import type { LordStageQuestion } from "./LairdStageDialog";

/** The shop has taken the stage. */
export class LairdStage2Dialog extends BaseDialog<typeof prefab, LordStageQuestion & { change: StageChange }> {
  override oninit(): void {
    const { change, updateCall } = this.inData;
    const heroes = getModel("HeroesModel");
    AudioManager.playSound("sound/Common_herostage_up");
    showStage(this.ui, change);
    this.ui.figure.pic = HeroesUtils.getHeroLihui(heroes.getHeroArtByHeroId(heroes.mainGunId)!.art);
    this.ui.outside.onTap(() => {
      this.close();
      updateCall?.();
    });
  }
}
