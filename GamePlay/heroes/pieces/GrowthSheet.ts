/*
 * Fills a sheet about one growth step from a plain look object: the stage now and after the step,
 * the level bar, stat cards, skill icons and the gift. Each call of show overwrites what the call
 * before it set, and also keeps the skill list, which unlocked later needs to find the cell where
 * its burst plays.
 */
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { I18N } from "#main/text";
import { IconUtils, type SkillIconData } from "#uikit/IconUtils";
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

  show(look: SheetLook, taps: { stats?: () => void; gift?: () => void } = {}): void {
    const { ui } = this;
    ui.from.text = `+${look.stage}`;
    ui.to.text = `+${look.stage + 1}`;
    ui.arrow.visible = ui.nextStage.visible = !!look.toStage;
    ui.cap.show(look.level, look.stageLevel, `${I18N("等级")} ${look.level}/${look.stageLevel}`);
    ui.stats.show(look.stats, ({ card }, stat) => card.show(stat), { card: taps.stats });
    ui.skillTitle.text = look.skillTitle;
    // Kept because unlocked turns a slot into a position in this list, which must match the order
    // of the cells filled below.
    this.skills = look.skills;
    ui.skills.show(look.skills, ({ icon }, skill) => IconUtils.updateSkillIcon(icon, skill));
    ui.gift.text = look.gift;
    ui.gifts.visible = !!look.gift;
    ui.gifts.onTap(taps.gift);
  }
  /** This slot has just been opened. */
  unlocked(slot: Slot): void {
    // A slot that is not in the list gives -1, for which there is no cell, so nothing bursts.
    const cell = this.ui.skills.cells[this.skills.findIndex(({ skillData }) => skillData?.skillIndex === slot)];
    if (cell) unlockBurst(cell.icon);
  }
}
