/*
 * Tells the player which research has ended, and sees to it that this is told once. Opening it
 * forgets the begun group and stores the end time as heard; the drawing then follows the level
 * that the group has by now.
 */
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import { showPowerChange } from "#uikit/rewards";
import { HEARD_OF } from "./MineScienceModel";
import type prefab from "./MineScienceUpSucess.prefab";
import { BEGUN } from "./MineScienceView";
import { topOf } from "./scienceRules";

/** Something has been researched; said once. */
export class MineScienceUpSucess extends BaseDialog<typeof prefab, { id: number }> {
  override readonly sound = "sound/levelUp";

  override oninit(): void {
    const { ui } = this;
    const { id } = this.inData;
    const model = getModel("MineDigModel");
    const row = model.scienceAt(id);
    setLoaclDataWithUId(BEGUN, "");
    // `checkShowUpScienceSuccess` compares with this very number, so a later research with another
    // end counts as news again.
    setLoaclDataWithUId(HEARD_OF, model.getResearchEndTime());
    const [level, top] = [model.getLevelByGroupId(id), topOf(id)];
    ui.what.text = I18N(row.des2);
    ui.effect.text = I18N(row.des);
    ui.shown.show([id], (cell) => {
      cell.icon.pic = `tex/science/${row.icon}`;
      cell.face.pic = `tex/science/face${level >= top ? "Full" : row.qu}`;
      cell.rim.pic = `tex/science/rim${level >= top ? "Full" : ""}`;
      // Level 3 of 5 fills 0.6 of the rim.
      cell.rim.setFill("radial", 0, level / top);
      cell.count.text = `${level}/${top}`;
    });
    ui.ok.onTap(() => this.close());
    // Only rows with `sP`, which counts into the player's flat strength, have a change of power to
    // show.
    this.atEnd(() => row.sP && showPowerChange());
  }
}
