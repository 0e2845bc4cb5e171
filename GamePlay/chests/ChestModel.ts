import { BaseModel } from "#main/BaseModel";
import type { Chest, ChestBox } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { stepsDue } from "./chestRules";
import { isThere, subTabs } from "./subTabs";

const nothing: Chest = { box: [], score: 0, progress: 1, level: 1, exp: 0 };

/** The player's unopened chests, the score that pays for more, and the cup that opening them fills. */
export class ChestModel extends BaseModel<undefined> {
  private record = nothing;

  setData(record: Chest): void {
    this.record = record;
  }
  updateData(record: Chest): void {
    this.record = record;
    this.reflashData();
  }

  getData(): Chest {
    return this.record;
  }
  getBoxDataById(id: number): Pick<ChestBox, "count"> {
    return this.record.box.find((box) => box.id === id) ?? { count: 0 };
  }
  getAllBoxCount(): number {
    return this.record.box.reduce((sum, { count }) => sum + count, 0);
  }
  /** Chests that the score pays for. */
  getrewardBoxCount(): number {
    return stepsDue(this.record);
  }

  /** What waits on the screen of the chests. */
  bottomBoxBtnRedTab(): number {
    return SystemUtils.isOpen("chest") ? this.getAllBoxCount() + this.getrewardBoxCount() : 0;
  }
  /** What waits there and on the screens beside it. */
  bottomBoxBtnRed(): number {
    if (!SystemUtils.isOpen("chest")) return 0;
    return subTabs.filter(isThere).reduce((sum, { red }) => sum + Number(red?.() ?? 0), 0);
  }
}
