import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Employ, EmployeeInfo, S_EmployeeChange, S_EmployerChange } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { isPlaceOpen, longestShift, PLACES, shareOf } from "./hireRules";

type Helper = Partial<EmployeeInfo>;
/** Where the day is kept on which the player last came. */
const LAST_VISIT = "emp";
enum Change {
  Added = 1,
  Removed,
  Changed,
}

/** Who works for the player and for whom the player works. */
export class EmployModel extends BaseModel<undefined> {
  /** The player has looked into the cup: it calls nobody any more. */
  showRedPoint1 = false;
  private data: Partial<Employ> & { employees: Helper[] } = { employees: [] };

  setData(record: Partial<Employ>): void {
    const { battleTimes, refreshCD, employerId, historyTotalCut, noReadNum, employees = [] } = record;
    this.data = { battleTimes, refreshCD, employerId, historyTotalCut, noReadNum, employees: [...employees] };
    this.reflashData();
  }
  /** Zeros and empty lists change nothing: whoever goes is told by push. */
  updateData(update: Partial<Employ>): void {
    for (const key of ["battleTimes", "refreshCD", "employerId", "historyTotalCut", "noReadNum"] as const)
      if (update[key]) this.data[key] = update[key];
    if (update.employees?.length) this.data.employees = [...update.employees];
    this.reflashData();
  }
  getData(): Readonly<typeof this.data> {
    return this.data;
  }
  override getDataByKey(): Readonly<typeof this.data> {
    return this.data;
  }

  NotifyEmployeeChange({ add, employeeInfo, noReadNum }: Partial<S_EmployeeChange>): void {
    const { employees } = this.data;
    const place = employees.findIndex(({ id }) => id === employeeInfo?.id);
    if (employeeInfo && place >= 0) {
      if (add === Change.Removed) employees.splice(place, 1);
      else employees[place] = employeeInfo;
    } else if (employeeInfo && add === Change.Added) employees.push(employeeInfo);
    if (noReadNum) this.data.noReadNum = noReadNum;
    this.reflashData();
  }
  NotifyEmployerChange({ employerId = 0, historyTotalCut = 0, noReadNum = 0 }: Partial<S_EmployerChange>): void {
    Object.assign(this.data, { employerId, historyTotalCut, noReadNum });
    this.reflashData();
  }
  /** All that happened has been read. */
  markRead(): void {
    this.data.noReadNum = 0;
  }

  // ---- places
  checkIsOpenById(slotId: number): { isOpen: boolean; tips: string } {
    const battle = getModel("BattleModel");
    const stage = battle.getStageLvById(battle.getStageId());
    const isOpen = isPlaceOpen(slotId, stage, getModel("UserModel").serverOpenDay);
    return { isOpen, tips: tab.hireSlot[slotId]!.tip };
  }
  isMyEmployee(uid: number): boolean {
    return !!this.getEmployeeInfoById(uid);
  }
  isMyEmployer(uid: number): boolean {
    return this.data.employerId === uid;
  }
  getEmployeeArr(): number[] {
    return this.data.employees.map(({ id = 0 }) => id);
  }
  getEmployeeInfoById(uid: number): Helper | undefined {
    return this.data.employees.find(({ id }) => id === uid);
  }

  // ---- the cup
  getCanGetScore(): { score: number; curCut: number; totalDonate: number } {
    const sum = (of: "curCut" | "curDonate") => this.data.employees.reduce((all, helper) => all + (helper[of] ?? 0), 0);
    const [curCut, totalDonate] = [sum("curCut"), sum("curDonate")];
    return { score: curCut + totalDonate, curCut, totalDonate };
  }
  /** What goes to the own employer. */
  getShare(): number {
    return this.data.employerId ? shareOf(this.getCanGetScore().totalDonate) : 0;
  }

  // ---- red dots
  checkIsShowRedPoint1(): boolean {
    return !this.showRedPoint1 && this.getCanGetScore().score > 0;
  }
  /** Once a day as long as there is a place. */
  checkIsShowRedPoint2(): boolean {
    return getLoaclDataWithUId(LAST_VISIT) !== DateTool.getZeroTime() && this.data.employees.length < PLACES;
  }
  /** The player has come to the stand today. */
  hasCome(): void {
    setLoaclDataWithUId(LAST_VISIT, DateTool.getZeroTime());
    this.showRedPoint1 = true;
    this.reflashData();
  }
  /** Somebody earns nothing more until the cup is emptied. */
  checkIsTanhao(): boolean {
    const now = getModel("UserModel").getServerTime();
    return this.data.employees.some(({ takeDonateTime = 0 }) => now - takeDonateTime > longestShift());
  }
  getMainRed(): number {
    const calls = this.checkIsShowRedPoint1() || this.checkIsShowRedPoint2();
    return SystemUtils.isOpen("hire") && calls ? 1 : 0;
  }
}
