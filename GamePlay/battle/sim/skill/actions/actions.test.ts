/*
 * Casts skill actions in small battles and compares hit points, buffs, skills, totems and
 * positions afterwards. Each battle comes from scene, where skill 1 carries the action under test
 * and skill 2 is there to be changed or cast by it. The returned act sets skill 1 off with code 9
 * and runs the battle on, so that the effect has landed when a test reads its agents. Tests of
 * series and of added strikes then drive the battle to later ticks themselves.
 */
import { describe, expect, test } from "vitest";
import { BattleAttr } from "../../enums";
import type { BattleAgent } from "../../types";
import { TestBattle, type TestRows } from "../testBattle";

type Row = NonNullable<TestRows["skills"]>[number];

/** A hero (1) with skill 1, an ally (2), and pawns (from 3) in front of it; `act` casts the skill with this amount. */
function scene(row: Row, rows: TestRows = {}, pawns = 1) {
  // Skill 2 answers code 9 as well, but its chance of 0 keeps it from casting, so act sets off
  // skill 1 alone. The row is laid over skill 1's defaults, while an entry in rows.skills replaces
  // skill 1 or 2 whole.
  const battle = new TestBattle({
    ...rows,
    skills: { 1: { cond: [9], pk: [1], ...row }, 2: { cond: [9], poss: [0, 0], cdL: [3000, 0] }, ...rows.skills },
  });
  const hero = battle.hero(1, 19, 20, [1, 2]);
  const ally = battle.hero(1, 15, 20, [2]);
  const enemies = Array.from({ length: pawns }, (_, i) => battle.pawn(19, 30 + i));
  hero.target = enemies[0];
  const act = (amount?: number, param?: unknown) => {
    battle.invokeSkill(9, hero, undefined, param, true, amount);
    // Damage waits in a queue that a tick works off, so the battle has to run on before anything
    // is read.
    battle.runTo(battle.tick + 34);
    return battle;
  };
  return { battle, hero, ally, enemies, act };
}

const lost = ({ hp, maxhp }: BattleAgent) => maxhp - hp;

describe("damage", () => {
  const around: Row = { dk1: 1, pk: [2], rt1: 1, r1: 6, tg1: 6, hk1: 2 };

  // Each expected pair is the loss of the first and the second pawn. It shows whose hit points
  // count: 10% of the hero's 3000 costs both 300, while 10% of each target's own costs 300 and
  // 100, as the second pawn keeps its 1000. Two targets for a skill with tn 1 bring 200 down to
  // 160 each.
  test.each<[string, Row, set: (hero: BattleAgent, enemy: BattleAgent) => void, number[]]>([
    ["by attack", { vp1: [150, 0] }, () => {}, [150, 150]],
    ["with a limit", { vp1: [150, 0], dl1: [120, 0] }, () => {}, [120, 120]],
    ["by the caster's hit points", { mh1: [1, 10, 0] }, (hero) => (hero.maxhp = 3000), [300, 300]],
    ["by each target's hit points", { mh1: [2, 10, 0] }, (_, enemy) => (enemy.maxhp = enemy.hp = 3000), [300, 100]],
    ["by present hit points", { mh1: [2, 10, 0], nh1: [2, 10, 0] }, (_, enemy) => (enemy.hp = 500), [50, 100]],
    ["by missing hit points", { sh1: [1, 10, 0] }, (hero) => (hero.hp = 500), [50, 50]],
    ["by shields", { hd: [1, 50, 0] }, (hero) => (hero.shields = new Map([[1, 100]])), [50, 50]],
    ["shared by more targets than it is meant for", { vp1: [200, 0], tn: 1 }, () => {}, [160, 160]],
  ])("%s", (_, row, set, expected) => {
    const { hero, enemies, act } = scene({ ...around, ...row }, {}, 2);
    set(hero, enemies[0]!);
    // Taken after set, which may lower hit points itself, so that the difference is the skill's
    // damage alone.
    const before = enemies.map(({ hp }) => hp);
    act();
    expect(enemies.map(({ hp }, i) => before[i]! - hp)).toEqual(expected);
  });

  test("sets off those who were hit by a skill", () => {
    const { battle, enemies, act } = scene({ ...around, vp1: [1, 0] }, { skills: { 3: { cond: [8, 2], pk: [1] } } });
    battle.initSkill([[3, 1]], enemies[0]!);
    Object.assign(enemies[0]!, battle.initSkill([[3, 1]], enemies[0]!));
    act();
    // The hero's cast is the first, the pawn's answer to being hit the second.
    expect(battle.castSkillID).toBe(2);
  });
});

// The hero starts at 400 of 1000 hit points, so missing ones give 50% of 600 = 300. Parts add up:
// 10% of 1000 and 50% of the amount 40 make 120.
test.each<[string, Row, amount: number | undefined, set: (hero: BattleAgent) => void, healed: number]>([
  ["by attack", { vp1: [50, 0] }, undefined, () => {}, 50],
  [
    "by attack and the healer's bonus",
    { vp1: [50, 0] },
    undefined,
    (hero) => (hero.attr[BattleAttr._heal_] = 1000),
    100,
  ],
  ["by hit points and what set it off", { mh1: [1, 10, 0], dkEx1: [50, 0] }, 40, () => {}, 120],
  ["by present hit points of the target", { nh1: [2, 10, 0] }, undefined, () => {}, 40],
  ["by missing hit points", { sh1: [2, 50, 0] }, undefined, () => {}, 300],
  ["by what set it off alone", { dkEx1: [50, 0] }, 40, () => {}, 20],
])("heals %s", (_, row, amount, set, healed) => {
  const { hero, act } = scene({ dk1: 2, ...row });
  hero.hp = 400;
  set(hero);
  act(amount);
  expect([hero.hp, hero.healCount]).toEqual([400 + healed, healed]);
});

test("buffs by an amount, and an amount shared among targets", () => {
  const buffs = { 5: { fr: 5 as const } };
  const all: Row = { pk: [1], rt1: 1, r1: 5, tg1: 1 };
  // Half of 301 is 150.5 and the fraction is dropped; the hero and the ally get the full 150 each.
  const one = scene({ ...all, dk1: 14, dkEx1: [5, 50, 0] }, { buffs });
  one.act(301);
  expect([one.hero.shields!.get(5), one.ally.shields!.get(5)]).toEqual([150, 150]);

  // Here the whole 301 is split between the two targets, which again comes to 150 each.
  const shared = scene({ ...all, dk1: 23, dkEx1: [2, 100, 0, 5] }, { buffs });
  shared.act(301);
  expect(shared.ally.shields!.get(5)).toBe(150);

  const heal = scene({ ...all, dk1: 23, dkEx1: [1, 100, 0] });
  // The hero is unhurt but still takes up a share, so the ally gains 150 and not 301.
  heal.ally.hp = 500;
  heal.act(301);
  expect(heal.ally.hp).toBe(650);
});

test("gives back what the owner was hurt while a buff lasted", () => {
  const { battle, hero, act } = scene({ dk1: 20, dkEx1: [50, 0] }, { buffs: { 5: { kind: 5 } } });
  hero.hurtCount = 100;
  // The buff has to be made between the two counts: only the 200 suffered since then matter, and
  // half of them is the 100 healed.
  const buff = battle.CreateBuff(hero, hero, 5)!;
  hero.hurtCount = 300;
  hero.hp = 500;
  act(undefined, buff);
  expect(hero.hp).toBe(600);
});

test("removes and prolongs buffs", () => {
  // Buffs 5 and 7 share a kind but differ in str, and only buff 5 has an end, so each case can
  // tell them apart.
  const buffs = { 5: { kind: 7, time: [1000, 0] as [number, number] }, 6: { kind: 8, str: 5 }, 7: { kind: 7, str: 5 } };
  const held = (row: Row) => {
    const { battle, hero, act } = scene(row, { buffs });
    for (const id of [5, 6, 7]) battle.CreateBuff(hero, hero, id, 3);
    act();
    return [...hero.buffs!.values()].map(({ D, count, et }) => [D.id, count, et]);
  };
  const [five, six, seven] = [
    [5, 3, 1000],
    [6, 3, undefined],
    [7, 3, undefined],
  ];
  // The limit 4 spares buff 7, which has the same kind but str 5.
  expect(held({ dk1: 4, dkEx1: [2, [7], 0, 4] })).toEqual([six, seven]);
  // A limit of 0 spares none, and the last 1 takes one stack off each buff instead of ending it.
  expect(held({ dk1: 4, dkEx1: [2, [7, 8], 0, 0, 1] })).toEqual([
    [5, 2, 1000],
    [6, 2, undefined],
    [7, 2, undefined],
  ]);
  expect(
    held({
      dp1: [
        [2, 7, 1],
        [2, 8],
      ],
    }),
  ).toEqual([six, seven]);
  expect(
    held({
      dp1: [
        [2, 8, 5],
        [1, 5],
      ],
      dsl: 1,
    }),
  ).toEqual([six, seven]);
  // Kind 7 is named twice and prolongs twice: 1000 + 500 + 500 = 2000. Buff 7 has no end and stays
  // that way.
  expect(held({ dk1: 7, dkEx1: [2, [7, 7], 500] })).toEqual([[5, 3, 2000], six, seven]);
  expect(held({ dk1: 7, dkEx1: [1, [6], 500] })).toEqual([five, six, seven]);
});

test("changes the skills of its targets", () => {
  const skillOf = (row: Row, set = (_: BattleAgent) => {}) => {
    const { hero, act } = scene(row);
    set(hero);
    act();
    return { hero, skill: [...hero.skills.values()][1]! };
  };
  // Returns the skill's own checkT and the value from skillsEx, which falls back to checkT when
  // nothing is stored. The first three actions leave checkT at 3000; action 12 writes checkT
  // itself, so both read 2500.
  const ready = (row: Row) => {
    const { hero, skill } = skillOf(row);
    return [skill.checkT, hero.skillsEx!.get(1, 1, 2, "cdL", skill.checkT)];
  };
  expect(ready({ dk1: 9, dkEx1: [[2, [["cdL", 700]]]] })).toEqual([3000, 700]);
  expect(ready({ dk1: 11, dkEx1: [1, 1, [["cdL", [-500]]]] })).toEqual([3000, 2500]);
  expect(ready({ dk1: 19, dkEx1: [[1, 2, "cdL", 700]] })).toEqual([3000, 700]);
  expect(ready({ dk1: 12, dkEx1: [1, 2500, 900] })).toEqual([2500, 2500]);

  const cut = skillOf({
    dk1: 16,
    dkEx1: [
      [2, 2, 1000],
      [1, 1, 500],
    ],
  }).skill;
  // Both entries apply to skill 2 and add up: 1000 + 500.
  expect(cut.cdCut).toBe(1500);
  const waiting = (hero: BattleAgent) => ([...hero.skills.values()][1]!.castT = 5000);
  expect(skillOf({ dk1: 21, dkEx1: [2, [2], 2000] }, waiting).skill.castT).toBe(3000);
  expect(skillOf({ dk1: 21, dkEx1: [2, [3], 2000] }, waiting).skill.castT).toBe(5000);
  expect(skillOf({ dk1: 21, dkEx1: [1, [1], 2000] }, waiting).skill.castT).toBe(3000);
});

test("a cut cooldown is cut once", () => {
  const { battle, hero } = scene({});
  const skill = [...hero.skills.values()][0]!;
  skill.checkT = 3000;
  skill.cdCut = 4000;
  const times = [0, 0].map(() => {
    // Put back so that the cooldown of the first cast does not hold up the second.
    skill.castT = 0;
    battle.invokeSkill(9, hero);
    return skill.castT;
  });
  // The cut of 4000 exceeds the cooldown of 3000, which stops at 0. The 1000 left over is lost, so
  // the second cast waits the full 3000.
  expect(times).toEqual([0, 3000]);
});

test("grants skills for a time, longer to those who have them for a time", () => {
  const { battle, ally, act } = scene(
    { dk1: 17, dkEx1: [[3, 1000]], rt1: 1, r1: 5, tg1: 1, cdL: [0, 0] },
    { skills: { 3: { cond: [10] } } },
  );
  act();
  const granted = () => [...ally.skills.values()].filter(({ D }) => D.id === 3).map(({ endTime }) => endTime);
  expect(granted()).toEqual([1000]);
  act();
  // The second cast comes at tick 34 but adds its 1000 to the old end, giving 2000 and not 1034.
  expect(granted()).toEqual([2000]);
  // One record each for the hero and the ally: granting again prolongs the skill they have and
  // adds no second one.
  expect(battle.skillTab[10]!.size).toBe(2);
});

test("casts another skill whatever its chance, and never itself", () => {
  const { battle, act } = scene({ dk1: 15, dkEx1: [2] }, { skills: { 2: { cond: [9], poss: [0, 0], pk: [1] } } });
  act();
  expect(battle.castSkillID).toBe(2);
  const itself = scene({ dk1: 15, dkEx1: [1] });
  itself.act();
  expect(itself.battle.castSkillID).toBe(1);
});

test("revives a hero of the line-up", () => {
  const revived = (mode: number) => {
    const { battle, act } = scene({ dk1: 18, dkEx1: [mode] });
    const dead = [1, 2, 3].map((seat) => {
      const hero = battle.hero(1, 12, 20);
      // Seat 1 is a summon and is passed over, so the first hero to come back is at index 1.
      Object.assign(hero, { gridId: seat, hp: 0, summonType: seat === 1 ? 1 : 0 });
      battle.OnRoleDie(hero);
      return hero;
    });
    act();
    return [dead.findIndex((hero) => hero.hp === 1000 && battle.heros.has(hero.id)), battle.deadHeros.size];
  };
  expect(revived(1)).toEqual([1, 1]);
  expect(revived(3)).toEqual([1, 2]);
  // Only the number left in deadHeros is checked for this mode, not who came back.
  expect(revived(2)[1]).toBe(2);
});

test("jumps to its target", () => {
  const { battle, hero, enemies, act } = scene({ dk1: 22, pk: [2] });
  act();
  expect([hero.x, hero.y]).toEqual([enemies[0]!.x, enemies[0]!.y]);
  expect(battle.logicCell[19]![30]!.has(hero.id)).toBe(true);
});

test("prolongs totems up to their limit", () => {
  const life = (mtime?: [number, number]) => {
    const { battle, hero, act } = scene({ dk1: 24, dkEx1: [[5], 3000] }, { totems: { 5: { time: [1000, 0], mtime } } });
    battle.createTotem(5, 19, 20, 1, hero);
    act();
    return [...battle.totems.values()][0]!.et;
  };
  // 1000 + 3000 = 4000 without a limit; an mtime of 2000 allows no more than 1000 + 2000.
  expect([life(), life([2000, 0])]).toEqual([4000, 3000]);
});

describe("dash strike", () => {
  const row: Row = { dk1: 13, pk: [3], dF: [0, 200, 400], vp1: [100, 0], dkEx1: [5, 1, 300, [[0, -1]]] };
  const buffs = { 5: { time: [5000, 0] as [number, number], wd: 1 as const } };

  test("strikes beside its targets and comes home after the last", () => {
    const { battle, hero, enemies, act } = scene(row, { buffs });
    act();
    // The offset [0, -1] puts the hero one cell before the pawn at y 30, and the buff's wd keeps
    // it from dying.
    expect([hero.x, hero.y, hero.cantDie]).toEqual([19, 29, 1]);
    battle.runTo(600);
    // Three frames at 100 each make 300, and the hero is home again before 600.
    expect([hero.x, hero.y, lost(enemies[0]!)]).toEqual([19, 20, 300]);
  });

  test("an owner that dies on the way is on no cell", () => {
    const { battle, hero, act } = scene(row, { buffs });
    act();
    hero.hp = 0;
    battle.OnRoleDie(hero);
    battle.runTo(600);
    const cells = battle.logicCell.flat().filter((cell) => cell.has(hero.id));
    // The position is set back to home, but a dead owner must not be entered in the cell there.
    expect([hero.x, hero.y, cells]).toEqual([19, 20, []]);
  });

  test("a kill adds a strike, and without targets it ends at home", () => {
    const { battle, hero, enemies, act } = scene({ ...row, pk: [5] }, { buffs }, 2);
    enemies[0]!.hp = enemies[1]!.hp = 150;
    act();
    battle.runTo(680);
    // The strike at about 200 kills the first pawn and adds one for about 700. At 680 only the
    // third strike has hit the second pawn, leaving 50.
    expect([hero.y, enemies.map(({ hp }) => hp)]).toEqual([30, [0, 50]]);
    battle.runTo(3000);
    // The added strike kills the second pawn and adds another, which finds no target and sends the
    // hero home.
    expect([hero.y, enemies.map(({ hp }) => hp), battle.castSkills.size]).toEqual([20, [0, 0], 0]);
  });
});
