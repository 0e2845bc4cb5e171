/*
 * Drives the game straight through its own methods, without a door or a network, and checks the
 * replies, the codes and what is kept afterwards. Before each test a new Game stands on a new
 * memory store, with a clock that reads `time` and one player in `id`. `ask` takes a client's way
 * through `answer`, while `give`, `reach` and `rich` go through `change` and use up no request
 * number. The helpers look up `time`, `game` and `id` when they are called, so a test may reassign
 * them, as some do to start another Game.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { DIAMONDS, GOLD, LUNCH, MEDALS, PRAISE, PURSE, TOWER_TICKET } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { tables } from "#content/tables.gen";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { levelCost } from "../GamePlay/heroes/rules/growthRules";
import { Clock } from "./Clock";
import type { Session } from "./door/Session";
import { shared } from "./Feature";
import { grant, pay } from "./features/items";
import { did } from "./features/tasks";
import { data as noTreasures } from "./features/treasure";
import { type AnyReply, Game } from "./Game";
import { makeRich } from "./rich";
import { memoryStore } from "./storage/Store";

// The tests read `tab` themselves, for a stage's reward and a hero's fragments, so it is filled
// before the first of them runs.
fillTab(tables);
const HOUR = 3600;
/** Noon of a Wednesday, where the server is. */
const noon = Date.UTC(2027, 0, 6, 4);
/**
 * In milliseconds, while the game counts in seconds.
 */
let time: number;
let game: Game;
let id: number;
let sn: number;

beforeEach(() => {
  // Set before the Game is built, because its constructor already catches up with the clock.
  [time, sn] = [noon, 0];
  game = new Game(new Clock(() => time), memoryStore());
  id = game.enter("a");
});
/**
 * Without a number it takes the next one, so that the request is new to the game. A number given
 * by the test leaves `sn` where it was: after an explicit 1 in a fresh test, the next plain `ask`
 * would be number 1 again and meet the kept answer.
 */
const ask = (name: string, request: object = {}, number = ++sn): AnyReply =>
  game.answer(id, rpcMap[name]!, { ...request, head: { sn: number, guide: 1 } });
const code = (name: string, request?: object) => ask(name, request).result.code;
const give = (...rewards: [number, number][]) => game.change(id, (call) => void grant(call, rewards));
const data = () => game.read(id).data;
const count = (item: number) => data().bag.items.find((entry) => entry.id === item)?.count ?? 0;
const reach = (stage: number) => game.change(id, ({ player }) => void (player.battle.stageId = stage));
const rich = () => game.change(id, (call) => void makeRich(call));
/**
 * Only the clock moves here. What has fallen due runs with the next request, since `answer`
 * catches up first; `change` and `read` do not.
 */
const pass = (seconds: number) => {
  time += seconds * 1000;
};

describe("each request counts once", () => {
  test("asked again, it has its first answer, with the player's data as they are now", () => {
    const cost = levelCost("lord", 1, 2);
    give([GOLD, 500]);
    const first = ask("Heroes.LairdUp", { count: 2 }, 1);
    give([GOLD, 1000]);
    const again = ask("Heroes.LairdUp", { count: 2 }, 1);
    // Level 1 and two more. Carried out twice, the request would have led to 5.
    expect(data().heroes.laird.level).toBe(3);
    expect(first.result.data!.bag).toEqual({ items: [{ id: GOLD, count: 500 - cost }] });
    // All is as in the first answer except the bag, which includes the gold that came in between:
    // 500 + 1000 - cost.
    expect(again).toEqual({
      ...first,
      result: { ...first.result, data: { ...first.result.data, bag: { items: [{ id: GOLD, count: 1500 - cost }] } } },
    });
  });

  test("one device never gets the answer to what another one asked under the same number", () => {
    give([GOLD, 500]);
    // `ask` leaves the run at 0, so this calls `answer` itself. The number stays 1 throughout, and
    // the run alone tells the two devices apart.
    const from = (run: number) =>
      game.answer(id, rpcMap["Heroes.LairdUp"]!, { head: { sn: 1, guide: 1 }, count: 1 } as object, undefined, run);
    expect([from(7), from(8), from(7)].map(({ result }) => [result.code, !!result.data])).toEqual([
      [RET.Success, true],
      [RET.Refused, false],
      [RET.Success, true],
    ]);
    // Answers of earlier versions say nothing of it.
    const key = `player/${id}/answer/1`;
    // The stored text must have `run` with a comma after it. Were it the last field, nothing would
    // be replaced, and run 8 would be refused as before.
    game.store.write([[key, game.store.get(key)!.replace('"run":7,', "")]]);
    expect(from(8).result.code).toBe(RET.Success);
  });

  test("refused or failed half-way, it changes nothing", () => {
    // Less than two levels cost, hence ItemNotEnough for the first request below.
    give([GOLD, 30]);
    const before = structuredClone(data());
    // Overrides are looked up before the real methods and run inside the same `try`. The gold is
    // granted before the error, so it has to vanish with the world that `answer` throws away.
    game.overrides.set("Afk.Quick", (call) => {
      grant(call, [[GOLD, 99]]);
      throw new Error("a mistake");
    });
    // This one ends without an error of its own. The half level has to be caught by what `answer`
    // does after the method and before anything is kept.
    game.overrides.set("Heroes.LairdAdv", ({ player }) => void (player.heroes.laird.level += 0.5));
    const quiet = vi.spyOn(console, "error").mockImplementation(() => {});
    expect(
      ["Heroes.LairdUp", "Afk.Quick", "Heroes.LairdAdv", "Clash.GetPlayer"].map((name) => code(name, { count: 2 })),
    ).toEqual([RET.ItemNotEnough, RET.Refused, RET.Refused, RET.Refused]);
    quiet.mockRestore();
    expect(data()).toEqual(before);
  });

  test("what a full disk refused has not happened, and can be asked for again", () => {
    give([GOLD, 500]);
    // Just the next write fails; later ones reach the real store again.
    vi.spyOn(game.store, "write").mockImplementationOnce(() => {
      throw new Error("no space left");
    });
    // `keep` stands outside the `try` in `answer`, so its error reaches the caller instead of
    // turning into a refusal, and no answer is kept under number 1. That is why the same number
    // can be carried out afterwards.
    expect(() => ask("Heroes.LairdUp", { count: 1 }, 1)).toThrow("no space left");
    expect(data().heroes.laird.level).toBe(1);
    expect(ask("Heroes.LairdUp", { count: 1 }, 1).result.code).toBe(RET.Success);
    expect(data().heroes.laird.level).toBe(2);
  });

  test("all that a client may have open can be asked for again, and no number locks it out", () => {
    game.overrides.set("Item.UseItem", (call) => void grant(call, [[7, 1]]));
    const all = Array.from({ length: 64 }, (_, i) => i + 1);
    const codes = () => new Set(all.map((number) => ask("Item.UseItem", {}, number).result.code));
    // Both rounds succeed, but the second is answered from what was kept: 64 items, not 128.
    expect([codes(), codes(), count(7)]).toEqual([new Set([RET.Success]), new Set([RET.Success]), 64]);
    // A number too far ahead is refused before anything is kept, so it does not count as the
    // newest one, and 65 is still accepted after it.
    expect(ask("Item.UseItem", {}, 2 ** 31 - 1).result.code).toBe(RET.Refused);
    expect(ask("Item.UseItem", {}, 65).result.code).toBe(RET.Success);
  });
});

describe("players meet", () => {
  const GIFT = 7;
  const board = shared("board", () => ({ gifts: [] as number[] }));
  let friend: number;
  // Runs after the outer `beforeEach`, so the override goes to the Game of this test.
  beforeEach(() => {
    friend = game.enter("b");
    // The payment comes last. When the gold is short, the friend's gift, the messages and the
    // board have been changed already, and all of it must be undone.
    game.overrides.set("Item.UseItem", (call, { count }) => {
      const other = call.for(friend)!;
      grant(other, [[GIFT, count]]);
      other.tell({ mail: { del: [count] } });
      other.push("Friend.Notify", { applyAdd: call.id });
      board(call).gifts.push(count);
      pay(call, GOLD, count);
    });
  });
  // The friend's items, the asker's gold and the shared board, in this order.
  const state = () => [game.read(friend).data.bag.items, count(GOLD), game.look((world) => [...board(world).gifts])];

  test("one request changes several and what they share: all of it, or nothing", () => {
    give([GOLD, 10]);
    expect(code("Item.UseItem", { count: 11 })).toBe(RET.ItemNotEnough);
    expect(state()).toEqual([[], 10, []]);
    // 10 - 4 leaves 6 gold, and the board lists the 4 without a trace of the refused 11.
    expect(code("Item.UseItem", { count: 4 })).toBe(RET.Success);
    expect(state()).toEqual([[{ id: GIFT, count: 4 }], 6, [4]]);
  });

  test("whoever is here hears of it at once", () => {
    give([GOLD, 10]);
    const push = vi.fn();
    // `tell` uses nothing of a session but `push`, so this much is enough.
    game.sessions.set(friend, { push } as unknown as Session);
    ask("Item.UseItem", { count: 4 });
    const [[message, told]] = push.mock.calls as [[number, AnyReply]];
    expect([rpc[message]!.method, told.applyAdd]).toEqual(["Notify", id]);
    expect(told.result).toMatchObject({
      show: [{ id: GIFT, count: 4 }],
      data: { bag: { items: [{ id: GIFT, count: 4 }] }, mail: { del: [4] } },
    });
    // The gift, the deleted mail and the pushed field reach the friend in a single message.
    expect(push).toHaveBeenCalledTimes(1);
  });
});

test("any phase of a season can be looked at, with the progress that there is", () => {
  give([GOLD, 5]);
  // The clock is set before the Game is built, and the store is the one used so far, so the same
  // progress is seen at another time. `arrive` then logs the player in, which is what brings
  // `loginTime` to the present.
  const at = (now: string, opened: string) => {
    const clock = new Clock(() => time);
    clock.set(clock.read(now));
    game = new Game(clock, game.store, { serverId: 1, secret: "", openTime: clock.read(opened) });
    game.arrive(id);
    const { serverInfo, user } = data();
    return [count(GOLD), clock.day() - clock.day(serverInfo.openTime), user.loginTime - clock.read(now)];
  };
  // From 1 February to 13 March it is 28 + 12 = 40 days.
  expect(at("2027-03-13 19:58", "2027-02-01")).toEqual([5, 40, 0]);
  // The same store again, now at a time before the one it was last used at.
  expect(at("2026-12-24", "2026-12-20")).toEqual([5, 4, 0]);
});

describe("prices and limits", () => {
  test("each purchase has its price, and the day its limit", () => {
    give([DIAMONDS, 1000]);
    expect([code("Item.Buy", { id: TOWER_TICKET, count: 4 }), count(DIAMONDS)]).toEqual([
      RET.Success,
      1000 - 20 - 30 - 50 - 50,
    ]);
    // The day's limit refuses this, not the price: 850 diamonds are left, and a lack of them would
    // give ItemNotEnough.
    expect(code("Item.Buy", { id: TOWER_TICKET, count: 2 })).toBe(RET.Refused);
    // From noon this leads exactly to midnight, where the next day's limit begins.
    pass(12 * HOUR);
    expect(code("Item.Buy", { id: TOWER_TICKET, count: 2 })).toBe(RET.Success);
  });

  test.each([
    ["Item.Buy", { id: TOWER_TICKET, count: -5 }],
    ["Item.Buy", { id: TOWER_TICKET, count: 0 }],
    ["Item.Buy", { id: TOWER_TICKET, count: 1.5 }],
    ["Battle.ClickSol", { times: Number.POSITIVE_INFINITY }],
    ["Rank.Enter", { types: [1, 3, 1] }],
    ["Rank.GetSelfRank", { type: [3, 3] }],
    ["Item.UseItem", { id: PURSE, count: -1 }],
    ["Heroes.LairdUp", { count: -1 }],
    ["Heroes.HeroUp", { count: 1, gridId: 1 }],
    ["Heroes.HeroUp", { count: 1, gridId: 7 }],
    ["Heroes.Merge", { id: 151 }],
    ["Task.TakeRwd", { ids: [3001] }],
    ["Battle.UseAutoItem", {}],
    ["Afk.TakeReward", {}],
    ["Player.SaveSystemOpen", { ids: Array(200_000).fill(1) }],
    ["Player.ChangeAvatar", { url: "javascript:alert(1)" }],
    ["Player.ChangeAvatar", { url: `https://pictures.example/${"a".repeat(500)}` }],
    ["Debug.ReqCommand", { str: "time x" }],
    ["Debug.ReqCommand", { str: "time 99999999999" }],
    ["Debug.ReqCommand", { str: "item 1 x" }],
  ])("%s %o is refused", (name, request) => {
    vi.spyOn(console, "log").mockImplementation(() => {});
    give([2, 1e6]);
    const before = data();
    // Which code comes back is left open. What counts is that it is no success and that the
    // player's data stay as they were.
    expect(code(name, request)).not.toBe(RET.Success);
    expect(data()).toEqual(before);
  });

  test("work earns by the hour, up to its limit, and nobody loses by coming often", () => {
    pass(2 * HOUR);
    // Two hours have passed, but there is nothing to take at the first stage. The refusal must not
    // use them up: the next claim, at 70104, pays both, 120 minutes at 3 gold.
    expect(code("Afk.TakeReward")).toBe(RET.Refused);
    reach(70104);
    expect(ask("Afk.TakeReward").result.show).toEqual([
      { id: GOLD, count: 2 * 60 * 3 },
      { id: MEDALS, count: 6 },
      { id: PRAISE, count: 28 },
    ]);
    // Of these 100 hours 8 are paid, which makes 1440 gold.
    pass(100 * HOUR);
    expect(ask("Afk.TakeReward").result.show![0]).toEqual({ id: GOLD, count: 8 * 60 * 3 });
    const before = count(MEDALS);
    // Twelve visits, five minutes apart, make one hour, worth 3 medals at the rate above. A single
    // visit earns a quarter of a medal, so the rest must be carried on; rounded down each time,
    // the sum would stay 0.
    for (let minute = 0; minute < 60; minute += 5) {
      pass(300);
      ask("Afk.TakeReward");
    }
    expect(count(MEDALS) - before).toBe(3);
  });

  test("a day's tasks bring lunch, which pays half an hour of work where the player stands when it is eaten", () => {
    const paid = (stage: number) => {
      reach(stage);
      game.change(id, (call) => void did(call, TaskCond.WinStage, 5));
      return ask("Task.TakeRwd", { ids: [1001] }).result;
    };
    const eaten = () => ask("Item.UseItem", { id: LUNCH, count: 1 }).result.show![0];
    expect(paid(70109).code).toBe(RET.Refused);
    expect(paid(70110).show).toEqual([{ id: LUNCH, count: 1 }]);
    // Half an hour at 9 gold a minute. In these tests that rate is the stage's number less 70101:
    // 3 at 70104, 9 at 70110, 39 at 70140.
    expect(eaten()).toEqual({ id: GOLD, count: 30 * 9 });
    // On a new day the same task pays again. This lunch is earned at 70110 and eaten at 70140, so
    // 39 instead of 9 shows which stage counts.
    pass(24 * HOUR);
    paid(70110);
    reach(70140);
    expect(eaten()).toEqual({ id: GOLD, count: 30 * 39 });
  });

  test("tasks are paid once, and open one after the other", () => {
    expect(code("Battle.ClickSol", { times: 3 })).toBe(RET.Success);
    // 3002 is claimed while 3001 is still unpaid.
    expect(code("Task.TakeRwd", { ids: [3002] })).toBe(RET.Refused);
    expect(ask("Task.TakeRwd", { ids: [3001] }).result.data!.major!.jobs).toMatchObject([{ id: 3001, hasTake: true }]);
    expect(code("Task.TakeRwd", { ids: [3001] })).toBe(RET.Refused);
  });

  test("whoever claims one task and then all before the answer has come gets the others, too", () => {
    reach(70110);
    for (const kind of [TaskCond.WinStage, TaskCond.LevelUp]) game.change(id, (call) => void did(call, kind, 10));
    // Elements are evaluated from left to right, so the claims run in this order. The second names
    // 1001 again, which is passed over; the one lunch shown is that of 1002.
    expect([code("Task.TakeRwd", { ids: [1001] }), ask("Task.TakeRwd", { ids: [1001, 1002] }).result.show]).toEqual([
      ...[RET.Success, [{ id: LUNCH, count: 1 }]],
    ]);
    expect([code("Task.TakeDayRwd", { ids: [1] }), code("Task.TakeDayRwd", { ids: [1, 2] })]).toEqual([
      ...[RET.Success, RET.Success],
    ]);
    // When nothing in the list is left to pay, the claim is refused.
    expect([code("Task.TakeRwd", { ids: [1001, 1002] }), code("Task.TakeDayRwd", { ids: [1] })]).toEqual([
      ...[RET.Refused, RET.Refused],
    ]);
  });
});

describe("formations", () => {
  // The claimed power is far beyond what the hero has, so a server that simply kept it would be
  // noticed.
  const seat = (heroId: number, grid: number) => ({ heroId, heroGridId: grid, heroEquipId: grid, power: 1e9 });
  // Several teams go under form type 17, a single one or none under type 1.
  const save = (...team: object[]) => code("Formation.Save", { form: { type: team.length > 1 ? 17 : 1, team } });

  beforeEach(() => {
    rich();
    // Puts the treasures back to their first state after `rich`; the skill that needs them is
    // refused only without them.
    game.change(id, ({ player }) => void Object.assign(player, noTreasures()));
  });

  test("a team is saved with the power that it really has", () => {
    expect(save({ grid: { 2: seat(101, 1) }, gunId: 1001 })).toBe(RET.Success);
    const { power } = data().forms.forms.find(({ type }) => type === 1)!.team[0]!.grid[2]!;
    // The bounds do not pin down the formula. They rule out an empty power and the claimed 1e9.
    expect(power).toBeGreaterThan(100);
    expect(power).toBeLessThan(1e6);
  });
  test.each([
    ["a hero twice", [{ grid: { 1: seat(101, 1), 2: seat(101, 2) } }]],
    ["a hero in both teams", [{ grid: { 1: seat(101, 1) } }, { grid: { 1: seat(101, 1) } }]],
    ["a growth seat twice", [{ grid: { 1: seat(101, 1), 2: seat(102, 1) } }]],
    ["somebody else's hero", [{ grid: { 1: seat(151, 1) } }]],
    ["a seventh seat", [{ grid: { 7: seat(101, 1) } }]],
    ["a hero for a gun", [{ grid: {}, gunId: 101 }]],
    ["a skill that needs treasures", [{ skills: { 1: { id: 12 } } }]],
    ["a skill on a place that is still closed", [{ skills: { 4: { id: 4 } } }]],
    ["no team", []],
  ])("%s is refused", (_, teams) => expect(save(...teams)).toBe(RET.Refused));
  test("a request without any form is refused, and no fault of the server", () => {
    // The spy only watches. A TypeError over the missing form would come out as Refused, too, but
    // `answer` would log it; the empty list of calls tells the two apart.
    const fault = vi.spyOn(console, "error");
    expect([code("Formation.Save"), fault.mock.calls]).toEqual([RET.Refused, []]);
    fault.mockRestore();
  });

  test("a line-up that is complete pays once", () => {
    expect(code("Formation.TakeRecommendReward", { id: 1 })).toBe(RET.Success);
    expect(["1", "9"].map((row) => code("Formation.TakeRecommendReward", { id: Number(row) }))).toEqual([
      RET.Refused,
      RET.Refused,
    ]);
  });
});

describe("heroes beyond their levels", () => {
  const HERO = 101;
  const hero = () => data().heroes.hero[HERO]!;
  // Writes straight into the hero, past the conditions and prices of the methods.
  const become = (changes: object) =>
    game.change(id, ({ player }) => void Object.assign(player.heroes.hero[HERO]!, changes));
  beforeEach(() => rich());

  // From the third star to the fourteenth this spends 880 of the 1000 fragments, and the remaining
  // 120 do not pay for another.
  test("all take the stars that their fragments pay", () => {
    expect(code("Heroes.HeroOneKeyUpStar")).toBe(RET.Success);
    // 1000 fragments: 30 for the fourth star, 40 for the fifth …
    expect([hero().star, count(tab.heroBase[HERO]!.fr!)]).toEqual([14, 120]);
  });

  test("awakening starts at the last star, and each step has its price", () => {
    expect(code("Heroes.HeroAwaken", { id: HERO })).toBe(RET.Refused);
    become({ star: 30 });
    // The first step only opens the awakening, at progress 0. Five more bring it to 5, and the
    // seventh goes over to the next id, where it counts as progress 1 already.
    const steps = Array.from({ length: 7 }, () => {
      ask("Heroes.HeroAwaken", { id: HERO });
      return [hero().HeroAwakenId, hero().HeroAwakenProgress];
    });
    expect([steps[0], steps[5], steps[6]]).toEqual([
      [1, 0],
      [1, 5],
      [2, 1],
    ]);
    // Six of the seven steps cost 10 each. The first one and the refused attempt before it cost
    // nothing.
    expect(count(tab.heroBase[HERO]!.fr!)).toBe(1000 - 6 * 10);
    // The end of the last awakening, after which there is no step left to take.
    become({ HeroAwakenId: 30, HeroAwakenProgress: 5 });
    expect(code("Heroes.HeroAwaken", { id: HERO })).toBe(RET.Refused);
  });

  test("a skin is activated once and worn by whom it fits", () => {
    const skinId = 115001;
    const wear = (heroId: number, skin = skinId) => code("Heroes.BindSkin", { heroId, skinId: skin });
    // `false` means that the player has the skin but has not activated it.
    game.change(id, ({ player }) => void (player.skin.items[skinId] = false));
    expect([wear(HERO), code("Heroes.ActiveSkin", { skinId }), code("Heroes.ActiveSkin", { skinId })]).toEqual([
      RET.Refused,
      RET.Success,
      RET.Refused,
    ]);
    // `hero()` is read between the requests, so each value shows the state right after the one
    // before it. Skin 0 takes the skin off.
    expect([wear(102), wear(HERO), hero().skinId, wear(HERO, 0), hero().skinId]).toEqual([
      RET.Refused,
      RET.Success,
      skinId,
      RET.Success,
      0,
    ]);
  });
});

// The second word is the first in capitals. It counts as the same voucher, hence GiftCodeUsed
// among engineers.
test.each([
  ["among engineers", false, [RET.Success, RET.GiftCodeUsed, RET.Success]],
  ["where anybody may come", true, [RET.GiftCodeUnknown, RET.GiftCodeUnknown, RET.Success]],
])("vouchers as a gift: %s", (_, isPublic, codes) => {
  // The new store knows nobody, so the player has to enter again and `id` is set anew.
  game = new Game(new Clock(() => time), memoryStore(), { serverId: 1, secret: "", isPublic });
  id = game.enter("a");
  expect(["lunchmoney", "LUNCHMONEY", "PIGEON"].map((word) => code("Player.ConvertReward", { code: word }))).toEqual(
    codes,
  );
});

test("a stage stays the same battle until it ends, with the team of the moment", () => {
  const begin = () => ask("Battle.StageBegin").info as { id: number; fighters: { laird: { level: number } }[] };
  const first = begin();
  // This request has a number of its own, so the equal answer comes from the battle that is still
  // open, not from a kept reply.
  expect(begin()).toEqual(first);
  give([1, levelCost("lord", 1, 1)]);
  ask("Heroes.LairdUp", { count: 1 });
  // The laird's new level makes it another battle with the next id, and the end of the first one
  // is no longer accepted.
  expect(begin()).toMatchObject({ id: first.id + 1, stageId: 70101, fighters: [{ laird: { level: 2 } }] });
  expect(code("Battle.StageEnd", { result: { id: first.id } })).toBe(RET.BattleIdNotMatch);
});

test("whoever is new takes a free seat, but none that the player has emptied", () => {
  const grid = () => data().forms.forms[0]!.team[0]!.grid;
  const seats = () => Object.fromEntries(Object.entries(grid()).map(([seat, { heroId }]) => [seat, heroId]));
  const save = (change: (team: ReturnType<typeof grid>) => void) => {
    const team = structuredClone(grid());
    change(team);
    expect(code("Formation.Save", { form: { type: 0, team: [{ grid: team }] } })).toBe(RET.Success);
  };
  // 1001 is a gun, and 105 comes a second time; neither takes a seat.
  give([105, 1], [101, 1], [1001, 1], [105, 1]);
  expect(seats()).toEqual({ 1: 105, 2: 101 });
  // To another seat, and home.
  save((team) => {
    // 105 moves from seat 1 to seat 5, and 101 leaves the team.
    team[5] = team[1]!;
    delete team[1];
    delete team[2];
  });
  give([102, 1], [103, 1], [104, 1], [106, 1]);
  // Four newcomers take seats 1, 3, 4 and 6. Seat 2 stays as the gap that the player left.
  expect(seats()).toEqual({ 1: 102, 3: 103, 4: 104, 5: 105, 6: 106 });
  // Still one fewer than there could be.
  save((team) => {
    // 106 moves into the gap, so the empty seat is now 6, and 107 must not fill it.
    team[2] = team[6]!;
    delete team[6];
  });
  give([107, 1]);
  expect(Object.keys(seats())).toEqual(["1", "2", "3", "4", "5"]);
});

test("a place for a player skill opens with one in it", () => {
  // The test chooses no skill itself; the one found below came with the stage.
  reach(70130);
  const { fighters } = ask("Battle.StageBegin").info as { fighters: { skill: { id: number }[] }[] };
  expect(fighters[0]!.skill.map((skill) => skill.id)).toEqual([4001]);
});

test.each([
  ["at once", 0, 0],
  ["while the clock was set back", -HOUR, 0],
  ["after half a minute", 30, 0.15],
  ["after an hour", HOUR, 0.3],
])("a shop that is beaten %s keeps a part of the stage's gold", (_, seconds, part) => {
  // This `id` is the battle's and hides the player's only in this test; `ask` still uses the outer
  // one.
  const { id } = ask("Battle.StageBegin").info as { id: number };
  // With a negative value `catchUp` also finds the clock behind its last time and counts anew. The
  // part of the gold is then 0 and not below it.
  pass(seconds);
  expect(code("Battle.StageEnd", { result: { id, win: false } })).toBe(RET.Success);
  // The stage's reward times the part, rounded down. A lost battle leaves the player at the same
  // stage.
  expect([count(GOLD), data().battle.stageId]).toEqual([Math.floor(part * tab.stage[70101]!.reward), 70101]);
});

test.each([
  ["小店", RET.Success],
  ["", RET.Refused],
  ["八个汉字太长了点", RET.Refused],
  ["店长🎉", RET.Refused],
])("a new name %j", (newName, expected) => expect(code("Player.Rename", { newName })).toBe(expected));

test("the first name is free, the next costs, and after midnight all is told anew", () => {
  give([DIAMONDS, 400]);
  for (const newName of ["一", "二", "三"]) ask("Player.Rename", { newName });
  // The first name is free, and the other two use up the 400 diamonds. The fourth gets Refused and
  // not ItemNotEnough, so it is not the price that stops it.
  expect([data().user.name, count(DIAMONDS), code("Player.Rename", { newName: "四" })]).toEqual(["三", 0, RET.Refused]);
  // One o'clock in the morning of the next day.
  pass(13 * HOUR);
  expect(ask("Player.GetUserData").result.data).toEqual(data());
  // The total keeps its 3, without the refused attempt, while the day's count starts again at 0.
  expect(data().rename).toEqual({ hasRenameTime: 3, changeTimeDaily: 0 });
});
