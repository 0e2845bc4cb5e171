/*
 * Answers what the player's streamers can do, give or add at this moment. Parts of the Live
 * message are merged into _baseData by updateData, and the getters work out their answers from it
 * on each call, with the rows of tab and the formulas under rules. What the player holds comes
 * from ItemModel, and what a talent is worth from TalentModel. The checks for a single streamer
 * feed the red points, which come together in vtuberRedPoint along with the one for the shows.
 */
import { Setting, tab } from "#content/tab";
import type { VtuberAward } from "#content/tables/streamers/vtuberAward";
import { getModel } from "#main/ModelManager";
import type { Job, Live } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { LiveModel } from "./live/LiveModel";
import * as growth from "./rules/growth";
import { joinable } from "./rules/joining";
import { inOrder } from "./rules/order";
import { awardsOf, dailyGifts, giftsDue, lentByStreamers, lettersDue } from "./rules/thanks";
import { powerOf } from "./strength";

type Values = { [attribute: number]: number };
/** What talents add: as it stands to everybody, and to heroes of a job. */
export interface TalentAttrs {
  totalNormal: Values;
  /**
   * A list for each job, not a sum: the same attribute id stands there once for each talent that
   * gives it.
   */
  totalVtuberLbAttr: { attrs: { career: { [job: number]: { attr: { id: number; value: number }[] } } } };
}
/**
 * Must cover the jobs that talents name, since getVtuberTotalAttr pushes only into lists made from
 * these.
 */
const JOBS = [1, 2, 3, 4];
const held = (item: number) => getModel("ItemModel").getItemNumById(item);

/** Who goes on air for the shop, how far they are, and what they have for the player. The shows stand in the class below it. */
export class VtuberModel extends LiveModel {
  /** Streamers and jobs come one by one; everything else comes whole, also when nothing is left of it. */
  updateData(part: Partial<Live>): void {
    // Taken out before the assign below, which puts the partial streamers and jobs in their place;
    // the merges need the old ones.
    const { vtubers, tasks } = this._baseData;
    Object.assign(this._baseData, part);
    // A record in the part replaces the whole old one. With 1 and 2 known, a part with 2 and 5
    // leaves 1, the new 2, and 5.
    if (part.vtubers) this._baseData.vtubers = { ...vtubers, ...part.vtubers };
    if (part.tasks) this._baseData.tasks = { jobs: mergedJobs(tasks?.jobs ?? [], part.tasks.jobs) };
    this.reflashData();
  }

  // ---- who can come ----
  private get jobs(): readonly Job[] {
    return this._baseData.tasks?.jobs ?? [];
  }
  /** How far the tasks are for which a streamer joins, by kind. */
  getVtuberTaskById(id: number): { [kind: number]: number } {
    // A job that is not known gives an empty object, the same as one without progress.
    const job = this.jobs.find((job) => job.id === id);
    return Object.fromEntries((job?.progs ?? []).map(({ type, prog }) => [type, prog]));
  }
  /** Some of them may be here already. */
  getUnlockVtubers(): { [id: number]: true } {
    // The ids become string keys here, so getUnlockVtuberRedPoint turns them back into numbers.
    return Object.fromEntries(joinable(this.jobs, held).map((id) => [id, true]));
  }
  /** Whom the player may know of. */
  getShowAllVtuberId(): number[] {
    const user = getModel("UserModel");
    // Both kinds count the start and leave out the end: kind 2 with 3 and 7 holds on server days 3
    // to 6. An unknown kind is never in time.
    const isTime = ([kind, from, to]: NonNullable<(typeof tab.vtuber)[number]>["showTime"] & object): boolean => {
      if (kind === 2) return from <= user.serverOpenDay && user.serverOpenDay < to;
      // The parsed times are divided by 1000 because getServerTime counts in seconds.
      const [start, end] = [from, to].map((text) => DateTool.getTimeByStrForServer(text) / 1000);
      return kind === 1 && start! <= user.getServerTime() && user.getServerTime() < end!;
    };
    return Object.values(tab.vtuber).flatMap((row) => {
      // A row without showVip asks for level 0, and one without showTime has no limit in time.
      const { id, showVip = 0, showTime } = row!;
      return user.getViplevel() >= showVip && (!showTime || isTime(showTime)) ? [id] : [];
    });
  }

  /** Those whom the player may know of, as they stand in the window. */
  getRoster(): number[] {
    const joins = this.getUnlockVtubers();
    return inOrder(
      this.getShowAllVtuberId(),
      (id) => !!this.getVtuberById(id),
      (id) => joins[id] ?? false,
    );
  }

  // ---- levels and breakthroughs ----
  getVtuberUpgradeExp(id: number, level: number): { maxLv: boolean; needExp?: number; maxLvNeedExp?: number } {
    // The same figure goes out under one of two names, depending on whether this level is the top
    // one.
    const exp = growth.expOf(id, level);
    return level === growth.topLevel(id) ? { maxLv: true, maxLvNeedExp: exp } : { maxLv: false, needExp: exp };
  }
  /**
   * Null for somebody who is not here, and also for somebody without a breakthrough, whose 0 is
   * turned into null.
   */
  getVtuberbreakId(id: number): number | null {
    return this.getVtuberById(id)?.lastBreakPoint || null;
  }
  getVtuberNextBreakId(id: number): number | null {
    const streamer = this.getVtuberById(id);
    return (streamer && growth.nextStep(id, streamer)) ?? null;
  }
  getVtuberBreakPoint(id: number): number[] {
    return growth.stepsDone(id, this.getVtuberbreakId(id) ?? 0);
  }
  getVtuberIsBreak(id: number): boolean {
    const streamer = this.getVtuberById(id);
    return !!streamer && growth.mustBreak(id, streamer);
  }
  getVtuberCanBreak(id: number): boolean {
    const streamer = this.getVtuberById(id);
    if (!streamer) return false;
    // Only steps at exactly the present level matter. Meeting the one done last means that this
    // level's breakthrough is behind them; a step that cannot be paid is passed over and the
    // search goes on.
    for (const step of tab.vtuber[id]!.bre) {
      if (growth.stepRow(step).level !== streamer.level) continue;
      if (step === streamer.lastBreakPoint) return false;
      if (isPaid(step)) return true;
    }
    return false;
  }
  /**
   * Stricter than getVtuberCanBreak: the breakthrough must be what holds the streamer up, and only
   * the next step is looked at. A step without a cost gives false here, although isPaid accepts an
   * empty list.
   */
  getVtuberIsBreakById(id: number): boolean {
    const next = this.getVtuberIsBreak(id) && this.getVtuberNextBreakId(id);
    return !!next && growth.stepRow(next).cost.length > 0 && isPaid(next);
  }
  /** There are gifts for some levels more. */
  getVtuberCanUpgrade(id: number): boolean {
    const streamer = this.getVtuberById(id);
    if (
      !streamer ||
      growth.mustBreak(id, streamer) ||
      growth.isComplete(id, streamer) ||
      !growth.expOf(id, streamer.level)
    )
      return false;
    const { gift, qu } = tab.vtuber[id]!;
    // All the experience that the held gifts of these kinds would give: 3 gifts worth 10 and 2
    // worth 50 make 130.
    const available = gift
      .map((kind) => tab.vtuberGift[kind]!)
      .reduce((sum, { exp, item }) => sum + exp * held(item), 0);
    const { level, extraExp } = streamer;
    // The setting tells how many levels to look ahead; qu counts from 1 and the list from 0.
    // Experience already gathered is taken off: if those levels take 500 and extraExp is 120,
    // gifts worth 380 are enough.
    const need = growth.expBetween(id, level, level + Setting[44005][qu - 1]!) - extraExp;
    return available > 0 && need >= 0 && available >= need;
  }
  /** Whether a gift goes beyond the next breakthrough, or beyond the top. */
  getVtuberGiftCanUpLevel(id: number, gift: number, count: number): growth.Overflow {
    // The streamer must be here. The whole pile is checked at once: 5 gifts worth 10 count as 50.
    return growth.overflow(id, this.getVtuberById(id)!, tab.vtuberGift[gift]!.exp * count);
  }

  // ---- what they have for the player ----
  getVtuberUpLevelReward(id: number): VtuberAward[] {
    return awardsOf(id);
  }
  getVtuberLevelReward(id: number): boolean {
    const streamer = this.getVtuberById(id);
    return !!streamer && giftsDue(id, streamer).length > 0;
  }
  getMaxLevelRewardIndex(id: number): number {
    const { level = 0 } = this.getVtuberById(id) ?? {};
    const rows = awardsOf(id);
    // The first award still out of reach: with conditions 5, 10 and 20, level 10 gives index 2.
    // Once all are reached the answer is the number of rows, one past the last. Somebody not here
    // counts as level 0.
    const next = rows.findIndex(({ cond }) => cond > level);
    return next < 0 ? rows.length : next;
  }
  getVtuberChatAwardId(id: number): number | null {
    const streamer = this.getVtuberById(id);
    // Only the first letter due is given; null when none is due or the streamer is not here.
    return (streamer && lettersDue(id, streamer)[0]?.id) ?? null;
  }
  getVtuberChatRedPoint(id: number): boolean {
    return this.getVtuberChatAwardId(id) !== null;
  }
  getVtuberChatRewardStatus(id: number, award: number): boolean {
    return !!this.getVtuberById(id)?.chatRewards.includes(award);
  }
  getVtuberDailyPrivilegeRewardStatus(id: number): boolean {
    // Only for streamers who are here. waitingIn makes sure of that by asking for a breakthrough
    // first, which nobody else has.
    return this.getVtuberById(id)!.dailyPrivilege;
  }
  /** Each as often as there is something. */
  getRewardVtuberIds(): number[] {
    // An id comes once for each gift, so a streamer with two daily gifts stands in the list twice;
    // those whose gifts were taken are left out.
    return this.here
      .filter(({ dailyPrivilege }) => !dailyPrivilege)
      .flatMap((streamer) => dailyGifts(streamer).map(() => streamer.id));
  }

  // ---- what they do for heroes ----
  getVtuberPower(): number {
    return this.here.reduce((sum, streamer) => sum + powerOf(streamer), 0);
  }
  getVtuberTalentIds(): number[] {
    return lentByStreamers(this.getVtubers());
  }
  getVtuberTotalAttr(): TalentAttrs {
    const totalNormal: Values = {};
    const career: TalentAttrs["totalVtuberLbAttr"]["attrs"]["career"] = {};
    for (const job of JOBS) career[job] = { attr: [] };
    // Each streamer's finished steps, kept only where the step lends talents; para of such a step
    // lists the talent ids.
    const steps = this.here.flatMap(({ id }) => this.getVtuberBreakPoint(id)).filter(growth.lendsTalent);
    for (const talent of steps.flatMap((step) => growth.stepRow(step).para)) {
      const { normal, vtuberLbAttr } = getModel("TalentModel").getVtuberTalentAttr(talent);
      // Added up by attribute, while the job values below are only appended: two talents with 5
      // and 3 for one attribute make 8 here, but two entries there.
      for (const [id, value] of Object.entries(normal))
        totalNormal[Number(id)] = (totalNormal[Number(id)] ?? 0) + value;
      for (const [job, values] of Object.entries(vtuberLbAttr))
        career[Number(job)]!.attr.push(...Object.entries(values).map(([id, value]) => ({ id: Number(id), value })));
    }
    return { totalNormal, totalVtuberLbAttr: { attrs: { career } } };
  }

  // ---- what waits ----
  private some(is: (id: number) => boolean): boolean {
    // Asks only about streamers who are here, so the checks never meet an unknown id.
    return this.here.some(({ id }) => is(id));
  }
  getVtuberAdvanceRedPoint(): boolean {
    return this.some((id) => this.getVtuberIsBreakById(id));
  }
  getVtuberUpgradeRedPoint(): boolean {
    return this.some((id) => this.getVtuberCanUpgrade(id));
  }
  getUnlockVtuberRedPoint(): boolean {
    // Looks beyond those who are here: it lights for somebody who could join and has not yet.
    return Object.keys(this.getUnlockVtubers()).some((id) => !this.getVtuberById(Number(id)));
  }
  getVtuberLevelRewardRedPoint(): boolean {
    return this.some((id) => this.getVtuberLevelReward(id));
  }
  getAllVtuberChatRedPoint(): boolean {
    return this.some((id) => this.getVtuberChatRedPoint(id));
  }
  getVtuberAllRedPoint(): 0 | 1 {
    const waits =
      this.getVtuberAdvanceRedPoint() ||
      this.getVtuberUpgradeRedPoint() ||
      this.getUnlockVtuberRedPoint() ||
      this.getVtuberLevelRewardRedPoint() ||
      this.getAllVtuberChatRedPoint();
    return waits ? 1 : 0;
  }
  get vtuberRedPoint(): 0 | 1 {
    // While the feature is closed nothing lights up, whatever waits inside.
    const open = SystemUtils.isOpen("vtuber");
    return open && (this.getVtuberAllRedPoint() || this.getLiveAllRedPoint()) ? 1 : 0;
  }
}

/**
 * Compares only and spends nothing. Every item of the cost must be held in full, and an empty cost
 * counts as paid.
 */
const isPaid = (step: number): boolean => growth.stepRow(step).cost.every(([item, count]) => held(item) >= count);

/** One that is known is replaced in its place, the others follow. */
function mergedJobs(jobs: readonly Job[], changes: readonly Job[]): Job[] {
  // Jobs 1 and 2 with changes for 2 and 3 give 1, the new 2, and 3. A new list is built, and the
  // old one stays as it was.
  const merged = jobs.map((job) => changes.find(({ id }) => id === job.id) ?? job);
  return [...merged, ...changes.filter(({ id }) => !jobs.some((job) => job.id === id))];
}
