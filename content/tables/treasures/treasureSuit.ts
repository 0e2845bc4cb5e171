import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Treasures that give a skill together. */
export interface TreasureSuit {
  name: string;
  /** Quality. */
  color: number;
  treasure: number[];
  /** 2 and 3 give the treasureSkill row skillIndex. */
  skillType: 1 | 2 | 3;
  skillIndex?: number;
}

declare module "#content/tab" {
  interface Tables {
    treasureSuit: Table<TreasureSuit>;
  }
}

export default table<TreasureSuit>({
  1: { name: "开业大吉", color: 5, treasure: [108001, 108002, 108003], skillType: 3, skillIndex: 1 },
  2: { name: "早点铺子", color: 3, treasure: [108004, 108005], skillType: 2, skillIndex: 2 },
  3: { name: "夜市之光", color: 4, treasure: [108006, 108007], skillType: 2, skillIndex: 3 },
});
