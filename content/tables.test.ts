import { beforeAll, expect, test } from "vitest";
import { BattleAttr } from "../GamePlay/battle/sim/enums";
import { attr } from "./attr";
import { ROUND, STAGES } from "./places";
import { fillTab, tab } from "./tab";
import { TaskCond } from "./tables/pve/taskContent";
import { firstStage } from "./tables/stages/stage";
import { tables } from "./tables.gen";

beforeAll(() => fillTab(tables));

test("attributes have the battle's numbers", () => {
  const named: Record<string, number> = {
    atk: BattleAttr._atk_,
    atkSpeed: BattleAttr._atkSpeed_pro_,
    blood: BattleAttr._blood_,
    guard: BattleAttr._demageDec_,
    skillGuard: BattleAttr._skillDemageDec_,
    pveGuard: BattleAttr._DPveDec_,
    vulnerable: BattleAttr._vulnerableInc_,
    hpInc: BattleAttr._HpInc_,
    finalGuard: BattleAttr._fDamageDec_,
    skillChance: BattleAttr._skill2PerAdd_,
    treasureGuard: BattleAttr._tDamageDec_,
  };
  expect(attr).toMatchObject(named);
});

test("the main line has no gaps, no two stages are alike, and who comes again is stronger until nobody grows any more", () => {
  const ids = Object.keys(tab.stage).map(Number);
  expect(ids).toEqual(ids.map((_, i) => 70101 + i));
  const fights = ids.map((_, i) => {
    const { mlWave, pawnReplace } = tab.cycle[i + 1]!;
    return JSON.stringify([mlWave, tab.pawnRpl[pawnReplace ?? 0]]);
  });
  expect([ids.length, new Set(fights).size]).toEqual([STAGES, STAGES]);
  const strength = (from: number) =>
    ids.slice(from, from + 10).reduce((sum, id) => sum + tab.stage[id]!.level * tab.stage[id]!.morale!, 0);
  const places = ids.slice(ROUND, 2 * ROUND).flatMap((_, i) => (i % 10 ? [] : [ROUND + i]));
  expect(places.filter((from) => strength(from) <= strength(from - ROUND))).toEqual([]);
});

test("a won stage tells of two new doors at most", () => {
  const told = Object.values(tab.systemOpen).flatMap((row) => (row!.btn && row!.OB ? row!.OB : []));
  const stages = [...new Set(told)];
  expect(stages.filter((stage) => told.filter((one) => one === stage).length > 2)).toEqual([]);
});

test("the main line's tasks follow one another, and what they ask for is open when they come", () => {
  const rows = Object.values(tab.taskContent).filter((row) => row!.type === 3);
  const inTurn = [rows.find((row) => !row!.ul)!];
  const next = () => rows.find((row) => row!.ul?.[1] === inTurn.at(-1)!.id);
  for (let row = next(); row; row = next()) inTurn.push(row);
  expect(inTurn.length).toBe(rows.length);

  let stage = 1;
  const early = inTurn.filter((row) => {
    if (row!.cd[0]![0] === TaskCond.Stage) stage = row!.sb;
    const door = tab.systemOpen[row!.bt?.[0] ?? 0];
    return (door?.OB ?? 0) >= firstStage + stage;
  });
  expect(early.map((row) => row!.des)).toEqual([]);
});
