// Two bargains a day. What there is of each is for all players together.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { BARGAINS, bargainsOf } from "../../GamePlay/shop/days/bargainRules";
import { type Call, type Feature, type Keeps, Refusal, sharedMap } from "../Feature";
import { runningWith } from "./activities";
import { grant, pay } from "./items";

/**
 * Sells daily bargains with one limit per player and another for everybody. The player's record
 * holds both counts, but the total is only a copy of the shared map, which open fetches again at
 * login and before goods are shown or bought. A purchase raises both counts and writes the total
 * back.
 */
type Bargains = Keeps<"act">["act"]["dailyDiscount"][number];
/** Sold so far, by run and bargain. */
const sold = sharedMap<number, string>("bargains");

/** Each day's are there from that day on. */
function open({ openId, goods }: Bargains, call: Call): void {
  // When the run is no longer open, the list is empty and the record stays as it was.
  const run = call.player.act.open.find((one) => one.openId === openId);
  for (const { id, day } of run ? bargainsOf(run.actId) : [])
    if (day <= call.serverDay) {
      // The player's own count is carried over; only the total is fetched anew.
      const totalTimes = sold(call).get(`${openId}/${id}`) ?? 0;
      goods[id] = { times: goods[id]?.times ?? 0, totalTimes };
    }
}

export default {
  activities: {
    [BARGAINS]: { part: "dailyDiscount", first: ({ openId }) => ({ openId, goods: {} }), everyDay: open },
  },
  login(call) {
    for (const record of call.player.act.dailyDiscount) open(record, call);
  },

  services: {
    DailyDiscount: {
      GetGoods(call, { openId, day }) {
        const { run, record } = runningWith(call, "dailyDiscount", openId);
        open(record, call);
        const ids = bargainsOf(run.actId, day).map(({ id }) => id);
        // Bargains of days to come have no counts yet and are left out.
        return { goods: Object.fromEntries(ids.flatMap((id) => (record.goods[id] ? [[id, record.goods[id]]] : []))) };
      },
      Buy(call, { openId, id }) {
        const { record } = runningWith(call, "dailyDiscount", openId);
        // Brings in what others have bought since the last look. It must come before counts is
        // read, because open puts a new object in goods.
        open(record, call);
        const [row, counts] = [tab.dailyDiscount[id], record.goods[id]];
        if (!row || !counts) throw new Refusal(RET.DailyDiscountGoodsNotOpen);
        if (call.player.vip.level < row.vipLimit) throw new Refusal(RET.DailyDiscountVipNotEnough);
        // Either limit ends the sale: with a perNum of 2, a third purchase is refused even if
        // stock is left.
        if (counts.times >= row.perNum || counts.totalTimes >= row.totalNum)
          throw new Refusal(RET.DailyDiscountBuyOverLimit);
        pay(call, ...row.price2);
        counts.times++;
        counts.totalTimes++;
        sold(call).set(`${openId}/${id}`, counts.totalTimes);
        grant(call, [row.goods]);
      },
    },
  },
} satisfies Feature;
