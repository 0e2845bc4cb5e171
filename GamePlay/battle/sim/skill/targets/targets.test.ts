import { expect, test } from "vitest";
import { BattleSetting } from "#content/tab";
import { BattleAttr, BattleMoveType, BattleSummonType } from "../../enums";
import { BattleAgent } from "../../types";
import { TestBattle, type TestRows } from "../testBattle";
import { getSkillPoints } from "./points";
import { RangeMode } from "./ranges";
import { getSkillTargets } from "./targets";

type Row = NonNullable<TestRows["skills"]>[number];

/** The caster is agent 1 at (19, 20); camp 1 also has 2 and 3, camp 2 the heroes 4 and 5 and the pawns 6 and 7. */
function field() {
  const battle = new TestBattle({});
  const caster = battle.hero(1, 19, 20);
  const agents = [
    caster,
    battle.hero(1, 15, 20),
    battle.hero(1, 23, 20),
    battle.hero(2, 19, 40),
    battle.hero(2, 23, 40),
    battle.pawn(19, 30),
    battle.pawn(17, 31),
  ];
  agents.forEach((agent, i) => {
    agent.hp = [1000, 900, 800, 300, 200, 100, 50][i]!;
    agent.jobs = agent.race = i;
    agent.attr[BattleAttr._atk_] = i;
  });
  const points = (row: Row, given?: BattleAgent) =>
    getSkillPoints(battle, { id: 1, type: 1, cond: [1], poss: [100, 0], cdL: [0, 0], ...row }, caster, given).map(
      (point) => (point instanceof BattleAgent ? point.id : [point.x, point.y]),
    );
  return { battle, caster, agents, points };
}

test.each<[string, Row, expected: unknown[]]>([
  ["the caster", { pk: [1] }, [1]],
  ["its target", { pk: [2] }, [4]],
  ["all by chance, when they are no more than asked for", { pk: [3], pc: 4 }, [4, 5, 6, 7]],
  ["the nearest straight or diagonal", { pk: [4, 1] }, [6, 4]],
  ["nobody at a fraction of a cell", { pk: [4, 2], pkc: 1, pc: 3 }, [2, 3]],
  ["the fewest hit points in proportion", { pk: [5, 2], pc: 1 }, [6]],
  ["the most hit points", { pk: [6, 1], pc: 2 }, [4, 5]],
  ["the highest attribute", { pk: [7, BattleAttr._atk_, 1], pkc: 1, pc: 1 }, [3]],
  ["jobs", { pk: [8, { 1: 1, 2: 1 }], pkc: 1 }, [2, 3]],
  ["camps", { pk: [10, { 1: 1, 2: 1 }], pkc: 1, pc: 1 }, [2]],
  ["who set it off", { pk: [12] }, [5]],
  ["who was damaged last", { pk: [16] }, [7]],
  ["everyone but who set it off", { pk: [21] }, [4, 6, 7]],
  ["where the gun would stand", { pk: [22, 1, 2], pkc: 1 }, [[16, 26]]],
  ["the middle of the field", { pk: [99] }, [[19, 29.5]]],
  ["nothing known", { pk: [13] }, []],
])("points: %s", (_, row, expected) => {
  const { battle, caster, agents, points } = field();
  caster.target = agents[3];
  caster.dTarget = agents[6];
  if (row.pk![0] === 22) expect(battle.bunkerArtIndex1).toBe(3);
  expect(points(row, agents[4])).toEqual(expected);
});

test("a side without a gun names the bunker of a side, not the gun that stands there", () => {
  const { battle, agents } = field();
  battle.cannon = agents[0];
  const row = { id: 1, type: 1, cond: [1], poss: [100, 0], cdL: [0, 0], pk: [22], pkc: 1 } as const;
  const [x, y] = BattleSetting.POS_ZHUTA_3!;
  expect(getSkillPoints(battle, row as never, agents[5]!, undefined)).toEqual([{ x: x - 4, y: y - 13 }]);
});

test("summons and clones, of the side or of the caster; the summoner of a summon", () => {
  const { battle, caster, agents, points } = field();
  const [, own, other, clone] = agents as [BattleAgent, BattleAgent, BattleAgent, BattleAgent];
  own.summonType = other.summonType = BattleSummonType.Skill;
  clone.summonType = BattleSummonType.Clone;
  own.summonerId = caster.id;
  for (const summon of [own, other, clone]) battle.summonAgents[1].set(summon.id, summon);
  expect([points({ pk: [19], pkc: 1 }), points({ pk: [19, 3], pkc: 1 }), points({ pk: [20], pkc: 1 })]).toEqual([
    [2, 3],
    [2],
    [4],
  ]);
  caster.summonerId = 3;
  expect(points({ pk: [15] })).toEqual([3]);
});

test("further points around the first, empty cells, and those who are not summoned first", () => {
  const { battle, agents, points } = field();
  agents[0]!.target = agents[5];
  expect(points({ pk: [2], pc: 5, pr: 3 }).sort()).toEqual([6, 7]);

  const cells = points({ pk: [14, 1, 1, 0, 0], pc: 5 });
  expect(cells.sort()).toEqual([
    [18, 20],
    [20, 20],
  ]);

  const chosen = (summoned: number[], pc: number) => {
    for (const { id } of agents) agents[id - 1]!.summonType = summoned.includes(id) ? 1 : 0;
    battle.battleRandom.SetSeed(1);
    return points({ pk: [3, 1], pc });
  };
  expect(chosen([6, 7], 2)).toEqual([4, 5]);
  expect(chosen([5, 6, 7], 2)).toHaveLength(1);
  expect(chosen([5, 6, 7], 2)[0]).toBeGreaterThan(4);
  expect(chosen([7], 2).every((id) => [4, 5, 6].includes(id as number))).toBe(true);
});

test("those who cannot be chosen, are dead or off the field are passed over", () => {
  const { agents, points } = field();
  agents[3]!.cantBeLock[2] = 1;
  agents[4]!.hp = 0;
  agents[5]!.y = 55;
  expect(points({ pk: [3], pc: 4, type: 2 })).toEqual([7]);
  expect(points({ pk: [3], pc: 4, type: 1, chd: 1 })).toEqual([4, 5, 7]);
});

/** Ids that a range finds, on a field with one agent in every cell from (10, 10) to (27, 48), as places. */
test.each<[string, Row, mode: RangeMode, from: [number, number], at: [number, number], expected: string[]]>([
  ["a cell", { rt1: 0 }, RangeMode.Front, [19, 20], [19.5, 30.5], ["19,30"]],
  [
    "a circle",
    { rt1: 1, r1: 2 },
    RangeMode.Front,
    [19, 20],
    [19, 30],
    [
      "19,28",
      "18,29",
      "19,29",
      "20,29",
      "17,30",
      "18,30",
      "19,30",
      "20,30",
      "21,30",
      "18,31",
      "19,31",
      "20,31",
      "19,32",
    ],
  ],
  ["in front of camp 1", { rt1: 2, r1: [0, 2] }, RangeMode.Front, [19, 20], [19, 30], ["19,30", "19,31", "19,32"]],
  ["around", { rt1: 2, r1: [0, 2] }, RangeMode.Around, [19, 20], [19, 30], ["19,29", "19,30", "19,31"]],
  ["turned to the right", { rt1: 3, r1: [0, 2] }, RangeMode.Front, [19, 20], [25, 20], ["19,20", "20,20", "21,20"]],
  ["cut off at the edge", { rt1: 2, r1: [0, 5] }, RangeMode.Front, [19, 20], [19, 45], ["19,45", "19,46"]],
])("range: %s", (_, row, mode, [x, y], [px, py], expected) => {
  const battle = new TestBattle({});
  for (let cy = 10; cy <= 48; cy++) for (let cx = 10; cx <= 27; cx++) battle.pawn(cx, cy);
  const found = getSkillTargets(battle, { x: px, y: py }, { id: 1, tg1: 6, ...row }, { x, y, camp: 1 }, mode);
  expect(found.map((agent) => `${agent.x},${agent.y}`).sort()).toEqual([...expected].sort());
});

test("targets are filtered by side, kind and movement, and the first are kept", () => {
  const { battle, caster, agents } = field();
  agents[6]!.moveType = BattleMoveType.Air;
  agents[4]!.summonType = 1;
  agents[3]!.hp = 0;
  const ids = (row: Row) =>
    getSkillTargets(battle, { x: 19, y: 30 }, { id: 1, rt1: 1, r1: 15, ...row }, caster).map(({ id }) => id);
  expect([ids({ tg1: 1 }), ids({ tg1: 2 }), ids({ tg1: 2, chd: 1 })]).toEqual([[2, 1, 3], [], [4]]);
  expect([ids({ tg1: 3 }), ids({ tg1: 5 }), ids({ tg1: 6 })]).toEqual([[], [2, 1, 3], [6, 7, 4, 5]]);
  expect([ids({ tg1: 6, tgt1: 2 }), ids({ tg1: 6, tgt1: 1, c1: 2 })]).toEqual([[7], [6, 4]]);
  expect([ids({ tg1: 0 }), getSkillTargets(battle, agents[3]!, { id: 1, tg1: 0 }, caster)]).toEqual([[6], []]);
});
