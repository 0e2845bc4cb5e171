import { Setting, tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { HeroesUtils } from "#shared/HeroesUtils";
import { SystemUtils } from "#shared/SystemUtils";
import { LevelCode, type LevelOffer, levelOffer } from "../levels/levelOffer";
import { nextStageCost, stageLevel, teamReady, topStage, topStar } from "../rules/growthRules";
import { MAIN_GUN } from "../rules/mainGun";
import { isVisible } from "../visible";
import { HeroPowers } from "./HeroPowers";

export enum StageCode {
  Possible = 1,
  /** The last stage is reached. */
  Top,
  /** Not enough materials. */
  Short,
  /** The lord's team needs more levels together. */
  TeamLevel,
  /** The hero stands at the lord's stage. */
  LordStage,
  /** The level comes first. */
  Level,
}
export interface StageCheck {
  code: StageCode;
  /** Levels that the six best heroes need together. */
  needLevel?: number;
}
export interface StarCheck {
  /** 1 when the fragments suffice. */
  code: 0 | 1;
  count: number;
  costCount: number;
}

/** The one thing that makes somebody stronger now. */
export interface GrowthStep {
  kind: "level" | "stage" | "full";
  level: number;
  /** The level at which the next stage must be taken. */
  stageLevel: number;
  /** Levels at once. */
  levels: number;
  /** What it costs. */
  item: number;
  cost: number;
  enough: boolean;
  /** Nothing stands in its way. */
  possible: boolean;
  /** What stands in its way though it could be paid. */
  waitsFor?: "lordLevel" | "lordStage" | "teamLevel";
}
const waits: { [code: number]: GrowthStep["waitsFor"] } = {
  [StageCode.LordStage]: "lordStage",
  [StageCode.TeamLevel]: "teamLevel",
};

/** In the guide the lord's first step is a large one. */
const FIRST_STEP = 9;
const bag = () => getModel("ItemModel");

/** Which steps of growth are possible now, and what they cost. */
export class HeroChecks extends HeroPowers {
  get HeroMaxStage(): number {
    return topStage();
  }
  get HeroMaxStar(): number {
    return topStar();
  }
  getHeroMaxStar(): number {
    return topStar();
  }
  checkItemEnough(itemId: number, count: number): boolean {
    return bag().getItemDataById(itemId).count >= count;
  }

  // ---- levels and stages ----
  checkEnoughLevelUp(isLaird: boolean, level: number, stage: number, singleStep = false): LevelOffer {
    const lordLevel = this.getData().laird.level;
    const sizes = Setting[3];
    const quick = !singleStep && SystemUtils.isOpen("quickup");
    const firstStep = isLaird && lordLevel === 1 && getModel("GuideModel").isGuiding();
    return levelOffer(isLaird ? "lord" : "hero", level, stage, {
      gold: bag().getItemDataById(HeroesUtils.itemLevelId).count,
      lordLevel,
      batches: firstStep ? [FIRST_STEP] : quick ? sizes : sizes.slice(0, 1),
    });
  }
  checkUpStage(isLaird: boolean, stage: number, level: number): StageCheck {
    const who = isLaird ? "lord" : "hero";
    const cost = nextStageCost(who, stage);
    if (cost === undefined) return { code: StageCode.Top };
    if (level !== stageLevel(who, stage)) return { code: StageCode.Level };
    if (!isLaird && stage >= this.getData().laird.stage) return { code: StageCode.LordStage };
    if (!this.checkItemEnough(HeroesUtils.itemStageId, cost)) return { code: StageCode.Short };
    return isLaird && !teamReady(stage, this.mainSeatLevels(), this.getHeroNum())
      ? { code: StageCode.TeamLevel, needLevel: tab.heroStage[stage + 1]!.pcL }
      : { code: StageCode.Possible };
  }
  /** Of a hero with the growth of its seat, or of the lord: null. */
  getGrowthStep(heroId: number | null): GrowthStep {
    const isLaird = heroId === null;
    const { level, stage } = isLaird ? this.getData().laird : this.getDataById(heroId)!;
    const offer = this.checkEnoughLevelUp(isLaird, level, stage);
    const toStage = stage < offer.fullStage && level === offer.stageLevel;
    const full = level >= offer.fullLevel && stage >= offer.fullStage;
    const item = toStage ? HeroesUtils.itemStageId : HeroesUtils.itemLevelId;
    const cost = toStage ? nextStageCost(isLaird ? "lord" : "hero", stage)! : offer.cost;
    const { code } = this.checkUpStage(isLaird, stage, level);
    const enough = this.checkItemEnough(item, cost);
    const waitsFor = toStage ? waits[code] : offer.code === LevelCode.LordLevel ? "lordLevel" : undefined;
    return {
      kind: full ? "full" : toStage ? "stage" : "level",
      level,
      item,
      cost,
      stageLevel: offer.stageLevel,
      levels: offer.levelTimes,
      enough,
      waitsFor: enough ? waitsFor : undefined,
      possible: toStage ? code === StageCode.Possible : offer.code === LevelCode.Possible,
    };
  }

  // ---- stars ----
  /** The fragments that make a hero, and every further star. */
  countChips(heroId: number): number {
    return bag().getCountByItemId(tab.heroBase[heroId]?.fr ?? 0);
  }
  checkUpStar(heroId: number, star: number): StarCheck {
    const costCount = tab.heroStar[star]?.cost ?? 0;
    const count = this.countChips(heroId);
    return { code: costCount && count >= costCount ? 1 : 0, count, costCount };
  }
  /** 1 at the last star, where awakening begins; 2 once it has. */
  checkHang(heroId: number): 0 | 1 | 2 {
    const hero = this.getHeroDataByHeroId(heroId);
    if (!hero || hero.star < topStar()) return 0;
    return hero.HeroAwakenId ? 2 : 1;
  }
  /** A star's progress for the handbook waits to be taken; a full handbook takes no more. */
  checkHeroBookExp({ star, guidBookCount }: { star: number; guidBookCount?: number }): boolean {
    return star > (guidBookCount ?? 0) && !getModel("GuidBookModel").checkBookMaxLevel();
  }
  /** Heroes who are not owned: those whose fragments suffice, and those who may be known. */
  getHeroesChips(): Record<"chipIds" | "notHaveIds", [id: number, count: number, needed: number][]> {
    const rows = Object.values(tab.heroBase).filter((row) => row!.is && row!.type !== MAIN_GUN);
    const missing = rows
      .map((row) => row!)
      .filter(({ id }) => !this.ifHaveHero(id))
      .sort((a, b) => b.qu - a.qu || a.lb1 - b.lb1 || a.id - b.id)
      .map((row) => ({ row, count: this.countChips(row.id) }));
    const list = (some: typeof missing) =>
      some.map(({ row, count }): [number, number, number] => [row.id, count, row.cn!]);
    return {
      chipIds: list(missing.filter(({ row, count }) => count >= row.cn!)),
      notHaveIds: list(missing.filter(({ row, count }) => count < row.cn! && isVisible(row))),
    };
  }
}
