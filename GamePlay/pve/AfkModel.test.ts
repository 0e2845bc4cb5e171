import { expect, test } from "vitest";
import { IDLE_SECONDS } from "#content/settings";
import { Setting } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { openScreen, tap, wait } from "#testing";
import { hint } from "#uikit/sampleHint";
import { play } from "../../server/testing/play";

test("income fills up to the cap, a take empties it, and counts go back only with a new day", () => {
  play();
  const model = getModel("AfkModel");
  const now = getModel("UserModel").getServerTime();
  const worked = (takeTime: number) => {
    model.updateData({ takeTime });
    return model.getWorkedTime();
  };
  expect([worked(now - 60), worked(now - 1e6), worked(now + 5)]).toEqual([60, Setting[IDLE_SECONDS], 0]);

  expect(model.getMainFreeRed()).toBe(true);
  model.updateData({ quickFree: 1 });
  model.updateData({ quickFree: 0 });
  expect([model.freeTimes, model.getMainFreeRed()]).toEqual([1, false]);
  model.setData({ takeTime: now, quickFree: 0, quickBuy: 0 });
  model.setEnterFlag();
  expect([model.freeTimes, model.getMainFreeRed()]).toEqual([0, false]);
});

test("a chapter's reward is due once it is cleared, one after the other", async () => {
  play((call) => {
    call.player.battle.stageId = 70125;
    call.player.battle.takeChapter = 1;
  });
  const model = getModel("AfkModel");
  expect([model.currChapter, model.getAfkPreRewards().length, model.checkCanGetReward()]).toEqual([3, 4, true]);
  const { ui } = await openScreen("AfkDialog", {});
  tap(ui.chapter);
  expect([getModel("BattleModel").takeChapter, model.checkCanGetReward()]).toEqual([2, false]);
});

test("each part of the street can be paid by itself, with those before it", async () => {
  play((call) => {
    call.player.battle.stageId = 70135;
  });
  const { ui } = await openScreen("AfkRewardDialog", undefined);
  tap(ui.chapters.cells[1]!.ui.reward1);
  const model = getModel("AfkModel");
  expect([1, 2, 3, 4].map((chapter) => model.getChapterState(chapter))).toEqual([3, 3, 0, 1]);
});

test("the shop's income can be looked at place by place, as far as the next one", async () => {
  play((call) => {
    call.player.battle.stageId = 70105;
  });
  const { ui } = await openScreen("AfkDialog", {});
  const [here, arrows] = [ui.rate1.text, () => [ui.left.visible, ui.right.visible]];
  expect(arrows()).toEqual([false, true]);
  tap(ui.more);
  tap(ui.right);
  expect(arrows()).toEqual([true, false]);
  tap(ui.stages.cells[0]!.ui.ground);
  expect([ui.stages.cells[0]!.ui.number.text, here, ui.rate1.text]).toEqual(["11", "180/小时", "540/小时"]);
});

test("the main line goes on behind the income, which grows with it", async () => {
  const { change } = play((call) => {
    call.player.battle.stageId = 70106;
    call.player.afk.takeTime -= 1e5;
  });
  const { ui } = await openScreen("AfkDialog", {});
  const before = ui.worked.text;
  change((call) => {
    call.player.battle.stageId = 70107;
  });
  wait(1000);
  expect([before, ui.worked.text]).toEqual(["钱箱满啦，1440金币等您收", "钱箱满啦，2880金币等您收"]);
});

test("the hint says what the bosses add, as it is", async () => {
  play(({ player }) => {
    player.battle.stageId = 70136;
    player.mainBoss.stage.stageId = 3004;
  });
  const { ui } = await openScreen("ComLanHint", hint({}));
  expect(ui.lines.cells.map(({ boss, total }) => [total.text, boss.visible && boss.text])).toEqual([
    ["2059/小时", "首领：+79.2 (4%)"],
    ["17/小时", "首领：+4 (30.8%)"],
    ["44/小时", false],
  ]);
});
