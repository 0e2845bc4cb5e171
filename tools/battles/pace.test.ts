import { beforeAll, expect, test } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import "../../GamePlay/battle/layouts/modes";
import { aimsOnly, tryAllStages, tryStage } from "./pace";

beforeAll(() => fillTab(tables));

test("the main line can be won with what a player has by then", { timeout: 60_000 }, () => {
  const lost = tryAllStages().filter(({ won }) => !won);
  expect(lost).toEqual([]);
});

test("the first boss falls to who has levelled once and only aims", () => {
  const seeds = [1, 2, 3, 4, 5, 6, 7, 8];
  expect(seeds.filter((seed) => !tryStage(70105, 70102, aimsOnly, seed).won)).toEqual([]);
});

test("who stops growing gets stuck", () => {
  const bosses = [70130, 70140, 70150, 70160];
  expect(bosses.filter((stage) => tryStage(stage, stage - 20).won)).toEqual([]);
});
