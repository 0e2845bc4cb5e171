import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { S_NotifyRecharge } from "#proto/gen/messages";
import { RET } from "#proto/RET";

export class RechargeServer extends BaseServer {
  CashBuy(_: unknown, reply: S_NotifyRecharge, code: number): void {
    if (code === RET.Success) getModel("RechargeModel").setRefresh(reply);
  }
  /** What was bought outside the game, or before the last login, comes so, too. */
  Notify(_: unknown, push: S_NotifyRecharge): void {
    getModel("RechargeModel").setRefresh(push);
  }
}
