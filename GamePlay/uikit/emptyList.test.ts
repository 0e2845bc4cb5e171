/*
 * Checks what stands in a box while its list is empty: how it changes the box's height, and
 * whether its words and button fit and work. Both tests go through `inBox`, which builds a new box
 * under the shared `root`, then call `show` and run `layout` before they read a size or place.
 * `root` is emptied after each test, so no box meets the next one.
 */
import { afterEach, expect, test, vi } from "vitest";
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import { layout } from "#engine/layout";
import { Node } from "#engine/Node";
import { box } from "#engine/prefab";
import { screen } from "#engine/screen";
import "#testing";
import { emptyList } from "./pieces";
import type { EmptyList } from "./pieces/EmptyList";

const root = new Node("screen");
afterEach(() => root.deleteAllChildren());

/** In a box of this height, or one that fills the screen. */
function inBox(h: number | "fill") {
  root.setSize(screen.w, screen.h);
  const ui: Record<string, Component> = {};
  const holder = root.add(build(box({ w: 640, h }, { none: emptyList("ring") }).d, ui));
  return { none: ui.none as EmptyList, holder };
}

test("a dialog's box is low while its list is empty, and as high as before once it has something", () => {
  const { none, holder } = inBox(800);
  // The order counts: the box is first lowered to 320, so the second reading proves that hiding
  // the piece brings the 800 back.
  const heights = [true, false].map((empty) => {
    if (empty) none.show("还没打过", "战斗", () => {});
    else none.visible = false;
    layout();
    return holder.h;
  });
  expect(heights).toEqual([320, 800]);
});

test.each<[number | "fill"]>([[300], [420], ["fill"]])(
  "words and the way on stand inside a window of height %s",
  (h) => {
    const { none } = inBox(h);
    const go = vi.fn();
    none.show("还没打过，铃铛都无聊了。".repeat(2), "战斗", go);
    layout();
    const { talk, who, go: button } = none.ui;
    // Distance from the middle plus half the text's height gives its farther edge, which may not
    // pass half the piece's height.
    expect(Math.abs(talk.node.laidY) + talk.node.h / 2).toBeLessThanOrEqual(none.node.h / 2);
    expect(talk.node.laidX - talk.node.w / 2).toBeGreaterThan(who.node.laidX);
    button.node.tap!();
    expect(go).toHaveBeenCalledOnce();
  },
);
