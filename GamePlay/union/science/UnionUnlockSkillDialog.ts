import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { skillIcon, skillName, skillText } from "./kitchenLook";
import type prefab from "./UnionUnlockSkillDialog.prefab";

/** A new recipe: everybody drinks. */
export class UnionUnlockSkillDialog extends BaseDialog<typeof prefab, { careerId: number; lv: number }> {
  override readonly sound = "sound/starUp";

  override oninit(): void {
    const { ui } = this;
    const { careerId, lv } = this.inData;
    const { skill } = getModel("UnionSceneModel").getMainSkillData(careerId);
    ui.skill.pic = skillIcon(skill);
    ui.name.text = `${skillName(skill)} Lv.${lv}`;
    ui.does.text = skillText(skill, lv);
    ui.ok.onTap(() => this.close());
  }
}
