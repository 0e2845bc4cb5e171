// A group's week: a gift for each day here; days that were missed can be made up for.
import { DIAMONDS } from "#content/items";
import { RET } from "#proto/RET";
import { DAY_SECS } from "#shared/dates/days";
import { daysDue, makeUpPrice, statesOf, weekOf } from "../../GamePlay/activities/groups/groupRules";
import { type Call, type Feature, Refusal } from "../Feature";
import type { RecordOf } from "../runs";
import { runningWith } from "./activities";
import { grant, pay } from "./items";

type Week = RecordOf<"sign">;

function turnDay(week: Week, { player, now }: Call): void {
  // Without an open entry startT falls back to now, which makes it day 1. Days are full spans of
  // DAY_SECS since startT, plus one: 1.5 days after it, floor(1.5) + 1 gives 2.
  const { startT = now } = player.act.open.find(({ openId }) => openId === week.openId) ?? {};
  week.openDays = Math.floor((now - startT) / DAY_SECS) + 1;
}
/** Such a day of the player's week. */
function dayIn(call: Call, openId: number, day: number, state: "waits" | "missed") {
  const { run, record } = runningWith(call, "sign", openId);
  const days = weekOf(run.actId);
  // Days count from 1. A day of 0 or past the end finds no state, so it is refused before its gift
  // is looked up.
  if (statesOf(record, days.length)[day - 1] !== state) throw new Refusal(RET.ActSignNotYet);
  return { record, gift: days[day - 1]!.gift };
}

export default {
  firstVisit({ player }) {
    for (const week of player.act.sign) week.loginDays++;
  },
  /** Whoever was here already when the week came has its day, too. */
  login(call) {
    const { player, own, clock } = call;
    for (const week of player.act.sign) {
      turnDay(week, call);
      // Only a 0 becomes 1, so a day that firstVisit has counted isn't counted twice, however
      // often the player logs in.
      if (own.dayHere === clock.day()) week.loginDays ||= 1;
    }
  },

  activities: {
    18: {
      part: "sign",
      first: ({ openId }) => ({ openId, loginDays: 0, openDays: 1, signDays: [], reSignDays: [] }),
      everyDay: turnDay,
      due(week, { player }) {
        const { actId = 0 } = player.act.open.find(({ openId }) => openId === week.openId) ?? {};
        const days = weekOf(actId);
        // daysDue names days from 1, hence the - 1; the gifts of several days come out as one flat
        // list.
        return daysDue(week, days.length).flatMap((day) => days[day - 1]!.gift);
      },
    },
  },

  services: {
    ActSign: {
      Sign(call, { openId, day }) {
        const { record, gift } = dayIn(call, openId, day, "waits");
        record.signDays.push(day);
        grant(call, gift);
      },
      ReSign(call, { openId, day }) {
        const { record, gift } = dayIn(call, openId, day, "missed");
        // The price is worked out from the record before this day joins reSignDays, so the order
        // of these lines matters.
        pay(call, DIAMONDS, makeUpPrice(record)!);
        record.reSignDays.push(day);
        grant(call, gift);
      },
    },
  },
} satisfies Feature;
