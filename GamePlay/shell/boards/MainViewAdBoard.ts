import { error } from "#engine/log";
import { platform } from "#engine/platform";
import { ViewManager } from "#main/ViewManager";
import { type Board, boardsFor } from "./boards";

/** ms after which a board that has not appeared is not waited for: what it asked for was refused. */
const PATIENCE = 5000;
/** So many boards show themselves at a login; the others wait for another time. */
const MOST = 3;
/** ms from one offer, or a welcome, to the next offer. */
const PAUSE = 30 * 60_000;

/** The screen over which they lie. */
interface Street {
  /** Nothing lies over it now. */
  readonly free: boolean;
  /** The battle waits while somebody reads. */
  hold(on: boolean): void;
}
interface Shown {
  board: Board;
  next(): void;
  leave(): void;
  since: number;
  /** It has been on the screen. */
  seen: boolean;
}

/** Shows boards one after the other, and never two rows of them at once. */
export class MainViewAdBoard {
  private rest: Board[] = [];
  private shown: Shown | undefined;
  private greeted = false;
  /** How many of this round have been on the screen. */
  private told = 0;
  private lastOffer = Number.NEGATIVE_INFINITY;
  private held = false;

  constructor(private readonly street: Street) {}

  run(): void {
    if (this.shown) return;
    this.rest = boardsFor(this.greeted ? "street" : "login");
    this.greeted = true;
    this.told = 0;
    this.goOn();
  }
  private next(): Board | undefined {
    const isTooSoon = platform.now() - this.lastOffer < PAUSE;
    if (isTooSoon) this.rest = this.rest.filter(({ sells }) => !sells);
    return this.told < MOST ? this.rest.shift() : undefined;
  }
  private goOn(): void {
    const board = this.next();
    if (!board) return this.hold(false);
    const shown: Shown = {
      board,
      next: () => this.over(shown),
      leave: () => {
        this.rest = [];
        this.over(shown);
      },
      since: platform.now(),
      seen: false,
    };
    this.shown = shown;
    try {
      board.show(shown.next, shown.leave);
    } catch (e) {
      error("board", e);
      shown.next();
    }
    if (this.shown === shown) this.hold(true);
  }
  private hold(on: boolean): void {
    if (on !== this.held) this.street.hold(on);
    this.held = on;
  }
  private over(shown: Shown): void {
    if (this.shown !== shown) return;
    this.shown = undefined;
    if (shown.seen) {
      this.told++;
      const { sells, greets } = shown.board;
      if (sells || greets) this.lastOffer = platform.now();
    }
    this.goOn();
  }

  /** Every frame: one can go without a word, when the player is led elsewhere. */
  update(): void {
    const { shown, street } = this;
    if (!shown) return;
    if (!street.free) shown.seen = true;
    else if (shown.seen) shown.leave();
    // It still loads, or waits for the server.
    else if (ViewManager.Instance().lockedBy.length) shown.since = platform.now();
    else if (platform.now() - shown.since > PATIENCE) shown.next();
  }
}
