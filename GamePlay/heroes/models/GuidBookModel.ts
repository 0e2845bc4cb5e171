import { BaseModel } from "#main/BaseModel";
import type { GuidBook } from "#proto/gen/messages";

/** The heroes' handbook: it grows with every star and strengthens everybody. */
export class GuidBookModel extends BaseModel<undefined, GuidBook> {
  getData(): GuidBook {
    return this._baseData;
  }
  protected override laterUpdate(): void {
    this.reflashData();
  }
}
