import { tab } from "#content/tab";
import type { MinerScience } from "#content/tables/mining/minerScience";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { MiningAdventure } from "#proto/gen/messages";
import { getLoaclDataWithUId } from "#uikit/playerStorage";
import { effectsOf, isUnlocked, type Levels, levelOf, researchTime, rowAt, rowsByGroup, topOf } from "./scienceRules";

/** The end of the research that the player has heard of. */
export const HEARD_OF = "showUpScienceSuccess";

/** What was researched, and what is being researched. */
export class MineScienceModel extends BaseModel<undefined, Partial<MiningAdventure>> {
  protected get now(): number {
    return getModel("UserModel").getServerTime();
  }

  // ---- levels ----
  getScienceInfo(): Levels {
    return this._baseData.scienceInfo ?? {};
  }
  getLevelByGroupId(group: number): number {
    return levelOf(this.getScienceInfo(), group);
  }
  /** Rows of each group, level 0 among them. */
  getScienceGropCfg(): { [group: number]: number } {
    return rowsByGroup();
  }
  /** The row at which a group stands. */
  scienceAt(group: number): MinerScience {
    return rowAt(this.getScienceInfo(), group);
  }
  /** Whatever a row needs is complete. */
  getScieneStateByGropId(science: number): boolean {
    return isUnlocked(this.getScienceInfo(), tab.minerScience[science] ?? {});
  }
  /** What all levels give together, by kind of effect. */
  getEffetAttr(): { [kind: number]: number } {
    return effectsOf(this.getScienceInfo());
  }
  /** Seconds that the next step of a group takes. */
  getResearchTime(group: number): number {
    return researchTime(this.getScienceInfo(), this.scienceAt(group), getModel("MonthModel").hasActiveMineCard());
  }
  /** The first group that is not complete; the first of all when there is none. */
  getScienceNowGroupId(): number {
    const groups = Object.keys(rowsByGroup()).map(Number);
    return groups.find((group) => this.getLevelByGroupId(group) < topOf(group)) ?? groups[0]!;
  }

  // ---- what is being researched ----
  getScienceNowResearchId(): number {
    return this._baseData.researchingId ?? 0;
  }
  setScienceFinished(): void {
    if (this._baseData.researchingId) this._baseData.researchingId = 0;
  }
  getResearchEndTime(): number {
    return this._baseData.researchEndTime ?? 0;
  }
  getNeedTime(): number {
    return Math.max(this.getResearchEndTime() - this.now, 0);
  }
  /** It has ended, and the player hasn't heard of it. */
  checkShowUpScienceSuccess(): boolean {
    const end = this.getResearchEndTime();
    return end > 0 && this.getNeedTime() <= 0 && getLoaclDataWithUId(HEARD_OF) !== end;
  }

  // ---- what can be researched ----
  canResearch(group: number): boolean {
    const { cost, need } = this.scienceAt(group);
    if (!cost || this.getNeedTime() > 0 || !isUnlocked(this.getScienceInfo(), { need })) return false;
    return getModel("ItemModel").getCountByItemId(cost[0]) >= cost[1];
  }
  checkScienceRedById(science: number): boolean {
    const group = Math.floor(science / 100);
    return science % 100 === this.getLevelByGroupId(group) && this.canResearch(group);
  }
  checkMineScienceRed(): boolean {
    return (
      this.checkShowUpScienceSuccess() || Object.keys(rowsByGroup()).some((group) => this.canResearch(Number(group)))
    );
  }
}
