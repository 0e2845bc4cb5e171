// What a live show is worth: who is on air, what everybody talks about today, how many seats are open.
import { SEAT_STREAMERS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { VtuberData } from "#proto/gen/messages";
import { levelRow } from "../rules/growth";

export const SEATS = 8;
/** Seats that are open for whoever has so many streamers. */
export function openSeats(streamers: number): number {
  const closed = Setting[SEAT_STREAMERS].findIndex((needed) => needed > streamers);
  return closed < 0 ? SEATS : closed;
}

type Performer = Pick<VtuberData, "id" | "level">;
/** 1, and more for each topic of the day that the streamer is about. */
export const topicFactor = (id: number, hot: readonly number[]): number =>
  1 +
  tab.vtuber[id]!.tag.filter((tag) => hot.includes(tag)).reduce((sum, tag) => sum + tab.vtuberTags[tag]!.exp / 1000, 0);
export const effectOf = ({ id, level }: Performer, hot: readonly number[]): number =>
  Math.ceil((levelRow(id, level)?.live ?? 0) * topicFactor(id, hot));

/** The level of a show that brings so much together, and how far it is beyond it. Below the first it is 0. */
export function showLevel(total: number): { currentLevel: number; currentExp: number } {
  const needs = Object.values(tab.vtuberLive).map((row) => row!.exp);
  const currentLevel = needs.filter((need) => need <= total).length;
  return { currentLevel, currentExp: total - (needs[currentLevel - 1] ?? 0) };
}
