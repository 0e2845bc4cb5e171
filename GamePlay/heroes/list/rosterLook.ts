// What the roster says about a hero, as things stand now.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";

export interface RosterLook {
  id: number;
  /** "hire": the fragments suffice; "away": they don't yet. */
  state: "hire" | "away" | "here";
  bust: string;
  figure: string;
  quality: number;
  name: string;
  star: number;
  level?: number;
  /** What can be done, or that the hero is on the team. */
  tag?: string;
  /** A step can be taken now. */
  ready: boolean;
  /** A star that the handbook has not heard of, by its worth; 0 without one. */
  cap: number;
  have: number;
  cost: number;
  /** In place of fragments, at the last star. */
  reached?: { text: string; color?: string };
  red: boolean;
}

export function rosterLook(id: number): RosterLook {
  const heroes = getModel("HeroesModel");
  const row = tab.heroBase[id]!;
  const { art } = heroes.getHeroArtByHeroId(id, 1)!;
  const own = heroes.getHeroDataByHeroId(id);
  const have = heroes.countChips(id);
  const common = {
    id,
    have,
    bust: `tex/ui/heroCard/${art}`,
    figure: HeroesUtils.getHeroLihui(art),
    quality: row.qu,
    name: HeroesUtils.nameOf(id),
  };
  if (!own) {
    const cost = row.cn!;
    const state = have >= cost ? "hire" : "away";
    return { ...common, state, cost, star: row.ss!, ready: false, cap: 0, red: false };
  }
  const { star, level } = own;
  const canStar = heroes.checkUpStar(id, star).code === 1;
  const ready = canStar || heroes.checkUpHang(id) === 1;
  const seated = getModel("FormationModel").checInFormation(id).code !== undefined;
  const awakening = heroes.checkHang(id) === 2 ? heroes.getHangItemStageData(id) : null;
  return {
    ...common,
    state: "here",
    star,
    level,
    ready,
    cost: tab.heroStar[star]?.cost ?? 0,
    tag: canStar ? I18N("可升星") : ready ? I18N("可开挂") : seated ? I18N("上阵") : undefined,
    cap: !ready && heroes.checkHeroBookExp(own) ? row.bookexp! : 0,
    reached:
      star < heroes.HeroMaxStar
        ? undefined
        : awakening
          ? { text: awakening.proStr, color: awakening.color }
          : { text: I18N("已满星") },
    red: heroes.getHeroSkinRedByHeroId(id),
  };
}
