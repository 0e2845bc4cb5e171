/*
 * Offers a hero's next stage and takes it on a tap. The change is worked out on opening, shown and
 * priced from there, and handed on to the celebration once the server has agreed. The caller's
 * updateCall isn't run here but travels along.
 */
import { tab } from "#content/tab";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { heroFacePath } from "#uikit/icons/faceLook";
import type prefab from "./HeroesStageDialog.prefab";
import { showStage, stageOffer } from "./showStage";
import { heroStageChange } from "./stageChange";

export interface StageQuestion {
  /** The hero. */
  id: number;
  /** After the celebration. */
  updateCall?: () => void;
}

export class HeroesStageDialog extends BaseDialog<typeof prefab, StageQuestion> {
  override oninit(): void {
    const { id, updateCall } = this.inData;
    const { star, skinId } = getModel("HeroesModel").getDataById(id)!;
    // Worked out before the request, so the celebration shows the very change that was offered.
    const change = heroStageChange(id);
    showStage(this.ui, change, id);
    this.ui.face.show({ face: heroFacePath(id, skinId), quality: tab.heroBase[id]!.qu, stars: star });
    this.ui.action.show(stageOffer(change));
    this.ui.action.onTap(() => {
      // The server knows the hero by the place in the formation, which is looked up at the tap.
      const gridId = getModel("FormationModel").getPVEGridIdByHeroId(id)!;
      ask("HeroesServer", "HeroAdv", { gridId }, () => {
        this.close();
        ShowDialog("heroesView", "HeroesStage2Dialog", { id, change, updateCall });
      });
    });
  }
}
