import { DIAMONDS, VOUCHER } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { credit } from "../../../server/features/items";
import { samplePage } from "../../activities/samplePage";
import type { SampleDays, SamplePlayers } from "../../sampleGame";

const [BARGAINS, TINS] = [62, 63];

/** On the third day with a purchase: two tins are taken. */
function builder(call: Call): void {
  credit(call, VOUCHER, 100);
  const [record] = call.player.act.dayRcg;
  Object.assign(record!, { days: 3, time: call.now, takenIds: [1, 2] });
}

export default {
  "NormalActView:bargains": { actId: 262 },
  DailyDiscountLayer: samplePage(BARGAINS),
  DailyRechargeLayer: samplePage(TINS),
  "DailyRechargeLayer:new": samplePage(TINS),
} satisfies Samples;
export const players: SamplePlayers = {
  DailyDiscountLayer: (call) => credit(call, DIAMONDS, 1000),
  DailyRechargeLayer: builder,
};
export const days: SampleDays = {
  "NormalActView:bargains": 3,
  DailyDiscountLayer: 3,
  DailyRechargeLayer: 19,
  "DailyRechargeLayer:new": 16,
};
