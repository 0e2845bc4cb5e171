// Funds: stages pay, and twice so for whoever has bought the fund. The more buy it, the more comes for everybody.
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import type { Price } from "../../GamePlay/shared/itemRules";
import { fundOf, giftsOf, rowsDue, rowsOf } from "../../GamePlay/shop/funds/fundRules";
import { sendOut } from "../errands";
import { type Call, type Feature, Refusal, shared, toThoseHere } from "../Feature";
import type { RecordOf } from "../runs";
import { isOn, runningWith } from "./activities";
import { grant } from "./items";

/**
 * Pays out the rows of a fund and keeps count of its buyers. A run is tied to the player's record
 * by openId and to its rules by actId. A purchase marks the record, raises the shared count of
 * that run and sends an errand to those who are here, which brings the number into their welfare
 * tasks; others get it when they log in. Progress comes from the player's stage whenever battle or
 * act changes.
 */
type Fund = RecordOf<"fund">;
const FUND = 5;

/** How many have bought each, by its run. */
const buyers = shared("fundBuyers", () => ({ of: {} as { [openId: number]: number } }));

const rulesOf = ({ task, payRewards, recharge }: Fund) => ({ jobs: task.jobs, payRewards, recharge });
const rowsIn = (actId: number) => rowsOf(fundOf(actId));
/** The fund that a product opens, if the player can have it. */
function fundSold(call: Call, product: number): Fund | undefined {
  const { act } = call.player;
  const run = act.open.find(({ acType, actId }) => acType === FUND && fundOf(actId).recharge === product);
  return run && isOn(call, run) ? act.fund.find(({ openId }) => openId === run.openId) : undefined;
}

/** Those of these rows that have something to take. */
function take(call: Call, openId: number, ids: readonly number[]): void {
  const { run, record } = runningWith(call, "fund", openId);
  const due = rowsDue(rowsIn(run.actId), rulesOf(record));
  const gifts: Price[] = [];
  for (const row of due) {
    const { id } = row;
    if (!ids.includes(id)) continue;
    // The gifts are worked out before the row is marked: the rules share their jobs and payRewards
    // with the record, so marks set first would already count here.
    gifts.push(...giftsOf(row, rulesOf(record)));
    record.task.jobs.find((job) => job.id === id)!.hasTake = true;
    // Without the purchase this half stays unmarked, so a row whose free gifts were taken earlier
    // can still pay it later.
    if (record.recharge) record.payRewards[id] = true;
  }
  // Also the answer when no ids were sent or none of them is due.
  if (!gifts.length) throw new Refusal(RET.Refused);
  grant(call, gifts);
}

/** Tells the gifts for everybody how many have bought the fund. */
function countBuyers(call: Call): void {
  const { act } = call.player;
  const { of } = buyers(call);
  for (const { openId, actId, acType } of act.open) {
    const welfare = acType === FUND && fundOf(actId).welfare;
    const tasks = welfare && act.normal.find((one) => one.openId === welfare);
    if (!tasks) continue;
    const totalNum = of[openId] ?? 0;
    // All jobs are given the same number, so the first speaks for them. If it says 7 and 7 have
    // bought, nothing is sent; at 8 all are set and the client is told.
    const known = tasks.task.jobs[0]!.progs[0]!;
    if (known.prog === totalNum) continue;
    for (const { progs } of tasks.task.jobs) progs[0]!.prog = totalNum;
    call.push("ActCheat.NotifyCheatBuy", { openId, totalNum });
  }
}

export default {
  login: countBuyers,
  errands: { bought: countBuyers },

  /** Every job of a fund, taken or not, says how far the player is. */
  changed({ player }, keys) {
    // A new record starts with progress 0, so a change of act matters as much as one of the stage.
    if (!keys.has("battle") && !keys.has("act")) return;
    const stage = tab.stage[player.battle.stageId]?.level ?? 0;
    for (const { task } of player.act.fund) for (const { progs } of task.jobs) progs[0]!.prog = stage;
  },

  activities: {
    [FUND]: {
      part: "fund",
      first: ({ openId, actId }) => ({
        openId,
        task: {
          jobs: fundOf(actId).fund.map((id) => ({
            id,
            progs: [{ type: TaskCond.Stage, prog: 0, hasTake: false }],
            hasTake: false,
            exTimes: 0,
          })),
        },
        payRewards: {},
        recharge: false,
      }),
      // Both halves of each row must be taken, so a fund with rows that nobody paid for does not
      // finish.
      isFinished: ({ task, payRewards }) => task.jobs.every(({ id, hasTake }) => hasTake && payRewards[id]),
    },
  },

  sells(product) {
    if (!Object.values(tab.fundConfig).some((row) => row!.recharge === product)) return undefined;
    return {
      // Undefined lets the purchase through. A missing fund gives undefined here, not false, and
      // is refused like one already bought.
      refusal: (call) => (fundSold(call, product)?.recharge === false ? undefined : RET.Refused),
      give(call) {
        // Relies on refusal having been asked first: without a fund there is no record to mark.
        const record = fundSold(call, product)!;
        record.recharge = true;
        const { of } = buyers(call);
        of[record.openId] = (of[record.openId] ?? 0) + 1;
        sendOut(call, "actFund.bought", toThoseHere(call.world));
      },
    };
  },

  services: {
    ActFund: {
      TakeReward: (call, { openId, id }) => void take(call, openId, [id]),
      TakeAllReward: (call, { openId, ids = [] }) => void take(call, openId, ids),
    },
  },
} satisfies Feature;
