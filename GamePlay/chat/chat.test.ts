/*
 * Plays the chat from both ends: the game's own models and dialogs on one side, a second talker
 * called "friend" on the other, joined by a fake server inside the test. Before each test the
 * models are reset, the world channel is cleared and both sides connect. The tests then type, tap
 * and let time pass by hand, and compare what the cells, the models and the friend hold. Time
 * moves only through wait and pass, so a message needs some of it before it can be expected
 * anywhere.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { platform } from "#engine/platform";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { openScreen, tap, until, wait } from "#testing";
import { forget } from "../../server/features/chat/messages";
import { makeRich } from "../../server/rich";
import { type Play, play } from "../../server/testing/play";
import { passOf, TestTalker } from "../../server/testing/talker";
import type { BulletMessageLayer } from "./BulletMessageLayer";
import type { ChatDialog } from "./ChatDialog";
import { emChatChannel, privateId, worldId } from "./channels";
import { ChatType } from "./tabs";

let game: Play;
let friend: TestTalker;
let tips: string[];
const chat = () => getModel("ChatModel");
const texts = (type: ChatType = ChatType.World, talk = "") =>
  chat()
    .getChatData(type, talk)
    .map(({ said }) => ("text" in said ? said.text : said.kind));
/**
 * Moves the clock in steps of 100 ms, as the friend's line has no schedule of its own and must be
 * updated by hand; the player's runs on the one that InitChat sets up. With wait alone the friend
 * would neither send nor hear.
 */
function pass(ms: number): void {
  for (let t = 0; t < ms; t += 100) {
    wait(100);
    friend.sdk.update();
  }
}
const open = async (chatType: ChatType, currentPrivateChatChannelId?: string) =>
  (await openScreen("ChatDialog", { chatType, currentPrivateChatChannelId })) as unknown as ChatDialog;

beforeEach(() => {
  ViewManager.Instance().returnLogin();
  ModelManager.reset();
  game = play(makeRich);
  game.game.transact((world) => forget(world, worldId(1)));
  const id = game.game.enter("friend");
  const token = passOf(game.game, id);
  const now = () => platform.now();
  friend = new TestTalker(id, net.openSocket, now, () => `chat/?token=${token}`);
  friend.sdk.reconnect();
  chat().InitChat();
  // Both sides need this time to connect before a test may say something.
  pass(2000);
  tips = [];
  vi.spyOn(ViewManager.Instance(), "ShowTips").mockImplementation((text) => void tips.push(String(text)));
});

test("a line that is heard leaves the box; a refused one stays there, and the player reads why", async () => {
  const { ui } = await open(ChatType.World);
  const say = (text: string) => {
    ui.line.text = text;
    tap(ui.send);
    pass(1000);
  };
  // The spaces around the words are dropped, while the tags arrive as plain letters.
  say("  hello <b>you</b> ");
  expect([friend.read(), texts(), ui.line.text]).toEqual([["hello <b>you</b>"], ["hello <b>you</b>"], ""]);
  const [heard] = friend.sdk.data.getHistoryMsgList(worldId(1));
  expect(heard!.commonPart!.serverId).toBe(getModel("UserModel").getServerId());
  friend.say("hello!");
  pass(1000);
  expect(ui.talk.cells.map(({ ui }) => ui.text.text)).toEqual(["hello <b>you</b>", "hello!"]);
  // By the key for it, with the next line in mind.
  pass(6000);
  // The spy catches what the box hands to the platform's text field, so that the test can finish
  // the typing itself. The box is still open afterwards, ready for the next line.
  const field = vi.spyOn(platform, "edit");
  tap(ui.line);
  field.mock.calls[0]![0].onDone("enter", true);
  pass(1000);
  expect([friend.read().at(-1), ui.line.text, ui.line.isOpen]).toEqual(["enter", "", true]);
  // Only a second after "enter", so this one is refused as too soon. The six seconds after it are
  // enough for the next line to be judged by its words instead.
  say("again");
  pass(6000);
  say("fuck");
  expect([ui.line.text, tips]).toEqual(["fuck", ["您的输入过于频繁，请稍后再输入", "您输入的内容不合适或含有敏感词"]]);
  pass(6000);
  say("   ");
  say("😀");
  // Two tips came before and two more now. Three lines were heard in all: the greeting, the
  // friend's answer and "enter".
  expect([ui.line.text, tips.length, texts().length]).toEqual(["😀", 4, 3]);
});

test("what somebody says alone with the player waits on the tin and in the line on the street, until it is read", async () => {
  const talk = privateId(game.id, friend.id);
  friend.say("psst", talk, emChatChannel.private);
  pass(1000);
  expect(chat().getConversations()).toEqual([{ channelId: talk, peer: friend.id, unread: 1 }]);
  expect(chat().getCurrentChatEntranceData()).toMatchObject({
    currentChatType: ChatType.Private,
    content: "friend：psst",
  });
  const { ui } = await open(ChatType.World);
  // The third tin is the one for private talks, and the only one with something unread.
  expect(ui.tins.cells.map(({ unread }) => unread.visible)).toEqual([false, false, true, false]);
  tap(ui.tins.cells[2]!.tin);
  pass(500);
  expect([ui.talk.cells.map(({ ui }) => ui.text.text), chat().getChatEntranceRed()]).toEqual([["psst"], false]);
  // After a new start it is still read; what came meanwhile is not.
  ModelManager.reset();
  game.change(() => {});
  friend.say("are you there?", talk, emChatChannel.private);
  chat().InitChat();
  pass(2000);
  // The new model knows only the mark kept on the device. It covers "psst", so one line counts as
  // unread; without it there would be two.
  expect(chat().getConversations()).toEqual([{ channelId: talk, peer: friend.id, unread: 1 }]);

  game.change(({ player }) => void (player.blacklist.blacklist[friend.id] = true));
  // Blocking takes the whole conversation off the list, and its unread line no longer counts for
  // the red dot, though no new message came in.
  expect([chat().getConversations(), chat().getChatEntranceRed()]).toEqual([[], false]);
});

test("whoever reads further up is not disturbed, and learns that there is more", async () => {
  const talk = privateId(game.id, friend.id);
  const say = (from: number, to: number) => {
    for (let n = from; n < to; n++) friend.say(`${n}`, talk, emChatChannel.private);
    pass(100 * (to - from) + 1000);
  };
  say(0, 40);
  const { ui } = await open(ChatType.Private, talk);
  // The list's cells end with the lowest line in view, so this tells how far down the reader is,
  // not what was said last.
  const last = () => ui.talk.cells.at(-1)!.ui.text.text;
  expect(last()).toBe("39");
  say(40, 42);
  expect([last(), ui.news.visible]).toEqual(["41", false]);
  // The stickers take some of the room.
  tap(ui.faces);
  wait(300);
  // The list notes that it is at its end before it is laid out anew and scrolls back there
  // afterwards; otherwise the stickers would cover "41".
  expect(last()).toBe("41");
  tap(ui.faces);
  ui.talk.scrollTo(5);
  wait(100);
  const seen = last();
  say(42, 45);
  expect([last(), ui.news.visible]).toEqual([seen, true]);
  tap(ui.news);
  wait(1000);
  expect([last(), ui.news.visible]).toEqual(["44", false]);
});

test("lines fly over a fight for whoever wants them, and are gone afterwards", async () => {
  const layer = (await openScreen("BulletMessageLayer")) as unknown as BulletMessageLayer;
  const { sky, bullets } = layer.ui;
  expect(sky.visible).toBe(false);
  tap(bullets);
  layer.createBulletNode({ kind: "text", text: "GO!" });
  const [line] = sky.node.kids;
  // Taken before the clock moves, because the same node flies on to the left and its x changes.
  const begun = line!.x;
  wait(4000);
  expect([sky.visible, line!.x < begun - 200]).toEqual([true, true]);
  wait(10_000);
  expect(sky.node.kids).toEqual([]);
});

test("the streets talk with each other from the player's seventh day on", () => {
  const user = getModel("UserModel");
  const since = vi.spyOn(user, "getUserCreateTime");
  const after = (hours: number) => {
    // Server time is in seconds, hence 3600 for an hour.
    since.mockReturnValue(user.getServerTime() - 3600 * hours);
    return chat().openCrossChat();
  };
  vi.spyOn(user, "serverOpenDay", "get").mockReturnValue(30);
  // An hour short of six full days is still the sixth day; at 144 hours the seventh begins. The
  // server's day is set to 30 so that it cannot be what keeps the chat shut.
  expect([after(6 * 24 - 1), after(6 * 24)]).toEqual([false, true]);
  vi.restoreAllMocks();
});

test("whoever is blocked from their card over the chat is silent there at once", async () => {
  friend.say("boo");
  pass(1000);
  const { ui } = await open(ChatType.World);
  ui.line.text = "you?";
  tap(ui.send);
  pass(1000);
  const said = () => ui.talk.cells.map(({ ui }) => ui.text.text);
  expect(said()).toEqual(["boo", "you?"]);
  tap(ui.talk.cells[0]!.ui.head);
  await until(() => ViewManager.Instance().getCurDialogName() === "OtherPlayerDialog");
  const card = ViewManager.Instance().getCurDialog() as unknown as { ui: { block: never }; close(): void };
  tap(card.ui.block);
  wait(500);
  card.close();
  wait(1000);
  // The line vanishes from a talk that is already open, while the player's own stays.
  expect(said()).toEqual(["you?"]);
});
