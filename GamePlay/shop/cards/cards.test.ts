/*
 * Plays the cards against the fake server, with its clock moved by hand, and checks what the model
 * reports beside what claims really pay. Each test enters a fresh game at a chosen time and stage,
 * since days count from the hour of purchase and double periods from the calendar. Helpers buy,
 * claim and let hours pass. Many expectations put calls into one array: its entries run from left
 * to right, so a state written before a claim is the state before it.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS, MINING_DRILL, VIP_POINTS, VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { countOf, credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import { type Play, play } from "../../../server/testing/play";
import { DIVIDEND, MINE_CARD, MONTH_PASS, MonthState } from "./cardRules";

// A month has thirty nights, and a busy machine takes its time for each.
vi.setConfig({ testTimeout: 120_000 });
/**
 * Product ids, as `grantProduct` takes them, not card ids: product 8 brings card 3.
 */
const [PASS, FOREVER] = [7, 8];
const FOREVER_CARD = 3;
/**
 * The clock is shifted in milliseconds, while a card's own times are in seconds.
 */
const HOUR = 3_600_000;
const model = () => getModel("MonthModel");
let game: Play;
const enter = (time: string, stage = 30) => {
  game = play(
    (call) => {
      call.player.battle.stageId = firstStage + stage - 1;
      credit(call, VOUCHER, 1000);
      // No purchase brings a new level, with perks of its own.
      credit(call, VIP_POINTS, 10_000);
    },
    1,
    time,
  );
};
beforeEach(() => ViewManager.Instance().returnLogin());

const pass = (hours: number) => {
  game.game.clock.shift(hours * HOUR);
  game.change(() => {});
};
const buy = (product: number) => game.change((call) => grantProduct(call, product));
const diamonds = () => game.game.look((world) => countOf(world.for(game.id)!, DIAMONDS));
/** What a claim brings, in diamonds, or why there is none. */
const claim = (id: number): number => {
  // One number tells both outcomes: the diamonds gained, or the refusal's code made negative.
  const before = diamonds();
  const { code } = net.answer("SubscribeServer", "TakeRwd", { ids: [id] }).result!;
  game.change(() => {});
  return code === RET.Success ? diamonds() - before : -code!;
};
/**
 * In this order: the state, the days that a claim pays now, and the days left with today among
 * them.
 */
const state = () => [
  model().getCardStateByID(MONTH_PASS),
  model().getDayTimes(MONTH_PASS),
  model().getDaysLeft(MONTH_PASS),
];
const { Available, Received, outTime } = MonthState;

test("a card's day begins at the hour of its purchase, and 30 days pay 30 times, however they are claimed", () => {
  enter("2027-03-13 20:00");
  expect(claim(MONTH_PASS)).toBe(-RET.SubscribeWithoutActivate);
  buy(PASS);
  expect([state(), claim(MONTH_PASS), state()]).toEqual([[Available, 1, 30], 100, [Received, 0, 30]]);
  // Midnight brings nothing.
  pass(23);
  // It is 19:00 on the next date here. The date has changed, but the card's first day has an hour
  // to go.
  expect([state(), claim(MONTH_PASS)]).toEqual([[Received, 0, 30], -RET.SubscribeRewardTaken]);
  pass(1);
  expect([state(), claim(MONTH_PASS)]).toEqual([[Available, 1, 29], 100]);
  // Two claims of 100 so far. The loop adds 27 days for 2700, and the thirtieth day after it makes
  // 3000.
  let paid = 200;
  for (const days of [1, 3, 1, 7, 2, 13]) {
    pass(24 * days);
    expect([state()[1], claim(MONTH_PASS)]).toEqual([days, 100 * days]);
    paid += 100 * days;
  }
  pass(24);
  expect([paid + claim(MONTH_PASS), state()]).toEqual([3000, [Received, 0, 1]]);
  // An hour more than a day: the thirty days ended an hour ago.
  pass(25);
  expect([state()[0], claim(MONTH_PASS), model().isShowSBtn(MONTH_PASS)]).toEqual([
    ...[outTime, -RET.SubscribeExpires, false],
  ]);
});

test("what was paid for and not claimed comes by letter when the card ends, once", () => {
  enter("2027-03-13 20:00");
  buy(PASS);
  claim(MONTH_PASS);
  // One day of thirty was claimed, so 29 are owed, which is 2900 diamonds. The further day below
  // shows that no second letter follows.
  pass(24 * 31);
  pass(24);
  const letters = () => game.game.read(game.id).own.mails.filter(({ id }) => id === 24);
  expect(letters().map(({ attach }) => attach[0])).toEqual([{ id: DIAMONDS, count: 2900 }]);
  // Bought again it begins anew.
  buy(PASS);
  expect([state(), letters().length]).toEqual([[Available, 1, 30], 1]);
});

test("a renewal adds a period, in the first week of June two, once", () => {
  enter("2027-05-05 20:00");
  buy(PASS);
  expect(model().isShowSBtn(MONTH_PASS)).toBe(false);
  // Now 1 June, 20:00. Three days are left, and the double period ends in 6 days and 4 hours, at
  // midnight before 8 June.
  pass(24 * 27);
  expect([model().isShowSBtn(MONTH_PASS), model().getShowTimeTips(MONTH_PASS), state()[2]]).toEqual([
    ...[true, "6天04:00:00", 3],
  ]);
  // The three days left and twice thirty make 63. The double offer is then used up, so the next
  // purchase adds only thirty.
  buy(PASS);
  expect([state()[2], model().isShowTwoTips(MONTH_PASS)]).toEqual([63, false]);
  buy(PASS);
  expect(state()[2]).toBe(93);
  // A claim pays 30 days at most; what was bought beyond them still waits.
  pass(24 * 20);
  expect([claim(MONTH_PASS), claim(MONTH_PASS), state()[0]]).toEqual([3000, 1800, Received]);
});

test("a card without an end is sold once, and keeps a week", () => {
  enter("2027-03-13 20:00");
  buy(FOREVER);
  expect(net.answer("RechargeServer", "CashBuy", { id: FOREVER }).result!.code).toBe(RET.Refused);
  // Eleven days have begun by now, but a card without an end pays just the days it keeps, and the
  // claim settles the rest: the second one finds nothing.
  pass(24 * 10);
  expect([claim(FOREVER_CARD), claim(FOREVER_CARD)]).toEqual([350, -RET.SubscribeRewardTaken]);
  // Who pays at a platform all the same gets what it was worth.
  game.change((call) => grantProduct(call, FOREVER, "late"));
  const letter = game.game.read(game.id).own.mails.find(({ id }) => id === 23);
  expect(letter?.attach).toEqual([{ id: DIAMONDS, count: 980 }]);
});

test("the dividend card comes after its stage, and says what comes tomorrow", () => {
  enter("2027-03-13 20:00", 20);
  const activate = () => {
    const { code } = net.answer("SubscribeServer", "ActiveByCond", { cardId: DIVIDEND }).result!;
    game.change(() => {});
    return code;
  };
  expect([activate(), model().checkIsCanVis(tab.monthCard[DIVIDEND]!)]).toEqual([RET.Refused, false]);
  // One stage further is enough; a second activation is refused because the card is already held.
  game.change(({ player }) => void player.battle.stageId++);
  expect([activate(), activate()]).toEqual([RET.Success, RET.Refused]);
  const shown = () => [model().getExtraData(DIVIDEND)?.value, model().getExtraData(DIVIDEND)?.totalDiamond];
  const paid = (day: number) => tab.dividend[day]!.value;
  // Before the claim the model shows the first dividend, after it the second, and the total now
  // holds what was paid.
  expect([shown(), claim(DIVIDEND), shown()]).toEqual([[paid(1), undefined], paid(1), [paid(2), paid(1)]]);
  // Two days have begun since, so one claim pays the second and third dividends and the fourth is
  // announced.
  pass(48);
  expect([claim(DIVIDEND), shown()[0]]).toEqual([paid(2) + paid(3), paid(4)]);
});

test("cards lengthen idle work while they are in force", () => {
  enter("2027-03-13 20:00");
  const work = () => [getModel("AfkModel").getAfkMaxTime(), getModel("AfkModel").getQuickWork().free];
  const [most, free] = work() as [number, number];
  const quick = () => net.answer("AfkServer", "Quick", {}).result!.code;
  buy(PASS);
  expect(work()).toEqual([most + 4 * 3600, free + 2]);
  const had = diamonds();
  // Three quick shifts in a row succeed and cost no diamonds, as the pass adds two free ones.
  expect([quick(), quick(), quick(), diamonds() - had]).toEqual([1, 1, 1, 0]);
  pass(24 * 31);
  expect(work()).toEqual([most, free]);
});

test("drills that came back with the mine card stay when it ends, and its end is no loss for those who play", () => {
  enter("2027-03-13 20:00");
  // Counted by the server and by the client's own reckoning, which have to agree at every step.
  const drills = () => [
    game.game.look((world) => countOf(world.for(game.id)!, MINING_DRILL)),
    getModel("ItemModel").getRecoverCountByItemId(MINING_DRILL),
  ];
  const card = { id: MINE_CARD, count: 1, lastTime: 0, doubleId: 0, doubleTimes: 0 };
  expect(drills()).toEqual([20, 20]);
  pass(10);
  // An hour later another six: none of those ten hours counts for the card.
  game.change(({ player, now }) => void player.sub.cards.push({ ...card, buyTime: now }));
  pass(1);
  expect(drills()).toEqual([26, 26]);
  pass(24 * 40);
  expect(drills()).toEqual([30, 30]);
});
