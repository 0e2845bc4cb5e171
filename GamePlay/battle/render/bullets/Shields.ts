import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import type { BattleLayout } from "../../layouts/common/BattleLayout";
import { BattleConst } from "../../sim/BattleConst";

/** Middle of the bubble, in cells: it holds a bunker with all who stand on it. */
const X = 19;
const Y = 32.4;
const SCALE = 1.2 * BattleConst.ObjScale;
/** Part of its opacity that it gains or loses in an update. */
const FADE = 0.1;

/** The bubble over one side's bunker while the side is shielded. */
class Shield {
  readonly node = new Node("shield");
  private shown = 0;
  up = false;

  constructor(layer: Node, [dx, dy]: readonly [number, number]) {
    for (const name of ["shield1", "shield2"]) new Sprite(this.node.add(new Node(name))).pic = `tex/bg/${name}`;
    tween(this.node.kids[1]!)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.to(1.5, { opacity: 80 }).to(1.5, { opacity: 255 }))
      .start();
    this.node.setScaleXY(SCALE, SCALE);
    this.node.setPositionXY(X + dx, Y + dy);
    this.node.opacity = 0;
    layer.add(this.node);
  }
  /** False when it has faded away. */
  update(up: boolean): boolean {
    this.up = up;
    this.shown = Math.min(Math.max(this.shown + (up ? FADE : -FADE), 0), 1);
    this.node.opacity = 255 * this.shown;
    return up || this.shown > 0;
  }
}

/** The shields of both sides. */
export class Shields {
  /** By camp. */
  private readonly shields: (Shield | undefined)[] = [];

  update(logic: BattleLayout, layer: Node): void {
    for (let camp = 1; camp <= 2; camp++) {
      const up = !!logic.shieldEnable[camp];
      if (up) this.shields[camp] ??= new Shield(layer, logic.shieldOffset[camp]!);
      const shield = this.shields[camp];
      if (!shield || shield.update(up)) continue;
      shield.node.destroy();
      this.shields[camp] = undefined;
    }
  }
  clear(): void {
    this.shields.length = 0;
  }

  /** Whether a place lies inside the shield that keeps a side's shots off. */
  stops(logic: BattleLayout, shooter: number, x: number, y: number): boolean {
    const other = 3 - shooter;
    if (!this.shields[other]?.up) return false;
    const [dx, dy] = logic.shieldOffset[other]!;
    return BattleConst.ShieldArea[Math.floor(x - dx)]?.[Math.floor(y - dy)] === 1;
  }
}
