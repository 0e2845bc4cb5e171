import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import { cityStage } from "../arenaRules";
import type prefab from "./ArenaSignUpDialog.prefab";

/** The city's cup has begun, and the player is in it. */
export class ArenaSignUpDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    const { icon, name } = tab.arenaStage[cityStage()]!;
    ui.badge.pic = `tex/ui/arena/${icon}`;
    ui.place.text = format(I18N("第{0}名"), getModel("ArenaModel").getPeakRank());
    ui.about.text = LangWithParam("ARENA_SIGNED_UP", [Lang(name)]);
    ui.ok.onTap(() => this.close());
  }
}
