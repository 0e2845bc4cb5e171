import { MEDALS, TEA } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What dungeons drop besides while an activity of that number runs: 3002 the inspection, 3003 the vault. */
export interface ExtraGift {
  /** Items, and how many of each come with a sweep. */
  reward: number[];
  count: number;
  illustration: string;
  /** Where they are found, a row of systemOpen. */
  jumpA: number;
}

declare module "#content/tab" {
  interface Tables {
    extraGift: Table<ExtraGift>;
  }
}

export default table<ExtraGift>({
  3002: { reward: [MEDALS], count: 5, illustration: "检查日每次扫荡都掉勋章，打工也会捡到", jumpA: 139 },
  3003: { reward: [TEA], count: 1, illustration: "金库每次扫荡都掉奶茶，打工也会捡到", jumpA: 138 },
});
