/*
 * Passes two server pushes on to ArenaModel: the city's best three, and the player's new place
 * there.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { S_ArenaPeakRank, S_ArenaTop3 } from "#proto/gen/messages";

export class ArenaServer extends BaseServer {
  NotifyTop3(_: unknown, push: S_ArenaTop3): void {
    getModel("ArenaModel").NotifyTop3Peak(push);
  }
  NotifyPeakRank(_: unknown, push: S_ArenaPeakRank): void {
    getModel("ArenaModel").NotifyPeakRank(push);
  }
}
