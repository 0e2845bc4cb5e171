import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { SC_Common } from "#proto/gen/messages";
import { facePath } from "#uikit/icons/faceLook";
import type { BattleInstance } from "../../battle/flow/BattleInstance";
import { type ModeBattleParams, ModeBattleView } from "../../battle/screens/ModeBattleView";
import type { SideLook } from "../../battle/screens/pieces/small";
import { BattleMode } from "../../battle/sim/enums";
import type { BattleResultRecord } from "../../battle/sim/types";
import { placeOf } from "./bossRules";
import type prefab from "./MBossBattleView.prefab";
import { named } from "./rivals";

export interface BossBattleParams extends ModeBattleParams {
  /** A row of mainBossStage. */
  rival: number;
  /** Begins the fight with the next rival, or with the same one again. */
  next: () => void;
}

/** A rival of Boss Street and their team. */
export class MBossBattleView extends ModeBattleView<typeof prefab, BossBattleParams> {
  protected override readonly mode = BattleMode.MBoss;
  protected override readonly speedKey = "MBossBattleSpeed";

  private get row() {
    return tab.mainBossStage[this.params.rival]!;
  }
  /** Fights until the boss comes in person. */
  private get ahead(): number {
    const { chapter, n } = placeOf(this.params.rival);
    return tab.mainBossChapter[chapter]!.stageNum - n;
  }
  protected override title(): string {
    const { ahead } = this;
    return ahead ? format(I18N("再赢{0}场见首领"), ahead) : I18N("首领亲自来了！");
  }
  protected override newcomers() {
    return this.row.duc;
  }
  protected override sideLook(battle: BattleInstance, side: 0 | 1): SideLook {
    if (!side) return this.playerLook(battle, side);
    const { name, icon, zhanli: power, duc, wave } = this.row;
    // Until the boss comes one of the team leads it.
    const face = this.ahead ? facePath(tab.heroNpc[wave[1]!]?.art) : `tex/ui/heroIcon/${icon}`;
    return { name, face, power, about: duc?.[0]?.[0] };
  }

  protected override showResult(record: BattleResultRecord, reply: SC_Common): void {
    const { rival, next } = this.params;
    const { name: about, icon: enemy } = this.row;
    const result = named(record, rival);
    const data = { result, about, back: () => this.close() };
    if (!result.win)
      return ShowDialog("battleView", "BattleFailDialog", {
        ...data,
        enemy,
        again: { word: I18N("不服，再来"), run: next },
      });
    const model = getModel("MainBossModel");
    // After a boss there is something to celebrate in the street.
    const goesOn = model.mayFight && model.next!.chapter === this.row.chapter;
    ShowDialog("battleView", "BattleWinDialog", {
      ...data,
      rewards: reply.result?.show,
      note: goesOn ? format(I18N("下一位：{0}"), model.next!.name) : undefined,
      again: goesOn ? { word: I18N("下一位"), run: next } : undefined,
    });
  }
}
