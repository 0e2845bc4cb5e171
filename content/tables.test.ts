import { beforeAll, expect, test } from "vitest";
import { BattleAttr } from "../GamePlay/battle/sim/enums";
import { attr } from "./attr";
import { fillTab, tab } from "./tab";
import { tables } from "./tables.gen";
import { round } from "./waves";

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

test("the main line has no gaps, and waves that come again are stronger", () => {
  const ids = Object.keys(tab.stage).map(Number);
  expect(ids).toEqual(ids.map((_, i) => 70101 + i));
  expect(ids.length).toBeGreaterThanOrEqual(60);
  const strength = (id: number) => tab.stage[id]!.level * tab.stage[id]!.morale!;
  expect(ids.slice(round).filter((id) => strength(id) <= strength(id - round))).toEqual([]);
});
