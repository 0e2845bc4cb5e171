/*
 * Checks the modes in which defenders stand below and pawns come from above: whom each side aims
 * at, when waves come, and how the fights end. `kpi`, `gold` and `guildBoss` each build a small
 * stage; the latter two also run its first tick of 34 ms, after which the pawns are there. Tests
 * then edit hit points, places or maps directly and run on to see what the following tick makes of
 * it. A death made by hand needs `OnRoleDie` as well where the searches must forget the agent.
 */
import { describe, expect, test } from "vitest";
import { BattleMode } from "../../sim/enums";
import type { TestTables } from "../../sim/testing";
import type { BattleAgent, BattleInfo } from "../../sim/types";
import { BattleLogic_DungeonCoin_Creater } from "../modes/BattleLogic_DungeonCoin_Creater";
import { BattleLogic_DungeonKpi_Creater } from "../modes/BattleLogic_DungeonKpi_Creater";
import { BattleLogic_UBoss_Creater } from "../modes/BattleLogic_UBoss_Creater";
import { fighter, hero, run, start, waves } from "../testing";

/**
 * One row of 16 columns, so a filling wave of 16 puts one pawn in each.
 */
const area = [12, 40, 27, 40];

/** A guest at (19, 20), three heroes at (12, 17), (18, 17) and (24, 17), and waves from above. */
function kpi(
  rows: { [id: number]: object },
  more: object = {},
  tables: TestTables = {},
): BattleLogic_DungeonKpi_Creater {
  // `more` is spread last, so a test can add to the stage or replace its defaults.
  const stage = { lv: 1, wave: Object.keys(rows).map(Number), xl: 1, lv1: 1, wz: [19, 20], ...more };
  const all = { stageInfo: waves(rows), stageResjx: { 1: stage }, ...tables };
  const fighters = [fighter(hero(1), hero(3), hero(5))];
  return start(BattleLogic_DungeonKpi_Creater, BattleMode.DungeonKpi, all, { fighters });
}

/**
 * By seat the heroes come from left to right: columns 12, 18 and 24.
 */
const heroes = (logic: BattleLogic_DungeonKpi_Creater) => [1, 3, 5].map((seat) => bySeat(logic, seat));
const bySeat = (logic: BattleLogic_DungeonKpi_Creater, seat: number) =>
  [...logic.agents.values()].find(({ gridId }) => gridId === seat)!;
const targets = (logic: BattleLogic_DungeonKpi_Creater) =>
  heroes(logic).map(({ target }) => target && [target.x, target.y]);

describe("heroes", () => {
  test("take the lowest row first, then what is on their own side, and leave each other's pawns alone", () => {
    // The guest, who chooses first, takes the other pawn of the lower row.
    const logic = kpi({ 1: { npc: [[2, 16]], area }, 2: { npc: [[2, 2]], area: [20, 30, 21, 30] } });
    run(logic, 34);
    // The guest leaves one pawn in row 30, which goes to the right hero. The other two take row
    // 40, each the pawn in its own column, 12 and 18.
    expect(targets(logic)).toEqual([
      [12, 40],
      [18, 40],
      [21, 30],
    ]);
  });

  test("look around from beside the field too", () => {
    const logic = kpi({ 1: { npc: [[2, 16]], area } });
    const summoned = logic.CreateHero(1, 1, 0, 29, 30);
    // `CreateHero` is followed by the same entry in `heros` that `join` makes. Column 29 lies
    // right of the wave, whose last column is 27.
    logic.heros.set(summoned.id, summoned);
    run(logic, 34);
    expect(summoned.target?.x).toBe(24);
  });

  test("share pawns once there are fewer than defenders", () => {
    const logic = kpi({ 1: { npc: [[2, 1]], area: [20, 30, 20, 30] } });
    run(logic, 34);
    expect(targets(logic)).toEqual(Array(3).fill([20, 30]));
  });
});

describe("pawns", () => {
  test("go for the guest, then for the foremost hero, then for the main gun", () => {
    const logic = kpi({ 1: { npc: [[2, 1]], area } });
    run(logic, 34);
    const pawn = logic.pawns.values().next().value!;
    const seen = [pawn.target];
    const [left, middle, right] = heroes(logic) as [BattleAgent, BattleAgent, BattleAgent];
    // The pawns come from row 40, so a hero at 18 is nearer to them than those at 17.
    middle.y = 18;
    // The guest dies first and all three heroes after that, which leaves just the gun for the last
    // search.
    for (const dead of [[logic.baseHero!], [left, middle, right]]) {
      for (const agent of dead) {
        agent.hp = 0;
        logic.OnRoleDie(agent);
      }
      // Without a target the pawn has to search again, and `UpdatePawns` at the same tick makes it
      // do so with no time passing.
      pawn.target = undefined;
      logic.UpdatePawns(logic.tick);
      seen.push(pawn.target);
    }
    expect(seen).toEqual([logic.baseHero, middle, logic.cannon]);
  });

  test("do not go for a hero that died away from its place", () => {
    const logic = kpi({ 1: { npc: [[2, 1]], area: [12, 40, 12, 40] } });
    run(logic, 34);
    const pawn = logic.pawns.values().next().value!;
    const [left, middle] = heroes(logic) as [BattleAgent, BattleAgent];
    logic.baseHero!.hp = 0;
    logic.OnRoleDie(logic.baseHero!);
    // The hero is moved without `ChangeCell`, as a skill might do, so it is still listed under
    // column 12, right where the pawn stands. Its death has to clear every column; clearing only
    // column 25 would leave a dead hero to be found.
    Object.assign(left, { x: 25, y: 30, hp: 0 });
    logic.OnRoleDie(left);
    pawn.target = undefined;
    logic.UpdatePawns(logic.tick);
    expect(pawn.target).toBe(middle);
  });
});

test("where waves are hurried, the next one comes at once when the field is empty", () => {
  const rows = { 1: { npc: [[2, 1]], area, time: 20000 }, 2: { npc: [[2, 1]], area, time: 25000 } };
  const logic = kpi({ ...rows, 3: { npc: [[2, 1]], area } }, { tq: 1 });
  // Waves are not brought forward before 1000 ms, so the field is emptied after that.
  run(logic, 1020);
  for (const pawn of logic.pawns.values()) logic.OnRoleDie(pawn);
  run(logic, 1088);
  // At tick 1054 wave 1 is 20000 - 1054 = 18946 ms early. It comes at once, and wave 2 moves from
  // 25000 to 6054, keeping its distance of 5000.
  expect([logic.pawns.size, logic.spawnPawnInfo.get(2)!.time]).toEqual([1, 1054 + 5000]);
});

test.each<[string, boolean, (logic: BattleLogic_DungeonKpi_Creater) => void]>([
  ["no pawn and no wave is left", true, (logic) => logic.pawns.clear()],
  ["guest and last pawn fall together", false, (logic) => [logic.pawns.clear(), (logic.baseHero!.hp = 0)]],
])("the performance dungeon when %s: won is %s", (_, win, happens) => {
  const logic = kpi({ 1: { npc: [[2, 1]], area } });
  run(logic, 34);
  happens(logic);
  run(logic, 68);
  expect(logic.battleResult).toMatchObject({ win, tick: 68 });
});

test("the bar of the crowd is full when all have come, however high their spirits", () => {
  // The morale here is part of the stage row, not of the battle info.
  const logic = kpi({ 1: { npc: [[2, 3]], area } }, { morale: 2.5 });
  run(logic, 34);
  expect([logic.pawns.size, logic.GetPawnsHP()]).toEqual([3, logic.GetPawnsMaxHP()]);
});

describe("the gold dungeon", () => {
  function gold(): BattleLogic_DungeonCoin_Creater {
    const stage = { lv: 1, gw1: 2, sgk: [19, 40], mb: 1, qy: [16, 38, 22, 38], jc: 50 };
    const logic = start(BattleLogic_DungeonCoin_Creater, BattleMode.DungeonCoin, { stageResjb: { 1: stage } });
    run(logic, 34);
    return logic;
  }

  test("its escorts have their share of the rich pawn's strength, and nobody can aim at them", () => {
    const logic = gold();
    const [main, ...escorts] = logic.pawns.values();
    // The rich pawn is first in the map because it was made first. The escorts have moved a little
    // by now, hence the rounding; 16 and 22 are the outer columns of `qy`.
    expect(escorts.map(({ hp, x }) => [hp, Math.round(x)])).toEqual([
      [50, 16],
      [50, 22],
    ]);
    // A hero without a target passes too; what must not happen is that one aims at an escort.
    expect([...logic.heros.values()].map(({ target }) => target ?? main)).toEqual([main, main]);
    expect(logic.CannonFindAutoTarget()).toBe(main);
  });

  test("killing the rich pawn wins, whoever else is left", () => {
    const logic = gold();
    logic.mainPawn!.hp = 0;
    logic.OnRoleDie(logic.mainPawn!);
    // With the heroes gone as well and the escorts still there, the rich pawn's death alone must
    // decide.
    logic.heros.clear();
    run(logic, 68);
    expect(logic.battleResult).toMatchObject({ win: true, tick: 68 });
  });
});

describe("the guild boss", () => {
  const rage = { skillBuff: { 1003: { id: 1003, la: 9, kind: 9, time: [0, 0], str: 1 } } };

  function guildBoss(info: Partial<BattleInfo> = {}): BattleLogic_UBoss_Creater {
    const stage = { lv: 1, wave: [], boss: [1], xt: 1000, w: 1000, sj: 100 };
    const tables = { ghboss: { 1: stage }, stageInfo: waves({ 1: { npc: [[3, 1]], area } }), ...rage };
    const fighters = [fighter(hero(1)), { guildBossDhp: 400_000, guildBossUpHp: 100_000 }];
    const logic = start(BattleLogic_UBoss_Creater, BattleMode.UBoss, tables, { fighters, ...info });
    run(logic, 34);
    return logic;
  }

  test("the fight ends with what it may deal at most, beyond the wounds of earlier fights", () => {
    const logic = guildBoss();
    // 600,000 is what is left after the 400,000 of `guildBossDhp`, so the boss starts at 1,000,000
    // less its earlier wounds.
    const before = logic.mainPawn!.hp;
    logic.mainPawn!.hp = 450_000;
    run(logic, 68);
    // The boss was brought down by 150,000 in this fight, but no more than the 100,000 of
    // `guildBossUpHp` is counted.
    expect([before, logic.battleResult!.stat![0]!.dhp]).toEqual([600_000, 100_000]);
  });

  test("the boss rages by whole steps of what it lost", () => {
    const logic = guildBoss();
    // Each value gets a tick of its own, as the stacks follow the hit points tick by tick. The
    // largest loss, 35,000, stays below the limit that would end the fight.
    const stacks = [575_000, 566_000, 565_000].map((hp) => {
      logic.mainPawn!.hp = hp;
      run(logic, logic.tick + 34);
      return logic.mainPawn!.buffs!.get(1003)!.count;
    });
    // Losing 9,000 more between the first two values adds nothing, while the last 1,000 completes
    // a step.
    expect(stacks).toEqual([2, 2, 3]);
  });

  test("a fight that was given up counts too", () => {
    const logic = guildBoss();
    logic.SetSurrender(true);
    run(logic, 68);
    // Giving up is a win here with no damage counted, unlike in the line-up fights, where it
    // loses.
    expect(logic.battleResult).toMatchObject({ win: true, stat: [{ dhp: 0 }] });
  });
});
