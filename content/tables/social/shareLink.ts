import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The card that others get, by the kind of share. */
export interface ShareLink {
  title: string;
  /** Its picture; without one the platform shows the screen. */
  url: string;
}

declare module "#content/tab" {
  interface Tables {
    shareLink: Table<ShareLink>;
  }
}

const titles = [
  "我家小店被购物车围住了，快来搭把手！",
  "鸽子又把订单吃了，来看热闹吗？",
  "奶奶的蒸笼会打架，你信不信？",
  "这条街缺一位店长，我猜是你",
  "今天的汤：汤。来一碗？",
  "我刚雇了一位拳王来切菜",
  "爆米花大炮开火了，快捂耳朵",
  "空位两个，自带勺子",
];
export default table<ShareLink>(Object.fromEntries(titles.map((title, i) => [i + 1, { title, url: "" }])));
