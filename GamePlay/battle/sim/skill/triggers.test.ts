/*
 * Fires triggers at a hero with one skill and checks whether it casts, and what a refused attempt
 * costs in uses and cooldown. caster builds the battle from one skill row; most tests then call
 * invokeSkill themselves and read its result, the skill's fields or the cast count. Until a test
 * sets the tick or updates the battle, the tick is 0, so castT equals the cooldown just spent.
 */
import { expect, test } from "vitest";
import { BattleAttr, BattleMotion } from "../enums";
import type { BattleAgent } from "../types";
import { TestBattle, type TestRows } from "./testBattle";
import type { BattleSkill } from "./types";

const only = (agent: BattleAgent): BattleSkill => [...agent.skills.values()][0]!;

/** Counts the casts of a hero's skill 1; casting needs a point, which the hero itself is. */
function caster(skill: NonNullable<TestRows["skills"]>[number], more: TestRows = {}) {
  // The row is spread last, so a test can replace the default points and the cooldown of 0.
  const battle = new TestBattle({ ...more, skills: { 1: { pk: [1], cdL: [0, 0], ...skill } } });
  const hero = battle.hero(1, 19, 20, [1]);
  return { battle, hero, skill: only(hero), casts: () => battle.castSkillID };
}

test("skills of every second are tried at once and then every 1020 ms", () => {
  const { battle, casts } = caster({ cond: [1] });
  const at: number[] = [];
  // before is renewed after each round, so a tick is noted only when that very update cast
  // something.
  for (let before = 0; battle.tick < 4000; before = casts()) {
    battle.Update(battle.tick + 34);
    if (casts() > before) at.push(battle.tick);
  }
  expect(at).toEqual([34, 1054, 2074, 3094]);
});

test("the roll comes before the condition, and only a failed roll of every second's trigger costs the cooldown", () => {
  for (const [code, cost] of [
    [1, 500],
    [9, 0],
  ] as const) {
    // A chance of 0 fails the roll. Code 1 then sets castT to 0 + 500; code 9 leaves it at 0 and
    // may try again at once.
    const { battle, hero, skill } = caster({ cond: [code], poss: [0, 0], cdL: [500, 0] });
    battle.invokeSkill(code, hero);
    expect(skill.castT).toBe(cost);
  }
  const { battle, hero } = caster({ cond: [8, 1], poss: [100, 0] });
  battle.battleRandom.SetSeed(7);
  expect(battle.invokeSkill(8, hero, undefined, 2)).toBe(false);
  // The condition wants 1 and gets 2, so it fails after the roll. The next number must be the
  // second of seed 7, which shows that the attempt took exactly one draw.
  const next = battle.random();
  battle.battleRandom.SetSeed(7);
  battle.random();
  expect(next).toBe(battle.random());
});

test.each<
  [string, Partial<NonNullable<TestRows["skills"]>[number]>, (hero: BattleAgent, skill: BattleSkill) => void, boolean]
>([
  ["nothing in the way", {}, () => {}, true],
  ["silence", {}, (hero) => hero.cantSkill++, false],
  ["silence of a skill that cannot be silenced", { type: 3 }, (hero) => hero.cantSkill++, true],
  ["before its first time", { cdPre: [100, 0] }, () => {}, false],
  ["a cooldown", {}, (_, skill) => (skill.castT = 1), false],
  ["no uses left", { nL: 1 }, (_, skill) => (skill.count = 0), false],
  [
    "no uses left but one granted",
    { nL: 1 },
    (hero, skill) => {
      // The count of 0 plus the granted 1 is still above 0, so the gate opens.
      skill.count = 0;
      hero.skillsEx!.setById(1, 1, "nL", 1);
    },
    true,
  ],
  ["a time that has passed", {}, (_, skill) => (skill.endTime = -1), false],
  ["a dead owner", {}, (hero) => (hero.motion = BattleMotion.Die), true],
  ["no points", { pk: [2] }, () => {}, false],
  ["no buff that it asks for", { li: [1, 2, [5]] }, () => {}, false],
])("gates: %s", (_, row, set, passes) => {
  const { battle, hero, skill, casts } = caster({ cond: [9], ...row });
  set(hero, skill);
  expect(battle.invokeSkill(9, hero)).toBe(passes);
  // A dead owner is skipped and not counted as a failure, so the result is true although nothing
  // is cast.
  expect(casts()).toBe(passes && hero.motion !== BattleMotion.Die ? 1 : 0);
});

test("a use and the cooldown are spent when no point is found, only the cooldown when its extra condition fails", () => {
  const noPoint = caster({ cond: [9], nL: 2, pk: [2], cdL: [700, 0] });
  noPoint.battle.invokeSkill(9, noPoint.hero);
  // Points are looked for after the cooldown is set, and the use is taken whether or not there are
  // any; a failed li returns before the use is taken.
  expect(noPoint.skill).toMatchObject({ count: 1, castT: 700 });
  const noBuff = caster({ cond: [9], nL: 2, li: [1, 1, [1]], cdL: [700, 0] });
  noBuff.battle.invokeSkill(9, noBuff.hero);
  expect(noBuff.skill).toMatchObject({ count: 2, castT: 700 });
});

test("a skill granted for a time leaves both tables", () => {
  const { battle, hero, skill } = caster({ cond: [9] });
  // An endTime of 0 means never, so -1 serves as a time already past at tick 0.
  skill.endTime = -1;
  battle.invokeSkill(9, hero);
  expect([hero.skills.size, hero.skillTab[9], battle.skillTab[9], battle.skills.size]).toEqual([
    0,
    undefined,
    undefined,
    0,
  ]);
});

test.each<
  [cond: number[], param: unknown, param2: number | undefined, of: "own" | "ally" | "enemy", expected: boolean]
>([
  [[8, 1], 1, undefined, "enemy", true],
  [[8, 1], 2, undefined, "enemy", false],
  [[8, 3], 2, undefined, "enemy", true],
  [[11], { cond: [11] }, undefined, "enemy", false],
  [[11], { cond: [6] }, undefined, "enemy", true],
  [[11], undefined, undefined, "enemy", true],
  [[15, 1], undefined, undefined, "ally", true],
  [[15, 2], undefined, undefined, "ally", false],
  [[22, 2, 1, 2], -1, undefined, "ally", true],
  [[22, 2, 2, 2], -1, undefined, "ally", false],
  [[22, 2, 1, 1], -1, undefined, "ally", false],
  [[22, 1, 1, 1], 1, undefined, "enemy", true],
  [[26, 2, 2, 1], -1, undefined, "ally", true],
  [[26, 2, 1, 2], 1, undefined, "ally", false],
  [[26, 1, 1, 1], 1, undefined, "enemy", false],
  [[27, 1], 3, undefined, "enemy", true],
  [[27, 2], 3, undefined, "enemy", false],
  [[28, 3, 1, 0], 1, 0, "own", true],
  [[28, 3, 1, 0], 1, 0, "ally", false],
  [[28, 2, 1, 2], 1, 2, "enemy", true],
  [[28, 2, 1, 2], 1, 1, "enemy", false],
  [[30, 3000, 1], undefined, undefined, "enemy", true],
  [[30, 3000, 2], undefined, undefined, "enemy", false],
  [[35], { cond: [35] }, undefined, "ally", false],
  [[35], undefined, undefined, "enemy", false],
  [[35], undefined, undefined, "ally", true],
])("condition %j with %j, %j of %s", (cond, param, param2, of, expected) => {
  const { battle, hero } = caster({ cond: cond as [number] });
  const other = { own: hero, ally: battle.hero(1, 15, 20), enemy: battle.hero(2, 19, 40) }[of];
  expect(battle.invokeSkill(cond[0]!, hero, other, param, false, param2)).toBe(expected);
});

test("buff conditions compare the field, the stacks and the side", () => {
  const buffs = { 7: { la: 2, kind: 3, kz: 4 } };
  for (const [cond, expected] of [
    [[20, 1, 2, 1, 4], true],
    [[20, 1, 3, 1, 4], false],
    [[20, 3, 7, 2, 4], false],
    [[20, 4, 4, 1, 1], false],
    [[33, 2, [3], 1], true],
    [[33, 2, [2], 1], false],
    [[33, 2, [3], 3], false],
    [[29, 3, [7], 0], true],
    [[29, 3, [7], 1], false],
  ] as const) {
    const { battle, hero, casts } = caster({ cond: cond as never }, { buffs });
    // The battle itself fires the triggers as the buff comes and goes, so casts are counted; a
    // match must cast once over both steps.
    battle.RemoveBuff(battle.CreateBuff(hero, hero, 7)!);
    expect(casts(), JSON.stringify(cond)).toBe(expected ? 1 : 0);
  }
});

test("hit points that cross a mark set off the owner, its heroes or the other side", () => {
  for (const [who, of, expected] of [
    [1, "own", true],
    [1, "ally", false],
    [2, "ally", true],
    [3, "ally", false],
    [3, "enemy", true],
  ] as const) {
    const { battle, hero } = caster({ cond: [18, who, 50] });
    const target = { own: hero, ally: battle.hero(1, 15, 20), enemy: battle.hero(2, 19, 40) }[of];
    const hurt = (hp: number, damage: number) => {
      target.hp = hp;
      return battle.invokeSkill(18, undefined, undefined, { target, damage });
    };
    // hp is what is left after the damage. With 1000 maximum hit points the mark is at 500: 600 to
    // 500 only reaches it, 500 to 499 crosses it, and 499 to 400 starts below it.
    expect([hurt(500, 100), hurt(499, 1), hurt(400, 99)]).toEqual([false, expected, false]);
  }
});

test("every n-th attack, damage within seconds, and a cast for every share of hit points lost", () => {
  const third = caster({ cond: [6, 3] });
  const attacks = Array.from({ length: 6 }, () => third.battle.invokeSkill(6, third.hero));
  expect(attacks).toEqual([false, false, true, false, false, true]);

  const burst = caster({ cond: [24, 2, 30] });
  // 30 percent of 1000 is 300: one hit of 160 is too little, two within 2 seconds make 320. By
  // 5000 the earlier hits no longer count.
  const hits = [0, 1000, 5000, 6000].map((tick) => {
    burst.battle.tick = tick;
    return burst.battle.invokeSkill(24, burst.hero, undefined, 160);
  });
  expect(hits).toEqual([false, true, false, true]);

  const loss = caster({ cond: [23, 10], cdL: [5000, 0] });
  loss.battle.invokeSkill(23, loss.hero, undefined, 250);
  // 250 lost at 100 a share makes two casts in one call, in spite of the cooldown of 5000, and 50
  // stays for later.
  expect([loss.casts(), loss.skill.hurtHp]).toEqual([2, 50]);
  const never = caster({ cond: [23, 0] });
  expect(never.battle.invokeSkill(23, never.hero, undefined, 250)).toBe(false);
});

test("type 2 skills take the owner's chance bonuses", () => {
  const { battle, hero, casts } = caster({ cond: [9], type: 2, poss: [0, 0] });
  // (0 + 50) * (1 + 0.001 * 1000) = 100, so the roll cannot fail; the addition alone would give
  // 50, the factor alone 0.
  hero.attr[BattleAttr._skill2PerAdd_] = 50;
  hero.attr[BattleAttr._skill2PerPro_] = 1000;
  battle.invokeSkill(9, hero);
  expect(casts()).toBe(1);
});
