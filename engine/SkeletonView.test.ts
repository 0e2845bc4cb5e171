/*
 * Drives a `SkeletonView` with a made-up figure and frames run by hand in steps of 0.1 s. The view
 * asks the figure to play, the figure reports each end through its listener, and the tests compare
 * the figure's log with the callbacks that were called.
 */
import { expect, test } from "vitest";
import { runFrame } from "./frames";
import { Node } from "./Node";
import { setPlatform } from "./platform";
import { testPlatform } from "./platform/none";
import { type SkeletonFigure, SkeletonView } from "./SkeletonView";

setPlatform(testPlatform());
const root = new Node("root");
const pass = (seconds: number) => {
  for (let t = 0; t < seconds; t += 0.1) runFrame(root, 0.1);
};

/** Every animation takes half a second. */
function figure(...animations: string[]): SkeletonFigure & { log: string[] } {
  let t = 0;
  let loops = false;
  const made = {
    animations,
    skins: [],
    listener: undefined as SkeletonFigure["listener"],
    log: [] as string[],
    play(name: string, loop: boolean) {
      t = 0;
      loops = loop;
      made.log.push(name);
      // False tells that the figure lacks the animation; the name is logged all the same.
      return animations.includes(name);
    },
    setColors() {},
    setSkin: (name: string) => void made.log.push(`skin ${name}`),
    update(dt: number) {
      const before = t;
      t += dt;
      // True only in the step that crosses the mark, so an end is told once a round. 0.45 lies
      // between the fourth and fifth step, out of reach of rounding errors in the sum.
      if (before < 0.45 && t >= 0.45) made.listener?.end();
      if (loops && t >= 0.45) t = 0;
    },
  };
  return made;
}

test("animations follow each other; a loop makes way after its round", () => {
  const view = new SkeletonView(root.add(new Node()));
  const shown = figure("idle", "run", "hit");
  const ended: string[] = [];
  view.play("idle", true, () => ended.push("idle"));
  view.skin = "red";
  view.attach(shown); // loaded late: it begins with what was asked meanwhile
  pass(1.2);
  expect(ended.length).toBeGreaterThan(1);
  // The loop is about 0.2 s into its third round: it ends some 0.3 s later, "hit" takes 0.5 s
  // more, and "run" has begun before 1.1 s are over.
  view.queue("hit", false, () => ended.push("hit"));
  view.queue("run", true);
  pass(1.1);
  expect(view.playing).toBe("run");
  expect(shown.log).toEqual(["skin red", "idle", "hit", "run"]);
  expect(ended.at(-1)).toBe("hit");
  // At normal speed "hit" would end after half a second; here it must still play after two.
  view.speed = 0;
  view.play("hit");
  pass(2);
  expect(view.playing).toBe("hit");
});

test("whoever waits for an end goes on, though the skeleton is missing or lacks the animation", () => {
  const view = new SkeletonView(root.add(new Node()));
  const ended: string[] = [];
  view.play("open", false, () => ended.push("no figure"));
  // Without a figure nobody reports an end, yet the callback must have come by now.
  pass(1.2);
  view.attach(figure("idle"));
  view.play("close", false, () => ended.push("no animation"));
  pass(1.2);
  expect(ended).toEqual(["no figure", "no animation"]);
  expect(view.playing).toBe("");
});
