import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { StageRow } from "#content/tables/stages/stage";

/** Encounters of the exploration: who has hired a team against the player's. */
export interface RogueStage extends StageRow {
  name: string;
  /** A picture of tex/hero, and the same face in tex/ui/heroIcon. */
  pic: string;
  icon: string;
  /** The family: whoever knows it may skip the fight. */
  type: number;
  /** 1 anybody, 2 an elite, 3 a boss. */
  rank: 1 | 2 | 3;
  /** Who introduces themselves: a row of prompt, and seconds until their picture appears. */
  duc?: [prompt: number, seconds: number][];
}

declare module "#content/tab" {
  interface Tables {
    rogueMonster: Table<RogueStage>;
  }
}

/** By their numbers as types. */
export const families = ["cart", "pigeon", "vending", "clock", "raccoon", "sock", "bag", "crab", "durian"] as const;
const BOSSES = 10;
type Rank = RogueStage["rank"];
const run = (rank: Rank, who: string, ...names: string[]): RogueStage[] =>
  names.map((name) => ({
    name,
    pic: who,
    icon: who,
    rank,
    type: families.indexOf(who as "cart") + 1 || BOSSES,
  }));

const everybody = [
  ...run(1, "cart", "脱缰购物车", "满载购物车", "逃单购物车", "连锁超市"),
  ...run(1, "pigeon", "贪吃鸽", "小馋鸽", "隔壁面馆"),
  ...run(1, "vending", "暴躁贩卖机", "夜班贩卖机", "占道贩卖机", "对街奶茶店"),
  ...run(1, "clock", "起床铃", "占道大闹钟"),
  ...run(1, "raccoon", "翻桶大盗", "分类大师", "网红书店"),
  ...run(1, "sock", "落单臭袜", "小臭袜", "街角洗衣房"),
  ...run(1, "bag", "飘飘袋", "龙卷袋"),
  ...run(1, "crab", "路锥蟹", "收费站蟹", "修鞋摊"),
  ...run(1, "durian", "倔榴莲"),
  ...run(2, "cart", "抢摊位的老对头"),
  ...run(2, "pigeon", "胖鸽总", "试吃专业户"),
  ...run(2, "vending", "神秘的二楼"),
  ...run(2, "clock", "午夜巨铃", "老街象棋队", "早高峰"),
  ...run(2, "sock", "祖传臭袜"),
  ...run(2, "bag", "夜市灯光师协会"),
  ...run(2, "raccoon", "商场老板的亲戚们"),
  ...run(2, "durian", "榴莲大哥"),
  ...run(3, "catlord", "包租喵"),
  ...run(3, "freezer", "招财大冰柜"),
  ...run(3, "claw", "夹夹大王"),
  ...run(3, "digger", "拆拆龙"),
];
/** Who owns a street introduces himself. */
const hello: { [name: string]: number } = { 包租喵: 225, 夹夹大王: 226, 拆拆龙: 227 };

export default table<RogueStage>(
  Object.fromEntries(
    everybody.map((row, i) => [i + 1, hello[row.name] ? { ...row, duc: [[hello[row.name]!, 1]] } : row]),
  ),
);
