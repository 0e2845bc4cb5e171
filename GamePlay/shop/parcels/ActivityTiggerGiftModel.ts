import { Setting } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Dynamic, TriggeredGift } from "#proto/gen/messages";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { GameConst } from "../../startup/GameConst";
import { endOf, GONE, inOrder, isAgain, isOver, isWaiting } from "./parcelRules";

/** Setting: seconds. Whatever ends within them comes first. */
const SOON = 22004;
/** Kept on this device, followed by the parcel's number: it was shown, and it was opened when it had come again. */
const [SHOWN, OPENED] = ["TIGGER_GIFT_ID", "TIGGER_REVIVE_GIFT_ID"];

/** Parcels that can be bought after great moments, for a while. */
export class ActivityTiggerGiftModel extends BaseModel<undefined> {
  private gifts = new Map<number, TriggeredGift>();
  private lastReviveTime = 0;

  setData(record: Dynamic): void {
    this.gifts = new Map(entries(record).filter(([, { state }]) => state !== GONE));
    this.lastReviveTime = record.revive?.lastReviveTime ?? 0;
    this.reflashData();
  }
  updateData(changes: Dynamic): void {
    for (const [id, gift] of entries(changes)) {
      if (gift.state !== GONE) this.gifts.set(id, gift);
      else if (this.gifts.delete(id)) for (const key of [SHOWN, OPENED]) setLoaclDataWithUId(key + id, null);
    }
    if (changes.revive) this.lastReviveTime = changes.revive.lastReviveTime ?? 0;
    this.reflashData();
  }
  deleteGift(id: number): void {
    this.gifts.delete(id);
  }
  setReflash(): void {
    this.reflashData();
  }

  // ---- one of them ----
  private get now(): number {
    return getModel("UserModel").getServerTime();
  }
  getGiftDataById(id: number): TriggeredGift | null {
    return this.gifts.get(id) ?? null;
  }
  getItemRewardById(id: number): TriggeredGift["reward"] | null {
    return this.getGiftDataById(id)?.reward ?? null;
  }
  getActiveTimeById(id: number): number | null {
    return this.getGiftDataById(id)?.activeTime ?? null;
  }
  /** 0 without an end. */
  getGiftEndTimeById(id: number): number {
    return endOf(id, this.getGiftDataById(id) ?? {});
  }
  getGiftLeftTimeById(id: number): number {
    const end = this.getGiftEndTimeById(id);
    return end && end - this.now;
  }
  /** It has come again, and waits until the player looks. */
  isWaiting(id: number): boolean {
    return isWaiting(this.getGiftDataById(id) ?? {});
  }
  /** The player has looked at one that had come again. */
  keepOpened(id: number): void {
    if (!getLoaclDataWithUId(OPENED + id)) setLoaclDataWithUId(OPENED + id, this.getGiftDataById(id));
  }

  // ---- all of them ----
  private get held(): number[] {
    for (const [id, gift] of this.gifts) if (isOver(id, gift, this.now)) this.gifts.delete(id);
    return [...this.gifts.keys()].sort((a, b) => a - b);
  }
  private isNew(id: number): boolean {
    return !isAgain(this.gifts.get(id)!) && !getLoaclDataWithUId(SHOWN + id);
  }
  getTiggerBtnShow(): boolean {
    return this.held.length > 0;
  }
  /** When the first one ends: of those that are news, if there are any. 0 when none does. */
  getGiftIdMinTime(): number {
    const ids = this.held;
    const isNews = ids.some((id) => this.isNew(id));
    const ends = ids
      .filter((id) => !isNews || !isAgain(this.gifts.get(id)!))
      .map((id) => this.getGiftEndTimeById(id))
      .filter((end) => end > 0);
    return ends.length ? Math.min(...ends) : 0;
  }
  /** One has come that should show itself; 2 when it has come before. */
  checkShowTiggerGift(): { isShow: boolean; tiggerType: 1 | 2 } {
    if (GameConst.Guiding) return { isShow: false, tiggerType: 1 };
    const ids = this.held;
    if (ids.some((id) => this.isNew(id))) return { isShow: true, tiggerType: 1 };
    const isNewsAgain = (id: number) =>
      this.isWaiting(id) &&
      (getLoaclDataWithUId(OPENED + id)?.triggerTimes ?? 0) < (this.gifts.get(id)!.triggerTimes ?? 0);
    return ids.some(isNewsAgain) ? { isShow: true, tiggerType: 2 } : { isShow: false, tiggerType: 1 };
  }
  /**
   * In the order of their pages: what is new, what was seen, then those that came again and were opened; without anything
   * new, those that came again and wait are first. `mode` 1: the new ones are shown now.
   */
  getSortTiggerId(mode: 1 | 2 = 1): number[] {
    const ids = this.held;
    const pick = (is: (id: number) => boolean) =>
      inOrder(
        ids.filter((id) => is(id)),
        (id) => this.getGiftLeftTimeById(id),
        Setting[SOON],
      );
    const news = pick((id) => this.isNew(id));
    const again = (id: number) => isAgain(this.gifts.get(id)!);
    const seen = pick((id) => !again(id) && !news.includes(id));
    const waiting = pick((id) => this.isWaiting(id));
    const opened = pick((id) => again(id) && !this.isWaiting(id));
    if (mode === 1) for (const id of news) setLoaclDataWithUId(SHOWN + id, this.gifts.get(id));
    return [...(news.length ? news : waiting), ...seen, ...opened];
  }
}
const entries = ({ gifts }: Dynamic): [id: number, gift: TriggeredGift][] =>
  Object.entries(gifts ?? {}).map(([id, gift]) => [Number(id), gift]);
