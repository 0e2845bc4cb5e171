// Streamers: who joins, what they are given, what they learn, and what they have for the player.
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import { S_itemShowType } from "../../GamePlay/shared/ConstUtils";
import { grownBy, isComplete, mustBreak, nextStep, stepRow } from "../../GamePlay/streamers/rules/growth";
import { joinable, joinsByTasks } from "../../GamePlay/streamers/rules/joining";
import { dailyGifts, giftsDue, lettersDue } from "../../GamePlay/streamers/rules/thanks";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../Feature";
import { wholeCount } from "../limits";
import { mustBeOpen } from "../unlocks";
import { countOf, credit, grant, pay } from "./items";
import { did } from "./tasks";
import { topicsOf } from "./vtuberLive";

const MOST_GIFTS = 10;
/** The first row of all talks, and what a row says that ends one. */
const [FIRST_TALK, ENDS] = [10_001, 3];
type Streamer = Call["player"]["live"]["vtubers"][number];

const newcomer = (id: number): Streamer => ({
  id,
  level: 1,
  extraExp: 0,
  lastBreakPoint: 0,
  breakPoint: 0,
  levelReward: 0,
  chatRewards: [],
  dailyPrivilege: false,
});
/** Those who join for tasks have each step listed from the start. */
const jobs = () =>
  Object.values(tab.vtuber)
    .filter((row) => joinsByTasks(row!.id))
    .map((row) => ({
      id: row!.id,
      progs: row!.condition.map(([type]) => ({ type, prog: 0, hasTake: false })),
      hasTake: false,
      exTimes: 0,
    }));

const DAY = 86_400;
export const data = ({ now, timeZone }: Start): Keeps<"live"> => ({
  live: {
    vtubers: {},
    tasks: { jobs: jobs() },
    tags: { tags: topicsOf(Math.floor((now + timeZone) / DAY)) },
    onlineStreamers: { onlineStreamers: [] },
    speTrigger: { speTrigger: [] },
    lastRefreshTime: now,
    vtbChatId: 0,
    chatId: 0,
  },
});

/** Something was done, or has come so far: the tasks of those who are still to join hear of it, until there is enough. */
export function countForStreamers({ player }: Call, kind: number, next: (before: number) => number): void {
  for (const { id, hasTake, progs } of player.live.tasks.jobs)
    for (const step of hasTake ? [] : progs) {
      const [, target = 0] = tab.vtuber[id]!.condition.find(([type]) => type === step.type) ?? [];
      if (step.type === kind) step.prog = Math.min(next(step.prog), target);
    }
}

/** Somebody new, who begins at the first level. */
export function joins({ player }: Pick<Call, "player">, id: number): Streamer {
  const { vtubers, tasks } = player.live;
  const job = tasks.jobs.find((job) => job.id === id);
  if (job) job.hasTake = true;
  return (vtubers[id] ??= newcomer(id));
}
function streamerOf(call: Call, id: number): Streamer {
  mustBeOpen(call, "vtuber");
  const streamer = call.player.live.vtubers[id];
  if (!streamer) throw new Refusal(RET.Refused);
  return streamer;
}

export default {
  newDay({ player: { live }, clock, now }) {
    for (const streamer of Object.values(live.vtubers)) streamer.dailyPrivilege = false;
    live.tags = { tags: topicsOf(clock.day()) };
    live.lastRefreshTime = now;
  },

  services: {
    Vtuber: {
      ActiveVtuber(call, { id }) {
        mustBeOpen(call, "vtuber");
        const { vtubers, tasks } = call.player.live;
        const canJoin = joinable(tasks.jobs, (item) => countOf(call, item)).includes(id);
        if (vtubers[id] || !canJoin) throw new Refusal(RET.Refused);
        if (!joinsByTasks(id)) for (const [, piece, count = 0] of tab.vtuber[id]!.condition) pay(call, piece, count);
        joins(call, id);
      },

      /** Who is complete takes nothing more. */
      SendGift(call, { id, itemId, num }) {
        const streamer = streamerOf(call, id);
        const gift = tab.vtuber[id]!.gift.includes(itemId) && tab.vtuberGift[itemId];
        if (!gift || wholeCount(num) > MOST_GIFTS || isComplete(id, streamer)) throw new Refusal(RET.Refused);
        pay(call, gift.item, num);
        Object.assign(streamer, grownBy(id, streamer, gift.exp * num));
        did(call, TaskCond.StreamerGift, num);
      },

      Break(call, { id }) {
        const streamer = streamerOf(call, id);
        const step = mustBreak(id, streamer) && nextStep(id, streamer);
        if (!step) throw new Refusal(RET.Refused);
        for (const price of stepRow(step).cost) pay(call, ...price);
        streamer.lastBreakPoint = step;
        Object.assign(streamer, grownBy(id, streamer));
      },

      /** All that is due at once. */
      GetVtuberLevelGift(call, { id }) {
        const streamer = streamerOf(call, id);
        const due = giftsDue(id, streamer);
        if (!due.length) throw new Refusal(RET.Refused);
        streamer.levelReward = due.at(-1)!.cond;
        grant(
          call,
          due.flatMap(({ award = [] }) => award),
        );
      },

      /** Once, for an end of its own talk. */
      ChatReward(call, { id, awardId, reId }) {
        const streamer = streamerOf(call, id);
        const letter = lettersDue(id, streamer).find((letter) => letter.id === awardId);
        const end = tab.vtuberRe[reId];
        if (!letter || Math.floor((reId - FIRST_TALK) / 100) !== letter.re! - 1 || end?.re[0] !== ENDS)
          throw new Refusal(RET.Refused);
        streamer.chatRewards.push(awardId);
        grant(call, end.award!);
      },

      /** What is due of it. Nothing is no mistake: it may have been taken a moment ago. */
      GetDailyPrivilege(call, { ids = [] }) {
        for (const id of new Set(ids)) {
          const streamer = streamerOf(call, id);
          const gifts = streamer.dailyPrivilege ? [] : dailyGifts(streamer);
          if (gifts.length) streamer.dailyPrivilege = true;
          for (const [item, count] of gifts) {
            credit(call, item, count);
            call.show.push({ id: item, count, showType: S_itemShowType.VtuberPrivilege, ext: { id } });
          }
        }
      },
    },
  },
} satisfies Feature;
