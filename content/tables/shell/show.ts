import { attr } from "#content/attr";
import type { AttrValue, Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** How players can show themselves. Titles below 1000, frames from 1000, pictures from 2000, rides above 3000. */
export interface Show {
  name: string;
  attrdes: string;
  /** On a title's cell, and below its attributes. */
  getdes?: string;
  getdesDeep?: string;
  icon: string;
  /** Higher ones stand first. */
  rank: number;
  /** 0 is never listed. */
  showopen: Flag;
  /** Everybody has it. */
  own?: Flag;
  /** Of a picture: 1 comes with a hero, 3 with a skin. */
  type?: 1 | 3;
  /** The hero or skin it comes with; the items that grant a frame or title. */
  showID?: number[];
  /** What a title adds to every hero, and to power. */
  attr?: AttrValue[];
  sNum?: number;
}

declare module "#content/tab" {
  interface Tables {
    show: Table<Show>;
  }
}

/** Each hero who can be hired lends their face: hero 101 is picture 2001. */
const faces = [
  ["包小达", "courier"],
  ["面大勺", "cook"],
  ["丁当当", "fixer"],
  ["霓小虹", "neon"],
  ["门墩叔", "boxer"],
  ["雨点点", "umbrella"],
  ["球先生", "magician"],
  ["夜小困", "student"],
  ["笼婆婆", "granny"],
  ["刘海哥", "barber"],
  ["冻鱼强", "fish"],
  ["舞阿姨", "dancer"],
  ["停大姐", "lollipop"],
  ["瓜小甜", "melon"],
  ["糖三笔", "sugar"],
  ["茶丈八", "tea"],
  ["转小运", "luck"],
  ["波波弟", "boba"],
  ["月小亮", "rocket"],
  ["憋气叔", "diver"],
  ["山大喊", "horn"],
  ["麦霸姐", "singer"],
  ["扛船哥", "canoe"],
  ["咔小嚓", "camera"],
].map(([name, icon], i): [id: number, row: Omit<Show, "showopen">] => [
  2001 + i,
  { name: name!, attrdes: `招到${name}就能换上`, icon: icon!, rank: i + 1, type: 1, showID: [101 + i] },
]);

export default table<Show, "showopen">(
  {
    1: {
      name: "街坊的老朋友",
      attrdes: "攻击 +{1}",
      getdes: "开店第一周",
      icon: "title1",
      rank: 1,
      showID: [190001],
      attr: [[attr.atkPro, 10]],
      sNum: 100,
    },
    2: {
      name: "整条街的骄傲",
      attrdes: "生命 +{1}",
      getdes: "商会战第一名",
      icon: "title2",
      rank: 2,
      showID: [190002],
      attr: [[attr.hpPro, 20]],
      sNum: 200,
    },
    1001: { name: "遮阳棚", attrdes: "红白条纹，老店的味道", icon: "frame1", rank: 1, showID: [195001] },
    1002: { name: "霓虹灯", attrdes: "晚上也看得见", icon: "frame2", rank: 2, showID: [195002] },
    1003: { name: "刚出锅", attrdes: "还烫手，趁热戴上", icon: "frame3", rank: 3, showID: [195003] },
    1004: { name: "面条围绳", attrdes: "弹走一切差评", icon: "frame4", rank: 4, showID: [195004] },
    1005: { name: "夜市月亮", attrdes: "越晚越亮", icon: "frame5", rank: 5, showID: [195005] },
    1006: { name: "闹钟外壳", attrdes: "戴上就不会迟到", icon: "frame6", rank: 6, showID: [195006] },
    2000: { name: "店长", attrdes: "每位店长都有", icon: "chef", rank: 0, own: 1 },
    ...Object.fromEntries(faces),
    // Everybody's, too. They come after the heroes.
    2901: { name: "贪吃鸽", attrdes: "照片是它自己挑的", icon: "pigeon", rank: -1, own: 1 },
    2902: { name: "落单臭袜", attrdes: "寻袜启事上的那一张", icon: "sock", rank: -2, own: 1 },
    3001: { name: "送货小三轮", attrdes: "后斗还能坐人", icon: "ride1", rank: 1 },
  },
  { showopen: 1 },
);
