import { guarded } from "#engine/log";

type Task = (next: () => void) => void;

/** Runs tasks one after another: each is given what continues the queue. */
export class TaskMgr {
  private tasks: { run: Task; priority: number }[] = [];
  private running = false;

  /** Higher priorities run first, equal ones in the order they were added. */
  addTask(run: Task, priority = 0): void {
    const at = this.tasks.findIndex((t) => t.priority < priority);
    this.tasks.splice(at < 0 ? this.tasks.length : at, 0, { run, priority });
  }
  emitTasks(): void {
    if (!this.running) this.next();
  }
  clearTasks(): void {
    this.tasks.length = 0;
  }

  private next(): void {
    const task = this.tasks.shift();
    this.running = !!task;
    if (!task) return;
    let over = false;
    const go = () => {
      if (over) return;
      over = true;
      this.next();
    };
    guarded("task", () => {
      try {
        task.run(go);
      } catch (e) {
        go();
        throw e;
      }
    });
  }
}
