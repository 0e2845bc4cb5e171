import type { Sound } from "#content/sounds/sounds";
import { tab } from "#content/tab";
import { AudioManager } from "#main/AudioManager";

/** Shots and blows change their pitch by up to so much: nobody hears the same one a hundred times. */
const SWAY = 0.06;

/** Sounds asked for in one step of the battle: each is heard once, and no oftener than its row allows. */
export class Sounds {
  private readonly soundMap = new Map<string, Sound>();
  /** Battle time from which a sound may be heard again. */
  private readonly soundIntervalMap = new Map<string, number>();

  clear(): void {
    this.soundMap.clear();
    this.soundIntervalMap.clear();
  }

  playSound(name: string, tick: number): void {
    const row = tab.sound[name];
    if (!row || this.soundMap.has(name)) return;
    if (row.interval) {
      if ((this.soundIntervalMap.get(name) ?? 0) > tick) return;
      this.soundIntervalMap.set(name, tick + row.interval);
    }
    this.soundMap.set(name, row.sound);
  }

  UpdateSound(visible: boolean): void {
    if (!this.soundMap.size) return;
    if (visible)
      for (const path of this.soundMap.values())
        AudioManager.playSound(path, { crowd: true, rate: 1 + SWAY * (2 * Math.random() - 1) });
    this.soundMap.clear();
  }
}
