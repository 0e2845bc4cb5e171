/*
 * Plays short tower battles and checks how pawns, the wall, the rollers, the main gun and the end
 * of a battle behave. `tower` starts a battle and runs its first tick, so the first wave's pawns
 * are there to be handed out; a test then puts them, the gun or the scroll into the state it needs
 * and runs on. The ticks given to `run` count from the battle's start, so they must grow within a
 * test.
 */
import { expect, test } from "vitest";
import { BattleAttr, BattleMode, BattleMotion } from "../../sim/enums";
import type { BattleAgent, BattleInfo } from "../../sim/types";
import { BattleLogic_Tower_Creater } from "../modes/BattleLogic_Tower_Creater";
import { fighter, hero, run, start, waves } from "../testing";

/** A tower floor with pawns of these rows at (20, 40), one wave more in a minute, and the castle around (15, 20). */
function tower(
  pawns: number[],
  info: Partial<BattleInfo> = {},
): { logic: BattleLogic_Tower_Creater; at: BattleAgent[] } {
  const area = [20, 40, 20, 40];
  // The second wave, still to come, keeps a battle from ending as cleared when a test's pawns die.
  const rows = { 1: { npc: pawns.map((id) => [id, 1]), area }, 2: { npc: [[1, 1]], area, time: 60000 } };
  const more = { stageInfo: waves(rows), tower: { 1: { lv: 1 } }, cycle: { 1: { wave: [1, 2] } } };
  const logic = start(BattleLogic_Tower_Creater, BattleMode.Tower, more, { stageName: "tower", cycleId: 1, ...info });
  run(logic, 34);
  return { logic, at: [...logic.pawns.values()] };
}

test("a pawn whose way leads into the wall stops there and attacks from where it is", () => {
  const { logic, at } = tower([1]);
  const pawn = at[0]!;
  // The wall's only cell lies before the main gun.
  Object.assign(pawn, { x: 15.5, y: 24.2, target: logic.cannon });
  run(logic, 1500);
  // A step from 24.2 to below 24 would enter the wall's cell; the pawn stays put instead and gets
  // ignoreAtkDis, so its attack no longer asks for reach.
  expect([pawn.y > 24, logic.cannon!.hurtCount > 0]).toEqual([true, true]);
});

test("the ground carries off pawns that cannot move, and a boss walks on", () => {
  const { logic, at } = tower([1, 3]);
  // Both stand close to the left edge, so that a short drift is enough to lose the one that is no
  // boss.
  for (const pawn of at) Object.assign(pawn, { x: 2.1, y: 40, cantMove: 1 });
  run(logic, 500);
  expect([...logic.pawns.values()]).toEqual([at[1]]);
  expect(at[1]!.x).toBeGreaterThan(2.1);
});

test("a pawn that is knocked back slides for a third of a second and then goes on", () => {
  const { logic, at } = tower([2]);
  const pawn = at[0]!;
  // With the ground at rest, no drift is added to the slide while cantMove is 1.
  logic.sceneSpeedSetX = logic.sceneSpeedSetY = 0;
  logic.PawnBeBeatBack(pawn, 20, 30);
  const seen = [300, 500].map((tick) => {
    run(logic, tick);
    return [pawn.y.toFixed(1), pawn.cantMove, pawn.cantAtk, pawn.cantSkill];
  });
  // At 300 ms each hold is counted once; by 500 ms the slide has taken back exactly what it added.
  expect(seen).toEqual([
    ["42.4", 1, 1, 1],
    ["42.7", 0, 0, 0],
  ]);
});

test("rollers crush all but bosses: before the bunker at all times, beside it for three seconds in ten", () => {
  const info = { fighters: [{ ...fighter(), cannon: { ID: 9, lv: 1, mainGunId: 1, stage: 1 } }] };
  // Each pair is a column, as at the castle's usual place, and a tick. Column 25 is deadly at any
  // time. Column 26 is so from 10000 to 13000 ms: 9962 and 13056 fall just outside, 10064 and
  // 12954 just inside.
  const dead = [
    [25, 5000],
    [26, 9962],
    [26, 10064],
    [26, 12954],
    [26, 13056],
  ].map(([x, tick]) => {
    const { logic, at } = tower([2, 3], info);
    // The pawns are moved one tick before the end, so that only the last tick can crush them.
    run(logic, tick! - 34);
    // The castle stands 4 cells left of and 12 below its usual place.
    for (const pawn of at) logic.ChangeCell(pawn, pawn.x | 0, pawn.y | 0, x! - 4, 26);
    run(logic, tick!);
    return at.map(({ motion }) => motion === BattleMotion.Die);
  });
  expect(dead).toEqual([
    [true, false],
    [false, false],
    [true, false],
    [true, false],
    [false, false],
  ]);
});

test("the main gun fires where the player touches until it aims by itself", () => {
  const { logic } = tower([2]);
  logic.OnTouchStart(20.5, 30.5);
  run(logic, 1500);
  logic.OnTouchEnd();
  run(logic, 2500);
  logic.SetAutoBattle(true);
  run(logic, 3500);
  // Two entries mean that nothing was aimed at between the end of the touch and the switch to
  // automatic.
  expect([...logic.cannonOperate.values()]).toEqual([
    { x: 20.5, y: 30.5 },
    { x: 20, y: 40 },
  ]);
});

test("a pawn that its own blow kills stays dead", () => {
  const { logic, at } = tower([1]);
  const pawn = at[0]!;
  // Enough thorns that the pawn's first blow at the gun kills it.
  logic.cannon!.attr[BattleAttr._thorns_] = 1e6;
  Object.assign(pawn, { x: logic.cannon!.x, y: logic.cannon!.y + 1, target: logic.cannon });
  run(logic, 2000);
  // A pawn that dies of its own blow must skip the return to idle at the attack's end, or it would
  // not keep this motion.
  expect(pawn.motion).toBe(BattleMotion.Die);
});

test.each<[string, boolean, (logic: BattleLogic_Tower_Creater) => void]>([
  [
    "clearing every wave wins",
    true,
    (logic) => {
      // Both must be empty: waves still to come hold the battle open even on a field without
      // pawns.
      logic.spawnPawnInfo.clear();
      logic.pawns.clear();
    },
  ],
  ["the fall of the castle loses", false, (logic) => logic.heros.clear()],
  ["giving up loses", false, (logic) => logic.SetSurrender(true)],
  [
    "running out of time loses",
    false,
    (logic) => {
      // One less than the next tick, 68, so time is up exactly there.
      logic.battleTime = 67;
    },
  ],
])("%s", (_, win, happens) => {
  const { logic } = tower([2], { id: 9, fighters: [{ ...fighter(hero(3)), name: "老板" }] });
  happens(logic);
  expect(run(logic, 68)).toBe(true);
  expect(logic.battleResult).toMatchObject({ win, id: 9, tick: 68, battleTime: 1, totalTime: 0 });
  expect(logic.battleResult!.stat).toMatchObject([{ playerName: "老板", hero: [{ gridId: 3 }], gun: [{ id: 9 }] }]);
});
