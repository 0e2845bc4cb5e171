/*
 * Draws bullets as Flight objects that are reused from battle to battle. Each update empties the
 * logic's queue of new bullets into flights, moves them, and retires those whose bullet is over. A
 * flight is either in use, filed by bullet id, or resting in the free list.
 */
import type { BattleLayout } from "../layouts/common/BattleLayout";
import { BattleRender_Operation } from "./BattleRender_Operation";
import { Flight } from "./bullets/Flight";
import { Shields } from "./bullets/Shields";
import { inCells } from "./measures";
import { playEffect } from "./nodes/BattleEffectSFAnimation";

/** Adds what flies, and the shields that stop it. */
export abstract class BattleRender_Bullet extends BattleRender_Operation {
  /** By bullet. */
  private readonly renderBullets = new Map<number, Flight>();
  /**
   * Flights at rest, nodes included, waiting for the next bullet.
   */
  private readonly freeBullets: Flight[] = [];
  protected readonly shields = new Shields();

  override Init(logic: BattleLayout): void {
    super.Init(logic);
    this.shields.clear();
  }

  override Update(renderTick: number, ticksPerBatch: number, lerp: number): void {
    super.Update(renderTick, ticksPerBatch, lerp);
    // Taken before flying, so a new bullet is already placed in the update that brings it.
    this.takeBullets();
    this.flyBullets(renderTick, lerp);
    this.shields.update(this.logic, this.scene.buff_node);
  }

  override UpdatePosition(renderTick: number, ticksPerBatch: number, lerp: number, lerpStep?: number): void {
    super.UpdatePosition(renderTick, ticksPerBatch, lerp, lerpStep);
    for (const flight of this.renderBullets.values()) flight.place(lerp);
  }

  /** Shots that nobody saw being fired are never shown. */
  private takeBullets(): void {
    const { addBullets } = this.logic;
    if (this.visible)
      for (const bullet of addBullets) {
        // An id that is still shown restarts its own flight; a second one would push the first out
        // of the map with its node left behind.
        const flight = this.renderBullets.get(bullet.id) ?? this.freeBullets.pop() ?? new Flight();
        flight.start(bullet, this.scene.bullet_node, this.renderAgents);
        this.renderBullets.set(bullet.id, flight);
      }
    // Emptied even while hidden, or old shots would all appear on return.
    addBullets.length = 0;
  }

  private flyBullets(tick: number, lerp: number): void {
    const { logic, renderBullets } = this;
    for (const flight of renderBullets.values()) {
      const { bullet, node } = flight;
      const { id } = bullet;
      // With et at 500 a bullet still flies at tick 500 and starts to fade after it.
      if (!logic.bullets.has(id) || tick > bullet.et) {
        // Until the fade is done the flight stays in the map and is asked again next update.
        if (!flight.fade()) continue;
        flight.rest();
        renderBullets.delete(id);
        this.freeBullets.push(flight);
        continue;
      }
      flight.follow(tick, this.renderAgents);
      flight.place(lerp);
      if (flight.bounced) this.flash("rebound", node.x, node.y);
      // A flight already hidden is skipped, so a stopped bullet does not flash again while it
      // stays hidden.
      if (!node.visible || !this.shields.stops(logic, bullet.caster.camp, node.x, node.y)) continue;
      node.visible = false;
      this.flash("shieldwave", node.x, node.y);
    }
  }

  /** Where something is stopped or turned back. */
  protected flash(name: string, x: number, y: number): void {
    playEffect(this.scene.buff_node, name, x, y, inCells());
  }

  override Clear(): void {
    // Flights keep their nodes, which must not go with the layer.
    for (const flight of this.renderBullets.values()) {
      flight.rest();
      this.freeBullets.push(flight);
    }
    this.renderBullets.clear();
    this.shields.clear();
    super.Clear();
  }

  override destroy(): void {
    for (const flight of this.freeBullets) flight.node.destroy();
    this.freeBullets.length = 0;
    super.destroy();
  }
}
