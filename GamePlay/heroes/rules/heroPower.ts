// One number for how strong somebody is.
import { tab } from "#content/tab";
import type { PowerBonuses } from "../power/Strength";

export interface Grown {
  id: number;
  level: number;
  stage: number;
  star: number;
}

/** A hero's power, or that of a main gun, which grows with the lord. */
export function growthPower(
  { id, level, stage, star }: Grown,
  lordStage: number,
  { gear = 0, systems = 0, growth = 0, flat = 0 }: PowerBonuses = {},
): number {
  const row = tab.heroBase[id]!;
  const byStage = tab.heroStage[stage]?.sc ?? 0;
  const base = row.sc + (level - 1) * row.scG * (1 + byStage / 1000) + (row.scE[stage - 1] ?? 0);
  const shared = (tab.heroStage[lordStage]?.scE ?? 0) + systems;
  const own = (tab.heroStar[star]?.sc ?? 1) + growth;
  return Math.floor((base + gear) * (1 + shared / 1000) * (1 + own / 1000) + (row.scSt[star - 1] ?? 0) + flat);
}
