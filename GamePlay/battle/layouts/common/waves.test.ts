/*
 * Drives the tower mode with hand-made wave tables and checks where pawns appear and how many hit
 * points are foreseen. `tower` turns the rows into a cycle and starts a fight. The tests then call
 * `SpawnPawn` themselves instead of running whole ticks, so positions are read before anybody
 * walks.
 */
import { expect, test } from "vitest";
import { BattleMode } from "../../sim/enums";
import { BattleLogic_Tower_Creater } from "../modes/BattleLogic_Tower_Creater";
import { start, waves } from "../testing";

const group = {
  7: {
    rank: 1,
    npc: [
      [0, 0, 1, 1, 1, 3],
      [0, 0, 1, 1, 2, 1],
      [0, 0, 1, 1, 3, 2],
    ],
  },
};

function tower(rows: { [id: number]: object }, morale = 1): BattleLogic_Tower_Creater {
  // Whole-number keys come in rising order, so row 1 is listed before row 2, which the test of the
  // scattered wave relies on.
  const cycle = { 1: { wave: Object.keys(rows).map(Number) } };
  const more = { stageInfo: waves(rows), tower: { 1: { lv: 1 } }, cycle, group };
  return start(BattleLogic_Tower_Creater, BattleMode.Tower, more, { stageName: "tower", cycleId: 1, morale });
}

const places = (logic: BattleLogic_Tower_Creater) => [...logic.pawns.values()].map(({ x, y }) => [x, y]);

test("a filling wave goes over its area row by row, whichever corners it names, and starts over when it is full", () => {
  const logic = tower({ 1: { npc: [[1, 5]], area: [13, 51, 12, 50] } });
  logic.SpawnPawn(34);
  expect(places(logic)).toEqual([
    [12, 50],
    [13, 50],
    [12, 51],
    [13, 51],
    [12, 50],
  ]);
});

test("a group brings as many of its lines as the wave says, all on one cell when it comes alone", () => {
  const logic = tower({ 1: { npc: [[7, 2]], if_G: 1, area: [12, 50, 20, 55] } });
  logic.SpawnPawn(34);
  // The first two lines bring 3 + 1 pawns; with no spread left behind, each lands one cell right
  // of and above (12, 50).
  expect(places(logic)).toEqual(Array(4).fill([13, 51]));
});

test("a group that follows a scattered wave in the same tick takes over how far it scattered", () => {
  const logic = tower({
    1: { npc: [[1, 20]], rank: 2, area: [12, 50, 15, 52] },
    2: { npc: [[7, 3]], if_G: 1, area: [20, 50, 20, 50] },
  });
  logic.SpawnPawn(34);
  const xs = places(logic).map(([x]) => x!);
  const span = (of: number[]) => [Math.min(...of), Math.max(...of)];
  // The first area is 3 wide, so its pawns fall on 12 + 1 to 12 + 3; the group uses the same 3
  // from 20.
  expect([span(xs.slice(0, 20)), span(xs.slice(20))]).toEqual([
    [13, 15],
    [21, 23],
  ]);
});

test("a wave of an unknown rank brings nobody, and is over", () => {
  const logic = tower({ 1: { npc: [[1, 5]], rank: 3, area: [12, 50, 20, 55] } });
  logic.SpawnPawn(34);
  expect([logic.pawns.size, logic.spawnPawnInfo.size]).toEqual([0, 0]);
});

test("the hit-point bar counts every line of a group once for each copy, and morale", () => {
  const logic = tower({ 1: { npc: [[7, 2]], if_G: 1, area: [12, 50, 20, 55] } }, 1.5);
  // The lines hold 3 + 1 + 2 = 6 pawns, for two copies 12, at 100 hit points each: 1800 with
  // morale.
  expect(logic.GetPawnsHP()).toBe(6 * 2 * 100 * 1.5);
});
