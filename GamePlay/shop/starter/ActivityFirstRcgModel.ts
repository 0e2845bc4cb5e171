import { Setting } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActFirstRcg } from "#proto/gen/messages";
import { isEmpty, waiting } from "./starterRules";

/** Setting: the last stage at which its button calls out. */
const CALLS_UNTIL = 9002;

/** The offer for a player's first purchase, and what of it still waits. */
export class ActivityFirstRcgModel extends BaseModel<"MainView"> {
  private runs: readonly ActFirstRcg[] = [];
  private isOpen = false;

  setData(runs: readonly ActFirstRcg[]): void {
    this.runs = runs;
    this.reflashData("MainView");
  }
  getData(): ActFirstRcg | null {
    return this.runs[0] ?? null;
  }

  checkFirBuy(): boolean {
    return !!this.getData()?.activeTime;
  }
  checkFirCanBuy(): boolean {
    return !!this.getData() && !this.checkFirBuy();
  }
  /** Its button has nothing more to say. */
  checkHasRced(): boolean {
    return !!this.getData() && getModel("BattleModel").getStageId() > Setting[CALLS_UNTIL];
  }
  checkCanGetRed(): boolean {
    return waiting(this.getData() ?? {}, getModel("UserModel").getServerTime()).length > 0;
  }
  /** All of it was taken, or there is none. */
  isOver(): boolean {
    const record = this.getData();
    return !record || isEmpty(record);
  }

  /** Its dialog is open. */
  updateShowIngView(isOpen: boolean): void {
    this.isOpen = isOpen;
  }
  getShowIngView(): boolean {
    return this.isOpen;
  }
}
