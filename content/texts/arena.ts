import type { Texts } from "#content/texts";

/** The arena: the street's cup, the city's, and the streets that play for it. */
export default {
  擂台: ["Arena", "Arena"],
  "到达第18关，擂台就开张": ["The arena opens at stage 18.", "Die Arena öffnet in Runde 18."],
  "全街的店长都来比试，赢了有掌声": [
    "Every Chef on the street wants to win. The pigeons clap.",
    "Jeder Chef der Straße will gewinnen. Die Tauben klatschen.",
  ],
  初级场: ["Street Cup", "Straßenpokal"],
  巅峰场: ["City Cup", "Stadtpokal"],
  "剩余：{0}": ["{0} left", "Noch {0}"],
  "还剩{0}": ["{0} left", "Noch {0}"],
  已结束: ["Over", "Vorbei"],
  暂无段位: ["No league yet", "Noch keine Liga"],
  被超了: ["Overtaken", "Überholt"],

  // Leagues: the first words of "Noodle League" and "Nudel-Liga"
  饭团: ["Rice Ball", "Reis"],
  饺子: ["Dumpling", "Knödel"],
  面条: ["Noodle", "Nudel"],
  辣椒: ["Chili", "Chili"],
  王牌: ["Ace", "Ass"],
  火锅: ["Hotpot", "Topf"],
  蛋糕: ["Cake", "Kuchen"],
  星星: ["Star", "Stern"],
  皇冠: ["Crown", "Kronen"],
  金锅: ["Golden Wok", "Goldwok"],
  ARENA_LEAGUE: ["{0}段位", "{0} League", "{0}-Liga"],
  "前{0}": ["Top {0}", "Top {0}"],

  // The street's cup
  排行: ["Leaders", "Beste"],
  商店: ["Shop", "Laden"],
  虚位以待: ["Nobody yet", "Noch niemand"],
  暂无: ["None", "Keine"],
  "今天{0}场": ["Today: {0}", "Heute: {0}"],
  "免费（{0}/{1}）": ["Free fight ({0}/{1})", "Gratiskampf ({0}/{1})"],
  "下一位是谁？": ["Who’s next?", "Wer ist dran?"],
  免费场次: ["Free fights", "Gratiskämpfe"],
  每场一个: ["1 per fight", "1 pro Kampf"],
  换一批: ["Others", "Andere"],
  "不看了，告诉我谁赢了": ["Skip the show, tell me who won", "Ohne Show: Sag mir, wer gewinnt"],
  ARENA_TIPS_11: [
    "打了{0}场，满{1}场就能跳过",
    "Skip after {1} fights. So far: {0}",
    "Vorspulen geht ab {1} Kämpfen (bisher {0}).",
  ],
  ARENA_TIPS_7: ["花{0}钻石换一批对手？", "Other rivals for {0} diamonds?", "Andere Gegner für {0} Diamanten?"],
  ARENA_RULE: [
    "赢了得分，输了丢分，对手越强得分越多。\n每天有五场免费，之后每场吃一个热包子。\n段位奖励每个赛季领一次。\n每晚22点按名次发奖，周日22点赛季结束。\n周四早上6点前打到王牌段位，就能进巅峰场。",
    "Win to gain points, lose and some are gone. Strong rivals bring more.\nFive fights a day are free. After that each one costs a Hot Bun.\nEach league pays once a season.\nPlaces pay every day at 22:00. The season ends on Sunday at 22:00.\nFrom Thursday at 6:00 the Ace League plays for the City Cup.",
    "Siege bringen Punkte, Niederlagen kosten welche. Starke Gegner bringen mehr.\nFünf Kämpfe am Tag sind gratis. Danach kostet jeder ein Dampfbrötchen.\nJede Liga zahlt einmal pro Saison.\nPlätze zahlen sich täglich um 22 Uhr aus. Die Saison endet am Sonntag um 22 Uhr.\nAb Donnerstag, 6 Uhr, spielt die Ass-Liga um den Stadtpokal.",
  ],
  新赛季: ["New season", "Neue Saison"],
  ARENA_TIPS_9: [
    "新的一周，大家从头比过。包子已经上锅了。",
    "A new week, and everybody starts over. The buns are steaming.",
    "Neue Woche, alle fangen neu an. Die Brötchen dampfen schon.",
  ],
  "升段啦！": ["New league!", "Neue Liga!"],
  "泰裤辣!": ["Great!", "Super!"],
  ARENA_NEW_STAGE: [
    "恭喜您提升到{0}段位。瓶盖归您，汽水归鸽子。",
    "You made it to the {0} League. The cap is yours. The pigeons got the soda.",
    "Du bist jetzt in der {0}-Liga. Der Deckel gehört dir. Die Limo haben die Tauben.",
  ],

  // The city's cup
  "{0}后开启": ["Opens in {0}", "Öffnet in {0}"],
  "，达到{0}进入": [", from {0} League on", ", ab {0}-Liga"],
  "巅峰场在{0}后开启": ["The City Cup opens in {0}.", "Der Stadtpokal öffnet in {0}."],
  "达到{0}段位可参赛": ["It’s for the {0} League and up.", "Mitmachen: ab {0}-Liga"],
  "已错过报名阶段！": ["You missed this week’s sign-up.", "Diese Woche bist du nicht dabei."],
  ARENA_TIPS_2: ["巅峰场暂时关闭", "The City Cup is closed for now.", "Der Stadtpokal ist gerade zu."],
  ARENA_TIPS_3: ["暂时关闭", "Closed for now", "Gerade zu"],
  "还能打{0}场": ["Fights left: {0}", "Noch {0} Kämpfe"],
  刷新CD中: ["One moment, they are coming.", "Moment, sie kommen schon."],
  "扫荡{0}场": ["Sweep {0}", "Abräumen {0}"],
  我在这儿: ["You", "Du"],
  ARENA_RULE_2: [
    "打赢上面的人，就跟他换位置。\n落在身后的，不用打，直接扫荡。\n每天五场免费，还可以买。\n周日22点结束，冠军请全街吃一顿。",
    "Beat somebody above you, and you change places.\nThose behind you can be swept without a fight.\nFive fights a day are free, and you can buy more.\nIt ends on Sunday at 22:00. The champion treats the whole street.",
    "Wer jemanden über sich besiegt, tauscht mit ihm den Platz.\nWer hinter dir steht, lässt sich ohne Kampf abräumen.\nFünf Kämpfe am Tag sind gratis, mehr kannst du kaufen.\nAm Sonntag um 22 Uhr ist Schluss. Der Champion lädt die ganze Straße ein.",
  ],
  ARENA_SIGNED_UP: [
    "{0}段位的店长都进了巅峰场，您也在。这是您的起点。",
    "Everybody from the {0} League on plays for the City Cup. You start from this place.",
    "Ab der {0}-Liga spielen alle um den Stadtpokal. Von diesem Platz aus startest du.",
  ],
  ARENA_TIPS_13: [
    "有人超过了您：现在第{0}名，退了{1}名。",
    "Somebody overtook you: place {0} now, {1} lower.",
    "Du wurdest überholt: jetzt Platz {0}, {1} tiefer.",
  ],
  全城三强: ["Best of the city", "Die Besten der Stadt"],
  "全城的鼓掌声，吵醒了三只鸽子。": [
    "The whole city clapped. Three pigeons woke up.",
    "Die ganze Stadt hat geklatscht. Drei Tauben sind aufgewacht.",
  ],
  冠军请客: ["Treat", "Lokalrunde"],
  冠军福利: ["Champion’s treat", "Champion lädt ein"],
  ARENA_TIPS_6: [
    "您是上赛季的冠军。请全街吃一顿吧，账单算奖杯的。",
    "You won the last City Cup. Treat the whole street! The cup pays.",
    "Du hast den letzten Stadtpokal gewonnen. Gib der Straße einen aus! Der Pokal zahlt.",
  ],
  已经发过福利啦: ["Everybody is full already.", "Alle sind schon satt."],
  冠军全服福利已发放: ["The whole street says thanks.", "Die ganze Straße sagt danke."],

  // What places are worth
  每日排名奖励: ["Every evening", "Jeden Abend"],
  每周排名奖励: ["On Sunday", "Am Sonntag"],
  每日奖励: ["Every evening", "Jeden Abend"],
  赛季奖励: ["At the end", "Am Ende"],
  保持排名到22点可以获得以上奖励: ["Your place at 22:00 counts.", "Es zählt dein Platz um 22 Uhr."],
  保持排名到周日22点可以获得以上奖励: [
    "Your place on Sunday at 22:00 counts.",
    "Es zählt dein Platz am Sonntag um 22 Uhr.",
  ],
  ARENA_TIPS_4: ["保持名次到22点，奖励寄到信箱", "Your place at 22:00 counts.", "Es zählt dein Platz um 22 Uhr."],
  ARENA_TIPS_5: [
    "保持名次到周日22点，奖励寄到信箱",
    "Your place on Sunday at 22:00 counts.",
    "Es zählt dein Platz am Sonntag um 22 Uhr.",
  ],
  冠军请全街: ["From the champion for all", "Vom Champion für alle"],
  冠军自己留着: ["For the champion", "Für den Champion"],
  未上榜: ["No place", "Kein Platz"],
  "前{0}名才有奖励": ["The first {0} win something.", "Die ersten {0} gewinnen etwas."],
  去挑战: ["Fight", "Kampf"],

  // Reports
  最近的比赛: ["Last fights", "Letzte Kämpfe"],
  神秘店长: ["Mystery Chef", "Chef Unbekannt"],
  赢了: ["Won", "Sieg"],
  输了: ["Lost", "Niederlage"],

  // The streets next door, and who lives there
  邻街: ["Next door", "Nebenan"],
  邻街联盟: ["Six streets, one cup", "Sechs Straßen, ein Pokal"],
  我: ["You", "Du"],
  还没人露面: ["Nobody yet", "Noch niemand"],
  cross_tips_1: ["还没进商会", "No guild", "Ohne Gilde"],
  cross_tips_5: ["{0}级", "level {0}", "Level {0}"],
  cross_tips_10: ["最强店长", "Strongest Chef", "Stärkster Chef"],
  cross_tips_11: ["最强商会", "Strongest guild", "Stärkste Gilde"],
  cross_tips_12: [
    "这六条街一起比赛。您家那条街挂着绿牌子。",
    "These six streets play against each other. Yours has the green tag.",
    "Diese sechs Straßen spielen gegeneinander. Deine trägt das grüne Schild.",
  ],
  PLARER_ME: ["这就是您自己", "That’s you!", "Das bist du!"],

  擂台币: ["Cup Coins", "Pokaltaler"],
  "打出来的零花钱。输了也有，只是薄一点。": [
    "Pocket money from the arena. Losers get some, too, only thinner.",
    "Taschengeld aus der Arena. Verlierer bekommen auch welches, nur dünner.",
  ],
  热包子: ["Hot Bun", "Dampfbrötchen"],
  "吃一个，擂台上再打一场。凉了也行，就是没气势。": [
    "Eat one and fight once more in the arena. Cold ones work, but look less brave.",
    "Iss eins und kämpf noch einmal in der Arena. Kalt geht auch, wirkt aber weniger mutig.",
  ],

  MAIL_STREET_DAY_TITLE: ["初级场：第param1名", "Street Cup: place param1", "Straßenpokal: Platz param1"],
  MAIL_STREET_DAY_TEXT: [
    "今晚您排在第param1名。奖品趁热送到。",
    "You hold place param1 tonight. Here is your prize, still warm.",
    "Heute Abend stehst du auf Platz param1. Hier ist dein Preis, noch warm.",
  ],
  MAIL_STREET_SEASON_TITLE: [
    "初级场：赛季结束",
    "Street Cup: the season is over",
    "Straßenpokal: Die Saison ist vorbei",
  ],
  MAIL_STREET_SEASON_TEXT: [
    "这个赛季您是第param1名。周一早上，蒸笼重新开锅。",
    "You finish in place param1. The steamers are back on Monday morning.",
    "Du beendest die Saison auf Platz param1. Am Montag dampft es wieder.",
  ],
  MAIL_CITY_DAY_TITLE: ["巅峰场：第param1名", "City Cup: place param1", "Stadtpokal: Platz param1"],
  MAIL_CITY_DAY_TEXT: [
    "全城都看着，您是第param1名。奖品在这儿。",
    "The whole city watched: you hold place param1. Here is your prize.",
    "Die ganze Stadt hat zugesehen: Du stehst auf Platz param1. Hier ist dein Preis.",
  ],
  MAIL_CITY_SEASON_TITLE: ["巅峰场：落幕", "City Cup: it’s over", "Stadtpokal: Es ist vorbei"],
  MAIL_CITY_SEASON_TEXT: [
    "巅峰场结束，您是第param1名。周四见！",
    "The City Cup is over. You finish in place param1. See you on Thursday!",
    "Der Stadtpokal ist vorbei. Du landest auf Platz param1. Bis Donnerstag!",
  ],
  MAIL_CITY_TREAT_TITLE: ["冠军请客", "The champion treats everybody", "Der Champion gibt einen aus"],
  MAIL_CITY_TREAT_TEXT: [
    "param1拿了巅峰场冠军，请全街吃一顿。",
    "param1 won the City Cup and treats the whole street.",
    "param1 hat den Stadtpokal gewonnen und lädt die ganze Straße ein.",
  ],
} satisfies Texts;
