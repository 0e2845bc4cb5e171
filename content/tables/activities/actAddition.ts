import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Where more is paid while an event runs: in the vault, on inspection day, on adventures, in the arena. */
export const Pays = { Vault: 1, Inspection: 2, Adventure: 3, Arena: 4 } as const;

/** By the number of its activity. */
export interface BonusEvent {
  id: number;
  /** Where, and how much more in percent. */
  additionId: [where: number, percent: number];
  /** On its page; and on what is paid, its badge. */
  desA: string;
  desB: string;
  label: string;
}

declare module "#content/tab" {
  interface Tables {
    actAddition: Table<BonusEvent>;
  }
}

const more = (where: number, desA: string, desB: string): Omit<BonusEvent, "id"> => ({
  additionId: [where, 50],
  desA,
  desB,
  label: "丰产加成",
});

export default table<BonusEvent>(
  withId<BonusEvent>({
    320: more(Pays.Vault, "金库多给50%金币", "招财大冰柜今天心情好"),
    321: more(Pays.Arena, "擂台多给50%擂台币", "观众今天带了零钱"),
    322: more(Pays.Inspection, "检查日多给50%业绩", "喵组长今天没睡醒"),
    323: more(Pays.Adventure, "探索多给50%夜市币", "夜市今晚找得开零钱"),
  }),
);
