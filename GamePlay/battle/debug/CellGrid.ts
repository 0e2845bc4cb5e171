/*
 * Draws a grid over the battlefield, with a coloured square for each cell and separate layers for
 * marks, coordinates and head counts. Squares and marks are built in the constructor, coordinates
 * when they are first shown, and a head count once somebody stands in its cell. Flags in
 * BattleConst decide which layers are visible, so `showLayers` has to run after a flag changes.
 * `count` is given the current occupants and reuses the labels it made before.
 */
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { Label } from "#engine/text/Label";
import { BattleConst } from "../sim/BattleConst";

type Cells = readonly (readonly [x: number, y: number])[];

const CELL = BattleConst.CellSize;
const SQUARE = 37;
const MARK = 11;
const WHITE = "common_white1";
const [GREEN, YELLOW, RED, BLUE, CYAN] = [0x00ff00, 0xffff00, 0xff0000, 0x0000ff, 0x00ffff];
const place = { font: "1common32", bitmap: true, size: 14, fill: "#FFFFFF" };
const crowd = { ...place, size: 28, fill: "#00FFFF" };

function colorOf(x: number, y: number): number {
  const {
    SceneWidth,
    SceneHeight,
    SceneWidthExtendLeft,
    SceneWidthExtendRight,
    SceneHeightExtendDown,
    SceneHeightExtendUp,
  } = BattleConst;
  // Lower bounds belong to the field and upper ones don't: with a width of 20 and 2 cells cut off
  // on the right, x = 17 is on it and x = 18 is not.
  const onField =
    x >= SceneWidthExtendLeft &&
    x < SceneWidth - SceneWidthExtendRight &&
    y >= SceneHeightExtendDown &&
    y < SceneHeight - SceneHeightExtendUp;
  // Off the field, one coordinate below its death bound is enough for red; the rest is blue.
  if (!onField) return x < BattleConst.SceneDeathAreaX || y < BattleConst.SceneDeathAreaY ? RED : BLUE;
  const { SceneBattleAreaLeft, SceneBattleAreaRight, SceneBattleAreaDown, SceneBattleAreaUp } = BattleConst;
  const fights =
    x >= SceneBattleAreaLeft && x < SceneBattleAreaRight && y >= SceneBattleAreaDown && y < SceneBattleAreaUp;
  return fights ? GREEN : YELLOW;
}

/** The cells of the field over a battle's picture: areas by colour, marks, places, and how many stand in each. */
export class CellGrid {
  private readonly node: Node;
  private readonly labels: Node;
  private readonly marks: Node;
  private readonly owners: Node;
  /** By column and row; made where somebody has stood. */
  private readonly counts = new Map<number, Label>();

  /** `bunker`: whose cells nobody enters. */
  constructor(field: Node, bunker: number) {
    this.node = field.add(new Node("debug_node"));
    const layer = (name: string) => this.node.add(new Node(`debug_node_${name}`));
    const cells = layer("cell");
    this.marks = layer("mark");
    this.labels = layer("label");
    this.owners = layer("owner");
    for (let x = 0; x < BattleConst.SceneWidth; x++)
      for (let y = 0; y < BattleConst.SceneHeight; y++) square(cells, `${x}_${y}`, x, y, SQUARE, colorOf(x, y), 120);
    // A cell can be in several of these lists, so each list has its own pair of signs and its
    // marks land in a different quarter.
    this.mark("u", unreachable(bunker), RED, -1, 1);
    this.mark("d1", BattleConst.Deaths1, BLUE, 1, 1);
    this.mark("d2", BattleConst.Deaths2, YELLOW, 1, -1);
    this.mark("s", BattleConst.Shields, CYAN, -1, -1);
    this.showLayers();
  }

  show(on: boolean): void {
    this.node.visible = on;
  }
  showLayers(): void {
    // The check for kids keeps a second set of labels from being written when the layer is shown
    // again.
    if (BattleConst.DebugShowCellLabel && !this.labels.kids.length) this.writePlaces();
    this.labels.visible = BattleConst.DebugShowCellLabel;
    this.owners.visible = BattleConst.DebugShowCellOwner;
    this.marks.visible = BattleConst.DebugShowCellMark;
  }

  /** Each kind of mark has a corner of the cell. */
  private mark(name: string, cells: Cells, color: number, right: number, up: number): void {
    // `put` adds half a cell, so an offset of 0.25 ends at 0.75 of the cell and one of -0.25 at
    // 0.25.
    for (const [x, y] of cells) square(this.marks, name, x + 0.25 * right, y + 0.25 * up, MARK, color, 220);
  }
  private writePlaces(): void {
    for (let x = 0; x < BattleConst.SceneWidth; x++)
      for (let y = 0; y < BattleConst.SceneHeight; y++) write(this.labels, x, y, place).text = `${x} ${y}`;
  }

  /** How many stand in each cell now. */
  count(cells: readonly (readonly ReadonlySet<unknown>[])[]): void {
    // Nothing is updated while the layer is hidden, so after it is shown the old numbers stand
    // until the next call.
    if (!this.owners.visible) return;
    for (let x = 0; x < BattleConst.SceneWidth; x++)
      for (let y = 0; y < BattleConst.SceneHeight; y++) {
        const { size } = cells[x]![y]!;
        // Unique because y stays below the height: with a height of 10, column 2 and row 3 give
        // 23.
        const key = x * BattleConst.SceneHeight + y;
        let label = this.counts.get(key);
        // A cell that empties keeps its label with an empty text, ready for the next one who steps
        // in.
        if (!label && size) this.counts.set(key, (label = write(this.owners, x, y, crowd)));
        if (label) label.text = size ? `${size}` : "";
      }
  }
}

/** The middle of a cell, in units. */
const put = (node: Node, x: number, y: number) => node.setPositionXY(CELL * (x + 0.5), CELL * (y + 0.5));

function square(layer: Node, name: string, x: number, y: number, size: number, color: number, opacity: number): void {
  const node = layer.add(new Node(name));
  put(node, x, y);
  node.setSize(size, size);
  node.opacity = opacity;
  const sprite = new Sprite(node);
  sprite.pic = WHITE;
  sprite.tint = color;
}
function write(layer: Node, x: number, y: number, style: typeof place): Label {
  const node = layer.add(new Node());
  put(node, x, y);
  const label = new Label(node);
  label.setStyle(style);
  return label;
}
/**
 * Turns columns of flags into pairs of coordinates. A bunker without a table gives an empty list,
 * and so no marks.
 */
function unreachable(bunker: number): Cells {
  const found: [number, number][] = [];
  for (const [x, column] of (BattleConst.Unreachables[bunker as 1] ?? []).entries())
    for (const [y, closed] of column.entries()) if (closed) found.push([x, y]);
  return found;
}
