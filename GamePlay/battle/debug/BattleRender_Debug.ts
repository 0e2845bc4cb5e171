import type { BattleLayout } from "../layouts/common/BattleLayout";
import { BattleRender_Boost } from "../render/BattleRender_Boost";
import { BattleConst } from "../sim/BattleConst";
import { CellGrid } from "./CellGrid";
import { GmConsole } from "./GmConsole";

const DIMMED = 100;

/** The topmost layer of a battle's picture, in development builds: the cells of the field, and the server's commands. */
export class BattleRender_Debug extends BattleRender_Boost {
  readonly gm = new GmConsole();
  private grid: CellGrid | undefined;

  override Init(logic: BattleLayout): void {
    super.Init(logic);
    if (BattleConst.DebugShowCell) this.CreateDebugCell();
  }
  override Update(renderTick: number, ticksPerBatch: number, lerp: number): void {
    super.Update(renderTick, ticksPerBatch, lerp);
    if (BattleConst.DebugShowCell) this.UpdateDebugCell();
  }

  ShowDebugCell(): void {
    BattleConst.DebugShowCell = !BattleConst.DebugShowCell;
    if (BattleConst.DebugShowCell) this.CreateDebugCell();
    else this.grid?.show(false);
    this.dim();
  }
  ShowDebugLabel(): void {
    BattleConst.DebugShowCellLabel = !BattleConst.DebugShowCellLabel;
    this.grid?.showLayers();
  }
  ShowDebugOwner(): void {
    BattleConst.DebugShowCellOwner = !BattleConst.DebugShowCellOwner;
    this.grid?.showLayers();
  }
  ShowDebugMark(): void {
    BattleConst.DebugShowCellMark = !BattleConst.DebugShowCellMark;
    this.grid?.showLayers();
  }

  /** Built once; from then on only shown and hidden. */
  CreateDebugCell(): void {
    this.grid ??= new CellGrid(this.scene.node, this.logic.bunkerArtIndex1);
    this.grid.show(true);
    this.dim();
  }
  UpdateDebugCell(): void {
    this.grid?.count(this.logic.logicCell);
  }

  /** The cells under the bunker show through it. */
  private dim(): void {
    const role = this.GetBunker()?.role;
    if (role) role.opacity = BattleConst.DebugShowCell ? DIMMED : 255;
  }
}
