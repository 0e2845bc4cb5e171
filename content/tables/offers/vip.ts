import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What each VIP level brings; the first has no pack to buy. */
export interface VipLevel {
  /** VIP points that it takes. */
  exp: number;
  /** Ids of talents that it lends. */
  privilege?: number[];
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

export default table<VipLevel>({ 0: { exp: 0 } });
