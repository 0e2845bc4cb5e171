/*
 * Places the bunkers' drums when a battle starts and switches the crushing one between a slow and
 * a fast loop of pictures. Init puts two purely decorative drums in modes with an enemy cannon;
 * elsewhere it puts one, if the mode has a place and the battle allows crushing. Only that one is
 * kept in crushAnim, which UpdateCrushAnim, race and Clear work on.
 */
import type { BattleLayout } from "../../layouts/common/BattleLayout";
import { BattleConst } from "../../sim/BattleConst";
import { BattleMode } from "../../sim/enums";
import type { BattleRender_Gizmos } from "../BattleRender_Gizmos";
import { inCells } from "../measures";
import { BattleLooperSFAnimation } from "../nodes/BattleLooperSFAnimation";

type Cell = readonly [x: number, y: number];
const duel: readonly Cell[] = [
  [15.5, 17],
  [23.5, 36],
];
const trial: readonly Cell[] = [
  [15.5, 20.5],
  [23, 39.5],
];
/** Where the drum turns that runs enemies over. */
const crushing: Partial<Record<BattleMode, Cell>> = {
  [BattleMode.Mainline]: [19, 29.5],
  [BattleMode.CustomCenter]: [19, 29.5],
  [BattleMode.Tower]: [15, 17.5],
  [BattleMode.DungeonCoin]: [19, 16.5],
  [BattleMode.DungeonKpi]: [19, 13.5],
};
/** Bunkers that stand still. */
const parked = new Set([BattleMode.DungeonCoin, BattleMode.DungeonKpi]);
const NAME = "roller3";
/** Pictures of its loops, slow and fast. */
const rest = [1, 12] as const;
const out = [15, 24] as const;

interface Crushing {
  crushEnable?: boolean;
  crush?: boolean;
}

/** The drums beside the bunkers. */
export class Rollers {
  private crushAnim: BattleLooperSFAnimation | undefined;
  private crush = false;

  constructor(private readonly render: BattleRender_Gizmos) {}

  Init(logic: BattleLayout): void {
    this.crush = false;
    const { mode } = logic;
    if (BattleConst.EnemyCannon.has(mode)) {
      for (const place of mode === BattleMode.CustomDiagonal ? trial : duel) this.roll(place);
      return;
    }
    const place = crushing[mode];
    if (!place || !(logic as Crushing).crushEnable) return;
    this.crushAnim = this.roll(place);
    this.crushAnim.pause = parked.has(mode);
  }
  Clear(): void {
    // From here UpdateCrushAnim and race do nothing until Init sets another drum.
    this.crushAnim = undefined;
  }
  private roll([x, y]: Cell): BattleLooperSFAnimation {
    const roller = new BattleLooperSFAnimation(NAME, ...rest);
    roller.setPositionXY(x, y);
    roller.scale = inCells();
    return this.render.scene.eff_down_node.add(roller) as BattleLooperSFAnimation;
  }

  UpdateCrushAnim(): void {
    const { crushAnim, render } = this;
    const crush = !!(render.logic as Crushing).crush;
    // Only a change passes: turning at each call would replay the sound and hold the loop at its
    // first picture.
    if (!crushAnim || crush === this.crush) return;
    this.crush = crush;
    if (crush) render.playSound("castle_roller_extend");
    this.turn(crush ? out : rest);
  }
  /** It races, and glows in this colour of the material "hdr". */
  race(glow: number | undefined): void {
    const { crushAnim } = this;
    if (!crushAnim) return;
    // The crush flag stays as it was, so the drum races on until that flag next changes or race is
    // called again.
    this.turn(out);
    crushAnim.sp.material = glow === undefined ? "" : "hdr";
    crushAnim.sp.tint = glow ?? 0xffffff;
  }
  private turn([first, last]: readonly [number, number]): void {
    const { crushAnim } = this;
    crushAnim!.SetLoopBeginFrame(first);
    crushAnim!.SetLoopEndFrame(last);
    // The picture now showing may lie outside the new loop: from 7, say, it jumps to 15 when the
    // loop becomes 15 to 24.
    crushAnim!.SetFrame(first);
  }
}
