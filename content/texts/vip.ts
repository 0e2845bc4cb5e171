import type { Texts } from "#content/texts";

/** For important customers: tables, and what comes with them. */
export default {
  贵宾: ["VIP", "VIP"],
  "贵宾{0}": ["VIP {0}", "VIP {0}"],
  "贵宾{0}：{1}": ["VIP {0}: {1}", "VIP {0}: {1}"],
  "还差{0}分到贵宾{1}": ["Points to VIP {1}: {0}", "Noch {0} Punkte bis VIP {1}"],
  您已达到最高等级: ["There is no better table.", "Einen besseren Tisch gibt es nicht."],
  VIP_RULE: [
    "花1元记1分，分数只涨不跌。用代金券也算。",
    "Every yuan you pay is a point. Vouchers count, too. Points never go down.",
    "Jeder bezahlte Yuan ist ein Punkt, auch mit Gutschein. Punkte verfallen nie.",
  ],
  "晃得不算厉害。": ["It hardly wobbles.", "Er wackelt kaum."],
  这张桌子: ["At this table", "An diesem Tisch"],
  "{0}分起": ["from {0} points", "ab {0} Punkten"],
  "贵宾{0}再加：{1}": ["VIP {0} adds: {1}", "Neu mit VIP {0}: {1}"],

  // What gets better
  每小时收入: ["Earnings", "Einnahmen"],
  每天快速打工: ["Quick shifts", "Turboschichten"],
  每天换货: ["Restocks", "Frische Ware"],
  每天点金: ["Golden pops", "Goldene Plopps"],
  每天加速: ["Turbos", "Teepausen"],
  每天钻石鉴宝: ["Treasure hunts", "Schatzsuchen"],
  每天进金库: ["Vault visits", "Tresorbesuche"],
  每天检查日: ["Inspections", "Prüfungen"],

  // The pack
  "贵宾{0}礼包": ["Pack of VIP {0}", "Paket für VIP {0}"],
  "只能买一次，哪天都行": ["Buy it once, any time", "Einmal, jederzeit"],
  买下礼包: ["Buy the pack", "Paket kaufen"],
  已买: ["Done", "Gekauft"],
  "在店里值{0}钻石": ["Worth {0} diamonds in the shop", "Im Laden {0} Diamanten wert"],
  贵宾等级不足: ["Your VIP level is too low.", "Dein VIP-Level reicht noch nicht."],
  已经购买过该礼包: ["You have bought this pack.", "Dieses Paket hast du schon."],

  // The tables
  吧台高凳: ["Bar Stool", "Barhocker"],
  门口小桌: ["By the Door", "An der Tür"],
  转角桌: ["Corner Table", "Ecktisch"],
  靠窗桌: ["Window Table", "Fensterplatz"],
  沙发座: ["The Sofa", "Das Sofa"],
  卡座: ["The Booth", "Die Sitznische"],
  小包间: ["Back Room", "Hinterzimmer"],
  露台: ["The Terrace", "Die Terrasse"],
  屋顶花园: ["Rooftop", "Dachgarten"],
  湖上船桌: ["The Rowboat", "Das Ruderboot"],
  凉亭: ["The Gazebo", "Die Laube"],
  后厨专座: ["Kitchen Table", "Küchentisch"],
  灯塔: ["Lighthouse", "Leuchtturm"],
  热气球: ["The Balloon", "Heißluftballon"],
  月球: ["The Moon", "Der Mond"],
} satisfies Texts;
