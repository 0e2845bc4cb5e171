/*
 * Plays the guild's screens against an in-process game server, from the lobby through the village
 * to the hall. `start` builds a fresh game, shapes it and opens the main screen on the guild's
 * tab; the tests then tap real pieces and read back what these show. `game`, `main` and the spy on
 * tips are shared by the whole module, so a test has to call `start` before it uses `layer` or
 * `village`. Time moves only as far as `wait` and `until` push it, which is why nearly every tap
 * is followed by one of them.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS } from "#content/items";
import { nodesAt } from "#engine/input";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, wait } from "#testing";
import type { Pressable } from "#uikit/pieces/Pressable";
import { playerName } from "#uikit/playerName";
import type { Call } from "../../../server/Feature";
import { settle } from "../../../server/features/guild/company";
import { admit, remove } from "../../../server/features/guild/members";
import { type Union, unionOf, unions } from "../../../server/features/guild/unions";
import { credit } from "../../../server/features/items";
import { type Play, play } from "../../../server/testing/play";
import type { MainView } from "../../shell/main/MainView";
import type { UnionHallDialog } from "../hall/UnionHallDialog";
import type { UnionRequestDialog } from "../hall/UnionRequestDialog";
import type { UnionCreateTabView } from "../lobby/UnionCreateTabView";
import type { UnionCSView } from "../lobby/UnionCSView";
import { inGuild } from "../sampleMember";
import { UnionLevel } from "../titles";
import { type House, houseAt, numberOf, openHouse } from "./houses";
import type { UnionMainView } from "./UnionMainView";

const views = ViewManager.Instance();
const tips = vi.spyOn(views, "ShowTips");
const tipTexts = () => tips.mock.calls.map(([text]) => text);
const dialog = <D>() => views.getCurDialog() as unknown as D;
const model = () => getModel("UnionModel");
let game: Play;
let main: MainView;

/** Screens open between two frames. */
async function until(there: () => unknown): Promise<void> {
  // Each round lets pending promises and imports finish in real time, then moves the game's clock
  // by 50. After 100 rounds, 5000 on that clock, it gives up.
  for (let i = 0; i < 100 && !there(); i++) {
    await new Promise((done) => setTimeout(done));
    wait(50);
  }
  // Fails the test here, at the wait itself, rather than later on a piece that never came.
  expect(there()).toBeTruthy();
}
const isOpen = (name: string) => () => views.getCurDialogName() === name;
const layer = () => main.bottomUiNode.getCurrentLayer() as unknown as UnionCreateTabView | undefined;
const village = () =>
  layer()?.layers.find(({ className }) => className === "UnionMainView") as unknown as UnionMainView | undefined;

/**
 * `change` runs on the server before the main screen opens, so the guild's tab is built from the
 * prepared state and needs no refresh.
 */
async function start(change: (call: Call) => void): Promise<void> {
  views.returnLogin();
  game = play((call) => {
    call.player.battle.stageId = 70150;
    settle(call);
  }, 7);
  game.change(change);
  main = (await openScreen("MainView", {})) as unknown as MainView;
  main.bottomUiNode.gotoLayer(6);
  await until(() => layer()?.ui);
  // What the street tells whoever comes home.
  wait(1000);
  // Dialogs that opened on arrival would lie over the tab and make `getCurDialogName` answer with
  // the wrong name.
  views.getCurView()?.closeAllDialog();
  wait(500);
}
/** What somebody else does. */
const meanwhile = (by: (call: Call, union: Union) => void) => {
  game.game.change(game.id, (call) => by(call, unionOf(call)!));
  wait(400);
};

beforeEach(() => {
  views.returnLogin();
  // The spy lives as long as the module. Without this, the exact lists of tips below would also
  // hold those of earlier tests.
  tips.mockClear();
});

test("one tap on an open table, and the player stands in the village; who is sent away looks for a table again", async () => {
  await start(() => {});
  const { ui } = layer()!;
  await until(() => ui.guilds.cells.length);
  wait(600);
  const names = () => ui.guilds.cells.map(({ ui }) => (ui as unknown as { go: { text: string } }).go.text);
  expect(names()[0]).toBe("加入");
  tap((ui.guilds.cells[0]!.ui as unknown as { go: never }).go);
  wait(300);
  await until(() => village()?.ui);
  // Both sides are checked together: the lobby gives way to the village, and the model knows of
  // the guild as well.
  expect([ui.lobby.visible, ui.village.visible, model().checkHasUnion()]).toEqual([false, true, true]);
  expect(village()!.ui.name.text).toBe(playerName(model().guild.name!));
  expect(village()!.ui.who1.ui.name.text).toBe(getModel("UserModel").getUserName());

  // Passing the player's own id as the one to remove is what sends the player back to the lobby.
  game.change((call) => remove(call, unionOf(call)!, call.id));
  wait(400);
  expect([ui.lobby.visible, ui.village.visible]).toEqual([true, false]);
});

test("a search without result says so; back from the cart the list is new, and can be renewed after a while", async () => {
  await start(() => {});
  const { ui } = layer()!;
  await until(() => ui.guilds.cells.length);
  wait(600);
  ui.wanted.text = "zzz";
  tap(ui.search);
  await until(() => ui.none.visible);
  expect(ui.none.ui.text.text).toBe("没有叫这个名字的商会。");
  // Leaving for the other tab and coming back is what renews the list; the search word is emptied
  // in between so that it can't narrow the new one.
  ui.tabs.choose(1);
  ui.wanted.text = "";
  ui.tabs.choose(0);
  await until(() => !ui.none.visible && ui.guilds.cells.length);
  tap(ui.refresh);
  wait(1100);
  // 1100 after the tap the countdown still reads 2; the next 2000 make it 3100, and by then it is
  // gone.
  expect([ui.wait.visible, ui.wait.text]).toEqual([true, "2"]);
  wait(2000);
  expect(ui.wait.visible).toBe(false);
});

test("a closed house says why; an open one has a dot and a bubble, and lets the player in", async () => {
  await start((call) => void inGuild(call));
  await until(() => village()?.ui.name.text);
  const { house1: house, house5: site } = village()!.ui;
  // Kept for the last line of this test, because `openHouse` overwrites the entry in a map that
  // all tests share.
  const before = houseAt(numberOf("hall"))!;
  const entered: string[] = [];
  const open: House = { enter: () => void entered.push("hall"), red: () => true, says: () => "Oink" };

  // This hall has a dot and a word to say, yet `closed` must silence both: `redAt` and the bubble
  // ask the lock first.
  openHouse("hall", { ...open, closed: () => "later" });
  meanwhile((_, union) => void (union.level = 4));
  wait(1000);
  expect([house.ui.lock.visible, house.ui.red.visible, house.ui.says.visible]).toEqual([true, false, false]);
  tap(house);
  wait(200);
  // Jumps come to the same door.
  village()!.updateView({ jumpData: [0, numberOf("hall")] });
  // Two tips, one from the tap and one from the jump, and `enter` was not called by either.
  expect([tipTexts(), entered]).toEqual([["later", "later"], []]);
  expect(site.ui.plate.visible).toBe(false);

  openHouse("hall", open);
  wait(1000);
  expect([house.ui.lock.visible, house.ui.red.visible, house.ui.said.text]).toEqual([false, true, "Oink"]);
  expect(model().checkRedShowMain()).toBeGreaterThan(0);
  tap(house);
  wait(200);
  expect(entered).toEqual(["hall"]);
  // The test of the hall taps this same door and needs the real `enter` behind it.
  openHouse("hall", before);
});

test("a finger on a house's name reaches that house, not the roof before it", async () => {
  await start((call) => void inGuild(call));
  await until(() => village()?.ui.name.text);
  // House 5 is left out: its plate is hidden, as the test above checks, so there is no name to
  // touch.
  const { house1, house2, house3, house4, house6, house7, house8, house9 } = village()!.ui;
  const houses = [house1, house2, house3, house4, house6, house7, house8, house9];
  const touched = houses.map(({ ui: { plate } }) => {
    // Turns the plate's middle into world coordinates, whatever its anchor: with an anchor of 0
    // and a width of 100 the offset is 50, with an anchor of 0.5 it is 0.
    const { x, y } = plate.node.toWorld(
      (0.5 - plate.node.anchorX) * plate.node.w,
      (0.5 - plate.node.anchorY) * plate.node.h,
    );
    // The first node found is taken as the one that gets the finger. A neighbour's picture
    // reaching over the plate would put its own name here.
    return nodesAt(views.canvas, x, y)[0]?.name;
  });
  expect(touched).toEqual(houses.map(({ node }) => node.name));
});

test("founding: name, notice and price are checked, then the cart opens, and behind it the hall with four friends", async () => {
  await start((call) => credit(call, DIAMONDS, 1000));
  const { ui } = layer()!;
  await until(() => ui.guilds.cells.length);
  ui.tabs.choose(1);
  wait(100);
  // The name is still empty, so the question about the price must not come up.
  tap(ui.form.ui.found);
  expect(views.getCurDialogName()).not.toBe("Wd1_1");
  ui.name.text = "面条同盟";
  tap(ui.form.ui.found);
  wait(500);
  // Exactly one tip: the first tap was refused, the second went through to the question.
  expect([views.getCurDialogName(), tipTexts()]).toEqual(["Wd1_1", ["商会还没有名字"]]);
  tap(dialog<{ ui: { ok: never } }>().ui.ok);
  await until(() => views.getCurViewName() === "UnionCSView");
  const founded = views.getCurView() as unknown as UnionCSView;
  expect(founded.ui.name.text).toBe("面条同盟");
  wait(800);
  tap(founded.ui.close);
  await until(isOpen("UnionHallDialog"));
  const hall = dialog<UnionHallDialog>();
  // The founder and four friends make 5 of 15 seats.
  expect([hall.ui.people.text, hall.ui.rename.visible, hall.ui.area.visible]).toEqual(["5/15", true, true]);
});

test("the hall follows what others do: a request, somebody who comes, a new title, and the end of it all", async () => {
  await start((call) => void inGuild(call, UnionLevel.FUHUIZHANG));
  await until(() => village()?.ui.name.text);
  tap(village()!.ui.house1);
  await until(isOpen("UnionHallDialog"));
  const hall = dialog<UnionHallDialog>();
  expect([hall.ui.ask.text, hall.ui.rename.visible, hall.ui.renotice.visible]).toEqual(["没人敲门", false, true]);

  await until(() => hall.ui.members.cells.length > 2);
  wait(600);
  const buttons = hall.ui.members.cells.map(({ ui }) => (ui as unknown as { more: Pressable<object> }).more);
  // Not every row shows this button, so the first visible one is taken.
  tap(buttons.find(({ visible }) => visible)!);
  expect(hall.ui.menu.visible).toBe(true);
  const other = game.game.enter("other");
  game.game.change(other, (call) => {
    call.player.battle.stageId = 70150;
  });
  meanwhile((call, union) => {
    // The request is written straight into the guild's record, as `other` has no screen here to
    // ask from.
    union.requests[other] = call.now;
    unions(call);
  });
  game.change(() => {});
  wait(400);
  // The menu must outlive the update: news from others may not close what the player has just
  // opened.
  expect([hall.ui.ask.text, hall.ui.menu.visible]).toEqual(["1位想加入", true]);
  tap(hall.ui.veil);
  tap(hall.ui.ask);
  await until(isOpen("UnionRequestDialog"));
  const asking = dialog<UnionRequestDialog>();
  wait(600);
  tap((asking.ui.letters.cells[0]!.ui as unknown as { yes: never }).yes);
  wait(800);
  expect(tipTexts()).toEqual(["欢迎入座！"]);
  await until(() => asking.ui.none.visible);
  // Asks the server's world too, so that the welcome is more than a text on the screen.
  expect(game.game.look((world) => unionOf(world.for(other)!)?.guildId)).toBe(model().getOwnUnionId());
  wait(800);
  asking.close();
  await until(() => hall.ui.people.text === "10/18");

  // `call.id` is the player here, so it is the player who loses the guild, and the open hall has
  // to close by itself.
  meanwhile((call, union) => remove(call, union, call.id));
  game.change(() => {});
  await until(() => !isOpen("UnionHallDialog")());
});

test("another guild's hall is to look at", async () => {
  await start((call) => {
    const union = inGuild(call);
    const other = call.world.find("nobody");
    if (other) admit(other, union, other.id);
  });
  // `ask` hands its answer to a callback; the promise lets the test await it and open the hall
  // with it.
  const data = await new Promise<never>((done) =>
    import("#net/ask").then(({ ask }) => ask("GuildServer", "GetMembers", { id: 1 }, done as never)),
  );
  const { ui } = (await openScreen("UnionHallDialog", data)) as unknown as UnionHallDialog;
  expect([ui.foot.visible, ui.rename.visible, ui.renotice.visible, ui.rebadge.visible]).toEqual([
    false,
    false,
    false,
    false,
  ]);
});
