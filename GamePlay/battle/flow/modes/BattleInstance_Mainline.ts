import { log } from "#engine/log";
import { ViewManager } from "#main/ViewManager";
import { ServerManager } from "#net/ServerManager";
import type { Messages } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import type { ServerBattleInfo } from "../../fighters/server";
import { writeFrames } from "../../replay/frames";
import { BattleEvent } from "../../sim/enums";
import { BattleInstance } from "../BattleInstance";

/** ms between a stage's end and the empty field. */
const AFTER_STAGE = 1000;
/** ms until the server is asked again; each further pause is twice as long, up to the second. */
const [FIRST_PAUSE, LONGEST_PAUSE] = [3000, 30_000];
/** Told only while the player looks at the battle: elsewhere they would not know what it is about. */
const ownFaults: ReadonlySet<number> = new Set([
  RET.BattleCheat,
  RET.BattleRewardTooFast,
  RET.BattleBuyTimesLimit,
  RET.BattleAlreadyInBattle,
  RET.BattleNotExist,
  RET.BattleResultEmpty,
  RET.BattlePowerCheat,
  RET.PveBattleAlreadyInBattle,
  RET.PveBattleNotExist,
  RET.BattleStageNotEnough,
  RET.BattleVerifyCheat,
  RET.StageFastNoEnergy,
  RET.StageFastInCD,
  RET.StageAssistMax,
  RET.StageAssistNeedCancel,
  RET.StagePowerTooLow,
  RET.StageFastNeedStop,
]);

type StageMethod = "StageBegin" | "StageEnd";
type ReplyOf<M> = M extends "StageBegin" ? Messages["SC_CommonBattle"] : Messages["SC_Common"];

/** The battle of the main screen: plays stage after stage, and reports each to the server. */
export class BattleInstance_Mainline extends BattleInstance {
  private pause = FIRST_PAUSE;

  /** Asks for the stage until the server gives it. Without `onInfo` it begins at once. */
  BattleStart(onInfo: (info: ServerBattleInfo) => void = (info) => this.Init(info)): void {
    this.ask("StageBegin", {}, (reply) => {
      if (!reply?.info) return this.again(() => this.BattleStart(onInfo));
      this.pause = FIRST_PAUSE;
      onInfo(reply.info);
    });
  }

  protected override BattleEnd(): void {
    if (this.frames) return super.BattleEnd();
    const result = this.takeResult();
    const frames = writeFrames(this.GetBattleFrames());
    this.tell(BattleEvent.END, result.win, result);
    const report = { result, auto: this.GetAutoBattle(), frames };
    const next = () => this.NextAfterClear(AFTER_STAGE, () => this.BattleStart());
    if (result.win) return this.reportVictory(report, next);
    this.ask("StageEnd", report);
    next();
  }

  /** The next stage depends on it, so it is repeated until the server has heard. */
  private reportVictory(report: object, next: () => void): void {
    this.ask("StageEnd", report, (reply) => {
      if (!reply) return this.again(() => this.reportVictory(report, next));
      this.pause = FIRST_PAUSE;
      if (this.callbacks[BattleEvent.BEFORE_NEXT_STAGE]) this.tell(BattleEvent.BEFORE_NEXT_STAGE, reply, next);
      else next();
    });
  }

  /** A stage that fails again and again is asked for anew. */
  protected override giveUp(): void {
    super.giveUp();
    if (this.frames) return;
    this.inited = false;
    this.again(() => {
      this.Clear();
      this.BattleStart();
    });
  }

  private again(f: () => void): void {
    log("main line: again in", this.pause, "ms");
    this.later(this.pause, f);
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
  }

  /** `done` hears the answer, whatever its code, or nothing when none came; it hears nothing once the battle is gone. */
  private ask<M extends StageMethod>(method: M, params: object, done?: (reply?: ReplyOf<M>) => void): void {
    const first = this.pause === FIRST_PAUSE;
    ServerManager.Instance().send(
      "BattleServer",
      method,
      params,
      (_, reply: ReplyOf<M>) => this.destroyed || done?.(reply),
      (code, text) => {
        if (this.destroyed) return;
        if (first) showErrorCode(code, text);
        if (!code) done?.();
      },
    );
  }
}

function showErrorCode(code: number, text: string): void {
  const main = ViewManager.Instance()?.getCurView() as { viewIsShow?: boolean } | undefined;
  if (!ownFaults.has(code) || main?.viewIsShow) ServerManager.Instance().host.showTip(text);
}
