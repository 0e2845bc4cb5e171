import type { Texts } from "#content/texts";

/** The morning delivery, and the card that shares what the street earns. */
export default {
  CARD_TAB_2: ["月卡", "Month", "Monat"],
  CARD_TAB_3: ["终身卡", "Forever", "Immer"],
  CARD_TAB_5: ["免视频卡", "Cinema", "Kino"],
  CARD_TAB_6: ["分红卡", "Dividend", "Anteil"],
  CARD_TAB_7: ["矿洞卡", "Mining", "Mine"],
  "谁签收的？": ["Who signed for this?", "Wer hat unterschrieben?"],
  每天: ["Every day", "Täglich"],
  周一: ["Mon", "Mo"],
  周二: ["Tue", "Di"],
  周三: ["Wed", "Mi"],
  周四: ["Thu", "Do"],
  周五: ["Fri", "Fr"],
  周六: ["Sat", "Sa"],
  周日: ["Sun", "So"],
  天: ["days", "Tage"],
  CARD_DAYS_LEFT: ["天", "days left", "Tage noch"],
  买下它: ["Buy", "Kaufen"],
  已过期: ["Expired", "Vorbei"],
  长研究用时: ["Long research", "Lange Forschung"],
  不用看视频: ["No videos", "Ohne Videos"],
  今天的分红: ["Today’s share", "Heute für dich"],
  明天的分红: ["Tomorrow’s share", "Morgen für dich"],
  "已经分到{0}钻石": ["Diamonds so far: {0}", "Diamanten bisher: {0}"],
  "月卡：打工收入多攒4小时 ›": ["Monthly pass: cash box +4 h ›", "Monatskarte: Kasse +4 h ›"],
  MONTHCARD_FENHONG_DES_19: [
    "月卡每天早上送100钻石 ›",
    "Monthly pass: 100 diamonds every morning ›",
    "Monatskarte: jeden Morgen 100 Diamanten ›",
  ],

  // The dividend card
  分红卡: ["Dividend Card", "Dividende"],
  分红: ["Dividend", "Dividende"],
  MONTHCARD_FENHONG_DES_3: [
    "整条街挣钱，您也有份！",
    "The street earns, and so do you!",
    "Die Straße verdient, und du auch!",
  ],
  MONTHCARD_FENHONG_DES_4: ["您在第几关", "Your stage", "Deine Runde"],
  MONTHCARD_FENHONG_DES_6: ["收下", "Take it", "Nehmen"],
  MONTHCARD_FENHONG_DES_7: [
    "打赢第{0}关就是您的，一分钱不要。",
    "Win stage {0} and it’s yours. It costs nothing.",
    "Gewinne Runde {0}, dann gehört sie dir. Sie kostet nichts.",
  ],
  MONTHCARD_FENHONG_DES_8: [
    "每天早上来“福利”里拿分红。",
    "Your share waits under Treats every morning.",
    "Dein Anteil wartet jeden Morgen unter Extras.",
  ],
  MONTHCARD_FENHONG_DES_9: ["{0}，请收好！", "All yours, {0}!", "Gehört dir, {0}!"],
  MONTHCARD_FENHONG_DES_16: ["太好了！", "Great!", "Super!"],
  MONTHCARD_FENHONG_DES_17: [
    "每天都有钻石\n有时多，有时少\n没拿的攒7天",
    "Diamonds every day\nSome days more, some fewer\nUnclaimed ones wait 7 days",
    "Jeden Tag Diamanten\nMal mehr, mal weniger\nEine Woche lang warten sie",
  ],
  MONTHCARD_FENHONG_DES_20: ["先打赢第{0}关", "Win stage {0} first.", "Gewinne erst Runde {0}."],

  // Money back for whoever tried the game out
  CHARGERETURN_TITLE: ["谢谢您先来试吃", "Thanks for trying", "Danke fürs Testen"],
  CHARGERETURN_1: [
    "试营业时您付了{0}元。",
    "You paid CN¥{0} before we opened.",
    "Vor der Eröffnung hast du {0} CN¥ bezahlt.",
  ],
  CHARGERETURN_THING: ["{0}*{1}", "{1} {0}", "{1} {0}"],
  CHARGERETURN_AND: [",", ", ", ", "],
  CHARGERETURN_END: ["。", ".", "."],
  CHARGERETURN_2: ["第{0}次试营业：{1}元，还您{2}", "Test {0}: CN¥{1} brings {2}", "Test {0}: {1} CN¥ bringen {2}"],
} satisfies Texts;
