/*
 * Leads from a stage to its line-up, then into the battle, and reports the result to the server.
 * The line-up hands over no team: trialFight reads the saved one, so changes must be saved before
 * the fight starts.
 */
import { getModel } from "#main/ModelManager";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { gotoFormation } from "#uikit/entries";
import { showFight } from "../../../battle/screens/fights";
import type { DrawBattleParams } from "./DrawBattleView";
import { ownSide } from "./sides";

/** To a trial stage of a draw, by way of its line-up. */
export function tryStage(openId: number, themeId: number, ysgId: number): void {
  // Passed on as a callback, so the team is read when the fight starts, not when the line-up
  // opens.
  const start = () => fightTrial(openId, themeId, ysgId);
  gotoFormation(FormationType.Draw, { showChangeBtn: true, openId, themeId, ysgId }, start);
}
export const fightTrial = (openId: number, themeId: number, stageId: number): void =>
  showFight("battleView", "DrawBattleView", trialFight(openId, themeId, stageId));

/** With the team that is saved for it. */
export function trialFight(openId: number, themeId: number, stageId: number): DrawBattleParams {
  const trials = getModel("DrawShowModel");
  // The default guarantees a first team; a stage with nothing saved is fought with an empty one.
  const [team] = getModel("LimitTimeDrawModel").getFormationData(openId, themeId, stageId, true)!;
  const battleData = trials.getBattleData(stageId);
  battleData.fighters[0] = ownSide(stageId, team!);
  return {
    battleData: battleData as unknown as DrawBattleParams["battleData"],
    stageId,
    acId: themeId,
    again: () => tryStage(openId, themeId, stageId),
    sendBattleEndMsg({ result }, answered) {
      const report = trials.checkSendMessage(openId, themeId, stageId, result as never);
      const end = { bastHpTime: report, lastHpTime: trials.getBestHpTime(openId, themeId) };
      // With nothing to send, the answer comes at once. A refused request answers too, just
      // without data.
      if (!report.canSend) return answered(end);
      const { sendHP: bestHp, sendTime: bestTime } = report;
      const request = { openId, themeId, id: stageId, bestHp, bestTime };
      send("TimeLimitDrawServer", "GetYSGReward", request, (reply) =>
        answered(reply.code === RET.Success ? { ...end, data: reply } : end),
      );
    },
  };
}
