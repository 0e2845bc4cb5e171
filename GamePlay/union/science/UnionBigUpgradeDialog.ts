import { tab } from "#content/tab";
import { BaseDialog, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { itemPicture } from "#uikit/icons/itemLook";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import { skillIcon, skillName, skillText } from "./kitchenLook";
import { recipeStep } from "./scienceRules";
import type prefab from "./UnionBigUpgradeDialog.prefab";

/** A job's recipe: what it does for the whole crew, and what the next one will do. */
export class UnionBigUpgradeDialog extends BaseDialog<typeof prefab, { careerId: number }> {
  override oninit(): void {
    this.keepDrawn(() => this.draw(), "UnionSceneModel", "ItemModel");
  }

  private draw(): void {
    const { ui } = this;
    const model = getModel("UnionSceneModel");
    const { careerId } = this.inData;
    const { row, level, nextId, next, isHeld } = recipeStep(model.getBaseData(), careerId);
    ui.skill.pic = skillIcon(row.skill);
    ui.title.text = skillName(row.skill);
    ui.state.text = level ? `Lv.${level}` : I18N("还没煮出来：");
    ui.does.text = skillText(row.skill, row.lv);
    // Before the first one is cooked, its own effect stands above.
    const later = level ? next : tab.unionScienceA[nextId + 1];
    ui.better.visible = !!later;
    if (later) {
      ui.nextLevel.text = `Lv.${later.lv}`;
      ui.nextDoes.text = skillText(later.skill, later.lv);
    }
    ui.raise.visible = !!next && !isHeld;
    ui.held.visible = !!next && isHeld;
    ui.full.visible = !next;
    if (!next) return;
    const why = format(I18N("五样材料先到{0}级"), next.lvM);
    ui.held.text = why;
    ui.held.onTap(() => ShowTips(why));
    const [item, cost] = next.cost;
    const enough = getModel("ItemModel").getCountByItemId(item) >= cost;
    ui.raise.show({
      text: level ? I18N("升级") : I18N("开煮"),
      icon: itemPicture(item),
      cost,
      enough,
      red: model.checkSkillRedPoint(careerId),
    });
    ui.raise.onTap(() => (enough ? this.raise() : this.miss(item)));
  }
  private raise(): void {
    const { careerId } = this.inData;
    ask("GuildTechServer", "CareerSkillUp", { career: careerId }, () => {
      const lv = getModel("UnionSceneModel").getRecipeLevel(careerId);
      ShowDialog("unionScene", "UnionUnlockSkillDialog", { careerId, lv });
      showPowerChange();
    });
  }
  private miss(item: number): void {
    this.close();
    showMissing(item);
  }
}
