import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { ask } from "#net/ask";
import type { Duel, DuelGame, RankEntry, RankPage } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { timeAt } from "../seasons";
import { CHALLENGES, type ChallengeOffer, challengeOffer } from "./challengeRules";
import { FIRST_POINTS, leagueOf, topLeague } from "./leagues";

/** Of a reward for the duels of a day; the highest stand on top of the list. */
export enum RollArenaDayRState {
  Received = 1,
  None,
  Available,
}
/** A season runs, or the next one is awaited. */
export enum SeasonTime {
  Runs = 1,
  Between,
}
type Entry = Partial<RankEntry>;

/** Seconds after a season's start until everybody asks for it. */
const SETTLED = 3;
/** Kept on this device: the points that the player has seen. */
const SEEN = "rollScore";
const DAYS_AND_TIME = 5;

/** The player on the ladder of duels. Its leaderboards are kept with all others. */
export class RollArenaModel extends BaseModel<undefined, Partial<Duel>> {
  private oldScore = FIRST_POINTS;
  private oldScoreTips = 0;
  private entered: { me?: Entry | undefined; ranks: readonly Entry[] } = { ranks: [] };
  private meOldRank = 0;
  private mainRank = 0;
  /** The last season whose start the server was asked about. */
  private askedSeason = 0;

  // ---- the record
  setData(record: Partial<Duel>): void {
    this._baseData = record;
    this.reflashData();
    this.waitForSeason((record.seasonId ?? 0) + 1);
  }
  updateData(record: Partial<Duel>): void {
    this.oldScore = this.getData().score;
    this._baseData = record;
    this.cheackChangeScore();
    this.setData(record);
  }
  getData(): Partial<Duel> & { score: number } {
    return { ...this._baseData, score: this._baseData.score || FIRST_POINTS };
  }
  /** Once a season: one whose start has passed would be asked for again after every answer. */
  private waitForSeason(season: number): void {
    const row = tab.rollArenaTime[season];
    if (!row || this.askedSeason >= season) return;
    ScheduleManager.Instance().AddTimer(this.timeOf(row.ot) + SETTLED, this, () => {
      if (this.askedSeason >= season) return;
      this.askedSeason = season;
      ask("DuelServer", "Enter", {}, ({ duelGame }) => this.setEnterData(duelGame));
    });
  }
  /** Others may have challenged the player meanwhile: the points that were last seen here, 0 when nothing has changed. */
  private cheackChangeScore(): void {
    const { score } = this.getData();
    const seen: number = getLoaclDataWithUId(SEEN) ?? 0;
    this.oldScoreTips = seen === score ? 0 : seen;
    setLoaclDataWithUId(SEEN, score);
  }
  getScoreTips(): number {
    return this.oldScoreTips;
  }

  // ---- the season
  private timeOf = (text: string): number => timeAt(text, getModel("UserModel").getServerTimeZone());
  /** What runs, and seconds until it ends; nothing when no season is to come, or one that the server has yet to tell of. */
  get season(): { type: SeasonTime; left: number } | undefined {
    const { seasonId = 0 } = this._baseData;
    const row = tab.rollArenaTime[seasonId];
    if (!row) return undefined;
    const now = getModel("UserModel").getServerTime();
    const end = this.timeOf(row.ft);
    if (this.timeOf(row.ot) < now && now < end) return { type: SeasonTime.Runs, left: end - now };
    const next = tab.rollArenaTime[seasonId + 1];
    const left = next ? this.timeOf(next.ot) - now : 0;
    return left > 0 ? { type: SeasonTime.Between, left } : undefined;
  }
  getSeasonTime(): { type: SeasonTime; time: string } | undefined {
    const { season } = this;
    return season && { type: season.type, time: DateTool.getTiming(season.left, DAYS_AND_TIME) };
  }
  get runs(): boolean {
    return this.season?.type === SeasonTime.Runs;
  }

  // ---- leagues
  getCurStage(score: number): number {
    return leagueOf(score).stage;
  }
  getMaxStage(): number {
    return topLeague();
  }
  /** The own points, and the league that they lie in. */
  getStageInfo(): { now: number; next: number; stage: number; lastscore: number } {
    const now = this.getData().score;
    const { stage, from, next } = leagueOf(now);
    return { now, next, stage, lastscore: from };
  }
  /** The last duel has led into a higher league. */
  isShowLevelUpView(): boolean {
    return this.getCurStage(this.getData().score) > this.getCurStage(this.oldScore);
  }
  /** Before the last duel. */
  getOldScore(): number {
    return this.oldScore;
  }
  isGetStageReward(stage: number): boolean {
    return !!this._baseData.takenStageIds?.includes(stage);
  }
  /** The reward that comes next: they are taken in order, and the first league has none. */
  get nextReward(): { stage: number; available: boolean } {
    const { takenStageIds = [], maxStage = 1 } = this._baseData;
    const stage = Math.min(takenStageIds.length + 2, this.getMaxStage());
    return { stage, available: takenStageIds.length + 1 < maxStage };
  }

  // ---- places
  setEnterData({ rank }: Partial<DuelGame> = {}): void {
    const { me, ranks = [] } = rank ?? {};
    this.entered = { me, ranks };
    this.meOldRank = me?.rank ?? 0;
    this.reflashData();
  }
  /** As a duel begins, and again at its end. */
  setEnterRank({ me, ranks = [] }: Partial<RankPage>): void {
    this.meOldRank = this.getMyRank();
    this.entered = { me, ranks };
    this.reflashData();
  }
  getEnterData(): { me?: Entry | undefined; ranks: readonly Entry[] } {
    return this.entered;
  }
  getMyRank(): number {
    return this.entered.me?.rank ?? 0;
  }
  /** Places won by the last duel. */
  getRankChange(): number {
    const rank = this.getMyRank();
    return rank && this.meOldRank ? this.meOldRank - rank : 0;
  }
  /** As the ladder's door shows it. */
  getMyMainRank(): number {
    return this.mainRank;
  }
  setMyMainRank(rank: number): void {
    this.mainRank = rank;
  }

  // ---- the day
  getWinTimes(): number {
    return this._baseData.winTimes ?? 0;
  }
  getFailTimes(): number {
    return this._baseData.failTimes ?? 0;
  }
  getDayIdsKV(): { [reward: number]: RollArenaDayRState } {
    const { takenDayIds = [] } = this._baseData;
    const counts = { 1: this.getWinTimes() + this.getFailTimes(), 2: this.getWinTimes() };
    const stateOf = ({ id, type, num }: { id: number; type: 1 | 2; num: number }): RollArenaDayRState => {
      if (takenDayIds.includes(id)) return RollArenaDayRState.Received;
      return counts[type] >= num ? RollArenaDayRState.Available : RollArenaDayRState.None;
    };
    return Object.fromEntries(Object.values(tab.rollArenaDayReward).map((row) => [row!.id, stateOf(row!)]));
  }
  /** Challenges made today. */
  getCostCount(): number {
    return getModel("RefreshModel").getDataByRefreshId(CHALLENGES)?.times ?? 0;
  }
  get offer(): ChallengeOffer {
    return challengeOffer(this.getCostCount());
  }

  // ---- red dots
  getDayRewardRed(): boolean {
    return Object.values(this.getDayIdsKV()).includes(RollArenaDayRState.Available);
  }
  getStageRed(): boolean {
    return this.runs && this.nextReward.available;
  }
  getChangeBtnRed(): boolean {
    return this.runs && this.offer.free > 0;
  }
  getMainRed(): boolean {
    if (!this.runs || !SystemUtils.isOpen("rollArena")) return false;
    return this.getDayRewardRed() || this.getStageRed() || this.getChangeBtnRed();
  }
}
