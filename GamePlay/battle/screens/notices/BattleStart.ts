import { tab } from "#content/tab";
import { playClip } from "#engine/clip";
import { stopTweens } from "#engine/tween";
import { BaseLayer } from "#main/BaseView";
import { format, I18N } from "#main/text";
import type prefab from "./BattleStart.prefab";

/** Who has an entrance. */
interface Comer {
  name: string;
  art: string;
  treasure?: boolean;
}

/** Over the main line: names each stage as it begins, and whoever comes last. The later notice takes the place of the earlier. */
export class BattleStart extends BaseLayer<typeof prefab, { stageID: number } | Comer | undefined> {
  override oninit(): void {
    const { inData } = this;
    if (inData && "name" in inData) this.showEntrance(inData);
    else if (inData) this.viewShow(inData);
  }

  viewShow({ stageID }: { stageID: number }): void {
    const stage = tab.stage[stageID]!;
    this.ui.stageNum.text = format(I18N("第{0}关"), stage.ib);
    this.ui.place.text = stage.name;
    this.play("banner");
  }
  showEntrance({ name, art, treasure }: Comer): void {
    const { strip, figure, news, who } = this.ui;
    strip.pic = treasure ? "tex/ui/pill/yellow" : "tex/ui/pill/red";
    figure.pic = `tex/hero/${art}`;
    news.text = treasure ? I18N("宝物来了，别放跑它！") : I18N("首领来了！");
    who.text = name;
    this.play("entrance");
  }

  /** Nothing is left to announce. */
  clear(): void {
    stopTweens(this.node);
    this.node.visible = false;
  }

  private play(clip: "banner" | "entrance"): void {
    const { node, ui } = this;
    this.clear();
    node.visible = true;
    ui.normal.visible = clip === "banner";
    ui.entrance.visible = clip === "entrance";
    playClip(node, clip, () => {
      node.visible = false;
    });
  }
}
