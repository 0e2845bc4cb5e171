import { attr } from "#content/attr";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { writeRow } from "#uikit/writeRow";
import { attributeGain } from "../../heroes/attributeText";
import { baseGain, baseName } from "../describe";
import type { BaseKey } from "../rules/treasureRules";
import { attributeOf } from "../talentText";
import type prefab from "./TreasureAttrDetail.prefab";

const core = ["aBase", "hBase"] as const;
/** Of the menu, which scrolls when it is higher. */
const [LINE, HIGH] = [44, 420];
/** These come before all others. */
const first: readonly number[] = [attr.atkInc, attr.hpInc, attr.damage, attr.guard];

/** What all treasures together give to everybody, and to those of a job. */
export class TreasureAttrDetail extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    const { normalAttr, lbAttrList } = getModel("TreasureModel").getTreaTotalAttr();
    ui.core.show(
      core.map((key) => [baseName(key), baseGain(key, normalAttr[key] ?? 0)] as const),
      writeRow,
    );
    const rank = (id: number) => (first.includes(id) ? first.indexOf(id) : first.length);
    const everybody = Object.keys(normalAttr)
      .filter((key) => !core.includes(key as "aBase"))
      .map(Number)
      .sort((a, b) => rank(a) - rank(b) || a - b)
      .map((id) => [baseName(id as BaseKey), attributeGain(id, normalAttr[id]!)] as const);
    const jobs = lbAttrList.map(
      ({ lb, id, value }) => [attributeOf(Number(lb), Number(id)), attributeGain(Number(id), value)] as const,
    );
    const all = [...everybody, ...jobs];
    ui.more.visible = ui.extra.visible = all.length > 0;
    ui.extra.node.replace({ h: Math.min(all.length * LINE, HIGH) });
    ui.all.show(all, writeRow);
  }
}
