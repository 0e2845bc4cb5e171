/*
 * Shows small specs under a shared root and checks the places and sizes that layout gives their
 * parts. Cases that change a node afterwards call layout() before reading it, since a change only
 * queues the parent for the next pass.
 */
import { afterEach, expect, test } from "vitest";
import type { Component } from "./Component";
import { layout } from "./layout";
import { box, col, grid, holder, label, mask, row, type Spec } from "./prefab";
import { root, show } from "./testTools";

afterEach(() => root.deleteAllChildren());

/** Place and size, from the middle of what holds it. */
const at = ({ node: { x, y, w, h } }: Component) => [x, y, w, h];
const part = (w?: number | "fill", h?: number | "fill", o = {}) => holder({ w, h, ...o });

// In the first case padding leaves 360 of 400; a and two gaps take 70, so b and c get 145 each. In
// the edge case b's y is -100 + 5 + 15 + 7 = -73.
test.each<[string, Spec<unknown, any>, Record<string, number[]>]>([
  [
    "a row shares what is left among those that fill",
    row({ w: 400, h: 100, gap: 10, pad: 20 }, { a: part(50, 50), b: part("fill", 20), c: part("fill", "fill") }),
    { a: [-155, 0, 50, 50], b: [-47.5, 0, 145, 20], c: [107.5, 0, 145, 60] },
  ],
  [
    "a column is as large as its content, and starts where it is told to",
    box({ w: 500, h: 500 }, { all: col({ gap: 10, align: "start" }, { a: part(100, 40), b: part(60, 20) }) }),
    { all: [0, 0, 100, 70], a: [0, 15, 100, 40], b: [-20, -25, 60, 20] },
  ],
  [
    "edges hold on, two opposite ones stretch, shifts come on top",
    box(
      { w: 400, h: 200 },
      { a: part(50, 50, { left: 10, top: 20 }), b: part(undefined, 30, { left: 10, right: 30, bottom: 5, y: 7 }) },
    ),
    { a: [-165, 55, 50, 50], b: [-10, -73, 360, 30] },
  ],
  [
    "a grid breaks its lines",
    grid(2, { w: 300, h: 300, gap: 10 }, { a: part(100, 50), b: part(100, 50), c: part(100, 50) }),
    { a: [-55, 30, 100, 50], b: [55, 30, 100, 50], c: [0, -30, 100, 50] },
  ],
])("%s", (_name, spec, places) => {
  const ui = show(spec) as Record<string, Component>;
  expect(Object.fromEntries(Object.keys(places).map((name) => [name, at(ui[name]!)]))).toEqual(places);
});

test("what changes its size or hides moves its neighbours, and what code has moved stays moved", () => {
  const ui = show(row({ w: 600, h: 100 }, { a: label("一二"), b: part(100, 10), c: part(100, 10) }));
  // The row is centred, so b stands at half the label's width less 50: -24 means a label of 52.
  expect(ui.b.node.x).toBe(-24);
  // Layout moves a node by the difference between its new and last laid place, so this shift
  // survives.
  ui.b.node.y += 30;
  ui.a.text = "一二三四";
  layout();
  expect([ui.b.node.x, ui.b.node.y]).toEqual([2, 30]);
  // A hidden part takes no room: the line is now 104 + 100 wide, and b stands at -102 + 104 + 50 =
  // 52.
  ui.c.visible = false;
  layout();
  expect([ui.b.node.x, ui.b.node.y]).toEqual([52, 30]);
});

test("a text that can shrink makes room for what stands beside it", () => {
  const text = label("一二三四五六七八九十", undefined, { fit: "shrink" });
  const { b } = show(row({ w: 200, h: 100, gap: 10 }, { a: part(50, 50), b: text }));
  // The row leaves 200 - 50 - 10 = 140 for the text, the most that passes here.
  expect(Math.abs(b.node.w - 135)).toBeLessThanOrEqual(5);
});

test("a mask gives its content places like any box", () => {
  const ui = show(mask({ w: 200, h: 100 }, { a: part("fill", 300) }));
  expect(at(ui.a)).toEqual([0, 0, 200, 300]);
});
