// Threads that fight battles, each one after the other. There are as many as were needed at once, up to one a core.
import { availableParallelism } from "node:os";
import { Worker } from "node:worker_threads";
import { error, guarded } from "#engine/log";
import { encode } from "#proto/codec";
import { BEGUN, type End, type Workers } from "./ends";

/** In ms. No battle takes so long. */
const LONGEST = 30_000;

interface Order {
  battle: Uint8Array;
  whenFree: boolean;
  done(end: End): void;
  late?: NodeJS.Timeout;
}

export function startWorkers(most = Math.max(availableParallelism() - 1, 1)): Workers {
  const waiting: Order[] = [];
  /** And what each fights just now. */
  const all = new Map<Worker, Order | undefined>();

  function start(): Worker {
    const worker = new Worker(new URL("worker.mjs", import.meta.url), { execArgv: [] });
    worker.on("message", (said: End | typeof BEGUN) => {
      const order = all.get(worker);
      if (said === BEGUN) {
        if (order) order.late = setTimeout(drop, LONGEST, worker, "it does not end").unref();
        return;
      }
      all.set(worker, undefined);
      finish(order, said);
    });
    worker.on("error", (why) => drop(worker, why));
    // It does not keep a process that has nothing else to do.
    worker.unref();
    all.set(worker, undefined);
    return worker;
  }
  function drop(worker: Worker, why: unknown): void {
    error("a battle can't be fought", why);
    const order = all.get(worker);
    all.delete(worker);
    void worker.terminate();
    finish(order, undefined);
  }
  function finish(order: Order | undefined, end: End): void {
    clearTimeout(order?.late);
    order?.done(end);
    goOn();
  }

  /** The next one. While nobody waits for any, one thread stays free for whoever comes. */
  function take(): Order | undefined {
    const urgent = waiting.findIndex(({ whenFree }) => !whenFree);
    const busy = [...all.values()].filter((order) => order).length;
    const room = urgent < 0 ? Math.max(most - 1, 1) : most;
    return busy < room ? waiting.splice(Math.max(urgent, 0), 1)[0] : undefined;
  }
  function goOn(): void {
    for (let order = take(); order; order = take()) {
      const [free] = [...all].find(([, order]) => !order) ?? [];
      const worker = free ?? start();
      all.set(worker, order);
      worker.postMessage(order.battle);
    }
  }

  return {
    async fight({ info, result, frames }, whenFree = false) {
      const battle = guarded("a battle", () => encode("BattleReplay", { info, result, frames }));
      if (!battle) return undefined;
      return new Promise((done) => {
        waiting.push({ battle, whenFree, done });
        goOn();
      });
    },
    getReady() {
      if (!all.size) start();
    },
    close() {
      waiting.length = 0;
      for (const [worker, order] of all) {
        clearTimeout(order?.late);
        void worker.terminate();
      }
      all.clear();
    },
  };
}
