/*
 * Lets the player type a new name, shortens it to what fits and asks the server for it. The price
 * decides which of two buttons is seen, and both lead to the same checks before anything is sent.
 * The request goes out in the name of UserModel, not of the dialog, so a dialog that is opened
 * anew can't ask again before the answer is there.
 */
import { RENAMES_A_DAY } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, LangWithParam } from "#main/text";
import { askInTurn } from "#net/ask";
import { isName } from "#shared/names";
import { itemPicture } from "#uikit/icons/itemLook";
import { showMissing } from "#uikit/popups/items/showMissing";
import { MAX_NAME, textWidth } from "../shell/nameRules";
import type prefab from "./EditNickNameDialog.prefab";
import { renameCost } from "./renameCost";

/** The longest beginning that fits on the sign. */
function fitting(text: string): string {
  // Spreading splits by code points, so a sign made of two UTF-16 units is never cut in half.
  const letters = [...text];
  // If a Chinese character counts two and the limit is 14, as the dialog's note says, eight of
  // them make 16 and the last one goes.
  while (textWidth(letters.join("")) > MAX_NAME) letters.pop();
  return letters.join("");
}

/** A new name for the player. */
export class EditNickNameDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { typed, free } = this.ui;
    typed.onDone((text) => {
      typed.text = fitting(text);
    });
    free.onTap(() => this.rename());
    // UserModel tells the price and ItemModel whether the player can pay it, so a change in either
    // matters here.
    this.keepDrawn(() => this.refresh(), "UserModel", "ItemModel");
  }

  private refresh(): void {
    const { free, paid } = this.ui;
    const cost = renameCost(getModel("UserModel").getChangeNickNameTimes());
    free.visible = !cost;
    paid.visible = !!cost;
    if (!cost) return;
    const [item, count] = cost;
    const enough = getModel("ItemModel").getItemNumById(item) >= count;
    paid.show({ text: I18N("改名"), icon: itemPicture(item), cost: count, enough });
    // Set anew with each refresh, because the handler holds on to the item and to whether there
    // was enough of it.
    paid.onTap(() => (enough ? this.rename() : showMissing(item)));
  }

  /**
   * The first check that fails shows its tip and ends it, so an empty, late or unfit name never
   * reaches the server.
   */
  private rename(): void {
    const name = this.ui.typed.text.trim();
    const limit = Setting[RENAMES_A_DAY];
    if (!name) return ShowTips(I18N("昵称不能为空"));
    if (getModel("UserModel").getChangeNickNameTimesDaily() >= limit)
      return ShowTips(LangWithParam("SHOW_NAME_DAYLIMIT", [limit]));
    if (!isName(name)) return ShowTips(I18N("名字里请用中文、英文和数字"));
    // One at a time: the next name costs more.
    askInTurn(getModel("UserModel"), "PlayerServer", "Rename", { newName: name }, () => {
      ShowTips(I18N("修改成功"));
      getModel("ChatModel").updateUserInfo();
      this.close();
    });
  }
}
