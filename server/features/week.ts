// The first week: a gift for each day on which the player is here. Days that somebody misses only come later.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { CHOICE, canTake, DAYS } from "../../GamePlay/activities/week/weekRules";
import { type Call, type Feature, Refusal } from "../Feature";
import { runningWith } from "./activities";
import { grant } from "./items";

/** `index`: which of the gifts, where the player chooses. */
function take(call: Call, openId: number, day: number, index?: number): void {
  const { record } = runningWith(call, "login", openId);
  const { gift, giftType } = tab.wcGift[day] ?? {};
  if (!gift || !canTake(record, day)) throw new Refusal(RET.Refused);
  const gifts = giftType === CHOICE ? [gift[index ?? -1]] : index === undefined ? gift : [];
  const given = gifts.filter((one) => !!one);
  if (!given.length) throw new Refusal(RET.Refused);
  record.ids.push(day);
  grant(call, given);
}

export default {
  firstVisit({ player }) {
    for (const record of player.act.login) record.login++;
  },
  /** Whoever was here already when their week came has its first day, too. */
  login({ player, own, clock }) {
    if (own.dayHere === clock.day()) for (const record of player.act.login) record.login ||= 1;
  },

  activities: {
    3: {
      part: "login",
      first: ({ openId }) => ({ openId, login: 0, ids: [] }),
      isFinished: ({ ids }) => ids.length === DAYS,
    },
  },

  services: {
    ActLogin: {
      TakeReward(call, { openId, id }) {
        take(call, openId, id);
      },
      TakeIndexReward(call, { openId, id, index }) {
        take(call, openId, id, index);
      },
    },
  },
} satisfies Feature;
