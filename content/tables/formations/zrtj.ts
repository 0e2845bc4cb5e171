import { DIAMONDS } from "#content/items";
import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Line-ups that friends of the house recommend. */
export interface LineUp {
  /** Its name, and why these heroes go well together. */
  zrmc: string;
  des: string;
  /** Who belongs to it, five at most; marked: the others are there for this one. */
  zt: [hero: number, star?: Flag][];
  /** For whoever has them all, once. */
  reward: Price;
}

declare module "#content/tab" {
  interface Tables {
    zrtj: Table<LineUp>;
  }
}

const diamonds = (count: number): Price => [DIAMONDS, count];

/** The first is there by stage 6; the others ask for more and more chests. */
export default table<LineUp>({
  1: {
    zrmc: "开门第一班",
    des: "门墩叔挡在前面，包小达在后面扔快递，面大勺管饭。",
    zt: [[105, 1], [101], [102]],
    reward: diamonds(100),
  },
  2: {
    zrmc: "老街老江湖",
    des: "笼婆婆一个顶两个，江湖加成来得快。谁倒下，她再蒸一笼。",
    zt: [[109, 1], [105], [103], [111]],
    reward: diamonds(150),
  },
  3: {
    zrmc: "吃饱了再打",
    des: "面大勺的汤喝不下就变护盾。有他们管饭，瓜小甜打得更狠。",
    zt: [[102, 1], [109], [114], [105]],
    reward: diamonds(150),
  },
  4: {
    zrmc: "潮玩派对",
    des: "每多一位潮玩伙伴，球先生就更来劲。咖啡管够。",
    zt: [[107, 1], [104], [108], [110]],
    reward: diamonds(200),
  },
  5: {
    zrmc: "广场舞之夜",
    des: "舞阿姨一开场，全队伤害和暴击都提升，刘海哥和包小达最受用。",
    zt: [[112, 1], [110], [101], [108], [109]],
    reward: diamonds(250),
  },
  6: {
    zrmc: "远客旅行团",
    des: "每多一位远客，月小亮打得更狠。山大喊和麦霸姐一合唱，两人都更强。",
    zt: [[119, 1], [121], [122], [120], [123]],
    reward: diamonds(300),
  },
});
