import { BaseModel } from "#main/BaseModel";
import type { S_Notify } from "#proto/gen/messages";

/** What the game's makers switch on while somebody plays. */
export class SysNotifyModel extends BaseModel<undefined, Pick<S_Notify, "showFps">> {
  setData({ showFps }: S_Notify): void {
    this.setBaseData({ showFps });
  }
  /** 1 the profiler, 0 nothing, anything else a battle that races. */
  getShowFps(): number {
    return this._baseData.showFps ?? 0;
  }
}
