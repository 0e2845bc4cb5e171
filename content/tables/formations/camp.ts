import type { Table } from "#content/tab";
import { table } from "#content/table";
import { firstStage } from "#content/tables/stages/stage";

/** The camps that heroes belong to, each with a school. */
export interface Camp {
  name: string;
  /** Its picture: tex/ui/icon/<icon>. */
  icon: string;
  /** Its school strengthens 1 the heroes of a camp, 2 of a job; and which. */
  type: 1 | 2;
  param: number;
  /** What is written over the school's door, the stage from which it is open, and its desks. */
  title: string;
  ob: number;
  info: number[];
}

declare module "#content/tab" {
  interface Tables {
    camp: Table<Camp>;
  }
}

const opensAt = (stage: number): number => firstStage + stage - 1;

export default table<Camp>({
  1: { name: "街坊", icon: "street", type: 1, param: 1, title: "街坊小学", ob: opensAt(54), info: [11, 12, 13, 14] },
  2: { name: "江湖", icon: "kungfu", type: 1, param: 2, title: "江湖武校", ob: opensAt(62), info: [21, 22, 23, 24] },
  3: { name: "潮玩", icon: "trend", type: 1, param: 3, title: "潮玩艺校", ob: opensAt(72), info: [31, 32, 33, 34] },
  4: { name: "远客", icon: "travel", type: 1, param: 4, title: "远客学堂", ob: opensAt(84), info: [41, 42, 43, 44] },
});
