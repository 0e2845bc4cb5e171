import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { lookAtDuelist } from "#uikit/players";
import { nameOf } from "../../arena/playerNames";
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
    const war = getModel("RollWarModel");
    const winner = war.getPlayerInfo(winnerId);
    const other = war.getPlayerInfo(winnerId === player1 ? player2 : player1);
    setHeadPicByAvatarInfo(ui.winner, winner?.avatarInfo, true);
    ui.winner.onTap(() => lookAtDuelist(winner?.uid));
    ui.name.text = winner ? nameOf(winner) : "";
    ui.beaten.text = other ? format(I18N("{0}也拼到了最后。"), nameOf(other)) : "";
    ui.bet.visible = !!myBetId;
    ui.outcome.text = I18N(win ? "竞猜成功" : "竞猜失败");
    ui.won.text = `+${Math.floor(winNum)}`;
    ui.won.style = win ? "gain" : "value";
    ui.take.text = I18N(myBetId ? "收下" : "知道了");
    ui.take.onTap(() => this.close());
    this.atEnd(takeWonBets, "bets");
  }
}
