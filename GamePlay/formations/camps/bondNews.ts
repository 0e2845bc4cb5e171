import type { Bond } from "#shared/teams";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";

/**
 * The bonds of a team to celebrate now. What the player has seen stays seen, on this device, until all of it is broken;
 * one more beside those that stand is no news.
 */
export function bondNews(team: string, bonds: readonly Bond[]): readonly Bond[] {
  const key = `FORMATION_VIEW_FATE${team}`;
  const seen: number[] = getLoaclDataWithUId(key) ?? [];
  if (seen.length && seen.length < bonds.length) return [];
  setLoaclDataWithUId(key, bonds.length ? bonds.map(({ jbid }) => jbid) : null);
  return bonds.every(({ jbid }) => seen.includes(jbid)) ? [] : bonds;
}
