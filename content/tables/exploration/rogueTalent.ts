import { GOLDEN_STAMPS, STAMPS } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { families } from "#content/tables/stages/rogueMonster";

/** What makes every adventure easier until the season ends. */
export interface RogueTalent {
  id: number;
  /** What it is called and does; rows without a picture only carry the lines between others. */
  name?: string;
  des?: string;
  pic?: string;
  cost?: Price;
  /** Talents that come first. */
  cond1?: number;
  cond2?: number;
  /** Lines that end at it: 1 from above, 2 from the left. */
  wire: (1 | 2)[];
  /** 1 attack, 2 health, 3 less damage taken, 4 more coins (all in per mille), 5 more blessings at the start, 6 a family that can be skipped, 7 more new offers, 8 health after each victory in percent. */
  type?: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;
  para1?: number;
}

declare module "#content/tab" {
  interface Tables {
    rogueTalent: Table<RogueTalent>;
  }
}

type Kind = Exclude<NonNullable<RogueTalent["type"]>, 7>;
const words: { [type in Kind]: [pic: string, name: string, des: (value: number) => string] } = {
  1: ["attack", "热身", (value) => `全队攻击 +${value / 10}%`],
  2: ["health", "多带一碗饭", (value) => `全队生命 +${value / 10}%`],
  3: ["guard", "厚围裙", (value) => `全队减伤 +${value / 10}%`],
  4: ["coins", "数钱更快", (value) => `战斗多得${value / 10}%夜市币`],
  5: ["start", "自带早餐", (value) => `出发时多挑${value}份祝福`],
  6: ["", "", (family) => `${skipNames[family - 1]}的战斗可以跳过`],
  8: ["rest", "边走边歇", (value) => `每场胜利后恢复${value}%生命`],
};
/** Whose fights can be skipped, by family. */
const faces = ["cart", "pigeon", "vending", "clock", "raccoon", "sock", "bag", "crab", "durian"];
/** How players call a family, in the order of their types. */
const skipNames = ["购物车", "鸽子", "贩卖机", "闹钟", "浣熊", "袜子", "袋子", "螃蟹", "榴莲"];

/** The trunk: everybody climbs it. */
const trunk: [type: Kind, para: number][] = [
  ...([
    [1, 20],
    [2, 20],
    [5, 1],
    [8, 3],
    [1, 30],
    [2, 30],
  ] as [Kind, number][]),
  ...([
    [3, 20],
    [8, 4],
    [5, 1],
    [1, 40],
    [2, 40],
    [3, 30],
    [8, 5],
    [1, 50],
  ] as [Kind, number][]),
];
/** What branches off to the right: first a little strength, then something that is good to know. */
const branches: [Kind, number][] = [
  ...([
    [4, 50],
    [3, 10],
    [1, 15],
    [4, 50],
    [2, 15],
  ] as [Kind, number][]),
  ...([
    [3, 10],
    [4, 50],
    [1, 20],
    [2, 20],
    [3, 15],
    [4, 100],
    [1, 25],
    [2, 25],
  ] as [Kind, number][]),
];
const twigs: [Kind, number][] = [
  ...families.map((_, i): [Kind, number] => [6, i + 1]),
  ...([
    [3, 15],
    [4, 100],
    [1, 25],
    [2, 25],
  ] as [Kind, number][]),
];

/** Every third one of a line costs golden stamps. */
const talent = (row: number, column: 1 | 2 | 3, [type, para1]: [Kind, number]): Omit<RogueTalent, "id"> => {
  const [pic, name, des] = words[type];
  const golden = type === 5 || type === 6;
  return {
    name: name || skipNames[para1 - 1]!,
    des: des(para1),
    type,
    para1,
    pic: type === 6 ? `tex/ui/heroIcon/${faces[para1 - 1]}` : `tex/run/talent/${pic}`,
    cost: golden ? [GOLDEN_STAMPS, 1 + Math.floor(row / 3)] : [STAMPS, 10 * column + 10 * row],
    ...(column > 1
      ? { cond1: 100 * row + column - 1, wire: [2] }
      : row > 1
        ? { cond1: 100 * row - 99, wire: [1] }
        : { wire: [] }),
  };
};
const all = trunk.flatMap((own, i) => {
  const row = i + 1;
  const rest = branches[i] ? [talent(row, 2, branches[i]), talent(row, 3, twigs[i]!)] : [];
  return [talent(row, 1, own), ...rest].map((one, column): [number, typeof one] => [100 * row + column + 1, one]);
});

export default table<RogueTalent>(withId<RogueTalent>(Object.fromEntries(all)));
