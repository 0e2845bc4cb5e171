import type { Samples } from "#main/BaseView";

const hero = (id: number) => ({ id, level: 12, stage: 2, star: 2, skills: [] });

export default {
  MainView: {
    stage: {
      id: 1,
      seed: 7,
      typeId: 1,
      stageId: 70115,
      fighters: [
        {
          name: "老街口奶茶铺",
          hero: Object.fromEntries([105, 101, 102, 103, 104, 109].map((id, i) => [i + 1, hero(id)])),
          laird: { level: 15, stage: 2 },
          mainGunId: 1000,
          guns: { 1000: { star: 2 } },
          skill: [4001, 4003, 4006].map((id) => ({ id, level: 3 })),
        },
      ],
    },
  },
  LanguageConfirm: "English",
  SystemOpenView: {
    systemOpen: { id: 101, si: "player", name: "英雄", icon: "heroIcon/courier", des: "给伙计们升级，店就更稳" },
  },
} satisfies Samples;
