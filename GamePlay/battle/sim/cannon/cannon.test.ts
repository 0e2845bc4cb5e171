/*
 * Runs main guns in a test battle and checks what they leave behind: the bullets in `logic.fired`
 * and the recorded points in `logic.cannonOperate`. Each test builds its gun with `gunBattle`,
 * steps time with `logic.run` and compares ticks and end points. A gun must exist before
 * `InitCannonBehavior`, which reads its row and picks its way of shooting.
 */
import { expect, test } from "vitest";
import type { BattleAgent } from "../BattleAgent";
import { BattleDirection, BattleMode } from "../enums";
import { addPawn, type TestBattle, testBattle } from "../testing";

const bulletEffect = { 5: { fs: 1, type: 1 }, 6: { fs: 1, type: 1 }, 7: { type: 1 } };
const base = { dk: 150, fe: [5], fs: 10, skill: [] };

/** A gun of 1 attack a second at (15, 20) and an enemy at (15.04, 30). */
function gunBattle(
  mainGun: object,
  mode = BattleMode.Mainline,
): { logic: TestBattle; gun: BattleAgent; enemy: BattleAgent } {
  // Fields given by a test replace those of `base`; without them `dk` 150 makes a damage ratio of
  // 1.5.
  const logic = testBattle({ mainGun: { 1: { ...base, ...mainGun } }, bulletEffect }, { mode });
  const gun = logic.CreateHeroCannon(1, 9, 0, 15, 20, { ID: 9, lv: 1, mainGunId: 1 });
  const enemy = addPawn(logic, 15.04, 30, { hp: 1e6 });
  logic.InitCannonBehavior();
  return { logic, gun, enemy };
}

const shots = (logic: TestBattle) => logic.fired.map(({ D, bt, ex, ey }) => [D, bt, ex, ey] as const);

test("a touch is fired at when the next shot is due, and recorded", () => {
  const { logic, gun } = gunBattle({ dt: [1] });
  // The gun's first turn, at tick 34, passes without a touch but still starts the wait of 1000 ms.
  // The next turn is therefore the first tick from 1034 on, which is 1054.
  logic.run(34);
  logic.DoCannonAction(20, 20);
  logic.run(1000);
  expect(shots(logic)).toEqual([]);
  logic.run(1200);
  // Firing uses up the touch, so the turn at 2074 adds no second shot.
  logic.run(3000);
  expect(shots(logic).map(([, ...shot]) => shot)).toEqual([[1054, 20, 20]]);
  expect([...logic.cannonOperate]).toEqual([[1054, { x: 20, y: 20 }]]);
  expect(gun.dir).toBe(BattleDirection.Right);
  expect(logic.fired[0]!.damagePro).toBe(1.5);
});

test("by itself it aims at its target to a tenth of a cell; a replay fires the same shots", () => {
  const { logic, gun } = gunBattle({ dt: [1] });
  gun.auto = true;
  logic.run(2100);
  const live = shots(logic).map(([, ...shot]) => shot);
  expect(live).toEqual([34, 1054, 2074].map((tick) => [tick, 15, 30]));

  const replay = gunBattle({ dt: [1] });
  replay.logic.isReplay = true;
  // The replay's gun stays off `auto`, because `aimSelf` asks for that first and would never read
  // the record.
  replay.logic.cannonOperate = logic.cannonOperate;
  replay.logic.run(2100);
  expect(shots(replay.logic).map(([, ...shot]) => shot)).toEqual(live);
});

test("a burst scatters its bullets, one every few ticks", () => {
  // Three bullets two ticks apart leave at 34, 102 and 170. They scatter about (15, 28), 8 cells
  // along the line of fire, and each takes two random draws.
  const { logic, gun } = gunBattle({ dt: [2, 1], bn: [3, 2] });
  gun.auto = true;
  logic.run(400);
  expect(shots(logic).map(([, tick]) => tick)).toEqual([34, 102, 170]);
  for (const [, , x, y] of shots(logic)) {
    expect(Math.abs(x - 15)).toBeLessThanOrEqual(0.5);
    expect(Math.abs(y - 28)).toBeLessThanOrEqual(0.5);
  }
  expect(logic.draws).toBe(6);
});

test("a fan spreads evenly about the line of fire", () => {
  // Three bullets 30 degrees apart fly at 60, 90 and 120 degrees over 10 cells, so the outer ones
  // end 5 cells aside and 8.7 up.
  const { logic, gun } = gunBattle({ dt: [3, 30], bn: [3] });
  gun.auto = true;
  logic.run(34);
  const rounded = shots(logic).map(([, , x, y]) => [Number(x.toFixed(1)), Number(y.toFixed(1))]);
  expect(rounded).toEqual([
    [20, 28.7],
    [15, 30],
    [10, 28.7],
  ]);
});

test("every third shot brings a bonus bullet", () => {
  const { logic, gun } = gunBattle({ dt: [1], addFe: [6], addTimes: 3, addA: 50 });
  gun.auto = true;
  logic.run(3000);
  // The bonus bullet is fired before the ordinary one of the same shot, hence 0.5 ahead of the
  // last 1.5.
  expect(logic.fired.map(({ damagePro }) => damagePro)).toEqual([1.5, 1.5, 0.5, 1.5]);
});

test("some guns only hit their target, and keep still without one", () => {
  const { logic, gun, enemy } = gunBattle({ dt: [5], fe: [7] });
  gun.auto = true;
  logic.run(1100);
  expect(logic.fired.map(({ target }) => target)).toEqual([enemy, enemy]);
  enemy.hp = 0;
  logic.OnRoleDie(enemy);
  logic.run(5000);
  expect(logic.fired).toHaveLength(2);
});

test("the other side's gun fires only by itself, and records nothing", () => {
  const { logic } = gunBattle({ dt: [1] }, BattleMode.Arena);
  const gun = logic.CreateHeroCannon(2, 9, 0, 20, 40, { ID: 9, lv: 1, mainGunId: 1 });
  logic.CannonFindAutoTarget2 = () => logic.cannon;
  // Called again because the second gun was created after `gunBattle` had made its call.
  logic.InitCannonBehavior();
  logic.run(1100);
  expect(logic.fired).toEqual([]);
  gun.auto = true;
  // The idle turn at 1054 has already pushed the next one to 2074, so just one shot fits in.
  logic.run(2100);
  expect(logic.fired.map(({ caster }) => caster)).toEqual([gun]);
  expect(logic.cannonOperate.size).toBe(0);
});
