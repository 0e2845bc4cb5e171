import { RoleSFAnimation } from "#engine/animation";
import { AudioManager } from "#main/AudioManager";
import { BaseView, ShowDialog, ShowTips } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";
import type prefab from "./ShowcaseView.prefab";
import { kinds, type ShowcaseItem, stock } from "./stock";

/** The framework at work: everything a screen is made of, on one screen. */
export class ShowcaseView extends BaseView<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    ui.power.icon = "tex/ui/icon/power";
    ui.power.show(123_456_789);
    ui.gold.icon = "tex/ui/icon/gold";
    ui.gold.show(99_999_999);
    ui.gold.onGet(() => ShowTips("金币要靠自己赚"));
    ui.diamond.icon = "tex/ui/icon/diamond";
    ui.diamond.show(12_345);

    const runner = RoleSFAnimation.Create("courier", "runner");
    runner.SetMotionAndDirction(2, 3);
    ui.figure.node.add(runner);
    ui.figure.onTap(() => runner.SetMotionAndDirction(3, 3));

    ui.tabs.changed = (kind) => this.fill(kind);
    ui.ask.onTap(() => ShowDialog("showcase", "ShowcaseDialog", { name: "钱多多" }));
    ui.sound.onTap(() => AudioManager.playSound("sound/reward"));
    ui.back.onTap(() => this.close());
    this.fill(0);
  }

  private fill(kind: number): void {
    const items = kind ? stock.filter((i) => i.kind === kinds[kind]) : stock;
    this.ui.items.show(items, (cell, item) => cell.item.show(item), {
      item: (item, _i, node) => this.explain(item, node),
    });
  }
  private explain(item: ShowcaseItem, node: import("#engine/Node").Node): void {
    ViewManager.Instance().ShowHintView("showcase", "ShowcaseHint", node, 3, item);
  }
}
