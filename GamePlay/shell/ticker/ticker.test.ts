/*
 * Both tests open the main screen for a player at stage 70103 with every system open, then read
 * the ticker's line while time is moved on. The first checks the order in which gains and news are
 * told, and that a tap runs the `open` of what stands there. The second checks that a finished
 * task goes to the line on the street, and to a floating panel behind another tab.
 */
import { expect, test, vi } from "vitest";
import { GOLD, MEDALS } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, until, wait } from "#testing";
import { play } from "../../../server/testing/play";
import { ShowRewardTips } from "../../uikit/rewardTips";

const enter = () => {
  play((call) => {
    call.player.battle.stageId = 70103;
    for (const id of Object.keys(tab.systemOpen).map(Number)) call.player.clDBSave.systemOpen[id] = true;
  });
  return openScreen("MainView", {});
};

test("the street's line tells one thing after the other: what was won, who is new, who calls; a tap leads there", async () => {
  const main = await enter();
  const { ticker } = main.battleUiView.ui;
  // Anything told at the opening has to end first, or the "+5" wouldn't be told at once.
  for (let s = 0; s < 30 && ticker.tells; s++) wait(1000);
  const [meet, visit] = [vi.fn(), vi.fn()];
  ShowRewardTips([{ id: GOLD, count: 5 }]);
  ticker.tell({ kind: "call", title: "c", text: "call", open: visit });
  ticker.tell({ kind: "newcomer", title: "n", text: "newcomer", open: meet });
  // The line is still busy with "+5", so this and the next gain wait together and become one line,
  // ahead of the waiting news. The newcomer then comes before the call, though it was told later.
  ShowRewardTips([{ id: GOLD, count: 7 }]);
  ShowRewardTips([{ id: MEDALS, count: 1 }]);
  const heard: string[] = [];
  // Looks every half second, less than the 2.5 or 4 seconds for which a line stands, so none is
  // missed.
  for (let i = 0; i < 80 && heard.at(-1) !== "call"; i++) {
    const { text } = ticker.ui.news;
    if (text !== heard.at(-1)) heard.push(String(text));
    if (text === "newcomer" && !meet.mock.calls.length) tap(ticker);
    wait(500);
  }
  // Whoever comes in this stage wants to be met, too.
  expect(heard.filter((text) => !text.endsWith("想认识您"))).toEqual([
    "+5 金币",
    "+7 金币  +1 进阶勋章",
    "newcomer",
    "call",
  ]);
  expect([meet.mock.calls.length, visit.mock.calls.length]).toEqual([1, 0]);
});

test("a finished task is told by the line; elsewhere it floats by, and then catches no finger", async () => {
  const main = await enter();
  const { ticker } = main.battleUiView.ui;
  const tasks = getModel("TaskModel");
  const [row] = tasks.getAchvCfg();
  const finish = () => {
    // Each row serves one call; once both are used up, the real method answers again.
    vi.spyOn(tasks, "getMainTipsArray").mockReturnValueOnce([row!]).mockReturnValueOnce([row!]);
    tasks.reflashData("Achieve");
  };
  const { TaskTipLayer } = ViewManager.Instance().layers;
  const panel = () =>
    (TaskTipLayer.kids[0]?.kids ?? []).flatMap((kid) => [kid, ...kid.kids]).find((kid) => kid.name === "panel");
  finish();
  for (let s = 0; s < 30 && ticker.ui.news.text !== row!.des; s++) wait(1000);
  expect([ticker.ui.news.text, panel()?.shown]).toEqual([row!.des, undefined]);
  tap(main.bottomUiNode.ui.tab2);
  finish();
  vi.spyOn(tasks, "getMainTipsArray").mockReturnValueOnce([row!]);
  ViewManager.Instance().showTaskTips();
  await until(() => panel()?.shown);
  await until(() => !panel()!.shown);
});
