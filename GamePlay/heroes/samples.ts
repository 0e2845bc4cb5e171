/*
 * Holds sample data for the hero screens, in two maps with the same kind of keys: a screen's name,
 * with a variant after a colon if it has several. `players` changes the player's data for a
 * screen, and the default export gives what the screen is opened with. An entry there is plain
 * data, or a function where it has to ask the models or the language first.
 */
import { tab } from "#content/tab";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { hint } from "#uikit/sampleHint";
import { makeRich } from "../../server/rich";
import type { SamplePlayers } from "../sampleGame";
import type { HeroRecord } from "./models/records";
import { powers } from "./stages/stageChange";

/** Somebody can be hired, some can take stars, and the handbook has not heard of all. */
const news: SamplePlayers["HeroesListLayer"] = ({ player }) => {
  const { heroes, bag, guidBook } = player;
  Object.assign(guidBook, { level: 12, exp: 9, takenId: 3 });
  // Both must already be among the player's heroes, or this throws. The remaining ones keep the
  // count they have.
  for (const id of [101, 105]) heroes.hero[id]!.guidBookCount = 0;
  // Pairs of a hero's id and a number of fragments.
  const fragments = [
    [108, 30],
    [110, 12],
    [111, 18],
    [112, 20],
    [102, 90],
    [104, 14],
  ];
  // The bag holds fragments under the item that the hero's row names in `fr`, not under the hero's
  // id. Entries are appended, not merged with a stack that is already there.
  for (const [hero, count] of fragments) bag.items.push({ id: tab.heroBase[hero!]!.fr!, count: count! });
};
/**
 * Fills each field of a record, so that the magician below names just what differs. His level 8
 * and the empty `equips`, the same array, come from here.
 */
const painter: HeroRecord = {
  id: 104,
  star: 3,
  level: 8,
  stage: 1,
  power: 1200,
  equips: [],
  bookId: "",
  skinId: 0,

  guidBookCount: 3,
  HeroAwakenId: 0,
  HeroAwakenProgress: 0,
  exclusiveWeaponLevel: 0,
  isActiveExclusiveWeapon: false,
  skills: { 3: { Id: 3, skillId: 1043, level: 2, maxLevel: 8, index: 0, lock: true } },
};
/** Fully grown; his skill has a bond. */
const magician: HeroRecord = {
  ...painter,
  id: 107,
  star: 30,
  stage: 6,
  HeroAwakenId: 26,
  HeroAwakenProgress: 2,
  skills: { 4: { Id: 4, skillId: 1074, level: 8, maxLevel: 8, index: 0, lock: false } },
};
/** Numbers are written in the player's language, so not before the screen opens. */
const change = () => ({
  from: "+11",
  to: "+12",
  cost: 999_999_999,
  changes: [
    { name: "等级上限", before: "76", after: "82" },
    powers("战力", 123_457_000, 129_999_000),
    powers("攻击", 21_047_000, 23_333_000),
    powers("生命", 999_999_000, 1_230_000_000),
    { name: "防御", before: "123456", after: "133333" },
    { name: "攻速", before: "1.25次/秒", after: "1.25次/秒" },
  ],
  gift: { text: "暴击伤害 +12%" },
});

/** Many heroes get stars at once. */
const canRise = () => ({ heroList: getModel("HeroesModel").getHeroCanUpStarData() });
/**
 * Each hero the player has is said to gain 2 stars, whatever the fragments allow.
 */
const risers = () =>
  Object.values(getModel("HeroesModel").getHeroData()).map((heroData) => ({ heroData, canStarNum: 2 }));

/** Stars come before the ranks that open what they raise. */
const early: SamplePlayers["HeroesListLayer"] = ({ player: { heroes } }) => {
  // At stage 0, `heroSkills` locks each slot that a later stage opens.
  for (const seat of Object.values(heroes.grids)) Object.assign(seat, { level: 5, stage: 0 });
  for (const hero of Object.values(heroes.hero)) hero.star = 1;
};

export const players: SamplePlayers = {
  "HeroDetailDialog_Star:early": early,
  // `void` drops the object that `Object.assign` returns.
  HeroBookLevelDialog: ({ player }) => void Object.assign(player.guidBook, { level: 10, exp: 2 }),
  HeroesListLayer: news,
  "HeroesListLayer:everybody": makeRich,
  HeroesUpSatrPreDialog: news,
  "HeroesUpSatrPreDialog:everybody": makeRich,
  "HeroBookLevelDialog:award": ({ player }) => void Object.assign(player.guidBook, { level: 12, exp: 4, takenId: 4 }),
};

/**
 * A variant may repeat the data of its plain screen, as `HeroDetailDialog_Star:early` does: the
 * difference then lies in `players`.
 */
export default {
  HeroesListLayer: {},
  "HeroesListLayer:guns": { thrIdx: 5 },
  HeroBookDialog: undefined,
  HeroBookLevelDialog: { showUp: true },
  "HeroBookLevelDialog:award": { showUp: false },
  HeroesUpSatrPreDialog: canRise,
  "HeroesUpSatrPreDialog:everybody": canRise,
  HeroesOneStarUpDialog: () => ({ heroList: risers(), campList: [] }),
  // Needs a player with at least one hero.
  HeroesStarUpInfoLayer: () => risers()[0]!,
  HeroesLevelLayer: {},
  HeroDetailDialog: { id: 102 },
  "HeroDetailDialog:locked": { id: 108 },
  "HeroDetailDialog:afar": { id: 119 },
  HeroDetailDialog_Level: { view: { heroId: 101 } },
  HeroStageDialog: { id: 102 },
  HeroDetailDialog_Star: { view: { heroId: 105 } },
  "HeroDetailDialog_Star:early": { view: { heroId: 105 } },
  // The stars stand after the spread, so they replace "+11" and "+12", while the gift stays.
  HeroesStarDialog: () => ({ id: 105, change: { ...change(), from: "3星", to: "4星" } }),
  HeroesStageDialog: { id: 102 },
  // Here the gift is replaced by a skill, and "+11" to "+12" stays.
  HeroesStage2Dialog: () => ({
    id: 102,
    change: { ...change(), gift: { text: "拉面功夫", skillId: 1022, slot: 2, level: 2, words: "解锁新技能" } },
  }),
  HeroesShowDialog: { id: 109 },
  HeroesCampUpDialog: {
    campList: [1, 2, 3].map((campId) => ({
      campId,
      oldData: { armyAttr: 10, baseAttr: 8 },
      newData: { armyAttr: 11.5, baseAttr: 9 },
    })),
  },
  HeroAttrDetail: { id: 105 },
  HeroAttrHint: hint({ heroId: 105 }),
  HeroJobHint: hint({ heroId: 105 }),
  skillDetail: hint({ skillId: 10001 }),
  skillStarDetail: hint({ skillId: 1074, skillData: { heroData: magician, skillIndex: 4 } }),
} satisfies Samples;
