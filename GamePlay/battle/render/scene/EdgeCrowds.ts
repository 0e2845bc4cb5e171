import { screen } from "#engine/screen";
import type { Covered } from "../../flow/renderer";
import { BattleConst } from "../../sim/BattleConst";
import type { Scene } from "./Scene";

/** Units from the screen's edge: whoever stands nearer is behind its buttons, whoever is further in is beside them. */
const [BEHIND, BESIDE] = [170, 220];
/** How tall most enemies are, in units. */
const TALL = 90;
/** What is still seen of them there. */
const FAINT = 0.3;

/** Buttons stand in the corners of the street: whoever strays behind them is faint, so that neither hides the other. */
export class EdgeCrowds {
  left: readonly Covered[] = [];
  right: readonly Covered[] = [];

  constructor(private readonly scene: Scene) {}

  /** 1: seen as everywhere else. By somebody's feet, in cells. */
  clarity({ x, y }: { x: number; y: number }): number {
    const { render_node, node, logicNodeScale } = this.scene;
    const unit = BattleConst.CellSize * logicNodeScale;
    const atX = render_node.x + node.x + x * unit;
    const feet = render_node.y + node.y + y * unit;
    const inwards = (screen.w / 2 - Math.abs(atX) - BEHIND) / (BESIDE - BEHIND);
    let clear = 1;
    for (const { top, bottom } of atX < 0 ? this.left : this.right)
      clear = Math.min(clear, Math.max(inwards, (bottom - feet) / TALL, (feet + TALL - top) / TALL, 0));
    return FAINT + (1 - FAINT) * clear;
  }
}
