// What every screen with heroes says and shows alike.
import { tab } from "#content/tab";
import type { StyleName } from "#engine/textStyles";
import { I18N, Lang } from "#main/text";

/** Stars are shown in tiers of five. */
const maxStar = 5;
const numerals = ["", "一", "二", "三", "四", "五", "六"];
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
  /** What levels, and what stages, are paid with. */
  itemLevelId: 1,
  itemStageId: 100001,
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
    return `${numerals[starQuality]}${I18N("阶")} ${starNum} ${I18N("星")}`;
  },

  /** The name with the stage behind it; `most` letters, where room is short, so that the stage is always seen. */
  nameOf(heroId: number, stage = 0, most = Number.POSITIVE_INFINITY): string {
    const name = Lang(tab.heroBase[heroId]?.name ?? "");
    return withStage(name.length > most ? `${name.slice(0, most - 1)}…` : name, stage);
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
  /** Of a hero, or of a camp; whoever belongs to a super camp bears the mark of the one below it. */
  getHeroCampPath(heroId: number, camp = tab.heroBase[heroId]?.lb2 ?? 0): string {
    return `tex/ui/icon/${tab.camp[camp]?.icon}`;
  },
  getHeroJobPath: (job: number): string =>
    ["", "tex/ui/icon/shield", "tex/ui/icon/fight", "tex/ui/icon/fire", "tex/ui/icon/heart"][job] ?? "",
};

const withStage = (name: string, stage: number): string => (stage > 0 ? `${name} +${stage}` : name);
