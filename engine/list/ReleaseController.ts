import type { Scroller } from "../controls/Scroller";
import { Emitter } from "../Emitter";

/** What a finger does that has pulled the list beyond an edge. */
export const ReleaseState = {
  /** It pulls. */
  PULL: 1,
  /** It pulled far enough and let go: time to load more. */
  RELEASE: 2,
} as const;
export type ReleaseState = (typeof ReleaseState)[keyof typeof ReleaseState];

/** Units beyond the edge from which letting go counts. */
const FAR = 50;

/** Pulls beyond the start (down) and the end (up) of a list. */
export class ReleaseController extends Emitter<{ pullDown: ReleaseState; pullUp: ReleaseState }> {
  static readonly Event = { ON_PULL_DOWN: "pullDown", ON_PULL_UP: "pullUp" } as const;

  constructor(scroller: Scroller) {
    super();
    scroller.onPull = (beyond, released) => {
      if (released && Math.abs(beyond) < FAR) return;
      this.emit(beyond < 0 ? "pullDown" : "pullUp", released ? ReleaseState.RELEASE : ReleaseState.PULL);
    };
  }
}
