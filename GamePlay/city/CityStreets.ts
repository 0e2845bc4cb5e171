/*
 * Answers questions about the player's streets and houses by joining the stored record with the
 * content tables. The usual path runs from street id to level, from both to a region id, and from
 * there to the row with houses, limits and costs. Arithmetic of taps, floors and conditions is
 * left to the rule functions, which get the stored house or street, plus stage and item counts
 * from other models. Nothing is written or cached here, so answers follow the data of the moment.
 */
import { tab } from "#content/tab";
import type { FacilityLv } from "#content/tables/city/facilityLv";
import type { PopLv } from "#content/tables/city/popLv";
import type { StreetFacility } from "#content/tables/city/streetFacility";
import type { StreetMain } from "#content/tables/city/streetMain";
import type { StreetRegion as RegionRow } from "#content/tables/city/streetRegion";
import type { StreetThing } from "#content/tables/city/streetThing";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { StreetFacility as Built, Street, StreetRegion } from "#proto/gen/messages";
import type { Price } from "#shared/itemRules";
import {
  type Bonus,
  bonusOfFloor,
  bonusOfTap,
  bringsFloor,
  mostFloors,
  priceOfTap,
  shownLevel,
  tapsForFloor,
} from "./rules/houseRules";
import { Fac_Up_Fail_Reason, Facility_Up_Status, type Street_lock_Reason, Street_status } from "./rules/states";
import { type Chef, isOpen, type LevelUp, levelOf, levelUp, missing, tapsNeeded, tapsUntil } from "./rules/streetRules";

/**
 * `true` stands alone; `false` may carry why. With `limit` comes the number of floors allowed now,
 * with `noCost` the whole price, and a bare `[false]` means that there is no price for a tap.
 */
export type HouseCheck =
  | [can: true]
  | [can: false, reason?: Fac_Up_Fail_Reason.limit, limit?: number]
  | [can: false, reason: Fac_Up_Fail_Reason.noCost, cost: Price];

/** Streets, their levels, and the houses in them. */
export class CityStreets extends BaseModel<undefined, Partial<Street>> {
  protected get chef(): Chef {
    return { city: this._baseData, stageId: getModel("BattleModel").getStageId() };
  }
  protected countOf(item: number): number {
    return getModel("ItemModel").getItemDataById(item).count;
  }

  // ---- tables ----
  getStreetCfg(streetId: number): StreetMain | undefined {
    return tab.streetMain[streetId];
  }
  getRegionCfgById(regionId: number): RegionRow | undefined {
    return tab.streetRegion[regionId];
  }
  getFacilityCfgById(facId: number): StreetFacility | undefined {
    return tab.streetFacility[facId];
  }
  getFacilityLvCfgById(level: number): FacilityLv | undefined {
    return tab.facilityLv[level];
  }
  getThingCfgById(thingId: number): StreetThing | undefined {
    return tab.streetThing[thingId];
  }
  getRegionIdByStreetId(streetId: number, offset = 0): number {
    // Street and level make one key: street 2 at level 1 is 201, and street 1 at level 3 with
    // offset 1 is 104, the row of its next level.
    return 100 * streetId + this.getRegionLv(streetId) + offset;
  }
  protected rowOf(streetId: number): RegionRow | undefined {
    return this.getRegionCfgById(this.getRegionIdByStreetId(streetId));
  }
  getRegionName(streetId: number): string {
    return this.getStreetCfg(streetId)?.name ?? "";
  }
  getRegionFacs(regionId: number): readonly number[] {
    return this.getRegionCfgById(regionId)?.facility ?? [];
  }
  getRegionHeroGezi(regionId: number): readonly number[] {
    return this.getRegionCfgById(regionId)?.afkUnlock ?? [];
  }
  getStageLvById(stageId: number): number {
    // The last four digits less 100: 20105 leaves 105 and gives 5.
    return (stageId % 10_000) - 100;
  }

  // ---- fans ----
  get peopleNum(): number {
    return this._baseData.pop?.value ?? 0;
  }
  get peopleLv(): number {
    // `||` also turns a stored 0 into 1, which `??` would let through.
    return this._baseData.pop?.level || 1;
  }
  get peopleUpNeed(): number | undefined {
    return tab.popLv[this.peopleLv]?.pop;
  }
  isShowPeopleRed(): boolean {
    // Without a row for this level the need is Infinity, so the dot stays off; reaching the number
    // exactly is enough.
    return this.peopleNum >= (this.peopleUpNeed ?? Infinity);
  }
  getPeopleRewards(): PopLv[] {
    return (Object.values(tab.popLv) as PopLv[]).filter(({ reward }) => reward).sort((a, b) => a.id - b.id);
  }

  // ---- streets ----
  getRegionData(streetId: number): StreetRegion | undefined {
    return this._baseData.regions?.[streetId];
  }
  getRegionLv(streetId: number): number {
    return levelOf(this.getRegionData(streetId));
  }
  getRegionStatus(streetId: number): Street_status | undefined {
    return this.getRegionData(streetId)?.status;
  }
  getRegionUnlockTime(streetId: number): number {
    return this.getRegionData(streetId)?.unlockTime ?? 0;
  }
  /** Whether it is open, and the condition that fails, if any. */
  checkStreetUnlock(streetId: number): [open: boolean, reason?: Street_lock_Reason, parameters?: readonly number[]] {
    // The two answers are independent: `open` comes from the stored street, the reason from the
    // condition in the table. A street whose condition is met but which nobody has opened gives
    // just `[false]`.
    const open = isOpen(this.getRegionData(streetId));
    const { unlockType, unlock } = this.getStreetCfg(streetId) ?? {};
    const reason = missing(this.chef, unlockType, unlock);
    return reason === undefined ? [open] : [open, reason, unlock];
  }
  checkRegionUnlock(regionId: number): boolean {
    return this.checkStreetUnlock(this.getRegionCfgById(regionId)?.Streetid ?? 0)[0];
  }
  checkStreetCanUnLock(streetId: number): boolean {
    return this.getRegionStatus(streetId) === Street_status.can;
  }
  checkStreetMax(streetId: number): boolean {
    // The top is a level whose row has no `facilityLv`; a street without a row counts as being
    // there, too.
    return !this.rowOf(streetId)?.facilityLv;
  }

  // ---- their levels ----
  getRegionTotalClick(streetId: number): number {
    return this.getRegionData(streetId)?.progress ?? 0;
  }
  getRegionNeedClickById(regionId: number): number {
    return tapsUntil(this.getRegionCfgById(regionId));
  }
  getRegionUpNeedClick(streetId: number): [level: number, all: number] {
    return tapsNeeded(streetId, this.getRegionData(streetId));
  }
  checkRegionCanUp(regionId: number): LevelUp {
    return levelUp(this.chef, regionId, (item) => this.countOf(item));
  }
  checkStreetCanUp(streetId: number): boolean {
    return this.checkRegionCanUp(this.getRegionIdByStreetId(streetId))[0];
  }

  // ---- houses ----
  private built(streetId: number, facId: number): Partial<Built> {
    // An empty object for a house not yet built lets callers read level and progress without a
    // check.
    return this.getRegionData(streetId)?.fac?.[facId] ?? {};
  }
  private builtIn(regionId: number, facId: number): Partial<Built> {
    // A house is stored under its street, not under a level, so region ids 101 and 102 lead to the
    // same house if both rows name street 1.
    return this.built(this.getRegionCfgById(regionId)?.Streetid ?? 0, facId);
  }
  getFacLv(streetId: number, facId: number): number {
    return this.built(streetId, facId).level ?? 0;
  }
  getFacClickNum(streetId: number, facId: number): number {
    return this.built(streetId, facId).progress ?? 0;
  }
  getFacClickLv(streetId: number, facId: number): number {
    return shownLevel(facId, this.built(streetId, facId));
  }
  getFacUpNeedClickNum(regionId: number, facId: number): number {
    return tapsForFloor(facId, this.builtIn(regionId, facId));
  }
  getFacilityUpStatus(regionId: number, facId: number): Facility_Up_Status {
    return bringsFloor(facId, this.builtIn(regionId, facId)) ? Facility_Up_Status.up : Facility_Up_Status.exp;
  }
  getFacClickCost(regionId: number, facId: number): Price | null {
    return priceOfTap(facId, this.builtIn(regionId, facId)) ?? null;
  }
  getFacCurrLimitLv(regionId: number, facId: number): number {
    const row = this.getRegionCfgById(regionId);
    return row ? mostFloors(row, facId) : 0;
  }
  /** No level of the street allows more floors. */
  checkFacMax(streetId: number, facId: number): boolean {
    const floors = this.getFacLv(streetId, facId);
    // Climbs from the present level through the following ids until a row is missing, so a gap in
    // the table would end the search early. One row that allows more floors settles it.
    for (let id = this.getRegionIdByStreetId(streetId); this.getRegionCfgById(id); id++)
      if (this.getFacCurrLimitLv(id, facId) > floors) return false;
    return true;
  }
  /** Whether a tap builds something, or what is missing. */
  checkFaciltiyCanOpt(regionId: number, facId: number): HouseCheck {
    const limit = this.getFacCurrLimitLv(regionId, facId);
    // The limit comes before the price, so a house at its limit is reported as such even when the
    // items are missing as well.
    if ((this.builtIn(regionId, facId).level ?? 0) >= limit) return [false, Fac_Up_Fail_Reason.limit, limit];
    const cost = this.getFacClickCost(regionId, facId);
    if (!cost) return [false];
    return this.countOf(cost[0]) < cost[1] ? [false, Fac_Up_Fail_Reason.noCost, cost] : [true];
  }
  checkFacCanUp(streetId: number): boolean {
    if (this.checkStreetMax(streetId)) return false;
    const regionId = this.getRegionIdByStreetId(streetId);
    return this.getRegionFacs(regionId).some((facId) => this.checkFaciltiyCanOpt(regionId, facId)[0]);
  }
  getFacCanAdd(streetId: number, facId: number): Bonus {
    return bonusOfTap(facId, this.built(streetId, facId));
  }
  getFacNextAdd(streetId: number, facId: number): Bonus {
    return bonusOfFloor(facId, this.built(streetId, facId));
  }

  // ---- how houses look ----
  /** Of one of the house's lists, the entries that so many floors have brought. */
  private reached(facId: number, list: "thing" | "location", floors: number): number[] {
    const row = this.getFacilityCfgById(facId);
    if (!row?.thing || !row.thingUnlock) return [];
    // Entry k belongs to threshold k. With thresholds 1, 5, 10 and 6 floors the first two entries
    // stay; an entry without a threshold is never reached.
    return row[list].filter((_, k) => (row.thingUnlock[k] ?? Infinity) <= floors);
  }
  getUnLockThings(streetId: number, facId: number): number[] {
    return this.reached(facId, "thing", this.getFacLv(streetId, facId));
  }
  getUnLockThingPos(streetId: number, facId: number): number[] {
    return this.reached(facId, "location", this.getFacLv(streetId, facId));
  }
  getCurrShwoThing(streetId: number, facId: number): number | undefined {
    // Before anything is unlocked, the first thing of the list stands in.
    return this.getUnLockThings(streetId, facId).at(-1) ?? this.getFacilityCfgById(facId)?.thing[0];
  }
  /** What the next floor brings, and whether it is there already. */
  getFacNextThing(streetId: number, facId: number): { thingId?: number; hased: boolean } {
    const had = this.getUnLockThings(streetId, facId);
    const next = this.reached(facId, "thing", this.getFacLv(streetId, facId) + 1);
    // Compares by id, so a thing that is repeated later in the list is not fresh. From [7] to [7,
    // 9] the result is 9, not yet there; from [7] to [7, 7] it is 7, already there; with equal
    // lengths there is no id at all.
    const fresh = next.filter((thing) => !had.includes(thing)).at(-1);
    if (fresh !== undefined) return { thingId: fresh, hased: false };
    return { thingId: had.length === next.length ? undefined : next.at(-1), hased: true };
  }
  getStreetUnlockThingPos(streetId: number): number[] {
    // Takes as many places from the front of the list as things are unlocked, which fits the
    // places of those things as long as the thresholds rise along the list.
    return this.getRegionFacs(this.getRegionIdByStreetId(streetId)).flatMap((facId) =>
      (this.getFacilityCfgById(facId)?.location ?? []).slice(0, this.getUnLockThings(streetId, facId).length),
    );
  }
  getNewUnlockThingPos(oldList: readonly number[], newList: readonly number[]): number[] {
    return newList.filter((place) => !oldList.includes(place));
  }
}
