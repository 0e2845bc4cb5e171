import { beforeAll, expect, test } from "vitest";
import { BattleAttr } from "../GamePlay/battle/sim/enums";
import { attr } from "./attr";
import { fillTab, tab } from "./tab";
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

test("the main line has no gaps and never gets weaker", () => {
  const ids = Object.keys(tab.stage).map(Number);
  expect(ids).toEqual(ids.map((_, i) => 70101 + i));
  expect(ids.length).toBeGreaterThanOrEqual(60);
  for (let i = 1; i < ids.length; i++) {
    const [last, next] = [tab.stage[ids[i - 1]!]!, tab.stage[ids[i]!]!];
    expect(next.level * next.morale!, `stage ${ids[i]}`).toBeGreaterThan(last.level * last.morale!);
  }
});
