/*
 * Plays small battles in which skill 1 brings summons or clones, and checks where they stand, what
 * they inherit, how many may live and whom their arrival sets off. The helper casts through
 * trigger 9, runs time on after each cast and takes as newcomers the agents that were not there
 * before. The expected places follow from a hero at 19, 20.
 */
import { expect, test } from "vitest";
import { BattleSummonType } from "../../enums";
import type { BattleAgent } from "../../types";
import { TestBattle, type TestRows } from "../testBattle";

type Row = NonNullable<TestRows["skills"]>[number];

/** A hero or a pawn casts skill 1 so often; answers who came. */
function summon(row: Row, { casts = 1, pawn = false, skills = {} as TestRows["skills"] } = {}) {
  // The spread row comes after the defaults, so a test may replace the condition, the targets or
  // the cooldown.
  const battle = new TestBattle({ skills: { 1: { cond: [9], pk: [1], cdL: [0, 0], ...row }, ...skills } });
  const caster = pawn ? battle.pawn(19, 30, [1]) : battle.hero(1, 19, 20, [1]);
  const before = new Set(battle.agents.values());
  for (let i = 0; i < casts; i++) {
    battle.invokeSkill(9, caster);
    // The cast takes effect only as time runs, so the newcomers exist after this step.
    battle.runTo(battle.tick + 34);
  }
  const came = [...battle.agents.values()].filter((agent) => !before.has(agent));
  return { battle, caster, came };
}

const places = (agents: BattleAgent[]) => agents.map(({ x, y }) => [Math.round(x), Math.round(y)]);
const units: Row = {
  dk1: 3,
  p1: [152, 2],
  pa1: [50, 0, 20, 0],
  pp1: [
    5,
    [
      [1, 0],
      [0, 2],
    ],
  ],
};

test("units have a part of their summoner's attributes, take turns around the point and end with their time", () => {
  const { battle, caster, came } = summon({ ...units, life1: 1000 });
  expect(places(came)).toEqual([
    [20, 20],
    [19, 22],
  ]);
  // `pa1` gives 20 percent for the attack and 50 for the rest: 20 of 100 attack and 500 of 1000
  // hit points.
  expect(came.map(({ maxhp, attr, summonerId }) => [maxhp, attr[1], summonerId])).toEqual([
    [500, 20, caster.id],
    [500, 20, caster.id],
  ]);
  // The life of 1000 counts from tick 34, when they appear, not from the invocation at 0. The
  // three heroes are the caster and both units.
  expect([came[0]!.summonLife, battle.heros.size, battle.summonAgents[1].size]).toEqual([1034, 3, 2]);
});

test("the first of them stands on a whole cell", () => {
  const battle = new TestBattle({ skills: { 1: { cond: [9], pk: [1], cdL: [0, 0], ...units } } });
  const caster = battle.hero(1, 19.8, 20.6, [1]);
  battle.invokeSkill(9, caster);
  battle.runTo(34);
  const [first] = battle.summonAgents[1].values();
  expect([first!.x, first!.y]).toEqual([20, 20]);
});

test("no more come while enough of them live", () => {
  expect(summon({ ...units, um: 2 }, { casts: 3 }).came).toHaveLength(2);
  // The limit is asked once per cast, not per unit. Two live at the second cast, which is below 3,
  // so both of its units come and make 4; the third cast brings none.
  expect(summon({ ...units, um: 3 }, { casts: 3 }).came).toHaveLength(4);
});

test.each<[string, Row["pp1"], places: number[][]]>([
  [
    "in columns by turns",
    [1],
    [
      [8, 20],
      [10, 20],
    ],
  ],
  [
    "at the targets",
    [2],
    [
      [19, 20],
      [19, 20],
    ],
  ],
  [
    "around the caster, for want of a gun",
    [3],
    [
      [19, 20],
      [19, 20],
    ],
  ],
  [
    "at the point",
    [4],
    [
      [19, 20],
      [19, 20],
    ],
  ],
])("they come %s", (_, pp1, expected) => {
  expect(places(summon({ ...units, pp1 }).came)).toEqual(expected);
});

test("pawns summon pawns; hidden ones cannot be chosen; some stand beside the field", () => {
  const pawns = summon({ ...units, p1: [201, 1, 1] }, { pawn: true });
  // The pawn that casts is counted too, and place 0 of the lock counters stays untouched.
  expect([pawns.battle.pawns.size, [...pawns.came[0]!.cantBeLock], pawns.came[0]!.ignoreCount]).toEqual([
    2,
    [0, 1, 1, 1, 1, 1, 1, 1],
    true,
  ]);
  const beside = summon({ ...units, p1: [152, 1, 0, 1] });
  expect([beside.battle.otherRoles.size, beside.came[0]!.summonType]).toEqual([1, BattleSummonType.OffGrid]);
});

test("clones have a part of the caster's attributes and all but the named skills", () => {
  // The second cast finds two clones alive against a limit of 1 and adds nothing. Skill 1 is the
  // caster's only one and is left out, so the copies have none.
  const { came, caster } = summon({ dk1: 8, dkEx1: [1, 500, 50, 2, [1]] }, { casts: 2 });
  expect(came.map(({ hp, summonType, summonerId, skills }) => [hp, summonType, summonerId, skills.size])).toEqual(
    Array(2).fill([500, BattleSummonType.Clone, caster.id, 0]),
  );
});

test("newcomers set off those who wait for them", () => {
  const { battle, came } = summon({ ...units }, { skills: { 2: { cond: [22, 2, 1, 1], pk: [1] } } });
  const watcher = battle.hero(1, 15, 20, [2]);
  battle.invokeSkill(9, came[0]!);
  // Read after the newcomer's own invocation, so that only the watcher's cast can raise it.
  const casts = battle.castSkillID;
  battle.invokeSkill(22, undefined, came[0]!, 1);
  expect(battle.castSkillID).toBe(casts + 1);
  expect(watcher.skills.size).toBe(1);
});
