import { tab } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import { globalShowItemDetailHint } from "#uikit/icons/openItem";
import type prefab from "./AfkRewardDialog.prefab";
import { prizeLook } from "./prizeLook";
import { TaskStateType } from "./taskState";

const { Available } = TaskStateType;

/** What each part of the street pays once it is cleared. */
export class AfkRewardDialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("AfkModel");

  override oninit(): void {
    this.ui.all.onTap(() => (this.model.checkCanGetReward() ? this.take() : ShowTips(I18N("暂无奖励可领取"))));
    this.keepDrawn(() => this.refresh(), "BattleModel");
    this.ui.chapters.scrollTo(getModel("BattleModel").takeChapter);
  }

  private refresh(): void {
    const { model, ui } = this;
    const number = (stage: number) => tab.stage[stage]!.ib;
    const waits = model.checkCanGetReward();
    ui.all.color = waits ? "main" : "off";
    ui.all.text = waits ? I18N("一键领取") : I18N("暂无奖励可领取");
    const chapters = model.getAfkPreRewards();
    ui.wares.show(chapters.flatMap(({ Re }) => Re));
    ui.chapters.show(chapters, (cell, { name, stage1, stage2, Re }, i) => {
      const chapter = i + 1;
      const state = model.getChapterState(chapter);
      const due = state === Available;
      cell.ground.pic = `tex/ui/panel/${due ? "lord" : "card"}`;
      cell.name.text = Lang(name);
      cell.stages.text = format(I18N("{0}~{1}关"), number(stage1), number(stage2));
      cell.here.visible = chapter === model.currChapter;
      for (const [n, slot] of [cell.reward1, cell.reward2, cell.reward3].entries()) {
        const entry = Re[n];
        slot.visible = !!entry;
        if (!entry) continue;
        slot.show(prizeLook(entry, state));
        slot.onTap(() => (due ? this.take(chapter) : globalShowItemDetailHint({ itemId: entry[0], click: 2 })));
      }
    });
  }
  private take(chapterId?: number): void {
    claim("BattleServer", "TakeChapter", { chapterId }, undefined, { callBack: () => this.close() });
  }
}
