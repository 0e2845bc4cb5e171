import { beforeAll, expect, test } from "vitest";
import { GOLD, MEDALS } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { TaskCond, type TaskContent } from "#content/tables/pve/taskContent";
import type { Chapter } from "#content/tables/stages/chapter";
import { firstStage, lastStage } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import type { TierRow } from "#content/tiers";
import { type Cup, contentsOf, poured } from "../../chests/chestRules";
import { EQUIP_ITEM, equipsAt, spentOn } from "../../gear/equipment/equipRules";
import { income, incomeRow, paidOut } from "../../pve/incomeRules";
import { levelCost, stageLevel } from "./growthRules";

beforeAll(() => fillTab(tables));

/**
 * Of idle work for each stage, and of what other places bring, which is as much again: a hundred stages take some ten days.
 * The first ten are one visit, and hours lie between those that follow.
 */
const hoursFor = (n: number): number => Math.max(n < 10 ? 0.25 : 2.5, (n - 15) / 6);
const none = () => 0;
/** What the one free quick claim of a day brings, from the stage on that opens it. */
const QUICK = { stage: 4, hours: 2 };
const DAILY_FROM = 10;
/** Its row of systemOpen, and what stages drop that name nothing else. */
const [CHESTS, PAPER_CHEST] = [107, 11001];

type Earned = { [item: number]: number };

/** What lies in the chests of the won stages: gold, and on average the other things. */
function fromChests(n: number): [item: number, count: number][] {
  if (firstStage + n - 1 < tab.systemOpen[CHESTS]!.OB!) return [];
  const found: [number, number][] = [];
  let cup: Cup = { level: 1, exp: 0 };
  for (let won = firstStage; won < firstStage + n - 1; won++) {
    const kind = tab.stage[won]!.adl ?? PAPER_CHEST;
    found.push([GOLD, tab.chestLv[cup.level]!.gold]);
    for (const [item, percent, count] of contentsOf(kind)) found.push([item, (percent / 100) * count]);
    cup = poured(cup, tab.chest[kind]!.point);
  }
  return found;
}

/** What somebody has earned on reaching the nth stage who wins, does the tasks and collects. */
function earnedBy(n: number, idleHours: (stage: number) => number): Earned {
  const earned: Earned = {};
  const add = (items: readonly (readonly [number, number])[]) => {
    for (const [item, count] of items) earned[item] = (earned[item] ?? 0) + count;
  };
  for (let won = firstStage; won < firstStage + n - 1; won++) {
    const { reward, award = [] } = tab.stage[won]!;
    add([[GOLD, reward], ...award, ...income(incomeRow(won)!, idleHours(won - firstStage + 1) * 3600)]);
  }
  add(fromChests(n));
  if (n >= QUICK.stage) add(income(incomeRow(firstStage + QUICK.stage - 1)!, QUICK.hours * 3600));
  const tiers = [tab.stageResjb, tab.stageResjx].flatMap((dungeon) => Object.values(dungeon) as TierRow[]);
  for (const { lv, reward } of tiers) if (lv < n) add(reward);
  for (const { stage2, Re } of Object.values(tab.chapter) as Chapter[]) if (stage2 < firstStage + n - 1) add(Re);
  const far: { [kind: number]: number } = {
    [TaskCond.Stage]: n,
    [TaskCond.WinStage]: n - 1,
    [TaskCond.LordLevel]: n,
    [TaskCond.HeroLevel]: n,
  };
  const done = ({ cd, hd }: TaskContent) =>
    (tab.systemOpen[hd ?? 0]?.OB ?? 0) < firstStage + n &&
    cd.every(([kind, count]) => count <= (far[kind] ?? Infinity));
  const tasks = Object.values(tab.taskContent) as TaskContent[];
  const main = tasks.filter(({ type }) => type === 3);
  const next = main.findIndex((task) => !done(task));
  add(main.slice(0, next < 0 ? undefined : next).flatMap(({ aw }) => aw));
  const daily = tasks.filter((task) => task.type === 1 && done(task)).flatMap(({ aw }) => aw);
  for (let day = 0, hours = 0, at = DAILY_FROM; at <= n; hours += idleHours(at++)) {
    if (hours < 24 * day) continue;
    day++;
    add(paidOut(daily, firstStage + at - 1));
  }
  return earned;
}
const teamCost = (level: number, heroes: number): number =>
  levelCost("lord", 1, level - 1) + heroes * levelCost("hero", 1, level - 1);

test("who wins the stages and collects what idle work brings is as strong as the stages expect", () => {
  const poor: string[] = [];
  for (const [id, row] of Object.entries(tab.pace)) {
    // Later it changes slowly.
    if (Number(id) > lastStage && Number(id) % 50) continue;
    const { heroes, level, stage, star, gear } = row!;
    const earned = earnedBy(Number(id) - firstStage + 1, hoursFor);
    const steps = Array.from({ length: stage }, (_, i) => tab.heroStage[i + 1]!);
    const needed: Earned = {
      [GOLD]: teamCost(level, heroes.length),
      [MEDALS]: steps.reduce((sum, { cost, pcost }) => sum + pcost + heroes.length * cost, 0),
    };
    needed[EQUIP_ITEM] = heroes.length * equipsAt(gear).reduce((sum, piece) => sum + spentOn(piece), 0);
    for (const hero of heroes) {
      const { fr, ss } = tab.heroBase[hero]!;
      needed[fr!] = 0;
      for (let s = ss!; s < star; s++) needed[fr!]! += tab.heroStar[s]!.cost!;
    }
    for (const [item, count] of Object.entries(needed))
      if ((earned[Number(item)] ?? 0) < count) poor.push(`${id}: ${count} of ${item}, ${earned[Number(item)]} earned`);
  }
  expect(poor).toEqual([]);
});

// Who only plays lacks what comes between two visits.
test.each([
  [5, 2],
  [10, 2],
  [20, 10],
])("who plays on and on is near the pace at stage %i, not far ahead", (n, behind) => {
  const { heroes, level } = tab.pace[firstStage + n - 1]!;
  const gold = earnedBy(n, none)[GOLD]!;
  let reached = 1;
  while (teamCost(reached + 1, heroes.length) <= gold) reached++;
  expect(reached - level).toBeLessThanOrEqual(2);
  expect(level - reached).toBeLessThanOrEqual(behind);
});

test("the lord can take the first stage before the first boss", () => {
  const { [GOLD]: gold, [MEDALS]: medals } = earnedBy(5, none);
  expect(gold).toBeGreaterThanOrEqual(levelCost("lord", 1, stageLevel("lord", 0)! - 1));
  expect(medals).toBeGreaterThanOrEqual(tab.heroStage[1]!.pcost);
});
