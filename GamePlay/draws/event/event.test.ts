/*
 * Plays a star's days against the fake server and checks both what the client's models and screens
 * show and what the server has stored. Tests that need a player begin with enter, which starts a
 * game on a given day and has to come before anything is asked or read. From there asked sends a
 * request as the client would, theme writes points straight into the server's data, and model and
 * held read what the client knows. Models, views and collected errors are shared by all tests, so
 * they are reset before each.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { DIAMONDS, STAR_TICKET } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel, ModelManager } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import { errors, openScreen, reconnect, tap, until, wait } from "#testing";
import type { Call } from "../../../server/Feature";
import { grant } from "../../../server/features/items";
import { did } from "../../../server/features/tasks";
import { randomFrom } from "../../../server/testing/network";
import { type Play, play } from "../../../server/testing/play";
import { employ } from "../../../server/welcome";
import { drawn } from "../chance";
import { shownBoxes } from "./eventRules";

const views = ViewManager.Instance();
/**
 * Looked up at each call, because the models are reset before every test and a kept one could be
 * out of date.
 */
const model = () => getModel("LimitTimeDrawModel");
const held = (item: number) => getModel("ItemModel").getCountByItemId(item);
const [STAR, PIECES] = [112, 103112];
const event = { openId: 1, themeId: 1 };
const DAY = 86_400_000;
let game: Play;

/** On a day of the server. */
const enter = (day: number, more: (call: Call) => void = () => {}, stage = 30) => {
  // Stages count from 1, so stage 30 is firstStage + 29. The preparation in more runs after that
  // and may overwrite it.
  game = play((call) => {
    call.player.battle.stageId = firstStage + stage - 1;
    more(call);
  }, day);
};
type Method = "DrawCard" | "BuyCard" | "TakeScoreReward" | "FinishTask";
/** What came, or nothing when it was refused. */
function asked(method: Method, more: object): { id: number; count: number }[] | undefined {
  // Stays undefined unless the answer's callback runs. It is returned right after ask, so the
  // helper works only while answers come before ask returns.
  let came: { id: number; count: number }[] | undefined;
  ask("TimeLimitDrawServer", method, { ...event, ...more } as never, ({ show }) => {
    came = show.map(({ id, count }) => ({ id, count }));
  });
  return came;
}
/**
 * Changes the first opening's theme 1, the same pair of ids that event asks for. Fields left out
 * of change keep their values.
 */
const theme = (change: object) =>
  game.change(({ player }) => void Object.assign(player.act.timeLimitDraw[0]!.drawInfos[1]!, change));

beforeEach(() => {
  views.returnLogin();
  ModelManager.reset();
  // Emptied in place: the array is imported, so this module cannot put a new one there.
  errors.length = 0;
});

// The first star is there on days 2 to 8, the second, with openId 101, on days 16 to 22.
test("a star comes on the second day for a week, then every second week; the next one starts from nothing", () => {
  const runs = (day: number) => {
    enter(day);
    return model().getOpenId();
  };
  expect([1, 2, 8, 9, 15, 16, 22, 23].map(runs)).toEqual([null, 1, 1, null, null, 101, 101, null]);
  enter(8, (call) => grant(call, [[STAR_TICKET, 9]]));
  // One draw adds 10 points, which makes 100. A box is then full but left closed, and its diamonds
  // must come by mail once the star has gone.
  theme({ score: 90 });
  expect(asked("DrawCard", { isTen: false })).toHaveLength(1);
  game.game.clock.shift(DAY);
  game.change(() => {});
  expect([model().checkMainBtnShow(), model().getOpenId(), asked("DrawCard", { isTen: false })]).toEqual([
    ...[false, null],
    undefined,
  ]);
  // Nobody loses what they have earned.
  expect(game.game.read(game.id).own.mails.at(-1)!.attach).toEqual([{ id: DIAMONDS, count: 100 }]);
  // Day 9 and seven more make day 16, the second star's first. Points are back at 0, while the 8
  // tickets left of 9 are still there.
  game.game.clock.shift(7 * DAY);
  game.change(() => {});
  expect([model().getOpenId(), model().themeOf(101, 1)!.score, held(STAR_TICKET)]).toEqual([101, 0, 8]);
  // Day 3 is within the star's week, so it is the low stage, 5 instead of 30, that keeps the draw
  // closed.
  enter(3, undefined, 5);
  expect([model().checkMainBtnShow(), asked("BuyCard", { count: 1 })]).toEqual([false, undefined]);
});

test("100,000 draws bring what the rules say", () => {
  const pool = tab.ssrConfig[1]!;
  // Each row of showP holds the percentages for a whole thing and for pieces; together they must
  // cover every draw.
  expect(pool.showP.reduce((sum, [, whole, parts]) => sum + whole + parts, 0)).toBe(100);
  const luck = randomFrom(7);
  const counts = new Map<string, number>();
  for (let n = 0; n < 100_000; n++) {
    const { id, whole } = drawn(pool, luck);
    // Finds the first group with this id, so an id must not stand in two groups. In none it would
    // give -1, a key that no check below reads.
    const group = pool.showT.findIndex((things) => things.includes(id));
    counts.set(`${group}${whole}`, (counts.get(`${group}${whole}`) ?? 0) + 1);
  }
  for (const [i, [, whole, parts]] of pool.showP.entries()) {
    // Of 100,000 draws, 1000 are one percent. Precision 0 allows a difference of less than half a
    // percent.
    expect((counts.get(`${i}true`) ?? 0) / 1000).toBeCloseTo(whole, 0);
    expect((counts.get(`${i}false`) ?? 0) / 1000).toBeCloseTo(parts, 0);
  }
});

test("points open boxes, and a clover in one doubles the pieces of later draws", () => {
  enter(2, (call) => grant(call, [[STAR_TICKET, 12]]));
  // Pieces, every time.
  const random = vi.spyOn(Math, "random").mockReturnValue(0.1);
  // Ten draws are worked out with the luck from before them: each brings 10 pieces, though their
  // 100 points double the next draw.
  const ten = asked("DrawCard", { isTen: true })!;
  expect([ten.length, ten.every(({ id, count }) => id === PIECES && count === 10)]).toEqual([10, true]);
  expect([asked("DrawCard", { isTen: false }), model().getBroadcastList()]).toEqual([[{ id: PIECES, count: 20 }], []]);
  // Given back at once, so that later draws and tests have real chance again.
  random.mockRestore();
  // One ticket is left of 12, too few for ten draws. The refusal costs neither the ticket nor the
  // 110 points.
  expect([asked("DrawCard", { isTen: true }), held(STAR_TICKET), model().themeOf(1, 1)!.score]).toEqual([
    undefined,
    1,
    110,
  ]);

  const diamonds = held(DIAMONDS);
  expect([asked("TakeScoreReward", { id: 2 }), asked("TakeScoreReward", { id: 1 })]).toEqual([
    undefined,
    [{ id: DIAMONDS, count: 100 }],
  ]);
  // A second try at the same box is refused, and the diamonds have come in just once.
  expect([asked("TakeScoreReward", { id: 1 }), held(DIAMONDS) - diamonds]).toEqual([undefined, 100]);
  // Whoever comes in later hears of it.
  game.game.arrive(game.id);
  game.change(() => {});
  expect(model().getBroadcastList()[0]).toMatchObject({ itemId: PIECES, itemNum: 20 });
});

test("tickets are sold up to a limit; tasks hear what all tasks hear, from the star's first day on", () => {
  enter(2, (call) => grant(call, [[DIAMONDS, 5000]]));
  // Five times ten make 50. The sixth ten is refused whole, and afterwards even a single ticket.
  const bought = Array.from({ length: 6 }, () => !!asked("BuyCard", { count: 10 }));
  expect([bought, held(STAR_TICKET), asked("BuyCard", { count: 1 })]).toEqual([
    [true, true, true, true, true, false],
    50,
    undefined,
  ]);
  const [task] = tab.activity[6001]!.task!;
  const { condition, progressM } = tab.actTask[task!]!;
  // One step short of the goal, so the task must still be refused; the next did supplies the
  // missing step, and the reward comes once.
  game.change((call) => did(call, condition[0]![0], progressM - 1));
  expect(asked("FinishTask", { id: task })).toBeUndefined();
  game.change((call) => did(call, condition[0]![0]));
  expect([asked("FinishTask", { id: task })?.length, asked("FinishTask", { id: task })]).toEqual([1, undefined]);
});

describe("boxes", () => {
  // The stage of the first box shown, for a score and the ids of boxes already taken.
  const stage = (score: number, ...taken: number[]) =>
    shownBoxes(1, { score, hasTaken: Object.fromEntries(taken.map((id) => [id, true])) })[0]?.stage;
  test("the next four come when all are empty; the last four stay", () => {
    // Three taken of four keep stage 1, and the fourth brings stage 2 even with 0 points: what
    // counts is what was taken, not the score. After all eight, stage 3 would be next and is held
    // at 2.
    expect([stage(900), stage(900, 1, 2, 3), stage(0, 1, 2, 3, 4), stage(900, 1, 2, 3, 4, 5)]).toEqual([1, 1, 2, 2]);
    expect(stage(9999, 1, 2, 3, 4, 5, 6, 7, 8)).toBe(2);
  });
});

test("the star's next stars count pieces that wait in boxes, and news go round", () => {
  enter(2, (call) => {
    employ(call, STAR);
    call.player.heroes.hero[STAR]!.star = 12;
    grant(call, [[PIECES, 100]]);
  });
  theme({ score: 300, hasTaken: { 1: true } });
  // The price of these next stars is the sum of rows 12, 13 and 14; a row 12 without a cost counts
  // as 0.
  const { cost: a = 0 } = tab.heroStar[12]!;
  const cost = a + tab.heroStar[13]!.cost! + tab.heroStar[14]!.cost!;
  // 100 pieces are held, and 20 more wait in full boxes, which makes 120.
  expect(model().getHeroStarData(6001)).toMatchObject({ canShow: true, starStage: 2, num1: 120, num2: cost });
  const news = (time: number) => ({ historyInfo: { time, itemId: STAR, itemNum: 1, name: `${time}` } });
  // Pushed out of order on purpose: the list must sort by time, newest first, and start over until
  // it has five entries.
  for (const time of [1, 3, 2]) model().drawHistoryPush(news(time));
  const names = () =>
    model()
      .getBroadcastList()
      .map(({ name }) => name);
  // Read twice, because reading must not use the news up or move them on.
  expect([names(), names()]).toEqual([
    ["3", "2", "1", "3", "2"],
    ["3", "2", "1", "3", "2"],
  ]);
});

test("from the screen: the steamer shows what came, more of it fills the same receipt, and empty pockets lead to the counter", async () => {
  const random = vi.spyOn(Math, "random").mockReturnValue(0.1);
  enter(2, (call) => {
    grant(call, [[STAR_TICKET, 2]]);
    grant(call, [[DIAMONDS, 500]]);
  });
  const { ui } = await openScreen("LimitTimeDrawView");
  expect(ui.content.visible).toBe(false);
  await until(() => ui.content.visible);
  tap(ui.one);
  await until(() => views.getCurDialogName() === "LimitDrawRewardDialog");
  const receipt = views.getCurDialog() as unknown as View<"LimitDrawRewardDialog">;
  wait(2000);
  expect([receipt.ui.starBar.ui.text.text, receipt.ui.boxBar.ui.text.text]).toEqual(["10/50", "10/50"]);
  tap(receipt.ui.next);
  wait(2000);
  expect([held(STAR_TICKET), receipt.ui.starBar.ui.text.text]).toEqual([0, "20/50"]);
  random.mockRestore();
  receipt.close();
  wait(500);
  // No ticket is left by now, so this tap has to open the counter instead of drawing.
  tap(ui.ten);
  await until(() => views.getCurDialogName() === "LimitDrawBuyDialog");
  const { buyOne } = (views.getCurDialog() as unknown as View<"LimitDrawBuyDialog">).ui;
  // Three quick taps buy one ticket; after the pause a single tap buys the second. Neither may
  // leave an error behind.
  const tickets = [3, 1].map((quick) => {
    for (let n = 0; n < quick; n++) tap(buyOne);
    wait(1000);
    return held(STAR_TICKET);
  });
  expect([tickets, errors]).toEqual([[1, 2], []]);
});

test("one ticket, then ten while the line is down: only the first is paid for", async () => {
  enter(2, (call) => grant(call, [[DIAMONDS, 5000]]));
  const { ui } = await openScreen("LimitDrawBuyDialog");
  net.cut(true);
  for (const button of [ui.buyOne, ui.buyTen]) {
    tap(button);
    // Sets the two taps apart, since taps in quick succession can count as one, as in the test
    // above.
    wait(1000);
  }
  await reconnect();
  expect(held(STAR_TICKET)).toBe(1);
});

test("one draw, then ten after a look elsewhere while the line is down: only the first counts", async () => {
  // Eleven tickets would pay for both draws, so a lack of tickets cannot be what stops the second.
  enter(2, (call) => grant(call, [[STAR_TICKET, 11]]));
  const open = async () => {
    const view = await openScreen("LimitTimeDrawView");
    await until(() => view.ui.content.visible);
    return view;
  };
  const first = await open();
  net.cut(true);
  tap(first.ui.one);
  // Closed and opened anew, so the second tap comes from a fresh view that has not itself sent the
  // first draw.
  first.close();
  tap((await open()).ui.ten);
  await reconnect();
  expect(held(STAR_TICKET)).toBe(10);
});

test("in the receipt whoever everybody came for stands out, and their pieces", async () => {
  enter(2);
  const rewardData = [STAR_TICKET, PIECES, STAR].map((id) => ({ id, count: 1 }));
  const { ui } = await openScreen("LimitDrawRewardDialog", { rewardData });
  const { a, b, c } = ui.rewards.cells[0]!.ui;
  expect([a, b, c].map((cell) => cell.ui.ring.visible)).toEqual([false, true, true]);
});
