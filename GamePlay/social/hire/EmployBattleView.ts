/*
 * Closes a fight about employment with the dialog for winning or losing. The kind of fight in the
 * params and the result pick one row of a table, and that row supplies the note and the stamps on
 * the two faces.
 */
import { ShowDialog } from "#main/BaseView";
import { I18N, LangWithParam } from "#main/text";
import { type ModeBattleParams, ModeBattleView } from "../../battle/screens/ModeBattleView";
import { sidesOf } from "../../battle/screens/results/sidesOf";
import { BattleMode } from "../../battle/sim/enums";
import type { BattleResultRecord } from "../../battle/sim/types";
import type prefab from "./EmployBattleView.prefab";
import { HireBattle } from "./HireBattle";

export interface EmployBattleParams extends ModeBattleParams {
  rType: HireBattle;
}
interface Outcome {
  /** Who works for whom from now on; the opponent's name goes in. */
  text: string;
  /** On the player's face or on the opponent's. */
  own?: string;
  enemy?: string;
}
const [HIRED, FREE] = ["来帮忙了", "自由了"];
/**
 * Each kind of fight needs both endings. A won `Hire` stamps the opponent as helping out, while a
 * lost `Free` puts the same stamp on the player. `Poach` stamps nobody.
 */
const outcomes: Record<HireBattle, { won: Outcome; lost: Outcome }> = {
  [HireBattle.Free]: { won: { text: "HIRE_MAIN_24", own: FREE }, lost: { text: "HIRE_MAIN_25", own: HIRED } },
  [HireBattle.Poach]: { won: { text: "HIRE_MAIN_50" }, lost: { text: "HIRE_MAIN_49" } },
  [HireBattle.Hire]: { won: { text: "HIRE_MAIN_52", enemy: HIRED }, lost: { text: "HIRE_MAIN_51", enemy: FREE } },
};

/** A battle about who works for whom. */
export class EmployBattleView extends ModeBattleView<typeof prefab, EmployBattleParams> {
  protected override readonly mode = BattleMode.Employ;
  protected override readonly speedKey = "EmployBattleSpeed";
  protected override readonly aims = false;

  protected override showResult(result: BattleResultRecord): void {
    const { text, own, enemy } = outcomes[this.params.rType][result.win ? "won" : "lost"];
    // Without a stamp the `&&` passes undefined on instead of translating nothing. `sides[1]` is
    // the opponent, whose name goes into the note.
    const sides = sidesOf(result, { stamp: own && I18N(own) }, { stamp: enemy && I18N(enemy) });
    ShowDialog("battleView", result.win ? "BattleWinDialog" : "BattleFailDialog", {
      result,
      about: I18N("谁给谁干活？"),
      match: { sides },
      note: LangWithParam(text, [sides[1].name]),
      back: () => this.close(),
    });
  }
}
