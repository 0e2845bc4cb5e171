/*
 * Walks through the rows of `tab.pace` and compares what has been earned so far with what each row
 * expects. Both sides are totals from the very start, so nothing is subtracted when it is spent.
 * Shortfalls are gathered in `poor` and shown together at the end.
 */
import { beforeAll, expect, test } from "vitest";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables";
import { levelCost } from "./growthRules";

beforeAll(() => fillTab(tables));

const MEDALS = 100001;
/** Of idle work for each stage: far fewer than somebody sleeps in the days that the stages take. */
const HOURS = 0.25;

test("who wins the stages and collects what idle work brings is as strong as the stages expect", () => {
  const earned = { gold: 0, medals: 0 };
  const fragments: { [item: number]: number } = {};
  const poor: string[] = [];
  for (const [id, { heroes, level, lord, stage, star }] of Object.entries(tab.pace) as [
    string,
    (typeof tab.pace)[1] & {},
  ][]) {
    const stages = Array.from({ length: stage }, (_, i) => tab.heroStage[i + 1]!);
    // The last argument of `levelCost` counts steps: reaching level 10 from 1 pays for rows 1 to
    // 9. Each hero on the team needs a seat of that level.
    const needed = {
      gold: levelCost("lord", 1, lord - 1) + heroes.length * levelCost("hero", 1, level - 1),
      medals: stages.reduce((sum, { cost, pcost }) => sum + pcost + heroes.length * cost, 0),
    };
    for (const what of ["gold", "medals"] as const)
      if (earned[what] < needed[what]) poor.push(`${id}: ${needed[what]} ${what}, ${Math.floor(earned[what])} earned`);
    for (const hero of heroes) {
      const { fr, ss } = tab.heroBase[hero]!;
      let cost = 0;
      // A hero starts at `ss` stars: from 3 to 5 it pays rows 3 and 4.
      for (let s = ss!; s < star; s++) cost += tab.heroStar[s]!.cost!;
      if ((fragments[fr!] ?? 0) < cost) poor.push(`${id}: ${cost} fragments of ${hero}, ${fragments[fr!]} earned`);
    }

    // Added after the check, since a stage must be won with what earlier ones brought.
    const { reward, award = [] } = tab.stage[id]!;
    for (const [item, count] of award) fragments[item] = (fragments[item] ?? 0) + count;
    const idle = Object.values(tab.afk)
      .filter((row) => row!.stage <= Number(id))
      .at(-1)!;
    const idleMedals = idle.award.find(([item]) => item === MEDALS)![1];
    // A quarter of an hour is 900 seconds: 10 gold per 60 seconds would add 150.
    earned.gold += reward + (HOURS * 3600 * idle.gold) / idle.time1;
    earned.medals += (award.find(([item]) => item === MEDALS)?.[1] ?? 0) + (HOURS * 3600 * idleMedals) / idle.atime;
  }
  expect(poor).toEqual([]);
});
