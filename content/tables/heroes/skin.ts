import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What heroes can wear. Every hero of the owner gets its attributes and power. */
export interface Skin {
  name: string;
  /** Quality. */
  color: 5 | 6 | 7;
  /** Whom it fits. */
  heroID: number;
  heroArt: number;
  /** At most two. */
  attr: AttrValue[];
  /** Power. */
  sNum: number;
  /** The key of the text that says where it can be found. */
  tips: string;
}

declare module "#content/tab" {
  interface Tables {
    skin: Table<Skin>;
  }
}

/** The awards of the heroes' handbook that hold them. */
export const skinAwards: { [award: number]: number } = { 2: 115001, 5: 115002, 9: 115003, 14: 115004 };
const found = { tips: "SKIN_FROM_BOOK" };

export default table<Skin>({
  115001: {
    name: "夜光反光背心",
    heroID: 101,
    heroArt: 115001,
    color: 5,
    ...found,
    attr: [[attr.atkPro, 20]],
    sNum: 60,
  },
  115002: {
    name: "金牌厨师服",
    heroID: 102,
    heroArt: 115002,
    color: 5,
    ...found,
    attr: [[attr.hpPro, 20]],
    sNum: 60,
  },
  115003: {
    name: "恐龙睡衣",
    heroID: 105,
    heroArt: 115003,
    color: 6,
    ...found,

    attr: [
      [attr.hpPro, 20],
      [attr.guard, 10],
    ],
    sNum: 90,
  },
  115004: {
    name: "醒狮套装",
    heroID: 109,
    heroArt: 115004,
    color: 7,
    ...found,

    attr: [
      [attr.atkPro, 30],
      [attr.hpPro, 30],
    ],
    sNum: 120,
  },
});
