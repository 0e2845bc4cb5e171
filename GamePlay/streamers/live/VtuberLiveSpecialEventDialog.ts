import { tab } from "#content/tab";
import type { Touch } from "#engine/input";
import { tween } from "#engine/tween";
import { BaseDialog, BgType, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { showRewardView } from "#uikit/rewards";
import type prefab from "./VtuberLiveSpecialEventDialog.prefab";

const TIPS = 2;
const ASIDE = 720;

/** Something that nobody had planned: it plays in the pot behind this card. The next one follows at once. */
export class VtuberLiveSpecialEventDialog extends BaseDialog<typeof prefab, { id: number }> {
  override readonly sound = "sound/chest";
  override bgType: number = BgType.None;
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { des, award } = tab.vtuberLiveSpe[this.inData.id]!;
    const { ui } = this;
    ui.des.text = Lang(des);
    ui.award.show(award);
    ui.take.onTap(() => this.take());
    const { node } = ui.card;
    node.x = node.laidX + ASIDE;
    tween(node).to(0.3, { x: node.laidX }, "backOut").start();
  }
  /** It waits above the button that starts shows: whoever taps there sees what comes first. */
  protected override touchedBeside(touch: Touch): void {
    super.touchedBeside(touch);
    const { node } = this.ui.card;
    tween(node).to(0.1, { scale: 1.05 }).to(0.1, { scale: 1 }).start();
  }
  private take(): void {
    const { id } = this.inData;
    const model = getModel("VtuberModel");
    const waiting = model.getSurprises();
    send("VtuberServer", "RandomEventAward", { id }, ({ code, show }) => {
      // Whoever is refused must still get out.
      if (code !== RET.Success) {
        this.ui.close.visible = true;
        return;
      }
      // An answer without the list of what still waits.
      if (model.getSurprises() === waiting) model.removeSpecialEvent(id);
      this.close();
      showRewardView({ rewardData: show, type: TIPS });
      model.checkShowSpecialEventDialog();
    });
  }
}
