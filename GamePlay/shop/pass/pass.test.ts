/*
 * Plays the season pass against a server running in the test, from the pure level rules up to taps
 * on the page. Each test gets a new player on the first day of season 90, with 100 vouchers and no
 * other event open. Helpers change the server's state directly or send requests as the client
 * would, and the tests then compare the server's data with what SeasonPassModel and the screens
 * show. Days pass only through comeBack.
 */
import { afterAll, beforeEach, expect, test } from "vitest";
import { COALS, DIAMONDS, LUNCH, VOUCHER } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { firstStage } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { summed } from "#shared/itemRules";
import { errors, openScreen, tap, until, wait } from "#testing";
import { countOf, credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import { did } from "../../../server/features/tasks";
import { type Play, play } from "../../../server/testing/play";
import { samplePage } from "../../activities/samplePage";
import type { Price } from "../../shared/itemRules";
import type { GetReward } from "../../uikit/popups/rewards/GetReward";
import { boxesOf, levelOf, levelWithin, progressOf, scoreFor, seasonLevels } from "./passRules";

const views = ViewManager.Instance();
const SEASON = 90;
/**
 * A function, so that the table is read when a test runs and not when the module loads.
 */
const PASS = () => tab.seasonFund[1]!.rechargeId;
interface Shown {
  id: number;
  count: number;
}
let game: Play;

beforeEach(() => {
  views.returnLogin();
  ModelManager.reset();
  errors.length = 0;
  // A Saturday, and the season's first day.
  game = play(
    (call) => {
      call.player.battle.stageId = firstStage + 30;
      credit(call, VOUCHER, 100);
    },
    1,
    "2027-03-13 12:00",
  );
  // Other events send letters, too.
  tab.activityOpen = { [SEASON]: tab.activityOpen[SEASON] };
  // The same day again, now with the shortened table of events.
  comeBack(0);
});
// beforeEach replaces a table that is shared, so the full set is put back at the end.
afterAll(() => fillTab(tables));
const comeBack = (days = 1) => game.comeBack(days);
const season = () => game.game.read(game.id).data.act.seasonFund[0]!;
const owned = (item: number) => game.game.look((world) => countOf(world.for(game.id)!, item));
/**
 * Sets the score alone; gifts already taken and tasks stay as they are.
 */
const score = (totalScore: number) =>
  game.change(({ player }) => void Object.assign(player.act.seasonFund[0]!, { totalScore }));
type Method = "TakeReward" | "TakeTaskScore" | "TakeBoxReward" | "BuyScore";
/** What came, or the code of the refusal. */
function ask(method: Method, request: object): Price[] | number {
  // The season's number is put in for all requests, so callers name only what differs.
  const { result } = net.answer("SeasonFundServer", method, { openId: SEASON, ...request } as never);
  game.change(() => {});
  return result!.code === RET.Success ? result!.show.map(({ id, count }: Shown): Price => [id, count]) : result!.code!;
}
/**
 * Adds up equal items and orders them by id, so that only the totals matter in a comparison.
 */
const sorted = (prices: readonly Price[]) => summed(prices).sort(([a], [b]) => a - b);

// Level 9 begins at 900, level 10 at 1000 and level 11 at 1150. So 250 points lead from 9 to 11,
// while 249 stop at 10. Five levels from 49 cost only the 200 points of the one that is left.
test("levels begin at their score, and the way through them never gets shorter", () => {
  const rows = seasonLevels();
  const steps = rows.slice(1).map((row, i) => row.score - rows[i]!.score);
  expect(steps.every((step, i) => !i || step >= steps[i - 1]!)).toBe(true);
  const top = rows.at(-1)!;
  expect([0, 99, 100, 1149, 1150, top.score - 1, top.score, 1e6].map(levelOf)).toEqual([0, 0, 1, 10, 11, 49, 50, 50]);
  expect([progressOf(1100), progressOf(top.score + 70)]).toEqual([
    [100, 150],
    [200, 200],
  ]);
  // Diamonds for exactly two levels, and for one less than that.
  expect([levelWithin(9, 250), levelWithin(9, 249), levelWithin(9, 0), scoreFor(49, 5)]).toEqual([11, 10, 9, 200]);
  // 1040 points beyond the top less one taken box of 500 leave 540: one box waits and the next
  // holds 40.
  expect(boxesOf({ totalScore: top.score + 1040, takenBoxNum: 1 }, 500)).toEqual({ waiting: 1, filled: 40 });
  expect(boxesOf({ totalScore: 300 }, 500)).toEqual({ waiting: 0, filled: 0 });
});

// With 300 points levels 0 to 3 are reached. Row ids are one higher than levels, so ids 1 to 4 can
// be claimed and 5 is refused.
test("a claim pays every reached level up to its own, with the pass on both sides", () => {
  score(300);
  const gifts = (from: number, to: number, side: "freeGift" | "payGift") =>
    seasonLevels()
      .slice(from, to)
      .flatMap((row) => row[side]);
  expect(ask("TakeReward", { id: 5 })).toBe(RET.Refused);
  expect(ask("TakeReward", { id: 2 })).toEqual(gifts(0, 2, "freeGift"));
  expect(ask("TakeReward", { id: 2 })).toBe(RET.Refused);
  // The free gifts of rows 1 and 2 are gone by now, but the pass opens its own side from row 1.
  // The next claim therefore brings free gifts for two rows and paid ones for four.
  game.change((call) => grantProduct(call, PASS()));
  expect(getModel("SeasonPassModel").getRedPoint()).toBe(true);
  expect(sorted(ask("TakeReward", { ids: [1, 2, 3, 4] }) as Price[])).toEqual(
    sorted([...gifts(2, 4, "freeGift"), ...gifts(0, 4, "payGift")]),
  );
  expect([getModel("SeasonPassModel").getRedPoint(), ask("TakeReward", { id: 4 })]).toEqual([false, RET.Refused]);
});

test("tasks score; some are only for the pass, a new one comes every day and more every Monday", () => {
  const model = getModel("SeasonPassModel");
  const { dailyTaskIds, normalTaskIds, specialTaskIds } = season();
  // Does enough for a normal task and a special one; the special one still can't be claimed,
  // because the pass is missing.
  game.change((call) => {
    for (const kind of [TaskCond.TakeIncome, TaskCond.Hire, TaskCond.QuickWork]) did(call, kind, 20);
  });
  const [special] = specialTaskIds as [number];
  expect([model.canClaimTask(normalTaskIds[0]!), model.canClaimTask(special)]).toEqual([true, false]);
  expect([ask("TakeTaskScore", { id: normalTaskIds[0] }), ask("TakeTaskScore", { id: special })]).toEqual([
    [[COALS, 250]],
    RET.Refused,
  ]);
  game.change((call) => grantProduct(call, PASS()));
  // 250 points from the normal task and 300 from the special one make 550.
  expect([ask("TakeTaskScore", { id: special }), season().totalScore]).toEqual([[[COALS, 300]], 550]);
  // Monday. What was done on the first day and not claimed counts all the same.
  expect(model.getLockTaskData().fData.seasonTask).toEqual([[1, 4]]);
  // Two days after the Saturday. The first day's unclaimed daily task adds 150 to the 550, and the
  // 13 jobs are 8 normal, 4 special and 1 daily.
  comeBack(2);
  expect([season().normalTaskIds.length, season().specialTaskIds.length, season().totalScore]).toEqual([8, 4, 700]);
  expect(season().dailyTaskIds).not.toEqual(dailyTaskIds);
  expect(season().task.jobs.length).toBe(13);
  expect(ask("TakeTaskScore", { id: season().dailyTaskIds[0] })).toBe(RET.Refused);
});

// A score of 190 is level 1 with 90 points into it. Prices run from the start of level 1, so two
// levels cost 200 diamonds and the 90 points are kept: 190 becomes 390.
test("levels cost diamonds from where the player's own begins; score beyond the last one fills lunch boxes", () => {
  score(190);
  // Credits the difference, which may be negative, so that the player owns exactly 200.
  game.change((call) => credit(call, DIAMONDS, 200 - countOf(call, DIAMONDS)));
  const model = getModel("SeasonPassModel");
  expect([model.getBuyLevel(), model.getCostForItemBuy(2)]).toEqual([3, 200]);
  // Level 4 would cost 300 diamonds, level 1 is already reached, and 1.5 is no level.
  expect([ask("BuyScore", { level: 4 }), ask("BuyScore", { level: 1 }), ask("BuyScore", { level: 1.5 })]).toEqual([
    RET.ItemNotEnough,
    RET.Refused,
    RET.Refused,
  ]);
  expect([ask("BuyScore", { level: 3 }), owned(DIAMONDS), season().totalScore]).toEqual([[[COALS, 200]], 0, 390]);
  expect(ask("TakeBoxReward", {})).toBe(RET.Refused);
  // 1100 points beyond the top fill two boxes of 500 with three lunches each; the 100 left over
  // are not enough for a third.
  score(seasonLevels().at(-1)!.score + 1100);
  expect([ask("TakeBoxReward", {}), ask("TakeBoxReward", {})]).toEqual([[[LUNCH, 6]], RET.Refused]);
});

test("a season of which half is claimed: all of it arrives, and a pass paid for too late comes as diamonds", () => {
  game.change((call) => grantProduct(call, PASS()));
  const claimed: Price[] = [];
  // Nine visits three days apart, with every kind of task done on each. Gifts are claimed on
  // visits 3, 6 and 9, the task scores never.
  for (let visit = 1; visit < 10; visit++) {
    game.change((call) => {
      for (const kind of new Set(Object.values(tab.seasonFundTask).map((row) => row!.condition[0][0])))
        did(call, kind, 80);
    });
    // The highest reached row has the id level + 1, and one claim takes all rows up to it.
    if (visit % 3 === 0) claimed.push(...(ask("TakeReward", { id: levelOf(season().totalScore) + 1 }) as Price[]));
    comeBack(3);
  }
  // Today's tasks have counted by themselves; all others were done and never claimed.
  expect(levelOf(season().totalScore)).toBe(12);
  // The day on which the next run, numbered 100 higher, takes over with a fresh score and without
  // the pass.
  comeBack(1);
  expect(season()).toMatchObject({ openId: SEASON + 100, totalScore: 0, recharge: false });
  const letters = game.game.read(game.id).own.mails.filter(({ id }) => id === 22);
  const left = letters.flatMap(({ attach }) => attach.map(({ id, count }): Price => [id, count]));
  const all = seasonLevels().flatMap((row) => [...row.freeGift, ...row.payGift]);
  // The whole score of the season: nine daily tasks of 150, twenty normal ones of 250 and ten
  // special ones of 300. What exceeds the last level is divided into boxes of 500.
  const boxes = Math.floor((9 * 150 + 20 * 250 + 10 * 300 - seasonLevels().at(-1)!.score) / 500);
  // Claims and letters together must give each gift exactly once; items in the letters that are no
  // gift of the ladder are left out.
  expect(sorted([...claimed, ...left.filter(([item]) => all.some(([known]) => known === item))])).toEqual(
    sorted([...all, [LUNCH, 3 * boxes]]),
  );

  // The next pass, paid for twice at the platform.
  const paid = (order: string) => game.change((call) => grantProduct(call, PASS(), order));
  // Two different orders are two payments. The first brings the pass, the second a letter with 680
  // diamonds.
  paid("one");
  paid("two");
  const late = game.game.read(game.id).own.mails.find(({ id }) => id === 23)!;
  expect([season().recharge, late.attach.map(({ id, count }) => [id, count])]).toEqual([true, [[DIAMONDS, 680]]]);
});

test("on its page: locks drop off with the pass, and one tap claims all", async () => {
  // Makes rows 1 to 4 reachable, so the first row offers its free gift while its paid one is still
  // locked.
  score(300);
  const { ui } = await openScreen("SeasonPassLayer", samplePage(SEASON)());
  wait(1000);
  const [row] = ui.rows.cells;
  expect([row!.ui.takeFree.visible, row!.ui.takePaid.visible, row!.ui.paid.cells[0]!.lock.visible]).toEqual([
    ...[true, false, true],
  ]);
  // What is reached and locked leads to the offer.
  tap(row!.ui.paid.cells[0]!.gift);
  await until(() => views.getCurDialogName() === "SeasonBuySuperDialog");
  const offer = views.getCurDialog() as unknown as { ui: { buy: never } };
  tap(offer.ui.buy);
  await until(() => views.getCurDialogName() === "Wd1_6N");
  tap((views.getCurDialog() as unknown as { ui: { pay: never } }).ui.pay);
  wait(2000);
  // Paying closes the dialogs, takes 68 of the 100 vouchers and puts the button that claims all in
  // place of the offer.
  expect(views.getCurDialogName()).toBe("");
  expect([owned(VOUCHER), row!.ui.paid.cells[0]!.lock.visible, ui.buy.visible, ui.all.visible]).toEqual([
    ...[32, false, false, true],
  ]);
  tap(ui.all);
  await until(() => views.getCurDialogName() === "GetReward");
  (views.getCurDialog() as unknown as GetReward).closeAni();
  wait(1000);
  // One tap took the paid gifts up to row 4.
  expect([season().takenRechargeId, row!.ui.takePaid.visible, errors]).toEqual([4, false, []]);
});
