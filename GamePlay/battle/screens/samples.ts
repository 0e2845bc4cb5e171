/*
 * Holds made-up data for opening the battle's views and dialogs without fighting first. The
 * default export goes by the name of the view, and a colon after the name sets a further sample of
 * the same view apart. `team` makes fighters for the replay, while `side` makes the statistics in
 * `result`, which the samples of victory, defeat and battle count share.
 */
import { DIAMONDS, GOLD, MEDALS } from "#content/items";
import type { Samples } from "#main/BaseView";
import { hint } from "#uikit/sampleHint";
import type { BattleResultRecord, BattleSideStat } from "../sim/types";

const nothing = () => {};
/**
 * Heroes are keyed by their place, counted from 1: [105, 106] gives 105 under 1 and 106 under 2.
 */
const team = (name: string, avatar: number, heroes: number[], level: number) => ({
  name,
  avatarInfo: { avatar },
  hero: Object.fromEntries(heroes.map((id, i) => [i + 1, { id, level, stage: 2, star: 2, skills: [] }])),
  laird: { level, stage: 2 },
  mainGunId: 1000,
  guns: { 1000: { star: 2 } },
  skill: [
    { id: 4001, level: 3 },
    { id: 4003, level: 2 },
  ],
});

/**
 * `k` scales all deeds of a side, so 0.7 makes the second one weaker throughout.
 */
const side = (playerName: string, avatar: number, heroes: number[], k: number): BattleSideStat => {
  // Varies the deeds by index. With `k` 1, damage falls from 9,870,000 to 4,935,000 and 3,290,000;
  // indexes 0, 3 and so on heal, odd ones shield, and the factor for `hurt` runs 1, 6, 4.
  const did = (i: number) => ({
    damage: Math.round((k * 9_870_000) / (i + 1)),
    heal: i % 3 ? 0 : k * 120_000,
    shield: i % 2 ? k * 86_000 : 0,
    hurt: Math.round(k * 43_000 * (1 + ((i * 5) % 7))),
  });
  // The gun does the same as the second hero, and the skill, with index 4, deals damage but
  // neither heals nor shields.
  return {
    playerName,
    playerId: avatar,
    avatarInfo: { avatar },
    gun: [{ id: 1000, level: 22, star: 2, hp: 60, ...did(1) }],
    hero: heroes.map((id, i) => ({ id, gridId: i + 1, level: 20 + i, star: 3, hp: 80, ...did(i) })),
    skill: [{ id: 4001, level: 3, ...did(4) }],
  };
};
/**
 * Samples that need other values spread this into a new object, so it must not be changed in
 * place. Hero 103 comes first and therefore leads in damage.
 */
const result: BattleResultRecord = {
  win: true,
  battleTime: 42,
  totalTime: 0,
  stat: [
    side("老街口奶茶铺", 2001, [103, 101, 102, 104, 105, 109], 1),
    side("隔壁老板的第九家分店", 2003, [105, 106, 107, 108], 0.7),
  ],
};

export default {
  BattleReplayView: {
    battleData: {
      info: {
        id: 1,
        seed: 1,
        typeId: 2,
        fighters: [
          team("老街口奶茶铺", 2001, [101, 102, 103, 104, 105, 109], 20),
          team("隔壁老板的第九家分店", 2003, [105, 106, 107, 108], 20),
        ],
      },
    },
  },
  BattleWinDialog: {
    result,
    about: "通天写字楼 · 第12层",
    rewards: [
      { id: GOLD, count: 125_000 },
      { id: DIAMONDS, count: 20 },
      { id: MEDALS, count: 3 },
    ],
    back: nothing,
    again: { word: "再上一层", run: nothing },
  },
  BattleFailDialog: {
    result: { ...result, win: false, enemyLeft: 0.12 },
    about: "通天写字楼 · 第13层",
    enemy: "catlord",
    back: nothing,
    again: { word: "不服，再来", run: nothing },
  },
  BattleResult: { win: false },
  BattleStart: { stageID: 70115 },
  HeroDesDia: { bossDucId: 221 },
  BattleSkillDetailHint: hint({ id: 4001, skillLevel: 3 }),
  CommonBattleCountDialog: result,
  // Without anybody who heals.
  "CommonBattleCountDialog:stage": {
    ...result,
    stat: [
      {
        ...result.stat![0]!,
        gun: [],
        hero: result.stat![0]!.hero.map((hero) => ({ ...hero, heal: 0, shield: 0 })),
        skill: [],
      },
    ],
    curPassId: 70134,
  },
} satisfies Samples;
