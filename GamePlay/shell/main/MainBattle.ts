import { tab } from "#content/tab";
import { ShowTips } from "#main/BaseView";
import { getModel, ModelManager } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { Lang } from "#main/text";
import type { Team } from "#proto/gen/messages";
import { FormationRefleshType } from "#shared/FormationStore";
import { FormationType } from "#shared/FormationUtils";
import { known } from "#shared/guideNow";
import { onlyJoined } from "#shared/teams";
import type { ServerBattleInfo } from "../../battle/fighters/server";
import { BattleInstance, type BattleListener } from "../../battle/flow/BattleInstance";
import type { BattleInstance_Mainline } from "../../battle/flow/modes/BattleInstance_Mainline";
import { showStageGains } from "../../battle/screens/results/stageGains";
import type { BattleAgent } from "../../battle/sim/BattleAgent";
import { BattleEvent, BattleMode } from "../../battle/sim/enums";

/** The screen on which the main line runs. */
export interface Street {
  /** All that stands around the battle is there. */
  readonly built: boolean;
  /** The player looks at the street. */
  readonly seen: boolean;
  show(battle: BattleInstance_Mainline): void;
  /** `free`: nothing else has filled the screen since the last stage. */
  onBattleStart(begun: { stageID: number }, free: boolean): void;
  onBattleEnd(win: boolean): void;
  /** Whoever comes last has an entrance. */
  onEntrance(who: BattleAgent, treasure: boolean): void;
  /** Gold of the running stage so far. */
  onGold(sum: number): void;
}

/** The one battle of the main line: it makes room for any other, and begins anew after it or when others are to fight. */
export class MainBattle implements BattleListener {
  battle: BattleInstance_Mainline | undefined;
  /** Another one is wanted in its place, as soon as the player looks. */
  private reStartBattle = false;
  /** Who fights in the running stage. */
  private team: Team | undefined;
  private gold = 0;
  private greeted = false;

  /** `stage`: runs in place of the one that the server would give. */
  constructor(
    private readonly street: Street,
    private readonly stage?: ServerBattleInfo,
  ) {
    this.create();
    BattleInstance.AddEventListener(this);
    this.restartOn("FormationModel", (tag) => tag === FormationRefleshType.Change && this.hasChanged());
    this.restartOn("BattleModel", (tag) => tag === "help");
  }
  destroy(): void {
    BattleInstance.RemoveEventListener(this);
    for (const model of ["FormationModel", "BattleModel"]) ModelManager.unregisterListener(model, this);
    this.end();
  }

  private create(): void {
    const battle = BattleInstance.Create(BattleMode.Mainline, false);
    this.battle = battle;
    battle.SetBattleCallback(BattleEvent.BEGIN, (begun) => {
      this.gold = 0;
      this.team = mainTeam();
      this.street.onBattleStart(begun, !this.greeted);
      this.greeted = false;
    });
    battle.SetBattleCallback(BattleEvent.END, (win) => this.street.onBattleEnd(win));
    battle.SetBattleCallback(BattleEvent.BEFORE_NEXT_STAGE, (reply, next) => {
      this.greeted = showStageGains(reply, this.street.seen, next);
      // The last stage comes again: the player should know why.
      if (reply.result?.code === 1 && this.street.seen && !tab.stage[battle.curStageID + 1])
        ShowTips(Lang("LAST_STAGE_WON"));
    });
    battle.SetBattleCallback(BattleEvent.BOSS, (boss) => this.street.onEntrance(boss, false));
    battle.SetBattleCallback(BattleEvent.ATM, (treasure) => treasure && this.street.onEntrance(treasure, true));
    battle.SetBattleCallback(BattleEvent.ASS, () => void (known.helped = battle));
    battle.SetBattleCallback(BattleEvent.COIN, (amount) => this.street.onGold((this.gold += amount)));
    if (this.stage) this.begin(battle, this.stage);
    else battle.BattleStart((info) => this.begin(battle, info));
  }
  /** The server may answer before the screen stands. */
  private begin(battle: BattleInstance_Mainline, info: ServerBattleInfo): void {
    if (battle !== this.battle) return;
    if (this.street.built) battle.Init(info);
    else ScheduleManager.Instance().DelayCall(1, this, () => this.begin(battle, info), 1, "begin");
  }
  private end(): void {
    ScheduleManager.Instance().CleanDelayCall(this);
    this.battle?.destroy();
    this.battle = undefined;
  }

  /** Others fight from now on. A stage that is still to begin takes them in by itself, and nobody who joins costs one. */
  private restartOn(model: "FormationModel" | "BattleModel", others: (tag: unknown) => boolean): void {
    ModelManager.registerListener(model, this, (tag) => {
      if (this.battle?.running && others(tag)) this.reStartBattle = true;
    });
  }
  private hasChanged(): boolean {
    const now = mainTeam();
    return !this.team || !now || !onlyJoined(this.team, now);
  }
  /** From the beginning, with all that has grown meanwhile. */
  restart(): void {
    this.reStartBattle = true;
  }
  /** Another battle begins, be it a stage of the past: only one runs at a time. */
  BattleEventCallback(): void {
    this.end();
    this.reStartBattle = true;
  }

  /** Every frame. */
  update(dt: number): void {
    if (this.reStartBattle && this.mayRestart()) {
      this.reStartBattle = false;
      getModel("BattleModel").setBeginMainBattle(false);
      this.end();
      this.create();
      this.street.show(this.battle!);
    }
    this.battle?.Update(dt);
  }
  /** Not while another battle has the field, nor behind another tab. */
  private mayRestart(): boolean {
    return this.battle ? this.street.seen : getModel("BattleModel").getBeginMainBattle();
  }
}
const mainTeam = (): Team | undefined => getModel("FormationModel").getDataByType(FormationType.PVE)?.[0];
