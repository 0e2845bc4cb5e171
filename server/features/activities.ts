// What runs for a while: which activities, until when, and that their records come and go with them.
import { tab } from "#content/tab";
import type { ActivityOpen } from "#content/tables/activities/activityOpen";
import type { ActOpen } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { DAY_SECS } from "#shared/dates/days";
import { type Call, type Feature, type Keeps, Refusal, type Start, type Whole } from "../Feature";
import { newGuest, sayGoodbye } from "./timeLimitDraw";

type Run = Whole<ActOpen>;
type When = Pick<Start, "now" | "openTime" | "timeZone">;

/** Runs of one activity have numbers of their own: 1, 101, 201 … */
const ROUND = 100;

/** The run of today, if there is one. */
function runOf(row: ActivityOpen, { now, openTime, timeZone }: When): Run[] {
  const dayOf = (time: number) => Math.floor((time + timeZone) / DAY_SECS);
  const day = dayOf(now) - dayOf(openTime) + 1;
  const round = row.every ? Math.max(Math.floor((day - row.day) / row.every), 0) : 0;
  const first = row.day + round * (row.every ?? 0);
  if (day < first || day >= first + row.lasts) return [];
  const startT = (dayOf(openTime) + first - 1) * DAY_SECS - timeZone;
  const endT = startT + row.lasts * DAY_SECS - 1;
  return [
    {
      openId: row.id + ROUND * round,
      actId: row.actId,
      acType: row.acType,
      area: row.area,
      isOpen: true,
      appearT: startT - 1,
      startT,
      endT,
      disT: endT,
      stageLimit: row.stageLimit ?? 0,
      stageVis: 0,
      levelLimit: 0,
      vipLimit: 0,
    },
  ];
}

/** Records of those that run: what there is of them already, else new ones. */
function records(when: When, old?: Keeps<"act">["act"]) {
  const open = Object.values(tab.activityOpen).flatMap((row) => runOf(row!, when));
  const guests = open.filter(({ actId }) => tab.ssrMain[actId]);
  const known = (openId: number) => old?.timeLimitDraw.find((record) => record.openId === openId);
  return { open, timeLimitDraw: guests.map((run) => known(run.openId) ?? newGuest(run)) };
}

export const data = (start: Start): Keeps<"act"> => ({
  act: {
    sub: [],
    login: [],
    first: [],
    normal: [],
    fund: [],
    cashGift: [],
    dayRcg: [],
    dailyDiscount: [],
    monthSign: [],
    seasonFund: [],
    Carnival: [],
    addition: [],
    sign: [],
    digTreasure: [],
    score: [],
    rebate: [],
    addMiniProgram: { received: false },
    ...records(start),
  },
});

/** An activity where the player may take part now. */
export function running({ player, now }: Call, openId: number): Run {
  const run = player.act.open.find((one) => one.openId === openId);
  if (!run || now < run.startT || now > run.endT || player.battle.stageId < run.stageLimit)
    throw new Refusal(RET.Refused);
  return run;
}

export default {
  entries: { act: "openId" },
  newDay(call) {
    const { now, openTime, clock, player } = call;
    const today = records({ now, openTime, timeZone: clock.timeZone }, player.act);
    for (const guest of player.act.timeLimitDraw)
      if (!today.open.some(({ openId }) => openId === guest.openId)) sayGoodbye(call, guest);
    Object.assign(player.act, today);
  },
} satisfies Feature;
