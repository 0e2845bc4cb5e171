import { BulletAnimation, type SFAnimation } from "#engine/animation";
import type { BattleDrawing } from "../flow/renderer";
import { BattleRender_Boost } from "./BattleRender_Boost";
import { BattleEffectSFAnimation } from "./nodes/BattleEffectSFAnimation";
import { BattleLooperSFAnimation } from "./nodes/BattleLooperSFAnimation";
import { BattleSFAnimation } from "./nodes/BattleSFAnimation";

/** Those that the battle's speed moves, and those that stand still with it. */
const paced = [BattleSFAnimation, BattleEffectSFAnimation, BattleLooperSFAnimation];
const animations = (): SFAnimation[] => [...paced, BulletAnimation].flatMap((kind) => [...kind.animations]);
/** Who stood still before the battle did. */
const held = new Set<SFAnimation>();

/**
 * The picture of a battle. Its class grows in layers, and each runs after the one below: Main has the street, the
 * bunkers and the fighters, Operation what comes out of the guns, Bullet what flies, Gizmos numbers and coins, Skill what
 * skills and buffs show, Boost dashes and races. The folders hold what the layers are made of.
 */
export const BattleRender: BattleDrawing = {
  create: () => new BattleRender_Boost(),

  setFrameInterval(frames) {
    for (const kind of paced) kind.frameInterval = frames;
    // What flies turns twice as fast.
    BulletAnimation.frameInterval = frames / 2;
  },

  pauseAnimations(on) {
    for (const animation of animations()) {
      if (on && animation.pause) held.add(animation);
      animation.pause = on || held.has(animation);
    }
    if (!on) held.clear();
  },
};
