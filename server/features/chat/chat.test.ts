/*
 * Plays whole conversations: test talkers run the client's sdk over a simulated network against a
 * real Game, and the tests compare what each has read and which codes came back. Time moves only
 * through pass, which carries the network forward and then lets the given talkers update; the
 * game's clock follows the same count. The network and the game are new for each test, while the
 * store is one for all and is emptied in between. A talker needs some simulated seconds to get
 * into the chat, so tests pass 20 of them before they look at results.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import {
  ChatGameType,
  emChatChannel,
  guildId,
  KEPT,
  privateId,
  rollWarId,
  worldId,
} from "../../../GamePlay/chat/channels";
import { CommonOpCode } from "../../../GamePlay/chat/im/result";
import { Clock } from "../../Clock";
import { company } from "../../company/company";
import type { Line } from "../../Feature";
import { Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { Network, randomFrom } from "../../testing/network";
import { passOf, TestTalker } from "../../testing/talker";
import { admit, found, remove } from "../guild/members";
import { unionOf } from "../guild/unions";
import chat from ".";
import { hasBadWords } from "./badWords";
import { idsIn } from "./messages";

// The chat reads its longest line, its pace and its stickers from these tables, so they must be
// filled before anybody speaks.
fillTab(tables);
vi.spyOn(console, "log").mockImplementation(() => {});

let network: Network;
let game: Game;
/**
 * Outlives the Game: start() puts a new one on the same store, which is how a restart after a
 * crash is played.
 */
const store = memoryStore();
const { open } = chat.lines.chat;
/**
 * Looks up the game when a line opens, not when this is defined, so lines opened after a restart
 * reach the new one.
 */
const come = (line: Line, token: string) => open(game, line, new URLSearchParams({ token }));
const start = () => {
  game = new Game(new Clock(() => 1.8e12 + network.now), store);
  network.accept = come;
};
function talker(name: string, guild = 0): TestTalker {
  const id = game.enter(name);
  // Made once and shown again at each reconnect, even to a game started later, which must
  // therefore know the pass from the store.
  const token = passOf(game, id);
  const now = () => 1.8e12 + network.now;
  const made = new TestTalker(id, network.connect, now, () => token, guild);
  made.sdk.reconnect();
  return made;
}
/**
 * Goes in steps of 100 ms, so 20_000 are 200 rounds. A talker who is not named gets no update in
 * that time.
 */
function pass(ms: number, ...talkers: TestTalker[]): void {
  for (let t = 0; t < ms; t += 100) {
    network.pass(100);
    for (const { sdk } of talkers) sdk.update();
  }
}

beforeEach(() => {
  network = new Network(randomFrom(1));
  // The keys are copied into an array first, since each write takes one away from what is being
  // walked through.
  for (const key of [...store.keys("")]) store.write([[key, undefined]]);
  start();
});

/**
 * Takes the results out as it reads them, so a second call shows only what was answered since the
 * first.
 */
const codes = (talker: TestTalker) => talker.results.splice(0).map(({ errCode }) => errCode);

test("what one says the other hears; what nobody may hear is refused with its reason", () => {
  const [a, b] = [talker("a"), talker("b")];
  pass(20_000, a, b);
  a.say("hello");
  pass(4000, a, b);
  expect([a.read(), b.read(), codes(a)]).toEqual([["hello"], ["hello"], [0]]);
  const direct = privateId(a.id, b.id);
  const refused: [content: string, code: number, channel?: string, type?: number, gameType?: number][] = [
    ["you F.U.C.K", CommonOpCode.YiDunDetectSpam],
    ["😀", CommonOpCode.CommonInvalidArgs],
    ["hello", CommonOpCode.NotInChannel, guildId(7), emChatChannel.Guild],
    ["hello", CommonOpCode.NotInChannel, worldId(2)],
    // Made by hand: purchases and stickers that nobody has, letters without end.
    ["1", CommonOpCode.CommonInvalidArgs, undefined, undefined, 1],
    ['{"expressionId":"99"}', CommonOpCode.CommonInvalidArgs, undefined, undefined, 8],
    ['{"expressionId":"__proto__"}', CommonOpCode.CommonInvalidArgs, undefined, undefined, 8],
    ["x".repeat(1500), CommonOpCode.CommonPermissionDenied, undefined, undefined, 5],
  ];
  for (const [content, code, channel, type, gameType] of refused) {
    // The pace is checked before the content: without this pause a line could come back as too
    // early, not with the code expected here.
    pass(11_000, a, b);
    a.say(content, channel, type, gameType);
    pass(5000, a, b);
    // The content stands on both sides only so that a failure shows which case it was.
    expect([content, codes(a)]).toEqual([content, [code]]);
  }
  // Blocking works one way. The receiver's list is asked, so a's line is refused while b's still
  // arrives, and both end up with "go away" alone.
  game.change(b.id, ({ player }) => void (player.blacklist.blacklist[a.id] = true));
  a.say("psst", direct, emChatChannel.private);
  b.say("go away", direct, emChatChannel.private);
  pass(5000, a, b);
  expect([codes(a), b.read(direct), a.read(direct)]).toEqual([[CommonOpCode.BlockedByOther], ["go away"], ["go away"]]);
});

test("whoever leaves a guild hears nothing more of it, and who deletes the account leaves no word behind", () => {
  const [head, member] = ["a", "b"].map((name) => game.enter(name));
  const about = { name: "汤", announce: "", area: 1, avatar: 1, flag: 1, limit: { confirm: false, powerLimit: 0 } };
  const guild = game.transact((world) => {
    const union = found(world.for(head!)!, about);
    admit(world.for(head!)!, union, member!);
    return union.guildId;
  });
  const [a, b] = [talker("a", guild), talker("b", guild)];
  pass(20_000, a, b);
  const room = guildId(guild);
  a.say("soup at eight", room, emChatChannel.Guild);
  pass(5000, a, b);
  expect(b.read(room)).toEqual(["soup at eight"]);
  // b stays connected. Membership is asked anew for each message, so b neither hears the next line
  // nor may write one.
  game.change(member!, (call) => remove(call, unionOf(call)!, member!));
  a.say("b is gone", room, emChatChannel.Guild);
  b.say("am I?", room, emChatChannel.Guild);
  pass(15_000, a, b);
  expect([b.read(room), codes(b)]).toEqual([["soup at eight"], [CommonOpCode.NotInChannel]]);

  a.say("psst", privateId(a.id, b.id), emChatChannel.private);
  a.say("hello");
  // Written by b, but it names a, so it has to go with a's account as well.
  b.say('{"playerName2":"a"}', rollWarId(1), emChatChannel.WarRoll, ChatGameType.WarRollBet);
  pass(5000, a, b);
  const rooms = [room, worldId(1), rollWarId(1), privateId(a.id, b.id)];
  const lines = () => game.look((world) => rooms.map((id) => idsIn(world, id).length));
  // The guild has two lines, "soup at eight" and "b is gone"; b's "am I?" was refused and never
  // kept.
  expect(lines()).toEqual([2, 1, 1, 1]);
  game.transact((world) => world.forget(a.id));
  expect(lines()).toEqual([0, 0, 0, 0]);
});

test("what the game says for players waits its turn, too, holds up no other channel, and one advertisement of each stays", () => {
  const head = game.enter("a");
  const limit = { confirm: false, powerLimit: 0 };
  const about = { name: "汤", announce: "", area: 1, avatar: 1, flag: 1, limit };
  game.change(head, (call) => void found(call, about));
  const [a, b] = [talker("a"), talker("b")];
  pass(20_000, a, b);
  const { World: channelType } = emChatChannel;
  // Goes straight to the sdk because an advertisement has its text in extra. Its answers join the
  // talker's other results, in order of arrival.
  const invite = (content: string) =>
    a.sdk.reqSendChatMsg(
      { channelType, channelId: worldId(1), content: "1", gameType: ChatGameType.UnionRecruit, extra: { content } },
      (result) => a.results.push(result),
    );
  const heard = () =>
    b.sdk.data.getHistoryMsgList(worldId(1)).map(({ commonPart }) => JSON.parse(commonPart!.extra).content);
  const lines = ["Soup!", "More soup!", "😀", "Still soup!"];
  for (const line of lines) invite(line);
  const direct = privateId(a.id, b.id);
  a.say("psst", direct, emChatChannel.private);
  pass(4500, a, b);
  // Five lines were handed over at once. After 4.5 seconds only the first advertisement is out,
  // yet the private line has not waited behind the other three.
  expect([heard(), b.read(direct)]).toEqual([["Soup!"], ["psst"]]);
  pass(30_000, a, b);
  // The codes in order of answer: "Soup!", "psst", "More soup!", the refused "😀", "Still soup!". A
  // refusal does not stop what waits behind it.
  expect([heard(), codes(a)]).toEqual([
    ["Soup!", "More soup!", "Still soup!"],
    [0, 0, 0, CommonOpCode.CommonInvalidArgs, 0],
  ]);
  // b heard all three as they came, but the server drops the older one each time, so a newcomer
  // finds one.
  const late = talker("late");
  pass(20_000, a, late);
  expect(late.read(worldId(1), ChatGameType.UnionRecruit)).toHaveLength(1);
});

test("only the run of the game comes in that was last logged in, and the one before hears of it", () => {
  const a = talker("a");
  pass(20_000, a);
  const again = talker("a");
  pass(20_000, a, again);
  // The same run on its next line.
  expect(a.sdk.isMutiLogin).toBe(false);
  // A pass for run 2, used on a bare line without an sdk, so that the frames sent to it can be
  // counted.
  const other = passOf(game, a.id, 2);
  const sent: Uint8Array[] = [];
  const line = { send: (bytes: Uint8Array) => void sent.push(bytes), close: vi.fn() };
  come(line, other);
  pass(5000, a, again);
  expect([again.sdk.isMutiLogin, sent.length]).toEqual([true, 2]);
  // No token, no word, the word "undefined" and a wrong last letter: each line is closed at once,
  // and the one already open gets no further frame.
  for (const token of ["", `${a.id}.`, `${a.id}.undefined`, passOf(game, a.id, 2).replace(/.$/, "-")]) {
    line.close.mockClear();
    come(line, token);
    expect(line.close).toHaveBeenCalledOnce();
  }
  expect(sent).toHaveLength(2);
});

/** Seeds that once failed stay here. */
const seeds = [589_806, ...Array.from({ length: 5 }, () => Math.floor(Math.random() * 2 ** 31))];
// The title carries the seed, so a failure with a random one can be repeated by adding it to the
// list.
test.each(seeds)("whatever the line does, every line is there once and in order (seed %i)", (seed) => {
  const random = randomFrom(seed);
  network = new Network(random);
  // start() had set this on the network just replaced, so the new one needs it again.
  network.accept = come;
  const all = ["a", "b", "c"].map((name) => talker(name));
  const direct = privateId(all[0]!.id, all[1]!.id);
  const said: string[] = [];
  network.cuts = 0.1;
  for (let turn = 0; turn < 60; turn++) {
    pass(2000 + 4000 * random(), ...all);
    const who = all[turn % 3]!;
    // True for odd turns of a or b: 1, 3, 7, 9 and so on, two in six. Of 60 turns 20 are private
    // and 40 go to the world.
    const isDirect = turn % 3 < 2 && turn % 2;
    if (isDirect) who.say(`${turn}`, direct, emChatChannel.private);
    else {
      said.push(`${turn}`);
      who.say(`${turn}`);
    }
    // Happens at turns 20 and 45. The talkers go on for three seconds before a new game takes over
    // the store.
    if (turn % 25 === 20) {
      network.crash();
      pass(3000, ...all);
      start();
    }
  }
  network.cuts = 0;
  // Who was cut off for long has much left to say, a line every few seconds.
  pass(120_000, ...all);
  const [a, b, c] = all.map((talker) => talker.read());
  // Waiting lines of different speakers may overtake each other, so against what was said only the
  // set counts, doubles included. The order is checked next, by all three having read the same.
  expect([...a!].sort()).toEqual([...said].sort());
  expect([b, c]).toEqual([a, a]);
  expect(all[1]!.read(direct)).toEqual(all[0]!.read(direct));
  expect(all[0]!.read(direct)).toHaveLength(20);
  // A line sent twice because its answer was lost must be answered with 0 as well, and only once
  // to the speaker.
  expect(all.flatMap(codes)).toEqual(Array(60).fill(0));
});

test("a channel keeps its newest lines; who comes late reads the last ones", () => {
  const a = talker("a");
  pass(20_000, a);
  // b exists as a player but has no line to the chat until everything has been said.
  const direct = privateId(a.id, game.enter("b"));
  for (let n = 0; n < KEPT + 20; n++) a.say(`${n}`, direct, emChatChannel.private);
  pass(1_500_000, a);
  const b = talker("b");
  pass(20_000, a, b);
  // The numbers of the last lines: last(50) runs from KEPT - 30 to KEPT + 19.
  const last = (count: number) => Array.from({ length: count }, (_, i) => `${KEPT + 20 - count + i}`);
  expect([a.read(direct), b.read(direct)]).toEqual([last(KEPT), last(50)]);
  const kept = game.look((world) => [direct, worldId(1)].flatMap((id) => idsIn(world, id)));
  // One stored key for each id still listed: messages pushed out of a channel must not stay behind
  // in the store.
  expect([...store.keys("shared/chat/")]).toHaveLength(kept.length);
});

test("insults are found in three languages, and harmless words with one inside are not", () => {
  const bad = ["FÜCK", "du Hurensohn!", "你这个傻 逼", "f.u.c.k"];
  // "Scunthorpe" and "Fickle" contain listed words but are not such words themselves; "操作很好"
  // shares only its first sign with a listed one.
  const good = ["Scunthorpe", "Dickens", "Assistent", "操作很好", "Fickle", "死神来了"];
  expect([bad.filter(hasBadWords), good.filter(hasBadWords)]).toEqual([bad, []]);
});

test("the company answers with one sticker, and speaks where nobody does", () => {
  vi.useFakeTimers();
  const a = talker("a");
  pass(20_000, a);
  const talk = privateId(a.id, company()[0]!.user.id);
  a.say("hello", talk, emChatChannel.private);
  a.say("anybody?", talk, emChatChannel.private);
  pass(20_000, a);
  // pass moves the game's clock but not the faked timers, so these have to be advanced separately
  // before the answer can travel.
  vi.advanceTimersByTime(5000);
  pass(5000, a);
  vi.useRealTimers();
  const stickers = (channel?: string) => a.read(channel, ChatGameType.StaticExpression).length;
  // Two lines to the same one bring a single sticker, and the world channel is still silent.
  expect([a.read(talk), stickers(talk), stickers()]).toEqual([["hello", "anybody?"], 1, 0]);
  pass(3_600_000, a);
  expect(stickers()).toBe(3);
});
