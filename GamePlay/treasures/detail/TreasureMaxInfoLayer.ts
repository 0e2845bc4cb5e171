/*
 * Fills the preview of one treasure, taking stars and level from the model's limits and not from
 * the player's record.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { describe } from "../describe";
import { showSections } from "../showSections";
import type prefab from "./TreasureMaxInfoLayer.prefab";

/** A treasure at its last star and level. */
export class TreasureMaxInfoLayer extends BaseDialog<typeof prefab, { id: number }> {
  /**
   * The id must have a row in the treasure table, or reading its name throws. Without `lvSwitch`
   * in that row the level stays blank.
   */
  override oninit(): void {
    const { ui } = this;
    const { id } = this.inData;
    const { name, qu } = tab.treasure[id]!;
    const model = getModel("TreasureModel");
    ui.wonder.show({ id, mood: "sing" });
    ui.name.text = Lang(name);
    ui.name.style = `q${qu as 4}`;
    ui.stars.show(model.maxStar);
    ui.level.text = model.checkCanShowLv(id) ? `Lv.${model.maxLv}` : "";
    showSections(ui.does, describe({ id, most: true }));
  }
}
