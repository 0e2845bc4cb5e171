import { tab } from "#content/tab";
import type { Dividend } from "#content/tables/offers/dividend";
import type { MonthCard } from "#content/tables/offers/monthCard";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActSub, Sub, SubCard } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import {
  cardState,
  claimable,
  DIVIDEND,
  daysLeft,
  doublePeriod,
  isInForce,
  isSeen,
  MINE_CARD,
  MONTH_PASS,
  MonthState,
  workPerks,
} from "./cardRules";

/** Days, and hours, minutes and seconds. */
const WITH_DAYS = 5;

/** The player's cards: the month pass, those that never end, and what they bring. */
export class MonthModel extends BaseModel<"notifyClaim", Partial<Sub>> {
  private runs: readonly ActSub[] = [];
  private isFlying = false;
  private selected = 0;

  setData(record: Sub): void {
    this._baseData = record;
    this.reflashData();
  }
  /** Cards that are not named stay as they are, and so does what is told as 0. */
  updateData(changes: Sub): void {
    if (!Object.hasOwn(changes, "cards")) return;
    const ids = new Set(changes.cards.map(({ id }) => id));
    const others = (this._baseData.cards ?? []).filter(({ id }) => !ids.has(id));
    const { dividendId, dvdIdSecondDay, didDiamondTotal } = this._baseData;
    this._baseData = {
      cards: [...others, ...changes.cards],
      dividendId: changes.dividendId || dividendId,
      dvdIdSecondDay: changes.dvdIdSecondDay || dvdIdSecondDay,
      didDiamondTotal: changes.didDiamondTotal || didDiamondTotal,
    };
    this.reflashData();
  }
  setActData(runs: readonly ActSub[]): void {
    this.runs = runs;
  }
  getActData(): readonly ActSub[] {
    return this.runs;
  }

  // ---- one card ----
  private get now(): number {
    return getModel("UserModel").getServerTime();
  }
  getCardDataByID(id: number): SubCard | undefined {
    return this._baseData.cards?.find((card) => card.id === id);
  }
  getCardStateByID(id: number): MonthState {
    return cardState(this.getCardDataByID(id), this.now);
  }
  /** It is in force. */
  getBuyCardById(id: number): boolean {
    return isInForce(this.getCardStateByID(id));
  }
  getCardRedByID(id: number): boolean {
    return this.getCardStateByID(id) === MonthState.Available;
  }
  /** Days that a claim pays now. */
  getDayTimes(id: number): number {
    const card = this.getCardDataByID(id);
    return card ? claimable(card, this.now) : 0;
  }
  /** Days until it ends; 0 for a card without an end, and for one that the player doesn't have. */
  getDaysLeft(id: number): number {
    const card = this.getCardDataByID(id);
    return card ? daysLeft(card, this.now) : 0;
  }
  /** It can be renewed now. */
  isShowSBtn(id: number): boolean {
    if (!this.getCardDataByID(id)) return false;
    const left = this.getDaysLeft(id);
    return this.isShowTwoTips(id) || (left > 0 && left <= (tab.monthCard[id]?.renew ?? 0));
  }

  // ---- weeks in which a card lasts twice as long ----
  private double(id: number) {
    return doublePeriod(id, this.getCardDataByID(id), this.now, DateTool.serverTimeZone);
  }
  isShowTwoTips(id: number): boolean {
    return !!this.double(id);
  }
  /** How long that goes on; 0 when it doesn't. */
  getShowTimeTips(id: number): string | 0 {
    const period = this.double(id);
    return period ? DateTool.timeTo(period.end, WITH_DAYS) : 0;
  }

  // ---- all cards ----
  checkIsCanVis(row: MonthCard): boolean {
    const user = getModel("UserModel");
    return isSeen(row, {
      stageId: getModel("BattleModel").getStageId(),
      bossLevel: getModel("HeroesModel").getLairdData()?.level ?? 0,
      vip: user.getViplevel(),
      serverDay: user.serverOpenDay,
      hasMineCard: this.hasActiveMineCard(),
      state: this.getCardStateByID(row.id),
    });
  }
  getMonthMainRed(): boolean {
    return this.getCardRedByID(MONTH_PASS);
  }
  /** Something waits on the cards' page. A card that is not shown ends the search. */
  getMainRed(): boolean {
    const rows = (this._baseData.cards ?? []).flatMap(({ id }) => tab.monthCard[id] ?? []);
    for (const row of rows.sort((a, b) => a.id - b.id)) {
      if (!this.checkIsCanVis(row)) return false;
      if (this.getCardRedByID(row.id)) return true;
    }
    return false;
  }
  /** Its holder is spared the videos. */
  getBuyMonthCardCanFreeAd(): boolean {
    return Object.values(tab.monthCard).some((row) => row!.freeAd && this.getBuyCardById(row!.id));
  }
  hasActiveMineCard(): boolean {
    return this.getBuyCardById(MINE_CARD);
  }

  /** Seconds of idle work that cards add, and free quick shifts a day. */
  getWorkPerks(): { seconds: number; shifts: number } {
    return workPerks(this._baseData.cards ?? [], this.now);
  }

  // ---- the dividend card ----
  /** What it pays today, or tomorrow once that is taken. */
  getExtraData(id: number): (Dividend & { totalDiamond?: number }) | null {
    if (id !== DIVIDEND) return null;
    const { dividendId = 0, dvdIdSecondDay = 0, didDiamondTotal } = this._baseData;
    const row = tab.dividend[this.getCardRedByID(id) ? dividendId : dvdIdSecondDay];
    if (!row) return null;
    return didDiamondTotal ? { ...row, totalDiamond: didDiamondTotal } : row;
  }
  /** It has come: its entry flies to where it is kept. */
  notifyDividendCardClaim(): void {
    this.isFlying = true;
    this.reflashData("notifyClaim");
  }
  getDividendCardClaim(): boolean {
    return this.isFlying;
  }
  setDividendCardClaim(): void {
    this.isFlying = false;
  }

  /** The card that the page shows first. */
  setSelectCardId(id: number): void {
    this.selected = id;
  }
  getSelectCardId(): number {
    return this.selected;
  }
}
