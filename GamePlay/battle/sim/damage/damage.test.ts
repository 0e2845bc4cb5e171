import { describe, expect, test } from "vitest";
import type { BattleAgent } from "../BattleAgent";
import {
  BattleAttr,
  BattleDamageEffType,
  BattleSummonType,
  DAMAGE_CHAR_DODGE,
  DAMAGE_CHAR_IMMUNE,
  DAMAGE_CHAR_SHIELD,
  DAMAGE_FNT_CHAR,
} from "../enums";
import { BattleHit, type BattleTotem } from "../skill/types";
import { addHero, addPawn, type TestBattle, testBattle } from "../testing";
import { addAgentDamage } from "./counters";

const numbers = (logic: TestBattle) =>
  logic.DamageArray.slice(0, logic.DamageIndex).map(({ id, amount, font }) =>
    font === DAMAGE_FNT_CHAR ? [id, "char", amount] : [id, amount],
  );

/** A blow of a skill with this base amount. */
function skillHit(caster: BattleAgent, amount: number, rest: Partial<BattleHit> = {}): BattleHit {
  const hit = Object.assign(new BattleHit(), { caster, ...rest });
  const attr = hit.ownAttr();
  attr[BattleAttr._final_atk_] = amount;
  attr[BattleAttr._final_skillDemageInc_] = 1;
  return hit;
}

describe("a normal attack of 100", () => {
  test.each([
    ["plain", {}, {}, 100],
    ["against defence", {}, { _def_: 500 }, 50],
    ["breaking more defence than there is", { _breakDef_: 100 }, {}, 120],
    ["with the mode far in its favour", { _final_modeDemageInc_: 9000 }, {}, 600],
    // A tenth, cut off: 1 - 0.9 is a little less than 0.1.
    ["with the mode far against it", {}, { _final_modeDemageDec_: 9000 }, 9],
    ["with final factors 300 per mille apart", { _final_atkfDemageInc_: 400 }, { _final_atkfDemageDec_: 100 }, 130],
    ["against a better survivor", {}, { _Survival_base_: 10000 }, 50],
    ["against the vulnerable", {}, { _vulnerableInc_: 255 }, 125],
    ["that is critical", { _crit_: 1000, _final_critDamage_: 2.5 }, {}, 250],
    ["that is critical, but resisted", { _crit_: 1000, _final_critDamage_: 2.5 }, { _antiCrit_: 1000 }, 100],
  ])("%s", (_, attacker, target, lost) => {
    const logic = testBattle();
    const a = addHero(logic, 1, 15, 20, { attr: attacker });
    const b = addHero(logic, 2, 15, 25, { attr: target });
    expect(logic.BeAttacked(a, b)).toBe(false);
    expect(b.hp).toBe(1000 - lost);
    expect([a.damageCount, b.hurtCount]).toEqual([lost, lost]);
  });

  test("always takes something from a pawn, and what it takes is missing from the stage", () => {
    const logic = testBattle();
    const pawn = addPawn(logic, 15, 25);
    logic.pawnHp = 100;
    logic.BeAttacked(addHero(logic, 1, 15, 20, { attr: { _final_atk_: 0 } }), pawn);
    expect([pawn.hp, logic.pawnHp]).toEqual([99, 99]);
  });
});

test("draws are made exactly where a replay makes them", () => {
  const logic = testBattle();
  const a = addHero(logic, 1, 15, 20);
  const b = addHero(logic, 2, 15, 25);
  const cost = (blow: () => void) => {
    logic.draws = 0;
    blow();
    return logic.draws;
  };
  expect(cost(() => logic.BeAttacked(a, b))).toBe(1); // only whether it is dodged
  a.attr[BattleAttr._crit_] = 1;
  expect(cost(() => logic.BeAttacked(a, b))).toBe(2);
  expect(cost(() => logic.attackTarget(skillHit(a, 10, { hurtType: 2 }), b))).toBe(0);
  expect(cost(() => logic.playerAttackTarget(10, b))).toBe(1);
  b.cantDie = 1;
  expect(cost(() => logic.BeAttacked(a, b))).toBe(1);
  b.hp = 0;
  expect(cost(() => logic.BeAttacked(a, b))).toBe(0);
});

test("who dodges or cannot die loses nothing", () => {
  const logic = testBattle();
  const a = addHero(logic, 1, 15, 20);
  const dodging = addHero(logic, 2, 15, 25, { attr: { _dodge_: 1000 } });
  const immune = addHero(logic, 2, 16, 25, { cantDie: 1 });
  for (const target of [dodging, immune]) logic.BeAttacked(a, target);
  expect([dodging.hp, immune.hp]).toEqual([1000, 1000]);
  expect(numbers(logic)).toEqual([
    [dodging.id, "char", DAMAGE_CHAR_DODGE],
    [immune.id, "char", DAMAGE_CHAR_IMMUNE],
  ]);
  a.attr[BattleAttr._hit_] = 1000;
  logic.BeAttacked(a, dodging);
  expect(dodging.hp).toBe(900);
});

/** Buffs that give as much as their source says: 1 a shield, 2 an armour. */
const shields = {
  1: { id: 1, la: 1, kind: 1, time: [0, 0], fr: 5 },
  2: { id: 2, la: 1, kind: 1, time: [0, 0], fr: 5, st: 1 },
};

describe("shields", () => {
  test("take a blow before armours; a pawn shows the whole blow, a hero only what got through", () => {
    const logic = testBattle({ skillBuff: shields });
    const a = addHero(logic, 1, 15, 20);
    const [pawn, hero] = [addPawn(logic, 15, 25), addHero(logic, 2, 16, 25)];
    logic.CreateBuff(a, pawn, 1, 1, 100);
    logic.CreateBuff(a, hero, 2, 1, 100);
    logic.CreateBuff(a, hero, 1, 1, 30);
    logic.DamageIndex = 0;
    logic.BeAttacked(a, pawn);
    logic.BeAttacked(a, hero);
    logic.BeAttacked(a, hero);
    expect([pawn.hp, hero.hp]).toEqual([100, 930]);
    expect(numbers(logic)).toEqual([
      [pawn.id, 100],
      [hero.id, "char", DAMAGE_CHAR_SHIELD],
      [hero.id, 70],
    ]);
  });

  test("are passed by the piercing part, and are all that some hits hurt", () => {
    const logic = testBattle({ skillBuff: shields });
    const a = addHero(logic, 1, 15, 20);
    const b = addHero(logic, 2, 16, 25);
    logic.CreateBuff(a, b, 1, 1, 1000);
    logic.attackTarget(skillHit(a, 100, { igShieldPro: 40 }), b);
    expect([b.hp, b.shields!.get(1)]).toEqual([960, 940]);
    logic.attackTarget(skillHit(a, 2000, { hurtType: 5 }), b);
    expect(b.hp).toBe(960);
  });

  test("shared by several take a skill's blow once in a tick, and whole", () => {
    const logic = testBattle();
    const a = addHero(logic, 1, 15, 20);
    const [b, c] = [addHero(logic, 2, 16, 25), addHero(logic, 2, 17, 25)];
    for (const hero of [b, c]) hero.shareShields = new Map([[1, 0]]);
    const targets = new Map([b, c].map((hero) => [hero.id, hero]));
    const totem = { id: 1, shareShield: new Set([1]) } as unknown as BattleTotem;
    const shield = { shield: 150, targets, tick: -1, D: undefined, totem };
    logic.shareShield.set(1, shield);
    const D = {};
    for (const hero of [b, c]) logic.attackTarget(skillHit(a, 100), hero, BattleDamageEffType.SkillDamage, D);
    expect(shield.shield).toBe(50);
    logic.tick = 34;
    logic.attackTarget(skillHit(a, 100), b, BattleDamageEffType.SkillDamage, D);
    expect([b.hp, c.hp, logic.shareShield.size]).toEqual([1000, 1000, 0]);
  });
});

test("partners share a blow one after the other", () => {
  const logic = testBattle();
  const a = addHero(logic, 1, 15, 20);
  const [target, b, c, dead] = [16, 17, 18, 19].map((x) => addHero(logic, 2, x, 25));
  dead!.hp = 0;
  target!.shareDamage = new Map([dead, b, c].map((partner) => [partner!.id, 50]));
  logic.BeAttacked(a, target!);
  expect([target!.hp, b!.hp, c!.hp]).toEqual([975, 950, 975]);
  expect(target!.shareDamage.has(dead!.id)).toBe(false);
});

describe("after a blow", () => {
  test("life steal heals the attacker, thorns can kill it", () => {
    const logic = testBattle();
    const a = addHero(logic, 1, 15, 20, { hp: 500, attr: { _blood_: 300 } });
    const b = addHero(logic, 2, 15, 25, { attr: { _thorns_: 100 } });
    logic.BeAttacked(a, b);
    expect([a.hp, a.healCount]).toEqual([520, 20]);
    a.hp = 10;
    b.attr[BattleAttr._thorns_] = 1000;
    logic.BeAttacked(a, b);
    expect([a.hp, b.damageCount, logic.died]).toEqual([0, 10, [[a, b]]]);
  });

  test("a dying hero's skills are asked first, then those of its killer", () => {
    const logic = testBattle();
    const a = addHero(logic, 1, 15, 20);
    const b = addHero(logic, 2, 15, 25, { hp: 60 });
    expect(logic.BeAttacked(a, b, BattleDamageEffType.BulletDamage)).toBe(true);
    expect(logic.asked.map(([code, agent]) => [code, agent])).toEqual([
      [11, a.id],
      [23, b.id],
      [24, b.id],
      [31, b.id],
      [5, b.id],
      [14, a.id],
      [15, undefined],
    ]);
  });

  test("a skill's blow knocks an enemy pawn back, a boss stands", () => {
    const logic = testBattle();
    const a = addHero(logic, 1, 15, 20);
    const [pawn, boss] = [addPawn(logic, 15, 25), addPawn(logic, 16, 25, { boss: true })];
    for (const target of [pawn, boss])
      logic.attackTarget(skillHit(a, 10), target, BattleDamageEffType.SkillDamage, { hf1: 1 });
    expect(pawn.beatBack).toEqual([340, 0, 0.3]);
    expect(pawn.cantMove).toBe(1);
    expect(boss.beatBack).toBeUndefined();
  });
});

test.each([
  [300, 1000, 300],
  [80, 980, 60],
  [40, 940, undefined],
])("a heal of %i on a hero missing 100 leaves it %i, and counts %s as too much", (amount, hp, over) => {
  const logic = testBattle();
  const healer = addHero(logic, 1, 15, 20);
  const hurt = addHero(logic, 1, 16, 20, { hp: 900 });
  logic.roleBeHealed(skillHit(healer, amount), hurt);
  expect([hurt.hp, healer.healCount]).toEqual([hp, amount]);
  expect(logic.asked.find(([code]) => code === 35)?.[5]).toBe(over);
});

test("summons credit who summoned them, over six links at most", () => {
  const logic = testBattle();
  const hero = addHero(logic, 1, 15, 20);
  const enemy = addHero(logic, 2, 15, 25);
  let last = hero;
  const chain = Array.from({ length: 7 }, () => {
    last = addHero(logic, 1, 15, 20, { summonerId: last.id, summonType: BattleSummonType.Skill });
    return last;
  });
  addAgentDamage(logic, chain[5]!, 10, enemy);
  addAgentDamage(logic, chain[6]!, 1, enemy);
  addAgentDamage(logic, hero, 100, addHero(logic, 2, 15, 25, { ignoreCount: true }));
  expect(hero.damageCount).toBe(10);
});

test("the statistics of a side list the dead, and 1 percent for whoever has a hit point left", () => {
  const seats = [1, 2].map((gridId) => ({ id: 1, gridId, level: 3 }));
  const logic = testBattle({}, { fighters: [{ hero: seats }] });
  for (const [i, hp] of [0, 1].entries()) Object.assign(logic.CreateHero(1, 1, 2, 15 + i, 20, false, seats[i]), { hp });
  expect(logic.countBattleDamage(1)).toMatchObject({
    hero: [
      { id: 1, gridId: 1, level: 3, hp: 0 },
      { gridId: 2, hp: 1 },
    ],
    gun: [],
    skill: [],
  });
});
