import type { Picture } from "#content/pictures.gen";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Stickers: the cast, for whoever has no time to type. */
export interface Emoji {
  name: string;
  Icon: Picture;
}

declare module "#content/tab" {
  interface Tables {
    emoji: Table<Emoji>;
  }
}

const names = {
  yum: "真香",
  love: "谢谢",
  bam: "看拳",
  mine: "我的",
  sleepy: "困了",
  party: "庆祝",
  phew: "好臭",
  hello: "你好",
  go: "冲啊",
  cheers: "干杯",
  laugh: "哈哈",
  cry: "呜呜",
  sing: "开唱",
  cheese: "茄子",
  oops: "糟糕",
  tada: "变",
  onIt: "包我身上",
  luck: "好运",
  angry: "生气",
  shock: "天哪",
  cool: "厉害",
  rich: "发财",
  wait: "等等我",
  bye: "拜拜",
};
const rows = Object.entries(names).map(([picture, name]) => ({ name, Icon: `tex/chat/sticker/${picture}` as Picture }));
export default table<Emoji>(Object.fromEntries(rows.map((row, i) => [i + 1, row])));
