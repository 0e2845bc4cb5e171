import type { Table } from "#content/tab";
import { table } from "#content/table";

/** How main guns shoot. */
export interface MainGun {
  /** What players call it, and what it does, in a sentence. */
  skillName: string;
  effDes: string;
  /** 1 single, 2 a scattered burst (cells of scatter), 3 a fan (degrees apart), 4 at a point, 5 at the target. */
  dt: [behaviour: 1 | 2 | 3 | 4 | 5, parameter?: number];
  /** Damage of a bullet in percent. */
  dk: number;
  /** Percent added against a kind of pawn. */
  increase?: [pawnType: number, percent: number][];
  /** Percent added and taken for every cell of distance, and their caps. */
  hin?: [perCell: number, cap: number];
  hde?: [perCell: number, cap: number];
  /** A bonus bullet with every n-th shot: its row, n, damage in percent (100 when absent), speed in cells a second. */
  addFe?: [bullet: number];
  addTimes?: number;
  addA?: number;
  addFs?: number;
  /** Bullets and their speed in place of the art's. */
  fe?: number[];
  fs?: number;
  /** Bullets of a burst and the ticks between them, or of a fan. */
  bn?: [bullets: number, ticks?: number];
  /** Effect of the shot and its size in percent. */
  effRplc?: string;
  eRSc?: number;
  /** Its skills, rows of skillBase. */
  skill: number[];
}

declare module "#content/tab" {
  interface Tables {
    mainGun: Table<MainGun>;
  }
}

/** A gun's rows follow its stars. */
export default table<MainGun>({
  // Popcorn: one at a time, then a handful, then the whole pan.
  10000: { skillName: "一颗一颗来", effDes: "一次一颗，颗颗刚出锅。", dt: [1], dk: 100, skill: [10000] },
  10001: {
    skillName: "一抓一把",
    effDes: "一次三颗，每第六炮多一颗焦糖味的。",
    dt: [2, 1.5],
    dk: 40,
    bn: [3, 2],
    addFe: [10002],
    addTimes: 6,
    skill: [10000, 10001],
    effRplc: "pop",
    eRSc: 100,
  },
  10002: {
    skillName: "整锅端上",
    effDes: "一次五颗，撒成一片。每第四炮多一整袋。",
    dt: [3, 8],
    dk: 38,
    bn: [5],
    addFe: [10003],
    addTimes: 4,
    addA: 150,
    addFs: 16,
    increase: [[3, 20]],
    skill: [10000, 10001, 10002],
    effRplc: "pop",
    eRSc: 150,
  },
  // Soda: never misses, better from afar, and at last goes through everyone.
  10010: {
    skillName: "指哪喷哪",
    effDes: "追着目标喷，离得越远越疼。",
    dt: [5],
    dk: 110,
    hin: [1, 20],
    skill: [10010],
  },
  10011: {
    skillName: "气更足了",
    effDes: "喷得更狠，远处的更疼。",
    dt: [5],
    dk: 130,
    hin: [2, 30],
    skill: [10010, 10011],
  },
  10012: {
    skillName: "瓶盖开路",
    effDes: "飞出一个瓶盖，穿过一路敌人。",
    dt: [4],
    dk: 120,
    fe: [10012],
    fs: 26,
    hde: [1, 10],
    skill: [10010, 10011, 10012],
    effRplc: "fizz",
    eRSc: 120,
  },
  // Toast: two slices at a time, then the family pack, and now and then a waffle.
  10020: { skillName: "一次两片", effDes: "一次弹出两片，都是热的。", dt: [3, 7], dk: 58, bn: [2], skill: [10020] },
  10021: { skillName: "家庭装", effDes: "一次弹出三片。", dt: [3, 6], dk: 46, bn: [3], skill: [10020, 10021] },
  10022: {
    skillName: "华夫加料",
    effDes: "一次四片。每第五炮多一块华夫饼，谁也挡不住。",
    dt: [3, 6],
    dk: 48,
    bn: [4],
    addFe: [10022],
    addTimes: 5,
    addA: 120,
    addFs: 18,
    skill: [10020, 10021, 10022],
    effRplc: "pop",
    eRSc: 120,
  },
  // Ice cream: scoop after scoop, and at last whole cones.
  10030: { skillName: "单球", effDes: "一次一球，慢慢来。", dt: [1], dk: 120, skill: [10030] },
  10031: { skillName: "双球", effDes: "连着打两球。", dt: [2, 1], dk: 68, bn: [2, 3], skill: [10030, 10031] },
  10032: {
    skillName: "连筒带球",
    effDes: "连着打三球。每第五炮多一个甜筒，在敌人中间蹦。",
    dt: [2, 1],
    dk: 55,
    bn: [3, 2],
    addFe: [10032],
    addTimes: 5,
    addA: 130,
    addFs: 18,
    skill: [10030, 10031, 10032],
    effRplc: "fizz",
    eRSc: 120,
  },
});
