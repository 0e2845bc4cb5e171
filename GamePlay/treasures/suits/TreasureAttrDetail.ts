/*
 * Shows what the treasures add up to, in two groups. Base attack and life come first, as 0 when
 * missing; below them the other attributes of everybody are followed by those of single jobs. The
 * model mixes base names and attribute ids as keys of one object, so they are parted by key here.
 */
import { attr } from "#content/attr";
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { writeRow } from "#uikit/writeRow";
import { attributeGain } from "../../heroes/attributeText";
import { baseGain } from "../describe";
import { attributeOf } from "../talentText";
import type prefab from "./TreasureAttrDetail.prefab";

/** All of everybody stands below one heading. */
const core = { aBase: "基础攻击", hBase: "基础生命" } as const;
/**
 * In the order written above: attack, then life.
 */
const cores = Object.keys(core) as (keyof typeof core)[];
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
      cores.map((key) => [I18N(core[key]), baseGain(key, normalAttr[key] ?? 0)] as const),
      writeRow,
    );
    // The listed ids rank 0 to 3 and the others share 4, so those are sorted by id.
    const rank = (id: number) => (first.includes(id) ? first.indexOf(id) : first.length);
    // The base names have to go before Number, which would make NaN of them.
    const everybody = Object.keys(normalAttr)
      .filter((key) => !(key in core))
      .map(Number)
      .sort((a, b) => rank(a) - rank(b) || a - b)
      .map((id) => [Lang(tab.attrDes[id]!.name), attributeGain(id, normalAttr[id]!)] as const);
    const jobs = lbAttrList.map(
      ({ lb, id, value }) => [attributeOf(Number(lb), Number(id)), attributeGain(Number(id), value)] as const,
    );
    const all = [...everybody, ...jobs];
    ui.more.visible = ui.extra.visible = all.length > 0;
    // Three lines take 132; ten would need 440, so the menu stops at 420 and scrolls.
    ui.extra.node.replace({ h: Math.min(all.length * LINE, HIGH) });
    ui.all.show(all, writeRow);
  }
}
