import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What boards say: row 1 is the title, then come the lines. Each kind of board has a column. */
export interface AdShowText {
  text1?: string;
  text2?: string;
  text3?: string;
  text4?: string;
}

declare module "#content/tab" {
  interface Tables {
    adShowText: Table<AdShowText>;
  }
}

export default table<AdShowText>({
  1: { text1: "箱子里有动静", text2: "钱箱不下班", text3: "今天的活儿上墙了", text4: "{00:00}开张" },
  2: {
    text1: "打赢的关卡会留下宝箱。新伙计也可能睡在里面。",
    text2: "您不在的时候，伙计们也在挣钱。钱箱满了，记得来收。",
    text3: "每天都有新任务，做完就能领奖。",
    text4: "开什么张？画里都说了。一连七天，天天有活干。",
  },
  3: {
    text1: "请先敲门。",
    text2: "鸽子帮忙数钱，越数越少。",
    text3: "早起的鸽子已经吃掉了半张单子。",
    text4: "鸽子已经在排队了。",
  },
});
