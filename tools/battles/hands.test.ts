/*
 * Plays many battles with different seeds to check that certain stages reward aiming and timing,
 * that each main gun has its enemy, and that equal teams have even chances. The first two make
 * enemies stronger by replacing rows in the shared tables, play through tryStage, and then put the
 * old rows back, because later tests read the same tables. The last sets a fighter against his own
 * copy and leaves the tables alone.
 */
import { beforeAll, expect, test } from "vitest";
import { bearable } from "#content/bearable";
import { fillTab, tab } from "#content/tab";
import { firstStage, type Stage } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import "../../GamePlay/battle/layouts/modes";
import { enterBattle } from "../../GamePlay/battle/fighters/enterBattle";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import type { BattleInfo } from "../../GamePlay/battle/sim/types";
import { alongTheRow, hands, nearest, savesRain, savesShutters } from "./hands";
import { type Player, playLive } from "./live";
import { automatic, type Growth, stageRecord, tryStage } from "./pace";

beforeAll(() => fillTab(tables));

const idOf = (n: number): number => firstStage + n - 1;
const FIGHTS = 20;
/** Against enemies so strong that only every fourth battle is won by itself. */
function wins(n: number, player: Player, growth: Growth = tab.pace[idOf(n)]!): number {
  const rows = tab.stage as { [id: number]: Stage };
  const row = rows[idOf(n)]!;
  // The list is counted from 0 and stages from 1, hence n - 1. The row is replaced by a copy
  // rather than changed, so that the old one can go back whole.
  rows[idOf(n)] = { ...row, morale: bearable.grown[n - 1]! };
  const won = Array.from({ length: FIGHTS }, (_, seed) => tryStage(idOf(n), growth, player, seed + 1).won);
  rows[idOf(n)] = row;
  return won.filter((one) => one).length;
}

/** By stage what it asks for. */
const asked: [n: number, what: string, player: Player][] = [
  [20, "shutters for the circle", hands(nearest, savesShutters)],
  [25, "shutters for the circle", hands(nearest, savesShutters)],
  [45, "shutters for the circle", hands(nearest, savesShutters)],
  [34, "popcorn rain for the trains", hands(nearest, savesRain)],
  [44, "a gun for what heroes don't see", hands(alongTheRow, {})],
  [54, "a gun for the lid", hands(alongTheRow, {})],
  [84, "a quick gun for mirrors", hands(alongTheRow, {})],
];
// Of 20 fights the hands must win at least 6 more than the automatic battle, and the automatic
// battle with the growth of 15 stages later must win at least 15.
test.each(asked)("stage %i asks for %s, and who has grown gets through without", (n, _, player) => {
  expect(wins(n, player)).toBeGreaterThan(wins(n, automatic) + FIGHTS / 4);
  expect(wins(n, automatic, tab.pace[idOf(n + 15)])).toBeGreaterThan(0.7 * FIGHTS);
});

test("each main gun is the best against somebody", { timeout: 120_000 }, () => {
  const n = 64;
  const { stage, stageInfo, cycle } = tab as unknown as Record<
    "stage" | "stageInfo" | "cycle",
    { [id: number]: object }
  >;
  const own = stage[idOf(n)] as Stage;
  const sides = [
    [1, 23, 9, 42],
    [10, 50, 28, 57],
    [29, 23, 37, 42],
  ];
  /** So many of somebody from each side, three times; stronger and stronger until the gun loses. */
  const lasts = (gun: number, pawn: number, count: number): number => {
    const mlWave = [0, 1, 2].map((wave) =>
      sides.map((area, i) => {
        // Wave 2 on side 1 is 90021. Each call writes the same nine ids again with its own pawn
        // and count.
        const id = 90000 + 10 * wave + i;
        stageInfo[id] = { id, time: 1500 * i, npc: [[pawn, count]], rank: 2, area };
        return id;
      }),
    );
    cycle[n] = { mlWave };
    let [low, high] = [1, 60];
    for (let i = 0; i < 7; i++) {
      // Halves the range by ratio, not by difference: the first try is at the root of 60, about
      // 7.7, and seven halvings bring high within some 3 percent of low.
      const morale = Math.sqrt(low * high);
      stage[idOf(n)] = { ...own, morale, time: [11, 12, 12, 14], gwbd: [] };
      const growth = { ...tab.pace[idOf(n)]!, gun };
      // Three of six, and no more fights than it takes to know.
      let [won, lost] = [0, 0];
      while (won < 3 && lost < 4)
        if (tryStage(idOf(n), growth, hands(alongTheRow, {}), won + lost + 1).won) won++;
        else lost++;
      if (won === 3) low = morale;
      else high = morale;
    }
    // The strongest morale at which the gun was seen to win, or 1 if it won at none.
    return low;
  };
  const [usual, waves] = [own, cycle[n]!];
  const guns = [1000, 1001, 1002, 1003];
  const against = { crowds: [210, 60], shooters: [203, 16], giants: [214, 3], shells: [208, 14] } as const;
  const best = Object.entries(against).map(([who, [pawn, count]]) => {
    const strength = guns.map((gun) => lasts(gun, pawn, count));
    // Of equal strengths the first gun in the list is taken.
    return [who, guns[strength.indexOf(Math.max(...strength))]];
  });
  stage[idOf(n)] = usual;
  cycle[n] = waves;
  expect(Object.fromEntries(best)).toEqual({ crowds: 1000, shooters: 1001, giants: 1002, shells: 1003 });
});

test("fights of equal teams end, and at no stage is either side sure to win", { timeout: 120_000 }, () => {
  const FIGHTS_EACH = 40;
  const unfair = [20, 30, 40, 50, 60, 70, 80, 90, 100].flatMap((n) => {
    const [fighter] = stageRecord(idOf(n), tab.pace[idOf(n)]!).fighters!;
    const ends = Array.from({ length: FIGHTS_EACH }, (_, seed) => {
      // A clone, so that the two sides share no object that the battle might write to.
      const record = { id: 1, seed, typeId: BattleMode.Arena, fighters: [fighter!, structuredClone(fighter!)] };
      return enterBattle(record, BattleMode.Arena, {
        BattleBegin: (info: BattleInfo) => ({ ...playLive(info).battleResult!, limit: info.time! / 1000 }),
      });
    });
    expect(ends.filter(({ battleTime, limit }) => battleTime >= limit)).toEqual([]);
    const won = ends.filter(({ win }) => win).length;
    // From 14 to 26 wins of 40 pass. An unfair stage leaves a line of text, so that the failure
    // names all of them at once.
    return Math.abs(won - FIGHTS_EACH / 2) > 6 ? [`${won} of ${FIGHTS_EACH} at stage ${n}`] : [];
  });
  expect(unfair).toEqual([]);
});
