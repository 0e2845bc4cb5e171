import type { Texts } from "#content/texts";

/** The job fair: heroes are hired by the card. */
export default {
  招聘券: ["Fair Ticket", "Messeticket"],
  "凭券进招聘会，抽一张简历。抽到谁，谁下一关就来上阵。": [
    "Lets you draw one card at the job fair. Whoever is on it fights from the next stage on.",
    "Damit ziehst du auf der Jobmesse eine Karte. Wer draufsteht, kämpft ab der nächsten Runde mit.",
  ],
  阵营招聘券: ["Group Ticket", "Gruppenticket"],
  "只在当天摆摊的阵营那里管用，别家不认。": [
    "Only good for today’s group. The others pretend not to see it.",
    "Gilt nur bei der Gruppe des Tages. Die anderen schauen weg.",
  ],
  "抽一张简历，看看谁来上班": ["Draw a card: who starts work?", "Zieh eine Karte: Wer fängt bei dir an?"],
  跳过招聘动画: ["Quick hires", "Schnell einstellen"],
  求贤若渴: ["Talent Scout", "Talentsucher"],
  "累计招聘{0}次": ["Hire {0} times", "Zieh {0} Karten auf der Jobmesse"],

  常规招聘: ["Open fair", "Offene Messe"],
  阵营招聘: ["Group fair", "Gruppenmesse"],
  CARDDRAW_CAMPS_IN: ["阵营招聘：还差{0}次", "Group fair: {0} to go", "Gruppen: noch {0}"],
  CARDDRAW_HIGHLEVEL_OPENTIPS: [
    "再招{0}次，各阵营就来摆摊",
    "Hires until the group fair opens: {0}",
    "Gruppenmesse: noch {0}-mal ziehen",
  ],
  招聘一次: ["Hire one", "Eine Karte"],
  招聘十次: ["Hire ten", "Zehn Karten"],
  本次免费: ["Free", "Gratis"],
  免费招聘: ["One hire is free today", "Heute ist eine gratis"],
  "{0}后免费": ["Free in {0}", "Gratis in {0}"],
  CARDDRAW_SURE: ["{0}次内必出传说", "Sure Legendary: {0} to go", "Legendär bis zur {0}. Karte"],
  CARDDRAW_ALWAYS: [
    "每招{0}次，必来一位传说英雄，先来没来过的",
    "Every {0} hires bring a Legendary hero for sure, somebody new if possible.",
    "Alle {0} Karten kommt sicher jemand Legendäres, möglichst jemand Neues.",
  ],
  CARDDRAW_WELCOME: [
    "抽到谁，谁下一关就来上阵",
    "New hires fight from the next stage on",
    "Neue kämpfen ab der nächsten Runde mit",
  ],
  CARDDRAW_EARLY: ["第一位传说来得早", "The first one comes early", "Erste Legende kommt früher"],
  CARDDRAW_LV: ["级", "LV", "LV"],
  概率: ["Odds", "Chancen"],
  换一家: ["Change", "Wechseln"],
  看视频招聘: ["Video: free hire", "Video: gratis"],
  跳过动画: ["Skip the show", "Ohne Show"],
  今日单抽次数已用完: ["No more single hires today", "Heute keine einzelnen Karten mehr"],
  今日十抽次数已用完: ["No more hires of ten today", "Heute keine zehn Karten mehr"],
  再抽一次: ["Once more", "Noch einmal"],
  再抽10次: ["Ten more", "Noch zehn"],
  CARDDREW_TEXT_17: ["招聘券不够。花", "Not enough tickets. Pay", "Zu wenig Tickets. Für"],
  CARDDREW_TEXT_18: ["{0}招一次？", "{0} for one hire?", "{0} einmal ziehen?"],
  CARDDREW_TEXT_19: ["{0}招十次？", "{0} for ten hires?", "{0} zehnmal ziehen?"],
  NEVERREMINDTODAY: ["今天不再提醒", "Don’t ask again today", "Heute nicht mehr fragen"],

  // The open fair grows.
  CARDDRAW_LEVELUP_TEXT_1: ["再招{0}次，概率更好", "Hires to better odds: {0}", "Noch {0}-mal: bessere Chancen"],
  CARDDRAW_LEVELUP_TEXT_2: [
    "离下一级：{0}/{1}次",
    "Next level: {0} of {1} hires",
    "Nächstes Level: {0} von {1} Karten",
  ],
  CARDDRAW_LEVELUP_TEXT_3: ["下一级就是这样", "This is what the next level brings.", "Das bringt das nächste Level."],
  CARDDRAW_LEVELUP_TEXT_4: ["招聘会{0}级", "Fair level {0}", "Messe Level {0}"],
  CARDDREW_TEXT_20: ["招聘会已到最高级", "The fair can’t get any better", "Besser wird die Messe nicht"],
  招聘会升级: ["The fair has grown", "Die Messe wächst"],
  "传说英雄也来应聘了！": ["Legendary heroes now come by!", "Jetzt kommen auch Legenden!"],
  出现概率提升: ["Better odds for good people", "Bessere Chancen auf gute Leute"],
  HEROQU_2: ["精良英雄", "Rare heroes", "Seltene Helden"],
  HEROQU_3: ["史诗英雄", "Epic heroes", "Epische Helden"],
  HEROQU_4: ["传说英雄", "Legendary heroes", "Legendäre Helden"],
  ODDS_WHOLE: ["本人 {0}%", "Whole {0}%", "Ganz {0}%"],
  ODDS_PIECES: ["碎片 {0}%", "Pieces {0}%", "Schnipsel {0}%"],

  // The fairs of the camps.
  CARDDRAW_HIGHLEVEL_TIMESTIPS: ["再招{0}次，有谢礼", "Hires to a thank-you gift: {0}", "Noch {0}-mal: ein Dankeschön"],
  CARDDRAW_HIGHLEVEL_TIMESGIFT: ["谢礼到了，点它领取", "Tap your thank-you gift", "Tipp auf dein Dankeschön"],
  阵营切换: ["Who wants a job today?", "Wer sucht heute Arbeit?"],
  "今天轮到我们：{0}！": ["Our turn today: {0}!", "Heute sind wir dran: {0}!"],
  CARDDRAW_CAMP_CHANGE_2: [
    "还剩{0}。给钻石，别家也来。",
    "{0} left. Others come for diamonds.",
    "Noch {0}. Für Diamanten kommen andere.",
  ],
  CARDDRAW_CAMP_CHANGE_1: ["{0}今天换成{1}？", "{0} to switch to {1} today?", "{0} bezahlen? Dann heute: {1}"],
  是否花费: ["花", "Pay", "Mit"],
  明天: ["Tomorrow", "Morgen"],
  换它: ["Swap", "Tauschen"],

  TALK_7: [
    "店长，街角今天开招聘会！走，去挑一个能干的。",
    "Chef, there’s a job fair around the corner. Let’s find somebody good!",
    "Chef, um die Ecke ist Jobmesse. Komm, wir suchen wen!",
  ],
  TALK_12: [
    "我来啦！快递、打架、拧瓶盖，样样都行。",
    "Here I am! I deliver, I fight, I open jars.",
    "Da bin ich! Ich liefere, kämpfe und öffne Gläser.",
  ],
  TALK_13: [
    "第一张不要钱。抽到谁就是谁！",
    "The first card is free. Whoever it is, they’re hired!",
    "Die erste Karte ist gratis. Wer draufsteht, ist dabei!",
  ],
} satisfies Texts;
