import { tab } from "#content/tab";
import { TaskCond, type TaskContent } from "#content/tables/pve/taskContent";
import type { TaskChest } from "#content/tables/pve/taskDailyAward";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { DayAct, DayTask, Job, Tasks } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import type { TaskView } from "./taskRules";
import {
  currentSteps,
  type Jobs,
  openTasks,
  progressOf,
  sortTasks,
  stateOf,
  TapResult,
  TaskStateType,
  TaskType,
} from "./taskState";

const { Available, Received } = TaskStateType;
/** Kept on this device: a task that counts taps on the street, and how many there were. */
const TAPS = "streetTaps";
const rowsOf = (type: TaskType): TaskContent[] =>
  (Object.values(tab.taskContent) as TaskContent[]).filter((row) => row.type === type);
const together = (a: readonly number[], b: readonly number[]): number[] => [...new Set([...a, ...b])];

/** The player's tasks: daily ones with their chests, achievements, and the main line's, one after the other. */
export class TaskModel extends BaseModel<"Day" | "Achieve" | "Major" | "CityAchieve"> {
  private readonly jobs = new Map<TaskType, Jobs>();
  private day: DayAct = { dayAct: 0, weekAct: 0, dayIds: [], weekIds: [] };
  /** Seen finished: nobody is told twice. */
  private readonly told = new Set<number>();
  private tips: TaskContent[] = [];

  // ---- what the server says ----
  setDayData({ day, tasks }: DayTask): void {
    const none = { dayAct: 0, weekAct: 0, dayIds: [], weekIds: [] };
    this.day = { ...none, ...day };
    this.keep(TaskType.Daily, tasks, true);
    this.reflashData("Day");
  }
  updateDayData({ day, tasks }: DayTask): void {
    if (day) {
      const { dayAct, weekAct, dayIds, weekIds } = this.day;
      this.day = {
        dayAct: day.dayAct || dayAct,
        weekAct: day.weekAct || weekAct,
        dayIds: together(dayIds, day.dayIds),
        weekIds: together(weekIds, day.weekIds),
      };
    }
    this.keep(TaskType.Daily, tasks);
    this.reflashData("Day");
  }
  setAchieveData(tasks: Tasks): void {
    this.keep(TaskType.Achv, tasks, true);
    this.reflashData("Achieve");
  }
  /** Told when the reward was taken. */
  updateAchieveData(tasks: Tasks): void {
    this.keep(TaskType.Achv, tasks, false, Received, SystemUtils.isOpen("task"));
    this.reflashData("Achieve");
  }
  setMajorData(tasks: Tasks): void {
    this.keep(TaskType.Main, tasks, true);
    this.recallTaps();
    this.reflashData("Major");
  }
  /** Told when it is done. */
  updateMajorData(tasks: Tasks): void {
    this.keep(TaskType.Main, tasks, false, Available, SystemUtils.isOpen("taskLine"));
    this.reflashData("Major");
  }
  setCityAchieveData(tasks: Tasks): void {
    this.keep(TaskType.CityAchv, tasks, true);
    this.reflashData("CityAchieve");
  }
  updateCityAchieveData(tasks: Tasks): void {
    this.keep(TaskType.CityAchv, tasks, false, Received);
    this.reflashData("CityAchieve");
  }

  /** `tellAt`: the state at which a task that was open before is news; `tell`: whether anybody wants it. */
  private keep(type: TaskType, sent: Tasks | undefined, whole = false, tellAt?: TaskStateType, tell = false): void {
    const jobs: Jobs = whole ? {} : { ...this.jobs.get(type) };
    this.jobs.set(type, jobs);
    for (const job of sent?.jobs ?? []) {
      const row = tab.taskContent[job.id];
      const before = row && stateOf(row, jobs[job.id]);
      jobs[job.id] = job;
      if (!row || this.told.has(job.id)) continue;
      const now = stateOf(row, job);
      const news = whole ? now === Available || now === Received : now === tellAt;
      if (!news) continue;
      this.told.add(job.id);
      if (tell && !whole && before !== Available && before !== Received) this.tips.push(row);
    }
    // Whoever was quicker and has claimed it knows.
    if (tellAt === Available)
      this.tips = this.tips.filter((row) => row.type !== type || this.getTaskState(row) === Available);
  }

  // ---- one task ----
  getDatByType(type: TaskType): Jobs {
    return this.jobs.get(type) ?? {};
  }
  private jobOf({ id, type }: TaskContent): Job | undefined {
    return this.getDatByType(type)[id];
  }
  getTaskState(row: TaskContent, job = this.jobOf(row)): TaskStateType {
    return stateOf(row, job);
  }
  getTaskProgress(row: TaskContent, job = this.jobOf(row)): [shown: number, target: number, ratio: number] {
    return progressOf(row, job);
  }
  private get view(): TaskView {
    return {
      lordLevel: getModel("HeroesModel").getLairdData().level,
      stageId: getModel("BattleModel").getStageId(),
      job: (id) => tab.taskContent[id] && this.jobOf(tab.taskContent[id]),
    };
  }

  // ---- lists, in the order in which they are shown ----
  private list(type: TaskType, rows: readonly TaskContent[]): TaskContent[] {
    return sortTasks(rows, this.getDatByType(type));
  }
  getDCfg(): TaskContent[] {
    return this.jobs.has(TaskType.Daily) ? this.list(TaskType.Daily, openTasks(rowsOf(TaskType.Daily), this.view)) : [];
  }
  getAchvCfg(): TaskContent[] {
    return this.list(TaskType.Achv, currentSteps(rowsOf(TaskType.Achv), this.view));
  }
  getCityAchvCfg(): TaskContent[] {
    return this.list(TaskType.CityAchv, currentSteps(rowsOf(TaskType.CityAchv), this.view));
  }
  /** The main line's task of the moment. */
  getMainCfg(): TaskContent | undefined {
    if (!this.jobs.has(TaskType.Main)) return undefined;
    const open = openTasks(rowsOf(TaskType.Main), this.view);
    return this.list(TaskType.Main, open).find((row) => this.getTaskState(row) !== Received);
  }

  // ---- chests for activity ----
  private chest(id: number, { ac }: TaskChest, points: number, taken: readonly number[]): TaskStateType {
    if (taken.includes(id)) return Received;
    return points >= ac ? Available : TaskStateType.None;
  }
  getDayState(id: number, row: TaskChest): TaskStateType {
    return this.chest(id, row, this.day.dayAct, this.day.dayIds);
  }
  getWeekState(id: number, row: TaskChest): TaskStateType {
    return this.chest(id, row, this.day.weekAct, this.day.weekIds);
  }
  get dailyData(): Readonly<DayAct> {
    return this.day;
  }

  // ---- taps on the battlefield, which only the client counts ----
  setSpecialCondType17(): TapResult {
    const row = this.getMainCfg();
    if (!row || row.cd[0]![0] !== TaskCond.Tap) return TapResult.NoSuchTask;
    const jobs = this.getDatByType(TaskType.Main);
    const job = (jobs[row.id] ??= { id: row.id, progs: [], hasTake: false, exTimes: 0 });
    if (!job.progs.length) job.progs.push({ type: TaskCond.Tap, prog: 0, hasTake: false });
    if (this.getTaskState(row) === Available) return TapResult.DoneBefore;
    job.progs[0]!.prog++;
    if (this.getTaskState(row) === Available) return TapResult.Completed;
    setLoaclDataWithUId(TAPS, [row.id, job.progs[0]!.prog]);
    this.reflashData("Major");
    return TapResult.Counted;
  }
  /** The server did not take the last tap: the next one tells it again. */
  takeBackTap({ id }: TaskContent): void {
    const [prog] = this.getDatByType(TaskType.Main)[id]?.progs ?? [];
    if (!prog?.prog) return;
    prog.prog--;
    this.reflashData("Major");
  }
  /** The server hears of the last tap alone: of those before it this device knows. */
  private recallTaps(): void {
    const [id, prog] = getLoaclDataWithUId(TAPS) ?? [];
    const jobs = this.getDatByType(TaskType.Main);
    if (jobs[id] || tab.taskContent[id]?.cd[0]?.[0] !== TaskCond.Tap || !Number.isInteger(prog)) return;
    jobs[id] = { id, progs: [{ type: TaskCond.Tap, prog, hasTake: false }], hasTake: false, exTimes: 0 };
    if (this.getTaskState(tab.taskContent[id]) === Available) delete jobs[id];
  }

  // ---- finished tasks that wait to be told ----
  getMainTipsArray(): readonly TaskContent[] {
    return this.tips;
  }
  /** The oldest was shown. */
  finishTip(): readonly TaskContent[] {
    this.tips.shift();
    return this.tips;
  }

  // ---- red dots ----
  getDayRed(): boolean {
    if (!SystemUtils.isOpen("taskDaily")) return false;
    const waits = (rows: object, state: (id: number, row: TaskChest) => TaskStateType) =>
      Object.entries(rows).some(([id, row]) => state.call(this, Number(id), row) === Available);
    return (
      waits(tab.taskWeeklyAward, this.getWeekState) ||
      waits(tab.taskDailyAward, this.getDayState) ||
      this.getDCfg().some((row) => (!row.hd || SystemUtils.isOpen(row.hd)) && this.getTaskState(row) === Available)
    );
  }
  private anyDone(type: TaskType): boolean {
    return Object.values(this.getDatByType(type)).some((job) => {
      const row = tab.taskContent[job!.id];
      return row?.type === type && stateOf(row, job) === Available;
    });
  }
  getAchvRed(): boolean {
    return SystemUtils.isOpen("task") && this.anyDone(TaskType.Achv);
  }
  getTaskRed(): boolean {
    return this.getDayRed() || this.getAchvRed();
  }
  getMainRed(): boolean {
    const row = this.getMainCfg();
    return !!row && this.getTaskState(row) === Available;
  }
  getCityAchvRed(): boolean {
    return SystemUtils.isOpen("task") && this.anyDone(TaskType.CityAchv);
  }
}
