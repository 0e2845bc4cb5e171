/*
 * Keeps the server's counts for the treasure pools and answers what follows from them: odds, free
 * tries, the sure prize, which rooms are open and where a red dot belongs. Nothing derived is
 * stored; answers are worked out anew from the counts in PoolModel, the tables and other models.
 * Dots for tickets therefore also change with ItemModel, and screens that show them have to listen
 * to it.
 */
import { tab } from "#content/tab";
import type { TreasureOdds } from "#content/tables/draws/treasureCardUp";
import type { TreasurePool } from "#content/tables/draws/treasureConfig";
import { TalentType } from "#content/talents";
import { getModel } from "#main/ModelManager";
import type { DrawTreasure, DrawTreasures } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { talentValue } from "#shared/talentValue";
import type { Odds } from "../chance";
import { PoolModel } from "../PoolModel";
import { APPRAISALS, appraisalLevel, levelRows, oddsOf, rooms, sureIn, untilOpen } from "./appraisalRules";

const held = (item: number): number => getModel("ItemModel").getItemNumById(item);
const row = (pool: number): TreasurePool => tab.treasureConfig[pool]!;

/** How often the player has looked for treasures, and what that has opened. */
export class DrawTreasureModel extends PoolModel<DrawTreasure> {
  protected get pools() {
    return tab.treasureConfig;
  }
  /** Perhaps of another player. */
  setData(record: DrawTreasures): void {
    // Needed because merge keeps the counts of pools that a record does not mention; without it
    // those of the player before would stay.
    this.forget();
    this.updateData(record);
  }
  updateData({ treasures, mainTreasures }: DrawTreasures): void {
    // mainTreasures is keyed by main, not by pool: its entry 2 is laid over every pool whose main
    // is 2 and wins where both have a field.
    this.merge(treasures, mainTreasures);
  }

  getTimesById(pool: number): number {
    return this.getDrawCardNumById(pool);
  }
  getNormalDrawLevel(): number {
    return appraisalLevel(this.getTimesById(APPRAISALS));
  }
  getNormalDrawCfg(): { [level: number]: TreasureOdds } {
    return levelRows();
  }
  /** What a try can bring now, without the treasures that are not for this player. */
  odds(pool: number): Odds {
    const treasures = getModel("TreasureModel");
    // The tries made in the pool go in as well, so the same pool can give other odds later.
    return oddsOf(pool, this.getTimesById(pool), (id) => treasures.checkTreasureCanShow(id));
  }
  untilSure(pool: number): number {
    return sureIn(row(pool), this.getDataById(pool));
  }
  isFree(pool: number): boolean {
    // A pool without a record has no mark for a used free try and so counts as free, provided that
    // freeON is set.
    return !!row(pool).freeON && !this.getDataById(pool).free;
  }
  /** Tries that the room is still away. */
  untilOpen(pool: number): number {
    // The tries are counted in the pool that the row names, which need not be the room's own.
    return untilOpen(row(pool), (from) => this.getTimesById(from));
  }
  /** Tries that diamonds may pay for in a day. */
  get diamondTries(): number {
    return row(APPRAISALS).timesD! + talentValue(TalentType.Appraisals);
  }

  // ---- what waits
  showRedDot(): boolean {
    // While the feature is closed nothing is marked, whatever waits inside.
    if (!SystemUtils.isOpen("treasure")) return false;
    const waits = this.showRedDotReward() || this.showRedDot1() || this.showCollectRed() || this.showRedDot2();
    return waits || this.showRedDotAd();
  }
  showRedDotReward(): boolean {
    const { times = 0, takenIds = [] } = this.getDataById(APPRAISALS);
    // At 30 tries the tasks for 10 and 30 wait and the one for 50 does not; once the id of the
    // first is in takenIds, only the second is left.
    return Object.values(tab.treasureTask).some((task) => task!.times <= times && !takenIds.includes(task!.id));
  }
  showRedDot1(): boolean {
    return this.isFree(APPRAISALS);
  }
  /** Ten can be had with tickets. */
  showRedDot2(): boolean {
    // price2 is the price of all ten together, so it is not multiplied as price1 is for the rooms.
    const [ticket, count] = row(APPRAISALS).price2;
    return held(ticket) >= count;
  }
  showRedDotAd(): boolean {
    return getModel("AdvertiseModel").isFree(4);
  }
  showCollectRed(): boolean {
    return rooms().some(({ id }) => this.showTreasureCollectRedById(id));
  }
  showTreasureCollectRedById(pool: number): boolean {
    const [ticket, count] = row(pool).price1;
    // price1 is for a single try, hence the 10. A room that is still closed is not marked, however
    // many tickets are held.
    return !this.untilOpen(pool) && held(ticket) >= 10 * count;
  }
}
