import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS, GOLD } from "#content/items";
import { tab } from "#content/tab";
import { endStage, firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { errors, openScreen, reconnect, tap, until, wait } from "#testing";
import { countOf, credit } from "../../../server/features/items";
import { type Play, play } from "../../../server/testing/play";
import { setLoaclDataWithUId } from "../../uikit/playerStorage";
import type { GetReward } from "../../uikit/popups/rewards/GetReward";
import { FOR_DIAMONDS, FREE, goldOf } from "./midasRules";

const views = ViewManager.Instance();
const model = () => getModel("MidasModel");
const STAGE = 30;
let game: Play;
const enter = (diamonds: number, stage = STAGE) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + stage - 1;
    credit(call, DIAMONDS, diamonds);
  });
};
beforeEach(() => {
  views.returnLogin();
  errors.length = 0;
  enter(1000);
});
const has = () => game.game.look((world) => [GOLD, DIAMONDS].map((item) => countOf(world.for(game.id)!, item)));
const touch = (costType: number, times: number) => {
  const [gold, diamonds] = has() as [number, number];
  const code = net.answer("MidasServer", "Touch", { costType, times }).result!.code;
  game.change(() => {});
  const [after, left] = has() as [number, number];
  return { code, gold: after - gold, paid: diamonds - left };
};

test("a pop brings an hour of work at least, once a day for nothing", () => {
  const least = goldOf(firstStage + STAGE - 1)!;
  expect(model().checkMidasRed()).toBe(true);
  const free = touch(FREE, 1);
  expect([free.code, free.paid, free.gold >= least, model().checkMidasRed()]).toEqual([RET.Success, 0, true, false]);
  expect(touch(FREE, 1)).toEqual({ code: RET.MidasTouchOverTimes, gold: 0, paid: 0 });
  game.game.clock.shift(24 * 3_600_000);
  expect(touch(FREE, 1).code).toBe(RET.Success);
});

test("for diamonds it gets dearer with each one, and ends for the day", () => {
  const [most, least] = [tab.reflashBuy[6]!.time, goldOf(firstStage + STAGE - 1)!];
  const five = touch(FOR_DIAMONDS, 5);
  expect([five.code, five.paid, five.gold >= 5 * least]).toEqual([RET.Success, 10 + 20 + 30 + 50 + 50, true]);
  expect(touch(FOR_DIAMONDS, most)).toEqual({ code: RET.MidasTouchOverTimes, gold: 0, paid: 0 });
  expect([touch(FOR_DIAMONDS, -1).code, touch(1, 1).code]).toEqual([RET.Refused, RET.Refused]);
  enter(25);
  expect([touch(FOR_DIAMONDS, 2).code, touch(FOR_DIAMONDS, 1).paid]).toEqual([RET.ItemNotEnough, 10]);
});

test("an answer names only what has changed: the price stays that of the next one", () => {
  send("MidasServer", "Touch", { costType: FOR_DIAMONDS, times: 2 });
  send("MidasServer", "Touch", { costType: FREE, times: 1 });
  expect([model().getNowBuyTimes(), model().getNowFreeTimes()]).toEqual([2, 0]);
});

test("what it brings grows with the stages, up to the last one", () => {
  const rows = Object.values(tab.midas).map((row) => row!);
  expect([goldOf(firstStage), goldOf(rows[1]!.stageId - 1), goldOf(rows[1]!.stageId)]).toEqual([
    ...[rows[0]!.minimum, rows[0]!.minimum, rows[1]!.minimum],
  ]);
  expect([goldOf(endStage)! > 0, goldOf(endStage + 1)]).toEqual([true, undefined]);
});

test("several at once: their whole price is asked for, once", async () => {
  setLoaclDataWithUId("midasItemId", false);
  touch(FREE, 1);
  const { ui } = await openScreen("MidasDialog");
  expect([ui.free.visible, ui.several.visible, ui.buy.ui.price.text]).toEqual([false, true, "10"]);
  tap(ui.several);
  expect(ui.buy.ui.price.text).toBe("160");
  tap(ui.buy);
  await until(() => views.getCurDialogName() === "Wd1_6N");
  tap((views.getCurDialog() as unknown as { ui: { pay: never } }).ui.pay);
  await until(() => views.getCurDialogName() === "GetReward");
  (views.getCurDialog() as unknown as GetReward).closeAni();
  wait(1000);
  expect([has()[1], model().getNowBuyTimes(), ui.buy.ui.price.text, errors]).toEqual([840, 5, "250", []]);
  setLoaclDataWithUId("midasItemId", false);
});

test("one, then several while the line is down: only the first is paid for, at the price that was named", async () => {
  setLoaclDataWithUId("midasItemId", false);
  touch(FREE, 1);
  const { ui } = await openScreen("MidasDialog");
  net.cut(true);
  for (const price of ["10", "160"]) {
    expect(ui.buy.ui.price.text).toBe(price);
    tap(ui.buy);
    await until(() => views.getCurDialogName() === "Wd1_6N");
    tap((views.getCurDialog() as unknown as { ui: { pay: never } }).ui.pay);
    await until(() => views.getCurDialogName() === "MidasDialog");
    tap(ui.several);
  }
  await reconnect();
  expect(has()[1]).toBe(990);
  setLoaclDataWithUId("midasItemId", false);
});

test("whoever has none left, or too few diamonds, is led on and pays nothing", async () => {
  enter(5);
  const jumps = vi.spyOn(views, "ShowView");
  const first = await openScreen("MidasDialog");
  tap(first.ui.buy);
  await until(() => jumps.mock.calls.some(([, name]) => name === "DiamondShopView"));
  jumps.mockRestore();
  views.returnLogin();
  enter(1000);
  game.change(({ player }) => void (player.midas.diamondTimes = 10));
  const { ui } = await openScreen("MidasDialog");
  tap(ui.buy);
  await until(() => views.getCurDialogName() !== "MidasDialog");
  expect([views.getCurDialogName(), has()[1]]).toEqual(["Wd2_3", 1000]);
});
