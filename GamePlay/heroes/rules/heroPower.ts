// One number for how strong somebody is: for screens and for the server.
import { tab } from "#content/tab";
import type { Hero, HeroSeat } from "#proto/gen/messages";
import { getEquipAttrAddPro } from "../../battle/fighters/gear";

export interface Grown {
  id: number;
  level: number;
  stage: number;
  star: number;
}

/** What comes to it beside growth. Ratios are per mille. */
export interface PowerBonuses {
  /** Equipment, before all ratios. */
  gear?: number;
  /** With the lord's stage. */
  systems?: number;
  /** With the star. */
  growth?: number;
  /** As it stands. */
  flat?: number;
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

/** What the stars of all main guns add to each of them. */
export const gunStarBonus = (guns: readonly { id: number; star: number }[]): number =>
  guns.reduce((sum, { id, star }) => sum + (tab.heroBase[id]?.mgBc?.[star - 1] ?? 0), 0);

/** What activated skins add to everybody. */
export const skinPower = (skins: readonly number[]): number =>
  skins.reduce((sum, id) => sum + (tab.skin[id]?.sNum ?? 0), 0);

type Owned = Pick<
  Hero,
  "id" | "HeroAwakenId" | "HeroAwakenProgress" | "isActiveExclusiveWeapon" | "exclusiveWeaponLevel"
>;
type Part = readonly [share: number, flat: number];
/** What a hero has of its own: equipment, its complete set, its own item and its awakening. */
export function ownParts(
  hero: Owned,
  equips: HeroSeat["equips"],
): { gear: number; set: number; item: Part; awakening: Part } {
  const { id, HeroAwakenId, HeroAwakenProgress: steps } = hero;
  const awakening = tab.heroHang[100 * id + HeroAwakenId];
  const item = hero.isActiveExclusiveWeapon ? tab.heroExclusiveUp[100 * id + hero.exclusiveWeaponLevel] : undefined;
  const [, , , set] = getEquipAttrAddPro(equips);
  const worth = equips.map(({ id: kind, level, quality }) => {
    const { sc, scG, scE } = tab.weapon[kind]!;
    return sc + (level - 1) * scG + (scE[quality - 2] ?? 0);
  });
  return {
    gear: worth.reduce((sum, power) => sum + power, 0),
    set: set!,
    item: [item?.bP ?? 0, item?.sP ?? 0],
    awakening: awakening ? [awakening.bP * steps + awakening.bPA, awakening.sP * steps + awakening.sPA] : [0, 0],
  };
}
export function ownBonuses(hero: Owned, equips: HeroSeat["equips"]): Required<PowerBonuses> {
  const { gear, set, item, awakening } = ownParts(hero, equips);
  return { gear, systems: set + item[0], growth: awakening[0], flat: item[1] + awakening[1] };
}
