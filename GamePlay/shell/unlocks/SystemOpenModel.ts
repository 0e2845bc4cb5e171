import { tab } from "#content/tab";
import type { SystemOpen } from "#content/tables/shell/systemOpen";
import { firstStage } from "#content/tables/stages/stage";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { send } from "#net/ServerManager";
import { SystemUtils } from "#shared/SystemUtils";

/** Older stages are no news. */
const RECENT = 100;
/** From the third day of the server on, yesterday's news counts, too. */
const TWO_DAYS = 3;

/** Which features have opened since the player last looked at the street. */
export class SystemOpenModel extends BaseModel {
  /** The stage at which the player looked away. */
  private lastStageId: number | undefined;
  /** Told, but the server has not yet answered that it knows. */
  private readonly told = new Set<number>();

  setLastStageData(): void {
    this.lastStageId ??= getModel("BattleModel").getStageId();
  }
  getLastStageId(): number | undefined {
    return this.lastStageId;
  }
  setLastStageId(stageId?: number): void {
    this.lastStageId = stageId;
  }

  /** The dialog does not wait for the answer: without a line it would lie over the street, empty, until there is one. */
  keepTold(ids: readonly number[]): void {
    for (const id of ids) this.told.add(id);
    send("PlayerServer", "SaveSystemOpen", { ids: [...ids] }, () => {
      for (const id of ids) this.told.delete(id);
    });
  }

  /** `onScreen`: whether a feature's button is there to fly to. */
  newByStage(onScreen: (button: string) => boolean): SystemOpen[] {
    const now = getModel("BattleModel").getStageId();
    const from = Math.max(this.lastStageId ?? 0, now - RECENT, firstStage);
    const stages = Array.from({ length: now - from + 1 }, (_, i) => from + i);
    return this.news(stages.flatMap(SystemUtils.getActionTab), onScreen);
  }
  newByDay(onScreen: (button: string) => boolean): SystemOpen[] {
    const day = getModel("UserModel").serverOpenDay;
    const days = day >= TWO_DAYS ? [day, day - 1] : [day];
    return this.news(days.flatMap(SystemUtils.getActionDayTab), onScreen);
  }
  private news(ids: readonly number[], onScreen: (button: string) => boolean): SystemOpen[] {
    const user = getModel("UserModel");
    return ids
      .filter((id) => !this.told.has(id))
      .map((id) => tab.systemOpen[id]!)
      .filter((row) => onScreen(row.btn!) && SystemUtils.isOpen(row.si) && !user.getSystemOpenAniStatus(row.id));
  }
}
