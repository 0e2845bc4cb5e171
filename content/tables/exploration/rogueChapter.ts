/*
 * Builds four weekly chapters, each from its number and name: the number picks the stories, whose
 * stages are added up, and scales the prizes.
 */
import { GOLDEN_STAMPS, LUNCH, NIGHT_COINS, STAMPS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import rogueStory, { type Story } from "#content/tables/exploration/rogueStory";
import type { Price } from "#content/tables/items/itemBuy";

/** A week of a season: one way, with as many stages as its three stories have. */
export interface Chapter {
  name: string;
  /** Days. */
  time: number;
  num: number;
  story: [number, number, number];
  /** What a fight brings, by its kind: ordinary, elite, boss. */
  award1: Price[];
  award2: Price[];
  award3: Price[];
}

declare module "#content/tab" {
  interface Tables {
    rogueChapter: Table<Chapter>;
  }
}

/**
 * Fights, elites, bosses and others all count: story 1 with [2, 1, 0, 1] gives 4.
 */
const stagesOf = (id: number): number => (rogueStory.rows[id] as Story).stage.reduce((sum, count) => sum + count, 0);

const chapter = (n: number, name: string): Chapter => {
  // Chapter 2 takes stories 4, 5 and 6; a new chapter needs its three rows in rogueStory first, or
  // stagesOf throws.
  const story: Chapter["story"] = [3 * n - 2, 3 * n - 1, 3 * n];
  const more = 1 + 0.25 * (n - 1);
  // Rounding swallows small raises: a count of 1 stays 1 in chapter 2 (1.25) and becomes 2 in
  // chapter 3 (1.5).
  const prize = (item: number, count: number): Price => [item, Math.round(count * more)];
  return {
    name,
    time: 7,
    story,
    num: story.reduce((sum, id) => sum + stagesOf(id), 0),
    award1: [prize(NIGHT_COINS, 40), prize(STAMPS, 10), prize(LUNCH, 1)],
    award2: [prize(NIGHT_COINS, 80), prize(STAMPS, 20), prize(GOLDEN_STAMPS, 1)],
    award3: [prize(NIGHT_COINS, 160), prize(STAMPS, 40), prize(GOLDEN_STAMPS, 3)],
  };
};

export default table<Chapter>({
  1: chapter(1, "第一周：牌桌"),
  2: chapter(2, "第二周：冰柜"),
  3: chapter(3, "第三周：金库"),
  4: chapter(4, "第四周：工地"),
});
