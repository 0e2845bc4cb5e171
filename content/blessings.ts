// What Granny Bun serves on an adventure: treats, and the menus that they belong to. A whole menu brings its dessert.
import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";

/** What helps on an adventure until it ends. */
export interface Blessing {
  name: string;
  /** The menu it belongs to, in words; those that stand alone have something there, too. */
  suit: string;
  /** What it does, and what it does once it is raised. */
  des: string;
  des1: string;
  quality: 3 | 4 | 5;
  /** Its picture. */
  icon: string;
  /** A row of rogueBlessSuit. */
  group?: number;
  /** Whom it strengthens: 1 jobs, 2 camps, 3 heroes. */
  people: [kind: 1 | 2 | 3, who: number[]];
  /** By how much, in per mille of their power. */
  zhanli: number;
  /** What they gain in battle; twice as much once it is raised. */
  gain: AttrValue;
  /** Who has it once may take it again. */
  upgrade?: 1;
  /** In night coins. Desserts are never sold. */
  price?: number;
}
/** Blessings that are worth more together. */
export interface BlessingSuit {
  id: number;
  name: string;
  /** Its members, 3 or 4 rows of rogueBless. */
  condition: number[];
  /** What all of them together bring: one more row. */
  blessid: number;
}

type Whom = readonly [word: string, people: Blessing["people"]];
const all: Whom = ["全队", [1, [1, 2, 3, 4]]];
const [guards, fighters, shooters, helpers] = ["护卫", "打手", "射手", "后勤"].map(
  (word, i): Whom => [word, [1, [i + 1]]],
) as [Whom, Whom, Whom, Whom];
const [neighbors, oldHands, trendsetters, travelers] = ["街坊", "江湖", "潮玩", "远客"].map(
  (word, i): Whom => [word, [2, [i + 1]]],
) as [Whom, Whom, Whom, Whom];

/** How it reads, and what a tenth of power is worth in it. */
const gains = {
  attack: ["攻击", attr.atkPro, 1.5],
  health: ["生命", attr.hpPro, 1.5],
  damage: ["伤害", attr.damage, 1],
  crit: ["暴击", attr.crit, 1],
  dodge: ["闪避", attr.dodge, 0.8],
  heal: ["治疗", attr.heal, 2],
  drain: ["吸血", attr.blood, 0.8],
} as const;

type Quality = Blessing["quality"];
const worth = { 3: 40, 4: 60, 5: 80 };
const prices = { 3: 30, 4: 50, 5: 80 };
type Treat = readonly [name: string, symbol: string, quality: Quality, gain: keyof typeof gains];
/** Help for a few is stronger than help for all. */
const FEW = 1.5;

function treat([name, symbol, quality, gain]: Treat, [word, people]: Whom): Omit<Blessing, "suit"> {
  const zhanli = worth[quality] * (people === all[1] ? 1 : FEW);
  const [what, attribute, factor] = gains[gain];
  const value = Math.round((zhanli * factor) / 10) * 10;
  const does = (times: number) => `${word}${what} +${(times * value) / 10}%`;
  const more = quality < 5 ? ({ upgrade: 1 } as const) : {};
  return {
    name,
    quality,
    people,
    zhanli,
    icon: `tex/treats/${symbol}`,
    des: does(1),
    des1: does(2),
    ...more,
    gain: [attribute, value],
    price: prices[quality],
  };
}

/** Those who eat together, each with the dessert of the whole menu. */
const menus: readonly (readonly [name: string, whom: Whom, treats: readonly Treat[], dessert: keyof typeof gains])[] = [
  [
    "早点套餐",
    all,
    [
      ["热豆浆", "glass-of-milk", 3, "health"],
      ["刚出锅的油条", "baguette-bread", 4, "attack"],
      ["双蛋煎饼", "cooking", 5, "health"],
    ],
    "attack",
  ],
  [
    "电影之夜",
    trendsetters,
    [
      ["不关门的爆米花", "popcorn", 3, "damage"],
      ["长长长热狗", "hot-dog", 4, "attack"],
      ["超大杯可乐", "cup-with-straw", 5, "crit"],
    ],
    "damage",
  ],
  [
    "火辣俱乐部",
    fighters,
    [
      ["会吵架的辣椒", "hot-pepper", 3, "attack"],
      ["喷火面", "steaming-bowl", 4, "attack"],
      ["火山咖喱", "curry-rice", 4, "damage"],
      ["炸弹卷饼", "burrito", 5, "crit"],
    ],
    "attack",
  ],
  [
    "冰柜邻居",
    guards,
    [
      ["冷静冰淇淋", "ice-cream", 3, "health"],
      ["刨冰小山", "shaved-ice", 4, "health"],
      ["转圈甜筒", "soft-ice-cream", 4, "dodge"],
      ["祖传冰块", "ice", 5, "health"],
    ],
    "health",
  ],
  [
    "水果射击队",
    shooters,
    [
      ["西瓜炮弹", "watermelon", 3, "attack"],
      ["回旋香蕉", "banana", 3, "crit"],
      ["草莓瞄准镜", "strawberry", 4, "damage"],
      ["菠萝头盔", "pineapple", 5, "attack"],
    ],
    "crit",
  ],
  [
    "奶奶的甜品柜",
    helpers,
    [
      ["害羞蛋糕", "shortcake", 3, "heal"],
      ["帽子蛋糕", "cupcake", 4, "heal"],
      ["窗台上的派", "pie", 5, "health"],
    ],
    "heal",
  ],
  [
    "码头海鲜",
    travelers,
    [
      ["会敬礼的虾", "shrimp", 3, "attack"],
      ["炸虾火箭", "fried-shrimp", 4, "damage"],
      ["钳子先生", "lobster", 5, "attack"],
    ],
    "drain",
  ],
  [
    "披萨派对",
    neighbors,
    [
      ["最后一块披萨", "pizza", 4, "attack"],
      ["洞比奶酪多", "cheese-wedge", 3, "dodge"],
      ["脸红的番茄", "tomato", 5, "health"],
    ],
    "attack",
  ],
  [
    "夜班汉堡",
    oldHands,
    [
      ["三层汉堡", "hamburger", 4, "health"],
      ["排队的薯条", "french-fries", 3, "attack"],
      ["打不开的罐头", "canned-food", 5, "damage"],
    ],
    "health",
  ],
  [
    "便当远足",
    all,
    [
      ["整齐便当", "bento-box", 4, "health"],
      ["圆滚滚饭团", "rice-ball", 3, "health"],
      ["滑滑梯寿司", "sushi", 4, "crit"],
      ["转晕的鱼糕", "fish-cake-with-swirl", 5, "dodge"],
    ],
    "health",
  ],
  [
    "糖果罐子",
    trendsetters,
    [
      ["酸到跳舞糖", "candy", 3, "dodge"],
      ["催眠棒棒糖", "lollipop", 4, "crit"],
      ["融化的承诺", "chocolate-bar", 5, "attack"],
    ],
    "crit",
  ],
  [
    "屋顶菜园",
    neighbors,
    [
      ["夜视胡萝卜", "carrot", 3, "crit"],
      ["小树西兰花", "broccoli", 3, "health"],
      ["话痨玉米", "ear-of-corn", 4, "attack"],
      ["紫色茄子王", "eggplant", 5, "health"],
    ],
    "heal",
  ],
  [
    "三口大锅",
    all,
    [
      ["炖了三天的汤", "pot-of-food", 4, "heal"],
      ["海鲜大锅饭", "shallow-pan-of-food", 4, "attack"],
      ["奶酪火锅", "fondue", 5, "drain"],
    ],
    "damage",
  ],
  [
    "午夜加油站",
    shooters,
    [
      ["警报甜甜圈", "doughnut", 3, "damage"],
      ["续命咖啡", "hot-beverage", 4, "attack"],
      ["失眠奶茶", "bubble-tea", 5, "damage"],
    ],
    "attack",
  ],
  [
    "笼婆婆的点心",
    fighters,
    [
      ["元宝饺子", "dumpling", 3, "health"],
      ["月亮饼", "moon-cake", 4, "drain"],
      ["神秘外卖盒", "takeout-box", 5, "attack"],
    ],
    "drain",
  ],
];

const alone: readonly Treat[] = [
  ["幸运饼干", "fortune-cookie", 3, "crit"],
  ["顺风伞", "umbrella", 4, "dodge"],
  ["蜂蜜创可贴", "honey-pot", 4, "heal"],
  ["提神薄荷", "herb", 3, "attack"],
  ["壮胆花生", "peanuts", 3, "health"],
];

/** Members of menu n are numbered from 10n + 1 on, its dessert has 10n, those that stand alone have 1 to 9. */
const rowsOf = (i: number): { [id: number]: Blessing } => {
  const [suit, whom, treats, gain] = menus[i]!;
  const group = i + 1;
  const dessert = treat([`${suit}大满贯`, "crown", 5, gain], whom);
  const rows = treats.map((one, n): [number, Blessing] => [10 * group + n + 1, { ...treat(one, whom), suit, group }]);
  return Object.fromEntries([[10 * group, { ...dessert, suit, group, price: undefined }], ...rows]);
};
export const blessings: { [id: number]: Blessing } = Object.assign(
  {},
  Object.fromEntries(alone.map((one, i) => [i + 1, { ...treat(one, all), suit: "全凭运气" }])),
  ...menus.map((_, i) => rowsOf(i)),
);

export const blessingSuits: { [id: number]: Omit<BlessingSuit, "id"> } = Object.fromEntries(
  menus.map(([name, , treats], i) => {
    const blessid = 10 * (i + 1);
    return [i + 1, { name, condition: treats.map((_, n) => blessid + n + 1), blessid }];
  }),
);

/** All symbols that pictures are made of. */
export const treatSymbols = [...new Set(Object.values(blessings).map(({ icon }) => icon.replace("tex/treats/", "")))];
