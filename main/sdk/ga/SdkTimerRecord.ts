/*
 * Keeps start times by name in one map and measures from them; `Init` forgets them all and starts
 * the game's own stopwatch, which `getTimeSinceStart` needs.
 */
import { SdkSingleton } from "../SdkSingleton";

export const emTimerRecordKeys = { Game_Start: "game_start", Show_Insert_Ad: "show_insert_ad" } as const;

/** Named stopwatches, in milliseconds. One that never started shows more than any shortest time. */
export class SdkTimerRecord extends SdkSingleton {
  timers = new Map<string, number>();

  Init(): void {
    this.timers = new Map();
    this.start(emTimerRecordKeys.Game_Start);
  }
  UnInit(): void {
    this.timers.clear();
  }
  start(key: string): true {
    this.timers.set(key, Date.now());
    return true;
  }
  get(key: string): number {
    return Date.now() - (this.timers.get(key) ?? 0);
  }
  /**
   * Afterwards the key reads as never started.
   */
  stop(key: string): number {
    const passed = this.get(key);
    this.timers.delete(key);
    return passed;
  }
  /** In seconds. */
  getTimeSinceStart(): number {
    // Rounded up: 1001 ms give 2.
    return Math.ceil(this.get(emTimerRecordKeys.Game_Start) / 1000);
  }
}
