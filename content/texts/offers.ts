import type { Texts } from "#content/texts";

/** What is sold for money, and how it is paid for. Prices and rules don't joke. */
export default {
  // Cards and products
  CARD_2: ["月卡", "Monthly pass", "Monatskarte"],
  CARD_3: ["终身卡", "Forever pass", "Dauerkarte"],
  CARD_5: ["免视频卡", "No videos", "Ohne Videos"],
  CARD_6: ["分红卡", "Dividend card", "Dividende"],
  月卡: ["Passes", "Karten"],
  "{0}钻石": ["Diamonds: {0}", "Diamanten: {0}"],
  贵宾积分: ["VIP Points", "VIP-Punkte"],
  "花1元记1分。记够了，就换一张更好的桌子。": [
    "One point for every yuan. Enough of them bring a better table.",
    "Ein Punkt für jeden Yuan. Genug davon bringen einen besseren Tisch.",
  ],

  // The bar where diamonds are sold
  钻石吧: ["Diamond Bar", "Diamantenbar"],
  "那不是冰块。": ["That’s not ice.", "Das ist kein Eis."],
  "快速打工 +{0}，收入 +{1}小时": ["Quick shifts +{0}, cash box +{1} h", "Turboschichten +{0}, Kasse +{1} h"],
  "+{0}天": ["+{0}d", "+{0} T"],
  "领取{0}天": ["Claim {0} days", "{0} Tage holen"],
  "买一送一：{0}": ["Double days, {0} left", "Doppelt so lang: {0}"],
  开业礼: ["On the house", "Aufs Haus"],
  FIRSTENTR_DIAMONDSTORE_TEXT_1: ["{0}，欢迎光临！", "Welcome, {0}!", "Willkommen, {0}!"],
  FIRSTENTR_DIAMONDSTORE_TEXT_2: [
    "第一杯算店里的。",
    "The first cup is on the house.",
    "Die erste Tasse geht aufs Haus.",
  ],
  FIRSTENTR_DIAMONDSTORE_TEXT_3: ["干杯", "Cheers", "Prost"],
  每天早上: ["Every morning", "Jeden Morgen"],
  FIRSTENTR_DIAMONDSTORE_TEXT_4: [
    "月卡每天早上送一箱钻石，连送30天。",
    "The monthly pass brings a crate of diamonds every morning, for 30 days.",
    "Die Monatskarte bringt jeden Morgen eine Kiste Diamanten, 30 Tage lang.",
  ],
  FIRSTENTR_DIAMONDSTORE_TEXT_5: ["知道了", "Got it", "Alles klar"],

  // A card was bought
  到手啦: ["All yours", "Gehört dir"],
  每天都有: ["Every day", "Jeden Tag"],
  "还有{0}天": ["Days left: {0}", "Tage übrig: {0}"],
  一直有效: ["It never ends.", "Sie endet nie."],
  "{0}秒后关闭": ["Closes in {0} s", "Schließt in {0} s"],

  // Paying
  购买确认: ["Buy it?", "Kaufen?"],
  "付完还剩：{0}×{1}": ["Left after that: {0} ×{1}", "Danach bleibt: {0} ×{1}"],
  "{0}不够": ["Not enough: {0}", "Zu wenig: {0}"],
  支付功能未开启: ["You can’t pay here yet.", "Hier kann man noch nicht zahlen."],
  "钱已付，货马上就到": ["Paid. It’s on its way.", "Bezahlt. Es ist unterwegs."],
  "创建订单...": ["Ordering…", "Wird bestellt…"],
  "验证订单...": ["Checking the order…", "Bestellung wird geprüft…"],
  回复任意消息继续: ["Send any reply to go on", "Antworte irgendetwas, um weiterzumachen"],
  上一笔付款还没结束: ["One payment is still running.", "Eine Zahlung läuft noch."],
  付款没有完成: ["The payment isn’t finished.", "Die Zahlung ist nicht abgeschlossen."],
  扫码支付: ["Scan to pay", "Zum Zahlen scannen"],
  "用手机微信扫一扫，在手机上付款。": [
    "Scan this with WeChat on your phone, and pay there.",
    "Scanne das mit WeChat auf dem Handy und zahle dort.",
  ],
  温馨提示: ["Please note", "Bitte beachten"],

  // Limits that the law sets
  "根据国家新闻出版署《关于防止未成年人沉迷网络游戏的通知》要求，": [
    "By the rules that protect minors from playing too much: ",
    "Nach den Regeln, die Minderjährige vor zu viel Spielen schützen: ",
  ],
  "网络游戏企业不得为未满8周岁的用户提供游戏付费服务。": [
    "Nobody under 8 may pay in online games.",
    "Wer unter 8 ist, darf in Onlinespielen nichts bezahlen.",
  ],
  "8周岁以上未满16周岁的用户，单次充值金额不得超过50元人民币，每月充值金额累计不得超过200元人民币。": [
    "From 8 to 15, a payment may be CN¥50 at most, and CN¥200 in a month. ",
    "Von 8 bis 15 sind höchstens 50 CN¥ auf einmal erlaubt und 200 CN¥ im Monat. ",
  ],
  "16周岁以上未满18周岁的用户，单次充值金额不得超过100元人民币，每月充值金额累计不得超过400元人民币。": [
    "At 16 and 17, a payment may be CN¥100 at most, and CN¥400 in a month. ",
    "Mit 16 und 17 sind höchstens 100 CN¥ auf einmal erlaubt und 400 CN¥ im Monat. ",
  ],
  "您本次充值金额已达到单次充值限制,充值失败。": [
    "This payment is too high, so nothing was paid.",
    "Diese Zahlung ist zu hoch, deshalb wurde nichts bezahlt.",
  ],
  "您本月充值金额已达到当月充值限制,充值失败。": [
    "This month’s limit is reached, so nothing was paid.",
    "Das Limit dieses Monats ist erreicht, deshalb wurde nichts bezahlt.",
  ],
  "您本次充值将要触发当月累计充值限制,充值失败。": [
    "This would exceed the month’s limit, so nothing was paid.",
    "Das ginge über das Monatslimit, deshalb wurde nichts bezahlt.",
  ],

  // Letters
  MAIL_PAID_LATE_TITLE: ["您付过的钱", "What you paid for", "Bezahlt ist bezahlt"],
  MAIL_PAID_LATE_TEXT: [
    "您的付款到了，可是那件东西已经不卖了。这些抵您付的钱。",
    "Your payment came after the offer had ended. This is worth what you paid.",
    "Deine Zahlung kam an, aber das Angebot war vorbei. Hier ist der Gegenwert.",
  ],
  MAIL_CARD_LEFT_TITLE: ["没领的几天", "Days you missed", "Verpasste Tage"],
  MAIL_CARD_LEFT_TEXT: [
    "卡到期了，还有几天没领。东西都在这儿，一天不少。",
    "Your pass has ended, with days unclaimed. All of them are in here.",
    "Deine Karte ist abgelaufen, ein paar Tage waren noch offen. Hier sind sie alle.",
  ],
} satisfies Texts;
