// One number for how strong somebody is: for screens and for the server.
import { tab } from "#content/tab";

export interface Grown {
  id: number;
  level: number;
  stage: number;
  star: number;
}

/** A hero's power, or that of a main gun, which grows with the lord. */
export function growthPower({ id, level, stage, star }: Grown, lordStage: number, guns: readonly Grown[] = []): number {
  const row = tab.heroBase[id]!;
  const byStage = tab.heroStage[stage]?.sc ?? 0;
  const base = row.sc + (level - 1) * row.scG * (1 + byStage / 1000) + (row.scE[stage - 1] ?? 0);
  const shared = (tab.heroStage[lordStage]?.scE ?? 0) + sum(guns, (gun) => tab.heroBase[gun.id]?.mgBc?.[gun.star - 1]);
  const byStar = tab.heroStar[star]?.sc ?? 1;
  return Math.floor(base * (1 + shared / 1000) * (1 + byStar / 1000) + (row.scSt[star - 1] ?? 0));
}

const sum = <T>(list: readonly T[], value: (one: T) => number | undefined): number =>
  list.reduce((total, one) => total + (value(one) ?? 0), 0);
