import { tab } from "#content/tab";
import { format, I18N } from "#main/text";
import { written } from "#uikit/numbers";

/** What a skill of the player is for, by its `lab`, and the slip that says so. */
const kinds = {
  1: { word: "伤害", pill: "red" },
  2: { word: "辅助", pill: "green" },
  3: { word: "控制", pill: "purple" },
  4: { word: "召唤", pill: "blue" },
} as const;
export type Pill = (typeof kinds)[1 | 2 | 3 | 4]["pill"];

export function castKind(skill: number): { word: string; pill: Pill } | undefined {
  const { lab } = tab.skillPlayer[skill] ?? {};
  return lab && { word: I18N(kinds[lab].word), pill: kinds[lab].pill };
}
/** Until the first cast, or between two. */
export const waits = ([ms = 0]: readonly number[]): string => format(I18N("{0}秒"), written(ms / 1000));
/** Both. */
export const bothWaits = ({ cdPre, cd }: { cdPre: readonly number[]; cd: readonly number[] }): string =>
  format(I18N("首次{0}，之后{1}"), waits(cdPre), waits(cd));
