import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Activity, ActOpen, AddMiniProgram } from "#proto/gen/messages";
import { ConstUtils } from "#shared/ConstUtils";
import type { Red } from "#uikit/pieces/small";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { pageOf, type Run } from "./pages";
import { handOn } from "./parts";

/** Whether an activity is open, or why it is not. */
export enum ActivityStatus {
  Open = 1,
  /** Nobody knows of it yet. */
  Hidden,
  Over,
  /** Shown, and it has not begun. */
  Awaited,
  StageTooLow,
  VipTooLow,
  None,
  NotPaidFor,
}
/** Where activities are listed. Others have an entry of their own on the main screen. */
const [EVENTS, WELFARE, FUNDS, SHOP] = [2, 3, 4, 5];
const OWN_ENTRY = 0;
/** One slot each in which it is looked for. */
const areas = [EVENTS, OWN_ENTRY, WELFARE, FUNDS, SHOP];
const areaOf = ({ area = 0 }: ActOpen): number => (area >= EVENTS && area <= SHOP ? area : OWN_ENTRY);

const FIRST_PURCHASE = 6;
const { TYPE_EXTRADROPS } = ConstUtils.ActType;
/** Kept on this device: which ones the player has looked at. */
const SEEN = "NEWACTIVITIESFLAG";

type ByActivity = { [actId: number]: ActOpen };

/** Which activities run, where they are listed, and which are new. What they keep of a player is with their own models. */
export class ActivityModel extends BaseModel<"Activity" | "ActivityNew" | "Act_Zero_Update"> {
  private runs: ActOpen[] = [];
  private seen: { [actId: number]: boolean } = {};
  /** Whether the player has had the gift for keeping the game where it is quick to find. */
  ActAddMiniProgramData: AddMiniProgram | undefined;

  setData(record: Activity): void {
    this.seen = getLoaclDataWithUId(SEEN) ?? {};
    this.runs = [...record.open];
    handOn(record, false);
    this.reflashData("Activity");
    this.reflashData("Act_Zero_Update");
  }
  updateData(changes: Activity): void {
    for (const run of changes.open) {
      const at = this.runs.findIndex(({ openId }) => openId === run.openId);
      this.runs.splice(at < 0 ? this.runs.length : at, 1, run);
    }
    handOn(changes, true);
    this.reflashData("Activity");
  }

  // ---- what is listed, asked anew each time: stages are won and hours pass ----
  private listed(area: number): ByActivity {
    const now = getModel("UserModel").getServerTime();
    const stage = getModel("BattleModel").getStageId();
    const isListed = (run: ActOpen) =>
      run.isOpen &&
      areaOf(run) === area &&
      stage >= (run.stageLimit ?? 0) &&
      (run.appearT ?? 0) < now &&
      now <= (run.disT ?? 0);
    const runs = this.runs.filter(isListed);
    return Object.fromEntries(runs.map((run) => [run.actId, run]));
  }
  getNormalActivitys(): ByActivity {
    return this.listed(EVENTS);
  }
  getFuLiActivityData(): ByActivity {
    return this.listed(WELFARE);
  }
  getMainViewActivitys(): ByActivity {
    return this.listed(OWN_ENTRY);
  }
  getDiamondShopActivityData(): ByActivity {
    return this.listed(SHOP);
  }
  getActivityDataById(actId: number): Partial<ActOpen> {
    return this.listed(EVENTS)[actId] ?? {};
  }
  getBigWfActDataById(actId: number): Partial<ActOpen> {
    return this.listed(FUNDS)[actId] ?? {};
  }
  getCommonAcOpenDataByAcID(actId: number): Partial<ActOpen> {
    const found = [EVENTS, WELFARE, OWN_ENTRY, SHOP].flatMap((area) => this.listed(area)[actId] ?? []);
    return found[0] ?? {};
  }
  getDiamondShopGiftData(): ActOpen | undefined {
    return Object.values(this.listed(SHOP)).find(({ actId }) => this.getActivtyOpen(actId!) === ActivityStatus.Open);
  }

  // ---- all that run, listed or not ----
  getOpenByOpenId(openId: number): ActOpen | undefined {
    return this.runs.find((run) => run.openId === openId);
  }
  getActivityByActId(actId: number): ActOpen | undefined {
    return this.runs.find((run) => run.actId === actId);
  }
  getActivityByType(acType: number): ActOpen[] {
    return this.runs.filter((run) => run.acType === acType);
  }
  /** Nothing is left to do there. */
  clearActivityDataAfterClose(actId: number): void {
    const at = this.runs.findIndex((run) => run.actId === actId);
    if (at >= 0) this.runs.splice(at, 1);
  }

  getActivtyOpen(actId: number): ActivityStatus {
    const run = areas.flatMap((area) => this.listed(area)[actId] ?? [])[0] ?? this.getActivityByActId(actId);
    if (!run) return ActivityStatus.None;
    const { appearT = 0, startT = 0, endT = 0, stageLimit = 0, vipLimit = 0 } = run;
    const user = getModel("UserModel");
    const now = user.getServerTime();
    if (actId === FIRST_PURCHASE && getModel("ActivityFirstRcgModel").checkFirBuy()) return ActivityStatus.Over;
    if (now < appearT) return ActivityStatus.Hidden;
    if (now > endT) return ActivityStatus.Over;
    if (now < startT) return ActivityStatus.Awaited;
    if (getModel("BattleModel").getStageId() < stageLimit) return ActivityStatus.StageTooLow;
    if (user.getViplevel() < vipLimit) return ActivityStatus.VipTooLow;
    const missing = tab.activity[actId]?.rechargeVis?.some(
      ([purchase, times]) => getModel("RechargeModel").getRechargeTimesById(purchase) < times,
    );
    return missing ? ActivityStatus.NotPaidFor : ActivityStatus.Open;
  }
  /** Of an entry of the main screen, or one activity behind it. */
  getActivtyOpenWithMainIcon(mainIcon: number, actId?: number): ActivityStatus {
    const { system, systemId = 0 } = tab.mainIcon[mainIcon] ?? {};
    if (actId) return this.getActivtyOpen(actId);
    return system ? this.getActivtyOpen(systemId) : ActivityStatus.None;
  }

  // ---- what dungeons drop besides ----
  private get extraDrops(): number[] {
    const runs = Object.values(this.listed(EVENTS));
    return runs.flatMap(({ actId, acType }) => (acType === TYPE_EXTRADROPS ? actId! : []));
  }
  getExtraDropActivityRewards(): number[] | undefined {
    return tab.extraGift[this.extraDrops[0] ?? 0]?.reward;
  }
  ifExtraDropActiityOpen(actId: number): boolean {
    return this.extraDrops.includes(actId);
  }

  // ---- what is new ----
  getNewFlags(): Readonly<ActivityModel["seen"]> {
    return this.seen;
  }
  /** The player has looked at it, or (false) should do so again. */
  saveNewFlags(actId: number, value = true): void {
    if (!actId) return;
    this.seen[actId] = value;
    setLoaclDataWithUId(SEEN, this.seen);
    this.reflashData("ActivityNew");
  }
  private open(area: number): Run[] {
    const runs = Object.values(this.listed(area)) as Run[];
    return runs.filter((run) => pageOf(run) && this.getActivtyOpen(run.actId) === ActivityStatus.Open);
  }
  /** Those with a tab. */
  getEvents(): Run[] {
    return this.open(EVENTS);
  }
  getTreats(): Run[] {
    return this.open(WELFARE);
  }
  /** On the run's tab. */
  redOf(run: Run): Red {
    const isSeen = getModel("BattleModel").getStageId() >= (run.stageVis ?? 0);
    return isSeen && (pageOf(run)?.red?.(run) ?? false);
  }
  isNew(run: Run): boolean {
    return !this.seen[run.actId] || this.redOf(run) === "new";
  }
  getActivtyRedNewFlag(): boolean {
    return this.getEvents().some((run) => this.isNew(run));
  }
  getFuliRedNewFlag(): boolean {
    return this.getTreats().some((run) => this.isNew(run));
  }
  getActivtyRed(): boolean {
    return this.getEvents().some((run) => this.redOf(run));
  }
  getFuLiRed(): boolean {
    return this.getTreats().some((run) => this.redOf(run));
  }
}
