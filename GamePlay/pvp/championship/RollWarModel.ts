/*
 * Keeps the championship's state for this player and answers the questions of the pages. The
 * record in _baseData is patched by the pushes, which then tell listeners a tag through
 * reflashData(). Phases and stages are not stored: they are worked out from seasonId and the
 * server clock at each call. Cards and line-ups are fetched on demand and kept by player id, so a
 * later request can be answered at once. The player's own match and rank stand in `info` once a
 * page has asked for them.
 */
import { CHEERS_A_DAY, KNOCKOUT_GROUPS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import type {
  Init,
  S_NotifyWarRollBeginBattle,
  S_NotifyWarRollEndSeason,
  S_NotifyWarRollGuess,
  S_NotifyWarRollGuessData,
  S_NotifyWarRollLike,
  ServerFighterInfo,
  WarRoll,
  WarRollBattleInfo,
  WarRollGuess,
  WarRollKnockoutGroup,
  WarRollPair,
  WarRollTopPlayer,
} from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { SystemUtils } from "#shared/SystemUtils";
import { withGone } from "#uikit/players";
import { EVEN_ODDS } from "./bets";
import { Roll_Group_Type } from "./brackets";
import { isPlaying, noStage, phaseAt, Roll_Battle_Stage, Roll_Wall_Status, type Stage, stageAt } from "./phases";
import { betSeconds, type SeasonTimes, seasonTimes } from "./schedule";

type Tag = "startGuess" | "guess" | "startBattle" | "notifyLike" | "notifyEndSeason" | "notifyEndScoreStage";
type Guess = Partial<WarRollGuess>;
export type LineUp = Init<ServerFighterInfo>;
type Info = Partial<WarRollBattleInfo>;
type Group = Partial<WarRollKnockoutGroup>;

/** The championship as this player sees it: when what is played, who meets whom, what is bet on. */
export class RollWarModel extends BaseModel<Tag | undefined, Partial<WarRoll>> {
  private readonly cards = new Map<number, PlayerCard>();
  /**
   * Filled by getFromation() and emptied at the end of the season and of the score stage, after
   * which teams are asked for anew.
   */
  private lineUps = new Map<number, readonly LineUp[]>();
  /** Rounds of which the player has heard. */
  private readonly announced = new Set<number>();
  private info: Info | undefined;
  private watched: Guess | undefined;

  // ---- the record
  get seasonId(): number {
    return this._baseData.seasonId ?? 0;
  }
  get round(): number {
    return this._baseData.round ?? 0;
  }
  getHallData(): { like: number; maxLike: number; top3Info: readonly Partial<WarRollTopPlayer>[]; myRank: number } {
    const { like = 0, top3Info = [], myRank = 0 } = this._baseData.hall ?? {};
    return { like, maxLike: Setting[CHEERS_A_DAY], top3Info, myRank };
  }
  /** The match that this round's bets are about. */
  getGuess(): Guess | undefined {
    const { guess } = this._baseData;
    // A guess without a beginTime counts as none, so callers can take beginTime for granted.
    return guess?.beginTime ? guess : undefined;
  }
  /** As the round was when the player began to watch it: the next one may begin meanwhile. */
  setGuessDataForBattle(): void {
    this.watched = this.getGuess() && { ...this.getGuess() };
  }
  getGuessDataForBattle(): Guess | undefined {
    return this.watched;
  }

  // ---- the player's own matches
  setMyBattleInfo(info: Info | undefined): void {
    this.info = info;
  }
  getMyBattleInfo(): Info | undefined {
    return this.info;
  }
  setMyRank(rank = 0): void {
    // No rank is stored as -1, so that getMyRank() tells an answer of "unranked" from the 0 it
    // gives with nothing stored. The other fields of info stay.
    this.info = { ...this.info, myRank: rank || -1 };
  }
  getMyRank(): number {
    return this.info?.myRank ?? 0;
  }
  ifInRace(): boolean {
    return isPlaying(this.getMyRank(), this.getRollBattleStatus());
  }

  // ---- the brackets
  getGroupData(stage: Roll_Group_Type): readonly Group[] {
    // The order of the list is kept, and callers count on it: the place in the result, plus one,
    // is the group's number.
    return (this._baseData.knockout?.groups ?? []).filter((group) => group.stage === stage);
  }
  get groupLength(): number {
    return Setting[KNOCKOUT_GROUPS];
  }
  /** The brackets that are played now, and the player's own group, from 1. */
  getCurrStageInfo(): { group: number; myGroupIdx: number } {
    const me = getModel("UserModel").getUserId();
    // A pair without player1 counts as nobody's, even before player2 is looked at.
    const isMine = ({ player1, player2 }: Partial<WarRollPair>) => !!player1 && (player1 === me || player2 === me);
    const mine = this.getGroupData(Roll_Group_Type.Group).findIndex(({ player = {} }) =>
      Object.values(player).some(isMine),
    );
    // Found at place 2, the player's own group is 3; not found, -1 becomes 0 and gives group 1.
    // Before the first round, round 0 reads the table's row for round 1.
    return { group: tab.rollWarScore[this.round || 1]?.sd ?? 0, myGroupIdx: Math.max(mine, 0) + 1 };
  }
  /** Where somebody's match of a bracket can be seen again, and what it was worth. */
  getBattleArg(
    matches: { readonly [match: number]: Partial<WarRollPair> },
    match: number,
    player: number,
  ): { battleId: number; score1: number; score2: number } {
    const pair = matches[match];
    // Somebody who is not in this match, or a match that is not there, gives zeros throughout.
    const {
      battleId = 0,
      score1 = 0,
      score2 = 0,
    } = pair?.player1 === player || pair?.player2 === player ? (pair ?? {}) : {};
    return { battleId, score1, score2 };
  }
  getRollPlayerIds(): number[] {
    const pairs = this.getGroupData(Roll_Group_Type.Group).flatMap(({ player = {} }) => Object.values(player));
    return [...new Set(pairs.flatMap(({ player1 = 0, player2 = 0 }) => [player1, player2]).filter((id) => id))];
  }

  // ---- who plays
  getPlayerInfo(player: number | undefined): PlayerCard | undefined {
    return this.cards.get(player ?? 0);
  }
  /** Asks for the cards that are not known yet. Pushes do so, too: then nothing may be locked meanwhile. */
  getPlayersSimpleInfo(ids: readonly number[], done: () => void, lock = false): void {
    const missing = ids.filter((id) => id && !this.cards.has(id));
    // With all cards known, done() runs at once, before this method returns; otherwise it waits
    // for the answer. Callers must have set up beforehand what done() needs.
    if (!missing.length) return done();
    const keep = ({ data = [] }: { data?: PlayerCard[] }) => {
      for (const card of withGone(missing, data)) this.cards.set(card.uid, card);
      done();
    };
    HttpUtils.getCrossPlayerInfo(missing, keep, undefined, lock);
  }
  getPlayerData(done: () => void, pageType?: number): void {
    // The ids are read inside the callback, since the groups they come from may change with the
    // answer to Enter.
    ask("WarRollServer", "Enter", { pageType }, () => this.getPlayersSimpleInfo(this.getRollPlayerIds(), done, true));
  }
  /** Somebody's two teams; they stand until the race or the knock-out ends. */
  getFromation(player: number, done: (teams: readonly LineUp[]) => void): void {
    const known = this.lineUps.get(player);
    if (known) return done(known);
    ask(
      "PlayerServer",
      "GetOtherBattleInfo",
      { uid: player, fType: FormationType.WarRoll, ftNums: [0, 1] },
      (reply) => {
        // Stored on the answer, so two requests for one player before it arrives are both sent.
        this.lineUps.set(player, reply.infos);
        done(reply.infos);
      },
    );
  }

  // ---- the calendar
  private get now(): number {
    return getModel("UserModel").getServerTime();
  }
  /** `next`: of the championship after this one. */
  getRollWarTimes(next = false): SeasonTimes | undefined {
    // No season, or a feature that is not open, gives undefined, which the methods below turn into
    // None, noStage, false or 0.
    if (!this.seasonId || !SystemUtils.isOpen("rollWar")) return undefined;
    return seasonTimes(this.seasonId + Number(next), getModel("UserModel").getServerTimeZone());
  }
  getRollWarStatus(): Roll_Wall_Status {
    const times = this.getRollWarTimes();
    return times ? phaseAt(times, this.now) : Roll_Wall_Status.None;
  }
  getRollBattleStatus(): Stage {
    const times = this.getRollWarTimes();
    return times ? stageAt(times, this.now) : noStage;
  }
  /** This server takes part. */
  checkIsOpen(): boolean {
    const times = this.getRollWarTimes();
    // The server has to have opened strictly before ot; one that opens at ot itself stays out.
    return !!times && getModel("UserModel").serverOpenTime() < times.ot;
  }
  checkMainRollWarBtnShow(): boolean {
    return this.checkIsOpen() && this.getRollWarStatus() !== Roll_Wall_Status.None;
  }
  /** When what is announced starts; 0 while nothing is. */
  getOpenTimeStr(): number {
    const times = this.getRollWarTimes();
    const status = this.getRollWarStatus();
    if (status === Roll_Wall_Status.ScorePre) return times!.sot;
    return status === Roll_Wall_Status.FinalPre ? times!.kot : 0;
  }
  /** What the hall says of the last championship and of this one. */
  getDatingData(): { oldRankDes: string; currDes: string; actTime: string; joinNeed: string } {
    const { myRank } = this.getHallData();
    const { status } = this.getRollBattleStatus();
    const { Score, ScoreToGroup, Final } = Roll_Battle_Stage;
    // Between score and final the time and entry texts are already those of the knock-out, while
    // currDes falls back to ROLL_WAR_MAIN_4, as `running` has no entry for ScoreToGroup.
    const knockout = status === ScoreToGroup || status === Final;
    const running: { [stage: number]: string } = { [Score]: "ROLL_WAR_MAIN_5", [Final]: "ROLL_WAR_MAIN_8" };
    return {
      oldRankDes: myRank > 0 ? LangWithParam("ROLL_WAR_MAIN_2", [myRank]) : I18N("上届排名:暂无排名"),
      currDes: Lang(running[status] ?? "ROLL_WAR_MAIN_4"),
      actTime: Lang(knockout ? "ROLL_WAR_MAIN_9" : "ROLL_WAR_MAIN_6"),
      joinNeed: Lang(knockout ? "ROLL_WAR_MAIN_10" : "ROLL_WAR_MAIN_7"),
    };
  }

  // ---- pushes
  private changeGuess(change: Guess): void {
    // Puts new objects in place of record and guess, with the changed fields laid over the old
    // ones, so a push that carries a part leaves the rest standing.
    this._baseData = { ...this._baseData, guess: { ...this._baseData.guess, ...change } as WarRollGuess };
  }
  notifyGuess({
    opposingSideIds,
    beginTime,
    round,
  }: Pick<S_NotifyWarRollGuess, "opposingSideIds" | "beginTime" | "round">) {
    // The last round's bet, winner and battle are wiped here, because changeGuess() would
    // otherwise carry them over; winnerId 0 means that the battle has not begun.
    this.changeGuess({
      opposingSides: opposingSideIds.map((id) => ({ id, betAmount: 0, odds: EVEN_ODDS, score: 0 })),
      beginTime,
      round,
      stage: 1,
      autoTaken: false,
      myBetId: 0,
      myBetNum: 0,
      winnerId: 0,
      battleId: 0,
    });
    this._baseData.round = round;
    // startGuess waits for the cards of all sides, so that listeners can draw them at once. If a
    // card is still unknown after the answer, the tag is not told.
    this.getPlayersSimpleInfo(opposingSideIds, () => {
      // A later round may have begun while the cards came.
      if (this.getGuess()?.round === round && opposingSideIds.every((id) => this.cards.has(id)))
        this.reflashData("startGuess");
    });
  }
  notifyGuessData({ opposingSides }: Pick<S_NotifyWarRollGuessData, "opposingSides">): void {
    this.changeGuess({ opposingSides });
    this.reflashData("guess");
  }
  notifyBeginBattle({ winner, battleId, round }: Omit<S_NotifyWarRollBeginBattle, "result">): void {
    // The winner arrives as the battle begins, so winnerId serves as the sign of the start and is
    // set before listeners hear of it.
    this.changeGuess({ stage: 2, winnerId: winner, battleId });
    this._baseData.round = round;
    this.reflashData("startBattle");
  }
  private changeHall(top3Info: readonly WarRollTopPlayer[] = []): void {
    // A push without top3 leaves an empty list; like and myRank stay as they were.
    this._baseData.hall = { ...this._baseData.hall, top3Info: [...top3Info] } as WarRoll["hall"];
  }
  notifyLike({ top3 }: Partial<S_NotifyWarRollLike>): void {
    this.changeHall(top3);
    this.reflashData("notifyLike");
  }
  notifyEndSeason({ top3, seasonId }: Partial<S_NotifyWarRollEndSeason>): void {
    this.changeHall(top3);
    if (seasonId) this._baseData.seasonId = seasonId;
    // Emptied before the tag is told, so that a page which redraws on it asks for new teams.
    this.lineUps.clear();
    this.reflashData("notifyEndSeason");
  }
  notifyEndScoreStage(): void {
    this.lineUps.clear();
    this.reflashData("notifyEndScoreStage");
  }

  // ---- red dots, and news told once
  getGuessRed(): boolean {
    const guess = this.getGuess();
    const { status } = this.getRollBattleStatus();
    const isOn = status === Roll_Battle_Stage.Score || status === Roll_Battle_Stage.Final;
    // With betSeconds() at 60 and a start at 1000, the dot can show until 1060 inclusive, and goes
    // as soon as myBetId is set.
    return this.checkIsOpen() && isOn && !!guess && !guess.myBetId && this.now - guess.beginTime! <= betSeconds();
  }
  getZanRed(): boolean {
    const { top3Info, like } = this.getHallData();
    return this.checkIsOpen() && top3Info.length > 0 && like <= 0;
  }
  get rollWarRed(): boolean {
    return this.getGuessRed() || this.getZanRed();
  }
  setGuessFlag(beginTime: number): void {
    this.announced.add(beginTime);
  }
  checkGuessFlag(beginTime: number): boolean {
    return this.announced.has(beginTime);
  }
}
