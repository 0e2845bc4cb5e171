import { attr } from "#content/attr";
import { type AttrValue, type Flag, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import treasureSuit from "#content/tables/treasures/treasureSuit";

/** Treasures: wonders of the kitchen, and alive. Lists by star that start with the second say so. */
export interface Treasure {
  id: number;
  name: string;
  /** A sentence worth reading. */
  des: string;
  /** Its picture: tex/ui/item/<icon>, and in full size tex/treasure/<icon>. */
  icon: string;
  /** Quality, 4 to 7. */
  qu: number;
  /** 1: it has a skill that can be cast; 2: it makes everybody stronger. */
  type: 1 | 2;
  /** What it is good at: 1 attack, 2 health, 3 luck, 4 care. */
  attr: number;
  order: number;
  /** 0: nobody sees it, not even its owner. */
  hide: Flag;
  /** Shown in the album before it is owned. */
  book: Flag;
  /** Not seen before so many appraisals. */
  card?: number;
  /** Its fragment, and how many make it whole. */
  fr: number;
  cn3: number;
  /** The suit it belongs to. */
  suit?: number;
  /** The talent that it lends to its owner. */
  effecttype: number;
  /** What the album gains by each of its stars, 1 to 5. */
  bookExp: number;
  /** It can be refined; and the column of treasureLv that says for what, "cost" when absent. */
  lvSwitch?: 1;
  lvType?: 1 | 2 | 3;
  /** Rows of skillPlayer, by star. */
  skill?: number[];
  /** What else it does, once it has more than so many stars. */
  skillDes?: [stars: number, text: string][];
  base1?: AttrValue;
  base2?: AttrValue;
  /** What base1 and base2 gain from the second star on: the S list, then the A list. */
  Sbase1: number[];
  Abase1: number[];
  Sbase2: number[];
  Abase2: number[];
  /** Per mille of everybody's attack and hit points, and what they gain from the second star on. */
  aBase?: number;
  aSBase?: number[];
  hBase?: number;
  hSBase?: number[];
}

declare module "#content/tab" {
  interface Tables {
    treasure: Table<Treasure>;
  }
}

const STARS = 10;
/** Gains from the second star on. */
const gains = (step: number): number[] => Array.from({ length: STARS - 1 }, (_, i) => step * (i + 1));
const none = { Abase1: [], Abase2: [] };
const [ATTACK, HEALTH, LUCK, CARE] = [1, 2, 3, 4];
/** Every so many fragments make a treasure, by quality from 4 on. */
const WHOLE = [20, 30, 40, 50];
const EXP = [1, 2, 3, 5];
const FRAGMENTS = 1000;

const groups: { [attribute: number]: number } = {
  [attr.damage]: ATTACK,
  [attr.attackDamage]: ATTACK,
  [attr.skillDamage]: ATTACK,
  [attr.guard]: HEALTH,
  [attr.attackGuard]: HEALTH,
  [attr.skillGuard]: HEALTH,
  [attr.crit]: LUCK,
  [attr.critDamage]: LUCK,
  [attr.dodge]: LUCK,
  [attr.hit]: LUCK,
  [attr.heal]: CARE,
  [attr.beHeal]: CARE,
};

type Own = Omit<Treasure, "id" | "order" | "fr" | "cn3" | "bookExp" | "lvSwitch" | "lvType" | "hide" | "book" | "suit">;
type Words = [name: string, icon: string, des: string];

/** Everybody has more attack and hit points, and something of an attribute. */
const passive = (
  [name, icon, des]: Words,
  qu: number,
  attribute: number,
  effecttype: number,
  more: Partial<Treasure> = {},
): Own & Partial<Treasure> => {
  const worth = 2 * (qu - 2);
  return {
    name,
    icon,
    des,
    qu,
    type: 2,
    attr: groups[attribute]!,
    effecttype,
    ...none,
    base1: [attribute, worth],
    Sbase1: gains(worth / 2),
    Sbase2: [],
    aBase: worth,
    aSBase: gains(worth / 2),
    hBase: worth,
    hSBase: gains(worth / 2),
    ...more,
  };
};

/** From the third, sixth and ninth star on: what it adds then, and how players read it. */
const later: [stars: number, attribute: 1 | 2][] = [
  [2, 1],
  [5, 2],
  [8, 1],
];
const NAMES: { [attribute: number]: string } = {
  [attr.damage]: "伤害加成",
  [attr.crit]: "暴击",
  [attr.heal]: "治疗",
  [attr.guard]: "伤害减免",
  [attr.skillDamage]: "技能增伤",
  [attr.critDamage]: "暴击伤害",
  [attr.dodge]: "闪避",
};
/** It has a skill of the Chef's; some stars make everybody stronger, too. */
const active = (
  [name, icon, des]: Words,
  qu: number,
  skill: number,
  [first, second]: [attribute: number, attribute: number],
  effecttype: number,
  more: Partial<Treasure> = {},
): Own & Partial<Treasure> => {
  const worth = 5 * (qu - 2);
  const from = (which: 1 | 2) =>
    gains(0).map((_, i) => worth * later.filter(([stars, one]) => one === which && i + 1 >= stars).length);
  return {
    name,
    icon,
    des,
    qu,
    type: 1,
    attr: groups[first]!,
    effecttype,
    ...none,
    skill: Array(STARS).fill(skill),
    skillDes: later.map(([stars, which]) => [stars, `全体${NAMES[which === 1 ? first : second]} +${worth / 10}%`]),
    base1: [first, 0],
    base2: [second, 0],
    Sbase1: from(1),
    Sbase2: from(2),
    ...more,
  };
};

const own: { [id: number]: Own & Partial<Treasure> } = {
  // Grand Opening
  108001: passive(["招财猫", "luckyCat", "招手招了三十年，从没人招回来。"], 5, attr.crit, 1),
  108002: active(["算盘", "abacus", "算得比手机快，就是有点响。"], 4, 4001, [attr.damage, attr.crit], 8),
  108003: passive(["老收银机", "till", "一开抽屉就唱歌，唱的是找零。"], 5, attr.damage, 30),
  // Breakfast Stall
  108004: passive(["搪瓷缸", "tinMug", "掉过九十九次，坏的都是地板。"], 4, attr.guard, 2),
  108005: active(["竹蒸笼", "steamer", "谁掀盖子，它就看谁。"], 5, 4005, [attr.heal, attr.guard], 13),
  // Night Glow
  108006: passive(["铜铃铛", "brassBell", "一响，全街都饿了。"], 5, attr.skillDamage, 3),
  108007: active(["霓虹灯管", "neon", "怕黑，所以一直亮着。"], 6, 4006, [attr.critDamage, attr.damage], 14),
  108008: passive(["太阳锅", "pan", "锅里的蛋不肯下来，说上面风景好。"], 5, attr.beHeal, 4),
  // Noodle Rockers
  108009: passive(["酱油先生", "soy", "鞠躬很有礼貌。请别站在前面。"], 4, attr.hit, 5),
  108010: active(["摇滚炒锅", "wok", "颠一次勺，面条鼓一次掌。"], 6, 4002, [attr.skillDamage, attr.crit], 15),
  108011: passive(["胡椒夫人", "mill", "她一转身，全场打喷嚏。"], 4, attr.dodge, 6),
  108012: passive(["圆灯笼", "roundLantern", "吃饱了就发光。"], 4, attr.attackDamage, 31),
  // Tea Party
  108013: active(["哨子水壶", "kettle", "水开了会吹口哨，有点跑调。"], 4, 4003, [attr.heal, attr.dodge], 9),
  108014: passive(["奶油杯", "mug", "不戴奶油帽子，绝不出门。"], 5, attr.heal, 1),
  108015: passive(["蜂蜜罐", "honey", "蜜蜂来要过三次，没给。"], 4, attr.beHeal, 34),
  108016: active(["点心塔", "cakes", "每一层都说自己是顶层。"], 5, 4005, [attr.heal, attr.crit], 16),
  // Bakery
  108017: passive(["弹弹面包机", "toaster", "面包弹得比它高，它不服气。"], 5, attr.attackDamage, 7),
  108018: active(["擀面杖", "rollingPin", "滚过整条街，从此街是平的。"], 4, 4008, [attr.damage, attr.guard], 10),
  108019: active(["打蛋器", "whisk", "转得太快，忘了为什么转。"], 4, 4001, [attr.skillDamage, attr.dodge], 17),
  108020: passive(["面粉袋", "flour", "轻轻一拍，大家都成了雪人。"], 4, attr.attackGuard, 2),
  // Cool Duo
  108021: passive(["迷你冰箱", "fridge", "关上门，灯灭没灭？它不说。"], 5, attr.skillGuard, 32),
  108022: active(["不化冰淇淋", "iceCream", "七月也不化，全靠脾气。"], 4, 4003, [attr.guard, attr.heal], 11),
  // Closing Crew
  108023: passive(["铁皮桶", "bucket", "装过水，装过鱼，还装过一只湿猫。"], 4, attr.guard, 5),
  108024: active(["跳舞扫把", "dancingBroom", "打烊以后，偷偷练跳舞。"], 4, 4008, [attr.dodge, attr.damage], 18),
  108025: active(["滑溜肥皂", "soap", "从来没人抓住过它。"], 4, 4004, [attr.dodge, attr.heal], 12),
  // Express Line
  108026: active(["外卖盒", "takeout", "送到还是热的，它戴围巾。"], 5, 4007, [attr.damage, attr.heal], 19),
  108027: passive(["保温壶", "thermos", "外面冷，心里热。"], 5, attr.skillGuard, 3),
  108028: passive(["纸袋", "paperBag", "怕下雨，也怕人问里面是什么。"], 4, attr.hit, 33),
  // Granny's Shelf
  108029: passive(["腌菜坛", "pickles", "一年比一年有味道，它自己说的。"], 5, attr.beHeal, 4),
  108030: active(["果酱瓶", "jam", "盖子只听笼婆婆的话。"], 5, 4005, [attr.heal, attr.critDamage], 20),
  108031: passive(["老实秤", "scale", "从不说谎，连西瓜都敬它三分。"], 5, attr.crit, 6),
  108032: active(["传家菜谱", "cookbook", "最后一页写着：点外卖吧。"], 6, 4006, [attr.skillDamage, attr.heal], 21),
  108033: active(["煮蛋钟", "timer", "只等三分钟，一秒也不多。"], 4, 4004, [attr.crit, attr.guard], 22),
  // Golden Kitchen
  108034: active(["黄金锅铲", "spatula", "煎饼见了它，自己翻身。"], 7, 4007, [attr.critDamage, attr.skillDamage], 23),
  108035: passive(["高高帽", "chefHat", "没人知道下面是什么，多半是午饭。"], 7, attr.damage, 35),
  108036: passive(["银盖盘", "cloche", "掀开之前，晚饭什么都有可能。"], 6, attr.skillDamage, 7),
  // Cutlery Clan
  108037: active(["叉子哥", "fork", "说什么都有四点理由。"], 4, 4001, [attr.crit, attr.damage], 8),
  108038: passive(["勺子妹", "spoon", "照照她，您就头朝下。"], 4, attr.heal, 1),
  108039: passive(["黄油刀叔", "butterKnife", "一辈子只切软的，还很自豪。"], 4, attr.attackDamage, 2),
  // Who keep to themselves
  108040: active(["电饭煲", "cooker", "咔哒一声，就是喊您吃饭。"], 5, 4005, [attr.heal, attr.guard], 13),
  108041: active(["爆米花机", "popper", "老爆的表妹，脾气更爆。"], 7, 4001, [attr.damage, attr.critDamage], 24),
  108042: passive(["咖啡机", "coffee", "九点以前，请别跟它说话。"], 6, attr.attackDamage, 36),
  108043: active(["石头烤炉", "oven", "肚子里有火，却从不发火。"], 7, 4002, [attr.skillDamage, attr.damage], 25),
  108044: active(["榨汁机", "blender", "跟谁都能打成一片，打得还挺碎。"], 5, 4002, [attr.damage, attr.dodge], 39),
  108045: passive(["漏勺", "colander", "留不住秘密，留得住面条。"], 4, attr.dodge, 5),
  108046: passive(["砧板", "board", "什么场面都见过，一声没吭。"], 4, attr.attackGuard, 40),
  108047: active(["开瓶器", "opener", "再安静的，它也能撬开口。"], 4, 4008, [attr.crit, attr.dodge], 10),
  108048: active(
    ["饼干桶", "cookieTin", "想找饼干，只有针线，回回如此。"],
    6,
    4004,
    [attr.guard, attr.skillDamage],
    26,
  ),
};

/** Seen only by those who come to the appraisals often. */
const shy: { [id: number]: number } = { 108034: 60, 108035: 60, 108036: 40, 108041: 80, 108043: 100 };
const suitOf = (id: number): number | undefined => {
  const suit = Object.keys(treasureSuit.rows).find((suit) => treasureSuit.rows[suit].treasure.includes(id));
  return suit ? Number(suit) : undefined;
};

export default table<Treasure>(
  withId<Treasure>(
    Object.fromEntries(
      Object.entries(own).map(([key, row], i) => {
        const id = Number(key);
        const rank = row.qu - 4;
        return [
          id,
          {
            hide: 1,
            book: 1,
            order: i + 1,
            card: shy[id],
            suit: suitOf(id),
            fr: id + FRAGMENTS,
            cn3: WHOLE[rank]!,
            bookExp: EXP[rank]!,
            // The simplest ones shine as they are.
            ...(rank > 0 && { lvSwitch: 1, lvType: rank > 1 ? ((rank - 1) as 1 | 2) : undefined }),
            ...row,
          } as Omit<Treasure, "id">,
        ];
      }),
    ),
  ),
);
