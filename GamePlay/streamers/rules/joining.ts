// Who can join: somebody comes when tasks are done, others when their pieces are together.
import { tab } from "#content/tab";
import type { Job } from "#proto/gen/messages";

const [BY_TASKS, BY_PIECES] = [1, 2];

const isDone = ({ id, progs }: Pick<Job, "id" | "progs">): boolean => {
  const { condition, type } = tab.vtuber[id]!;
  return (
    condition.length <= progs.length &&
    condition.every(([kind, ...targets]) => {
      const target = targets[type === BY_PIECES ? 1 : 0] ?? 0;
      return progs.some(({ type, prog }) => type === kind && prog >= target);
    })
  );
};

/** `owned` tells how many of an item the player has. Who is here already may be among them. */
export function joinable(jobs: readonly Job[], owned: (item: number) => number): number[] {
  const byTasks = jobs.filter((job) => !job.hasTake && tab.vtuber[job.id] && isDone(job)).map(({ id }) => id);
  const byPieces = Object.values(tab.vtuber).filter(
    (row) => row!.type === BY_PIECES && row!.condition.every(([, piece, count = 0]) => owned(piece) >= count),
  );
  return [...byTasks, ...byPieces.map((row) => row!.id)];
}
export const joinsByTasks = (id: number): boolean => tab.vtuber[id]!.type === BY_TASKS;
