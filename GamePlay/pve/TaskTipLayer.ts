import { tween } from "#engine/tween";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { inStreet } from "#shared/guideNow";
import { IconUtils } from "#uikit/IconUtils";
import type prefab from "./TaskTipLayer.prefab";

/** Tells of tasks that have just been finished, one after the other. */
export class TaskTipLayer extends BaseLayer<typeof prefab> {
  private running = false;

  start(): void {
    if (!this.running) this.next();
  }
  private next(): void {
    const tasks = getModel("TaskModel");
    // In the street, the strip at its foot says so itself.
    const onStrip = inStreet() ? tasks.getMainCfg() : undefined;
    if (onStrip && tasks.getMainTipsArray()[0] === onStrip) tasks.finishTip();
    const [row] = tasks.getMainTipsArray();
    this.running = !!row;
    if (!row) return;
    const { panel, reward, text, progress } = this.ui;
    const [itemId, count] = row.aw[0]!;
    const [shown, target] = tasks.getTaskProgress(row);
    IconUtils.updateItem(reward, { itemId, count });
    text.text = Lang(row.des1 ?? row.des);
    progress.show(shown, target);
    panel.visible = true;
    panel.node.opacity = 0;
    tween(panel.node)
      .to(0.3, { opacity: 255 })
      .delay(1.3)
      .to(0.2, { opacity: 0 })
      .call(() => {
        // Nothing that nobody sees may catch a finger.
        panel.visible = false;
      })
      .delay(0.5)
      .call(() => {
        tasks.finishTip();
        this.next();
      })
      .start();
  }
}
