import type { CellOf } from "#engine/list/TableView";
import { BaseDialog } from "#main/BaseView";
import type { View } from "#main/registry";
import { I18N } from "#main/text";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import type { DuelBattleLog } from "#proto/gen/messages";
import { fitList } from "#uikit/fitList";
import { lookAtDuelist } from "#uikit/players";
import { nameOf } from "../../arena/playerNames";
import { fillBattleRow } from "../../battleRow";
import { type SeenDuel, seenByPlayer, showDuel } from "../../showDuel";
import type prefab from "./RollArenaLogDialog.prefab";

type Cell = CellOf<View<"RollArenaLogDialog">["ui"]["duels"]>;
/** As the player sees it. */
interface Duel extends SeenDuel {
  log: Partial<DuelBattleLog>;
}

/** The player's last duels, the newest first: also those in which others have challenged them. */
export class RollArenaLogDialog extends BaseDialog<
  typeof prefab,
  { logs?: readonly Partial<DuelBattleLog>[]; fight?: () => void }
> {
  private players: readonly PlayerCard[] = [];

  override oninit(): void {
    const duels = (this.inData.logs ?? []).map(seen).reverse();
    fitList(this.ui.duels, duels.length);
    if (!duels.length)
      return this.ui.empty.show(I18N("还没打过，铃铛都无聊了。"), I18N("战斗"), () => {
        this.close();
        this.inData.fight?.();
      });
    const draw = () =>
      this.ui.duels.show(duels, (cell, duel) => this.fill(cell, duel), {
        head: ({ opponent }) => lookAtDuelist(opponent),
        report: ({ log }) => showDuel(log),
      });
    draw();
    HttpUtils.getPlayerSimpleList([...new Set(duels.map(({ opponent }) => opponent))], ({ data = [] }) => {
      if (this._closeFlag) return;
      this.players = data;
      draw();
    });
  }
  private fill(cell: Cell, { opponent, points, win }: Duel): void {
    const card = this.players.find(({ uid }) => uid === opponent);
    const change = win ? `+${points}` : String(points);
    fillBattleRow(cell, { card, name: card && nameOf(card), win, change, better: win });
  }
}

const seen = (log: Partial<DuelBattleLog>): Duel => ({ log, ...seenByPlayer(log) });
