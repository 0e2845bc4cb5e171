import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Who comes, and the stage that is theirs. */
export interface StarTheme {
  /** The hero, and the item of their pieces. */
  superGift: [hero: number];
  advanceReward: [pieces: number];
  /** The stage's colours and the star on it: a folder below "tex/guest/". */
  image_character: "dancer";
  sky: number;
  /** Their picture on the street, below "tex/guest/". */
  image_enter: "dancer/entry";
  /** The free trial of their skills, a row of jssy. */
  skillShow: number;
}

declare module "#content/tab" {
  interface Tables {
    ssrTheme: Table<StarTheme>;
  }
}

export default table<StarTheme>({
  1: {
    superGift: [112],
    advanceReward: [103112],
    image_character: "dancer",
    sky: 0x3860bc,
    image_enter: "dancer/entry",
    skillShow: 4,
  },
});
