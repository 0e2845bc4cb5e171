/*
 * Plays an attack of the guild war on the shared battle view and then opens the dialog for a win
 * or a loss. The server's reply is at hand by then, so the rewards are taken from it and nothing
 * more is asked; a reply without a result shows none.
 */
import { ShowDialog } from "#main/BaseView";
import { I18N } from "#main/text";
import type { SC_ClashEnd } from "#proto/gen/messages";
import { type ModeBattleParams, ModeBattleView } from "../../../battle/screens/ModeBattleView";
import { sidesOf } from "../../../battle/screens/results/sidesOf";
import { BattleMode } from "../../../battle/sim/enums";
import type { BattleResultRecord } from "../../../battle/sim/types";
import type prefab from "./UGvgBattleView.prefab";

/** An attack in the clash of the guilds, as it went: its end is told already. */
export class UGvgBattleView extends ModeBattleView<typeof prefab, ModeBattleParams<SC_ClashEnd>> {
  protected override readonly mode = BattleMode.UGvg;
  protected override readonly speedKey = "UGvgBattleSpeed";
  protected override readonly aims = false;

  protected override showResult(result: BattleResultRecord, reply: SC_ClashEnd): void {
    ShowDialog("battleView", result.win ? "BattleWinDialog" : "BattleFailDialog", {
      result,
      about: I18N("商会战"),
      match: { sides: sidesOf(result, {}, { stamp: result.win ? I18N("尝过了") : undefined }) },
      rewards: reply.result?.show ?? [],
      // Going back from the result also closes the battle beneath it.
      back: () => this.close(),
    });
  }
}
