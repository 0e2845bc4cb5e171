/*
 * Shows the suit that a treasure belongs to: its members, awake or asleep, and the talent at each
 * star step. It is drawn once on opening, from the tables and the model's current state.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { openItem } from "#uikit/icons/openItem";
import { getTreaTalentDes } from "../talentText";
import type prefab from "./TreasureActiveDialog.prefab";

/** The talents that a suit lends, by its star. */
export class TreasureActiveDialog extends BaseDialog<typeof prefab, { id: number }> {
  override oninit(): void {
    const { ui } = this;
    const model = getModel("TreasureModel");
    const suit = tab.treasure[this.inData.id]!.suit!;
    const { name, treasure, star: steps = [] } = tab.treasureSuit[suit]!;
    // No star level yet counts as 0.
    const star = model.getSuitStarLv(suit) ?? 0;
    ui.title.text = Lang(name);
    ui.members.show(
      treasure,
      (cell, id) => {
        const awake = model.getTreasureInfo(id);
        cell.one.show({ id, mood: awake ? "awake" : "sleep" });
        cell.name.text = Lang(tab.treasure[id]!.name);
        cell.name.style = awake ? `wonder${tab.treasure[id]!.qu as 4}` : "wonderOff";
      },
      { one: (id) => openItem({ itemId: id }) },
    );
    // The first step still ahead, which relies on steps in rising order: with 1, 3 and 5 at star 3
    // it is 5, while 1 and 3 get the tick. Past the last step no row stands out.
    const next = steps.find(([from]) => from > star);
    ui.steps.show(steps, (step, [from, talent]) => {
      const done = star >= from;
      step.ground.pic = next?.[0] === from ? "tex/ui/panel/stripDone" : "tex/ui/panel/card";
      step.done.pic = done ? "tex/ui/mark/tick" : "tex/ui/mark/lock";
      step.from.text = `${from}`;
      // Asks for the talent alone, without a treasure, and uses only its first line; a talent that
      // yields none leaves the text empty.
      step.text.text = getTreaTalentDes(undefined, talent)[0]?.text ?? "";
    });
  }
}
