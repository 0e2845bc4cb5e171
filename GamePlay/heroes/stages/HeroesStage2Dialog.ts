import { AudioManager } from "#main/AudioManager";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { HeroesUtils } from "../HeroesUtils";
import type prefab from "./HeroesStage2Dialog.prefab";
import type { StageQuestion } from "./HeroesStageDialog";
import { showStage } from "./showStage";
import type { StageChange } from "./stageChange";

/** The hero has taken the stage. */
export class HeroesStage2Dialog extends BaseDialog<typeof prefab, StageQuestion & { change: StageChange }> {
  override oninit(): void {
    const { id, change, updateCall } = this.inData;
    AudioManager.playSound("sound/Common_herostage_up");
    showStage(this.ui, change, id);
    this.ui.figure.pic = HeroesUtils.getHeroLihui(getModel("HeroesModel").getHeroArtByHeroId(id, 1)!.art);
    this.ui.outside.onTap(() => {
      this.close();
      updateCall?.();
    });
  }
}
