import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { I18N } from "#main/text";
import { IconUtils, type SkillIconData } from "#uikit/IconUtils";
import type { growthSheetKids } from "../parts";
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
    for (const [i, icon] of [ui.skill1, ui.skill2, ui.skill3, ui.skill4].entries()) {
      const skill = look.skills[i];
      icon.visible = !!skill;
      if (skill) IconUtils.updateSkillIcon(icon, skill);
    }
    ui.gift.text = look.gift;
    ui.more.visible = !!look.gift;
    ui.gifts.onTap(taps.gift);
  }
}
