import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { playerData } from "#main/playerData";
import type { Bag, Buy, Item, Recover, RecoverItem } from "#proto/gen/messages";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemType } from "#shared/itemRows";
import { affordable, purchaseCost, recovered } from "#shared/itemRules";
import { mostAt, recoveryOf } from "#shared/recovery";

type ById<Entry> = { [id: number]: Entry };
const byId = <Entry extends { id: number }>(entries: readonly Entry[]): ById<Entry> =>
  Object.fromEntries(entries.map((entry) => [entry.id, entry]));
/** An entry that says nothing about the item takes it away. */
function merge<Entry extends { id: number }>(
  into: ById<Entry>,
  entries: readonly Entry[],
  says: (keyof Entry)[],
): void {
  for (const entry of entries)
    if (says.some((key) => Object.hasOwn(entry, key))) into[entry.id] = entry;
    else delete into[entry.id];
}

/** What the player owns: items, tickets that come back with time, and how often something was bought. */
export class ItemModel extends BaseModel<undefined> {
  private itemData: ById<Item> = {};
  private reoverItemData: ById<RecoverItem> = {};
  private buyTimes: ById<number> = {};

  // ---- what the server says ----
  setData(bag: Bag): void {
    if (Object.hasOwn(bag, "items")) this.itemData = byId(bag.items);
    this.reflashData();
  }
  updateData(bag: Bag): void {
    merge(this.itemData, bag.items, ["count"]);
    this.reflashData();
  }
  setRecoverData(recover: Recover): void {
    if (Object.hasOwn(recover, "items")) this.reoverItemData = byId(recover.items);
  }
  updateRecoverData(recover: Recover): void {
    merge(this.reoverItemData, recover.items, ["count", "lastTime"]);
    this.reflashData();
  }
  /** Always all of them: what is not named was never bought. */
  setBuy(buy: Buy): void {
    this.buyTimes = Object.fromEntries(buy.items.map(({ id, times }) => [id, times]));
  }

  // ---- counts ----
  /** In the bag, or of a ticket that comes back with time; never of chests. */
  getCountByItemId(id: number): number {
    const owned = this.itemData[id];
    if (owned && Object.hasOwn(owned, "count")) return owned.count;
    const ticket = this.reoverItemData[id];
    return ticket && Object.hasOwn(ticket, "count") ? this.getRecoverCountByItemId(id) : 0;
  }
  /** The usual question: of anything in the bag, tickets and chests. Heroes, vehicles, guns and treasures are counted by their models. */
  getItemNumById(id: number): number {
    if (getItemType(id) === ConstUtils.itemType.chest) return getModel("ChestModel").getBoxDataById(id).count;
    return this.getCountByItemId(id);
  }
  /** What lies in the bag itself: neither tickets that come back nor chests. */
  getItemDataById(id: number): Item {
    return { id, count: this.itemData[id]?.count ?? 0 };
  }
  /** All that lies in the bag. */
  get items(): Item[] {
    return Object.values(this.itemData);
  }
  getCoinNum(): number {
    return this.getItemDataById(ConstUtils.itemID.coin).count;
  }
  getDiamonNum(): number {
    return this.getItemDataById(ConstUtils.itemID.diamond).count;
  }
  /** For each group of items the first that the player has. */
  getFastUseItemCount(groups: readonly (readonly number[])[]): { id: number; count: number; type: 1 }[] {
    return groups.flatMap((group) => {
      const id = group.find((item) => this.getCountByItemId(item));
      return id ? [{ id, count: this.getCountByItemId(id), type: 1 as const }] : [];
    });
  }

  // ---- tickets that come back with time ----
  private recovery(id: number): { units: number; count: number } {
    return recovered(this.reoverItemData[id] ?? {}, recoveryOf(id, playerData), this.now);
  }
  private get now(): number {
    return getModel("UserModel").getServerTime();
  }
  /** As many as come back by themselves. */
  getRecoverMaxByItemId(id: number): number {
    return mostAt(recoveryOf(id, playerData), this.now);
  }
  getRecoverCountByItemId(id: number): number {
    return this.recovery(id).count;
  }
  getRecoverItemCount(id: number): number {
    return this.reoverItemData[id]?.count ?? 0;
  }
  getRecoverTimeByItemId(id: number): number | undefined {
    return this.reoverItemData[id]?.lastTime;
  }
  getAutoRecoverNumByItemId(id: number): number {
    return this.recovery(id).units;
  }
  /** Seconds until the next one; nothing when there are enough. */
  getNowAutoRecoverLeftTimeByItemId(id: number): number | undefined {
    const { wait } = recoveryOf(id, playerData);
    const { units, count } = this.recovery(id);
    const since = this.getRecoverTimeByItemId(id);
    const isRunning = since && count < this.getRecoverMaxByItemId(id);
    return isRunning ? wait * (units + 1) - (this.now - since) : undefined;
  }

  // ---- buying ----
  getBuyTimesByItemId(id: number): number {
    return this.buyTimes[id] ?? 0;
  }
  getItemCostForItemBuy(id: number, count: number): [total: number, item: number] {
    return purchaseCost(tab.itemBuy[id]!.prN, this.getBuyTimesByItemId(id), count);
  }
  /** How many the player can pay. */
  getBuyMaxCount(id: number): number {
    const { prN } = tab.itemBuy[id]!;
    return affordable(prN, this.getBuyTimesByItemId(id), this.getCountByItemId(prN[0]![0]));
  }
  /** How many may still be bought; without what talents add. */
  getBuyLeftCount(id: number): number {
    const { limitDay, limit = 0 } = tab.itemBuy[id]!;
    return limitDay ? limitDay - this.getBuyTimesByItemId(id) : limit;
  }

  // ---- making one thing of many ----
  getComposeCount(id: number): number {
    return tab.compose[id]!.num;
  }
  getComposeResult(material: number): number | undefined {
    return Object.values(tab.compose).find((row) => row!.material === material)?.result;
  }
  checkCanCompose(id: number): boolean {
    return this.getCountByItemId(id) >= this.getComposeCount(id);
  }
  /** Parts of vehicles, the highest number first. */
  getComposeWeaponYChip(): Item[] {
    return this.items
      .filter(({ id }) => getItemType(id) === ConstUtils.itemType.weaponYChip)
      .sort((a, b) => b.id - a.id);
  }
  checkCanComposeWeaponYChip(): boolean {
    return this.getComposeWeaponYChip().some(({ id }) => this.checkCanCompose(id));
  }
}
