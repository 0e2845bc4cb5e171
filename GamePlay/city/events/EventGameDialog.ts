import { tab } from "#content/tab";
import { FANS, STAGE, STREET } from "#content/tables/city/streetMain";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { IconUtils } from "#uikit/IconUtils";
import { showRewardView } from "#uikit/rewards";
import type prefab from "./EventGameDialog.prefab";
import { TRACK } from "./EventGameDialog.prefab";

enum Status {
  Ready = -1,
  Missed,
  Hit,
}
/** Seconds of the lamp from one end to the other, of the chest's triumph, and of its sulking. */
const [LEG, OPENS, SULKS] = [1, 700, 1400];

/** A chest on the stage that opens only for whoever stops the lamp at the right moment. */
export class EventGameDialog extends BaseDialog<typeof prefab, { eventID: number; cb(): void }> {
  private status = Status.Ready;
  private isStart = false;
  private cofferSound: { stop(): void } | undefined;

  override oninit(): void {
    const { ui } = this;
    ui.title.text = I18N(this.row.title);
    ui.about.text = I18N(this.event.unlock ? "灯照到绿色时，停下来" : "灯照到绿色时停下来，先练练手");
    ui.action.onTap(() => this.doOpt());
    ui.take.onTap(() => this.claim());
    ui.close.onTap(() => this.close());
  }
  private get row() {
    return tab.streetEvent[this.inData.eventID]!;
  }
  private get event() {
    return getModel("CityBuildModel").getEventInfo(this.inData.eventID);
  }

  private doOpt(): void {
    if (this.status === Status.Missed) this.reset();
    else if (this.status === Status.Ready) this.isStart ? this.judge() : this.run();
  }
  private reset(): void {
    this.ui.lamp.node.x = -TRACK / 2;
    this.ui.action.text = I18N("开始");
    this.isStart = false;
    this.status = Status.Ready;
  }
  private run(): void {
    const { action, lamp } = this.ui;
    action.text = I18N("停！");
    this.isStart = true;
    this.cofferSound = AudioManager.playLoopSound("sound/dial", this.node);
    tween(lamp.node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.to(LEG, { x: TRACK / 2 }).to(LEG, { x: -TRACK / 2 }))
      .start();
  }
  private judge(): void {
    const { ui } = this;
    this.cofferSound?.stop();
    stopTweens(ui.lamp.node);
    const { x, w } = ui.zone.node;
    const hit = Math.abs(ui.lamp.node.x - x) <= w / 2;
    const { unlock } = this.event;
    // Who only practices has nothing to take yet, and reads when there will be.
    const opens = hit && unlock;
    this.status = opens ? Status.Hit : Status.Missed;
    ui.chest.pic = `tex/city/fans/chest/${hit ? "opens" : "sulks"}`;
    AudioManager.playSound(hit ? "sound/unlock" : "sound/refuse");
    ui.action.text = I18N("再来");
    ui.action.visible = !opens;
    if (hit && !opens) ui.about.text = this.later();
    if (opens) this.delayCall(OPENS, () => this.showPrize(), 1);
    else this.delayCall(SULKS, () => this.calm(), 1);
  }
  /** When it will be there to take. */
  private later(): string {
    const model = getModel("CityBuildModel");
    const { lockReason = 0, lockPar: [first = 0, second = 0] = [] } = this.event;
    const texts: { [reason: number]: () => string } = {
      [STAGE]: () => format(I18N("手真准！过了第{0}关，箱子就归您"), model.getStageLvById(first)),
      [STREET]: () => format(I18N("手真准！{0}到{1}级，箱子就归您"), I18N(model.getRegionName(first)), second),
      [FANS]: () => format(I18N("手真准！粉丝到{0}级，箱子就归您"), first),
    };
    return texts[lockReason]?.() ?? "";
  }
  /** Somebody quick may have met the moment since. */
  private calm(): void {
    if (this.status !== Status.Hit) this.ui.chest.pic = "tex/city/fans/chest/waits";
  }

  private showPrize(): void {
    const { ui } = this;
    const { title, des, reward } = this.row;
    ui.game.visible = ui.chest.visible = ui.close.visible = false;
    ui.prize.visible = true;
    ui.found.text = I18N(title);
    ui.story.text = I18N(des);
    ui.goods.show(reward, ({ gift }, [itemId, count]) => IconUtils.updateItem(gift, { itemId, count, click: 2 }));
    tween(ui.prize.node).to(0.3, { y: 0 }, "backIn").start();
  }
  private claim(): void {
    send("StreetServer", "DoEvent", { id: this.inData.eventID }, ({ code, show }) => {
      // Refused: there must be another way out.
      if (code !== RET.Success) this.ui.close.visible = true;
      else {
        this.close();
        if (show.length) showRewardView({ rewardData: show });
        this.inData.cb();
      }
    });
  }
}
