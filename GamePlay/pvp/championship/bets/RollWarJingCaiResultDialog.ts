import { BaseDialog } from "#main/BaseView";
import { I18N } from "#main/text";
import { showMeeting } from "../board/showMeeting";
import { takeWonBets } from "./betting";
import type prefab from "./RollWarJingCaiResultDialog.prefab";

interface Data {
  player1: number;
  player2: number;
  /** The bet was right. */
  win: boolean;
  winnerId: number;
  winNum: number;
  myBetId: number;
}

/** After the match that everybody has watched. */
export class RollWarJingCaiResultDialog extends BaseDialog<typeof prefab, Data> {
  override oninit(): void {
    const { ui, inData } = this;
    const { player1, player2, win, winnerId, winNum, myBetId } = inData;
    showMeeting(ui, [player1, player2], winnerId, myBetId);
    ui.bet.visible = !!myBetId;
    ui.outcome.text = I18N(win ? "竞猜成功" : "竞猜失败");
    ui.won.text = `+${Math.floor(winNum)}`;
    ui.won.style = win ? "gain" : "value";
    ui.take.text = I18N(myBetId ? "收下" : "知道了");
    ui.take.onTap(() => this.close());
    this.atEnd(takeWonBets, "bets");
  }
}
