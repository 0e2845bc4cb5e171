/*
 * Works out the shows: who sits in a line-up, what it is worth under today's topics, which
 * surprises wait and how many cards there are. Streamers from _baseData are valued by liveRules,
 * sorted and put into seats, and the sum of a line-up becomes the level of the show. Cards are
 * read from ItemModel and measured against the server time of UserModel. VtuberModel extends this
 * class and merges updates into the same _baseData.
 */
import { LIVE_CARD } from "#content/items";
import { CALLING_CARDS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { playerData } from "#main/playerData";
import type { Live, VtuberData } from "#proto/gen/messages";
import { recoveryOf } from "#shared/recovery";
import { effectOf, openSeats, SEATS, showLevel, topicFactor } from "./liveRules";

/** A seat of a show; whoever sat there last time may be known by id alone. */
export interface LiveSeat {
  /**
   * An open seat may still be empty: then this is false and vtuber is missing.
   */
  lock: boolean;
  vtuber?: Pick<VtuberData, "id">;
}
type LineUp = readonly LiveSeat[];

/** The shows: who is on air, what it is worth today, and the cards that each one takes. */
export class LiveModel extends BaseModel<undefined, Partial<Live>> {
  getVtubers(): { [id: number]: VtuberData } {
    return this._baseData.vtubers ?? {};
  }
  getVtuberById(id: number): VtuberData | null {
    return this.getVtubers()[id] ?? null;
  }
  /**
   * The same lookup as getVtuberById, but undefined instead of null for somebody who is not here.
   */
  getVtuberDataById(id: number): VtuberData | undefined {
    return this.getVtubers()[id];
  }
  protected get here(): VtuberData[] {
    return Object.values(this.getVtubers());
  }
  getCrrentVtubersCount(): number {
    return this.here.length;
  }

  // ---- what a streamer brings today ----
  getTodayTags(): readonly number[] {
    return this._baseData.tags?.tags ?? [];
  }
  caculateVtuberExtraEffectPercent(id: number): number {
    return topicFactor(id, this.getTodayTags());
  }
  caculateVtuberLiveEffect(id: number): number {
    // Only for streamers who are here.
    return effectOf(this.getVtubers()[id]!, this.getTodayTags());
  }
  /** Who brings most comes first. */
  getMyVtuberIdList(): number[] {
    const quality = (id: number) => tab.vtuber[id]!.qu;
    // Each effect is worked out once before sorting. Equal effects are settled by the higher
    // quality, then by the lower id, so the order is the same every time.
    return this.here
      .map(({ id }) => ({ id, effect: this.caculateVtuberLiveEffect(id) }))
      .sort((a, b) => b.effect - a.effect || quality(b.id) - quality(a.id) || a.id - b.id)
      .map(({ id }) => id);
  }

  // ---- line-ups ----
  getMaxLiveEffectUnLockCount(): number {
    return openSeats(this.getCrrentVtubersCount());
  }
  private seated(streamers: readonly Pick<VtuberData, "id">[]): LiveSeat[] {
    const open = this.getMaxLiveEffectUnLockCount();
    // Always SEATS long. With 2 open seats and 3 streamers, the first two sit, the third is
    // dropped, and the seats from the third on are locked.
    return Array.from({ length: SEATS }, (_, i) =>
      i < open && streamers[i] ? { lock: false, vtuber: streamers[i] } : { lock: i >= open },
    );
  }
  getLiveEffectBySingleList(ids: readonly number[]): LiveSeat[] {
    // Ids of streamers who are not here fall out, and those after them move up a seat.
    return this.seated(ids.flatMap((id) => this.getVtubers()[id] ?? []));
  }
  getMaxLiveEffectFormations(): LiveSeat[] {
    return this.getLiveEffectBySingleList(this.getMyVtuberIdList());
  }
  /** Who was on air last time. */
  getDefaultLiveFormation(): LiveSeat[] {
    // Ids are wrapped as they come, without looking up whether the streamer is here.
    return this.seated((this._baseData.onlineStreamers?.onlineStreamers ?? []).map((id) => ({ id })));
  }
  private effectOfAll(lineUp: LineUp): number {
    return lineUp.reduce((sum, { vtuber }) => sum + (vtuber ? this.caculateVtuberLiveEffect(vtuber.id) : 0), 0);
  }
  isBestFormation(lineUp: LineUp): boolean {
    // Compares worth, not names: another line-up with the same sum counts as best too.
    return this.effectOfAll(lineUp) >= this.effectOfAll(this.getMaxLiveEffectFormations());
  }
  getCurrentLiveLevelProcess(total: number): { currentLevel: number; currentExp: number } {
    return showLevel(total);
  }
  getCurrentLiveLevelProcessByArr(lineUp: LineUp): { currentLevel: number; currentExp: number } {
    return showLevel(this.effectOfAll(lineUp));
  }

  // ---- surprises ----
  /** Those that wait, the one that plays now first. */
  getSurprises(): readonly number[] {
    return this._baseData.speTrigger?.speTrigger ?? [];
  }
  checkShowSpecialEventDialog(): void {
    const [id] = this.getSurprises();
    if (id) ShowDialog("vtuber", "VtuberLiveSpecialEventDialog", { id });
  }
  removeSpecialEvent(id: number): void {
    const place = this.getSurprises().indexOf(id);
    // Takes out only the first of equal ids: 4, 7, 4 without 4 leaves 7, 4. A new list is set, so
    // one handed out earlier does not change.
    if (place >= 0) this._baseData.speTrigger = { speTrigger: this.getSurprises().filter((_, i) => i !== place) };
  }

  // ---- cards ----
  /** Seconds in which one comes back. */
  getCurrentCd(): number {
    return recoveryOf(LIVE_CARD, playerData).wait;
  }
  private get cardsSince(): number {
    return getModel("ItemModel").getRecoverTimeByItemId(LIVE_CARD) ?? 0;
  }
  /** How many there are, and seconds until the next one; 0 when none comes by itself. */
  getLiveCount(): { itemCount: number; leftTime: number } {
    const items = getModel("ItemModel");
    const itemCount = items.getRecoverCountByItemId(LIVE_CARD);
    // At the maximum no card is on its way, so there is nothing to count down.
    if (items.getRecoverItemCount(LIVE_CARD) >= items.getRecoverMaxByItemId(LIVE_CARD))
      return { itemCount, leftTime: 0 };
    const wait = this.getCurrentCd();
    // The remainder skips the waits already over: with a wait of 600 and 1450 seconds gone, 250 of
    // the present one have passed and 350 are left.
    return { itemCount, leftTime: wait - ((getModel("UserModel").getServerTime() - this.cardsSince) % wait) };
  }
  getLiveLeftTime(): number {
    // Counts a single wait from cardsSince and stays at 0 once it is over, unlike leftTime above,
    // which starts again.
    return Math.max(0, this.cardsSince + this.getCurrentCd() - getModel("UserModel").getServerTime());
  }

  // ---- what waits ----
  getVtuberLiveRed(): boolean {
    return getModel("ItemModel").getRecoverCountByItemId(LIVE_CARD) >= Setting[CALLING_CARDS];
  }
  getLiveAllRedPoint(): 0 | 1 {
    // Enough cards do not light it alone; at least one seat must be open.
    return this.getMaxLiveEffectUnLockCount() > 0 && this.getVtuberLiveRed() ? 1 : 0;
  }
}
