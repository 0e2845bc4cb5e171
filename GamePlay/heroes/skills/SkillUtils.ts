import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { MathUtils } from "#uikit/MathUtils";
import { written } from "#uikit/numbers";

const formula = /\{([^}]+)\}/g;

/** Texts with small sums in braces, over the level they are written for: "{10+$ulevel*5}%". */
export const SkillUtils = {
  /** A sum that makes no sense stays as it stands. */
  handleComSkillDesc(text: string, { inLevel, inUlevel }: { inLevel?: number; inUlevel?: number } = {}): string {
    return text.replace(formula, (whole, sum: string) => {
      const filled = sum.replace(/\$level/g, String(inLevel || 1)).replace(/\$ulevel/g, String(inUlevel ?? 0));
      const value = MathUtils.calculate(filled);
      return /^[\d.\s+*/%()-]+$/.test(filled) && Number.isFinite(value)
        ? written(Math.round(value * 100) / 100)
        : whole;
    });
  },
  /** What a skill of the player does at a level. */
  getSkillPlayerDesc(skill: number, { skillLevel }: { skillLevel?: number } = {}): string {
    return SkillUtils.handleComSkillDesc(Lang(tab.skillPlayer[skill]?.text ?? ""), { inUlevel: skillLevel || 1 });
  },
};
