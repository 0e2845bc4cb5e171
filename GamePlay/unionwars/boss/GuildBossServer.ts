/*
 * Passes the server's answers about the guild's boss on to the model; an answer with another code
 * than success leaves the model as it was.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { SC_GuildBoss } from "#proto/gen/messages";
import { RET } from "#proto/RET";

const model = () => getModel("UnionBossModel");

export class GuildBossServer extends BaseServer {
  Enter(_: unknown, state: SC_GuildBoss, code: number): void {
    if (code === RET.Success) model().setEnterData(state);
  }
  /**
   * Unlike `Enter`, this goes through `updateEnterData`, which tells listeners and notices a new
   * boss.
   */
  End(_: unknown, state: SC_GuildBoss, code: number): void {
    if (code === RET.Success) model().updateEnterData(state);
  }
  Sweep(_: unknown, state: SC_GuildBoss, code: number): void {
    if (code === RET.Success) model().updateEnterData(state);
  }
  Notify(_: unknown, state: SC_GuildBoss, code: number): void {
    if (code === RET.Success) model().setNotifyData(state);
  }
}
