/*
 * Plays the cards of other players against a game server run inside the test: a tap or a lookAt
 * goes out as a request, and the views and models are checked after the answer. Each test gets a
 * new game, while the view manager and the spy on its tips are shared by all and are reset before
 * each. The last part checks the scale's arithmetic and the blacklist without opening a card.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { plainText } from "#engine/text";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { rpcMap } from "#proto/rpc";
import { openScreen, tap, until, wait } from "#testing";
import { playerName } from "#uikit/playerName";
import { lookAt, lookAtDuelist } from "#uikit/players";
import { company } from "../../../server/company/company";
import { makeRich } from "../../../server/rich";
import { hearPushes } from "../../../server/testing/hearPushes";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import type { OtherPlayerDialog } from "./OtherPlayerDialog";
import type { OtherPlayerPKPowerDialog } from "./OtherPlayerPKPowerDialog";
import type { OtherPlayerSp1Dialog } from "./OtherPlayerSp1Dialog";
import { sides } from "./sources";

const views = ViewManager.Instance();
const tips = vi.spyOn(views, "ShowTips");
let game: Play;
// The views of the last test go first and the tips are forgotten, then a new game begins; only
// then can a screen open on it.
beforeEach(async () => {
  views.returnLogin();
  tips.mockClear();
  game = play(samplePlayer);
  await openScreen("CounterView");
});
/**
 * Waits until the named dialog is the current one. The cast is unchecked, so V has to fit the name
 * by the caller's care.
 */
async function opened<V>(name: string): Promise<V> {
  await until(() => views.getCurDialogName() === name);
  return views.getCurDialog() as unknown as V;
}
/** Without their codes. */
const told = () => tips.mock.calls.map(([text]) => text.replace(/^\[.*?\]/, ""));
/**
 * One of the players whom the game brings along; they count as robots, which the friend test
 * relies on.
 */
const neighbor = company()[120]!.user;
/**
 * Enters a second real player into the same game and makes them rich, so that they have a team and
 * gear to show.
 */
const newcomer = (): number => {
  const id = game.game.enter("somebody");
  game.game.change(id, makeRich);
  return id;
};

test("a tap on somebody shows their team, each hero closely, and leads into a spar against it", async () => {
  lookAt(neighbor.id);
  const card = await opened<OtherPlayerDialog>("OtherPlayerDialog");
  expect(card.ui.title.text).toBe(playerName(neighbor.name));
  // Somebody else is asked for meanwhile: the hero is still this one's.
  ask("PlayerServer", "GetOtherUserInfo", { uid: game.id, fType: 0 });
  wait(100);
  tap(card.ui.seat1);
  await until(() => views.getCurViewName() === "OtherHeroDetailDialog");
  // The request above was for the player's own data, which could have replaced the neighbor's in
  // the model; lookAtHero puts the card's data back before the hero opens.
  expect(getModel("OtherPlayerModel").getOtherPlayerData()?.id).toBe(neighbor.id);
  views.getCurView()!.close();
  wait(600);
  // The card stayed open beneath the hero's view.
  expect(views.getCurDialogName()).toBe("OtherPlayerDialog");
  tap(card.ui.spar);
  // The question's ok button has no type here, so it borrows that of the spar button.
  tap((await opened<{ ui: OtherPlayerDialog["ui"] & { ok: OtherPlayerDialog["ui"]["spar"] } }>("Wd1_1")).ui.ok);
  await until(() => views.getCurViewName() === "PKBattleView");
  // Once the fight is on, spar has called back and the card has closed itself.
  expect(views.getCurDialogName()).toBeFalsy();
});

test("a question tells a name as it was typed", async () => {
  const name = "<size=99>Al";
  const id = newcomer();
  game.game.change(id, ({ player }) => void (player.user.name = name));
  lookAt(id);
  tap((await opened<OtherPlayerDialog>("OtherPlayerDialog")).ui.spar);
  // Taking the markup out of the text would also remove an unescaped "<size=99>", and the name
  // would then be missing a piece.
  expect(plainText((await opened<View<"Wd1_1">>("Wd1_1")).ui.rich.text)).toContain(name);
});

test("whoever has gone, and the player themself, have a word instead of a card", () => {
  // Nobody has this id, so the answer is a tip about someone who has moved away.
  lookAt(1_999_999);
  lookAt(game.id);
  wait(100);
  expect(told()).toEqual(["这位店长已经搬走，不回来了", "这就是您自己"]);
  expect(views.getCurDialogName()).toBeFalsy();
});

test("a challenge is all that a card offers to whoever comes for one", async () => {
  const challenged = vi.fn();
  // Fetches the data by itself, as this card is opened by hand: lookAt opens the card for a visit,
  // without sType.
  const own = await new Promise<OtherPlayerDialog["inData"]["data"]>((done) =>
    ask("PlayerServer", "GetOtherUserInfo", { uid: neighbor.id, fType: 20 }, ({ userInfo }) => done(userInfo!)),
  );
  const card = await openScreen("OtherPlayerDialog", {
    data: own,
    fType: 20,
    sType: 1,
    challengeCallBack: challenged,
  });
  expect([card.ui.visit.visible, card.ui.block.visible]).toEqual([false, false]);
  tap(card.ui.challenge);
  expect(challenged).toHaveBeenCalledOnce();
  await until(() => !views.getCurDialogName());
});

test("two teams are compared by what makes them strong", async () => {
  lookAt(newcomer());
  const card = await opened<OtherPlayerDialog>("OtherPlayerDialog");
  const [theirs, mine] = card.inData.data.powerInfo;
  // The second entry is one's own team, which must agree with the power that the server keeps for
  // the player.
  expect(mine!.power).toBe(game.game.read(game.id).data.user.power);
  for (const { power, ...sources } of [theirs!, mine!]) {
    // A source that is closed has the value -1, which must not lower the sum.
    const parts = Object.values(sources).filter((value) => value > 0);
    expect(parts.reduce((sum, value) => sum + value, 0)).toBe(power);
  }
  // Both wear something, only one has treasures and streamers, who are not even open to the other.
  expect([theirs!.equip, mine!.equip, theirs!.treasure, theirs!.live].every((value) => value! > 0)).toBe(true);
  // 0 means open but with nothing in it, -1 not open yet.
  expect([mine!.treasure, mine!.live]).toEqual([0, -1]);
  tap(card.ui.compare);
  const scale = await opened<OtherPlayerPKPowerDialog>("OtherPlayerPKPowerDialog");
  // Long enough for the swing and for the last of the five rows to grow its bars to the full;
  // checked earlier, the progress would still be on its way.
  wait(1500);
  // Heroes, gear, handbook, and what only one of them has.
  expect(scale.ui.rows.cells.length).toBe(5);
  const [, gear] = scale.ui.rows.cells;
  // The rich newcomer has the better gear, so their bar is full and one's own falls short.
  expect([gear!.bar1.progress < 1, gear!.bar2.progress]).toEqual([true, 1]);
});

// Each fill is the value divided by the larger of the two, as 300 / 600 = 0.5. A closed side fills
// nothing, and two zeros give 0 instead of a division by zero.
test.each<[mine: number, theirs: number, fills: [number, number], closed: [boolean, boolean]]>([
  [500, 0, [1, 0], [false, false]],
  [300, 600, [0.5, 1], [false, false]],
  [0, 0, [0, 0], [false, false]],
  [-1, 800, [0, 1], [true, false]],
  [-1, -1, [0, 0], [true, true]],
])("of %i and %i the larger one fills its bar", (mine, theirs, fills, closed) => {
  const both = sides(mine, theirs);
  expect(both.map(({ fill }) => fill)).toEqual(fills);
  expect(both.map((side) => side.closed)).toEqual(closed);
});

test("whoever duels shows two teams, and the card behind them", async () => {
  lookAtDuelist(newcomer());
  const { ui } = await opened<OtherPlayerSp1Dialog>("OtherPlayerSp1Dialog");
  expect(ui.team1.ui.heroes.cells.length).toBe(6);
  tap(ui.head);
  await opened("OtherPlayerDialog");
});

test("a card can silence its player and take it back, also before the chat opens", async () => {
  // Makes the chat seem not to have opened, to show that blocking does not depend on it.
  const heard = vi.spyOn(getModel("ChatModel"), "isThere").mockReturnValue(false);
  lookAt(neighbor.id);
  const { ui } = await opened<OtherPlayerDialog>("OtherPlayerDialog");
  // The word is read before each tap, so the three words show the state before, after blocking and
  // after unblocking.
  const words = [0, 1, 2].map(() => {
    const word = ui.block.ui.name.text;
    tap(ui.block);
    wait(100);
    return word;
  });
  expect(words).toEqual(["屏蔽", "解除屏蔽", "屏蔽"]);
  // The spy sits on the model itself and would otherwise stay for the tests that follow.
  heard.mockRestore();
});

test("a player can be asked to be a friend from the card; whoever the game brings along can't", async () => {
  hearPushes(game);
  lookAt(neighbor.id);
  expect((await opened<OtherPlayerDialog>("OtherPlayerDialog")).ui.friend.visible).toBe(false);
  views.getCurDialog()!.close();
  const other = newcomer();
  lookAt(other);
  const { ui } = await opened<OtherPlayerDialog>("OtherPlayerDialog");
  // Reads the button and the model together and anew at each call, as they have to change
  // together.
  const looks = () => [ui.friend.text, getModel("FriendModel").isFriend(other)];
  tap(ui.friend);
  // A request alone makes nobody a friend: there is a tip, but the button and the model stay as
  // they were.
  expect([told(), looks()]).toEqual([["申请已送到"], ["加好友", false]]);
  // The other one says yes while the card is open.
  game.game.answer(other, rpcMap["Friend.Agree"]!, { id: game.id, head: { sn: 1, guide: 1 } } as object);
  wait(100);
  expect(looks()).toEqual(["告别", true]);
  tap(ui.friend);
  tap((await opened<{ ui: OtherPlayerDialog["ui"] & { ok: OtherPlayerDialog["ui"]["spar"] } }>("Wd1_1")).ui.ok);
  wait(100);
  expect(looks()).toEqual(["加好友", false]);
});

test("who is blocked stays so until taken off the list, and goes with the account", () => {
  const black = getModel("BlackListModel");
  const place = () => ask("BlacklistServer", "Place", { uid: neighbor.id });
  place();
  wait(100);
  expect(black.isInBlackList(neighbor.id)).toBe(true);
  // A second time is refused with a tip, and so is blocking oneself below; the removal between
  // them gives none.
  place();
  ask("BlacklistServer", "Remove", { uid: neighbor.id }, ({ uid }) => black.removeFromList(uid));
  ask("BlacklistServer", "Place", { uid: game.id });
  wait(100);
  expect(black.isInBlackList(neighbor.id)).toBe(false);
  expect(told()).toEqual(["已经屏蔽了", "现在还不能这样做"]);
  const gone = newcomer();
  ask("BlacklistServer", "Place", { uid: gone });
  const kept = () => Object.keys(game.game.read(game.id).data.blacklist.blacklist);
  // The neighbor's entry is really gone from the server's list, while the client's model only sets
  // it to false.
  expect(kept()).toEqual([String(gone)]);
  // Forgetting an account also takes it off the lists of others.
  game.game.transact((world) => world.forget(gone));
  expect(kept()).toEqual([]);
});
