/*
 * Shows the guild's announcement in a field and lets the player replace it. Every edit refreshes
 * the counter; the button hands the trimmed text to write, which sends it only after three checks.
 * The dialog closes in the request's callback, so a text that fails a check stays in the field.
 */
import { GUILD_NOTICE_LETTERS } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { checkInputValid } from "#shared/names";
import type prefab from "./EditUnionNoticeDialog.prefab";

const NOTICE = 3;

/** What every member reads in the hall. */
export class EditUnionNoticeDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { typed, ok } = this.ui;
    typed.text = I18N(getModel("UnionModel").guild.announce ?? "");
    typed.onChange(() => this.count());
    // The text above is set before onChange is hooked up, so the first count is made by hand.
    this.count();
    ok.onTap(() => this.write(typed.text.trim()));
  }
  private count(): void {
    const { typed, letters } = this.ui;
    // Spaces at the ends count here, though the button trims them.
    letters.text = `${typed.text.length}/${Setting[GUILD_NOTICE_LETTERS]}`;
    letters.style = typed.text.length > Setting[GUILD_NOTICE_LETTERS] ? "lack" : "sideValue";
  }
  private write(info: string): void {
    const most = Setting[GUILD_NOTICE_LETTERS];
    if (!info) return ShowTips(I18N("给大家写句话吧"));
    if (!checkInputValid(info)) return ShowTips(I18N("这句话里有写不出来的字"));
    if (info.length > most) return ShowTips(format(I18N("这句话最多{0}个字"), most));
    ask("GuildServer", "OpGuildInfo", { opType: NOTICE, info, targetUid: 0 }, () => {
      ShowTips(I18N("写好了，大家都看得见"));
      this.close();
    });
  }
}
