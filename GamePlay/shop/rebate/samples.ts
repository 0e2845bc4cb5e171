/*
 * Fills the rebate model with two payments and marks the reward as taken, so the page draws
 * without asking the server.
 */
import { DIAMONDS } from "#content/items";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { ActLayerInitData } from "../../activities/pages";

/** No calendar brings this one: it shows what somebody has taken. */
function taken(): ActLayerInitData {
  const model = getModel("ActTestRechargeRebateModel");
  const paid = [30, 68];
  model.setRechargeInfo(
    paid.map((recharge, i) => ({ type: i + 1, recharge, items: [{ id: DIAMONDS, count: 20 * recharge }] })),
  );
  // The sum of both lines: 20 * 30 + 20 * 68 = 600 + 1,360.
  model.setRechargeReward([{ id: DIAMONDS, count: 1960 }]);
  model.setHasGetReward(true);
  return { openId: 90, actId: 299, acType: 24 } as ActLayerInitData;
}
export default { ActTestRechargeRebateLayer: taken } satisfies Samples;
