import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The kinds of chests, from plain to precious. */
export interface Chest {
  id: number;
  name: string;
  des: string;
  /** Its small picture, tex/ui/item/<icon>, and the large one, tex/ui/main/<bic>. */
  icon: string;
  bic: string;
  /** Quality. */
  color: number;
  /** What opening one adds to the score and to the cup. */
  point: number;
  /** Where it is found, rows of systemOpen. */
  get: number[];
}

declare module "#content/tab" {
  interface Tables {
    chest: Table<Chest>;
  }
}

const STREET = 124;
const CHESTS = 107;
const chest = (name: string, art: string, color: number, point: number, des: string, get = [CHESTS]) => ({
  name,
  des,
  icon: `${art}Chest`,
  bic: `${art}Chest`,
  color,
  point,
  get,
});

export default table<Chest>(
  withId<Chest>({
    11001: chest("纸袋宝箱", "paper", 2, 10, "打烊时街上总会落下一个。别捏，它怕痒。", [STREET]),
    11002: chest("铁盒宝箱", "tin", 3, 20, "上学带饭的那种。饭早吃完了，宝贝还在。", [STREET, CHESTS]),
    11003: chest("蒸笼宝箱", "bamboo", 4, 40, "还冒着热气。打开前请先吹三下。", [STREET, CHESTS]),
    11004: chest("爆米花宝箱", "popcorn", 5, 80, "一打喷嚏就下爆米花雨，请自备雨伞。"),
    11005: chest("皇冠宝箱", "royal", 6, 200, "它说自己是国王。大家都很配合。"),
  }),
);
