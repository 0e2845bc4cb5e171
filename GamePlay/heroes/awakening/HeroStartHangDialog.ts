/*
 * Announces the stage that follows those already over. The number of finished stages comes with
 * the opening data; `oninit` derives the new stage from it and picks blaze, title, gift text and
 * flames accordingly. Earlier flames stand lit at once, while the new one waits, bursts and grows.
 */
import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { Entrance } from "../show/Entrance";
import { burst } from "../skills/unlockBurst";
import { stageGift } from "./cooking";
import type prefab from "./HeroStartHangDialog.prefab";

const STAGES = [1, 2, 3, 4, 5];
/** Seconds. */
const [WAIT, FLARE] = [0.35, 0.4];

/** A stage of the awakening begins: its flame lights up beside those that burn already. */
export class HeroStartHangDialog extends Entrance<typeof prefab, { id: number; stage: number }> {
  protected figure(): string {
    return getModel("HeroesModel").fullSizeOf(this.inData.id, 1);
  }
  override oninit(): void {
    const { ui } = this;
    /** `stage` of them are over. */
    const { id, stage } = this.inData;
    // With 2 stages over this is 3; with 5 over it stays 5, the last of `STAGES`.
    const now = Math.min(stage + 1, STAGES.length);
    this.enter(ui, tab.heroBase[id]!.qu);
    ui.blaze.pic = `tex/ui/heroHang/blaze${now}`;
    ui.title.text = Lang(`HERO_HANG_${now}`);
    ui.brings.text = stageGift(id, now);
    ui.flames.show(STAGES, ({ flame }, n) => {
      flame.pic = `tex/ui/heroHang/flame${n}`;
      flame.visible = n <= now;
      // Compared with `stage + 1` and not with `now`: after five stages no cell is number 6, so
      // nothing is animated.
      if (n !== stage + 1) return;
      const { node } = flame;
      // Set before the tween, or the flame would stand at full size during the delay.
      node.scale = 0;
      tween(node)
        .delay(WAIT)
        .call(() => burst(node))
        .to(FLARE, { scale: 1 }, "backOut")
        .start();
    });
  }
}
