import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import type { BaseBattle } from "#uikit/trialBattle";
import type { ServerBattleInfo } from "../../fighters/server";
import { BattleInstance } from "../../flow/BattleInstance";
import type { BattleInstance_Show } from "../../flow/modes/BattleInstance_Show";
import { BattleEvent, BattleMode } from "../../sim/enums";
import type prefab from "./CustomCenterBattleDialog.prefab";

/** How much of the street the window shows: one side against waves, two sides. */
const SIZES = { 1: 0.8, 2: 0.6 } as const;
/** ms in which the last ones fall before all of it begins again. */
const PAUSE = 100;

/** Heroes and skills to try, behind a shop window: the same battle again and again, and nothing is reported. */
export class CustomCenterBattleDialog extends BaseDialog<typeof prefab, { battleData: BaseBattle; jssyId: number }> {
  battle!: BattleInstance_Show;

  private get trial() {
    return tab.jssy[this.inData.jssyId]!;
  }
  /** The main line goes on behind it. */
  override setEnterData(): void {
    const mode = this.trial.bt === 2 ? BattleMode.CustomDiagonal : BattleMode.CustomCenter;
    const battle = BattleInstance.Create(mode, false);
    this.battle = battle;
    const resources: string[] = [];
    battle.PreLoadRes(resources);
    this.preloadResList = resources;
    this.atEnd(() => battle.destroy(), "battle");
  }
  override oninit(): void {
    const { field, skills, caption } = this.ui;
    const { battle, trial } = this;
    caption.text = Lang(trial.mz ?? "");
    field.show(battle, false);
    skills.past = true;
    battle.SetSkillPosNode(skills.node);
    battle.onBroken = () => this.close();
    battle.SetBattleCallback(BattleEvent.BEGIN, () => {
      skills.visible = battle.getPlayerSkills().some((skill) => skill);
      skills.show(battle);
    });
    battle.SetBattleCallback(BattleEvent.END, () => battle.NextAfterClear(PAUSE, () => this.begin()));
    this.begin();
  }
  private begin(): void {
    const { battle, trial } = this;
    battle.Init(this.inData.battleData as ServerBattleInfo);
    if (!battle.inited) return;
    this.resize();
    if (trial.bsj) battle.SetLogicTick(trial.bsj);
    battle.SetBattleSpeed(trial.bs ?? 2);
  }

  override resize(): void {
    this.battle.SetLogicNodeScale(SIZES[this.trial.bt ?? 1]);
  }
  override update(): void {
    this.battle.Update();
    this.ui.skills.update();
  }
  /** Wherever the player taps: only skills have something to say. */
  protected override touchedBeside(): void {
    this.close();
  }
}
