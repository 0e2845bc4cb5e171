import type { Texts } from "#content/texts";

/** Two teams against two: duels and the championship. */
export default {
  双队切磋: ["Duel", "Duell"],
  // Each round is a course.
  "{0}:{1}赢了": ["Won {0}:{1}", "{0}:{1} gewonnen"],
  "{0}:{1}输了": ["Lost {0}:{1}", "{0}:{1} verloren"],
  ROLL_ARENA_MAIN_29: ["第一回合", "Round 1", "1. Gang"],
  ROLL_ARENA_MAIN_30: ["第二回合", "Round 2", "2. Gang"],
  ROLL_ARENA_MAIN_31: ["第三回合", "Round 3", "3. Gang"],
  "{0}队对{1}队": ["Teams: {0} vs. {1}", "Teams: {0} gegen {1}"],
  开胃小菜: ["Appetizers", "Vorspeise"],
  主菜上桌: ["Main course", "Hauptgericht"],
  "甜点时间！": ["Dessert time!", "Nachtisch!"],

  我押的: ["Your bet", "Dein Tipp"],

  ROLL_ARENA_MAIN_5: ["{0}分进入下一段位", "Next league at {0} points", "Nächste Liga ab {0} Punkten"],
  ROLL_ARENA_MAIN_6: ["最高段位，{0}分", "Top league with {0} points", "Top-Liga mit {0} Punkten"],

  // Both teams, on the board
  "队伍{0}": ["Team {0}", "Team {0}"],
  ROLL_ARENA_INFO_4: ["队伍1", "Team 1", "Team 1"],
  ROLL_ARENA_INFO_5: ["队伍2", "Team 2", "Team 2"],
  进攻: ["Attack", "Angriff"],
  防守: ["Defense", "Abwehr"],
  ROLL_ARENA_PLACE_2: ["下一队", "Next team", "Nächstes Team"],
  ROLL_ARENA_PLACE_3: ["开始切磋", "Fight", "Los"],
  ROLL_ARENA_PLACE_7: [
    "{0}现在在队伍{1}，要调动吗？",
    "{0} is in Team {1} right now. Move them?",
    "{0} ist gerade in Team {1}. Umstellen?",
  ],
  ROLL_ARENA_PLACE_8: ["先给两支队伍排好人", "Set up both teams first.", "Stell erst beide Teams auf."],
  ROLL_ARENA_PLACE_9: [
    "还有空位没排人，就这样开打？",
    "Some spots are still free. Fight anyway?",
    "Ein paar Plätze sind noch frei. Trotzdem los?",
  ],
  ROLL_ARENA_PLACE_22: ["这队总得留一个人", "Somebody has to stay here.", "Einer muss hierbleiben."],

  // The ladder
  切磋天梯: ["Duel Ladder", "Duell-Leiter"],
  "到达第32关，切磋天梯就开张": ["The Duel Ladder opens at stage 32.", "Duell-Leiter: ab Runde 32"],
  "两队对两队，一级一级往上爬": [
    "Two teams a side. The last rung has room for one.",
    "Zwei Teams gegen zwei. Ganz oben ist nur ein Platz.",
  ],
  ROLL_ARENA_MAIN_1: ["还剩{0}", "Ends in {0}", "Noch {0}"],
  ROLL_ARENA_NEXT: ["下赛季 {0}", "Next season: {0}", "Neue Saison: {0}"],
  ROLL_ARENA_OPEN_3: [
    "天梯休息中，{day of Mon 06:00}再爬",
    "The ladder rests until {day of Mon 06:00}.",
    "Die Leiter ruht bis {day of Mon 06:00}.",
  ],
  休赛中: ["On a break", "Pause"],
  暂无排行: ["No place", "Kein Platz"],
  下一份奖励: ["Next prize", "Nächster Preis"],
  ROLL_ARENA_MAIN_11: ["{0}分领取", "At {0} points", "Ab {0} Punkten"],
  ROLL_ARENA_MAIN_8: ["免费切磋（{0}/{1}）", "Free duel ({0}/{1})", "Gratisduell ({0}/{1})"],
  找对手: ["Find a rival", "Gegner finden"],
  "今天还剩{0}/{1}场": ["Left today: {0}/{1}", "Heute noch: {0}/{1}"],
  挑战次数到达上限: ["No more duels today", "Heute keine Duelle mehr"],
  ROLL_ARENA_RULE: [
    "天梯给您找一位实力相近的对手，双方各派两队。\n输掉的队伍下场，赢的带着伤接着打，先赢两回合算赢。\n赢了得分，输了丢分，别人来挑战也一样。\n每天五场免费，之后每场要花钻石。\n赛季从{Mon 06:00}到{Fri 22:00}，每周从头再来。",
    "The ladder finds a rival about as strong as you. Both send two teams.\nA beaten team leaves, the winners go on with their wounds. Two rounds win the duel.\nWins bring points, defeats cost some. The same goes when others challenge you.\nFive duels a day are free. More cost diamonds.\nA season runs from {Mon 06:00} to {Fri 22:00}. Then everybody starts over.",
    "Die Leiter findet einen Gegner, der etwa so stark ist wie du. Beide schicken zwei Teams.\nWer verliert, geht. Wer gewinnt, kämpft verwundet weiter. Wer zwei Gänge gewinnt, gewinnt das Duell.\nSiege bringen Punkte, Niederlagen kosten welche. Auch dann, wenn andere dich herausfordern.\nFünf Duelle am Tag sind gratis. Mehr kosten Diamanten.\nEine Saison geht von {Mon 06:00} bis {Fri 22:00}. Dann fangen alle neu an.",
  ],

  // The search, and what it leads to
  "谁来应战？": ["Who dares?", "Wer traut sich?"],
  "找到啦！": ["Here we go!", "Los geht’s!"],
  不战而胜: ["No fight needed", "Kampflos gewonnen"],
  "{0}看了一眼您的队伍，挥了挥白围裙。": [
    "{0} saw your teams and waved a white apron.",
    "{0} sah deine Teams und winkte mit der weißen Schürze.",
  ],
  ROLL_ARENA_POINTS: ["{0}分", "{0} points", "{0} Punkte"],
  奖励在天梯上等您来领: ["Your prize waits on the ladder.", "Dein Preis wartet auf der Leiter."],
  ROLL_ARENA_MAIN_36: [
    "新的一周，大家都回到梯子底下。上面风景不错。",
    "A new week, and everybody is back on the ground. The view is better up there.",
    "Eine neue Woche, und alle stehen wieder unten. Oben ist die Aussicht besser.",
  ],
  ROLL_ARENA_MAIN_20: [
    "您不在的时候有人来挑战，输了。\n您多了{1}分，现在是{0}分。",
    "Somebody challenged you while you were out, and lost.\nThat’s {1} points more: {0} now.",
    "Jemand hat dich herausgefordert, während du weg warst, und verloren.\nDas sind {1} Punkte mehr, jetzt {0}.",
  ],
  ROLL_ARENA_MAIN_21: [
    "您不在的时候有人来挑战，赢了。\n您少了{1}分，现在是{0}分。",
    "Somebody challenged you while you were out, and won.\nThat’s {1} points less: {0} now. Win them back.",
    "Jemand hat dich herausgefordert, während du weg warst, und gewonnen.\nDas sind {1} Punkte weniger, jetzt {0}. Hol sie zurück.",
  ],
  切磋记录: ["Your duels", "Deine Duelle"],
  对局详情: ["Round by round", "Gang für Gang"],
  ROLL_WAR_MAIN_20: ["没打就赢了，没有战报", "Nobody had to fight here.", "Hier musste niemand kämpfen."],

  // What it is worth
  段位奖励: ["League prizes", "Liga-Preise"],
  ROLL_ARENA_RAWARD_1: ["切磋奖励", "Duel prizes", "Duell-Preise"],
  ROLL_ARENA_RAWARD_6: [
    "每个段位每赛季领一次",
    "Each league pays once a season.",
    "Jede Liga belohnt dich einmal pro Saison.",
  ],
  ROLL_ARENA_RAWARD_7: ["今日", "Today", "Heute"],
  ROLL_ARENA_RAWARD_10: ["本街", "Street", "Straße"],
  ROLL_ARENA_RAWARD_11: ["每天{22:00}发奖", "Paid every day at {22:00}", "Jeden Tag um {22:00}"],
  ROLL_ARENA_RAWARD_12: ["全城", "City", "Stadt"],
  ROLL_ARENA_RAWARD_13: ["{Fri 22:00}发奖", "Paid on {Fri 22:00}", "Am {Fri 22:00}"],
  ROLL_ARENA_PRIZE: ["第{0}名的奖励", "Prize for place {0}", "Preis für Platz {0}"],
  ROLL_ARENA_DAY_1: ["参加切磋", "Fight duels", "Duelle bestreiten"],
  ROLL_ARENA_DAY_2: ["赢下切磋", "Win duels", "Duelle gewinnen"],
  MAIL_DUEL_DAY_TITLE: ["切磋天梯：第param1名", "Duel Ladder: place param1", "Duell-Leiter: Platz param1"],
  MAIL_DUEL_DAY_TEXT: [
    "今天您在本街排第param1名。奖品从梯子上吊下来了。",
    "You hold place param1 in our street today. Your prize comes down on a rope.",
    "Heute hältst du Platz param1 in unserer Straße. Dein Preis kommt am Seil herunter.",
  ],
  MAIL_DUEL_SEASON_TITLE: [
    "切磋天梯：赛季结束",
    "Duel Ladder: the season is over",
    "Duell-Leiter: Die Saison ist vorbei",
  ],
  MAIL_DUEL_SEASON_TEXT: [
    "这个赛季您在全城排第param1名。梯子{day of Mon 06:00}再架起来。",
    "You finish in place param1 of the whole city. The ladder is back on {day of Mon 06:00}.",
    "Du landest auf Platz param1 der ganzen Stadt. Am {day of Mon 06:00} steht die Leiter wieder.",
  ],
} satisfies Texts;
