// Whoever paid while the game was tried out gets it back as diamonds. The calendar has no such time: it runs for nobody.
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { type Call, type Feature, Refusal } from "../Feature";
import { runningWith } from "./activities";
import { grant } from "./items";

/** The type of its activity. */
const REBATE = 24;
/** Twice what the money would buy. */
const PER_YUAN = 20;
/** Runs whose rebate was taken. */
export const own = () => ({ rebated: [] as number[] });

const paid = ({ player }: Call): number =>
  Object.entries(player.recharge.times).reduce((sum, [id, times]) => sum + times * (tab.recharge[id]?.rmb ?? 0), 0);

export default {
  activities: { [REBATE]: { part: "rebate", first: ({ openId }) => ({ openId }) } },

  services: {
    RebateAct: {
      GetRewardInfo(call, { openId }) {
        runningWith(call, "rebate", openId);
        const recharge = paid(call);
        const items = [{ id: DIAMONDS, count: PER_YUAN * recharge }];
        return { rechargeInfos: [{ type: 1, recharge, items }], rewards: items };
      },
      TakeReward(call, { openId }) {
        runningWith(call, "rebate", openId);
        const diamonds = PER_YUAN * paid(call);
        if (!diamonds || call.own.rebated.includes(openId)) throw new Refusal(RET.Refused);
        call.own.rebated.push(openId);
        grant(call, [[DIAMONDS, diamonds]]);
      },
    },
  },
} satisfies Feature;
