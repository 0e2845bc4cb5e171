import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import type { TowerPassed } from "#proto/gen/messages";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { heroPicture } from "#uikit/icons/heroPicture";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { showCrew } from "#uikit/popups/battles/showLineUp";
import type { BattleResultRecord } from "../../../battle/sim/types";
import { floorName } from "../fightTower";
import { tenantOf } from "../tenants";
import { nextFloor, TOWER_MAIN } from "../towerRules";
import type prefab from "./TowerZhenRongDialog.prefab";

/** With the gap below; so many lines at most, and room for the words when there is none. */
const LINE = 224;
const [MOST, NONE] = [3, 1.4];

/** Who got past the player's next floor of the tower for everybody, and how strong they were. */
export class TowerZhenRongDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    const floor = nextFloor(TOWER_MAIN, getModel("TowerModel").getCurPassTowerId() ?? undefined);
    ui.first.visible = ui.tenant.visible = false;
    if (!floor) return this.show([]);
    ui.about.text = floorName(TOWER_MAIN, floor.id);
    const tenant = tenantOf(TOWER_MAIN, floor);
    ui.tenant.visible = !!tenant;
    if (tenant) ui.tenant.show(tenant.pic);
    ask("TowerServer", "PassPlayer", { stage: floor.id }, ({ passed }) => this.show(passed));
  }
  private show(passed: readonly TowerPassed[]): void {
    const { players, none, window, first } = this.ui;
    const [winner] = Object.values(passed[0]?.stat[0]?.hero ?? {});
    first.visible = !!winner;
    if (winner) first.show(heroPicture(winner.id));
    window.node.replace({ h: Math.min(passed.length || NONE, MOST) * LINE });
    if (!passed.length) none.show(I18N("还没有人通关。您来当第一个？"), I18N("战斗"), () => this.close());
    players.show(
      passed,
      (cell, { playerName: name, power, stat: [side] }) => {
        cell.what.text = playerName(name);
        cell.name.text = `${I18N("战力")} ${setPowerNumberShow(power)}`;
        setHeadPicByAvatarInfo(cell.head, side?.avatarInfo);
        showCrew(cell, side?.hero ?? []);
      },
      { report: (one) => ShowDialog("common", "CommonBattleCountDialog", one as unknown as BattleResultRecord) },
    );
  }
}
