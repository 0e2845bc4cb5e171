import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActNormal, S_NotifyCheatBuy } from "#proto/gen/messages";
import { ConstUtils } from "#shared/ConstUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import type { Run } from "../pages";
import { canClaim, type ListedTask, listTasks, playerNow } from "./listTasks";
import { mergeTasks } from "./mergeTasks";
import { isShown, newJobs } from "./taskRules";

type Known = Pick<Run, "openId" | "actId">;

/** What players have done for activities that are lists of tasks, or of swaps. */
export class ActivityNormalActModel extends BaseModel<undefined> {
  private records = new Map<number, ActNormal>();

  setData(records: readonly ActNormal[], isUpdate = false): void {
    if (!isUpdate) this.records = new Map();
    for (const record of records) {
      const openId = record.openId!;
      const own = this.records.get(openId);
      this.records.set(openId, own ? { openId, task: mergeTasks(own.task, record.task) } : record);
    }
    this.reflashData();
  }
  getActDataByOpenId(openId: number): ActNormal | undefined {
    return this.records.get(openId);
  }

  /** As its list shows them. */
  tasksOf({ openId, actId }: Known): ListedTask[] {
    return listTasks(actId, this.records.get(openId)?.task);
  }
  checkSingleRedPoint(run: Known): boolean {
    return canClaim(this.tasksOf(run));
  }

  // ---- swaps ----
  /** How often it was made. */
  getProgressByRecharge(openId: number, id: number): number {
    return this.records.get(openId)?.task?.jobs.find((job) => job.id === id)?.exTimes ?? 0;
  }
  /** Kept on this device: the player has looked at them today. */
  private get seenToday(): string {
    return `RechargeShowRed_${getModel("UserModel").serverOpenDay}`;
  }
  /** One of them can be made, and the player has not looked at them today. */
  checkLimitRechargeRed({ openId, actId }: Known): boolean {
    if (!this.records.has(openId) || getLoaclDataWithUId(this.seenToday)) return false;
    const player = playerNow();
    const held = (item: number) => getModel("ItemModel").getCountByItemId(item);
    return (tab.activity[actId]?.task ?? []).some((id) => {
      const { exchangeA = [], times = Infinity, ...row } = tab.actTask[id]!;
      return (
        isShown(row, player) &&
        this.getProgressByRecharge(openId, id) < times &&
        exchangeA.every(([item, count]) => held(item) >= count)
      );
    });
  }
  lookAtSwaps(run: Known): void {
    if (!this.checkLimitRechargeRed(run)) return;
    setLoaclDataWithUId(this.seenToday, true);
    this.reflashData();
  }

  // ---- behind a fund ----
  /** So many have bought it: that is what the tasks behind it count. */
  setCheatBuyData({ openId, totalNum }: Pick<S_NotifyCheatBuy, "openId" | "totalNum">): void {
    const activities = getModel("ActivityModel");
    const { acType, actId = 0 } = activities.getOpenByOpenId(openId) ?? {};
    if (acType !== ConstUtils.ActType.TYPE_KAIFUJIJIN) return;
    const { welfare = 0 } = tab.fundConfig[tab.activity[actId]?.task?.[0] ?? 0] ?? {};
    const own = this.records.get(welfare);
    if (!own) return;
    const jobs = own.task?.jobs.length ? own.task.jobs : newJobs(activities.getOpenByOpenId(welfare)?.actId ?? 0);
    for (const { progs } of jobs) for (const progress of progs) progress.prog = totalNum;
    own.task = { jobs };
    this.reflashData();
  }
}
