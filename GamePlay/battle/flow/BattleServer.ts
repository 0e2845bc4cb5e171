import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { Result, SC_CommonBattle } from "#proto/gen/messages";

type Reply = { result?: Result };
const keep = (reply: Reply): void => getModel("GlobalModel").handGeneralServerData(reply);
/** Of a refused request nothing is kept. */
const keepGranted = (_: unknown, reply: Reply, code: number): void => {
  if (code === 1) keep(reply);
};

export class BattleServer extends BaseServer {
  StageBegin(_: unknown, reply: SC_CommonBattle): void {
    keep(reply);
    if (reply.info) getModel("BattleModel").setBattleInfo(reply.info);
  }
  StageEnd(_: unknown, reply: Reply, code: number): void {
    if (code !== 1) return;
    keep(reply);
    getModel("BattleModel").saveRewardForPowerModel(reply.result?.show ?? []);
  }
  ClickSol(_: unknown, reply: Reply): void {
    keep(reply);
  }
  BuyAutoItem = keepGranted;
  UseAutoItem = keepGranted;
  UseAssist = keepGranted;
  CancelAssist = keepGranted;
  TakeChapter = keepGranted;
  StageStat = keepGranted;
  StageMorale = keepGranted;
  FirstFail = keepGranted;
}
