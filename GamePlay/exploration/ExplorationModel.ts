import type { Blessing } from "#content/blessings";
import { NEW_OFFERS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { RogueTalent } from "#content/tables/exploration/rogueTalent";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { RunCrew } from "./models/RunCrew";
import { desserts, mayRaise, membersOf, startPicks, talentReady, talentsGive } from "./runRules";

export { ExplorationRState } from "./models/RunRecord";

export enum BlessState {
  None,
  Up,
  Own,
  No,
}
/** Blessings that wait to be chosen. */
export enum ExplorationBlessState {
  None,
  FristBless,
  BattleBless,
}

const [SKIPS, MORE_RESETS] = [6, 7] as const;
/** Kept on this device: the midnight before the player last looked at the adventure. */
const VISITED = "ROGUE_STATUS5";
const ALONE = 999_999;

/** The adventure that the player is on. What it has brought, what waits to be chosen, and what calls. */
export class ExplorationModel extends RunCrew {
  /** "Don't ask again" about those who are out; until the game ends. */
  fmTipFlag = false;
  setFmTipFlag(): void {
    this.fmTipFlag = !this.fmTipFlag;
  }

  // ---- blessings ----
  get blessings() {
    return this._baseData.ownEntries ?? {};
  }
  getBlessState(): ExplorationBlessState {
    const { randEntries = [] } = this._baseData.blessEntryInfo ?? {};
    if (randEntries.length) return ExplorationBlessState.BattleBless;
    const all = this.getInitialSelectTimes() >= this.getInitialMaxSelectTimes();
    return all ? ExplorationBlessState.None : ExplorationBlessState.FristBless;
  }
  getInitialSelectTimes(): number {
    return this._baseData.blessEntryInfo?.initialSelectTimes ?? 0;
  }
  getInitialMaxSelectTimes(): number {
    return startPicks(this.active);
  }
  getResetBlessMaxTimes(): number {
    return Setting[NEW_OFFERS] + talentsGive(this.active, MORE_RESETS);
  }
  getIsCanLevelUp(blessing: number): BlessState {
    if (!this.blessings[blessing]) return BlessState.No;
    return mayRaise(this.blessings, blessing) ? BlessState.Up : BlessState.Own;
  }
  getGroupBlessIsMax(group: number): boolean {
    return desserts(this.blessings).includes(tab.rogueBlessSuit[group]?.blessid ?? 0);
  }
  /** What is here, menu by menu, each below its name; the best first, and last those that stand alone. */
  getBlessBySort(): (string | (Blessing & { id: number }))[] {
    const rows = Object.keys(this.blessings).map((id) => ({ id: Number(id), ...tab.rogueBless[id]! }));
    const groups = [...new Set(rows.map(({ group = ALONE }) => group))].sort((a, b) => a - b);
    return groups.flatMap((group) => {
      const own = rows.filter((row) => (row.group ?? ALONE) === group);
      const suit = tab.rogueBlessSuit[group];
      const count = suit ? ` (${own.length}/${suit.condition.length})` : "";
      const dessert = suit && own.length === suit.condition.length && tab.rogueBless[suit.blessid];
      if (dessert) own.push({ id: suit.blessid, ...dessert });
      own.sort((a, b) => b.quality - a.quality);
      return [Lang(own[0]!.suit) + count, ...own];
    });
  }
  /** How many of its menu are here. */
  membersOf(group: number): number[] {
    return membersOf(this.blessings, group);
  }

  // ---- treasures ----
  getTreasureSelectTimes(): number {
    return this._baseData.treasureInfo?.selectTime ?? 0;
  }
  getTreasureMaxSelectTimes(): number {
    return this._baseData.treasureInfo?.ownSelectTimes ?? 0;
  }
  get treasuresOffered(): number[] {
    return this._baseData.treasureInfo?.randTreasures ?? [];
  }

  // ---- talents ----
  private get active() {
    return this._baseData.talent?.active ?? {};
  }
  getRogueUnlockTalentData(): { [id: number]: boolean } | null {
    return this._baseData.talent?.active ?? null;
  }
  getRogueTalentStateById(id: number): boolean {
    return !!this.active[id];
  }
  getRogueUnlockTalentNum(): number {
    return Object.keys(this.active).length;
  }
  private mayActivate(row: RogueTalent): boolean {
    const [item, count] = row.cost ?? [0, Infinity];
    return (
      !this.active[row.id] && talentReady(row, this.active) && getModel("ItemModel").getCountByItemId(item) >= count
    );
  }
  getRogueCanUnlockTalent(): number[] | null {
    const ready = Object.values(tab.rogueTalent).filter((row) => this.mayActivate(row!));
    return ready.length ? ready.map((row) => row!.id) : null;
  }
  getTalentRedDot(): boolean {
    return Object.values(tab.rogueTalent).some((row) => row!.pic && this.mayActivate(row!));
  }
  /** `family`: of the enemies. */
  getRogueSkipTalentState(family: number): boolean {
    const row = Object.values(tab.rogueTalent).find((one) => one!.type === SKIPS && one!.para1 === family);
    return !!row && this.getRogueTalentStateById(row.id);
  }

  // ---- what calls ----
  getMainRed(): boolean {
    const { chapter } = this;
    if (getModel("GuideModel").isGuiding() || !SystemUtils.isOpen("rogue")) return false;
    if (!this.getSeasonId() || !chapter) return false;
    const waits = !this.visitedToday && !this.getOverF();
    return waits || this.getProgressRewardRed() || this.getTalentRedDot();
  }
  private get visitedToday(): boolean {
    return getLoaclDataWithUId(VISITED) === DateTool.getZeroTime();
  }
  /** With a flag: the player has looked at it today; by tomorrow that is forgotten, wherever the player is at midnight. */
  setRogueEnterRcord(flag = false): void {
    if (flag && this.visitedToday) return;
    setLoaclDataWithUId(VISITED, flag && DateTool.getZeroTime());
    if (flag) this.reflashData();
  }
}
