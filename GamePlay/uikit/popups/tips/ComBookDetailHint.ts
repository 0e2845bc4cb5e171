/*
 * Fills the bubble from the vehicle's row in tab.weaponY, which must exist for the given item.
 */
import { attr } from "#content/attr";
import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { attributeText } from "../../../heroes/attributeText";
import { updateItem } from "../../IconUtils";
import type { IconData } from "../../icons/IconData";
import { showName } from "../items/showThing";
import type prefab from "./ComBookDetailHint.prefab";
import { HintPanel } from "./HintPanel";

/** Explains a vehicle: what it adds at its first star, and its skill. */
export class ComBookDetailHint extends HintPanel<typeof prefab, IconData> {
  override oninit(): void {
    const { icon, name, attributes, skill } = this.ui;
    const { itemId } = this.inData.data;
    const { atkUp, hpUp, attr: more, attrN, effect } = tab.weaponY[itemId]!;
    updateItem(icon, { itemId, click: 1 });
    showName(name, itemId);
    // At most one main attribute shows, and attack goes before health: with both atkUp and hpUp
    // given, only atkUp[0] is listed.
    const main = atkUp ? [[attr.atkPro, atkUp[0]!]] : hpUp ? [[attr.hpPro, hpUp[0]!]] : [];
    // The names in more and the numbers in attrN[0] belong together by index, so both must keep
    // the same order.
    const all = [...main, ...more.map((attribute, i) => [attribute, attrN[0]![i]!])];
    attributes.show(all, (cell, [attribute, value]) => {
      cell.attribute.text = attributeText(attribute!, value!);
    });
    // Without an effect, row 0 is looked up; if that yields no text either, the skill's label is
    // hidden.
    const words = tab.skillBase[effect[0] ?? 0]?.text;
    skill.visible = !!words;
    skill.text = Lang(words ?? "");
  }
}
