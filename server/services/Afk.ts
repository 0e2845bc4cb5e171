/*
 * Pays for work done over time: TakeReward for the time since the last claim, Quick for a fixed
 * two hours, first on free uses and then on bought ones. Both end in payWork, so the stage reached
 * sets the income of either.
 */
import { Setting, tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import { income, incomeRow, workedTime } from "../../GamePlay/pve/incomeRules";
import { purchaseCost } from "../../GamePlay/uikit/itemRules";
import { type Call, Refusal, type Service } from "../Call";
import { grant, pay } from "../items";
import { did } from "../tasks";
import { mustBeOpen } from "../unlocks";

/** A quick claim brings what so many seconds of work do. */
const QUICK = 2 * 3600;
/** Its row of reflashBuy. */
const QUICK_USES = 1;

function payWork(call: Call, seconds: number): void {
  grant(call, income(incomeRow(call.player.battle.stageId)!, seconds, call.own.begun));
}

export const Afk: Service<"AfkServer"> = {
  TakeReward(call) {
    mustBeOpen(call, "afk");
    const { afk } = call.player;
    if (call.now - afk.takeTime < Setting[202]) throw new Refusal(RET.AfkTimeTooShort);
    // Paid before takeTime moves: the other way round, the span from takeTime to now would be
    // zero.
    payWork(call, workedTime(afk.takeTime, call.now));
    afk.takeTime = call.now;
    did(call, TaskCond.TakeIncome);
  },

  Quick(call) {
    mustBeOpen(call, "afk");
    const { afk } = call.player;
    const { time_free, time, cost } = tab.reflashBuy[QUICK_USES]!;
    if (afk.quickFree < time_free) afk.quickFree++;
    else {
      if (afk.quickBuy >= time) throw new Refusal(RET.AfkNoQuickTimes);
      // The price goes by the uses bought before this one: the first asks purchaseCost with 0, and
      // the count is 1 afterwards.
      const [price, currency] = purchaseCost(cost, afk.quickBuy++, 1);
      pay(call, currency, price);
    }
    payWork(call, QUICK);
    did(call, TaskCond.QuickWork);
  },
};
