import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { income, incomeRow } from "../../GamePlay/pve/incomeRules";
import { purchaseCost } from "../../GamePlay/uikit/itemRules";
import { Refusal, type Service } from "../Call";
import { grant, pay } from "../items";
import { wholeCount } from "../request";

export const Item: Service<"ItemServer"> = {
  UseItem(call, { id, count, indexes = [] }) {
    const box = tab.itemGift[id];
    if (!box) throw new Refusal(RET.Refused);
    pay(call, id, wholeCount(count));
    const chosen = box.type === 1 || box.type === 3 ? [box.reward[indexes[0] ?? -1]] : box.reward;
    for (const reward of chosen) {
      if (!reward) throw new Refusal(RET.Refused);
      const minutes = reward[1] * count;
      if (box.type === 2) grant(call, income(incomeRow(call.player.battle.stageId)!, minutes * 60));
      else grant(call, [[reward[0], reward[1] * count]]);
    }
  },

  Buy(call, { id, count }) {
    const row = tab.itemBuy[id];
    const { items } = call.player.buy;
    const before = items.find((entry) => entry.id === id);
    const bought = before?.times ?? 0;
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
