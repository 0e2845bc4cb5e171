import { type Breakthrough, breakthroughs, talentOf } from "#content/breakthroughs";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Breakthroughs of streamers; the key is streamer x 100 + its number. */
export interface VtuberBreak {
  /** The level at which it waits, and what it costs. */
  level: number;
  cost: Price[];
  /** 0 lends a talent, a row of Talent; 1 raises all that the streamer gives, in per mille. */
  type: 0 | 1;
  para: number[];
  /** What it adds to power, and per mille to attack and hit points. */
  zhanli: number;
  attack: number;
  hp: number;
  name: string;
  des: string;
}

declare module "#content/tab" {
  interface Tables {
    vtuberBreak: Table<VtuberBreak>;
  }
}

const RAISE = 100;

const row = ({ id, talent, level, cost, name, des }: Breakthrough): VtuberBreak => ({
  level,
  cost,
  type: talent ? 0 : 1,
  para: [talent ? talentOf({ id }) : RAISE],
  zhanli: 1,
  attack: 1,
  hp: 1,
  name,
  des,
});

export default table<VtuberBreak>(Object.fromEntries(breakthroughs.map((step) => [step.id, row(step)])));
