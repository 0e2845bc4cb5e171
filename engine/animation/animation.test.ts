/*
 * Drives the animations through whole drawn frames and checks which picture shows, what follows
 * the last one, and what the pool gives back. Counts come from a small table instead of game data,
 * and each test steps time itself, so the expected pictures follow from the interval: at 60 frames
 * a second a picture stays 4 drawn frames, for bullets 2.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import {
  BulletAnimation,
  EffectSFAnimation,
  LooperSFAnimation,
  Motion,
  RoleSFAnimation,
  setFrameCounts,
} from "../animation";
import { pace } from "../frames";
import { alive, Node } from "../Node";
import { pass, root, STEP } from "../testTools";

beforeAll(() =>
  setFrameCounts({
    // fc is indexed by motion number, so entry 0 is unused; courier has 2 pictures for Idle, 3 for
    // Attack, none for Skill and 2 for Die.
    role: (art) => ({ courier: { fc: [0, 2, 3, 3, 0, 2, 1, 1], h: 90, sh: 60 }, missing: { fc: [0, 1] } })[art],
    effect: (name) => ({ boom: 3, roller: 6, missing: 1 })[name],
    bullet: (name) => ({ nail: 2, missing: 1 })[name],
  }),
);
// void matters: vitest would take a function returned from beforeEach, which a spy is, as a
// cleanup to call.
beforeEach(() => void vi.spyOn(console, "warn").mockImplementation(() => {}));
afterEach(() => {
  root.deleteAllChildren();
  vi.restoreAllMocks();
});
const frames = (n: number) => pass(n * STEP);

test("a role shows its motion picture by picture, then goes on as the motion says", () => {
  const r = RoleSFAnimation.Create("courier", 101);
  root.add(r);
  const pics: string[] = [];
  const watch = (n: number) => {
    pics.length = 0;
    for (let i = 0; i < n; i++) {
      frames(1);
      const pic = r.sp.pic.slice("tex/role/courier/".length);
      if (pic !== pics.at(-1)) pics.push(pic);
    }
    return pics;
  };
  expect([r.sp.pic, r.role.name, r.H, r.sizeH]).toEqual(["tex/role/courier/1_1_1", "101", 90, 60]);
  r.SetMotionAndDirction(Motion.Attack, 5);
  // Attack's pictures change after frames 4 and 8; at 12 the motion ends and the role stands,
  // still in direction 5.
  expect(watch(15)).toEqual(["3_5_1", "3_5_2", "3_5_3", "1_5_1"]);
  // With a count of 0, SetMotion calls ended at once, which leads back to Idle without a frame
  // passing.
  r.SetMotion(Motion.Skill); // nothing drawn for it
  expect(r.curMotion).toBe(Motion.Idle);
  r.SetMotion(Motion.Die);
  expect(watch(9)).toEqual(["5_5_1", "5_5_2"]);
  // Dying ended at frame 8 of those 9 and paused the role, but its tween runs on: 0.65 seconds
  // fall between this pass and the next.
  pass(0.5);
  expect(r.visible).toBe(true);
  pass(0.3);
  expect([r.visible, r.sp.pic.endsWith("5_5_2")]).toEqual([false, true]);
});

test("directions to the left mirror those to the right", () => {
  const r = RoleSFAnimation.Create("courier", 1);
  const shown = [1, 2, 3, 4, 5, 6, 7, 8].map((d) => {
    r.SetDirection(d);
    return `${r.sp.pic.split("_")[1]}${r.sp.flipX ? " mirrored" : ""}`;
  });
  // Only 1 and 5 to 8 are drawn, so 2, 3 and 4 borrow 8, 7 and 6 with flipX set.
  expect(shown).toEqual(["1", "8 mirrored", "7 mirrored", "6 mirrored", "5", "6", "7", "8"]);
});

test("what comes from a pool returns to it, however it goes, and stands as new the next time", () => {
  const before = alive.nodes;
  const holder = root.add(new Node());
  const r = RoleSFAnimation.Create("courier", 1);
  holder.add(r);
  r.SetMotionAndDirction(Motion.Move, 3);
  r.root.scale = 3;
  r.role.x = 9;
  r.opacity = 5;
  holder.destroy();
  // A resting role is taken off the count of living nodes though it was never really destroyed.
  expect([alive.nodes, r.isDestroying(), r.parent]).toEqual([before, false, undefined]);
  const again = RoleSFAnimation.Create("nobody", 2);
  expect(again).toBe(r);
  expect([again.root.scale, again.role.x, again.opacity, again.sp.pic, again.sp.flipX]).toEqual([
    1,
    0,
    255,
    "tex/role/missing/1_1_1",
    false,
  ]);
  // Three nodes: the role itself, its "r" node and the one that holds the sprite. The holder is
  // gone.
  expect(alive.nodes).toBe(before + 3);
  again.destroy();
  expect(alive.nodes).toBe(before);
});

test("an effect plays once, tells, and goes; or stays, or loops", () => {
  const end = vi.fn();
  const once = EffectSFAnimation.Create("boom", false, true, end);
  const stays = EffectSFAnimation.Create("boom", false, false);
  const loops = EffectSFAnimation.Create("boom", true);
  for (const e of [once, stays, loops]) root.add(e);
  frames(9);
  expect(once.sp.pic).toBe("tex/sf/boom/3");
  // Thirteen frames in all; the third picture's time ran out at 12.
  frames(4);
  expect([end.mock.calls.length, once.parent, stays.pause, stays.frame, loops.frame]).toEqual([
    1,
    undefined,
    true,
    3,
    1,
  ]);
  loops.SetPlaySpeed(0);
  // Clamped to the last picture, 3, where speed 0 then holds it.
  loops.SetFrame(9);
  frames(20);
  expect(loops.frame).toBe(3);
  loops.SetPlaySpeed(2);
  // The new speed makes the first frame step at once, from 3 round to 1; the interval is now 4 / 2
  // = 2, so the third frame shows picture 2.
  frames(3);
  expect(loops.frame).toBe(2);
});

test("an end that starts the next effect doesn't lose it", () => {
  let next: EffectSFAnimation | undefined;
  const first = EffectSFAnimation.Create("boom", false, true, () => {
    first.destroy();
    next = EffectSFAnimation.Create("boom", true);
    root.add(next);
  });
  root.add(first);
  frames(14);
  // The same object came back from the pool inside its own callback. Its use count had moved on,
  // so the old end leaves the new effect alone.
  expect([next === first, next!.parent]).toEqual([true, root]);
});

test("a looper repeats its window, which may move", () => {
  const l = new LooperSFAnimation("roller", 2, 3);
  root.add(l);
  const seen = () =>
    Array.from({ length: 5 }, () => {
      frames(4);
      return l.frame;
    });
  expect(seen()).toEqual([2, 3, 2, 3, 2]);
  l.SetLoopBeginFrame(4);
  l.SetLoopEndFrame(99);
  // It goes on from 2 to the new end, 6, and only then jumps to the new beginning, 4.
  expect(seen()).toEqual([3, 4, 5, 6, 4]);
});

test("animations run as fast at 30 frames a second as at 60; bullets at their own interval", () => {
  const r = RoleSFAnimation.Create("courier", 1);
  const b = BulletAnimation.Create("nail");
  const steps = (n: number) => {
    r.SetFrame(1);
    r.SetPlaySpeed(1);
    let changes = 0;
    for (let i = 0, last = r.frame; i < n; i++, last = r.frame) {
      frames(1);
      if (r.frame !== last) changes++;
    }
    return changes;
  };
  // SetPlaySpeed makes the first change come at frame 1, then each fourth: 1, 5, up to 37. At a
  // rate of 30 it is each second one: 1, 3, up to 19.
  expect(steps(40)).toBe(10);
  pace.rate = 30;
  expect(steps(20)).toBe(10);
  pace.rate = 60;
  expect([b.sp.pic.startsWith("tex/bullet/bullet/nail_"), b.frameInterval, BulletAnimation.animations.size]).toEqual([
    true,
    2,
    1,
  ]);
  b.SetClip(true);
  b.destroy();
  expect([b.sp.fill, BulletAnimation.animations.size]).toEqual([undefined, 0]);
});
