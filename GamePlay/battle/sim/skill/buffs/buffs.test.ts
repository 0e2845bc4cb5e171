/*
 * Gives single buffs to a pawn and checks what they change, how they stack, when they end and what
 * is left behind. Each scene has its own battle with the tested row as buff 5, given by a hero at
 * 19, 20 to a pawn at 19, 30; further rows such as buff 6 serve as partners or triggers. Levels
 * count from 1, so a pair of base and step gives the base at level 1 and one step more at level 2.
 * Several expectations rest on the pawn's 1000 hit points and 100 attack.
 */
import { describe, expect, test } from "vitest";
import { BattleAttr } from "../../enums";
import type { BattleAgent } from "../../types";
import { TestBattle, type TestRows } from "../testBattle";

type Row = NonNullable<TestRows["buffs"]>[number];

/** A hero of camp 1 that gives buff 5 to a pawn. */
function scene(row: Row, more: TestRows = {}) {
  const battle = new TestBattle({ ...more, buffs: { 5: row, ...more.buffs } });
  const hero = battle.hero(1, 19, 20);
  const pawn = battle.pawn(19, 30);
  // The gift is asserted to exist, but it is undefined when the pawn is immune.
  const give = (stacks = 1, level = 1, source?: number) => battle.CreateBuff(hero, pawn, 5, stacks, source, level)!;
  return { battle, hero, pawn, give };
}

test.each<[string, Row, see: (pawn: BattleAgent) => unknown, before: unknown, during: unknown, after: unknown]>([
  ["freezes", { sta: 1 }, ({ frozen }) => frozen, 0, 1, 0],
  ["roots", { bm: 1 }, ({ cantMove }) => cantMove, 0, 1, 0],
  ["disarms", { ba: 1 }, ({ cantAtk }) => cantAtk, 0, 1, 0],
  ["silences", { bs: 1 }, ({ cantSkill }) => cantSkill, 0, 1, 0],
  ["protects from death", { wd: 1 }, ({ cantDie }) => cantDie, 0, 1, 0],
  ["changes bullets", { afc: 9 }, ({ buffBullet }) => buffBullet, undefined, 9, undefined],
  [
    "makes immune",
    { im: [3, 4] },
    ({ immuneBuff }) => [immuneBuff.get(3) ?? 0, immuneBuff.get(4) ?? 0],
    [0, 0],
    [1, 1],
    [0, 0],
  ],
  [
    "hides from lock kinds",
    { xw: [2, 5] },
    ({ cantBeLock }) => [...cantBeLock],
    Array(8).fill(0),
    [0, 0, 1, 0, 0, 1, 0, 0],
    Array(8).fill(0),
  ],
  ["adds targets", { atkN: 2 }, ({ atkN }) => atkN, 0, 2, 0],
  ["adds chance to skills", { proc: [[7], 20] }, (pawn) => pawn.skillsEx!.get(1, 1, 7, "poss", 10), 10, 30, 10],
  [
    "adds attributes by level",
    { attr: [[BattleAttr._crit_, 10, 5.5]] },
    ({ attr }) => attr[BattleAttr._crit_],
    0,
    15,
    0,
  ],
  [
    "raises the attack",
    { attr: [[BattleAttr._atk_apro_, 500, 0]] },
    ({ attr }) => attr[BattleAttr._final_atk_],
    100,
    150,
    100,
  ],
  [
    "slows",
    { attr: [[BattleAttr._atkSpeed_pro_, -500, 0]] },
    ({ atkDur, hitDur }) => [atkDur, hitDur],
    [1000, [500]],
    [2000, [1000]],
    [1000, [500]],
  ],
  ["shields", { fr: 4, va: [100, 100] }, ({ shields }) => shields?.get(5), undefined, 200, undefined],
  ["armours", { fr: 2, st: 1, va: [100, 0] }, ({ armors }) => armors?.get(5), undefined, 100, undefined],
])("%s as long as it lasts", (_, row, see, before, during, after) => {
  const { battle, pawn, give } = scene({ time: [1000, 0], ...row });
  expect(see(pawn)).toEqual(before);
  // Level 2 adds one step: the shield is 100 + 100 = 200, and the critical value 10 + 5.5 is cut
  // to 15.
  give(1, 2);
  expect(see(pawn)).toEqual(during);
  // Just before the end the effect must still be whole; at 1000 it must be gone, from the pawn and
  // from the battle's own list.
  battle.runTo(980);
  expect(see(pawn)).toEqual(during);
  battle.runTo(1000);
  expect([see(pawn), pawn.buffs!.size, battle.buffs.size]).toEqual([after, 0, 0]);
});

// The values differ in meaning by kind: 5 in kinds 2 and 5 is a percentage of 1000 hit points and
// moves 50, while 70 in kinds 3 and 6 is taken as it is.
test.each<[dk: number, val: [number, number], hp: number]>([
  [1, [50, 0], 500 - 2 * 50],
  [2, [5, 0], 500 - 2 * 50],
  [3, [70, 0], 500 - 2 * 70],
  [4, [50, 0], 500 + 2 * 50],
  [5, [5, 0], 500 + 2 * 50],
  [6, [70, 0], 500 + 2 * 70],
])("kind %i hurts or heals at once and at every interval", (dk, val, hp) => {
  const { battle, pawn, give } = scene({ time: [1500, 0], val, int: 1000, dk });
  // Half of the hit points leaves room both ways, so neither death nor the maximum cuts the sum.
  pawn.hp = 500;
  battle.runTo(34);
  give();
  // Given at 34 and lasting until 1534, the buff acts at 34 and 1034. Running on to 3000 shows
  // that there is no third time.
  battle.runTo(3000);
  expect(pawn.hp).toBe(hp);
});

test("stacks up to its most, a step of attributes each time, and its time starts over", () => {
  const { battle, pawn, give } = scene({
    num: 3,
    time: [1000, 0],
    attr: [[BattleAttr._crit_, 15, 0]],
    val: [10, 0],
    int: 500,
    dk: 3,
  });
  const buff = give();
  // The clock is set by hand, so no interval of the buff runs between the gifts.
  battle.tick = 500;
  // Five more stacks are cut to the most of 3, yet the attribute grows by a single step, from 15
  // to 30.
  give(5);
  // A gift at the full count returns the same buff and adds no further step.
  expect(give()).toBe(buff);
  // The end is 500 + 1000, and the strength of the strike follows the stacks: 3 times 10.
  expect([buff.count, buff.et, pawn.attr[BattleAttr._crit_], buff.attr[BattleAttr._final_atk_]]).toEqual([
    3, 1500, 30, 30,
  ]);
  battle.RemoveBuff(buff, 1);
  // Losing one of three stacks takes a third of what was added, so 30 becomes 20.
  expect([buff.count, pawn.attr[BattleAttr._crit_], buff.attr[BattleAttr._final_atk_]]).toEqual([2, 20, 20]);
  battle.RemoveBuff(buff, 2);
  expect([pawn.buffs!.size, pawn.attr[BattleAttr._crit_]]).toEqual([0, 0]);
});

test("a first gift may be larger than the most; shields are topped up", () => {
  const { pawn, give } = scene({ num: 2, fr: 5 });
  expect(give(4, 1, 100).count).toBe(4);
  // The next gift brings the count down to the most of 2, while its 50 still joins the shield of
  // 100.
  expect(give(1, 1, 50).count).toBe(2);
  expect(pawn.shields!.get(5)).toBe(150);
});

test("becomes another buff with its third stack", () => {
  const { pawn, give } = scene({ buc: [3, 6] }, { buffs: { 6: { attr: [[BattleAttr._crit_, 1, 1]] } } });
  // Two stacks are one short of the change, so buff 5 is still there.
  give(2, 3);
  expect([...pawn.buffs!.keys()]).toEqual([5]);
  give(1, 3);
  // The new buff keeps level 3, which gives 1 + 2 steps of 1 = 3.
  expect([[...pawn.buffs!.keys()], pawn.attr[BattleAttr._crit_]]).toEqual([[6], 3]);
});

test("tables with buffs that become each other for ever are refused", () => {
  // The check runs while the battle is built, before any buff is given.
  expect(() => scene({ buc: [1, 6] }, { buffs: { 6: { buc: [1, 5] } } })).toThrow("skillBuff: 5 -> 6 -> 5 never ends");
  // A buff that becomes itself is allowed; only a ring through other buffs is refused.
  expect(() => scene({ buc: [2, 5] })).not.toThrow();
});

test("the immune get nothing, and no draw is made for those whom a rule leaves out", () => {
  const { battle, pawn, give } = scene({ la: 4 });
  battle.battleRandom.SetSeed(1);
  battle.AddBuffByBD2([1, 1, 4], pawn, 5, 100, 1, pawn, 1);
  battle.AddBuffByBD2([2, 1, 4], pawn, 5, 100, 1, pawn, 1);
  expect(pawn.buffs!.size).toBe(1);
  // This number shows how far the generator has moved. From the same seed it is the second one, so
  // the two calls above made one draw between them.
  const next = battle.random();
  battle.battleRandom.SetSeed(1);
  battle.random();
  expect(battle.random()).toBe(next);
  // The immunity is to tag 4, which the row carries as `la`.
  pawn.immuneBuff.set(4, 1);
  expect(give()).toBeUndefined();
});

describe("ends early", () => {
  test.each<[string, Row, (battle: TestBattle, pawn: BattleAgent) => void]>([
    ["by a hit", { xs: [2] }, (battle, pawn) => battle.dispelBuffByType(pawn, 2)],
    ["with another buff", { xs: [3, 2, [8]] }, (battle, pawn) => battle.RemoveBuff(battle.CreateBuff(pawn, pawn, 6)!)],
    [
      "by few hit points",
      { xs: [4, 1, 50] },
      (battle, pawn) => {
        // 500 is exactly 50 percent of 1000, so the limit itself already ends the buff.
        pawn.hp = 500;
        battle.dispelBuffByType(pawn, 4);
      },
    ],
  ])("%s", (_, row, cause) => {
    const { battle, pawn, give } = scene(row, { buffs: { 6: { kind: 8 } } });
    give();
    expect(pawn.buffs!.size).toBe(1);
    cause(battle, pawn);
    expect(pawn.buffs!.size).toBe(0);
  });

  test("as it is given, when its rule is met already", () => {
    // Mode 2 asks for at least that share, which a pawn with full hit points meets at once, so
    // nothing has to trigger the end.
    const { pawn, give } = scene({ xs: [4, 2, 50] });
    give();
    expect(pawn.buffs!.size).toBe(0);
  });
});

test("conditional buffs give back their attributes and their shield, but no other effect", () => {
  const { battle, pawn, give } = scene({ co: [3, 1, 50], attr: [[BattleAttr._crit_, 10, 0]], fr: 5, bm: 1 });
  // The 80 is the size of the shield, which is held back until the condition is met.
  const buff = give(1, 1, 80);
  const state = () => [buff.inEffect, pawn.attr[BattleAttr._crit_], pawn.shields!.get(5), pawn.cantMove];
  expect(state()).toEqual([false, 0, undefined, 0]);
  // One point below half is needed: at 500 the condition no longer holds.
  pawn.hp = 499;
  // A change of hit points made directly on the agent is not noticed until this call.
  battle.RefreshBuffEffect(pawn, 3);
  expect(state()).toEqual([true, 10, 80, 0]);
  pawn.hp = 500;
  battle.RefreshBuffEffect(pawn, 3);
  expect(state()).toEqual([false, 0, undefined, -1]);
});

test("conditions: shielded, beside another buff, without one", () => {
  for (const [co, before, after] of [
    [[1], false, true],
    [[2, 1, 2, [8]], false, true],
    [[2, 2, 2, [8]], true, false],
  ] as const) {
    // Buff 6 is both a shield and of kind 8, so one partner serves the three conditions.
    const { battle, pawn, give } = scene({ co: co as never }, { buffs: { 6: { kind: 8, fr: 4, va: [10, 0] } } });
    const buff = give();
    const states = [buff.inEffect];
    battle.CreateBuff(pawn, pawn, 6);
    states.push(buff.inEffect);
    battle.RemoveBuffByID(pawn, 6);
    states.push(buff.inEffect);
    // Taking the partner away must bring back the first state, so each condition is seen to switch
    // both ways.
    expect(states).toEqual([before, after, before]);
  }
});

test("damage is shared with the partner that the mode names, when a hero gives the buff", () => {
  for (const [mode, giver] of [
    [1, 0],
    [2, 1],
  ] as const) {
    const { battle, hero, pawn, give } = scene({ sd: [mode, 30, 10] });
    // Level 2 makes the share 30 + 10 = 40.
    give(1, 2);
    const partners = [hero, pawn].map(({ shareDamage }) => shareDamage && [...shareDamage]);
    // In mode 1 the hero's map names the pawn, and in mode 2 the pawn's map names the hero; the
    // other one gets no map.
    expect(partners[giver]).toEqual([[giver ? hero.id : pawn.id, 40]]);
    expect(partners[1 - giver]).toBeUndefined();
    battle.CreateBuff(pawn, hero, 5);
    // The pawn's gift adds nothing. The entry that the hero has in mode 1 comes from its own gift
    // before.
    expect(hero.shareDamage?.has(pawn.id) ?? false).toBe(giver === 0);
  }
});

test("draws its holder to where it came from", () => {
  const { battle, hero, pawn } = scene({ fp: [1, 60] });
  // The source is the hero itself here, not an amount, and its position becomes the goal.
  battle.CreateBuff(hero, pawn, 5, 1, hero);
  expect(pawn.forcePos).toEqual({ x: 19, y: 20, speed: 0.02 });
});

test("a dead agent keeps its attributes and its old tags for those that share them", () => {
  const { battle, pawn, give } = scene({ attr: [[BattleAttr._crit_, 10, 0]], la: 4 });
  give();
  // The map is held from before the clearing, because the pawn gets a new, empty one while holders
  // of the old one still read tag 4.
  const shared = pawn.buffTag1;
  battle.ClearBuffs(pawn);
  expect([pawn.attr[BattleAttr._crit_], shared.get(4), pawn.buffTag1.size, battle.buffs.size]).toEqual([10, 1, 0, 0]);
});

test("shields feed an attribute until the next second; a changed cooldown bonus ends all cooldowns", () => {
  const { battle, pawn, give } = scene({ attrE: [100, BattleAttr._crit_, 10, 0, 5] });
  pawn.shields = new Map([[1, 250]]);
  battle.runTo(34);
  give();
  // 250 of shield at 10 for every 100 gives 25, without rounding to whole hundreds.
  expect(pawn.attr[BattleAttr._crit_]).toBe(25);
  battle.runTo(1054);
  expect(pawn.attr[BattleAttr._crit_]).toBeNaN();

  const fast = scene({ attr: [[BattleAttr._CDInc_, 100, 0]] }, { skills: { 1: { cond: [9], pk: [1] } } });
  Object.assign(fast.pawn, fast.battle.initSkill([[1, 1]], fast.pawn));
  fast.give();
  // No time passes between these calls, so a cooldown still running would stop the second and
  // third.
  for (let i = 0; i < 3; i++) fast.battle.invokeSkill(9, fast.pawn);
  expect(fast.battle.castSkillID).toBe(3);
});
