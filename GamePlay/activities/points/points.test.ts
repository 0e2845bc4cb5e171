/*
 * Plays the tip jar and the swap list through requests to the server and through their screens.
 * `beforeEach` builds a new game for each test, and the helpers read the current `game`, so a test
 * that replaces it moves them along. Claims and swaps go through `wasGiven`, which turns an answer
 * into true or false; what is held is read from the client's models, letters from the server's
 * player.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { FAIR_TICKET, TEA, TIP } from "#content/items";
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import { errors, openScreen, reconnect, tap, until, wait } from "#testing";
import { credit, grant } from "../../../server/features/items";
import { did } from "../../../server/features/tasks";
import { type Play, playAnew } from "../../../server/testing/play";
import { samplePage } from "../samplePage";
import type { LimitRechargeLayer } from "../tasks/LimitRechargeLayer";
import type { ActScoreLayer } from "./ActScoreLayer";
import { jarGifts, jarOf } from "./pointRules";

const views = ViewManager.Instance();
const [JAR, SWAPS] = [12, 13];
const run = { openId: JAR, actId: 301 };
const model = () => getModel("ActivityActScoreModel");
const held = (item: number) => getModel("ItemModel").getCountByItemId(item);
let game: Play;

/**
 * Goes by the first number of a task's first condition, so a task is found by its kind and no test
 * depends on its id.
 */
const taskOf = (kind: number) => jarOf().actTask.find((id) => tab.actTask[id]!.condition[0]![0] === kind)!;
/**
 * `given` is read as soon as `send` returns, so this works only while the answer comes within the
 * same call. A refusal leaves it false.
 */
function wasGiven(send: (given: () => void) => void): boolean {
  let given = false;
  send(() => {
    given = true;
  });
  return given;
}
const take = (kind: number) =>
  wasGiven((given) => ask("ActScoreServer", "GetDailyReward", { openId: JAR, taskId: taskOf(kind) }, given));
const takeGift = (stageId: number) =>
  wasGiven((given) => ask("ActScoreServer", "GetStageReward", { openId: JAR, stageId }, given));
/**
 * Read anew at each call, so it follows `game` when a test starts another one.
 */
const letters = () => game.game.read(game.id).own.mails.filter(({ id }) => id === 22);
const comeBack = (days = 1) => game.comeBack(days);

beforeEach(() => {
  game = playAnew(
    ({ player }) => {
      player.battle.stageId = firstStage + 30;
    },
    23,
    "2027-03-01 10:00",
  );
  game.game.arrive(game.id);
  game.change(() => {});
});

test("tasks begin anew each midnight; what was done by then is paid, minutes online, too", () => {
  game.change((call) => did(call, TaskCond.TakeIncome, 2));
  // The second claim of the same task is refused, and so is the one for minutes, as no time has
  // passed yet.
  expect([take(TaskCond.TakeIncome), take(TaskCond.TakeIncome), take(TaskCond.Minutes)]).toEqual([true, false, false]);
  game.game.clock.shift(20 * 60_000);
  // One claim has put 10 tips into the jar, which is too few for the first gift.
  expect([held(TIP), takeGift(1)]).toEqual([10, false]);
  comeBack(1);
  // For being there, and for the minutes: their tips are in the jar, the rest lies in a letter.
  expect([held(TIP), letters()[0]!.attach.length]).toEqual([30, 2]);
  // Yesterday's work no longer counts. Done again, the task pays 10 more: 30 + 10 = 40.
  expect(take(TaskCond.TakeIncome)).toBe(false);
  game.change((call) => did(call, TaskCond.TakeIncome, 2));
  expect([take(TaskCond.TakeIncome), held(TIP)]).toEqual([true, 40]);
});

test("gifts wait for tips; the rest comes by letter, and the next jar is empty", () => {
  game.change((call) => credit(call, TIP, 100));
  expect(model().getStageInfo(run, 2)).toEqual({ taken: false, canTaken: true });
  // Gift 1 can be taken once; gift 3 stays out of reach with 100 tips.
  expect([takeGift(1), takeGift(1), takeGift(3)]).toEqual([true, false, false]);
  // Gift 2 is left unclaimed on purpose: its award has to turn up in a letter once this jar is
  // over.
  comeBack(8);
  const gifts = letters().flatMap(({ attach }) => attach.map(({ id, count }) => [id, count]));
  expect(gifts).toContainEqual(jarGifts()[1]!.award);
  expect([held(TIP), takeGift(2)]).toEqual([0, false]);
});

test("whoever is below its stage, or was here before the jar came, is paid for no day of it, and hears of none", () => {
  // Starts a day earlier than `beforeEach` does, so the player is there before the jar. It returns
  // the tips held on each of the next eight days, and leaves `game` set to this player.
  const weekOfTheJar = (stageId: number) => {
    game = playAnew(({ player }) => void (player.battle.stageId = stageId), 22, "2027-02-28 10:00");
    game.game.arrive(game.id);
    game.change((call) => did(call, TaskCond.TakeIncome, 2));
    game.game.clock.shift(40 * 60_000);
    return Array.from({ length: 8 }, () => {
      comeBack(1);
      // Each day gets its minutes online after the return, so there is something to pay at the
      // following midnight.
      game.game.clock.shift(40 * 60_000);
      return held(TIP);
    });
  };
  // `letters()` has to stand second: entries are evaluated in order, and it must read the game
  // that the first one has made.
  expect([weekOfTheJar(firstStage + 10), letters()]).toEqual([Array(8).fill(0), []]);
  const tips = weekOfTheJar(firstStage + 30);
  // No tips on the first day, although tasks were done the day before; some on the second; none on
  // the last, when letters have come instead.
  expect([tips[0], tips[1]! > 0, tips.at(-1), letters().length > 0]).toEqual([0, true, 0, true]);
});

test("the jar fills with a claim, and whoever sits in it climbs out at the last gift", async () => {
  const page = (await openScreen("ActScoreLayer", samplePage(JAR)())) as unknown as ActScoreLayer;
  tap(page.ui.tasks.cells[0]!.ui.task.ui.action);
  await until(() => views.getCurDialogName() === "GetReward");
  views.getCurDialog()!.close();
  wait(1500);
  expect([page.ui.score.text, page.ui.out.visible]).toEqual(["10", false]);
  // With the 10 from the claim this makes 310 tips, enough for the swimmer to give way to the
  // figure outside.
  game.change((call) => credit(call, TIP, 300));
  wait(1500);
  expect([page.ui.out.visible, page.ui.swimmer.visible, errors]).toEqual([true, false, []]);
});

test("who has to wait for a task may tell friends meanwhile, where the platform can", async () => {
  const shares = getModel("ShareModel");
  // Both methods are replaced: the first so that the button to share appears, the second so that
  // the call is only recorded.
  vi.spyOn(shares, "canShare").mockReturnValue(true);
  const share = vi.spyOn(shares, "share").mockReturnValue();
  const page = (await openScreen("ActScoreLayer", samplePage(JAR)())) as unknown as ActScoreLayer;
  const buttons = page.ui.tasks.cells.map(({ ui }) => ui.task.ui.action);
  // Exactly one row may offer to share: the first match is tapped, and `others` must be empty.
  const [waits, ...others] = buttons.filter(({ text }) => text === "分享");
  tap(waits!);
  expect([others, share.mock.calls.map(([type, , reward]) => [type > 1 && type < 9, reward])]).toEqual([
    [],
    [[true, false]],
  ]);
});

test("swaps cost what they say, as often as they say", async () => {
  const [first] = tab.activity[302]!.task!;
  const swap = (num: number, id = first!) =>
    wasGiven((given) => ask("ActNormalServer", "ActExchangeItem", { openId: SWAPS, num, id }, given));
  expect([swap(1), swap(0), swap(1, 25001)]).toEqual([false, false, false]);
  game.change((call) => grant(call, [[TEA, 40]]));
  // Four swaps turn 40 tea into 20 and give 4 tickets, so one costs 5 tea. Six would cost 30,
  // which the player has, so it is the limit that refuses them. Two more after the four fail for
  // the same reason, though 20 tea would pay for them.
  expect([swap(6), swap(4), swap(2)]).toEqual([false, true, false]);
  expect([held(TEA), held(FAIR_TICKET)]).toEqual([20, 4]);
  const page = (await openScreen("LimitRechargeLayer", samplePage(SWAPS)())) as unknown as LimitRechargeLayer;
  const button = () => page.ui.swaps.cells[0]!.ui.swap;
  tap(button());
  await until(() => views.getCurDialogName() === "Wd2_15");
  views.getCurDialog()!.close();
  // The dialog was closed without a swap, so one is still left: 4 + 1 = 5 uses up the limit.
  expect([swap(1), errors]).toEqual([true, []]);
  wait(100);
  // What is done stands last.
  expect(page.ui.swaps.cells.at(-1)!.ui.swap.text).toBe("换完了");
});

test("whoever swaps another number while the line is down swaps once", async () => {
  game.change((call) => grant(call, [[TEA, 40]]));
  const page = (await openScreen("LimitRechargeLayer", samplePage(SWAPS)())) as unknown as LimitRechargeLayer;
  net.cut(true);
  // The first round confirms the number as offered, the second raises it before confirming. Both
  // happen while the line is cut.
  for (const more of [false, true]) {
    tap(page.ui.swaps.cells[0]!.ui.swap);
    await until(() => views.getCurDialogName() === "Wd2_15");
    const { ui } = views.getCurDialog() as unknown as View<"Wd2_15">;
    if (more) tap(ui.amount.ui.plus);
    tap(ui.ok);
    wait(500);
  }
  await reconnect();
  // One ticket means that only the first order went through; the larger one was not added to it.
  expect(held(FAIR_TICKET)).toBe(1);
});
