// Opens the pop-ups that every feature uses; what a caller leaves out is filled in.
import { tab } from "#content/tab";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { I18N, Lang } from "#main/text";
import { offers } from "../later/offers";
import { showLaterDialog } from "../later/screens";
import { globalNetworkDialog } from "../startup/notice";
import type { Confirm, CostConfirm, Notice, RewardConfirm, TickConfirm } from "./popups/records";
import { exitGame } from "./smallHelpers";

type Closing = { closeCallBack?: () => void };
const nothing = (): void => {};
const EMPTY_TEXT = "您传入的数据为空,请确定您传入的数据是否正确";

const words = (r: Partial<Pick<Confirm, "title" | "lab1" | "lab2" | "rxdesc" | "callback1" | "callback2">>) => ({
  title: r.title || I18N("提  示"),
  lab1: r.lab1 || I18N("确定"),
  lab2: r.lab2 || I18N("取消"),
  rxdesc: r.rxdesc || I18N(EMPTY_TEXT),
  callback1: r.callback1 ?? nothing,
  callback2: r.callback2 ?? nothing,
});

/** Asks; two buttons. */
export function dialogWd1_1(record: Partial<Confirm> & Closing = {}): void {
  const { closeCallBack, ...r } = record;
  const all = {
    ...r,
    ...words(r),
    descType: r.descType ?? 0,
    desc: r.desc ?? { desc1: "", desc2: "" },
    itemId: r.itemId || 2,
    tipType: r.tipType ?? 0,
  };
  ShowDialog("globalPrefab", "Wd1_1", all, undefined, closeCallBack);
}
/** Asks, with a choice to tick. */
export function dialogWd1_3(r: Partial<TickConfirm> = { select: true }): void {
  const { select, callback3 = nothing, hideTips = false, okNotClose = false, descType = 0 } = r;
  ShowDialog("globalPrefab", "Wd1_3", { ...words(r), descType, select, callback3, hideTips, okNotClose });
}
/** Tells; one button. */
export function dialogWd1_4(record: Partial<Notice> & Closing = {}): void {
  const { closeCallBack, ...r } = record;
  const all = { ...words(r), descType: r.descType ?? 0, desc: r.desc ?? { desc1: "", desc2: "" } };
  ShowDialog("globalPrefab", "Wd1_4", all, undefined, closeCallBack);
}
/** Asks whether to pay. */
export function dialogWd1_6N(record: Partial<CostConfirm> & Closing = {}): void {
  const { closeCallBack, ...r } = record;
  const { title, lab1, lab2, callback2 } = words(r);
  const { desc = "", desc1 = "", itemId = 2, itemCost = 0 } = r;
  const all = { title, lab1, lab2, callback2, desc, desc1, itemId, itemCost };
  ShowDialog("globalPrefab", "Wd1_6N", all, undefined, closeCallBack);
}
/** Asks, and shows what there is to win. */
export function Wd2_11_1(record: RewardConfirm): void {
  ShowDialog("globalPrefab", "Wd2_11_1", record);
}
/** true: there is no higher level, and the caller says so. */
export function showUpVipDialog(): boolean {
  const levels = Object.keys((tab as { vip?: object }).vip ?? {}).map(Number);
  if (getModel("UserModel").getViplevel() >= Math.max(0, ...levels)) return true;
  ShowDialog("globalPrefab", "Wd2_3");
  return false;
}

const BUY = 1;
/** Buys an item, or makes one of its parts. */
export function dialogWd2_5(record: { itemId: number; showType?: 1 | 2 } & Record<string, unknown>): void {
  const { itemId, showType = BUY } = record;
  if (showType === BUY) {
    const { limitDay, Talent_type } = tab.itemBuy[itemId]!;
    const more = limitDay && Talent_type ? offers.talentValue(Talent_type) : 0;
    if (getModel("ItemModel").getBuyLeftCount(itemId) + more < 1) return ShowTips(Lang("BUY_NOTIMES"));
  }
  showLaterDialog("globalPrefab", "Wd2_5", record);
}
/** The platform's people answer, or the game starts anew. */
export function showCustomServiceDialog(desc: string): void {
  globalNetworkDialog({
    title: I18N("提示"),
    desc,
    lab1: I18N("前往"),
    callback1: () => DeviceManager.Instance().device.openCustomerServiceConversation(null),
    lab2: I18N("退出"),
    callback2: () => exitGame(),
  });
}

const open = (name: string) => (record: object, onClosed?: () => void) =>
  showLaterDialog("globalPrefab", name, record, onClosed);
/** Typing, buying an item, a ticket, exchanging. */
export const dialogWd1_6 = open("Wd1_6");
export const dialogWd2_2 = open("wd2_2");
export const Wd2_61 = open("Wd2_61");
export const dialogWd2_15 = open("Wd2_15");
