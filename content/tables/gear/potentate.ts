import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The lord: the boss of the shop. */
export interface Lord {
  name: string;
  /** Stages from which the name has a better colour. */
  Stage1: number;
  Stage2: number;
}

declare module "#content/tab" {
  interface Tables {
    potentate: Table<Lord>;
  }
}

export default table<Lord>({ 1: { name: "您", Stage1: 5, Stage2: 12 } });
