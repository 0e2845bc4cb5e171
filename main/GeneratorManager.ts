import { platform } from "#engine/platform";
import { ScheduleManager } from "./ScheduleManager";
import { Singleton } from "./Singleton";

/** A frame's share for work that can wait, in ms. */
const SLICE = 1;

/** Spreads the making of many things over frames. */
export class GeneratorManager extends Singleton {
  /** Makes a cell for each item in order, as many a frame as fit; `owner` stops it with its other delayed calls. */
  framingLoad<T>(
    items: readonly T[],
    make: (index: number, items: readonly T[]) => void,
    interval = 16,
    owner: object = this,
  ): void {
    let i = 0;
    const slice = () => {
      const start = platform.now();
      while (i < items.length) {
        make(i++, items);
        if (platform.now() - start > SLICE && i < items.length)
          return ScheduleManager.Instance().DelayCall(interval, owner, slice, 1);
      }
    };
    slice();
  }
}
