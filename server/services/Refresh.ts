/*
 * Sells further uses of what reflashBuy limits, at a price that goes by how many were bought
 * before: with a time of 5 and 3 bought, 2 more pass and 3 are refused.
 */
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { purchaseCost } from "../../GamePlay/uikit/itemRules";
import { Refusal, type Service } from "../Call";
import { pay } from "../items";
import { wholeCount } from "../request";

export const Refresh: Service<"RefreshServer"> = {
  Buy(call, { id, count }) {
    const row = tab.reflashBuy[id];
    const { items } = call.player.refresh;
    const { times = 0, buyTimes = 0 } = items[id] ?? {};
    if (!row || buyTimes + wholeCount(count) > row.time) throw new Refusal(RET.Refused);
    const [total, currency] = purchaseCost(row.cost, buyTimes, count);
    pay(call, currency, total);
    // The field times is only carried over; buying moves buyTimes alone.
    items[id] = { times, buyTimes: buyTimes + count };
  },
};
