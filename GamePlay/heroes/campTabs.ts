// Tabs that sort heroes by camp.
import { tab } from "#content/tab";
import { I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";

export const ALL = 0;
export const campTabs = (): number[] => [ALL, ...Object.keys(tab.camp).map(Number)];
/** A symbol; a word for everybody. */
export const campTabLook = (camp: number): { icon: string; word: string } =>
  camp === ALL ? { icon: "", word: I18N("全部") } : { icon: HeroesUtils.getHeroCampPath(0, camp), word: "" };
export const isOfCamp = (camp: number, hero: number): boolean => camp === ALL || tab.heroBase[hero]!.lb2 === camp;
