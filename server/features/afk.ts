// What the shop earns while nobody looks.
import { IDLE_PAUSE, IDLE_SECONDS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { TalentType } from "#content/talents";
import { RET } from "#proto/RET";
import { beatenChapters, bossBonus, dropsOf } from "../../GamePlay/pve/bosses/bossRules";
import { type Begun, income, incomeRow, noBonus, workedTime } from "../../GamePlay/pve/incomeRules";
import { purchaseCost } from "../../GamePlay/shared/itemRules";
import { workPerks } from "../../GamePlay/shop/cards/cardRules";
import { talentSum } from "../../GamePlay/treasures/rules/talentRules";
import { idleDrops } from "../bonuses";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../Feature";
import { mustBeOpen } from "../unlocks";
import { grant, pay } from "./items";
import { did } from "./tasks";

/**
 * The work starts at the moment the player is made, so nothing is waiting at first.
 */
export const data = ({ now }: Start): Keeps<"afk"> => ({ afk: { takeTime: now, quickFree: 0, quickBuy: 0 } });
/** What idle work has begun and not yet brought. */
export const own = () => ({ begun: {} as Begun });

/** A quick claim brings what so many seconds of work do. */
const QUICK = 2 * 3600;
/** Its row of reflashBuy. */
const QUICK_USES = 1;

/**
 * Shared by both claims. Two stages matter: the main boss's decides the beaten chapters, and with
 * them the boss bonus and drops, while the battle's picks the income row.
 */
function payWork(call: Call, seconds: number): void {
  const { battle, mainBoss } = call.player;
  const beaten = beatenChapters(mainBoss.stage.stageId);
  const all = talentSum(call.player, TalentType.Income);
  // Later entries win: noBonus fills the gaps, bossBonus overrides it, and the talents' sum and
  // the joined drops replace whatever either had under those names.
  const bonus = { ...noBonus, ...bossBonus(beaten), all, drops: [...dropsOf(beaten), ...idleDrops(call)] };
  grant(call, income(incomeRow(battle.stageId)!, seconds, call.own.begun, bonus));
}

export default {
  // takeTime stays as it is, so idle work runs on across midnight.
  newDay: ({ player }) => void Object.assign(player.afk, { quickFree: 0, quickBuy: 0 }),
  /** A clock that was set back must not stop the work until it has caught up. */
  login({ player: { afk }, now }) {
    // With takeTime 5000 and a clock now at 4000, it becomes 4000: the wait starts from 0 instead
    // of -1000.
    afk.takeTime = Math.min(afk.takeTime, now);
  },

  services: {
    Afk: {
      TakeReward(call) {
        mustBeOpen(call, "afk");
        const { afk } = call.player;
        if (call.now - afk.takeTime < Setting[IDLE_PAUSE]) throw new Refusal(RET.AfkTimeTooShort);
        const { seconds } = workPerks(call.player.sub.cards, call.now);
        // The ceiling on paid time is the basic setting plus what talents and cards add.
        const most = Setting[IDLE_SECONDS] + talentSum(call.player, TalentType.IncomeTime) + seconds;
        payWork(call, workedTime(afk.takeTime, call.now, most));
        // Only after payWork, which measures from the old value. It moves to now even if the
        // ceiling cut the time short, so the excess isn't kept.
        afk.takeTime = call.now;
        did(call, TaskCond.TakeIncome);
      },

      Quick(call) {
        mustBeOpen(call, "afk");
        const { afk } = call.player;
        const { time_free, time, cost } = tab.reflashBuy[QUICK_USES]!;
        const { shifts } = workPerks(call.player.sub.cards, call.now);
        // Free claims go first. With time_free 1 and 2 shifts from cards, the fourth claim of the
        // day is the first to cost something.
        if (afk.quickFree < time_free + shifts) afk.quickFree++;
        else {
          if (afk.quickBuy >= time + talentSum(call.player, TalentType.QuickWork))
            throw new Refusal(RET.AfkNoQuickTimes);
          // The price follows from how many were bought before this one, so the first purchase
          // asks with 0 and the count rises afterwards.
          const [price, currency] = purchaseCost(cost, afk.quickBuy++, 1);
          pay(call, currency, price);
        }
        // takeTime is left alone: a quick claim takes nothing from the idle time that is
        // gathering.
        payWork(call, QUICK);
        did(call, TaskCond.QuickWork);
      },
    },
  },
} satisfies Feature;
