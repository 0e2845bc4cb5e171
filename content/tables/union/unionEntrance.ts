import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A house of the village, by its area x 100 + its number. */
export interface UnionEntrance {
  name: string;
  /** The feature behind it, a row of systemOpen. */
  systemId: number;
  /** Nothing is in it yet: it has no name, and a tap says `tip`. */
  open?: 1;
  tip?: string;
}

declare module "#content/tab" {
  interface Tables {
    unionEntrance: Table<UnionEntrance>;
  }
}

const AREAS = [1, 2, 3, 4];
const houses: UnionEntrance[] = [
  { name: "大厅", systemId: 185 },
  { name: "商会首领", systemId: 167 },
  { name: "商会战", systemId: 168 },
  { name: "排行", systemId: 164 },
  { name: "汉堡店", systemId: 161, open: 1, tip: "汉堡店还在盖，第一层已经有人咬过了" },
  { name: "小铺", systemId: 186 },
  { name: "试菜厨房", systemId: 165 },
  { name: "互助", systemId: 169 },
  { name: "储钱罐", systemId: 162 },
];

export default table<UnionEntrance>(
  Object.fromEntries(AREAS.flatMap((area) => houses.map((house, i) => [100 * area + i + 1, house]))),
);
