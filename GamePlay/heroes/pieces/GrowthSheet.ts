import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { I18N } from "#main/text";
import { IconUtils, type SkillIconData } from "#uikit/IconUtils";
import type { SkillIcon } from "#uikit/pieces/SkillIcon";
import type { growthSheetKids } from "../parts";
import type { Slot } from "../rules/heroSkills";
import { unlockBurst } from "../skills/unlockBurst";
import type { Stat } from "./StatCard";

export interface SheetLook {
  stage: number;
  /** The next step is a stage. */
  toStage?: boolean;
  level: number;
  stageLevel: number;
  /** Attack, hit points, defence, speed. */
  stats: readonly Stat[];
  skillTitle: string;
  skills: readonly SkillIconData[];
  /** What the next stage gives. */
  gift: string;
}

export class GrowthSheet extends Piece<Names<typeof growthSheetKids>> {
  private skills: SheetLook["skills"] = [];

  show(look: SheetLook, taps: { stats?: () => void; gift: () => void }): void {
    const { ui } = this;
    ui.from.text = `+${look.stage}`;
    ui.to.text = `+${look.stage + 1}`;
    ui.arrow.visible = ui.nextStage.visible = !!look.toStage;
    ui.cap.show(look.level, look.stageLevel, `${I18N("等级")} ${look.level}/${look.stageLevel}`);
    for (const [i, card] of [ui.stat0, ui.stat1, ui.stat2, ui.stat3].entries()) {
      card.show(look.stats[i]!);
      card.onTap(taps.stats);
    }
    ui.skillTitle.text = look.skillTitle;
    this.skills = look.skills;
    for (const [i, icon] of this.icons.entries()) {
      const skill = look.skills[i];
      icon.visible = !!skill;
      if (skill) IconUtils.updateSkillIcon(icon, skill);
    }
    ui.gift.text = look.gift;
    ui.more.visible = !!look.gift;
    ui.gifts.onTap(taps.gift);
  }
  private get icons(): SkillIcon[] {
    const { skill1, skill2, skill3, skill4 } = this.ui;
    return [skill1, skill2, skill3, skill4];
  }
  /** This slot has just been opened. */
  unlocked(slot: Slot): void {
    const icon = this.icons[this.skills.findIndex(({ skillData }) => skillData?.skillIndex === slot)];
    if (icon) unlockBurst(icon);
  }
}
