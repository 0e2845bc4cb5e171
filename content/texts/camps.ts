import type { Texts } from "#content/texts";

/** What heroes of one group bring their team, and friends who meet there. */
export default {
  CAMP_ADD_DES: ["{0}位：{1}，{2}", "{0} heroes: {1}, {2}", "{0} Helden: {1}, {2}"],
  CAMP_ADD_DES_2: ["同一个阵营的来得越多，全队越强", "Same group, stronger team", "Gleiche Gruppe, stärkeres Team"],
  CAMP_ADD_DES_3: ["全队一共：{0}，{1}", "Whole team: {0}, {1}", "Ganzes Team: {0}, {1}"],
  // Of a hero who counts twice.
  CJZY_11: ["一个顶俩：算两位街坊", "Counts as two Neighbors", "Zählt für zwei Nachbarn"],
  CJZY_12: ["一个顶俩：算两位江湖", "Counts as two Old Hands", "Zählt für zwei Alte Hasen"],
  CJZY_13: ["一个顶俩：算两位潮玩", "Counts as two Trendsetters", "Zählt für zwei Trendsetter"],
  CJZY_14: ["一个顶俩：算两位远客", "Counts as two Travelers", "Zählt für zwei Zugvögel"],

  阵营加成: ["Group bonus", "Gruppenbonus"],
  可选英雄: ["Who belongs to it", "Wer dazugehört"],
  还差一位: ["One more!", "Noch jemand!"],
} satisfies Texts;
