/*
 * Opens boxes, sells items and makes them from material; in each case the count passes wholeCount
 * before it enters a price or a grant.
 */
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { purchaseCost } from "../../GamePlay/uikit/itemRules";
import { Refusal, type Service } from "../Call";
import { grant, pay, reward } from "../items";
import { wholeCount } from "../request";

export const Item: Service<"ItemServer"> = {
  UseItem(call, { id, count, indexes = [] }) {
    const box = tab.itemGift[id];
    if (!box) throw new Refusal(RET.Refused);
    pay(call, id, wholeCount(count));
    if (box.type === 2) return void reward(call, [[id, count]]);
    // Type 0 or none gives all that is inside, any other the one entry chosen; without a valid
    // index nothing is left and the request is refused.
    const inside = box.type ? box.reward.filter((_, i) => i === indexes[0]) : box.reward;
    if (!inside.length) throw new Refusal(RET.Refused);
    grant(
      call,
      inside.map(([item, each]) => [item, each * count]),
    );
  },

  Buy(call, { id, count }) {
    const row = tab.itemBuy[id];
    const { items } = call.player.buy;
    const before = items.find((entry) => entry.id === id);
    const bought = before?.times ?? 0;
    // A daily limit of 5 with 3 bought lets 2 more through and not 3. A plain limit caps the
    // single purchase, whatever was bought before.
    if (!row || wholeCount(count) + (row.limitDay ? bought : 0) > (row.limitDay ?? row.limit ?? Infinity))
      throw new Refusal(RET.Refused);
    const [total, currency] = purchaseCost(row.prN, bought, count);
    pay(call, currency, total);
    grant(call, [[id, count]]);
    if (before) before.times += count;
    else items.push({ id, times: count });
  },

  Compose(call, { id, num }) {
    const row = tab.compose[id];
    if (!row || wholeCount(num) > row.max) throw new Refusal(RET.Refused);
    pay(call, row.material, row.num * num);
    grant(call, [[row.result, num]]);
  },
};
