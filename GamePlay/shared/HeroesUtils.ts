// What every screen with heroes says and shows alike.
import { GOLD, MEDALS } from "#content/items";
import { tab } from "#content/tab";
import type { StyleName } from "#engine/textStyles";
import { getModel } from "#main/ModelManager";
import { playerData } from "#main/playerData";
import { format, I18N, Lang } from "#main/text";
import { teamRating } from "../heroes/power/rating";
import { textWidth } from "../shell/nameRules";

/** The numbers after them are their super camps. */
export const CAMPS = 4;
/** Stars are shown in tiers of five. */
const maxStar = 5;
const qualities: [name: string, light: number][] = [
  ["普通", 0xc9d2da],
  ["优秀", 0x8fdc9a],
  ["精良", 0x86baf7],
  ["史诗", 0xc797f5],
  ["传说", 0xffc569],
  ["神话", 0xff9078],
  ["至尊", 0xe3a9ff],
];
/** The lord's name gains colour with the stage. */
const lordStyles = ["q4", "q5", "q6"] as const;

export const HeroesUtils = {
  /** Seats in the order in which the growth screens list them. */
  posSort: [3, 4, 5, 6, 1, 2],
  /** The main line's heroes in that order. */
  seated(): number[] {
    const grid = getModel("FormationModel").getGridDataByFormationType() ?? {};
    return HeroesUtils.posSort.flatMap((seat) => grid[seat]?.heroId ?? []);
  },
  /** What levels, and what stages, are paid with. */
  itemLevelId: GOLD,
  itemStageId: MEDALS,
  maxStar,
  /** Keys by job and by kind of skill. */
  classTypes: ["", "zy_1", "zy_2", "zy_3", "zy_4"],
  skillTypes: ["", "jnbq_1", "jnbq_2", "jnbq_3", "jnbq_4"],

  getHeroesStar({ star = 0 }: { star?: number }, shown = 0): { starNum: number; starQuality: number } {
    const stars = shown || star;
    return stars
      ? { starNum: ((stars - 1) % maxStar) + 1, starQuality: Math.ceil(stars / maxStar) }
      : { starNum: 0, starQuality: 0 };
  },
  getHeroesStarDesc(hero: { star?: number }, shown?: number): string {
    const { starNum, starQuality } = HeroesUtils.getHeroesStar(hero, shown);
    return format(I18N("{0}阶{1}星"), starQuality, starNum);
  },

  /** The name with the stage behind it; `most` Chinese letters wide, where room is short, so that the stage is always seen. */
  nameOf(heroId: number, stage = 0, most = Number.POSITIVE_INFINITY): string {
    const whole = Lang(tab.heroBase[heroId]?.name ?? "");
    let name = whole;
    while (textWidth(name) > 2 * most - (name === whole ? 0 : 1)) name = name.slice(0, -1);
    return withStage(name === whole ? name : `${name}…`, stage);
  },
  lordName: ({ id, stage }: { id: number; stage: number }): string =>
    withStage(Lang(tab.potentate[id]?.name ?? ""), stage),
  /** Names are written in the colour of the quality. */
  nameStyle: (heroId: number): StyleName => `q${(tab.heroBase[heroId]?.qu ?? 1) as 1}`,
  getLairdQuality({ id, stage }: { id: number; stage: number }): StyleName {
    const { Stage1 = 0, Stage2 = 0 } = tab.potentate[id] ?? {};
    return lordStyles[stage >= Stage2 ? 2 : stage >= Stage1 ? 1 : 0];
  },
  /** What players call a quality, and the light behind its heroes. */
  qualityName: (quality: number): string => I18N(qualities[quality - 1]?.[0] ?? ""),
  qualityLight: (quality: number): number => qualities[quality - 1]?.[1] ?? 0xffffff,
  /** A hero at full size. */
  getHeroLihui: (art: string): string => `tex/hero/${art}`,
  /** Of a hero, or of a camp, also of a super camp, whose heroes count twice for the one below it. */
  getHeroCampPath(heroId: number, camp = tab.heroBase[heroId]?.lb3 || tab.heroBase[heroId]?.lb2 || 0): string {
    return camp > CAMPS ? `tex/ui/icon/${tab.camp[camp - CAMPS]?.icon}Super` : `tex/ui/icon/${tab.camp[camp]?.icon}`;
  },
  /** How strong the first team of a formation is, or that of the main line, where there is none. */
  getHeroDegreeByFormationType(type: number): number {
    const [forms, heroes] = [getModel("FormationModel"), getModel("HeroesModel")];
    const own = forms.getDataByType(type);
    const from = own ? type : 0;
    const team = (own ?? forms.getDataByType(from))?.[0];
    if (!team) return 0;
    const rated = Object.values(team.grid)
      .filter(({ heroId }) => heroes.ifHaveHero(heroId))
      .map(({ heroId }) => {
        const hero = heroes.getDataById(heroId, from)!;
        return { ...hero, attr: heroes.getHeroBaseAttr(hero, undefined, undefined, undefined, undefined, from).attr };
      });
    return teamRating(team, rated, playerData);
  },
  getHeroJobPath: (job: number): string =>
    ["", "tex/ui/icon/shield", "tex/ui/icon/fight", "tex/ui/icon/fire", "tex/ui/icon/heart"][job] ?? "",
};

const withStage = (name: string, stage: number): string => (stage > 0 ? `${name} +${stage}` : name);
