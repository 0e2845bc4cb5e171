// A cookie for each day of the month on which the player is here. On the 1st it begins anew.
import type { ActMonthSign } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import {
  BOX,
  chancesLeft,
  cookiesDue,
  dateOf,
  daysOf,
  giftsDue,
  giftsOf,
  type Month,
  previewOf,
  pricesOf,
  SIGN_ITEM_Status,
  statusOf,
  type Today,
} from "../../GamePlay/activities/month/monthRules";
import type { Price } from "../../GamePlay/shared/itemRules";
import { type Call, type Feature, Refusal, type Whole } from "../Feature";
import { runningWith } from "./activities";
import { grant } from "./items";
import { sendLeftBehind } from "./mail";

type Signed = Whole<ActMonthSign>;
const fresh = (openId: number): Signed => ({
  openId,
  totalSignIn: 0,
  takenTotalId: 0,
  takenFull: false,
  dayRewards: {},
  retroactive: { active: 0, recharge: 0, usedNum: 0, used: false },
});

/** The month that is kept, as 202705; the last day that was busy enough; what was paid for in that month. */
export const own = () => ({ signing: { month: 0, busyDay: 0, paid: 0 } });

const todayOf = ({ now, clock }: Call): Today => dateOf(now, clock.timeZone);

/** What is earned and not taken; of a box to choose from, the first thing. */
function due(month: Month, today: Today, vipLevel: number): Price[] {
  const gifts = giftsDue(month, today).map(({ reward, rewardType }) => ({
    reward: rewardType === 1 ? reward : reward.slice(0, 1),
  }));
  return pricesOf([...cookiesDue(month, today, vipLevel), ...gifts]);
}
/** A new month: what is left of the old one comes by letter. */
function turnLeaf(call: Call): void {
  const { player, own } = call;
  const { year, month } = todayOf(call);
  const [before, name] = [own.signing.month, 100 * year + month];
  if (before === name) return;
  own.signing = { month: name, busyDay: 0, paid: 0 };
  if (!before) return;
  const last = { year: Math.floor(before / 100), month: before % 100, day: 31 };
  const { act, battle, vip } = player;
  for (const record of act.monthSign) {
    const { stageLimit = 0 } = act.open.find(({ openId }) => openId === record.openId) ?? {};
    if (battle.stageId >= stageLimit) sendLeftBehind(call, due(record, last, vip.level));
    Object.assign(record, fresh(record.openId));
  }
}

/** Cookies of these days; a day that comes a second time is the one for important customers. */
function eat(call: Call, { dayRewards }: Signed, days: ReturnType<typeof cookiesDue>): void {
  for (const { id } of days) {
    const taken = (dayRewards[id] ??= { normal: false, vip: false });
    taken[taken.normal ? "vip" : "normal"] = true;
  }
  grant(call, pricesOf(days));
}
const refuseUnless = (allowed: unknown): void => {
  if (!allowed) throw new Refusal(RET.Refused);
};

export default {
  newDay(call) {
    turnLeaf(call);
    for (const { retroactive } of call.player.act.monthSign) retroactive.used = false;
  },
  firstVisit(call) {
    turnLeaf(call);
    for (const record of call.player.act.monthSign) record.totalSignIn++;
  },
  /** Whoever was here already when the jar came has the day's cookie, too. */
  login(call) {
    if (call.own.dayHere !== call.clock.day()) return;
    turnLeaf(call);
    for (const record of call.player.act.monthSign) record.totalSignIn ||= 1;
  },
  /** Busy days earn chances to make up for others. */
  changed(call, keys) {
    if (!keys.has("day")) return;
    const { player, own, clock } = call;
    const { act, actnum } = previewOf(todayOf(call));
    if (player.day.day.dayAct < act || own.signing.busyDay === clock.day()) return;
    own.signing.busyDay = clock.day();
    for (const { retroactive } of player.act.monthSign) retroactive.active = Math.min(retroactive.active + 1, actnum);
  },
  paid(call, { rmb }) {
    const { signing } = call.own;
    signing.paid += rmb;
    const { pay } = previewOf(todayOf(call));
    for (const { retroactive } of call.player.act.monthSign)
      retroactive.recharge = pay.filter((sum) => sum <= signing.paid).length;
  },

  activities: { 9: { part: "monthSign", first: ({ openId }) => fresh(openId) } },

  services: {
    ActMonthSign: {
      /** All that wait. */
      TakeDayReward(call, { openId }) {
        const { record } = runningWith(call, "monthSign", openId);
        const days = cookiesDue(record, todayOf(call), call.player.vip.level);
        refuseUnless(days.length);
        eat(call, record, days);
      },
      /** The first missed day, with its cookie. */
      UseRetroactive(call, { openId }) {
        const { record } = runningWith(call, "monthSign", openId);
        const today = todayOf(call);
        const next = daysOf(today).find((row) => statusOf(record, row, today, true) === SIGN_ITEM_Status.reOpt);
        if (!next || chancesLeft(record) <= 0) throw new Refusal(RET.Refused);
        record.totalSignIn++;
        record.retroactive.usedNum++;
        record.retroactive.used = true;
        eat(call, record, [next]);
      },
      /** A gift for days brings the smaller ones, too; the box stands alone. */
      TakeReward(call, { openId, id, index }) {
        const { record } = runningWith(call, "monthSign", openId);
        const today = todayOf(call);
        const gifts = giftsDue(record, today);
        const gift = gifts.find((one) => one.id === id);
        const box = giftsOf(today)[BOX];
        if (!gift) throw new Refusal(RET.Refused);
        if (id === box?.id) {
          const given = gift.rewardType === 1 ? gift.reward : [gift.reward[index]];
          const things = given.filter((one) => !!one);
          refuseUnless(things.length);
          record.takenFull = true;
          grant(call, things);
        } else {
          record.takenTotalId = id;
          grant(call, pricesOf(gifts.filter((one) => one.id <= id && one.id !== box?.id)));
        }
      },
    },
  },
} satisfies Feature;
