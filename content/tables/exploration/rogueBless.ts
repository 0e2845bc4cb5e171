import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What helps on an adventure until it ends. */
export interface Blessing {
  name: string;
  /** What it does, and what it does once it is raised. */
  des: string;
  des1: string;
  quality: 3 | 4 | 5;
  /** Its picture. */
  icon: string;
  /** The suit it belongs to. */
  group?: number;
  /** Whom it strengthens: 1 jobs, 2 camps, 3 heroes; and by how much of their power, in per mille. */
  people: [kind: 1 | 2 | 3, who: number[]];
  zhanli: number;
}

declare module "#content/tab" {
  interface Tables {
    rogueBless: Table<Blessing>;
  }
}

const everybody: Blessing["people"] = [1, [1, 2, 3, 4]];

export default table<Blessing>({
  1: {
    name: "热豆浆",
    des: "全队生命提升10%，手也暖和了。",
    des1: "全队生命提升20%，手也暖和了。",
    quality: 3,
    icon: "tex/ui/item/tea",
    people: everybody,
    zhanli: 50,
    group: 1,
  },
  2: {
    name: "刚出锅的油条",
    des: "普攻伤害提升10%，还脆。",
    des1: "普攻伤害提升20%，还脆。",
    quality: 4,
    icon: "tex/ui/item/corn",
    people: everybody,
    zhanli: 60,
    group: 1,
  },
  3: {
    name: "双蛋煎饼",
    des: "每场开始时，全队得到一层护盾。",
    des1: "每场开始时，全队得到两层护盾。",
    quality: 5,
    icon: "tex/ui/item/egg",
    people: everybody,
    zhanli: 80,
    group: 1,
  },
  4: {
    name: "顺风伞",
    des: "攻速提升15%。雨天另算。",
    des1: "攻速提升25%。雨天另算。",
    quality: 4,
    icon: "tex/ui/item/umbrella",
    people: everybody,
    zhanli: 70,
  },
});
