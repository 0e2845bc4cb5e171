/*
 * Lets the player pick treasures from those on offer, as many times as the model grants. A tap
 * marks a card, the button sends the choice, and success opens the dialog that places the treasure
 * in a slot. When that is done, the next round is drawn or this dialog closes. The mark and the
 * count of choices live here; the offer itself is read from the model at each drawing.
 */
import { NIGHT_COINS } from "#content/items";
import { tab } from "#content/tab";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { ItemEnum } from "#shared/ConstUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { dialogWd1_1 } from "#uikit/openPopups";
import type prefab from "./ExplorationTreasureChoseDialog.prefab";
import { showLent } from "./showLent";

const CHOSEN = 1.08;

/** Treasures to borrow until the way is over. */
export class ExplorationTreasureChoseDialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("ExplorationModel");
  /** What is offered is gone with it. */
  private readonly begun = this.model.runId;
  /**
   * Counted on here after each success, without asking the model again.
   */
  private made = this.model.getTreasureSelectTimes();
  private readonly granted = this.model.getTreasureMaxSelectTimes();
  /**
   * Id of the marked card, 0 for none.
   */
  private picked = 0;

  override oninit(): void {
    const { ui } = this;
    ui.coins.icon = itemPicture(NIGHT_COINS);
    ui.coins.show(getModel("ItemModel").getItemNumById(ItemEnum.RogueCoin));
    ui.bag.onTap(() => ShowDialog("exploration", "ExplorationBlessBagDialog"));
    ui.take.onTap(() => this.take());
    this.keepDrawn(() => this.draw(), "ExplorationModel");
    // With nothing to offer it closes itself, but a moment later, once oninit is through.
    if (!this.model.treasuresOffered.length) this.delayCall(1, () => this.close(), 1);
  }
  private draw(): void {
    const { ui, model, picked } = this;
    // Another run has begun or this one is over, so its offer must not be drawn.
    if (model.runId !== this.begun) return this.close();
    ui.title.text = `${Lang("ROGUE_TEXT_28")} ${this.made}/${this.granted}`;
    ui.cards.show(
      model.treasuresOffered,
      (cell, id) => {
        showLent(cell, id);
        cell.ring.visible = id === picked;
        cell.whole.node.scale = id === picked ? CHOSEN : 1;
      },
      {
        card: (id) => {
          this.picked = id;
          this.draw();
        },
      },
    );
    ui.take.visible = !!picked;
    ui.hint.visible = !picked;
  }
  /** Whoever has the same one at home may not want another. */
  private take(): void {
    const { treid } = tab.rogueTreasure[this.picked]!;
    // Without a copy at home there is nothing to ask, and the choice goes out at once.
    if (!getModel("TreasureModel").getTreasureInfo(treid)) return this.select();
    dialogWd1_1({
      title: Lang("ROGUE_TEXT_28"),
      rxdesc: Lang("ROGUE_TEXT_57"),
      lab1: Lang("CURRENCY_TEXT_5"),
      lab2: Lang("CURRENCY_TEXT_4"),
      callback1: () => this.select(),
    });
  }
  private select(): void {
    // Kept apart because picked is reset before the id is handed on to the next dialog.
    const id = this.picked;
    send("RogueServer", "SelectTreasure", { id }, ({ code }) => {
      // The mark stays, so the player may try again, or leave by the button that now appears.
      if (code !== RET.Success) return void (this.ui.close.visible = true);
      this.made++;
      this.picked = 0;
      ShowDialog("exploration", "ExplorationGetTreasureDialog", { id }, undefined, () => {
        // With two granted, the first choice makes 1 and draws what is left; the second makes 2
        // and closes.
        if (this.made >= this.granted || !this.model.treasuresOffered.length) this.close();
        else this.draw();
      });
    });
  }
}
