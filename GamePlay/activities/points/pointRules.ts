/*
 * Finds the jar's row through the first task of its activity, then turns its stage gift ids into
 * rows.
 */
import { tab } from "#content/tab";
import type { ScoreGift } from "#content/tables/activities/carnivalG";
import type { ScoreAct } from "#content/tables/activities/scoreAct";

const JAR = 301;
export const jarOf = (actId = JAR): ScoreAct => tab.scoreAct[tab.activity[actId]?.task?.[0] ?? 1]!;
export const jarGifts = (actId = JAR): ScoreGift[] => jarOf(actId).stageGift.map((id) => tab.scoreActG[id]!);
