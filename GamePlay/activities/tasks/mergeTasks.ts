import type { Tasks } from "#proto/gen/messages";

/** Of tasks only those come that have changed. */
export function mergeTasks(own: Tasks | undefined, changes: Tasks | undefined): Tasks | undefined {
  if (!own || !changes) return own ?? changes;
  const jobs = new Map([...own.jobs, ...changes.jobs].map((job) => [job.id, job]));
  return { jobs: [...jobs.values()] };
}
