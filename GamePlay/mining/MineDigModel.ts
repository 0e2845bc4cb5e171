import { BOMB, GOLD_DRILL, LASER, MINING_DRILL } from "#content/items";
import { getModel } from "#main/ModelManager";
import type { MiningAdventure, OreBox, OreTask } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { MINE_CARD, MonthState } from "../shop/cards/cardRules";
import { creditsGoal } from "./dig/boxRules";
import { forget, type Mine } from "./dig/shaft";
import { canGo, ErrandState, errandRow, errandState, luckOf, placesOf } from "./errands/errandRules";
import { MineScienceModel } from "./science/MineScienceModel";

export { DigMode, PlotType } from "./dig/shaft";

type Hero = NonNullable<ReturnType<ReturnType<typeof heroes>["getHeroDataByHeroId"]>>;
const heroes = () => getModel("HeroesModel");

/** Somebody who could go on an errand. */
export interface DigHero {
  hero: Hero;
  luck: number;
  /** On an errand already. */
  occupied: boolean;
}

type Rec = Record<string, any>;
const isRecord = (value: unknown): value is Rec => typeof value === "object" && value !== null;
/** Records and lists come together entry by entry: nothing is taken away. */
function merge(into: Rec, changes: Rec): void {
  for (const [key, value] of Object.entries(changes))
    if (isRecord(value) && Object.hasOwn(into, key) && isRecord(into[key])) merge(into[key], value);
    else into[key] = value;
}

/** The mine under the shop: what was dug, tools, errands and boxes; its science stands in the class below it. */
export class MineDigModel extends MineScienceModel {
  /** Who was chosen for the errand that is being prepared. */
  private party: (Hero | null)[] = [];

  setData(record: MiningAdventure): void {
    this._baseData = record;
    this.reflashData();
  }
  updateData(changes: MiningAdventure): void {
    merge(this._baseData, changes);
    const { lowestY = 0, mapInfo } = this._baseData;
    if (Object.hasOwn(this._baseData, "mapInfo")) forget({ lowestY, mapInfo: mapInfo! });
    this.reflashData();
  }

  // ---- the shaft ----
  /** As the server has it: a copy, for the screen digs ahead of its answers. */
  getMine(): Mine {
    const { lowestY = 0, mapInfo = {} } = this._baseData;
    const cells = Object.entries(mapInfo).map(([cell, { miningTimes = 0, events = [] }]) => [
      cell,
      { miningTimes, events: events.map(({ pos = 0 }) => ({ pos })) },
    ]);
    return { lowestY, mapInfo: Object.fromEntries(cells) };
  }
  getScore(): number {
    return this._baseData.score ?? 0;
  }
  /** Nobody has taken what the first visit brings. */
  firstInView(): boolean {
    return !this._baseData.initReward;
  }
  setFirstInView(isFirst: boolean): void {
    this._baseData.initReward = !isFirst;
  }

  // ---- tools ----
  getDrillCount(): number {
    return getModel("ItemModel").getRecoverCountByItemId(MINING_DRILL);
  }
  getDrillMaxCount(): number {
    return getModel("ItemModel").getRecoverMaxByItemId(MINING_DRILL);
  }
  /** Seconds until the next one. */
  getDrillLeftRecoverTime(): number {
    return Math.max(Math.floor(getModel("ItemModel").getNowAutoRecoverLeftTimeByItemId(MINING_DRILL) ?? 0), 0);
  }
  getGoldDrillCount(): number {
    return getModel("ItemModel").getItemNumById(GOLD_DRILL);
  }
  getBombCount(): number {
    return getModel("ItemModel").getItemNumById(BOMB);
  }
  getLaserCount(): number {
    return getModel("ItemModel").getItemNumById(LASER);
  }

  // ---- errands ----
  getTaskData(): { [id: number]: OreTask } {
    return this._baseData.tasks ?? {};
  }
  /** Those that have waited too long are gone. */
  getTaskList(): OreTask[] {
    const all = Object.values(this.getTaskData());
    const isLapsed = (task: OreTask) => errandState(task, this.now) === ErrandState.Lapsed;
    for (const task of all) if (isLapsed(task)) this.setFinishedTask(task.Id!);
    return all.filter((task) => !isLapsed(task));
  }
  setFinishedTask(id: number): void {
    delete this.getTaskData()[id];
    this.reflashData();
  }
  private countTasks(...states: ErrandState[]): number {
    return Object.values(this.getTaskData()).filter((task) => states.includes(errandState(task, this.now))).length;
  }
  /** So many wait for the player. */
  checkMineEmployeeRed(): number {
    return this.countTasks(ErrandState.Done, ErrandState.Waiting);
  }
  getMineEmployeeSentCount(): number {
    return this.countTasks(ErrandState.Running);
  }

  /** Heroes of a camp, the luckiest first; without those who are out, or with them at the end. */
  getDigHeros(task: OreTask, withBusy = false): DigHero[] {
    const out = new Set(Object.values(this.getTaskData()).flatMap(({ heroes = [] }) => heroes));
    const own = Object.values(heroes().getHeroData()) as Hero[];
    return own
      .filter(({ id }) => canGo(errandRow(task), id))
      .map((hero) => ({ hero, luck: luckOf(hero), occupied: out.has(hero.id) }))
      .filter(({ occupied }) => withBusy || !occupied)
      .sort((a, b) => Number(a.occupied) - Number(b.occupied) || b.luck - a.luck);
  }
  /** The places of the errand that is being prepared. */
  getHerosList(task: OreTask): readonly (Hero | null)[] {
    return Array.from({ length: placesOf(errandRow(task)) }, (_, slot) => this.party[slot] ?? null);
  }
  setSelectHeroData(slot: number, hero: Hero): void {
    this.party[slot] = hero;
  }
  clearTempHerosList(): void {
    this.party = [];
  }

  // ---- boxes ----
  getBoxes(): OreBox[] {
    return Object.values(this._baseData.boxes ?? {});
  }
  setFinishedBlindBox(id: number): void {
    delete this._baseData.boxes?.[id];
  }

  // ---- what waits ----
  checkFreeDigRed(): boolean {
    return this.getDrillCount() >= this.getDrillMaxCount();
  }
  checkCreditsRed(): boolean {
    return this.getScore() >= creditsGoal();
  }
  checkClaimMineCard(): boolean {
    return getModel("MonthModel").getCardStateByID(MINE_CARD) === MonthState.Available;
  }
  get isShowRed(): boolean {
    if (!SystemUtils.isOpen("miner")) return false;
    return (
      this.checkMineEmployeeRed() > 0 ||
      this.checkMineScienceRed() ||
      this.checkFreeDigRed() ||
      this.firstInView() ||
      this.checkCreditsRed() ||
      this.checkClaimMineCard()
    );
  }
}
