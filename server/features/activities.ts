// What runs for a while: which activities, until when, and that their records come and go with them.
import { tab } from "#content/tab";
import type { ActivityOpen } from "#content/tables/activities/activityOpen";
import { RET } from "#proto/RET";
import { DAY_SECS } from "#shared/dates/days";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../Feature";
import { features } from "../player";
import type { RecordOf, Run, RunKeeper, RunPart } from "../runs";
import { sendLeftBehind } from "./mail";

type Act = Keeps<"act">["act"];
interface When extends Pick<Start, "now" | "openTime" | "timeZone"> {
  createTime: number;
  /** What the game runs on. */
  platform?: string;
}

/** Runs of one activity have numbers of their own: 1, 101, 201 … */
const ROUND = 100;
/** When those end that have no end: as late as a message can say. */
const NEVER = 2 ** 31 - 1;

/** The run of today, if there is one. */
function runOf(row: ActivityOpen, { now, openTime, createTime, timeZone }: When): Run[] {
  const dayOf = (time: number) => Math.floor((time + timeZone) / DAY_SECS);
  const dayOne = dayOf(row.of === "account" ? createTime : openTime);
  const day = dayOf(now) - dayOne + 1;
  const { lasts = Infinity } = row;
  const round = row.every ? Math.max(Math.floor((day - row.day) / row.every), 0) : 0;
  const first = row.day + round * (row.every ?? 0);
  if (day < first || day >= first + lasts) return [];
  const startT = (dayOne + first - 1) * DAY_SECS - timeZone;
  const endT = Math.min(startT + lasts * DAY_SECS - 1, NEVER);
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

const runsOf = (when: When): Run[] =>
  Object.values(tab.activityOpen).flatMap((row) =>
    row!.platform && row!.platform !== when.platform ? [] : runOf(row!, when),
  );

const keeperOf = (acType: number): RunKeeper | undefined =>
  features().flatMap(([, { activities }]) => activities?.[acType] ?? [])[0];
const parts = (act: Act) =>
  Object.keys(act).filter((key): key is RunPart => key !== "open" && key !== "addMiniProgram");

/** What runs, with a record for each. */
function begin(act: Act, runs: Run[]): void {
  act.open = runs.filter((run) => {
    const keeper = keeperOf(run.acType);
    if (!keeper) return true;
    const records: { openId: number }[] = act[keeper.part];
    const known = records.find(({ openId }) => openId === run.openId);
    if (!known) records.push(keeper.first(run));
    return !known || !keeper.isFinished?.(known as never);
  });
}

function lookAfterRuns(call: Call): void {
  const { now, openTime, clock, player, own } = call;
  const { createTime } = player.user;
  const runs = runsOf({ now, openTime, timeZone: clock.timeZone, createTime, platform: own.platform });
  const isOver = ({ openId }: { openId: number }) => !runs.some((run) => run.openId === openId);
  for (const part of parts(player.act)) {
    const records: { openId: number }[] = player.act[part];
    for (const record of records.filter(isOver)) {
      records.splice(records.indexOf(record), 1);
      const { acType = 0, stageLimit = 0 } = tab.activityOpen[record.openId % ROUND] ?? {};
      const keeper = keeperOf(acType);
      // Its number may belong to something else by now.
      const { due, letter } = keeper?.part === part ? keeper : {};
      const left = due?.(record as never, call) ?? [];
      // Nobody gets letters about what they have never seen.
      if (player.battle.stageId >= stageLimit) sendLeftBehind(call, left, letter);
    }
  }
  begin(player.act, runs);
}

/** Before the player's own counters begin anew: what they say of the last day still counts here. */
function beginDay(call: Call): void {
  lookAfterRuns(call);
  const { act } = call.player;
  for (const { acType, openId } of act.open) {
    const keeper = keeperOf(acType);
    const records: { openId: number }[] = keeper ? act[keeper.part] : [];
    for (const record of records.filter((one) => one.openId === openId))
      sendLeftBehind(call, keeper?.everyDay?.(record as never, call) ?? [], keeper?.letter);
  }
}

export const data = (start: Start): Keeps<"act"> => {
  const act: Act = {
    open: [],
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
    timeLimitDraw: [],
    sign: [],
    digTreasure: [],
    score: [],
    rebate: [],
    addMiniProgram: { received: false },
  };
  begin(act, runsOf({ ...start, createTime: start.now }));
  return { act };
};

export const isOn = ({ player, now }: Call, { startT, endT, stageLimit }: Run): boolean =>
  now >= startT && now <= endT && player.battle.stageId >= stageLimit;
/** An activity where the player may take part now. */
export function running({ player, now }: Call, openId: number): Run {
  const run = player.act.open.find((one) => one.openId === openId);
  if (!run || now > run.endT) throw new Refusal(RET.ActivityOver);
  if (now < run.startT || player.battle.stageId < run.stageLimit) throw new Refusal(RET.Refused);
  return run;
}
/** The same with the player's record of it. */
export function runningWith<P extends RunPart>(call: Call, part: P, openId: number): { run: Run; record: RecordOf<P> } {
  const run = running(call, openId);
  const record = (call.player.act[part] as RecordOf<P>[]).find((one) => one.openId === openId);
  if (!record) throw new Refusal(RET.Refused);
  return { run, record };
}

/** Tasks of activities hear what all tasks hear. */
export function countInRuns({ player: { act } }: Call, kind: number, next: (before: number) => number): void {
  for (const part of parts(act))
    for (const record of act[part])
      if ("task" in record)
        for (const { hasTake, progs } of record.task.jobs)
          for (const progress of progs) if (!hasTake && progress.type === kind) progress.prog = next(progress.prog);
}

export default {
  entries: { act: "openId" },
  newDay: beginDay,
  // What is new to the calendar reaches whoever was here today, too.
  login: lookAfterRuns,
} satisfies Feature;
