/*
 * Shows the doors of all towers, with two buttons for rewards. Opening it wires the buttons, gives
 * the street its doors and ties refresh to both tower models. The ranks are asked for separately,
 * and their reply redraws just the street, because the dots don't depend on them.
 */
import { BaseView, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { diamonds, power } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import type prefab from "./TowerTypeView.prefab";
import { towerDoors } from "./towerDoors";
import { askRanks } from "./towerRanks";

/** All towers: one for everybody, and of the camps' a different one each day. */
export class TowerTypeView extends BaseView<typeof prefab> {
  override readonly music = "music/night";
  override getTopNodeData(): TopNodeData {
    return {
      showNode: [power, diamonds],
    };
  }

  override oninit(): void {
    const { street, daily, progress } = this.ui;
    daily.onTap(() => ShowDialog("tower", "TowerDailyRewardDialog"));
    progress.text = Lang("ZYPT_21");
    progress.onTap(() => ShowDialog("tower", "TowerJinDuRewardDialog"));
    // Comes before refresh and the ranks' reply, as both draw the street and need its doors.
    street.begin(this, towerDoors);
    this.keepDrawn(() => this.refresh(), "TowerCampModel", "TowerModel");
    this.onTop();
  }
  /** Others climb meanwhile. */
  override onTop(): void {
    askRanks(undefined, () => this.ui.street.draw());
  }

  private refresh(): void {
    const { street, daily, progress } = this.ui;
    const model = getModel("TowerCampModel");
    // Lit while today's share is untaken and floors were passed before today; the other dot goes
    // by the camp tower climbed least.
    daily.red = model.getDailyRewardRed();
    progress.red = model.getProgressRewardRed();
    street.draw();
  }
}
