/*
 * Checks the equipment rules at three depths: the pure functions on made-up pieces, the server's
 * answers to requests, and the screens with taps. The server cases share one seat and hero: wear
 * puts chosen pieces and trophies there, ask sends a request, and worn and have read the result
 * back from the models. A new game is set up before each test.
 */
import { beforeEach, expect, test } from "vitest";
import { PRAISE } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { openScreen, tap, until, wait } from "#testing";
import { wholeCrew } from "../../../server/rich";
import { type Play, play } from "../../../server/testing/play";
import type { HeroesView } from "../../heroes/HeroesView";
import { asJump } from "../../shell/tabs/toTab";
import { checkEquips, checkPiece, type Equip, EquipCode, newEquips, raiseLevels, spentOn } from "./equipRules";

const LORD = 30;
/** Whoever sits on the third seat, which the screens list first. */
const [SEAT, HERO] = [3, 102];
let game: Play;
const heroes = () => getModel("HeroesModel");
const have = () => getModel("ItemModel").getCountByItemId(PRAISE);
const worn = () =>
  heroes()
    .getDataById(HERO)!
    .equips.map(({ level, quality }) => [level, quality]);
/**
 * Ids follow the position, from 1, matching the order of kinds in a seat.
 */
const pieces = (...all: [level: number, quality: number][]): Equip[] =>
  all.map(([level, quality], i) => ({ id: i + 1, level, quality }));

beforeEach(() => {
  game = play((call) => {
    const { player } = call;
    player.battle.stageId = 70119;
    wholeCrew(call);
    player.heroes.laird.level = LORD;
  });
});
/**
 * Replaces the whole bag, so the trophies given are the exact stock that prices are later checked
 * against.
 */
const wear = (equips: Equip[], trophies: number) =>
  game.change(({ player: { heroes, forms, bag } }) => {
    heroes.grids[SEAT]!.equips = equips;
    Object.assign(forms.forms[0]!.team[0]!.grid[SEAT]!, { heroId: HERO, heroEquipId: SEAT });
    bag.items = [{ id: PRAISE, count: trophies }];
  });
const ask = (method: "DisLevel" | "DisQuality" | "Rebirth", gridId = SEAT) =>
  new Promise<number>((done) => send("EquipServer", method, { gridId }, ({ code }) => done(code)));

const check = (level: number, quality: number, lordLevel = 50, stock = 100) =>
  checkPiece({ id: 1, level, quality }, lordLevel, stock);
test("a piece asks for levels up to the next quality or the lord, then for the quality", () => {
  const { quCost } = tab.weaponC[1]!;
  const price = (row: number) => tab.weaponL[row]!.cost1;
  // From 5 to 10 are five levels. At 10 with quality 1 the quality is due; with quality 2 the way
  // is free to 20. A lord of 12 leaves no room at level 12, which counts as enough even with no
  // stock; a lord of 14 leaves two levels, and those can't be paid.
  expect([
    check(5, 1),
    check(10, 1),
    check(10, 2),
    check(12, 2, 12),
    check(12, 2, 12, 0),
    check(12, 2, 14, 0),
    check(80, 6),
  ]).toEqual([
    [EquipCode.Level, true, 1, 5 * price(1)],
    [EquipCode.Quality, 100 >= quCost[0]!, 1, quCost[0]],
    [EquipCode.Level, true, 2, 10 * price(2)],
    [EquipCode.None, true, 2, 0],
    [EquipCode.None, true, 2, 0],
    [EquipCode.None, false, 2, 2 * price(2)],
    [EquipCode.Top, false, 6, 0],
  ]);
});

test("one tap for all: the piece that lags decides, one that can't go on holds nobody up, and others' prices stay out", () => {
  const all = (...checks: [number, number, lordLevel?: number][]) =>
    checkEquips(checks.map(([level, quality, lordLevel]) => check(level, quality, lordLevel, 1e6)));
  const level = tab.weaponL[1]!.cost1;
  const [first] = tab.weaponC[1]!.quCost;
  // Both orders must give the same answer, as the choice may not depend on where a piece stands in
  // the seat.
  for (const order of [(list: [number, number][]) => list, (list: [number, number][]) => [...list].reverse()]) {
    // One level is open at 9 and two at 8, hence three prices; the piece at 10 waits for its
    // quality and adds nothing.
    expect(
      all(
        ...order([
          [9, 1],
          [10, 1],
          [8, 1],
        ]),
      ),
    ).toMatchObject({ code: EquipCode.Level, itemCost: 3 * level });
    expect(
      all(
        ...order([
          [10, 1],
          [10, 1],
          [20, 2],
          [15, 2],
        ]),
      ),
    ).toMatchObject({ code: EquipCode.Quality, quality: 1 });
  }
  expect(all([10, 1], [10, 1], [15, 2])).toMatchObject({ itemCost: 2 * first! });
  // At level 6 under a lord of 6 the first piece is stuck, and the other alone sets the step and
  // the price.
  expect(all([6, 1, 6], [5, 1, 6])).toMatchObject({ code: EquipCode.Level, itemCost: level });
  expect(all([6, 1, 6], [6, 1, 6])).toMatchObject({ code: EquipCode.None, itemEnough: true });
  const poor = (...levels: number[]) => checkEquips(levels.map((level) => check(level, 1, 6, 0)));
  // With no trophies, a piece that has room but can't be paid outranks one held by the lord, in
  // either order. Two held pieces miss nothing.
  expect([poor(6, 5), poor(5, 6), poor(6, 6)].map(({ itemEnough }) => itemEnough)).toEqual([false, false, true]);
  expect(all([80, 6], [80, 6])).toMatchObject({ code: EquipCode.Top });
});

test("levels go to whoever is behind, and starting over gives back all that they have cost", async () => {
  const equips = pieces([3, 1], [1, 1], [10, 1], [12, 2]);
  const spent = raiseLevels(equips, LORD, 4 * tab.weaponL[1]!.cost1);
  // Four steps: the second piece goes from 1 to 3, then the tie at 3 gives one level to the first
  // and one to the second. The third waits for its quality, and the fourth is a quality ahead.
  expect(equips.map(({ level }) => level)).toEqual([4, 4, 10, 12]);
  expect(spent).toBe(4 * tab.weaponL[1]!.cost1);

  wear(newEquips(), 1e5);
  // Levels to 10, quality 2, levels to 20, quality 3, levels to the lord's 30.
  for (const step of ["DisLevel", "DisQuality", "DisLevel", "DisQuality", "DisLevel"] as const)
    expect(await ask(step)).toBe(RET.Success);
  expect(worn()).toEqual(Array(4).fill([LORD, 3]));
  expect(1e5 - have()).toBe(
    heroes()
      .getDataById(HERO)!
      .equips.reduce((sum, piece) => sum + spentOn(piece), 0),
  );
  // At the lord's level, and with no quality due, nothing is taken.
  expect([await ask("DisLevel"), await ask("DisQuality")]).toEqual([RET.Refused, RET.Refused]);
  expect(await ask("Rebirth")).toBe(RET.Success);
  expect([worn(), have()]).toEqual([Array(4).fill([1, 1]), 1e5]);
});

test("nobody levels past the lord or an unpaid quality, without trophies, or before the day it opens", async () => {
  const up = (count: number) =>
    new Promise<number>((done) =>
      send("EquipServer", "Upgrade", { gridId: SEAT, equipId: 1, count }, ({ code }) => done(code)),
    );
  wear(newEquips(), 1e5);
  // From level 1, ten would pass 10, where the quality is due, and zero is no valid count. Nine
  // fit exactly, and one more is refused until the quality is paid. The requests run one after
  // another, so the fourth meets the piece as the third left it.
  expect([await up(10), await up(0), await up(9), await up(1)]).toEqual([
    ...[RET.Refused, RET.Refused, RET.Success, RET.Refused],
  ]);
  wear(pieces([29, 3], [1, 1], [1, 1], [1, 1]), 1e5);
  expect([await up(2), await up(1)]).toEqual([RET.Refused, RET.Success]);
  wear(newEquips(), 0);
  expect([await up(1), await ask("DisLevel"), await ask("Rebirth"), await ask("DisLevel", 9)]).toEqual([
    ...[RET.ItemNotEnough, RET.Refused, RET.Refused, RET.Refused],
  ]);
  game.change(({ player }) => void (player.battle.stageId = 70106));
  // The stock is still empty, so Refused instead of ItemNotEnough shows that the stage counts
  // before the price.
  expect(await up(1)).toBe(RET.Refused);
});

test("when the fourth piece reaches a quality the badge rises, everybody who takes the seat wears it, and power grows", async () => {
  wear(pieces([10, 2], [10, 2], [10, 2], [10, 1]), 1e5);
  const screen = await openScreen("EquipMainLayer", {});
  const { ui } = screen;
  const power = heroes().getHeroPowerById(HERO);
  // Positions from 0: the fourth piece still has quality 1 and holds the badge at level 1.
  expect(heroes().getEquipMasterData(heroes().getDataById(HERO)!)).toMatchObject({
    masterLev: 1,
    qualityTab: [0, 1, 2],
  });
  tap(ui.raise);
  await until(() => ViewManager.Instance().getCurDialogName() === "EquipUpQuSucessDialog");
  expect(worn()).toEqual(Array(4).fill([10, 2]));
  expect(heroes().getEquipMasterData(heroes().getDataById(HERO)!).masterLev).toBe(2);
  expect(heroes().getHeroPowerById(HERO)).toBeGreaterThan(power);

  // Somebody else takes over.
  const other = 106;
  game.change(({ player }) => void (player.forms.forms[0]!.team[0]!.grid[SEAT]!.heroId = other));
  expect(heroes().getDataById(other)!.equips).toHaveLength(4);
  expect(heroes().getDataById(other)!.equips[3]).toMatchObject({ level: 10, quality: 2 });
});

test("one piece: levels in batches, then its quality after a question", async () => {
  wear(pieces([4, 1], [1, 1], [1, 1], [1, 1]), 1e5);
  const { ui } = await openScreen("SingleEquipUpDialog", {
    heroId: HERO,
    index: 0,
    equipGridId: 1,
    gridId: SEAT,
    equips: [],
  });
  // Six levels remain to 10: the first tap takes a batch of five, the second the last one, and the
  // third meets the due quality.
  tap(ui.raise);
  await until(() => worn()[0]![0] === 9);
  tap(ui.raise);
  await until(() => worn()[0]![0] === 10);
  tap(ui.raise);
  await until(() => ViewManager.Instance().getCurDialogName() === "EquipUpQuConfirmDialog");
  const question = ViewManager.Instance().getCurDialog() as unknown as { ui: { go: typeof ui.raise } };
  tap(question.ui.go);
  await until(() => worn()[0]![1] === 2);
});

test("whoever is led to the gear reads on top what it costs, also on a second visit", async () => {
  // Old news.
  game.change(({ player }) => {
    for (const id of Object.keys(tab.systemOpen).map(Number)) player.clDBSave.systemOpen[id] = true;
  });
  const main = await openScreen("MainView", {});
  const bar = () =>
    main.topUserInfo as unknown as { entries: { id: number | string }[]; ui: { stage: { visible: boolean } } };
  // The second round comes back from another layer, and the bar must show the trophies again.
  for (const _visit of [1, 2]) {
    main.bottomUiNode.gotoLayer(2, asJump({ 1: 3 }));
    const there = () => main.bottomUiNode.getCurrentLayer() as unknown as HeroesView | undefined;
    await until(() => there()?.layers.some(({ className }) => className === "EquipMainLayer") ?? false);
    wait(100);
    expect([bar().entries.at(-1)?.id, bar().ui.stage.visible]).toEqual([PRAISE, true]);
    main.bottomUiNode.gotoLayer(1);
  }
});
