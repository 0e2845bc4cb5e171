/*
 * Plays the party through with a fresh game for each test. `comeBack` moves the days,
 * `game.change` alters the player on the server's side, and `asked` makes a claim as the client
 * would; the results are then read from the model, the letters or the open page.
 */
import { beforeEach, expect, test } from "vitest";
import { CANDY } from "#content/items";
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { errors, openScreen, tap, until, wait } from "#testing";
import { credit } from "../../../server/features/items";
import { did } from "../../../server/features/tasks";
import { type Play, playAnew } from "../../../server/testing/play";
import { ChatType } from "../../chat/tabs";
import type { Price } from "../../shared/itemRules";
import { samplePage } from "../samplePage";
import type { ActCarnivalLayer } from "./ActCarnivalLayer";
import { daysOfTasks, partyGifts } from "./partyRules";

const views = ViewManager.Instance();
const model = () => getModel("ActivityCarnivalModel");
const openId = 4;
const run = { openId };
let game: Play;

const comeBack = (days = 1) => game.comeBack(days);
/**
 * Gives the items shown in the answer as pairs of id and count. Without an answer it stays
 * undefined, which is how the tests recognise a refusal; this needs the callback to run before
 * `ask` returns.
 */
function asked(method: "GetDailyReward" | "GetStageReward", id: number): Price[] | undefined {
  let came: Price[] | undefined;
  const told = ({ show }: { show: readonly { id: number; count: number }[] }) => {
    came = show.map(({ id, count }) => [id, count]);
  };
  if (method === "GetDailyReward") ask("CarnivalServer", method, { openId, taskId: id }, told);
  else ask("CarnivalServer", method, { openId, stageId: id }, told);
  return came;
}
/**
 * The first task of that day whose first condition is of this kind. The tests rely on there being
 * one.
 */
const taskOf = (day: number, kind: number) =>
  daysOfTasks()[day - 1]!.find((id) => tab.actTask[id]!.condition[0]![0] === kind)!;
/**
 * Read from the server's record of the player, not from a model of the client.
 */
const letters = () => game.game.read(game.id).own.mails.filter(({ id }) => id === 22);

// The player is set 30 stages past the first before arriving.
beforeEach(() => {
  game = playAnew(({ player }) => {
    player.battle.stageId = firstStage + 30;
  });
  game.game.arrive(game.id);
});

test("everybody's third day opens it, and each day's tasks count from that day on", () => {
  // One return makes it the second day, still without a party; the next one opens it.
  comeBack(1);
  expect(getModel("ActivityModel").getOpenByOpenId(openId)).toBe(undefined);
  comeBack(1);
  game.change((call) => did(call, TaskCond.WinStage, 5));
  // Both tasks ask for won stages, but the second belongs to a day that is not open yet and must
  // be refused despite the five wins.
  const [first, second] = [taskOf(1, TaskCond.WinStage), taskOf(2, TaskCond.WinStage)];
  expect([asked("GetDailyReward", second), asked("GetDailyReward", first)]).toEqual([
    undefined,
    tab.actTask[first]!.reward,
  ]);
  comeBack(1);
  const progress = (day: number) =>
    model()
      .tasksOf(openId, day)
      .find(({ row }) => row.id === taskOf(day, TaskCond.WinStage))!;
  // The five wins came before the second day opened, so its own task starts at 0.
  expect([progress(2).shown, model().openDays(openId)]).toEqual([0, 2]);
  // Yesterday's can still be done.
  game.change((call) => did(call, TaskCond.TakeIncome, 2));
  expect(asked("GetDailyReward", taskOf(1, TaskCond.TakeIncome))).toHaveLength(2);
});

test("what somebody says in the chat counts, too", () => {
  comeBack(3);
  // Opens all systems, so that the chat is not held back by one still locked.
  for (const id of Object.keys(tab.systemOpen))
    game.change(({ player }) => void (player.clDBSave.systemOpen[Number(id)] = true));
  const chat = getModel("ChatModel");
  chat.InitChat();
  wait(2000);
  chat.sendMsg(ChatType.World, "今天吃什么？");
  wait(500);
  const talks = model()
    .tasksOf(openId, 2)
    .find(({ row }) => row.id === taskOf(2, TaskCond.Talk))!;
  expect([talks.shown, errors]).toEqual([1, []]);
});

test("candy brings gifts, each once", () => {
  comeBack(2);
  const [gift, next] = partyGifts();
  // There is no candy yet, so no gift is due; the dot can only come from a task that is ready to
  // claim.
  expect([asked("GetStageReward", 1), model().getRedPoint(run)]).toEqual([undefined, true]);
  game.change((call) => credit(call, CANDY, 40));
  expect(model().giftsDue(openId)).toEqual([1]);
  // Claims run in the order written: the first succeeds, the second repeats it, and the third asks
  // for a gift that 40 candies do not reach.
  expect([asked("GetStageReward", 1), asked("GetStageReward", 1), asked("GetStageReward", next!.id)]).toEqual([
    [gift!.award],
    undefined,
    undefined,
  ]);
  expect(model().checkItemHasTaken(openId, 1)).toBe(true);
});

test("when it is over, candy for what was done counts, gifts come by letter, and no candy stays", () => {
  comeBack(2);
  game.change((call) => {
    credit(call, CANDY, 20);
    did(call, TaskCond.TakeIncome, 2);
  });
  comeBack(7);
  const { reward } = tab.actTask[taskOf(1, TaskCond.TakeIncome)]!;
  // The first entry of either reward is the candy. `slice(1)` drops it below, since it goes into
  // the score and not into the letter.
  const here = tab.actTask[taskOf(1, TaskCond.Here)]!.reward;
  // 20 + 10 for the income + 10 for being there.
  const left = new Map([...here.slice(1), ...reward.slice(1)]);
  const [[item, count]] = [partyGifts()[0]!.award];
  // The gift may be an item that the tasks bring as well, so its count is added to what is there.
  left.set(item, (left.get(item) ?? 0) + count);
  expect(letters().map(({ attach }) => new Map(attach.map(({ id, count }) => [id, count])))).toEqual([left]);
  expect([getModel("ItemModel").getCountByItemId(CANDY), asked("GetStageReward", 1)]).toEqual([0, undefined]);
});

test("from the screen: a claim feeds the dragon, and midnight lights the next lantern", async () => {
  comeBack(2);
  const page = (await openScreen("ActCarnivalLayer", samplePage(openId)())) as unknown as ActCarnivalLayer;
  const lamps = () => page.ui.lanterns.cells.map(({ paper }) => paper.pic.replace("tex/party/", ""));
  expect(lamps()).toEqual(["now", ...Array(6).fill("shut")]);
  tap(page.ui.tasks.cells[0]!.ui.task.ui.action);
  await until(() => views.getCurDialogName() === "GetReward");
  // While the prize is on show the page still has the old score, although the item model already
  // holds 10. It catches up once the dialog is closed.
  expect([page.ui.score.text, getModel("ItemModel").getCountByItemId(CANDY)]).toEqual(["0", 10]);
  views.getCurDialog()!.close();
  wait(600);
  expect(page.ui.score.text).toBe("10");
  comeBack(1);
  // Longer than the second between two looks of the page at the open days, so that one falls
  // within it.
  wait(1100);
  expect([lamps().slice(0, 3), errors]).toEqual([["open", "now", "shut"], []]);
});
