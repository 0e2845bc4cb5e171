/*
 * Hands what the server tells about the clash to the war's model, which merges it into what it
 * knows.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { S_Clash, SC_ClashGrid } from "#proto/gen/messages";
import { RET } from "#proto/RET";

export class ClashServer extends BaseServer {
  /**
   * A refusal leaves the grids as they were. Unlike Notify, this path does not make the model
   * announce a change.
   */
  SetTitle(_: unknown, { grids }: SC_ClashGrid, code: number): void {
    if (code === RET.Success) getModel("UnionGvgModel").updateMyGrids(grids);
  }
  Notify(_: unknown, push: S_Clash): void {
    getModel("UnionGvgModel").gvgNotify(push);
  }
}
