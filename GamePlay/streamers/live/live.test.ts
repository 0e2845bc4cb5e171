import { beforeEach, expect, test, vi } from "vitest";
import { BEAR } from "#content/items";
import { FLOSSIE, MAX, NATE } from "#content/streamers";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { errors, openScreen, reconnect, tap, until, wait } from "#testing";
import { joins } from "../../../server/features/vtuber";
import { type Play, playAnew } from "../../../server/testing/play";
import { beginner } from "../samples";

const views = ViewManager.Instance();
const held = (item: number) => getModel("ItemModel").getCountByItemId(item);
const cards = () => getModel("VtuberModel").getLiveCount().itemCount;
const SURPRISE = "VtuberLiveSpecialEventDialog";
let game: Play;
let tips: string[];

beforeEach(() => {
  vi.restoreAllMocks();
  // No surprises but those that a test asks for.
  vi.spyOn(Math, "random").mockReturnValue(0.9);
  tips = [];
  vi.spyOn(views, "ShowTips").mockImplementation((text) => void tips.push(String(text)));
  game = playAnew((call) => {
    beginner(call);
    joins(call, MAX);
    joins(call, FLOSSIE);
    joins(call, NATE).level = 10;
  });
});

async function studio(): Promise<View<"VtuberLiveLayer">["ui"]> {
  await openScreen("VtuberMainView", { jumpIndex: 2 });
  const find = () => views.getCurView()!.layers.find(({ className }) => className === "VtuberLiveLayer");
  await until(() => find()?.ui);
  return (find() as unknown as View<"VtuberLiveLayer">).ui;
}
async function dialog<K extends "VtuberLiveChooseDialog" | "Wd1_1" | "GetReward" | typeof SURPRISE>(name: K) {
  await until(() => views.getCurDialogName() === name && views.getCurDialog()?.ui);
  wait(500);
  return views.getCurDialog() as unknown as View<K>;
}

test("a show begins with somebody on stage, asks before a weaker one, and costs a card; ten take as many as there are", async () => {
  const ui = await studio();
  tap(ui.go);
  tap(ui.phones.cells[0]!.phone);
  expect([tips, cards()]).toEqual([["台上还没有人", "有5位主播就开放，现在有3位"], 20]);

  // Max alone, though others would bring more.
  tap(ui.plates.cells[1]!.card);
  const choice = await dialog("VtuberLiveChooseDialog");
  tap(choice.ui.ok);
  tap(choice.ui.people.cells.find(({ ui: { name } }) => name.text === "吃播小满")!.ui.card);
  tap(choice.ui.ok);
  wait(500);
  expect([tips.at(-1), ui.plates.cells.map(({ name }) => name.text)]).toEqual([
    "先选一位主播",
    ["2号位", "吃播小满", "3号位"],
  ]);
  tap(ui.go);
  tap((await dialog("Wd1_1")).ui.cancel);
  wait(500);
  expect(cards()).toBe(20);
  tap(ui.go);
  tap((await dialog("Wd1_1")).ui.ok);
  (await dialog("GetReward")).closeAni();
  wait(500);
  expect(cards()).toBe(19);

  // The best ones need no question.
  const before = ui.level.text;
  tap(ui.best);
  tap(ui.best);
  expect([tips.at(-1), ui.level.text > before, ui.plates.cells[1]!.name.text]).toEqual([
    "主播已为最佳搭配",
    true,
    "深夜电台老周",
  ]);
  tap(ui.ten);
  for (const left of [9, 0]) {
    tap(ui.go);
    (await dialog("GetReward")).closeAni();
    wait(500);
    expect(cards()).toBe(left);
  }
  tap(ui.go);
  tap(ui.ten);
  expect([tips.at(-1), ui.go.ui.cost.text, errors]).toEqual(["开播卡用完了，歇一会儿吧", "1", []]);
});

test("one, then ten while the line is down: only the first costs a card", async () => {
  const ui = await studio();
  tap(ui.best);
  net.cut(true);
  tap(ui.go);
  tap(ui.ten);
  tap(ui.go);
  await reconnect();
  expect(cards()).toBe(19);
});

test("surprises come one after the other, also two of a kind; whoever is refused gets out", async () => {
  game.change(({ player }) => {
    player.live.speTrigger = { speTrigger: [1, 1] };
  });
  const ui = await studio();
  for (const bears of [1, 2]) {
    const surprise = await dialog(SURPRISE);
    expect([surprise.ui.close.visible, ui.surprise.visible]).toEqual([false, true]);
    tap(surprise.ui.take);
    wait(500);
    expect(held(BEAR)).toBe(bears * tab.vtuberLiveSpe[1]!.award[0]![1]);
  }
  expect([views.getCurDialogName(), ui.surprise.visible]).toEqual(["", false]);

  const late = (await openScreen(SURPRISE, { id: 8 })).ui;
  wait(500);
  tap(late.take);
  wait(500);
  tap(late.close);
  expect(views.getCurDialogName()).toBe("");
});
