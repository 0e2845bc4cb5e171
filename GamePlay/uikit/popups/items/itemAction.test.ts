import { beforeEach, expect, test, vi } from "vitest";
import { GOLD, GROCERIES, RESUMES } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import type { Bag } from "#proto/gen/messages";
import { openScreen, tap } from "#testing";
import { updateItem } from "../../IconUtils";
import type { IconData } from "../../icons/IconData";
import { CheckShowBagBoxUseDialog } from "../../icons/openItem";
import { itemAction } from "./itemAction";

beforeEach(() => {
  const items = [
    { id: 103104, count: 12 },
    { id: 113001, count: 7 },
  ];
  getModel("ItemModel").setData({ items } as Bag);
});

test.each<[string, IconData, object | undefined]>([
  ["what the bag offers to use", { itemId: GROCERIES, use: 1 }, { word: "使用" }],
  ["not what somebody else shows", { itemId: GROCERIES }, undefined],
  ["not what has no use", { itemId: GOLD, use: 1 }, undefined],
  ["fragments lead to their hero", { itemId: 103104 }, { word: "详情", progress: [12, 40] }],
  ["parts are put together", { itemId: 113001, compose: true }, { word: "合成", progress: [7, 30] }],
  ["only where the opener allows it", { itemId: 113001 }, undefined],
])("%s", (_, data, action) => {
  if (action) expect(itemAction(data)).toMatchObject(action);
  else expect(itemAction(data)).toBeUndefined();
});

test("at the last star fragments are for the next awakening, until none is left", () => {
  const heroes = getModel("HeroesModel");
  vi.spyOn(heroes, "checkHang").mockReturnValue(2);
  const need = (HeroAwakenId: number, HeroAwakenProgress: number) => {
    const record = { ...heroes.getNotHaveHeroDataById(104)!, notHave: undefined, HeroAwakenId, HeroAwakenProgress };
    vi.spyOn(heroes, "getDataById").mockReturnValue(record);
    return itemAction({ itemId: 103104 })!.progress?.[1];
  };
  const costOf = (awakening: number) => tab.heroHang[10_400 + awakening]!.cost[0]![1];
  expect([need(6, 4), need(6, 5), need(30, 5)]).toEqual([costOf(6), costOf(7), undefined]);
  vi.restoreAllMocks();
});

test("what belongs to a closed feature says so and opens nothing", () => {
  const tips = vi.spyOn(ViewManager.Instance(), "ShowTips");
  Object.assign(tab.systemOpen, { 9999: { id: 9999, si: "never", name: "", OB: 99_999_999, clicktip: "much later" } });
  Object.assign(tab.item, { [RESUMES]: { ...tab.item[RESUMES], condition: 9999 } });
  Object.assign(tab.compose, { 113001: { ...tab.compose[113001], condition: 9999 } });
  getModel("ItemModel").updateData({ items: [{ id: 113001, count: 30 }] } as Bag);
  itemAction({ itemId: 113001, compose: true })!.run(() => {});
  CheckShowBagBoxUseDialog({ itemId: RESUMES });
  expect(tips.mock.calls.map(([text]) => text)).toEqual([Lang("ITEM_TEXT_2"), "much later"]);
});

test("where an item is found stands in place of what it is", async () => {
  const view = await openScreen("ComItemDetailHint", { data: { itemId: GOLD, click: 2 } });
  const { ui } = view;
  tap(ui.where);
  expect([ui.des.visible, ui.ways.visible, ui.ways.cells.length]).toEqual([false, true, tab.item[GOLD]!.get!.length]);
  tap(ui.where);
  expect([ui.des.visible, ui.ways.visible]).toEqual([true, false]);
  view.close();
  // Whoever shows what was just won does not send the player looking for it.
  const won = await openScreen("ComItemDetailHint", { data: { itemId: GOLD, click: 4 } });
  expect(won.ui.where.visible).toBe(false);
  won.close();
});

test("a cell that shows another item keeps its tap, until a record says what a tap does", async () => {
  const view = await openScreen("CellsView");
  const { cell0 } = view.ui;
  const clickCallback = vi.fn();
  const taps = [{ click: 3, clickCallback } as const, {}, { click: 1 } as const].map((more) => {
    updateItem(cell0!, { itemId: GOLD, ...more });
    tap(cell0!);
    return clickCallback.mock.calls.length;
  });
  expect(taps).toEqual([1, 2, 2]);
  view.close();
});
