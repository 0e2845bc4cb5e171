import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { fundOf, rowsDue as fundRowsDue, rowsOf } from "../../GamePlay/shop/funds/fundRules";
import { rowsDue } from "../../GamePlay/shop/pass/passRules";
import type { Habit } from "./playing/Habit";

const season = () => getModel("SeasonPassModel");
const [SEASON, FUND] = [10, 5];
const open = (kind: number) =>
  getModel("ActivityModel")
    .getTreats()
    .filter(({ acType }) => acType === kind);

/** What the season and the funds bring everybody. */
export default {
  door: "welfareActivity",
  glows: () =>
    (open(SEASON).length > 0 && (season().getTaskRed() || season().getMainRed())) ||
    getModel("ActivityKaiFuJiJinModel").getMainRed(),
  visit() {
    for (const { openId } of open(SEASON)) {
      const { dailyTaskIds = [], normalTaskIds = [] } = season().getSeasonData()!;
      for (const id of [...dailyTaskIds, ...normalTaskIds])
        if (season().canClaimTask(id)) ask("SeasonFundServer", "TakeTaskScore", { openId, id });
      const ids = rowsDue(season().getSeasonData()!).map(({ id }) => id);
      if (ids.length) ask("SeasonFundServer", "TakeReward", { openId, ids });
    }
    for (const { openId, actId } of open(FUND)) {
      const fund = getModel("ActivityKaiFuJiJinModel").getDataByOpenId(openId);
      const ids = fund ? fundRowsDue(rowsOf(fundOf(actId)), fund).map(({ id }) => id) : [];
      if (ids.length) ask("ActFundServer", "TakeAllReward", { openId, ids });
    }
  },
} satisfies Habit;
