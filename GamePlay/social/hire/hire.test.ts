/*
 * Drives the hiring stand by taps and by direct changes to a played game, then compares what the
 * screens, EmployModel and the sent calls show. The `game`, the spy on ShowTips and `net.sent` are
 * shared by the whole module, so leftovers have to be cleared before a test counts on them.
 * Dialogs and answers come later than the tap that asks for them, hence the waiting with `until`
 * before the next look. The last test opens no screen and feeds its pushes straight into the
 * model.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { openScreen, tap, until, wait } from "#testing";
import { playerName } from "#uikit/playerName";
import { company } from "../../../server/company/company";
import type { Call } from "../../../server/Feature";
import { hire } from "../../../server/features/employ/work";
import { hearPushes } from "../../../server/testing/hearPushes";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import { FriendType } from "../friends/friendTypes";
import { hourlyPay } from "./hireRules";

const views = ViewManager.Instance();
const model = () => getModel("EmployModel");
const tips = vi.spyOn(views, "ShowTips");
const told = () => tips.mock.calls.map(([text]) => text);
/** Every other one has no employer. */
const [one, two, employer] = [101, 103, 105].map((place) => company()[place]!.user) as [Somebody, Somebody, Somebody];
type Somebody = ReturnType<typeof company>[number]["user"];
let game: Play;

// The spy outlives a test; without mockClear, `told` would also list the tips of earlier tests.
beforeEach(() => {
  views.returnLogin();
  game = play(samplePlayer);
  hearPushes(game);
  tips.mockClear();
});
/**
 * Reads `game` only when called, because beforeEach puts a new one there for each test.
 */
const change = (by: (call: Call) => void) => game.change(by);
/** The stand, as the friends' screen shows it. */
async function openStand(): Promise<View<"EmployLayer">["ui"]> {
  const screen = await openScreen("FriendView", { page: FriendType.HAOYOUTUIJIAN });
  await until(() => screen.layers.length > 0);
  return screen.layers.find(({ className }) => className === "EmployLayer")!.ui as View<"EmployLayer">["ui"];
}

test("the cup holds what all have earned, the employer sips, and a claim empties it", async () => {
  change((call) => {
    // The worker comes first, then the employer: here `one` works for the player, while two lines
    // below the player works for `employer`.
    hire(call, one.id, call.id);
    hire(call, two.id, call.id);
    hire(call, call.id, employer.id);
    for (const helper of call.player.employ.employees) helper.takeDonateTime -= 10 * 3600;
  });
  // Asked before the stand is opened, since EmployModel's hasCome puts out both of its red dots.
  expect(getModel("FriendModel").getMainRed()).toBeGreaterThan(0);
  const ui = await openStand();
  await until(() => views.getCurDialogName() === "Wd1_4");
  const news = (views.getCurDialog() as unknown as View<"Wd1_4">).ui;
  expect(news.rich.text).toContain(`您输给了${playerName(employer.name)}`);
  tap(news.ok);
  await until(() => !views.getCurDialogName());
  // Ten hours have passed, yet eight are paid: time beyond longestShift earns nothing. Each
  // helper's pay is rounded down by itself before adding, as earnedSince does; rounding the sum
  // instead could come out one coin higher.
  const earned = [101, 103].reduce(
    (sum, place) => sum + Math.floor(8 * hourlyPay(company()[place]!.battle.stageId)),
    0,
  );
  // The employer's tenth loses its fraction, so the player keeps the remainder: of 1239 earned,
  // 123 go to the employer and 1116 stay.
  const share = Math.trunc(earned / 10);
  expect(ui.sums.cells.map(({ sum }) => sum.text)).toEqual([`${earned}`, `−${share}`, `${earned - share}`]);
  expect([ui.bossName.text, ui.straw.visible, model().checkIsTanhao()]).toEqual([
    playerName(employer.name),
    true,
    true,
  ]);
  const gold = () => getModel("ItemModel").getItemNumById(GOLD);
  // Read before the tap, because the claim is recognised below by the gold no longer being this
  // number.
  const before = gold();
  tap(ui.take);
  await until(() => gold() !== before);
  // The claim pays out what is left after the share, and it also starts the helpers' time anew, so
  // nobody counts as over their shift any more.
  expect([gold() - before, model().getCanGetScore().score, model().checkIsTanhao()]).toEqual([
    earned - share,
    0,
    false,
  ]);
});

test("a place belongs to one helper, whoever else goes; a closed one says when it opens", async () => {
  change((call) => {
    hire(call, one.id, call.id);
    hire(call, two.id, call.id);
  });
  const ui = await openStand();
  tap(ui.place2);
  expect(ui.name.text).toBe(playerName(two.name));
  // The fifth place is still closed: the tap brings a tip and leaves the second place chosen,
  // which is why the name is still that of `two`.
  tap(ui.place5);
  expect([ui.name.text, told()]).toEqual([playerName(two.name), ["到达第80关，就多一个位子"]]);
  // Emptied so that the Dismiss found below can only come from the tap that follows.
  net.sent = [];
  tap(ui.dismiss);
  await until(() => views.getCurDialogName() === "Wd1_1");
  tap((views.getCurDialog() as unknown as View<"Wd1_1">).ui.ok);
  await until(() => model().getEmployeeArr().length === 1);
  expect(net.sent.find(([, method]) => method === "Dismiss")?.[2]).toEqual({ uid: two.id });
  // The second place stays chosen after its helper has gone, so it shows nobody instead of moving
  // on to `one`.
  expect([ui.nobody.visible, ui.helper.visible]).toEqual([true, false]);
});

test("from the list the way leads by the card and the line-up to the fight", async () => {
  const ui = await openStand();
  tap(ui.find);
  await until(() => views.getCurDialogName() === "EmployDialog");
  const list = (views.getCurDialog() as unknown as View<"EmployDialog">).ui;
  // Both taps are refused with a tip: the list was fetched just now, and no name has been written
  // yet.
  tap(list.refresh);
  tap(list.search);
  expect(told()).toEqual(["刚换过，过半分钟再换", "先写下名字"]);
  // As the player has read it.
  list.wanted.text = playerName(one.name);
  tap(list.search);
  await until(() => list.people.cells.length === 1);
  tap(list.people.cells[0]!.ui.hire);
  await until(() => views.getCurDialogName() === "OtherPlayerDialog");
  const card = (views.getCurDialog() as unknown as View<"OtherPlayerDialog">).ui;
  // Opened from the list, the card offers the challenge and hides its other two buttons.
  expect([card.challenge.visible, card.known.visible, card.visit.visible]).toEqual([true, false, false]);
  tap(card.challenge);
  await until(() => views.getCurViewName() === "FormationDialog");
});

test("whoever works for somebody is won over from the employer, also by the portrait", async () => {
  // Now `two` employs `one`, so the rival to beat is `two`, although the list is searched for
  // `one`.
  game.change((call) => hire(call, one.id, two.id));
  const ui = await openStand();
  tap(ui.find);
  await until(() => views.getCurDialogName() === "EmployDialog");
  const list = (views.getCurDialog() as unknown as View<"EmployDialog">).ui;
  list.wanted.text = playerName(one.name);
  tap(list.search);
  await until(() => list.people.cells.length === 1);
  const { rival, head } = list.people.cells[0]!.ui;
  expect(rival.text).toBe(`打赢${playerName(two.name)}`);
  tap(head);
  await until(() => views.getCurDialogName() === "OtherPlayerDialog");
  const card = (views.getCurDialog() as unknown as View<"OtherPlayerDialog">).ui;
  // The portrait, too, leads to the card of the employer who has to be beaten, not to that of the
  // worker.
  expect(card.title.text).toBe(playerName(two.name));
});

test("pushes before the first record, and those that come twice, do no harm", () => {
  model().setData({});
  const employeeInfo = { id: 7, curDonate: 500, curCut: 100 } as never;
  // The second 1 finds id 7 already listed and replaces it, as the 3 does, so one helper remains:
  // 500 + 100 make the score of 600.
  for (const add of [1, 1, 3]) model().NotifyEmployeeChange({ add, employeeInfo, noReadNum: 2 });
  // Fields left out of this push count as 0, so noReadNum falls from 2 to 0 here; the check
  // further down relies on it.
  model().NotifyEmployerChange({ employerId: 9 });
  expect([model().getEmployeeArr(), model().getCanGetScore().score, model().getShare()]).toEqual([[7], 600, 50]);
  // Unlike that push, an update skips zeros and empty lists, so helper 7 stays.
  model().updateData({ battleTimes: 0, employees: [] });
  // Removing somebody who is not listed must not touch the others: findIndex gives -1, and
  // splice(-1, 1) would take out the last helper.
  model().NotifyEmployeeChange({ add: 2, employeeInfo: { id: 8 } as never });
  expect([model().getEmployeeArr(), model().getData().noReadNum]).toEqual([[7], 0]);
  model().NotifyEmployeeChange({ add: 2, employeeInfo });
  // An empty push means that the player has no employer any more.
  model().NotifyEmployerChange({});
  expect([model().getEmployeeArr(), model().getData().employerId]).toEqual([[], 0]);
  wait(20);
});
