import { attr } from "#content/attr";
import { type AttrValue, each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import heroBase from "#content/tables/heroes/heroBase";
import type { Price } from "#content/tables/items/itemBuy";

/** Awakenings, six to a stage: five dishes and a pot in which they come together; the key is hero x 100 + awakening. */
export interface Awakening {
  stage: number;
  /** Its picture, tex/ui/heroHang/<icon>, and what it is. */
  icon: string;
  des: string;
  /** How large its mark is; 3 is the last of its stage. */
  size: 1 | 2 | 3;
  /** Steps until it is complete, and what each costs. */
  times: number;
  cost: Price[];
  /** Per mille for each step of progress, and once. */
  atk: number;
  hp: number;
  aA: number;
  hA: number;
  /** Power: per mille and as it stands, for each step and once. */
  bP: number;
  bPA: number;
  sP: number;
  sPA: number;
  /** Attributes for each step of progress, and once. */
  sA: AttrValue[];
  sAA: AttrValue[];
  /** Levels added to the hero's skills. */
  skill?: number;
  skillA?: number;
}

declare module "#content/tab" {
  interface Tables {
    heroHang: Table<Awakening>;
  }
}

const perStage = 6;
const times = 5;
type Dish = readonly [symbol: string, name: string];
/** What goes into the pot, stage by stage, and what comes out of it. */
export const recipes: readonly (readonly [dishes: readonly Dish[], done: string])[] = [
  [
    [
      ["hot-pepper", "小个子辣椒"],
      ["egg", "起得早的鸡蛋"],
      ["shrimp", "活蹦乱跳的虾"],
      ["leafy-green", "脆青菜"],
      ["onion", "爱哭的洋葱"],
    ],
    "水开了，人也开窍了。",
  ],
  [
    [
      ["garlic", "独来独往的蒜"],
      ["mushroom", "害羞的香菇"],
      ["tomato", "脸红的番茄"],
      ["carrot", "骄傲的胡萝卜"],
      ["crab", "横着走的螃蟹"],
    ],
    "油热了，手也热了，停不下来。",
  ],
  [
    [
      ["pineapple", "刚烫完头的菠萝"],
      ["coconut", "嘴硬的椰子"],
      ["lobster", "讲究的龙虾"],
      ["mango", "甜过头的芒果"],
      ["honey-pot", "熊的蜂蜜"],
    ],
    "香味飘出三条街，邻居都来了。",
  ],
  [
    [
      ["cheese-wedge", "带奶酪的洞"],
      ["avocado", "明天才熟的牛油果"],
      ["oyster", "话少的生蚝"],
      ["octopus", "忙不过来的章鱼"],
      ["chestnut", "烫手的栗子"],
    ],
    "锅现在会自己唱歌。",
  ],
  [
    [
      ["peach", "传说中的桃子"],
      ["ginger-root", "还是老的辣的姜"],
      ["fish-cake-with-swirl", "转晕了的鱼板"],
      ["moon-cake", "月亮味的月饼"],
      ["melon", "戴过皇冠的蜜瓜"],
    ],
    "以后有人会给这锅菜写本书。",
  ],
];

/** Whatever the steps of an awakening have brought stays with the next. */
function awakening(fragment: number, id: number): Awakening {
  const stage = Math.ceil(id / perStage);
  const before = (id - 1) * times;
  const [dishes, done] = recipes[stage - 1]!;
  const [icon, des] = dishes[(id - 1) % perStage] ?? [`pot${stage}`, done];
  return {
    stage,
    icon,
    des,
    size: id % perStage === 0 ? 3 : id % 3 === 0 ? 2 : 1,
    times,
    cost: [[fragment, 10 * stage]],
    atk: 4,
    hp: 4,
    aA: 4 * before,
    hA: 4 * before,
    bP: 4,
    bPA: 4 * before,
    sP: 20,
    sPA: 20 * before,
    sA: [[attr.crit, 1]],
    sAA: [[attr.critDamage, 4 * (id - 1)]],
    skill: stage > 2 ? 1 : 0,
    skillA: stage > 4 ? 1 : 0,
  };
}

const heroes = Object.entries(heroBase.rows as { [id: number]: HeroBase }).filter(
  ([, { is, type }]) => is && type === 1,
);
export default table<Awakening>(
  Object.fromEntries(
    heroes.flatMap(([hero, { fr }]) =>
      Object.entries(each(1, perStage * recipes.length, (id) => awakening(fr!, id))).map(([id, row]) => [
        100 * +hero + +id,
        row,
      ]),
    ),
  ),
);
