import { tab } from "#content/tab";
import { EffectSFAnimation } from "#engine/animation";
import type { Node } from "#engine/Node";
import { GlobalPool } from "#engine/ObjectPool";

/** These come again and again; their pictures stay. */
const kept = new Set(["chuxian", "rush", "drone", "bbs", "bossBunker"]);
/** A tint as the material "hsb" reads it; only the hue differs. */
const hued = (hue: number) => ((hue & 0xff) << 16) | 0x4080;

/** An effect of the battle, from a pool: plays once or loops, at the battle's pace. */
export class BattleEffectSFAnimation extends EffectSFAnimation {
  static override readonly poolKey: string = "BattleEffectSFAnimation";
  /** Drawn frames to a picture; set by the battle's speed. */
  static override frameInterval = 4;
  static readonly animations = new Set<BattleEffectSFAnimation>();

  static override Create(name: string, loop = false, removeAtEnd = true, onEnd?: () => void): BattleEffectSFAnimation {
    const effect = GlobalPool.SpawnAs(BattleEffectSFAnimation.poolKey, BattleEffectSFAnimation);
    effect.usePool = true;
    effect.Init(name, loop, removeAtEnd, onEnd, kept.has(name));
    BattleEffectSFAnimation.animations.add(effect);
    const speed = tab.effectSpeed?.[name];
    if (speed) effect.SetPlaySpeed(speed.sp);
    return effect;
  }

  /** A tint of hue, saturation and brightness; none gives the effect its own colours back. */
  setColor(tint: number | undefined): void {
    this.sp.material = tint === undefined ? "" : "hsb";
    this.sp.tint = tint ?? 0xffffff;
  }
  /** The other side's effects have another hue. */
  setEnemyMaterial(hue: number): void {
    this.setColor(hued(hue));
  }

  override ReleaseRef(): void {
    BattleEffectSFAnimation.animations.delete(this);
    this.sp.material = "";
    super.ReleaseRef();
  }
}

/** Plays an effect once at a place of a layer. */
export const playEffect = (layer: Node, name: string, x: number, y: number, scale: number, onEnd?: () => void) =>
  place(layer, BattleEffectSFAnimation.Create(name, false, true, onEnd), x, y, scale);
/** One that goes on until it is destroyed. */
export const keepEffect = (layer: Node, name: string, x: number, y: number, scale: number) =>
  place(layer, BattleEffectSFAnimation.Create(name, true, false), x, y, scale);

function place(layer: Node, effect: BattleEffectSFAnimation, x: number, y: number, scale: number) {
  effect.setPositionXY(x, y);
  effect.setScaleXY(scale, scale);
  layer.add(effect);
  return effect;
}
