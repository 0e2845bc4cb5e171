/*
 * Plays fingers against small trees and checks who gets tap, cancel, long press, drag and wheel.
 * Some tests use tap and drag; others call touchStart, updateTouches and touchEnd themselves,
 * because a finger is known by its number between these calls and the times given decide about
 * long presses. Points are world units, with 0, 0 in the middle of the screen.
 */
import { afterEach, expect, test, vi } from "vitest";
import { touchEnd, touchMove, touchStart, updateTouches, wheel } from "./input";
import { platform } from "./platform";
import { box, holder, list, mask, row, scroll } from "./prefab";
import { drag, pass, root, show, tap } from "./testTools";

afterEach(() => root.deleteAllChildren());

test("a touch goes to the topmost node that takes it, and on to those below only if that one passes it", () => {
  const ui = show(
    box(
      { w: 300, h: 300 },
      { low: holder({ w: 200, h: 200 }), mid: holder({ w: 200, h: 200 }), top: holder({ w: 100, h: 100 }) },
    ),
  );
  const seen: string[] = [];
  for (const name of ["low", "mid", "top"] as const) ui[name].onTap(() => seen.push(name));
  tap(ui.top.node);
  // From here top hands the touch on to mid, which keeps it, so low hears nothing.
  ui.top.node.touch = { passes: true };
  tap(ui.top.node);
  ui.top.node.touch = { start: () => false };
  tap(ui.top.node);
  // Drawn last from now on, so it is asked first.
  ui.low.node.z = 1;
  tap(ui.top.node);
  expect(seen).toEqual(["top", "top", "mid", "mid", "low"]);
});

test("hidden, removed and destroyed nodes lose the touch they had", () => {
  for (const lose of [
    (n: import("./Node").Node) => (n.visible = false),
    (n: import("./Node").Node) => (n.parent!.visible = false),
    (n: import("./Node").Node) => n.removeFromParent(),
    (n: import("./Node").Node) => n.destroy(),
  ]) {
    const ui = show(box({ w: 300, h: 300 }, { a: holder({ w: 100, h: 100 }) }));
    const { node } = ui.a;
    let tapped = 0;
    let cancelled = 0;
    ui.a.onTap(() => tapped++);
    node.touch = { cancel: () => cancelled++, longPress: () => tapped++ };
    touchStart(root, 1, 0, 0, 0);
    lose(node);
    // 600 ms is past the 500 of a long press, so the loss has to be noticed before longPress would
    // run.
    updateTouches(600);
    touchEnd(1, 0, 0);
    // A destroyed node hears no cancel; the hidden and removed ones hear one.
    expect([tapped, cancelled]).toEqual([0, node.isDestroying() ? 0 : 1]);
    // afterEach waits until all four ways are through, so the tree is cleared here.
    root.deleteAllChildren();
  }
});

test("a finger whose end was lost lets go when it comes again", () => {
  const ui = show(box({ w: 300, h: 300 }, { a: holder({ w: 100, h: 100 }) }));
  const seen: string[] = [];
  ui.a.node.touch = { cancel: () => seen.push("cancel") };
  ui.a.onTap(() => seen.push("tap"));
  touchStart(root, 1, 0, 0, 0);
  // Comes with the number of the finger that never ended, which touchStart cancels first.
  tap(ui.a.node);
  expect(seen).toEqual(["cancel", "tap"]);
});

test("two fingers on one button tap it once, and on two buttons both", () => {
  const ui = show(row({ w: 300, h: 100 }, { a: holder({ w: 100, h: 100 }), b: holder({ w: 100, h: 100 }) }));
  const seen: string[] = [];
  for (const name of ["a", "b"] as const) ui[name].onTap(() => seen.push(name));
  const press = (...on: ("a" | "b")[]) => {
    const at = on.map((name) => ui[name].node.toWorld());
    // All fingers go down before the first one lifts; its tap then marks the others on the same
    // node as pressed, and they tap no more.
    for (const [finger, { x, y }] of at.entries()) touchStart(root, finger, x, y, 0);
    for (const [finger, { x, y }] of at.entries()) touchEnd(finger, x, y);
  };
  press("a", "a");
  press("a", "b");
  expect(seen).toEqual(["a", "a", "b"]);
});

test("a failing handler is logged and leaves the others running", () => {
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  const ui = show(box({ w: 300, h: 300 }, { low: holder({ w: 100, h: 100 }), top: holder({ w: 100, h: 100 }) }));
  let tapped = false;
  const fail = () => {
    throw new Error("on purpose");
  };
  ui.top.node.touch = { passes: true, start: fail, end: fail };
  ui.top.onTap(fail);
  ui.low.onTap(() => (tapped = true));
  tap(ui.low.node);
  // start, end and tap fail once each. A failed start answers undefined, not false, so top still
  // has the touch and passes it on to low.
  expect([tapped, logged.mock.calls.length]).toEqual([true, 3]);
  logged.mockRestore();
});

test("a scroll view takes the finger over from a button when it drags its way, the innermost one first", () => {
  const ui = show(
    scroll(
      { w: 600, h: 400 },
      {
        wide: scroll({ w: 600, h: 100, dir: "row" }, { a: holder({ w: 500, h: 80 }), b: holder({ w: 500, h: 80 }) }),
        long: holder({ w: 600, h: 900 }),
      },
    ),
  );
  let taps = 0;
  ui.a.onTap(() => taps++);
  const outer = ui.long.node.parent!.parent!.comp as typeof ui.wide;
  // 10 units stay within the 16 a finger may wander, so no parent is asked about a drag.
  drag(ui.a.node, 0, 10);
  expect([taps, outer.offset, ui.wide.offset]).toEqual([1, 0, 0]);
  // Upwards is not the way of the row, so wide lets the drag go by and outer takes it, which costs
  // the button its tap.
  drag(ui.a.node, 0, 60);
  expect(outer.offset).toBeGreaterThan(30);
  expect([taps, ui.wide.offset]).toEqual([1, 0]);
  outer.scrollTo(0);
  // More sideways than up: wide is asked before outer and takes it.
  drag(ui.a.node, -60, 20);
  expect(ui.wide.offset).toBeGreaterThan(30);
  expect([taps, outer.offset]).toEqual([1, 0]);
});

test("what a mask or a window cuts off is not touched", () => {
  const ui = show(box({ w: 600, h: 600 }, { cut: mask({ w: 100, h: 100 }, { big: holder({ w: 400, h: 400 }) }) }));
  let taps = 0;
  ui.big.onTap(() => taps++);
  // The holder reaches to 200 but the mask to 50, so 90 hits nothing.
  for (const x of [0, 90]) {
    touchStart(root, 1, x, 0, 0);
    touchEnd(1, x, 0);
  }
  expect(taps).toBe(1);
});

test("a finger that rests is a long press and no tap; one that wandered is neither", () => {
  const ui = show(box({ w: 300, h: 300 }, { a: holder({ w: 200, h: 200 }) }));
  const seen: string[] = [];
  ui.a.onTap(() => seen.push("tap"));
  ui.a.node.touch = { longPress: () => seen.push("long") };
  const now = platform.now();
  touchStart(root, 1, 0, 0, now);
  updateTouches(now + 499);
  updateTouches(now + 500);
  // The finger counts as pressed since 500, so it is not told again, and lifting it makes no tap.
  updateTouches(now + 600);
  touchEnd(1, 0, 0);
  touchStart(root, 1, 0, 0, now);
  touchMove(1, 50, 0);
  updateTouches(now + 900);
  // Wandering alone does not rule out a tap; lifting at 150, beyond the node's edge at 100, does.
  touchEnd(1, 150, 0);
  expect(seen).toEqual(["long"]);
});

test("the wheel turns the innermost window under the pointer", () => {
  const ui = show(row({}, { rows: list({ w: 300, h: 300 }, row({ w: "fill", h: 100 }, {})) }));
  ui.rows.show(Array(50).fill(0), () => {});
  wheel(root, 0, 0, 250);
  pass(0.1);
  // 250 units are two and a half rows of 100, so the first cell holds row 2, counted from 0.
  expect(ui.rows.cells[0]!.at).toBe(2);
});
