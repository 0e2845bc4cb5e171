import type { Texts } from "#content/texts";

/** A star is in town for a few days. */
export default {
  星光嘉宾: ["Star guest", "Stargast"],
  嘉宾: ["Guest", "Gast"],
  星光券: ["Star Ticket", "Starticket"],
  "星光嘉宾来的时候，一张券掀一次蒸笼。平时可以先攒着。": [
    "Lifts the steamer’s lid once when a star guest is in town. Keeps well until then.",
    "Lüftet einmal den Dampfkorb, wenn ein Stargast da ist. Hält sich bis dahin.",
  ],
  积分: ["Points", "Punkte"],
  LIMIT_RECRUIT_ONE: ["掀一次", "Lift once", "Einmal"],
  LIMIT_RECRUIT_TEN: ["掀十次", "Lift ten", "Zehnmal"],
  技能预览: ["Skills", "Tricks"],
  演示: ["Trials", "Proben"],
  每日特惠: ["Offers", "Angebote"],
  "卡券不足!": ["Not enough Star Tickets.", "Zu wenig Startickets."],
  "剩余购买次数：{0}": ["Tickets left to buy: {0}", "Noch zu kaufen: {0}"],
  "购买次数不足!": ["You can’t buy that many.", "So viele gibt es nicht mehr."],
  // What follows is said in yellow.
  LIMIT_RECRUIT_BROADCAST1: ["{0}请来了", "{0} hired", "Neu bei {0}:"],
  LIMIT_RECRUIT_BROADCAST2: ["{0}拿到", "{0} got", "Für {0}:"],
  LIMIT_RECRUIT_LUCK: [
    "好运！以后抽到的嘉宾碎片都是{0}倍",
    "Luck! From now on, star pieces ×{0}.",
    "Glück! Ab jetzt Star-Schnipsel ×{0}.",
  ],
  LIMIT_RECRUIT_STARS: ["{0}星", "Star {0}", "Stern {0}"],
  LIMIT_RECRUIT_NEXT: ["下一盒：×{0}", "Next box: ×{0}", "Nächste Box: ×{0}"],
  LIMIT_RECRUIT_RULE: [
    "这几天的嘉宾：{0}。\n掀一次蒸笼用一张星光券，得{1}分。攒够分数，打开外卖盒。盒里有四叶草，以后的嘉宾碎片就翻倍。\n嘉宾走后，没领的奖励会寄给您，星光券留着下次用。\n\n每张券可能得到：",
    "This time the guest is {0}.\nEach Star Ticket lifts the lid once and scores {1} points. Points open the boxes. A clover in a box multiplies all later star pieces.\nWhen the guest leaves, unclaimed rewards come by mail. Your tickets stay good.\n\nWhat a ticket can bring:",
    "Diesmal zu Gast: {0}.\nJedes Starticket lüftet einmal den Deckel und bringt {1} Punkte. Punkte öffnen die Boxen. Ein Kleeblatt darin vervielfacht alle späteren Star-Schnipsel.\nGeht der Gast, kommt alles Offene per Post. Deine Tickets gelten weiter.\n\nDas kann ein Ticket bringen:",
  ],
  LIMIT_RECRUIT_ODDS: ["{0}：{1}%", "{0}: {1}%", "{0}: {1}%"],

  MAIL_GUEST_TITLE: ["嘉宾留下的东西", "The star left you this", "Vom Stargast für dich"],
  MAIL_GUEST_TEXT: [
    "嘉宾走啦。这些是您挣到、还没来得及拿的，一件不少。",
    "Our guest has moved on. Here is all that you earned and had not claimed yet.",
    "Unser Gast ist weitergezogen. Hier ist alles, was du verdient und noch nicht geholt hast.",
  ],

  嘉宾任务: ["Star tasks", "Staraufgaben"],
  LIMIT_RECRUIT_TASKS: [
    "嘉宾在的这几天，照常做生意就有星光券",
    "Run your shop as always and earn Star Tickets.",
    "Führ deinen Laden wie immer und hol dir Startickets.",
  ],
  "招聘{0}次": ["Job fair hires: {0}", "Karten der Jobmesse: {0}"],
  "鉴宝{0}次": ["Treasure hunts: {0}", "Schatzsuchen: {0}"],

  演武场: ["Star trials", "Starproben"],
  Z_12: [
    "借您最强的{0}，先打打看，不花一张券",
    "On loan at full strength: {0}. No ticket needed.",
    "In Bestform geliehen: {0}. Ganz ohne Ticket.",
  ],
  再来: ["Again", "Noch mal"],
  Z_8: ["先打赢前一关", "First win the one before.", "Gewinne erst die davor."],
  YSG_1: [
    "这里的伙计全是借来的，个个巅峰状态。\n每关第一次打赢有奖。最后一关还记最快时间和最多剩余血量。",
    "Everybody here is on loan and at their very best.\nThe first win of each stage brings a reward. The last one also keeps your best time and health.",
    "Alle hier sind geliehen und in Bestform.\nDer erste Sieg jeder Runde bringt eine Belohnung. Die letzte merkt sich auch deine beste Zeit und dein Restleben.",
  ],
  YSG_BEST: ["最快 {0}\n剩血 {1}%", "Best: {0}\nHealth: {1}%", "Rekord: {0}\nLeben: {1}%"],
  试吃专业户: ["Free Samplers", "Probierprofis"],
  早高峰: ["Rush Hour", "Stoßzeit"],
} satisfies Texts;
