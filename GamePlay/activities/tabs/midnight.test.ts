/*
 * Opens a tabbed view on one activity, moves the clock past its end and checks that its page is
 * gone without errors. One sample does this with another screen on top.
 */
import { expect, test } from "vitest";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { errors, openScreen, until, wait } from "#testing";
import { playAnew } from "../../../server/testing/play";

const SECOND = 1000;

test.each([
  ["NormalActView", "ActCarnivalLayer", 300, 3, ""],
  ["NormalActView", "ActCarnivalLayer", 300, 3, ", below another screen"],
  ["ActivityWelfareView", "DailyRechargeLayer", 263, 17, ""],
] as const)("%s: %s (%s, day %s) makes room when its event has ended overnight%s", async (...sample) => {
  const [view, page, actId, day, below] = sample;
  const game = playAnew((call) => {
    call.player.battle.stageId = firstStage + 140;
  });
  // The game starts on day 1, so day 3 takes 2 returns.
  game.comeBack(day - 1);
  const shown = () => ViewManager.Instance().getCurView()?.layers[0]?.className;
  await openScreen(view, { actId });
  await until(() => shown() === page);
  const { endT = 0 } = getModel("ActivityModel").getActivityByActId(actId)!;
  if (below) await openScreen("MailView");
  // The phone slept: the new day's data are there before a clock has struck.
  game.game.clock.shift((endT + 1 - getModel("UserModel").getServerTime()) * SECOND);
  game.change(() => {});
  // Longer than the one second between two comparisons in `TabsView`.
  wait(2 * SECOND);
  // A covered view skips its comparisons, so the old page can only go once the mail closes and the
  // tabs show again.
  if (below) ViewManager.Instance().getCurView()!.close();
  wait(2 * SECOND);
  expect(shown()).not.toBe(page);
  expect(errors).toEqual([]);
});
