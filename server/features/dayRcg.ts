// Five tins in seven days: each day with a purchase brings one, and every day something free.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { earned, FREE_DRINK, hasFreeDrink, hasPaidToday, TINS, waiting } from "../../GamePlay/shop/days/tinRules";
import { type Call, type Feature, Refusal } from "../Feature";
import { runningWith } from "./activities";
import { grant } from "./items";

/**
 * Counts days with a purchase and hands out the rewards they earn, besides a free item. A purchase
 * reaches paid, which adds at most one day per calendar day to each running record; TakeReward
 * later checks the wanted rewards against those days. The free item has its own time mark,
 * lastTime, and needs no purchase.
 */
const today = ({ clock }: Call): number => clock.dayStart(clock.day());
const actOf = ({ player: { act } }: Call, openId: number): number =>
  act.open.find((run) => run.openId === openId)?.actId ?? 0;

export default {
  activities: {
    [TINS]: {
      part: "dayRcg",
      first: ({ openId }) => ({ openId, days: 0, time: 0, lastTime: 0, takenIds: [], items: {} }),
      // Rewards that waiting still lists are gathered from all their rows into one list.
      due: (record, call) =>
        waiting(actOf(call, record.openId), record).flatMap((id) => tab.dailyRecharge[id]!.rewards),
    },
  },

  paid(call) {
    const { act, battle } = call.player;
    for (const record of act.dayRcg) {
      const run = act.open.find(({ openId }) => openId === record.openId);
      // A purchase counts only in a run that hasn't ended, from the required stage on, and as the
      // first of its day. Three purchases in one day still add one.
      if (!run || call.now > run.endT || battle.stageId < run.stageLimit || hasPaidToday(record, today(call))) continue;
      record.days++;
      record.time = call.now;
    }
  },

  services: {
    DayRcg: {
      TakeReward(call, { openId, ids = [] }) {
        const { record } = runningWith(call, "dayRcg", openId);
        const actId = actOf(call, openId);
        for (const id of ids) {
          if (record.takenIds.includes(id)) throw new Refusal(RET.ActDayRcgRewardTaken);
          if (!earned(actId, record).includes(id)) throw new Refusal(RET.ActDayRcgDaysNotEnough);
          // Noted inside the loop, so an id sent twice in one request is refused the second time.
          record.takenIds.push(id);
          grant(call, tab.dailyRecharge[id]!.rewards);
        }
      },
      TakeFreeReward(call, { openId }) {
        const { record } = runningWith(call, "dayRcg", openId);
        if (!hasFreeDrink(record, today(call))) throw new Refusal(RET.ActDayRcgRewardTaken);
        record.lastTime = call.now;
        grant(call, [FREE_DRINK]);
      },
    },
  },
} satisfies Feature;
