/*
 * Plays the mine against a server in the same process and checks what the client's model tells,
 * what the server holds and what the screens do. A test begins with enter, which starts a new game
 * with a player changed to suit; then it sends requests directly or opens a screen and taps. The
 * game's clock moves with pass, the screens move on with wait, and luck pins Math.random where an
 * outcome hangs on it.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { BOLTS, BOMB, DIAMONDS, GOLD_DRILL, LASER, MINING_DRILL, TEST_TUBES, VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import { PRODUCT } from "#content/tables/offers/recharge";
import { firstStage } from "#content/tables/stages/stage";
import type { AnyView } from "#main/BaseView";
import { getModel, ModelManager } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import type { Answer, Of } from "#net/ServerManager";
import type { Requests } from "#proto/gen/messages";
import { errors, openScreen, reconnect, tap, until, wait } from "#testing";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import type { Call } from "../../server/Feature";
import { credit, grant } from "../../server/features/items";
import { grantProduct } from "../../server/features/recharge";
import { type Play, play } from "../../server/testing/play";
import { employ } from "../../server/welcome";
import type { ActMonthLayer } from "../shop/cards/ActMonthLayer";
import { eventAt, eventsOf, use } from "./dig/chambers";
import type { DigSite } from "./dig/DigSite";
import { DigMode, hitsLeft, keyOf, lightOf, type Mine, placeOf, refusal, settle, strike } from "./dig/shaft";
import { findNearstTreasure } from "./dig/wayTo";
import { BEGUN } from "./science/MineScienceView";

const views = ViewManager.Instance();
const model = () => getModel("MineDigModel");
const held = (item: number) => getModel("ItemModel").getCountByItemId(item);
const HOUR = 3600;
const NEIGHBORS = [101, 102, 106];
let game: Play;
/**
 * The callback runs last, so a test can override what is set here. With firstStage + 33 the mine
 * is open; the first test goes back to 32 and finds it closed.
 */
const enter = (more: (call: Call) => void = () => {}) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + 33;
    for (const id of NEIGHBORS) employ(call, id);
    more(call);
  });
};
const server = () => game.game.read(game.id).data.miningAdventure;
const pass = (seconds: number) => {
  game.game.clock.shift(1000 * seconds);
  game.change(() => {});
};
type Service = Requests["MiningAdventureServer"];
/** The answer, or nothing when it was refused. */
function asked<M extends keyof Service & string>(
  method: M,
  request: object,
): Answer<Of<"MiningAdventureServer", M, 1>> | undefined {
  // Filled in by the callback and returned right away, so this relies on the answer coming before
  // ask returns. Undefined then means refused, and the tests compare with that.
  let answer: Answer<Of<"MiningAdventureServer", M, 1>> | undefined;
  ask("MiningAdventureServer", method, request as never, (reply) => {
    answer = reply;
  });
  return answer;
}
const shown = (answer: { show: readonly { id: number; count: number }[] } | undefined) =>
  answer?.show.map(({ id, count }) => [id, count]);
/**
 * Holds until the next call of luck, or until restoreAllMocks puts the real function back before
 * the next test.
 */
const luck = (value: number) => vi.spyOn(Math, "random").mockReturnValue(value);

beforeEach(() => {
  vi.restoreAllMocks();
  views.returnLogin();
  ModelManager.reset();
  // The array is shared with the testing module, so it is emptied in place; done last, this also
  // drops what leaving the old screens reported.
  errors.length = 0;
});

test("the first visit brings tools, once; closed before its stage", () => {
  enter();
  // The entries run from left to right, so the red dot is read before the first request takes the
  // gifts. The second request is refused, and afterwards it no longer counts as a first visit.
  expect([model().isShowRed, shown(asked("GetInitItem", {})), asked("GetInitItem", {}), model().firstInView()]).toEqual(
    [
      true,
      [
        [GOLD_DRILL, 5],
        [BOMB, 2],
        [LASER, 1],
      ],
      undefined,
      false,
    ],
  );
  // One stage earlier the mine is still closed: no gifts, no digging, no red dot.
  enter(({ player }) => void (player.battle.stageId = firstStage + 32));
  expect([asked("GetInitItem", {}), asked("Dig", { columnId: 1, lineId: 6, digChoice: 0 }), model().isShowRed]).toEqual(
    [undefined, undefined, false],
  );
});

/** One that asks Neighbors, and has two places. */
const SOUP = 2;
/**
 * Puts a waiting errand straight into the server's data: a startTime of 0 means that nobody has
 * left yet, and its waiting time counts from now. Calling it again replaces errand 7.
 */
const offer = (taskId = SOUP) =>
  game.change(({ player, now }) => {
    player.miningAdventure.tasks[7] = { Id: 7, taskId, startTime: 0, getTaskTime: now, heroes: [] };
  });
test("an errand: who goes, for how long, and double with the chance that was shown", () => {
  enter((call) => grant(call, [[DIAMONDS, 100]]));
  offer();
  const send = (...heroIds: number[]) => !!asked("AcceptTask", { taskId: 7, heroIds });
  const { time, award } = tab.minerEventTask[SOUP]!;
  // Nobody, one twice, one of another camp, too many.
  expect([send(), send(101, 101), send(101, 105), send(101, 102, 106)]).toEqual([false, false, false, false]);
  expect([send(101, 102), asked("FinishTask", { taskId: 7 })]).toEqual([true, undefined]);
  // 101 and 102 are away now, so 106 is the one who is left to go.
  expect(
    model()
      .getDigHeros(model().getTaskData()[7]!)
      .map(({ hero }) => hero.id),
  ).toEqual([106]);
  // Leaves 180 seconds to go, and hurrying through those costs 1 diamond.
  pass(time - 180);
  const before = held(DIAMONDS);
  // Whatever price the request names.
  expect([!!asked("SpeedUpTask", { taskId: 7, diamond: 0 }), before - held(DIAMONDS)]).toEqual([true, 1]);
  // Low enough for the double to come; the counts are then twice the award, and finishing a second
  // time is refused.
  luck(0.01);
  const done = asked("FinishTask", { taskId: 7 });
  expect([done?.isDouble, shown(done), asked("FinishTask", { taskId: 7 })]).toEqual([
    true,
    award.map(([id, count]) => [id, 2 * count]),
    undefined,
  ]);
  // After 25 hours with nobody sent the errand has lapsed: it is gone from the list and can't be
  // accepted.
  offer();
  pass(25 * HOUR);
  expect([model().getTaskList(), send(101)]).toEqual([[], false]);
});

test("research: paid for at once, there with the next request after its end, and stronger then", () => {
  enter((call) =>
    grant(call, [
      [TEST_TUBES, 1000],
      [BOLTS, 1000],
      [DIAMONDS, 1000],
    ]),
  );
  const begin = (scGroupId: number) => !!asked("UpgradeScience", { scGroupId });
  const [, cost] = tab.minerScience[10100]!.cost!;
  // What comes later is locked, and there is one plate on the fire at a time.
  expect([begin(103), begin(101), begin(101), held(TEST_TUBES)]).toEqual([false, true, false, 1000 - cost]);
  expect([model().getNeedTime(), model().getLevelByGroupId(101)]).toEqual([tab.minerScience[10100]!.time, 0]);
  // Nothing asks for the result: passing the full time raises the level to 1, and the mine then
  // holds up to 21 drills.
  pass(tab.minerScience[10100]!.time!);
  expect([model().getLevelByGroupId(101), model().checkShowUpScienceSuccess(), model().getDrillMaxCount()]).toEqual([
    ...[1, true],
    21,
  ]);
  // Level 1 is there already, so four rounds bring it to 5, each begun and then hurried to its
  // end.
  for (let level = 1; level < 5; level++) {
    begin(101);
    asked("SpeedUpResearch", { diamond: 1 });
  }
  // Level 5 is the last for 101, and by now 103 is open, which was locked at the start.
  expect([server().scienceInfo, begin(101), model().canResearch(103)]).toEqual([{ 101: { level: 5 } }, false, true]);
  const power = () => game.game.read(game.id).data.user.power;
  const weak = power();
  begin(103);
  asked("SpeedUpResearch", { diamond: 1 });
  expect(power()).toBeGreaterThan(weak);
});

const CRATES = {
  normal: [
    { id: TEST_TUBES, count: 15 },
    { id: BOLTS, count: 15 },
  ],
  superRe: { id: BOMB, count: 1 },
};
test("three crates: the first is free, the others have their price, and none comes twice", () => {
  enter((call) => {
    grant(call, [[DIAMONDS, 60]]);
    call.player.miningAdventure.boxes[3] = { id: 3, normalIndex: 0, getSuper: false, ...CRATES };
  });
  const open = () => shown(asked("OpenBox", { boxId: 3, isEnd: false }));
  // With 0.9 the free crate gives the normal prize at index 0; with 0.1 the next gives the special
  // one for 20 diamonds. That leaves 40, too few for the third.
  luck(0.9);
  expect([open(), held(DIAMONDS)]).toEqual([[[TEST_TUBES, 15]], 60]);
  luck(0.1);
  expect([open(), held(DIAMONDS)]).toEqual([[[BOMB, 1]], 40]);
  // The last one is too dear.
  expect([open(), held(DIAMONDS), !!asked("OpenBox", { boxId: 3, isEnd: true }), server().boxes]).toEqual([
    ...[undefined, 40, true],
    {},
  ]);
});

test("a full bar: the three gifts stay until one is taken, and only then it is empty", () => {
  // 230 is enough for a full bar. Asking twice gives the same three gifts and leaves the score
  // alone; taking one costs 200 and leaves 30.
  enter(({ player }) => void (player.miningAdventure.score = 230));
  const gifts = () => asked("AddScoreReward", {})?.items.map(({ id, count }) => [id, count]);
  const first = gifts()!;
  expect([first.length, gifts(), model().getScore()]).toEqual([3, first, 230]);
  expect([asked("GetScoreReward", { idx: 3 }), shown(asked("GetScoreReward", { idx: 0 })), model().getScore()]).toEqual(
    [undefined, [first[0]], 30],
  );
  expect([gifts(), asked("GetScoreReward", { idx: 0 })]).toEqual([undefined, undefined]);
});

test("the mine card: more drills, one more now and then, and the drill finds its way", () => {
  enter((call) => grant(call, [[GOLD_DRILL, 3]]));
  game.change((call) => grantProduct(call, PRODUCT.mineCard));
  expect([getModel("MonthModel").hasActiveMineCard(), model().getDrillMaxCount()]).toEqual([true, 30]);
  // Low enough for the extra drill. A dig with digChoice 0 spends no gold drill, so the 3 that
  // were granted become 4.
  luck(0.01);
  const dug = asked("Dig", { columnId: 1, lineId: 6, digChoice: 0 });
  expect([shown(dug), dug?.show[0]?.showType, held(GOLD_DRILL)]).toEqual([[[GOLD_DRILL, 1]], 11, 4]);
});

test("who comes for the first time is shown one cell, and whatever else is tapped does no harm", async () => {
  enter();
  const { ui } = await openScreen("MineDigView");
  wait(1500);
  expect([ui.lesson.visible, held(GOLD_DRILL), server().lowestY]).toEqual([true, 5, 0]);
  tap(ui.close);
  tap(ui.told);
  expect([ui.lesson.visible, server().lowestY]).toEqual([true, 0]);
  // Unlike close and told, the spot digs: lowestY goes from 0 to 1 and the lesson ends.
  tap(ui.spot);
  await until(() => views.getCurDialogName() === "TalkDialog");
  expect([ui.lesson.visible, server().lowestY, errors]).toEqual([false, 1, []]);
});

test("from the screen: research runs, ends while the player looks on, and is told once", async () => {
  enter((call) => grant(call, [[TEST_TUBES, 100]]));
  let view = await openScreen("MineScienceView");
  tap(view.ui.upgrade);
  expect([view.ui.hurry.visible, model().getScienceNowResearchId()]).toEqual([true, 101]);
  pass(tab.minerScience[10100]!.time!);
  await until(() => views.getCurDialogName() === "MineScienceUpSucess");
  views.getCurDialog()!.close();
  expect([view.ui.hurry.visible, view.ui.upgrade.visible, model().getLevelByGroupId(101)]).toEqual([false, true, 1]);
  view.close();
  view = await openScreen("MineScienceView");
  expect([views.getCurDialogName(), errors]).toEqual(["", []]);
});

test("research that began on another device shows under its own plate", async () => {
  // Written straight into the server's data, so the client has sent no request of its own. 103 has
  // an hour to run, with 101 at level 5.
  enter(({ player: { miningAdventure }, own, now }) => {
    miningAdventure.scienceInfo = { 101: { level: 5 } };
    Object.assign(miningAdventure, { researchingId: 103, researchEndTime: now + HOUR });
    own.research = now + HOUR;
  });
  // The device remembers 102, but the plate on show must be 103, which the server names.
  setLoaclDataWithUId(BEGUN, 102);
  const { ui } = await openScreen("MineScienceView");
  expect([ui.hurry.visible, ui.name.text]).toEqual([true, `${tab.minerScience[10300]!.name} 0级`]);
});

test("research that began and ended on another device is not told as something else", async () => {
  enter(({ player: { miningAdventure }, own, now }) => {
    miningAdventure.scienceInfo = { 101: { level: 5 } };
    Object.assign(miningAdventure, { researchingId: 103, researchEndTime: now + HOUR });
    own.research = now + HOUR;
  });
  setLoaclDataWithUId(BEGUN, "");
  // The hour passes with no research screen open, so the end shows as a red dot first; opening the
  // screen clears it without a dialog.
  pass(HOUR);
  expect(model().checkMineScienceRed()).toBe(true);
  await openScreen("MineScienceView");
  expect([views.getCurDialogName(), model().checkMineScienceRed(), errors]).toEqual(["", false, []]);
});

/** The cards' page, once it is there. */
const cardsPage = () => {
  // The view's type doesn't tell of layers, hence the cast. Undefined comes back while the page is
  // not there yet, so until can keep asking.
  const layers = (views.getCurView() as unknown as { layers?: AnyView[] }).layers;
  return layers?.find(({ className }) => className === "ActMonthLayer") as ActMonthLayer | undefined;
};
test("from the mine to its card and back: then the drill digs by itself, until the player does anything else", async () => {
  enter((call) => {
    call.player.miningAdventure.initReward = true;
    credit(call, VOUCHER, 18);
  });
  const { ui } = await openScreen("MineDigView");
  // Locked, it shows where its key is sold.
  tap(ui.auto);
  await until(() => !!cardsPage()?.ui.buy.visible);
  tap(cardsPage()!.ui.buy);
  await until(() => views.getCurDialogName() === "Wd1_6N");
  tap((views.getCurDialog() as unknown as { ui: { pay: never } }).ui.pay);
  await until(() => views.getCurDialogName() === "MonthGetDialog");
  // The dialog lies over the card's page; closing both leads back to the mine, where the same
  // button now digs.
  views.getCurDialog()!.close();
  views.getCurView()!.close();
  const before = held(MINING_DRILL);
  tap(ui.auto);
  wait(5200);
  // A tap on something else ends the digging. The count is taken one second later, and 3 more
  // seconds must not change it.
  tap(ui.finds);
  // The last hit was on its way.
  wait(1000);
  const after = held(MINING_DRILL);
  expect(before - after).toBeGreaterThan(2);
  wait(3000);
  expect([held(MINING_DRILL), errors]).toEqual([after, []]);
});

test("from the screen: one tap, one hit; the shaft goes on, and whoever asks for help gets an answer", async () => {
  enter(({ player }) => void (player.miningAdventure.initReward = true));
  const view = await openScreen("MineDigView");
  const { ui } = view;
  const { site } = view as unknown as { site: DigSite };
  const dig = (row: number, column: number) => {
    tap(site.map.spot({ row, column }));
    wait(1500);
  };
  const before = held(MINING_DRILL);
  dig(6, 1);
  expect([
    ui.depth.text,
    before - held(MINING_DRILL),
    server().lowestY,
    server().mapInfo[keyOf({ row: 6, column: 1 })],
  ]).toEqual([...["7米", 1, 1], { miningTimes: 1, events: [] }]);
  // In the dark nothing is spent.
  dig(7, 5);
  expect([before - held(MINING_DRILL), server().lowestY]).toEqual([1, 1]);
  // Quick fingers: the second tap comes while she jumps, the third is for soil that is gone by then.
  const { mine, light } = site.digging;
  const soil = [...light.lit].map(placeOf).filter((place) => !refusal(mine, DigMode.Drill, place, light));
  // Both give way at one hit, so the three quick taps need just two drills; with the 1 spent
  // before that makes 3.
  const [one, two] = soil.filter((place) => place.row < site.depth && hitsLeft(mine, place) === 1);
  for (const place of [one!, two!, one!]) {
    tap(site.map.spot(place));
    wait(50);
  }
  wait(1500);
  expect([hitsLeft(mine, one!), hitsLeft(mine, two!), before - held(MINING_DRILL)]).toEqual([0, 0, 3]);
  // While she jumps the mine turns out to be another: she lands, forgets what was tapped, and digs on.
  const [next] = soil.filter((place) => hitsLeft(mine, place) === 1);
  for (const place of [next!, next!]) tap(site.map.spot(place));
  // The cell is marked as dug on the server between tap and landing, so neither tap costs a drill
  // and the total stays 3.
  game.change(({ player }) => void (player.miningAdventure.mapInfo[keyOf(next!)] = { miningTimes: 1, events: [] }));
  wait(1500);
  expect([site.canDig, before - held(MINING_DRILL)]).toEqual([true, 3]);
  tap(ui.errands);
  await until(() => views.getCurDialogName() === "MineEmployeeDialog");
  expect(errors).toEqual([]);
});

/** Goes where the drill goes by itself, up to crates that are in the light. */
function digToCrates(mine: Mine): void {
  // Works on the mine's data directly, without requests. The route is worked out anew when settle
  // returns true or the way is walked to its end, since light and events change with digging.
  // Crates end the search before they are opened; other events on the way are used up.
  for (;;)
    for (const place of findNearstTreasure(mine, lightOf(mine), eventsOf(mine))) {
      const event = eventAt(eventsOf(mine), place);
      if (event && tab.minerMapEvent[event.id]!.prizes) return;
      if (event) use(mine, event);
      else strike(mine, DigMode.Drill, place);
      if (settle(mine)) break;
    }
}
test("a tap on crates in a room: one is free, whoever leaves the others is asked, and then they are gone", async () => {
  enter(({ player: { miningAdventure: mine } }) => {
    mine.initReward = true;
    digToCrates(mine);
  });
  const { site } = (await openScreen("MineDigView")) as unknown as { site: DigSite };
  const [cell] = site.digging.events.find(({ id }) => tab.minerMapEvent[id]!.prizes)!.cells;
  tap(site.map.spot(cell!));
  await until(() => views.getCurDialogName() === "MineBlindBoxDialog");
  const { ui } = views.getCurDialog() as unknown as View<"MineBlindBoxDialog">;
  // The boxes change places first.
  wait(2000);
  luck(0.9);
  const [prize] = Object.values(server().boxes)[0]!.normal;
  const before = held(prize!.id);
  tap(ui.crates.cells[1]!.closed);
  await until(() => views.getCurDialogName() !== "MineBlindBoxDialog");
  views.getCurDialog()!.close();
  wait(600);
  // The box is still there because crates in it are unopened; leaving, once confirmed, removes it
  // and its event from the map.
  expect([held(prize!.id) - before, Object.values(server().boxes).length]).toEqual([prize!.count, 1]);
  tap(ui.leave);
  await until(() => views.getCurDialogName() === "Wd1_1");
  tap((views.getCurDialog() as unknown as View<"Wd1_1">).ui.ok);
  wait(600);
  const left = eventAt(site.digging.events, cell!);
  expect([views.getCurDialogName(), server().boxes, left, errors]).toEqual(["", {}, undefined, []]);
});

test("whoever opens crates without a line, and leaves, finds them gone", async () => {
  const prize = { id: BOLTS, count: 5 };
  // The three crates hold the same prize, so the result is 5 bolts whichever comes, and no luck is
  // needed.
  const crates = { id: 1, normalIndex: 0, getSuper: false, normal: [prize, prize], superRe: prize };
  enter(({ player }) => void (player.miningAdventure.boxes = { 1: crates }));
  const { ui } = await openScreen("MineBlindBoxDialog", model().getBoxes()[0]);
  wait(2000);
  // Opening and leaving both happen while the line is cut. After the reconnect both have taken
  // effect: the prize is there once and the boxes are gone.
  net.cut(true);
  tap(ui.crates.cells[1]!.closed);
  tap(ui.leave);
  await until(() => views.getCurDialogName() === "Wd1_1");
  tap((views.getCurDialog() as unknown as View<"Wd1_1">).ui.ok);
  await reconnect();
  expect([held(BOLTS), model().getBoxes(), errors]).toEqual([5, [], []]);
});
