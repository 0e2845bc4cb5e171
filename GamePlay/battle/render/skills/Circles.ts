import type { BattleTotem } from "../../sim/skill/types";
import type { BattleRender_Skill } from "../BattleRender_Skill";
import { inCells } from "../measures";
import { type BattleEffectSFAnimation, keepEffect } from "../nodes/BattleEffectSFAnimation";

interface Filling {
  inner: BattleEffectSFAnimation;
  /** Battle time of the strike that it fills up for. */
  strikes: number;
}

/** What strikes when it is full: the circle's inside grows with the time that is left, and one hears it. */
export class Circles {
  private readonly filling = new Map<number, Filling>();

  constructor(private readonly render: BattleRender_Skill) {}

  Clear(): void {
    this.filling.clear();
  }

  Update(): void {
    const { logic, tick } = this.render;
    for (const [id, totem] of logic.totems) {
      if (!totem.D.fills) continue;
      let circle = this.filling.get(id);
      if (!circle) this.filling.set(id, (circle = this.begin(totem)));
      if (circle.strikes !== totem.tick) {
        this.strike(totem);
        // What is left of its time is too short for another one.
        circle.strikes = totem.tick;
        circle.inner.visible = totem.tick <= totem.et;
        if (circle.inner.visible) this.render.playSound("circle_fills");
      }
      const full = Math.min(Math.max(1 - (totem.tick - tick) / totem.D.int, 0), 1);
      const scale = inCells(totem.D.sc) * full;
      circle.inner.setScaleXY(scale, scale);
    }
    for (const [id, { inner }] of this.filling)
      if (!logic.totems.has(id)) {
        inner.destroy();
        this.filling.delete(id);
      }
  }

  private begin({ D, x, y, tick }: BattleTotem): Filling {
    this.render.playSound("circle_fills");
    return { inner: keepEffect(this.render.scene.eff_down_node, D.fills!, x, y, 0), strikes: tick };
  }

  /** Either the shutters are down, or it hurts. */
  private strike({ camp, x, y }: BattleTotem): void {
    if (this.render.shieldStops(camp, x, y)) return;
    this.render.playSound("circle_strikes");
    this.render.Shake();
  }
}
