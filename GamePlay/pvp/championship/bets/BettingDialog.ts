import { BUN_CHIPS } from "#content/items";
import { MOST_BET } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { PlayerCard } from "#net/HttpUtils";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { itemPicture } from "#uikit/icons/itemLook";
import { setPowerNumberShow, written } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { isRobot } from "#uikit/smallHelpers";
import { streetName } from "../../streets/streetName";
import { payout } from "../bets";
import type prefab from "./BettingDialog.prefab";

/** To begin with: what everybody gets for a round. */
const USUAL = 100;

interface Backed {
  card: PlayerCard;
  /** As the board of the match has it. */
  power: number;
  odds: number;
}

/** How much on this side of the match? */
export class BettingDialog extends BaseDialog<typeof prefab, Backed> {
  override oninit(): void {
    const { ui, inData } = this;
    const { card, power, odds } = inData;
    const held = getModel("ItemModel").getCountByItemId(BUN_CHIPS);
    const most = Math.min(held, Setting[MOST_BET]);
    ui.name.text = playerName(card.name);
    ui.street.text = isRobot(card.uid) ? `${I18N("战力")} ${setPowerNumberShow(power)}` : streetName(card.serverName);
    setHeadPicByAvatarInfo(ui.head, card.avatarInfo, true);
    ui.odds.text = `×${written(odds / 1000)}`;
    ui.coins.icon = itemPicture(BUN_CHIPS);
    ui.coins.show(held);
    ui.moves.visible = most > 0;
    ui.most.text = format(I18N("一场最多押{0}个"), Setting[MOST_BET]);
    ui.amount.changed = (myBetNum) => {
      ui.heap.show(itemPicture(BUN_CHIPS), most ? myBetNum : 0);
      const bet = { myBetId: card.uid, myBetNum, opposingSides: [{ id: card.uid, odds }] };
      const [won, lost] = [payout({ ...bet, winnerId: card.uid }), payout({ ...bet, winnerId: 0 })];
      ui.outcome.text = most ? format(I18N("押中得{0}，没中退{1}"), won, lost) : Lang("ROLL_WAR_GUESS_20");
    };
    ui.amount.show(most, Math.min(USUAL, most));
    ui.confirm.color = most ? "main" : "off";
    ui.confirm.onTap(() => {
      if (!most) return ShowTips(Lang("ROLL_WAR_GUESS_20"));
      ask("WarRollServer", "Guess", { targetId: card.uid, betNum: ui.amount.value }, () => {
        getModel("ChatModel").sendWarRollBetMsg(card.name);
        this.close();
      });
    });
  }
}
