import { tab } from "#content/tab";
import { platform } from "#engine/platform";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { WeChat } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";

/** Kept on this device: when the club was last looked at. */
const LOOKED = "WechatHub_lastClickTime";
/** The first task is to join; what each counts, in the platform's numbers. */
const JOIN = 1;
const counted: { [task: number]: number } = { [JOIN]: 1, 2: 5, 3: 4 };
export const clubFigures = Object.values(counted).map((type) => ({ type }));

export interface ClubFigure {
  dataType?: { type?: number };
  value?: number;
}

/** The game's club in the messaging app, and what is given for taking part in it. */
export class WechatHubModel extends BaseModel<void, Partial<WeChat>> {
  private figures: readonly ClubFigure[] = [];

  ifTaken(task: number): boolean {
    const time = this._baseData.taskReward?.[task];
    return !!time && (task === JOIN || !DateTool.checkIsCrossDay(time));
  }
  getShareProcess(task: number): number {
    const value = this.figures.find(({ dataType }) => dataType?.type === counted[task])?.value ?? 0;
    return task === JOIN ? Number(value !== 0) : value;
  }
  canTake(task: number): boolean {
    return !this.ifTaken(task) && this.getShareProcess(task) >= tab.gameHubTask[task]!.paraNum;
  }
  setWechatHubData(figures: readonly ClubFigure[]): void {
    this.figures = figures;
    this.reflashData();
  }
  /** Once a day it asks for a look, and whenever something is there to take. */
  getRed(): boolean {
    const looked = Number(platform.storage.get(LOOKED)) || 0;
    return DateTool.checkIsCrossDay(looked) || Object.keys(tab.gameHubTask).some((task) => this.canTake(Number(task)));
  }
  setLastClickTime(): void {
    platform.storage.set(LOOKED, String(getModel("UserModel").getServerTime()));
    this.reflashData();
  }
}
