/*
 * Drives lists with simulated drags, taps and passing time, then checks which items the cells show
 * and where they lie. A test puts a list under `root`, gives it data through `show` or its model
 * controller, moves it, and compares offsets, cell indices and world positions. Windows are
 * centred on the world's origin, so one that is 1000 high reaches from 500 down to -500. `root` is
 * emptied after each test, because the tests share it.
 */
import { afterEach, expect, test } from "vitest";
import { alive } from "../Node";
import { box, holder, label, list, row } from "../prefab";
import { drag, pass, root, show, tap } from "../testTools";
import type { Label } from "../text";
import { ReleaseController, ReleaseState } from "./ReleaseController";
import { ScrollController } from "./ScrollController";
import type { TableView } from "./TableView";

afterEach(() => root.deleteAllChildren());

/**
 * 0 to n - 1, so an item equals its index and a cell's text can be checked against `at`.
 */
const numbers = (n: number) => Array.from({ length: n }, (_, i) => i);
/**
 * The fixed height gives a shape that does not grow: row i covers i * 100 to i * 100 + 90,
 * whatever its text.
 */
const cell = row({ w: "fill", h: 90 }, { text: label(), button: holder({ w: 50, h: 50 }) });
/** 1000 high, a row every 100. */
const longList = () => show(box({ w: 600, h: 1000 }, { rows: list({ w: "fill", h: "fill", gap: 10 }, cell) })).rows;
/**
 * Tests compare this with ordered arrays, so `cells` must run in item order and leave out spare
 * cells.
 */
const shown = (t: TableView) => t.cells.map((c) => c.at);

test("10,000 rows keep as many cells as fit, scroll without making any, and each shows its row where it belongs", () => {
  const rows = longList();
  rows.show(numbers(10_000), (c, row) => {
    c.text.text = row;
  });
  // At offset 0 ten rows are in view, but at 150 rows 1 to 11 are. Moving off the start before
  // counting nodes lets the eleventh cell be made first.
  pass(0.05);
  drag(rows.node, 0, 150);
  pass(1);
  const nodes = alive.nodes;
  expect(rows.viewController.cells.length).toBeLessThanOrEqual(11);
  const check = () => {
    const { offset } = rows;
    // A row counts as seen if its end lies past the offset and its start before the window's end;
    // merely touching an edge is not enough.
    expect(shown(rows)).toEqual(numbers(10_000).filter((i) => i * 100 + 90 > offset && i * 100 < offset + 1000));
    for (const { node, at, ui } of rows.cells) {
      expect(ui.text.text).toBe(String(at));
      // Row 3 at offset 200: 500 - 300 - 45 + 200 = 355, the middle of the row.
      expect(node.toWorld().y).toBeCloseTo(500 - at * 100 - 45 + offset);
    }
  };
  // Forward first, then back by longer drags, so that cells come in at either end.
  for (let i = 0; i < 30; i++) {
    drag(rows.node, 0, i < 20 ? 700 : -900, { steps: 3 });
    pass(0.1);
    check();
  }
  // Jumps farther than a window leave no row in view from before, and the check follows without
  // any time passing.
  for (const at of [9_999, 0, 5_000]) {
    rows.scrollTo(at);
    check();
  }
  expect(alive.nodes).toBe(nodes);
});

test("taps bring the row that the cell shows now", () => {
  const rows = longList();
  const taps: unknown[] = [];
  rows.show(numbers(100), () => {}, { button: (row, i, node) => taps.push([row, i, node.name]) });
  tap(rows.cells[2]!.ui.button.node);
  // `cells` is in item order, so the first one is item 50 now, whichever item its node showed
  // before.
  rows.scrollTo(50);
  tap(rows.cells[0]!.ui.button.node);
  rows.show(["a", "b"], () => {}, { button: (row) => taps.push(row) });
  tap(rows.cells[1]!.ui.button.node);
  // The plain "b" proves that the second `show` replaced the handlers: the first would have added
  // an array.
  expect(taps).toEqual([[2, 2, "button"], [50, 50, "button"], "b"]);
});

test("other rows keep the place as far as they reach; none leaves no cell", () => {
  const rows = longList();
  const fill = (c: { text: Label }, row: number) => {
    c.text.text = row;
  };
  rows.scrollTo(40); // before there is anything: nothing to scroll to
  rows.show(numbers(100), fill);
  rows.scrollTo(40);
  // 60 rows are 5990 long and can scroll to 4990, so offset 4000 survives and row 40 is filled
  // with 40 * 2.
  rows.show(
    numbers(60).map((i) => i * 2),
    fill,
  );
  expect([rows.cells[0]!.at, rows.cells[0]!.ui.text.text]).toEqual([40, "80"]);
  rows.show(numbers(20), fill);
  // 20 rows are 1990 long, which limits the offset to 990. Row 9 ends exactly there, so row 10 is
  // the first seen.
  expect(rows.cells[0]!.at).toBe(10);
  rows.show(numbers(3), fill);
  expect(shown(rows)).toEqual([0, 1, 2]);
  rows.clear();
  // The view controller may keep its cells for later use, so what counts is that none is visible.
  expect([shown(rows), rows.viewController.cells.filter((c) => c.node.visible).length]).toEqual([[], 0]);
});

test("the operations one by one: templates, callbacks, insert, update, several cells to a line", () => {
  const ui = show(
    box(
      { w: 620, h: 500 },
      {
        rows: list({ w: 620, h: 500, gap: 20 }, holder()),
        small: holder({ w: 100, h: 100 }),
        wide: holder({ w: 600, h: 50 }),
      },
    ),
  );
  const t = ui.rows;
  // Only item 7 is wide. It breaks the line after 5 and 6, and 8 starts a new one.
  const items = numbers(12).map((i) => ({ wide: i === 7, text: `${i}` }));
  const made: string[] = [];
  const drawn: string[] = [];
  t.setRowMultipleItem();
  t.setPrefabCallback((item) => (item.wide ? ui.wide.node : ui.small.node));
  t.setTableCellCreateCallback((_node, item) => made.push(item.text));
  t.setTableCellUpdateCallback((node, item) => {
    // The name is what `at` below looks the node up by.
    node.name = item.text;
    drawn.push(item.text);
  });
  t.modelController.insert(items.slice(0, 5));
  t.modelController.insert(items.slice(5));
  const { content } = t.scrollController;
  // Reads a cell's middle in the content. Lines begin at 0, 120, 240 and 310, since the third is
  // only 50 high; hence the middles -50, -170, -265 and -360.
  const at = (i: number) => {
    const { x, y, w } = content.getChildByName(`${i}`)!;
    return [x, y, w];
  };
  // Five to a line; the wide one stands alone.
  expect([at(0), at(4), at(5), at(6), at(7), at(8)]).toEqual([
    [-250, -50, 100],
    [230, -50, 100],
    [-250, -170, 100],
    [-130, -170, 100],
    [0, -265, 600],
    [-250, -360, 100],
  ]);
  // The four lines take 410 of the 500 units, so all twelve items have a cell at once.
  expect(made.length).toBe(12);
  // The inserts have drawn already; only what `update` draws should count.
  drawn.length = 0;
  items[3]!.text = "three";
  t.modelController.update();
  // Every cell is filled again, but none is made.
  expect([drawn.length, drawn.includes("three"), made.length]).toEqual([12, true, 12]);
});

test("scrolling by percentage, line and item, at once and in time, tells when a move to a line is over", () => {
  const t = longList();
  const { scrollController: s, modelController: m } = t;
  const over: number[] = [];
  s.on(ScrollController.Event.ON_SCROLL_TO_GROUPINDEX_AFTER, (line) => over.push(line));
  // An empty list has nothing to scroll and must still give a number.
  expect(s.percentage).toBe(0);
  m.insert(numbers(109)); // 10890 long
  s.setPercentage(0.5);
  // The share is of the way that can be scrolled: (10890 - 1000) / 2 = 4945.
  expect([s.percentage, t.offset]).toEqual([0.5, 4945]);
  s.scrollToGroupIndex(0.5, 20);
  // Halfway through the move: no event yet, and the offset is still on its way from 4945 to 2000.
  pass(0.25);
  expect([over, t.offset > 2000]).toEqual([[], true]);
  pass(0.3);
  expect([over, t.offset]).toEqual([[20], 2000]);
  // Neither a move to the line where it already stands nor an index beyond the 109 items shifts
  // the list or reports again.
  s.scrollToGroupIndex(0.5, 20);
  pass(1);
  s.scrollToModelIndex(0, 500);
  expect([over, t.offset]).toEqual([[20], 2000]);
  s.scrollToFooter();
  expect(s.percentage).toBe(1);
  s.scrollToHeader(0.2);
  pass(0.3);
  expect(s.percentage).toBe(0);
});

test("a list pulled past its end and let go asks for more, and returns", () => {
  const t = longList();
  t.modelController.insert(numbers(20));
  const states: number[] = [];
  t.releaseController.on(ReleaseController.Event.ON_PULL_UP, (s) => states.push(s));
  t.scrollController.scrollToFooter();
  drag(t.node, 0, 60);
  expect(states).not.toContain(ReleaseState.RELEASE);
  // Gives the list time to return, so that the next pull starts from the end again.
  pass(1);
  drag(t.node, 0, 300);
  // One pull reports the release once, however many steps the drag has.
  expect(states.filter((s) => s === ReleaseState.RELEASE).length).toBe(1);
  expect(states[0]).toBe(ReleaseState.PULL);
  pass(1);
  expect(t.scrollController.percentage).toBe(1);
  t.changeTouchMode(2);
  // This would scroll away from the end if mode 2 let drags through.
  drag(t.node, 0, -300);
  expect(t.scrollController.percentage).toBe(1);
});

test("cells as high as their content push the others, and what is seen stays put while rows above it grow", () => {
  const talk = row({ w: "fill" }, { text: label("", undefined, { w: "fill", align: "left" }) });
  const { rows } = show(box({ w: 260, h: 500 }, { rows: list({ w: "fill", h: "fill", gap: 10 }, talk) }));
  // Ten characters fill one line of the label, so this text wraps into n lines.
  const lines = (n: number) => "一".repeat(n * 10);
  rows.show(
    numbers(200).map((i) => lines(1 + (i % 3))),
    (c, text) => {
      c.text.text = text;
    },
  );
  // Goes down the cells in order: each is as high as its text, 33.8 a line, and begins 10 below
  // the one before.
  const check = () => {
    let bottom: number | undefined;
    for (const { node, at } of rows.cells) {
      expect(node.h).toBeCloseTo((1 + (at % 3)) * 33.8);
      const y = node.toWorld().y;
      if (bottom !== undefined) expect(bottom - (y + node.h / 2)).toBeCloseTo(10);
      bottom = y - node.h / 2;
    }
    // The window ends at -250; the last cell may stop up to one gap short of it.
    expect(bottom).toBeLessThanOrEqual(-240);
  };
  pass(0.05);
  check();
  rows.scrollTo(150);
  check();
  // Going back from row 150 brings in rows that were never measured, whose real lengths replace
  // guesses above the rows in view.
  for (let i = 0; i < 40; i++) {
    const before = rows.cells[2]!;
    const { at } = before;
    const y = before.node.toWorld().y;
    drag(rows.node, 0, -20, { steps: 1 });
    pass(1 / 60);
    // Found by item, since the cell may serve another one by now; it is missing if the row has
    // left the window.
    const after = rows.cells.find((c) => c.at === at);
    if (after) expect(Math.abs(after.node.toWorld().y - y)).toBeLessThan(80);
    check();
  }
  // The last one ends where the window ends, also before all were seen.
  rows.scrollController.scrollToFooter();
  const last = rows.cells.at(-1)!;
  expect([last.at, Math.round(last.node.toWorld().y - last.node.h / 2)]).toEqual([199, -250]);
  // One more at the end moves nothing.
  const { offset } = rows;
  // The new row would begin 10 below the window's end, so no cell is due.
  rows.modelController.insert([lines(2)]);
  expect([rows.offset, rows.cells.at(-1)!.at]).toEqual([offset, 199]);
  // One that changes later, too.
  const first = rows.cells[0]!;
  const second = rows.cells[1]!;
  const gap = () => first.node.toWorld().y - first.node.h / 2 - (second.node.toWorld().y + second.node.h / 2);
  // Changes the label itself, not the data: the list has to notice the new height, 6 * 33.8 =
  // 202.8, and push the second row down.
  first.ui.text.text = lines(6);
  pass(0.05);
  expect([Math.round(first.node.h), Math.round(gap())]).toEqual([203, 10]);
});

test("a sideways list that stops at whole pages turns one page a swipe", () => {
  const page = holder({ w: "fill", h: "fill" });
  const { rows } = show(
    box({ w: 600, h: 300 }, { rows: list({ w: "fill", h: "fill", dir: "row", pages: true }, page) }),
  );
  rows.modelController.insert(numbers(9));
  const turned: number[] = [];
  rows.scrollController.on("group", (line) => turned.push(line));
  // Two swipes forward, one too short to turn the page, which reports page 2 again, and one back.
  for (const dx of [-400, -400, 40, 350]) {
    drag(rows.node, dx, 0, { steps: 4 });
    pass(1);
  }
  expect([turned, shown(rows), rows.viewController.cells.length]).toEqual([[1, 2, 2, 1], [1], 2]);
  const { node } = rows.cells[0]!;
  expect([node.toWorld().x, node.w, node.h]).toEqual([0, 600, 300]);
});

test("one with several rows in the window stops at the nearest row, and at its end", () => {
  const t = show(box({ w: 600, h: 1000 }, { rows: list({ w: "fill", h: "fill", gap: 10, pages: true }, cell) })).rows;
  t.modelController.insert(numbers(16)); // 1590 long: it ends at 590
  // The first three settle on row starts: 270 goes on to 300, and 300 - 60 = 240 falls back to
  // 200. The last settles on the end, 590, where no row starts.
  const stops = [30, 270, -60, 320].map((dy) => {
    drag(t.node, 0, dy, { steps: 60 });
    pass(1);
    return t.offset;
  });
  expect(stops).toEqual([0, 300, 200, 590]);
});
