// Lent treasures in the slots of the team: what a tap on each would do, and what comes of it.
import type { FormationTreasure } from "#proto/gen/messages";

export enum TreasureState {
  None,
  Switch,
  Down,
  Up,
}
export type Grid = { readonly [slot: number]: FormationTreasure };
const SLOTS = [1, 2, 3, 4] as const;

/** One's own copy gives way to the lent one, and nowhere else is there a place for it. */
export function slotStates(grid: Grid, treasure: number): { [slot: number]: TreasureState } {
  const own = SLOTS.find((slot) => grid[slot]?.treasureId === treasure && !grid[slot].temp);
  if (own) return { [own]: TreasureState.Switch };
  const free = SLOTS.find((slot) => !grid[slot]);
  const stateOf = (slot: number): TreasureState => {
    const held = grid[slot];
    if (!held) return slot === free ? TreasureState.Up : TreasureState.None;
    return held.treasureId === treasure ? TreasureState.Down : TreasureState.Switch;
  };
  return Object.fromEntries(SLOTS.map((slot) => [slot, stateOf(slot)]));
}

/** It goes into a slot; what was there goes to where it comes from. */
export function putInto(grid: Grid, slot: number, treasureId: number): Grid {
  const next: { [slot: number]: FormationTreasure } = { ...grid };
  const from = SLOTS.filter((one) => grid[one]?.treasureId === treasureId).at(-1);
  if (from) {
    delete next[from];
    if (grid[slot] && from !== slot) next[from] = grid[slot];
  }
  next[slot] = { treasureId, temp: true };
  return next;
}
