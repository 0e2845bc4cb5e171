// What most screens show in the top bar.
import { DIAMONDS, GOLD } from "#content/items";
import type { TopEntryRecord } from "./record";

export const power: TopEntryRecord = { type: 1, id: "power" };
export const gold: TopEntryRecord = { type: 1, id: GOLD };
/** With what the running stage has brought so far. */
export const goldAndGain: TopEntryRecord = { type: 2, id: GOLD };
/** With a plus once somebody sells them. */
export const diamonds: TopEntryRecord = { type: 3, id: DIAMONDS };
