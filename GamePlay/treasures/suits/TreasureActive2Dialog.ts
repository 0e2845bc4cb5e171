/*
 * Celebrates either a suit that is now whole or one more star of it, as `isUp` tells. It finds the
 * suit through the treasure it was given and fills one of the two faces of its prefab. The star is
 * read from the model, which must hold the new one before this opens.
 */
import { tab } from "#content/tab";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { suitSkillIcon, suitSkillName, suitSkillText } from "../rules/suitWords";
import { celebrate, showSuitMembers } from "../showShelf";
import { showSuit } from "../showSuit";
import type prefab from "./TreasureActive2Dialog.prefab";

const SETTLE = 800;

/** The last piece of a suit clicks in and wakes its skill; or the whole suit has another star. */
export class TreasureActive2Dialog extends BaseDialog<typeof prefab, { id: number; isUp?: boolean }> {
  override readonly sound = "sound/reward";
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { ui } = this;
    const { id, isUp = false } = this.inData;
    // The id must be that of a treasure that belongs to a suit.
    const suit = tab.treasure[id]!.suit!;
    ui.shelf.visible = !isUp;
    ui.change.visible = isUp;
    if (isUp) this.showStars(suit);
    else {
      showSuit(ui, suit);
      celebrate(ui, id);
    }
    // The tap is connected only after the wait, so an early one can't cut the celebration short.
    this.delayCall(SETTLE, () => ui.outside.onTap(() => this.close()), 1);
  }
  private showStars(suit: number): void {
    const { ui } = this;
    // Already the new star: 3 here means that the old line shows 2 and the new one 3.
    const star = getModel("TreasureModel").getSuitStarLv(suit)!;
    ui.title.text = I18N("套装升星");
    showSuitMembers(ui, tab.treasureSuit[suit]!.treasure, "sing");
    // Has to follow showSuitMembers, which fills the cells; the first gets 0.15, the second 0.3.
    for (const [i, { one }] of ui.members.cells.entries()) one.hop(0.15 * (i + 1));
    ui.icon.show({ icon: suitSkillIcon(suit), level: star });
    ui.skillName.text = suitSkillName(suit);
    ui.before.show(star - 1);
    ui.after.show(star);
    ui.was.text = suitSkillText(suit, star - 1);
    ui.does.text = suitSkillText(suit, star);
  }
}
