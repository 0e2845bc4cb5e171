/*
 * Checks which button an item's explanation offers, first by calling itemAction with different
 * icon data, then by opening the hint itself and switching between its description and the places
 * where the item is found.
 */
import { beforeEach, expect, test } from "vitest";
import { getModel } from "#main/ModelManager";
import type { Bag } from "#proto/gen/messages";
import { openScreen, tap } from "#testing";
import type { IconData } from "../icons/IconData";
import { itemAction } from "./itemAction";

// These counts are the first numbers of the progress pairs expected below.
beforeEach(() => {
  const items = [
    { id: 103104, count: 12 },
    { id: 113001, count: 7 },
  ];
  getModel("ItemModel").setData({ items } as Bag);
});

// Each case gives its name, the icon data and the expected part of the action; undefined means no
// button. The same item appears with and without its flag, since the flag decides and not the item
// alone.
test.each<[string, IconData, object | undefined]>([
  ["what the bag offers to use", { itemId: 102002, use: 1 }, { word: "使用" }],
  ["not what somebody else shows", { itemId: 102002 }, undefined],
  ["not what has no use", { itemId: 1, use: 1 }, undefined],
  ["fragments lead to their hero", { itemId: 103104 }, { word: "详情", progress: [12, 40] }],
  ["parts are put together", { itemId: 113001, compose: true }, { word: "合成", progress: [7, 30] }],
  ["only where the opener allows it", { itemId: 113001 }, undefined],
])("%s", (_, data, action) => {
  // Compares only the listed fields, so the run function needs no mention.
  if (action) expect(itemAction(data)).toMatchObject(action);
  else expect(itemAction(data)).toBeUndefined();
});

test("where an item is found stands in place of what it is", async () => {
  const view = await openScreen("ComItemDetailHint", { data: { itemId: 1, click: 2 } });
  const { ui } = view;
  tap(ui.where);
  // The ways replace the description, so exactly one of the two is visible.
  expect([ui.des.visible, ui.ways.visible, ui.ways.cells.length]).toEqual([false, true, 2]);
  tap(ui.where);
  expect([ui.des.visible, ui.ways.visible]).toEqual([true, false]);
  view.close();
  // Whoever shows what was just won does not send the player looking for it.
  const won = await openScreen("ComItemDetailHint", { data: { itemId: 1, click: 4 } });
  expect(won.ui.where.visible).toBe(false);
  won.close();
});
