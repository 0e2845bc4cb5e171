import { BattleConst } from "../../sim/BattleConst";
import type { BattleLayout } from "./BattleLayout";

/** Where the pawns of a wave come: each `take` sets x and y to the next place. */
export interface Spots {
  x: number;
  y: number;
  take(): void;
}

/** The cells of a rectangle row by row, again and again. */
export class GridSpots implements Spots {
  x = 0;
  y = 0;

  constructor(
    private readonly left: number,
    private readonly low: number,
    private readonly right: number,
    private readonly high: number,
    public nextX = left,
    public nextY = low,
  ) {}

  take(): void {
    this.x = this.nextX;
    this.y = this.nextY;
    if (++this.nextX <= this.right) return;
    this.nextX = this.left;
    if (++this.nextY > this.high) this.nextY = this.low;
  }
}

/** Cells at random up to so far right of and above a corner; its own column and row are never taken. */
export class ScatterSpots implements Spots {
  x = 0;
  y = 0;

  constructor(
    private readonly logic: BattleLayout,
    private readonly left: number,
    private readonly low: number,
    private readonly width: number,
    private readonly height: number,
  ) {}

  take(): void {
    this.x = Math.min(this.left + this.logic.randomN(this.width), BattleConst.SceneWidth - 1);
    this.y = Math.min(this.low + this.logic.randomN(this.height), BattleConst.SceneHeight - 1);
  }
}

/** A rectangle whose corners come in any order, as [left, low, right, high]. */
export function sorted([x1, y1, x2, y2]: readonly [number, number, number, number]): [number, number, number, number] {
  return [Math.min(x1, x2), Math.min(y1, y2), Math.max(x1, x2), Math.max(y1, y2)];
}
