import type { Texts } from "#content/texts";

/** Other players' cards, and whose team is stronger. */
export default {
  "这位店长已经搬走，不回来了": ["This Chef has moved away for good.", "Hier wohnt niemand mehr."],
  阵容: ["Team", "Team"],
  最高战力: ["Best power", "Höchste Stärke"],
  最高关卡: ["Best stage", "Beste Runde"],
  总战力: ["Total power", "Stärke gesamt"],
  没加入商会: ["None yet", "Noch keine"],
  街道: ["Street", "Straße"],
  比一比: ["Compare", "Vergleichen"],
  过过招: ["Spar", "Probekampf"],
  "赢了这支队伍，才有得谈": ["Beat this team first, then talk.", "Erst das Team besiegen, dann reden."],
  "别动，我们是灌木": ["Act like a bush.", "Wir sind ein Busch."],
  屏蔽: ["Block", "Sperren"],
  解除屏蔽: ["Unblock", "Entsperren"],
  HY_29: ["已屏蔽，耳根清净了", "Blocked. Peace and quiet.", "Gesperrt. Endlich Ruhe."],
  HY_45: ["已解除屏蔽", "Unblocked", "Entsperrt"],

  PLARER_FIGHT: ["过过招", "Spar", "Probekampf"],
  PLARER_1: [
    "和{0}的主线队伍过过招？不伤和气，也不掉分。",
    "Spar with the main team of {0}? Nobody loses points.",
    "Probekampf gegen das Hauptteam von {0}? Niemand verliert Punkte.",
  ],
  PLARER_2: [
    "和{0}的这支队伍过过招？不伤和气，也不掉分。",
    "Spar with this team of {0}? Nobody loses points.",
    "Probekampf gegen dieses Team von {0}? Niemand verliert Punkte.",
  ],

  // What a team's power comes from
  没开张: ["Not open", "Noch zu"],
  PLARER_TITLE_1: ["英雄", "Heroes", "Helden"],
  PLARER_TITLE_2: ["装备", "Gear", "Sachen"],
  PLARER_TITLE_3: ["英雄图鉴", "Handbook", "Heldenbuch"],
  PLARER_TITLE_4: ["学校", "Schools", "Schulen"],
  PLARER_TITLE_5: ["试菜厨房", "Test kitchen", "Testküche"],
  PLARER_TITLE_7: ["宝物", "Treasures", "Schätze"],
  PLARER_TITLE_8: ["座驾", "Rides", "Flitzer"],
  PLARER_TITLE_9: ["专属物品", "Favorites", "Lieblinge"],
  PLARER_TITLE_10: ["主播", "Streamers", "Streamer"],

  // The two teams of whoever duels
  早班: ["Team 1", "Team 1"],
  晚班: ["Team 2", "Team 2"],
} satisfies Texts;
