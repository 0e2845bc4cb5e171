/*
 * Plays the friends' screen and its model against a game server inside the test. Each test starts
 * with a new game from `samplePlayer`; some change it before opening the screen, then tap and
 * compare the model, the cells and the requests in `net.sent`. Pushes and sorting are tried on the
 * model alone.
 */
import { beforeEach, expect, test } from "vitest";
import { GOLD } from "#content/items";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import type { PlayerCard } from "#net/HttpUtils";
import { openScreen, tap, until, wait } from "#testing";
import { company } from "../../../server/company/company";
import { hearPushes } from "../../../server/testing/hearPushes";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import type { OtherPlayerDialog } from "../card/OtherPlayerDialog";
import { FriendType, SendType } from "./friendTypes";

let game: Play;
const model = () => getModel("FriendModel");
/**
 * Sixty ids of other players, taken from one stretch of the company.
 */
const crowd = company()
  .slice(100, 160)
  .map(({ user }) => user.id);

beforeEach(() => {
  // Comes before the new game, so that no screen of the previous test lives on into it.
  ViewManager.Instance().returnLogin();
  game = play(samplePlayer);
  hearPushes(game);
});
/**
 * Counts requests by method name since `net.sent` was last emptied.
 */
const asked = (method: string) => net.sent.filter(([, name]) => name === method).length;
const gold = () => getModel("ItemModel").getItemNumById(GOLD);

test("whoever comes for the first time lets two in, and lunch is there", async () => {
  const { ui } = await openScreen("FriendView");
  const requests = [...model().getAllFriendData().apply];
  expect(ui.people.cells.map(({ ui }) => ui.yes.visible)).toEqual([true, true]);
  const { yes } = ui.people.cells[0]!.ui;
  tap(yes);
  // Who has moved up meanwhile was not meant.
  tap(yes);
  // Outlasts the rest after a tap. One request is left below, so the second tap was not taken.
  wait(700);
  expect(model().getApplyRed()).toBe(1);
  tap(ui.main);
  wait(500);
  // The main button lets in whoever is left: both are friends, and no request or cell remains.
  expect([model().getAllFriendCount(), model().getApplyRed(), ui.people.cells.length]).toEqual([2, 0, 0]);

  tap(ui.tabs.tabNode(0)!);
  wait(500);
  const before = gold();
  const lunch = ui.people.cells[0]!.ui.lunch;
  expect(model().getGetRed()).toBe(2);
  tap(lunch);
  wait(100);
  expect([model().getGetRed(), gold() - before]).toEqual([1, 99]);
  // Eaten: a tap does nothing more.
  tap(lunch);
  expect(asked("Receive")).toBe(1);
  tap(ui.main);
  wait(100);
  expect(requests.map((uid) => model().getSendType(uid))).toEqual([SendType.YILINGQU, SendType.YILINGQU]);
  // Each lunch is worth 99, so both together bring 198, and the one already eaten is not paid
  // twice.
  expect(gold() - before).toBe(2 * 99);
});

test("a full list takes nobody, and says so; removing asks once and then no more", async () => {
  game.change(({ player }) => void (player.friend.friends = crowd.slice(0, 50)));
  const { ui } = await openScreen("FriendView", { page: FriendType.TIANJIAHAOYOU });
  // Forgets what opening the screen has sent, so the empty list below speaks of the taps alone.
  net.sent = [];
  tap(ui.people.cells[0]!.ui.yes);
  wait(700);
  tap(ui.main);
  expect(net.sent).toEqual([]);

  tap(ui.tabs.tabNode(0)!);
  wait(300);
  tap(ui.bye);
  wait(300);
  tap(ui.people.cells[0]!.ui.act);
  await until(() => ViewManager.Instance().getCurDialogName() === "Wd1_3");
  const dialog = ViewManager.Instance().getCurDialog() as any;
  // With the tick set the question is not asked again: the second removal below goes through
  // without a dialog, from 49 to 48.
  tap(dialog.ui.tick);
  tap(dialog.ui.ok);
  await until(() => model().getAllFriendCount() === 49);
  tap(ui.people.cells[1]!.ui.act);
  wait(300);
  expect([model().getAllFriendCount(), asked("Delete")]).toEqual([48, 2]);
});

test("what comes by push counts once, and only friends' lunch calls", () => {
  const [one, two] = crowd as [number, number];
  // Both lists default to empty, so a push changes only what its fields name.
  const push = (fields: object) => model().Notify({ apply: [], friends: [], ...fields } as never);
  for (let i = 0; i < 2; i++) push({ applyAdd: 1, apply: [one, two] });
  push({ applyAdd: 0, apply: [one], friendsAdd: 1, friends: [one] });
  expect(model().getAllFriendData()).toMatchObject({ friends: [one] });
  // Looks for `two` alone: a single hit shows that the repeated push did not add it twice.
  expect(
    model()
      .getAllFriendData()
      .apply.filter((uid) => uid === two),
  ).toEqual([two]);
  push({ sendFrom: one });
  push({ sendFrom: two });
  // Both have sent lunch, but `two` is no friend, so only the one from `one` counts.
  expect(model().getGetRed()).toBe(1);
  // Thirty claimed gifts reach the daily limit, and the red dot goes out although lunch from `one`
  // still waits.
  model().exchanged([], crowd.slice(2, 32));
  expect([model().getSendFriendCount(), model().getGetRed()]).toEqual([30, 0]);
});

test("whoever was here last stands first, and last where friends are removed", () => {
  const seen = (uid: number, lastLogin: number, lastLogout: number, power = 0) =>
    ({ uid, lastLogin, lastLogout, power }) as PlayerCard;
  const all = [seen(1, 10, 5), seen(2, 1, 8), seen(3, 1, 3, 7), seen(4, 1, 3, 9), seen(5, 20, 1)];
  const order = (list: PlayerCard[]) => list.map(({ uid }) => uid);
  // Last logouts are 8, 5, 3, 3 and 1; players 3 and 4 tie, and 4 leads with power 9 against 7.
  expect(order(model().sortFriends([...all]))).toEqual([2, 1, 4, 3, 5]);
  // Players 1 and 5 logged in after their last logout, so they are here and go to the end in their
  // old order. The rest run from logout 3 to 8, with the stronger first on a tie.
  expect(order(model().sortDeleteFriends([...all]))).toEqual([4, 3, 2, 1, 5]);
});

test("whoever is unblocked on their card leaves the list of the blocked", async () => {
  game.change(({ player }) => void (player.blacklist.blacklist = { [crowd[0]!]: true }));
  const { ui } = await openScreen("FriendView", { page: FriendType.HEIMINGDAN });
  wait(500);
  expect(ui.people.cells.length).toBe(1);
  tap(ui.people.cells[0]!.ui.head);
  const card = () => ViewManager.Instance().getCurDialog() as unknown as OtherPlayerDialog | undefined;
  await until(() => card()?.className === "OtherPlayerDialog");
  tap(card()!.ui.block);
  wait(100);
  card()!.close();
  wait(1000);
  // Closing the card brings the screen back on top, where `onTop` draws the list without the
  // player.
  expect([ui.people.cells.length, ui.none.visible]).toEqual([0, true]);
});
