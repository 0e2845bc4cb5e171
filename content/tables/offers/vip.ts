import {
  BEST_RESUMES,
  FAIR_TICKET,
  FEAST,
  MEDALS,
  RAINBOW_KEY,
  RIDE_TICKET,
  STAR_TICKET,
  TEA,
  TREASURE_TICKET,
} from "#content/items";
import { type Perk, perkId } from "#content/perks";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What each VIP level brings; the first has no page, and no pack to buy. */
export interface VipLevel {
  id: number;
  /** VIP points that it takes. */
  exp: number;
  /** Ids of talents that it lends. */
  privilege: number[];
  /** So many levels are explained to whoever has this one. */
  vipShowLevel: number;
  /** Where one sits. */
  name: string;
  /** Its pack, and the price in diamonds. */
  award: Price[];
  cost: number;
  /** The level whose page the VIP button opens once all packs are bought, or whose pack is worth a look. */
  jump?: number;
  jumpGift?: number;
  /** An activity that the VIP button leads to instead: its entry (mainIcon) and its number. */
  jumpact?: [mainIcon: number, activity: number][];
}

declare module "#content/tab" {
  interface Tables {
    vip: Table<VipLevel>;
  }
}

/** By level: points, where one sits, and what gets better by so many steps. */
const levels: [exp: number, name: string, gains: { [perk in Perk]?: number }][] = [
  [0, "", {}],
  [6, "吧台高凳", { hours: 1 }],
  [30, "门口小桌", { shifts: 1 }],
  [100, "转角桌", { restocks: 1, income: 1 }],
  [200, "靠窗桌", { hours: 1 }],
  [400, "沙发座", { pops: 2 }],
  [700, "卡座", { shifts: 1, speedUps: 1 }],
  [1000, "小包间", { appraisals: 1 }],
  [1500, "露台", { vault: 1 }],
  [2000, "屋顶花园", { hours: 2 }],
  [3000, "湖上船桌", { party: 1, income: 1 }],
  [4000, "凉亭", { restocks: 1, pops: 3 }],
  [5000, "后厨专座", { shifts: 1 }],
  [6500, "灯塔", { income: 2, speedUps: 1 }],
  [8000, "热气球", { vault: 1, party: 1 }],
  [10_000, "月球", { hours: 2, shifts: 2, income: 2 }],
];
const TOP = levels.length - 1;
/** Beyond one's own. */
const AHEAD = 4;

const upTo = (level: number): number[] =>
  levels
    .slice(0, level + 1)
    .flatMap(([, , gains]) =>
      (Object.entries(gains) as [Perk, number][]).flatMap(([perk, steps]) => Array(steps).fill(perkId(perk))),
    );
/** The last of them is what only better tables get. */
const pack = (level: number): Price[] => {
  const half = Math.ceil(level / 2);
  return [
    [FAIR_TICKET, 2 + level],
    [MEDALS, 20 * level],
    [TREASURE_TICKET, 1 + half],
    [RIDE_TICKET, half],
    [TEA, 2 + level],
    level < 5
      ? [FEAST, half]
      : level < 9
        ? [BEST_RESUMES, half - 2]
        : level < 13
          ? [STAR_TICKET, half]
          : [RAINBOW_KEY, half],
  ];
};

export default table<VipLevel>(
  withId<VipLevel>(
    Object.fromEntries(
      levels.map(([exp, name], level) => [
        level,
        {
          exp,
          name,
          privilege: upTo(level),
          vipShowLevel: Math.min(level + AHEAD, TOP),
          award: level ? pack(level) : [],
          cost: 60 + 60 * level,
        },
      ]),
    ),
  ),
);
