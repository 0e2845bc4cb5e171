/*
 * Answers what the camp screens ask: which schools and desks are open, who teaches where, what
 * that brings, and what deserves a red dot. Everything is worked out on each call from the saved
 * arms, the content tables and other models, so nothing here has to be kept up to date. Tables and
 * lessons count in hundredths of a percent, and the figures for screens are divided by 100. Red
 * dots use a simpler lesson than the screens do, so the two can disagree about an awakened hero.
 */
import { tab } from "#content/tab";
import type { Camp } from "#content/tables/formations/camp";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Army } from "#proto/gen/messages";
import type { Price } from "#shared/itemRules";
import { SystemUtils } from "#shared/SystemUtils";
import type { HeroRecord } from "../heroes/models/records";
import { belongsTo, deskState, desksOf, type GridUnlockState, lesson, type Progress } from "./campRules";

/** What a school brings, in percent: its own group, and everybody. */
export interface CampAttrSnapshot {
  /**
   * Includes baseAttr: the own group gets what everybody gets and its extra on top.
   */
  armyAttr: number;
  baseAttr: number;
}
export interface CampGridInfo extends GridUnlockState {
  heroId: number | null;
  red: boolean;
  /** In percent: what its teacher brings everybody, and what a closed desk will. */
  baseAddNum: number;
  /**
   * 0 once the desk is open, just as baseAddNum is 0 while it is closed.
   */
  extAddNum: number;
}
export interface HeroUseInfo {
  used: boolean;
  /** Where the hero teaches. */
  campId: number | null;
  gridId: number | null;
  addNum: number;
  /** More, as much or less than the other: 1, 0, -1. */
  hasAdd: number;
  /** 1: free. */
  sortIdx: 1 | 2;
}
export interface CampBonusInfo {
  lv: number;
  /** Attack and hit points: of all who teach together, of each, and what the next level adds to that. */
  attr1: number;
  attr2: number;
  attr3: number;
  attr4: number;
  attrr3_add: number;
  attrr4_add: number;
  cost: Price | null;
  needNum: number;
  hasNum: number;
  red: boolean;
}
/**
 * The table keeps the id only as its key; getCampList writes it into the row.
 */
export type School = Camp & { id: number };

const sum = (numbers: readonly number[]): number => numbers.reduce((all, n) => all + n, 0);
const DESKS = 4;

/** The schools of the four groups: whoever teaches there strengthens all, and their own group most. */
export class CampModel extends BaseModel<undefined, Partial<Army>> {
  // ---- schools ----
  getCampList(): School[] {
    return Object.entries(tab.camp).map(([id, row]) => ({ ...row!, id: Number(id) }));
  }
  getOpenCampList(): School[] {
    return this.getCampList().filter(({ ob }) => this.progress.stage >= ob);
  }
  checkCampUnlockById(campId: number): boolean {
    // Needs a campId that is in the table; others throw here.
    return this.progress.stage >= tab.camp[campId]!.ob;
  }
  private get progress(): Progress {
    return {
      stage: getModel("BattleModel").getStageId(),
      vip: getModel("UserModel").getViplevel(),
      book: getModel("GuidBookModel").level,
    };
  }
  private get desks() {
    return desksOf(this._baseData.arms);
  }

  // ---- desks ----
  checkGridUnlock(campId: number, gridId: number): GridUnlockState {
    // A school or desk without a saved record counts as not bought.
    return deskState(gridId, this.progress, !!this._baseData.arms?.[campId]?.grids[gridId]?.isBuy);
  }
  getGridInfo(campId: number, gridId: number): CampGridInfo {
    const state = this.checkGridUnlock(campId, gridId);
    // Found by desk id alone, without the school, so ids must not repeat between schools. The
    // campInfo table is keyed the same way. A hero of 0 becomes null.
    const heroId = this.desks.find(({ desk }) => desk === gridId)?.hero || null;
    return {
      ...state,
      heroId,
      red: this.getCampGridRedById(campId, gridId),
      baseAddNum: state.unlock && heroId ? this.shownLesson(heroId) / 100 : 0,
      extAddNum: state.unlock ? 0 : (tab.campInfo[gridId]?.up ?? 0) / 100,
    };
  }

  // ---- what they bring, in percent ----
  /** As screens show it: an awakening counts like further stars, as far as the hero's list goes. */
  private shownLesson(heroId: number, of: "camp" | "campex" = "camp"): number {
    const heroes = getModel("HeroesModel");
    const steps = tab.heroBase[heroId]?.[of]?.length ?? 0;
    const star = heroes.getDataById(heroId)?.star ?? 0;
    // Stars and awakening together stop at the length of the hero's list: 4 stars and 3 stages
    // with a list of 5 count as 5, not 7.
    return lesson(heroId, Math.min(star + heroes.getHeroHangStage(heroId), steps), of);
  }
  private openDesksOf(campId: number) {
    return this.desks.filter(({ camp, desk }) => camp === campId && this.checkGridUnlock(campId, desk).unlock);
  }
  getCampAttById(campId: number): number {
    // Each open desk adds its own up and its teacher's lesson. With 150 and 250 that is 400
    // hundredths, or 4 percent.
    return sum(this.openDesksOf(campId).map(({ desk, hero }) => tab.campInfo[desk]!.up + this.shownLesson(hero))) / 100;
  }
  getTotalAttById(campId: number): number {
    const own = this.openDesksOf(campId).map(
      ({ desk, hero }) => tab.campInfo[desk]!.upEx + this.shownLesson(hero, "campex"),
    );
    // The base is turned back into hundredths, so both parts share a unit. Rounding removes the
    // floating-point remainder: 100 * 0.07 gives 7.000000000000001, and with 5 from the group the
    // result is a clean 0.12.
    return Math.round(100 * this.getCampAttById(campId) + sum(own)) / 100;
  }
  getSnapshot(campId: number): CampAttrSnapshot {
    return { armyAttr: this.getTotalAttById(campId), baseAttr: this.getCampAttById(campId) };
  }
  /** What the desks bring without anybody behind them. */
  getCampGirdAttr(campId: number): { baseExt: number; armyXet: number } {
    // The same desks as in getCampAttById, so these figures are a true part of its total. A desk
    // with up 100 and upEx 50 gives 1 for everybody and 1.5 for the group.
    const rows = this.openDesksOf(campId).map(({ desk }) => tab.campInfo[desk]!);
    return { baseExt: sum(rows.map(({ up }) => up)) / 100, armyXet: sum(rows.map(({ up, upEx }) => up + upEx)) / 100 };
  }

  // ---- heroes ----
  /** The school in which a hero teaches. */
  getHeroOfArmy(heroId: number): number | null {
    return this.desks.find(({ hero }) => hero === heroId)?.camp ?? null;
  }
  getHeroUseInfo(heroId: number, compareHeroId?: number | null): HeroUseInfo {
    const place = this.desks.find(({ hero }) => hero === heroId);
    const worth = this.shownLesson(heroId);
    // Without a hero to compare with, hasAdd is 1: anybody is better than an empty desk.
    return {
      used: !!place,
      campId: place?.camp ?? null,
      gridId: place?.desk ?? null,
      addNum: worth / 100,
      hasAdd: compareHeroId ? Math.sign(worth - this.shownLesson(compareHeroId)) : 1,
      sortIdx: place ? 2 : 1,
    };
  }
  /** Whoever belongs to the school: the one at the desk first, then its other teachers, then who is free. */
  getSelectList(campId: number, currentHeroId?: number | null): HeroRecord[] {
    const school = tab.camp[campId]!;
    const own = (Object.values(getModel("HeroesModel").getHeroData()) as HeroRecord[]).filter(({ id }) =>
      belongsTo(school, tab.heroBase[id]!),
    );
    // Sort keys, compared from left to right with the smaller first. The two flags are 0 for a
    // match, so matches lead; worth, stars and stage are negated to put the highest first. The id
    // comes last and settles ties, which keeps the order the same on every call.
    const keys = own.map((hero) => {
      const use = this.getHeroUseInfo(hero.id);
      const isHere = Number(use.campId !== campId);
      const isOther = Number(hero.id !== currentHeroId);
      return { hero, by: [isOther, isHere, use.sortIdx, -use.addNum, -hero.star, -hero.stage, hero.id] };
    });
    // The first difference that is not 0 decides: [0, 1, 2] against [0, 2, 1] gives -1, and the
    // last pair is not looked at.
    const order = (a: number[], b: number[]) => a.map((n, i) => n - b[i]!).find((difference) => difference) ?? 0;
    return keys.sort((a, b) => order(a.by, b.by)).map(({ hero }) => hero);
  }

  // ---- teachers ----
  getBonusNums(): { on: number; total: number; lock: number } {
    const schools = this.getCampList();
    // In a closed school all desks count as locked, even those whose own condition is met.
    const locked = schools.flatMap(({ id, info }) =>
      info.filter((desk) => !this.checkCampUnlockById(id) || !this.checkGridUnlock(id, desk).unlock),
    );
    return {
      on: this.desks.filter(({ hero }) => hero).length,
      total: DESKS * schools.length,
      lock: locked.length,
    };
  }
  private get level(): number {
    // Without saved info, or with a level of 0, the first level applies.
    return this._baseData.info?.level || 1;
  }
  getBonusInfo(): CampBonusInfo {
    const { on } = this.getBonusNums();
    // Levels outside the table give an empty list, and the defaults below take over.
    const valuesAt = (level: number) => tab.campBonus[level]?.attr.map(([, value]) => value) ?? [];
    const [attr3 = 0, attr4 = 0] = valuesAt(this.level);
    // After the last level the next values fall back to the present ones, so both additions come
    // out as 0.
    const [next3 = attr3, next4 = attr4] = valuesAt(this.level + 1);
    const [cost = null] = tab.campBonus[this.level]?.cost ?? [];
    // The totals multiply one teacher's values by the number of teachers: 30 attack with 5
    // teachers is 150. They do not depend on which heroes teach.
    return {
      lv: this.level,
      attr1: attr3 * on,
      attr2: attr4 * on,
      attr3,
      attr4,
      attrr3_add: next3 - attr3,
      attrr4_add: next4 - attr4,
      cost,
      needNum: cost?.[1] ?? 0,
      hasNum: cost ? getModel("ItemModel").getItemNumById(cost[0]) : 0,
      red: this.checkBonusCanUp(),
    };
  }
  checkBonusCanUp(): boolean {
    // Only the first price is looked at. A level without one cannot be raised, so it never shows
    // red.
    const [cost] = tab.campBonus[this.level]?.cost ?? [];
    return !!cost && getModel("ItemModel").getItemNumById(cost[0]) >= cost[1];
  }

  // ---- what waits ----
  /** Somebody free could teach there, or would teach better. */
  getCampGridRedById(campId: number, gridId: number): boolean {
    const place = this.desks.find(({ desk }) => desk === gridId);
    // A desk without a saved record never shows red, even if somebody could teach there.
    if (!place || !this.checkGridUnlock(campId, gridId).unlock) return false;
    const free = this.bestFree(campId);
    // Has to be strictly better, so an equal hero raises no dot. At an empty desk any lesson above
    // 0 is enough.
    return free > (place.hero ? this.lessonOf(place.hero) : 0);
  }
  /** Red dots ask often: the plain records are enough for them. */
  private lessonOf(heroId: number): number {
    // Counts stars alone, without the awakening that shownLesson adds.
    return lesson(heroId, getModel("HeroesModel").getData().hero[heroId]?.star ?? 0);
  }
  /** What the best of those who could come would bring; 0 without any. */
  private bestFree(campId: number): number {
    const school = tab.camp[campId]!;
    // Teachers of all schools are busy, so a dot never suggests taking somebody from another desk.
    const busy = new Set(this.desks.map(({ hero }) => hero));
    const free = Object.keys(getModel("HeroesModel").getData().hero)
      .map(Number)
      .filter((id) => !busy.has(id) && belongsTo(school, tab.heroBase[id]!));
    // The leading 0 matters when nobody is free: Math.max without arguments would give -Infinity.
    return Math.max(0, ...free.map((id) => this.lessonOf(id)));
  }
  getCampRedById(campId: number): boolean {
    const { info } = tab.camp[campId]!;
    return this.checkCampUnlockById(campId) && info.some((desk) => this.getCampGridRedById(campId, desk));
  }
  getChangeReds(currIdx: number): { left: boolean; right: boolean } {
    // Covers open schools only, so currIdx must count within that list. At index 1 of 3, left
    // looks at school 0 and right at school 2; the current one is in neither.
    const reds = this.getOpenCampList().map(({ id }) => this.getCampRedById(id));
    return { left: reds.slice(0, currIdx).includes(true), right: reds.slice(currIdx + 1).includes(true) };
  }
  get campRedNum(): number {
    if (!SystemUtils.isOpen("camp")) return 0;
    // One for each school with a red desk, however many it has, and one more if the bonus can be
    // raised.
    return this.getCampList().filter(({ id }) => this.getCampRedById(id)).length + Number(this.checkBonusCanUp());
  }
}
