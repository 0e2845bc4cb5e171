/*
 * Checks in which order startWorkers hands out battles, and when it gives one up, without a real
 * thread or a real fight. The mocked Worker puts itself into `threads` when it is made and
 * whatever it is sent into `begun`; a test plays the thread's part by emitting "message" on it.
 * Both lists outlive a test and are not emptied between the two.
 */
import type { EventEmitter } from "node:events";
import { expect, test, vi } from "vitest";
import { decode } from "#proto/codec";
import { BEGUN } from "./ends";
import { startWorkers } from "./workers";

/**
 * Vitest lifts vi.mock above the imports, so the lists that its Worker fills have to be lifted
 * with it.
 */
const { threads, begun } = vi.hoisted(() => ({ threads: [] as EventEmitter[], begun: [] as Uint8Array[] }));
vi.mock("node:worker_threads", async () => {
  const { EventEmitter } = await import("node:events");
  class Worker extends EventEmitter {
    constructor() {
      super();
      threads.push(this);
    }
    postMessage(battle: Uint8Array): void {
      begun.push(battle);
    }
    unref(): void {}
    terminate(): void {}
  }
  return { Worker };
});

test("whoever waits for a battle comes before all others, and finds a thread free", () => {
  const workers = startWorkers(2);
  const ids = () => begun.map((battle) => decode("BattleReplay", battle).info!.id);
  const [UNHURRIED, URGENT] = [true, false];
  for (const id of [1, 2, 3]) void workers.fight({ info: { id } }, UNHURRIED);
  // Of two threads the unhurried may fill max(2 - 1, 1) = 1, so 2 and 3 wait.
  expect(ids()).toEqual([1]);
  for (const id of [7, 8]) void workers.fight({ info: { id } }, URGENT);
  expect(ids()).toEqual([1, 7]);
  threads[1]!.emit("message", undefined);
  expect(ids()).toEqual([1, 7, 8]);
  for (const thread of threads) thread.emit("message", undefined);
  // Once both are free 2 begins, and 3 still waits for that single place.
  expect(ids()).toEqual([1, 7, 8, 2]);
  workers.close();
});

test("a battle that does not end is given up; a thread that takes long to come is waited for", async () => {
  vi.useFakeTimers();
  const workers = startWorkers(1);
  // The last one, for the threads of the test before are still in the list.
  const thread = () => threads.at(-1)!;
  const ends: unknown[] = [];
  void workers.fight({ info: { id: 1 } }).then((end) => ends.push(end));
  // The 30 seconds count from BEGUN, so even two minutes before it end nothing.
  await vi.advanceTimersByTimeAsync(120_000);
  expect(ends).toEqual([]);
  thread().emit("message", BEGUN);
  await vi.advanceTimersByTimeAsync(31_000);
  expect(ends).toEqual([undefined]);
  workers.close();
  vi.useRealTimers();
});
