// What VIP levels bring: for their pages and for the server.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { sumOf } from "../../treasures/rules/talentRules";

export interface Gain {
  /** A value of TalentType. */
  type: number;
  value: number;
  /** By how much more than on the level before. */
  more: number;
}
const typesOf = (ids: readonly number[]): number[] => [...new Set(ids.map((id) => tab.Talent[id]!.type!))];

/** All that gets better on a level; what is new there comes first. */
export function gainsOf(level: number): Gain[] {
  const [before, now] = [level - 1, level].map((one) => tab.vip[one]?.privilege ?? []) as [number[], number[]];
  const gains = typesOf(now).map((type) => {
    const value = sumOf(now, type)!;
    return { type, value, more: value - (sumOf(before, type) ?? 0) };
  });
  return gains.sort((a, b) => Number(!!b.more) - Number(!!a.more));
}

export const topLevel = (): number => Math.max(...Object.keys(tab.vip).map(Number));
/** Levels with a page for whoever has this one. */
export const pagesFor = (level: number): number[] =>
  Object.keys(tab.vip)
    .map(Number)
    .filter((one) => one > 0)
    .slice(0, tab.vip[level]?.vipShowLevel);

/** Why a level's pack can't be bought; nothing when it can. */
export function packRefusal(level: number, own: { level?: number; buy?: object }): number | undefined {
  const row = tab.vip[level];
  if (!row?.award.length || level > (own.level ?? 0) || level in (own.buy ?? {})) return RET.Refused;
  return undefined;
}
