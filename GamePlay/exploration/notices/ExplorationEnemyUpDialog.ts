import { ENEMY_GROWTH } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { written } from "#uikit/numbers";
import { storiesPassed } from "../runRules";
import type prefab from "./ExplorationEnemyUpDialog.prefab";

/** ms from which on a tap closes it, and until it closes by itself. */
const [READ, LAST] = [1000, 4000];

/** A story is over, and the enemies have heard of it. */
export class ExplorationEnemyUpDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    const model = getModel("ExplorationModel");
    const level = storiesPassed(model.getProgressRewardNums(), model.getData().progress ?? 0);
    const more = `+${written((Setting[ENEMY_GROWTH] * level) / 10)}%`;
    ui.angry.show("tex/hero/catlord");
    ui.levelLb1.text = level - 1;
    ui.levelLb2.text = level;
    ui.gains.show([I18N("敌方增伤："), I18N("敌方减伤："), I18N("敌方生命上限：")], (cell, what) => {
      cell.what.text = what;
      cell.more.text = more;
    });
    ui.close.visible = false;
    this.delayCall(READ, () => void (ui.close.visible = true), 1);
    this.delayCall(LAST, () => this.close(), 1);
  }
}
