/*
 * Keeps which tab of a bar is chosen, with its red marks and locks, and redraws the whole bar
 * after each change. A tap goes through allowed and then choose, which tells the owner through
 * changed.
 */
import type { BarTab } from "#uikit/pieces/BarTab";
import type { Red } from "#uikit/pieces/small";

export interface BarTabLook {
  name: string;
  icon: string;
}

/** The tabs of a bar at the foot of a screen, for the layers behind them. */
export class BarTabs {
  changed: ((index: number) => void) | undefined;
  allowed: ((index: number) => boolean) | undefined;
  /**
   * No tab is chosen at first, so a first tap on tab 0 counts as a change.
   */
  private at = -1;
  private readonly reds: Red[] = [];
  private readonly locks: boolean[] = [];

  constructor(
    private readonly tabs: readonly BarTab[],
    private readonly looks: readonly BarTabLook[],
  ) {
    // The callback is looked up at the tap, so it may be set after construction; without one, each
    // tab is allowed.
    for (const [i, tab] of tabs.entries())
      tab.onTap(() => i !== this.at && (this.allowed?.(i) ?? true) && this.choose(i));
  }
  /**
   * Called directly, this skips both checks of a tap: it asks no permission and reports even the
   * tab already chosen.
   */
  choose(index: number): void {
    this.at = index;
    this.draw();
    this.changed?.(index);
  }
  red(index: number, red: Red): void {
    this.reds[index] = red;
    this.draw();
  }
  /**
   * Changes the look; whether a tap is refused is decided by allowed.
   */
  lock(index: number, on: boolean): void {
    this.locks[index] = on;
    this.draw();
  }

  private draw(): void {
    for (const [i, tab] of this.tabs.entries())
      tab.show({
        ...this.looks[i]!,
        chosen: i === this.at,
        last: i === this.tabs.length - 1,
        locked: this.locks[i],
        red: this.reds[i],
      });
  }
}
