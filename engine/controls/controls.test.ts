/*
 * Drives the controls as a player would and checks what they show and tell. Prefab functions build
 * a small tree, show puts it on the screen, tap and drag send touches, and pass lets time run so
 * that layout and motion catch up before positions are read. The shared root is emptied and spies
 * are undone after each test, so that no tree or faked platform reaches the next one.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { EditField } from "../platform";
import { platform } from "../platform";
import { bar, box, col, edit, holder, pages, scroll, slider, toggle } from "../prefab";
import type { Sprite } from "../Sprite";
import { drag, pass, root, show, tap } from "../testTools";
import { endTyping } from "./EditBox";

afterEach(() => {
  root.deleteAllChildren();
  vi.restoreAllMocks();
});

test("a bar shows its part, and nothing beyond empty and full", () => {
  const ui = show(
    box({ w: 300, h: 100 }, { b: bar("tex/ui/bar/mainM", { w: 200, h: 28, back: "tex/ui/bar/troughM" }) }),
  );
  // The filling is 8 units smaller than the bar both ways: 192 by 20 in 200 by 28.
  const filling = ui.b.node.kids[0]!.comp as Sprite;
  expect([filling.node.w, filling.node.h, filling.fillRange]).toEqual([192, 20, 0]);
  for (const [v, shown] of [
    [0.25, 0.25],
    [7, 1],
    [-1, 0],
    [Number.NaN, 0],
  ] as const) {
    ui.b.progress = v;
    expect(filling.fillRange).toBe(shown);
  }
});

test("a tap switches a toggle and tells; in a group the others go off, and the chosen one stays", () => {
  const three = () =>
    col({}, { a: toggle({ group: "g" }), _in: box({ w: 200, h: 60 }, { b: toggle({ group: "g" }) }), free: toggle() });
  const ui = show(three());
  const other = show(three());
  other.a.checked = true;
  // Moves the second column away, so that taps meant for the first do not land on it.
  other.a.node.parent!.y = 500;
  const seen: string[] = [];
  for (const name of ["a", "b", "free"] as const) ui[name].onChange((on) => seen.push(`${name} ${on}`));
  for (const name of ["a", "b", "b", "free", "free"] as const) tap(ui[name].node);
  // The second tap on b changes nothing, as b is already chosen, and a is not told that it went
  // off.
  expect(seen).toEqual(["a true", "b true", "free true", "free false"]);
  expect([ui.a.checked, ui.b.checked, other.a.checked]).toEqual([false, true, true]);
});

test("a slider follows the finger to both ends, even inside a window that scrolls, and rests when it is off", () => {
  const ui = show(
    scroll({ w: 500, h: 300, dir: "row" }, { s: slider({ w: 258, h: 58 }), _more: holder({ w: 900, h: 10 }) }),
  );
  const seen: number[] = [];
  ui.s.onSlide((p) => seen.push(p));
  drag(ui.s.node, 50, 0, { steps: 2 });
  // The knob travels 258 - 58 = 200 units, so 0, 25 and 50 from the middle give 0.5, 0.625 and
  // 0.75.
  expect(seen).toEqual([0.5, 0.625, 0.75]);
  drag(ui.s.node, -400, 0);
  expect(ui.s.progress).toBe(0);
  const knob = ui.s.node.kids.at(-1)!;
  // The knob is moved by arrange, not by the setter, so a frame has to pass first.
  pass(0.02);
  expect(knob.x).toBe(-100);
  ui.s.progress = 1;
  pass(0.02);
  expect(knob.x).toBe(100);
  ui.s.enabled = false;
  // A press in the middle would set 0.5 if the slider took it.
  drag(ui.s.node, 0, 0);
  expect(ui.s.progress).toBe(1);
});

test("an edit box takes what the platform's field gives, cut to its length, and closes with its node", () => {
  let field!: EditField;
  const end = vi.fn(() => field.onDone("from the end"));
  vi.spyOn(platform, "edit").mockImplementation((f) => {
    field = f;
    return { end };
  });
  const { name } = show(box({ w: 600, h: 600 }, { name: edit("名字", { w: 300, h: 72, top: 0, left: 0, max: 5 }) }));
  const shown = name.node.kids[0]!;
  const texts: string[] = [];
  name.onChange((t) => texts.push(t));
  name.onDone((t) => texts.push(`done ${t}`));
  tap(name.node);
  expect([field.x, field.y, field.w, field.h, shown.visible]).toEqual([80, 480, 260, 72, false]);
  // Six characters, of which max lets five through.
  field.onInput("小明小明小明");
  field.onDone("小明");
  expect([texts, shown.visible, (shown.comp as any).text]).toEqual([["小明小明小", "done 小明"], true, "小明"]);
  tap(name.node);
  name.text = ""; // sent: the field empties, nobody is told
  // What the field reports on being ended is dropped here: still two texts told, and the hint
  // shows again.
  expect([end.mock.calls.length, name.text, texts.length, (shown.comp as any).text]).toEqual([1, "", 2, "名字"]);
  tap(name.node);
  endTyping(); // something opens over it
  // Here the text reported at the end does count, cut to five characters, the last of them a
  // space.
  expect([texts.at(-1), name.isOpen]).toEqual(["done from ", false]);
  tap(name.node);
  name.node.destroy();
  endTyping();
  // One call for the emptied text, one for endTyping, and one for the destroyed node and the
  // endTyping after it together.
  expect(end).toHaveBeenCalledTimes(3);
});

test("a window throws its content on, bounces at the ends, and stops under a finger without tapping", () => {
  const ui = show(scroll({ w: 400, h: 500 }, { a: holder({ w: 400, h: 1500 }), b: holder({ w: 400, h: 1500 }) }));
  const view = ui.a.node.parent!.parent!.comp as import("./ScrollView").ScrollView;
  const offsets: number[] = [];
  view.onScroll((o) => offsets.push(o));
  let taps = 0;
  ui.a.onTap(() => taps++);
  // Two holders of 1500 less the window's 500 leave 2500; the middle of the first lies 750 below
  // the window's top at 250.
  expect([view.maxOffset, ui.a.node.toWorld().y]).toEqual([2500, -500]);
  drag(view.node, 0, 200);
  const thrown = view.offset;
  pass(0.1);
  expect(view.offset).toBeGreaterThan(thrown + 50);
  // Lands while the content still moves: that stops it and does not count as a tap on a.
  tap(view.node);
  const stopped = view.offset;
  pass(0.5);
  expect([view.offset, taps]).toEqual([stopped, 0]);
  tap(view.node);
  expect(taps).toBe(1);
  view.scrollTo(9999, 0.2);
  pass(0.3);
  expect(view.offset).toBe(2500);
  drag(view.node, 0, 300, { stay: true });
  expect(view.offset).toBeGreaterThan(2550);
  // 300 further would be 2800: beyond the end the content follows the finger less than fully.
  expect(view.offset).toBeLessThan(2700);
  expect(offsets.at(-1)).toBe(view.offset);
});

test("what is shorter than its window stands at the start and does not move", () => {
  const ui = show(scroll({ w: 400, h: 500 }, { a: holder({ w: 100, h: 100 }) }));
  drag(ui.a.node, 0, 200);
  expect(ui.a.node.toWorld().y).toBe(200);
});

test("pages turn one at a time and tell; a short pull returns", () => {
  const { p } = show(
    box({ w: 600, h: 400 }, { p: pages({ w: 600, h: 400 }, { a: holder(), b: holder(), c: holder() }) }),
  );
  const turned: number[] = [];
  p.onTurn((i) => turned.push(i));
  const at = () => p.content.kids.map((k) => Math.round(k.toWorld().x));
  expect(at()).toEqual([0, 600, 1200]);
  for (const dx of [-500, 30, -500, -500, 200]) {
    drag(p.node, dx, 0, { steps: 4 });
    pass(0.6);
  }
  // The pull of 30 returns, and the third -500 finds no page after the last, so three of the five
  // drags turn.
  expect([turned, p.index, at()]).toEqual([[1, 2, 1], 1, [-600, 0, 600]]);
  p.show(0);
  expect([p.index, at()]).toEqual([0, [0, 600, 1200]]);
  drag(p.node, -500, 0, { steps: 4 });
  pass(0.1);
  tap(p.node); // on its way: it arrives all the same
  pass(0.6);
  expect([p.index, at()]).toEqual([1, [-600, 0, 600]]);
  drag(p.node, 900, 0, { steps: 4 }); // past the page before
  pass(0.6);
  expect([p.index, at()]).toEqual([0, [0, 600, 1200]]);
});
