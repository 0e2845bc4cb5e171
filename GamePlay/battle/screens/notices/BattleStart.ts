import { tab } from "#content/tab";
import { playClip } from "#engine/clip";
import { stopTweens } from "#engine/tween";
import { BaseLayer } from "#main/BaseView";
import { format, I18N } from "#main/text";
import type prefab from "./BattleStart.prefab";

/** Over the main line: names each stage as it begins, and warns of its boss. The later notice takes the place of the earlier. */
export class BattleStart extends BaseLayer<typeof prefab, { stageID: number; boss?: boolean } | undefined> {
  override oninit(): void {
    if (this.inData?.boss) this.showBossView();
    else if (this.inData) this.viewShow(this.inData);
  }

  viewShow({ stageID }: { stageID: number }): void {
    const stage = tab.stage[stageID]!;
    this.ui.stageNum.text = format(I18N("第 {0} 关"), stage.ib);
    this.ui.place.text = stage.name;
    this.play("banner");
  }
  showBossView(): void {
    this.play("boss");
  }

  /** Nothing is left to announce. */
  clear(): void {
    stopTweens(this.node);
    this.node.visible = false;
  }

  private play(clip: "banner" | "boss"): void {
    const { node, ui } = this;
    this.clear();
    node.visible = true;
    ui.normal.visible = clip === "banner";
    ui.boss.visible = clip === "boss";
    playClip(node, clip, () => {
      node.visible = false;
    });
  }
}
