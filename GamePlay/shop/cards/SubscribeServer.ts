/*
 * Takes the reply to `ActiveByCond` and, on success, tells MonthModel that the dividend card has
 * come.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { SC_Common } from "#proto/gen/messages";
import { RET } from "#proto/RET";

export class SubscribeServer extends BaseServer {
  ActiveByCond(_: unknown, _reply: SC_Common, code: number): void {
    if (code === RET.Success) getModel("MonthModel").notifyDividendCardClaim();
  }
}
