import { placed } from "#engine/build";
import { Label } from "#engine/text";
import { tween } from "#engine/tween";
import { BaseLayer } from "#main/BaseView";
import type prefab from "./BulletMessageLayer.prefab";
import { SKY } from "./BulletMessageLayer.prefab";
import { inShort, type Saying } from "./sayings";

/** From the middle to where a line comes from and goes to. */
const FAR = 500;
const HEIGHT = 40;
/** Seconds that it flies, and how much more it may be. */
const [FLIGHT, MORE] = [8, 5];

/** Lines of a chat that fly over a fight, for whoever wants to see them. */
export class BulletMessageLayer extends BaseLayer<typeof prefab> {
  private high = SKY;

  override oninit(): void {
    const { bullets, sky } = this.ui;
    bullets.onTap(() => {
      sky.visible = !sky.visible;
    });
  }
  /** How far down they fly. */
  setVisibleSize(high: number): void {
    this.high = high;
    this.ui.sky.node.replace({ h: high });
  }
  createBulletNode(said: Saying): void {
    const top = Math.random() * (this.high - HEIGHT);
    const line = placed(this.ui.sky.node, Label, { style: "scene", x: FAR, top, h: HEIGHT });
    line.text = inShort(said);
    const { node } = line;
    tween(node)
      .by(FLIGHT + MORE * Math.random(), { x: -2 * FAR })
      .call(() => node.destroy())
      .start();
  }
}
