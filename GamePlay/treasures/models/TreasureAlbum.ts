import { tab } from "#content/tab";
import type { TreasureBook } from "#content/tables/treasures/treasureBook";
import { albumState, rewardsDue, slotLevel } from "../rules/albumRules";
import { starOf } from "../rules/treasureRules";
import { TreasureRecords } from "./TreasureRecords";

/** The album that the stars of all treasures fill. */
export class TreasureAlbum extends TreasureRecords {
  private get state() {
    return albumState(this._baseData.album);
  }
  getBookInfo(): { progress?: { [id: number]: number }; id?: number; exp?: number; takenId?: number } {
    const { info, progress } = this._baseData.album ?? {};
    return { progress, ...info };
  }
  /** The row that fills now, and what is in it. */
  getBookRow(): { id: number; exp: number; row: TreasureBook } {
    const { id, exp } = this.state;
    return { id, exp, row: tab.treasureBook[id]! };
  }
  getBookLv(): number {
    return tab.treasureBook[this.state.id]?.lv ?? 0;
  }
  getHasRewardNum(): number {
    return rewardsDue(this.state);
  }
  checkBookReward(): boolean {
    return this.getHasRewardNum() > 0;
  }
  /** It has stars that the album has not seen yet. */
  hasNewStars(id: number): boolean {
    const info = this.getTreasureInfo(id);
    return !!info && starOf(info) > (this._baseData.album?.progress[id] ?? 0);
  }
  checkBookExp(): boolean {
    return this.listed.some((id) => this.hasNewStars(id));
  }
  checkBookRed(): boolean {
    return this.checkBookReward() || this.checkBookExp();
  }
  /** Those whose rewards may already be known, by their numbers. */
  getBookRewardList(): [row: number, TreasureBook][] {
    const { hiding } = this.getBookRow().row;
    return Object.entries(tab.treasureBook).flatMap(([id, row]) => (Number(id) <= hiding ? [[Number(id), row!]] : []));
  }
  /** The next special reward after a row, else the last one. */
  getBookShowId(after: number): [item: number, row: TreasureBook] | [] {
    const special = Object.entries(tab.treasureBook).filter(([, row]) => row!.show);
    const [, row] = special.find(([id]) => Number(id) > after) ?? special.at(-1) ?? [];
    return row ? [row.show!, row] : [];
  }
  /** Opens slots for skills. */
  checkSkillUnlock(level: number): boolean {
    return slotLevel(this.state) >= level;
  }
}
