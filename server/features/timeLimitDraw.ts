// A star comes for a few days: draws, boxes for points, tickets, tasks, and trial stages to get to know the star.
import { tab } from "#content/tab";
import type { StarBox } from "#content/tables/draws/ssrBox";
import type { ActTimeLimitDrawP, Team, TimeLimitDrawHistoryInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import {
  fullBoxes,
  GIFT,
  luckAt,
  starOf,
  ticketPrice,
  ticketsLeft,
  ticketsOf,
} from "../../GamePlay/draws/event/eventRules";
import { allows, missingFor, stagesOf } from "../../GamePlay/draws/event/trials/trialRules";
import { piecesOf } from "../../GamePlay/draws/fair/fairRules";
import type { Price } from "../../GamePlay/shared/itemRules";
import { batchOf, draw, type Kind, payDraws } from "../draws";
import { type Call, type Feature, Refusal, shared, type Whole } from "../Feature";
import type { Run } from "../runs";
import { runningWith } from "./activities";
import { finishRunTask, newTasks, rewardsDue } from "./activityTasks";
import { grant, pay } from "./items";

/**
 * Keeps a player's record of a star's run: a score, opened boxes, trial stages and best results
 * per theme, with bought tickets and tasks shared by all themes. Requests go through guest, themed
 * or onTrial, each checking more than the one before, and then change the record in place. Draws
 * of the star or its pieces also enter a news list shared by the server, which tellNews copies
 * into players' records. When the run is over, leftBy gathers what was earned and not taken.
 */
type Guest = Whole<ActTimeLimitDrawP>;
type News = Whole<TimeLimitDrawHistoryInfo>;

/** What players of this server have drawn of the star; so much of it is told to whoever comes in. */
const drawnLately = shared("starGuest", () => ({ news: [] as News[] }));
/**
 * The list is cut to this length, newest first.
 */
const NEWS = 10;

/** A player's record when a star comes. */
function newGuest({ openId, actId }: Run): Guest {
  const { themeId, taskId } = tab.ssrMain[actId]!;
  // A function, so that each theme gets objects of its own; with one shared object, a box opened
  // in one theme would be open in all.
  const theme = () => ({
    score: 0,
    hasTaken: {},
    cardInfos: [],
    piecesInfos: [],
    ysg: { hasFinish: [] },
    formation: {},
    bestTime: 0,
    bestHp: 0,
  });
  return {
    openId,
    drawInfos: Object.fromEntries(themeId.map((id) => [id, theme()])),
    hasBoughtTicketNum: 0,
    task: newTasks(taskId),
  };
}

const LETTER = 21;
/**
 * Boxes of another giftType yield no item here.
 */
const giftsIn = (boxes: readonly StarBox[]): Price[] =>
  boxes.flatMap(({ giftType, gift }) => (giftType === GIFT ? [gift as Price] : []));

/** The star has gone. */
function leftBy({ drawInfos, task }: Guest, call: Call): Price[] {
  // Object keys are strings, so the theme's id must be made a number again.
  const boxes = Object.entries(drawInfos).flatMap(([themeId, theme]) => giftsIn(fullBoxes(Number(themeId), theme)));
  return [...boxes, ...rewardsDue(call, task)];
}

/** The star's days: what they are, and the player's record of them. */
function guest(call: Call, openId: number) {
  const { run, record } = runningWith(call, "timeLimitDraw", openId);
  return { actId: run.actId, record };
}
/**
 * Refuses a theme that does not belong to this run, as newGuest made records just for the themes
 * of the run.
 */
function themed(call: Call, openId: number, themeId: number) {
  const { actId, record } = guest(call, openId);
  const theme = record.drawInfos[themeId];
  if (!theme) throw new Refusal(RET.Refused);
  return { actId, record, theme };
}
/** A theme whose trial stage this is, and open. */
function onTrial(call: Call, openId: number, themeId: number, stageId: number) {
  const { theme } = themed(call, openId, themeId);
  // The stage that has to be finished first. Without one, a stage is open from the start.
  const before = tab.ysg[stageId]?.qz;
  if (!stagesOf(themeId).includes(stageId) || (before && !theme.ysg.hasFinish.includes(before)))
    throw new Refusal(RET.Refused);
  return theme;
}

/** All who are here hear of it. */
function tell(call: Call, [itemId, itemNum]: Price): void {
  // The same object goes into the shared list and into the push.
  const historyInfo: News = { time: call.now, name: call.player.user.name, itemId, itemNum };
  const lately = drawnLately(call);
  lately.news = [historyInfo, ...lately.news].slice(0, NEWS);
  const push: object = { historyInfo };
  // Handed to afterwards instead of being pushed in the middle of the request.
  call.afterwards(({ sessions }) => {
    for (const session of sessions.values()) session.push(rpcMap["TimeLimitDraw.DrawHistoryPush"]!, push);
  });
}

/** What others have drawn meanwhile. */
function tellNews(call: Call): void {
  const { news } = drawnLately(call);
  // Replaces the copies in the record on every run and does not add to them, so entries that have
  // left the shared list vanish here, too.
  for (const { drawInfos } of call.player.act.timeLimitDraw)
    for (const [themeId, theme] of Object.entries(drawInfos)) {
      // The shared list mixes the stars of all themes, so each theme picks out its own star and
      // that star's pieces.
      const star = starOf(Number(themeId));
      theme.cardInfos = news.filter(({ itemId }) => itemId === star);
      theme.piecesInfos = news.filter(({ itemId }) => itemId === tab.heroBase[star]!.fr);
    }
}

export default {
  activities: { 14: { part: "timeLimitDraw", first: newGuest, due: leftBy, letter: LETTER } },
  login: tellNews,
  deleted(call) {
    const lately = drawnLately(call);
    // News carries a name and no user id, so the name is what tells whose it is.
    lately.news = lately.news.filter(({ name }) => name !== call.player.user.name);
  },
  forget: tellNews,

  services: {
    TimeLimitDraw: {
      DrawCard(call, { openId, themeId, isTen }) {
        const { actId, theme } = themed(call, openId, themeId);
        const count = batchOf(isTen ? 10 : 1);
        // Tickets are paid for the whole batch before the first draw.
        payDraws(call, ticketsOf(actId, themeId), count);
        const pool = tab.ssrConfig[themeId]!;
        const star = starOf(themeId);
        const kind: Kind = {
          // No draw is reported as new to this kind.
          isNew: () => false,
          piecesOf(id) {
            const [pieces, some] = piecesOf(id);
            // The score is read when this is called, not when kind is made, so the luck can rise
            // within a batch. 5 pieces at a luck of 2 become 10; where luckAt gives 0, they stay
            // 5.
            return [pieces, some * (luckAt(theme.score) || 1)];
          },
        };
        for (let n = 0; n < count; n++) {
          draw(call, pool, kind);
          // Added after the draw, which therefore ran with the earlier score. With 10 points a
          // draw, a batch of ten that starts at 0 makes its last draw at 90 and ends at 100.
          theme.score += pool.score;
        }
        // An entry whose old item is the star is told as the star itself, not as what it was
        // turned into; that is why this is asked before the pieces. The count here is the entry's
        // and hides the batch's.
        for (const { id = 0, count = 0, old } of call.show)
          if (old?.id === star || id === star) tell(call, [star, 1]);
          else if (id === tab.heroBase[star]!.fr) tell(call, [id, count]);
      },

      BuyCard(call, { openId, themeId, count: asked }) {
        const { actId, record } = themed(call, openId, themeId);
        const count = batchOf(asked);
        // Bought tickets are counted in the record, not in the theme, so purchases for one theme
        // use up the allowance of the others. The whole batch has to fit in what is left.
        if (ticketsLeft(themeId, record.hasBoughtTicketNum) < count) throw new Refusal(RET.Refused);
        pay(call, ...ticketPrice(themeId, count));
        record.hasBoughtTicketNum += count;
        grant(call, [[tab.ssrMain[actId]!.cost, count]]);
      },

      /** All boxes of a stage that can be opened. */
      TakeScoreReward(call, { openId, themeId, id: stage }) {
        const { theme } = themed(call, openId, themeId);
        // Holds all boxes of the stage that are full, so one request opens them together.
        const full = fullBoxes(themeId, theme).filter((box) => box.stage === stage);
        if (!full.length) throw new Refusal(RET.Refused);
        // Marked by box, not by stage: a box that fills up later can still be opened.
        for (const { id } of full) theme.hasTaken[id] = true;
        grant(call, giftsIn(full));
      },

      FinishTask(call, { openId, id }) {
        finishRunTask(call, guest(call, openId).record.task, id);
      },

      SaveFormation(call, { openId, themeId, stageId, formation }) {
        const theme = onTrial(call, openId, themeId, stageId);
        // Reads the first team alone and rebuilds it from three fields, so anything else that was
        // sent is not stored. A missing formation becomes an empty team.
        const { grid = {}, gunId = 0, skills = {} } = (formation?.team?.[0] ?? {}) as Partial<Team>;
        const team = { grid, gunId, skills };
        if (!allows(stageId, team)) throw new Refusal(RET.Refused);
        // Kept for each stage; GetYSGReward refuses a stage without a saved team.
        theme.formation[stageId] = { team: [team] };
      },
      /** The fight itself is only played where the player is: what is told of it can be no better than it could have been. */
      GetYSGReward(call, { openId, themeId, id, bestHp = 0, bestTime = 0 }) {
        const theme = onTrial(call, openId, themeId, id);
        const [team] = theme.formation[id]?.team ?? [];
        // The saved team is judged, not one sent along: it must have somebody on its grid and lack
        // nothing that the stage asks for.
        if (!team || !Object.keys(team.grid).length || missingFor(id, team)) throw new Refusal(RET.Refused);
        // Best results are kept for the last stage of a theme alone.
        if (id === stagesOf(themeId).at(-1)) {
          // Put as a negation so that NaN, which fails every comparison, is refused as well. A
          // missing bestTime counts as 0 and is refused, too.
          if (!(bestHp >= 0 && bestHp <= 100 && bestTime > 0)) throw new Refusal(RET.Refused);
          theme.bestHp = Math.max(theme.bestHp, bestHp);
          // 0 stands for no time yet, and a plain minimum would keep it for ever. A first time of
          // 40 gives 40, and a later 55 leaves it there. Health and time may come from different
          // fights.
          theme.bestTime = Math.min(theme.bestTime || bestTime, bestTime);
        }
        // Comes after the best results, so a finished stage can be played again for a better one
        // without a second reward.
        if (theme.ysg.hasFinish.includes(id)) return;
        theme.ysg.hasFinish.push(id);
        grant(call, tab.ysg[id]!.jl);
      },
    },
  },
} satisfies Feature;
