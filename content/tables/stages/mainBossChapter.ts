import { CLAIM_SLIP, DIAMONDS, FAIR_TICKET, GROCERIES, MEDALS, PURSE } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { CHAPTERS, gateOf, STAGES } from "#content/tables/stages/mainBossStage";

/** Boss Street: whose crew is to be beaten, one after the other. */
export interface MainBossChapter {
  id: number;
  name: string;
  des: string;
  /** The boss: a picture of tex/hero. */
  pic: string;
  /** What it thinks of visitors. */
  bubble: string;
  stageNum: number;
  /** Stage of the main line that must have been won. */
  condition: number;
  /** For beating everybody of it. */
  award: Price[];
  /** The idle income brings one of these every few hours from then on. */
  item?: number;
  /** The tip, a row of mainBossAuto, that it leaves in the jar from then on. */
  auto?: number;
  /** What the beaten chip in: rows of Talent for gold, and for medals. */
  talent: [gold: number, medals: number];
  /** The last chapter that is seen while this one is next. */
  show: number;
}

declare module "#content/tab" {
  interface Tables {
    mainBossChapter: Table<MainBossChapter>;
  }
}

type Own = Pick<MainBossChapter, "name" | "des" | "pic" | "bubble" | "item" | "auto">;
const chapters: Own[] = [
  {
    name: "胖鸽总",
    des: "抢摊位的老对头都归它管。天没亮，板凳已经摆好了。",
    pic: "pigeon",
    bubble: "这是市场调研！",
    item: 11001,
    auto: 1,
  },
  {
    name: "午夜巨铃",
    des: "老街象棋队的计时员。谁想久了，它就响。",
    pic: "clock",
    bubble: "时间到！",
    item: FAIR_TICKET,
    auto: 2,
  },
  {
    name: "榴莲大哥",
    des: "带着一帮试吃专业户，从不买单，也从不刷牙。",
    pic: "durian",
    bubble: "再尝一口嘛！",
    item: PURSE,
  },
  {
    name: "拆拆龙",
    des: "早高峰跟在它后面走，因为前面总是很空。",
    pic: "digger",
    bubble: "不看牙医！",
    item: 11002,
    auto: 3,
  },
  {
    name: "夹夹大王",
    des: "灯光师协会替它打光。灯一亮，谁都想再夹一次。",
    pic: "claw",
    bubble: "就差一点点！",
    item: GROCERIES,
  },
  {
    name: "包租喵",
    des: "商场老板的亲戚们都住它楼下，房租从不打折。",
    pic: "catlord",
    bubble: "先交房租！",
    item: 11003,
    auto: 4,
  },
];

/** How many of those who wait can be seen in the steam. */
const SEEN_AHEAD = 2;

export default table<MainBossChapter>(
  withId<MainBossChapter>(
    Object.fromEntries(
      chapters.map((own, i) => {
        const id = i + 1;
        const row = {
          ...own,
          stageNum: STAGES,
          condition: gateOf(id),
          award: [
            [DIAMONDS, 50 + 50 * id],
            [MEDALS, 20 + 20 * id],
            [11003, 1],
            [CLAIM_SLIP, 3],
          ] as Price[],
          talent: [501, 502] as [number, number],
          show: Math.min(id + SEEN_AHEAD, CHAPTERS),
        };
        return [id, row];
      }),
    ),
  ),
);
