import type { Samples } from "#main/BaseView";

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

export default {
  BattleReplayView: {
    battleData: {
      info: {
        id: 1,
        seed: 1,
        typeId: 2,
        fighters: [
          team("老街口奶茶铺", 2001, [101, 102, 103, 104, 105, 109], 20),
          team("隔壁老板的分店", 2003, [105, 106, 107, 108], 20),
        ],
      },
    },
  },
} satisfies Samples;
