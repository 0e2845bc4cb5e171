// Who joins the shop on its way along the main line.
import { tab } from "#content/tab";

export interface Newcomer {
  heroId: number;
  /** The number of the stage at which they come. */
  stage: number;
}
/** After this stage, the next one first; `here` knows who came some other way. */
export function newcomers(stageId: number, here: (hero: number) => boolean): Newcomer[] {
  const known = new Set(tab.pace[stageId]?.heroes);
  const coming: Newcomer[] = [];
  for (const [id, { heroes }] of Object.entries(tab.pace) as [string, { heroes: number[] }][])
    for (const heroId of Number(id) > stageId ? heroes : []) {
      if (known.has(heroId) || here(heroId)) continue;
      known.add(heroId);
      coming.push({ heroId, stage: tab.stage[id]!.ib });
    }
  return coming;
}
