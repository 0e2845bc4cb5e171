/*
 * Prepares players and inputs for showing the chocolate screens in chosen states. Three maps share
 * their keys, a screen's name with an optional variant after the colon: the default export holds
 * what the screen opens with, `players` the function that sets up the account, and `days` the day.
 * A new variant needs its entry in each of them to be set up like the others.
 */
import { CHOCO_DRILL, COCOA_BEAN } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { grant } from "../../../server/features/items";
import type { SampleDays, SamplePlayers } from "../../sampleGame";
import { samplePage } from "../samplePage";

const [RUN, DAY] = [7, 13];

/** So many bars are done, and of this one these squares are open; true: with a kernel. */
const dug =
  (totalLayer: number, receivedPlace: { [square: string]: boolean }, totalCount: number, drills: number) =>
  (call: Call): void => {
    // Counted from the squares, so the two can't disagree.
    const token = Object.values(receivedPlace).filter((kernel) => kernel).length;
    const progressIds = totalCount < 10 ? [] : [1];
    // Overwrites only these fields, so the run keeps its `openId`. The bar is the one after those
    // done: 3 done gives bar 4.
    Object.assign(call.player.act.digTreasure[0]!, {
      totalLayer,
      curLayer: totalLayer + 1,
      token,
      receivedPlace,
      totalCount,
      progressIds,
    });
    grant(call, [
      [CHOCO_DRILL, drills],
      [COCOA_BEAN, 230],
    ]);
  };
/**
 * Two of its six squares hold kernels, one short of a finished bar.
 */
const busy = dug(3, { "3_4": false, "0_3": false, "1_3": true, "0_4": true, "1_4": false, "1_1": false }, 23, 12);

export default {
  "NormalActView:chocolate": { actId: 251 },
  ActDigTreasureLayer: samplePage(RUN),
  "ActDigTreasureLayer:new": samplePage(RUN),
  "ActDigTreasureLayer:large": samplePage(RUN),
  ActDigTreasureExchangeDialog: { openId: RUN },
  ActDigTreasureRewardPreviewDialog: { openId: RUN },
} satisfies Samples;
export const players: SamplePlayers = {
  "NormalActView:chocolate": busy,
  ActDigTreasureLayer: busy,
  "ActDigTreasureLayer:new": dug(0, {}, 0, 0),
  "ActDigTreasureLayer:large": dug(9, { "6_4": false, "2_2": true }, 180, 40),
  ActDigTreasureExchangeDialog: busy,
  ActDigTreasureRewardPreviewDialog: busy,
};
export const days: SampleDays = {
  "NormalActView:chocolate": DAY,
  ActDigTreasureLayer: DAY,
  "ActDigTreasureLayer:new": DAY,
  "ActDigTreasureLayer:large": DAY,
  ActDigTreasureExchangeDialog: DAY,
  ActDigTreasureRewardPreviewDialog: DAY,
};
