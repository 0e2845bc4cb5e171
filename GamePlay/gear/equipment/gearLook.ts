import { tab } from "#content/tab";

export type { Equip } from "./equipRules";

/** A piece of equipment in the material of its quality, by its row of weapon. */
export const gearPicture = (weapon: number, quality: number): string =>
  `tex/gear/${tab.weapon[weapon]!.icon}${quality}`;
