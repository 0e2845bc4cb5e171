import { expect, test, vi } from "vitest";
import { DIAMONDS, GOLD, RAINBOW_KEY } from "#content/items";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, until, wait } from "#testing";
import { showRewardView } from "../../rewards";

const rows = (n: number) => Array.from({ length: n }, (_, i) => ({ id: 103101 + (i % 8), count: i + 1 }));
const settle = () => wait(4000);

test("cells pop up one by one; a tap beside the receipt does not close it before all are there", async () => {
  const callBack = vi.fn();
  const view = await openScreen("GetReward", { rewardData: rows(7), callBack });
  const sizes = () => view.ui.rewards.cells.flatMap(({ ui }) => [ui.a, ui.b, ui.c, ui.d].map((c) => c.node.scale));
  expect(sizes().filter((s) => s === 0).length).toBeGreaterThan(0);
  tap(view.ui.heroes);
  expect(callBack).not.toHaveBeenCalled();
  settle();
  expect(sizes().slice(0, 7)).toEqual([1, 1, 1, 1, 1, 1, 1]);
  tap(view.ui.back);
  wait(600);
  expect(callBack).toHaveBeenCalledOnce();
  expect(ViewManager.Instance().getCurDialog()).toBeUndefined();
});

test("a tap on the paper closes the receipt, too, unless there is more on it than fits", async () => {
  const callBack = vi.fn();
  const short = await openScreen("GetReward", { rewardData: rows(2), callBack });
  settle();
  tap(short.ui.rewards);
  wait(600);
  expect(callBack).toHaveBeenCalledOnce();
  const long = await openScreen("GetReward", { rewardData: rows(18), callBack });
  settle();
  // Beside the two cells of the last line.
  const [last] = long.ui.rewards.cells.slice(-1);
  tap(last!.node);
  wait(600);
  expect(callBack).toHaveBeenCalledOnce();
  long.close();
});

test("who doesn't want to wait sees all at once with a tap, and what is new or was turned into something else", async () => {
  const midAniEndCallBack = vi.fn();
  const rewardData = [
    { id: 107001, count: 1 },
    { id: DIAMONDS, count: 50, old: { id: 115002 } },
    { id: GOLD, count: 500 },
    ...rows(30),
  ];
  const view = await openScreen("GetReward", { rewardData, midAniEndCallBack });
  // The first of its kind drives up before the receipt goes on.
  const shown = () => ViewManager.Instance().getCurView();
  await until(() => shown()?.className === "BookGetView");
  shown()!.close();
  await until(() => shown()?.className !== "BookGetView");
  expect(midAniEndCallBack).not.toHaveBeenCalled();
  tap(view.ui.heroes);
  expect(midAniEndCallBack).toHaveBeenCalledOnce();
  view.ui.rewards.scrollTo(0);
  wait(20);
  const { a, b, c } = view.ui.rewards.cells.find(({ at }) => at === 0)!.ui;
  expect([a, b, c].map((cell) => cell.ui.badgeText.text)).toEqual(["新", Lang("SKIN_TRANSFORM"), ""]);
  view.close();
});

test("a hero whom the player has already shows up, then turns into fragments", async () => {
  const view = await openScreen("GetReward", { rewardData: [{ id: 103104, count: 30, old: { id: 104 } }] });
  const look = () => {
    const { count, badge } = view.ui.rewards.cells[0]!.ui.a.ui;
    return [count.text, badge.visible, view.ui.rewards.cells[0]!.ui.a.node.scaleX];
  };
  expect(look()).toEqual(["", false, 1]);
  settle();
  expect(look()).toEqual(["30", true, 1]);
  view.close();
});

test("a draw's buttons wait for all cells, and stay while the next draw fills the same receipt", async () => {
  const cllBack2 = vi.fn();
  const showBtn = { btnName1: "确定", btnName2: "再抽十次", cllBack2 };
  const view = await openScreen("GetReward", { rewardData: rows(10), showBtn });
  tap(view.ui.next);
  expect(cllBack2).not.toHaveBeenCalled();
  settle();
  tap(view.ui.next);
  expect(cllBack2).toHaveBeenCalledOnce();
  view.updateNewReward({ result: { show: rows(2) } });
  settle();
  expect(view.ui.rewards.cells.length).toBe(1);
  expect(view.ui.next.visible).toBe(true);
  view.close();
});

test("a reward that no table knows is left out, and whoever waits goes on", async () => {
  const view = await openScreen("Wd1_4");
  const done = vi.fn();
  showRewardView({ rewardData: [{ id: 99_999_999, count: 1 }], callBack: done });
  expect(done).toHaveBeenCalledOnce();
  showRewardView({ rewardData: [{ id: 99_999_999, count: 1 }, ...rows(1)] });
  wait(100);
  expect(ViewManager.Instance().getCurDialogName()).toBe("GetReward");
  view.parentView?.close();
});

test("the power is celebrated once; a rise meanwhile starts the same sign anew", async () => {
  const view = await openScreen("ShowcaseView");
  const power = vi.spyOn(getModel("UserModel"), "getPowerData");
  const first = vi.fn();
  const second = vi.fn();
  const { showPowerChange } = await import("../../rewards");
  power.mockReturnValue([100, 160]);
  showPowerChange(first, true);
  wait(300);
  power.mockReturnValue([160, 200]);
  showPowerChange(second, true);
  expect(view.layers.filter((layer) => layer.className === "CommonPowerChange").length).toBe(1);
  wait(3000);
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledOnce();
  expect(ViewManager.Instance().lockedBy).toEqual([]);
  power.mockReturnValue([0, 0]);
  showPowerChange(first);
  expect(first).toHaveBeenCalledOnce();
  view.close();
});

test("the first of the rarest things is photographed, once; draws and what has a show of its own keep the receipt", async () => {
  const view = await openScreen("ShowcaseView");
  const rewardData = [
    { id: GOLD, count: 5 },
    { id: RAINBOW_KEY, count: 1 },
  ];
  const bag = vi.spyOn(getModel("ItemModel"), "getCountByItemId").mockReturnValue(1);
  const opened = (more: object = {}) => {
    showRewardView({ rewardData, ...more });
    const name = ViewManager.Instance().getCurDialogName();
    ViewManager.Instance().getCurDialog()!.close();
    return name;
  };
  expect(opened({ showBtn: { btnName1: "" } })).toBe("GetReward");
  expect(opened({ rewardData: [...rewardData, { id: 107001, count: 1 }] })).toBe("GetReward");
  expect([opened(), opened()]).toEqual(["RewardPhoto", "GetReward"]);
  bag.mockRestore();
  view.close();
});
