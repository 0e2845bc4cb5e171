import { tab } from "#content/tab";
import { heroFacePath } from "./faceLook";

/** A hero as large as there is a picture. */
export const heroPicture = (hero: number): string => {
  const art = tab.heroArt[tab.heroBase[hero]?.art ?? 0];
  return art ? `tex/hero/${art.art}` : heroFacePath(hero);
};
