import { describe, expect, test } from "vitest";
import type { BattleAgent } from "../BattleAgent";
import { BattleBulletType } from "../enums";
import { addHero, addPawn, type TestBattle, testBattle } from "../testing";

const straight = 1;
const beam = 3;
const flash = 4;

/** Ticks at which the agent was hurt, and what it lost. */
function hurts(logic: TestBattle, agent: BattleAgent, until: number): [tick: number, lost: number][] {
  const found: [number, number][] = [];
  while (logic.tick < until) {
    const { hp } = agent;
    logic.run(logic.tick + 1);
    if (agent.hp < hp) found.push([logic.tick, hp - agent.hp]);
  }
  return found;
}

describe("a bullet hits once, when it arrives", () => {
  // 5 cells at 10 cells a second.
  test.each([
    [straight, {}, 510],
    [flash, {}, 510],
    [beam, {}, 34],
    [straight, { _atkSpeed_pro_: 1000 }, 272],
  ])("path %i %o at %i ms", (type, attr, arrival) => {
    const logic = testBattle({ bulletEffect: { 1: { type } } });
    const a = addHero(logic, 1, 15, 20, { attr });
    const b = addHero(logic, 2, 15, 25);
    logic.FireBullet(a, b, undefined, undefined, 0.5);
    expect(hurts(logic, b, 3000)).toEqual([[arrival, 50]]);
    expect(logic.bullets.size).toBe(0);
    expect(logic.asked.map(([code]) => code)).toEqual([11, 23, 24, 31, 8, 28, 30, 32]);
  });

  test("not when it flies to a point, belongs to a skill, or its shooter died", () => {
    const logic = testBattle();
    const [a, dead] = [addHero(logic, 1, 15, 20), addHero(logic, 1, 16, 20)];
    const b = addHero(logic, 2, 15, 25);
    logic.FireBullet(a, undefined, b.x, b.y);
    logic.FireBullet(a, b, b.x, b.y, 1, undefined, undefined, 20, BattleBulletType.Skill);
    logic.FireBullet(dead, b);
    dead.hp = 0;
    logic.run(1000);
    expect([b.hp, logic.bullets.size]).toEqual([1000, 0]);
  });
});

test("an agent of several bullets shoots the one of its blow, else one by a draw of its own", () => {
  const logic = testBattle({ bulletEffect: { 2: { type: 1 } } });
  const a = addHero(logic, 1, 15, 20, { bullet: [1, 2] });
  const b = addHero(logic, 2, 15, 25);
  const row = (index?: number) => logic.FireBullet(a, b, 0, 0, 1, index)!.D;
  const [first, second] = [row(0), row(1)];
  expect(first).not.toBe(second);
  expect(new Set(Array.from({ length: 50 }, () => row()))).toEqual(new Set([first, second]));
  expect(logic.draws).toBe(0);
  a.buffBullet = 2;
  expect(row(0)).toBe(second);
});

test("spent bullets are fired again, the oldest first", () => {
  const logic = testBattle();
  const a = addHero(logic, 1, 15, 20);
  const b = addHero(logic, 2, 15, 25);
  for (const at of [22, 24]) logic.FireBullet(a, undefined, 15, at);
  logic.run(1000);
  expect([1, 2, 3].map(() => logic.FireBullet(a, b)!.id)).toEqual([0, 1, 2]);
});

describe("a flight prop strikes whom it touches", () => {
  /** Three enemies along its way, the first two side by side. */
  function shoot(row: object): number[] {
    const logic = testBattle({ bulletEffect: { 5: { fs: 1, type: 1, time: 2000, ...row } } });
    const gun = addHero(logic, 1, 15, 20);
    const enemies = [
      [15, 24],
      [15.1, 24],
      [15, 30],
    ].map(([x, y]) => addPawn(logic, x!, y!, { hp: 1000 }));
    logic.FireFlightProps(gun, 15, 40, 1, undefined, 5);
    logic.run(3000);
    expect(logic.flightProps.size + logic.bullets.size).toBe(0);
    return enemies.map(({ hp }) => 1000 - hp);
  }

  test.each([
    ["one and ends", { aim: 1 }, [100, 0, 0]],
    ["all it reaches at once and ends", {}, [100, 100, 0]],
    ["everyone once when it pierces", { pt: 1 }, [100, 100, 100]],
    ["and jumps to the next, back and forth", { aim: 1, pt: 2, par: [3, 2] }, [200, 100, 0]],
  ])("%s", (_, row, lost) => {
    expect(shoot(row)).toEqual(lost);
  });

  test("but does not jump at odd ticks", () => {
    const logic = testBattle({ bulletEffect: { 5: { fs: 1, type: 1, time: 2000, aim: 1, pt: 2, par: [3, 2] } } });
    const pawns = [15, 15.1].map((x) => addPawn(logic, x, 24, { hp: 1000 }));
    logic.tick = 1;
    logic.FireFlightProps(addHero(logic, 1, 15, 20), 15, 40, 1, undefined, 5);
    logic.run(3000);
    expect(pawns.map(({ hp }) => hp)).toEqual([900, 1000]);
  });
});

test("a rebounding prop turns at the edge it crossed; others leave the field for good", () => {
  const logic = testBattle({ bulletEffect: { 5: { fs: 1, type: 1, rb: 1 }, 6: { fs: 1, type: 1, time: 9000 } } });
  const gun = addHero(logic, 1, 29, 20);
  const speed = 0.5 / 0.034;
  const prop = logic.FireFlightProps(gun, 40, 20, 1, undefined, 5, speed)!;
  prop.x = 29.8;
  logic.run(34);
  expect(prop.x).toBeCloseTo(29.3);
  expect(prop.vx).toBeCloseTo(-0.5);
  logic.FireFlightProps(gun, 40, 20, 1, undefined, 6, speed);
  logic.run(34 * 20);
  expect([...logic.flightProps.values()]).toEqual([prop]);
});

test("a main gun hits by the kind and the distance of its target, never below nothing", () => {
  const logic = testBattle();
  const gun = addHero(logic, 1, 15, 20, { cannon: true, damagePro2: new Map([[1, 1.5]]), damagePro3: [2, 20] });
  const far = addPawn(logic, 15, 32);
  const bullet = logic.FireBullet(gun, far)!;
  expect(logic.GetDisDamagePro(gun, far)).toBe(0.2);
  expect(logic.GetBulletDamagePro(gun, bullet, far)).toBeCloseTo(2.7);
  gun.damagePro4 = [1, 30];
  expect(logic.GetDisDamagePro(gun, far)).toBeCloseTo(0.08);
  gun.damagePro4 = [100, 900];
  expect(logic.GetBulletDamagePro(gun, bullet, far)).toBe(0);
});

test("a bunker's shield stands for its time", () => {
  const logic = testBattle();
  logic.ShieldEnable(2, 100);
  logic.run(68);
  expect(logic.shieldEnable[2]).toBe(true);
  logic.run(102);
  expect(logic.shieldEnable[2]).toBe(false);
});
