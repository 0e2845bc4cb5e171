/*
 * Plays totems in a small simulated battle and checks their hits, heals, places and endings. scene
 * sets up a hero, a pawn and row 5 and runs the battle to tick 34; leave then drops the totem
 * there, so its interval and its life count from 34.
 */
import { expect, test } from "vitest";
import { TestBattle, type TestRows } from "../testBattle";
import type { SkillPoint } from "../types";

type Row = NonNullable<TestRows["totems"]>[number];

/** A hero at (19, 20) leaves totem 5 at a pawn's feet, at (19, 30). */
function scene(row: Row, more: TestRows = {}) {
  const battle = new TestBattle({ ...more, totems: { 5: row } });
  const hero = battle.hero(1, 19, 20);
  const pawn = battle.pawn(19, 30);
  battle.runTo(34);
  const leave = (x = 19, y = 30, point?: SkillPoint) => {
    battle.createTotem(5, x, y, 1, hero, 1, undefined, 0, 0, point);
    return [...battle.totems.values()].at(-1)!;
  };
  return { battle, hero, pawn, leave };
}

test("hits at its interval, and at once when the row says so, until it ends", () => {
  const hits = (row: Row) => {
    const { battle, pawn, leave } = scene({ dk1: 1, vp1: [50, 0], va1: [10, 0], int: 340, time: [900, 0], ...row });
    leave();
    const at = pawn.hp < 1000 ? [0] : [];
    while (battle.tick < 2000) {
      const { hp } = pawn;
      battle.Update(battle.tick + 34);
      if (pawn.hp < hp) at.push(battle.tick - 34);
    }
    return [at, 1000 - pawn.hp, battle.totems.size, battle.totemsCount.get(5)];
  };
  // Each hit takes 60: 50 percent of an attack of 100, plus 10. The totem lives from 34 to 934, so
  // the hits at 374 and 714 fall and the one due at 1054 does not. With first, one more falls at
  // creation.
  expect(hits({})).toEqual([[340, 680], 120, 0, 0]);
  expect(hits({ first: 1 })).toEqual([[0, 340, 680], 180, 0, 0]);
  expect(hits({ hL: [1] })).toEqual([[340], 60, 0, 0]);
});

test("a shield of the other side holds off the hit and the end", () => {
  const { battle, pawn, leave } = scene({ dk1: 1, vp1: [50, 0], int: 1020, time: [1000, 0] });
  leave();
  battle.ShieldEnable(2, 1040);
  // The life is over at 1034, but the hit due at 1054 is held off, and that step returns before it
  // looks at the end. At 1088 no hit is due, so the totem goes without having struck.
  battle.runTo(1054);
  expect([pawn.hp, battle.totems.size]).toEqual([1000, 1]);
  battle.runTo(1088);
  expect([pawn.hp, battle.totems.size]).toEqual([1000, 0]);
});

test("heals by each target's hit points; summons and buffs follow", () => {
  const { battle, hero, leave } = scene(
    { dk1: 2, mh1: [2, 10, 0], tg1: 5, r1: 15, int: 34, time: [60, 0], b1: 7, bpro1: [100, 0] },
    { buffs: { 7: {} } },
  );
  hero.hp = 500;
  leave();
  battle.runTo(68);
  expect([hero.hp, hero.buffs!.get(7)!.caster]).toEqual([600, hero]);
});

test("no more than the row allows are alive", () => {
  const { battle, leave } = scene({ ln: 2 });
  leave();
  leave();
  leave();
  expect(battle.totems.size).toBe(2);
});

test("lives on as long as its caster holds a buff", () => {
  // A life of 0 would end the totem at its next update; while the buff of kind 8 is held, each
  // step moves the end to one past the current tick.
  const { battle, hero, leave } = scene({ time: [0, 0], xs: [1, 2, [8]] }, { buffs: { 7: { kind: 8 } } });
  battle.CreateBuff(hero, hero, 7);
  leave();
  battle.runTo(1000);
  expect(battle.totems.size).toBe(1);
  battle.RemoveBuffByID(hero, 7);
  battle.runTo(1034);
  expect(battle.totems.size).toBe(0);
});

// The numbers are the ms since the totem was left and the place expected then. With mS 300 the
// speed is 300 / 30 * 0.01 = 0.1 cells a tick, so 15 ticks from the hero at y 20 lead to 21.5;
// with ml 10, half of the 1020 ms leads from 30 to 35.
test.each<[string, Row, ms: number, x: number, y: number]>([
  ["stays", { po: 1 }, 510, 19, 30],
  ["flies ahead", { po: 3, ml: 10, time: [1020, 0] }, 510, 19, 35],
  ["flies past its point", { po: 4, ml: 20, time: [1020, 0] }, 510, 19, 30],
  ["flies to its point", { po: 5, mS: 300 }, 510, 19, 21.5],
  ["flies back to its caster", { po: 8, mS: 3000 }, 510, 19, 25],
  ["stays on the ground that scrolls", { po: 6 }, 340, 18, 29],
  ["goes with the ground from its caster", { po: 9 }, 340, 18, 19],
  ["follows its target", { po: 10 }, 510, 22, 33],
  ["circles the gun's place", { po: [11, 4, 90] }, 1020, 19, 24],
])("moves: %s", (_, row, ms, x, y) => {
  const { battle, pawn, leave } = scene(row);
  const totem = leave(19, 30, pawn);
  battle.sceneSpeedX = battle.sceneSpeedY = 0.1;
  pawn.x = 22;
  pawn.y = 33;
  battle.runTo(34 + ms);
  expect(totem.x).toBeCloseTo(x, 0);
  expect(totem.y).toBeCloseTo(y, 0);
});

test("what follows somebody ends at once when it was left at a mere place", () => {
  const { battle, pawn, leave } = scene({ po: 10 });
  leave(19, 30, pawn);
  leave(19, 30, { x: 19, y: 30 });
  battle.runTo(68);
  expect([...battle.totems.values()].map(({ target }) => target)).toEqual([pawn]);
});

test("out and back ends at the caster; homing goes on to the next enemy", () => {
  const back = scene({ po: 8, mS: 3000, time: [0, 0] });
  back.leave();
  // Ten cells out and ten back at one cell a tick take 20 updates, so the totem is still flying at
  // 600 and gone by 1000.
  back.battle.runTo(600);
  expect(back.battle.totems.size).toBe(1);
  back.battle.runTo(1000);
  expect(back.battle.totems.size).toBe(0);

  const homing = scene({ po: [5, 5000], mS: 3000 });
  homing.battle.pawn(19, 36);
  const totem = homing.leave();
  homing.battle.runTo(2000);
  expect([totem.x, totem.y, totem.pointTicks!.size]).toEqual([19, 36, 2]);
});

test("a share shield takes blows for all under it and leaves them the rest", () => {
  const { battle, hero, pawn, leave } = scene({
    dk1: 6,
    dkEx1: [1, 10, 0, 50, 1],
    tg1: 5,
    r1: 15,
    int: 2000,
    first: 1,
    time: [60, 0],
  });
  const ally = battle.hero(1, 15, 20);
  hero.hp = ally.hp = 500;
  leave();
  const [id, shield] = [...battle.shareShield][0]!;
  expect([shield.shield, ally.shareShields!.get(id)]).toEqual([200, 50]);
  // Of the pool of 200 the blow takes 100; the other 100 heal both heroes by 50 when the totem
  // ends.
  expect([battle.BeAttacked(pawn, hero), hero.hp, shield.shield]).toEqual([false, 500, 100]);
  battle.runTo(102);
  expect([hero.hp, ally.hp, battle.shareShield.size]).toEqual([550, 550, 0]);
});

test("a share shield that is used up ends its totem", () => {
  const { battle, hero, pawn, leave } = scene({ dk1: 6, dkEx1: [1, 1, 0, 0], tg1: 5, r1: 15, int: 2000, first: 1 });
  leave();
  battle.BeAttacked(pawn, hero);
  // The pool is 1 percent of 1000, so 10, yet it takes the whole blow: the hero's hit points stay
  // full.
  expect([hero.hp, hero.shareShields!.size, battle.shareShield.size, battle.totems.size]).toEqual([1000, 0, 0, 0]);
});
