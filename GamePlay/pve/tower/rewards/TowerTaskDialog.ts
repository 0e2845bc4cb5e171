import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import type prefab from "./TowerTaskDialog.prefab";

/** A block is done: what waits above the next one. */
export class TowerTaskDialog extends BaseDialog<typeof prefab, { towerId: number }> {
  override oninit(): void {
    const { about, rewards, ok } = this.ui;
    const model = getModel("TowerModel");
    const { lou } = model.getTowerLouAndCeng();
    about.text = LangWithParam("TOWER_STAGE_TIPS", [getModel("UserModel").getUserName(), lou - 1, lou]);
    rewards.show(model.getTowerBoxReward());
    ok.text = Lang("TOWER_9");
    ok.onTap(() => this.close());
  }
}
