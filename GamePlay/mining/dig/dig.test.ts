/*
 * Checks digging from two sides. The first three tests drive `Digging` against a played server and
 * compare the screen's mine, the model's counts and the server's data; the others try the rules
 * for light, tools and ways on small mines, and the map tables themselves. `enter` has to run
 * before a `Digging` is made or `server` is read, because it starts the game both rely on.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { BOMB, GOLD_DRILL, LASER, MINING_DRILL } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { reconnect } from "#testing";
import type { Call } from "../../../server/Feature";
import { countOf, grant, pay } from "../../../server/features/items";
import { randomFrom } from "../../../server/testing/network";
import { type Play, play } from "../../../server/testing/play";
import { eventAt, eventsOf, use } from "./chambers";
import { Digging } from "./Digging";
import { DigMode, hitsLeft, keyOf, lightOf, type Mine, No, placeOf, reachOf, refusal, settle, strike } from "./shaft";
import { findNearstTreasure } from "./wayTo";

// Thousands of requests take their time on a busy machine.
vi.setConfig({ testTimeout: 120_000 });
const OPEN = firstStage + 33;
let game: Play;
const enter = (more: (call: Call) => void = () => {}) => {
  game = play((call) => {
    call.player.battle.stageId = OPEN;
    more(call);
  });
};
/**
 * Read afresh at each call, as every request may have changed it.
 */
const server = () => game.game.read(game.id).data.miningAdventure;

beforeEach(() => {
  vi.restoreAllMocks();
  ViewManager.Instance().returnLogin();
  ModelManager.reset();
});

test("thousands of digs with all tools, with answers lost and screens opened anew: both hold the same mine, and each find came once", () => {
  enter((call) =>
    grant(call, [
      [GOLD_DRILL, 9000],
      [BOMB, 900],
      [LASER, 900],
    ]),
  );
  // One generator decides on tools, places and the fate of the answers alike.
  const random = randomFrom(30);
  const pick = <T>(all: readonly T[]): T => all[Math.floor(random() * all.length)]!;
  const answer = net.answer;
  /** By cell: what the server said was found there. */
  const found = new Map<string, number>();
  let late = false;
  // A luck of 0.03 keeps the request from the server, 0.07 lets the server act but withholds its
  // reply, and 0.4 passes the reply on.
  net.answer = (service, method, request) => {
    const luck = random();
    // Never arrived.
    if (luck < 0.05) return { result: { code: 0 } };
    const reply = answer(service, method, request);
    // Counted before the reply may be withheld, so a find that is given out again after a lost
    // answer would stand at 2.
    for (const cell of Object.keys(reply.mapReward ?? {})) found.set(cell, (found.get(cell) ?? 0) + 1);
    if (luck > 0.1) return reply;
    // Done, but nobody was told.
    late = true;
    return { result: { code: 0 } };
  };
  let digging = new Digging(() => {});
  for (let n = 0; n < 4000; n++) {
    // Taken anew in each round, since the last one may have moved the window and changed light and
    // events.
    const { mine, light, events } = digging;
    const mode = random() < 0.9 ? DigMode.Drill : pick([DigMode.Bomb, DigMode.Laser]);
    // Turns keys back into places: 20 is row 3, column 2.
    const places = [...light.lit].map((key) => ({ row: Math.floor(key / 6), column: key % 6 }));
    // Keeps what the tool accepts: soil or rock for a drill, free cells for the other two. The
    // light is handed in so that it isn't worked out again for each place.
    const can = places.filter((place) => !refusal(mine, mode, place, light));
    if (random() < 0.05 && events.length) digging.meet(pick(events), () => {});
    else if (can.length) digging.dig(mode, pick(can), () => {});
    // Comes before the comparison below, so the two mines are held against each other only after a
    // withheld deed has been made known.
    if (late) {
      // Later the model hears of it, and so does whoever shows the mine.
      game.change(() => {});
      digging.compare();
      late = false;
    }
    // Some forty times in the run a new `Digging` takes over, so nothing may depend on what the
    // old one remembered.
    if (random() < 0.01) digging = new Digging(() => {});
    const { lowestY, mapInfo } = server();
    // Compared in each round and not just at the end, so a failure stops at the first step where
    // the two part.
    expect([digging.mine.lowestY, digging.mine.mapInfo]).toEqual([lowestY, mapInfo]);
  }
  // Guards against a run in which hardly anything was dug and the mines agreed for that reason
  // alone.
  expect(server().lowestY).toBeGreaterThan(300);
  // The set of counts must be exactly 1; a run without finds would fail here, too.
  expect(new Set(found.values())).toEqual(new Set([1]));
});

test("a refused dig costs nothing, and the screen shows the server's mine again", () => {
  enter();
  const corrected = vi.fn();
  const digging = new Digging(corrected);
  const before = getModel("MineDigModel").getDrillCount();
  const codes: number[] = [];
  vi.spyOn(ViewManager.Instance(), "ShowTips").mockImplementation(() => {});
  // Far below the light.
  digging.dig(DigMode.Drill, { row: 6, column: 5 }, ({ code }) => codes.push(code));
  // One refusal, one call of the correction, and the cell still needs its single hit.
  expect([codes, corrected.mock.calls.length, hitsLeft(digging.mine, { row: 6, column: 5 })]).toEqual([
    ...[[RET.Refused], 1],
    1,
  ]);
  expect([getModel("MineDigModel").getDrillCount(), server().mapInfo]).toEqual([before, {}]);
});

test("three quick hits before any answer: the last free drill is spent once, then gold ones", async () => {
  // Pays all free drills but one, so the second hit already has to take gold.
  enter((call) => {
    grant(call, [[GOLD_DRILL, 12]]);
    pay(call, MINING_DRILL, countOf(call, MINING_DRILL) - 1);
  });
  const digging = new Digging(() => {});
  const codes: number[] = [];
  net.cut(true);
  for (let n = 0; n < 3; n++) {
    // Read again before each hit, because the earlier ones count on the screen before they are
    // answered.
    const { mine, light } = digging;
    const soil = [...light.lit].map(placeOf).find((place) => !refusal(mine, DigMode.Drill, place, light));
    digging.dig(DigMode.Drill, soil!, ({ code }) => codes.push(code));
  }
  // No answer has come, yet all three hits are noted as spent.
  expect([codes, digging.spent(DigMode.Drill)]).toEqual([[], 3]);
  await reconnect(() => codes.length);
  const model = getModel("MineDigModel");
  // One free drill and two of the 12 gold ones are gone, which leaves 0 and 10.
  expect([codes, model.getDrillCount(), model.getGoldDrillCount()]).toEqual([Array(3).fill(RET.Success), 0, 10]);
  expect(digging.spent(DigMode.Drill)).toBe(0);
});

/**
 * A new object for each caller, since `strike`, `settle` and `use` write into the mine.
 */
const fresh = (lowestY = 0): Mine => ({ lowestY, mapInfo: {} });
test("light falls through what is free and shows its edges; digging through the last row moves the shaft", () => {
  const mine = fresh();
  const { lit, deepest } = lightOf(mine);
  // The way that leads to the first dig, and soil beside it.
  expect([deepest, lit.has(keyOf({ row: 6, column: 1 })), lit.has(keyOf({ row: 6, column: 2 }))]).toEqual([
    6,
    true,
    false,
  ]);
  // The order counts: nothing to move at first, then one cell opened in the last row, then a move
  // by one row, and only then is the new top read.
  expect([settle(mine), strike(mine, DigMode.Drill, { row: 6, column: 1 }).length, settle(mine), mine.lowestY]).toEqual(
    [...[0, 1, 1], 1],
  );
  // What was opened through the row above the window stays lit.
  const isLit = () => lightOf(mine).lit.has(keyOf({ row: 1, column: 4 }));
  expect(isLit()).toBe(false);
  // The window now begins at row 1, so row 0 is the row above it. One hit frees this cell, and
  // light entering there reaches the cell below.
  mine.mapInfo[keyOf({ row: 0, column: 4 })] = { miningTimes: 1, events: [] };
  expect(isLit()).toBe(true);
});
// In the middle a bomb takes 1 + 3 + 5 + 3 + 1 = 13 cells. At the left edge 1 + 2 + 3 + 2 + 1 = 9
// remain, and in the top row only the tip two rows up is lost, as the row above the window counts.
// A laser takes 7 down and 6 across, less the one where they cross.
test.each([
  ["a bomb in the middle", DigMode.Bomb, { row: 3, column: 3 }, 13],
  ["a bomb at the edge", DigMode.Bomb, { row: 3, column: 0 }, 9],
  ["a bomb in the top row", DigMode.Bomb, { row: 0, column: 2 }, 12],
  ["a laser", DigMode.Laser, { row: 3, column: 3 }, 12],
  ["a drill", DigMode.Drill, { row: 3, column: 3 }, 1],
])("%s reaches its cells", (_, mode, place, cells) => expect(reachOf(fresh(), mode, place)).toHaveLength(cells));
test("tools refuse what they can't dig", () => {
  const mine = fresh();
  const no = (mode: DigMode, row: number, column: number) => refusal(mine, mode, { row, column });
  // Column 2 is free in row 0 and column 1 is soil, so drill and bomb give opposite answers.
  expect([no(DigMode.Drill, 0, 2), no(DigMode.Drill, 0, 1), no(DigMode.Bomb, 0, 1), no(DigMode.Bomb, 0, 2)]).toEqual([
    ...[No.Empty, undefined, No.Full],
    undefined,
  ]);
  // The first is in the window but unlit; row 7 lies just below the window and row -1 just above,
  // and both are refused whatever the light.
  expect([no(DigMode.Drill, 5, 5), no(DigMode.Drill, 7, 1), no(DigMode.Drill, -1, 1)]).toEqual([
    No.Dark,
    No.Dark,
    No.Dark,
  ]);
});

test("by itself the drill goes for whatever is fewest hits away, and never into the dark", () => {
  const mine = fresh();
  const next = () => findNearstTreasure(mine, lightOf(mine), eventsOf(mine));
  expect(next()).toEqual([{ row: 2, column: 4 }]);
  let finds = 0;
  for (let hits = 0; hits < 600; ) {
    const path = next();
    // An empty path would add no hits, and the loop around it would never end.
    expect(path.length).toBeGreaterThan(0);
    for (const place of path) {
      hits++;
      // Looked up before each step, because `use` takes an event off the list.
      const event = eventAt(eventsOf(mine), place);
      if (event) use(mine, event);
      else {
        // Holds for each step at its turn, so the path has to open its cells from the light
        // onwards.
        expect(refusal(mine, DigMode.Drill, place)).toBeUndefined();
        finds += strike(mine, DigMode.Drill, place).filter(({ land }) => land.award).length;
      }
      // Once the window has moved, the rest of the path was planned for the old one, so a new one
      // is sought.
      if (settle(mine)) break;
    }
  }
  expect([finds > 100, mine.lowestY > 60]).toEqual([true, true]);
});

test("no room hides another, and nothing lies in them", () => {
  const width = { 3: 2, 4: 3, 5: 6 };
  // The second table follows directly on the first, so a room in the last row of one is checked
  // against the first row of the other.
  const rows = [...Object.values(tab.minerMapA), ...Object.values(tab.minerMapB)].map(
    (row) => Object.values(row!) as number[],
  );
  for (const [y, row] of rows.entries())
    for (const [x, land] of row.entries()) {
      const kind = tab.minerMapLand[land]?.type ?? 0;
      if (!(kind in width)) continue;
      const wide = width[kind as 3];
      // A room three wide at column 2 ends at 5 and fits; the other two cells of its upper row and
      // all three below must be 0.
      expect([x + wide <= 6, row.slice(x + 1, x + wide), rows[y + 1]!.slice(x, x + wide)]).toEqual([
        true,
        Array(wide - 1).fill(0),
        Array(wide).fill(0),
      ]);
    }
});
