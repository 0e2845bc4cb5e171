/*
 * Plays the item's life against the fake server: its states, waking and raising it through the
 * view, what the server refuses, and how its stats are written. Each test starts from a fresh
 * sample player, and own() sets up the hero's record and items. Prices, stars and skills are
 * mostly read from the tables, so the tests follow them when they change.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { openScreen, tap, wait } from "#testing";
import { grant } from "../../../server/features/items";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import { nextBattle } from "../../testing/nextBattle";
import { ExclusiveState } from "./ExclusiveModel";
import { ownItemStats } from "./ownItem";

const { NotOpen, None, Lock, CanActive, noActive, CanUp, NoUp, Max } = ExclusiveState;
/**
 * BOXER has an item of its own; OTHER is a hero without one.
 */
const [BOXER, OTHER] = [105, 110];
const { cost, debris, begin, ns, skill } = tab.heroExclusive[BOXER]!;
const [SLIP, PRICE] = cost;
/**
 * The number of scraps that are put together into one slip.
 */
const SCRAPS = tab.compose[debris]!.num;
const views = () => ViewManager.Instance();
let game: Play;

// Going back to the login and emptying net.sent keep dialogs and requests of one test out of the
// next, where requests are counted.
beforeEach(() => {
  views().returnLogin();
  game = play(samplePlayer);
  net.sent.length = 0;
});

const state = (hero = BOXER) => getModel("ExclusiveModel").getExclusiveStateByHeroId(hero);
const awake = (level: number) => ({ isActiveExclusiveWeapon: true, exclusiveWeaponLevel: level });
/**
 * Overwrites just the named fields of the hero's record, while the items add up over several calls
 * in a test. The counts are exact because the sample player starts without slips or scraps.
 */
const own = (change: object, slips = 0, scraps = 0) =>
  game.change((call) => {
    Object.assign(call.player.heroes.hero[BOXER]!, change);
    grant(call, [
      [SLIP, slips],
      [debris, scraps],
    ]);
  });
/**
 * Goes past the view straight to the server, so its own checks are tested and not those of the
 * button.
 */
const asked = () =>
  new Promise<number>((done) => send("HeroesServer", "HeroExclusive", { id: BOXER }, ({ code }) => done(code)));

// Expected are the state, the level and, where scraps make up for the lack, true. Too few stars
// give level 0 although the record says 3. At level 2 four slips are enough; with two, the other
// two would take 2 * SCRAPS scraps, and one is missing.
test.each<[string, object, slips: number, scraps: number, expected: unknown[]]>([
  ["lacks stars", { star: ns - 1, ...awake(3) }, 99, 0, [Lock, 0]],
  ["sleeps, and the price is there", {}, PRICE, 0, [CanActive, 0]],
  ["sleeps, and scraps make up for one", {}, PRICE - 1, SCRAPS, [CanActive, 0, true]],
  ["sleeps, and a scrap is missing", {}, PRICE - 1, SCRAPS - 1, [noActive, 0]],
  ["is awake and can rise", awake(2), 4, 0, [CanUp, 2]],
  ["is awake and lacks two", awake(2), 2, 2 * SCRAPS - 1, [NoUp, 2]],
  ["can rise no further", awake(10), 99, 0, [Max, 10]],
])("an item %s", (_, change, slips, scraps, expected) => {
  own(change, slips, scraps);
  expect(state()).toEqual(expected);
});

test("before its stage nobody has one; some heroes never do; another player's counts by its own record", () => {
  expect(state(OTHER)).toEqual([None, 0]);
  const theirs = { star: 9, ...awake(10) };
  // A record passed as the second argument is used in place of the player's own, which is how
  // other players' heroes are judged.
  expect(getModel("ExclusiveModel").getExclusiveStateByHeroId(BOXER, theirs)).toEqual([Max, 10]);
  // The stage is set back last, so that the checks above still run with the system open.
  game.change(({ player }) => void (player.battle.stageId = 70110));
  expect(state()).toEqual([NotOpen, 0]);
});

/** The skills with which the hero begins the next battle. */
const battleSkills = () =>
  nextBattle(game)
    .hero!.find(({ id }) => id === BOXER)!
    .addSkill!.flat()
    .map(([id]) => id);
const dialog = () =>
  vi.waitFor(() => {
    // The dialog doesn't open at once, so each try lets some time pass before looking for its
    // node.
    wait(50);
    expect(views().getCurDialog()?.node).toBeDefined();
    return views().getCurDialogName();
  });

test("whoever wakes it up takes its skill into the next battle", async () => {
  // Battles name a skill by the second number of this pair and not by the item's skill id.
  const [[, act]] = tab.skillBase[skill]!.skill as [[number, number]];
  const power = () => getModel("HeroesModel").getHeroPowerById(BOXER);
  expect(battleSkills()).not.toContain(act);
  // Exactly enough for waking and for the first level, so that the third tap finds nothing left.
  own({}, PRICE + tab.heroExclusiveUp[begin]!.cost![1]);
  const view = await openScreen("ExclusiveUpView", { selectHeroId: BOXER });
  const before = power();
  tap(view.ui.action);
  expect([net.sent.at(-1), state()]).toEqual([
    ["HeroesServer", "HeroExclusive", { id: BOXER }],
    [CanUp, 0],
  ]);
  expect(await dialog()).toBe("ExclusiveShowDialog");
  expect([battleSkills().includes(act), power() > before]).toEqual([true, true]);
  views().getCurDialog()!.close();
  wait(100);
  // A level without a skill is no reason to stop.
  tap(view.ui.action);
  wait(100);
  expect([state(), views().getCurDialogName()]).not.toContain("ExclusiveShowDialog");
  // Now there is nothing left to pay with.
  tap(view.ui.action);
  // Two requests in all, for waking and for level 1: the third tap sent none.
  expect([state(), net.sent.length]).toEqual([[NoUp, 1], 2]);
});

test("scraps are put together first, and the server takes only what is due", async () => {
  own({}, PRICE - 1, SCRAPS);
  const view = await openScreen("ExclusiveUpView", { selectHeroId: BOXER });
  tap(view.ui.action);
  // The tap opens the composing dialog, and nothing has been sent yet.
  expect([await dialog(), net.sent]).toEqual(["Wd2_5", []]);
  expect(await asked()).not.toBe(RET.Success);
  // This slip completes the price, so the missing star is the one reason left to refuse.
  own({ star: ns - 1 }, 1);
  expect(await asked()).not.toBe(RET.Success);
  // The stars are enough again, but level 10 is the last.
  own({ star: ns, ...awake(10) });
  expect(await asked()).not.toBe(RET.Success);
  // At level 0 the slips still unspent pay for the rise to 1, which shows that the refusals above
  // took nothing needed for it.
  own(awake(0));
  expect([await asked(), state()[1]]).toEqual([RET.Success, 1]);
});

test("whoever is on the team also sees the whole values", () => {
  own(awake(4));
  const values = () => ownItemStats(BOXER, false).map(({ value }) => value);
  expect(values()[0]).toMatch(/^\+[\d.]+% \(.+\)$/);
  game.change(({ player }) => {
    const { grid } = player.forms.forms[0]!.team[0]!;
    // Object.entries makes its own list, so deleting seats doesn't disturb the loop. Off the team,
    // the hero loses the bracketed whole value.
    for (const [seat, { heroId }] of Object.entries(grid)) if (heroId === BOXER) delete grid[Number(seat)];
  });
  expect(values()[0]).toMatch(/^\+[\d.]+%$/);
});
