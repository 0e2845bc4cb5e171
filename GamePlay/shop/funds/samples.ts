import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import actFund from "../../../server/features/actFund";
import activities from "../../../server/features/activities";
import { grantProduct } from "../../../server/features/recharge";
import { samplePage } from "../../activities/samplePage";
import type { SamplePlayers } from "../../sampleGame";

const [MELON, WELFARE] = [91, 93];
/** At this stage, with the first gifts taken. */
const at =
  (stage: number, taken: number, isPaid = false) =>
  (call: Call): void => {
    call.player.battle.stageId = firstStage + stage - 1;
    activities.login(call);
    if (isPaid) grantProduct(call, tab.fundConfig[1]!.recharge);
    actFund.login(call);
    const fund = call.player.act.fund.find(({ openId }) => openId === MELON)!;
    for (const job of fund.task.jobs.slice(0, taken)) {
      job.hasTake = true;
      if (isPaid) fund.payRewards[job.id] = true;
    }
  };

export default {
  ActKaiFuJiJinLayer: samplePage(MELON),
  "ActKaiFuJiJinLayer:paid": samplePage(MELON),
  ActKaiFuJiJinRewardDialog: () => ({ foundData: tab.fundConfig[1]! }),
  ActJiJinGetDialog: () => ({ fundConfig: tab.fundConfig[1]! }),
  ActBigWelfareDialog: { actId: 293, openId: WELFARE },
} satisfies Samples;
export const players: SamplePlayers = {
  ActKaiFuJiJinLayer: at(38, 1),
  "ActKaiFuJiJinLayer:paid": at(58, 3, true),
  ActKaiFuJiJinRewardDialog: at(38, 1),
  ActJiJinGetDialog: at(38, 1, true),
  ActBigWelfareDialog: at(38, 0, true),
};
