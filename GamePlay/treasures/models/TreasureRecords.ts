import { tab } from "#content/tab";
import type { Treasure as Row } from "#content/tables/treasures/treasure";
import { BaseModel } from "#main/BaseModel";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Treasure, Treasures } from "#proto/gen/messages";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemType } from "#shared/itemRows";
import type { Price } from "#shared/itemRules";
import { APPRAISALS } from "../../draws/appraisal/appraisalRules";
import { isFor } from "../rules/hideRule";
import { levelCost, levelOf, lordLevelFor, maxLevel, maxStar, starCost, starOf } from "../rules/treasureRules";

const count = (item: number): number => getModel("ItemModel").getItemNumById(item);

/** The player's treasures, and what can be done with each. */
export class TreasureRecords extends BaseModel<undefined, Treasures> {
  override _baseData: Treasures = { treasure: {}, suit: {} };
  /** The collection has been opened since the game began. */
  enterFlag = false;

  // ---- what the server says ----
  setData(record: Treasures): void {
    this._baseData = record;
    this.changed();
  }
  /** Records are replaced, never written into: whoever keeps an old one can compare. */
  updateData({ treasure, suit, album }: Partial<Treasures>): void {
    const own = this._baseData;
    this._baseData = {
      treasure: { ...own.treasure, ...treasure },
      suit: { ...own.suit, ...suit },
      album: album ? { ...own.album, ...album, progress: { ...own.album?.progress, ...album.progress } } : own.album,
    };
    this.changed();
    this.reflashData();
  }
  /** What was worked out from the old records is worth nothing now. */
  protected changed(): void {}

  // ---- records ----
  getTreasureData(): { [id: number]: Treasure } {
    return this._baseData.treasure;
  }
  getTreasureInfo(id: number): Treasure | undefined {
    return this._baseData.treasure[id];
  }
  getTreaDetailInfo(id: number): { get?: Treasure; info?: Treasure; cfg: Row } {
    const info = this.getTreasureInfo(id);
    return { get: info, info, cfg: tab.treasure[id]! };
  }
  isListed(id: number): boolean {
    return !!tab.treasure[id]?.hide;
  }
  /** Those that are owned and shown. */
  protected get listed(): number[] {
    return Object.keys(this._baseData.treasure)
      .map(Number)
      .filter((id) => this.isListed(id));
  }
  get hasTreasureNums(): number {
    return this.listed.length;
  }
  /** How many treasures there are among rewards. */
  getTreaNums(rows: readonly (readonly { id: number }[])[]): number {
    return rows.flat().filter(({ id }) => getItemType(id) === ConstUtils.itemType.treasure).length;
  }
  /** `list`: to leaf through; `noCult`: only to look at; `tabIdx`: 1 stars, 2 refining; `showMax`: as it could be. */
  openTreaInfoPanel(
    treasureId: number,
    list?: readonly number[],
    noCult?: boolean,
    tabIdx?: 1 | 2,
    showMax?: boolean,
  ): void {
    ShowDialog("treasure", "TreasureInfoDialog", { treasureId, list, noCult, tabIdx, showMax });
  }

  // ---- who is seen ----
  /** Owned ones are always seen. */
  checkTreasureCanShow(id: number): boolean {
    if (this.getTreasureInfo(id)) return true;
    const user = getModel("UserModel");
    const now = user.getServerTime() + user.getServerTimeZone();
    return isFor(id, { vip: user.getViplevel(), day: user.serverOpenDay, now });
  }
  /** Seen only after so many appraisals. */
  protected isShy({ card }: { card?: number }): boolean {
    return !!card && getModel("DrawTreasureModel").getTimesById(APPRAISALS) < card;
  }

  // ---- what can be done ----
  get maxStar(): number {
    return maxStar();
  }
  get maxLv(): number {
    return maxLevel();
  }
  checkCanCompose(id: number): boolean {
    return this.isListed(id) && !this.getTreasureInfo(id) && this.fragmentsOf(id) >= tab.treasure[id]!.cn3;
  }
  fragmentsOf(id: number): number {
    return count(tab.treasure[id]!.fr);
  }
  getStarCost(id: number): number | undefined {
    return starCost(id, this.getTreasureInfo(id));
  }
  checkStarMax(id: number): boolean {
    return !!this.getTreasureInfo(id) && this.getStarCost(id) === undefined;
  }
  checkTreaCanStarUp(id: number): boolean {
    const cost = this.getStarCost(id);
    return this.isListed(id) && cost !== undefined && this.fragmentsOf(id) >= cost;
  }
  getLvUpCost(id: number): Price[] | null {
    return levelCost(id, this.getTreasureInfo(id));
  }
  checkLvMax(id: number): boolean {
    return levelOf(this.getTreasureInfo(id)) > 0 && !this.getLvUpCost(id);
  }
  /** false and the lord's level that the next step asks for. */
  checkLairLimit(id: number): readonly [enough: boolean, level?: number] {
    const needed = lordLevelFor(this.getTreasureInfo(id));
    return getModel("HeroesModel").getLairdData().level < needed ? [false, needed] : [true];
  }
  checkCanShowLv(id: number): boolean {
    return !!tab.treasure[id]?.lvSwitch;
  }
  checkTreaCanLevel(id: number): boolean {
    const cost = this.getLvUpCost(id);
    if (!cost || !this.checkCanShowLv(id) || !this.checkLairLimit(id)[0]) return false;
    return cost.every(([item, need]) => count(item) >= need);
  }
  checkCanStarRed(): number {
    return Object.keys(this._baseData.treasure).filter((id) => this.checkTreaCanStarUp(Number(id))).length;
  }
  checkLevelRed(): number {
    return Object.keys(this._baseData.treasure).filter((id) => this.checkTreaCanLevel(Number(id))).length;
  }
  /** Star and level; of one that is not owned, those with which it begins. */
  grownOf(id: number): { star: number; level: number } {
    const info = this.getTreasureInfo(id);
    return { star: starOf(info), level: levelOf(info) };
  }
}
