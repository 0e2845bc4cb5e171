// What a skill is worth at a level, told from the same rows with which it fights.
import type { PerLevel } from "#content/rows";
import { tab } from "#content/tab";
import type { SkillEffects, SkillHero } from "#content/tables/skills/skillHero";
import { format, I18N } from "#main/text";
import { written } from "#uikit/numbers";
import { attributeText } from "../attributeText";

const TIMED = 1;
const OWN = 1;
const round = (n: number): number => Math.round(n * 100) / 100;

/** 1 by itself again and again, 2 by luck, 3 by what happens, 4 always. */
export function skillType(skillId: number): 1 | 2 | 3 | 4 {
  const rows = (tab.skillBase[skillId]?.skill ?? [])
    .filter(([kind]) => kind === OWN)
    .map(([, id]) => tab.skillHero[id]!);
  if (!rows.length) return 4;
  if (rows.some(({ cond }) => cond[0] === TIMED)) return 1;
  return rows.some(({ poss }) => poss[0] < 100) ? 2 : 3;
}

/** By what the skill does: damage, healing. */
const strengths: { [dk1: number]: string } = { 1: "伤害", 2: "治疗", 13: "伤害" };

const at = (level: number, [base, step]: PerLevel): number => round(base + (level - 1) * step);

/** What it does to whom it reaches, itself or by what it leaves on the field. */
function strengthOf(
  { dk1, vp1, mh1, mu1 }: SkillEffects & Pick<Partial<SkillHero>, "dk1" | "mu1">,
  level: number,
): string[] {
  const word = I18N(strengths[dk1 ?? 0] ?? "");
  if (!word) return [];
  const lines: string[] = [];
  if (vp1) lines.push(`${word} ${written(at(level, vp1))}%${mu1 ? ` × ${mu1[0]}` : ""}`);
  if (mh1) lines.push(format(I18N("{0}生命的{1}%"), word, written(at(level, [mh1[1], mh1[2]]))));
  return lines;
}
function ofSkill(row: SkillHero, level: number): string[] {
  const lines = strengthOf(row, level);
  for (const [totem] of row.ob ?? []) lines.push(...strengthOf(tab.skillObject[totem]!, level));
  const buff = tab.skillBuff[row.b1 ?? 0];
  for (const [attribute, base, step] of buff?.attr ?? [])
    if (tab.attrDes[attribute]) lines.push(attributeText(attribute, at(level, [base, step])));
  if (buff?.time[0]) lines.push(format(I18N("持续{0}秒"), written(at(level, buff.time) / 1000)));
  if (row.poss[0] < 100) lines.push(format(I18N("几率 {0}%"), written(at(level, row.poss))));
  if (row.cdL[0]) lines.push(format(I18N("冷却{0}秒"), written(at(level, row.cdL) / 1000)));
  return lines;
}

export function skillNumbers(skillId: number, level: number): string[] {
  const lines = (tab.skillBase[skillId]?.skill ?? []).flatMap(([kind, id]) =>
    kind === OWN
      ? ofSkill(tab.skillHero[id]!, level)
      : (tab.skillAttr[id]!.tr ?? []).map(([attribute, base, step]) =>
          attributeText(attribute, base + (level - 1) * step),
        ),
  );
  return [...new Set(lines)];
}
