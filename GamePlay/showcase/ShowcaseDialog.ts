/*
 * Asks before a change of name, with the name passed by the opener in its text; both buttons close
 * it, and `ok` shows a tip first.
 */
import { BaseDialog, ShowTips } from "#main/BaseView";
import type prefab from "./ShowcaseDialog.prefab";

export class ShowcaseDialog extends BaseDialog<typeof prefab, { name: string }> {
  override oninit(): void {
    const { ui } = this;
    ui.text.text = `改名需要1张改名卡。“${this.inData.name}”会挂在店门口，全服的店长都看得见，请想好再改。`;
    ui.later.onTap(() => this.close());
    ui.ok.onTap(() => {
      ShowTips("招牌挂好啦！");
      this.close();
    });
  }
}
