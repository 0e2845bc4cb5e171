import { beforeEach, expect, test, vi } from "vitest";
import { GOLD, MEDALS } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationUtils";
import { openScreen, tap, wait } from "#testing";
import { grant } from "../../server/features/items";
import { wholeCrew } from "../../server/rich";
import { type Play, play } from "../../server/testing/play";
import { LevelCode, levelOffer } from "./levels/levelOffer";
import { StageCode } from "./models/HeroChecks";
import { levelCost, nextStageCost, stageLevel } from "./rules/growthRules";
import { linesOf } from "./stages/showStage";
import { heroGift, lordStageChange } from "./stages/stageChange";

let game: Play;
const heroes = () => getModel("HeroesModel");
const forms = () => getModel("FormationModel");
const team = () => forms().getHeroArrayByFormationType();
const seatOf = (hero: number) => forms().getPVEGridIdByHeroId(hero)!;
const reply = (method: "HeroUp" | "LairdUp", request: object) =>
  new Promise<number>((done) => send("HeroesServer", method, request as never, ({ code }) => done(code)));

beforeEach(() => {
  ViewManager.Instance().returnLogin();
  net.sent.length = 0;
  game = play((call) => {
    call.player.battle.stageId = 70106;
    wholeCrew(call);
    const gold = call.player.bag.items.find(({ id }) => id === GOLD);
    if (gold) gold.count = 0;
    // The handbook has heard of all stars.
    const { hero, gun } = call.player.heroes;
    for (const grows of [...Object.values(hero), ...Object.values(gun)]) grows.guidBookCount = grows.star;
    // The gift for the first team has been opened.
    call.player.formationRecommend.takenIds[1] = true;
  });
});

test("a level costs gold and lifts power and attributes, and the red dots know who can have one", async () => {
  const [hero] = team() as [number];
  const state = () => {
    const record = heroes().getDataById(hero)!;
    const { atk, hp } = heroes().getHeroBaseAttr(record);
    const gold = getModel("ItemModel").getCoinNum();
    return { level: record.level, power: record.power, own: heroes().getHeroPower(record), atk, hp, gold };
  };
  const reds = () => [heroes().getLevelRedPointCount(), heroes().getLevelRedPoint(), heroes().getRedCount()];
  expect(reds()).toEqual([0, false, 0]);
  const costs = levelCost("lord", 1, 1) + levelCost("hero", 1, 1);
  game.change((call) => grant(call, [[GOLD, costs]]));
  // Nobody is above the boss.
  expect(reds()).toEqual([1, true, 1]);
  expect(await reply("LairdUp", { count: 1 })).toBe(1);
  expect(reds()).toEqual([team().length, true, team().length]);

  const before = state();
  expect(await reply("HeroUp", { count: 1, gridId: seatOf(hero) })).toBe(1);
  const after = state();
  expect(after).toMatchObject({ level: 2, gold: 0, own: after.power });
  expect(after.power).toBeGreaterThan(before.power);
  expect(heroes().getLevelAddAttr(hero, false, 1)).toEqual({ atk: after.atk - before.atk, hp: after.hp - before.hp });
  expect(after.atk).toBeGreaterThan(before.atk);
  expect(reds()).toEqual([0, false, 0]);
});

test("the level tab: a tap buys what the button offers; what can't be had is explained and not asked for", async () => {
  const [hero] = team() as [number];
  game.change((call) => {
    call.player.heroes.laird.level = 5;
    grant(call, [[GOLD, levelCost("hero", 1, 1)]]);
  });
  const layer = await openScreen("HeroesLevelLayer", {});
  const row = () => layer.ui.heroes.cells.find((cell) => cell.ui.hero.id === hero)!.ui.hero;
  tap(row().ui.action);
  expect(net.sent).toEqual([["HeroesServer", "HeroUp", { count: 1, gridId: seatOf(hero) }]]);
  wait(400);
  layer.refreshData();
  tap(row().ui.action);
  expect(net.sent).toHaveLength(1);
});

test("a star that can be had is red from the heroes' tab down to its button", async () => {
  const [hero] = team() as [number];
  const fragment = tab.heroBase[hero]!.fr!;
  const reds = async () => {
    const layer = await openScreen("HeroesLevelLayer", {});
    const row = layer.ui.heroes.cells.find((cell) => cell.ui.hero.id === hero)!.ui.hero;
    const star = await openScreen("HeroDetailDialog_Star", { view: { heroId: hero } });
    return [heroes().getRedCount(), row.ui.face.ui.red.visible, star.ui.action.ui.red.visible];
  };
  expect(await reds()).toEqual([0, false, false]);
  game.change((call) => grant(call, [[fragment, 10]]));
  // On the hero, and in the list.
  expect(await reds()).toEqual([2, true, true]);
});

test("at its last level a hero takes the next stage, once the lord has it", async () => {
  const [hero] = team() as [number];
  game.change((call) => {
    const { laird, grids } = call.player.heroes;
    Object.assign(laird, { level: 30, stage: 0 });
    grids[seatOf(hero)]!.level = 10;
    grant(call, [[MEDALS, tab.heroStage[1]!.cost]]);
  });
  const check = () => heroes().checkUpStage(false, heroes().getDataById(hero)!.stage, 10).code;
  expect(check()).toBe(StageCode.LordStage);
  game.change((call) => void (call.player.heroes.laird.stage = 3));
  expect(check()).toBe(StageCode.Possible);
  const locked = () => heroes().getDataById(hero)!.skills[2]!.lock;
  expect(locked()).toBe(true);

  const before = heroes().getDataById(hero)!.power;
  const { ui } = await openScreen("HeroesStageDialog", { id: hero });
  const promised = [ui.grownTo.text, ...ui.changes.cells.map((cell) => cell.ui.after.text)];
  tap(ui.action);
  const now = heroes().getDataById(hero)!;
  expect([now.stage, locked()]).toEqual([1, false]);
  expect(now.power).toBeGreaterThan(before);
  expect(promised.slice(0, 3)).toEqual([now.power, 16, heroes().getHeroBaseAttr(now).atk].map(String));
});

test("a skill that a stage opens shines on the hero's page, once its celebration is over", async () => {
  const [hero] = team() as [number];
  game.change((call) => {
    Object.assign(call.player.heroes.laird, { level: 30, stage: 3 });
    call.player.heroes.grids[seatOf(hero)]!.level = 10;
    grant(call, [[MEDALS, tab.heroStage[1]!.cost]]);
  });
  const { ui } = await openScreen("HeroDetailDialog_Level", { view: { heroId: hero } });
  const skills = ui.sheet.ui.skills.cells.slice(0, 2);
  const shining = () => skills.map(({ icon }) => !!icon.ui.button.node.getChildByName("unlockBurst"));
  const dialog = async <V extends View<"HeroesStageDialog"> | View<"HeroesStage2Dialog">>(name: string) => {
    const views = ViewManager.Instance();
    await vi.waitFor(() => {
      wait(50);
      expect([views.getCurDialogName(), !!views.getCurDialog()?.node]).toEqual([name, true]);
    });
    wait(600);
    return views.getCurDialog() as V;
  };
  tap(ui.action);
  tap((await dialog<View<"HeroesStageDialog">>("HeroesStageDialog")).ui.action);
  const celebration = await dialog<View<"HeroesStage2Dialog">>("HeroesStage2Dialog");
  expect(shining()).toEqual([false, false]);
  // Any tap goes on, one on the numbers too.
  tap(celebration.ui.changes);
  expect(shining()).toEqual([false, true]);
  wait(2000);
  expect(shining()).toEqual([false, false]);
});

test.each([
  [0, "1 2 3 4–5 6 7–20"],
  [4, "1 2 3 4 5 6 7–20"],
  [11, "1 2 3 4–5 6 7–11 12 13–20"],
  [20, "1 2 3 4–5 6 7–20"],
])("after stage %i the next one stands alone, and others that only add to a number together", (reached, stages) => {
  const [hero] = team() as [number];
  const lines = linesOf(reached, (stage) => heroGift(hero, stage));
  expect(lines.map(({ from, to }) => (from === to ? from : `${from}–${to}`)).join(" ")).toBe(stages);
  const last = lines.at(-1)!;
  // What the lines bring is what all stages make together.
  expect(lines.reduce((sum, { gain }) => sum + gain, 0)).toBe(last.gift!.attribute!.total);
});

test("the boss waits for the team before the second stage, on both sides", async () => {
  game.change((call) => {
    Object.assign(call.player.heroes.laird, { level: 16, stage: 1 });
    grant(call, [[MEDALS, 100]]);
  });
  const check = () => heroes().checkUpStage(true, 1, 16);
  const advance = () => new Promise((done) => send("HeroesServer", "LairdAdv", { id: 0 }, ({ code }) => done(code)));
  expect([check(), await advance()]).toEqual([{ code: StageCode.TeamLevel, needLevel: 64 }, RET.Refused]);
  game.change((call) => {
    for (const hero of team()) call.player.heroes.grids[seatOf(hero)]!.level = 22;
  });
  expect([check().code, await advance(), heroes().getData().laird.stage]).toEqual([StageCode.Possible, 1, 2]);
});

test("what a stage of the boss promises is in the bag after it", async () => {
  const before = Number(Object.keys(tab.heroStage).find((stage) => tab.heroStage[stage]!.c6?.[0] === 5)) - 1;
  game.change((call) => {
    Object.assign(call.player.heroes.laird, { level: stageLevel("lord", before), stage: before });
    for (const seat of Object.values(call.player.heroes.grids)) seat.level = 200;
    grant(call, [[MEDALS, 10_000]]);
  });
  const items = lordStageChange().gift!.items!;
  const owned = () => items.map(([id]) => getModel("ItemModel").getItemNumById(id));
  const had = owned();
  const paid = nextStageCost("lord", before)!;
  tap((await openScreen("LairdStageDialog", {})).ui.action);
  const due = items.map(([id, count], i) => had[i]! + count - (id === MEDALS ? paid : 0));
  expect([heroes().getData().laird.stage, owned()]).toEqual([before + 1, due]);
});

test("a free seat says who comes to work on it, and after which stage", async () => {
  const { ui } = await openScreen("HeroesLevelLayer", {});
  const seats = () => ui.heroes.cells.filter(({ ui }) => ui.free.visible).map(({ ui }) => ui.when.text);
  const [next] = seats();
  const [, stage] = /第(\d+)关/.exec(next!)!;
  const row = Object.keys(tab.stage).find((id) => tab.stage[id]!.ib === Number(stage));
  game.change((call) => void (call.player.battle.stageId = Number(row)));
  const { ui: due } = await openScreen("HeroesLevelLayer", {});
  expect(due.heroes.cells.find(({ ui }) => ui.free.visible)!.ui.when.text).toBe("正睡在下一个宝箱里 ›");
  game.change(wholeCrew);
  const { ui: later } = await openScreen("HeroesLevelLayer", {});
  expect(later.heroes.cells.filter(({ ui }) => ui.free.visible).length).toBeLessThan(seats().length);
});

test("heroes show the growth of the formation that was looked at last; what locks features does not change with it", () => {
  const [first, second] = team() as [number, number];
  game.change((call) => {
    const { grids } = call.player.heroes;
    Object.assign(grids[seatOf(first)]!, { level: 8 });
    Object.assign(grids[seatOf(second)]!, { level: 6 });
    const grid = { 1: { heroId: second, power: 7, heroGridId: seatOf(first), heroEquipId: 1 } };
    call.player.forms.forms.push({ type: FormationType.Tower, team: [{ grid, gunId: 0, skills: {} }] });
  });
  const levels = () => [first, second].map((id) => heroes().getHeroDataByHeroId(id)!.level);
  expect(levels()).toEqual([1, 1]);
  heroes().getHeroData();
  expect(levels()).toEqual([8, 6]);
  heroes().getHeroData(FormationType.Tower);
  expect(levels()).toEqual([1, 8]);
  expect([heroes().getHeroMostlevel(), heroes().getNowHeroAllLevel()]).toEqual([8, 8 + 6 + team().length - 2]);
  expect(levels()).toEqual([1, 8]);
});

const batches = [1, 10, 50];
test.each([
  ["as many as there is room for", "lord", 20, 4, 1e9, [LevelCode.Possible, 10]],
  ["the largest batch that can be paid", "lord", 100, 20, 1e9, [LevelCode.Possible, 50]],
  ["no fifty below a hundred", "lord", 99, 20, 1e9, [LevelCode.Possible, 10]],
  ["fewer for little gold", "lord", 100, 20, levelCost("lord", 100, 10), [LevelCode.Possible, 10]],
  ["what is missing for one", "lord", 100, 20, 0, [LevelCode.Short, 1]],
  ["nothing above the lord", "hero", 40, 8, 1e9, [LevelCode.LordLevel, 1]],
  ["first the stage", "hero", 34, 4, 1e9, [LevelCode.Stage, 1]],
  ["the end", "lord", 300, 20, 1e9, [LevelCode.Top, 1]],
] as const)("levels: %s", (_, who, level, stage, gold, expected) => {
  const { code, levelTimes } = levelOffer(who, level, stage, { gold, lordLevel: who === "hero" ? 40 : level, batches });
  expect([code, levelTimes]).toEqual(expected);
});

test("a skill's icon explains it with the hero's own level", async () => {
  const [hero] = team() as [number];
  const { ui } = await openScreen("HeroDetailDialog_Level", { view: { heroId: hero } });
  const shown = vi.spyOn(ViewManager.Instance(), "ShowHintView");
  tap(ui.sheet.ui.skills.cells[0]!.icon);
  expect(shown.mock.lastCall!.slice(0, 2)).toEqual(["common", "skillStarDetail"]);
  expect(shown.mock.lastCall![4]).toMatchObject({ skillData: { skillIndex: 1, heroData: { id: hero } } });
});
