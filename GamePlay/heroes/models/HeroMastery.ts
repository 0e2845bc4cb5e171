/*
 * Answers how many stars a hero's fragments allow and whether its awakening can advance. Star
 * questions go through starsAhead with the current fragment count, and the results per hero feed
 * the list and the totals. Awakening questions start from the id and progress in the hero's record
 * and leave the verdict to the awakening rules. The class stores nothing itself, so answers follow
 * records and bag as they stand.
 */
import { tab } from "#content/tab";
import type { Awakening } from "#content/tables/heroes/heroHang";
import { getModel } from "#main/ModelManager";
import {
  type AwakeningLabel,
  awakeningLabel,
  awakeningRow,
  isFullyAwake,
  mayPass,
  nextStep,
  PER_STAGE,
  skillLevels,
} from "../rules/awakening";
import { type StarsAhead, starsAhead } from "../rules/starRules";
import { HeroChecks } from "./HeroChecks";
import type { HeroRecord } from "./records";

const VEHICLE_DAY = 4;
const VEHICLE_STARS = 12;

/** Growth beyond the next step: many stars at once and awakenings. */
export class HeroMastery extends HeroChecks {
  // ---- stars ----
  checkUpStarTimes(heroId: number, star: number): number {
    return starsAhead(star, this.countChips(heroId)).times;
  }
  getUpStarToLimitCost(heroId: number, star: number): Omit<StarsAhead, "times"> {
    const { costCount, limitCost } = starsAhead(star, this.countChips(heroId));
    return { costCount, limitCost };
  }
  getHeroAddStarNums(): number {
    // The first star is not counted as added: heroes at 1, 3 and 5 stars give 0 + 2 + 4 = 6.
    return Object.values(this.getData().hero).reduce((sum, { star }) => sum + star - 1, 0);
  }
  /** Heroes who can take stars, and how many. */
  getHeroCanUpStarData(): { heroData: HeroRecord; canStarNum: number; quility: number }[] {
    // Quality outranks the number of stars: quality 5 with one star ahead comes before quality 4
    // with three. getHeroCanUpStarNums counts heroes by this list's length and so relies on the
    // filter.
    return Object.values(this.getData().hero)
      .map((heroData) => ({
        heroData,
        canStarNum: this.checkUpStarTimes(heroData.id, heroData.star),
        quility: tab.heroBase[heroData.id]!.qu,
      }))
      .filter(({ canStarNum }) => canStarNum > 0)
      .sort((a, b) => b.quility - a.quility || b.canStarNum - a.canStarNum);
  }
  getHeroCanUpStarNums(): [stars: number, heroes: number] {
    const all = this.getHeroCanUpStarData();
    return [all.reduce((sum, { canStarNum }) => sum + canStarNum, 0), all.length];
  }

  // ---- awakenings ----
  getHangCfgDataById(heroId: number, awakenId: number): Awakening | null {
    return awakeningRow(heroId, awakenId) ?? null;
  }
  /** Levels that a whole stage adds to all skills. */
  getHangEsDataById(heroId: number, stage: number): number | null {
    const last = this.getHangCfgDataById(heroId, stage * PER_STAGE);
    return last && skillLevels(last);
  }
  getHangUpItemData(heroId: number): Awakening | null {
    return this.getHangCfgDataById(heroId, this.getHeroDataByHeroId(heroId)?.HeroAwakenId ?? 0);
  }
  getHeroHangStage(heroId: number): number {
    return this.getHangUpItemData(heroId)?.stage ?? 0;
  }
  getOtherHeroHangStage(heroId: number, awakenId: number): number {
    return this.getHangCfgDataById(heroId, awakenId)?.stage ?? 0;
  }
  checkStageHangMax(heroId: number, awakenId: number, progress: number): boolean {
    const row = awakeningRow(heroId, awakenId);
    return !!row && isFullyAwake(row, progress);
  }
  /** 1 when the next step can be taken; the first needs no more than the last star, and new stages begin for free. */
  checkUpHang(heroId: number): 0 | 1 {
    const state = this.checkHang(heroId);
    // 0 and 1 are already the answer here. Past this line the hero is owned and HeroAwakenId is
    // not 0, which the assertions below rely on.
    if (state < 2) return state as 0 | 1;
    const { HeroAwakenId: id, HeroAwakenProgress: progress } = this.getHeroDataByHeroId(heroId)!;
    if (mayPass(awakeningRow(heroId, id)!, progress)) return 1;
    const cost = nextStep(heroId, id, progress)?.cost ?? [];
    // On an empty list every() is true, so without the check of cost.length a missing next step
    // would count as paid for.
    return !this.checkStageHangMax(heroId, id, progress) &&
      cost.length &&
      cost.every(([item, count]) => this.checkItemEnough(item, count))
      ? 1
      : 0;
  }
  getHangItemStageData(heroId: number): AwakeningLabel | null {
    const row = this.getHangUpItemData(heroId);
    if (!row) return null;
    const { HeroAwakenId, HeroAwakenProgress } = this.getHeroDataByHeroId(heroId)!;
    return awakeningLabel(HeroAwakenId, HeroAwakenProgress, row);
  }

  /** Vehicles come with the server's fourth day, or with many stars. */
  checkCanEquipmentBook(_heroId: number, star: number): boolean {
    // Either condition is enough: on day 3 a hero needs 12 stars, from day 4 on the star no longer
    // matters.
    return getModel("UserModel").serverOpenDay >= VEHICLE_DAY || star >= VEHICLE_STARS;
  }
}
