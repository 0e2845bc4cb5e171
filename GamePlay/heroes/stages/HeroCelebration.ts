/*
 * Fits the celebration to a hero: the id passed in gives both the full-size figure and the owner
 * of the shown skill.
 */
import { getModel } from "#main/ModelManager";
import { Celebration, type Done } from "./Celebration";

export abstract class HeroCelebration extends Celebration<Done & { id: number }> {
  protected figure(): string {
    return getModel("HeroesModel").fullSizeOf(this.inData.id, 1);
  }
  protected override heroId(): number {
    return this.inData.id;
  }
}
