import { attr } from "#content/attr";
import { learned } from "#content/breakthroughs";
import { perkTalents } from "#content/perks";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { counted, TalentType } from "#content/talents";

/** By star s and level l, both from 0: a * (1 + b * s / 1000) + c * s + a * d * l / 1000 + e * l, without its decimals. */
export type Growing = [a: number, b: number, c: number, d: number, e: number];

/** What makes something better for good: heroes, the shop's income, counters, prices. Treasures, streamers and VIP levels lend them. */
export interface Talent {
  /** What it is about: a value of TalentType. */
  type?: number;
  /** The attribute that it raises. */
  param?: number;
  /** How its value is found: 1 it stands in para1, 111 it grows with its treasure, others also with what `counted` says. */
  method?: number;
  /** Its value; of those that count, of how many things each step is made; of daily gifts the item and how many. */
  para1: readonly number[];
  /** Its value, or that of a step; and how far it counts. */
  para2?: Growing;
  para3?: Growing;
  /** What it says; of those that count, what makes a step. */
  des?: string;
}

declare module "#content/tab" {
  interface Tables {
    Talent: Table<Talent>;
  }
}

const JOB = 24;
const [GUARDS, FIGHTERS, SHOOTERS, HELPERS] = [JOB + 1, JOB + 2, JOB + 3, JOB + 4];
const ALL = TalentType.Heroes;

const [LEVELS, STAGES, INCOME, SHIFTS, BOSSES, FLOORS, HIRES, VAULTS] = Object.keys(counted).map(Number) as number[];
const GROWS = 111;

/** Each star and each level count further; stars also raise every step. */
const counts = (method = 0, step: number, type: number, param: number, value: number): Talent => ({
  type,
  param,
  method,
  para1: [step],
  para2: [value, 0, value / 2, 0, 0],
  para3: [10 * step, 0, 2 * step, 0, step / 2],
  des: `TALENT_${method}`,
});
const grows = (type: number, param: number, value: number): Talent => ({
  type,
  param,
  method: GROWS,
  para1: [],
  para2: [value, 0, value / 2, 0, value / 10],
});
const fixed = (type: number, value: number, des?: string): Talent => ({ type, method: 1, para1: [value], des });

export default table<Talent>({
  1: counts(STAGES, 5, ALL, attr.atkInc, 2),
  2: counts(LEVELS, 50, ALL, attr.hpInc, 2),
  3: counts(INCOME, 10, ALL, attr.crit, 2),
  4: counts(SHIFTS, 5, ALL, attr.heal, 2),
  5: grows(ALL, attr.hit, 10),
  6: grows(ALL, attr.dodge, 10),
  7: counts(FLOORS, 10, ALL, attr.damage, 2),
  8: counts(LEVELS, 50, SHOOTERS, attr.crit, 4),
  9: counts(STAGES, 5, HELPERS, attr.heal, 4),
  10: grows(FIGHTERS, attr.damage, 20),
  11: grows(GUARDS, attr.guard, 20),
  12: counts(INCOME, 10, GUARDS, attr.guard, 4),
  13: counts(STAGES, 5, ALL, attr.hpInc, 4),
  14: counts(BOSSES, 3, ALL, attr.critDamage, 6),
  15: counts(FLOORS, 10, ALL, attr.skillDamage, 4),
  16: grows(ALL, attr.atkInc, 10),
  17: counts(HIRES, 20, SHOOTERS, attr.crit, 4),
  18: counts(SHIFTS, 5, FIGHTERS, attr.dodge, 4),
  19: grows(SHOOTERS, attr.attackDamage, 30),
  20: counts(HIRES, 20, ALL, attr.heal, 4),
  21: counts(VAULTS, 5, ALL, attr.damage, 4),
  22: grows(ALL, attr.hpInc, 10),
  23: counts(STAGES, 5, ALL, attr.damage, 6),
  24: counts(LEVELS, 50, ALL, attr.atkInc, 6),
  25: grows(ALL, attr.skillGuard, 30),
  26: counts(FLOORS, 10, ALL, attr.guard, 4),
  27: fixed(TalentType.IncomeTime, 1800, "打工收入多攒半小时"),
  28: fixed(TalentType.IncomeTime, 3600, "打工收入多攒1小时"),
  29: fixed(TalentType.IncomeTime, 7200, "打工收入多攒2小时"),
  30: fixed(TalentType.Income, 50, "打工收入 +5%"),
  31: fixed(TalentType.QuickWork, 1, "每天多买1次快速打工"),
  32: fixed(TalentType.IncomeTime, 3600, "打工收入多攒1小时"),
  33: fixed(TalentType.SpeedUps, 2, "每天多买2次加速"),
  34: fixed(TalentType.GoldTries, 1, "每天多买1次金库机会"),
  35: fixed(TalentType.Appraisals, 2, "每天多用钻石鉴宝2次"),
  36: fixed(TalentType.Speed, 3, "加速时，战斗可以开到3倍速"),
  37: fixed(TalentType.PraiseTries, 1, "检查日每天多买1次机会"),
  38: fixed(TalentType.PraiseTries, 2, "检查日每天多买2次机会"),
  39: grows(ALL, attr.critDamage, 20),
  40: counts(VAULTS, 5, ALL, attr.attackGuard, 2),

  // VIP levels.
  ...Object.fromEntries(perkTalents.map(({ id, type, value }) => [id, fixed(type, value)])),

  ...learned,

  // What each beaten chapter of Boss Street adds: gold in tenths of a percent, medals an hour in halves.
  501: { para1: [20] },
  502: { para1: [1] },
});
