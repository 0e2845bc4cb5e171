import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseView, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { HeroesUtils } from "../HeroesUtils";
import { burst } from "../skills/unlockBurst";
import { stageGift } from "./cooking";
import type prefab from "./HeroStartHangDialog.prefab";

const STAGES = [1, 2, 3, 4, 5];
/** Seconds. */
const [WAIT, FLARE] = [0.35, 0.4];

/** A stage of the awakening begins: its flame lights up beside those that burn already. */
export class HeroStartHangDialog extends BaseView<typeof prefab, { id: number; stage: number }> {
  override showAnimType: number = ShowAnimType.None;

  override setEnterData(): void {
    this.preloadResList = [this.figure()];
  }
  private figure(): string {
    return getModel("HeroesModel").fullSizeOf(this.inData.id, 1);
  }
  override oninit(): void {
    const { ui } = this;
    /** `stage` of them are over. */
    const { id, stage } = this.inData;
    const now = Math.min(stage + 1, STAGES.length);
    AudioManager.playSound("sound/Common_herostar_up");
    ui.wall.tint = HeroesUtils.qualityLight(tab.heroBase[id]!.qu);
    ui.figure.show(this.figure());
    ui.blaze.pic = `tex/ui/heroHang/blaze${now}`;
    ui.title.text = Lang(`HERO_HANG_${now}`);
    ui.brings.text = stageGift(id, now);
    ui.flames.show(STAGES, ({ flame }, n) => {
      flame.pic = `tex/ui/heroHang/flame${n}`;
      flame.visible = n <= now;
      if (n !== stage + 1) return;
      const { node } = flame;
      node.scale = 0;
      tween(node)
        .delay(WAIT)
        .call(() => burst(node))
        .to(FLARE, { scale: 1 }, "backOut")
        .start();
    });
  }
}
