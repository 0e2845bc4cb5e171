import { attr } from "#content/attr";
import { BOLTS, TEST_TUBES } from "#content/items";
import type { AttrValue, Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A level of what the mine's finds are researched for; the key is group x 100 + level, from 0 on. */
export interface MinerScience {
  group: number;
  /** Groups that come first, up to their top levels. */
  need?: number[];
  /** What the next level costs, and its seconds; the top level has none. */
  cost?: Price;
  time?: number;
  /** With the mine card, where that is faster. */
  time1?: number;
  pL?: Flag;
  /** The whole effect at this level, by its row in minerScienceDes. */
  effect?: [kind: number, value: number];
  /** To power: per mille, and as it stands. */
  bP?: number;
  sP?: number;
  /** To the attributes of all: per mille of attack and hit points, and any others. */
  atk: number;
  hp: number;
  sA: AttrValue[];
  /** Its picture below "tex/science/", and its color. */
  icon: string;
  qu: 1 | 2;
  name: string;
  des: string;
  des2: string;
}

declare module "#content/tab" {
  interface Tables {
    minerScience: Table<MinerScience>;
  }
}

/** What a level gives: drills come back faster, more of them come back, and research is faster. */
export const [FASTER, MORE, QUICKER] = [1, 2, 4];

interface Group {
  name: string;
  icon: string;
  qu: 1 | 2;
  top: number;
  need?: number[];
  /** At first, and by how much it rises. */
  cost: [item: number, first: number, step: number];
  /** Minutes of the first step, and how much longer each further one takes. */
  time: [first: number, step: number];
  effect?: [kind: number, step: number];
  /** Per mille of attack and of hit points, by level. */
  grows?: [atk: number, hp: number];
  /** The card is faster there. */
  card?: true;
  /** What the level does, with its value, and what was learned. */
  says: (level: number) => string;
  learned: string;
}
const percent = (perMille: number): string => `${perMille / 10}%`;

const groups: { [group: number]: Group } = {
  101: {
    name: "备用电池",
    icon: "battery",
    qu: 1,
    top: 5,
    cost: [TEST_TUBES, 10, 5],
    time: [10, 10],
    effect: [MORE, 1],
    says: (level) => `钻头上限 +${level}`,
    learned: "又能多攒一个钻头。",
  },
  102: {
    name: "快充秒表",
    icon: "watch",
    qu: 1,
    top: 5,
    need: [101],
    cost: [BOLTS, 10, 5],
    time: [20, 20],
    effect: [FASTER, 20],
    says: (level) => `钻头恢复快${percent(20 * level)}`,
    learned: "钻头充得更快，秒表却更慌了。",
  },
  103: {
    name: "大力臂膀",
    icon: "arm",
    qu: 2,
    top: 5,
    need: [101],
    cost: [TEST_TUBES, 30, 15],
    time: [60, 60],
    grows: [6, 0],
    says: (level) => `攻击 +${percent(6 * level)}`,
    learned: "全队的胳膊都粗了一圈。",
  },
  104: {
    name: "万能工具箱",
    icon: "toolbox",
    qu: 1,
    top: 5,
    need: [102],
    cost: [BOLTS, 20, 10],
    time: [40, 40],
    effect: [QUICKER, 40],
    says: (level) => `研究加快${percent(40 * level)}`,
    learned: "工具箱自己会递扳手了。",
  },
  105: {
    name: "热乎乎的心",
    icon: "heart",
    qu: 2,
    top: 5,
    need: [103],
    cost: [TEST_TUBES, 30, 15],
    time: [90, 60],
    grows: [0, 6],
    card: true,
    says: (level) => `生命 +${percent(6 * level)}`,
    learned: "心一热，什么都扛得住。",
  },
  106: {
    name: "冒泡烧瓶",
    icon: "flask",
    qu: 2,
    top: 8,
    need: [103],
    cost: [BOLTS, 60, 20],
    time: [180, 60],
    grows: [5, 5],
    card: true,
    says: (level) => `攻击和生命 +${percent(5 * level)}`,
    learned: "没人知道里面是什么，但很管用。",
  },
  107: {
    name: "祖传辣酱",
    icon: "pepper",
    qu: 2,
    top: 10,
    need: [104],
    cost: [TEST_TUBES, 120, 40],
    time: [240, 120],
    grows: [9, 0],
    card: true,
    says: (level) => `攻击 +${percent(9 * level)}`,
    learned: "一勺下去，全队冒烟。",
  },
  108: {
    name: "奶奶的靠垫",
    icon: "cushion",
    qu: 2,
    top: 10,
    need: [105],
    cost: [BOLTS, 120, 40],
    time: [240, 120],
    grows: [0, 9],
    card: true,
    says: (level) => `生命 +${percent(9 * level)}`,
    learned: "垫上它，谁打都不疼。",
  },
};

function rowOf(group: number, level: number): MinerScience {
  const {
    name,
    icon,
    qu,
    top,
    need,
    cost,
    time,
    effect,
    grows: [atk, hp] = [0, 0],
    card,
    says,
    learned,
  } = groups[group]!;
  const [item, first, step] = cost;
  const seconds = 60 * (time[0] + time[1] * level);
  const [a, h] = [atk * level, hp * level];
  const more: AttrValue[] = [
    [attr.atkPro, a],
    [attr.hpPro, h],
  ];
  return {
    group,
    need,
    ...(level < top && { cost: [item, first + step * level] as Price, time: seconds }),
    ...(level < top && card && { time1: seconds / 2, pL: 1 as const }),
    ...(effect && level && { effect: [effect[0], effect[1] * level] as [number, number] }),
    ...((a || h) && { bP: (a + h) / 2, sP: 20 * level }),
    atk: 0,
    hp: 0,
    sA: more.filter(([, value]) => value),
    icon,
    qu,
    name,
    des: says(level),
    des2: learned,
  };
}

export const topLevels: { [group: number]: number } = Object.fromEntries(
  Object.entries(groups).map(([group, { top }]) => [group, top]),
);

export default table<MinerScience>(
  Object.fromEntries(
    Object.entries(topLevels).flatMap(([group, top]) =>
      Array.from({ length: top + 1 }, (_, level) => [100 * Number(group) + level, rowOf(Number(group), level)]),
    ),
  ),
);
