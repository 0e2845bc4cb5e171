/*
 * Presents a skill that a star has awakened. oninit finds the skill in the hero's present record
 * by the gift's slot, fills the icon and texts, and starts the animation; the closing tap is
 * attached last, after a pause. The gift must therefore name a slot, and the hero must have a
 * skill there.
 */
import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { IconUtils, knownSkill } from "#uikit/IconUtils";
import { SkillUtils } from "../skills/SkillUtils";
import { unlockBurst } from "../skills/unlockBurst";
import type { StageGift } from "../stages/stageChange";
import type prefab from "./HeroesStarUpDialog.prefab";

/** Taps in the first moment, in ms, are still meant for the dialog before. */
const SETTLE = 500;
/** How far the skill rises, and seconds. */
const [RISE, APPEAR] = [205, 0.3];

/** A star has turned a skill into a better one. */
export class HeroesStarUpDialog extends BaseDialog<typeof prefab, { id: number; gift: StageGift }> {
  override oninit(): void {
    const { ui } = this;
    const { id, gift } = this.inData;
    const heroData = getModel("HeroesModel").getDataById(id)!;
    const { skillId, level } = heroData.skills[gift.slot!]!;
    const { name, text } = tab.skillBase[knownSkill(skillId)]!;
    IconUtils.updateSkillIcon(ui.skill, {
      skillId,
      level,
      awake: true,
      notName: true,
      notShowAwakeLab: true,
      eventType: 1,
      skillData: { skillIndex: gift.slot!, heroData },
    });
    ui.name.text = Lang(name);
    ui.what.text = SkillUtils.handleComSkillDesc(Lang(text), { inUlevel: level });
    const { node } = ui.skill;
    // The icon is moved away by RISE and the tween adds the same amount back, so it ends exactly
    // where the layout put it.
    node.y -= RISE;
    tween(node)
      .by(APPEAR, { y: RISE }, "backOut")
      .call(() => unlockBurst(ui.skill))
      .start();
    ui.words.node.opacity = 0;
    // The words wait until the icon has arrived at 0.3 s and are fully visible at 0.6 s.
    tween(ui.words.node).delay(APPEAR).to(APPEAR, { opacity: 255 }).start();
    this.delayCall(SETTLE, () => ui.outside.onTap(() => this.close()), 1);
  }
}
