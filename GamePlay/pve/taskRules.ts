// When tasks open and end: for screens and for the server.
import type { TaskContent } from "#content/tables/pve/taskContent";
import type { Job } from "#proto/gen/messages";

type Progress = Pick<Job, "hasTake"> & { progs: readonly { prog: number }[] };
export interface TaskView {
  lordLevel: number;
  stageId: number;
  /** The job of a task, when it has begun. */
  job(id: number): Progress | undefined;
}

export function isTaskOpen({ ul }: TaskContent, { lordLevel, stageId, job }: TaskView): boolean {
  if (!ul) return true;
  const [kind, value] = ul;
  if (kind === 1) return !!job(value)?.hasTake;
  // What waits for a time never opens.
  return (kind === 2 && value <= lordLevel) || (kind === 3 && value <= stageId);
}

export const isTaskDone = ({ sb }: TaskContent, job: Progress | undefined): boolean =>
  (job?.progs[0]?.prog ?? 0) >= (sb || 100_000);
