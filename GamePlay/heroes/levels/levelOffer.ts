// What a row's button offers: so many levels for so much gold, or the reason why not.
import { type Grower, levelCap, levelCost, stageLevel, topLevel, topStage } from "../rules/growthRules";

export enum LevelCode {
  /** No batch fits. */
  None,
  Possible,
  /** Not enough gold. */
  Short,
  /** The lord stands at the last level. */
  Top,
  /** The hero stands at the lord's level. */
  LordLevel,
  /** The next stage comes first. */
  Stage,
}

export interface LevelOffer {
  code: LevelCode;
  /** Levels at once, and their cost in gold. */
  levelTimes: number;
  cost: number;
  /** The highest level now, and that of the stage. */
  maxLevel: number;
  stageLevel: number;
  fullLevel: number;
  fullStage: number;
}

const LARGE = 50;
const FROM = 100;

/** The largest of the batches that can be paid, or the smallest as what is missing. */
export function levelOffer(
  who: Grower,
  level: number,
  stage: number,
  { gold, lordLevel, batches }: { gold: number; lordLevel: number; batches: readonly number[] },
): LevelOffer {
  const maxLevel = levelCap(who, stage, lordLevel);
  const next = stageLevel(who, stage);
  const offer: LevelOffer = {
    code: LevelCode.None,
    levelTimes: 0,
    cost: 0,
    maxLevel,
    stageLevel: next ?? topLevel(),
    fullLevel: topLevel(),
    fullStage: topStage(),
  };
  const room = level === maxLevel ? 1 : maxLevel - level;
  const fitting = batches.filter((size) => size <= room && (size !== LARGE || level >= FROM)).sort((a, b) => b - a);
  for (const size of fitting) {
    Object.assign(offer, { levelTimes: size, cost: levelCost(who, level, size), code: LevelCode.Short });
    if (gold < offer.cost) continue;
    offer.code = LevelCode.Possible;
    break;
  }
  if (level === maxLevel) offer.code = atCap(who, next, lordLevel);
  return offer;
}

function atCap(who: Grower, next: number | undefined, lordLevel: number): LevelCode {
  if (who === "lord") return next === undefined ? LevelCode.Top : LevelCode.Stage;
  return next !== undefined && lordLevel > next ? LevelCode.Stage : LevelCode.LordLevel;
}
