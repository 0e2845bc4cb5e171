import { appendFileSync, closeSync, mkdirSync, mkdtempSync, openSync, readFileSync, rmdirSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeEach, describe, expect, test, vi } from "vitest";
import { fillTab, tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { tables } from "#content/tables.gen";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { levelCost } from "../GamePlay/heroes/rules/growthRules";
import { Clock } from "./Clock";
import { type AnyReply, Game } from "./Game";
import { grant } from "./items";
import { makeRich } from "./rich";
import { Store } from "./Store";
import { did } from "./tasks";

fillTab(tables);
const folder = mkdtempSync(join(tmpdir(), "players-"));
afterAll(() => rmSync(folder, { recursive: true }));

const HOUR = 3600;
/** Noon of a Wednesday, where the server is. */
const noon = Date.UTC(2027, 0, 6, 4);
let time: number;
let game: Game;
let id: number;
let sn: number;

const start = (file = "") => {
  game = new Game(new Clock(() => time), new Store(file), 1, "key");
  id = game.enter("a");
};
beforeEach(() => {
  [time, sn] = [noon, 0];
  start();
});
const ask = (name: string, request: object = {}, number = ++sn): AnyReply =>
  game.answer(id, rpcMap[name]!, { ...request, head: { sn: number, guide: 1 } });
const code = (name: string, request?: object) => ask(name, request).result.code;
const give = (...rewards: [number, number][]) => game.push(id, "Mail.Sync", (call) => void grant(call, rewards));
const data = () => game.read(id).data;
const count = (item: number) => data().bag.items.find((entry) => entry.id === item)?.count ?? 0;
const reach = (stage: number) => game.push(id, "Mail.Sync", ({ player }) => void (player.battle.stageId = stage));
const rich = () => game.push(id, "Mail.Sync", (call) => void makeRich(call));
const pass = (seconds: number) => {
  time += seconds * 1000;
};

describe("each request counts once", () => {
  test("asked again, it has its first answer, with the player's data as they are now", () => {
    const cost = levelCost("lord", 1, 2);
    give([1, 500]);
    const first = ask("Heroes.LairdUp", { count: 2 }, 1);
    give([1, 1000]);
    const again = ask("Heroes.LairdUp", { count: 2 }, 1);
    expect(data().heroes.laird.level).toBe(3);
    expect(first.result.data!.bag).toEqual({ items: [{ id: 1, count: 500 - cost }] });
    expect(again).toEqual({
      ...first,
      result: { ...first.result, data: { ...first.result.data, bag: { items: [{ id: 1, count: 1500 - cost }] } } },
    });
  });

  test("refused or failed half-way, it changes nothing", () => {
    give([1, 30]);
    const before = structuredClone(data());
    game.overrides.set("Afk.Quick", (call) => {
      grant(call, [[1, 99]]);
      throw new Error("a mistake");
    });
    game.overrides.set("Heroes.LairdAdv", ({ player }) => void (player.heroes.laird.level += 0.5));
    const quiet = vi.spyOn(console, "error").mockImplementation(() => {});
    expect(
      ["Heroes.LairdUp", "Afk.Quick", "Heroes.LairdAdv", "Clash.Enter"].map((name) => code(name, { count: 2 })),
    ).toEqual([RET.ItemNotEnough, RET.Refused, RET.Refused, RET.Refused]);
    quiet.mockRestore();
    expect(data()).toEqual(before);
  });

  test("all that was answered outlives a crash in the middle of writing", () => {
    const file = join(folder, "players");
    start(file);
    give([1, levelCost("lord", 1, 1)]);
    ask("Heroes.LairdUp", { count: 1 }, 1);
    const before = structuredClone(data());
    game.store.close();
    appendFileSync(file, readFileSync(file, "utf8").trim().split("\n").at(-1)!.slice(0, -9));
    start(file);
    expect(data()).toEqual(before);
    expect(ask("Heroes.LairdUp", { count: 1 }, 1).result.code).toBe(RET.Success);
    expect(data().heroes.laird.level).toBe(2);
    game.store.close();
  });

  test("what a full disk refused is written with the next request", () => {
    const file = join(folder, "full");
    start(file);
    const store = game.store as unknown as { fd: number };
    closeSync(store.fd);
    store.fd = openSync(file, "r");
    expect(() => give([1, 5])).toThrow();
    // Nor can it be written anew for a while.
    mkdirSync(`${file}.new`);
    expect(() => give([1, 6])).toThrow();
    rmdirSync(`${file}.new`);
    give([1, 7]);
    game.store.close();
    start(file);
    expect(count(1)).toBe(18);
    game.store.close();
  });

  test("players of earlier days get what is new since", () => {
    const file = join(folder, "old");
    start(file);
    Object.assign(data().battle, { morale: undefined });
    game.store.save({ id, data: { ...data(), afk: undefined } as object });
    game.store.close();
    start(file);
    expect([data().battle.morale, data().afk.quickFree]).toEqual([1, 0]);
    game.store.close();
  });
});

describe("prices and limits", () => {
  test("each purchase has its price, and the day its limit", () => {
    give([2, 1000]);
    expect([code("Item.Buy", { id: 140001, count: 4 }), count(2)]).toEqual([RET.Success, 1000 - 20 - 30 - 50 - 50]);
    expect(code("Item.Buy", { id: 140001, count: 2 })).toBe(RET.Refused);
    pass(12 * HOUR);
    expect(code("Item.Buy", { id: 140001, count: 2 })).toBe(RET.Success);
  });

  test.each([
    ["Item.Buy", { id: 140001, count: -5 }],
    ["Item.Buy", { id: 140001, count: 0 }],
    ["Item.UseItem", { id: 102001, count: -1 }],
    ["Heroes.LairdUp", { count: -1 }],
    ["Heroes.HeroUp", { count: 1, gridId: 1 }],
    ["Heroes.HeroUp", { count: 1, gridId: 7 }],
    ["Heroes.Merge", { id: 151 }],
    ["Task.TakeRwd", { ids: [3001] }],
    ["Battle.UseAutoItem", {}],
    ["Afk.TakeReward", {}],
  ])("%s %o is refused", (name, request) => {
    give([2, 1e6]);
    expect(code(name, request)).not.toBe(RET.Success);
  });

  test("work earns by the hour, up to its limit, and nobody loses by coming often", () => {
    pass(2 * HOUR);
    expect(code("Afk.TakeReward")).toBe(RET.Refused);
    reach(70104);
    expect(ask("Afk.TakeReward").result.show).toEqual([
      { id: 1, count: 2 * 60 * 3 },
      { id: 100001, count: 6 },
      { id: 3, count: 28 },
    ]);
    pass(100 * HOUR);
    expect(ask("Afk.TakeReward").result.show![0]).toEqual({ id: 1, count: 8 * 60 * 3 });
    const before = count(100001);
    for (let minute = 0; minute < 60; minute += 5) {
      pass(300);
      ask("Afk.TakeReward");
    }
    expect(count(100001) - before).toBe(3);
  });

  test("a day's tasks pay what half an hour of work does where the player stands", () => {
    const paid = (stage: number) => {
      reach(stage);
      game.push(id, "Mail.Sync", (call) => void did(call, TaskCond.WinStage, 5));
      return ask("Task.TakeRwd", { ids: [1001] }).result;
    };
    expect(paid(70109).code).toBe(RET.Refused);
    expect(paid(70110).show![0]).toEqual({ id: 1, count: 30 * 9 });
    pass(24 * HOUR);
    expect(paid(70140).show![0]).toEqual({ id: 1, count: 30 * 39 });
  });

  test("tasks are paid once, and open one after the other", () => {
    expect(code("Battle.ClickSol", { times: 3 })).toBe(RET.Success);
    expect(code("Task.TakeRwd", { ids: [3002] })).toBe(RET.Refused);
    expect(ask("Task.TakeRwd", { ids: [3001] }).result.data!.major!.jobs).toMatchObject([{ id: 3001, hasTake: true }]);
    expect(code("Task.TakeRwd", { ids: [3001] })).toBe(RET.Refused);
  });
});

describe("formations", () => {
  const seat = (heroId: number, grid: number) => ({ heroId, heroGridId: grid, heroEquipId: grid, power: 1e9 });
  const save = (...team: object[]) => code("Formation.Save", { form: { type: team.length > 1 ? 17 : 1, team } });

  beforeEach(() => rich());

  test("a team is saved with the power that it really has", () => {
    expect(save({ grid: { 2: seat(101, 1) }, gunId: 1001 })).toBe(RET.Success);
    const { power } = data().forms.forms.find(({ type }) => type === 1)!.team[0]!.grid[2]!;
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
    ["a skill that needs treasures", [{ skills: { 1: { id: 3 } } }]],
    ["a skill on a place that is still closed", [{ skills: { 4: { id: 4 } } }]],
    ["no team", []],
  ])("%s is refused", (_, teams) => expect(save(...teams)).toBe(RET.Refused));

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
  const become = (changes: object) =>
    game.push(id, "Mail.Sync", ({ player }) => void Object.assign(player.heroes.hero[HERO]!, changes));
  beforeEach(() => rich());

  test("all take the stars that their fragments pay", () => {
    expect(code("Heroes.HeroOneKeyUpStar")).toBe(RET.Success);
    // 1000 fragments: 10 for the second star, 20 for the third …
    expect([hero().star, count(tab.heroBase[HERO]!.fr!)]).toEqual([14, 90]);
  });

  test("awakening starts at the last star, and each step has its price", () => {
    expect(code("Heroes.HeroAwaken", { id: HERO })).toBe(RET.Refused);
    become({ star: 30 });
    const steps = Array.from({ length: 7 }, () => {
      ask("Heroes.HeroAwaken", { id: HERO });
      return [hero().HeroAwakenId, hero().HeroAwakenProgress];
    });
    expect([steps[0], steps[5], steps[6]]).toEqual([
      [1, 0],
      [1, 5],
      [2, 1],
    ]);
    expect(count(tab.heroBase[HERO]!.fr!)).toBe(1000 - 6 * 10);
    become({ HeroAwakenId: 30, HeroAwakenProgress: 5 });
    expect(code("Heroes.HeroAwaken", { id: HERO })).toBe(RET.Refused);
  });

  test("a skin is activated once and worn by whom it fits", () => {
    const skinId = 115001;
    const wear = (heroId: number, skin = skinId) => code("Heroes.BindSkin", { heroId, skinId: skin });
    game.push(id, "Mail.Sync", ({ player }) => void (player.skin.items[skinId] = false));
    expect([wear(HERO), code("Heroes.ActiveSkin", { skinId }), code("Heroes.ActiveSkin", { skinId })]).toEqual([
      RET.Refused,
      RET.Success,
      RET.Refused,
    ]);
    expect([wear(102), wear(HERO), hero().skinId, wear(HERO, 0), hero().skinId]).toEqual([
      RET.Refused,
      RET.Success,
      skinId,
      RET.Success,
      0,
    ]);
  });
});

test("a stage stays the same battle until it ends, with the team of the moment", () => {
  const begin = () => ask("Battle.StageBegin").info as { id: number; fighters: { laird: { level: number } }[] };
  const first = begin();
  expect(begin()).toEqual(first);
  give([1, levelCost("lord", 1, 1)]);
  ask("Heroes.LairdUp", { count: 1 });
  expect(begin()).toMatchObject({ id: first.id + 1, stageId: 70101, fighters: [{ laird: { level: 2 } }] });
  expect(code("Battle.StageEnd", { result: { id: first.id } })).toBe(RET.BattleIdNotMatch);
});

test("a place for a player skill opens with one in it", () => {
  reach(70130);
  const { fighters } = ask("Battle.StageBegin").info as { fighters: { skill: { id: number }[] }[] };
  expect(fighters[0]!.skill.map((skill) => skill.id)).toEqual([4001, 4002]);
});

test.each([
  ["at once", 0, 0],
  ["while the clock was set back", -HOUR, 0],
  ["after half a minute", 30, 31],
  ["after an hour", HOUR, 63],
])("a shop that is beaten %s keeps a part of the stage's gold", (_, seconds, kept) => {
  const { id } = ask("Battle.StageBegin").info as { id: number };
  pass(seconds);
  expect(code("Battle.StageEnd", { result: { id, win: false } })).toBe(RET.Success);
  expect([count(1), data().battle.stageId]).toEqual([kept, 70101]);
});

test.each([
  ["小店", RET.Success],
  ["", RET.Refused],
  ["八个汉字太长了点", RET.Refused],
  ["店长🎉", RET.Refused],
])("a new name %j", (newName, expected) => expect(code("Player.Rename", { newName })).toBe(expected));

test("the first name is free, the next costs, and after midnight all is told anew", () => {
  give([2, 400]);
  for (const newName of ["一", "二", "三"]) ask("Player.Rename", { newName });
  expect([data().user.name, count(2), code("Player.Rename", { newName: "四" })]).toEqual(["三", 0, RET.Refused]);
  pass(13 * HOUR);
  expect(ask("Player.GetUserData").result.data).toEqual(data());
  expect(data().rename).toEqual({ hasRenameTime: 3, changeTimeDaily: 0 });
});
