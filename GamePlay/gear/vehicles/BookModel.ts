import { Setting, tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { BookRecords, byKind, colorOf, isFresh, type VehicleRecord } from "./BookRecords";
import { cutIntoStacks, merged } from "./returns";
import {
  type Bonus,
  breakReturns,
  copiesNeeded,
  kindOf,
  levelBonuses,
  levelCap,
  levelRow,
  type Returned,
  rebirthReturns,
  starBonuses,
  TOP_LEVEL,
  vehiclePower,
} from "./vehicleRules";

type Order = (a: VehicleRecord, b: VehicleRecord) => number;
/** Numbers of two vehicles, the higher first. */
const highest =
  (of: (vehicle: VehicleRecord) => number): Order =>
  (a, b) =>
    of(b) - of(a);
const byColor = highest(colorOf);
const byStar = highest(({ star }) => star);
const ridden = highest(({ heroId }) => Number(!!heroId));
const best: Order = (a, b) => byColor(a, b) || byStar(a, b) || b.level - a.level || a.id - b.id;
/** Those that somebody rides come first, by colour. */
const riddenFirst =
  (others: Order): Order =>
  (a, b) =>
    ridden(a, b) || (a.heroId ? byColor(a, b) : others(a, b));

/** For so many levels there must be enough, by colour. */
const AHEAD: { [color: number]: 34002 | 34003 | 34004 | 34005 } = { 4: 34002, 5: 34003, 6: 34004, 7: 34005 };

/** Everything that screens ask about the player's vehicles. */
export class BookModel extends BookRecords {
  // ---- lists ----
  getBookBagData(excludeUuid?: string): VehicleRecord[] {
    return this.present.filter(({ uuid }) => uuid !== excludeUuid).sort(riddenFirst(byStar));
  }
  /** Fresh copies of a kind are one entry, which goes by the first of them. */
  getListData(excludeUuid?: string): VehicleRecord[] {
    const all = this.getBookBagData(excludeUuid);
    const copies = [...byKind(all.filter(isFresh)).values()].map((kind) => ({
      ...kind[0]!,
      count: kind.reduce((sum, { count }) => sum + count, 0),
    }));
    copies.sort((a, b) => a.id - b.id);
    return [...all.filter((vehicle) => !isFresh(vehicle)), ...copies].sort(riddenFirst(best));
  }
  getAllCanBreakItem(): VehicleRecord[] {
    const all = this.present.filter(({ id, heroId }) => !heroId && kindOf(id).bre).sort(best);
    for (const vehicle of all) vehicle.select = false;
    return all;
  }

  // ---- counts and red dots ----
  getUnEquipBookCount(): number {
    return this.present.filter(({ heroId }) => !heroId).length;
  }
  checkHaveNoEquipBook(): boolean {
    return this.present.some(({ heroId }) => !heroId);
  }
  getBoookCountById(kind: number): number {
    return this.present.filter(({ id }) => id === kind).length;
  }
  getBoookCountByIdAStar(vehicle: VehicleRecord): number {
    return this.freshCopies(vehicle).length;
  }
  /** Which copies the next star consumes. */
  getBoookUpCostT(vehicle: VehicleRecord): string[] {
    return this.freshCopies(vehicle)
      .slice(0, copiesNeeded(vehicle) ?? 0)
      .map(({ uuid }) => uuid);
  }
  checkCanUpByUuid(uuid: string): boolean {
    const vehicle = this.of(uuid);
    const needed = copiesNeeded(vehicle);
    return needed !== undefined && this.getBoookCountByIdAStar(vehicle) >= needed;
  }
  checkCanUpLevel(uuid: string): boolean {
    const [item, count] = this.getMutilpleLevelUpCost(uuid);
    const mayRise = this.of(uuid).level !== this.getMaxLevelByCurrentStar(uuid);
    return mayRise && getModel("ItemModel").getItemNumById(item) >= count;
  }
  haveBetterBook(uuid: string): boolean {
    const color = colorOf(this.of(uuid));
    return this.present.some((vehicle) => !vehicle.heroId && colorOf(vehicle) > color);
  }
  checkEquipMentBookCanUpRed(): boolean {
    return this.present.some(({ uuid, heroId }) => heroId && this.checkCanUpByUuid(uuid));
  }
  checkCanUpRed(): boolean {
    return !this.hasShow && this.present.some(({ uuid }) => this.checkCanUpByUuid(uuid));
  }
  setCheckCanUpRed(): void {
    this.hasShow = true;
  }

  // ---- levels ----
  getMaxLevelByCurrentStar(uuid: string): number | undefined {
    const vehicle = this.getBookItemByUuid(uuid);
    return vehicle ? levelCap(vehicle.star) : undefined;
  }
  getMaxLevelByStar(star: number): number {
    return levelCap(star);
  }
  getLevelUpCost(uuid: string): readonly [item: number, count: number] | undefined {
    return levelRow(this.of(uuid))?.cost;
  }
  /** Of as many levels as there must be enough for before it calls. */
  getMutilpleLevelUpCost(uuid: string): [item: number, count: number] {
    const { id, level } = this.of(uuid);
    const total: [number, number] = [0, 0];
    const setting = AHEAD[kindOf(id).color];
    const steps = setting ? Setting[setting] : 1;
    for (let step = 0; step < steps; step++) {
      const cost = levelRow({ id, level: level + step })?.cost;
      if (!cost) continue;
      total[0] = cost[0];
      total[1] += cost[1];
    }
    return total;
  }

  // ---- what it is worth ----
  getBookAttrByUuid(uuid: string, next?: boolean, previous?: boolean): { id: number; value: number }[] {
    const { id, star } = this.of(uuid);
    const at = previous ? star - 1 : next ? star + 1 : star;
    return starBonuses(id, at).map(([attribute, value]) => ({ id: attribute, value }));
  }
  getDefaultBookAttrByid(kind: number): { id: number; value: number }[] {
    return starBonuses(kind, 1).map(([attribute, value]) => ({ id: attribute, value }));
  }
  getLevelAttrByUUid(uuid: string, next?: boolean): Bonus[] {
    const { id, level } = this.of(uuid);
    return levelBonuses({ id, level: next ? Math.min((level || 1) + 1, TOP_LEVEL) : level });
  }
  getDefaultLevelAttrByid(kind: number): Bonus[] {
    return levelBonuses({ id: kind, level: 1 });
  }
  getBookPowerInfoById(uuid: string | undefined, heroId: number): [flat: number, share: number] {
    return uuid ? vehiclePower(this.of(uuid), tab.heroBase[heroId]!.lb1) : [0, 0];
  }

  // ---- what comes back ----
  getBookReBornItem(uuid: string): Returned[] {
    return rebirthReturns(this.of(uuid));
  }
  getBookReBornItemForShow(uuid: string): Returned[] {
    return this.spliteItem(this.getBookReBornItem(uuid));
  }
  getBookBreakItem(uuid: string): Returned[] {
    return breakReturns(this.of(uuid));
  }
  getBookBreakItems(uuids: readonly string[]): Returned[] {
    return this.spliteItem(this.mergeAndSumCounts(uuids.map((uuid) => this.getBookBreakItem(uuid))));
  }
  mergeAndSumCounts(lists: readonly (readonly Returned[])[]): Returned[] {
    return merged(lists.flat());
  }
  spliteItem(entries: readonly Returned[]): Returned[] {
    return cutIntoStacks(entries);
  }
}
