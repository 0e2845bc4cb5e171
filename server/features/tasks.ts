// Tasks: counts what players do towards them, and pays what is done.
import { tab } from "#content/tab";
import { TaskCond, type TaskContent } from "#content/tables/pve/taskContent";
import type { TaskChest } from "#content/tables/pve/taskDailyAward";
import type { Job } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { isTaskDone, isTaskOpen, type TaskView } from "../../GamePlay/pve/taskRules";
import type { Price } from "../../GamePlay/shared/itemRules";
import { type Call, type Feature, type Keeps, Refusal, type Whole } from "../Feature";
import { notTaken } from "../limits";
import type { Player } from "../player";
import { mustBeOpen } from "../unlocks";
import { countInRuns } from "./activities";
import { grant } from "./items";
import { countForTalents } from "./treasure";
import { countForStreamers } from "./vtuber";

/**
 * Keeps a job for each task a player has made progress in, and pays it once it is done. Other
 * features report through did, which adds, or reached, which keeps the highest value; both go
 * through progress, which also feeds activity runs and streamers. Taking a daily task's or any
 * other reward adds its points to the day and the week, and those points open chests. Daily jobs
 * and points are cleared in newDay.
 */
export const data = (): Keeps<"day" | "achieve" | "major" | "cityAchieve"> => ({
  day: { day: { dayAct: 0, weekAct: 0, dayIds: [], weekIds: [] }, tasks: { jobs: [] } },
  achieve: { jobs: [] },
  major: { jobs: [] },
  cityAchieve: { jobs: [] },
});

/**
 * Both the door of type 1 tasks and the one that the chests of day and week ask for.
 */
const DAILY = "taskDaily";
/** The feature that each type of task belongs to. */
const doors = { 1: DAILY, 2: "task", 3: "taskLine", 4: "task", 5: "task" } as const;

/**
 * Types 2 and 4 share the achieve list. The lists are returned themselves, so that progress can
 * push new jobs to them.
 */
const jobsOf = (player: Player, type: TaskContent["type"]): Whole<Job>[] =>
  ({ 1: player.day.tasks, 2: player.achieve, 3: player.major, 4: player.achieve, 5: player.cityAchieve })[type].jobs;

const jobOf = (player: Player, { id, type }: TaskContent): Whole<Job> | undefined =>
  jobsOf(player, type).find((job) => job.id === id);

const taskView = (player: Player): TaskView => ({
  lordLevel: player.heroes.laird.level,
  stageId: player.battle.stageId,
  // An id without a row gives undefined instead of failing in jobOf.
  job: (id) => tab.taskContent[id] && jobOf(player, tab.taskContent[id]),
});

/** It was done so many times. */
export function did(call: Call, kind: number, times = 1): void {
  // Adds to whatever each counter holds: 5 and 3 times make 8. Talents are told here and not in
  // reached, so they count deeds and not levels.
  progress(call, kind, (before) => before + times);
  countForTalents(call, kind, times);
}
/** It has come so far. */
export const reached = (call: Call, kind: number, value: number): void =>
  progress(call, kind, (before) => Math.max(before, value));

/**
 * Takes a function instead of a number because every counter has its own earlier value: reached
 * with 7 turns a 5 into 7 and leaves a 9 as it is.
 */
function progress(call: Call, kind: number, next: (before: number) => number): void {
  const { player } = call;
  countInRuns(call, kind, next);
  countForStreamers(call, kind, next);
  for (const row of Object.values(tab.taskContent) as TaskContent[]) {
    // Just the kind of the first condition decides which tasks are moved on.
    if (row.cd[0]![0] !== kind) continue;
    let job = jobOf(player, row);
    // A job whose reward was taken stands still.
    if (job?.hasTake) continue;
    if (!job) {
      // Jobs come into being with their first progress, so a player's lists hold no entry for
      // tasks that were never touched.
      job = { id: row.id, progs: [{ type: kind, prog: 0, hasTake: false }], hasTake: false, exTimes: 0 };
      jobsOf(player, row.type).push(job);
    }
    job.progs[0]!.prog = next(job.progs[0]!.prog);
  }
}

const isFinished = (player: Player, row: TaskContent | undefined): boolean => !!row && !!jobOf(player, row)?.hasTake;
function finishTask(call: Call, row: TaskContent | undefined): readonly Price[] {
  const job = row && jobOf(call.player, row);
  // Also catches an id that arrives twice in one request: the first round has set hasTake, and the
  // second is refused.
  if (!row || !job || job.hasTake || !isTaskDone(row, job) || !isTaskOpen(row, taskView(call.player)))
    throw new Refusal(RET.Refused);
  // Both doors are tried before anything is written, so a closed one leaves the job untaken.
  mustBeOpen(call, doors[row.type]);
  if (row.hd) mustBeOpen(call, row.hd);
  job.hasTake = true;
  const { day } = call.player.day;
  // The same points count for both: a task with a jf of 10 brings 10 to the day and 10 to the
  // week.
  day.dayAct += row.jf ?? 0;
  day.weekAct += row.jf ?? 0;
  return row.aw;
}

/** Of a day or a week. */
function openChests(
  chests: { [id: string]: TaskChest | undefined },
  ids: readonly number[],
  points: number,
  taken: number[],
): readonly Price[] {
  return notTaken(ids, (id) => taken.includes(id)).flatMap((id) => {
    const row = chests[id];
    // A chest that asks for 60 opens at 60 points but not at 59. Points are compared, not spent.
    // The list in taken grows within this loop, so an id that comes here twice is refused.
    if (!row || points < row.ac || taken.includes(id)) throw new Refusal(RET.Refused);
    taken.push(id);
    return row.aw;
  });
}

/** What somebody grows by, and where it is counted. */
const GROWING = ["heroes", "battle", "day", "achieve", "major", "cityAchieve", "act"] as const;

export default {
  entries: { achieve: "id", major: "id", cityAchieve: "id" },
  newDay({ player: { day } }, newWeek) {
    // Object.assign skips a source that is false, so the week's points and chests stay unless a
    // new week has begun.
    Object.assign(day.day, { dayAct: 0, dayIds: [] }, newWeek && { weekAct: 0, weekIds: [] });
    day.tasks.jobs = [];
  },
  firstVisit: (call) => did(call, TaskCond.Here),
  /** What a player has grown to. */
  changed(call, keys) {
    // Going through all tasks is spared when none of these parts has changed.
    if (!GROWING.some((key) => keys.has(key))) return;
    const { heroes, battle } = call.player;
    reached(call, TaskCond.Stage, tab.stage[battle.stageId]?.level ?? 0);
    reached(call, TaskCond.LordLevel, heroes.laird.level);
    // Without any seats Math.max gives -Infinity, and the maximum in reached then keeps the
    // earlier value.
    reached(call, TaskCond.HeroLevel, Math.max(...Object.values(heroes.grids).map((seat) => seat.level)));
  },

  services: {
    Task: {
      TakeRwd(call, { ids = [] }) {
        grant(
          call,
          notTaken(ids, (id) => isFinished(call.player, tab.taskContent[id])).flatMap((id) =>
            finishTask(call, tab.taskContent[id]),
          ),
        );
      },
      TakeDayRwd(call, { ids = [] }) {
        mustBeOpen(call, DAILY);
        const { day } = call.player.day;
        // dayIds is handed over as the list itself, and openChests writes the opened chests into
        // it.
        grant(call, openChests(tab.taskDailyAward, ids, day.dayAct, day.dayIds));
      },
      TakeWeekRwd(call, { ids = [] }) {
        mustBeOpen(call, DAILY);
        const { day } = call.player.day;
        grant(call, openChests(tab.taskWeeklyAward, ids, day.weekAct, day.weekIds));
      },
    },
  },
} satisfies Feature;
