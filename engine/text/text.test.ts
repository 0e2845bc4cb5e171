/*
 * The checks go from breakLines on bare arrays of characters up to whole labels and rich texts
 * hung under one shared root. Expected sizes follow from the fallback style: a Chinese character
 * is as wide as its size of 26, and a line is 26 * 1.3 high. Styles, colour tables and the hooks
 * in texts are module state, so what one test sets is there for the next unless it is put back.
 * Tests that use show read what the layout made of a prefab, while those that add a Node to root
 * themselves read the result straight after setting text.
 */
import { afterEach, expect, test, vi } from "vitest";
import { runFrame } from "../frames";
import { layout } from "../layout";
import { Node } from "../Node";
import { knowPicture } from "../pictures";
import { platform } from "../platform";
import { box, col, label, rich, row } from "../prefab";
import { root, show, tap } from "../testTools";
import { escapeText, Label, RichText, SetColorTable, texts } from "../text";
import { defineStyles } from "../textStyles";
import { breakLines } from "./breaking";
import { fontsCame } from "./measure";

afterEach(() => root.deleteAllChildren());

// Each row holds a text, the room and the lines expected. In the first, 勇士 would fit 2, but the
// comma may not begin a line, so 士 goes down with it. In the second, the opening bracket may not
// end a line, so the first line stops at 3 of 4.
test.each<[string, number, string[]]>([
  // Each character is 1 wide.
  ["勇士，你好吗？", 2, ["勇", "士，", "你好", "吗？"]],
  ["一二三（四）五", 4, ["一二三", "（四）五"]],
  ["等一等……好的", 4, ["等一", "等……好", "的"]],
  ["a brave new world", 9, ["a brave", "new world"]],
  ["获得Gold 100个", 6, ["获得Gold", "100个"]],
  ["incomprehensible", 6, ["incomp", "rehens", "ible"]],
  ["一\n\n二三四", 2, ["一", "", "二三", "四"]],
  ["50%和30%", 4, ["50%和", "30%"]],
  // What a no-break space joins stays together, a picture and its number too.
  ["花\uFFFC\u00a054吗", 4, ["花", "\uFFFC\u00a054", "吗"]],
  ["", 5, [""]],
])("%j at %i wide breaks into %j", (text, room, lines) => {
  // Spreading splits by code point, so from and to of a line are indices into this array and not
  // into the string.
  const chars = [...text];
  const broken = breakLines(
    chars,
    chars.map(() => 1),
    room,
  );
  expect(broken.map((l) => chars.slice(l.from, l.to).join(""))).toEqual(lines);
  // The blank or newline at which a line breaks is in neither line, and its width must not be
  // counted either.
  for (const l of broken) expect(l.w).toBe(l.to - l.from);
});

test("a label is as large as its text and wraps in the width it gets", () => {
  const ui = show(
    col({ w: 130, h: 600 }, { a: label("一二三"), b: label("一二三四五六七", undefined, { align: "left" }) }),
  );
  // Three characters of 26 make 78, while the longer text takes the full 130 of its column.
  expect([ui.a.node.w, ui.a.node.h, ui.b.node.w]).toEqual([78, 26 * 1.3, 130]);
  // 130 / 26 leaves room for five characters a line.
  expect(ui.b.lines.map((l) => l.text)).toEqual(["一二三四五", "六七"]);
  ui.b.text = 12;
  layout();
  expect([ui.b.text, ui.b.lines.length, ui.b.node.h]).toEqual(["12", 1, 26 * 1.3]);
});

test("a label in a width that is too small shrinks as far as it can be read, or ends in dots", () => {
  const ui = show(
    box(
      { w: 500, h: 500 },
      {
        small: label("一二三四五", undefined, { w: 104, fit: "shrink" }),
        least: label("一二三四五六七八九十", undefined, { w: 104, fit: "shrink" }),
        cut: label("一二三四五", undefined, { w: 104, fit: "cut" }),
        fits: label("一二三四", undefined, { w: 104, fit: "cut" }),
      },
    ),
  );
  // Five characters need 130, and 104 / 130 gives 0.8.
  expect([ui.small.textScale, ui.small.lines[0]!.text]).toEqual([0.8, "一二三四五"]);
  // Ten characters need 260, which would take a scale of 0.4. Shrinking stops at 0.6, where the
  // room is 104 / 0.6, about 173: six characters take 156 and the dots still fit.
  expect([ui.least.textScale, ui.least.lines[0]!.text]).toEqual([0.6, "一二三四五六…"]);
  expect([ui.cut.textScale, ui.cut.lines[0]!.text]).toEqual([1, "一二三…"]);
  expect(ui.fits.lines[0]!.text).toBe("一二三四");
  // The width of a line is kept unscaled, so it is multiplied first; the 0.01 allows for rounding.
  for (const l of [ui.small, ui.least, ui.cut, ui.fits])
    expect(l.lines[0]!.w * l.textScale).toBeLessThanOrEqual(104.01);
});

test("labels of one look share one record; a label made by code knows its size at once", () => {
  defineStyles({ big: { font: "x", size: 40, fill: "#ffffff" } });
  const make = () => new Label(root.add(new Node()), { t: "label", style: "big" });
  const [a, b] = [make(), make()];
  a.color = b.color = "#ff0000";
  // The test is for identity, since two records with equal contents would not be shared.
  expect(a.look).toBe(b.look);
  expect([a.look.fill, a.look.size]).toEqual(["#ff0000", 40]);
  // A change leads to another record and leaves the shared one alone, so b keeps its look.
  a.setDownColor("#00ff00");
  expect([a.look.down, b.look.down]).toEqual(["#00ff00", undefined]);
  // Without a colour of its own the label falls back to the fill of its style, but the lower
  // colour is kept apart and stays.
  a.color = undefined;
  expect([a.look.fill, a.look.down]).toEqual(["#ffffff", "#00ff00"]);
  a.text = "一二";
  expect([a.node.w, a.node.h]).toEqual([80, 52]);
});

test("texts of prefabs are translated, those of code are not", () => {
  texts.translate = (t) => (t === "确定" ? "OK" : t);
  const ui = show(col({}, { a: label("确定"), b: rich("确定"), c: label() }));
  ui.c.text = "确定";
  expect([ui.a.text, ui.b.text, ui.c.text]).toEqual(["OK", "OK", "确定"]);
  // The hook is shared by all texts, so later tests need the plain one back.
  texts.translate = (t) => t;
});

/**
 * Nodes left over from a longer text stay as hidden kids, so they have to be filtered out before
 * counting.
 */
const pieces = (r: RichText) =>
  r.node.kids
    .filter((k) => k.visible)
    .map((k) => (k.comp instanceof Label ? [k.comp.text, k.comp.look.fill] : "picture"));

test("rich texts take colours by code and by name, on light and on dark ground", () => {
  SetColorTable({ "%3": "#0a9d37", "#%3": "#0a9d37" }, { "%3": "#a6ff8a" });
  const r = new RichText(root.add(new Node()));
  // This covers a nested name, a code without "#", an unknown name that keeps the colour around
  // it, and a closing tag with no partner, which vanishes from the text.
  r.text = "a<color=#f57300>b<color=%3>c</color>d</color><color=bdbeeb>e</color><color=none>f</color></color>";
  const ink = "#3B2416";
  const of = (green: string) => [
    ["a", ink],
    ["b", "#f57300"],
    ["c", green],
    ["d", "#f57300"],
    ["e", "#bdbeeb"],
    ["f", ink],
  ];
  expect(pieces(r)).toEqual(of("#0a9d37"));
  // A new theme changes what the name stands for; colours given by code stay.
  r.theme = "dark";
  expect(pieces(r)).toEqual(of("#a6ff8a"));
  // The outline is not closed and so holds to the end of the text.
  r.text = "<color=#ffc31e-#ff7f01>x</color><outline color=red width=4>y";
  const looks = r.node.kids.filter((k) => k.visible).map((k) => (k.comp as Label).look);
  expect([looks[0]!.down, looks[1]!.outline]).toEqual(["#ff7f01", { color: "#ff0000", width: 4 }]);
});

test("rich texts break across their parts, hold pictures, and tell which part was tapped", () => {
  knowPicture("tex/coin", { w: 40, h: 20 });
  texts.picture = (name) => `tex/${name}`;
  const ui = show(
    box(
      { w: 400, h: 400 },
      { r: rich("一二<on=shop>三四五</on><img src='coin' height=30 align=center/>六", { w: 104 }) },
    ),
  );
  // Four characters fill 104, which cuts the link in two nodes. 五 and the picture take 26 + 60 on
  // the second line, and 六 would make it 112, so it goes to a third.
  expect(pieces(ui.r).map(String)).toEqual(["一二,#3B2416", "三四,#3B2416", "五,#3B2416", "picture", "六,#3B2416"]);
  const [, second, third, coin] = ui.r.node.kids.filter((k) => k.visible);
  // The picture is 40 by 20, so a height of 30 makes it 60 wide.
  expect([coin!.w, coin!.h]).toEqual([60, 30]);
  // y grows upwards: the second line has the smaller one.
  expect(third!.y).toBeLessThan(second!.y);
  const taps: string[] = [];
  ui.r.onLink((name) => taps.push(name));
  tap(second!);
  tap(third!);
  tap(coin!);
  // Both halves of the link report its name; the picture stands outside the link and reports
  // nothing.
  expect(taps).toEqual(["shop", "shop"]);
  texts.picture = (name) => name;
});

test("a blank between two looks is as wide as any other", () => {
  const plain = new Label(root.add(new Node()));
  plain.text = "a b";
  const r = new RichText(root.add(new Node()));
  r.text = "a <color=#ff0000>b</color>";
  const [a, b] = r.node.kids;
  // x is the middle of a node, so half the widths are added to get from the left edge of a to the
  // right edge of b.
  expect(b!.x + b!.w / 2 - (a!.x - a!.w / 2)).toBeCloseTo(plain.node.w);
});

test("what players wrote shows as they wrote it, and nodes are used again for other texts", () => {
  const r = new RichText(root.add(new Node()));
  const wild = "<color=#ff0000>I <3 &lt; <img src='x'/></color>&";
  // escapeText replaces "&" first, so a typed "&lt;" comes back as those four characters and not
  // as "<". The bare "<" in "5 < 6" begins no known tag and stays text.
  r.text = `<color=#00ff00>${escapeText(wild)}</color>: 5 < 6`;
  expect(pieces(r)).toEqual([
    [wild, "#00ff00"],
    [": 5 < 6", "#3B2416"],
  ]);
  const nodes = r.node.kids.length;
  r.text = "short";
  expect([pieces(r).length, r.node.kids.length]).toEqual([1, nodes]);
});

test("a name from elsewhere stays in its line, whatever characters it has", () => {
  const written = "一\n二\u0007三";
  const ui = show(box({ w: 500, h: 500 }, { name: label(written, undefined, { fit: "cut" }), note: label(written) }));
  // Cut to one line, the newline turns into a blank; without a fit it still breaks the line. The
  // control character becomes a blank in both.
  expect([ui.name, ui.note].map((l) => l.lines.map(({ text }) => text))).toEqual([["一 二 三"], ["一", "二 三"]]);
});

test("a rich text in a width that is too small shrinks with its pictures, or ends in dots", () => {
  knowPicture("coin", { w: 20, h: 20 });
  const text = "一二<color=#ff0000>三<img src=coin height=26/></color>四五六七八九十";
  const ui = show(
    box(
      { w: 500, h: 500 },
      { small: rich(text.slice(0, -6), { w: 104, fit: "shrink" }), cut: rich(text, { w: 130, fit: "cut" }) },
    ),
  );
  expect(pieces(ui.small).map(String)).toEqual(["一二,#3B2416", "三,#ff0000", "picture", "四,#3B2416"]);
  const edges = (r: RichText) => {
    const shown = r.node.kids.filter((k) => k.visible).sort((a, b) => a.x - b.x);
    const [first, last] = [shown[0]!, shown.at(-1)!];
    return [first.x - (first.w * first.scale) / 2, last.x + (last.w * last.scale) / 2].map(Math.round);
  };
  // Four characters and a picture 26 wide need 130, so 0.8 brings them to 104, which is 52 to each
  // side of the middle.
  expect([edges(ui.small), ui.small.node.kids[0]!.scale]).toEqual([[-52, 52], 0.8]);
  // The dots take the look of the part in which the text is cut, here the red one.
  expect(pieces(ui.cut).map(String)).toEqual(["一二,#3B2416", "三,#ff0000", "picture", "…,#ff0000"]);
  expect(edges(ui.cut)).toEqual([-65, 55]);
});

test("a font that comes late gives the texts on screen their right size", () => {
  const ui = show(
    row({ w: 500, h: 100 }, { a: label("一二"), b: rich("一二"), c: label("一", undefined, { w: 100 }) }),
  );
  const before = ui.a.node.w;
  const real = platform.measure;
  vi.spyOn(platform, "measure").mockImplementation((t, s) => 2 * real(t, s));
  fontsCame();
  for (let frames = 0; frames < 3; frames++) runFrame(root, 0);
  // One character at double width is as wide as two were before, hence before for the line of c,
  // whose node keeps its given 100.
  expect([ui.a.node.w, ui.b.node.w, ui.c.lines[0]!.w, ui.c.node.w]).toEqual([2 * before, 2 * before, before, 100]);
  expect(ui.b.node.x - ui.a.node.x).toBe(2 * before);
  vi.restoreAllMocks();
  // This has to follow the restoring: it drops the doubled widths, which later tests would
  // otherwise get from the cache.
  fontsCame();
});
