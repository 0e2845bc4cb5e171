import { BaseModel } from "#main/BaseModel";
import type { Reward } from "#proto/gen/messages";

/** What happens only once: first vehicles, the first diamonds, trials. */
export class RewardModel extends BaseModel<undefined, Reward> {
  private readonly currentHaveBooks = new Set<number>();

  protected override initBaseData(): void {
    for (const id in this._baseData.books) this.currentHaveBooks.add(Number(id));
    super.initBaseData();
  }
  firstGainBook(id: number): boolean {
    return !this.currentHaveBooks.has(id);
  }
  /** Asked when a vehicle is celebrated: from then on it is no longer the first. */
  getFirstGainBook(id: number): boolean {
    const first = this.firstGainBook(id);
    this.currentHaveBooks.add(id);
    return first;
  }
  getDiamondFirstGift(): boolean {
    return !!this._baseData.diamondShop;
  }
  getRewardById(id: number): boolean {
    return !!this._baseData.roleTry?.includes(id);
  }
}
