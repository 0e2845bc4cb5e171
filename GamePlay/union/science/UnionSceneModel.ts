import { tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";
import type { UnionResearch } from "#content/tables/union/unionResearch";
import type { UnionScience } from "#content/tables/union/unionScience";
import type { UnionSkill } from "#content/tables/union/unionScienceA";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { GuildTech } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import {
  ingredientLevel,
  ingredientStep,
  JOBS,
  juiceOf,
  levelsOf,
  nextTry,
  ORDERS,
  powerForAll,
  powerForJob,
  recipeLevel,
  recipeStep,
} from "./scienceRules";

/** Jars on a shelf. */
const SHELF = 10;
export const affords = ([item, count]: Price): boolean => getModel("ItemModel").getCountByItemId(item) >= count;

/** What the guild's test kitchen has taught the player's crew. */
export class UnionSceneModel extends BaseModel<undefined, Partial<GuildTech>> {
  getBaseData(): Partial<GuildTech> {
    return this._baseData;
  }

  // ---- recipes
  getSkillItemDataByCarId(job: number, order: number): UnionScience {
    const { row, level } = ingredientStep(this._baseData, job, order);
    return level ? row : { ...row, lv: 0 };
  }
  getMainSkillData(job: number): UnionSkill {
    const { row, level } = recipeStep(this._baseData, job);
    return level ? row : { ...row, lv: 0 };
  }
  getCurCareerAllLevel(job: number): number {
    return levelsOf(this._baseData, job);
  }
  /** The ingredients are not good enough for the next recipe. */
  checkNormalSkillLimit(job: number): boolean {
    return recipeStep(this._baseData, job).isHeld;
  }
  getProgress(job: number): number {
    return juiceOf(this._baseData, job);
  }
  getResetTime(job: number): number {
    return this._baseData.careerInfo?.[job]?.resetCD ?? 0;
  }
  getAttrId(job: number, order: number): number {
    return ingredientStep({}, job, order).row.attr[0];
  }
  /** Of an attribute, all that an ingredient gives now. */
  getAttrValue(job: number, order: number): number {
    return ingredientLevel(this._baseData, job, order) && this.getSkillItemDataByCarId(job, order).attr[1];
  }
  getRecipeLevel(job: number): number {
    return recipeLevel(this._baseData, job);
  }

  // ---- research
  getResearchData(): UnionResearch {
    return nextTry(this._baseData).row;
  }
  getResearchId(): number {
    return this._baseData.researchId ?? 0;
  }
  getResearchTimes(): number {
    return this._baseData.researchTimes ?? 0;
  }
  getResAttrId(k: number): number {
    return tab.unionResearch[1]!.attrA[k - 1]![0];
  }
  /** All tries together. */
  getAllResearchLevel(): number {
    let tries = this.getResearchTimes();
    for (let id = 1; id < this.getResearchId(); id++) tries += tab.unionResearch[id]!.times;
    return tries;
  }
  /** Its place on the shelf, from 1. */
  getRecycleResearchId(): number {
    const id = this.getResearchId();
    return id && (id % SHELF || SHELF);
  }
  checkIsResearchMax(): boolean {
    return nextTry(this._baseData).isOver;
  }

  // ---- red dots
  checkAttrRedPoint(job: number, order: number): boolean {
    const { next, isHeld } = ingredientStep(this._baseData, job, order);
    return !!next && !isHeld && affords(next.cost);
  }
  checkSkillRedPoint(job: number): boolean {
    const { next, isHeld } = recipeStep(this._baseData, job);
    return !!next && !isHeld && affords(next.cost);
  }
  /** A new recipe, or enough for every ingredient that can go on. */
  checkCareerRedPoint(job: number): boolean {
    if (this.checkSkillRedPoint(job)) return true;
    const open = ORDERS.map((order) => ingredientStep(this._baseData, job, order)).filter(
      ({ next, isHeld }) => next && !isHeld,
    );
    return open.length > 0 && open.every(({ next }) => affords(next!.cost));
  }
  /** It is worth the way when there is something for all of them. */
  checkUpgradeRedPoint(): boolean {
    return JOBS.every((job) => this.checkCareerRedPoint(job));
  }
  checkForGingRedPoint(): boolean {
    const { isOver, cost } = nextTry(this._baseData);
    return SystemUtils.isOpen("unionResearch") && !isOver && affords(cost);
  }
  getTechRedPoint(): boolean {
    return SystemUtils.isOpen("unionSkill") && (this.checkForGingRedPoint() || this.checkUpgradeRedPoint());
  }

  // ---- power
  getPower(): { allPower: number; jobPower: { [job: number]: number } } {
    const { careerInfo = {} } = this._baseData;
    return {
      allPower: powerForAll(this._baseData),
      jobPower: Object.fromEntries(
        Object.keys(careerInfo).map((job) => [job, powerForJob(this._baseData, Number(job))]),
      ),
    };
  }
}
