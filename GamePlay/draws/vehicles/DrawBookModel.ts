import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { DrawBook, DrawBooks } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { PoolModel } from "../PoolModel";
import { GOLDEN, gifts, PLAIN, presentsDue, spinsToday, wheel } from "./spinRules";

const TEN = 10;

/** How often the player has spun the wheels where vehicles are won. */
export class DrawBookModel extends PoolModel<DrawBook> {
  protected get pools() {
    return tab.weaponYConfig;
  }
  /** Perhaps of another player. */
  setData(record: DrawBooks): void {
    this.forget();
    this.updateData(record);
  }
  updateData({ books, mainBooks }: DrawBooks): void {
    this.merge(books, mainBooks);
  }

  getDayCountById(pool: number): number {
    return spinsToday(this.getDataById(pool));
  }
  getExgTime(): number {
    return this.getDataById(PLAIN).exgTimes ?? 0;
  }
  getDrawData2() {
    return this.getDataById(GOLDEN);
  }
  isFree(pool: number): boolean {
    return pool === PLAIN && !this.getDataById(PLAIN).free;
  }
  /** Spins that today still has. */
  leftToday(pool: number): number {
    return Math.max(wheel(pool).limit - this.getDayCountById(pool), 0);
  }
  /** Ten can be had with tickets. */
  hasTen(pool: number): boolean {
    const [ticket, count] = wheel(pool).price2;
    return this.leftToday(pool) >= TEN && getModel("ItemModel").getItemNumById(ticket) >= count;
  }

  showRedDotAd(): boolean {
    return getModel("AdvertiseModel").isFree(1);
  }
  /** A gift beside the golden wheel, and a present of the plain one. */
  showRedDotReward(): boolean {
    return gifts(this.getDrawData2()).some(({ state }) => state === "ready");
  }
  showRedDotReward1(): boolean {
    return presentsDue(this.getDataById(PLAIN)) > 0;
  }
  showRedDot(): boolean {
    if (!SystemUtils.isOpen("weaponYCard")) return false;
    const spins = this.isFree(PLAIN) || this.hasTen(PLAIN) || this.hasTen(GOLDEN);
    return spins || this.showRedDotAd() || this.showRedDotReward() || this.showRedDotReward1();
  }
}
