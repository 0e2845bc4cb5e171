import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Treasures that are not for everybody, or not yet: whoever has one sees it all the same. */
export interface TreasureHide {
  /** The treasure. */
  id: number;
  unlockVip?: number;
  /** 1: dates and server days must both fit; 2: one of them is enough, and nothing else counts. */
  unlockTime?: 1 | 2;
  /** The first and the last moment, on the server's clock. */
  start?: string;
  close?: string;
  /** The first and the last day of the server. */
  start1?: number;
  close1?: number;
}

declare module "#content/tab" {
  interface Tables {
    treasureHide: Table<TreasureHide>;
  }
}

const ever = { start: "2020/01/01 00:00:00", close: "2099/12/31 23:59:59", close1: 99_999 };

export default table<TreasureHide>({
  1: { id: 108041, unlockTime: 1, ...ever, start1: 8 },
  2: { id: 108043, unlockVip: 2 },
  3: { id: 108048, unlockTime: 1, ...ever, start1: 4 },
});
