import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { setNumberShow } from "#uikit/numbers";

/** What the crew earns in an hour at the present stage. */
export function hourlyIncome(): string {
  const row = getModel("AfkModel").getAfkConfig(getModel("BattleModel").getStageId());
  return format(I18N("{0}/每小时"), setNumberShow(row ? (3600 / row.time1) * row.gold : 0));
}
