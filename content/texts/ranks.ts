import type { Texts } from "#content/texts";

/** Leaderboards: who is on top of the ice cream. */
export default {
  排行榜: ["Top Chefs", "Top-Chefs"],
  "到达第10关，排行榜就开张": ["Top Chefs opens at stage 10.", "Top-Chefs: ab Runde 10"],
  关卡榜: ["Top stages", "Beste Runden"],
  写字楼榜: ["Sky Office", "Büroturm"],
  战力榜: ["Top power", "Höchste Stärke"],
  英雄榜: ["Top heroes", "Beste Helden"],
  宝物榜: ["Top treasures", "Beste Schätze"],
  商会榜: ["Top guilds", "Beste Gilden"],

  // On the tabs
  RANK_TAB_1: ["关卡", "Stages", "Runden"],
  RANK_TAB_2: ["写字楼", "Tower", "Turm"],
  RANK_TAB_3: ["战力", "Power", "Stärke"],
  RANK_TAB_4: ["英雄", "Heroes", "Helden"],
  RANK_TAB_5: ["宝物", "Treasures", "Schätze"],
  RANK_TAB_6: ["商会", "Guilds", "Gilden"],
  RANK_TAB_203: ["潮玩", "Trends", "Trends"],
  RANK_DUELS: ["切磋榜", "Top duels", "Beste Duelle"],
  RANK_TAB_401: ["全城", "City", "Stadt"],
  RANK_TAB_402: ["本街", "Street", "Straße"],
  RANK_RACE: ["争霸积分", "The race", "Punktejagd"],
  RANK_TAB_403: ["积分", "Race", "Punkte"],

  // What somebody has reached
  RANK_POWER: ["{0}", "{0}", "{0}"],
  RANK_POINTS: ["{0}分", "Points: {0}", "Punkte: {0}"],
  RANK_STARS: ["{0}星", "Stars: {0}", "Sterne: {0}"],
  // Goals
  RANK_GOAL_1: ["最先打到第{0}关", "First to stage {0}", "Zuerst in Runde {0}"],
  RANK_GOAL_3: ["战力最先达到{0}", "First to {0} power", "Zuerst bei {0} Stärke"],
  RANK_GOAL_5: ["宝物最先集满{0}星", "First to {0} treasure stars", "Zuerst {0} Schatzsterne"],
  第一名请全街的客: ["treats the whole street", "lädt die ganze Straße ein"],
  "{0}请客啦！": ["{0} treats you!", "{0} lädt dich ein!"],
  首达奖励: ["Big firsts", "Die Ersten"],
  "暂无店长完成目标，快去挑战吧！": [
    "Nobody is there yet. It could be you.",
    "Noch ist niemand da. Du könntest es sein.",
  ],

  RANK_1: ["暂无成绩", "Nothing yet", "Noch nichts"],
  RANK_2: ["这儿还空着，就等您了", "There’s room for you here.", "Hier ist noch Platz für dich."],

  "排行榜当前只展示{0}名": ["Only the best {0} are listed.", "Hier stehen nur die besten {0}."],
  开服天数不足: ["Too early. Come back another day.", "Zu früh. Komm an einem anderen Tag."],
} satisfies Texts;
