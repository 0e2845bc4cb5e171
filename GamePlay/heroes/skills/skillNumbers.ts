// What a skill is worth at a level, told from the same rows with which it fights.
import type { PerLevel } from "#content/rows";
import { tab } from "#content/tab";
import type { SkillHero } from "#content/tables/skillHero";
import { I18N } from "#main/text";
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

function ofSkill(row: SkillHero, level: number): string[] {
  const at = ([base, step]: PerLevel) => round(base + (level - 1) * step);
  const lines: string[] = [];
  const strength = strengths[row.dk1 ?? 0];
  if (strength && row.vp1) {
    const hits = row.mu1 ? ` × ${row.mu1[0]}` : "";
    lines.push(`${I18N(strength)} ${at(row.vp1)}%${hits}`);
  }
  if (strength && row.mh1) lines.push(`${I18N(strength)} ${I18N("生命的")} ${at([row.mh1[1], row.mh1[2]])}%`);
  const buff = tab.skillBuff[row.b1 ?? 0];
  for (const [attribute, base, step] of buff?.attr ?? [])
    if (tab.attrDes[attribute]) lines.push(attributeText(attribute, at([base, step])));
  if (buff?.time[0]) lines.push(`${I18N("持续")} ${at(buff.time) / 1000}${I18N("秒")}`);
  if (row.poss[0] < 100) lines.push(`${I18N("几率")} ${at(row.poss)}%`);
  if (row.cdL[0]) lines.push(`${I18N("冷却")} ${at(row.cdL) / 1000}${I18N("秒")}`);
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
