import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { StageRow } from "#content/tables/stages/stage";

/** Chapter bosses: a line-up that the computer plays. */
export interface MainBossStage extends StageRow {
  name: string;
  /** 1 plays by hand, 2 and 3 use other battle rules (fbjm 601 and 602). */
  type: 1 | 2 | 3;
  /** The main gun's heroBase id, then the heroNpc ids of the team. */
  wave: [gun: number, ...heroes: number[]];
  /** Level of the team. */
  lv: number;
  /** Level and star; the second is the one shown. */
  level: [number, number];
  star: [number, number];
  /** Portrait and its frame. */
  head?: string;
  icon?: string;
}

declare module "#content/tab" {
  interface Tables {
    mainBossStage: Table<MainBossStage>;
  }
}

const boss = (n: number, type: 1 | 2 | 3, name: string, ...heroes: number[]): MainBossStage => ({
  name,
  type,
  wave: [1000, ...heroes],
  lv: 10 * n,
  level: [10 * n, 10 * n],
  star: [n, n],
  morale: 1.4 + 0.2 * n,
});

/** At the end of each place of the main line. */
export default table<MainBossStage>({
  1: boss(1, 1, "抢摊位的老对头", 111, 101),
  2: boss(2, 1, "老街象棋队", 105, 109, 103),
  3: boss(3, 1, "试吃专业户", 102, 111, 110, 106),
  4: boss(4, 2, "早高峰", 105, 108, 101, 103, 110),
  5: boss(5, 2, "夜市灯光师协会", 104, 107, 110, 108, 112),
  6: boss(6, 3, "商场老板的亲戚们", 112, 105, 109, 104, 107, 106),
});
