/*
 * Checks the rules for lent treasures: what the slots offer for a grid, and what the grid becomes
 * after a tap.
 */
import { expect, test } from "vitest";
import { type Grid, putInto, slotStates, TreasureState } from "./slotActions";

const { None, Switch, Down, Up } = TreasureState;
const [T, OTHER] = [108002, 108005];
const lent = (treasureId: number) => ({ treasureId, temp: true });
const own = (treasureId: number) => ({ treasureId, temp: false });

// In the third row the treasure moves from slot 2 to slot 1, and the one it displaces takes slot
// 2. In the fourth slot 1 was empty, so slot 2 ends up empty.
test.each<[what: string, grid: Grid, states: object, slot: number, after: Grid]>([
  ["a free slot", { 1: lent(OTHER) }, { 1: Switch, 2: Up, 3: None, 4: None }, 2, { 1: lent(OTHER), 2: lent(T) }],
  ["one's own copy", { 1: lent(OTHER), 3: own(T) }, { 3: Switch }, 3, { 1: lent(OTHER), 3: lent(T) }],
  [
    "from another slot",
    { 1: lent(OTHER), 2: lent(T) },
    { 1: Switch, 2: Down, 3: Up, 4: None },
    1,
    { 1: lent(T), 2: lent(OTHER) },
  ],
  ["from another slot to a free one", { 2: lent(T) }, { 1: Up, 2: Down, 3: None, 4: None }, 1, { 1: lent(T) }],
])("a lent treasure goes into a slot: %s", (_, grid, states, slot, after) => {
  expect(slotStates(grid, T)).toEqual(states);
  expect(putInto(grid, slot, T)).toEqual(after);
});
