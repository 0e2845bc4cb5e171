import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Rules of each kind of formation. */
export interface FormationRules {
  /** Teams that it has. */
  team: 1 | 2;
  /** Highest tier of the camps' bonus. */
  ca?: number;
  /** Another feature keeps it. */
  customfm?: Flag;
  /** What the board is called. */
  des: string;
}

declare module "#content/tab" {
  interface Tables {
    bzxz: Table<FormationRules>;
  }
}

const named = (des: string, more: Partial<FormationRules> = {}): FormationRules => ({ team: 1, des, ...more });
const two = { team: 2 } as const;

/** By kind of formation (FormationType). */
export default table<FormationRules>({
  0: named("主线阵容"),
  1: named("擂台进攻"),
  2: named("擂台防守"),
  3: named("金库阵容"),
  4: named("检查日阵容"),
  5: named("巅峰进攻"),
  6: named("巅峰防守"),
  7: named("探索阵容"),
  8: named("爬塔阵容"),
  9: named("首领阵容"),
  10: named("街坊塔"),
  11: named("江湖塔"),
  12: named("潮玩塔"),
  13: named("远客塔"),
  14: named("商会首领"),
  15: named("商会战进攻"),
  16: named("商会战防守"),
  17: named("切磋进攻", two),
  18: named("切磋防守", two),
  19: named("卷王争霸", two),
  20: named("招工对决"),
  1000: named("试用阵容", { customfm: 1 }),
});
