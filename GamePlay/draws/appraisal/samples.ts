/*
 * Prepares sample players and parameters for showing the screens of the treasure draws. The two
 * tables belong together by their keys, where a colon sets off a variant of the same screen.
 * Variants ending in "new" have no entry among the players.
 */
import { GALLERY_TICKET, TREASURE_TICKET } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { grant } from "../../../server/features/items";
import { collect } from "../../../server/features/treasure";
import type { SamplePlayers } from "../../sampleGame";

/** Has tried so often, and holds tickets. */
function finder({ player }: Call, times: number, more: { free?: number; takenIds?: number[] } = {}): void {
  // `more` is spread last, so its fields win over these. The defaults stand for 13 paid tries
  // today, 3 single ones and one ten, and with `redTimes` at 8 the sure one is 12 tries away.
  const counts = { free: 1, one: 3, ten: 1, dTimes: 0, redTimes: 8, takenIds: [1, 2], ...more };
  player.drawTreasures.treasures.push({ drawId: 1, times, ...counts });
  for (const id of [108002, 108004, 108006, 108013]) collect({ player }, id);
}
function regular(call: Call): void {
  finder(call, 72);
  grant(call, [
    [TREASURE_TICKET, 27],
    [GALLERY_TICKET, 12],
  ]);
}

export default {
  DrawTreasureDialog: {},
  "DrawTreasureDialog:new": {},
  "DrawTreasureDialog:diamonds": {},
  DrawTreasureCollectView: undefined,
  "DrawTreasureCollectView:new": undefined,
  DrawTreasureCollectDialog: { index: 4 },
  "DrawTreasureCollectDialog:free": { index: 3 },
  DrawTreasureRewardDialog: undefined,
  "DrawShowPercentDialog:treasures": async () => (await import("./treasureOdds")).treasureOdds(2),
} satisfies Samples;

export const players: SamplePlayers = {
  DrawTreasureDialog: regular,
  "DrawTreasureDialog:diamonds": (call) => finder(call, 160),
  DrawTreasureCollectView: regular,
  DrawTreasureCollectDialog: regular,
  "DrawTreasureCollectDialog:free": (call) => finder(call, 30),
  DrawTreasureRewardDialog: regular,
};
