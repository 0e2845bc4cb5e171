/*
 * Plays stops of the adventure against the fake server and checks what the player's record says
 * afterwards. Before each test a new game is entered and prepared, with 30 coins, one hero at 40
 * and one out, a coffee machine as stage 1 and a fight as stage 2. `drink` puts a chosen script
 * into stage 1 and takes it; the tests then look at the record, send further requests, or go
 * through the real dialog.
 */
import { beforeEach, expect, test } from "vitest";
import { NIGHT_COINS } from "#content/items";
import { tab } from "#content/tab";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { openScreen, tap, until } from "#testing";
import type { Keeps } from "../../server/Feature";
import { deal } from "../../server/features/rogue/stages";
import { type Play, play } from "../../server/testing/play";
import { samplePlayer } from "../samplePlayer";
import { RogueStageTypeS } from "./runRules";

/**
 * Names and requests are loosely typed here, so that tests can call services by plain strings and
 * read any field of the reply.
 */
const ask = (service: string, method: string, request: object = {}): any =>
  net.answer(service as never, method as never, request as never);
const run = (method: string, request: object = {}) => ask("RogueServer", method, request);
const [COURIER, COOK] = [101, 102];
const { Bonfire, NormalBattle } = RogueStageTypeS;

let game: Play;
/**
 * Reads the record anew at each call, so an expectation sees the state after the latest request.
 */
const record = () => game.game.read(game.id).data.rogue as Keeps<"rogue">["rogue"];
/**
 * An item missing from the bag counts as 0, so having spent everything and never having had any
 * look the same.
 */
const coins = () => game.game.read(game.id).data.bag!.items!.find((item) => item!.id === NIGHT_COINS)?.count ?? 0;
beforeEach(() => {
  ViewManager.Instance().returnLogin();
  game = play((call) => {
    samplePlayer(call);
    call.player.bag.items.push({ id: NIGHT_COINS, count: 30 });
  });
  // Entering and preparing come before the change below, which then puts its own heroes and cards
  // in place of whatever these requests have set up.
  run("Enter");
  run("SavePrepare", { monsterAttr: 1 });
  game.change((call) => {
    const { forms } = call.player.forms;
    forms.push({ type: FormationType.Rogue, team: structuredClone(forms[0]!.team) });
    call.player.rogue.battleInfo.heroes = { [COURIER]: 40, [COOK]: 0 };
    deal(call, [Bonfire, NormalBattle]);
  });
});
/** The coffee machine has just this. */
function drink(scriptId: number): void {
  // The machine offers this one script, so the choice below is certain to be on the menu. `void`
  // keeps the assignment's value from being returned.
  game.change(({ player }) => void (player.rogue.stages[1]!.ext.ids = [scriptId]));
  const stageId = record().stages[1]!.id;
  run("EnterStage", { id: stageId });
  // Checks the reply here already, so a refused cup fails at once and not later as a puzzling
  // state.
  expect(run("SelectBonFire", { stageId, scriptId })).toMatchObject({ id: scriptId, result: { code: RET.Success } });
}
/**
 * The quality of each blessing owned, which can be compared although the blessings themselves are
 * drawn.
 */
const blessed = () => Object.keys(record().ownEntries).map((id) => tab.rogueBless[id]!.quality);

// `now` is a function because this table is built before any game exists; it has to be called
// after the drink. The numbers follow from the setup: 802 lifts 40 to 90 and leaves 0 at 0, 1601
// turns 30 coins into 90, and 1701 ends at 0.
test.each<[script: number, what: string, now: () => unknown, wanted: unknown]>([
  [
    102,
    "two blessings to choose",
    () => [record().blessEntryInfo.randEntries.length, record().blessEntryInfo.ownSelectTimes],
    [3, 2],
  ],
  [201, "a treasure to choose", () => record().treasureInfo.randTreasures.length, 3],
  [301, "while no menu is begun, any blessing", () => record().blessEntryInfo.randEntries.length, 3],
  [501, "one of the best", blessed, [5]],
  [502, "two simple ones", blessed, [3, 3]],
  [802, "healing, but not for those who are out", () => record().battleInfo.heroes, { [COURIER]: 90, [COOK]: 0 }],
  [1001, "a treasure", () => Object.keys(record().ownTreasures).length, 1],
  [1401, "lower prices", () => record().event.TradeDiscount, 800],
  [1601, "coins", coins, 90],
  [1701, "fewer coins, but never less than none", coins, 0],
])("script %i brings %s", (script, _, now, wanted) => {
  drink(script);
  // Progress 1 in each row says that the stop is over, even where a choice is still waiting.
  expect([now(), record().progress]).toEqual([wanted, 1]);
});

test("one choice more and one card less wait for the next victory", async () => {
  // Both adjustments are set at once: the choice after the victory then has 2 cards and 2 picks.
  game.change(({ own }) => Object.assign(own.way, { more: 1, fewer: 1 }));
  const { fought } = await import("../../server/features/battles/fight");
  const { info } = run("BeginBattle", { id: record().stages[2]!.id });
  // The fight is worked out from the very info the server handed out, and its result is sent back
  // as the client would.
  run("EndBattle", { result: fought(info)!, frames: {} });
  const { randEntries, ownSelectTimes } = record().blessEntryInfo;
  expect([randEntries.length, ownSelectTimes]).toEqual([2, 2]);
});

test("whoever is out is woken up, and only then the stop is over", async () => {
  drink(1501);
  // This script leaves the stop open until somebody has been woken.
  expect(record().progress).toBe(0);
  // The courier still has 40, so the request is refused; the dialog below can still wake the cook,
  // so the refusal has used nothing up.
  expect(run("ReviveHero", { id: 1501, heroes: [COURIER] }).result.code).toBe(RET.RogueNoDiedHero);
  const { ui } = await openScreen("ExplorationFuhuoDialog", { roguescriptId: 1501 });
  tap(ui.heroes.cells[0]!.face);
  tap(ui.okBtn);
  // The tap sends a request whose effect comes later, so the test waits for the progress instead
  // of reading it at once.
  await until(() => record().progress === 1);
  expect(record().battleInfo.heroes[COOK]).toBe(50);
});

// 1501 leaves the stage open, so 802 can be taken at the same stage and ends it. The late request
// to wake the cook must then fail and leave him at 0.
test("a stop that something else has ended wakes nobody", () => {
  // Kept from before the drinks, because another stage, or none, holds this place afterwards.
  const { id } = record().stages[1]!;
  drink(1501);
  drink(802);
  expect(run("ReviveHero", { id: 1501, heroes: [COOK] }).result.code).toBe(RET.RogueStageNotExist);
  expect([record().progress, record().battleInfo.heroes[COOK], record().stages[1]?.id === id]).toEqual([1, 0, false]);
});

test("a lent treasure fights in place of a skill, and nobody uses one that was not lent", () => {
  game.change(({ player }) => void (player.rogue.ownTreasures = { 1: { id: 1 } }));
  // Row 1 of the adventure's treasures points to the real treasure by treid; the formation is
  // saved with that id, not with the row's.
  const { treid, star } = tab.rogueTreasure[1]!;
  const save = (treasureId: number) =>
    ask("FormationServer", "SaveTreasureGrid", { fType: 7, treasureGrids: { 1: { treasureId, temp: true } } }).result
      .code;
  // The refused treasure is tried first, so the accepted one is what the fight below finds.
  expect([save(108005), save(treid)]).toEqual([RET.RogueNoTreasure, RET.Success]);
  const { info } = run("BeginBattle", { id: record().stages[2]!.id });
  // Stars count from 1 and the skill list from 0: a treasure of star 1 uses skill[0], at level 1.
  expect(info.fighters[0].skill[0]).toMatchObject({ id: tab.treasure[treid]!.skill![star - 1], level: star });
});
