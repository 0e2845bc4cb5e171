/*
 * Runs a whole game in memory and checks the life of a guild: founding, joining, titles, leaving,
 * ranks of officers, search and the daily fund. Before each test a new game gets four players,
 * three of them in one union, with fake sessions that write down what is pushed to them. Tests act
 * either through `ask`, which sends a request as a client would, or directly on the world through
 * `change` and `transact`, to set up states that requests would reach slowly. Time moves only when
 * a test adds to `now`. The numbers compared with are reply codes, where 1 is success.
 */
import { beforeEach, expect, test } from "vitest";
import { DIAMONDS, GUILD_COINS } from "#content/items";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { Init, Requests, UserData } from "#proto/gen/messages";
import { rpc, rpcMap } from "#proto/rpc";
import { UnionLevel } from "../../../GamePlay/union/titles";
import { Clock } from "../../Clock";
import type { Session } from "../../door/Session";
import { Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { countOf, credit } from "../items";
import { admit, found, leave, remove } from "./members";
import { addFund, memberIds, shownHero, tellUnion, type Union, unionCards, unionOf, unions } from "./unions";

fillTab(tables);
const { HUIZHANG, FUHUIZHANG, ZHUREN, HUIYUAN } = UnionLevel;
let game: Game;
let now: number;
/** The first three are in one union; the last is in none. */
let ids: [number, number, number, number];
/** What each of them heard: the message, the union's level and the number of members in it. */
let heard: string[];
/**
 * Confirmation is on, so a request to join waits for an officer unless a test turns this off.
 */
const about = { name: "A", announce: "", area: 1, avatar: 1, flag: 101, limit: { confirm: true, powerLimit: 0 } };

beforeEach(() => {
  now = 1_800_000_000_000;
  game = new Game(new Clock(() => now), memoryStore());
  ids = ["one", "two", "three", "four"].map((name) => game.enter(name)) as typeof ids;
  heard = [];
  for (const [i, id] of ids.entries()) {
    const push = (message: number, { result }: { result?: { data?: Partial<UserData> } }) => {
      const { guild, guildP } = result?.data ?? {};
      // One line per message, led by the player's index rather than the id. A dash means that the
      // message carried no such guild field.
      heard.push(
        `${i} ${rpc[message]!.method} ${guild?.level ?? "-"} ${guild?.memCount ?? "-"} ${guildP?.base?.guildId}`,
      );
    };
    game.sessions.set(id, { push } as unknown as Session);
    game.change(id, (call) => {
      call.player.battle.stageId = 70150;
      credit(call, DIAMONDS, 10_000);
    });
  }
  // The fourth player is left out on purpose: the tests need somebody who can ask, found or be
  // admitted.
  game.transact((world) => {
    const union = found(world.for(ids[0])!, about);
    for (const id of ids.slice(1, 3)) admit(world.for(ids[0])!, union, id);
  });
});
/**
 * The type promises a union, but for a player without one this gives undefined, and some tests
 * check for just that.
 */
const own = (id: number): Union => game.look((world) => unionOf(world.for(id)!)!);
/**
 * Read through the third player, so that one must still be in the union. Number-like keys are
 * listed in ascending order, which fixes the order of the titles.
 */
const titles = () => Object.values(own(ids[2]).members).map(({ title }) => title);
let sn = 0;
/** The code, and the answer. */
function ask<M extends keyof Requests["GuildServer"]>(
  id: number,
  method: M,
  fields?: Init<Requests["GuildServer"][M][0]>,
): any {
  const reply = game.answer(id, rpcMap[`Guild.${method}`]!, { ...fields, head: { sn: ++sn, guide: 1 } } as object);
  return { ...reply, code: reply.result.code };
}
const codes = (...asked: Parameters<typeof ask>[]) => asked.map((one) => ask(...one).code);

test("each member who is here hears once of all that happened together; who comes or goes hears it first", () => {
  heard = [];
  // Three changes in one go: a new level, a call to tell the union, and a departure. The two who
  // stay hear a single Sync with the final state, level 2 and two members; the one who left hears
  // of guild 0.
  game.change(ids[2], (call) => {
    const union = unionOf(call)!;
    union.level = 2;
    tellUnion(call, union);
    leave(call);
  });
  // Sorted, as the order among different listeners is not what is compared.
  expect(heard.sort()).toEqual(["0 Sync 2 2 undefined", "1 Sync 2 2 undefined", "2 Notify - - 0"]);
  heard = [];
  // Without a session the second player stays in the union but hears nothing, so only the first
  // and the newcomer appear below.
  game.sessions.delete(ids[1]);
  game.transact((world) => admit(world.for(ids[0])!, unionOf(world.for(ids[0])!)!, ids[3]));
  expect(heard.sort()).toEqual(["0 Sync 2 3 undefined", "3 Notify 2 3 1"]);
});

test("a leader who is deleted leaves the place to the highest player; with the last player the union ends", () => {
  // Raises the third player above the second, so that the choice of a successor does not rest on
  // the order of joining.
  game.transact((world) => void (own(ids[1]) && (unionOf(world.for(ids[2])!)!.members[ids[2]]!.title = ZHUREN)));
  game.transact((world) => world.forget(ids[0]));
  expect(titles()).toEqual([HUIYUAN, HUIZHANG]);
  // Kept now, because after the last departure no player leads to the union any more.
  const id = own(ids[1]).guildId;
  game.change(ids[2], leave);
  game.change(ids[1], leave);
  expect(game.look((world) => unions(world).get(id))).toBeUndefined();
  // Leaving without being in a union is refused by a throw that carries the code.
  expect(() => game.change(ids[2], leave)).toThrow("1553");
});

test("founding takes a fitting name, badge and price; four of the company who are as strong come along", () => {
  const good = { name: "Soup", announce: "hi", area: 3, avatar: 31, flag: 103, confirm: true, joinPower: 5 };
  const [, , , four] = ids;
  // Each request spoils one field of a valid one, so each code can be traced to that field.
  expect(
    codes(
      [four, "Create", { ...good, name: "a" }],
      [four, "Create", { ...good, name: "1234" }],
      [four, "Create", { ...good, name: "x".repeat(17) }],
      [four, "Create", { ...good, announce: "" }],
      [four, "Create", { ...good, area: 5 }],
      // A dish of another area, and a cap in place of a dish.
      [four, "Create", { ...good, avatar: 11 }],
      [four, "Create", { ...good, avatar: 101 }],
    ),
  ).toEqual([1551, 1576, 1560, 1576, 1593, 1594, 1594]);
  // None of the refused attempts cost anything.
  expect(game.look((world) => countOf(world.for(four)!, DIAMONDS))).toBe(10_000);
  game.arrive(four);
  // The second attempt fails because the founder is in a union by then; the price of 500 is taken
  // once.
  expect(codes([four, "Create", good], [four, "Create", good])).toEqual([1, 1554]);
  expect(game.look((world) => countOf(world.for(four)!, DIAMONDS))).toBe(9500);
  expect(memberIds(own(four))).toHaveLength(5);
  // Those who had joined are free again once the founder has left.
  game.change(four, leave);
  // Founding anew right after leaving works, and again five are in: the founder and four
  // companions.
  expect(ask(four, "Create", good).code).toBe(1);
  expect(memberIds(own(four))).toHaveLength(5);
});

test("a request waits for an officer, for a day; two officers who answer at once let nobody in twice, nor beyond the last place", () => {
  const [head, , member, four] = ids;
  const { guildId: id } = own(head);
  // Asking twice is refused, and so is a plain member who wants to see the requests.
  expect(codes([four, "ReqJoin", { id }], [four, "ReqJoin", { id }], [member, "GetRequests"])).toEqual([1, 1554, 1559]);
  expect(game.read(head).data.guildP.req.num).toBe(1);
  // Exactly one day later the request has lapsed.
  now += 86_400_000;
  expect(ask(head, "GetRequests").players).toEqual([]);

  const others = ["five", "six"].map((name) => game.enter(name));
  game.transact((world) => {
    const call = world.for(head)!;
    const union = unionOf(call)!;
    // Fills the union up to 14 with copies of a plain member, which leaves one place of 15.
    for (let i = 0; memberIds(union).length < 14; i++) union.members[1001 + i] = { ...union.members[member]! };
    unionOf(call)!.members[ids[1]]!.title = FUHUIZHANG;
    for (const asking of [four, ...others]) union.requests[asking] = call.now;
  });
  // The first officer accepts everybody, but one place lets in just the fourth player. The second
  // officer then learns that this one is already in, and that there is no room for the next.
  expect(
    codes(
      [head, "AgreeJoin", { all: true }],
      [ids[1], "AgreeJoin", { targetId: four }],
      [ids[1], "AgreeJoin", { targetId: others[0] }],
    ),
  ).toEqual([1, 1557, 1556]);
  expect([memberIds(own(head)).length, own(four)?.guildId, own(others[0]!)]).toEqual([15, id, undefined]);
  expect(ask(ids[1], "RefuseJoin", { all: true }).code).toBe(1);
  // Refusing all also clears the requests that could not be accepted.
  expect(own(head).requests).toEqual({});
});

test("titles: only who may, nobody above oneself, no more than there are places; whoever hands over the lead is a member", () => {
  const [head, two, three] = ids;
  now += 2 * 86_400_000;
  const name = (by: number, target: number, title: number): Parameters<typeof ask> => [
    by,
    "ChangeTitle",
    { target, title },
  ];
  // A plain member may not give titles. The head may, but the second FUHUIZHANG is refused because
  // the one place is taken.
  expect(codes(name(two, three, ZHUREN), name(head, two, FUHUIZHANG), name(head, three, FUHUIZHANG))).toEqual([
    1559, 1, 1563,
  ]);
  // The new officer cannot touch the head, can raise the third player, and cannot be sent away by
  // that player, who ranks lower.
  expect(codes(name(two, head, HUIYUAN), name(two, three, ZHUREN), [three, "KickMember", { targetId: two }])).toEqual([
    1559, 1, 1559,
  ]);
  // The head cannot simply leave while leading. The lead then goes to the third player and
  // straight back, so the head can send somebody away below.
  expect(codes([head, "Leave"], name(head, three, HUIZHANG), name(three, head, HUIZHANG))).toEqual([1573, 1, 1]);
  expect(codes(name(head, three, HUIZHANG))).toEqual([1565]);
  expect(codes([head, "KickMember", { targetId: two }])).toEqual([1]);
  expect(own(two)).toBeUndefined();
});

test("leaving costs a tenth of the coins, and from the second time on a wait; being sent away costs nothing", () => {
  const [head, two, three] = ids;
  game.change(two, (call) => credit(call, GUILD_COINS, 105));
  const id = own(head).guildId;
  // Turned off so that ReqJoin lets the player in at once and the wait is the only thing that can
  // stop it.
  game.transact((world) => void (unionOf(world.for(head)!)!.limit.confirm = false));
  expect(codes([two, "Leave"], [two, "ReqJoin", { id }], [two, "Leave"], [two, "ReqJoin", { id }])).toEqual([
    1, 1, 1, 1582,
  ]);
  // A tenth, rounded down, is lost twice: 105 - 10 = 95, then 95 - 9 = 86.
  expect(game.look((world) => countOf(world.for(two)!, GUILD_COINS))).toBe(86);
  game.transact((world) => remove(world.for(head)!, unionOf(world.for(head)!)!, three));
  // Somebody who was sent away can come back at once, without the wait.
  expect(codes([three, "ReqJoin", { id }])).toEqual([1]);
});

test("the company lives in sixteen unions: half open, all to be found, and those that ask answer at once", () => {
  const [, , , four] = ids;
  game.arrive(four);
  const cards = game.look((world) =>
    unionCards(world)
      .page({ score: ({ power }) => power })
      .map(({ card }) => card),
  );
  const theirs = cards.filter(({ name }) => name !== "A");
  // By any part of the name that somebody reads, whatever their language.
  const search = (name: string) => ask(four, "Search", { name }).guilds.map((guild: { name: string }) => guild.name);
  // Parts of three different translations lead to the same union, which is listed under the name
  // in the player's own language.
  expect([search("剩菜"), search("restee"), search("leftov")]).toEqual(Array(3).fill(["The Leftovers"]));
  expect([theirs.length, theirs.filter(({ limit }) => limit.confirm).length]).toEqual([16, 8]);
  expect(theirs.every(({ memCount }) => memCount >= 8 && memCount <= 15)).toBe(true);
  // Only those with room and without too high a limit, unless the player wants to see all.
  const shown = (canJoin: boolean) => ask(four, "List", { index: 0, canJoin }).guilds;
  // Seventeen are the company's sixteen and the players' own.
  const all = shown(false);
  expect([all.length, shown(true).length > 2, shown(true).length < all.length]).toEqual([17, true, true]);
  // Picks a union that wants confirmation but belongs to the company, since the players' union
  // would leave the request waiting.
  const asks = shown(true).find(({ confirm, name }: { confirm: boolean; name: string }) => confirm && name !== "A");
  expect(ask(four, "ReqJoin", { id: asks.guildId }).code).toBe(1);
  // Already a member, although no officer was asked by the test.
  expect(own(four).guildId).toBe(asks.guildId);
  const { members } = ask(four, "GetMembers", { id: asks.guildId });
  expect(members.some(({ uid, online }: { uid: number; online: boolean }) => uid < 2000 && online)).toBe(true);
});

test("what members give fills the day's boxes and lifts the union; the next day begins anew", () => {
  const [head, two] = ids;
  game.change(two, (call) => addFund(call, unionOf(call)!, 1990));
  game.change(two, (call) => addFund(call, unionOf(call)!, 30));
  // The second gift lifts the level. The fund then stands at 0, while the day's sum goes on to
  // 1990 + 30 = 2020.
  expect([own(head).level, own(head).fund, game.read(head).data.guildP.today.donateFund]).toEqual([2, 0, 2020]);
  now += 86_400_000;
  expect(game.read(head).data.guildP.today.donateFund).toBe(0);
});

test.each([
  ["a hero", { avatar: 2003, avatarUrl: "" }, 103],
  ["no hero", { avatar: 2901, avatarUrl: "" }, 111],
  ["a face of their own", { avatar: 2003, avatarUrl: "https://…" }, 111],
])("around the pot people stand as on their portrait: with %s", (_, face, hero) => {
  // Avatar 2003 leads to hero 103. An avatar that matches no hero, or a picture of one's own,
  // falls back to `heroId`, here 111.
  expect(shownHero({ avatarInfo: { ...face, frame: 0, title: 0, book: 0, skin: 0 }, heroId: 111 })).toBe(hero);
});

test("officers change name, notice, area and limits; each only after a while", () => {
  const [head, two] = ids;
  const change = (id: number, opType: number, info: string): Parameters<typeof ask> => [
    id,
    "OpGuildInfo",
    { opType, info },
  ];
  // The name and the area each refuse a second change made at once, but changing the name does not
  // block the notice or the area. Recruiting has a wait with a code of its own.
  expect(
    codes(
      change(two, 2, "B"),
      change(head, 2, "B"),
      change(head, 2, "C"),
      change(head, 3, "new"),
      change(head, 4, "3"),
      change(head, 4, "1"),
      [head, "SetAvatar", { avatar: "31", flag: "102" }],
      [head, "PubRecruit", { confirm: true, power: 7 }],
      [head, "PubRecruit", { confirm: true, power: 7 }],
    ),
  ).toEqual([1559, 1, 1561, 1, 1, 1561, 1, 1, 1584]);
  const { name, announce, area, avatar, flag, limit } = own(head);
  // The refused name "C" and area 1 have left no trace, and the badge sent as text is stored as
  // numbers.
  expect([name, announce, area, avatar, flag, limit.powerLimit]).toEqual(["B", "new", 3, 31, 102, 7]);
});
