import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { updateItem } from "#uikit/IconUtils";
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
    ui.members.show(treasure, ({ one }, id) => {
      const info = model.getTreasureInfo(id);
      updateItem(one, { itemId: id, star: info?.star, darkF: !info, click: 2 });
    });
    ui.steps.show(steps, (step, [from, talent]) => {
      step.done.node.opacity = star >= from ? 255 : 0;
      step.from.text = format(I18N("{0}星"), from);
      step.text.text = getTreaTalentDes(undefined, talent)[0]?.text ?? "";
      step.text.style = star >= from ? "body" : "side";
    });
  }
}
