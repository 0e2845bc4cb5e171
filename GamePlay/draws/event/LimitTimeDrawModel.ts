import type { Picture } from "#content/pictures.gen";
import { tab } from "#content/tab";
import type { StarBox } from "#content/tables/draws/ssrBox";
import type { StarTheme } from "#content/tables/draws/ssrTheme";
import { getModel } from "#main/ModelManager";
import type {
  ActTimeLimitDrawP,
  S_ActTimeLimitDrawDrawHistory,
  TimeLimitDrawHistoryInfo,
  TimeLimitDrawPSingleInfo,
} from "#proto/gen/messages";
import { mergeTasks } from "../../activities/tasks/mergeTasks";
import { mergeChanges } from "../../startup/player/mergeChanges";
import { fullBoxes, luckAt, shownBoxes, starOf } from "./eventRules";
import { TrialTeams } from "./trials/TrialTeams";

const OPEN = 1;
/** News that are kept, and that it takes to go round. */
const [NEWS, ROUND] = [50, 5];
/** Stars of a hero for whom the next ones are a goal, and how many make one. */
const [FROM, TOP, STEP] = [10, 30, 5];

/** The next stars of whom everybody comes for. */
export interface StarGoal {
  canShow: boolean;
  heroId: number;
  starStage: number;
  currStar: number;
  /** Pieces that the player has, those in boxes included, and that it takes. */
  num1: number;
  num2: number;
}

/** Stars who come for a few days: points, boxes and tasks of each such event, and what others have drawn. */
export class LimitTimeDrawModel extends TrialTeams<"broadcast_update"> {
  /** By its number of the activity that runs. */
  private events = new Map<number, ActTimeLimitDrawP>();
  private news: TimeLimitDrawHistoryInfo[] = [];

  setData(records: readonly ActTimeLimitDrawP[], isUpdate = false): void {
    if (isUpdate) for (const record of records) this.merge(record);
    else {
      this.events = new Map(records.map((record) => [record.openId!, record]));
      const themes = records.flatMap(({ drawInfos }) => Object.values(drawInfos));
      if (!this.news.length) this.news = themes.flatMap(({ cardInfos, piecesInfos }) => [...cardInfos, ...piecesInfos]);
    }
    this.reflashData();
  }
  /** Teams of other stages stay, what was won stays won, and news come by themselves. */
  private merge({ drawInfos, task, ...changes }: ActTimeLimitDrawP): void {
    const own = this.events.get(changes.openId!);
    if (!own) return void this.events.set(changes.openId!, { ...changes, drawInfos, task });
    mergeChanges(own, changes as ActTimeLimitDrawP);
    own.task = mergeTasks(own.task, task);
    for (const [themeId, { ysg, cardInfos, piecesInfos, ...theme }] of Object.entries(drawInfos)) {
      const old = own.drawInfos[Number(themeId)];
      if (old) mergeChanges(old, theme as TimeLimitDrawPSingleInfo);
      else own.drawInfos[Number(themeId)] = drawInfos[Number(themeId)]!;
      if (old && ysg) old.ysg = { hasFinish: [...new Set([...(old.ysg?.hasFinish ?? []), ...ysg.hasFinish])] };
    }
  }

  // ---- the events that run ----
  /** Screens show the first one. */
  getOpenId(): number | null {
    return this.events.size ? Math.min(...this.events.keys()) : null;
  }
  getActId(openId: number): number {
    return getModel("ActivityModel").getOpenByOpenId(openId)?.actId ?? 0;
  }
  getActData(openId: number): ActTimeLimitDrawP | undefined {
    return this.events.get(openId);
  }
  /** Whose days these are. */
  themeRow(openId: number): StarTheme | undefined {
    return tab.ssrTheme[tab.ssrMain[this.getActId(openId)]?.themeId[0] ?? 0];
  }
  themeOf(openId: number, themeId: number): TimeLimitDrawPSingleInfo | undefined {
    return this.events.get(openId)?.drawInfos[themeId];
  }

  // ---- what others have drawn ----
  drawHistoryPush({ historyInfo }: Pick<S_ActTimeLimitDrawDrawHistory, "historyInfo">): void {
    if (historyInfo) this.news = newestFirst([historyInfo, ...this.news]).slice(0, NEWS);
    this.reflashData("broadcast_update");
  }
  /** The newest first; a few of them come round again. */
  getBroadcastList(): TimeLimitDrawHistoryInfo[] {
    const news = newestFirst(this.news);
    const again = news.length > 1 ? ROUND - news.length : 0;
    return [...news, ...Array.from({ length: Math.max(again, 0) }, (_, i) => news[i % news.length]!)];
  }

  // ---- points ----
  getBoxList(event: ActTimeLimitDrawP | undefined, themeId: number): StarBox[] {
    return shownBoxes(themeId, event?.drawInfos[themeId] ?? {});
  }
  getBaojiNum(event: ActTimeLimitDrawP | undefined, themeId: number): number {
    return luckAt(event?.drawInfos[themeId]?.score);
  }
  /** The next box: what the player has, and what it takes. */
  getProRewardData(openId: number, themeId: number) {
    const num1 = this.themeOf(openId, themeId)?.score ?? 0;
    const boxData = this.getBoxList(this.getActData(openId), themeId).find(({ score }) => score > num1);
    return { canShow: !!boxData, themeId: null, boxData, num1, num2: boxData?.score ?? 0 };
  }
  /** Pieces of the star that lie in boxes. */
  getNotGetHeroFrNum(themeId: number): number {
    const [pieces] = tab.ssrTheme[themeId]!.advanceReward;
    const points = this.themeOf(this.getOpenId() ?? 0, themeId) ?? {};
    return fullBoxes(themeId, points).reduce((sum, { gift: [item, n = 0] }) => sum + (item === pieces ? n : 0), 0);
  }

  getHeroStarData(actId: number): StarGoal {
    const [themeId] = tab.ssrMain[actId]!.themeId as [number];
    const heroId = starOf(themeId);
    const star = getModel("HeroesModel").getHeroDataByHeroId(heroId)?.star;
    const goal = { heroId, canShow: true, starStage: 1, currStar: 0, num1: 0, num2: 0 };
    if (star === undefined) return goal;
    const num1 = getModel("ItemModel").getCountByItemId(tab.heroBase[heroId]!.fr!) + this.getNotGetHeroFrNum(themeId);
    const costUpTo = (end: number) =>
      Array.from({ length: end - star }, (_, i) => tab.heroStar[star + i]?.cost ?? 0).reduce((a, b) => a + b, 0);
    let starStage = Math.floor(star / STEP);
    let num2 = costUpTo(STEP * (starStage + 1));
    if (num1 >= num2) num2 = costUpTo(STEP * (++starStage + 1));
    return { heroId, canShow: star >= FROM && star < TOP, starStage, currStar: star, num1, num2 };
  }
  checkHasCard(came: readonly { id: number }[], heroId: number): boolean {
    return came.some(({ id }) => id === heroId);
  }

  // ---- its entry on the main screen ----
  /** The star's own picture; where several come at once, that of all. */
  getMainIconRes(): Picture | undefined {
    const openId = this.getOpenId();
    const { themeId = [] } = tab.ssrMain[this.getActId(openId ?? 0)] ?? {};
    if (!themeId.length) return undefined;
    return themeId.length > 1 ? "tex/guest/entry" : `tex/guest/${tab.ssrTheme[themeId[0]!]!.image_enter}`;
  }
  checkMainBtnShow(): boolean {
    const isOpen = (openId: number) => getModel("ActivityModel").getActivtyOpen(this.getActId(openId)) === OPEN;
    return [...this.events.keys()].some(isOpen);
  }
}

const newestFirst = (news: readonly TimeLimitDrawHistoryInfo[]): TimeLimitDrawHistoryInfo[] =>
  [...news].sort((a, b) => (b.time ?? 0) - (a.time ?? 0));
