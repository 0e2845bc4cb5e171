/*
 * Tweens are driven by hand here: start() puts one in a list, and each updateTweens(dt) moves the
 * whole list on by dt seconds, so the expected values follow from the sum of the steps. The
 * easings are checked at their ends. The last test plays clips of a prefab instead and moves time
 * with pass.
 */
import { afterEach, expect, test, vi } from "vitest";
import { type Clips, playClip, valueAt } from "../clip";
import { Node } from "../Node";
import { box, holder } from "../prefab";
import { Sprite } from "../Sprite";
import { pass, root, show } from "../testTools";
import { stopTweens, tween, updateTweens } from "../tween";
import { type Easing, easing } from "./easing";

afterEach(() => root.deleteAllChildren());
const node = () => root.add(new Node("n"));

test("steps follow each other without losing time, whatever the frames are", () => {
  // The frames go from a quarter of the first step to one longer than the whole tween.
  for (const frame of [0.05, 0.1, 0.3, 2]) {
    const n = node();
    const log: string[] = [];
    tween(n)
      .to(0.2, { x: 100 })
      .call(() => log.push("there"))
      .delay(0.1)
      .by(0.2, { x: 10, angle: 90 })
      .set({ opacity: 7 })
      .to(0.4, { x: 0 })
      .start();
    // The last frame is cut so that the sum is 0.7 every time; 1e-9 keeps rounding from adding a
    // tiny extra frame.
    for (let t = 0; t < 0.7 - 1e-9; t += frame) updateTweens(Math.min(frame, 0.7 - t));
    // The steps before the last take 0.5 seconds and leave x at 110. The remaining 0.2 is half of
    // the last step, hence 55.
    expect([log, n.angle, n.opacity, Math.round(n.x * 1e6) / 1e6]).toEqual([["there"], 90, 7, 55]);
    n.destroy();
  }
});

test("parts run side by side and some times over", () => {
  const n = node();
  const log: string[] = [];
  tween(n)
    .together(
      (t) => t.to(0.3, { x: 30 }).call(() => log.push("slow")),
      (t) =>
        t.repeat(2, (u) =>
          u
            .to(0.05, { y: 5 })
            .to(0.05, { y: 0 })
            .call(() => log.push("round")),
        ),
    )
    .call(() => log.push("both"))
    .start();
  updateTweens(0.15);
  // At 0.15 the slow part is half done, and the other is 0.05 into its second round, where y is 5
  // again.
  expect([n.x, Math.round(n.y), log]).toEqual([15, 5, ["round"]]);
  updateTweens(0.2);
  // Within one frame the parts go in the order they were given, so "slow" at 0.3 is logged before
  // the "round" that was due at 0.2.
  expect(log).toEqual(["round", "slow", "round", "both"]);
});

test("a repeated part without duration neither hangs nor runs more than once a frame", () => {
  const f = vi.fn();
  tween(node())
    .repeat(Number.POSITIVE_INFINITY, (t) => t.call(f))
    .start();
  updateTweens(0.1);
  updateTweens(0.1);
  // A round that leaves as much time as the one before it ends the frame, so an update makes at
  // most two calls.
  expect(f.mock.calls.length).toBeLessThanOrEqual(4);
});

test("tweens stand still with an inactive node, go on with a hidden one, and end when stopped or with their node", () => {
  const parent = node();
  const n = parent.add(new Node());
  const end = vi.fn();
  const counter = { value: 0 };
  tween(n).to(1, { x: 100 }).call(end).start();
  // A plain object has no node, so this tween stands still and ends with n.
  tween(counter, n).to(1, { value: 10 }).start();
  updateTweens(0.25);
  parent.active = false;
  updateTweens(0.25);
  expect(n.x).toBe(25);
  parent.active = true;
  parent.visible = false;
  updateTweens(0.25);
  expect([n.x, counter.value]).toEqual([50, 5]);
  // Given the target, this ends just the counter's tween; the one on n goes on to 60.
  stopTweens(counter);
  updateTweens(0.1);
  expect([Math.round(n.x), counter.value]).toEqual([60, 5]);
  parent.destroy();
  updateTweens(2);
  expect([Math.round(n.x), end.mock.calls.length]).toEqual([60, 0]);
});

test("a call that stops the tween or ends its node is the last thing that it does", () => {
  // Both ways are noticed in the same place: a sequence asks whether it has ended before each
  // step, so neither the set nor the later call is reached.
  for (const end of [stopTweens, (n: Node) => n.destroy()]) {
    const n = node();
    const late = vi.fn();
    tween(n)
      .call(() => end(n))
      .set({ x: 9 })
      .call(late)
      .start();
    updateTweens(0.1);
    expect([n.x, late.mock.calls.length]).toEqual([0, 0]);
  }
});

test("a tween that fails ends and leaves the others running", () => {
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  const n = node();
  tween(n)
    .run(1, () => {
      throw new Error("on purpose");
    })
    .start();
  tween(n).to(1, { x: 10 }).start();
  updateTweens(0.5);
  updateTweens(0.5);
  // The error is logged once although there were two updates, since the tween is over after the
  // first.
  expect([n.x, logged.mock.calls.length]).toEqual([10, 1]);
  logged.mockRestore();
});

test("colours mix part by part, and every easing begins at 0 and ends at 1", () => {
  const s = new Sprite(node());
  s.tint = 0xff2828;
  tween(s).to(1, { tint: 0x001f28 }).start();
  updateTweens(0.5);
  // At half way ff and 00 give 127.5, rounded to 80 in hex; 28 and 1f give 35.5, rounded to 24; 28
  // stays. Mixing the whole numbers would carry from one part into the next.
  expect(s.tint.toString(16)).toBe("802428");
  for (const base of ["quad", "cubic", "quart", "sine", "expo", "circ", "back", "elastic", "bounce"])
    for (const way of ["In", "Out", "InOut"]) {
      const f = easing(`${base}${way}` as Easing);
      // Adding 0 turns -0 into 0, which toEqual tells apart.
      expect([f(0), f(1)].map((v) => Math.round(v * 1000) + 0)).toEqual([0, 1000]);
    }
});

test("a prefab's clip moves its named nodes around where the layout put them", () => {
  const clips: Clips = {
    in: {
      tracks: {
        "": {
          opacity: [
            [0, 0],
            [0.2, 255],
          ],
        },
        a: {
          x: [
            [0, -50],
            [0.1, -50],
            [0.3, 0, "quadOut"],
          ],
        },
      },
    },
    beat: {
      loop: true,
      tracks: {
        a: {
          scale: [
            [0, 1],
            [0.1, 2],
            [0.2, 1],
          ],
        },
      },
    },
  };
  const ui = show(
    box(
      { w: 400, h: 400 },
      { all: box({ w: 200, h: 200, clips, play: "in" }, { a: holder({ w: 20, h: 20, left: 0 }) }) },
    ),
  );
  const { a, all } = ui;
  pass(0.1);
  // The layout puts the middle of a at -100 + 10 = -90, and the track's -50 is added to that.
  expect(a.node.x).toBe(-140);
  expect(all.node.opacity).toBeCloseTo(127.5);
  const end = vi.fn();
  pass(0.3);
  expect([a.node.x, all.node.opacity]).toEqual([-90, 255]);
  playClip(all.node, "beat", end);
  pass(0.1);
  expect(a.node.scale).toBeCloseTo(2);
  pass(0.2);
  // The clip lasts 0.2, so one full loop later the scale is the same, and a loop does not call
  // end.
  expect(a.node.scale).toBeCloseTo(2);
  expect(end).not.toHaveBeenCalled();
  // Before the first key and after the last the nearest value holds.
  expect([
    valueAt(
      [
        [0.1, 3],
        [0.2, 5],
      ],
      0,
    ),
    valueAt(
      [
        [0, 3],
        [0.2, 5],
      ],
      9,
    ),
  ]).toEqual([3, 5]);
});
