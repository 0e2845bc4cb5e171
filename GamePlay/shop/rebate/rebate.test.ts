/*
 * Plays the rebate from a purchase to the claimed gifts against a real game server, and checks how
 * things are joined in a sentence. The first test adds its own run to the shared calendar table
 * and removes it at the end.
 */
import { expect, test } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { errors, openScreen, tap, until, wait } from "#testing";
import { grantProduct } from "../../../server/features/recharge";
import { play } from "../../../server/testing/play";
import { samplePage } from "../../activities/samplePage";
import type { GetReward } from "../../uikit/popups/rewards/GetReward";
import { thingsText } from "./thingsText";

const RUN = 90;

test("what was paid before the opening comes back twice, once", async () => {
  const views = ViewManager.Instance();
  views.returnLogin();
  errors.length = 0;
  const game = play((call) => grantProduct(call, 2));
  // No calendar has it.
  const calendar = tab.activityOpen as { [id: number]: object };
  calendar[RUN] = { id: RUN, actId: 299, acType: 24, area: 2, day: 1, lasts: 7 };
  // One day in milliseconds; product 2 was granted before it, so the purchase lies ahead of the
  // run.
  game.game.clock.shift(86_400_000);
  game.change(() => {});
  const model = getModel("ActTestRechargeRebateModel");
  const before = getModel("ItemModel").getDiamonNum();
  const { ui } = await openScreen("ActTestRechargeRebateLayer", samplePage(RUN)());
  // 30 yuan come back as 600 diamonds, 20 for each yuan.
  expect([model.getRedPoint(), ui.total.text, ui.lines.cells.map(({ line }) => line.text)]).toEqual([
    ...[true, "试营业时您付了30元。", ["第1次试营业：30元，还您钻石*600"]],
  ]);
  tap(ui.take);
  await until(() => views.getCurDialogName() === "GetReward");
  (views.getCurDialog() as unknown as GetReward).closeAni();
  wait(1000);
  game.change(() => {});
  const diamonds = getModel("ItemModel").getDiamonNum() - before;
  expect([diamonds, ui.take.visible, model.getRedPoint(), errors]).toEqual([600, false, false, []]);
  // The button is hidden by now, so the request goes out directly: the server itself must refuse a
  // second claim.
  expect(net.answer("RebateActServer", "TakeReward", { openId: RUN, id: 299 }).result!.code).toBe(RET.Refused);
  // Model and table are shared, so both are put back.
  model.setHasGetReward(false);
  delete calendar[RUN];
});

test("things in a sentence", () => {
  // One thing gets no ending; two are joined by a comma and closed with a full stop.
  expect([
    thingsText([["A", 2]]),
    thingsText([
      ["A", 1],
      ["B", 3],
    ]),
  ]).toEqual(["A*2", "A*1,B*3。"]);
});
