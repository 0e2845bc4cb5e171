import { pictureOf } from "#content/itemPicture";
import { CHOCO_DRILL, CUP_COINS, LUNCH, MEDALS, NIGHT_COINS, PRAISE, PURSE, TEA } from "#content/items";
import type { Picture } from "#content/pictures.gen";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What runs for a while. */
export interface Activity {
  title: string;
  /** Its tab: the picture, and its place among the others, the highest first: of a group, and inside it. */
  actIcon?: Picture;
  typeRank?: number;
  order?: number;
  /** On its page: what happens there, the words on the sign if they are others, and what it is about. */
  banner?: Picture;
  artTitle?: string;
  des?: string;
  /** Where the page leads: a row of systemOpen, or the first open one of these entries of mainIcon. */
  jump?: number;
  jumpA?: [mainIcon: number, activity?: number][];
  /** A fight that shows somebody's skills, a row of jssy. */
  showSkill?: number;
  /** Its tasks, rows of actTask. */
  task?: number[];
  /** Purchases that it is only for: which, and how often. */
  rechargeVis?: [purchase: number, times: number][];
}

declare module "#content/tab" {
  interface Tables {
    activity: Table<Activity>;
  }
}

const tasks = (first: number, count: number): number[] => Array.from({ length: count }, (_, i) => first + i);

/** A group's seven days. */
const week = (title: string, group: number): Activity => ({
  title,
  artTitle: `${title}周`,
  actIcon: "tex/ui/item/hands",
  order: 5,
  des: "来一天，拿一份。落下的可以补",
  task: tasks(10 * group + 1, 7),
});

export default table<Activity>({
  1: { title: "月卡", actIcon: "tex/cards/crate", task: [2, 3, 6, 7, 5] },
  6: { title: "首充礼包" },
  290: { title: "烤串", actIcon: "tex/ui/item/skewer", order: 8, task: [1] },
  291: { title: "西瓜", actIcon: "tex/ui/item/melon", order: 7, task: [1] },
  292: { title: "大西瓜", actIcon: "tex/ui/item/melon", order: 6, task: [2] },
  293: { title: "大家的份", task: tasks(30001, 5) },
  299: { title: "CHARGERETURN_TITLE", actIcon: "tex/ui/icon/gift" },
  250: {
    title: "钻头",
    actIcon: pictureOf(CHOCO_DRILL),
    order: 1,
    banner: "tex/event/payday",
    artTitle: "钻头当工资",
    des: "干活发钻头，钻头敲巧克力",
    task: tasks(25001, 17),
  },
  251: { title: "巧克力", actIcon: "tex/ui/item/chocolate", order: 8, artTitle: "敲巧克力", task: [1] },
  252: { title: "便当", artTitle: "现做便当", actIcon: pictureOf(LUNCH), order: 7, task: tasks(15, 9) },
  260: { title: "便当", artTitle: "便当包", task: tasks(1, 14) },
  261: { title: "三餐", artTitle: "一日三餐", actIcon: pictureOf(LUNCH), order: 4, task: tasks(24, 7) },
  262: { title: "剪价", artTitle: "剪价理发店", actIcon: "tex/bargains/tab", order: 9, task: tasks(1, 28) },
  263: { title: "罐头", artTitle: "五个罐头", actIcon: "tex/tins/tab", order: 6, task: tasks(1, 5) },
  300: { title: "派对", actIcon: "tex/ui/item/popper", order: 7, artTitle: "欢迎派对", task: [1] },
  301: {
    title: "小费罐",
    artTitle: "TIP_JAR",
    actIcon: "tex/ui/item/jar",
    order: 6,
    task: [1],
    des: "任务每天{00:00}换新",
  },
  302: {
    title: "换东西",
    actIcon: "tex/ui/item/basket",
    order: 5,
    artTitle: "换一样，换个样",
    des: "笼婆婆说：用不上的，换成用得上的",
    task: tasks(28001, 6),
  },
  311: week("街坊", 1),
  312: week("江湖", 2),
  313: week("潮玩", 3),
  314: week("远客", 4),
  320: { title: "金库加成", actIcon: pictureOf(PURSE), order: 3, banner: "tex/event/bonus1", jump: 138 },
  321: { title: "擂台加成", actIcon: pictureOf(CUP_COINS), order: 3, banner: "tex/event/bonus4", jump: 151 },
  322: { title: "业绩加成", actIcon: pictureOf(PRAISE), order: 3, banner: "tex/event/bonus2", jump: 139 },
  323: { title: "夜市加成", actIcon: pictureOf(NIGHT_COINS), order: 3, banner: "tex/event/bonus3", jump: 141 },
  330: { title: "预告", actIcon: "tex/ui/item/megaphone", order: 2, task: [4] },
  331: { title: "预告", actIcon: "tex/ui/item/megaphone", order: 2, task: [5] },
  340: {
    title: "请客",
    actIcon: "tex/ui/item/cake",
    order: 4,
    artTitle: "今天我请客",
    banner: "tex/event/treat",
    task: [29001],
  },
  349: { title: "收藏", actIcon: "tex/ui/item/star", order: 1, artTitle: "把小店收好", banner: "tex/event/keep" },
  3002: { title: "掉勋章", actIcon: pictureOf(MEDALS), order: 3, banner: "tex/event/drops2" },
  3003: { title: "掉奶茶", actIcon: pictureOf(TEA), order: 3, banner: "tex/event/drops3" },
  5000: { title: "每天一片" },
  5001: { title: "月历", actIcon: "tex/ui/item/cookie", order: 9 },
  6001: { title: "星光嘉宾", task: tasks(60011, 8) },
});
