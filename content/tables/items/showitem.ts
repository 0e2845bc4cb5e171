import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Items that grant a title (below 195001) or a frame. */
export interface ShowItem {
  /** The row of "show" that it grants. */
  titleID: number;
  name: string;
  des: string;
  icon: string;
  /** Quality. */
  color: number;
  /** 2: it never ends; 1: it does after so many days, with `ddltype` 3 counted from the day it comes. */
  timetype: 1 | 2;
  ddltype?: 3;
  time?: number;
}

declare module "#content/tab" {
  interface Tables {
    showitem: Table<ShowItem>;
  }
}

const forEver = (titleID: number, name: string, icon: string, color: number, des: string): ShowItem => ({
  titleID,
  name,
  des,
  icon,
  color,
  timetype: 2,
});

export default table<ShowItem>({
  190001: forEver(1, "街坊的老朋友", "title1", 4, "走到哪儿都有人给您留座。"),
  190002: {
    ...forEver(2, "整条街的骄傲", "title2", 5, "横幅都挂好了，过几天得还给隔壁。"),
    timetype: 1,
    ddltype: 3,
    time: 7,
  },
  195001: forEver(1001, "遮阳棚", "frame1", 3, "晴天遮太阳，雨天滴两滴。"),
  195002: forEver(1002, "霓虹灯", "frame2", 4, "晚上开着，飞蛾都来拜访。"),
  195003: forEver(1003, "刚出锅", "frame3", 4, "老爆亲手炸的。鸽子已经数过有几颗。"),
  195004: forEver(1004, "面条围绳", "frame4", 4, "擂台同款，弹性十足。别尝，已经有人尝过了。"),
  195005: forEver(1005, "夜市月亮", "frame5", 5, "月亮借来的，天亮前记得还。"),
  195006: forEver(1006, "闹钟外壳", "frame6", 5, "指针还在走，走得比谁都急。"),
  199001: forEver(3001, "送货小三轮", "ride1", 4, "后斗能坐人，先请鸽子下来。"),
});
