// The season pass: tasks bring score, score brings levels, and each level has its gifts. Nothing of them is ever lost.
import { COALS, DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import { NEW_TASKS } from "#content/tables/offers/seasonFundDate";
import { DAILY, EXCLUSIVE, SEASON } from "#content/tables/offers/seasonFundTask";
import { RET } from "#proto/RET";
import type { Price } from "../../GamePlay/shared/itemRules";
import {
  boxesOf,
  giftsUpTo,
  levelOf,
  rowsDue,
  scoreFor,
  seasonLevels,
  targetOf,
} from "../../GamePlay/shop/pass/passRules";
import { type Call, type Feature, Refusal } from "../Feature";
import type { RecordOf, Run } from "../runs";
import { isOn, runningWith } from "./activities";
import { grant, pay } from "./items";

/**
 * Keeps one record for each run of the season pass, holding its tasks, its score and how far the
 * gifts were taken. Finished tasks pass through mayTake and finish into totalScore, from which
 * levels and boxes are reckoned. The player can claim by hand, but everyDay and due also count
 * finished tasks themselves. The recharge flag, set by the sale, opens the exclusive tasks and the
 * second row of gifts.
 */
type Season = RecordOf<"seasonFund">;
type Job = Season["task"]["jobs"][number];

const rules = () => tab.seasonFund[1]!;

/** Tasks that come one after the other, from this one on. */
function some(first: number, count: number): number[] {
  // Ids run on without a gap, and those without a row in the table drop out: from 5, three give 5,
  // 6 and 7.
  const ids = Array.from({ length: count }, (_, i) => first + i);
  return ids.filter((id) => tab.seasonFundTask[id]);
}
const jobOf = (id: number): Job => {
  const [[type]] = tab.seasonFundTask[id]!.condition;
  return { id, progs: [{ type, prog: 0, hasTake: false }], hasTake: false, exTimes: 0 };
};
const isDone = ({ id, progs, hasTake }: Job): boolean =>
  !hasTake && progs[0]!.prog >= targetOf(tab.seasonFundTask[id]!);

/** Every Monday of the season brings more. */
function openTasks(season: Season, mondays: number): void {
  // The list is built anew from the first id, so missed weeks are caught up and a second call
  // changes nothing. After two Mondays three portions are open.
  season.normalTaskIds = some(SEASON, NEW_TASKS.season * (mondays + 1));
  season.specialTaskIds = some(EXCLUSIVE, NEW_TASKS.exclusive * (mondays + 1));
  const { jobs } = season.task;
  const all = [...season.normalTaskIds, ...season.specialTaskIds];
  // Jobs already there stay as they are, with their progress; only new ids are added.
  jobs.push(...all.filter((id) => !jobs.some((job) => job.id === id)).map(jobOf));
}
function first({ openId }: Run): Season {
  const [daily] = some(DAILY, 1) as [number];
  const season: Season = {
    openId,
    totalScore: 0,
    takenNormalId: 0,
    takenRechargeId: 0,
    takenBoxNum: 0,
    recharge: false,
    task: { jobs: [jobOf(daily)] },
    dailyTaskIds: [daily],
    normalTaskIds: [],
    specialTaskIds: [],
  };
  // Only the first portion opens here; bringTasks adds those of later weeks.
  openTasks(season, 0);
  return season;
}
const runOf = ({ player }: Call, { openId }: Season) => player.act.open.find((run) => run.openId === openId);
function bringTasks(season: Season, call: Call): void {
  const run = runOf(call, season);
  if (!run) return;
  const { clock } = call;
  // Weeks are compared, not days: a run begun in week 10 has had two Mondays in week 12.
  openTasks(season, clock.week(clock.day()) - clock.week(clock.day(run.startT)));
}

function scoreOf({ normalTaskIds, specialTaskIds }: Season, { id }: Job): number {
  const { dailyTaskScore, seasonTaskScore, exclusiveTaskScore } = rules();
  if (specialTaskIds.includes(id)) return exclusiveTaskScore;
  return normalTaskIds.includes(id) ? seasonTaskScore : dailyTaskScore;
}
/**
 * An exclusive task done without the pass stays unclaimed, and can still be taken once recharge is
 * set.
 */
const mayTake = ({ specialTaskIds, recharge }: Season, job: Job): boolean =>
  isDone(job) && (recharge || !specialTaskIds.includes(job.id));
/**
 * Doesn't check anything itself: callers ask mayTake first, and hasTake then keeps the same job
 * from scoring twice.
 */
function finish(season: Season, job: Job): number {
  const score = scoreOf(season, job);
  job.hasTake = true;
  season.totalScore += score;
  return score;
}
/** What was done counts, whether or not anybody has said so. */
function countDone(season: Season, jobs: readonly Job[]): void {
  for (const job of jobs) if (mayTake(season, job)) finish(season, job);
}

function takeUpTo(call: Call, season: Season, last: number): void {
  if (!rowsDue(season).some(({ id }) => id === last)) throw new Refusal(RET.Refused);
  // The gifts are reckoned before the marks move, because giftsUpTo reads the same record.
  const gifts = giftsUpTo(last, season);
  // The two marks can differ when the pass is bought late. With 10 taken and a claim up to 4, this
  // one stays at 10 while the other becomes 4.
  season.takenNormalId = Math.max(season.takenNormalId, last);
  if (season.recharge) season.takenRechargeId = last;
  grant(call, gifts);
}
const boxes = (count: number): Price[] => {
  const [item, each] = rules().closeReward;
  return count ? [[item, count * each]] : [];
};

/** The season whose pass the player can have. */
function seasonNow(call: Call): Season | undefined {
  return call.player.act.seasonFund.find((season) => {
    const run = runOf(call, season);
    return run && isOn(call, run);
  });
}

export default {
  /** Whoever comes in the middle of it has all tasks, too. */
  login(call) {
    for (const season of call.player.act.seasonFund) bringTasks(season, call);
  },

  activities: {
    10: {
      part: "seasonFund",
      first,
      everyDay(season, call) {
        const { task, dailyTaskIds } = season;
        const isDaily = ({ id }: Job) => dailyTaskIds.includes(id);
        // This must come before the dailies are replaced below, or a finished but unclaimed one
        // would be dropped with its score.
        countDone(season, task.jobs.filter(isDaily));
        const dailies = Object.keys(tab.seasonFundTask)
          .map(Number)
          .filter((id) => id < SEASON);
        // The day's number picks the task, the same for everybody: with 7 dailies, day 15 gives
        // index 1.
        const today = dailies[call.clock.day() % dailies.length]!;
        task.jobs = [jobOf(today), ...task.jobs.filter((job) => !isDaily(job))];
        season.dailyTaskIds = [today];
        bringTasks(season, call);
      },
      due(season) {
        // Score comes first, so that levels and boxes reached only through unclaimed tasks are
        // counted below.
        countDone(season, season.task.jobs);
        const { waiting } = boxesOf(season, rules().needScore);
        return [...giftsUpTo(seasonLevels().length, season), ...boxes(waiting)];
      },
    },
  },

  sells(product) {
    if (product !== rules().rechargeId) return undefined;
    return {
      // Only an explicit false lets the sale through: with no season running the value is
      // undefined, and with the pass already owned it is true.
      refusal: (call) => (seasonNow(call)?.recharge === false ? undefined : RET.Refused),
      give(call) {
        seasonNow(call)!.recharge = true;
      },
    };
  },

  services: {
    SeasonFund: {
      TakeReward(call, { openId, id = 0, ids = [] }) {
        // One claim takes everything up to the highest id named, whether it came alone or in the
        // list.
        takeUpTo(call, runningWith(call, "seasonFund", openId).record, Math.max(id, ...ids));
      },
      TakeTaskScore(call, { openId, id }) {
        const { record } = runningWith(call, "seasonFund", openId);
        const job = record.task.jobs.find((one) => one.id === id);
        if (!job || !mayTake(record, job)) throw new Refusal(RET.Refused);
        // The coals are only shown; the score itself went into totalScore within finish.
        call.show.push({ id: COALS, count: finish(record, job) });
      },
      BuyScore(call, { openId, level }) {
        const { record } = runningWith(call, "seasonFund", openId);
        const now = levelOf(record.totalScore);
        if (!seasonLevels()[level] || level <= now) throw new Refusal(RET.Refused);
        const score = scoreFor(now, level - now);
        // Payment stands before the score, so if it throws, nothing has been added.
        pay(call, DIAMONDS, score * rules().scorePrice);
        record.totalScore += score;
        call.show.push({ id: COALS, count: score });
      },
      TakeBoxReward(call, { openId }) {
        const { record } = runningWith(call, "seasonFund", openId);
        const { waiting } = boxesOf(record, rules().needScore);
        if (!waiting) throw new Refusal(RET.Refused);
        record.takenBoxNum += waiting;
        grant(call, boxes(waiting));
      },
    },
  },
} satisfies Feature;
