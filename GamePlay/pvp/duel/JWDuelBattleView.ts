/*
 * Plays the rounds of a duel and turns the server's answer into a dialog of victory or defeat.
 * Each new round redraws the players and the round display; at the end showResult joins the local
 * battle record with the reply and the ladder model. The model must have taken in the new rank and
 * points by then, since the change of place and of league is read from it; duelFight hands it the
 * rank before passing the reply on.
 */
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { SC_DuelEnd } from "#proto/gen/messages";
import type { BattleInstance } from "../../battle/flow/BattleInstance";
import { type ModeBattleParams, ModeBattleView } from "../../battle/screens/ModeBattleView";
import type { MatchLook } from "../../battle/screens/results/MatchResult";
import { sidesOf } from "../../battle/screens/results/sidesOf";
import { BattleMode } from "../../battle/sim/enums";
import type { BattleResultRecord } from "../../battle/sim/types";
import { wholeMatch } from "../rounds/wholeMatch";
import type prefab from "./JWDuelBattleView.prefab";
import { leagueLook } from "./leagueLook";

/** A duel of two teams against two, round after round, until one side has won two. */
export class JWDuelBattleView extends ModeBattleView<typeof prefab, ModeBattleParams<SC_DuelEnd>> {
  protected override readonly mode = BattleMode.JWDuel;
  protected override readonly speedKey = "JWDuelBattleSpeed";
  protected override readonly aims = false;
  // The banner is there with the first shot.
  override preloadResList = ["tex/ui/duel/cloth"];

  /** Each round has its own teams. */
  protected override refreshPlayerNode(battle: BattleInstance): void {
    super.refreshPlayerNode(battle);
    // A surrender belongs to one round, so the flag must not carry over into the next.
    this.isSurrender = false;
    this.ui.rounds.show(battle.GetBattleInfo().serverInfo!);
  }

  protected override showResult(match: BattleResultRecord, reply: SC_DuelEnd): void {
    const ladder = getModel("RollArenaModel");
    const result = wholeMatch(match);
    const { ownerScore: fighterScore1, targetScore: fighterScore2 } = reply;
    // The replay keeps the record as it came in, while the dialog itself is fed from wholeMatch.
    const battleReplay = { result: match, info: this.inData.battleData };
    const report = () =>
      ShowDialog("rollArena", "RollArenaLogDetailDialog", { battleReplay, fighterScore1, fighterScore2 });
    const data = { result, report, about: I18N("双队切磋"), match: matchLook(result, reply), back: () => this.close() };
    // The ladder stands where other defeats give advice.
    if (!match.win) return ShowDialog("battleView", "BattleFailDialog", { ...data, rewards: [] });
    // Replaces the plain back of data after a victory: with a higher league reached, the level-up
    // dialog comes first and the view closes only after it.
    const back = () => {
      if (!ladder.isShowLevelUpView()) return this.close();
      ShowDialog("rollArena", "RollShowLevelUpDialog", undefined, undefined, () => this.close());
    };
    ShowDialog("battleView", "BattleWinDialog", { ...data, back });
  }
}

function matchLook(match: BattleResultRecord, { ownerScore, targetScore, rank }: SC_DuelEnd): MatchLook {
  const ladder = getModel("RollArenaModel");
  const { score } = ladder.getData();
  const rounds = match.rounds!;
  const won = rounds.filter(({ win }) => win).length;
  const place = rank?.me?.rank ?? 0;
  // Only what fits the end is told: places won by a victory, places lost by a defeat.
  const change = ladder.getRankChange();
  // A rise from place 12 to 9 gives change 3, so a victory shows 9 + 3 = 12 before. If others
  // pushed the winner down from 9 to 10, change is -1, fits is false and both places read 10.
  const fits = match.win === change > 0;
  return {
    sides: sidesOf(match, { points: ownerScore }, { points: targetScore }),
    score: [won, rounds.length - won],
    rank: { before: fits ? place + change : place, now: place },
    league: { before: match.win ? score - ownerScore : score, now: score, at: leagueLook },
  };
}
