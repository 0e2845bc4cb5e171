import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Words on the corner of a reward that say why it is there, and what they are written on. */
export interface ItemTag {
  text: string;
  pic: "red" | "green" | "purple" | "blue";
}

declare module "#content/tab" {
  interface Tables {
    itemTagAdd: Table<ItemTag>;
  }
}

export default table<ItemTag>({
  1: { text: "加成", pic: "red" },
  2: { text: "首通", pic: "green" },
});
