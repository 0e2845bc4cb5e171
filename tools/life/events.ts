/*
 * Claims what the running events have ready, then marks their pages as seen. The login week and
 * the monthly treats have functions of their own; other events are sent by their type to an entry
 * in takers, which reads that event's model and asks for what is due. Looking comes last and
 * covers events and treats alike, also those without a taker.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { KERNELS, stepsDue } from "../../GamePlay/activities/chocolate/digRules";
import { daysDue, weekOf } from "../../GamePlay/activities/groups/groupRules";
import type { Run } from "../../GamePlay/activities/pages";
import { jarGifts } from "../../GamePlay/activities/points/pointRules";
import type { ListedTask } from "../../GamePlay/activities/tasks/listTasks";
import { canTake, days } from "../../GamePlay/activities/week/weekRules";
import { TaskStateType } from "../../GamePlay/pve/taskState";
import { BARGAINS } from "../../GamePlay/shop/days/bargainRules";
import { PACKS } from "../../GamePlay/shop/packs/packRules";
import type { Habit } from "./playing/Habit";
import { litDoors } from "./playing/redDots";

/**
 * Types of events that are needed by name: the monthly sign-in among the treats, and the party in
 * takers and in the news.
 */
const [MONTH, PARTY] = [9, 12] as const;

function eatSlices(): void {
  const week = getModel("ActivityLoginAwardModel").getData();
  if (!week) return;
  const { openId = 0 } = week;
  for (const id of days.filter((day) => canTake(week, day)))
    if (tab.wcGift[id]!.giftType) ask("ActLoginServer", "TakeIndexReward", { openId, id, index: 0 });
    else ask("ActLoginServer", "TakeReward", { openId, id });
}
function eatCookies(): void {
  const month = getModel("ActivityModel")
    .getTreats()
    .find(({ acType }) => acType === MONTH);
  if (!month) return;
  const { openId } = month;
  const model = getModel("MonthSignModel");
  // No red dot means that neither the day's reward nor a gift is asked for.
  if (!model.getRedPoint(openId)) return;
  ask("ActMonthSignServer", "TakeDayReward", { openId });
  // The gifts are worked out after the day's reward was claimed, so one that this day completes
  // can be among them.
  for (const { id } of model.giftsDue(openId)) ask("ActMonthSignServer", "TakeReward", { openId, id, index: 0 });
}

/** What else can be taken, by the type of the event. */
const takers: { [acType: number]: (run: Run) => void } = {
  1({ openId, actId }) {
    const tasks = getModel("ActivityNormalActModel").tasksOf({ openId, actId });
    for (const id of done(tasks)) ask("ActNormalServer", "TakeReward", { openId, id });
  },
  [PARTY]({ openId }) {
    const model = getModel("ActivityCarnivalModel");
    // Days count from 1 up to the last one open, so tasks left over from earlier days are claimed
    // too.
    for (let day = 1; day <= model.openDays(openId); day++)
      for (const taskId of done(model.tasksOf(openId, day)))
        ask("CarnivalServer", "GetDailyReward", { openId, taskId });
    // Stage gifts follow the tasks, whose rewards may have made them due.
    for (const stageId of model.giftsDue(openId)) ask("CarnivalServer", "GetStageReward", { openId, stageId });
  },
  18({ openId, actId }) {
    const week = getModel("ActCampSignModel").getSignData(openId);
    // The length of the week tells daysDue how many days there are to sign for.
    for (const day of daysDue(week, weekOf(actId).length)) ask("ActSignServer", "Sign", { openId, day, index: 0 });
  },
  19({ openId }) {
    const model = getModel("DigTreasureModel");
    // Clears a level, then moves on while the tokens reach KERNELS; a missing count is taken as 0.
    // With too few, the break keeps DigIntoNext from being asked.
    while (model.digsAtOnce(openId)) {
      ask("ActDigTreasureServer", "OneKeyDig", { openId });
      if ((model.getActData(openId).token ?? 0) < KERNELS) break;
      ask("ActDigTreasureServer", "DigIntoNext", { openId });
    }
    // Read after the digging, so that steps reached in this visit are included.
    for (const { id: progressId } of stepsDue(model.getActData(openId)))
      ask("ActDigTreasureServer", "DigReceivedReward", { openId, progressId });
  },
  21(run) {
    const { openId } = run;
    const model = getModel("ActivityActScoreModel");
    // Tasks go before the jar's gifts, since each gift is checked only after the points for the
    // tasks can have been added.
    for (const taskId of done(model.tasksOf(run))) ask("ActScoreServer", "GetDailyReward", { openId, taskId });
    for (const { id: stageId } of jarGifts(run.actId))
      if (model.getStageInfo(run, stageId).canTaken) ask("ActScoreServer", "GetStageReward", { openId, stageId });
  },
  23({ openId }) {
    if (!getModel("ActLinkageModel").getBought(openId)) ask("DsfActServer", "TakeReward", { openId });
  },
};
/**
 * Defined below takers, which works because the entries call it during a visit, when the whole
 * module has been evaluated.
 */
const done = (tasks: readonly ListedTask[]): number[] =>
  tasks.flatMap(({ row, state }) => (state === TaskStateType.Available ? row.id : []));

/** Pages that only say that they are there: a look is enough. */
function look(run: Run): void {
  const { openId, actId, acType } = run;
  getModel("ActivityModel").saveNewFlags(actId);
  if (acType === BARGAINS) getModel("DailyDiscountModel").keepSeen();
  // The other pages are finished here; pages of packs also keep which packs were shown.
  if (acType !== PACKS.page && acType !== PACKS.daily) return;
  const packs = getModel("ActivityCashGiftModel");
  packs.keepSeen(packs.getShownPacks(openId));
  packs.setLoaclCashData(openId);
}

/** A slice and a cookie a day, and whatever the events have ready. */
export default {
  door: "normalActivity",
  glows: () =>
    getModel("ActivityLoginAwardModel").getLoginRewardIconShowTabData()[3] ||
    litDoors().some((door) => door === "welfareActivity" || door === "normalActivity"),
  visit() {
    eatSlices();
    eatCookies();
    // An event whose type has no entry is passed over here without an error.
    for (const run of getModel("ActivityModel").getEvents()) takers[run.acType]?.(run);
    for (const run of [...getModel("ActivityModel").getEvents(), ...getModel("ActivityModel").getTreats()]) look(run);
  },
  // Every day of the party has tasks of its own.
  news: () =>
    getModel("ActivityModel")
      .getEvents()
      .flatMap(({ acType, openId }) =>
        acType === PARTY ? [`party, day ${getModel("ActivityCarnivalModel").openDays(openId)}`] : [],
      ),
} satisfies Habit;
