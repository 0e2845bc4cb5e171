import { getModel } from "#main/ModelManager";
import { Celebration, type Done } from "../heroes/stages/Celebration";

/** The shop has taken the stage. */
export class LairdStage2Dialog extends Celebration<Done> {
  protected readonly sound = "sound/Common_herostage_up";
  protected figure(): string {
    const heroes = getModel("HeroesModel");
    return heroes.fullSizeOf(heroes.mainGunId);
  }
}
