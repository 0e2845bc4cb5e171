import { BaseDialog } from "#main/BaseView";
import type { ServerBattleInfo } from "../../../battle/fighters/server";
import { setPowerNumberShow } from "../../numbers";
import { showLineUp } from "./showLineUp";
import type prefab from "./Wd3_11_1.prefab";

/** Whom the player will fight. */
export class Wd3_11_1 extends BaseDialog<typeof prefab, { battleData: Pick<ServerBattleInfo, "fighters"> }> {
  override oninit(): void {
    const { ui, inData } = this;
    const rival = inData.battleData.fighters![1]!;
    const power = Number(rival.ftPower ?? 0);
    ui.strength.visible = power > 0;
    ui.power.text = setPowerNumberShow(power);
    showLineUp(ui, rival);
  }
}
