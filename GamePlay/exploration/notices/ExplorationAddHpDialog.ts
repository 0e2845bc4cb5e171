/*
 * Shows each hero's health moving from an earlier value to the one the model holds now. The caller
 * has to note `oldData` before the change reaches the model, or the bars have nowhere to move.
 */
import { tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { healthPicture, healthText } from "../health";
import type { Health } from "../models/RunCrew";
import type prefab from "./ExplorationAddHpDialog.prefab";
import { runFace } from "./runFace";

const [WAIT, MOVE] = [0.5, 0.5];

/** Everybody has been healed, or hurt: how they felt before, and how they feel now. */
export class ExplorationAddHpDialog extends BaseDialog<typeof prefab, { showStr: string; oldData: readonly Health[] }> {
  override oninit(): void {
    const { ui, inData } = this;
    const model = getModel("ExplorationModel");
    ui.title.text = I18N("大家感觉怎么样？");
    ui.text.text = Lang(inData.showStr);
    ui.heroes.show(inData.oldData, (cell, { heroId, leftHpPer = 0 }) => {
      const now = model.getHeroHpByHeroId(heroId);
      cell.face.show(runFace(heroId));
      cell.percent.text = healthText(now);
      // From 0.3 to 0.8 the bar starts at 0.3 with the picture for that value, while the text
      // already tells 0.8.
      cell.hp.fillPic = healthPicture(leftHpPer, "M");
      cell.hp.progress = leftHpPer;
      tween(cell.hp)
        .delay(WAIT)
        .to(MOVE, { progress: now }, "quadOut")
        .call(() => {
          // The picture depends on the health, so it changes only when the bar has arrived.
          cell.hp.fillPic = healthPicture(now, "M");
        })
        .start();
    });
  }
}
