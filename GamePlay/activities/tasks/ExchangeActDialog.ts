/*
 * Shows one activity as a list of tasks that can be claimed. The head is filled once from the
 * activity's table row, while the list is drawn again from the models. A claim goes to the server
 * with the run's `openId`, and the rows change when the records do.
 */
import { tab } from "#content/tab";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { claim } from "#uikit/claim";
import { showRoleUseBattle } from "#uikit/trialBattle";
import type { ActLayerInitData } from "../pages";
import { countDown } from "../room";
import type prefab from "./ExchangeActDialog.prefab";
import { showTaskLine } from "./taskLine";

/** An activity that is a list of tasks. */
export class ExchangeActDialog extends BaseLayer<typeof prefab, ActLayerInitData> {
  override oninit(): void {
    this.showHead();
    countDown(this, this.inData, this.ui.time);
    // Rows depend on more than the task records, so the other models are named here too.
    this.keepDrawn(() => this.refresh(), "ActivityNormalActModel", "BattleModel", "HeroesModel", "UserModel");
  }
  private showHead(): void {
    const { ui } = this;
    // Without a title of its own for the sign, the plain title is used.
    const { title, banner = "", artTitle = title, des, jump, jumpA, showSkill } = tab.activity[this.inData.actId]!;
    ui.banner.pic = banner;
    ui.title.text = I18N(artTitle);
    ui.about.visible = !!des;
    ui.des.text = Lang(des ?? "");
    ui.go.visible = !!(jump || jumpA);
    // `jump` wins when a row has both; `jumpA` is used only without it.
    ui.go.onTap(() => (jump ? SystemUtils.systemJump(jump, undefined, true) : SystemUtils.jumpActivity(jumpA ?? [])));
    ui.skill.visible = !!showSkill;
    ui.skill.onTap(() => showRoleUseBattle(showSkill!));
  }
  /**
   * `tasksOf` reads the records at each call, so no list is kept here that could grow old.
   */
  private refresh(): void {
    const { openId } = this.inData;
    const take = (id: number) => claim("ActNormalServer", "TakeReward", { openId, id });
    const tasks = getModel("ActivityNormalActModel").tasksOf(this.inData);
    this.ui.tasks.show(tasks, ({ task }, one) => showTaskLine(task, one, take));
  }
}
