import type { SkillBuff } from "#content/tables/skills/skillBuff";

/** The tag of a buff that a row names by number: 1 id, 2 kind, 3 category, 4 the free tag. */
export function tagById(buff: SkillBuff, field: number): number | undefined {
  return field === 1 ? buff.id : field === 2 ? buff.kind : field === 3 ? buff.la : field === 4 ? buff.kz : undefined;
}

/** The same where the category comes first: 1 category, 2 kind, 3 id, 4 the free tag. */
export function tagByCategory(buff: SkillBuff, field: number): number | undefined {
  return tagById(buff, field === 1 ? 3 : field === 3 ? 1 : field);
}
