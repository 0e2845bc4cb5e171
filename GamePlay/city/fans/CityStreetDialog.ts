import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseDialog, CreatePanelLayer, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { IconUtils } from "#uikit/IconUtils";
import type prefab from "./CityStreetDialog.prefab";
import type { PeopleLvRewardLayer } from "./PeopleLvRewardLayer";

/** The city's fans: how many there are, what they are good for, and what comes with the next level. */
export class CityStreetDialog extends BaseDialog<typeof prefab, { cb(): void }> {
  private readonly model = getModel("CityBuildModel");
  private carpet: PeopleLvRewardLayer | undefined;

  override oninit(): void {
    const { ui } = this;
    ui.close.onTap(() => this.close());
    ui.up.onTap(() => this.doUp());
    CreatePanelLayer(
      "cityBuild",
      "PeopleLvRewardLayer",
      (carpet) => {
        this.mountLayer(carpet);
        this.carpet = carpet;
        carpet.initData({ parentView: this });
      },
      undefined,
      (root) => this.node.add(root),
    );
    for (const [part, far, seconds] of [
      [ui.star, 6, 0.5],
      [ui.crowd, 8, 0.35],
      [ui.hearts, 12, 1.4],
    ] as const)
      tween(part.node)
        .repeat(Number.POSITIVE_INFINITY, (t) =>
          t.by(seconds, { y: far }, "sineInOut").by(seconds, { y: -far }, "sineInOut"),
        )
        .start();
    this.keepDrawn(() => this.refresh(), "CityBuildModel");
  }
  private refresh(): void {
    const { ui, model } = this;
    const { peopleNum, peopleLv, peopleUpNeed } = model;
    const { des, desr, reward = [] } = tab.popLv[peopleLv]!;
    const full = Math.min(peopleNum / (peopleUpNeed ?? 1), 1);
    ui.level.text = peopleLv;
    ui.ring.setFill("radial", 0.25, full);
    if (peopleUpNeed) ui.progress.show(peopleNum, peopleUpNeed);
    else ui.progress.show(1, 1, I18N("已满级"));
    ui.effect.text = I18N(des);
    ui.more.text = desr ? I18N(desr) : "";
    ui.rewards.show(reward, (cell, [itemId, count]) => IconUtils.updateItem(cell.reward, { itemId, count, click: 2 }));
    ui.up.visible = !!peopleUpNeed;
    ui.top.visible = !peopleUpNeed;
    const ready = model.isShowPeopleRed();
    ui.up.color = ready ? "main" : "off";
    ui.up.red = ready;
    this.carpet?.refresh();
  }
  private doUp(): void {
    if (!this.model.isShowPeopleRed()) return ShowTips(I18N("粉丝还不够，快去盖楼"));
    ask("StreetServer", "PopLevelUp", {}, () => {
      AudioManager.playSound("sound/levelUp");
      ShowDialog("cityBuild", "PeopleLvSuccessDialog", {});
      this.inData.cb();
    });
  }
}
