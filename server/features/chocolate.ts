// The chocolate factory: squares that are broken open, kernels, and what beans buy there.
import { tab } from "#content/tab";
import type { ActDigTreasure } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import {
  barAfter,
  closedOf,
  configOf,
  digsAtOnce,
  KERNELS,
  squaresOf,
  stepsDue,
} from "../../GamePlay/activities/chocolate/digRules";
import { type Price, summed } from "../../GamePlay/shared/itemRules";
import { someOf } from "../draws";
import { type Call, type Feature, type Keeps, Refusal, type Whole } from "../Feature";
import { wholeCount } from "../limits";
import { runningWith } from "./activities";
import { countOf, grant, pay } from "./items";

/**
 * Runs a digging game on bars of squares, together with its shop. Both ways of digging choose
 * squares and hand them to open, which takes the beans, decides what each square held and marks it
 * in the record. Once a bar has given up its kernels, digging stops until DigIntoNext puts a fresh
 * bar in its place. The total of squares broken carries on across bars and is not reset with them.
 */
type Dig = Whole<ActDigTreasure>;

export const data = (): Keeps<"activityShop"> => ({ activityShop: { info: [] } });

/** Breaks squares open. Where kernels are is decided then: nothing is hidden that somebody could read. */
function open(call: Call, actId: number, dig: Dig, squares: readonly string[]): void {
  const { cost, crumbs, surprise } = configOf(actId);
  // An empty list is how the callers say that no square can be dug, be it a wrong one or too few
  // beans. A bar with its kernels found is refused too.
  if (!squares.length || dig.token >= KERNELS) throw new Refusal(RET.Refused);
  pay(call, cost[0], cost[1] * squares.length);
  const finds: Price[] = [];
  for (const square of squares) {
    // The chance is kernels left over squares still closed, counted anew for each square. With 2
    // kernels left among 8 closed squares it is 2 in 8; with 2 among 2 it is certain, so no bar
    // ends short of kernels.
    const isKernel = Math.random() * closedOf(dig).length < KERNELS - dig.token;
    dig.receivedPlace[square] = isKernel;
    if (isKernel) dig.token++;
    finds.push(crumbs);
    // A oneIn of 20 gives a chance of 1 in 20, apart from whether the square held a kernel.
    if (Math.random() * surprise.oneIn < 1) finds.push(surprise.gift);
  }
  dig.totalCount += squares.length;
  grant(call, summed(finds));
  // Comes once for a bar, since the check at the top lets nobody dig on after the last kernel.
  if (dig.token === KERNELS) grant(call, tab.digLtry[dig.curLayer]!.mainGift);
}

export default {
  activities: {
    19: {
      part: "digTreasure",
      first: ({ openId, actId }) => ({
        openId,
        totalLayer: 0,
        curLayer: barAfter(configOf(actId), 0)!.id,
        token: 0,
        totalCount: 0,
        receivedPlace: {},
        progressIds: [],
      }),
      due(dig, { player: { activityShop } }) {
        // The shop's counts for this run go, while those of other runs stay; the awards not yet
        // collected are handed back.
        activityShop.info = activityShop.info.filter(({ openId }) => openId !== dig.openId);
        return stepsDue(dig).map(({ award }) => award);
      },
    },
  },

  services: {
    ActDigTreasure: {
      DigOneOrTen(call, { openId, placeId }) {
        const { run, record } = runningWith(call, "digTreasure", openId);
        const isClosed =
          squaresOf(tab.digLtry[record.curLayer]!).includes(placeId) && !(placeId in record.receivedPlace);
        open(call, run.actId, record, isClosed ? [placeId] : []);
      },
      OneKeyDig(call, { openId }) {
        const { run, record } = runningWith(call, "digTreasure", openId);
        const count = digsAtOnce(record, countOf(call, configOf(run.actId).cost[0]));
        open(call, run.actId, record, someOf(closedOf(record), count));
      },
      DigIntoNext(call, { openId }) {
        const { run, record } = runningWith(call, "digTreasure", openId);
        // totalLayer counts the bars left behind: from 0, the bar after 1 is fetched. Without a
        // next bar the finished one stays.
        const next = barAfter(configOf(run.actId), record.totalLayer + 1);
        if (record.token < KERNELS || !next) throw new Refusal(RET.Refused);
        Object.assign(record, { totalLayer: record.totalLayer + 1, curLayer: next.id, token: 0, receivedPlace: {} });
      },
      DigReceivedReward(call, { openId, progressId }) {
        const { record } = runningWith(call, "digTreasure", openId);
        const step = stepsDue(record).find(({ id }) => id === progressId);
        if (!step) throw new Refusal(RET.Refused);
        record.progressIds.push(progressId);
        grant(call, [step.award]);
      },
    },

    ActShop: {
      Exchange(call, { openId, shopId, count }) {
        const { run } = runningWith(call, "digTreasure", openId);
        const row = tab.activityShop[shopId];
        const { info } = call.player.activityShop;
        const all = info.find((one) => one.openId === openId) ?? { openId, buyInfo: [] };
        const before = all.buyInfo.find(({ id }) => id === shopId) ?? { id: shopId, count: 0 };
        const isSold = row && configOf(run.actId).activityShop.includes(shopId);
        // A row without times, or with 0, has no limit. With a limit of 5 and 3 bought before, 2
        // more pass and 3 are refused.
        if (!isSold || before.count + wholeCount(count) > (row.times || Infinity)) throw new Refusal(RET.Refused);
        for (const [item, each] of row.cost ?? []) pay(call, item, each * count);
        // Both entries may be new objects, so they join the record only here; a refused purchase
        // leaves no empty entry behind.
        if (!info.includes(all)) info.push(all);
        if (!all.buyInfo.includes(before)) all.buyInfo.push(before);
        before.count += count;
        grant(
          call,
          row.award.map(([item, each]) => [item, each * count]),
        );
      },
    },
  },
} satisfies Feature;
