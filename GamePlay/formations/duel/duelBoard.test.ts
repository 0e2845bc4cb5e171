/*
 * Plays the two-team board through its screens: a test starts a fresh game with the sample player,
 * opens a board and taps or picks. Results are read from the formation model in two forms, the
 * saved teams and those being edited, and much of what is checked is which of the two has changed.
 * A question often stands between a choice and its result, so a test waits for it with `opened`
 * and answers before it looks at the teams. `twoTeams` has to be applied before the board opens,
 * as the sample player has no duel formation otherwise.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { openScreen, tap, wait } from "#testing";
import { type Play, play } from "../../../server/testing/play";
import { ALL } from "../../heroes/campTabs";
import { samplePlayer } from "../../samplePlayer";
import type { BoardData } from "../board/FormationView";

const { DuelAttack, DuelDefense, WarRoll } = FormationType;
const views = () => ViewManager.Instance();
const tips = vi.spyOn(views(), "ShowTips");
/**
 * Null as long as no formation of that type has been saved.
 */
const saved = (type = DuelAttack) => getModel("FormationModel").getDataByType(type);
/**
 * With 1 as the third argument the teams being edited come back, without the other team's heroes
 * that 2 puts on empty places.
 */
const edited = (type = DuelAttack) => getModel("FormationModel").getDataByType(type, false, 1)!;
/**
 * A team that does not exist gives undefined just like an empty seat, so a wrong team number looks
 * like a free place.
 */
const heroAt = (team: number, seat: number, type = DuelAttack) => edited(type)[team]?.grid[seat]?.heroId;
/** On seats 1 and 2 of the second team, and free. */
const [BOXER, COURIER, BALLOONS] = [105, 101, 107];
let game: Play;

/** Two of the main line's heroes are a second team without a gun; two more are free. */
const twoTeams = ({ player }: Parameters<Parameters<Play["change"]>[0]>[0]) => {
  const [first] = player.forms.forms[0]!.team;
  // Both seats leave the first grid, so nobody sits in two teams; the clone keeps the main line's
  // places from being shared with the duel's.
  const { 1: one, 2: two, ...grid } = structuredClone(first!.grid);
  player.forms.forms.push({
    type: DuelAttack,
    team: [
      { ...first!, grid },
      { grid: { 1: one!, 2: two! }, gunId: 0, skills: {} },
    ],
  });
};
beforeEach(() => {
  views().returnLogin();
  game = play(samplePlayer);
  // One spy serves all tests here; uncleared, `lastCall` could still be a tip from an earlier one.
  tips.mockClear();
});

const door = () => ({ callback: vi.fn(), okCallback: vi.fn() });
/**
 * `data` is spread last, so a test can bring its own doors and count the calls on them.
 */
const openBoard = (data: Partial<BoardData> = {}) =>
  openScreen("Formation_RoleArena", { fmType: DuelAttack, ...door(), ...data });
type Board = View<"Formation_RoleArena">;
const pick = (from: Pick<Board["ui"], "heroes">, hero: number) => from.heroes.picked!(hero);
/** The one on top, as soon as it stands. */
async function opened<K extends "Wd1_1" | "FormationCommonDialog" | "FormationListDialog">(name: K): Promise<View<K>> {
  // The name alone is not enough: the view must also have its node before its parts can be tapped.
  await vi.waitFor(() => {
    wait(100);
    expect([views().top?.className, !!views().top?.node]).toEqual([name, true]);
  });
  wait(400);
  return views().top as unknown as View<K>;
}

test("a hero of the other team comes over when the player agrees, and leaves the seat there", async () => {
  game.change(twoTeams);
  const { ui } = await openBoard();
  // The first team has nobody on seat 1, so the seat shows the second team's hero from there, grey
  // and marked with that team.
  expect([ui.stage.ui.seat1.ui.markText.text, ui.stage.ui.seat1.ui.figure.grey]).toEqual(["队伍2", true]);
  pick(ui, COURIER);
  const question = await opened("Wd1_1");
  tap(question.ui.cancel);
  expect(heroAt(1, 2)).toBe(COURIER);
  pick(ui, COURIER);
  tap((await opened("Wd1_1")).ui.ok);
  // 101 now sits on a seat that `twoTeams` had emptied, and only 105 remains in the second team.
  expect([heroAt(0, 1), heroAt(1, 2)]).toEqual([COURIER, undefined]);
  // Nobody is left but the last one, and there is no gun.
  pick(ui, BOXER);
  tap((await opened("Wd1_1")).ui.ok);
  expect([tips.mock.lastCall?.[0], heroAt(1, 1)]).toEqual(["这队总得留一个人", BOXER]);
  // All of this happened in the edited copy; the saved first team still has nobody on seat 1.
  expect(saved()![0]!.grid[1]).toBeUndefined();
});

test("whoever sits in either team can be left out of the list", async () => {
  game.change(twoTeams);
  const { ui } = await openBoard();
  tap(ui.seated);
  const listed = ui.heroes.of(ALL);
  // 107 is on the bench and stays listed; 101 sits in the second team and the hero of seat 3 in
  // the first, so both drop out.
  expect([listed.includes(BALLOONS), listed.includes(COURIER), listed.includes(heroAt(0, 3)!)]).toEqual([
    true,
    false,
    false,
  ]);
});

test("a grey seat is free: whoever is chosen for it takes it", async () => {
  game.change(twoTeams);
  const { ui } = await openBoard();
  tap(ui.stage.ui.seat2);
  pick((await opened("FormationListDialog")).ui, BALLOONS);
  // Grey only showed where 101 really sits. Filling the seat with 107 from the bench takes nothing
  // from the second team, so no question comes up either.
  expect([heroAt(0, 2), heroAt(1, 2)]).toEqual([BALLOONS, COURIER]);
  expect(ui.stage.ui.seat2.ui.figure.grey).toBe(false);
});

test("heroes of both teams change places, and growth stays on the seats", async () => {
  game.change(twoTeams);
  const { ui } = await openBoard();
  // Read before the change, as both values are compared with what the seats hold afterwards.
  const [out, growth] = [heroAt(0, 3)!, edited()[0]!.grid[3]!.heroGridId];
  tap(ui.stage.ui.seat3);
  tap((await opened("FormationCommonDialog")).ui.right);
  wait(50);
  pick((await opened("FormationListDialog")).ui, BOXER);
  tap((await opened("Wd1_1")).ui.ok);
  // Seat 3 keeps its growth id under the new hero, and whoever sat there is now on seat 1 of the
  // second team.
  expect([edited()[0]!.grid[3], heroAt(1, 1)]).toMatchObject([{ heroId: BOXER, heroGridId: growth }, out]);
});

test("both teams are saved on the way to the other kind, which begins as their copy", async () => {
  game.change(twoTeams);
  const { ui } = await openBoard();
  pick(ui, BALLOONS);
  const [attack, defense] = ui.kinds["tabs" as never] as { tile: Parameters<typeof tap>[0] }[];
  // Refuses a single request: the wrapper puts the real answer back before it replies, so the
  // second tap on the same tab goes through.
  net.answer = (
    (real) =>
    (..._request) => {
      net.answer = real;
      return { result: { code: RET.Refused } };
    }
  )(net.answer);
  tap(defense!.tile);
  // After the refusal the first tab stays chosen and 107 is still missing from the saved team.
  // Changing tabs before the answer would fail here.
  expect([ui.kinds.chosen, saved()![0]!.grid[1]]).toEqual([0, undefined]);
  tap(defense!.tile);
  expect([ui.kinds.chosen, saved()![0]!.grid[1]?.heroId]).toEqual([1, BALLOONS]);
  expect(edited(DuelDefense)).toEqual(saved());
  tap(attack!.tile);
  // Going back saves the defense as well, though nothing was changed in it.
  expect(saved(DuelDefense)).toMatchObject(saved()!);
});

test("the way to the first duel leads through both teams; nothing is saved before", async () => {
  const doors = door();
  const { ui } = await openBoard({ ...doors, extendParam: { isCheckFmData: true } });
  tap(ui.next);
  tap(ui.back);
  // From the second team, `back` leads to the first and does not leave the board, hence no call of
  // `callback`.
  expect([ui.teams.chosen, saved(), doors.callback.mock.calls.length]).toEqual([0, null, 0]);
  tap(ui.next);
  tap(ui.battle);
  const question = await opened("Wd1_1");
  tap(question.ui.ok);
  // Agreeing saves both teams, though only the main line's formation existed before, and then lets
  // the battle begin through `okCallback`.
  expect([saved()?.length, doors.okCallback.mock.calls.length]).toEqual([2, 1]);
});

test("the championship begins with the teams of the duels, and leaving saves", async () => {
  game.change(twoTeams);
  const doors = door();
  const { ui } = await openScreen("Formation_RoleArenaWar", { fmType: WarRoll, ...doors });
  // Nothing is saved for this type yet, so the edited teams are taken from the saved duel.
  expect([edited(WarRoll), saved(WarRoll)]).toEqual([saved(), null]);
  tap(ui.back);
  expect([saved(WarRoll), doors.callback.mock.calls.length]).toMatchObject([saved()!, 1]);
});
