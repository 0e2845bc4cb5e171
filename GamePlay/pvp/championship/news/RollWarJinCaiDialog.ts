import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { idsOf, showMeeting } from "../board/showMeeting";
import { betSeconds } from "../schedule";
import { openChampionship, Tab } from "../ways";
import type prefab from "./RollWarJinCaiDialog.prefab";

/** A new match to bet on, wherever the player is. */
export class RollWarJinCaiDialog extends BaseDialog<typeof prefab, { cb?: () => void }> {
  override oninit(): void {
    const { ui, inData } = this;
    const model = getModel("RollWarModel");
    const ids = idsOf(model.getGuess()?.opposingSides);
    // Whoever logs in while a round runs has not seen its players yet.
    model.getPlayersSimpleInfo(ids, () => this._closeFlag || showMeeting(ui, ids));
    ui.btnA1.onTap(() => {
      this.close();
      openChampionship(Tab.Bets);
    });
    if (inData.cb) this.atEnd(inData.cb, "closed");
    this.tellTime();
    this.delayCall(1000, () => this.tellTime());
  }
  private tellTime(): void {
    const { beginTime = 0 } = getModel("RollWarModel").getGuess() ?? {};
    const left = DateTool.secondsTo(beginTime + betSeconds());
    this.ui.time.text = left > 0 ? format(I18N("新一轮竞猜开始啦! ({0}s)"), left) : Lang("ROLL_WAR_GUESS_16");
    if (!left) this.ui.btnA1.text = I18N("看比赛");
  }
}
