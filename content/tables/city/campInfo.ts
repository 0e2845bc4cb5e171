import { DIAMONDS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { firstStage } from "#content/tables/stages/stage";

/** A desk in a camp's school. What it adds as soon as it is open is in ten-thousandths. */
export interface CampSeat {
  camp: number;
  /** For every hero, and for the school's own on top. */
  up: number;
  upEx: number;
  /** The same of power. */
  upB: number;
  upExB: number;
  /** What opens it: a level of the handbook, a stage, a VIP level, a price. 1: any of these is enough. */
  con0?: number;
  con1?: number;
  con2?: number;
  con3?: Price;
  conType?: 1;
}

declare module "#content/tab" {
  interface Tables {
    campInfo: Table<CampSeat>;
  }
}

type Lock = Pick<CampSeat, "con0" | "con1" | "con2" | "con3" | "conType">;
const open: Lock = {};
const book = (level: number): Lock => ({ con0: level });
const stage = (number: number): Lock => ({ con1: firstStage + number - 1 });
const bought = (diamonds: number): Lock => ({ con3: [DIAMONDS, diamonds] });
/** Important customers need not wait so long. */
const late = (number: number, vip: number): Lock => ({ ...stage(number), con2: vip, conType: 1 });

const schools: { [camp: number]: Lock[] } = {
  1: [open, book(18), stage(66), late(120, 3)],
  2: [open, stage(70), bought(200), late(140, 4)],
  3: [open, book(26), bought(300), late(160, 5)],
  4: [open, stage(94), { ...book(34), ...bought(400) }, late(180, 6)],
};
const [ALL, OWN] = [10, 20];

export default table<CampSeat>(
  Object.fromEntries(
    Object.entries(schools).flatMap(([camp, locks]) =>
      locks.map((lock, i): [number, CampSeat] => [
        10 * Number(camp) + i + 1,
        { camp: Number(camp), up: ALL, upEx: OWN, upB: ALL, upExB: OWN, ...lock },
      ]),
    ),
  ),
);
