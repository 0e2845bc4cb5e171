import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A season of the adventure. */
export interface Season {
  name: string;
  des: string;
  /** Its first and its last day; the server opened on day 1. */
  open: number;
  close: number;
  /** Who feels at home in it, rows of rogueAddition. The row with the season's own number also says by how much. */
  addition: number[];
}

declare module "#content/tab" {
  interface Tables {
    rogueSeason: Table<Season>;
  }
}

/** Four chapters of a week; ten years of them. */
export const DAYS = 28;
export const SEASONS = 131;
const themes: Pick<Season, "name" | "des">[] = [
  { name: "房租季", des: "包租喵又来收房租。打牌赢了它，这个月就不用交。" },
  { name: "停电季", des: "整条街都黑了，只有奶奶的灯笼还亮着。跟着它走。" },
  { name: "丰收季", des: "菜市场多出一座南瓜山。有人说，山顶上住着首领。" },
  { name: "大扫除季", des: "扫把都跑了，说是去度假。把它们找回来。" },
];

export default table<Season>(
  each(1, SEASONS, (n) => ({
    ...themes[(n - 1) % themes.length]!,
    open: DAYS * (n - 1) + 1,
    close: DAYS * n,
    addition: [n],
  })),
);
