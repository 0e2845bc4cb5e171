/*
 * Checks the formation model and the team rules around it with a sample player who is entered anew
 * before each test. Changes arrive through `tell`, which sends them through the codec as a server
 * message would come, and the model's notices are collected in `said`. The later tests turn to
 * what is derived from a team: tidied skills, active bonds and camp counts.
 */
import { afterAll, beforeEach, expect, test, vi } from "vitest";
import { platform } from "#engine/platform";
import { getModel, ModelManager } from "#main/ModelManager";
import { decode, encode } from "#proto/codec";
import type { Formations, Init, Team } from "#proto/gen/messages";
import "#testing";
import { FormationRefleshType } from "#shared/FormationStore";
import { FormationType, FormationUtils } from "#shared/FormationUtils";
import { activeBonds, countCamps } from "#shared/teams";
import { enterSample } from "../sampleGame";

const { PVE, Tower, DuelAttack } = FormationType;
const forms = () => getModel("FormationModel");
const said: unknown[] = [];
/**
 * A formation told without a type is the main line's. Encoding and decoding fills in the fields
 * that a test leaves out.
 */
const tell = (...list: { type?: number; team: Init<Team>[] }[]) =>
  forms().updateData(decode("Formations", encode("Formations", { forms: list })) as Formations);
const seat = (heroId: number, more: object = {}) => ({ heroId, heroGridId: 1, heroEquipId: 1, power: 5, ...more });

beforeEach(() => {
  ModelManager.reset();
  enterSample("", platform.now);
  said.length = 0;
  // Registered last, so that the notices from entering the sample player are not counted. `said`
  // is also the key by which the listener is taken away at the end.
  ModelManager.registerListener("FormationModel", said, (tag) => said.push(tag));
});
afterAll(() => ModelManager.unregisterListener("FormationModel", said));

test("listeners hear which formation changed, and nothing about numbers alone", () => {
  const { grid, gunId } = forms().getDataByType(PVE)![0]!;
  // The same heroes on the same seats: only power and growth id differ, so no notice is due.
  tell({ team: [{ gunId, grid: { ...grid, 1: { ...grid[1]!, power: 1, heroGridId: 2 } } }] });
  expect(said).toEqual([]);
  tell({ team: [{ gunId, grid: { 1: seat(101) } }] }, { type: Tower, team: [{ grid: { 2: seat(102) } }] });
  expect(said).toEqual([FormationRefleshType.Change, FormationRefleshType.OtherFormation]);
  expect(forms().getHeroArrayByFormationType(Tower)).toEqual([102]);
  // The count stays at 2: a second team behind an unchanged first one is not announced.
  tell({ type: Tower, team: [{ grid: { 2: seat(102) } }, { grid: { 2: seat(103) } }] });
  expect(said).toHaveLength(2);
});

test("a battle without a formation of its own fights with the main line's", () => {
  const main = forms().getDataByType(PVE);
  // The main line's formation stands in only when the second argument asks for it; otherwise a
  // missing one is null.
  expect([forms().getDataByType(Tower), forms().getDataByType(Tower, true)]).toEqual([null, main]);
  expect(forms().getPowerByFormationType(Tower, 0)).toBe(forms().getPowerByFormationType(PVE, 0));
  // Asking for the edited teams gives null here even with the second argument set.
  expect(forms().getDataByType(Tower, true, 1)).toBeNull();
});

test("heroes are found in walk order, and sorted by the place of their seat", () => {
  expect(forms().getHeroArrayByFormationType()).toEqual([104, 109, 105, 101, 102, 103]);
  // The code is not the index in the walk order: 105 comes third there but has code 5, and 102
  // comes fifth with code 1. 106 is on no seat.
  expect([105, 102, 106].map((id) => forms().checInFormation(id).code)).toEqual([5, 1, undefined]);
  expect(forms().getPowerMaxHeroIdByFormationType()).toBe(105);
});

test("two teams: free heroes fill the second, and each shows what the other has on its empty places", () => {
  const teams = forms().getClientFormationData(DuelAttack, 2);
  expect(teams[0]).toEqual(forms().getDataByType(PVE)![0]);
  // The first team is the main line's, so the second can only draw on those it leaves over.
  expect(Object.values(teams[1]!.grid).map(({ heroId }) => heroId)).toEqual([107, 106]);
  teams[0] = { ...teams[0]!, grid: { 1: seat(101) } };
  forms().setSaveClientFormationData({ type: DuelAttack, team: teams });
  const shown = forms().getDataByType(DuelAttack, false, 2)!;
  // With 2 as the third argument, empty seat 2 of the first team shows 106 from the second. Power
  // 0 and `clientHeroId` tell this guest from a real member, and the next line shows that 1 leaves
  // it out.
  expect(shown[0]!.grid[2]).toMatchObject({ heroId: 106, power: 0, clientHeroId: true });
  expect(forms().getDataByType(DuelAttack, false, 1)![0]!.grid[2]).toBeUndefined();
  expect([DuelAttack, PVE].map((type) => forms().checkCanStartBattle(type))).toEqual([true, true]);
});

test("skills that nobody has any more leave their places, and the others close up", () => {
  const tidy = vi.fn();
  const skills = (ids: { [slot: number]: number }) => {
    const team = { gunId: 1000, skills: Object.fromEntries(Object.entries(ids).map(([slot, id]) => [slot, { id }])) };
    tell({ team: [team] });
    // Tower has no formation of its own, so the skills just told for the main line are the ones
    // tidied. The callback has to run at once, as its argument is read on the next line.
    FormationUtils.checkSkillFormation({ type: Tower, callback: tidy });
    return tidy.mock.lastCall![0];
  };
  // All slots are open.
  getModel("TreasureModel").updateData({ album: { info: { id: 30, exp: 0, takenId: 29 }, progress: {} } });
  // Closing up from slot 2 to slot 1 does not call for the server; only dropping a skill does, as
  // with 12 below.
  expect(skills({ 2: 4 })).toEqual({ needCallserver: false, treasureGrids: { 1: { id: 4 } } });
  expect(skills({ 1: 12, 2: 4 })).toEqual({ needCallserver: true, treasureGrids: { 1: { id: 4 } } });
  expect(skills({})).toEqual({ needCallserver: false, treasureGrids: {} });
});

test("a bond works once enough of its members stand together, whoever brings it", () => {
  // Two of them have the skill.
  const skills = (hero: number) => ({ 107: [1071, 1074], 108: [1084] })[hero] ?? [];
  const bonds = (...team: number[]) => activeBonds(team, skills).map(({ skillId, yszjbyx }) => [skillId, yszjbyx]);
  expect(bonds(107, 101)).toEqual([]);
  // Both heroes bring 1084, yet it is listed once, with its members as 107, 108 although 108
  // stands first in the team. The two skills of 107 give no bond here.
  expect(bonds(101, 108, 107)).toEqual([[1084, [107, 108]]]);
});

test("heroes of a super camp count twice for the camp below it", () => {
  const camps = countCamps([101, 103, 105, 109]);
  // Three heroes make 4 in the second camp, because one of them counts twice; the list of ids
  // still names each once.
  expect(Object.values(camps).map(({ campNum }) => campNum)).toEqual([1, 4, 0, 0]);
  expect(camps[2]!.heroIdArr).toEqual([103, 105, 109]);
});
