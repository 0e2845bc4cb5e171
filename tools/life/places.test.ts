/*
 * Runs four habits for two weeks on a player at the last stage with a whole crew, and checks that
 * each place grows in both weeks, that no request is refused and that gold and diamonds stay
 * within bounds. The visits pass no argument, so any habit that asks who plays well takes the
 * plain way.
 */
import { expect, test } from "vitest";
import { DIAMONDS, GOLD } from "#content/items";
import { lastStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { income, incomeRow } from "../../GamePlay/pve/incomeRules";
import { wholeCrew } from "../../server/rich";
import camps from "./camps";
import city from "./city";
import mine from "./mine";
import { Ledger } from "./playing/Ledger";
import { begin } from "./playing/live";
import streamers from "./streamers";

const stageId = lastStage;
const [HOUR, DAYS] = [3_600_000, 14];

test("two weeks in the mine, the city, the schools and on air: all grow, nothing is refused, and the main line keeps its days", {
  timeout: 120_000,
}, () => {
  const { device, game, id, change } = begin();
  change((call) => {
    call.player.battle.stageId = stageId;
    wholeCrew(call);
  });
  const ledger = new Ledger();
  const held = (item: number) => getModel("ItemModel").getItemNumById(item);
  const before = [held(GOLD), held(DIAMONDS)];
  // One number for each place, so that the three diary entries can be compared by key.
  const grown = () => ({
    rows: getModel("MineDigModel").getMine().lowestY,
    fans: getModel("CityBuildModel").peopleNum,
    teachers: getModel("CampModel").getBonusInfo().lv,
    levels: Object.values(getModel("VtuberModel").getVtubers()).reduce((sum, { level }) => sum + level, 0),
  });
  const diary = [grown()];
  // Two visits a day, twelve hours apart, make 28.
  for (let visit = 0; visit < 2 * DAYS; visit++) {
    device.pass(12 * HOUR);
    game.arrive(id);
    change(() => {});
    for (const habit of [mine, city, camps, streamers]) habit.visit();
    game.leave(id);
    // Visits count from 0, so this writes after the 14th and the 28th, at the end of each week;
    // with the entry from the start there are three.
    if (visit % 14 === 13) diary.push(grown());
  }
  const [first, week, end] = diary;
  for (const place of ["rows", "fans", "teachers", "levels"] as const)
    expect([place, first![place] < week![place], week![place] < end![place]]).toEqual([place, true, true]);
  expect(ledger.refused).toEqual({});
  const [[, anHour]] = income(incomeRow(stageId)!, 3600).filter(([item]) => item === GOLD) as [[number, number]];
  // The gain in gold must stay below one hour of main line income for each day, 14 hours in all.
  expect(held(GOLD) - before[0]!).toBeLessThan(DAYS * anHour);
  // Fewer than 50 diamonds a day, so less than 700 over the two weeks.
  expect(held(DIAMONDS) - before[1]!).toBeLessThan(DAYS * 50);
});
