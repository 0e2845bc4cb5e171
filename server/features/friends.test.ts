import { beforeEach, expect, test } from "vitest";
import { GOLD } from "#content/items";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { samplePlayer } from "../../GamePlay/samplePlayer";
import { Clock } from "../Clock";
import { companion, company } from "../company/company";
import type { Session } from "../door/Session";
import { type AnyReply, Game } from "../Game";
import { memoryStore } from "../storage/Store";

fillTab(tables);
let game: Game;
let now: number;
let [one, two, three] = [0, 0, 0];
let sn = 0;
/** What each was told of friends, without the parts that say nothing. */
let told: string[];

const friend = (id: number) => game.read(id).data.friend;
const gold = (id: number) => game.read(id).data.bag.items.find((item) => item.id === GOLD)!.count;
/**
 * The default for id is read at each call, so it is the first player of the current test. The
 * serial number goes up with every request.
 */
const ask = (name: string, request: object = {}, id = one): AnyReply & Record<string, any> =>
  game.answer(id, rpcMap[name]!, { ...request, head: { sn: ++sn, guide: 1 } });
const code = (name: string, request: object = {}, id = one) => ask(`Friend.${name}`, request, id).result.code;
/**
 * The clock reads the variable now, so setting it moves the time; catchUp then lets the game do
 * what fell due in between, such as the new day.
 */
const to = (time: string) => {
  now = new Clock().read(time);
  game.catchUp();
};

beforeEach(() => {
  now = new Clock().read("2027-03-08 12:00");
  game = new Game(new Clock(() => 1000 * now), memoryStore());
  [one, two, three] = ["one", "two", "three"].map((name) => game.enter(name)) as [number, number, number];
  for (const id of [one, two, three]) {
    game.change(id, samplePlayer);
    // Drops any requests that the sample data brought along, so that each test starts with nobody
    // waiting.
    game.change(id, ({ player }) => void (player.friend.apply = []));
  }
  told = [];
  for (const id of [one, two, three]) {
    // Keeps only Notify messages, as the player's index and the news without its result: a lunch
    // for the second player reads 1 {"sendFrom":…}.
    const push = (message: number, { result: _, ...news }: { result?: object }) => {
      if (rpc[message]!.method === "Notify") told.push(`${[one, two, three].indexOf(id)} ${JSON.stringify(news)}`);
    };
    game.sessions.set(id, { push } as unknown as Session);
  }
});
const befriend = (a: number, b: number) => {
  ask("Friend.Apply", { ids: [b] }, a);
  ask("Friend.Agree", { id: a }, b);
};

test("both hear of each step of a friendship, and of its end", () => {
  expect(code("Apply", { ids: [two, three] })).toBe(RET.Success);
  expect(told).toEqual([two, three].map((_, i) => `${i + 1} {"applyAdd":1,"apply":[${one}]}`));
  expect(code("Apply", { ids: [two] })).toBe(RET.FriendsInApply);
  told = [];
  // Two who ask each other are friends.
  expect(code("Apply", { ids: [one] }, two)).toBe(RET.Success);
  // The same notice serves for beginning and end: add is 1 for a new friend and 0 for one who is
  // gone. The lists are sorted before comparing, so it doesn't matter who is told first.
  const news = (add: number, id: number) =>
    JSON.stringify({ applyAdd: 0, apply: [id], friendsAdd: add, friends: [id] });
  expect(told.sort()).toEqual([`0 ${news(1, two)}`, `1 ${news(1, one)}`]);
  expect([one, two, three].map((id) => friend(id).friends)).toEqual([[two], [one], []]);
  expect(code("Refuse", { id: one }, three)).toBe(RET.Success);
  expect(code("Agree", { id: one }, three)).toBe(RET.FriendsNoInApply);
  told = [];
  expect(code("Delete", { id: two })).toBe(RET.Success);
  expect(told.sort()).toEqual([`0 ${news(0, two)}`, `1 ${news(0, one)}`]);
  expect([one, two].map((id) => friend(id).friends)).toEqual([[], []]);
});

test("a request leaves out whom it can't reach; with nobody left it says why", () => {
  const crowd = company().map(({ user }) => user.id);
  // Fifty friends fill the second player's list, and the third one blocks the first. That prepares
  // two of the refusals below.
  game.change(two, ({ player }) => void (player.friend.friends = crowd.slice(0, 50)));
  ask("Blacklist.Place", { uid: one }, three);
  // In turn: oneself, somebody full, somebody who blocks, an unknown id, the same id twice, and
  // nobody at all. An empty list has no first refusal, so it falls back to FriendsNoInApply.
  const refusals = [[one], [two], [three], [999], [crowd[0], crowd[0]], []].map((ids) => code("Apply", { ids }));
  expect(refusals).toEqual([
    RET.FriendsNoIncludeSelf,
    RET.FriendsOtherFull,
    RET.Refused,
    RET.PlayerGone,
    RET.Refused,
    RET.FriendsNoInApply,
  ]);
  // One who can be reached is enough for success. The member of the company becomes a friend at
  // once, without a request.
  expect(code("Apply", { ids: [two, crowd[7], three] })).toBe(RET.Success);
  expect(friend(one).friends).toEqual([crowd[7]]);
  // Twenty of the company are enough for anybody.
  expect(code("Apply", { ids: crowd.slice(20, 40) })).toBe(RET.Success);
  expect(friend(one).friends).toHaveLength(20);
  expect(code("Apply", { ids: [crowd[50]] })).toBe(RET.FriendsOtherFull);
});

test("whoever is full takes nobody, and those who asked go on waiting", () => {
  const crowd = company().map(({ user }) => user.id);
  // With 49 friends one place is left. The second player asked first and takes it, and the third
  // stays in the list.
  game.change(one, ({ player }) => void (player.friend.friends = crowd.slice(0, 49)));
  for (const id of [two, three]) expect(code("Apply", { ids: [one] }, id)).toBe(RET.Success);
  expect(code("AgreeAll")).toBe(RET.Success);
  expect([friend(one).friends.at(-1), friend(one).apply]).toEqual([two, [three]]);
  expect(code("AgreeAll")).toBe(RET.FriendsFull);
  expect([code("RefuseAll"), friend(one).apply]).toEqual([RET.Success, []]);
});

test("a lunch is worth three minutes of idle work, once a day, and whoever eats sends one back", () => {
  befriend(one, two);
  told = [];
  expect([code("Send", { id: two }), code("Send", { id: two }), code("Send", { id: three })]).toEqual([
    RET.Success,
    RET.FriendsHasSend,
    RET.FriendsNoInFriend,
  ]);
  expect(told).toEqual([`1 {"sendFrom":${one}}`]);
  const before = gold(two);
  // Eating also sends a lunch back, which is why the first player has an unclaimed one from the
  // second further down.
  const { result } = ask("Friend.Receive", { id: one }, two);
  // 33 gold a minute at stage 36.
  expect([result.show, gold(two) - before]).toEqual([[{ id: GOLD, count: 3 * 33 }], 3 * 33]);
  expect(code("Receive", { id: one }, two)).toBe(RET.FriendsHasCollect);
  expect(friend(one).receives).toEqual({ [two]: false });
  // Who parts and makes up again gets no second one.
  ask("Friend.Delete", { id: two });
  // Parting leaves the note of what was sent today, so a renewed friendship doesn't allow another
  // lunch.
  befriend(one, two);
  expect(code("Send", { id: two })).toBe(RET.FriendsHasSend);

  // A new day clears what was sent and drops what was eaten, but the first player's unclaimed
  // lunch stays.
  to("2027-03-09 00:01");
  expect([friend(one), friend(two)]).toMatchObject([
    { sends: {}, receives: { [two]: false } },
    { sends: {}, receives: {} },
  ]);
});

test("all at once: what is claimed and sent is told, and thirty are enough for a day", () => {
  const crowd = company()
    .slice(0, 40)
    .map(({ user }) => user.id);
  game.change(one, ({ player }) => {
    player.friend.friends = [...crowd];
    // False means brought but not eaten; all 40 are waiting.
    player.friend.receives = Object.fromEntries(crowd.map((id) => [id, false]));
  });
  const { result } = ask("Friend.SendAndReceiveAll");
  expect(Object.values(result.data!.friend!.receives!)).toEqual(Array(30).fill(true));
  expect(result.show![0]!.count).toBe(30 * 99);
  // Thirty get one back as theirs is eaten, and the other ten are sent one without that, as the
  // limit counts only lunches eaten.
  expect(Object.keys(friend(one).sends)).toHaveLength(40);
  expect(code("SendAndReceiveAll")).toBe(RET.FriendsNoSendAndReceive);
  expect(code("Receive", { id: crowd[39] })).toBe(RET.FriendsReceiveOverLimit);
});

test("whoever plays alone finds two requests, and whoever is let in brings lunch every day", () => {
  const alone = game.enter("alone");
  expect(friend(alone).apply).toEqual([]);
  // Reaching this stage opens the feature, and the change of battle data brings the first
  // requests.
  game.change(alone, ({ player }) => void (player.battle.stageId = 70113));
  const { apply } = friend(alone);
  expect(apply.map((id) => !!companion(id))).toEqual([true, true]);
  // A further stage must not bring new requests: the friends compared below are just the first
  // two.
  game.change(alone, ({ player }) => void player.battle.stageId++);
  expect(code("AgreeAll", {}, alone)).toBe(RET.Success);
  const waiting = Object.fromEntries(apply.map((id) => [id, false]));
  expect(friend(alone)).toMatchObject({ friends: apply, apply: [], receives: waiting });
  ask("Friend.SendAndReceiveAll", {}, alone);
  to("2027-03-09 08:00");
  // Both lunches were eaten the day before. Players would have to send again, but the company
  // brings a new one each day.
  expect(friend(alone).receives).toEqual(waiting);
});

test("recommended are players first, nobody whom one knows, and others the next time", () => {
  befriend(one, two);
  const first = ask("Friend.Recommend").friendIds;
  const second = ask("Friend.Recommend").friendIds;
  // The third is the only player whom the first doesn't know yet, so they lead the list, and nine
  // of the company fill it up to ten.
  expect([first[0], first.length, new Set(first).size]).toEqual([three, 10, 10]);
  expect(first).not.toContain(two);
  expect(second).not.toEqual(first);
});

test("whoever deletes the account is nobody's friend any more", () => {
  befriend(one, two);
  ask("Friend.Send", { id: two });
  // The first player leaves a friendship and a lunch with the second and a waiting request with
  // the third; all of it has to go with the account.
  ask("Friend.Apply", { ids: [three] });
  game.transact((world) => world.forget(one));
  expect([friend(two), friend(three)]).toEqual(Array(2).fill({ friends: [], apply: [], sends: {}, receives: {} }));
});
