/*
 * Sample data for the event tabs and for a task list standing alone. Both use the same player and
 * the same day.
 */
import { TaskCond } from "#content/tables/pve/taskContent";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../server/Feature";
import { did } from "../../server/features/tasks";
import type { SampleDays, SamplePlayers } from "../sampleGame";
import { samplePage } from "./samplePage";

const [DRILLS, FIRST_DAY] = [6, 9];
function busy(call: Call): void {
  did(call, TaskCond.WinStage, 34);
  did(call, TaskCond.Here, 2);
  // Marks the job for being here as claimed, so the list has a claimed row beside those that
  // `WinStage` moves on.
  const job = call.player.act.normal[0]!.task.jobs.find(({ progs }) => progs[0]!.type === TaskCond.Here)!;
  job.hasTake = true;
}

export default {
  NormalActView: { actId: 250 },
  ExchangeActDialog: samplePage(DRILLS),
} satisfies Samples;

export const players: SamplePlayers = { NormalActView: busy, ExchangeActDialog: busy };
export const days: SampleDays = { NormalActView: FIRST_DAY, ExchangeActDialog: FIRST_DAY };
