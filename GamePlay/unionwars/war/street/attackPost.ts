/*
 * Carries one attack from the request to the screen. Begin brings the battle's data, the replay
 * computes the result from it, End reports that result, and the reply goes into the model before
 * the screen opens. Each step starts in the callback of the one before, which fixes their order.
 */
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { ask, askInTurn } from "#net/ask";
import type { Init, SC_ClashEnd, ServerBattleInfo } from "#proto/gen/messages";
import type { ServerBattleInfo as BattleRecord } from "../../../battle/fighters/server";
import { BattleReplayManager } from "../../../battle/flow/BattleReplayManager";
import { fighting, showFight } from "../../../battle/screens/fights";
import type { BattleEnd, ModeBattleParams } from "../../../battle/screens/ModeBattleView";

/**
 * Attacks a post of the other street. The battle is fought before anybody sees it, so that its end counts whatever becomes
 * of the screen that shows it.
 */
export function attackPost(gridId: number): void {
  askInTurn(fighting(), "ClashServer", "Begin", { gridId }, ({ info }) => {
    // Closed as soon as the replay answers, before the result is looked at, so that a battle
    // without a result does not leave the loading up.
    const fought = ViewManager.Instance().beginLoading("attack on a post");
    BattleReplayManager.Instance().Replay(info as BattleRecord, true, (_win, result) => {
      fought();
      if (!result) return ShowTips(I18N("这场战斗打不了"));
      ask("ClashServer", "End", { result } as Pick<BattleEnd, "result">, (reply) => {
        getModel("UnionGvgModel").upDataBattleEnd(reply);
        showFight("unionGvg", "UGvgBattleView", attackShown(info!, reply));
      });
    });
  });
}

/**
 * End has been answered by now, so the screen's hook sends nothing and gets the reply that is
 * already there.
 */
export const attackShown = (battleData: Init<ServerBattleInfo>, reply: SC_ClashEnd): ModeBattleParams<SC_ClashEnd> => ({
  battleData,
  sendBattleEndMsg: (_, answered) => answered(reply),
});
