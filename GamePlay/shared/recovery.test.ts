/*
 * Checks recoveryOf mostly through the counts that recovered() makes of its row, with small tables
 * filled in before each test and players who carry only the fields a boost reads. Unboosted,
 * drills come back one per 600 seconds up to 20, and the clock starts at DAY.
 */
import { beforeEach, expect, test } from "vitest";
import { LIVE_CARD, MINING_DRILL } from "#content/items";
import { fillTab } from "#content/tab";
import itemTime from "#content/tables/items/itemTime";
import { TalentType } from "#content/talents";
import type { PlayerData } from "#main/playerData";
import { recovered, recoveringAfter } from "./itemRules";
import { recoveryOf } from "./recovery";

const MINE_CARD = 7;
const DAY = 86_400;
const HOUR = 3600;
beforeEach(() => {
  fillTab({
    itemTime,
    minerScience: { rows: { 1002: { effect: [1, 200] }, 1103: { effect: [2, 5] }, 1201: {} } },
    monthCard: { rows: { [MINE_CARD]: { time: 30, mine: 10 } } },
    vtuber: { rows: { 1: { bre: [1, 2, 3] } } },
    vtuberBreak: { rows: { 1: { type: 0, para: [1] }, 2: { type: 1, para: [1] }, 3: { type: 0, para: [1] } } },
    Talent: { rows: { 1: { type: TalentType.LiveCards } } },
  });
});
const player = (data: object) => data as PlayerData;
const drillsAfter = (data: object, seconds: number, stored = 0) =>
  recovered({ count: stored, lastTime: DAY }, recoveryOf(MINING_DRILL, player(data)), DAY + seconds).count;

test("drills come back faster by science, and more of them; each group counts with its level alone", () => {
  // Group 10 at level 2 reads row 1002, so the wait falls from 600 to 480 seconds: 3600 / 480 =
  // 7.5 gives 7. Row 1103 lifts the most to 25; row 1201 has no effect and is skipped.
  const science = { miningAdventure: { scienceInfo: { 10: { level: 2 }, 11: { level: 3 }, 12: { level: 1 } } } };
  expect([drillsAfter({}, HOUR), drillsAfter({}, DAY), drillsAfter({}, DAY, 28)]).toEqual([6, 20, 28]);
  expect([drillsAfter(science, HOUR), drillsAfter(science, DAY)]).toEqual([7, 25]);
});

test("what came back with the mine card stays when the card ends, and nothing comes on top", () => {
  // Bought so that its 30 days run out `hours` after the clock starts.
  const ending = (hours: number) => ({
    sub: { cards: [{ id: MINE_CARD, buyTime: DAY - 30 * DAY + hours * HOUR, count: 1 }] },
  });
  expect([drillsAfter(ending(9), 8 * HOUR), drillsAfter(ending(9), 8 * DAY), drillsAfter(ending(4), 4 * HOUR)]).toEqual(
    [...[30, 30, 24]],
  );
  // By the card's end 24 are back, which stay though the most is 20 again; with one hour only 6
  // are, and the rest fill up to 20.
  expect([drillsAfter(ending(4), 8 * DAY), drillsAfter(ending(1), 8 * DAY)]).toEqual([24, 20]);
  // What is taken then comes back as without the card.
  const row = recoveryOf(MINING_DRILL, player(ending(4)));
  const taken = recoveringAfter({ count: 0, lastTime: DAY }, row, 3 * DAY, -10);
  expect([taken, recovered(taken, row, 4 * DAY).count]).toEqual([{ count: 14, lastTime: 3 * DAY }, 20]);
});

test("cards for the live show come back faster by each breakthrough that lends such a talent", () => {
  const waits = [0, 1, 2, 3].map(
    (lastBreakPoint) => recoveryOf(LIVE_CARD, player({ live: { vtubers: { 1: { lastBreakPoint } } } })).wait,
  );
  // Step 2 is of the type that does not count, so only steps 1 and 3 shorten the wait: 3600 / 1.1
  // rounded up, then 3600 / 1.2.
  expect(waits).toEqual([3600, 3273, 3273, 3000]);
});
