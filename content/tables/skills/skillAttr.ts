import { attr } from "#content/attr";
import type { AttrPerLevel } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Attribute skills: always in effect, for the hero or for a whole side. */
export interface SkillAttr {
  /** 1 every hero of the own side, 2 of the other side, 3 the hero itself. */
  c: 1 | 2 | 3;
  /** Attributes it adds. */
  tr?: AttrPerLevel[];
  /** Skills it grants. */
  skill?: [kind: number, skill: number][];
  /** Granted skills that it replaces. */
  reSkill?: [kind: number, replaced: number, newKind: number, skill: number][];
  /** Only for these heroes, camps, jobs. */
  ta?: number[];
  ca?: number[];
  oc?: number[];
  /** Counts something in the line-ups; the attributes are added as often. */
  co?: any[];
}

declare module "#content/tab" {
  interface Tables {
    skillAttr: Table<SkillAttr>;
  }
}

/** A row has the number of its skillBase row, and a digit for its part in it. */
export default table<SkillAttr>({
  10140: { c: 3, tr: [[attr.crit, 80, 8]] },
  10240: { c: 1, tr: [[attr.hpInc, 40, 4]] },
  // For each trendy hero beside him.
  10740: { c: 3, co: [3, 3], tr: [[attr.damage, 40, 2]] },
  10640: { c: 1, tr: [[attr.skillGuard, 60, 6]] },
  10940: { c: 1, oc: [1, 4], tr: [[attr.beHeal, 80, 8]] },
  10441: { c: 2, tr: [[attr.antiCrit, -50, -4]] },
  // Together with somebody of their bond.
  11340: { c: 3, co: [1, 2, [101, 113]], tr: [[attr.guard, 80, 6]] },
  11440: { c: 3, co: [1, 2, [102, 109, 114]], tr: [[attr.damage, 80, 6]] },
  11540: { c: 3, co: [1, 2, [115, 116]], tr: [[attr.critDamage, 150, 15]] },
  11640: { c: 3, co: [1, 2, [115, 116]], tr: [[attr.atkSpeed, 100, 6]] },
  11840: { c: 3, co: [1, 2, [116, 118]], tr: [[attr.hpInc, 80, 6]] },
  12040: { c: 3, co: [1, 2, [111, 120]], tr: [[attr.antiCrit, 150, 10]] },
  12140: { c: 3, co: [1, 2, [121, 122]], tr: [[attr.skillDamage, 120, 10]] },
  12240: { c: 3, co: [1, 2, [121, 122]], tr: [[attr.heal, 100, 8]] },
  // For everybody of a camp.
  11740: { c: 3, co: [3, 3], tr: [[attr.critDamage, 50, 4]] },
  11940: { c: 3, co: [3, 4], tr: [[attr.atkInc, 25, 2]] },
  12440: { c: 3, co: [3, 4], tr: [[attr.crit, 25, 2]] },
  11631: { c: 3, tr: [[attr.dodge, 60, 5]] },
  11730: {
    c: 3,
    tr: [
      [attr.dodge, 40, 4],
      [attr.crit, 40, 4],
    ],
  },

  // Vehicles.
  20110: { c: 1, tr: [[attr.dodge, 20, 4]] },
  20120: { c: 3, tr: [[attr.atkSpeed, 80, 15]] },
  20150: { c: 1, tr: [[attr.damage, 25, 5]] },

  // Out of the guild's test kitchen. Each of the crew drinks it.
  20210: { c: 3, tr: [[attr.guard, 5, 5]] },
  20220: { c: 3, tr: [[attr.damage, 5, 5]] },
  20230: { c: 3, tr: [[attr.crit, 10, 10]] },
  20240: { c: 3, tr: [[attr.beHeal, 10, 10]] },

  // Own items.
  21110: { c: 3, co: [1, 2, [101, 108]], tr: [[attr.damage, 60, 6]] },
  21120: { c: 3, co: [2, 4], tr: [[attr.heal, 40, 4]] },
  21130: { c: 3, co: [4, 2, 3], tr: [[attr.breakDef, 40, 4]] },
  21140: { c: 3, co: [5, 2, 3], tr: [[attr.critDamage, 120, 12]] },
  21150: { c: 3, co: [6, 1, 4, 2], tr: [[attr.guard, 50, 5]] },
  21160: { c: 3, co: [7, 1, 3, 2, 3], tr: [[attr.atkInc, 30, 3]] },
  21170: { c: 1, ta: [107], ca: [3], tr: [[attr.dodge, 30, 3]] },
  21180: { c: 3, tr: [[attr.skillDamage, 80, 8]] },
  21190: { c: 3, tr: [[attr.heal, 80, 8]] },
  // Gives the hero a skill; its later form replaces the first.
  21080: { c: 3, skill: [[1, 20010]] },
  21081: { c: 3, skill: [[1, 20010]], reSkill: [[1, 20010, 1, 20030]] },

  // The lord's stages.
  22010: { c: 3, tr: [[attr.atkSpeed, 30, 0]] },
  22020: { c: 3, tr: [[attr.crit, 40, 0]] },

  // Suits of treasures.
  23010: { c: 3, tr: [[attr.atkSpeed, 30, 6]] },
  23020: { c: 3, tr: [[attr.hpInc, 30, 6]] },
  23030: { c: 3, tr: [[attr.guard, 20, 4]] },
  23040: { c: 3, tr: [[attr.beHeal, 60, 12]] },
  23050: { c: 3, tr: [[attr.crit, 20, 5]] },
});
