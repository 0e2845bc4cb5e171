import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { S_GuildNotify, SC_GetInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";

export class GuildServer extends BaseServer {
  GetInfo(_: unknown, { title }: SC_GetInfo, code: number): void {
    if (code === RET.Success) getModel("UnionModel").setplayerTitle(title);
  }
  Leave(_: unknown, __: unknown, code: number): void {
    if (code === RET.Success) getModel("UnionModel").hasLeft();
  }
  Notify(_: unknown, push: S_GuildNotify): void {
    getModel("UnionModel").guildNotify(push);
  }
}
