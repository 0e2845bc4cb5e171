/*
 * Checks what newly created agents start with: attributes, hit points, shared objects and places
 * in the battle's maps. The tests create pawns, heroes, buildings, summons and clones in a small
 * test battle and read the agents back. The last two cover how attribute skills count line-ups and
 * how a side's attributes are averaged.
 */
import { describe, expect, test } from "vitest";
import { BattleAttr, BattleMode, BattleSummonType } from "../enums";
import { addHero, addPawn, testBattle } from "../testing";

const { _atk_, _hp_, _atkSpeed_base_, _final_atk_ } = BattleAttr;

describe("a pawn", () => {
  test("grows with its level, the stage and the morale", () => {
    const logic = testBattle({}, { morale: 1.5 });
    logic.InitPatch({
      gqbd: [
        [_atk_, 3],
        [_atk_, 4],
      ],
      gwbd: [[1, _hp_, 7]],
    });
    const pawn = logic.CreatePawnAlpha(1, 5, 2.6, 15, 25);
    expect([pawn.attr[_atk_], pawn.attr[_final_atk_], pawn.hp]).toEqual([33, 33, 235]);
    // The fraction of the 2.6 passed in does not survive in the defence.
    expect(pawn.attr[BattleAttr._def_]).toBe(2);
    expect(logic.enemyTotalHp).toBe(235);
  });

  test("rolls its range by the creation draws, which combat draws do not shift", () => {
    // The range is 3 plus one to four steps of 0.5, which gives the four values expected below.
    const row = { name: "", atk: 1, hp: 1, def: 0, cza: 0, cah: 0, as: 100, sM: 100, heroA: 1, type: 1, fT: 1 };
    const ranges = (combatDraws: number) => {
      const logic = testBattle({ pawn: { 2: { ...row, aa: [3, 0.5, 4] } } });
      // Uses up combat draws before any pawn exists; if creation drew from the same sequence, the
      // ranges would change.
      for (let i = 0; i < combatDraws; i++) logic.random();
      const first = logic.CreatePawnAlpha(2, 0, 0, 15, 25);
      // Copies roll a range of their own instead of taking that of the first pawn, or the set
      // would hold a single value.
      return [first, ...Array.from({ length: 20 }, () => logic.CreatePawn(15, 25, first))].map((pawn) => pawn.atkRange);
    };
    expect(new Set(ranges(0))).toEqual(new Set([3.5, 4, 4.5, 5]));
    expect(ranges(0)).toEqual(ranges(9));
  });

  test("shares with those copied from it what buffs count, but not its attributes or immunities", () => {
    const logic = testBattle();
    const first = addPawn(logic, 15, 25);
    const copy = logic.CreatePawn(16, 26, first);
    // `toBe` asks for the same object, so a change made through one pawn shows on the other. The
    // second loop asks for separate objects, so there a change stays with its pawn.
    for (const key of ["buffTag1", "cantBeLock", "dispelBuff", "effectBuff", "skillsEx"] as const)
      expect(copy[key]).toBe(first[key]);
    for (const key of ["attr", "immuneBuff", "skills"] as const) expect(copy[key]).not.toBe(first[key]);
    // A copy takes the next id but stays in the group of the first.
    expect([copy.id, copy.groupID]).toEqual([first.id + 1, first.groupID]);
    expect(logic.logicCell[16]![26]!.get(copy.id)).toBe(copy);
  });
});

test.each([
  ["a hero of camp 1 ignores the morale", BattleMode.Mainline, 1, [100, 100, 1000]],
  ["one of camp 2 has its strength", BattleMode.Arena, 2, [200, 100, 2000]],
  ["and on expeditions also everything else", BattleMode.Rogue, 2, [200, 200, 2000]],
])("%s", (_, mode, camp, expected) => {
  const logic = testBattle({ rogueMonster: { 1: {} } }, { mode, morale: 2 });
  const { attr, hp } = logic.CreateHero(camp, 1, 0, 15, 20);
  expect([attr[_atk_], attr[_atkSpeed_base_], hp]).toEqual(expected);
});

test("a hero starts with the hit points it has left, and lands a blow at each of its frames", () => {
  const logic = testBattle({ heroArt: { 1: { art: "", df: [5, 15], aT: 2 } } });
  // The 33 is a percentage of the full 1000, so the hero starts with 330. The attack lasts 1000
  // ms, and its blows at frames 5 and 15 land at 250 and 750.
  const hero = logic.CreateHero(1, 1, 0, 15, 20, false, { id: 1, gridId: 3, level: 1, hp: 33 });
  expect([hero.hp, hero.maxhp, hero.gridId]).toEqual([330, 1000, 3]);
  expect(hero.hitDur).toEqual([250, 750]);
});

test("a building is in its cell, but in no camp's list", () => {
  const logic = testBattle();
  const building = logic.CreateBuildingAlpha(2, 0, 0, 1, 15, 25);
  expect(logic.logicCell[15]![25]!.has(building.id)).toBe(true);
  expect(logic.agentsCamp[2].size).toBe(0);
});

describe("summons and clones", () => {
  test("have a share of their summoner's strength; further units copy the first", () => {
    const logic = testBattle();
    const hero = addHero(logic, 1, 15, 20, { attr: { _crit_: 77 } });
    // The shares are percentages of the hero's values: 6 of 100 attack, 50 of 1000 hit points, and
    // all of the critical value of 77.
    const first = logic.createSummonAlpha(1, 1, { other: 100, atk: 6, hp: 50 }, 15, 22, hero, 1);
    const second = logic.createSummon(15, 22, first);
    for (const summon of [first, second]) {
      expect([summon.attr[_atk_], summon.attr[BattleAttr._crit_], summon.hp]).toEqual([6, 77, 500]);
      expect([summon.summonerId, summon.summonType]).toEqual([hero.id, BattleSummonType.Skill]);
      expect(logic.summonAgents[1].get(summon.id)).toBe(summon);
    }
    // Further units may be placed slightly aside, here by at most 0.2 cells.
    expect(Math.abs(second.x - 15)).toBeLessThanOrEqual(0.2);
    // A summon made by a summon belongs to the hero at the start of the chain, not to the unit
    // that called it.
    const ofSummon = logic.createSummonAlpha(1, 1, { other: 100 }, 15, 22, first, 1);
    expect(ofSummon.summonerId).toBe(hero.id);
  });

  test("a clone keeps its source's looks and counts, not its buffs, and may have more than full hit points", () => {
    const logic = testBattle();
    const hero = addHero(logic, 2, 15, 20, { damageCount: 5, cantMove: 1, shields: new Map([[1, 1]]), gridId: 3 });
    // 150 percent raises the current hit points to 1500 while the maximum stays at 1000.
    const clone = logic.createCloneAgent(15, 20, hero, { other: 150 });
    expect(clone).toMatchObject({
      hp: 1500,
      maxhp: 1000,
      damageCount: 5,
      cantMove: 0,
      summonType: BattleSummonType.Clone,
    });
    expect([clone.shields, clone.gridId]).toEqual([undefined, undefined]);
    expect(clone.cantBeLock).toBe(hero.cantBeLock);
  });
});

test("attribute skills count the line-ups at the start", () => {
  const hero = (id: number, lb1: number, lb2: number, qu: number) => ({ [id]: { id, lb1, lb2, qu } });
  const heroes = { ...hero(11, 5, 1, 3), ...hero(12, 5, 1, 2), ...hero(13, 4, 2, 3) };
  // Places are numbered from 1 in the order given, so camp 1 has hero 11 at 1 and 2, 12 at 3 and
  // 13 at 4.
  const seats = (...ids: number[]) => ({ hero: ids.map((id, i) => ({ id, gridId: i + 1, level: 1 })) });
  const logic = testBattle({ heroBase: heroes }, { fighters: [seats(11, 11, 12, 13), seats(13)] });
  const times = (row: object, camp = 1) =>
    logic.countSkillAttrFunc({ c: 3, ...row }, camp, heroes[11] as never, [1, 1, undefined, undefined, 11]);
  // For camp 1, three heroes have an `lb1` of 5 and one has an `lb2` of 2. Heroes 11 and 13 come
  // to three at most, short of the four asked for. Three heroes hold only one full pair, so
  // `forEveryTwo` gives 1. Camp 2 has just hero 13, whose `lb1` is 4 and `lb2` is 2, so `asEnemy`
  // and `otherSide` find nobody.
  expect({
    anyOfThese: times({ ta: [12, 99] }),
    enoughOfThese: times({ co: [1, 4, [11, 13]] }),
    ofJob: times({ co: [2, 5] }),
    ofCamp: times({ co: [3, 2] }),
    otherSide: times({ c: 2, co: [3, 1] }),
    asEnemy: times({ co: [2, 5] }, 2),
    besideIt: times({ co: [4, 2, 3] }),
    campsBesideIt: times({ co: [5, 3, 3] }),
    ofJobBesideIt: times({ co: [6, 2, 5, 2] }),
    forEveryTwo: times({ co: [7, 2, 5, 2, 9] }),
    forItself: times({ ca: [1, 2], oc: [4] }),
  }).toEqual({
    anyOfThese: 1,
    enoughOfThese: 0,
    ofJob: 3,
    ofCamp: 1,
    otherSide: 0,
    asEnemy: 0,
    besideIt: 1,
    campsBesideIt: 0,
    ofJobBesideIt: 1,
    forEveryTwo: 1,
    forItself: 0,
  });
});

test("a side's average is cut to whole numbers and never without attack and hit points", () => {
  const logic = testBattle();
  for (const crit of [101, 200]) {
    const hero = addHero(logic, 1, 15, 20, { attr: { _crit_: crit } });
    logic.heros.set(hero.id, hero);
  }
  // The mean of 101 and 200 is 150.5, cut to 150.
  expect(logic.getTotalAttr(1)[BattleAttr._crit_]).toBe(150);
  // Camp 2 has no heroes here, yet its values add up to 2, one each for attack and hit points.
  expect([...logic.getTotalAttr(2)].reduce((sum, value) => sum + value)).toBe(2);
});
