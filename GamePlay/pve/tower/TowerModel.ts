import type { Floor } from "#content/floors";
import { TOWER_BLOCK } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Tower } from "#proto/gen/messages";
import { ConstUtils } from "#shared/ConstUtils";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import type { Price } from "../../shared/itemRules";
import { floorRow, isBoxDue, nextFloor, placeOf, TOWER_MAIN } from "./towerRules";

/** Kept on this device: the last battle was lost, so no dot calls for another one today. */
const LOST = "TOWER_STATUS_FAILE";

/** The box above a block, whose last floor has this number. */
export interface TowerBox {
  type: "baoxiang";
  reward: readonly Price[];
  name: number;
  baoxingId: number;
}

/** How far the player has climbed the tower for everybody. */
export class TowerModel extends BaseModel {
  private record: Partial<Tower> = {};

  /** At login and after midnight: a new day, a new try. */
  setData(record: Tower): void {
    this.record = record;
    this.setLocalRcord();
  }
  updateData(record: Tower): void {
    this.record = record;
    this.reflashData();
  }
  upateMainRed(): void {
    this.reflashData();
  }
  setLocalRcord(lost = false): void {
    setLoaclDataWithUId(LOST, lost);
  }

  /** The highest floor passed. */
  getCurPassTowerId(): number | null {
    return this.record.passStageId || null;
  }
  /** The last floor of the block whose box was taken last. */
  getTowerBoxRewardId(): number | null {
    return this.record.takenStageId || null;
  }
  getTowerRank(): number | null {
    return this.record.rank || null;
  }
  private get passed(): number | undefined {
    return this.record.passStageId || undefined;
  }

  getTowerLou(id: number): number {
    return placeOf(id).lou;
  }
  getTowerCeng(id: number): number {
    return placeOf(id).ceng;
  }
  getTowerTenStage(id: number): boolean {
    return !placeOf(id).left;
  }
  /** The place of the floor after this one. */
  getTowerLouAndCeng(id = this.passed): { lou: number; ceng: number } {
    if (!id) return { lou: 1, ceng: 1 };
    const { lou, ceng } = placeOf(id + 1);
    return { lou, ceng };
  }

  getIsTenStage(): boolean {
    return isBoxDue(this.passed, this.record.takenStageId);
  }
  getTowerBoxReward(): readonly Price[] {
    return tab.towerZ[TOWER_MAIN]!.sA!;
  }
  /** What is left of this block, from below: its floors, and the box above them. Nothing at the top of the tower. */
  getTowerData(): (Floor | TowerBox)[] {
    const floors: Floor[] = [];
    if (!this.getIsTenStage())
      for (let floor = nextFloor(TOWER_MAIN, this.passed); floor; floor = floorRow(TOWER_MAIN, floor.id + 1)) {
        floors.push(floor);
        if (this.getTowerTenStage(floor.id)) break;
      }
    const last = floors.at(-1)?.id ?? (this.getIsTenStage() ? this.passed : undefined);
    if (!last) return [];
    return [
      ...floors,
      { type: "baoxiang", reward: this.getTowerBoxReward(), name: Setting[TOWER_BLOCK], baoxingId: last },
    ];
  }

  getTowerRed(): boolean {
    if (!SystemUtils.isOpen("tower")) return false;
    return this.getIsTenStage() || this.calls();
  }
  private calls(): boolean {
    const tickets = getModel("ItemModel").getRecoverCountByItemId(ConstUtils.itemTimeID.towerTicket);
    return tickets > 0 && !getLoaclDataWithUId(LOST) && !!nextFloor(TOWER_MAIN, this.passed);
  }
}
