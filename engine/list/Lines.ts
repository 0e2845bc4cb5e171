// Where the items of a list stand: in lines along the way of scrolling, one or several to a line.

export interface Grid {
  /** The room across the way. */
  room: number;
  gap: number;
  pad: number;
  /** Items to a line; 0: as many as fit. */
  columns: number;
  /** The last line that is not full begins where full lines would; or all stand in the middle of the room. */
  centred: boolean;
}

/** Distances along the way count from the start of the content, across it from its left (or upper) edge. */
export class Lines {
  /** The first item of each line, then the number of items. */
  private starts: number[] = [0];
  /** Where each line begins, then where the next one would. */
  private tops: number[] = [0];
  /** Where each item stands across the way. */
  private aside: number[] = [];
  private grid: Grid = { room: 0, gap: 0, pad: 0, columns: 1, centred: false };

  /** `along` and `across` give an item's size. */
  set(grid: Grid, count: number, along: (i: number) => number, across: (i: number) => number): void {
    this.grid = grid;
    const { pad, gap, columns } = grid;
    const room = grid.room - 2 * pad;
    this.starts = [];
    this.aside = [];
    let widest = 0;
    for (let i = 0; i < count; ) {
      this.starts.push(i);
      let used = 0;
      for (let n = 0; i < count && (columns ? n < columns : !n || used + across(i) <= room + 0.01); n++, i++) {
        this.aside.push(used);
        used += across(i) + gap;
      }
      widest = Math.max(widest, used - gap);
    }
    this.starts.push(count);
    if (count && !grid.centred) {
      const one = across(0) + gap;
      widest = Math.max(widest, (columns || Math.floor((room + gap + 0.01) / one)) * one - gap);
    }
    const left = pad + (room - widest) / 2;
    for (let i = 0; i < count; i++) this.aside[i]! += left;
    this.measure(0, along);
  }

  /** Adds the lengths up again from a line on. */
  measure(from: number, along: (i: number) => number): void {
    const { starts, tops, grid } = this;
    tops.length = Math.max(from, 0) + 1;
    if (!from) tops[0] = grid.pad;
    for (let l = from; l < this.count; l++) {
      let h = 0;
      for (let i = starts[l]!; i < starts[l + 1]!; i++) h = Math.max(h, along(i));
      tops[l + 1] = tops[l]! + h + grid.gap;
    }
  }

  /** The room across the way. */
  get room(): number {
    return this.grid.room;
  }
  get count(): number {
    return this.starts.length - 1;
  }
  get length(): number {
    const { gap, pad } = this.grid;
    return this.count ? this.tops[this.count]! - gap + pad : 0;
  }
  /** Where a line begins and how long it is. */
  top(line: number): number {
    return this.tops[line]!;
  }
  size(line: number): number {
    return this.tops[line + 1]! - this.tops[line]! - this.grid.gap;
  }
  /** The first item of a line; of the one after the last: the number of items. */
  first(line: number): number {
    return this.starts[Math.min(line, this.count)]!;
  }
  across(item: number): number {
    return this.aside[item]!;
  }
  lineOf(item: number): number {
    return search(this.starts, item, this.count);
  }
  /** The line at a distance, the nearest for places outside. */
  lineAt(distance: number): number {
    return search(this.tops, distance, this.count);
  }
  /** The line that begins nearest to a distance. */
  nearest(distance: number): number {
    const line = this.lineAt(distance);
    return this.lineAt(distance + (this.size(line) + this.grid.gap) / 2);
  }
}

/** The last place below `count` whose value does not exceed v; 0 if there is none. */
function search(sorted: readonly number[], v: number, count: number): number {
  let low = 0;
  let high = count - 1;
  while (low < high) {
    const mid = (low + high + 1) >> 1;
    if (sorted[mid]! <= v) low = mid;
    else high = mid - 1;
  }
  return low;
}
