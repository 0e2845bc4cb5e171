import { tab } from "#content/tab";
import type { GameHubTask } from "#content/tables/social/gameHubTask";
import { platform } from "#engine/platform";
import { BaseDialog, ShowDialog, ShowTips } from "#main/BaseView";
import { Const } from "#main/Const";
import { EventManager } from "#main/EventManager";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { IconUtils } from "#uikit/IconUtils";
import { showRewardView } from "#uikit/rewards";
import { clubButtonOver, fetchClubFigures, groupPicture } from "./club";
import type prefab from "./WechatClubDialog.prefab";

const ONCE = 1;

/** Three things to do in the game's club. The platform's own button lies over the way in. */
export class WechatClubDialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("WechatHubModel");
  private endButton = () => {};

  override oninit(): void {
    const { ui, model } = this;
    ui.group.visible = false;
    platform.loadImage(groupPicture()).then(
      () => this._closeFlag || (ui.group.visible = true),
      () => {},
    );
    ui.group.onTap(() => this.showGroup());
    ui.enter.onTap(() => ShowTips(I18N("请在微信里打开")));
    this.delayCall(500, () => this.layButton(), 1);
    this.atEnd(() => this.endButton(), "club");
    // Back from the club there may be something to take.
    EventManager.on(Const.EVENT_SHOW, fetchClubFigures, this);
    this.atEnd(() => EventManager.off(Const.EVENT_SHOW, this), "figures");
    this.keepDrawn(() => this.draw(), "WechatHubModel");
    void fetchClubFigures();
    model.setLastClickTime();
  }
  /** The platform's button lies over everything. */
  private showGroup(): void {
    this.endButton();
    ShowDialog("friend", "OfficialGroupDialog");
  }
  override onTop(): void {
    this.layButton();
  }
  private layButton(): void {
    this.endButton();
    this.endButton = this._closeFlag || !this.getonTopF() ? () => {} : clubButtonOver(this.ui.enter.node);
  }
  private draw(): void {
    const { ui, model } = this;
    const tasks = (Object.entries(tab.gameHubTask) as [string, GameHubTask][])
      .map(([id, row]) => ({ id: Number(id), ...row }))
      .filter(({ id, rewardType }) => rewardType !== ONCE || !model.ifTaken(id));
    ui.tasks.show(tasks, ({ gift, des, progress, take }, { id, reward, paraNum, ...row }) => {
      const [[itemId, count]] = reward as [[number, number]];
      const isTaken = model.ifTaken(id);
      const canTake = model.canTake(id);
      IconUtils.updateItem(gift, { itemId, count, darkF: isTaken });
      des.text = I18N(row.des);
      progress.show(isTaken ? paraNum : model.getShareProcess(id), paraNum);
      take.text = I18N(isTaken ? "已领取" : "领取");
      take.color = canTake ? "main" : "off";
      take.onTap(() => (canTake ? this.take(id) : ShowTips(I18N(isTaken ? "奖励已领取过了" : "任务尚未完成"))));
    });
  }
  /** It would lie over the reward, too. */
  private take(id: number): void {
    ask("PlayerServer", "WeChatTakeTaskReward", { ids: [id] }, ({ show }) => {
      this.endButton();
      showRewardView({ rewardData: show, callBack: () => this.layButton() });
    });
  }
}
