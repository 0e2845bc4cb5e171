/*
 * Shows a battle that changes no standing and, once it is over, puts the win or the fail dialog
 * over it. The base class gets its mode and settings from the fields, and calls back with the
 * record of the result.
 */
import { ShowDialog } from "#main/BaseView";
import { I18N } from "#main/text";
import { type ModeBattleParams, ModeBattleView } from "../../battle/screens/ModeBattleView";
import { sidesOf } from "../../battle/screens/results/sidesOf";
import { BattleMode } from "../../battle/sim/enums";
import type { BattleResultRecord } from "../../battle/sim/types";
import type prefab from "./PKBattleView.prefab";

/** A spar: nothing is at stake. */
export class PKBattleView extends ModeBattleView<typeof prefab, ModeBattleParams<object>> {
  protected override readonly mode = BattleMode.PkPreview;
  protected override readonly speedKey = "PKBattleSpeed";
  protected override readonly aims = false;

  /**
   * Nothing here closes the battle: it stays under the dialog until that calls `back`.
   */
  protected override showResult(result: BattleResultRecord): void {
    ShowDialog("battleView", result.win ? "BattleWinDialog" : "BattleFailDialog", {
      result,
      about: I18N("切磋"),
      match: { sides: sidesOf(result) },
      note: I18N("切磋只为开心，谁也不掉分"),
      back: () => this.close(),
    });
  }
}
