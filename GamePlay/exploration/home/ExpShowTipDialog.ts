import { tab } from "#content/tab";
import { BaseDialog, HintSide, ShowAnimType, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import type prefab from "./ExpShowTipDialog.prefab";
import { showFavourites } from "./showFavourites";

/** ms from which on a tap closes it. */
const READ = 1500;

/** A new season: what it is called, and who feels at home in it. */
export class ExpShowTipDialog extends BaseDialog<typeof prefab> {
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { ui } = this;
    const model = getModel("ExplorationModel");
    ui.title.text = Lang(tab.rogueSeason[model.getSeasonId()]?.name ?? "");
    ui.time.text = `${Lang("ROGUE_TEXT_2")}${model.getSeasonRemaining() || ""}`;
    ui.atHome.text = Lang("ROGUE_TEXT_6");
    showFavourites(ui.heroes);
    ui.info.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7_small", ui.info.node, HintSide.Below, { desc: "ROGUE_TEXT_17" }),
    );
    this.delayCall(READ, () => void (ui.close.visible = true), 1);
  }
}
