import type { Texts } from "#content/texts";

/** Features, what opens them, and the news that they are open. */
export default {
  "第{0}关": ["Stage {0}", "Runde {0}"],
  "到达第{0}关，{1}就开张": ["Opens at stage {0}: {1}", "Ab Runde {0}: {1}"],

  战斗: ["Fight", "Kampf"],
  英雄: ["Heroes", "Helden"],
  "给伙计们升级，店就更稳": ["Level up your crew. The shop says thanks.", "Level deine Crew. Der Laden sagt danke."],
  强化: ["Upgrade", "Ausbau"],
  "阵营、宝物，样样都能变强": ["Groups and treasures get stronger here.", "Hier werden Gruppen und Schätze stärker."],
  宝箱: ["Chests", "Kisten"],
  "拆箱子，看看今天运气如何": ["Open a chest. It rattles already.", "Mach eine Kiste auf. Es rappelt schon."],
  玩法: ["Games", "Spiele"],
  "街区之外，还有更多生意": ["There is more to do off the street.", "Abseits der Straße gibt es noch mehr zu tun."],
  打工收入: ["Cash box", "Kasse"],
  "您不在店里，伙计们也在挣钱": [
    "The crew earns gold while you are away.",
    "Die Crew verdient Gold, auch wenn du weg bist.",
  ],
  自动战斗: ["Auto fight", "Autokampf"],
  "店长技能会自己放，您喝口茶": [
    "Chef skills start by themselves. Have some tea.",
    "Cheftricks kommen von allein. Trink einen Tee.",
  ],
  加速: ["Turbo", "Turbo"],
  "一杯提神奶茶，全店手脚麻利": [
    "One Turbo Tea, and the whole shop hurries.",
    "Ein Turbotee, und der ganze Laden flitzt.",
  ],
  商会: ["Guild", "Gilde"],
  和街坊店长们一起做大生意: [
    "Team up with other Chefs. Somebody brings cake.",
    "Schließ dich anderen Chefs an. Jemand bringt Kuchen.",
  ],
  日常任务: ["Daily tasks", "Tagesaufgaben"],
  "每天来上班，天天有奖拿": ["New tasks and rewards every day.", "Jeden Tag neue Aufgaben und Belohnungen."],
  成就: ["Feats", "Erfolge"],
  主线任务: ["Main task", "Hauptaufgabe"],
  连续升级: ["Many levels at once", "Mehrere Level auf einmal"],
  店长技能: ["Chef skills", "Cheftricks"],
  "第{0}个店长技能": ["Chef skill {0}", "Cheftrick {0}"],
  "第{0}个工位": ["Spot {0}", "Teamplatz {0}"],

  // Where the beaten get stronger.
  升级英雄: ["Level up", "Leveln"],
  开宝箱: ["Chests", "Kisten"],
} satisfies Texts;
