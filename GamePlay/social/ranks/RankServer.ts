/*
 * Hands the Enter message to RankModel, from which RankView takes each board's first.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { SC_EnterRank } from "#proto/gen/messages";

export class RankServer extends BaseServer {
  Enter(_: unknown, reply: SC_EnterRank): void {
    getModel("RankModel").setRankEnterData(reply);
  }
}
