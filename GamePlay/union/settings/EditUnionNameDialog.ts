/*
 * Asks for a new guild name and sends it to the server. The present name passes through nameHere
 * into the field, and what is typed goes back through nameThere before it is checked and sent.
 */
import { GUILD_NAME_LETTERS } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { isName } from "#shared/names";
import { nameHere, nameThere } from "#uikit/playerName";
import type prefab from "./EditUnionNameDialog.prefab";

const RENAME = 2;

/** Another name for the guild. */
export class EditUnionNameDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { typed, ok } = this.ui;
    typed.max = Setting[GUILD_NAME_LETTERS];
    typed.text = nameHere(getModel("UnionModel").guild.name ?? "");
    ok.onTap(() => {
      const info = nameThere(typed.text.trim());
      // Empty or blank input ends here too, with the same tip, and the dialog stays open.
      if (!info || !isName(info)) return ShowTips(I18N("商会的名字里请用中文、英文和数字"));
      // Success is told and the dialog closed in the answer's callback, not when the request
      // leaves.
      ask("GuildServer", "OpGuildInfo", { opType: RENAME, info, targetUid: 0 }, () => {
        ShowTips(I18N("新招牌挂好了"));
        this.close();
      });
    });
  }
}
