import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import { leagueLook } from "../leagueLook";
import type prefab from "./RollArenaNewSeasonDialog.prefab";

/** A new week on the ladder: everybody stands at its foot. */
export class RollArenaNewSeasonDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    const { score } = getModel("RollArenaModel").getData();
    ui.badge.pic = leagueLook(score).cap;
    ui.points.text = LangWithParam("ROLL_ARENA_POINTS", [score]);
    ui.about.text = Lang("ROLL_ARENA_MAIN_36");
    ui.ok.onTap(() => this.close());
  }
}
