import type { Picture } from "#content/pictures.gen";
import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { canTake, DAYS, days, type Week } from "./weekRules";

export const WEEK = 5000;

/** The first week: a slice for each day on which the player comes by. */
export class ActivityLoginAwardModel extends BaseModel<"MainView"> {
  private records: readonly Week[] = [];

  setData(list: readonly Week[] = []): void {
    this.records = list;
    // All is eaten: nobody needs the way there any more.
    if (this.getLoginRewardIconShowTabData()[4] === DAYS) getModel("ActivityModel").clearActivityDataAfterClose(WEEK);
    this.reflashData("MainView");
  }
  getData(): Week | undefined {
    return this.records[0];
  }

  /** For its place on the street; `inARow`: eaten from the first on. */
  getLoginRewardIconShowTabData(): [
    icon: Picture,
    caption: string | undefined,
    daysUntil: number,
    claimable: boolean,
    inARow: number,
  ] {
    const week: Week = this.getData() ?? { ids: [] };
    const { login = 0, ids } = week;
    const last = tab.wcGift[Math.max(0, ...ids)];
    const ahead = last && tab.wcGift[last.iconC];
    const open = days.findIndex((day) => day > login || !ids.includes(day));
    return [
      ahead?.mGIcon ?? "tex/week/toGo",
      ahead?.iconDc,
      ahead ? ahead.id - login : 0,
      days.some((day) => canTake(week, day)),
      open < 0 ? DAYS : open,
    ];
  }
}
