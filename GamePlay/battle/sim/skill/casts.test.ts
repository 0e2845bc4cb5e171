import { expect, test } from "vitest";
import { BattleMotion } from "../enums";
import { TestBattle, type TestRows } from "./testBattle";

/** A hero at (19, 20) that strikes everybody of the other side with skill 1; `hits` are [ms, target, damage] in order. */
function strike(skill: NonNullable<TestRows["skills"]>[number], places: [x: number, y: number][] = [[19, 30]]) {
  const battle = new TestBattle({
    skills: { 1: { cond: [9], dk1: 1, vp1: [100, 0], hk1: 2, pk: [3], pc: places.length, ...skill } },
    bullets: { 1: { type: 1 } },
  });
  const hero = battle.hero(1, 19, 20, [1]);
  const targets = places.map(([x, y]) => battle.pawn(x, y));
  const hits: [ms: number, target: number, damage: number][] = [];
  const cast = (until = 3000) => {
    battle.invokeSkill(9, hero);
    let before = targets.map(({ hp }) => hp);
    while (battle.tick < until) {
      battle.Update(battle.tick + 10);
      targets.forEach(({ hp }, i) => {
        if (hp < before[i]!) hits.push([battle.tick, i, before[i]! - hp]);
      });
      before = targets.map(({ hp }) => hp);
    }
    return hits;
  };
  return { battle, hero, targets, cast };
}

test("a strike waits for its frame, scaled by attack speed, and its damage for its delay", () => {
  const { hero, cast } = strike({ dF: [0, 300], de1: 100 });
  hero.atkDur = 500;
  expect(cast()).toEqual([
    [100, 0, 100],
    [250, 0, 100],
  ]);
});

test("a series of hits", () => {
  expect(strike({ mu1: [3, 200] }).cast()).toEqual([
    [10, 0, 100],
    [210, 0, 100],
    [410, 0, 100],
  ]);
});

test.each<[string, number, [number, number, number][]]>([
  [
    "one for each point",
    1,
    [
      [510, 0, 100],
      [1010, 1, 100],
    ],
  ],
  [
    "from target to target, counted 100 ms ahead",
    2,
    [
      [510, 0, 100],
      [910, 1, 100],
    ],
  ],
])("bullets carry the damage: %s", (_, ft, hits) => {
  const { cast } = strike({ ft: ft as 1 | 2, fE: 1, fs: 20, pk: [3, 0] }, [
    [19, 30],
    [19, 40],
  ]);
  expect(cast()).toEqual(hits);
});

test("a bullet that cannot be fired has arrived at once", () => {
  const places: [number, number][] = [
    [19, 30],
    [19, 40],
  ];
  for (const ft of [1, 2] as const)
    expect(strike({ ft, fE: 1 }, places).cast()).toEqual([
      [10, 0, 100],
      [10, 1, 100],
    ]);
});

test("neither silence nor death stops a cast", () => {
  const { battle, hero, cast } = strike({ dF: [500] });
  battle.invokeSkill(9, hero);
  hero.cantSkill++;
  hero.hp = 0;
  battle.OnRoleDie(hero);
  expect(cast()).toEqual([[500, 0, 100]]);
});

test("the motion is held from the decision to the strike", () => {
  const { battle, hero } = strike({ aa: 2, dF: [500] });
  battle.invokeSkill(9, hero);
  battle.ChangeMotion(hero, BattleMotion.Idle);
  expect(hero.motion).toBe(BattleMotion.Skill);
  battle.runTo(500);
  battle.ChangeMotion(hero, BattleMotion.Idle);
  expect(hero.motion).toBe(BattleMotion.Idle);
});

test("a skill that acts at once can save its owner from dying", () => {
  const battle = new TestBattle({
    skills: { 1: { cond: [5], dk1: 2, mh1: [1, 50, 0], pk: [1], chd: 1 } },
  });
  const [hero, enemy] = [battle.hero(1, 19, 20, [1]), battle.hero(2, 19, 40)];
  hero.hp = 1;
  expect(battle.BeAttacked(enemy, hero)).toBe(false);
  expect(hero.hp).toBe(500);
});

test("a finished cast sets off skills that wait for it; the shown battle learns of every moment", () => {
  const battle = new TestBattle({
    skills: { 1: { cond: [9], pk: [1], ef: "glow", type: 3 }, 2: { cond: [7, 2, [3]], pk: [1] } },
  });
  battle.invokeSkill(9, battle.hero(1, 19, 20, [1, 2]));
  battle.runTo(34);
  expect([...battle.addSkills].flatMap(([tick, shows]) => shows.map(({ D, stage }) => [tick, D.id, stage]))).toEqual([
    [0, 1, 0],
    [34, 1, 1],
    [34, 1, 3],
    [34, 1, 3],
    [34, 2, 1],
    [34, 2, 3],
    [34, 2, 3],
  ]);
});
