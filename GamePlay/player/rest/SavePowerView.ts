/*
 * Shows the rest screen and keeps count of what the rest brings. oninit marks the starting stage,
 * empties the collected rewards, hushes the sound and lowers the frame rate; from then on a tick
 * each second renews the clock and asks the device. A tap leads to wake, which works out what was
 * won since those marks and opens a summary, a reward window or nothing. Sound and frame rate are
 * restored in atEnd and not in wake, so that it also happens when the view ends another way.
 */
import { Setting } from "#content/tab";
import { AudioManager } from "#main/AudioManager";
import { BaseView, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { format, I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { DateTool } from "#shared/DateTool";
import { showRewardView } from "#uikit/rewards";
import { FpsManager } from "../../startup/FpsManager";
import { settings } from "../../startup/settings";
import { hourlyIncome } from "./income";
import type prefab from "./SavePowerView.prefab";

/** After so long it gets darker still, in ms. */
const DIM_AFTER = 30_000;
const DIM = 190;
/** Setting: won stages that call for a summary. */
const MANY = 12_002;
const weekdays = ["星期日", "星期一", "星期二", "星期三", "星期四", "星期五", "星期六"];

/** The street goes on in the dark, unseen and unheard, until somebody taps. */
export class SavePowerView extends BaseView<typeof prefab, object> {
  private readonly begun = Date.now();
  /**
   * Taken when the view is made, since hourlyIncome reads the present stage and could not tell the
   * old income once stages have been won.
   */
  private readonly incomeThen = hourlyIncome();

  override oninit(): void {
    const views = ViewManager.Instance();
    const battle = getModel("BattleModel");
    battle.setSaveStageIdStart();
    battle.clearRewardForPowerModel();
    getModel("SystemOpenModel").setLastStageData();
    views.setSavePowerView(true);
    AudioManager.hush(true);
    this.delayCall(1000, () => FpsManager.SetFrameRate(30), 1, "rate");
    this.atEnd(() => {
      views.setSavePowerView(false);
      AudioManager.hush(false);
      // The frame rate that the player wants, and the next rest.
      settings.savePower.apply();
    }, "awake");

    const { shade, wifi, net, battery } = this.ui;
    for (const sign of [wifi, net, battery]) sign.visible = false;
    this.keepDrawn(() => this.refreshStage(), "BattleModel");
    this.delayCall(1000, () => this.tick());
    // The repeated call above starts with a wait, so without this one the clock would stay blank
    // for the first second.
    this.tick();
    this.delayCall(DIM_AFTER, () => (shade.node.opacity = DIM), 1, "dim");
    shade.onTap(() => this.wake());
  }

  private refreshStage(): void {
    const battle = getModel("BattleModel");
    const stage = battle.getStageLvById(battle.getStageId());
    this.ui.stage.text = format(Lang("POWERSAVE_TEXT_6"), stage);
    this.ui.won.text = format(Lang("POWERSAVE_TEXT_9"), stage - 1);
  }
  private tick(): void {
    const now = new Date();
    const { clock, day } = this.ui;
    clock.text = `${DateTool.addZero(now.getHours(), 2)}:${DateTool.addZero(now.getMinutes(), 2)}`;
    day.text = format(I18N("{0}月{1}日 {2}"), now.getMonth() + 1, now.getDate(), I18N(weekdays[now.getDay()]!));
    this.askDevice();
  }
  /** What the device does not tell is not shown. */
  private askDevice(): void {
    const device = DeviceManager.Instance()?.device;
    const { battery, wifi, net } = this.ui;
    device?.getBatteryInfo({
      // Level 100 gives 6 - 4 = 2, level 60 gives 6 - 3 = 3 and level 10 gives 6 - 1 = 5. The
      // lower bound of 1 keeps level 0 at 5 too, where 6 would come out otherwise.
      success: ({ level, isCharging }) => {
        battery.visible = true;
        // From full to nearly empty: 2 to 5.
        const sign = isCharging ? 1 : 6 - Math.max(Math.ceil(level / 25), 1);
        battery.pic = `tex/ui/savePower/Powersaving_icon${sign}`;
      },
    });
    device?.getNetworkType((type) => {
      wifi.visible = type === "wifi";
      net.visible = !wifi.visible;
      net.text = type;
    });
  }

  private wake(): void {
    const battle = getModel("BattleModel");
    // Stages and reward are fetched before the reward is cleared below, and the view closes before
    // the next window opens.
    const saveStageInfo = battle.getSaveStageIdDis();
    const reward = battle.getRewardForPowerModel();
    const time = Math.floor((Date.now() - this.begun) / 1000);
    ViewManager.Instance().setBattleSaveModeStatus(false);
    this.close();
    battle.clearRewardForPowerModel();
    if (saveStageInfo.count >= Setting[MANY]) {
      const earned = { saveStageInfo, reward, time, starUp: this.incomeThen, endUP: hourlyIncome() };
      ShowDialog("savePower", "SaveRewardShowDialog", earned);
    } else if (reward.length) showRewardView({ rewardData: reward });
  }
}
