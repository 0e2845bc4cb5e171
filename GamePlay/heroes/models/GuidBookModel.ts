import { Setting, tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { GuidBook } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { dueAward, expBetween, isTopLevel } from "../handbook/bookRules";
import type { CampChange } from "../hints/HeroesCampUpDialog";

/** Attack and hit points that the handbook gives everybody, and in per mille. */
export interface BookAttributes {
  atk: number;
  hp: number;
  atkPro: number;
  hpPro: number;
}
/** By hero. */
type CampBonuses = Map<number, { campId: number } & CampChange["oldData"]>;

/** The heroes' handbook: it grows with every star and strengthens everybody. */
export class GuidBookModel extends BaseModel<undefined, GuidBook> {
  override _baseData: GuidBook = { level: 0, exp: 0, takenId: 0 };

  setData({ level, exp, takenId }: GuidBook): void {
    this._baseData = { level, exp, takenId };
  }
  /** It always comes whole: what is missing is 0. */
  updateData(record: GuidBook): void {
    this.setData(record);
    this.reflashData();
  }
  getData(): GuidBook {
    return this._baseData;
  }
  get level(): number {
    return this._baseData.level;
  }
  get takenId(): number {
    return this._baseData.takenId;
  }

  // ---- levels ----
  checkBookMaxLevel(): boolean {
    return isTopLevel(this.level);
  }
  /** As of a level, or of the last award that was taken. The numbers are those that count in battles. */
  getBookAttr(level = this.lastAwardLevel): BookAttributes {
    const { exp } = this._baseData;
    const row = tab.handbook[level];
    const award = Object.values(tab.handbookaward)
      .filter((award) => award!.level > 0 && award!.level <= level)
      .at(-1);
    return {
      atk: row ? row.atkall + row.atkper * exp : 0,
      hp: row ? row.hpall + row.hpper * exp : 0,
      atkPro: award?.atkprop ?? 0,
      hpPro: award?.hpprop ?? 0,
    };
  }
  /** What more progress will add. */
  getAddExpShowAttr(exp: number): Pick<BookAttributes, "atk" | "hp"> {
    const { atkper = 0, hpper = 0 } = tab.handbook[this.level] ?? {};
    return { atk: Math.floor(atkper * exp), hp: Math.floor(hpper * exp) };
  }

  // ---- awards ----
  private get lastAwardLevel(): number {
    return tab.handbookaward[this.takenId]?.level ?? 0;
  }
  getCanReward(): boolean {
    return !!dueAward(this.level, this.takenId);
  }
  getHasRewardNum(): number {
    let count = 0;
    while (dueAward(this.level, this.takenId + count)) count++;
    return count;
  }
  /** All progress from the last award to the next; 0 when one waits or none is left. */
  getNeedExp(): number {
    const next = tab.handbookaward[this.takenId + 1];
    return next && !this.getCanReward() ? expBetween(this.lastAwardLevel, next.level) : 0;
  }
  /** How much of that is done, 0 to 1. */
  getAwardShare(): number {
    const need = this.getNeedExp();
    return need ? (expBetween(this.lastAwardLevel, this.level) + this._baseData.exp) / need : 1;
  }
  getBookRewardList(): number[] {
    const last = tab.handbook[this.level]?.hiding ?? 0;
    return Object.keys(tab.handbookaward)
      .map(Number)
      .filter((id) => id <= last);
  }

  // ---- stars for everybody at once ----
  checkOneUpStarShow(): boolean {
    const heroes = getModel("HeroesModel");
    if (!SystemUtils.isOpen("quickStar") || heroes.getHeroAddStarNums() < Setting[43001]) return false;
    const [stars, risers] = heroes.getHeroCanUpStarNums();
    return stars >= Setting[43002] && risers >= Setting[43003];
  }
  getHeroCampAttrs(heroList: readonly { heroData: { id: number } }[]): CampBonuses {
    const schools = getModel("CampModel");
    const bonuses: CampBonuses = new Map();
    for (const { heroData } of heroList) {
      const campId = schools.getHeroOfArmy(heroData.id);
      if (campId) bonuses.set(heroData.id, { campId, ...schools.getSnapshot(campId) });
    }
    return bonuses;
  }
  /** Camps that have become stronger, each once. */
  getCampChangeList(before: CampBonuses, after: CampBonuses): CampChange[] {
    const seen = new Set<number>();
    const changes: CampChange[] = [];
    for (const [hero, newData] of [...after].sort(([a], [b]) => a - b)) {
      const { campId } = newData;
      const oldData = before.get(hero);
      const risen = oldData && (newData.armyAttr > oldData.armyAttr || newData.baseAttr > oldData.baseAttr);
      if (risen && !seen.has(campId)) changes.push({ oldData, newData, campId });
      seen.add(campId);
    }
    return changes;
  }
}
