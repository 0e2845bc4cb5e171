import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Item } from "#proto/gen/messages";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemType } from "#shared/itemRows";
import { SystemUtils } from "#shared/SystemUtils";
import type { IconData } from "#uikit/icons/IconData";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { asIcon as rideIcon } from "../gear/vehicles/vehicleLook";

const { bagTabType, itemType } = ConstUtils;
const { bagDaoJu, bagCaiLiao, zhuanShuWuQi, bagShenQi } = bagTabType;
/** Tabs whose news shows outside the bag: fragments of heroes have dots of their own there. */
const told = [bagDaoJu, bagCaiLiao, zhuanShuWuQi, bagShenQi];
const asIcon = ({ id, count }: Item): IconData => ({ itemId: id, count });
/** How many of an item the player has seen. */
const seenKey = (id: number): string => `itemId${id}`;

/** What lies in which tab of the bag, and what of it is news. */
export class BagModel extends BaseModel<undefined> {
  /** What the device remembers of it: asked for very often. */
  private readonly seen = new Map<number, number>();

  /** The newest kinds of things first. */
  getBagDataByType(label: number): Item[] {
    return this.in(label).sort((a, b) => b.id - a.id);
  }
  private in(label: number): Item[] {
    // Once treasures are open, their fragments lie there.
    const treasures = label === bagCaiLiao && SystemUtils.isOpen("treasure");
    return getModel("ItemModel").items.filter(
      ({ id, count }) =>
        count > 0 && tab.item[id]?.label === label && !(treasures && getItemType(id) === itemType.itemTreasureChip),
    );
  }
  /** Parts that make a vehicle now, the player's vehicles, then the other parts. */
  getVehicleTab(): IconData[] {
    const items = getModel("ItemModel");
    const parts = items.getComposeWeaponYChip().filter(({ count }) => count > 0);
    const ready = parts.filter(({ id }) => items.checkCanCompose(id));
    const others = parts.filter((part) => !ready.includes(part));
    return [...ready.map(asIcon), ...getModel("BookModel").getListData().map(rideIcon), ...others.map(asIcon)];
  }
  /** A tab as it is shown. */
  getTab(label: number): IconData[] {
    return label === bagShenQi ? this.getVehicleTab() : this.getBagDataByType(label).map(asIcon);
  }
  getTabRed(label: number): boolean {
    return label === bagShenQi ? this.getVehicleRed() : this.getBagTabRedPoint(label);
  }

  /** There is more of it than the player has seen. */
  getSingleRedPoint(id: number): boolean {
    if (tab.item[id]?.pres !== 1) return false;
    const items = getModel("ItemModel");
    if (getItemType(id) === itemType.exclusiveWeaponsChip) return items.checkCanCompose(id);
    const { count } = items.getItemDataById(id);
    const seen = this.seenOf(id);
    // What was used is no news.
    if (seen > count) this.see(id, count);
    return seen < count;
  }
  private seenOf(id: number): number {
    let seen = this.seen.get(id);
    if (seen === undefined) this.seen.set(id, (seen = Number(getLoaclDataWithUId(seenKey(id)))));
    return seen;
  }
  private see(id: number, count: number): void {
    this.seen.set(id, count);
    setLoaclDataWithUId(seenKey(id), count);
  }
  getBagTabRedPoint(label: number): boolean {
    return this.in(label).some(({ id }) => this.getSingleRedPoint(id));
  }
  getVehicleRed(): boolean {
    return getModel("BookModel").checkEquipMentBookCanUpRed() || getModel("ItemModel").checkCanComposeWeaponYChip();
  }
  getAllRedPoint(): boolean {
    return told.some((label) => this.getBagTabRedPoint(label)) || this.getVehicleRed();
  }
  /** The player has looked at this tab. */
  setLocalSaveItemCount(label: number): void {
    for (const { id, count } of this.in(label)) if (this.getSingleRedPoint(id)) this.see(id, count);
  }
  resetRefresh(): void {
    this.reflashData();
  }
}
