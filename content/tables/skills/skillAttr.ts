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

  // Own items.
  21010: { c: 3, co: [1, 2, [101, 108]], tr: [[attr.damage, 60, 6]] },
  21020: { c: 3, co: [2, 4], tr: [[attr.heal, 40, 4]] },
  21030: { c: 3, co: [4, 2, 3], tr: [[attr.breakDef, 40, 4]] },
  21040: { c: 3, co: [5, 2, 3], tr: [[attr.critDamage, 120, 12]] },
  21050: { c: 3, co: [6, 1, 4, 2], tr: [[attr.guard, 50, 5]] },
  21060: { c: 3, co: [7, 1, 3, 2, 3], tr: [[attr.atkInc, 30, 3]] },
  21070: { c: 1, ta: [107], ca: [3], tr: [[attr.dodge, 30, 3]] },
  // Gives the hero a skill; its later form replaces the first.
  21080: { c: 3, skill: [[1, 20010]] },
  21081: { c: 3, skill: [[1, 20010]], reSkill: [[1, 20010, 1, 20030]] },

  // The lord's stages.
  22010: { c: 3, tr: [[attr.atkSpeed, 30, 0]] },
  22020: { c: 3, tr: [[attr.crit, 40, 0]] },
});
