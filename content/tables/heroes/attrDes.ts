import { attr } from "#content/attr";
import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Attributes as players read them. */
export interface AttributeText {
  name: string;
  /** Its value is in per mille. */
  per?: Flag;
  /** Its place on a hero's attribute sheet, from 1. */
  no?: number;
}

declare module "#content/tab" {
  interface Tables {
    attrDes: Table<AttributeText>;
  }
}

/** On the sheet, in this order. */
const ratios: [attribute: number, name: string][] = [
  [attr.crit, "暴击"],
  [attr.antiCrit, "抗暴击"],
  [attr.critDamage, "暴击伤害"],
  [attr.dodge, "闪避"],
  [attr.hit, "命中"],
  [attr.heal, "治疗"],
  [attr.beHeal, "受到治疗"],
  [attr.blood, "吸血"],
  [attr.damage, "伤害加成"],
  [attr.guard, "伤害减免"],
  [attr.attackDamage, "普攻增伤"],
  [attr.attackGuard, "普攻减伤"],
  [attr.skillDamage, "技能增伤"],
  [attr.skillGuard, "技能减伤"],
  [attr.finalDamage, "最终增伤"],
  [attr.finalGuard, "最终减伤"],
  [attr.pveDamage, "对怪增伤"],
  [attr.pvpDamage, "切磋增伤"],
];

export default table<AttributeText>({
  [attr.atk]: { name: "攻击" },
  [attr.hp]: { name: "生命" },
  [attr.def]: { name: "防御" },
  [attr.atkPro]: { name: "攻击加成", per: 1 },
  [attr.hpPro]: { name: "生命加成", per: 1 },
  [attr.atkInc]: { name: "攻击", per: 1 },
  [attr.hpInc]: { name: "生命", per: 1 },
  [attr.atkSpeed]: { name: "攻速加成", per: 1 },
  ...Object.fromEntries(ratios.map(([id, name], i) => [id, { name, per: 1, no: i + 1 } as AttributeText])),
});
