import { tab } from "#content/tab";
import type { ChocolateBar } from "#content/tables/activities/digLtry";
import type { CellOf } from "#engine/list/TableView";
import type { Ui } from "#engine/prefab";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import type prefab from "./ActDigTreasureLayer.prefab";
import { type Dig, squaresOf } from "./digRules";

type Parts = Pick<
  Ui<typeof prefab>,
  "bars" | "slats" | "leftRail" | "rightRail" | "shade" | "gears" | "window" | "workers"
>;
type Bar = CellOf<Parts["bars"]>;

/** The size of a square, by the most columns or rows that a bar may have for it. */
const sizes: [upTo: number, w: number, h: number][] = [
  [3, 130, 120],
  [4, 120, 110],
  [5, 115, 102],
  [6, 102, 92],
  [Infinity, 95, 80],
];
const sizeOf = ({ Length, width }: ChocolateBar) => sizes.find(([upTo]) => Math.max(Length, width) <= upTo)!;
/** Around the squares; between two bars; what a belt is wider than its bar; how narrow it may be, and how wide. */
const [EDGE, GAP, RIM, BELT, WIDEST] = [12, 48, 30, 520, 640];
const widthOf = (bar: ChocolateBar): number => bar.Length * sizeOf(bar)[1] + 2 * EDGE;
const heightOf = (bar: ChocolateBar): number => bar.width * sizeOf(bar)[2] + 2 * EDGE;
/** From the middle of the bar. */
function placeIn(bar: ChocolateBar, square: string): { x: number; y: number } {
  const [, w, h] = sizeOf(bar);
  const [column, row] = square.split("_").map(Number) as [number, number];
  return { x: (column + 0.5 - bar.Length / 2) * w, y: (bar.width / 2 - row - 0.5) * h };
}
/** The bars end so far above the foot of the window. */
const FOOT = 380;
/** The machine hangs so far into it. */
const HIDDEN = 46;
/** Units a second; of the belt's pattern; between two gears; degrees by which they turn for a unit. */
const [SPEED, SLAT, GEAR, TURN] = [525, 90, 150, 1.4];
const whole: Pick<Dig, "receivedPlace"> = { receivedPlace: {} };

/** Carries the bars: the one that is worked on, and the next, which looks out of the machine. */
export class Conveyor {
  private bar!: ChocolateBar;
  private next: ChocolateBar | undefined;
  /** How large the bar is drawn where there is little room. */
  scale = 1;

  constructor(
    private readonly ui: Parts,
    private readonly tap: (square: string) => void,
  ) {}

  show(dig: Dig, next: ChocolateBar | undefined): void {
    const bar = tab.digLtry[dig.curLayer ?? 0]!;
    const { ui } = this;
    this.bar = bar;
    this.next = next;
    ui.bars.show(next ? [bar, next] : [bar], (cell, row, i) => this.fill(cell, row, i ? whole : dig));
    this.put(bar, next);
  }
  /** In the room that there is. */
  private put(bar: ChocolateBar, next: ChocolateBar | undefined): void {
    const { ui } = this;
    const room = ui.window.node.h - FOOT - HIDDEN;
    const scaleOf = (row: ChocolateBar) => Math.min(room / heightOf(row), WIDEST / widthOf(row), 1);
    this.scale = scaleOf(bar);
    const height = heightOf(bar) * this.scale;
    for (const [i, cell] of ui.bars.cells.entries()) {
      const row = i ? next! : bar;
      const scale = scaleOf(row);
      cell.whole.node.scale = scale;
      cell.whole.node.setPositionXY(0, (i ? height + GAP : 0) + (heightOf(row) * scale) / 2);
    }
    const belt = Math.min(Math.max(widthOf(bar) + RIM, BELT), WIDEST);
    ui.slats.node.replace({ w: belt });
    ui.shade.node.replace({ w: belt });
    ui.leftRail.node.replace({ x: -belt / 2 });
    ui.rightRail.node.replace({ x: belt / 2 });
    const rows = Array.from({ length: Math.ceil(room / GEAR) }, (_, i) => i);
    ui.gears.show(
      rows.flatMap((row) => [-1, 1].map((side) => ({ side, row }))),
      ({ gear }, { side, row }) => gear.node.replace({ x: (side * belt) / 2, y: -row * GEAR, angle: side * row * 13 }),
    );
  }
  private fill({ ground, squares }: Bar, row: ChocolateBar, { receivedPlace }: Pick<Dig, "receivedPlace">): void {
    const [, w, h] = sizeOf(row);
    ground.node.replace({ w: widthOf(row), h: heightOf(row) + 4 });
    squares.show(
      squaresOf(row),
      ({ spot, shell }, square, i) => {
        spot.node.replace({ w, h, ...placeIn(row, square) });
        shell.pic = square in receivedPlace ? `tex/dig/open${((i * 7) % 3) + 1}` : "tex/dig/closed";
      },
      { spot: (square) => this.tap(square) },
    );
  }

  /** A square of the bar that is worked on, for whoever works there. */
  placeOf(square: string): { x: number; y: number } {
    const { bar, scale } = this;
    const { x, y } = placeIn(bar, square);
    return { x: x * scale, y: (y + heightOf(bar) / 2) * scale };
  }

  /** The bar that is done drops out below, and the next one comes. */
  slide(done: () => void): void {
    const { ui } = this;
    const [last, next] = ui.bars.cells.map(({ whole }) => whole.node);
    if (!next) return done();
    const [from, before] = [next.y, last!.y];
    const to = (heightOf(this.next!) * next.scale) / 2;
    const way = from - to;
    AudioManager.playSound("sound/roller");
    const gears = ui.gears.cells.map(({ gear }) => gear.node);
    const angles = gears.map(({ angle }) => angle);
    const slats = ui.slats.node.y;
    tween(ui.slats.node)
      .run(
        way / SPEED,
        (t) => {
          next.y = from - way * t;
          last!.y = before - (way + FOOT) * t;
          ui.slats.node.y = slats - ((way * t) % SLAT);
          for (let i = 0; i < gears.length; i++) gears[i]!.angle = angles[i]! + (i % 2 ? 1 : -1) * way * t * TURN;
        },
        "sineInOut",
      )
      .call(() => {
        ui.slats.node.y = slats;
        done();
      })
      .start();
  }
}
