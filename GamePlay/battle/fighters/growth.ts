import { tab } from "#content/tab";
import type { HeroBase } from "#content/tables/heroes/heroBase";

/** The three attributes that grow: 0 attack, 1 defence, 2 hit points. */
export type Grown = 0 | 1 | 2;

/** The columns of heroBase and heroStage that hold each attribute's terms. */
export const columns = [
  { base: "atk", level: "aG", stage: "aE", star: "aSt", gun: "mgAtk", byStage: "ac", byLord: "aE" },
  { base: "def", level: "dG", stage: "dE", star: "dSt", gun: undefined, byStage: "dc", byLord: "dE" },
  { base: "hp", level: "hG", stage: "hE", star: "hSt", gun: "mgHp", byStage: "hc", byLord: "hE" },
] as const;

export const heroRow = (heroId: number, table = 0): HeroBase => {
  const row = (table === 0 ? tab.heroBase : tab.heroNpc)[heroId];
  if (!row) throw new Error(`${table === 0 ? "heroBase" : "heroNpc"} has no row ${heroId}`);
  return row;
};

/** What stage, star and the lord's stage add to an attribute. Ratios are per mille. */
export function getAttrAddPro(
  attribute: Grown,
  heroId: number,
  stage = 0,
  star = 0,
  lordStage = 0,
  table = 0,
): [byStage: number, byLord: number, stageValue: number, byStar: number, starValue: number, gunStarValue: number] {
  const row = heroRow(heroId, table);
  const column = columns[attribute];
  return [
    stage > 0 ? tab.heroStage[stage]![column.byStage] : 0,
    lordStage > 0 ? tab.heroStage[lordStage]![column.byLord] : 0,
    stage > 0 ? (row[column.stage][stage - 1] ?? 0) : 0,
    star > 0 ? tab.heroStar[star]!.ac : 0,
    star > 0 ? (row[column.star]?.[star - 1] ?? 0) : 0,
    star > 0 && column.gun ? (row[column.gun]?.[star - 1] ?? 0) : 0,
  ];
}
