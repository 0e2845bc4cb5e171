import { tab } from "#content/tab";
import { AudioManager } from "#main/AudioManager";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { itemPicture } from "#uikit/icons/itemLook";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import { attributeGain } from "../../heroes/attributeText";
import { gainIcon } from "./kitchenLook";
import { ingredientStep } from "./scienceRules";
import type prefab from "./UnionUpgradeDialog.prefab";

/** One ingredient of a job's recipe: what more of it does. */
export class UnionUpgradeDialog extends BaseDialog<typeof prefab, { careerId: number; orderId: number }> {
  override oninit(): void {
    this.keepDrawn(() => this.draw(), "UnionSceneModel", "ItemModel");
  }

  private draw(): void {
    const { ui } = this;
    const { careerId, orderId } = this.inData;
    const model = getModel("UnionSceneModel");
    const { row, level, next, isHeld } = ingredientStep(model.getBaseData(), careerId, orderId);
    const [attribute] = row.attr;
    ui.title.text = `${Lang(row.name)} Lv.${level}`;
    ui.icon.pic = `tex/kitchen/${row.icon}`;
    ui.stat.show({
      icon: gainIcon(attribute),
      name: Lang(tab.attrDes[attribute]!.name),
      value: attributeGain(attribute, model.getAttrValue(careerId, orderId)),
      next: next && attributeGain(attribute, next.attr[1]),
    });
    ui.raise.visible = !!next && !isHeld;
    ui.held.visible = !!next && isHeld;
    ui.full.visible = !next;
    if (!next) return;
    const why = format(I18N("配方先到{0}级"), row.sLv);
    ui.held.text = why;
    ui.held.onTap(() => ShowTips(why));
    const [item, count] = next.cost;
    const have = getModel("ItemModel").getCountByItemId(item);
    ui.raise.show({
      text: I18N("升级"),
      icon: itemPicture(item),
      cost: `${have}/${count}`,
      enough: have >= count,
      red: model.checkAttrRedPoint(careerId, orderId),
    });
    ui.raise.onTap(() => (have >= count ? this.raise() : this.miss(item)));
  }
  private raise(): void {
    const { careerId: career, orderId: order } = this.inData;
    ask("GuildTechServer", "CareerAttrUp", { career, order }, () => {
      AudioManager.playSound("sound/levelUp");
      showPowerChange();
    });
  }
  private miss(item: number): void {
    this.close();
    showMissing(item);
  }
}
