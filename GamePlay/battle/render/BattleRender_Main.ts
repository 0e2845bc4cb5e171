import { tab } from "#content/tab";
import type { Stage, StageRow } from "#content/tables/stages/stage";
import { hasAsset } from "#engine/assets";
import type { Node } from "#engine/Node";
import type { Covered } from "../flow/renderer";
import type { BattleLayout } from "../layouts/common/BattleLayout";
import type { BattleAgent } from "../sim/BattleAgent";
import { BattleConst } from "../sim/BattleConst";
import { BattleEvent, BattleMode, BattleMoveType } from "../sim/enums";
import { CreatePawnRender, welcome } from "./agents/create";
import { Expected } from "./agents/Expected";
import { PushAside } from "./agents/PushAside";
import { carryOn, movePositions, snapPositions, stepIn } from "./agents/positions";
import { showBars, showPlatforms, throwBack, updateMotions } from "./agents/update";
import { BattleResList } from "./BattleResList";
import { BattleSFAnimation } from "./nodes/BattleSFAnimation";
import { Sounds } from "./Sounds";
import { Background, groundOf } from "./scene/Background";
import { type Bunker, Bunkers } from "./scene/Bunker";
import { Camera } from "./scene/Camera";
import { EdgeCrowds } from "./scene/EdgeCrowds";
import { Fade } from "./scene/Fade";
import { Scene } from "./scene/Scene";

/** Steps of the rules from one sorting of those who only drift to the next. */
const SORT_EVERY = 15;
const BIG_WAVE = 2;
const HERO = 2;

/**
 * Draws a battle: the street, the bunkers and the fighters. It reads what the rules leave after their steps, empties
 * their queues and changes nothing else of them. The classes above add bullets, numbers and skills.
 */
export abstract class BattleRender_Main {
  readonly scene = new Scene();
  readonly background = new Background(this.scene.bg_node);
  readonly bunkers = new Bunkers(this.scene);
  readonly camera = new Camera(this.scene);
  readonly edgeCrowds = new EdgeCrowds(this.scene);
  readonly fade = new Fade();
  readonly sounds = new Sounds();
  private readonly aside = new PushAside(this);
  private readonly expected = new Expected();

  logic!: BattleLayout;
  mode = BattleMode.None;
  declare stageD: StageRow;
  /** Told what happens on screen: a BattleEvent and what goes with it. */
  callback: ((event: BattleEvent, payload?: any) => void) | undefined;

  /** Was hidden: all positions are taken anew. */
  forceUpdate = false;
  /** Battle time that is shown, ms. */
  tick = 0;
  /** Cells that the ground moved in this update. */
  sceneSpeedX = 0;
  sceneSpeedY = 0;
  /** Chance that a beaten enemy flies off. */
  dieFlyPro = 1;

  /** In the order in which they came. */
  readonly renderAgents = new Map<number, BattleSFAnimation>();
  /** The bars of all who were hit, by agent. */
  readonly show_hud_map = new Map<number, Node>();
  /** The main guns. */
  cannon: BattleSFAnimation | undefined;
  cannon2: BattleSFAnimation | undefined;
  private atmAppear = false;
  private stageWave = 0;
  private untilSort = SORT_EVERY;

  /** What a beaten enemy leaves: gold in so many pieces, or a box. */
  abstract CoinAppear(role: BattleSFAnimation, total: number, count: number, spread?: number): void;
  abstract BoxAppear(role: BattleSFAnimation, loot: readonly [item: number, amount: number]): void;

  constructor() {
    this.visible = true;
  }

  /** Seen by the player. */
  get visible(): boolean {
    return this.scene.render_node.visible;
  }
  set visible(on: boolean) {
    this.scene.render_node.visible = on;
    BattleSFAnimation.doUpdateSpriteFrame = on;
  }

  /** A battle begins, whose rules have just been set up. */
  Init(logic: BattleLayout): void {
    this.logic = logic;
    const { mode, stageD, battleInfo } = logic;
    this.mode = mode;
    this.stageD = stageD;
    this.dieFlyPro = 0.01 * (stageD.fp ?? 100);
    this.atmAppear = false;
    this.stageWave = 0;
    this.aside.clear();
    this.sounds.clear();
    this.playSound("battle_begins");
    this.scene.fit(BattleConst.EnemyCannon.has(mode));
    this.camera.reset(mode);
    this.background.CreateBGRender(mode, stageD, battleInfo.stageName, () => {
      if (mode === BattleMode.Mainline) this.fade.BlackDisappear();
    });
    this.expected.take(logic);
    this.bunkers.create(mode, [logic.bunkerArtIndex1, logic.bunkerArtIndex2]);
    if (mode === BattleMode.Mainline && !battleInfo.fighters[0]?.hero?.length) this.bunkers.all[1]?.lookForHelp();
  }

  /** After a batch of steps: `lerp` is the share of its movement that shows now. */
  Update(renderTick: number, ticksPerBatch: number, lerp: number): void {
    const { logic } = this;
    this.tick = renderTick;
    this.sceneSpeedX = logic.groundX * ticksPerBatch * lerp;
    this.sceneSpeedY = logic.groundY * ticksPerBatch * lerp;
    if (this.visible) {
      const units = ticksPerBatch * BattleConst.CellSize * this.scene.logicNodeScale;
      this.background.scroll(logic.groundX * units, logic.groundY * units, lerp);
    }
    welcome(this);
    if (this.visible) showBars(this);
    const left = updateMotions(this, lerp);
    throwBack(this);
    showPlatforms(this);
    if (this.visible) this.updatePositions(ticksPerBatch, lerp);
    if (left || logic.AgentHPSet.size) this.scene.hud_node.Update(this.show_hud_map.values());
    this.bunkers.drive(logic.bunkerFrame);
    this.sort(left);
    if (this.visible) this.aside.UpdateCollisions();
    this.tellNews();
  }

  /** On the frames between two batches. */
  UpdatePosition(_renderTick: number, _ticksPerBatch: number, lerp: number, _lerpStep?: number): void {
    this.background.place(lerp);
    carryOn(this, lerp);
    this.aside.hold();
  }

  /** Every frame, after the update. */
  LateUpdate(): void {
    this.camera.CameraMove();
  }

  OnBattleEnd(): void {
    if (this.mode !== BattleMode.Mainline || !this.logic.win) return;
    for (const role of this.renderAgents.values())
      if (role.roleKind === HERO && role.agent.camp === BattleConst.Camp_Self && role.agent.hp > 0) role.cheer();
    const next = tab.stage[(this.stageD as Stage).id + 1];
    if (next && groundOf(this.mode, next).index !== this.background.bgIndex) this.fade.BlackAppear();
  }

  /** Takes everything from the field but the street. */
  Clear(): void {
    this.scene.clear();
    this.renderAgents.clear();
    this.show_hud_map.clear();
    this.aside.clear();
    this.bunkers.Clear();
    this.cannon = this.cannon2 = undefined;
  }

  destroy(): void {
    this.expected.clear();
    this.scene.render_node.destroy();
  }

  private updatePositions(ticks: number, lerp: number): void {
    if (this.forceUpdate) snapPositions(this);
    else movePositions(this, ticks, lerp);
    stepIn(this);
    this.forceUpdate = false;
  }

  /** The treasure chest has come, or need not be waited for; the big wave begins. */
  private tellNews(): void {
    const { atmAppear = false, stageWave } = this.logic as BattleLayout & { atmAppear?: boolean };
    if (atmAppear && !this.atmAppear) {
      const { treasure } = this;
      this.callback?.(BattleEvent.ATM, treasure);
      if (treasure) this.playSound("stage_treasure");
    }
    if (stageWave === BIG_WAVE && this.stageWave !== BIG_WAVE) this.callback?.(BattleEvent.BIGWAVE);
    this.atmAppear = atmAppear;
    this.stageWave = stageWave;
  }

  private get treasure(): BattleAgent | undefined {
    for (const pawn of this.logic.pawns.values()) if (pawn.moveType === BattleMoveType.Atm) return pawn;
    return undefined;
  }

  private sort(left: boolean): void {
    const { logic } = this;
    if (--this.untilSort > 0 && !left && !logic.agentsDirty) return;
    logic.agentsDirty = false;
    this.untilSort = SORT_EVERY;
    for (const layer of this.scene.standing) layer.Sort();
  }

  playSound(name: string): void {
    this.sounds.playSound(name, this.tick);
  }
  setCallback(f: (event: BattleEvent, payload?: any) => void): void {
    this.callback = f;
  }
  Shake(delay?: number): void {
    if (this.visible) this.camera.Shake(delay);
  }

  // ---- for the screen, which reaches them through the battle's instance ----
  GetRenderNode(): Node {
    return this.scene.render_node;
  }
  Resize(): void {
    this.camera.Resize();
  }
  SetLogicNodeScale(scale: number): void {
    this.scene.SetLogicNodeScale(scale);
  }
  GetLogicNodeScale(): number {
    return this.scene.logicNodeScale;
  }
  GetRenderNodeOffset(): [dx: number, dy: number] {
    return this.camera.GetRenderNodeOffset();
  }
  GetBunker(): Bunker | undefined {
    return this.bunkers.all[BattleConst.Camp_Self];
  }
  SetCovered(left: readonly Covered[], right: readonly Covered[]): void {
    Object.assign(this.edgeCrowds, { left, right });
  }
  ClearBgObjs(): void {
    this.background.ClearBgObjs();
  }
  CreatePawnRender(pawn: BattleAgent): BattleSFAnimation {
    return CreatePawnRender(this, pawn);
  }
  /** Adds what must be there when the battle begins. */
  PreLoadRes(paths: string[]): void {
    paths.push(...BattleResList.GetList().filter(hasAsset));
  }
}
