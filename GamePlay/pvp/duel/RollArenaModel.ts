import { BaseModel } from "#main/BaseModel";
import type { Duel, RankPage } from "#proto/gen/messages";
import { FIRST_POINTS, leagueOf } from "./leagues";

/** The player on the ladder of duels. */
export class RollArenaModel extends BaseModel<undefined> {
  private record: Partial<Duel> = {};
  private oldScore = FIRST_POINTS;
  private rank = 0;
  private oldRank = 0;

  setData(record: Partial<Duel>): void {
    this.record = record;
  }
  updateData(record: Partial<Duel>): void {
    this.oldScore = this.getData().score;
    this.record = record;
    this.reflashData();
  }
  getData(): Partial<Duel> & { score: number } {
    return { ...this.record, score: this.record.score || FIRST_POINTS };
  }

  getCurStage(score: number): number {
    return leagueOf(score).stage;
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

  /** As a duel begins, and again at its end. */
  setEnterRank({ me }: Partial<RankPage>): void {
    this.oldRank = this.rank;
    this.rank = me?.rank ?? 0;
    this.reflashData();
  }
  /** Places won by the last duel. */
  getRankChange(): number {
    return this.rank && this.oldRank ? this.oldRank - this.rank : 0;
  }
}
