/*
 * Plays the schools from the inside out: first the bare rules, then requests to a game that runs
 * within the test, then the screens on top of it. A test calls enter for a player with four
 * heroes, sends requests through asked and save, and compares what the server stored with what the
 * client's models and views show. The content tables are shared by all tests, so they are copied
 * before each one and put back after it. Tests of screens wait until a dialog is there before they
 * tap it, and end by expecting that no errors were collected.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { DIAMONDS, WOOD } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel, ModelManager } from "#main/ModelManager";
import type { View, Views } from "#main/registry";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import type { Requests } from "#proto/gen/messages";
import { errors, openScreen, tap, until, wait } from "#testing";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { type Play, play } from "../../server/testing/play";
import { employ } from "../../server/welcome";
import type { CampHeroSelectDialog } from "./CampHeroSelectDialog";
import { ArmySaveType, CampLockCode, deskState, staffed } from "./campRules";
import { teacherGrowth } from "./growth";

const [NEIGHBORS, OLD_HANDS] = [1, 2];
/** Uncle Pow, Drill Jill and Cod Todd are old hands, Pip is a neighbor. */
const [POW, JILL, TODD, PIP] = [105, 103, 111, 101];
/**
 * Desks of OLD_HANDS. The first two are open for the player that enter makes by default; SOLD
 * stays closed until it is paid for in diamonds.
 */
const [FIRST, SECOND, SOLD] = [21, 22, 23];
const { Put, Remove, Replace } = ArmySaveType;
const views = ViewManager.Instance();
const model = () => getModel("CampModel");
const held = (item: number) => getModel("ItemModel").getCountByItemId(item);
let game: Play;
/**
 * Everything is set before the game starts, so the server opens schools and desks for the finished
 * player. A test that needs another player passes its changes as more.
 */
const enter = (stage = 70, more: (call: Call) => void = () => {}) => {
  game = play((call) => {
    // Stages count from 1 here, so enter(70) puts the player on firstStage + 69.
    call.player.battle.stageId = firstStage + stage - 1;
    for (const id of [POW, JILL, TODD, PIP]) employ(call, id);
    // Stars pick the row of a teacher's lesson, so they settle who is better in the tests below:
    // JILL, then POW, then TODD. PIP keeps the stars that employ gave.
    for (const [id, star] of [
      [POW, 5],
      [JILL, 9],
      [TODD, 2],
    ] as const)
      call.player.heroes.hero[id]!.star = star;
    for (const seat of Object.values(call.player.heroes.grids)) seat.level = 70;
    // Runs last, so that a test can overrule what was set above, as the one with many teachers
    // does with the stars of PIP.
    more(call);
  });
};
/**
 * Read anew from the server at each call; a result kept from before a request may be out of date.
 */
const arms = () => game.game.read(game.id).data.army.arms;
/**
 * One entry for each open desk, in the order of desk numbers, since integer keys come out
 * ascending. An empty desk gives 0, and a closed one is absent: OLD_HANDS gives two entries until
 * SOLD is bought.
 */
const teachers = (camp: number) => Object.values(arms()[camp]!.grids).map(({ heroId }) => heroId);
/**
 * Tells whether the server agreed: the callback runs when a request is granted, and a refusal
 * leaves the flag false. This counts on the answer arriving before ask returns, as it does in this
 * game without a network.
 */
function asked<M extends keyof Requests["ArmyServer"] & string>(method: M, request: object): boolean {
  let granted = false;
  ask("ArmyServer", method, request as never, () => {
    granted = true;
  });
  return granted;
}
/**
 * The hero comes first and the desk second, while the school is last because nearly all calls mean
 * OLD_HANDS.
 */
const save = (heroId: number, gridId: number, typ: number, id = OLD_HANDS) =>
  asked("Save", { id, heroId, gridId, typ });

/**
 * Copies of the two tables that tests add rows to. They are shallow: adding or replacing a row is
 * undone afterwards, but changing a field inside an existing row would leak into later tests.
 */
const rows = { camp: { ...tab.camp }, campInfo: { ...tab.campInfo } };
beforeEach(() => {
  views.returnLogin();
  ModelManager.reset();
  // Emptied in place, because the array is shared with the testing helpers and an import cannot be
  // assigned anew.
  errors.length = 0;
  // New copies are needed each time: afterEach hands the old ones over to tab, so from then on
  // they are the live tables and a test would write straight into its own backup.
  Object.assign(rows, { camp: { ...tab.camp }, campInfo: { ...tab.campInfo } });
});
afterEach(() => void Object.assign(tab, rows));

// With conType every listed condition becomes an alternative. Without it all must hold, so a desk
// that asks for nothing is open, while any of nothing stays closed with no code to show. Several
// unmet conditions report the first in the order Handbook, Stage, Vip, Buy. The player is on stage
// 50, so a lock of 50 is met exactly and one of 60 is not.
test.each<[string, object, state: [unlock: boolean, code: keyof typeof CampLockCode]]>([
  ["nothing", {}, [true, "None"]],
  ["any of nothing", { conType: 1 }, [false, "None"]],
  ["the handbook or a stage", { con0: 9, con1: 50, conType: 1 }, [true, "None"]],
  ["the handbook and a stage", { con0: 9, con1: 50 }, [false, "Handbook"]],
  ["a stage, a VIP level and a price", { con1: 60, con2: 3, con3: [DIAMONDS, 5] }, [false, "Stage"]],
  ["a VIP level and a price", { con1: 50, con2: 3, con3: [DIAMONDS, 5] }, [false, "Vip"]],
  ["a price", { con1: 50, con3: [DIAMONDS, 5] }, [false, "Buy"]],
])("a desk that asks for %s", (_, locks, [unlock, code]) => {
  // Desk 99 goes into the live table, where deskState looks it up; afterEach takes it away again.
  Object.assign(tab.campInfo, { 99: locks });
  expect(deskState(99, { stage: 50, vip: 0, book: 0 }, false)).toEqual({ unlock, lockCode: CampLockCode[code] });
});

test("the best of those who are free come: to empty desks first, then in place of weaker ones", () => {
  const worth = (hero: number) => hero;
  // The free are sorted to 9, 4, 3, 1. The empty desk takes 9, then 4 replaces the 2, and 3 stops
  // the loop because the weakest is now 4.
  expect(staffed([5, 0, 2], [1, 9, 4, 3], worth)).toEqual([5, 9, 4]);
  // An equal hero does not push anybody out, so 5 stays. Without desks nobody is placed, and the
  // loop has to end before it looks for a weakest one.
  expect([staffed([5, 6], [5], worth), staffed([], [7], worth)]).toEqual([[5, 6], []]);
});

test("schools open with their stages, and desks by themselves", () => {
  enter(53);
  // On stage 53 no school exists yet, so even a fitting hero is refused at desk 11.
  expect([arms(), save(PIP, 11, Put, NEIGHBORS), model().campRedNum]).toEqual([{}, false, 0]);
  // Stage 54 opens the school with its first desk, which is empty while somebody could teach:
  // hence one dot.
  game.change(({ player }) => void player.battle.stageId++);
  expect([Object.keys(arms()[NEIGHBORS]!.grids), model().campRedNum]).toEqual([["11"], 1]);
  game.change(({ player }) => void (player.guidBook.level = 18));
  game.change(({ player }) => void (player.vip.level = 3));
  // Desk 13 is still missing between its neighbors: desks open by their own conditions and not one
  // after the other.
  expect(Object.keys(arms()[NEIGHBORS]!.grids)).toEqual(["11", "12", "14"]);
});

test("a hero teaches, and all get stronger: in percent, in power, in the next battle; heroes of the group most", () => {
  enter();
  // Also checks at each call that the power worked out on the client equals the one stored with
  // the hero, before and after somebody teaches.
  const strength = (id: number) => {
    const heroes = getModel("HeroesModel");
    const hero = heroes.getDataById(id)!;
    expect(heroes.getHeroPower(hero)).toBe(hero.power);
    return { power: hero.power, attack: heroes.getHeroBaseAttr(hero).atk };
  };
  const [pow, pip] = [strength(POW), strength(PIP)];
  const before = model().getSnapshot(OLD_HANDS);
  expect(save(JILL, FIRST, Put)).toBe(true);
  const after = model().getSnapshot(OLD_HANDS);
  const { camp, campex } = tab.heroBase[JILL]!;
  // JILL has nine stars, which is index 8. Lessons are in ten-thousandths and the snapshot in
  // percent, hence the 100. Whatever the school gives without her is in both snapshots and cancels
  // out.
  expect(after.baseAttr - before.baseAttr).toBeCloseTo(camp![8]! / 100);
  // Heroes of the school's group get the lesson for everybody and the extra one on top, so both
  // are added.
  expect(after.armyAttr - before.armyAttr).toBeCloseTo((camp![8]! + campex![8]!) / 100);
  const risen = (now: number, was: number) => now / was - 1;
  expect(risen(strength(PIP).power, pip.power)).toBeGreaterThan(0);
  expect(risen(strength(PIP).attack, pip.attack)).toBeGreaterThan(0);
  // POW belongs to the group and PIP does not, so the same teacher has to raise POW by the larger
  // share.
  expect(risen(strength(POW).attack, pow.attack)).toBeGreaterThan(risen(strength(PIP).attack, pip.attack));
});

test("who may teach where, and who has to leave", () => {
  enter();
  // A stranger to the group, a closed desk, somebody who is not here, nobody to send home.
  expect([save(PIP, FIRST, Put), save(POW, SOLD, Put), save(109, FIRST, Put), save(0, FIRST, Remove)]).toEqual(
    Array(4).fill(false),
  );
  // Put neither replaces whoever sits at a desk nor moves somebody who already teaches: JILL finds
  // the desk taken, and POW is busy at the first.
  expect([save(POW, FIRST, Put), save(JILL, FIRST, Put), save(POW, SECOND, Put)]).toEqual([true, false, false]);
  // Replace moves POW and leaves his old desk empty, so nobody teaches twice.
  expect([save(POW, SECOND, Replace), teachers(OLD_HANDS)]).toEqual([true, [0, POW]]);
  // JILL takes the desk from POW. Removing him from it fails then, as the request must name the
  // hero who is there.
  expect([save(JILL, SECOND, Replace), save(POW, SECOND, Remove), teachers(OLD_HANDS)]).toEqual([
    ...[true, false],
    [0, JILL],
  ]);
  expect([save(JILL, SECOND, Remove), teachers(OLD_HANDS)]).toEqual([true, [0, 0]]);
});

test("desks fill with the best who are free; whoever is free and better lights a dot until then", () => {
  enter();
  save(TODD, FIRST, Put);
  expect(model().getCampGridRedById(OLD_HANDS, FIRST)).toBe(true);
  // TODD has to leave although he was there first. Sorting makes the check independent of which
  // desk each of the two got.
  expect([asked("Quick", { id: OLD_HANDS }), teachers(OLD_HANDS).sort()]).toEqual([true, [JILL, POW]]);
  // With the best two in place there is nothing to improve, so the dot is out and a second request
  // is refused.
  expect([model().getCampRedById(OLD_HANDS), asked("Quick", { id: OLD_HANDS })]).toEqual([false, false]);
});

test("a school for a job takes heroes of all groups, also from other schools", async () => {
  enter();
  Object.assign(tab.campInfo, { 51: { camp: 5, up: 10, upEx: 20, upB: 10, upExB: 20 } });
  // Type 2 compares the hero's lb1 with param, where type 1 compares lb2. Desk 51 lists no
  // conditions, so it is open as soon as the school is.
  Object.assign(tab.camp, { 5: { ...tab.camp[1]!, name: "射手", type: 2, param: 3, info: [51] } });
  // The new rows are in the tables by now; this change of the player lets the server open the
  // school for them.
  game.change(({ player }) => void player.battle.stageId++);
  save(JILL, FIRST, Put);
  const attack = () => getModel("HeroesModel").getHeroBaseAttr(getModel("HeroesModel").getDataById(PIP)!).atk;
  // Measured while JILL teaches OLD_HANDS, so the rise at the end comes from her move alone.
  const before = attack();
  // Free heroes first, then those who teach elsewhere.
  expect(
    model()
      .getSelectList(5)
      .map(({ id }) => id),
  ).toEqual([PIP, JILL]);
  const { ui } = await openScreen("CampHeroSelectDialog", { campId: 5, heroId: null, gridId: 51 });
  // The second cell is JILL, who teaches elsewhere. Taking her away needs a confirmation, so the
  // desk is still empty when the dialog appears.
  tap(ui.heroes.cells[1]!.ui.act);
  await until(() => views.getCurDialogName() === "CampHeroChangeDialog");
  expect(teachers(5)).toEqual([0]);
  tap((views.getCurDialog() as unknown as { ui: { sure: never } }).ui.sure);
  expect([teachers(5), teachers(OLD_HANDS), errors]).toEqual([[JILL], [0, 0], []]);
  expect(attack()).toBeGreaterThan(before);
});

test("teachers get wiser for wood, one level at a time, up to the last", () => {
  enter(70, (call) => grant(call, [[WOOD, 55]]));
  save(POW, FIRST, Put);
  expect(model().getBonusInfo()).toMatchObject({ lv: 1, hasNum: 55, needNum: 50, red: true });
  const power = () => getModel("UserModel").getDataByKey("user")!.power!;
  const before = power();
  // One level costs 50 and there are 55 wood. Two levels at once are refused as a whole, one is
  // granted, and the 5 left are too few for another.
  expect([asked("Upgrade", { count: 2 }), asked("Upgrade", { count: 1 }), asked("Upgrade", { count: 1 })]).toEqual([
    ...[false, true, false],
  ]);
  expect([held(WOOD), model().getBonusInfo().lv, power() > before]).toEqual([5, 2, true]);
  game.change((call) => {
    // The number of rows serves as the last level. The million wood makes sure that the refusal
    // below is due to the level and not to the price.
    call.player.army.info.level = Object.keys(tab.campBonus).length;
    grant(call, [[WOOD, 1e6]]);
  });
  expect(model().getBonusInfo()).toMatchObject({ cost: null, red: false });
  expect(asked("Upgrade", { count: 1 })).toBe(false);
});

test("what nobody would notice is not celebrated", () => {
  enter();
  const now = model().getBonusInfo();
  const told = (attr1: number, attr2: number) =>
    teacherGrowth({ ...now, attr1: 0, attr2: 0 }, { ...now, attr1, attr2 }).map(([, from, to]) => [from, to]);
  // The threshold is 10 and counts the new value, not the difference: 9 is left out, 10 is told,
  // and each of the two values is judged by itself.
  expect([told(1, 9), told(1, 10), told(12, 120)]).toEqual([
    [],
    [[0, 10]],
    [
      [0, 12],
      [0, 120],
    ],
  ]);
});

const school = () => openScreen("CampInfo", { campId: OLD_HANDS, campList: model().getOpenCampList() });

test("from the screen: a desk, a hero, and what it brings", async () => {
  enter();
  const { ui } = await school();
  const before = ui.base.text;
  tap(ui.desks.cells[0]!.whole);
  await until(() => views.getCurDialogName() === "CampHeroSelectDialog");
  const list = views.getCurDialog() as unknown as CampHeroSelectDialog;
  tap(list.ui.heroes.cells[0]!.ui.act);
  expect([teachers(OLD_HANDS), ui.teachers.cells[0]!.burst.visible]).toEqual([[JILL, 0], true]);
  await until(() => views.getCurDialogName() === "CampAttrChangeDialog");
  const { close } = (views.getCurDialog() as unknown as { ui: { close: { visible: boolean } } }).ui;
  // The dialog cannot be closed at first, so the test waits 2600 ms for the numbers to be shown
  // before it taps.
  expect(close.visible).toBe(false);
  wait(2600);
  tap(close as never);
  expect([views.getCurDialogName(), ui.base.text === before, errors]).toEqual(["", false, []]);
});

test("a teacher with a star more: for a moment the hero's page tells what the school gains", async () => {
  enter(70, (call) => grant(call, [[tab.heroBase[POW]!.fr!, 1000]]));
  save(POW, FIRST, Put);
  const page = await openScreen("HeroDetailDialog", { id: POW });
  // Looks through the page's layers and one level below them. Parts come and go, so it is called
  // again whenever the current state matters.
  const part = (name: string) =>
    page.layers.flatMap((layer) => [layer, ...layer.layers]).find((layer) => layer.className === name);
  tap((part("HeroDetailDialog_Star") as View<"HeroDetailDialog_Star">).ui.action);
  // The name can be there before the view is built, so the test waits for its ui as well.
  await until(() => views.getCurDialogName() === "HeroesStarDialog" && !!views.getCurDialog()!.ui);
  wait(1000);
  tap((views.getCurDialog() as View<"HeroesStarDialog">).ui.outside);
  const shown = () => part("CampHeroAttrChangeDialog") as View<"CampHeroAttrChangeDialog"> | undefined;
  await until(() => !!shown());
  // One star of one teacher is worth a few hundredths of a percent, between 0.01 and 0.09.
  expect(shown()!.ui.totalUp.text).toMatch(/^\+0\.0[1-9]%$/);
  wait(1100);
  expect([shown(), errors]).toEqual([undefined, []]);
});

test("stars for many teachers at once: after them, what each school gains, and then the heroes again", async () => {
  enter(70, (call) => {
    for (const hero of [POW, JILL, TODD, PIP]) grant(call, [[tab.heroBase[hero]!.fr!, 1000]]);
    call.player.heroes.hero[PIP]!.star = 8;
  });
  save(POW, FIRST, Put);
  save(PIP, 11, Put, NEIGHBORS);
  const list = await openScreen("HeroesListLayer", {});
  // Waits for a dialog to be current and built, then gives it another second before the test taps
  // it.
  const opened = async <K extends keyof Views>(name: K) => {
    await until(() => views.getCurDialogName() === name && !!views.getCurDialog()!.ui);
    wait(1000);
    return views.getCurDialog() as unknown as View<K>;
  };
  tap(list.ui.oneUpStar);
  tap((await opened("HeroesUpSatrPreDialog")).ui.action);
  tap((await opened("HeroesOneStarUpDialog")).ui.title);
  const { ui } = await opened("HeroesCampUpDialog");
  // The labels end in a percent sign; parseFloat reads the number before it, so the values are
  // compared as numbers and not as text.
  const rose = ({ ui: row }: (typeof ui.camps.cells)[number]) =>
    Number.parseFloat(row.totalNow.text) > Number.parseFloat(row.totalWas.text);
  expect(ui.camps.cells.map(rose)).toEqual([true, true]);
  tap(ui.close);
  wait(500);
  expect([views.getCurDialogName(), list.rootNode.visible, errors]).toEqual(["", true, []]);
});

test("a desk for diamonds: too dear says so, bought it is free at once", async () => {
  const [, price] = tab.campInfo[SOLD]!.con3!;
  enter(70, (call) => grant(call, [[DIAMONDS, price - 1]]));
  const { ui } = await school();
  const cell = () => ui.desks.cells[2]!;
  // Counted from what the player really holds, so that the purse is exactly at the price and
  // paying leaves 0.
  const missing = price - held(DIAMONDS);
  tap(cell().whole);
  expect(views.getCurDialogName()).toBe("");
  game.change((call) => grant(call, [[DIAMONDS, missing]]));
  tap(cell().whole);
  await until(() => views.getCurDialogName() === "Wd1_6N");
  tap((views.getCurDialog() as unknown as { ui: { pay: never } }).ui.pay);
  wait(1000);
  expect([held(DIAMONDS), cell().add.visible, cell().cost.visible]).toEqual([0, true, false]);
  tap(cell().whole);
  await until(() => views.getCurDialogName() === "CampHeroSelectDialog");
  // A desk that is already bought cannot be bought again. The text for CAMP_16 must exist too, or
  // Lang would give back its key.
  expect([asked("Unlock", { id: OLD_HANDS, gridId: SOLD }), Lang("CAMP_16") !== "CAMP_16", errors]).toEqual([
    ...[false, true],
    [],
  ]);
});
