import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Treasures. Lists by star start with the second. */
export interface Treasure {
  name: string;
  base1?: AttrValue;
  base2?: AttrValue;
  /** What base1 and base2 gain by star: first the S list, then the A list. */
  Sbase1: number[];
  Abase1: number[];
  Sbase2: number[];
  Abase2: number[];
  /** Per mille of attack and of hit points, and what they gain by star. */
  aBase?: number;
  aSBase?: number[];
  hBase?: number;
  hSBase?: number[];
  /** The suit it belongs to. */
  suit?: number;
}

declare module "#content/tab" {
  interface Tables {
    treasure: Table<Treasure>;
  }
}

const byStar = (step: number) => [step, 2 * step, 3 * step];
const treasure = (name: string, suit: number, base1: AttrValue, base2?: AttrValue): Treasure => ({
  name,
  suit,
  base1,
  base2,
  Sbase1: byStar(base1[1] / 2),
  Abase1: byStar(base1[1] * 2),
  Sbase2: byStar((base2?.[1] ?? 0) / 2),
  Abase2: byStar((base2?.[1] ?? 0) * 2),
  aBase: 10,
  aSBase: byStar(10),
  hBase: 10,
  hSBase: byStar(10),
});

export default table<Treasure>({
  108001: treasure("招财猫", 1, [attr.atkValue, 20]),
  108002: treasure("算盘", 1, [attr.crit, 20]),
  108003: treasure("老收银机", 1, [attr.hpValue, 200], [attr.atkValue, 10]),
  108004: treasure("搪瓷缸", 2, [attr.hpValue, 300]),
  108005: treasure("竹蒸笼", 2, [attr.heal, 20], [attr.guard, 10]),
  108006: treasure("铜铃铛", 3, [attr.dodge, 10]),
  108007: treasure("霓虹灯管", 3, [attr.skillDamage, 20]),
});
