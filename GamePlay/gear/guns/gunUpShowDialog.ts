import { getModel } from "#main/ModelManager";
import { type GunSkill, wayAt } from "#uikit/popups/panels/gunSkills";
import { Celebration, type Done } from "../../heroes/stages/Celebration";
import { salvo, shotPictures } from "./salvo";

export type GunRisen = Done & { param: { id: number } };
/** The first shot, in ms. */
const READY = 500;

/** A main gun has a star more, and shows at once how it shoots now. */
export class gunUpShowDialog extends Celebration<GunRisen> {
  override readonly sound = "sound/starUp";

  protected figure(): string {
    return getModel("HeroesModel").fullSizeOf(this.inData.param.id);
  }
  private get way(): GunSkill {
    const { id } = this.inData.param;
    return wayAt(id, getModel("HeroesModel").getGunDataById(id).star);
  }
  override setEnterData(): void {
    this.preloadResList = [this.figure(), ...shotPictures(this.inData.param.id, this.way)];
  }
  override oninit(): void {
    super.oninit();
    this.delayCall(READY, () => salvo(this.ui.figure.node, this.inData.param.id, this.way), 1);
  }
}
