/*
 * Keeps the counts of each run as the server sends them, and answers from them what a pack's
 * status is, how many are left, who sees it and where a red dot belongs. The rules themselves are
 * in packRules; this model gathers what they need from the other models. A pack is always asked
 * for together with its openId, because counts belong to a run. Visits and seen packs aren't in
 * those counts but in the player's storage on the device, and writing them calls reflashData just
 * as new counts do.
 */
import { tab } from "#content/tab";
import type { CashGift } from "#content/tables/offers/cashGift";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActCashGift, ActOpen } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { CashGiftStatus, capOf, isFree, isSeen, leftOf, PACKS, SHOP_RUN, statusOf } from "./packRules";

/** Of an activity. */
const OPEN = 1;
/** Kept on this device, followed by the run's number: its page was opened once, and on which day it last was. */
const [OPENED, OPENED_ON] = ["CASH_GIFT_RED_", "CASH_GIFT_RED_adBuy"];
/** Kept on this device: packs that were seen. */
const SEEN = "ACTIVITY_CASHGIFT_FIRST_UNOPEN_LIST";
/**
 * Areas, as a run's `area` gives them.
 */
const [TREATS, SHOP] = [3, 5];
/**
 * Kinds of activity that getMainRed looks at; runs of other kinds give no dot there.
 */
const types: number[] = [PACKS.page, PACKS.daily, 11];

/** Lunch packs: what the player has had of each, and what can still be had. */
export class ActivityCashGiftModel extends BaseModel<undefined> {
  /**
   * By openId. A run that is missing here may still be known to ActivityModel.
   */
  private runs: { [openId: number]: ActCashGift } = {};

  /**
   * A full answer drops what was known, an update is merged pack by pack: {1: a, 2: b} with {2: c}
   * becomes {1: a, 2: c}. Empty items in an update clear the counts of that run, while a message
   * without items of its own leaves them as they were.
   */
  setData(all: readonly ActCashGift[] | undefined, isUpdate: boolean): void {
    if (!isUpdate) this.runs = {};
    for (const run of all ?? []) {
      const known = this.runs[run.openId!];
      if (!known) this.runs[run.openId!] = run;
      else if (run.items && Object.hasOwn(run, "items"))
        known.items = Object.keys(run.items).length ? { ...known.items, ...run.items } : {};
    }
    this.reflashData();
  }
  getDataByOpenId(openId: number): ActCashGift | undefined {
    return this.runs[openId];
  }
  getCashActDataByOpenId(openId: number): ActOpen | undefined {
    return getModel("ActivityModel").getOpenByOpenId(openId);
  }

  // ---- one pack ----
  private get vip(): number {
    return getModel("UserModel").getViplevel();
  }
  /**
   * An empty object stands for no counts; statusOf and leftOf then take both as 0.
   */
  private counts(openId: number, pack: number) {
    return this.runs[openId]?.items?.[pack] ?? {};
  }
  getBuyMaxNum(row: CashGift): number {
    return capOf(row, this.vip);
  }
  getShowStatusByOpenIdAndCashId(openId: number, pack: number): CashGiftStatus {
    return statusOf(tab.cashGift[pack]!, this.counts(openId, pack), this.vip);
  }
  /** Nothing is left of a page that the server knows nothing of. */
  getBuyNumByOpenIdAndCashId(openId: number, pack: number): number {
    // The status of such a page still comes from counts of 0, so it can say ToBuy while this says
    // 0.
    return this.runs[openId] ? leftOf(tab.cashGift[pack]!, this.counts(openId, pack), this.vip) : 0;
  }
  getShowByCashId(pack: number, openId: number): boolean {
    const row = tab.cashGift[pack]!;
    // Comes before the gates: with visLimit 1 a single open gate is enough, and it mustn't bring
    // back a video that isn't offered.
    if (row.adBuy && !getModel("AdvertiseModel").isOffered(row.adBuy)) return false;
    const heroes = getModel("HeroesModel");
    return isSeen(row, {
      stageId: getModel("BattleModel").getStageId(),
      bossLevel: heroes.getLairdData().level ?? 0,
      vip: this.vip,
      starOf: (hero) => heroes.getHeroDataByHeroId(hero)?.star ?? 0,
      // Asks for the status and not whether the other pack is shown, so packs that wait for each
      // other can't send this round in circles.
      isSoldOut: (other) => this.getShowStatusByOpenIdAndCashId(openId, other) === CashGiftStatus.SoldOut,
      draws: (model, pool) => getModel(model).getDrawCardNumById(pool),
      bought: (product) => getModel("RechargeModel").getRechargeTimesById(product),
    });
  }
  /** Those of a page that this player sees. */
  getShownPacks(openId: number): number[] {
    const { actId = 0 } = this.getCashActDataByOpenId(openId) ?? {};
    // In the order of the activity's row; without a row or tasks the list is empty.
    return (tab.activity[actId]?.task ?? []).filter((pack) => this.getShowByCashId(pack, openId));
  }

  // ---- what waits ----
  private isOpen(openId: number): boolean {
    const run = this.getCashActDataByOpenId(openId);
    return !!run && getModel("ActivityModel").getActivtyOpen(run.actId!) === OPEN;
  }
  private get today(): number {
    return DateTool.getOclockime(getModel("UserModel").getServerTime());
  }
  /** A page that nobody has looked at, something free, or a video of today. */
  getRedPoint(openId: number, area?: number): boolean {
    if (!this.isOpen(openId)) return false;
    // In the shop an unopened page gives no dot for that alone.
    if (area !== SHOP && !getLoaclDataWithUId(OPENED + openId)) return true;
    const isSeenToday = (getLoaclDataWithUId(OPENED_ON + openId) ?? 0) >= this.today;
    return this.getShownPacks(openId).some((pack) => {
      const row = tab.cashGift[pack]!;
      // Videos go by the day of the last visit: opening the page puts their dot out until the next
      // day.
      if (row.adBuy) return !isSeenToday;
      // A free pack keeps its dot, however often the page is opened, until it is sold out.
      return isFree(row) && this.getShowStatusByOpenIdAndCashId(openId, pack) !== CashGiftStatus.SoldOut;
    });
  }
  setLoaclCashData(openId: number): void {
    const { today } = this;
    // Both were written today already, so nothing is stored and nobody is told.
    if (getLoaclDataWithUId(OPENED + openId) && getLoaclDataWithUId(OPENED_ON + openId) === today) return;
    setLoaclDataWithUId(OPENED + openId, 1);
    setLoaclDataWithUId(OPENED_ON + openId, today);
    this.reflashData();
  }
  private get seen(): { [pack: number]: 1 } {
    return getLoaclDataWithUId(SEEN) ?? {};
  }
  isNewPack(pack: number): boolean {
    // Packs with initPack don't count as new, even before the first visit.
    return !tab.cashGift[pack]!.initPack && !this.seen[pack];
  }
  keepSeen(packs: readonly number[]): void {
    if (!packs.length) return;
    // Added to the older ones, since the store holds one list for the packs of all runs; writing
    // just `packs` would make the others new again.
    setLoaclDataWithUId(SEEN, { ...this.seen, ...Object.fromEntries(packs.map((pack) => [pack, 1])) });
    this.reflashData();
  }
  getNewCashGiftRedPoint(openId: number): boolean {
    const run = this.getCashActDataByOpenId(openId);
    if (!run || run.area === SHOP || !this.isOpen(openId)) return false;
    // Packs with a product, or without price and rechargeId. A free gift has 0 for both and so
    // isn't announced as new.
    const isTold = ({ rechargeId, price }: CashGift) => (rechargeId ?? 0) > 0 || (!price && rechargeId === undefined);
    return this.getShownPacks(openId).some((pack) => isTold(tab.cashGift[pack]!) && this.isNewPack(pack));
  }
  getMainRed(area?: number): boolean {
    return Object.keys(this.runs).some((id) => {
      const run = this.getCashActDataByOpenId(Number(id));
      const listed = run?.actId ? getModel("ActivityModel").getCommonAcOpenDataByAcID(run.actId) : undefined;
      // Without an area, runs of every area count. A run that ActivityModel doesn't list is passed
      // over.
      if (!listed || !types.includes(listed.acType ?? 0) || (area && run!.area !== area)) return false;
      return this.getRedPoint(Number(id), area);
    });
  }
  getWelfareCashRed(): boolean {
    return this.getMainRed(TREATS);
  }
  getDiamondShopRed(): boolean {
    return this.getMainRed(SHOP);
  }

  /** Packs that hold a missing item: of each group the first that is left, or else its last one with 0. */
  getItemFastCashList(groups: readonly (readonly number[])[]): { cashId: number; count: number; type: 2 }[] {
    if (!this.isOpen(SHOP_RUN)) return [];
    // leftOf falls below 0 when more was had than the cap allows: cap 2 and 3 bought give -1,
    // counted here as 0.
    const left = (pack: number) => Math.max(this.getBuyNumByOpenIdAndCashId(SHOP_RUN, pack), 0);
    return groups.flatMap((group) => {
      // A group of which the player sees nothing adds no entry.
      const packs = group.filter((pack) => this.getShowByCashId(pack, SHOP_RUN));
      const cashId = packs.find((pack) => left(pack) > 0) ?? packs.at(-1);
      return cashId === undefined ? [] : [{ cashId, count: left(cashId), type: 2 as const }];
    });
  }
}
