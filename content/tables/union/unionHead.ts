import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What a union's badge is put together from. */
export interface UnionHead {
  id: number;
  icon: string;
  /** The quarter that alone may use it; 0: everybody. */
  area: number;
  /** 2: the head; 1: the flag behind it. */
  type: number;
}

declare module "#content/tab" {
  interface Tables {
    unionHead: Table<UnionHead>;
  }
}

const row = (type: number, first: number, icons: readonly string[]): Record<number, UnionHead> =>
  Object.fromEntries(icons.map((icon, i) => [first + i, { id: first + i, icon, area: 0, type }]));

export default table<UnionHead>({
  ...row(2, 1, ["lion", "tiger", "fox", "panda"]),
  ...row(1, 101, ["flag", "pirate", "crossed", "chequered"]),
});
