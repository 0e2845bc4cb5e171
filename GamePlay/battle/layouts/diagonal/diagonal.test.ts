/*
 * Plays line-up against line-up, first as single arena fights and then as matches of several
 * rounds. Agents are made in a fixed order, so the tests name them by plain ids. Outcomes are
 * forced by emptying or editing the maps of a running fight, and the next tick has to notice. In a
 * match the rounds are separate logic objects that share one `serverInfo`; what a round writes
 * there is what the next one starts from.
 */
import { describe, expect, test } from "vitest";
import { BattleMode } from "../../sim/enums";
import type { BattleInfo, ServerBattleInfo } from "../../sim/types";
import { BattleLogic_Arena_Creater } from "../modes/BattleLogic_Arena_Creater";
import { BattleLogic_JWDuel_Creater } from "../modes/BattleLogic_JWDuel_Creater";
import { BattleLogic_JWKOF_Creater } from "../modes/BattleLogic_JWKOF_Creater";
import { fighter, hero, run, start } from "../testing";

const arena = (info: Partial<BattleInfo> = {}) =>
  start(
    BattleLogic_Arena_Creater,
    BattleMode.Arena,
    {},
    {
      fighters: [fighter(hero(2), hero(5)), fighter(hero(1), hero(3))],
      ...info,
    },
  );

test("each side has seven agent ids, whoever comes; heroes take the posts of their seats", () => {
  const logic = arena();
  const at = (agents: typeof logic.heros) => [...agents.values()].map(({ id, x, y }) => [id, x, y]);
  // Camp 1 makes its gun as 1 and its heroes as 2 and 3, and the four empty places use up 4 to 7.
  // Camp 2 therefore starts at 8. Its seats count from 7, so seat 1 is key 8 and seat 3 is key 10.
  expect([...logic.gridHeroId[1], ...logic.gridHeroId[2]]).toEqual([
    [7, 1],
    [2, 2],
    [5, 3],
    [14, 8],
    [8, 9],
    [10, 10],
  ]);
  // The other side's seats 1 and 3 are changed over.
  expect(at(logic.heros)).toEqual([
    [1, 15, 19],
    [2, 12, 17],
    [3, 18, 17],
  ]);
  expect(at(logic.enemyHeros)).toEqual([
    [8, 23, 38],
    [9, 22, 36],
    [10, 18, 36],
  ]);
});

test("heroes find their opponents by agent id, guns by seat, and neither takes the dead", () => {
  const logic = arena();
  run(logic, 34);
  const targets = [logic.heros.get(2)!.target!.id, logic.enemyHeros.get(9)!.target!.id];
  const gunTargets = [logic.CannonFindAutoTarget()!.id, logic.CannonFindAutoTarget2()!.id];
  // The gun looks up its seat's id among the living, so 10 has to leave `enemyHeros` before the
  // search goes on to 9.
  logic.OnRoleDie(logic.enemyHeros.get(10)!);
  expect([targets, gunTargets, logic.CannonFindAutoTarget()!.id]).toEqual([[10, 3], [10, 2], 9]);
});

test.each<[string, boolean, (logic: BattleLogic_Arena_Creater) => void]>([
  ["the other side has fallen", true, (logic) => logic.enemyHeros.clear()],
  [
    "both sides fell together",
    false,
    (logic) => {
      logic.heros.clear();
      logic.enemyHeros.clear();
    },
  ],
  [
    "the time is over, whoever is left",
    false,
    (logic) => {
      // Only the gun is taken away, so both sides still stand and it is the clock, 67 against tick
      // 68, that ends the fight.
      logic.enemyHeros.delete(8);
      logic.battleTime = 67;
    },
  ],
])("the battle ends when %s: won is %s", (_, win, happens) => {
  const logic = arena();
  run(logic, 34);
  happens(logic);
  expect(run(logic, 68)).toBe(true);
  // Both heroes of each side are expected in the stat even where the maps were emptied.
  expect(logic.battleResult).toMatchObject({ win, tick: 68, stat: [{ hero: [{}, {}] }, { hero: [{}, {}] }] });
});

describe("a match over several rounds", () => {
  const lineUp = () => ({ hero: { 1: { hp: 100 }, 2: { hp: 40 } }, mainGunId: 9, guns: { 9: {} }, buffers: [3] });
  const match = (): ServerBattleInfo => ({
    owner: [lineUp(), lineUp(), lineUp()],
    target: [lineUp(), lineUp(), lineUp()],
    battleRound: 1,
  });

  function round(serverInfo: ServerBattleInfo, info: Partial<BattleInfo> = {}): BattleLogic_JWDuel_Creater {
    const side = () => fighter(hero(1), hero(2, { hp: 40 }));
    const tables = { setting: { 4404: 77 } };
    const fighters = [side(), side()];
    return start(BattleLogic_JWDuel_Creater, BattleMode.JWDuel, tables, { serverInfo, fighters, ...info });
  }

  // Plays one round to its end; `win` chooses which side is emptied. The same `serverInfo` has to
  // be passed for each round of a match, since the score is carried in it.
  const loseRound = (serverInfo: ServerBattleInfo, win: boolean) => {
    const logic = round(serverInfo);
    run(logic, 34);
    (win ? logic.enemyHeros : logic.heros).clear();
    run(logic, 68);
    return logic.battleResult;
  };

  test("the winner keeps what it has left and gets a buff; the next line-up comes without one", () => {
    const server = match();
    const logic = round(server);
    run(logic, 34);
    // The gun is made before the heroes, so it comes first in the map.
    const [gun, first, second] = logic.heros.values();
    gun!.hp = first!.hp = 0;
    for (const dead of [gun!, first!]) logic.OnRoleDie(dead);
    // Even with its hit points at the maximum, the survivor is expected to be stored with 40.
    second!.hp = second!.maxhp;
    logic.enemyHeros.clear();
    run(logic, 68);
    expect(server.owner[0]).toMatchObject({ hero: { 2: { hp: 40 } }, buffers: [77] });
    // `toMatchObject` lets extra keys pass, so the fallen hero and gun need a check of their own.
    // The winner's index is not touched, the loser's goes to 1, and both buff lists lose the 3
    // they began with.
    expect([Object.keys(server.owner[0]!.hero), server.owner[0]!.mainGunId]).toEqual([["2"], undefined]);
    expect([server.ownerIndex, server.targetIndex, server.target[1]!.buffers]).toEqual([undefined, 1, []]);
  });

  test("two rounds won win the match, whose result holds all of them", () => {
    const server = match();
    const results = [true, false, false].map((win) => loseRound(server, win));
    expect(results.slice(0, 2)).toEqual([undefined, undefined]);
    // Every round ends at 68 ms, which counts as 1 second at least, so three rounds make 3.
    expect(results[2]).toMatchObject({ win: false, battleTime: 3, totalTime: 3 });
    expect(results[2]!.rounds!.map(({ win }) => win)).toEqual([true, false, false]);
  });

  test.each<[string, boolean, (logic: BattleLogic_JWDuel_Creater) => void]>([
    ["has more agents left", true, (logic) => logic.enemyHeros.delete(9)],
    [
      "has dealt more",
      false,
      (logic) => {
        logic.enemyHeros.get(9)!.damageCount = 1;
      },
    ],
    [
      "is stronger",
      true,
      (logic) => {
        logic.battleInfo.fighters[0]!.ftPower = 1;
      },
    ],
    ["is the other, when all is equal", false, () => {}],
  ])("when time runs out the round goes to who %s", (_, win, happens) => {
    // Both sides start alike, and each case tips one measure only. The winner is asked for
    // directly, without a tick, so no blow can upset the balance.
    const logic = round(match());
    happens(logic);
    expect(logic.CheckBattleWinner()).toBe(win);
  });

  test("a match that is shown goes on from the stored rounds, whatever was played here", () => {
    const server = match();
    const logic = start(
      BattleLogic_JWKOF_Creater,
      BattleMode.JWKOF,
      { setting: { 4404: 0 } },
      {
        serverInfo: server,
        fighters: [fighter(hero(1)), fighter(hero(1))],
      },
    );
    run(logic, 34);
    logic.enemyHeros.clear();
    run(logic, 68);
    // The opponent's hero is left with 25 hit points in the stored round, while the round played
    // above ended with that side empty.
    const stored = { id: 1, gridId: 1, hp: 25, damage: 0, heal: 0, hurt: 0, shield: 0, level: 1 };
    const sides = [
      { hero: [], gun: [], skill: [] },
      { hero: [stored], gun: [], skill: [] },
    ];
    const rounds = [{ win: false, battleTime: 1, totalTime: 0, stat: sides }];
    logic.OnBattleEndReplay({ win: false, battleTime: 1, totalTime: 1, rounds });
    // The stored loss decides: the own side moves on to its line-up 1, the opponent stays at 0 and
    // its hero keeps the 25.
    expect([server.ownerIndex, server.targetIndex, server.target[0]!.hero[1]]).toEqual([1, 0, { hp: 25 }]);
  });
});
