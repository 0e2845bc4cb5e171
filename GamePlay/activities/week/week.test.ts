/*
 * Tests the week from its rules up to its screen. The first tests call the pure rules or send
 * requests through eat and read the models; the later ones open the real screen, tap it and wait
 * for dialogs. All share one game, which enter creates anew and comeBack moves on by days, so each
 * test has to call enter before anything else.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel, ModelManager } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import { ServerManager } from "#net/ServerManager";
import { SystemUtils } from "#shared/SystemUtils";
import { errors, openScreen, reconnect, tap, until, wait } from "#testing";
import { type Play, play } from "../../../server/testing/play";
import { GameSdkManager } from "../../sdk/GameSdkManager";
import { sideEntries } from "../../shell/hud/sideEntries";
import { canTake, dayInFront, inIce, nextPoster } from "./weekRules";

const views = ViewManager.Instance();
const model = () => getModel("ActivityLoginAwardModel");
const [BALLOONI, FIZZY] = [107, 1001];
let game: Play;

/**
 * Stage 8 is the first at which the activity is open, so most tests start there. The stage is set
 * while the game is made, before the player comes in for the first time.
 */
const enter = (stage = 8) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + stage - 1;
  });
  comeBack(0);
};
const comeBack = (days = 1) => game.comeBack(days);
/** What the day's slice brought, or nothing when it was refused. */
function eat(id: number, index?: number): number[] | undefined {
  // Stays undefined when the server refuses, because told is then not called. The value is
  // returned right after the request, so this works only while the answer arrives within the call
  // to ask.
  let came: number[] | undefined;
  const { openId = 0 } = model().getData()!;
  const told = ({ show }: { show: readonly { id: number }[] }) => {
    came = show.map((one) => one.id);
  };
  if (index === undefined) ask("ActLoginServer", "TakeReward", { openId, id }, told);
  else ask("ActLoginServer", "TakeIndexReward", { openId, id, index }, told);
  return came;
}
/**
 * Looked up anew at each use, and found even while the activity is closed, so that opens can be
 * checked for false.
 */
const entry = () => sideEntries("right").find(({ key }) => key === "loginAwardBtn")!;

beforeEach(() => {
  views.returnLogin();
  ModelManager.reset();
  // Emptied in place, since an imported binding cannot be assigned and the array is shared.
  errors.length = 0;
});

// With 3 days and only slice 1 eaten, 2 and 3 can be taken and 2 lies in front; the ice already
// holds 7 because login is above 2, and the next poster is 7 because day 2 is past. Nine days are
// held to slice 7, and no day is left to announce. Asking for day 8 checks the upper bound.
test.each([
  // login, eaten, in front, can be taken, in the ice, announced next
  [1, [], 1, [1], 2, 2],
  [1, [1], 1, [], 2, 2],
  [2, [1], 2, [2], 2, 2],
  [2, [1, 2], 2, [], 7, 2],
  [3, [1], 2, [2, 3], 7, 7],
  [9, [1, 2, 3, 4, 5, 6], 7, [7], 7, undefined],
  [9, [1, 2, 3, 4, 5, 6, 7], 7, [], 7, undefined],
])("here on %d days, %j eaten", (login, ids, front, open, ice, poster) => {
  enter();
  const week = { login, ids };
  expect([
    dayInFront(week),
    [1, 2, 3, 4, 5, 6, 7, 8].filter((day) => canTake(week, day)),
    inIce(week),
    nextPoster(week, () => false),
  ]).toEqual([front, open, ice, poster]);
});

test("a slice for each day on which the player is here, however many lie between; on the last Fizzy moves in", () => {
  enter();
  const heroes = () => getModel("HeroesModel");
  // Slice 2 is refused on the first day, and slice 1 comes only once.
  expect([eat(2), eat(1)?.length, eat(1)]).toEqual([undefined, 1, undefined]);
  // The street looks forward to whoever comes next.
  expect([entry().icon(), entry().opens!(), model().getData()!.login]).toEqual(["tex/ui/heroIcon/magician", true, 1]);
  // Five days away count as one more login, so the count is 2 and not 6.
  comeBack(5);
  expect([model().getData()!.login, eat(3), eat(2), heroes().ifHaveHero(BALLOONI)]).toEqual([
    2,
    undefined,
    [BALLOONI],
    true,
  ]);
  // Two returns raise login from 2 to 4, which leaves slices 3 and 4 waiting. The four refusals
  // below are the fourth without an index, with 3 and with -1, and the eaten third with an index;
  // after index 2 is accepted, index 0 comes too late.
  comeBack();
  comeBack();
  // Two wait; of the fourth's gifts the player takes one, and has to say which.
  expect([eat(3)?.length, eat(4), eat(4, 3), eat(4, -1), eat(3, 0), eat(4, 2), eat(4, 0)]).toEqual([
    1,
    ...Array(4).fill(undefined),
    [DIAMONDS],
    undefined,
  ]);
  for (const day of [5, 6, 7]) {
    comeBack();
    expect(eat(day)).toHaveLength(1);
  }
  // The seventh slice closes the entry at once; the activity itself is gone only on the next day.
  expect([heroes().getGunDataById(FIZZY).id, entry().opens!()]).toEqual([FIZZY, false]);
  comeBack();
  expect([getModel("ActivityModel").getActivityByActId(5000), entry().opens!()]).toEqual([undefined, false]);
});

test("days count before the stage that opens it, and for players who are older than it", () => {
  // One stage too early the entry is closed and a slice refused, yet the return still counts, so
  // login is 2 when the stage is reached.
  enter(7);
  expect([entry().opens!(), eat(1)]).toEqual([false, undefined]);
  comeBack();
  game.change(({ player }) => {
    player.battle.stageId = firstStage + 7;
  });
  expect([entry().opens!(), model().getData()!.login]).toEqual([true, 2]);
  // As if it were new to the calendar today.
  game.change(({ player }) => void player.act.login.splice(0));
  // The first return creates the missing record with login 1; the second, on the same day, adds
  // nothing.
  comeBack(0);
  comeBack(0);
  expect(model().getData()!.login).toBe(1);
  comeBack();
  expect(model().getData()!.login).toBe(2);
});

test("jumps lead there, and a platform's reminder is offered on some of the days, once", async () => {
  enter();
  const offer = vi.spyOn(GameSdkManager.Instance(), "subscribeMessage");
  const go = async () => {
    expect(SystemUtils.jumpActivity([[7]])).toBe(true);
    await until(() => views.getCurViewName() === "SevenLoginView");
    views.getCurView()!.close();
    wait(500);
  };
  // Three visits make one offer: the second finds the mark of day 1, and day 2 is not among the
  // reminder days.
  await go();
  await go();
  comeBack();
  await go();
  expect(offer.mock.calls).toEqual([["LoginReward"]]);
});

test("from the screen: a tap eats the slice, its gift comes, and a poster says once who is next", async () => {
  enter();
  const { ui } = await openScreen("SevenLoginView");
  const red = () => model().getLoginRewardIconShowTabData()[3];
  expect([ui.today.visible, red(), ui.prize.text]).toEqual([true, true, `第2天：${tab.wcGift[2]!.iconDc}`]);
  // The second tap comes before the first is answered and must not count: ids ends as [1].
  tap(ui.bite);
  tap(ui.bite);
  await until(() => views.getCurDialogName() === "GetReward");
  wait(3000);
  expect([ui.today.visible, red(), model().getData()!.ids]).toEqual([false, false, [1]]);
  (views.getCurDialog() as unknown as View<"GetReward">).closeAni();
  await until(() => views.getCurDialogName() === "BigBannerShowDialog");
  (views.getCurDialog() as unknown as View<"BigBannerShowDialog">).close();
  wait(500);

  // Tomorrow's can be looked at, not eaten; the choice of the fourth day, too.
  const sent = vi.spyOn(game.game, "answer");
  // Index 3 is the fourth slice. Its choice opens without the button to confirm, and from here on
  // the server must not be asked for anything.
  tap(ui.slices.cells[3]!.gift);
  await until(() => views.getCurDialogName() === "ChooseRewardDialog");
  expect((views.getCurDialog() as unknown as View<"ChooseRewardDialog">).ui.ok.visible).toBe(false);
  views.getCurDialog()!.close();
  wait(500);
  expect([sent.mock.calls.length, errors]).toEqual([0, []]);

  // Midnight turns the pizza on.
  comeBack();
  // The screen has stayed open over the change of day and has to show the new slice by itself; the
  // second one brings a hero, hence the other dialog.
  wait(1000);
  expect([ui.today.visible, ui.art.visible]).toEqual([true, false]);
  tap(ui.bite);
  await until(() => views.getCurViewName() === "HeroesShowDialog");
});

test("whoever has left before the answer comes sees the gift all the same", async () => {
  enter();
  await openScreen("CounterView");
  const view = await openScreen("SevenLoginView");
  // Cut before the tap, so the request is left waiting while its screen closes. After the
  // reconnection the gift must still appear, with no lock left on the views.
  net.cut(true);
  tap(view.ui.bite);
  expect(ServerManager.Instance().waiting).toBe(1);
  view.close();
  wait(500);
  await reconnect(() => views.getCurDialogName() === "GetReward");
  expect([views.lockedBy, errors]).toEqual([[], []]);
});

test("a tap beside the pizza closes it, one between two slices does not", async () => {
  enter();
  const { ui } = await openScreen("SevenLoginView");
  const isOpen = () => views.getCurViewName() === "SevenLoginView";
  tap(ui.board);
  expect(isOpen()).toBe(true);
  tap(ui.call);
  expect(isOpen()).toBe(false);
});
