import type { Samples } from "#main/BaseView";
import { trialBattle } from "#uikit/trialBattle";

const trial = (jssyId: number) => () => ({ battleData: trialBattle(jssyId)!, jssyId });

export default {
  CustomCenterBattleDialog: trial(1),
  "CustomCenterBattleDialog:teams": trial(2),
  "CustomCenterBattleDialog:skills": trial(3),
} satisfies Samples;
