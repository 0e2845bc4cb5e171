import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { showSuitMembers } from "../showShelf";
import { getTreaTalentDes } from "../talentText";
import type prefab from "./TreasureActiveDialog.prefab";

/** The talents that a suit lends, by its star. */
export class TreasureActiveDialog extends BaseDialog<typeof prefab, { id: number }> {
  override oninit(): void {
    const { ui } = this;
    const model = getModel("TreasureModel");
    const suit = tab.treasure[this.inData.id]!.suit!;
    const { name, treasure, star: steps = [] } = tab.treasureSuit[suit]!;
    const star = model.getSuitStarLv(suit) ?? 0;
    ui.title.text = Lang(name);
    showSuitMembers(ui, treasure);
    ui.steps.show(steps, (step, [from, talent]) => {
      step.done.pic = star >= from ? "tex/ui/mark/tick" : "tex/ui/mark/lock";
      step.from.text = format(I18N("{0}星"), from);
      step.text.text = getTreaTalentDes(undefined, talent)[0]?.text ?? "";
    });
  }
}
