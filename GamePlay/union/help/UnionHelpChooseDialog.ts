import { tab } from "#content/tab";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { ask } from "#net/ask";
import { itemName } from "#uikit/itemName";
import type prefab from "./UnionHelpChooseDialog.prefab";

/** What the player could wish for. */
export class UnionHelpChooseDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const level = getModel("UnionModel").getUnionLevel();
    const wishes = Object.entries(tab.unionHG)
      .map(([id, row]) => ({ ...row!, taskId: Number(id) }))
      .sort((a, b) => a.order - b.order);
    this.ui.wishes.show(wishes, (cell, { taskId, reward, unionLv }) => {
      const isOpen = level >= unionLv;
      const [item, count] = reward;
      cell.wish.show({ taskId, helps: 0 });
      cell.wish.node.opacity = isOpen ? 255 : 110;
      cell.wish.onTap(() => ShowDialog("common", "ItemDetailDialog", { id: item }));
      cell.name.text = itemName(item);
      cell.count.text = `×${count}`;
      cell.choose.visible = isOpen;
      cell.locked.visible = cell.lock.visible = !isOpen;
      cell.lock.text = format(Lang("UNION_HELP_TEXT_9"), unionLv);
      cell.choose.onTap(() =>
        ShowDialog("unionHelp", "UnionHelpConfirmDialog", {
          itemId: item,
          count,
          callBack: () => this.wish(taskId, item, count),
        }),
      );
    });
  }
  /** The guild hears of it. */
  private wish(taskId: number, itemId: number, count: number): void {
    ask("GuildServer", "AcceptBeHelpedTask", { taskId }, () => {
      const otherPlayerId = getModel("UserModel").getUserId() ?? 0;
      getModel("ChatModel").sendUnionHelp({ itemId, count, otherPlayerId, comPlete: false });
      this.close();
    });
  }
}
