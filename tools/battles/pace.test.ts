/*
 * Checks how hard the main line and the towers are for players of a given growth, by playing
 * stages with eight fixed seeds and holding the number of wins against bounds. Growth is what the
 * table of pace has for the stage itself or an earlier one, or only what the guide asks for.
 * Changes to that table, to heroes or to enemies can therefore move the results.
 */
import { beforeAll, expect, test } from "vitest";
import { fillTab, tab } from "#content/tab";
import { firstStage, growthMatters, lastStage, struggle } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import "../../GamePlay/battle/layouts/modes";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { automatic, type Growth, guidedHands, guidedOnly, stageRecord, tryStage, winsElsewhere } from "./pace";

beforeAll(() => fillTab(tables));

/** As many tries as a visit has. */
const seeds = [1, 2, 3, 4, 5, 6, 7, 8];
const idOf = (n: number): number => firstStage + n - 1;
const wins = (n: number, growth: Growth, player = automatic): number =>
  seeds.filter((seed) => tryStage(idOf(n), growth, player, seed).won).length;

test("each stage of the main line can be won in a visit with what a player has by then", { timeout: 120_000 }, () => {
  // After the first hundred some of all places and visitors.
  const stages = Object.keys(tab.pace)
    .map(Number)
    .filter((id, i) => id <= lastStage || i % 13 === 0);
  expect(
    stages.filter((id) => !seeds.some((seed) => tryStage(id, tab.pace[id], automatic, seed).won)),
    "heroes or enemies have changed: `npm run battle -- bearable` measures anew how strong enemies may be",
  ).toEqual([]);
});

test("who does only what the guide asks wins at first, then struggles, and loses to the boss; who grows wins", () => {
  const from = (first: number, end: number) => Array.from({ length: end - first }, (_, i) => first + i);
  const guided = (n: number) => wins(n, guidedOnly(n), guidedHands(n));
  // Compared as pairs, so that a failure names the stage.
  for (const n of from(1, struggle)) expect([n, guided(n)]).toEqual([n, seeds.length]);
  const hard = from(struggle, growthMatters).map(guided);
  // Together with the next line: at least one of these stages loses a try, yet each is won at
  // least once.
  expect(Math.min(...hard)).toBeLessThan(seeds.length);
  expect(Math.min(...hard)).toBeGreaterThan(0);
  expect(guided(growthMatters)).toBe(0);
  // At least 7 wins of 8, with the boss's stage included: from leaves out its end, hence the + 1.
  for (const n of from(1, growthMatters + 1)) expect(wins(n, tab.pace[idOf(n)]!)).toBeGreaterThan(seeds.length - 2);
});

test("who stops growing gets stuck", () => {
  // Growth is 20 stages behind: at stage 30 the player has what belongs to stage 10.
  for (const n of [30, 50, 70, 90]) expect(wins(n, tab.pace[idOf(n - 20)]!)).toBe(0);
});

test("the towers are as high as their climbers have come on the main line", () => {
  const climbs = (tower: "tower" | "tower1" | "tower4", floor: number, at: number, camp?: number) => {
    const record = stageRecord(idOf(at), { ...tab.pace[idOf(at)]!, camp });
    // Floors count from 1 in the order of the table's keys, which is ascending for integer ids.
    const id = Number(Object.keys(tab[tower])[floor - 1]);
    return seeds.some((seed) => winsElsewhere(record, BattleMode.Tower, id, seed));
  };
  expect([climbs("tower", 5, 15), climbs("tower", 25, 30), climbs("tower", 60, 60)]).toEqual([true, true, true]);
  expect([climbs("tower1", 5, 30, 1), climbs("tower4", 5, 30, 4)]).toEqual([true, true]);
  expect([climbs("tower", 20, 15), climbs("tower", 40, 30), climbs("tower4", 40, 30, 4)]).toEqual([
    false,
    false,
    false,
  ]);
});
