import { afterEach, expect, test, vi } from "vitest";
import { BattleLogic } from "./BattleLogic";
import { BattleAttackState, BattleMode, BattleMotion } from "./enums";
import { setBattleLog } from "./log";
import { addHero, testBattle } from "./testing";
import type { BattleResultRecord, BattleSideStat } from "./types";

afterEach(() => setBattleLog({}));

test("a mode without a logic is reported", () => {
  const error = vi.fn();
  setBattleLog({ error });
  expect(BattleLogic.create(BattleMode.None)).toBeUndefined();
  expect(error).toHaveBeenCalledWith("BattleLogic.create mode: 0 not found");
});

test("what the stage and the line-ups decide at the start", () => {
  const tables = { stage: { 1: { morale: 3 } }, heroStage: { 4: { bunker: 2 } } };
  const cannon = (stage: number) => ({ cannon: { ID: 9, lv: 1, mainGunId: 1, stage } });
  const main = testBattle(tables, { fighters: [cannon(4)], time: 0 });
  expect([main.battleInfo.morale, main.battleTime]).toEqual([3, 0]);
  expect([main.bunkerArtIndex1, main.bunkerArtIndex2]).toEqual([2, 1]);
  const arena = testBattle(tables, { mode: BattleMode.Arena, morale: 2, fighters: [cannon(0), {}] });
  expect([arena.battleInfo.morale, arena.battleTime]).toEqual([2, 180000]);
  expect([arena.bunkerArtIndex1, arena.bunkerArtIndex2]).toEqual([1, 3]);
  expect(() => testBattle({}, { stageID: 2 })).toThrow("no stage 2");
  expect(testBattle({}, { mode: BattleMode.Arena, stageID: 2 }).stageD).toEqual({});
});

test("the check string sums up both sides", () => {
  const unit = (damage: number, hurt: number) => ({
    id: 1,
    gridId: 1,
    level: 1,
    hp: 1,
    heal: 0,
    shield: 0,
    damage,
    hurt,
  });
  const side = (gun: number[][], hero: number[][]): BattleSideStat => ({
    gun: gun.map(([damage, hurt]) => unit(damage!, hurt!)),
    hero: hero.map(([damage, hurt]) => unit(damage!, hurt!)),
    skill: [],
  });
  const result = (tick: number, ...stat: BattleSideStat[]): BattleResultRecord => ({
    win: true,
    tick,
    battleTime: 1,
    totalTime: 0,
    stat,
  });
  const logic = testBattle();
  const whole = result(
    340,
    side(
      [[120, 9]],
      [
        [30, 9],
        [0, 9],
      ],
    ),
    side(
      [[9, 50]],
      [
        [9, 4],
        [9, 6],
      ],
    ),
  );
  const withoutGuns = result(
    68,
    side(
      [],
      [
        [3, 9],
        [0, 9],
      ],
    ),
  );
  expect(logic.GetDamageString(whole)).toBe("win: true tick: 340 120 30 0 | 50 4 6 ");
  expect(logic.GetDamageString(withoutGuns)).toBe("win: true tick: 683 0 ");
  expect(logic.GetDamageString({ ...result(0), rounds: [withoutGuns, withoutGuns] })).toBe(
    "win: true tick: 683 0 win: true tick: 683 0 ",
  );
});

test("a locked motion gives way only to death", () => {
  const logic = testBattle();
  const hero = addHero(logic, 1, 15, 20, { lockMotion: BattleMotion.Skill, atkState: BattleAttackState.BeforeAttack });
  logic.ChangeMotion(hero, BattleMotion.Attack);
  expect(hero.motion).toBe(BattleMotion.Idle);
  logic.ChangeMotion(hero, BattleMotion.Die);
  expect([hero.motion, hero.atkState]).toEqual([BattleMotion.Die, BattleAttackState.None]);
});

test("sums of hit points are refreshed every 200 ms, numbers to show never run out", () => {
  const logic = testBattle();
  const hero = addHero(logic, 1, 15, 20);
  logic.heros.set(hero.id, hero);
  expect(logic.GetHerosHP()).toBe(1000);
  hero.hp = 1;
  logic.tick = 199;
  expect(logic.GetHerosHP()).toBe(1000);
  logic.tick = 200;
  expect(logic.GetHerosHP()).toBe(1);

  for (let i = 0; i < 51; i++) logic.addDamageRow(hero, i, 1, 0);
  expect(logic.DamageArray).toHaveLength(100);
  expect(logic.DamageArray[50]).toMatchObject({ id: hero.id, amount: 50 });
});

test("a cleared battle starts again as a new one does", () => {
  const play = (logic = testBattle()) => {
    const [a, b] = [addHero(logic, 1, 15, 20), addHero(logic, 2, 15, 25, { attr: { _dodge_: 500 } })];
    for (let i = 0; i < 20; i++) logic.FireBullet(a, b);
    logic.run(1000);
    return { logic, end: [a.id, b.id, b.hp, logic.agents.size, logic.bullets.size, logic.tick] };
  };
  const { logic, end } = play();
  logic.Clear();
  logic.battleRandom.SetSeed(1234);
  logic.Init(logic.battleInfo);
  expect(play(logic).end).toEqual(end);
});

test("the battle log names who did what while it is on", () => {
  const logic = testBattle();
  const [a, b] = [addHero(logic, 1, 15, 20), addHero(logic, 2, 15, 25)];
  logic.BeAttacked(a, b);
  expect(logic.damageLog).toBe("");
  logic.debugLog = true;
  logic.BeAttacked(a, b);
  expect(logic.damageLog).toContain(`[${a.id} ]`);
  expect(logic.damageLog).toContain("血量降低100");
});
