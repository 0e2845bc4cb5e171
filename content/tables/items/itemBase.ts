import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Kinds of items: each has a range of item ids. */
export interface ItemBase {
  id: number;
  /** Lowest and highest id. */
  num: [number, number];
  /** The table with the rows of its items. */
  ex: string;
}

declare module "#content/tab" {
  interface Tables {
    itemBase: Table<ItemBase>;
  }
}

export default table<ItemBase>(
  withId<ItemBase>({
    // Currencies, heroes and main guns, chests.
    1: { num: [1, 99], ex: "item" },
    2: { num: [101, 1999], ex: "heroBase" },
    3: { num: [11001, 11999], ex: "chest" },
    // Ordinary items, gift boxes, fragments of heroes, scores, tickets that recover.
    101: { num: [100001, 101999], ex: "item" },
    102: { num: [102001, 102999], ex: "item" },
    103: { num: [103001, 103999], ex: "item" },
    104: { num: [104001, 104999], ex: "item" },
    106: { num: [140001, 140999], ex: "item" },
    // Vehicles, treasures, fragments of treasures, what players show, fragments of vehicles and main guns.
    107: { num: [107001, 107999], ex: "weaponY" },
    108: { num: [108001, 108999], ex: "treasure" },
    109: { num: [109001, 109999], ex: "item" },
    111: { num: [190001, 199999], ex: "showitem" },
    113: { num: [113001, 113999], ex: "item" },
    114: { num: [114000, 114999], ex: "item" },
    // Skins, exclusive items and their fragments, fragments of streamers.
    115: { num: [115001, 115999], ex: "skin" },
    116: { num: [116001, 116999], ex: "item" },
    117: { num: [117001, 117999], ex: "item" },
    118: { num: [118001, 118999], ex: "item" },
    // Kinds of things, to tell where they are found; boxes that are opened where they stand.
    120: { num: [120001, 120999], ex: "item" },
    121: { num: [200001, 200999], ex: "item" },
  }),
);
