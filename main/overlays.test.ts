/*
 * Drives what lies over the screens through the view manager: locks, tap sounds, the loading sign,
 * tips, the tutorial's mask, the task toast and the profiler. Touches are simulated at points of
 * the canvas and time is moved on by hand, so results can be read right after each step. Every
 * test starts from a fresh Home view with two nodes that note their taps; the manager, its layers
 * and the hooks are shared by all of them.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { fillTab } from "#content/tab";
import { addBundle } from "#engine/assets";
import { touchEnd, touchMove, touchStart } from "#engine/input";
import { Node } from "#engine/Node";
import { testPlatform } from "#engine/platform/none";
import { screen } from "#engine/screen";
import type { Label } from "#engine/text";
import { PrefabResManager } from "./PrefabResManager";
import { ScheduleManager } from "./ScheduleManager";
import { define, Layer, pass, View, views } from "./testTools";
import { viewHooks } from "./viewHooks";

define("Home", View);
let tapped: string[] = [];
let button: Node;

/**
 * Hangs a node of 100 by 60 into the current view; a tap on it adds its name to the list.
 */
function thing(name: string, x: number, y: number): Node {
  const node = views.getCurView()!.node.add(new Node(name));
  node.setSize(100, 60);
  node.setPositionXY(x, y);
  node.tap = () => tapped.push(name);
  return node;
}
/**
 * Presses and lifts one finger at the same point and gives the names of the nodes that heard it.
 */
function touch(x: number, y: number): string[] {
  tapped = [];
  touchStart(views.canvas, 1, x, y, 0);
  touchEnd(1, x, y);
  return tapped;
}
/**
 * Whether input gets through, tried on "other"; it needs that node in the current view.
 */
const free = () => touch(200, 0).length > 0;

beforeEach(() => {
  // Takes away the views and locks that the test before may have left.
  views.returnLogin();
  views.ShowView("test", "Home");
  button = thing("button", 0, 300);
  thing("other", 200, 0);
});

test("touches are locked until every key is given back as often as it was taken", () => {
  views.lock("a");
  views.lock("a");
  views.lock("b");
  views.unlock("nobody's");
  views.unlock("a");
  views.unlock("b");
  // One of the two "a" is still out; "b" is gone, and the key that nobody held did no harm.
  expect([free(), views.lockedBy]).toEqual([false, ["a"]]);
  views.unlock("a");
  expect(free()).toBe(true);
  views.getCurView()!.lock("view's");
  expect(free()).toBe(false);
  // Leaving lifts the lock although the view never gave it back.
  views.returnLogin();
  expect(views.lockedBy).toEqual([]);
});

test("a tap is heard, a drag or a quiet node is not; a row of the table may give another sound", async () => {
  const { played } = testPlatform();
  const file = { type: "sound", file: "bell" } as const;
  const bundle = { pages: [], pictures: {}, atlases: {} };
  addBundle("", {
    ...bundle,
    files: { "sound/tap": { ...file, file: "tap" }, "sound/chest": file },
  });
  // The row bears the node's name, so only "other" changes its sound.
  fillTab({ sound: { rows: { other: { sound: "sound/chest" } } } });
  // The list is shared, so sounds of earlier taps are dropped first.
  played.length = 0;
  touch(0, 300);
  touchStart(views.canvas, 1, 0, 300, 0);
  // 200 units away from where it began, this is no tap any more.
  touchMove(1, 0, 500);
  touchEnd(1, 0, 500);
  button.ignoreSound = true;
  touch(0, 300);
  touch(200, 0);
  await vi.waitFor(() => expect(played).toEqual(["tap", "bell"]));
});

test("a weak lock ends by itself; asking again begins anew; leaving the game lifts all", () => {
  views.weakLock("wait", 1);
  pass(700);
  views.weakLock("wait", 1);
  pass(700);
  // 1400 ms after the first call but only 700 after the second, so the lock still holds; 400 more
  // bring it to 1100, past its second.
  expect(free()).toBe(false);
  pass(400);
  expect(free()).toBe(true);
  views.weakLock("wait");
  ScheduleManager.Instance().Clear(); // what would have ended it is gone
  views.returnLogin();
  views.ShowView("test", "Home");
  thing("other", 200, 0);
  expect(free()).toBe(true);
});

test("what loads long shows a sign, until the last of it is there", () => {
  const sign = new Node("sign");
  viewHooks.createLoading = () => sign;
  const [first, second] = [views.beginLoading("screen"), views.beginLoading("screen")];
  // Just short of the 3000 ms that loading may take without a sign.
  pass(2900);
  expect(sign.parent).toBeUndefined();
  pass(200);
  // The second load is still slow and holds the same key, which was counted twice: the sign stays
  // and touches remain blocked.
  first();
  expect([sign.visible, free()]).toEqual([true, false]);
  second();
  expect([sign.visible, free()]).toEqual([false, true]);
});

test("tips rise, stay and fade; their rows are used again; nothing shows for no text", () => {
  const shown: [string, boolean][] = [];
  const rows: Node[] = [];
  viewHooks.createTips = () => {
    const node = new Node("tip");
    rows.push(node);
    return { node, show: (text, rich) => shown.push([text, rich]) };
  };
  // Neither an empty text nor a value that is no string may make a row.
  for (const text of ["", undefined, 5]) views.ShowTips(text as string);
  expect(rows).toEqual([]);
  views.ShowTips("sold out");
  pass(150);
  // Halfway in, the tip is partly visible and still below its place.
  expect(rows[0]!.opacity).toBeGreaterThan(100);
  expect(rows[0]!.y).toBeLessThan(0);
  views.ShowTips("<color=red>really</color>", 2);
  pass(200);
  expect([rows[0]!.y, rows[0]!.opacity]).toEqual([0, 255]);
  // The first tip is now 1450 ms old and gone; the second, asked to stay for 2 seconds, is 1300 ms
  // old and still full.
  pass(1100);
  expect([rows[0]!.visible, rows[1]!.opacity]).toEqual([false, 255]);
  views.ShowTips("a < b");
  views.ShowTips("&lt;size=99&gt;Al waves");
  // "a < b" takes the free first row; the second is still in use, so the last tip needs a third.
  expect(rows.length).toBe(3);
  // A tag or an escaped sign makes a text rich, a bare "<" does not.
  expect(shown).toEqual([
    ["sold out", false],
    ["<color=red>really</color>", true],
    ["a < b", false],
    ["&lt;size=99&gt;Al waves", true],
  ]);
});

test("the tutorial lets touches through only on its node, follows it, and never holds the player for good", () => {
  const point = (rect: object = {}) => views.setGuideRect({ viewName: "Home", curNode: button, ...rect });
  point();
  // The settling lock swallows even a tap on the right node.
  expect(touch(0, 300)).toEqual([]); // not before the mask stands
  // Its lock replaces that of the first call, so none is left over once the 100 ms are past.
  point(); // takes the place of the first
  pass(150);
  expect([views.lockedBy, views.getGuideLayerVisible(), touch(200, 0)]).toEqual([[], true, []]);
  button.setPositionXY(0, -300);
  pass(250);
  // The old place is dead and the new one works, since the touch is checked against where the node
  // is now.
  expect([touch(0, 300), touch(0, -300)]).toEqual([[], ["button"]]);
  // Without a running tutorial the tap on the node has ended the mask.
  expect([views.getGuideLayerVisible(), free()]).toEqual([false, true]);

  views.guide.running = true;
  point();
  pass(150);
  expect([touch(0, -300), views.getGuideLayerVisible()]).toEqual([["button"], true]);
  // An open mask only points: "other" hears its tap too, and the mask stays.
  point({ open: true });
  pass(150);
  expect([touch(200, 0), touch(0, -300), views.getGuideLayerVisible()]).toEqual([["other"], ["button"], true]);
  button.destroy();
  // Longer than the 200 ms between two looks at the node, the next of which finds it destroyed and
  // hides the mask.
  pass(250);
  expect([views.getGuideLayerVisible(), free()]).toEqual([false, true]);
  views.guide.running = false;

  // Another view is on top than the one asked for, so no mask appears, yet the settling lock is
  // given back.
  point({ viewName: "Elsewhere" });
  pass(150);
  expect([views.getGuideLayerVisible(), free()]).toEqual([false, true]);
  point({ curNode: undefined, path: "other" });
  pass(150);
  expect(touch(200, 0)).toEqual(["other"]);
});

test("the task toast is made once, however often it is asked for", () => {
  const calls: string[] = [];
  define(
    "TaskTipLayer",
    class extends Layer {
      initData = () => calls.push("initData");
      start = () => calls.push("start");
    },
  );
  PrefabResManager.set("ui/common/TaskTipLayer", { t: "box" });
  views.showTaskTips();
  views.showTaskTips();
  // The second call starts the same toast again without setting up its data anew.
  expect(calls).toEqual(["initData", "start", "start"]);
  expect(views.layers.TaskTipLayer.kids.length).toBe(1);
});

test("the profiler shows seven lines in the corner while it is wanted", () => {
  const { ProfilerLayer } = views.layers;
  views.setProfilerLayerVisible(true);
  pass(600);
  const lines = ProfilerLayer.kids[0]!;
  expect((lines.comp as Label).text.split("\n")).toHaveLength(7);
  expect((lines.comp as Label).text).toContain("60 / 60");
  // The origin is in the middle of the screen, so its left edge lies at minus half the width.
  expect(lines.toWorld().x).toBeGreaterThan(-screen.w / 2);
  views.setProfilerLayerVisible(false);
  expect(ProfilerLayer.visible).toBe(false);
});
