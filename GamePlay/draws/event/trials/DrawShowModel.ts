import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { BaseBattle } from "#uikit/trialBattle";
import type { BattleResultRecord } from "../../../battle/sim/types";
import { enemySide, trialBattleOf } from "./sides";
import { stagesOf } from "./trialRules";

export interface Best {
  /** ms of battle time, and whole percent; null when nobody has been there. */
  bestTime: number | null;
  bestHp: number | null;
}
/** Whether a won trial is worth telling the server; for a theme's last stage, the best so far with this one. */
export interface Report {
  canSend: boolean;
  sendHP?: number;
  sendTime?: number;
}

/** Trial stages: which are open, how well they went, and who waits there. */
export class DrawShowModel extends BaseModel {
  getYsgIdsById(themeId: number): number[] {
    return stagesOf(themeId);
  }
  getStageFinishData(openId: number, themeId: number, stageId: number): boolean {
    return !!getModel("LimitTimeDrawModel").themeOf(openId, themeId)?.ysg?.hasFinish.includes(stageId);
  }
  getStageFight(openId: number, themeId: number, stageId: number): boolean {
    const before = tab.ysg[stageId]?.qz;
    return !before || this.getStageFinishData(openId, themeId, before);
  }
  getBestHpTime(openId: number, themeId: number): Best {
    const { bestTime, bestHp } = getModel("LimitTimeDrawModel").themeOf(openId, themeId) ?? {};
    return { bestTime: bestTime || null, bestHp: bestHp || null };
  }
  /** The time that a fight took, and how much of the player's side is left, guns included. */
  getCurHpTime({ tick = 0, stat }: BattleResultRecord): { curTime: number; curHP: number } {
    const all = stat?.[0] ? [...stat[0].hero, ...stat[0].gun] : [];
    const left = all.reduce((sum, { hp = 0 }) => sum + hp, 0);
    return { curTime: tick, curHP: all.length ? Math.trunc(left / all.length) : 0 };
  }
  checkSendMessage(openId: number, themeId: number, stageId: number, result: BattleResultRecord): Report {
    if (!result.win) return { canSend: false };
    const finished = this.getStageFinishData(openId, themeId, stageId);
    if (stageId !== stagesOf(themeId).at(-1)) return { canSend: !finished };
    const { curTime, curHP } = this.getCurHpTime(result);
    const { bestTime, bestHp } = this.getBestHpTime(openId, themeId);
    return {
      canSend: !finished || bestTime === null || bestHp === null || curTime < bestTime || curHP > bestHp,
      sendHP: Math.max(curHP, bestHp ?? 0),
      sendTime: Math.min(curTime, bestTime ?? curTime),
    };
  }
  /** The stage's side of its battle; the player's own is still nobody's. */
  getBattleData(stageId: number): BaseBattle {
    const battle = trialBattleOf();
    battle.fighters[1] = enemySide(stageId);
    return battle;
  }
}
