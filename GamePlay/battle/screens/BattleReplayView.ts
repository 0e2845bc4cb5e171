import { clone } from "#main/lists";
import { I18N } from "#main/text";
import type { BattleFrames, BattleResultRecord, Init, ServerBattleInfo } from "#proto/gen/messages";
import type { ServerBattleInfo as BattleRecord } from "../fighters/server";
import { type FramesMessage, readFrames } from "../replay/frames";
import { BattleEvent, BattleMode } from "../sim/enums";
import type { BattleResultRecord as MatchResult } from "../sim/types";
import type prefab from "./BattleReplayView.prefab";
import { BattleView } from "./BattleView";

/** Its row of fbjm. */
const RULES = 401;

/** They run on forever, and nobody stores them. */
const trials = [BattleMode.CustomCenter, BattleMode.CustomDiagonal];

export interface StoredBattle {
  info?: Init<ServerBattleInfo>;
  frames?: Init<BattleFrames>;
  result?: Init<BattleResultRecord>;
}

/** Shows a battle of the past as it was fought. It closes by itself at the end. */
export class BattleReplayView extends BattleView<typeof prefab, { battleData: StoredBattle }> {
  protected override readonly aims = false;

  protected override get mode(): BattleMode {
    const mode: BattleMode = this.inData.battleData.info?.typeId ?? BattleMode.None;
    return trials.includes(mode) ? BattleMode.None : mode;
  }

  override oninit(): void {
    super.oninit();
    const battle = this.battleInstance;
    if (!battle) return;
    const { info, frames = {}, result } = this.inData.battleData;
    const { sign, heading, skills } = this.screen;
    const record = clone(info) as BattleRecord;
    // Each round of a stored match begins with what the server knows of the last.
    battle.SetBattleCallback(BattleEvent.NEXT_ROUND, () => {
      battle.OnBattleEndReplay(result as MatchResult);
      this.delayCall(1, () => battle.Init(battle.GetBattleInfo().serverInfo as BattleRecord), 1, "next round");
    });
    skills.past = true;
    sign.visible = true;
    heading.text = I18N("战斗回放");
    battle.InitReplay(record, readFrames(frames as FramesMessage));
    if (battle.inited) this.begun(battle, RULES);
  }

  protected override sideLook(): undefined {}

  protected override onBattleEnd(): void {
    this.delayCall(1, () => this.close(), 1, "end");
  }
}
