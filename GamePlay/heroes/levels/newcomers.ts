// Who joins the shop on its way along the main line.
import { tab } from "#content/tab";

export interface Newcomer {
  heroId: number;
  /** The number of the stage at which they come; without one they are there, asleep in the next chest. */
  stage?: number;
}
/** Whoever is not `here` yet, the next one first. */
export function newcomers(stageId: number, here: (hero: number) => boolean): Newcomer[] {
  const known = new Set<number>();
  const coming: Newcomer[] = [];
  for (const [id, { heroes }] of Object.entries(tab.pace) as [string, { heroes: number[] }][])
    for (const heroId of Number(id) < stageId ? [] : heroes) {
      if (known.has(heroId) || here(heroId)) continue;
      known.add(heroId);
      coming.push({ heroId, stage: Number(id) > stageId ? tab.stage[id]!.ib : undefined });
    }
  return coming;
}
