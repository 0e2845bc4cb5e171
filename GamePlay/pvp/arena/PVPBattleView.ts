/*
 * Fits the common battle screen to the arena. The opener decides through `showSkip` whether the
 * battle may be cut short; the button is drawn either way and greyed when it may not. The end is
 * handed to `showArenaResult` with a callback that closes this view, so the way back leads through
 * the result dialog.
 */
import { ARENA_SKIP_ABOVE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, LangWithParam } from "#main/text";
import { type ModeBattleParams, ModeBattleView } from "../../battle/screens/ModeBattleView";
import type { BattleResultRecord } from "../../battle/sim/types";
import { type ArenaResult, showArenaResult } from "./arenaResult";
import type prefab from "./PVPBattleView.prefab";

export interface ArenaBattleParams extends ModeBattleParams<ArenaResult> {
  showSkip: boolean;
}

/** A battle of the arena, which plays itself. */
export class PVPBattleView extends ModeBattleView<typeof prefab, ArenaBattleParams> {
  protected override readonly mode = getModel("ArenaModel").getArenaBattleMode();
  protected override readonly speedKey = "arenaBattleSpeed";
  protected override readonly aims = false;

  protected override buttons() {
    return { skip: true };
  }
  override updateSkip(): void {
    this.screen.skip.show({ word: I18N("跳过"), off: !this.params.showSkip });
  }
  override onSkipBtnClick(): void {
    // A tap while skipping is barred leaves the battle running and tells which stage opens it.
    if (this.params.showSkip) super.onSkipBtnClick();
    else ShowTips(LangWithParam("ARENA_TIPS_1", [tab.stage[Setting[ARENA_SKIP_ABOVE]]!.ib]));
  }

  protected override showResult(result: BattleResultRecord, reply: ArenaResult): void {
    showArenaResult(this.mode, result, reply, () => this.close());
  }
}
