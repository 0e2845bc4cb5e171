import { BaseModel } from "#main/BaseModel";
import type { Refresh, RefreshItem } from "#proto/gen/messages";

/** How often something limited was done and bought, by the rows of reflashBuy. */
export class RefreshModel extends BaseModel<undefined, Refresh> {
  getBaseData(): Refresh {
    return this._baseData;
  }
  /** Nothing: not yet used. */
  getDataByRefreshId(id: number): RefreshItem | undefined {
    return this._baseData.items?.[id];
  }
}
