/*
 * Tells of one of two events, chosen by `showUp`: a new level or a taken award. Both read the
 * current state of the handbook model, so the level or `takenId` must have been updated before the
 * dialog opens.
 */
import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseDialog, BgType, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { shortNumber } from "#uikit/numbers";
import type prefab from "./HeroBookLevelDialog.prefab";
import { share } from "./showBook";

/** In ms. */
const STAYS = 1500;
/** In seconds. */
const POP = 0.3;

/** The handbook has a new level, which a moment tells; or its award was taken, which is celebrated until the next tap. */
export class HeroBookLevelDialog extends BaseDialog<typeof prefab, { showUp: boolean } | undefined> {
  /**
   * Only the short notice goes without background and entrance; the award keeps the dialog's
   * defaults.
   */
  override setEnterData(): void {
    if (!this.inData?.showUp) return;
    this.bgType = BgType.None;
    this.showAnimType = ShowAnimType.None;
  }
  override oninit(): void {
    const { ui } = this;
    ui.up.visible = !!this.inData?.showUp;
    ui.award.visible = !ui.up.visible;
    if (ui.up.visible) this.showLevel();
    else this.showAward();
  }
  private showLevel(): void {
    const { ui } = this;
    const book = getModel("GuidBookModel");
    // The total already includes the present of this level, so the old value is found by
    // subtracting: 500 with a present of 50 reads 450 and +50.
    const { atk, hp } = book.getBookAttr(book.level);
    const present = tab.handbook[book.level]!;
    ui.newLevel.text = format(I18N("图鉴升到{0}级！"), book.level);
    ui.oldAtk.text = shortNumber(atk - (present.atk ?? 0));
    ui.moreAtk.text = `+${shortNumber(present.atk ?? 0)}`;
    ui.oldHp.text = shortNumber(hp - (present.hp ?? 0));
    ui.moreHp.text = `+${shortNumber(present.hp ?? 0)}`;
    this.delayCall(STAYS, () => this.close(), 1);
  }
  private showAward(): void {
    const { ui } = this;
    const { takenId } = getModel("GuidBookModel");
    // Unlike the presents of levels, these rows hold totals, so the two are shown side by side and
    // not added. The first award has no row before it and starts from +0%.
    const [before, now] = [tab.handbookaward[takenId - 1], tab.handbookaward[takenId]!];
    ui.oldAtkPro.text = share(before?.atkprop ?? 0);
    ui.newAtkPro.text = `→ ${share(now.atkprop)}`;
    ui.oldHpPro.text = share(before?.hpprop ?? 0);
    ui.newHpPro.text = `→ ${share(now.hpprop)}`;
    ui.items.show(now.award);
    // The first `show` of a bottle places the drink without a splash, so it is full at once; with
    // no awards passed, it neither glows nor shakes.
    ui.bottle.show(1);
    AudioManager.playSound("sound/reward");
    const foam = ui.foam.node;
    foam.scale = 0;
    // The foam waits 0.3 seconds at scale 0, then bursts out in another 0.3.
    tween(foam).delay(POP).to(POP, { scale: 1 }, "backOut").start();
  }
}
