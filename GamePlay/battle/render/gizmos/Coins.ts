/*
 * Shows won gold as coins and reports it when they reach the counter. CoinAppear splits a sum into
 * waiting coins, UpdateDrop lets them fall and from time to time sends off all that have dropped,
 * and each one reports its own amount on arrival. On the way a coin changes layers: drop_2_node
 * while it falls, drop_node while it lies, drop_3_node for its jump, and then the node of the
 * counter. In a hidden battle no coins are made, and the sum is reported at once.
 */
import type { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BattleConst } from "../../sim/BattleConst";
import { BattleEvent } from "../../sim/enums";
import type { BattleRender_Gizmos } from "../BattleRender_Gizmos";
import { inCells } from "../measures";
import { type BattleEffectSFAnimation, keepEffect } from "../nodes/BattleEffectSFAnimation";
import type { BattleSFAnimation } from "../nodes/BattleSFAnimation";

/** Updates between two coins of one purse. */
const APART = 0.2;
/** Cells from which they fall, and seconds. */
const FALL = 1.5;
const FALLING = 0.4;
/** ms of battle time from one collection to the next. */
const EVERY = 2000;
/** Seconds that a coin waits for a cell that another one is farther away. */
const BY_CELL = 0.05;
/** Seconds and cells of its jump, and seconds of its flight to the counter. */
const JUMP = 0.25;
const HIGH = 1.2;
const FLIGHT = 0.45;
/** Only the first of a flight are heard, each a step higher: C, D, E, G, A. */
const STEPS = [1, 9 / 8, 5 / 4, 3 / 2, 5 / 3];

interface Coin {
  node: BattleEffectSFAnimation;
  amount: number;
}
interface Pending {
  /**
   * Counted in updates and lowered by 1 in each. At 0.2 apart, the first coin falls in the first
   * update, the next five in the second.
   */
  wait: number;
  x: number;
  y: number;
  amount: number;
}

/** Coins fall where enemies did, lie on the street, and fly to the counter together. */
export class Coins {
  private readonly preDrops: Pending[] = [];
  private drops: Coin[] = [];
  private dropInterval = EVERY;

  private readonly street: readonly Node[];

  constructor(private readonly render: BattleRender_Gizmos) {
    const { drop_node, drop_3_node } = render.scene;
    this.street = [drop_node, drop_3_node];
  }

  Init(): void {
    this.dropInterval = EVERY;
  }
  Clear(): void {
    this.preDrops.length = 0;
    this.drops = [];
  }

  CoinAppear({ agent, root }: BattleSFAnimation, total: number, count: number, spread: number): void {
    // Nothing would be seen, so the whole sum goes out in one call.
    if (!this.render.visible) {
      this.render.callback?.(BattleEvent.COIN, total);
      return;
    }
    // A single coin falls right at the spot; several scatter by up to spread to either side.
    const near = () => (count > 1 ? spread * (2 * Math.random() - 1) : 0);
    for (let k = 0; k < count; k++)
      this.preDrops.push({
        wait: APART * k,
        x: agent.x + root.x * BattleConst.ObjScale + near(),
        y: agent.y + root.y * BattleConst.ObjScale + near(),
        amount: Math.floor(total / count) + (k ? 0 : total % count),
      });
  }

  UpdateDrop(renderTick: number): void {
    const { preDrops } = this;
    if (preDrops.length) {
      let left = 0;
      for (const coin of preDrops) {
        if (coin.wait <= 0) this.fall(coin);
        else {
          coin.wait--;
          // Those still waiting move to the front of the same array, in their order, and the rest
          // is cut off after the loop.
          preDrops[left++] = coin;
        }
      }
      preDrops.length = left;
    }
    // Coins still waiting to fall hold up the collection without moving its time on, so it comes
    // in the first update after they are out.
    if (renderTick <= this.dropInterval || preDrops.length) return;
    this.dropInterval += EVERY;
    if (this.drops.length && this.render.icons.has("coin")) this.collect();
  }

  /** Those on the street go with it. */
  drift(dx: number, dy: number): void {
    for (const layer of this.street) for (const coin of layer.kids) coin.setPositionXY(coin.x - dx, coin.y - dy);
  }

  private fall({ x, y, amount }: Pending): void {
    const { drop_2_node, drop_node } = this.render.scene;
    const node = keepEffect(drop_2_node, "coin", x, y + FALL, inCells());
    this.drops.push({ node, amount });
    tween(node)
      .to(FALLING, { y }, "bounceOut")
      .call(() => {
        node.pause = true;
        node.SetFrame(1);
        drop_node.add(node);
      })
      .start();
  }

  /** The farthest along the street go first. */
  private collect(): void {
    const { sceneSpeedSetX: sx, sceneSpeedSetY: sy } = this.render.logic;
    const speed = Math.hypot(sx, sy) || 1;
    const far = ({ node }: Coin) => (node.x * sx + node.y * sy) / speed;
    const { drops } = this;
    // Later coins go into a new list, so none is collected twice.
    this.drops = [];
    const farthest = Math.max(...drops.map(far));
    // Distance counts along the way the scene moves. At a speed of (3, 4), a coin at (10, 5) is 10
    // cells along and leaves at once; one at (1, 0) is at 0.6 and waits 0.47 s. When the scene
    // stands still, all count as 0 and leave together.
    for (const [k, coin] of drops.entries()) this.fly(coin, k, BY_CELL * (farthest - far(coin)));
  }

  private fly({ node, amount }: Coin, k: number, delay: number): void {
    const { icons, scene } = this.render;
    const ui = icons.ui_node ?? scene.effNode;
    // A coin may be collected while it still falls. Its landing would otherwise pause it and put
    // it back into drop_node during the flight.
    stopTweens(node);
    tween(node)
      .delay(delay)
      .call(() => {
        node.pause = false;
        node.SetPlaySpeed(2);
        scene.drop_3_node.add(node);
      })
      .by(JUMP, { y: HIGH }, "quadOut")
      .call(() => {
        const to = icons.place("coin");
        if (!to) return node.destroy();
        // World coordinates carry the place over from the scene to the counter's node, and have to
        // be read before the coin changes parents. The scale is set anew for the same reason.
        const from = node.toWorld();
        const scale = scene.logicNodeScale;
        const start = ui.toLocal(from.x, from.y);
        const end = ui.toLocal(to.x, to.y);
        node.setPositionXY(start.x, start.y);
        node.setScaleXY(scale, scale);
        ui.add(node);
        tween(node)
          .together(
            (t) => t.to(FLIGHT, { x: end.x }, "quadIn"),
            (t) => t.to(FLIGHT, { y: end.y }, "sineInOut"),
          )
          .call(() => this.arrive(node, amount, k))
          .start();
      })
      .start();
  }

  private arrive(node: Node, amount: number, k: number): void {
    node.destroy();
    const icon = this.render.icons.node("coin");
    if (!icon) return;
    // Coins come in close together, so each one takes over the swelling from the present scale:
    // from 1 it lasts 0.1 s, from 1.1 half of that.
    stopTweens(icon);
    tween(icon)
      .to(0.5 * Math.max(1.2 - icon.scale, 0), { scale: 1.2 })
      .to(0.1, { scale: 1 })
      .start();
    if (k < STEPS.length) AudioManager.playSound("sound/coin", { rate: STEPS[k] });
    this.render.callback?.(BattleEvent.COIN, amount);
  }
}
