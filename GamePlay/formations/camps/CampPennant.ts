/*
 * Shows a camp's count against its goal on a hanging pennant whose cloth tells the tier. Each
 * `show` compares the new look with what the last call stored, then either changes the cloth at
 * once, perhaps with a wave, or turns the pennant round to reveal it. The result tells the caller
 * whether that turn was played.
 */
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { HeroesUtils } from "#shared/HeroesUtils";
import { Pressable } from "#uikit/pieces/Pressable";
import type { CampLook } from "./campLooks";
import type { pennantKids } from "./parts";
import { tierReached } from "./tiers";

/** By tier; gold asks for just one more. */
const cloths = ["", "On", "On2", "On3"];
const NEAR = "Near";
const [SWING, TURN, SHINE] = [0.16, 0.14, 0.9];

export class CampPennant extends Pressable<Names<typeof pennantKids>> {
  /** What it showed last; it knows nothing at first. */
  private tier = 0;
  private cloth = "";

  /** True when a better bonus is reached than the one before. */
  show({ camp, count, goal }: CampLook): boolean {
    const { ui } = this;
    const tier = tierReached(camp, count);
    // One short of the goal wins over the tier: 3 of 4 hangs the near cloth, whatever tier is
    // already reached.
    const cloth = count + 1 === goal ? NEAR : cloths[tier]!;
    // The stored tier must be above 0, so a first look never bursts, and neither does a step from
    // tier 0 to 1; from 1 to 2 does.
    const burst = this.tier > 0 && tier > this.tier;
    ui.icon.pic = HeroesUtils.getHeroCampPath(0, camp);
    ui.count.text = `${count}/${goal}`;
    if (burst) this.burst(cloth);
    else {
      ui.cloth.pic = `tex/ui/formation/pennant${cloth}`;
      // Waves only on coming to this cloth, not at each redraw that keeps it.
      if (cloth === NEAR && this.cloth !== NEAR) this.beg();
    }
    this.tier = tier;
    this.cloth = cloth;
    return burst;
  }
  /** Waves once: somebody is missing. */
  private beg(): void {
    const { node } = this.ui.hang;
    stopTweens(node);
    tween(node)
      .repeat(3, (t) => t.to(SWING, { angle: 9 }, "quadOut").to(SWING, { angle: -9 }, "quadOut"))
      .to(SWING, { angle: 0 }, "quadOut")
      .start();
  }
  /** Turns round, and its new side lights up. */
  private burst(cloth: string): void {
    const { hang, beams, cloth: face } = this.ui;
    for (const { node } of [hang, beams]) stopTweens(node);
    // A wave cut short may have left it tilted.
    hang.node.angle = 0;
    tween(hang.node)
      .to(TURN, { scaleX: 0 }, "quadIn")
      .call(() => {
        // Swapped while the width is 0, so the change itself is not seen.
        face.pic = `tex/ui/formation/pennant${cloth}`;
        beams.visible = true;
      })
      .to(TURN, { scaleX: 1.25, scaleY: 1.25 }, "quadOut")
      .to(2 * TURN, { scaleX: 1, scaleY: 1 }, "backOut")
      .start();
    beams.node.scale = 0.3;
    beams.node.opacity = 255;
    tween(beams.node)
      .delay(TURN)
      .to(SHINE / 3, { scale: 1.1 }, "quadOut")
      .to(SHINE, { opacity: 0, angle: 40 })
      .call(() => {
        beams.visible = false;
      })
      .start();
  }
}
