/*
 * Checks the rules for two teams on plain data, without a model or a screen. A pair of small teams
 * is built anew for each case, passed to `seated`, `rearmed` or `swapped`, and the answer is
 * compared with the whole expected pair or with `LAST_ONE`.
 */
import { expect, test } from "vitest";
import type { FormationGrid, Team } from "#proto/gen/messages";
import { LAST_ONE, rearmed, seated, swapped } from "./twoTeams";

/**
 * One number stands for both growth and gear, as the cases here never need them apart.
 */
const place = (heroId: number, growth: number): FormationGrid => ({
  heroId,
  power: 0,
  heroGridId: growth,
  heroEquipId: growth,
});
const team = (gunId: number, grid: Team["grid"]): Team => ({ gunId, grid, skills: {} });
/**
 * Growth 2 is used in both teams on purpose: 103 cannot bring it to the first, where 102 has it
 * and 101 has 1, so 103 gets 3.
 */
const teams = () => [
  team(1000, { 1: place(101, 1), 2: place(102, 2) }),
  team(0, { 1: place(103, 2), 4: place(104, 5) }),
];

// `grids` lists only what changes in each team. A seat set to undefined is one that was left,
// which `toEqual` treats like a missing key.
test.each<[string, index: number, seat: number, hero: number, grids: Team["grid"][] | typeof LAST_ONE]>([
  ["from the bench, with growth that is free", 0, 3, 105, [{ 3: place(105, 3) }, {}]],
  ["from the other team, with the own growth", 0, 3, 104, [{ 3: place(104, 5) }, { 4: undefined! }]],
  ["or the first that is free, if somebody has that already", 0, 3, 103, [{ 3: place(103, 3) }, { 1: undefined! }]],
  ["from another seat of the team", 1, 2, 104, [{}, { 2: place(104, 5), 4: undefined! }]],
])("a hero comes %s", (_, index, seat, hero, changes) => {
  const expected = teams().map((old, i) => ({ ...old, grid: { ...old.grid, ...(changes as Team["grid"][])[i] } }));
  expect(seated(teams(), index, seat, hero)).toEqual(expected);
});

test("the last of a team without a gun stays", () => {
  const [first, second] = teams();
  const alone = [first!, { ...second!, grid: { 4: place(104, 5) } }];
  expect(seated(alone, 0, 3, 104)).toBe(LAST_ONE);
  // With a gun the team may lose its last hero, since something of it remains.
  expect(seated([first!, { ...alone[1]!, gunId: 1001 }], 0, 3, 104)).not.toBe(LAST_ONE);
});

test("a team that does not exist yet begins with its first hero", () => {
  expect(seated([teams()[0]!], 1, 1, 105)).toEqual([teams()[0], team(0, { 1: place(105, 1) })]);
});

test("a gun that the other team has is exchanged for the own one, unless that team would have nothing left", () => {
  const [first, second] = teams();
  expect(rearmed([first!, second!], 1, 1000)).toEqual([
    { ...first!, gunId: 0 },
    { ...second!, gunId: 1000 },
  ]);
  // Nobody has gun 1001, so there is nothing to exchange and the first team stays as it was.
  expect(rearmed([first!, second!], 1, 1001)).toEqual([first!, { ...second!, gunId: 1001 }]);
  // The first team has no heroes; giving away gun 1000 for gun 0 would leave it empty.
  expect(rearmed([team(1000, {}), second!], 1, 1000)).toBe(LAST_ONE);
});

test("two heroes change places across the teams, and growth stays on the seats", () => {
  const [first, second] = swapped(teams(), 102, 104);
  expect([first!.grid[2], second!.grid[4]]).toEqual([place(104, 2), place(102, 5)]);
});
