import { MEDALS, TEA } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What dungeons drop besides while an activity of that number runs: 3002 the inspection, 3003 the vault. */
export interface ExtraGift {
  /** Items. */
  reward: number[];
}

declare module "#content/tab" {
  interface Tables {
    extraGift: Table<ExtraGift>;
  }
}

export default table<ExtraGift>({ 3002: { reward: [MEDALS] }, 3003: { reward: [TEA] } });
