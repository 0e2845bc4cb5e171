// Boss Street: chapters of rivals, and what the beaten leave behind. For screens and the server.
import { Setting, tab } from "#content/tab";
import type { MainBossStage } from "#content/tables/stages/mainBossStage";
import type { MainBossAfk } from "#proto/gen/messages";

/** The last rival beaten, as long as there is none. */
export const NOBODY = 1000;
/** Setting: as many tips fit into the jar. */
const JAR = 25002;
export const jarSize = (): number => Setting[JAR];

export const placeOf = (stageId: number) => ({ chapter: Math.floor(stageId / 1000), n: stageId % 1000 });

/** How many chapters are beaten, by the last rival. */
export function beatenChapters(stageId: number): number {
  const { chapter, n } = placeOf(stageId);
  return chapter - 1 + Number(n === tab.mainBossChapter[chapter]!.stageNum);
}
/** Who is to be beaten next; nobody at the end of the street. */
export const nextRival = (stageId: number): MainBossStage | undefined =>
  tab.mainBossStage[stageId + 1] ?? tab.mainBossStage[1000 * (placeOf(stageId).chapter + 1) + 1];
/** `mainLine`: the stage at which the player is there. */
export const isOpenAt = (mainLine: number, { condition }: { condition: number }): boolean => mainLine > condition;

/** What the beaten chapters add to the idle income: gold in thousandths, and medals an hour. */
export function bossBonus(chapters: number): { rate1: number; exrt2: number } {
  const [gold, medals] = tab.mainBossChapter[1]!.talent.map((talent) => tab.Talent[talent]!.para1[0]!);
  return { rate1: gold! * chapters, exrt2: 2 * medals! * chapters };
}

/** Items that the beaten bring along now and then. */
export const dropsOf = (chapters: number): number[] =>
  Object.values(tab.mainBossChapter).flatMap((row) => (row!.item && row!.id <= chapters ? [row!.item] : []));

/** The chapter whose boss leaves a tip; nothing when everybody has it. */
export const chapterOfTip = (tip: number): number | undefined =>
  Object.values(tab.mainBossChapter).find((chapter) => chapter!.auto === tip)?.id;
/** Seconds for one of a kind. */
export const tipTime = (tip: number): number => 60 * (tab.mainBossAuto[tip]?.time ?? 0);

export interface Jar {
  tips: number;
  /** Seconds until the next one and until it is full; 0 when it is. */
  next: number;
  full: number;
}
/** What lies in the jar; counted as `tip` instead of the chosen one, when that is asked. */
export function jarAt({ id = 0, time = -1 }: Partial<MainBossAfk>, now: number, tip = id): Jar {
  const each = tipTime(tip);
  if (!id || !each || time <= 0) return { tips: 0, next: 0, full: 0 };
  const worked = Math.max(now - time, 0);
  const tips = Math.min(Math.floor(worked / each), jarSize());
  return {
    tips,
    next: tips < jarSize() ? each - (worked % each) : 0,
    full: Math.max(each * jarSize() - worked, 0),
  };
}
