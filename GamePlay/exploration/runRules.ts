// The adventure's rules that need no player: what a stage is, and how strong a team is on the way.
import { tab } from "#content/tab";
import type { SeasonHeroes } from "#content/tables/exploration/rogueAddition";

/** What waits at a stage. */
export enum RogueStageTypeS {
  None,
  Bonfire,
  Byroad,
  Trade,
  Event,
  NormalBattle,
  EliteBattle,
  BossBattle,
  Shop,
}

/** Places for those who wait beside the team. */
export const BENCH = [1, 2, 3, 4] as const;

/** Heroes who gain much from a season, and those who gain a little. */
export type Favoured = readonly [much: ReadonlySet<number>, little: ReadonlySet<number>];
export function favouredBy(rows: readonly SeasonHeroes[]): Favoured {
  const listed = (i: 0 | 1) => new Set(rows.flatMap(({ hero }) => hero[i]));
  return [listed(0), listed(1)];
}

/** Whether a blessing works for a hero. */
export function blesses(blessing: number, heroId: number): boolean {
  const { people } = tab.rogueBless[blessing] ?? {};
  const { lb1, lb2 } = tab.heroBase[heroId]!;
  return !!people?.[1].includes({ 1: lb1, 2: lb2, 3: heroId }[people[0]]);
}
