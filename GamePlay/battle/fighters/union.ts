/*
 * Turns the union's research, its job sciences and the boss stage into attribute bonuses, then
 * adds them to one fighter. The two info functions look up tables and build plain records that
 * don't depend on a fighter. addBufferAttr takes those records with the server's grants and
 * changes the given attrs in place.
 */
import { tab } from "#content/tab";
import { BattleMode } from "../sim/enums";
import { type Attrs, addAttrs, addValues, newAttrs } from "./attrs";
import { heroRow } from "./growth";
import type { Buffer, GuildTech, SideBuffers } from "./server";
import type { ExtraSkill } from "./skillLists";

export interface GuildTechInfo {
  all: Attrs;
  /** By job. */
  job: Attrs[];
  skills: ExtraSkill[];
}

/** The union's research and the science of each job. */
export function getGuildTechInfo(tech: GuildTech | undefined): GuildTechInfo {
  const info: GuildTechInfo = { all: newAttrs(), job: [], skills: [] };
  const research = tech?.researchId ? tab.unionResearch[tech.researchId] : undefined;
  if (research) {
    addValues(info.all, research.attrA);
    addValues(info.all, research.attr, tech!.researchTimes ?? 0);
  }
  const careers = tech?.careerInfo;
  for (const job in careers) {
    const { attrUp = {}, skillUpId } = careers[job]!;
    // Jobs without an entry leave a hole in the array, so a lookup there yields undefined.
    info.job[Number(job)] = addValues(
      newAttrs(),
      Object.values(attrUp).map((id) => tab.unionScience[id]!.attr),
    );
    const skill = skillUpId ? tab.unionScienceA[skillUpId] : undefined;
    if (skill) info.skills.push([skill.skill, skill.lv, undefined, 7, -1]);
  }
  return info;
}

export interface UnionBossInfo {
  /** By camp and by job. */
  camp: Attrs[];
  job: Attrs[];
}

/** Who is stronger against this boss of the union. */
export function getUnionBossInfo({ mode, stageID }: { mode: number; stageID?: number }): UnionBossInfo {
  const info: UnionBossInfo = { camp: [], job: [] };
  // Other modes return before the lookup, since destructuring a missing ghboss row would throw.
  if (mode !== BattleMode.UBoss) return info;
  const { lb1, lb2 } = tab.ghboss[stageID!]!;
  // Only the first row of each list counts. With lb1 = [[3, 5, 200]], job[3] gets fresh attributes
  // built from [[5, 200]].
  for (const [rows, own] of [
    [lb1, info.job],
    [lb2, info.camp],
  ] as const)
    if (rows[0]) own[rows[0][0]] = addValues(newAttrs(), [[rows[0][1], rows[0][2]]]);
  return info;
}

/** Adds what the server grants a hero or main gun, and what the union does. */
export function addBufferAttr(
  attrs: Attrs,
  holder: { attrs?: SideBuffers },
  hero: { id: number },
  boss?: UnionBossInfo,
  tech?: GuildTechInfo,
): Attrs {
  const add = (buffer: Buffer | undefined) => {
    // The id must already hold a number in attrs, as undefined plus a value gives NaN.
    for (const { id, value } of buffer?.attr ?? []) attrs[id]! += value;
  };
  const { lb1, lb2, art, type } = heroRow(hero.id);
  const granted = holder.attrs;
  add(granted?.global);
  // Type 2 takes just the global grant from the server, but still gets the boss and tech bonuses
  // below.
  if (type !== 2) {
    add(tab.heroArt[art]!.aT === 1 ? granted?.front : granted?.back);
    add(granted?.camp?.[lb2]);
    add(granted?.career?.[lb1]);
    add(granted?.hero?.[hero.id]);
  }
  addAttrs(attrs, boss?.camp[lb2]);
  addAttrs(attrs, boss?.job[lb1]);
  addAttrs(attrs, tech?.all);
  return addAttrs(attrs, tech?.job[lb1]);
}
