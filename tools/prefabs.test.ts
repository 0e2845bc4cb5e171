import { expect, test } from "vitest";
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
  const data = box("", box("_row", piece), box("_row", box("icon")), { ...box("list"), cell: box("", box("icon")) });
  expect(check("ui/g/Screen", data as any)).toBe(data);
});
