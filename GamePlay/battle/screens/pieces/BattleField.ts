import { Piece } from "#engine/build";
import type { Touch } from "#engine/input";
import type { Names } from "#engine/prefab";
import { screen } from "#engine/screen";
import type { BattleInstance } from "../../flow/BattleInstance";
import { BattleConst } from "../../sim/BattleConst";
import type { battleFieldKids } from "../parts";

/** The whole field with its margins, and the height of the canvas it was made for, in units. */
const [WIDTH, HEIGHT, DESIGN_HEIGHT] = [1520, 2360, 1560];

/** The size of a cell on the screen, and where the field's lower left corner lies. */
function measures(battle: BattleInstance): { cell: number; left: number; foot: number } {
  const scale = battle.GetLogicNodeScale();
  const [dx, dy] = battle.GetRenderNodeOffset();
  const left = Math.trunc((WIDTH * (1 - scale)) / 2 - BattleConst.SceneXOffset);
  const foot = (HEIGHT * (1 - scale)) / 2 - BattleConst.SceneYOffset - (DESIGN_HEIGHT - screen.h) / 2;
  return {
    cell: BattleConst.CellSize * scale,
    left: left - dx - screen.w / 2,
    foot: Math.trunc(foot) - dy - screen.h / 2,
  };
}
/** Where a point of the screen lies on the field: cells, to one decimal. */
export function cellAt(battle: BattleInstance, { x, y }: { x: number; y: number }): [x: number, y: number] {
  const { cell, left, foot } = measures(battle);
  const cells = (units: number) => Math.round((10 * units) / cell) / 10;
  return [cells(x - left), cells(y - foot)];
}
/** Where a cell of the field lies on the screen. */
export function placeOf(battle: BattleInstance, { x, y }: { x: number; y: number }): { x: number; y: number } {
  const { cell, left, foot } = measures(battle);
  return { x: x * cell + left, y: y * cell + foot };
}

/** Where a battle is drawn; a finger on it aims the main gun. */
export class BattleField extends Piece<Names<typeof battleFieldKids>> {
  /** Shows a battle, until it is destroyed or another one takes its place. `aims`: the player has a hand in it. */
  show(battle: BattleInstance, aims = true): void {
    const { place, cover } = this.ui;
    const picture = battle.GetRenderNode();
    if (picture) place.node.add(picture);
    battle.SetUINode(cover.node);
    const aim = (t: Touch) => battle.OnTouchStart(...cellAt(battle, t));
    const end = () => battle.OnTouchEnd();
    this.node.touch = aims ? { start: (t) => void aim(t), move: aim, end, cancel: end } : undefined;
  }
}
