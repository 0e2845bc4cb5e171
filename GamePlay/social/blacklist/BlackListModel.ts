import { BaseModel } from "#main/BaseModel";
import type { Blacklist } from "#proto/gen/messages";

/** Players whom this one does not want to hear. */
export class BlackListModel extends BaseModel {
  private blackListData: { [player: number]: boolean } = {};

  setData({ blacklist }: Blacklist): void {
    this.blackListData = { ...blacklist };
  }
  updateData({ blacklist }: Partial<Blacklist>): void {
    Object.assign(this.blackListData, blacklist);
  }
  getBlacklist(): { readonly [player: number]: boolean } {
    return this.blackListData;
  }
  isInBlackList(player: number): boolean {
    return !!this.blackListData[player];
  }
  /** Answers tell only what is new on the list. */
  removeFromList(player: number): void {
    this.blackListData[player] = false;
  }
}
