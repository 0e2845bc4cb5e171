/*
 * Gives example input for popups, keyed by view name, with a variant after a colon where a view
 * has a further case such as an empty list. A value is either the data itself, built once on
 * import and shared by whoever reads it, or a function that builds it when called. A second table
 * under the same keys changes the player of the sample game, for popups that need something in the
 * bag.
 */
import { DIAMONDS, FEAST, GOLD, GROCERIES, LUNCH, MEDALS, RAINBOW_KEY, RESUMES, TOWER_TICKET } from "#content/items";
import type { Samples } from "#main/BaseView";
import { I18N } from "#main/text";
import type { BattleReplay, EmployRecord } from "#proto/gen/messages";
import { strongest } from "../../../server/company/company";
import type { SamplePlayers } from "../../sampleGame";
import { hint } from "../sampleHint";

const nothing = () => {};

/**
 * Heroes are keyed by position from 1, and their numbers climb with it: position 1 is hero 103 at
 * level 20 with star 3, position 5 is hero 109 at level 24 with star 7.
 */
const team = {
  hero: Object.fromEntries(
    [103, 101, 105, 104, 109].map((id, i) => [i + 1, { id, level: 20 + i, stage: i, star: 3 + i, skills: [] }]),
  ),
  laird: { level: 22, stage: 2 },
  mainGunId: 1000,
  ftPower: 1_234_567,
  avatarInfo: { avatar: 2003 },
};
/**
 * The cast is needed because only the fighters and an empty result are filled in; a view that
 * reads more of the battle finds undefined there.
 */
const replay = {
  replay: "",
  name1: "隔壁老板的第九家分店",
  time: 1_800_000_000,
  battleReplay: { info: { fighters: [team] }, result: {} } as unknown as BattleReplay,
};
/**
 * One number sets the whole record: for 2 the time is 1_800_018_000, and the two people are
 * strongest(14) and strongest(18). Both lookups must find somebody, or reading the user throws.
 */
const hired = (rType: number) =>
  ({
    rType,
    timestamp: 1_800_000_000 + 9000 * rType,
    employeeId: strongest(7 * rType)!.user.id,
    employerId: strongest(9 * rType)!.user.id,
  }) as EmployRecord;

export default {
  Wd2_11: {},
  Wd3_11: { passData: { first: 1, lowPower: 2 }, battleData: replay },
  RewardPhoto: {
    rewardData: [
      { id: RAINBOW_KEY, count: 1 },
      { id: GOLD, count: 125_000 },
      { id: DIAMONDS, count: 200 },
      { id: MEDALS, count: 120 },
      { id: FEAST, count: 12 },
    ],
  },
  "Wd3_11:nobody": {},
  // A function, so that I18N runs when the sample is asked for and not on import. The second
  // fighter is a copy of the team with a name added; the shared team stays without one.
  Wd3_11_1: () => ({ battleData: { fighters: [team, { ...team, name: I18N("老街象棋队") }] } }),
  Wd4_8: { wdType: 1, myRank: 7 },
  "Wd4_8:unranked": { wdType: 1, myRank: 9999 },
  Wd7_1: hint({ id: 1000 }),
  Wd7_2: hint({ id: 12, pro: true }),
  // Delays the ten lookups of people until the sample is asked for.
  Wd7_3: () => hint({ data: { records: [1, 2, 3, 4, 5].map(hired) } }),
  "Wd7_3:nobody": hint({ data: { records: [] } }),
  Wd7_4: hint({ id: 1000 }),
  ItemDetailDialog: { id: MEDALS },
  BuyItemDetailDialog: { cashId: 1 },
  ChooseRewardDialog: {
    showData: [
      [103101, 10],
      [FEAST, 2],
      [DIAMONDS, 500],
      [RAINBOW_KEY, 1],
      [MEDALS, 50],
    ],
    get: true,
  },
  "ChooseRewardDialog:parcel": {
    showData: [
      [103101, 10],
      [FEAST, 2],
    ],
    get: true,
    imgType: 1,
  },
  ComShowItemDetailHint: { data: { itemId: 190002, endTime: 1_900_000_000, showType: 1 } },
  ComBookDetailHint: hint({ itemId: 107001 }),
  ComMoraleHint: hint({ str: "mood=115% bonus=15% loss=0%" }),
  "ComMoraleHint:stage": hint({ morale: 1.6 }),
  wd2_2: { id: TOWER_TICKET, initNum: 2 },
  Wd2_5: { itemId: MEDALS },
  "Wd2_5:compose": { itemId: 113001, showType: 2 },
  Wd2_6: { itemId: MEDALS, itemNum: 5, costId: DIAMONDS, perCost: 20, limit: 30, confirmCallBack: nothing },
  Wd1_5: { desCost: 1200, desget: 30, costId: DIAMONDS, buyId: MEDALS, confirmCallBack: nothing },
  Wd2_15: {
    itemData: [
      [MEDALS, 3],
      [GOLD, 50_000],
    ],
    targetData: [[RESUMES, 1]],
    limitCount: 12,
    title: "兑换道具",
    des: "请选择兑换次数",
  },
  Wd1_21: { refreshId: 7 },
  Wd2_51: { refreshId: 7 },
  Wd2_61: { reflashBuyId: 9, maxCount: 5, hasBuyTimes: 0, ownCount: 2 },
  Wd1_6: {
    title: "兑换码",
    desc: "店长，请输入兑换码",
    placeholder: "请输入礼包码",
    emptyDesc: "兑换码不可为空",
    lab1: "确认",
    callback: nothing,
  },
} satisfies Samples;

/**
 * Keys must match those of the samples. Each function changes the player it is given, so a second
 * call on the same player adds the items again.
 */
export const players: SamplePlayers = {
  // The void drops the new length that push returns.
  ItemDetailDialog: ({ player }) => void player.bag.items.push({ id: GROCERIES, count: 31 }, { id: LUNCH, count: 88 }),
  "Wd2_5:compose": ({ player }) => void player.bag.items.push({ id: 113001, count: 95 }),
};
