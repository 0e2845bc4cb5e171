import type { Prefab } from "#engine/prefab";
import { ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import { ServerManager } from "#net/ServerManager";
import type {
  BattleFrames,
  Init,
  BattleResultRecord as ResultMessage,
  SC_Common,
  ServerBattleInfo,
} from "#proto/gen/messages";
import type { ServerBattleInfo as BattleRecord } from "../fighters/server";
import type { BattleInstance } from "../flow/BattleInstance";
import { type FramesMessage, writeFrames } from "../replay/frames";
import type { BattleResultRecord } from "../sim/types";
import { BattleView } from "./BattleView";
import type { SideLook } from "./pieces/small";

/** What the server is told of a battle. */
export interface BattleEnd {
  result: Init<ResultMessage>;
  frames: Init<BattleFrames>;
}
/** Enemies who introduce themselves, each after so many seconds. */
export type Newcomers = readonly (readonly [prompt: number, seconds: number])[];

/** A battle that the server has begun. `Reply`: what it answers to the end. */
export interface ModeBattleParams<Reply = SC_Common> {
  battleData: Init<ServerBattleInfo>;
  /** Sends the end; `answered` hears the reply, or nothing when it was refused. */
  sendBattleEndMsg: (end: BattleEnd, answered: (reply?: Reply) => void) => void;
}

/** ms in which the field of the last battle empties. */
const CLEARING = 10;
/** ms between looks whether the line is down while the end waits for its answer. */
const PATIENCE = 15_000;

/**
 * The screen of a mode whose battles the server begins and ends. A mode says who fights whom and what its result dialogs
 * hold; its feature sends the requests. Whatever the server refuses, the player reads why, and the screen closes.
 */
export abstract class ModeBattleView<
  P extends Prefab<any, any>,
  D extends ModeBattleParams<any>,
  Reply = D extends ModeBattleParams<infer R> ? R : never,
> extends BattleView<P, D> {
  /** What the running battle was opened with. */
  protected params!: D;
  /** The server has not yet answered to the end. */
  private waits = false;
  /** Shows how it ended, and where to go from here. */
  protected abstract showResult(result: BattleResultRecord, reply: Reply): void;
  /** What stands above the battle. */
  protected title(): string {
    return "";
  }
  protected newcomers(): Newcomers | undefined {
    return undefined;
  }
  /** Buttons by another row of fbjm than the battle's own; skipping has a button whatever the row says. */
  protected buttons(): { rules?: number; skip?: boolean } {
    return {};
  }

  override oninit(): void {
    super.oninit();
    if (this.battleInstance) this.fight(this.inData);
  }
  /** The next battle on the same screen. */
  onBattleNext(params: D): void {
    this.battleInstance!.NextAfterClear(CLEARING, () => this.fight(params));
  }
  private fight(params: D): void {
    this.params = params;
    const { rules, skip } = this.buttons();
    this.InitBattle(params.battleData as BattleRecord, rules, skip);
    const { sign, heading, newcomers } = this.screen;
    heading.text = this.title();
    sign.visible = !!heading.text;
    newcomers.expect(this, this.newcomers());
  }

  /** Nobody can cast in what is skipped: the crew does, whatever the player has chosen. */
  override onSkipBtnClick(): void {
    if (!this.secondsToSkip) this.battleInstance!.SetAutoBattle(true);
    super.onSkipBtnClick();
  }

  protected override sideLook(battle: BattleInstance, side: 0 | 1): SideLook | undefined {
    return this.playerLook(battle, side);
  }

  protected override onBattleEnd(_win: boolean, result?: BattleResultRecord): void {
    const battle = this.battleInstance!;
    this.screen.newcomers.expect(this);
    this.updateProgress(battle);
    if (!result) return this.close();
    const [hp, most] = this.hpOf(battle, 1);
    const end = { result, frames: writeFrames(battle.GetBattleFrames()) as FramesMessage };
    this.waits = true;
    this.delayCall(PATIENCE, () => this.leaveIfCutOff(), undefined, "the end waits");
    this.params.sendBattleEndMsg(end as BattleEnd, (reply) => {
      if (!this.waits) return;
      this.waits = false;
      if (!reply) return this.close();
      result.enemyLeft = most ? hp / most : 0;
      this.showResult(result, reply as Reply);
    });
  }
  /** Nobody stays on an empty field: the end is told, and pays, as soon as there is a line again. */
  private leaveIfCutOff(): void {
    if (!this.waits || !this.getonTopF() || ServerManager.Instance().isOpen) return;
    this.waits = false;
    ShowTips(I18N("网络已断开，正在重新连接…"));
    this.close();
  }
}
