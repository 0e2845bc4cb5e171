import { Setting } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type prefab from "./DrawCardNodeShowUP.prefab";
import { levelRows } from "./fairRules";

/** Setting: seconds until it goes by itself. */
const STAYS = 8;
const news = { 1: "传说英雄也来应聘了！", 2: "出现概率提升" };

/** The open fair has grown: what that brings. */
export class DrawCardNodeShowUP extends BaseDialog<typeof prefab, { oldLevel: number }> {
  override oninit(): void {
    const { ui } = this;
    const level = getModel("DrawModel").getNormalDrawLevel();
    ui.before.text = this.inData.oldLevel;
    ui.now.text = level;
    ui.news.text = I18N(news[levelRows()[level]!.tips ?? 2]);
    ui.all.onTap(() => this.close());
    this.delayCall(1000 * Setting[STAYS], () => this.close(), 1, "stays");
  }
}
