import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Bar } from "#engine/controls";
import { Node } from "#engine/Node";
import { bar } from "#engine/prefab";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import type { Digging } from "./Digging";
import { RoomPictures } from "./RoomPictures";
import { hitsLeft, isChamber, KEPT, keyOf, landOf, type Place, PlotType, SHOWN, WIDTH } from "./shaft";

export const CELL = 116;
/** Seconds in which the shaft moves down, however far. */
export const ROLL = 0.5;
/** The pictures of soil and of the dark reach so far over their cells. */
const [SOIL, DARK] = [8, 22];
/** With a wall on both sides, which nobody digs. */
const columns = Array.from({ length: WIDTH + 2 }, (_, i) => i - 1);
const isWall = (column: number): boolean => column < 0 || column >= WIDTH;

/** Above, on the right, below, on the left. */
const around = [
  [0, -1],
  [1, 0],
  [0, 1],
  [-1, 0],
] as const;
const joined = (place: Place, isThere: (place: Place) => boolean): number =>
  around.reduce((sum, [x, y], i) => sum + (isThere({ row: place.row + y, column: place.column + x }) ? 1 << i : 0), 0);

interface Cell {
  soil: Sprite;
  rock: Sprite;
  find: Sprite;
  dark: Sprite;
  glint: Sprite;
  left?: Bar;
}
interface Line {
  row: number;
  cells: Cell[];
}
const FIND = 72;
/** Below the middle of a cell: how much of it is left. */
const HITS = 34;
/** Rows that are still seen while they leave. */
const LEAVING = 8;
const hitsBar = bar("tex/ui/bar/goodS", { w: 84, h: 20, back: "tex/ui/bar/troughS" });

/** Some plain cells have something in them that is no treasure. */
function curiosity({ row, column }: Place): string {
  const n = (row * 7 + column * 13 + 40) % 23;
  return n === 3 ? "tex/mine/fossil1" : n === 14 ? "tex/mine/fossil2" : "";
}
const isWatched = ({ row, column }: Place): boolean => (row * 5 + column * 11) % 29 === 7;

/** Draws the shaft: so many lines of cells take turns, and all move up when it goes deeper. */
export class MineMap {
  /** Moves with the rows; whatever lies in one of these places, too. */
  private readonly moving: Node;
  private readonly lamp: Node;
  private readonly shade: Node;
  private readonly layers: { soil: Node; dark: Node; marks: Node };
  readonly rooms: RoomPictures;
  readonly effects: Node;
  private readonly lines: Line[];
  private readonly marks: Sprite[] = [];
  /** The row at height 0. */
  private origin = 0;
  isRolling = false;

  constructor(
    root: Node,
    private readonly digging: Digging,
  ) {
    const tunnel = root.add(new Node("tunnel"));
    tunnel.setSize(WIDTH * CELL, 2 * KEPT * CELL);
    new Sprite(tunnel, { t: "sprite", pic: "tex/mine/night" });
    this.moving = root.add(new Node("moving"));
    const layer = (name: string) => this.moving.add(new Node(name));
    this.lamp = layer("lamp");
    const soil = layer("soil");
    this.shade = layer("shade");
    this.rooms = new RoomPictures(layer("rooms"), (place) => this.placeOf(place));
    const dark = layer("dark");
    this.effects = layer("effects");
    this.layers = { soil, dark, marks: layer("marks") };
    this.light(this.lamp, "tex/mine/lamp", 2);
    this.light(this.shade, "tex/mine/shade", 4);
    this.lines = Array.from({ length: KEPT + 1 }, () => ({
      row: Number.NaN,
      cells: columns.map(() => this.newCell()),
    }));
    this.origin = digging.mine.lowestY;
    this.draw();
  }
  private light(node: Node, pic: string, scale: number): void {
    new Sprite(node, { t: "sprite", pic });
    node.scale = scale;
  }
  private newCell(): Cell {
    const { soil, dark } = this.layers;
    const part = (layer: Node, size = 0) => {
      const node = layer.add(new Node());
      node.setSize(size, size);
      return new Sprite(node);
    };
    return {
      soil: part(soil, CELL + 2 * SOIL),
      rock: part(soil),
      find: part(soil, FIND),
      dark: part(dark, CELL + 2 * DARK),
      glint: part(dark, FIND),
    };
  }

  // ---- places ----
  /** The middle of a cell, as everything that moves along sees it. */
  placeOf({ row, column }: Place): { x: number; y: number } {
    return { x: (column - (WIDTH - 1) / 2) * CELL, y: (this.origin - row - 0.5) * CELL };
  }
  cellAt(x: number, y: number): Place {
    const at = this.moving.toLocal(x, y);
    return { row: this.origin + Math.floor(-at.y / CELL), column: Math.floor(at.x / CELL + WIDTH / 2) };
  }
  /** Something to fly from, gone in a moment. */
  spot(place: Place): Node {
    const node = this.effects.add(new Node("spot"));
    const { x, y } = this.placeOf(place);
    node.setPositionXY(x, y);
    tween(node)
      .delay(2)
      .call(() => node.destroy())
      .start();
    return node;
  }
  /** Whoever carries the lamp is there. */
  shine(place: Place, seconds = 0.2): void {
    const at = this.placeOf(place);
    for (const node of [this.lamp, this.shade]) tween(node).to(seconds, at, "quadOut").start();
  }

  // ---- drawing ----
  /** All rows of the window. Those above it stay as they were until they are needed again. */
  draw(): void {
    const { lowestY } = this.digging.mine;
    for (let row = lowestY - 1; row < lowestY - 1 + this.lines.length; row++) {
      const line = this.lines[((row % this.lines.length) + this.lines.length) % this.lines.length]!;
      const leaves = line.row < lowestY - 1 && line.row >= lowestY - 1 - LEAVING;
      if (this.isRolling && leaves) continue;
      if (line.row !== row) this.move(line, row);
      for (const [i, cell] of line.cells.entries()) this.fill(cell, { row, column: columns[i]! });
    }
    this.rooms.show(this.digging);
    if (!this.isRolling) this.moving.y = this.height;
  }
  private get height(): number {
    return (this.digging.mine.lowestY - this.origin) * CELL;
  }
  private move(line: Line, row: number): void {
    line.row = row;
    for (const [i, { soil, rock, find, dark, glint }] of line.cells.entries()) {
      const { x, y } = this.placeOf({ row, column: columns[i]! });
      for (const sprite of [soil, rock, find, dark, glint]) sprite.node.setPositionXY(x, y);
    }
  }

  private readonly isSolid = (place: Place): boolean =>
    isWall(place.column) || place.row < this.digging.mine.lowestY - 1 || hitsLeft(this.digging.mine, place) > 0;
  private readonly isDark = ({ row, column }: Place): boolean => {
    const { mine, light } = this.digging;
    const at = { row, column: Math.min(Math.max(column, 0), WIDTH - 1) };
    if (light.lit.has(keyOf(at))) return false;
    // The row over the window was lit from where nobody looks any more.
    return row >= mine.lowestY || !light.lit.has(keyOf({ ...at, row: row + 1 }));
  };

  private fill(cell: Cell, place: Place): void {
    const land = isWall(place.column) ? undefined : landOf(place);
    const left = land ? hitsLeft(this.digging.mine, place) : 0;
    const isDark = this.isDark(place);
    const isHit = left > 0 && left < land!.digTime;
    const isRock = land?.type === PlotType.Rock && left > 0;
    const award = left > 0 ? land?.awardPic : undefined;
    cell.soil.pic = this.isSolid(place) ? `tex/mine/soil/${joined(place, this.isSolid)}` : "";
    cell.rock.pic = isRock ? `tex/mine/rock${isHit ? "Cracked" : ""}` : "";
    cell.find.pic = award ?? (left && !isRock ? curiosity(place) : "");
    cell.dark.pic = isDark ? `tex/mine/dark/${joined(place, this.isDark)}` : "";
    cell.glint.pic =
      isDark && place.row < this.digging.mine.lowestY + SHOWN
        ? (award ?? (land && !isChamber(land) && isWatched(place) ? "tex/mine/eyes" : ""))
        : "";
    cell.glint.node.opacity = award ? 150 : 255;
    if (isHit && !cell.left) cell.left = this.newHits();
    if (!cell.left) return;
    cell.left.visible = isHit && !isDark;
    cell.left.progress = left / (land?.digTime ?? 1);
    cell.left.node.setPositionXY(cell.find.node.x, cell.find.node.y - HITS);
  }
  private newHits(): Bar {
    const made: Record<string, Component> = {};
    this.layers.soil.add(build({ ...hitsBar.d, n: "left" }, made));
    return made.left as Bar;
  }

  /** Down to where the mine is now, in half a second. */
  roll(done: () => void): void {
    this.isRolling = true;
    this.draw();
    tween(this.moving)
      .to(ROLL, { y: this.height }, "quadInOut")
      .by(0.05, { x: 5, y: 3 })
      .by(0.05, { x: -9, y: -3 })
      .to(0.05, { x: 0, y: this.height })
      .call(() => {
        this.isRolling = false;
        this.draw();
        done();
      })
      .start();
  }

  /** Light in a cell, which comes from a place beside it after so many seconds. */
  beam(cell: Place, from: Place, delay: number): void {
    const node = this.spot(cell).add(new Node("ray"));
    new Sprite(node, { t: "sprite", pic: "tex/mine/ray" });
    node.angle = cell.column === from.column && cell.row !== from.row ? 90 : 0;
    node.opacity = 0;
    tween(node).delay(delay).to(0.04, { opacity: 255 }).delay(0.3).to(0.2, { opacity: 0 }).start();
  }

  // ---- what a tool would do ----
  mark(places: readonly Place[], can: boolean): void {
    while (this.marks.length < places.length) this.marks.push(new Sprite(this.layers.marks.add(new Node("mark"))));
    for (const [i, mark] of this.marks.entries()) {
      const place = places[i];
      mark.pic = place ? `tex/mine/can${can ? "" : "not"}` : "";
      if (!place) continue;
      const { x, y } = this.placeOf(place);
      mark.node.setPositionXY(x, y);
    }
  }
}
