// Counts what players do towards their tasks.
import { tab } from "#content/tab";
import { TaskCond, type TaskContent } from "#content/tables/pve/taskContent";
import type { Job } from "#proto/gen/messages";
import type { TaskView } from "../GamePlay/pve/taskRules";
import type { Call } from "./Call";
import type { Player, Whole } from "./player";

/**
 * The list is the player's own, not a copy, so a push into it changes the player. Types 2 and 4
 * share one list.
 */
const jobsOf = (player: Player, type: TaskContent["type"]): Whole<Job>[] =>
  ({ 1: player.day.tasks, 2: player.achieve, 3: player.major, 4: player.achieve, 5: player.cityAchieve })[type].jobs;

export const jobOf = (player: Player, { id, type }: TaskContent): Whole<Job> | undefined =>
  jobsOf(player, type).find((job) => job.id === id);

export const taskView = (player: Player): TaskView => ({
  lordLevel: player.heroes.laird.level,
  stageId: player.battle.stageId,
  // An id without a row gives undefined here, before `jobOf` would try to take fields from it.
  job: (id) => tab.taskContent[id] && jobOf(player, tab.taskContent[id]),
});

/** It was done so many times. */
export const did = (call: Call, kind: number, times = 1): void => progress(call, kind, (before) => before + times);
/** It has come so far. */
export const reached = (call: Call, kind: number, value: number): void =>
  progress(call, kind, (before) => Math.max(before, value));

function progress({ player }: Call, kind: number, next: (before: number) => number): void {
  for (const row of Object.values(tab.taskContent) as TaskContent[]) {
    // Only the first entry of a row's first condition is compared with the kind.
    if (row.cd[0]![0] !== kind) continue;
    let job = jobOf(player, row);
    // Once its reward is taken, a job's progress stays as it was.
    if (job?.hasTake) continue;
    // A missing job is made even if the new progress is 0.
    if (!job) {
      job = { id: row.id, progs: [{ type: kind, prog: 0, hasTake: false }], hasTake: false, exTimes: 0 };
      jobsOf(player, row.type).push(job);
    }
    // From 3, `did` with 2 times gives 5, while `reached` with 2 leaves 3.
    job.progs[0]!.prog = next(job.progs[0]!.prog);
  }
}

/** What a player has grown to, after anything that may have raised it. */
export function grown(call: Call): void {
  const { heroes, battle } = call.player;
  reached(call, TaskCond.Stage, tab.stage[battle.stageId]?.level ?? 0);
  reached(call, TaskCond.LordLevel, heroes.laird.level);
  // Without seats this is -Infinity, which `reached` ignores, because the progress before is
  // larger.
  reached(call, TaskCond.HeroLevel, Math.max(...Object.values(heroes.grids).map((seat) => seat!.level)));
}
