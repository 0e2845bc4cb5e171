/*
 * Shows what a box holds and sends the request to open it. For a box with a choice, a tap on a
 * card stores its index in chosen and redraws the list; open then sends that index. For other
 * boxes taps on cards do nothing and no index is sent. The dialog closes when the answer has come,
 * or at once if none of the item is left.
 */
import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N } from "#main/text";
import type { Price } from "#shared/itemRules";
import { claimInTurn } from "#uikit/claim";
import { updateItem } from "#uikit/IconUtils";
import { setNumberShow } from "#uikit/numbers";
import { showName, showThing } from "#uikit/popups/items/showThing";
import type prefab from "./BagBoxUseDialog.prefab";
import { entryState } from "./boxEntry";
import { CHOICE, type Using } from "./using";

type Cell = CellOf<View<"BagBoxUseDialog">["ui"]["inside"]>;

const PITCH = 124;
/**
 * Two things take 248, while five are held to 3.4 * 124 = 421.6, where the cut card shows that the
 * list goes on.
 */
const MOST = 3.4;
/**
 * No index equals it, so no card starts out ticked.
 */
const NONE = -1;

/** Opens boxes: it shows what is in one, and of some the player takes one thing. */
export class BagBoxUseDialog extends BaseDialog<typeof prefab, Using> {
  private chosen = NONE;

  private get gift() {
    return tab.itemGift[this.inData.itemId]!;
  }
  override oninit(): void {
    const { ui, inData, gift } = this;
    const choice = gift.type === CHOICE;
    showThing(ui, inData.itemId);
    ui.note.text = choice ? I18N("挑一样带走") : I18N("里面的都归您");
    ui.inside.node.replace({ h: PITCH * Math.min(gift.reward.length, MOST) });
    ui.inside.show(gift.reward, (cell, reward, at) => this.fill(cell, reward, at), {
      card: (_, at) => {
        if (!choice) return;
        this.chosen = at;
        ui.open.color = "main";
        ui.inside.modelController.update();
      },
    });
    if (choice) ui.open.color = "off";
    // With a limit of 10 and 3 boxes at hand the amount gets 3; without a count the limit alone
    // holds.
    ui.amount.show(Math.min(gift.useL, inData.count ?? gift.useL));
    ui.open.onTap(() => this.open());
  }

  private fill(cell: Cell, [itemId, count]: Price, at: number): void {
    const { progress, word, count: owned } = entryState(itemId);
    const chosen = at === this.chosen;
    cell.card.pic = `tex/ui/panel/${chosen ? "lord" : "card"}`;
    cell.tick.visible = chosen;
    updateItem(cell.entry, { itemId, count, click: 2, inSelectBox: true });
    showName(cell.name, itemId);
    cell.have.visible = !!progress;
    if (progress) cell.have.show(...progress);
    cell.state.visible = !progress;
    cell.state.text = word ? I18N(word) : format(I18N("拥有 {0}"), setNumberShow(owned ?? 0));
  }

  private open(): void {
    const { itemId: id, closeCallBack } = this.inData;
    const choice = this.gift.type === CHOICE;
    if (!getModel("ItemModel").getCountByItemId(id)) {
      ShowTips(I18N("道具数量不足"));
      return this.close();
    }
    // The button only looks switched off: its tap still arrives, so a missing choice is caught
    // here.
    if (choice && this.chosen === NONE) return ShowTips(I18N("请先选择一个道具"));
    const request = { id, count: this.ui.amount.value, indexes: choice ? [this.chosen] : undefined };
    // Another choice before the answer has come opens no second one.
    const opened = () => {
      closeCallBack?.();
      this.close();
    };
    claimInTurn(this.gift, "ItemServer", "UseItem", request, opened, { type: this.gift.board });
  }
}
