import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import { written } from "#uikit/numbers";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import type prefab from "./ComLanHint.prefab";
import { hourly } from "./hourly";
import { earnings } from "./incomeRules";

const HOUR = 3600;

/** What the idle income is made of. */
export class ComLanHint extends HintPanel<typeof prefab, object> {
  override oninit(): void {
    const model = getModel("AfkModel");
    const row = model.getAfkCfgByStageId(getModel("BattleModel").getStageId())!;
    const { all, rate1, exrt2 } = model.getBonus();
    const base = earnings(row, HOUR);
    const total = earnings(row, HOUR, { all, rate1, exrt2, drops: [] });
    this.ui.lines.show(base, (cell, [itemId, of], i) => {
      const fromVip = (of * all) / 1000;
      const fromBosses = [(of * rate1) / 1000, exrt2, 0][i]!;
      IconUtils.updateItem(cell.item, { itemId });
      cell.total.text = format(I18N("{0}/小时"), hourly(total[i]![1]));
      cell.base.text = format(I18N("店里：{0}"), hourly(of));
      cell.vip.visible = fromVip > 0;
      cell.vip.text = format(I18N("贵宾：+{0}"), share(fromVip, of));
      cell.boss.visible = fromBosses > 0;
      cell.boss.text = format(I18N("首领：+{0}"), share(fromBosses, of));
    });
  }
}
/** 360 of 18000 is "360 (2%)". */
const share = (part: number, of: number): string =>
  `${hourly(part)} (${written(Math.round((1000 * part) / of) / 10)}%)`;
