import { WAR_BOXES_AFTER } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { ask } from "#net/ask";
import type {
  Clash,
  ClashTask,
  GameClash,
  GuildCounters,
  S_Clash,
  SC_ClashEnd,
  SettleBox,
  WarFighter,
  WarPost,
  WarSide,
  WarState,
} from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { periodAt, startOf, UnionGvgPeriod } from "./phases";
import { attacksEach, UnionGvgPost } from "./posts";
import { type WarTask, WarTaskState, warTasks } from "./tasks";

/** The player takes part; their guild met nobody; they are not signed up with the guild that they are in now. */
export enum WarStanding {
  Off,
  In,
  Out,
}
/** The war whose spies the player has looked at. */
const SPIES_SEEN = "SpyEnterRed";

type Grids = { [grid: number]: WarPost };
type Side = Partial<WarSide>;
export type Fighter = Partial<WarFighter> & { id: number };
export type Grid = Partial<WarPost> & { id: number };

/** The war of the player's guild: a record of their own, and what both sides look like since they came in. */
export class UnionGvgModel extends BaseModel<"gvgNotify" | "upDataBattleEnd", Partial<Clash>> {
  private state: Partial<WarState> = {};
  /** The war that the state belongs to. */
  private stateOf = 0;
  private boxesAt = 0;
  private spiesSeen = 0;
  private sawBattle = false;

  // ---- the player's own record
  setData(record: Partial<Clash>): void {
    this._baseData = record;
    this.spiesSeen = Number(getLoaclDataWithUId(SPIES_SEEN) ?? 0);
    this.awaitBoxes();
    // What happened while the line was down was told to nobody; whoever has left that guild is told no more.
    const { guildId } = this.getEnterMe().info ?? {};
    if (guildId && guildId === getModel("UnionModel").getOwnUnionId())
      ask("ClashServer", "Enter", {}, ({ clash }) => this.setEnterData(clash, true));
  }
  /** A new war begins with an empty record: lists that are empty are not told. */
  updateData(update: Partial<Clash>): void {
    const isNew = !!update.openTime && update.openTime !== this.openTime;
    this._baseData = Object.assign(isNew ? {} : this._baseData, update);
    if (isNew) this.awaitBoxes();
    this.reflashData();
  }
  private awaitBoxes(): void {
    if (!this.openTime) return;
    this.boxesAt = startOf(this.openTime, UnionGvgPeriod.Settlement) + 60 * Setting[WAR_BOXES_AFTER];
    const { now } = this;
    if (now < this.boxesAt) ScheduleManager.Instance().AddTimer(this.boxesAt, this, () => this.reflashData());
  }
  getData(): Partial<Clash> {
    return this._baseData;
  }
  private get now(): number {
    return getModel("UserModel").getServerTime();
  }
  get openTime(): number {
    return this._baseData.openTime ?? 0;
  }
  /** Server time from which the boxes can be opened. */
  get settlementTime(): number {
    return this.boxesAt;
  }
  get attacksLeft(): number {
    return attacksEach() - (this._baseData.battleTimes ?? 0);
  }

  // ---- the clock
  getPeriod(): [phase: UnionGvgPeriod, end: number] {
    return periodAt(this.openTime, this.now);
  }
  getTimeByPeriod(phase: UnionGvgPeriod): number | undefined {
    return this.openTime ? startOf(this.openTime, phase) : undefined;
  }
  checkLockShow(): boolean {
    return this.getPeriod()[0] === UnionGvgPeriod.None;
  }

  // ---- what both sides look like
  /** `tells`: screens show it already. */
  setEnterData(state: Partial<WarState> = {}, tells = false): void {
    this.state = state;
    this.stateOf = this.openTime;
    if (tells) this.reflashData();
  }
  /** At login only the tasks are told. */
  setEnterGuildData({ guildTask, playerTask }: Partial<GameClash>): void {
    this.state = { ...this.getEnterData(), guildTask, playerTask };
    this.stateOf = this.openTime;
  }
  /** That of the war that runs; what is left of the last one counts no more. */
  getEnterData(): Partial<WarState> {
    return this.stateOf === this.openTime ? this.state : {};
  }
  getEnterMe(): Side {
    return this.getEnterData().me ?? {};
  }
  getEnterEnemy(): Side {
    return this.getEnterData().enemy ?? {};
  }
  getSignUpState(): WarStanding {
    return this.getEnterData().state ?? WarStanding.Off;
  }
  /** The same from the player's own record alone. */
  getUPlayerSignUpState(): WarStanding {
    const { signUpId, enemyId } = this._baseData;
    if (!signUpId || signUpId !== getModel("UnionModel").getOwnUnionId()) return WarStanding.Out;
    return enemyId ? WarStanding.In : WarStanding.Off;
  }
  /** By title, then by power. */
  fightersOf({ sign }: Side): Fighter[] {
    const all = Object.entries(sign?.players ?? {}).map(([id, player]) => ({ ...pick(player), id: Number(id) }));
    return all.sort((a, b) => (b.title ?? 0) - (a.title ?? 0) || (b.power ?? 0) - (a.power ?? 0));
  }
  fightersById(side: Side): ReadonlyMap<number, Fighter> {
    return new Map(this.fightersOf(side).map((fighter) => [fighter.id, fighter]));
  }
  gridsToArray({ grids = {} }: Side): Grid[] {
    return Object.entries(grids)
      .map(([id, { playerId, title, status, stats }]) => ({ id: Number(id), playerId, title, status, stats }))
      .sort((a, b) => a.id - b.id);
  }
  /** Whoever holds none counts as one of the crew. */
  postOf({ grids = {} }: Side, player: number): UnionGvgPost {
    return Object.values(grids).find(({ playerId }) => playerId === player)?.title ?? UnionGvgPost.Soldier;
  }
  get ownPost(): UnionGvgPost {
    return this.postOf(this.getEnterMe(), getModel("UserModel").getUserId() ?? 0);
  }

  // ---- what happens in it
  gvgNotify({ player, meGrids, enemyGrids, meGuild, enemyGuild, guildTask, playerTask, settle }: S_Clash): void {
    const state = this.getEnterData();
    if (player) state.player = player;
    put(state.me, meGrids);
    put(state.enemy, enemyGrids);
    count(state.me, meGuild);
    count(state.enemy, enemyGuild);
    this.addJobs("guildTask", guildTask);
    this.addJobs("playerTask", playerTask);
    if (settle) this.refreshTakenInfos(settle.takenInfos);
    this.reflashData("gvgNotify");
  }
  private addJobs(which: "guildTask" | "playerTask", task: ClashTask | undefined): void {
    const state = this.getEnterData();
    if (task) state[which] = { jobs: { ...state[which]?.jobs, ...task.jobs } };
  }
  upDataBattleEnd({ player, meGuild, enemyGuild, grids, guildTask, playerTask }: Partial<SC_ClashEnd>): void {
    const state = this.getEnterData();
    if (player) state.player = player;
    count(state.me, meGuild);
    count(state.enemy, enemyGuild);
    put(state.enemy, grids);
    if (guildTask) state.guildTask = guildTask;
    if (playerTask) state.playerTask = playerTask;
    this.reflashData("upDataBattleEnd");
  }
  updateMeInfoByMeGuild({ meGuild }: { meGuild?: GuildCounters }): void {
    count(this.getEnterData().me, meGuild);
    this.reflashData();
  }
  updateMyGrids(grids: Grids): void {
    put(this.getEnterData().me, grids);
  }
  refreshTakenInfos(takenInfos: { [player: number]: SettleBox } = {}): void {
    const state = this.getEnterData();
    state.settle = { takenInfos: { ...state.settle?.takenInfos, ...takenInfos } };
  }
  get boxes(): { [player: number]: SettleBox } {
    return this.getEnterData().settle?.takenInfos ?? {};
  }
  clearPlayerTask(): void {
    const state = this.getEnterData();
    delete state.playerTask;
    delete state.guildTask;
  }

  // ---- its tasks, and what wants the player
  /** As their rows stand. */
  get tasks(): WarTask[] {
    const { playerTask, guildTask } = this.getEnterData();
    return warTasks(playerTask?.jobs ?? {}, guildTask?.jobs ?? {}, this._baseData.ids ?? []);
  }
  checkRewardRed(): boolean {
    const isTheirs = this.getUPlayerSignUpState() !== WarStanding.Out;
    return isTheirs && this.tasks.some(({ state }) => state === WarTaskState.Ready);
  }
  getSettlementRed(): boolean {
    const isOver = this.getPeriod()[0] === UnionGvgPeriod.Settlement && this.now >= this.boxesAt;
    return isOver && this.getUPlayerSignUpState() === WarStanding.In && !this._baseData.hasTaken;
  }
  getSpyRed(): boolean {
    return (
      isOpen() &&
      this.getUPlayerSignUpState() === WarStanding.In &&
      this.getPeriod()[0] === UnionGvgPeriod.Prepare &&
      this.spiesSeen !== this.openTime
    );
  }
  setSpyRed(): void {
    if (this.spiesSeen === this.openTime) return;
    this.spiesSeen = this.openTime;
    setLoaclDataWithUId(SPIES_SEEN, this.openTime);
    this.reflashData();
  }
  checkRedShow(): boolean {
    return isOpen() && !this.checkLockShow() && (this.checkRewardRed() || this.getSettlementRed() || this.getSpyRed());
  }

  // ---- the bubble over the guild's tab, until the player has come by
  setGvgBatlleQipaoF(then?: () => void): void {
    if (this.getPeriod()[0] !== UnionGvgPeriod.Battle) return;
    this.sawBattle = true;
    then?.();
  }
  getGvgBatlleQipaoF(): boolean {
    return this.sawBattle;
  }
  get callsForHelp(): boolean {
    return this.isFighting && !this.sawBattle && isOpen();
  }
  /** Attacks are made, and the player may make some. */
  get isFighting(): boolean {
    return this.getPeriod()[0] === UnionGvgPeriod.Battle && this.getUPlayerSignUpState() === WarStanding.In;
  }
}

const isOpen = (): boolean => SystemUtils.isOpen("unionWar");
const pick = ({ name, title, power, heroId, avatarInfo }: WarFighter): Partial<WarFighter> => ({
  name,
  title,
  power,
  heroId,
  avatarInfo,
});
function put(side: WarSide | undefined, grids: Grids = {}): void {
  if (side) side.grids = { ...side.grids, ...grids };
}
const counted = [
  "dispTimes",
  "partakeCount",
  "attackWinTimes",
  "attackFailTimes",
  "defendWinTimes",
  "defendFailTimes",
] as const;
/** What is told takes the place of what was known. */
function count(side: WarSide | undefined, told: GuildCounters | undefined): void {
  if (!side?.info || !told) return;
  if (told.score) side.info.score = told.score.score;
  for (const key of counted) if (Object.hasOwn(told, key)) side.info[key] = told[key];
}
