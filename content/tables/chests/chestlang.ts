import { BEST_RESUMES, DIAMONDS, FEAST, LUNCH, MEDALS, RESUMES, TEA } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What lies in a chest beside its gold: one of these things. Keyed by the chest's id and "01". */
export interface ChestContents {
  /** The odds in percent, 100 together, and how many there are of it. Players see them, and the server draws by them. */
  la: [item: number, percent: number, count: number][];
  /** The text that shows them. */
  gu: string;
}

declare module "#content/tab" {
  interface Tables {
    chestlang: Table<ChestContents>;
  }
}

const [BALLOONI, LUNA_PARK] = [107, 119];
const oneOf = (...la: ChestContents["la"]): ChestContents => ({ la, gu: "CHEST_ODDS" });

export default table<ChestContents>({
  1100101: oneOf([RESUMES, 20, 1], [LUNCH, 20, 1], [MEDALS, 60, 3]),
  1100201: oneOf([RESUMES, 25, 1], [TEA, 25, 1], [MEDALS, 50, 10]),
  1100301: oneOf([RESUMES, 55, 1], [FEAST, 25, 1], [DIAMONDS, 20, 50]),
  1100401: oneOf([BALLOONI, 10, 1], [BEST_RESUMES, 50, 2], [DIAMONDS, 40, 100]),
  1100501: oneOf([LUNA_PARK, 10, 1], [BEST_RESUMES, 60, 5], [DIAMONDS, 30, 300]),
});
