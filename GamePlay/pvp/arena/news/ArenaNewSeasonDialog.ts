import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import type prefab from "./ArenaNewSeasonDialog.prefab";

/** A new week, and everybody begins in the same street. */
export class ArenaNewSeasonDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    const { icon, name } = tab.arenaStage[getModel("ArenaModel").getData().stage || 1]!;
    ui.badge.pic = `tex/ui/arena/${icon}`;
    ui.league.text = LangWithParam("ARENA_LEAGUE", [Lang(name)]);
    ui.about.text = Lang("ARENA_TIPS_9");
    ui.ok.onTap(() => this.close());
  }
}
