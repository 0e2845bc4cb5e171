/*
 * Each update draws skills over what the parent class draws: it hands shows whose tick has come to
 * showSkill, keeps buffs, totems, circles and the gully in step, and ends by letting out the
 * sounds collected so far. An effect put off with showLater waits in a list until an update
 * reaches its tick. Being hidden stops the drawing, not the bookkeeping: what is due leaves its
 * queue either way, so no backlog bursts out when the battle is seen again.
 */
import { tab } from "#content/tab";
import { BattleConst } from "../sim/BattleConst";
import { BattleMode } from "../sim/enums";
import type { BattleSkillShow } from "../sim/skill/types";
import { BattleRender_Gizmos } from "./BattleRender_Gizmos";
import { playEffect } from "./nodes/BattleEffectSFAnimation";
import { SpeedLines } from "./scene/SpeedLines";
import { Buffs } from "./skills/Buffs";
import { Circles } from "./skills/Circles";
import { Gully } from "./skills/Gully";
import { showSkill } from "./skills/shows";
import { Totems } from "./skills/Totems";

/** An effect that waits for its time. */
interface Delayed {
  /**
   * Battle tick at which it is due, not the delay itself.
   */
  tick: number;
  name: string;
  show: BattleSkillShow;
  scale: number;
  x: number;
  y: number;
}

/** Adds skills, buffs and what skills leave on the field; and plays the sounds of the whole picture. */
export class BattleRender_Skill extends BattleRender_Gizmos {
  private readonly buffs = new Buffs(this);
  private readonly totems = new Totems(this);
  private readonly circles = new Circles(this);
  private readonly gully = new Gully(this);
  private readonly speedLines = new SpeedLines(this.scene);
  /**
   * In order of asking, not of time, because delays differ; so the whole list is looked through.
   */
  private skillDelayEffs: Delayed[] = [];

  override Update(renderTick: number, ticksPerBatch: number, lerp: number): void {
    super.Update(renderTick, ticksPerBatch, lerp);
    this.buffs.Update();
    this.totems.Update();
    this.circles.Update();
    // Before showDelayed, so that an effect which a show puts off to a tick already reached still
    // appears in this update.
    this.takeSkills(renderTick);
    this.showDelayed(renderTick);
    this.updateSpeedLines();
    this.gully.Update(lerp);
    this.takePlayerSkills(renderTick);
    // Last, because Sounds only collects names until this call: what is asked for afterwards is
    // heard an update later.
    this.sounds.UpdateSound(this.visible);
  }

  override UpdatePosition(renderTick: number, ticksPerBatch: number, lerp: number, lerpStep?: number): void {
    super.UpdatePosition(renderTick, ticksPerBatch, lerp, lerpStep);
    this.gully.place(lerp);
  }

  /** What was due while nobody looked is never shown. */
  private takeSkills(renderTick: number): void {
    const { addSkills } = this.logic;
    for (const [tick, shows] of addSkills) {
      if (tick > renderTick) continue;
      // A Map may lose the current key while it is walked; the other entries are still visited.
      addSkills.delete(tick);
      if (this.visible) for (const show of shows) showSkill(this, show);
    }
  }

  private takePlayerSkills(renderTick: number): void {
    const { addPlayerSkills, countPlayerDamageList } = this.logic;
    for (const { skillInfo } of addPlayerSkills) this.playSound(`playerSkill_${skillInfo.id}`);
    this.banners.Update(renderTick, addPlayerSkills, countPlayerDamageList);
    // Emptied only after the banners have read it, and in place, since the array belongs to the
    // logic. Otherwise the same skill would sound again at the next update.
    addPlayerSkills.length = 0;
  }

  showLater(delay: number, name: string, show: BattleSkillShow, scale: number, x: number, y: number): void {
    // With the tick at 40 and a delay of 5 the effect is due at 45.
    this.skillDelayEffs.push({ tick: this.tick + delay, name, show, scale, x, y });
  }
  private showDelayed(renderTick: number): void {
    if (!this.skillDelayEffs.length) return;
    const due = this.skillDelayEffs.filter(({ tick }) => tick <= renderTick);
    if (!due.length) return;
    // The exact opposite of the filter above, so each effect is either due or kept, never both.
    this.skillDelayEffs = this.skillDelayEffs.filter(({ tick }) => tick > renderTick);
    if (this.visible) for (const { name, show, scale, x, y } of due) this.CreateSkillRender(name, show, scale, x, y);
  }

  /** An effect that plays once. Those of the other side are turned over, but not what points somewhere. */
  CreateSkillRender(
    name: string,
    { camp, sAngle, D }: BattleSkillShow,
    scale: number,
    x: number,
    y: number,
    angle?: number,
  ): void {
    const effect = playEffect(this.scene.eff_up_node, name, x, y, scale);
    // Both angles are needed to count as pointing. With only the caller's angle the effect is
    // still rotated, but turned over too.
    const points = angle !== undefined && sAngle !== undefined;
    if (!points) effect.scaleY *= this.getEffectFlipY(camp, name);
    effect.angle = angle ?? 0;
    // On a player's skill this field means something else.
    if (camp === BattleConst.Camp_Enemy && "cond" in D && "bs" in D && D.bs) effect.setEnemyMaterial(D.bs as number);
  }
  /**
   * A factor for scaleY, so the size stays. A name without a row in effectOverturn is turned over
   * like the rest.
   */
  getEffectFlipY(camp: number, name: string): 1 | -1 {
    return camp === BattleConst.Camp_Self || tab.effectOverturn[name]?.ot ? 1 : -1;
  }
  /** Whether the other side's shield stops something there; shows it if so. */
  shieldStops(camp: number, x: number, y: number): boolean {
    if (!this.shields.stops(this.logic, camp, x, y)) return false;
    this.flash("shieldwave", x, y);
    return true;
  }

  private updateSpeedLines(): void {
    const { mode } = this;
    if (mode !== BattleMode.Mainline && !BattleConst.EnemyCannon.has(mode)) return;
    // While the battle hurries but is hidden, the lines stay as they are until an update that is
    // visible.
    if (!this.hurries) this.speedLines.hide();
    else if (this.visible) this.speedLines.show(this.GetBunker());
  }
  /** The ground runs faster than usual. */
  protected get hurries(): boolean {
    // The end time is not compared with the tick: the lines go once the logic unsets it.
    return this.logic.sceneSpeedEndTime !== undefined;
  }

  override Clear(): void {
    this.buffs.Clear();
    this.totems.Clear();
    this.circles.Clear();
    this.gully.Clear();
    this.speedLines.Clear();
    // Left in place, these would come up in the next battle as soon as its tick reached theirs.
    this.skillDelayEffs = [];
    super.Clear();
  }
}
