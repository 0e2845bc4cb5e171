import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import { keepGranted, keepReply } from "#net/keepReply";
import type { SC_Common, SC_CommonBattle } from "#proto/gen/messages";
import { RET } from "#proto/RET";

export class BattleServer extends BaseServer {
  StageBegin(facade: unknown, reply: SC_CommonBattle): void {
    keepReply(facade, reply);
    if (reply.info) getModel("BattleModel").setBattleInfo(reply.info);
  }
  StageEnd(facade: unknown, reply: SC_Common, code: number): void {
    keepGranted(facade, reply, code);
    if (code === RET.Success) getModel("BattleModel").saveRewardForPowerModel(reply.result?.show ?? []);
  }
  ClickSol = keepReply;
  BuyAutoItem = keepGranted;
  UseAutoItem = keepGranted;
  UseAssist = keepGranted;
  CancelAssist = keepGranted;
  TakeChapter = keepGranted;
  StageStat = keepGranted;
  StageMorale = keepGranted;
  FirstFail = keepGranted;
}
