import { BaseDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import type { GuildHelper } from "#proto/gen/messages";
import { getItemCfg, qualityOf } from "#shared/itemRows";
import { updateItem } from "#uikit/IconUtils";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { itemName } from "#uikit/itemName";
import { playerName } from "#uikit/playerName";
import type prefab from "./UnionHelpRewardDialog.prefab";

interface Wished {
  reward: { id: number; count: number };
  /** By their ids. */
  hasHelpInfo: { [player: number]: GuildHelper };
}
const SECONDS = 10;

/** The player's wish has come true, and these people did it. Closes by itself. */
export class UnionHelpRewardDialog extends BaseDialog<typeof prefab, Wished> {
  override readonly sound = "sound/reward";
  private left = SECONDS;

  override oninit(): void {
    const { ui } = this;
    const { reward, hasHelpInfo } = this.inData;
    const row = getItemCfg(reward.id);
    updateItem(ui.item, { itemId: reward.id, count: reward.count, click: 2 });
    ui.name.text = itemName(reward.id);
    ui.name.style = `q${(row ? qualityOf(row) : 1) as 1}`;
    ui.helpers.show(Object.values(hasHelpInfo), (cell, { helpPlayerName, helpNum = 1, avatarInfo }) => {
      setHeadPicByAvatarInfo(cell.head, avatarInfo);
      cell.words.text = format(I18N("{0}帮了您"), helpPlayerName ? playerName(helpPlayerName) : I18N("有人"));
      cell.times.text = `×${helpNum}`;
    });
    this.count();
    this.delayCall(1000, () => this.count());
  }
  private count(): void {
    if (!this.left--) return this.close();
    this.ui.seconds.text = format(I18N("{0}秒后自动关闭"), this.left);
  }
}
