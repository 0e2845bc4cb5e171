/*
 * Stores the battle record from a stage's beginning and the rewards from its successful end in
 * BattleModel.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import { keepGranted } from "#net/keepGranted";
import type { SC_Common, SC_CommonBattle } from "#proto/gen/messages";
import { RET } from "#proto/RET";

/** These bring something when they are refused, too. */
const ALWAYS = ["StageBegin", "ClickSol"];

export class BattleServer extends BaseServer {
  override keeps = (method: string, code: number): boolean => ALWAYS.includes(method) || keepGranted(method, code);

  StageBegin(_: unknown, { info }: SC_CommonBattle): void {
    if (info) getModel("BattleModel").setBattleInfo(info);
  }
  StageEnd(_: unknown, { result }: SC_Common, code: number): void {
    // Replies kept by keepGranted may carry another code, so rewards are saved on success alone; a
    // missing list adds nothing.
    if (code === RET.Success) getModel("BattleModel").saveRewardForPowerModel(result?.show ?? []);
  }
}
