// What talents say. Those that count tell how far they are and what the next step takes.
import { tab } from "#content/tab";
import type { Talent } from "#content/tables/offers/Talent";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { attributeGain } from "../heroes/attributeText";
import { GROWS, isCounted, jobOf, totalOf } from "./rules/talentRules";

/** An attribute of the heroes of a job; 0 is everybody. */
export const attributeOf = (job: number, attribute: number): string =>
  format(Lang(`TREASURE_FOR_${job}`), Lang(tab.attrDes[attribute]!.name));

/** A line, its value, and what the next star or level adds to it. */
export interface Line {
  text: string;
  value?: string;
  gain?: string;
  /** Not yet. */
  locked?: boolean;
}
const [STAR, LEVEL] = [1, 2];
const talentOf = (treasure: number | undefined, talentId?: number): Talent | undefined =>
  tab.Talent[talentId ?? tab.treasure[treasure ?? 0]?.effecttype ?? 0];
const isPlain = (talent: Talent): boolean => jobOf(talent) === undefined || talent.method === 1;
const attributeName = (talent: Talent): string => attributeOf(jobOf(talent)!, talent.param!);

/**
 * Of a treasure's talent, or of a talent alone. `tab`: 1 with what the next star adds, 2 the next level, unless there is
 * `noDifference`; `most`: at the last star and level, when all that it counts was done; one that can be composed now tells
 * how it begins.
 */
export function getTreaTalentDes(
  treasure?: number,
  talentId?: number,
  tabIndex?: number,
  noDifference = false,
  most = false,
): Line[] {
  const talent = talentOf(treasure, talentId);
  if (!talent) return [];
  if (isPlain(talent)) return [{ text: I18N(talent.des ?? "") }];
  const values = getModel("TalentModel").getValue103(treasure, talentId, false, most);
  const [now = 0, cap = 0, byStar = 0, byLevel = 0, capByStar = 0, capByLevel = 0] = values;
  const next =
    noDifference || !tabIndex ? undefined : { [STAR]: [byStar, capByStar], [LEVEL]: [byLevel, capByLevel] }[tabIndex];
  const [then = now, capThen = cap] = next ?? [];
  const more = (by: number): string | undefined => (by > 0 ? attributeGain(talent.param!, by) : undefined);
  const name = attributeName(talent);
  const worth = (value: number): string => attributeGain(talent.param!, value);
  if (talent.method === GROWS) return [{ text: name, value: worth(now), gain: more(then - now) }];
  if (!isCounted(talent.method)) return [];

  const done = most && !(treasure && getModel("TreasureModel").checkCanCompose(treasure));
  const count = done ? cap : getModel("TalentModel").getTalenTArg(talent.method!);
  const total = totalOf(talent, count, now, cap);
  return [
    { text: name, value: worth(total), gain: more(totalOf(talent, count, then, capThen) - total) },
    { text: format(Lang(talent.des!), talent.para1[0]!), value: worth(now), gain: more(then - now) },
    {
      text: Lang("TALENT_COUNT"),
      value: `${Math.min(count, cap)}/${cap}`,
      gain: capThen > cap ? `+${capThen - cap}` : undefined,
    },
  ];
}

/** What the star that was just reached has changed: before, and now. */
export function getTreaStarUpDes(treasure: number): Line[] {
  const talent = talentOf(treasure);
  if (!talent) return [];
  if (isPlain(talent)) return [{ text: I18N(talent.des ?? "") }];
  const values = getModel("TalentModel").getValue103(treasure, undefined, true);
  const [now = 0, cap = 0, , , , , before = 0, capBefore = 0] = values;
  const change = (from: number, to: number) => ({
    value: attributeGain(talent.param!, from),
    gain: `→ ${attributeGain(talent.param!, to)}`,
  });
  const name = attributeName(talent);
  if (!isCounted(talent.method)) return [{ text: name, ...change(before, now) }];
  const count = getModel("TalentModel").getTalenTArg(talent.method!);
  return [
    { text: name, ...change(totalOf(talent, count, before, capBefore), totalOf(talent, count, now, cap)) },
    { text: format(Lang(talent.des!), talent.para1[0]!), ...change(before, now) },
    { text: Lang("TALENT_COUNT"), value: `${Math.min(count, capBefore)}/${capBefore}`, gain: `→ ${cap}` },
  ];
}
