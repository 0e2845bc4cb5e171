import { BaseModel } from "#main/BaseModel";

/** Leaderboards, by their type. */
export class RankModel extends BaseModel {
  private readonly own: { [type: number]: number } = {};

  /** The player's own place as the server last told it; 0 without one, nothing when it was never asked for. */
  getSelfRankByType(type: number): number | undefined {
    return this.own[type];
  }
  setSelfRankByType(type: number, rank: number): void {
    this.own[type] = rank;
  }
}
