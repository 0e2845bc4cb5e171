// What a battle asks of its picture. A battle runs without one, too: in tests, and where nobody looks.
import type { Node } from "#engine/Node";
import type { BattleLayout } from "../layouts/common/BattleLayout";
import type { BattleEvent } from "../sim/enums";

/** A part of the screen's edge on which buttons stand, in units above the middle of the screen. */
export interface Covered {
  top: number;
  bottom: number;
}

/** Draws one battle: it reads the logic, empties the queues made for it, and changes nothing else. */
export interface BattleRenderer {
  visible: boolean;
  /** Set when it was hidden: everything must be placed anew. */
  forceUpdate: boolean;
  setCallback(f: (event: BattleEvent, payload?: any) => void): void;
  /** At every battle's begin, after the logic. */
  Init(logic: BattleLayout): void;
  /** After `ticks` ticks of the logic; `lerp`: how much of their movement is shown by the end of this frame. */
  Update(tick: number, ticks: number, lerp: number): void;
  /** In the frames between; `lerpStep`: the share of the scrolling that lying things move. */
  UpdatePosition(tick: number, ticks: number, lerp: number, lerpStep?: number): void;
  LateUpdate(): void;
  OnBattleEnd(): void;
  Clear(): void;
  destroy(): void;

  Resize(): void;
  /** Adds what must be loaded before the first frame. */
  PreLoadRes(paths: string[]): void;
  /** Goes into the screen's battle node; none without a picture. */
  GetRenderNode(): Node | undefined;
  ClearBgObjs(): void;
  SetUINode(node: Node): void;
  SetGoldIcon(node: Node): void;
  ClearGoldIcon(): void;
  SetBoxIcon(node: Node): void;
  SetDiamondIcon(node: Node): void;
  SetLogicNodeScale(scale: number): void;
  GetLogicNodeScale(): number;
  /** Where the camera has gone from its place at rest, in units. */
  GetRenderNodeOffset(): readonly [x: number, y: number];
  SetSkillPosNode(node: Node): void;
  /** Where the left and the right edge of the street are covered. */
  SetCovered(left: readonly Covered[], right: readonly Covered[]): void;
  ShowTowerDoorAnim(done?: () => void): void;
}

export interface BattleDrawing {
  create(): BattleRenderer;
  /** Drawn frames to a picture of every battle animation. */
  setFrameInterval(frames: number): void;
  /** Holds all battle animations, and lets those go on that were not held before. */
  pauseAnimations(on: boolean): void;
}

const nothing = () => {};
const undrawn = (): BattleRenderer => ({
  visible: true,
  forceUpdate: false,
  setCallback: nothing,
  Init: nothing,
  Update: nothing,
  UpdatePosition: nothing,
  LateUpdate: nothing,
  OnBattleEnd: nothing,
  Clear: nothing,
  destroy: nothing,
  Resize: nothing,
  PreLoadRes: nothing,
  GetRenderNode: () => undefined,
  ClearBgObjs: nothing,
  SetUINode: nothing,
  SetGoldIcon: nothing,
  ClearGoldIcon: nothing,
  SetBoxIcon: nothing,
  SetDiamondIcon: nothing,
  SetLogicNodeScale: nothing,
  GetLogicNodeScale: () => 1,
  GetRenderNodeOffset: () => [0, 0],
  SetSkillPosNode: nothing,
  SetCovered: nothing,
  ShowTowerDoorAnim: (done) => done?.(),
});

export let drawing: BattleDrawing = { create: undrawn, setFrameInterval: nothing, pauseAnimations: nothing };

/** From now on new battles are drawn so. */
export function drawBattles(by: BattleDrawing): void {
  drawing = by;
}
