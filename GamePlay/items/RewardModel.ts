import { BaseModel } from "#main/BaseModel";
import type { Reward } from "#proto/gen/messages";

/** What happens only once: first vehicles, the first diamonds, trials. */
export class RewardModel extends BaseModel<undefined, Reward> {
  /** Those that the player came with, and those celebrated since then. */
  private currentHaveBooks: Set<number> | undefined;

  protected override initBaseData(): void {
    // After a lost line the data may have a vehicle whose answer is still to come.
    this.currentHaveBooks ??= new Set(Object.keys(this._baseData.books).map(Number));
    super.initBaseData();
  }
  firstGainBook(id: number): boolean {
    return !this.currentHaveBooks?.has(id);
  }
  /** Asked when a vehicle is celebrated: from then on it is no longer the first. */
  getFirstGainBook(id: number): boolean {
    const first = this.firstGainBook(id);
    this.currentHaveBooks?.add(id);
    return first;
  }
  getDiamondFirstGift(): boolean {
    return !!this._baseData.diamondShop;
  }
  getRewardById(id: number): boolean {
    return !!this._baseData.roleTry?.includes(id);
  }
}
