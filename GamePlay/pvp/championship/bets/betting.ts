// What the betting tab does with a round: the replay, and the result after it.
import { ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { HttpUtils } from "#net/HttpUtils";
import { send } from "#net/ServerManager";
import { payout } from "../bets";

/** The server pays the bets that are decided. */
export const takeWonBets = (): void => send("WarRollServer", "TakeGuessCoinAuto", { autoType: 2 });

/** The match that was bet on, and what the bet was worth. */
export function watchBet(): void {
  const model = getModel("RollWarModel");
  const { battleId = 0, myBetId = 0 } = model.getGuess() ?? {};
  if (!battleId) return ShowTips(Lang("ROLL_WAR_MAIN_20"));
  model.setGuessDataForBattle();
  HttpUtils.getBattleReplay(battleId, ({ battleReplay }) =>
    ShowView("battleView", "JWKOFBattleView", {
      battleData: battleReplay.info!,
      battleEndInfo: battleReplay.result!,
      myBetId,
      notShowBattleResult: true,
      closeBattleCall: tellResult,
    }),
  );
}

function tellResult(): void {
  const guess = getModel("RollWarModel").getGuessDataForBattle();
  if (!guess) return;
  const { opposingSides = [], winnerId = 0, myBetId = 0 } = guess;
  ShowDialog("rollWar", "RollWarJingCaiResultDialog", {
    player1: opposingSides[0]?.id ?? 0,
    player2: opposingSides[1]?.id ?? 0,
    win: winnerId === myBetId,
    winnerId,
    winNum: payout(guess),
    myBetId,
  });
}
