import type { Scroller } from "../controls/Scroller";
import { Emitter } from "../Emitter";
import type { Node } from "../Node";
import type { Lines } from "./Lines";

/** Where a list stands. Seconds of 0 mean at once; a group is a line of cells. */
export class ScrollController extends Emitter<{ scrolling: number; group: number }> {
  static readonly Event = {
    /** With the offset. */
    ON_SCROLLING: "scrolling",
    /** A scroll to a line has moved the list and is over; with the line. */
    ON_SCROLL_TO_GROUPINDEX_AFTER: "group",
  } as const;

  constructor(
    /** Holds the cells and moves. */
    readonly content: Node,
    private readonly scroller: Scroller,
    private readonly lines: Lines,
    /** Runs f as soon as the list has its size and its lines. */
    private readonly ready: (f: () => void) => void,
  ) {
    super();
  }

  /** 0: the start, 1: the end. */
  get percentage(): number {
    return this.scroller.max ? this.scroller.clamp(this.scroller.offset) / this.scroller.max : 0;
  }
  setPercentage(p: number): void {
    this.scrollToPercentage(0, p);
  }
  scrollToPercentage(seconds: number, p: number): void {
    this.go(seconds, () => p * this.scroller.max);
  }
  scrollToHeader(seconds = 0): void {
    this.scrollToPercentage(seconds, 0);
  }
  scrollToFooter(seconds = 0): void {
    this.scrollToPercentage(seconds, 1);
  }
  scrollToGroupIndex(seconds: number, line: number): void {
    const { lines, scroller } = this;
    this.ready(() => {
      if (!(line >= 0 && line < lines.count)) return;
      const place = () => lines.top(line) - lines.top(0);
      if (scroller.clamp(place()) !== scroller.offset) this.go(seconds, place, () => this.emit("group", line));
    });
  }
  /** To the line of an item; there is none for an index without an item. */
  scrollToModelIndex(seconds: number, index: number): void {
    this.ready(() => {
      if (index >= 0 && index < this.lines.first(this.lines.count))
        this.scrollToGroupIndex(seconds, this.lines.lineOf(index));
    });
  }
  /** Cells may prove longer on the way, so the place is asked for again on arrival. */
  private go(seconds: number, place: () => number, arrived?: () => void): void {
    const { scroller } = this;
    this.ready(() =>
      scroller.scrollTo(place(), seconds, () => {
        if (Math.abs(scroller.clamp(place()) - scroller.offset) < 0.5) arrived?.();
        else this.go(0, place, arrived);
      }),
    );
  }

  /** Whether a drag takes the finger away from the cell under it. */
  get cancelInnerEvents(): boolean {
    return this.scroller.takesOver;
  }
  set cancelInnerEvents(on: boolean) {
    this.scroller.takesOver = on;
  }
  /** All cells lie in one layer. */
  getLayerNode(_layer = 0): Node {
    return this.content;
  }
}
