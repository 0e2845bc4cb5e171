import { FIRST_PACK_ABOVE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { street } from "#shared/guideNow";
import { SystemUtils } from "#shared/SystemUtils";
import { heroPicture } from "#uikit/icons/heroPicture";
import type prefab from "./BattleFailDialog.prefab";
import { showFirstFailCharge } from "./firstFail";
import { type ResultData, ResultDialog } from "./ResultDialog";

/** Setting: where players get stronger, each a picture, a word and a row of systemOpen. */
const WAYS = 7006;
/** ms from the dialog's end until the offer comes by itself. */
const OFFER_DELAY = 500;
/** With less left to the other side it was close. */
const CLOSE = 1 / 3;
const TIRED = 0xa89c94;
const slots = ["way1", "way2", "way3"] as const;
const discs = ["blue", "gold", "purple"] as const;

export interface Defeat extends ResultData {
  /** Whose fault it was: a picture of tex/hero. */
  enemy?: string;
}

export class BattleFailDialog extends ResultDialog<typeof prefab, Defeat> {
  override readonly sound = "sound/lose";
  /** Nobody has been offered the pack yet; the next fight is more important. */
  private offers = false;

  protected override figures(): string[] {
    const { enemy = "raccoon", result, mine = 0 } = this.inData;
    const beaten = result?.stat?.[mine]?.hero.map(({ id }) => heroPicture(id)) ?? [];
    return [`tex/hero/${enemy}`, ...beaten.slice(0, 2)];
  }

  override oninit(): void {
    super.oninit();
    const { enemyLeft = 1 } = this.inData.result ?? {};
    if (enemyLeft < CLOSE) this.panel.title.text = I18N("差一点点……");
    this.panel.left.tint = this.panel.right.tint = TIRED;
    // What a defeat still brings takes the place of advice.
    this.panel.ways.visible = !this.inData.rewards;
    this.updateGetWay();
    this.offers = showFirstFailCharge();
  }
  /** First the player reads how it went and what helps. */
  override close(): void {
    if (this.offers && !this._closeFlag) street()?.delayCall(OFFER_DELAY, () => this.showOffer(), 1, "first offer");
    super.close();
  }
  protected override leave(then: () => void): void {
    if (then === this.inData.again?.run) this.offers = false;
    super.leave(then);
  }

  private updateGetWay(): void {
    const { panel } = this;
    const ways = Setting[WAYS];
    for (const [i, slot] of slots.entries()) {
      const way = ways[i];
      panel[slot].visible = !!way && SystemUtils.isOpen(tab.systemOpen[way[2]]!.si);
      if (!way) continue;
      const [icon, word, system] = way;
      panel[slot].show({ icon: `tex/ui/${icon}`, name: Lang(word), disc: discs[i] });
      panel[slot].onTap(() => SystemUtils.systemJump(system, undefined, true));
    }
    const stage = getModel("BattleModel").getStageId();
    panel.offer.visible = getModel("ActivityFirstRcgModel").checkFirCanBuy() && stage > Setting[FIRST_PACK_ABOVE];
    panel.offer.show({ icon: "tex/ui/icon/gift", name: I18N("首充礼包"), disc: "red" });
    panel.offer.onTap(() => this.showOffer());
  }
  private showOffer(): void {
    this.offers = false;
    ShowDialog("activity", "FirstRcgView");
  }
}
