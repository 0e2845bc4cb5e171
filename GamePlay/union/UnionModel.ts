import { ENVELOPES_A_DAY } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { UnionConfig } from "#content/tables/union/unionConfig";
import type { UnionHead } from "#content/tables/union/unionHead";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Guild, GuildNeedHelpInfo, GuildPlayerInfo, PlayerGuild, S_GuildNotify } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { mergeChanges } from "../startup/player/mergeChanges";
import { boxState, fillingBox, levelRow, UnionDonateRState } from "./donations";
import { HelpState, type HelpTask, HelpTaskState, helpTasks, isFull, othersWishes, type Wish } from "./helpBoard";
import { byPresence, byTitle, mayDo, titleOf, UnionLevel } from "./titles";
import { redDoors } from "./village/houses";

const THANKS = 3;
const WISHES_IN_A_ROW = 3;
/** Of a badge's parts; the others are flags. */
const HEAD = 2;
/** What the hall offers to a title that has the right: leaving, requests to join, settings, the area. */
const menu = [
  [3, "set10"],
  [2, "set11"],
  [1, "set12"],
  [0, "set15"],
] as const;

const now = (): number => getModel("UserModel").getServerTime();
const me = (): number => getModel("UserModel").getUserId() ?? 0;
/** 1 when it is over, else how long it still takes, as a text. */
const waitFor = (end = 0): 1 | string => (end < now() ? 1 : DateTool.timeTo(end, 5));

/** The player's union, and the player in it. "guildQuit": it is no longer the player's. */
export class UnionModel extends BaseModel<"player" | "guild" | "guildNotify" | "guildQuit"> {
  player: Partial<PlayerGuild> = {};
  guild: Partial<Guild> = {};
  /** That of the last record; none before the first. */
  private currentUnionId: number | undefined;
  private title = UnionLevel.None;
  private envelopesWait = false;
  /** Sends envelopes without asking, until the game closes. */
  redEnvelopeTipFlag = false;

  // ---- the records
  override getDataByKey(key: string): unknown {
    return key === "guild" ? this.guild : this.player;
  }
  /** Logins bring nothing of the union itself, and what happened while the line was down was told to nobody. */
  setData(record: PlayerGuild): void {
    this.player = record;
    if (this.getRedEnvCount()) this.envelopesWait = true;
    this.follow();
    const id = this.getOwnUnionId();
    if (id) ask("GuildServer", "GetInfo", { id });
  }
  updateDataPlayer(update: PlayerGuild): void {
    const waiting = this.getRedEnvCount();
    this.player = mergeChanges(this.player as PlayerGuild, update);
    if (this.getRedEnvCount() > waiting) this.envelopesWait = true;
    this.reflashData("player");
    this.follow();
  }
  /** Fields that came are whole: an empty board takes the last wish away. Lists without anybody are never sent. */
  updateDataGuild(update: Guild): void {
    const { guildId, show = [] } = this.guild;
    if (update.guildId && update.guildId !== guildId) this.guild = update;
    else {
      Object.assign(this.guild, update);
      if (!update.show?.length) this.guild.show = update.memCount === 1 ? [] : show;
    }
    this.reflashData("guild");
  }
  /** The server has let the player go, whatever else it told. */
  hasLeft(): void {
    if (this.checkHasUnion()) this.updateDataPlayer({ base: { guildId: 0 } } as PlayerGuild);
  }
  /** The chat and the screens follow when the player joins or leaves. */
  private follow(): void {
    const before = this.currentUnionId;
    const id = this.getOwnUnionId();
    this.currentUnionId = id;
    if (before === undefined || before === id) return;
    const chat = getModel("ChatModel");
    if (before) chat.reqExitGuildChannel(before);
    chat.updateUserInfo();
    if (!id) this.quitUnion();
  }
  private quitUnion(): void {
    this.guild = {};
    this.title = UnionLevel.None;
    this.envelopesWait = false;
    this.reflashData("guildQuit");
  }

  /** What the server tells of the union beside the records. */
  guildNotify({ base, req, redEnvelope }: S_GuildNotify): void {
    if (!this.checkHasUnion()) return;
    const { player } = this;
    if (base) {
      this.guild.level = base.level;
      this.guild.fund = base.fund;
      player.today = { donateFund: base.todayFund };
    }
    if (req) player.req = req;
    if (redEnvelope) {
      const { grabRedEnvelope = 0 } = player.redEnvelope ?? {};
      player.redEnvelope = { grabRedEnvelope, redEnvCount: redEnvelope.redEnvCount };
      if (this.getRedEnvCount()) this.envelopesWait = true;
    }
    this.reflashData("guildNotify");
  }

  // ---- membership
  checkHasUnion(): boolean {
    return this.getOwnUnionId() > 0;
  }
  /** 0 without one. */
  getOwnUnionId(): number {
    return this.player.base?.guildId ?? 0;
  }
  getUnionDataAll(): { player: Partial<PlayerGuild>; guild: Partial<Guild> } {
    return { player: this.player, guild: this.guild };
  }
  getUnionGuildData(): Partial<Guild> {
    return this.guild;
  }
  getUnionArea(): number {
    return this.guild.area ?? 0;
  }
  getUnionLevel(): number {
    return this.guild.level || 1;
  }
  getUnionCfg(): UnionConfig {
    return levelRow(this.getUnionLevel());
  }

  /** What a badge in this area can be put together from; 0: anywhere. */
  getRodHeadArry(area = 0): { head: UnionHead[]; flag: UnionHead[] } {
    const rows = Object.values(tab.unionHead as { [id: number]: UnionHead }).filter(
      (row) => !row.area || row.area === area,
    );
    rows.sort((a, b) => a.area - b.area);
    return { head: rows.filter(({ type }) => type === HEAD), flag: rows.filter(({ type }) => type !== HEAD) };
  }
  /** A badge to begin with, by chance. */
  getRodHeadInfo(): { head: number; flag: number } {
    const { head, flag } = this.getRodHeadArry();
    const one = (rows: readonly UnionHead[]) => rows[Math.floor(Math.random() * rows.length)]!.id;
    return { head: one(head), flag: one(flag) };
  }

  // ---- titles
  setplayerTitle(title: UnionLevel): void {
    this.title = title;
  }
  /** The player's, as the server last told it. */
  getplayerTitle(): UnionLevel {
    return this.title;
  }
  getTitle(member: GuildPlayerInfo): UnionLevel {
    return titleOf(member, now());
  }
  /** Whoever belongs to another union looks at this one as a member would. */
  getMyTitle(members: readonly GuildPlayerInfo[]): UnionLevel {
    const own = members.find(({ uid }) => uid === me());
    return own ? this.getTitle(own) : UnionLevel.HUIYUAN;
  }
  IsMyUnion(members: readonly GuildPlayerInfo[]): boolean {
    return members.some(({ uid }) => uid === me());
  }
  getOnlineCount(members: readonly GuildPlayerInfo[]): number {
    return members.filter(({ online }) => online).length;
  }
  getLeaderCount(members: readonly GuildPlayerInfo[], title: UnionLevel): number {
    return members.filter((member) => member.title === title).length;
  }
  /** As the hall lists them; probation shows as a title. */
  sortMember(members: readonly GuildPlayerInfo[]): GuildPlayerInfo[] {
    for (const member of members) member.title = this.getTitle(member);
    return [...members].sort(byPresence);
  }
  sortByPowerLimit(members: readonly GuildPlayerInfo[]): GuildPlayerInfo[] {
    return [...members].sort(byTitle);
  }

  // ---- what a title allows, and when
  isCanReviseHeadOrName(title: UnionLevel): boolean {
    return mayDo(title, "set1");
  }
  isCanReviseNotice(title: UnionLevel): boolean {
    return mayDo(title, "set2");
  }
  showMangeBtn(title: UnionLevel): number[] {
    return menu.flatMap(([entry, right]) => (mayDo(title, right) ? entry : []));
  }
  isCanReviseUnionName(): 1 | string {
    return waitFor(this.guild.opInfo?.nameCD);
  }
  isCanReviseUnionNotice(): 1 | string {
    return waitFor(this.guild.opInfo?.announceCD);
  }
  isCanReviseUnionArea(): 1 | string {
    return waitFor(this.guild.opInfo?.areaCD);
  }
  isCanChangeMaster(): 1 | string {
    return waitFor(this.player.base?.transCD);
  }
  isCanSendPoster(): 1 | string {
    return waitFor(this.player.recruitCD);
  }

  // ---- donations
  getDonateFund(): number {
    return this.checkHasUnion() ? (this.player.today?.donateFund ?? 0) : 0;
  }
  /** The box that fills, from 1, and how full it is. */
  get dRewardIndex(): number {
    return fillingBox(this.getDonateFund(), this.getUnionCfg()).box;
  }
  get dRewardProgress(): number {
    return fillingBox(this.getDonateFund(), this.getUnionCfg()).progress;
  }
  getDonateRState(box: number): UnionDonateRState {
    if (!this.checkHasUnion()) return UnionDonateRState.No;
    return boxState(box, this.getDonateFund(), this.player.donateReward ?? 0, this.getUnionCfg());
  }
  getDonateTime1(): number {
    return this.player.freeDonate ?? 0;
  }
  getDonateTime2(): number {
    return this.player.coinDonate ?? 0;
  }
  getDonateTime3(): number {
    return this.player.diamondDonate ?? 0;
  }

  // ---- envelopes
  getGrabRedEnvelope(): number {
    return this.player.redEnvelope?.grabRedEnvelope ?? 0;
  }
  /** Those that the player can still take. */
  getRedEnvCount(): number {
    if (!this.checkHasUnion() || this.getGrabRedEnvelope() >= Setting[ENVELOPES_A_DAY]) return 0;
    return this.player.redEnvelope?.redEnvCount ?? 0;
  }
  /** One lies there to be taken, or one in the bag can still be given. */
  getRedEnvBuildRedTT(): boolean {
    if (!this.checkHasUnion()) return false;
    return this.envelopesWait || this.canGiveEnvelope();
  }
  canGiveEnvelope(): boolean {
    if (this.getGrabRedEnvelope() >= Setting[ENVELOPES_A_DAY]) return false;
    return Object.values(tab.unionRedbg).some((row) => getModel("ItemModel").getItemNumById(row!.item) > 0);
  }
  /** The envelope on the street: it lies there until the player has looked. */
  getRedEnvBtnVisible(): boolean {
    return this.envelopesWait;
  }
  setRedEnvBtnVisible(flag: boolean): void {
    if (!this.checkHasUnion()) return;
    this.envelopesWait = flag;
    if (!flag) this.reflashData();
  }
  setRedEnvelopeTipFlag(): void {
    this.redEnvelopeTipFlag = !this.redEnvelopeTipFlag;
  }
  sendRedThankTimes(): number {
    return Math.max(0, THANKS - (this.player.sendThanks?.length ?? 0));
  }
  /** 1: no thanks left today, 2: this one had them, 3: yes. */
  canSendRedThank(envelope: number): 1 | 2 | 3 {
    if (!this.sendRedThankTimes()) return 1;
    return this.player.sendThanks?.includes(envelope) ? 2 : 3;
  }

  // ---- helping each other
  private get wishes(): GuildNeedHelpInfo[] {
    return Object.values(this.guild.needHelpInfo?.needHelpInfo ?? {});
  }
  /** What the player gave each member today. */
  getUnionHelpData(): { [member: number]: number } {
    return this.player.hasHelp ?? {};
  }
  private get othersWishes(): Wish[] {
    return othersWishes(this.wishes, me(), this.getUnionHelpData(), this.guild.hasBeHelpedNum?.hasBeHelpedNum ?? {});
  }
  /** In rows. */
  getUnionHelpList(): Wish[][] {
    const rows: Wish[][] = [];
    const all = this.othersWishes;
    for (let i = 0; i < all.length; i += WISHES_IN_A_ROW) rows.push(all.slice(i, i + WISHES_IN_A_ROW));
    return rows;
  }
  getOwnUnionHelp(): GuildNeedHelpInfo | undefined {
    return this.wishes.find(({ needHelpPlayerId }) => needHelpPlayerId === me());
  }
  getPlayerTask(): HelpTask[] {
    return helpTasks(this.player);
  }

  /** What an officer has just seen of them is truer than the last count. */
  countRequests(num: number): void {
    if (this.getRedReq() === num) return;
    this.player.req = { num };
    this.reflashData("guildNotify");
  }

  // ---- red dots
  getRedReq(): number {
    return this.checkHasUnion() ? (this.player.req?.num ?? 0) : 0;
  }
  getDonateBuildRed(): boolean {
    const canTake = this.getUnionCfg().section.some(
      (_, i) => this.getDonateRState(i + 1) === UnionDonateRState.Available,
    );
    return canTake || this.getDonateTime1() < tab.unionDonate[1]!.max;
  }
  getHelptaskRed(): boolean {
    return this.getPlayerTask().some(({ canGet }) => canGet === HelpTaskState.Done);
  }
  /** The player can wish, take what was wished for, help, or take a helper's reward. */
  getHelpRed(): boolean {
    const own = this.getOwnUnionHelp();
    if (!own || isFull(own)) return true;
    const isNew = ({ hasHelped, userMax }: Wish) => !hasHelped && userMax === HelpState.Open;
    return this.othersWishes.some(isNew) || this.getHelptaskRed();
  }
  /** How many of the union's houses want the player. */
  checkRedShowMain(): number {
    if (!this.checkHasUnion()) return 0;
    return redDoors();
  }
}
