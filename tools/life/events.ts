import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { canTake, days } from "../../GamePlay/activities/week/weekRules";
import type { Habit } from "./playing/Habit";

const MONTH = 9;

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
  if (!model.getRedPoint(openId)) return;
  ask("ActMonthSignServer", "TakeDayReward", { openId });
  for (const { id } of model.giftsDue(openId)) ask("ActMonthSignServer", "TakeReward", { openId, id, index: 0 });
}

/** A slice and a cookie a day. */
export default {
  door: "normalActivity",
  glows: () =>
    getModel("ActivityLoginAwardModel").getLoginRewardIconShowTabData()[3] || getModel("ActivityModel").getFuLiRed(),
  visit() {
    eatSlices();
    eatCookies();
  },
} satisfies Habit;
