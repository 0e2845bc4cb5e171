import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import { shortNumber, written } from "#uikit/numbers";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import type prefab from "./ComLanHint.prefab";
import { earnings, noBonus } from "./incomeRules";

const HOUR = 3600;

/** What the idle income is made of. */
export class ComLanHint extends HintPanel<typeof prefab, object> {
  override oninit(): void {
    const model = getModel("AfkModel");
    const row = model.getAfkCfgByStageId(getModel("BattleModel").getStageId())!;
    const bonus = { ...model.getBonus(), drops: [] };
    const base = earnings(row, HOUR);
    const vip = earnings(row, HOUR, { ...noBonus, all: bonus.all });
    this.ui.lines.show(earnings(row, HOUR, bonus), (cell, [itemId, total], i) => {
      const of = base[i]![1];
      const fromVip = vip[i]![1] - of;
      const fromBosses = total - of - fromVip;
      IconUtils.updateItem(cell.item, { itemId });
      cell.total.text = format(I18N("{0}/小时"), shortNumber(total));
      cell.base.text = format(I18N("店里：{0}"), shortNumber(of));
      cell.vip.visible = fromVip > 0;
      cell.vip.text = format(I18N("贵宾：+{0}"), share(fromVip, of));
      cell.boss.visible = fromBosses > 0;
      cell.boss.text = format(I18N("首领：+{0}"), share(fromBosses, of));
    });
  }
}
/** 360 of 18000 is "360 (2%)". */
const share = (part: number, of: number): string =>
  `${shortNumber(part)} (${written(Math.floor((1000 * part) / of) / 10)}%)`;
