import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { DrawHero, DrawHeroes } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { campPool, fairLevel, isCamp, OPEN_FAIR, orderOn, sureIn, untilCamps } from "./fairRules";

type Counts = Partial<Omit<DrawHero, "drawId">>;
const CARD = "card";

/** What the player's hires at the job fair have counted, and which camp hires today. */
export class DrawModel extends BaseModel<undefined> {
  private drawData: { [pool: number]: Counts } = {};
  /** The camp that the player chose, and on which day of the server. */
  private choice: { pool: number; day: number } | undefined;

  /** Perhaps of another player. */
  setData(record: DrawHeroes): void {
    this.drawData = {};
    this.choice = undefined;
    this.updateData(record);
  }
  /** What fairs share is counted for each of them. */
  updateData({ heroes, mainHeroes, draws: [chosen] }: DrawHeroes): void {
    for (const { id, main } of Object.values(tab.cardConfig).map((row) => row!))
      Object.assign(
        (this.drawData[id] ??= {}),
        heroes.find(({ drawId }) => drawId === id),
        mainHeroes[main],
      );
    if (chosen) this.choice = { pool: chosen, day: getModel("UserModel").serverOpenDay };
    this.reflashData();
  }

  getDataById(pool: number): Counts {
    return this.drawData[pool] ?? {};
  }
  getDrawCardNumById(pool: number): number {
    return this.getDataById(pool).times ?? 0;
  }
  get campHires(): number {
    return Object.keys(this.drawData).reduce(
      (sum, pool) => sum + (isCamp(Number(pool)) ? this.getDrawCardNumById(Number(pool)) : 0),
      0,
    );
  }

  /** The fair of the camp that hires today, and its place in the rotation. */
  getGropDrawId(): [pool: number, order: number] {
    const day = getModel("UserModel").serverOpenDay;
    const { id, order } = this.choice?.day === day ? tab.cardConfig[this.choice.pool]! : campPool(orderOn(day));
    return [id, order!];
  }
  /** Hires that are still missing until the camps have their fairs. */
  untilCamps(): number {
    return untilCamps((pool) => this.getDrawCardNumById(pool));
  }
  checkSpeOpen(): boolean {
    return !this.untilCamps();
  }
  getNormalDrawLevel(): number {
    return fairLevel(this.getDrawCardNumById(OPEN_FAIR));
  }
  /** Hires until one of the best comes for sure, 1 for the next. */
  untilSure(pool: number): number {
    return sureIn(tab.cardConfig[pool]!, this.getDataById(pool).redTimes ?? 0, this.campHires);
  }

  isFree(pool: number): boolean {
    return !!tab.cardConfig[pool]!.freeON && !this.getDataById(pool).free;
  }
  /** Ten can be hired with tickets. */
  hasTen(pool: number): boolean {
    const [ticket, count] = tab.cardConfig[pool]!.price2;
    return (!isCamp(pool) || this.checkSpeOpen()) && getModel("ItemModel").getItemNumById(ticket) >= count;
  }
  /** Something waits at one of the fairs. */
  showRedDot(): boolean {
    if (!SystemUtils.isOpen(CARD)) return false;
    const [camp] = this.getGropDrawId();
    const waits = this.isFree(OPEN_FAIR) || this.hasTen(OPEN_FAIR) || this.hasTen(camp);
    const videos = getModel("AdvertiseModel");
    const videoWaits = videos.isFree(2) || (this.checkSpeOpen() && videos.isFree(3));
    return waits || videoWaits || getModel("HeroesModel").getFormationRed();
  }
}
