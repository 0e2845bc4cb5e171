/*
 * Two promises are tested here: `check` refuses faulty screens with a telling message and hands
 * back good ones, and `pack` followed by `unpack` changes nothing.
 */
import { expect, test } from "vitest";
import { unpack } from "../engine/data";
import { pack } from "./packPrefabs";
import { check } from "./prefabs";

const box = (n: string, ...k: object[]) => ({ t: "box", n, k: k as any[] });
test.each([
  ["a name twice", box("", box("a"), box("b", box("a"))), 'two nodes are named "a"'],
  ["a name twice in a cell", { ...box("list"), cell: box("", box("x"), box("x")) }, "cell of list: two nodes"],
  ["an edge in a row", { ...box("line", { t: "label", n: "x", top: 4 }), dir: "row" }, '"top" of x does nothing'],
])("refuses %s", (_, data, message) => {
  expect(() => check("ui/g/Screen", data as any)).toThrow(message);
});
test("pieces and cells have names of their own, names for reading may repeat", () => {
  const piece = { ...box("piece", box("icon")), scope: true };
  // "icon" stands three times without a clash: inside the piece with its own scope, in the screen
  // itself, and in the list's cell. "_row" may repeat even within one scope.
  const data = box("", box("_row", piece), box("_row", box("icon")), { ...box("list"), cell: box("", box("icon")) });
  expect(check("ui/g/Screen", data as any)).toBe(data);
});

test("what stands in several screens travels once, and every screen comes back whole", () => {
  const icon = { t: "sprite", pic: "tex/ui/icon/gold", w: 40, h: 40, opacity: 200 };
  const button = {
    t: "Button",
    scope: true,
    w: 300,
    h: 88,
    k: [
      { ...icon, n: "icon" },
      { t: "label", n: "text" },
    ],
  };
  const trees = {
    "ui/g/Shop": box("", { ...button, n: "buy" }, { ...button, n: "sell" }, { ...icon, n: "sign" }),
    "ui/g/Mail": box("", { t: "list", n: "rows", cell: button }),
  };
  const packed = pack(trees);
  // The two parts are the button and the icon. Names do not count, so "buy", "sell" and the
  // nameless cell share one, and the icon inside the button shares the other with "sign".
  expect(packed.parts.length).toBe(2);
  expect(unpack(JSON.parse(JSON.stringify(packed)))).toEqual(trees);
});
