/*
 * Checks with made-up times when Pace lets a picture through, and in which order and for how long
 * runFrame calls its handlers. Handlers stay in lists shared by the whole module, so what ends
 * them is collected in ends and called after each test.
 */
import { afterEach, expect, test, vi } from "vitest";
import { onLateUpdate, onUpdate, Pace, runFrame } from "./frames";
import { Node } from "./Node";
import { setPlatform } from "./platform";
import { testPlatform } from "./platform/none";

setPlatform(testPlatform());
const root = new Node("root");
const ends: (() => void)[] = [];
afterEach(() => ends.splice(0).forEach((end) => void end()));

test.each([60, 75, 90, 120, 144, 59.94, 240])("a display of %f Hz shows 60 or 30 pictures a second", (hertz) => {
  for (const rate of [60, 30] as const) {
    const pace = new Pace(rate);
    let shown = 0;
    for (let i = 0; i < hertz * 20; i++) {
      const wobble = Math.sin(i * 12.9) * 0.8; // displays and browsers don't keep time exactly
      if (pace.isDue(5000 + (i * 1000) / hertz + wobble)) shown++;
    }
    // Over 20 seconds this allows fewer than 4 pictures too many or too few.
    expect(Math.abs(shown / 20 - Math.min(rate, hertz)), `${shown / 20} for ${rate}`).toBeLessThan(0.2);
  }
});

test("after a gap the beat goes on without catching up", () => {
  const pace = new Pace(60);
  pace.isDue(1000);
  // 6000 comes long after the due 1016.7, so the next is due at 6016.7; it may come 2 ms early,
  // which 6002 is not near and 6017 has passed.
  expect([6000, 6001, 6002, 6017].map((t) => pace.isDue(t))).toEqual([true, false, false, true]);
});

test("one handler that fails, ends or dies leaves the others running", () => {
  const silent = vi.spyOn(console, "error").mockImplementation(() => {});
  const ran: string[] = [];
  const node = root.add(new Node());
  ends.push(
    onLateUpdate(() => ran.push("late")),
    onUpdate(() => {
      throw new Error("broken");
    }),
    onUpdate(() => ran.push("of node"), node),
  );
  const once = onUpdate(() => {
    ran.push("once");
    once();
    ends.push(onUpdate(() => ran.push("new")));
  });
  runFrame(root, 0.1);
  node.active = false;
  runFrame(root, 0.1);
  node.active = true;
  runFrame(root, 0.1);
  node.destroy();
  runFrame(root, 0.1);
  // The handler "new" is added during the first frame and begins with the second; "of node" pauses
  // while its node is inactive and ends when it is destroyed.
  expect(ran.join()).toBe("of node,once,late,new,late,of node,new,late,new,late");
  // Thrown in all four frames, logged in the first.
  expect(silent).toHaveBeenCalledTimes(1);
  silent.mockRestore();
});
