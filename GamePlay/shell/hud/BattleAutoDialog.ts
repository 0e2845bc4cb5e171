/*
 * Shows how long the speed-up still runs, lets the player use or buy more of it, and switches the
 * battle speed. `oninit` wires the buttons and hands `draw` to `keepDrawn` with the item and
 * battle models, while a timer looks after the countdown. Using an item goes through `ask`, and
 * what follows waits in its callback. The speed is separate: it is set on BattleModel directly and
 * its line is then written anew.
 */
import { SPEED_UP } from "#content/settings";
import { Setting } from "#content/tab";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { IconUtils } from "#uikit/IconUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { speedUps } from "#uikit/popups/questions/counterRules";
import type prefab from "./BattleAutoDialog.prefab";
import { maxBattleSpeed, newSpeed, saveNewSpeed, speedUpLeft } from "./speed";
import { LOWEST } from "./speedRules";

const HOUR = 3600;
/** Countdowns: with hours, and without. */
const [LONG, SHORT] = [1, 4];
const [CHOSEN, OTHER] = ["#D98A0B", "#A08D77"];
/** The player has seen the use button's red dot. */
const SEEN = "SpeedGuide";

/** The speed-up: how long it still runs, at which speed, and more of it. */
export class BattleAutoDialog extends BaseDialog<typeof prefab> {
  private get item(): number {
    return Setting[SPEED_UP][0];
  }
  private get count(): number {
    return getModel("ItemModel").getCountByItemId(this.item);
  }

  override oninit(): void {
    const { ui } = this;
    getModel("BattleModel").saveAutoBattle();
    ui.first.text = Lang("BATTLE_SPEEDUP_ITEM_TIP_3");
    ui.second.text = Lang("BATTLE_SPEEDUP_ITEM_TIP_2");
    // With a single speed there is nothing to switch between.
    ui.level.visible = maxBattleSpeed() > LOWEST;
    ui.level.onTap(() => this.onClickSpeedBtn());
    // Saved as soon as the dot is set, so the news counts as told even if the player does not tap.
    if (newSpeed()) {
      ui.level.red = true;
      saveNewSpeed();
    }
    ui.use.onTap(() => this.useItem());
    ui.buy.onTap(() => this.buyItem());
    const draw = () => {
      this.updateLayoutData();
      this.updateItem();
    };
    this.keepDrawn(draw, "ItemModel", "BattleModel");
    this.delayCall(1000, () => this.updateLayoutData());
    this.showSpeeds();
  }

  private updateLayoutData(): void {
    const left = speedUpLeft();
    this.ui.clock.visible = left > 0;
    // 3599 seconds are shown in the short form, 3600 in the one with hours.
    this.ui.left.text = DateTool.getTiming(left, left < HOUR ? SHORT : LONG);
  }
  private updateItem(): void {
    const { item, use, buy } = this.ui;
    IconUtils.updateItem(item, { itemId: this.item, count: this.count, click: 2 });
    // One yellow button starts it: with a cup that is there, with a free one, or by way of the counter.
    use.text = this.count ? I18N("使用") : this.free ? I18N("免费来一杯") : I18N("购买");
    buy.visible = this.count > 0;
    // The dot waits until there is a cup to use. It is then marked as seen at once, so a later
    // dialog does not light it again; in this one it stays until a cup is drunk.
    if (!this.count || getLoaclDataWithUId(SEEN)) return;
    setLoaclDataWithUId(SEEN, true);
    use.red = true;
  }
  private get free(): boolean {
    return speedUps().free.left > 0;
  }
  /**
   * The same order as the button's words in `updateItem`: own cup, free one, counter. Both must
   * change together, or the button does something other than it says. The free cup is drunk in the
   * callback, because it has to be granted first.
   */
  private useItem(): void {
    if (this.count) this.drink();
    else if (this.free) ask("BattleServer", "BuyAutoItem", { type: 0 }, () => this.drink());
    else this.buyItem();
  }
  private drink(): void {
    ask("BattleServer", "UseAutoItem", {}, () => {
      this.ui.use.red = false;
      AudioManager.playSound("sound/power");
      const { node } = this.ui.clock;
      // A second cup may come while the clock still swells; the old movement must end before the
      // new one sets the same scale.
      stopTweens(node);
      tween(node).to(0.1, { scale: 1.3 }).to(0.2, { scale: 1 }, "backOut").start();
    });
  }
  private buyItem(): void {
    ShowDialog("globalPrefab", "Wd1_2", { type: 1 });
  }

  // ---- the speed that it brings ----
  private onClickSpeedBtn(): void {
    this.ui.level.red = false;
    const battle = getModel("BattleModel");
    const next = battle.getBattleSpeed() + 1;
    // One step past the highest goes back to `LOWEST`, so the button runs in a circle.
    battle.setBattleSpeed(next > maxBattleSpeed() ? LOWEST : next);
    battle.reflashData();
    this.showSpeeds();
  }
  private showSpeeds(): void {
    // A stored speed above the highest would match none in the list, and no speed would be marked.
    const now = Math.min(getModel("BattleModel").getBattleSpeed(), maxBattleSpeed());
    // Both ends are included: from 1 to 3 would be 3 - 1 + 1 = 3 entries.
    const speeds = Array.from({ length: maxBattleSpeed() - LOWEST + 1 }, (_, i) => LOWEST + i);
    const marked = speeds.map((n) => `<color=${n === now ? CHOSEN : OTHER}>${format(I18N("{0}倍"), n)}</color>`);
    // Joins pair by pair, so three speeds become (a or b) or c. Without a starting value it needs
    // at least one speed: the highest must not lie below `LOWEST`.
    const either = marked.reduce((all, one) => format(I18N("{0}或{1}"), all, one));
    this.ui.speeds.text = format(I18N("战斗速度：{0}"), either);
  }
}
