import { describe, expect, test } from "vitest";
import { BattleAttackPriority, BattleMode } from "../../sim/enums";
import type { TestTables } from "../../sim/testing";
import type { BattleAgent, BattleInfo } from "../../sim/types";
import { BattleLogic_Mainline_Creater } from "../modes/BattleLogic_Mainline_Creater";
import { fighter, hero, run, start, waves } from "../testing";

const stage = { id: 1, level: 1, next: 1, time: [10, 10], reward: 100, ak: 0 };

/** A stage whose waves are lists of stageInfo rows. */
function mainLine(
  mlWave: number[][],
  rows: { [id: number]: object },
  more: object = {},
  tables: TestTables = {},
  info: Partial<BattleInfo> = {},
): BattleLogic_Mainline_Creater {
  const all = { stageInfo: waves(rows), stage: { 1: { ...stage, ...more } }, cycle: { 1: { mlWave } }, ...tables };
  return start(BattleLogic_Mainline_Creater, BattleMode.Mainline, all, { cycleId: 1, ...info });
}

const far = [27, 48, 27, 48];
const kill = (logic: BattleLogic_Mainline_Creater, count = logic.pawns.size) => {
  for (const pawn of [...logic.pawns.values()].slice(0, count)) logic.OnRoleDie(pawn);
};

describe("waves", () => {
  test("entries of the same time come in consecutive ticks, the lower id first", () => {
    const logic = mainLine([[2, 1]], { 1: { npc: [[1, 1]], area: far }, 2: { npc: [[1, 2]], area: far } });
    const counts = [34, 68].map((tick) => {
      run(logic, tick);
      return logic.pawns.size;
    });
    expect(counts).toEqual([1, 3]);
  });

  test("where waves wait, the next one comes once no pawn lives, and the later ones as much sooner", () => {
    const rows = {
      1: { npc: [[1, 1]], area: far },
      2: { npc: [[1, 1]], area: far },
      3: { npc: [[1, 1]], area: far, time: 3000 },
    };
    const logic = mainLine([[1], [2, 3]], rows, { next: 2, time: [5, 5] });
    run(logic, 7000);
    expect(logic.pawns.size).toBe(1);
    kill(logic);
    run(logic, 7038);
    expect([logic.pawns.size, logic.spawnPawnInfo.get(3)!.time]).toEqual([1, 7038 + 3000]);
  });

  test("of an unknown rank bring nobody, whether the wave has it or a group", () => {
    const rows = {
      1: { npc: [[1, 5]], building: [[5, 1]], rank: 3, area: far },
      2: { npc: [[7, 2]], if_G: 1, area: far },
    };
    const logic = mainLine([[1, 2]], rows, {}, { group: { 7: { rank: 0, npc: [[0, 0, 1, 1, 1, 3]] } } });
    run(logic, 68);
    expect([logic.pawns.size, logic.buildings.size, logic.spawnPawnInfo.size]).toEqual([0, 0, 0]);
  });

  test("a group closes in when half of it is left, and again at each half of that", () => {
    const logic = mainLine([[1]], { 1: { npc: [[4, 10]], area: far } }, {}, pawn4);
    run(logic, 34);
    const ranges = [5, 1, 2, 1].map((dead) => {
      kill(logic, dead);
      run(logic, logic.tick + 34);
      return [logic.pawns.size, logic.pawns.values().next().value!.atkRange];
    });
    expect(ranges).toEqual([
      [5, 5],
      [4, 5],
      [2, 4],
      [1, 3],
    ]);
  });
});

const row = { name: "", atk: 10, hp: 100, def: 0, cza: 0, cah: 0, as: 100, sM: 100, heroA: 2, type: 1, fT: 1 };
const pawn4 = { pawn: { 4: { ...row, aa: [5, 1, 1] } } };

test("heroes leave far pawns alone as long as more are to come", () => {
  const logic = mainLine([[1, 2]], { 1: { npc: [[2, 1]], area: far }, 2: { npc: [[2, 1]], area: far, time: 1000 } });
  const shooter = logic.heros.get(2)!;
  run(logic, 900);
  const before = shooter.target;
  run(logic, 1100);
  expect([before, shooter.target]).toEqual([undefined, logic.pawns.values().next().value]);
});

test("the first stage's ground starts for the eye alone, since no record says when", () => {
  const first = { stage: { 70101: { ...stage, id: 70101 } }, stageInfo: waves({ 1: { npc: [[1, 1]], area: far } }) };
  const logic = start(
    BattleLogic_Mainline_Creater,
    BattleMode.Mainline,
    { ...first, cycle: { 1: { mlWave: [[1]] } } },
    { cycleId: 1, stageID: 70101 },
  );
  run(logic, 34);
  const pawn = logic.pawns.values().next().value!;
  pawn.cantMove = 1;
  const before = [pawn.x, pawn.y, logic.groundX];
  logic.SceneBeginMove();
  run(logic, 340);
  expect([pawn.x, pawn.y, logic.groundX]).toEqual([before[0], before[1], 0.02]);
  expect(before[2]).toBe(0);
});

test("buildings that look for a target in the same tick all take the first one's choice", () => {
  const logic = mainLine([[1]], { 1: { building: [[5, 2]], area: [10, 40, 11, 40] } });
  run(logic, 34);
  const [first, second] = [...logic.buildings.values()] as [BattleAgent, BattleAgent];
  second.x = 26;
  for (const building of [first, second]) building.target = undefined;
  run(logic, 68);
  expect([first.target!.id, second.target]).toEqual([2, first.target]);
});

test("the gully swallows the pawns between its edges, except those it spares", () => {
  const logic = mainLine([[1]], { 1: { npc: [[2, 3]], area: [20, 40, 22, 40] } }, { gully: 100 });
  run(logic, 34);
  const [inside, outside, spared] = [...logic.pawns.values()] as [BattleAgent, BattleAgent, BattleAgent];
  Object.assign(inside, { x: 29, y: 53 });
  Object.assign(spared, { x: 29, y: 53, antiEnv: true });
  run(logic, 102);
  expect([...logic.pawns.values()]).toEqual([outside, spared]);
});

test("a boss goes for whom the battle's settings say", () => {
  const logic = mainLine([[1]], { 1: { npc: [[3, 2]], area: far } });
  run(logic, 34);
  const bosses = [...logic.pawns.values()];
  expect(bosses.map(({ atkPriority, target }) => [atkPriority, target!.id])).toEqual(
    Array(2).fill([BattleAttackPriority.MainlineBoss, 1]),
  );
});

describe("a stage of the main line", () => {
  test.each([
    ["with what is left over for the first", 100, [16, 14, 14, 14, 14, 14, 14]],
    ["at least one each", 3, [1, 1, 1, 1, 1, 1, 1]],
  ])("its gold goes to all enemies, %s", (_, reward, expected) => {
    const logic = mainLine([[1]], { 1: { npc: [[1, 6]], building: [[5, 1]], area: far } }, { reward });
    run(logic, 34);
    const gold = [...logic.pawns.values(), ...logic.buildings.values()].map(({ loot }) => loot![0]![1]);
    expect(gold).toEqual(expected);
  });

  test("a chest comes when the field is clear, everybody turns on it, and the stage ends after it", () => {
    const logic = mainLine([], {}, { ak: 100, adl: 5 });
    run(logic, 34);
    const chest = logic.pawns.values().next().value!;
    expect([chest.loot, logic.heros.get(2)!.target]).toEqual([[[5, 1]], chest]);
    expect(run(logic, 20000)).toBe(true);
    expect(logic.battleResult).toMatchObject({ win: true, battleTime: 15 });
  });

  test.each([
    ["a stage without the dash ends at once", {}, 34],
    ["a dash takes two seconds", { id: 1000 }, 2074],
  ])("%s", (_, more, end) => {
    const logic = mainLine([], {}, more);
    run(logic, 5000);
    expect(logic.battleResult).toMatchObject({ win: true, tick: end });
  });

  test("a hero who helps leaves before the stage ends, in place of the dash", () => {
    const help = { id: 1000, help: [1, 100, 15, 20] };
    const logic = mainLine([[1]], { 1: { npc: [[2, 1]], area: far } }, help, { heroNpc: { 1: npc } });
    run(logic, 1020);
    expect(logic.heros.size).toBe(3);
    kill(logic);
    run(logic, 5000);
    expect(logic.battleResult).toMatchObject({ win: true, tick: 2618 });
  });

  test.each([
    ["before the chest has come it is lost", [[1]], { ak: 100 }, false],
    ["after that it is won", [], { ak: 100 }, true],
  ])("when time runs out %s", (_, mlWave, more, win) => {
    const bSetting = { MAINLINE_BATTLE_TIME: 1000, CHESET_AUTO_DEAD: 60000 };
    const logic = mainLine(mlWave, { 1: { npc: [[2, 1]], area: far } }, more, { bSetting });
    run(logic, 5000);
    expect(logic.battleResult).toMatchObject({ win, tick: 1020 });
  });
});

const npc = { id: 1, name: "", type: 1, lb1: 1, lb2: 1, qu: 1, art: 1, aa: 5, as: 100, sM: 0, atk: 1, def: 0, hp: 100 };

test("speeds are recorded by the tick after which they were chosen, and a replay runs at them", () => {
  const speedBuff = { skillBuff: { 1002: { id: 1002, la: 9, kind: 9, time: [0, 0], str: 1 } } };
  const rows = { 1: { npc: [[2, 1]], area: far } };
  const logic = mainLine([[1]], rows, {}, speedBuff);
  run(logic, 340);
  for (const speed of [2, 1, 3]) logic.SetSpeedUpBattle(speed);
  logic.TickFrame = 51;
  run(logic, 391);
  expect([[...logic.speedOperate], logic.cannon!.buffs!.size]).toEqual([[[340, 3]], 1]);

  const replay = mainLine([[1]], rows, {}, speedBuff, { frames: logic.GetBattleFrames() });
  replay.BeginUpdate();
  for (let tick = 34; tick <= 340; tick += 34) replay.ReplayUpdate(tick);
  expect(replay.TickFrame).toBe(51);
  replay.ReplayUpdate(391);
  expect(replay.cannon!.buffs!.size).toBe(1);
});

test("a side without a main gun has its heroes under the same ids", () => {
  const logic = mainLine(
    [[1]],
    { 1: { npc: [[1, 1]], area: far } },
    {},
    {},
    {
      fighters: [{ ...fighter(hero(2)), cannon: undefined }],
    },
  );
  run(logic, 340);
  expect([...logic.heros.keys()]).toEqual([2]);
});
