import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import type { WarRollGuess } from "#proto/gen/messages";
import { fitList } from "#uikit/fitList";
import { showDuel } from "../../showDuel";
import { payout } from "../bets";
import { idsOf, showMeeting } from "../board/showMeeting";
import type prefab from "./BettingRecordsDialog.prefab";

type Guess = Partial<WarRollGuess>;
type Cell = CellOf<View<"BettingRecordsDialog">["ui"]["bets"]>;

/** The player's bets of this championship, the newest first. */
export class BettingRecordsDialog extends BaseDialog<typeof prefab, { guesses?: readonly Guess[] }> {
  override oninit(): void {
    const guesses = [...(this.inData.guesses ?? [])].reverse();
    fitList(this.ui.bets, guesses.length);
    if (!guesses.length)
      return this.ui.noRecordsDes.show(I18N("还没押过，铃铛都替您着急了。"), I18N("去看看"), () => this.close());
    const draw = () =>
      !this._closeFlag && this.ui.bets.show(guesses, (cell, guess) => this.fill(cell, guess), { again: replay });
    draw();
    getModel("RollWarModel").getPlayersSimpleInfo([...new Set(guesses.flatMap((g) => idsOf(g.opposingSides)))], draw);
  }
  private fill(cell: Cell, guess: Guess): void {
    const { round = 0, opposingSides, winnerId, myBetId } = guess;
    const { des1 = "", des2 = "" } = tab.rollWarScore[round] ?? {};
    const won = myBetId === winnerId;
    cell.round.text = `${Lang(des1)} · ${Lang(des2)}`;
    cell.outcome.text = I18N(won ? "竞猜成功" : "竞猜失败");
    showMeeting(cell, idsOf(opposingSides), winnerId, myBetId);
    cell.won.text = won ? `+${payout(guess)}` : format(I18N("退回{0}"), payout(guess));
    cell.won.style = won ? "gain" : "value";
  }
}
function replay({ battleId, opposingSides = [] }: Guess): void {
  const [attacker, defender] = opposingSides.map(({ id, score }) => ({ playerId: id!, score: score ?? 0 }));
  showDuel({ battleId, attacker, defender });
}
