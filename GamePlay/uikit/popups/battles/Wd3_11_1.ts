import { BaseDialog } from "#main/BaseView";
import type { ServerBattleInfo } from "../../../battle/fighters/server";
import { showLineUp } from "./showLineUp";
import type prefab from "./Wd3_11_1.prefab";

/** Whom the player will fight. */
export class Wd3_11_1 extends BaseDialog<typeof prefab, { battleData: Pick<ServerBattleInfo, "fighters"> }> {
  override oninit(): void {
    showLineUp(this.ui, this.inData.battleData.fighters![1]!);
  }
}
