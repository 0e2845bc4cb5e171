import { getModel } from "#main/ModelManager";
import { HeroesUtils } from "../HeroesUtils";
import { Celebration, type Done } from "./Celebration";

export abstract class HeroCelebration extends Celebration<Done & { id: number }> {
  protected figure(): string {
    return HeroesUtils.getHeroLihui(getModel("HeroesModel").getHeroArtByHeroId(this.inData.id, 1)!.art);
  }
  protected override heroId(): number {
    return this.inData.id;
  }
}
