/*
 * Presents one blessing, looked up by the id handed in: its menu's progress above, then the card,
 * which swells and settles.
 */
import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import type prefab from "./ExplorationGetDialog.prefab";

const POP = 0.2;

/** A blessing that the player has just received. */
export class ExplorationGetDialog extends BaseDialog<typeof prefab, { id: number }> {
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { ui } = this;
    const { id } = this.inData;
    // Without a group it counts as group 0; where no menu has that number, the bare name is shown
    // instead of, say, "name 2/4".
    const { suit, group = 0 } = tab.rogueBless[id]!;
    const menu = tab.rogueBlessSuit[group];
    const here = getModel("ExplorationModel").membersOf(group).length;
    ui.suit.text = menu ? `${Lang(suit)} ${here}/${menu.condition.length}` : Lang(suit);
    ui.card.show({ id });
    tween(ui.card.node).to(POP, { scale: 1.2 }).to(POP, { scale: 1 }).start();
  }
}
