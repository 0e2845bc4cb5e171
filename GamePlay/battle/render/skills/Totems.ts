/*
 * Keeps effect nodes in step with the logic's totems: makes them when a totem is first seen, moves
 * them on each update and destroys them once the totem is gone. The map by totem id is what ties
 * the two together.
 */
import { BattleConst } from "../../sim/BattleConst";
import type { BattleTotem } from "../../sim/skill/types";
import type { BattleRender_Skill } from "../BattleRender_Skill";
import { degrees, inCells } from "../measures";
import { type BattleEffectSFAnimation, keepEffect } from "../nodes/BattleEffectSFAnimation";

const kindOf = ({ D }: BattleTotem) => (typeof D.po === "object" ? D.po[0] : (D.po ?? 0));
/** Kinds of movement that have a direction, and those that a shield stops. */
const flies = new Set([4, 7, 9]);
const stopped = new Set([3, 4]);

/** What skills leave on the field: a thing over the fighters, one under them, or both. */
export class Totems {
  private readonly renderTotems = new Map<number, BattleEffectSFAnimation[]>();

  constructor(private readonly render: BattleRender_Skill) {}

  Clear(): void {
    this.renderTotems.clear();
  }

  Update(): void {
    const { totems } = this.render.logic;
    for (const [id, totem] of totems) {
      let things = this.renderTotems.get(id);
      // A totem without pictures gets an empty list, which still counts as created and is not
      // tried again.
      if (!things) this.renderTotems.set(id, (things = this.create(totem)));
      for (const thing of things) {
        thing.setPositionXY(totem.x, totem.y);
        // What a shield has stopped stays hidden even if the shield goes, since nothing here shows
        // it again.
        if (thing.visible && stopped.has(kindOf(totem)) && this.render.shieldStops(totem.camp, totem.x, totem.y))
          thing.visible = false;
      }
    }
    for (const [id, things] of this.renderTotems)
      if (!totems.has(id)) {
        for (const thing of things) thing.destroy();
        this.renderTotems.delete(id);
      }
  }

  private create(totem: BattleTotem): BattleEffectSFAnimation[] {
    const { D, camp, bx, by, ex, ey } = totem;
    const { scene } = this.render;
    const things: BattleEffectSFAnimation[] = [];
    for (const [name, layer] of [
      [D.efu, scene.totem_node],
      [D.efd, scene.eff_down_node],
    ] as const) {
      if (!name) continue;
      const scale = inCells(D.sc);
      // `ls` stretches the width and height separately; without it both stay at the common scale.
      const [wide, high] = D.ls ?? [1, 1];
      const thing = keepEffect(layer, name, totem.x, totem.y, scale);
      thing.setScaleXY(scale * wide, scale * high * this.render.getEffectFlipY(camp, name));
      // Pictures that fly are turned along the line from (bx, by) to (ex, ey). The two camps'
      // angles are half a turn apart.
      if (flies.has(kindOf(totem)) && !D.eRotate)
        thing.angle = degrees(ey - by, ex - bx) + (camp === BattleConst.Camp_Enemy ? 90 : 270);
      things.push(thing);
    }
    return things;
  }
}
