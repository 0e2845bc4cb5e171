import { DIAMONDS, GOLD } from "#content/items";
import { Motion, RoleSFAnimation } from "#engine/animation";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseView, HintSide, ShowDialog, ShowHintView } from "#main/BaseView";
import type { TopNodeData } from "../shell/topBar/record";
import type prefab from "./ShowcaseView.prefab";
import { kinds, stock } from "./stock";

const LEFT = 3;
const RIGHT = 7;

/** Everything that a screen is made of, on one screen: the example to start from. */
export class ShowcaseView extends BaseView<typeof prefab> {
  /** The shared bar shows this; it follows the models by itself. */
  override getTopNodeData(): TopNodeData {
    return {
      showNode: [
        { type: 1, id: "power" },
        { type: 3, id: GOLD },
        { type: 3, id: DIAMONDS },
      ],
    };
  }

  override oninit(): void {
    const { ui } = this;
    this.letRun();
    ui.waving.onTap(() => {
      ui.waving.play("wave");
      ui.waving.queue("idle", true);
    });
    ui.kinds.changed = (kind) => this.fill(kind);
    ui.ring.onTap(() => AudioManager.playSound("sound/reward"));
    ui.rename.onTap(() => ShowDialog("showcase", "ShowcaseDialog", { name: "包子铺" }));
    this.fill(0);
  }

  /** The list makes only the cells that fit; the function fills one each time it shows another item. */
  private fill(kind: number): void {
    const items = kind ? stock.filter((item) => item.kind === kinds[kind]) : stock;
    this.ui.items.show(items, (cell, item) => cell.item.show(item), {
      item: (item, _index, node) => ShowHintView("showcase", "ShowcaseHint", node, HintSide.Above, item),
    });
  }

  /** To and fro, until the screen closes: tweens end with their node. */
  private letRun(): void {
    const { node } = this.ui.lane;
    const runner = RoleSFAnimation.Create("courier", "runner");
    node.add(runner);
    runner.x = -node.w / 2;
    tween(runner)
      .repeat(Number.POSITIVE_INFINITY, (t) =>
        t
          .call(() => runner.SetMotionAndDirction(Motion.Move, RIGHT))
          .by(3, { x: node.w })
          .call(() => runner.SetDirection(LEFT))
          .by(3, { x: -node.w }),
      )
      .start();
  }
}
