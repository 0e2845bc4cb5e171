import { pace } from "#engine/frames";
import { error, guarded, log } from "#engine/log";
import { platform } from "#engine/platform";
import { ScheduleManager } from "#main/ScheduleManager";
import { ViewManager } from "#main/ViewManager";
import { enterBattle } from "../fighters/enterBattle";
import type { ServerBattleInfo } from "../fighters/server";
import type { BattleLayout } from "../layouts/common/BattleLayout";
import { BattleConst } from "../sim/BattleConst";
import { BattleLogic } from "../sim/BattleLogic";
import { BattleEvent, BattleMode, BattleState } from "../sim/enums";
import type { BattleFrames, BattleInfo, BattleResultRecord } from "../sim/types";
import type { BattleCallbacks } from "./callbacks";
import { checkBattleResultWithReplay } from "./crossCheck";
import { GunAim } from "./GunAim";
import type { BattleInstance_Mainline } from "./modes/BattleInstance_Mainline";
import type { BattleInstance_Show } from "./modes/BattleInstance_Show";
import { BattleOperations } from "./operations";
import { originTag } from "./originTag";
import { pacing, shownPart } from "./pacing";
import { type BattleRenderer, drawing } from "./renderer";

export interface BattleListener {
  BattleEventCallback(event: "create", battle: BattleInstance): void;
}

/** Some modes offer more. */
interface Special {
  [BattleMode.Mainline]: BattleInstance_Mainline;
  [BattleMode.CustomCenter]: BattleInstance_Show;
  [BattleMode.CustomDiagonal]: BattleInstance_Show;
}
type InstanceOf<M> = M extends keyof Special ? Special[M] : BattleInstance;

/** Up to here players choose; above are the developers' levels, which a speed does not change. */
const PLAYERS_LEVEL = 5;

/** One running battle: its logic, its picture and their pace. Whoever creates it calls Update every frame and destroys it. */
export class BattleInstance extends BattleOperations {
  static readonly Mode = BattleMode;
  private static readonly creators = new Map<BattleMode, new (mode: BattleMode) => BattleInstance>();
  private static readonly listeners: BattleListener[] = [];
  private static _ID = 0;
  /** The one created last. */
  static latest: BattleInstance | undefined;

  static register(mode: BattleMode, creator: new (mode: BattleMode) => BattleInstance): void {
    BattleInstance.creators.set(mode, creator);
  }
  /** Everybody who listens puts a battle of their own away, unless `notify` is false. */
  static Create<M extends BattleMode>(mode: M, notify = true): InstanceOf<M> {
    const creator = BattleInstance.creators.get(mode);
    if (!creator) throw new Error(`BattleInstance.Create mode: ${mode} not found`);
    const battle = new creator(mode);
    BattleInstance.latest = battle;
    log("BattleInstance Create,", battle.ID);
    if (notify)
      for (const listener of [...BattleInstance.listeners])
        guarded("a battle was created", () => listener.BattleEventCallback("create", battle));
    ViewManager.Instance()?.setBattleInstance(battle);
    return battle as InstanceOf<M>;
  }
  static AddEventListener(listener: BattleListener): void {
    BattleInstance.listeners.push(listener);
  }
  static RemoveEventListener(listener: BattleListener): void {
    const i = BattleInstance.listeners.indexOf(listener);
    if (i >= 0) BattleInstance.listeners.splice(i, 1);
  }

  readonly ID = BattleInstance._ID++;
  readonly logic: BattleLayout;
  readonly render: BattleRenderer;
  readonly aim: GunAim;
  /** Written into every result that this battle reports. */
  protected readonly scene = originTag();
  protected readonly callbacks: Partial<BattleCallbacks> = {};
  battleInfo: BattleInfo | undefined;
  /** What the player did, in a battle of the past: nothing of it is reported or begun anew. */
  protected frames: Partial<BattleFrames> | undefined;

  /** Begun: until then Update does nothing. */
  inited = false;
  over = false;
  get running(): boolean {
    return this.inited && !this.over;
  }
  destroyed = false;
  /** The rest runs in the next frame, undrawn. */
  private skip = false;

  /** Battle time, ms. */
  protected logicTick = 0;

  private battleSpeed = 1;
  battleSpeedLevel = PLAYERS_LEVEL;
  /** Of the display, when the level was set. */
  private frameRate = 0;
  private pacing = pacing(PLAYERS_LEVEL, 60);
  /** Drawn frames since the cycle began. */
  private phase = 0;
  private speedChanged = false;

  /** Somebody holds it: a question to the player, the guide. */
  private battlePause = false;
  /** A fault holds it. */
  private errorPause = false;
  private faults = 0;
  private visible = true;
  /** Runs when the battle can't go on: it has failed twice. */
  onBroken: (() => void) | undefined;

  constructor(readonly mode: BattleMode) {
    super();
    const logic = BattleLogic.create(mode);
    if (!logic) throw new Error(`no logic for battle mode ${mode}`);
    this.logic = logic as BattleLayout;
    this.aim = new GunAim(this.logic);
    this.render = drawing.create();
    this.render.setCallback((event, payload) =>
      (this.callbacks[event] as ((p: unknown) => void) | undefined)?.(payload),
    );
  }

  get curStageID(): number {
    return this.battleInfo?.stageID ?? 0;
  }
  /** The server's record of the running battle. A match goes on in it. */
  protected get server(): ServerBattleInfo {
    return this.battleInfo!.serverInfo as ServerBattleInfo;
  }

  /** Makes a battle from the server's record and begins it, at the speed of the one before. */
  Init(server: ServerBattleInfo): void {
    this.inited = false;
    try {
      BattleConst.Init();
      enterBattle(server, this.mode, this, this.frames);
    } catch (e) {
      error("battle", this.ID, "can't begin", e);
      this.giveUp();
    }
  }
  /** The same for a battle of the past: whatever the player did then happens again, and nobody has a hand in it. */
  InitReplay(server: ServerBattleInfo, frames: Partial<BattleFrames>): void {
    this.frames = frames;
    this.Init(server);
  }

  BattleBegin(info: BattleInfo): void {
    this.battleInfo = info;
    this.logicTick = 0;
    this.over = this.skip = this.errorPause = false;
    this.faults = 0;
    const { logic } = this;
    // A battle that is only computed draws nothing; this one is set up as one that is played.
    logic.isReplay = false;
    logic.Init(info);
    logic.isReplay = !!this.frames;
    this.SetBattleSpeed(this.battleSpeed);
    if (this.frames) {
      logic.SetAutoBattle(!!info.mrzd);
      logic.BeginUpdate();
    }
    this.render.Init(this.logic);
    this.inited = true;
    this.tell(BattleEvent.BEGIN, { stageID: info.stageID ?? 0 });
  }

  SetBattleCallback<E extends keyof BattleCallbacks>(event: E, f: BattleCallbacks[E]): void {
    this.callbacks[event] = f;
  }
  protected tell<E extends keyof BattleCallbacks>(event: E, ...args: Parameters<BattleCallbacks[E]>): void {
    const f = this.callbacks[event] as ((...a: unknown[]) => void) | undefined;
    if (f) guarded(`battle ${event}`, f, ...args);
  }

  // ---- frames ----
  /** Once every drawn frame. The pace counts frames; how long they took does not matter. */
  Update(_dt?: number): void {
    if (this.battlePause || this.errorPause || !this.inited) return;
    try {
      if (this.skip) this.runToEnd();
      else this.runFrame();
    } catch (e) {
      error("battle", this.ID, "stage", this.curStageID, e);
      this.failed();
    }
  }

  private runFrame(): void {
    const { render } = this;
    if (this.frameRate !== pace.rate) this.SetBattleSpeedLevel(this.battleSpeedLevel, true);
    const { cycle, ticks } = this.pacing;
    const { phase } = this;
    const shown = shownPart(phase, cycle);
    this.phase++;
    if (phase < 1) {
      if (cycle === 1.5 && !phase && this.visible && !this.speedChanged)
        render.UpdatePosition(this.logicTick, ticks, 1, 1 / 3);
      for (let i = 0; i < ticks; i++) {
        this.runTick();
        // Whoever heard of the end may have put the battle away.
        if (!this.inited) return;
      }
      render.Update(this.logicTick, ticks, shown);
    } else if (this.visible) render.UpdatePosition(this.logicTick, ticks, shown, cycle === 1.5 ? 2 / 3 : undefined);
    render.LateUpdate();
    if (this.phase >= cycle) this.phase -= cycle;
    this.speedChanged = false;
  }

  private runTick(): void {
    const { logic } = this;
    const tick = (this.logicTick += logic.TickFrame);
    if (this.over) {
      // What flies lands, what rolls goes on.
      logic.UpdateBunkerFrame();
      logic.UpdateTotems(tick, true);
      logic.UpdateBulletAfterBattleEnd(tick);
      return;
    }
    if (!this.step(tick)) return;
    logic.OutputDamageCount();
    this.BattleEnd();
    if (this.inited) this.render.OnBattleEnd();
  }

  /** One tick of the logic; true at the battle's end. */
  private step(tick: number): boolean {
    if (this.frames) return this.logic.ReplayUpdate(tick);
    this.logic.BeforeUpdate();
    const ended = this.logic.Update(tick);
    this.aim.afterTick();
    return ended;
  }

  private runToEnd(): void {
    const { logic } = this;
    const begun = platform.now();
    this.skip = false;
    this.render.Clear();
    do this.logicTick += logic.TickFrame;
    while (!this.step(this.logicTick) && this.logicTick <= logic.battleTime);
    if (logic.state !== BattleState.Over) {
      logic.SetSurrender(true);
      logic.OnBattleEnd();
    }
    log("战斗跳过", `${this.logicTick / 1000} s`, "跳过耗时", `${platform.now() - begun} ms`);
    logic.OutputDamageCount();
    this.BattleEnd();
    if (this.inited) this.Clear();
  }

  /** Reports the end. */
  protected BattleEnd(): void {
    const result = this.takeResult();
    this.tell(BattleEvent.END, result.win, result);
  }
  protected takeResult(): BattleResultRecord {
    const result = this.logic.battleResult!;
    result.check = this.logic.GetDamageString(result);
    result.scene = this.scene;
    this.over = true;
    if (!this.frames) checkBattleResultWithReplay(this.server, result, this.GetBattleFrames());
    return result;
  }

  // ---- faults ----
  /**
   * The first fault holds the battle until the player taps anything: it may pass. The battle is given up at the second,
   * or when its end can't be reported; after the report a fault spoils no more than the picture.
   */
  private failed(): void {
    if (this.destroyed) return;
    this.errorPause = true;
    if (!this.over && (++this.faults > 1 || this.logic.state === BattleState.Over)) this.giveUp();
  }
  protected giveUp(): void {
    if (this.onBroken) guarded("broken battle", this.onBroken);
  }
  /** Any tap on the screen: goes on after a fault. */
  Resume(): void {
    this.errorPause = false;
  }

  // ---- the player ----
  /** In cells of the field. */
  OnTouchStart(x: number, y: number): void {
    this.aim.start(x, y);
    this.Resume();
  }
  OnTouchEnd(): void {
    this.aim.end();
  }
  /** The gun fires, a cast plays out, or the battle plays itself. */
  get busy(): boolean {
    const { logic } = this;
    return this.aim.aims || !!logic.playerCast || logic.countPlayerDamage.size > 0 || logic.GetAutoBattle();
  }
  Skip(): void {
    if (this.over) return;
    this.skip = true;
    this.Resume();
  }
  SetPauseBattle(on: boolean): void {
    if (on === this.battlePause) return;
    log(on ? "战斗暂停" : "战斗继续");
    this.battlePause = on;
    drawing.pauseAnimations(on);
  }
  PauseBattle(): void {
    this.SetPauseBattle(!this.battlePause);
  }

  // ---- pace ----
  /** 1 to 4. From 2 on ticks come faster; 3 and 4 also make them longer. */
  SetBattleSpeed(speed: number): void {
    this.battleSpeed = speed;
    this.SetBattleSpeedLevel(speed >= 2 ? PLAYERS_LEVEL : PLAYERS_LEVEL - 1);
    // A replay has its own speeds, on which its result depends; only the pace is chosen.
    if (this.frames) return;
    this.logic.TickFrame = BattleConst.SpeedTickFrame[speed] ?? 34;
    this.logic.SetSpeedUpBattle(speed);
  }
  GetBattleSpeed(): number {
    return this.battleSpeed;
  }
  /** A developers' level stays until it is forced away. */
  SetBattleSpeedLevel(level: number, force = false): void {
    if (this.battleSpeedLevel > PLAYERS_LEVEL && !force) return;
    this.battleSpeedLevel = level;
    this.frameRate = pace.rate;
    this.phase = 0;
    this.speedChanged = true;
    this.pacing = pacing(level, this.frameRate);
    drawing.setFrameInterval(this.pacing.frameInterval);
  }

  // ---- visibility: a hidden battle goes on ----
  SetVisible(on: boolean): void {
    this.visible = on;
    this.SetRenderVisible(on);
  }
  SetRenderVisible(on: boolean): void {
    if (this.destroyed) return;
    if (on && !this.render.visible) this.render.forceUpdate = true;
    this.render.visible = on;
  }

  // ---- end ----
  Clear(): void {
    this.logic.Clear();
    this.render.Clear();
  }
  /** Empties the field after a while, then does what follows; nothing of it once the battle is destroyed. */
  NextAfterClear(delay: number, then?: () => void): void {
    this.later(delay, () => {
      this.Clear();
      then?.();
    });
  }
  protected later(ms: number, f: () => void): void {
    if (!this.destroyed) ScheduleManager.Instance().DelayCall(ms, this, f, 1, "next");
  }
  destroy(): void {
    if (this.destroyed) return;
    log("BattleInstance destroy,", this.ID);
    if (this.battlePause) drawing.pauseAnimations(false);
    this.Clear();
    this.destroyed = true;
    this.inited = false;
    this.logic.destroy();
    this.render.destroy();
    ScheduleManager.Instance().CleanDelayCall(this);
  }

  GetLogicTick(): number {
    return this.logicTick;
  }
}
