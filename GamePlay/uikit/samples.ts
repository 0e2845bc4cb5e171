/*
 * Gives example input for common dialogs, receipts and hints, keyed by view name, with a variant
 * after a colon. All values are built once on import, so a view that changes its input changes it
 * for the next use too. Hints go through `hint`, which adds the fields a host would give them,
 * with no target to point at.
 */
import { CHILI_OIL, DIAMONDS, FEAST, GOLD, GROCERIES, MEDALS, RAINBOW_KEY, RESUMES } from "#content/items";
import type { Samples } from "#main/BaseView";
import { hint } from "./sampleHint";

/**
 * Fills callback fields, so that a button can be tapped without any effect.
 */
const nothing = () => {};
/**
 * Shared by three dialogs that spread it and then set their own descType. It carries both `rxdesc`
 * and `desc`, so the same texts serve descType 0 and 1. The spread is shallow: the inner `desc`
 * object is one and the same in all three.
 */
const texts = {
  title: "提  示",
  lab1: "确定",
  lab2: "取消",
  rxdesc: "真的要把<color=%4>招财猫</color>当掉吗？它可是看着你把店开起来的。",
  desc: { desc1: "要给招牌换个新名字吗？", desc2: "（旧招牌可以拿来垫桌脚）" },
  callback1: nothing,
  callback2: nothing,
};

/**
 * The receipts cover several cases: one with an entry that has `old` and one that has `ext`, one
 * with a single reward, and one with 40. In the last, ids alternate between 1 and 2 while counts
 * grow by 100: index 0 gives id 1 with 1, index 39 gives id 2 with 3901.
 */
export default {
  GetReward: {
    rewardData: [
      { id: GOLD, count: 125_000 },
      { id: DIAMONDS, count: 200 },
      { id: MEDALS, count: 120 },
      { id: FEAST, count: 12 },
      { id: RAINBOW_KEY, count: 1 },
      { id: CHILI_OIL, count: 999 },
      { id: 103104, count: 30, old: { id: 104 } },
      { id: GOLD, count: 50_000, showType: 1, ext: { id: 5 } },
    ],
  },
  "GetReward:one": { rewardData: [{ id: DIAMONDS, count: 20 }] },
  "GetReward:many": { rewardData: Array.from({ length: 40 }, (_, i) => ({ id: 1 + (i % 2), count: 100 * i + 1 })) },
  CommonPowerChange: { oldPower: 1_203_800, newPower: 1_866_300 },
  ComItemDetailHint: { data: { itemId: GROCERIES, count: 3, use: 1 } },
  Wd1_1: { ...texts, descType: 0, itemId: DIAMONDS, tipType: 1, tipLab: "今天不再提醒" },
  Wd1_2: { type: 1 },
  Wd2_7: { reflashId: 500 },
  Wd1_3: { ...texts, descType: 0, select: true, callback3: nothing, hideTips: false, okNotClose: false },
  Wd1_4: { ...texts, descType: 1 },
  Wd1_6N: {
    title: "加个班？",
    desc: "再买一次挑战机会？",
    desc1: "今天还能买3次",
    lab1: "买买买",
    lab2: "算了",
    itemId: DIAMONDS,
    itemCost: 50,
    callback2: nothing,
  },
  Wd2_11_1: {
    titleStr: "限时挑战",
    desStr: "赢了就有这些，输了也不丢人。",
    reward: [
      [GOLD, 5000],
      [DIAMONDS, 50],
      [RESUMES, 1],
    ],
    tipVisible: true,
  },
  Wd5_7: hint({
    desc: "一、每天零点，排名前十的店长可以领奖。\n二、打不过也没关系，明天继续。\n三、解释权归奶奶所有。",
  }),
  Wd5_7_Out: hint({ desc: "打赢这一关就开门" }),
  Wd5_7_Rsmall: hint({ desc: "攻击 <color=%3>+12%</color>" }),
  Wd5_7_small: hint({ desc: "全队生命提升20%，对门墩叔加倍。他说他皮厚。", languageType: 2 }),
  Wd5_8_small: hint({ desc: "两小时后恢复一张", languageType: 2 }),
  Wd100_1: hint({
    items: [
      [GOLD, 500],
      [DIAMONDS, 20],
      [MEDALS, 5],
    ],
  }),
} satisfies Samples;
