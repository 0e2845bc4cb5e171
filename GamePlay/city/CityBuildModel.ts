/*
 * Holds the player's city record and answers what the streets make, who works in them, how their
 * events stand and what deserves a red dot. The record arrives whole through `setData` and in
 * parts through `updateData`; both rebuild `work`, which the questions about workers rely on.
 * Progress is not counted up here: it is worked out at each question from the start times in the
 * record and the server's clock. The small checks feed the summaries, `getStreetQipaoStatus` for
 * one street and `isShowRed` for the city.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { I18N } from "#main/text";
import type { Street } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import type { HeroRecord } from "../heroes/models/records";
import { CityStreets } from "./CityStreets";
import { canWork, helpOf, type Work, wanted, workIn } from "./rules/crewRules";
import { Street_QiPao_Status, Street_status } from "./rules/states";
import { allStreets, isOpen, missing } from "./rules/streetRules";

export * from "./rules/states";

/** Where a hero works, and what that brings. */
export interface HeroUse {
  used: boolean;
  streetId?: number;
  /** Percent; `extAdd`: how much of it comes from the camp. */
  addNum?: number;
  extAdd: number;
  /** Whoever has no work comes first. */
  sortIdx: 1 | 2;
}
export interface EventInfo {
  type: number;
  /** -1 without a state. */
  status?: number;
  unlock: boolean;
  beginTime?: number;
  /**
   * Set whenever the event has a condition, even one that is met; `unlock` tells whether it is.
   */
  lockReason?: number;
  lockPar?: readonly number[];
  canShow: boolean;
}
const [RUNNING, DONE] = [1, 2];
const HOUR = 3600;
/** Stores say so when they are that full. */
const NEARLY = 0.8;
/** A row of systemOpen: all places are filled at a touch. */
export const ONE_TAP = 131;

/** The city: its streets grow by taps, and make something while nobody looks. */
export class CityBuildModel extends CityStreets {
  /**
   * From hero to the street where they work; whoever is missing here has no work.
   */
  private work: Work = new Map();

  setData(record: Street): void {
    this._baseData = record;
    this.work = workIn(record.regions);
    this.doRefreshByTimes();
  }
  updateData(changes: Partial<Street>): void {
    const { pop, regions, event } = changes;
    const own = this._baseData;
    // Asking for the key rather than the value lets a 0 through, while changes without `pop` leave
    // the old one.
    if (Object.hasOwn(changes, "pop")) own.pop = pop;
    // Merged by street: those not sent stay as they are, but a street that is sent replaces its
    // old record whole, so it must come complete.
    if (regions) own.regions = { ...own.regions, ...regions };
    if (event) own.event = { ...own.event, ...event };
    // Has to happen before the listeners are told, as they may ask at once who is free.
    this.work = workIn(own.regions);
    this.reflashData();
  }
  /** Everybody hears when a store is full. */
  doRefreshByTimes(): void {
    // Begun at 1000 with a total of 600, a store gets a timer for 1600. Those already full, or
    // without a start, need none.
    for (const { prodBeginTime, totalTime } of Object.values(this._baseData.regions ?? {}))
      if (prodBeginTime && totalTime && prodBeginTime + totalTime > this.now)
        ScheduleManager.Instance().AddTimer(prodBeginTime + totalTime, this, () => this.reflashData());
  }
  private get now(): number {
    return getModel("UserModel").getServerTime();
  }

  // ---- what streets make ----
  getRegionPerTime(streetId: number): number {
    return this.getRegionData(streetId)?.prodPerTime ?? 0;
  }
  getRegionOutNum(streetId: number): number {
    return Math.floor(this.getRegionData(streetId)?.prodPerNum ?? 0);
  }
  getRegionOutNumByHero(streetId: number): number {
    return this.getRegionData(streetId)?.heroAdd ?? 0;
  }
  getRegionTotalTime(streetId: number): number {
    return this.getRegionData(streetId)?.totalTime ?? 0;
  }
  getRegionCurrTime(streetId: number): number {
    const begun = this.getRegionData(streetId)?.prodBeginTime;
    // Never below 0, even if the start lies ahead of the clock; a street that has not begun also
    // gives 0.
    return begun ? Math.max(this.now - begun, 0) : 0;
  }
  checkStreetCanReward(streetId: number): boolean {
    const round = this.getRegionPerTime(streetId);
    // Without a round length there is no reward, or a waiting time of 0 would already be enough.
    return !!round && this.getRegionCurrTime(streetId) >= round;
  }
  /**
   * Stricter than `checkStreetCanReward`: with a total of 3600 seconds the dot waits until more
   * than 2880 have passed, though the reward may be ready after the first round.
   */
  checkStreetCanRewardForRed(streetId: number): boolean {
    return (
      this.checkStreetCanReward(streetId) &&
      this.getRegionCurrTime(streetId) / this.getRegionTotalTime(streetId) > NEARLY
    );
  }
  checkStreetRewardMax(streetId: number): boolean {
    const waited = this.getRegionCurrTime(streetId);
    // The first condition keeps a street that has not begun from passing as full when its total is
    // 0 as well.
    return waited > 0 && waited >= this.getRegionTotalTime(streetId);
  }
  /** -1 at the top, as the next. */
  getNextRegionPerTime(streetId: number, regionId: number): number {
    const [row, next] = [this.getRegionCfgById(regionId), this.getRegionCfgById(regionId + 1)];
    if (!row || !next) return -1;
    // Only the difference between the two rows is added to the present value, so whatever else
    // went into that value is kept.
    return Math.floor(this.getRegionPerTime(streetId) + next.producetTmeBase - row.producetTmeBase);
  }
  getNextRegionOutNum(streetId: number, regionId: number): number {
    const [row, next] = [this.getRegionCfgById(regionId), this.getRegionCfgById(regionId + 1)];
    if (!row || !next) return -1;
    const more = next.produceBase[1] - row.produceBase[1];
    // The workers' percentage applies to the gain too: with 110 now, a base rising from 100 to 120
    // and 10 percent from heroes, the result is 110 + 22 = 132.
    return Math.floor(this.getRegionOutNum(streetId) + (more * (100 + this.getRegionOutNumByHero(streetId))) / 100);
  }
  getNextPeoNum(regionId: number): number {
    // At the top there is no next row, and the present number comes back unchanged, not -1.
    return this.peopleNum + (this.getRegionCfgById(regionId + 1)?.popBase ?? 0);
  }
  getOutTimeStr(seconds: number): string {
    const part = (value: number, unit: string) => `${Math.floor(value)}${I18N(unit)}`;
    const [minutes, rest] = [Math.floor(seconds / 60), seconds % 60];
    // Hours appear only above four: 5400 seconds read as 90 minutes, 15000 as 4 hours and 10
    // minutes. Parts that are zero are dropped below that, except that 0 seconds still gives 0
    // minutes.
    const text =
      seconds > 4 * HOUR
        ? part(seconds / HOUR, "小时") + part((seconds % HOUR) / 60, "分")
        : (minutes || !rest ? part(minutes, "分") : "") + (rest ? part(rest, "秒") : "");
    return text.trim();
  }

  // ---- who works where ----
  getRegionUseHeros(streetId: number): readonly number[] {
    return this.getRegionData(streetId)?.hero ?? [];
  }
  getHeroUseInfo(heroId: number, regionId = 0): HeroUse {
    const streetId = this.work.get(heroId);
    // A hero the player does not own counts with 0 stars.
    const { star = 0 } = getModel("HeroesModel").getData().hero[heroId] ?? {};
    return {
      used: streetId !== undefined,
      streetId,
      ...helpOf(this.getRegionCfgById(regionId), { id: heroId, star }),
      sortIdx: streetId === undefined ? 1 : 2,
    };
  }
  /** Those who can work there: whoever is first stays first, then come those without work, the best in front. */
  getRegionHeros(regionId: number, firstHeroId = 0): HeroRecord[] {
    const row = this.getRegionCfgById(regionId);
    if (!row) return [];
    const all = Object.values(getModel("HeroesModel").getHeroData())
      .filter(({ id }) => canWork(row, id))
      .map((hero) => ({ hero, use: this.getHeroUseInfo(hero.id, regionId) }));
    const isFirst = ({ hero }: (typeof all)[number]) => Number(hero.id === firstHeroId);
    // Each difference decides only when those before it are 0, so an idle hero who brings 10
    // percent stands before a busy one who brings 30. The id comes last to settle ties.
    return all
      .sort(
        (a, b) =>
          isFirst(b) - isFirst(a) ||
          a.use.sortIdx - b.use.sortIdx ||
          (b.use.addNum ?? 0) - (a.use.addNum ?? 0) ||
          b.hero.star - a.hero.star ||
          b.hero.stage - a.hero.stage ||
          a.hero.id - b.hero.id,
      )
      .map(({ hero }) => hero);
  }
  private get heroes(): HeroRecord[] {
    return Object.values(getModel("HeroesModel").getData().hero);
  }
  /** A place could take somebody, or somebody better. */
  checkStreetHasGezi(streetId: number): boolean {
    return !!wanted(this.rowOf(streetId), this.getRegionData(streetId), this.heroes, this.work);
  }
  /** The same for one place. */
  checkRegionGeziRed(streetId: number, regionId: number, slotOpen: boolean, slotHeroId = 0): boolean {
    const row = this.getRegionCfgById(regionId);
    if (!slotOpen || !row) return false;
    const able = this.heroes.filter(({ id }) => canWork(row, id));
    // An empty place compares the street's workers with all who are able, wherever they work now:
    // two at work and three able gives true.
    if (!slotHeroId) return this.getRegionUseHeros(streetId).length < able.length;
    const helps = (id: number) => this.getHeroUseInfo(id, regionId).addNum ?? 0;
    // For a taken place only somebody without work counts, and only if they bring strictly more
    // than whoever sits there.
    return able.some(({ id }) => !this.work.has(id) && helps(id) > helps(slotHeroId));
  }
  getOneProxyRed(): boolean {
    // Without a row, or a stage in it, the threshold is 0 and the stage holds nothing back.
    const { OB = 0 } = tab.systemOpen[ONE_TAP] ?? {};
    return this.chef.stageId >= OB && allStreets().some((id) => this.checkStreetHasGezi(id));
  }

  // ---- what happens in the streets ----
  getEventInfo(eventId: number): EventInfo {
    const { type, streetid, unlockType, unlock } = tab.streetEvent[eventId]!;
    const state = this._baseData.event?.[eventId];
    // A type without parameters, or the reverse, gives no reason to show.
    const isAsked = unlockType && unlock;
    return {
      type,
      status: state ? state.status : -1,
      unlock: missing(this.chef, unlockType, unlock) === undefined,
      beginTime: state?.beginTime,
      lockReason: isAsked ? unlockType : undefined,
      lockPar: isAsked ? unlock : undefined,
      canShow: isOpen(this.getRegionData(streetid)),
    };
  }
  checkEventCanReward(eventId: number): boolean {
    const { canShow, unlock, status = 0, beginTime = 0 } = this.getEventInfo(eventId);
    // A status of -1 means that the record has no state for this event, so there is nothing to
    // collect.
    if (!canShow || !unlock || status < 0 || status === DONE) return false;
    // An event that is not running can be collected at once. A running one begun at 1000 with a
    // time of 300 is ready from 1300 on.
    return status !== RUNNING || this.now >= beginTime + (tab.streetEvent[eventId]!.time ?? 0);
  }

  // ---- what waits ----
  getStreetQipaoStatus(streetId: number): Street_QiPao_Status {
    // The order is the priority, as a street shows one bubble only: locks and building come before
    // rewards, free places and facilities. A street being raised therefore does not show a reward
    // that is ready.
    const region = this.getRegionData(streetId);
    if (!region) return Street_QiPao_Status.lock;
    if (region.status === Street_status.can) return Street_QiPao_Status.can;
    // At the very second of `unlockTime` it still counts as unlocking, whereas a raise is over at
    // the very second of `levelUpTime`.
    if (region.status === Street_status.unlocking)
      return this.now > region.unlockTime ? Street_QiPao_Status.finish : Street_QiPao_Status.unlocking;
    if (region.waitLevelUp)
      return this.now < region.levelUpTime ? Street_QiPao_Status.waitUp : Street_QiPao_Status.canUpEnd;
    if (this.checkStreetCanReward(streetId)) return Street_QiPao_Status.hasReward;
    if (this.checkStreetHasGezi(streetId)) return Street_QiPao_Status.hasGezi;
    return this.checkFacCanUp(streetId) ? Street_QiPao_Status.facCanUp : Street_QiPao_Status.none;
  }
  /** How many kinds of things wait, not how many things. */
  get isShowRed(): number {
    if (!SystemUtils.isOpen("street1")) return 0;
    const streets = allStreets();
    // What is still closed has nothing to build.
    const open = streets.filter((id) => isOpen(this.getRegionData(id)));
    const waits = [
      streets.some((id) => this.checkStreetCanUnLock(id)),
      open.some((id) => this.checkStreetCanRewardForRed(id)),
      open.some((id) => this.checkStreetCanUp(id)),
      open.some((id) => this.getStreetQipaoStatus(id) === Street_QiPao_Status.canUpEnd),
      open.some((id) => this.checkStreetHasGezi(id)),
      open.some((id) => this.checkFacCanUp(id)),
      Object.keys(tab.streetEvent).some((id) => this.checkEventCanReward(Number(id))),
      this.isShowPeopleRed(),
      getModel("TaskModel").getCityAchvRed(),
      this.getOneProxyRed(),
    ];
    // Three streets with full stores add 1 here, not 3, and an entry that is itself a number would
    // also add 1.
    return waits.filter(Boolean).length;
  }
}
