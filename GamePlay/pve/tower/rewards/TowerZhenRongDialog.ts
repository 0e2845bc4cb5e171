import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import type { TowerPassed } from "#proto/gen/messages";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import type { BattleResultRecord } from "../../../battle/sim/types";
import { floorName } from "../fightTower";
import { nextFloor, TOWER_MAIN } from "../towerRules";
import type prefab from "./TowerZhenRongDialog.prefab";

/** Who got past the player's next floor of the tower for everybody, and how strong they were. */
export class TowerZhenRongDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const stage = nextFloor(TOWER_MAIN, getModel("TowerModel").getCurPassTowerId() ?? undefined)?.id;
    if (!stage) return this.show([]);
    this.ui.about.text = floorName(TOWER_MAIN, stage);
    ask("TowerServer", "PassPlayer", { stage }, ({ passed }) => this.show(passed));
  }
  private show(passed: readonly TowerPassed[]): void {
    const { players, none } = this.ui;
    if (!passed.length) none.show(I18N("还没有人通关"), I18N("您来当第一个？"));
    players.show(
      passed,
      (cell, { playerName: name, power }) => {
        cell.name.text = playerName(name);
        cell.power.text = setPowerNumberShow(power);
      },
      { report: (one) => ShowDialog("common", "CommonBattleCountDialog", one as unknown as BattleResultRecord) },
    );
  }
}
