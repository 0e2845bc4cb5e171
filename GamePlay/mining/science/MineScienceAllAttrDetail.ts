/*
 * Fills the summary once, when the dialog opens. What heroes gain comes from `getMinerInfo`, what
 * the mine gains from the model's sums, and either part hides together with its divider when it
 * has nothing to list.
 */
import { attr } from "#content/attr";
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { written } from "#uikit/numbers";
import { getMinerInfo } from "../../battle/fighters/collections";
import type prefab from "./MineScienceAllAttrDetail.prefab";

/**
 * Thousandths become hundredths: 125 is written as 12.5 percent.
 */
const percent = (perMille: number): string => `+${written(perMille / 10)}%`;

/** All that the levels give together. */
export class MineScienceAllAttrDetail extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    const model = getModel("MineDigModel");
    const { attr: sums } = getMinerInfo(model.getScienceInfo());
    // An attribute with the sum 0 is dropped, so the part for heroes can be empty.
    const attributes = [
      { name: I18N("攻击"), value: sums[attr.atkPro] ?? 0 },
      { name: I18N("生命"), value: sums[attr.hpPro] ?? 0 },
    ].filter(({ value }) => value);
    const effects = Object.entries(model.getEffetAttr());
    ui.heroes.visible = ui.attributes.visible = attributes.length > 0;
    ui.mine.visible = ui.effects.visible = effects.length > 0;
    ui.nothing.visible = !attributes.length && !effects.length;
    ui.attributes.show(attributes, (cell, { name, value }) => {
      cell.name.text = name;
      cell.value.text = percent(value);
    });
    ui.effects.show(effects, (cell, [kind, value]) => {
      // `type` tells the unit: when set, the sum is in thousandths, otherwise it is a plain
      // amount.
      const { name, type } = tab.minerScienceDes[kind]!;
      cell.name.text = I18N(name);
      cell.value.text = type ? percent(value) : `+${written(value)}`;
    });
  }
}
