import { expect, test } from "vitest";
import { fillTab, Setting, tab } from "./tab";
import camp from "./tables/formations/camp";

test("rows get the defaults of fields they leave out, and Setting is the table 'setting'", () => {
  fillTab({ camp, task: { rows: { 1: { n: 5 }, 2: {} }, defaults: { n: 1 } }, setting: { rows: { 3: [1, 10] } } });
  expect(tab.camp[1]?.name).toBe("街坊");
  expect((tab as any).task).toEqual({ 1: { n: 5 }, 2: { n: 1 } });
  expect(Setting[3]).toEqual([1, 10]);
});
