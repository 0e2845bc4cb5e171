import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Treasures that belong together: once all are here, they have a skill, which their lowest star raises. */
export interface TreasureSuit {
  id: number;
  name: string;
  /** Quality, 4 to 7. */
  color: number;
  treasure: number[];
  /** 1: the player casts it from a slot of the team; 2: it is always in effect; 3: it casts itself. */
  skillType: 1 | 2 | 3;
  /** Its row of treasureSkill, which has the suit's own number. */
  skillIndex: number;
  /** 1: it lends talents, too, from so many stars on. */
  type: 1 | 2;
  star?: [stars: number, talent: number][];
  /** The stars at which its card tells what the skill does. */
  skillDes: number[];
  /** What the card says while one of them is missing. */
  seeDes: string;
  order: number;
  /** Not seen before so many appraisals, unless one of them is owned. */
  card?: number;
}

declare module "#content/tab" {
  interface Tables {
    treasureSuit: Table<TreasureSuit>;
  }
}

const members = (first: number, last: number): number[] =>
  Array.from({ length: last - first + 1 }, (_, i) => 108000 + first + i);
type Suit = Pick<TreasureSuit, "name" | "color" | "treasure" | "skillType" | "seeDes"> & Partial<TreasureSuit>;

/** From 11 on: the first numbers of treasureSkill are skills that everybody has. */
const suits: { [id: number]: Suit } = {
  11: {
    name: "早点铺子",
    color: 5,
    treasure: [108004, 108005, 108008],
    skillType: 2,
    seeDes: "凑齐一桌早点，全队都精神。",
  },
  12: {
    name: "面条乐队",
    color: 4,
    treasure: members(9, 11),
    skillType: 1,
    seeDes: "三位到齐，马上开唱。",
  },
  13: {
    name: "开业大吉",
    color: 5,
    treasure: members(1, 3),
    skillType: 3,
    seeDes: "都请来，开张才够响。",
  },
  14: {
    name: "夜市之光",
    color: 6,
    treasure: [108006, 108007, 108012],
    skillType: 3,
    seeDes: "灯都亮了，夜市才算开门。",
  },
  15: {
    name: "下午茶",
    color: 4,
    treasure: members(13, 16),
    skillType: 1,
    seeDes: "茶和点心，一样都不能少。",
  },
  16: {
    name: "面包房",
    color: 5,
    treasure: members(17, 20),
    skillType: 2,
    type: 1,
    star: [[1, 27] as [number, number], [3, 28] as [number, number], [6, 29] as [number, number]],
    seeDes: "人手齐了，炉子才肯热。",
  },
  17: {
    name: "冷面双雄",
    color: 4,
    treasure: members(21, 22),
    skillType: 2,
    seeDes: "一个太冷清，两个才叫酷。",
  },
  18: {
    name: "收摊小队",
    color: 4,
    treasure: members(23, 25),
    skillType: 1,
    seeDes: "三位一起，十分钟收完摊。",
  },
  19: {
    name: "外卖专线",
    color: 5,
    treasure: members(26, 28),
    skillType: 1,
    seeDes: "打包齐全，才能发车。",
  },
  20: {
    name: "奶奶的柜子",
    color: 6,
    treasure: members(29, 33),
    skillType: 2,
    seeDes: "摆满一柜子，奶奶就放心了。",
  },
  21: {
    name: "黄金厨房",
    color: 7,
    treasure: members(34, 36),
    skillType: 3,
    card: 40,
    seeDes: "传说三件凑齐，厨房会发光。",
  },
  22: {
    name: "刀叉家族",
    color: 4,
    treasure: members(37, 39),
    skillType: 2,
    type: 1,
    star: [[1, 37] as [number, number], [4, 38] as [number, number]],
    seeDes: "一家人，就要整整齐齐。",
  },
};

export default table<TreasureSuit>(
  withId<TreasureSuit>(
    Object.fromEntries(
      Object.entries(suits).map(([id, suit], i) => [
        id,
        { type: 2, skillIndex: Number(id), skillDes: [1, 3, 5, 7, 10], order: i + 1, ...suit },
      ]),
    ),
  ),
);
