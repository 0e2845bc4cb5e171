import { ARENA_FREE_FIGHTS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { ask } from "#net/ask";
import type {
  Arena,
  ArenaOpponent,
  PeakArena,
  PeakOpponent,
  RankEntry,
  RankPage,
  S_ArenaPeakRank,
  S_ArenaTop3,
} from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { BattleMode } from "../../battle/sim/enums";
import { timeAt } from "../seasons";
import { cityStage, TREAT_AFTER } from "./arenaRules";

/** Of a league's reward, and of one for a day's fights. */
export enum ArenaRState {
  None,
  Available,
  Received,
}
/** Of what the city's champion treats the street to. */
export enum ArenaPeakFirstRState {
  None,
  Available,
  Received,
}

type Own = Partial<RankEntry>;
/** What a field told when the player came in: the own entry, the best ones, and who can be fought. */
interface Field<Rival> {
  me?: Own | undefined;
  ranks?: readonly Own[];
  chaps?: Partial<Rival>[];
}
export type ArenaMode = BattleMode.Arena | BattleMode.ArenaPeak;

const { Arena: STREET } = BattleMode;
const ids = (table: object): number[] => Object.keys(table).map(Number);
/** Seconds after a season's start until everybody asks for it. */
const SETTLED = 3;
/** The server can close the city's cup. */
const CITY_SWITCH = 2;

/** The player in the arena: in the own street, and among the best of the city. */
export class ArenaModel extends BaseModel<"upStage", Partial<Arena>> {
  private street: Field<ArenaOpponent> = {};
  private city: Field<PeakOpponent> = {};
  private battleMode: ArenaMode = STREET;
  private change: Partial<PeakArena> = {};
  /** The last season whose start the server was asked about. */
  private askedSeason = 0;
  private champions: readonly { id?: number }[] | undefined;
  /** The player only wants to hear who won; other rivals are paid for without asking. All until the game closes. */
  _skipFlag = false;
  private paysInCity = false;
  private paysInStreet = false;

  // ---- the record
  setData(record: Partial<Arena>, isUpdate = false): void {
    const before = this._baseData.stage ?? 0;
    this._baseData = record;
    this.reflashData(isUpdate && (record.stage ?? 0) > before ? "upStage" : undefined);
    this.waitForSeason((record.seasonId ?? 0) + 1);
  }
  updateData(record: Partial<Arena>): void {
    this.setData(record, true);
  }
  getData(): Partial<Arena> {
    return this._baseData;
  }
  /** Once a season: one whose start has passed would be asked for again after every answer. */
  private waitForSeason(season: number): void {
    const row = tab.arenaTime[season];
    if (!row || this.askedSeason >= season) return;
    ScheduleManager.Instance().AddTimer(this.timeOf(row.ot) + SETTLED, this, () => {
      if (this.askedSeason >= season) return;
      this.askedSeason = season;
      ask("ArenaServer", "Enter", {}, (entered) => this.setEnterData(entered));
    });
  }

  // ---- the season
  private timeOf = (text: string): number => timeAt(text, getModel("UserModel").getServerTimeZone());
  /** When it ends, and when the city's cup begins, in seconds; 0 between seasons. */
  get seasonEndTime(): number {
    const row = tab.arenaTime[this._baseData.seasonId ?? 0];
    return row ? this.timeOf(row.ft) : 0;
  }
  get cityOpenTime(): number {
    const row = tab.arenaTime[this._baseData.seasonId ?? 0];
    return row ? this.timeOf(row.ot1) : 0;
  }
  private get now(): number {
    return getModel("UserModel").getServerTime();
  }

  // ---- the street
  setEnterData({ ranks }: { ranks?: Partial<RankPage> }): void {
    this.street = { me: ranks?.me ?? {}, ranks: ranks?.ranks ?? [] };
  }
  setEnterRank({ me, ranks = [] }: Partial<RankPage> = {}): void {
    this.street = { ...this.street, me, ranks };
  }
  setChapsData(chaps: Partial<ArenaOpponent>[]): void {
    this.street = { ...this.street, chaps };
  }
  getEnterData(): Field<ArenaOpponent> {
    return this.street;
  }
  setCurRank(rank: number): void {
    this.street = { ...this.street, me: { ...this.street.me, rank } };
  }
  getCurRank(): number {
    return this.street.me?.rank ?? 0;
  }

  // ---- the city
  setPeakEnterData({ ranks, chaps }: { ranks?: Partial<RankPage>; chaps?: Partial<PeakOpponent>[] }): void {
    this.city = { me: ranks?.me, ranks: ranks?.ranks, chaps };
  }
  setPeakChapsData(chaps: Partial<PeakOpponent>[]): void {
    this.city = { ...this.city, chaps };
  }
  getPeakEnterData(): Field<PeakOpponent> {
    return this.city;
  }
  getPeakRank(): number {
    return this.city.me?.rank ?? 0;
  }
  /** The place before others changed it, and the one now. */
  setPeakArena(change: Partial<PeakArena>): void {
    for (const key of ["oldRank", "newRank"] as const) if (change[key] !== undefined) this.change[key] = change[key];
  }
  getPeakOldRank(): number | undefined {
    return this.change.oldRank;
  }
  getPeakNewRank(): number | undefined {
    return this.change.newRank;
  }
  NotifyPeakRank({ rank }: Partial<S_ArenaPeakRank>): void {
    if (rank) this.change.newRank = rank;
    this.reflashData();
  }
  NotifyTop3Peak({ top3 }: Partial<S_ArenaTop3>): void {
    if (top3?.length) this.champions = top3;
    this.reflashData();
  }
  isPeakArenaOpen(): boolean {
    if (!SystemUtils.systemSwitch(CITY_SWITCH)) return false;
    const { stage = 0, hasSignUp = false } = this._baseData;
    const { now, cityOpenTime, seasonEndTime } = this;
    return hasSignUp && stage >= cityStage() && cityOpenTime <= now && now <= seasonEndTime;
  }

  // ---- rewards
  getStageRewardState(stage: number): ArenaRState {
    const { stageIds = [], maxStage = 0 } = this._baseData;
    if (stageIds.includes(stage)) return ArenaRState.Received;
    return maxStage >= stage ? ArenaRState.Available : ArenaRState.None;
  }
  getWinRewardState(reward: number): ArenaRState {
    const { id, num } = tab.arenaDayReward[reward]!;
    const { dayIds = [], battleTimes = 0 } = this._baseData;
    if (dayIds.includes(id)) return ArenaRState.Received;
    return battleTimes >= num ? ArenaRState.Available : ArenaRState.None;
  }
  getFirstRewardState(): ArenaPeakFirstRState {
    const { seasonId, top3 = [], hasSend = false } = this._baseData;
    const { now, cityOpenTime, seasonEndTime } = this;
    if (!seasonId || (now >= cityOpenTime && now <= seasonEndTime + TREAT_AFTER)) return ArenaPeakFirstRState.None;
    const isChampion = top3[0]?.id === getModel("UserModel").getUserId();
    if (isChampion && hasSend) return ArenaPeakFirstRState.Received;
    return isChampion || this.champions ? ArenaPeakFirstRState.Available : ArenaPeakFirstRState.None;
  }

  // ---- questions
  /** The league that so many points belong to. */
  getStageTT(score: number): number {
    const rows = ids(tab.arenaStage);
    const from = (id: number) => tab.arenaStage[id]!.score[1];
    return rows.find((id, i) => i === rows.length - 1 || (score >= from(id) && score < from(rows[i + 1]!))) ?? 1;
  }
  getChallegeFreeMaxTimes(): number {
    return Setting[ARENA_FREE_FIGHTS];
  }
  get freeFights(): number {
    return Math.max(this.getChallegeFreeMaxTimes() - (this._baseData.chapTimes ?? 0), 0);
  }
  getPeakCanChallengeTimes(): number {
    const { peakMaxTimes = 0, peakChapTimes = 0 } = this._baseData;
    return peakMaxTimes - peakChapTimes;
  }

  // ---- red dots
  gerStageRewardRed(): boolean {
    const { stage } = this._baseData;
    return !!stage && ids(tab.arenaStage).some((id) => this.getStageRewardState(id) === ArenaRState.Available);
  }
  gerWinRewardRed(): boolean {
    return ids(tab.arenaDayReward).some((id) => this.getWinRewardState(id) === ArenaRState.Available);
  }
  getMainRed(): boolean {
    if (getModel("GuideModel").isGuiding() || !SystemUtils.isOpen("arena")) return false;
    if (this.now > this.seasonEndTime) return false;
    return this.gerStageRewardRed() || this.gerWinRewardRed() || this.freeFights > 0;
  }

  // ---- of the next battle, and choices
  setArenaBattleMode(mode: ArenaMode): void {
    this.battleMode = mode;
  }
  getArenaBattleMode(): ArenaMode {
    return this.battleMode;
  }
  setPRefTipFlag(): void {
    this.paysInCity = !this.paysInCity;
  }
  get pRefTipFlag(): boolean {
    return this.paysInCity;
  }
  setNRefTipFlag(): void {
    this.paysInStreet = !this.paysInStreet;
  }
  get nRefTipFlag(): boolean {
    return this.paysInStreet;
  }
}
