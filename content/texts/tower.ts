import type { Texts } from "#content/texts";

/** The towers: an office block for everybody, and one for each camp. */
export default {
  通天写字楼: ["Sky Office", "Büroturm"],
  阵营塔: ["Group Towers", "Gruppentürme"],
  "四座楼，一天开一座，只让自己人进": [
    "Four towers, one a day, and only one group gets in.",
    "Vier Türme, täglich einer, und nur eine Gruppe darf rein.",
  ],

  // Floors.
  TOWER_MAIN_PROGRESS: ["{0}号楼{1}层", "Tower {0}, floor {1}", "Turm {0}, Stock {1}"],
  TOWER_CAMP_PROGRESS: ["第{0}层", "Floor {0}", "Stock {0}"],
  TOWER_5: ["{0}号楼屋顶", "Roof of tower {0}", "Dach von Turm {0}"],
  TOWER_10: ["打开", "Open", "Öffnen"],
  ZYPT_16: ["挑战", "Fight!", "Los!"],
  NS_33: ["今天打够了，明天再来", "That’s it for today. Come back tomorrow.", "Für heute reicht es. Bis morgen!"],
  ZYPT_10: ["阵营塔", "Group Towers", "Gruppentürme"],
  "今天：{0}": ["Today: {0}", "Heute: {0}"],
  "到顶了！": ["You are at the top!", "Du bist ganz oben!"],
  "楼上还在装修，先歇歇脚": ["They are still building. Enjoy the view.", "Oben wird noch gebaut. Genieß die Aussicht."],
  "爆米花桶满了，快打开": ["The popcorn bucket is full.", "Der Popcorneimer ist voll."],
  还没到: ["Not yet", "Noch nicht"],
  "还差{0}层": ["{0} to go", "Noch {0}"],
  ZYPT_13: ["有奖可领", "Claim", "Holen"],

  // The battle.
  "再上{0}层就能开爆米花桶": ["Floors to the popcorn bucket: {0}", "Stockwerke bis zum Popcorneimer: {0}"],
  "再上{0}层就有奖": ["Floors to the next prize: {0}", "Stockwerke bis zum nächsten Preis: {0}"],
  "爆米花桶归您了！": ["The popcorn bucket is yours!", "Der Popcorneimer gehört dir!"],
  再上一层: ["Next floor", "Weiter rauf"],
  "不服，再来": ["Try again", "Noch mal"],

  // Only one group gets in.
  ZYPT_25: ["楼下的门卫说", "The doorman says", "Am Eingang"],
  ZYPT_24: [
    "今天只让{0}阵营的英雄上楼。您的阵容里一个都没有。",
    "Today only this group gets in: {0}. Your team has none of them.",
    "Heute darf nur diese Gruppe rein: {0}. In deinem Team ist niemand davon.",
  ],
  ZYPT_18: [
    "别的阵营的伙计得在门口等。就这样上楼吗？",
    "Heroes of other groups wait outside. Go up like this?",
    "Wer zu anderen Gruppen gehört, wartet draußen. Trotzdem los?",
  ],
  CURRENCY_TEXT_4: ["取消", "Cancel", "Abbrechen"],
  CURRENCY_TEXT_5: ["继续", "Go on", "Weiter"],
  ZYPT_17: ["去布阵", "Team", "Team"],

  // The towers of the groups.
  ZYPT_8: ["{0}天后", "In {0} days", "In {0} Tagen"],
  ZYPT_9: ["还没开门，再等{0}天", "Closed. Days to wait: {0}", "Geschlossen. Tage bis dahin: {0}"],
  今天: ["Today", "Heute"],
  暂无排名: ["No place yet", "Noch kein Platz"],

  // What they pay.
  每日分红: ["Daily pay", "Tageslohn"],
  ZYPT_1: [
    "到昨天，四座楼一共爬了<color=%4>{0}</color>层",
    "Floors in all four towers until yesterday: <color=%4>{0}</color>",
    "Stockwerke in allen vier Türmen bis gestern: <color=%4>{0}</color>",
  ],
  ZYPT_2: [
    "爬得越高，每天分得越多。",
    "The higher you climb, the more they pay.",
    "Je höher du kommst, desto mehr gibt es.",
  ],
  ZYPT_3: [
    "四座楼现在一共<color=%4>{0}</color>层",
    "Floors in all four towers: <color=%4>{0}</color>",
    "Stockwerke in allen vier Türmen: <color=%4>{0}</color>",
  ],
  ZYPT_4: ["明天能领这些：", "This is what tomorrow brings:", "Das gibt es morgen:"],
  ZYPT_21: ["齐头并进", "All together", "Gemeinsam"],
  ZYPT_20: [
    "四座楼里，爬得最低的那座说了算。",
    "The lowest of your four towers counts.",
    "Es zählt der niedrigste deiner vier Türme.",
  ],
  ZYPT_5: ["每座楼都到第{0}层", "Floor {0} in every tower", "Stock {0} in jedem Turm"],
  ZYPT_23: ["{0}奖励", "{0}", "{0}"],
  ZYPT_22: ["{0}第{1}层", "{0}: floor {1}", "{0}: Stock {1}"],
  下一个目标: ["Next up", "Nächstes Ziel"],
  TOWER_STAGE_TIPS: [
    "{0}，{1}号楼已经是您的了。{2}号楼的屋顶也放着一桶。",
    "{0}, tower {1} is yours. On the roof of tower {2} stands another bucket.",
    "{0}, Turm {1} gehört dir. Auf dem Dach von Turm {2} steht noch ein Eimer.",
  ],
  TOWER_9: ["接着爬", "Keep climbing", "Weiter rauf"],
  谁上去过: ["Who got past", "Wer schon oben war"],

  // The rules.
  TOWER_RULE: [
    "打赢一层，才能再上一层。每打一次用一张登塔票，票会自己长出来。\n\n每10层楼顶都有一桶爆米花。打开它，再去下一座楼。",
    "Win a floor, and the next one opens. Each battle takes a Tower Ticket. Tickets come back with time.\n\nAbove every ten floors stands a popcorn bucket. Open it to go on.",
    "Gewinne auf einem Stockwerk, dann öffnet sich das nächste. Jeder Kampf kostet ein Turmticket. Tickets kommen mit der Zeit wieder.\n\nÜber je zehn Stockwerken steht ein Popcorneimer. Öffne ihn, dann geht es weiter.",
  ],
  ZYPT_RULE1: [
    "这座楼只让街坊阵营的英雄进，四天开一次。当天可以打3次。\n\n爬过的楼层一直算数，下次接着爬。",
    "Only one group gets in here: Neighbors. The tower opens every fourth day, for 3 battles.\n\nFloors that you have won stay yours.",
    "Hier darf nur eine Gruppe rein: Nachbarn. Der Turm öffnet jeden vierten Tag, für 3 Kämpfe.\n\nGewonnene Stockwerke bleiben dir.",
  ],
  ZYPT_RULE2: [
    "这座楼只让江湖阵营的英雄进，四天开一次。当天可以打3次。\n\n爬过的楼层一直算数，下次接着爬。",
    "Only one group gets in here: Old Hands. The tower opens every fourth day, for 3 battles.\n\nFloors that you have won stay yours.",
    "Hier darf nur eine Gruppe rein: Alte Hasen. Der Turm öffnet jeden vierten Tag, für 3 Kämpfe.\n\nGewonnene Stockwerke bleiben dir.",
  ],
  ZYPT_RULE3: [
    "这座楼只让潮玩阵营的英雄进，四天开一次。当天可以打3次。\n\n爬过的楼层一直算数，下次接着爬。",
    "Only one group gets in here: Trendsetters. The tower opens every fourth day, for 3 battles.\n\nFloors that you have won stay yours.",
    "Hier darf nur eine Gruppe rein: Trendsetter. Der Turm öffnet jeden vierten Tag, für 3 Kämpfe.\n\nGewonnene Stockwerke bleiben dir.",
  ],
  ZYPT_RULE4: [
    "这座楼只让远客阵营的英雄进，四天开一次。当天可以打3次。\n\n爬过的楼层一直算数，下次接着爬。",
    "Only one group gets in here: Travelers. The tower opens every fourth day, for 3 battles.\n\nFloors that you have won stay yours.",
    "Hier darf nur eine Gruppe rein: Zugvögel. Der Turm öffnet jeden vierten Tag, für 3 Kämpfe.\n\nGewonnene Stockwerke bleiben dir.",
  ],

  // Who works there.
  TOWER_NPC_TITLE1: ["实习生{0}", "Trainee {0}", "Azubi {0}"],
  TOWER_NPC_TITLE2: ["前台{0}", "{0} from Reception", "{0} vom Empfang"],
  TOWER_NPC_TITLE3: ["会计{0}", "{0}, Accounting", "{0} (Buchhaltung)"],
  TOWER_NPC_TITLE4: ["组长{0}", "Team Lead {0}", "Teamleitung {0}"],
  TOWER_NPC_TITLE5: ["经理{0}", "Manager {0}", "Management: {0}"],
  TOWER_NPC_TITLE6: ["加班的{0}", "Overtime {0}", "{0} in Überstunden"],
  TOWER_NPC_TITLE7: ["临时工{0}", "Temp {0}", "Aushilfe {0}"],
  TOWER_NPC_TITLE8: ["茶水间{0}", "{0} on a Coffee Break", "{0} beim Kaffee"],
  TOWER_NPC_TITLE9: ["打印机专家{0}", "Printer Expert {0}", "Druckerprofi {0}"],
  TOWER_NPC_TITLE10: ["开会中的{0}", "{0} in a Meeting", "{0} im Meeting"],
  TOWER_NPC_TITLE11: ["顾问{0}", "Consultant {0}", "Beratung: {0}"],
  TOWER_NPC_TITLE12: ["午休的{0}", "{0} at Lunch", "{0} in der Pause"],
  TOWER_NPC_TITLE13: ["保安{0}", "{0}, Security", "Wachdienst {0}"],
  TOWER_NPC_TITLE14: ["设计师{0}", "Designer {0}", "Design: {0}"],
  TOWER_NPC_TITLE15: ["程序员{0}", "Coder {0}", "{0} aus der IT"],
  TOWER_NPC_TITLE16: ["财务{0}", "{0}, Finance", "{0} von der Kasse"],
  TOWER_NPC_TITLE17: ["客服{0}", "{0}, Help Desk", "Hotline {0}"],
  TOWER_NPC_TITLE18: ["秘书{0}", "Secretary {0}", "Sekretariat {0}"],
  TOWER_NPC_TITLE19: ["迟到的{0}", "Late Again {0}", "{0} mit Verspätung"],
  TOWER_NPC_TITLE20: ["销售冠军{0}", "Top Seller {0}", "Topverkauf {0}"],
  TOWER_BOSS_TITLE2: ["总裁{0}", "CEO {0}", "Vorstand {0}"],
  TOWER_BOSS_TITLE3: ["董事长{0}", "Chairman {0}", "Aufsichtsrat {0}"],
  TOWER_BOSS_TITLE4: ["总监{0}", "Director {0}", "Direktion {0}"],
  TOWER_BOSS_TITLE5: ["副总{0}", "Vice President {0}", "Vize {0}"],
  TOWER_BOSS_TITLE6: ["大股东{0}", "Shareholder {0}", "{0} mit Aktien"],
  TOWER_BOSS_TITLE7: ["创始人{0}", "Founder {0}", "Gründung: {0}"],
} satisfies Texts;
