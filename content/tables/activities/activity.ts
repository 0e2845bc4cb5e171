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

export default table<Activity>({
  1: { title: "月卡", actIcon: "tex/cards/crate", task: [2, 3, 6] },
  250: {
    title: "钻头",
    actIcon: "tex/ui/item/chocoDrill",
    order: 1,
    banner: "tex/event/payday",
    artTitle: "钻头当工资",
    des: "干活发钻头，钻头敲巧克力",
    task: tasks(25001, 17),
  },
  5000: { title: "每天一片" },
  5001: { title: "月历", actIcon: "tex/ui/item/cookie", order: 9 },
  6001: { title: "星光嘉宾", task: tasks(60011, 8) },
});
