/*
 * Checks where hint panels stand and how they close. The first test calls `hintPlace` with bare
 * nodes of known size; the second opens two real hints over a screen and taps beside them.
 */
import { expect, test } from "vitest";
import { Node } from "#engine/Node";
import { screen } from "#engine/screen";
import { HintSide } from "#main/show";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, wait } from "#testing";
import { hintPlace } from "./GlobalHintView";

const sized = (w: number, h: number, x = 0, y = 0): Node => {
  const node = new Node();
  node.setSize(w, h);
  node.setPositionXY(x, y);
  return node;
};

// Half of both widths is (200 + 100) / 2 = 150, half of both heights (100 + 80) / 2 = 90. The
// upper edge allows 1560 / 2 - 48 - 50 = 682, so a panel that would stand at 850 is held there.
test.each([
  ["left", 1, [0, 0], [-150, 0]],
  ["right", 2, [0, 0], [150, 0]],
  ["above", 3, [0, 0], [0, 90]],
  ["below", 4, [0, 0], [0, -90]],
  ["in the middle of the screen", 5, [200, 300], [0, 0]],
  ["upper left", 6, [0, 0], [-150, 90]],
  ["lower right", 9, [0, 0], [150, -90]],
  ["above, kept inside the right edge", 3, [340, 0], [242, 90]],
  ["right, kept inside", 2, [300, 0], [242, 0]],
  ["above, kept inside the upper edge", 3, [0, 760], [0, 682]],
  ["below, kept inside the lower left corner", 4, [-340, -760], [-242, -682]],
] as const)("a hint stands %s", (_, side, [x, y], [atX, atY]) => {
  const panel = sized(200, 100);
  const target = sized(100, 80, x, y);
  screen.h = 1560;
  expect(hintPlace(panel, target, side, { x: 0, y: 0 })).toEqual({ x: atX, y: atY });
  // A target that is gone counts as none: the panel goes to the middle.
  target.destroy();
  expect(hintPlace(panel, target, side, { x: 0, y: 0 })).toEqual({ x: 0, y: 0 });
});

test("hints lie over each other; a tap beside them closes the top one and reaches what lies below", async () => {
  const { ui } = await openScreen("ShowcaseView");
  const views = ViewManager.Instance();
  const opened = () => views.layers.GlobalHintLayer.kids[0]!.getChildByPath("/panels")!.kids.length;
  for (let i = 0; i < 2; i++)
    views.ShowHintView("globalPrefab", "Wd5_7_Out", ui.rename.node, HintSide.Above, { desc: "open soon" });
  wait(100);
  expect(opened()).toBe(2);
  let taps = 0;
  // This button lies below the hints. Both taps must reach it, though each one also closes a hint.
  ui.waving.onTap(() => taps++);
  tap(ui.waving);
  expect(opened()).toBe(1);
  tap(ui.waving);
  expect([opened(), taps]).toEqual([0, 2]);
  views.CloseHintView();
  views.CloseView();
});
