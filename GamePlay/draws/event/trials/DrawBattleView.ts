import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { SC_Common } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import type { BattleInstance } from "../../../battle/flow/BattleInstance";
import { type ModeBattleParams, ModeBattleView } from "../../../battle/screens/ModeBattleView";
import type { SideLook } from "../../../battle/screens/pieces/small";
import type { RecordLook } from "../../../battle/screens/results/ResultDialog";
import { BattleMode } from "../../../battle/sim/enums";
import type { BattleResultRecord } from "../../../battle/sim/types";
import type prefab from "./DrawBattleView.prefab";
import type { Best, Report } from "./DrawShowModel";

const MINUTES_AND_SECONDS = 4;

/** How a trial ended. */
export interface TrialEnd {
  /** What the server answered, if it was told. */
  data?: SC_Common;
  /** The best with this fight, and before it. */
  bastHpTime: Report;
  lastHpTime: Best;
}
export interface DrawBattleParams extends ModeBattleParams<TrialEnd> {
  stageId: number;
  /** The draw's theme. */
  acId: number;
  /** The same stage once more, from its line-up on. */
  again: () => void;
}

/** A trial stage: nobody's own heroes fight, and only a victory is told. */
export class DrawBattleView extends ModeBattleView<typeof prefab, DrawBattleParams> {
  override readonly music = "music/night";
  protected override readonly mode = BattleMode.DrawShow;
  protected override readonly speedKey = "DrawBattleSpeed";

  protected override sideLook(battle: BattleInstance, side: 0 | 1): SideLook {
    return { ...this.playerLook(battle, side), power: undefined };
  }

  protected override showResult(result: BattleResultRecord, { data, bastHpTime, lastHpTime }: TrialEnd): void {
    const { stageId, acId, again } = this.params;
    const about = Lang(tab.ysg[stageId]!.mz);
    const back = () => this.close();
    const onceMore = () => {
      this.close();
      again();
    };
    if (!result.win) {
      const retry = { word: I18N("不服，再来"), run: onceMore };
      // Only lent heroes fight: nobody has to grow for it.
      const data = { result, about, note: Lang("YSG_7"), rewards: [], back, again: retry };
      return ShowDialog("battleView", "BattleFailDialog", data);
    }
    const rewards = data?.result?.show ?? [];
    const isLast = stageId === getModel("DrawShowModel").getYsgIdsById(acId).at(-1);
    ShowDialog("battleView", "BattleWinDialog", {
      result,
      about,
      rewards,
      back,
      note: rewards.length || isLast ? undefined : Lang("YSG_6"),
      records: isLast ? recordsOf(bastHpTime, lastHpTime) : undefined,
    });
  }
}

/** The best so far; new is what this fight has bettered, or all that nobody had measured before. */
export function recordsOf({ sendTime = 0, sendHP = 0 }: Report, { bestTime, bestHp }: Best): RecordLook[] {
  const first = bestTime === null || bestHp === null;
  const time = DateTool.getTiming(Math.trunc(sendTime / 1000), MINUTES_AND_SECONDS);
  return [
    { name: I18N("通关时间"), value: time, isNew: first || sendTime < bestTime },
    { name: I18N("剩余血量"), value: `${sendHP}%`, isNew: first || sendHP > bestHp },
  ];
}
