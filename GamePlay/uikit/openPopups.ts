// Opens the pop-ups that every feature uses; what a caller leaves out is filled in.
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import { log } from "#engine/log";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { I18N, Lang } from "#main/text";
import { globalNetworkDialog } from "#shared/notice";
import { SystemUtils } from "#shared/SystemUtils";
import { stockOf } from "./popups/deals/stock";
import type { Buying } from "./popups/deals/Wd2_5";
import type { Challenges } from "./popups/deals/Wd2_61";
import type { Tickets } from "./popups/deals/wd2_2";
import type { Confirm, CostConfirm, Exchange, Notice, RewardConfirm, TickConfirm, Typing } from "./popups/records";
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
    itemId: r.itemId || DIAMONDS,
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
  const { desc = "", desc1 = "", itemId = DIAMONDS, itemCost = 0 } = r;
  const all = { title, lab1, lab2, callback2, desc, desc1, itemId, itemCost };
  ShowDialog("globalPrefab", "Wd1_6N", all, undefined, closeCallBack);
}
/** Asks, and shows what there is to win. */
export function Wd2_11_1(record: RewardConfirm): void {
  ShowDialog("globalPrefab", "Wd2_11_1", record);
}
/** true: there is no higher level, and the caller says so. */
export function showUpVipDialog(): boolean {
  const levels = Object.keys(tab.vip).map(Number);
  if (getModel("UserModel").getViplevel() >= Math.max(0, ...levels)) return true;
  ShowDialog("globalPrefab", "Wd2_3");
  return false;
}

/** Lets the player type: a gift code when nothing else is said. */
export function dialogWd1_6(r: Partial<Typing> = {}): void {
  const { editDidEndedCallback, clearEditBox, callback = nothing } = r;
  ShowDialog("globalPrefab", "Wd1_6", {
    title: r.title || I18N("兑换码"),
    desc: r.desc || I18N("店长，请输入兑换码"),
    placeholder: r.placeholder || I18N("请输入礼包码"),
    emptyDesc: r.emptyDesc || I18N("兑换码不可为空"),
    lab1: r.lab1 || I18N("确认"),
    callback,
    editDidEndedCallback,
    clearEditBox,
  });
}
/** Buys an item: a row of itemBuy, and how many are offered at first. */
export const dialogWd2_2 = ({ closeCallfunc, ...record }: Tickets & { closeCallfunc?: () => void }): void =>
  ShowDialog("globalPrefab", "wd2_2", record, undefined, closeCallfunc);
/** Buys tickets of a counter, a row of reflashBuy. */
export const Wd2_61 = (record: Challenges): void => ShowDialog("globalPrefab", "Wd2_61", record);
/** Lets the player choose how often to exchange something. */
export const dialogWd2_15 = (r: Exchange): void =>
  ShowDialog("globalPrefab", "Wd2_15", {
    ...r,
    title: r.title || I18N("兑换道具"),
    des: r.des || I18N("请选择兑换次数"),
    limitCount: r.limitCount || 1,
    taskId: r.taskId ?? 0,
  });

const BUY = 1;
/** Buys an item, or (2) makes it of its parts. */
export function dialogWd2_5(record: Buying): void {
  const { itemId, showType = BUY } = record;
  if (showType === BUY) {
    if (!tab.itemBuy[itemId]) return log("nobody sells the item", itemId);
    if (!stockOf(itemId)) return ShowTips(Lang("BUY_NOTIMES"));
  }
  ShowDialog("globalPrefab", "Wd2_5", record);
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
const [GOLD_TOUCH, DIAMOND_SHOP] = [187, 188];
/** To where gold pops. */
export const showGoldTouch = (): void => SystemUtils.systemJump(GOLD_TOUCH, undefined, true);
/** To where diamonds are sold; or to another tab of that shop, and what its page needs. */
export const showDiamondShopDialog = (tabIndex?: number, more: object = {}): void =>
  SystemUtils.systemJump(DIAMOND_SHOP, { ...more, tabIndex }, true);
