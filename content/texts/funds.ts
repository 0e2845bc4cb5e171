import type { Texts } from "#content/texts";

/** Funds: one melon for each stage that pays. */
export default {
  西瓜: ["Melons", "Melonen"],
  大西瓜: ["Big ones", "Riesen"],
  西瓜基金: ["Melon Fund", "Melonenfonds"],
  大西瓜基金: ["Big Melon Fund", "Riesenmelonen"],
  "我是瓜。": ["I’m a melon.", "Ich bin Melone."],
  有基金: ["With the fund", "Mit dem Fonds"],
  "下一个瓜：第{0}关": ["Next melon: stage {0}", "Nächste Melone: Runde {0}"],
  全熟了: ["All ripe", "Alle reif"],
  "熟了的{0}个瓜马上打开": ["Ripe melons that open at once: {0}", "Reife Melonen, sofort offen: {0}"],
  "每过一关，瓜就熟一点。右边的瓜，买了基金才摘得到。": [
    "Every stage makes them riper. With the fund you pick the melons on the right, too.",
    "Jede Runde macht sie reifer. Mit dem Fonds pflückst du auch rechts.",
  ],
  "一路上能摘到这些：": ["To pick along the way:", "Das pflückst du unterwegs:"],
  大家的份: ["For everyone", "Für alle"],
  "买基金的店长越多，大家的礼物越多。您买不买都有份。": [
    "The more Chefs buy the fund, the more there is for all. You get it either way.",
    "Je mehr Chefs den Fonds kaufen, desto mehr gibt es für alle. Auch ohne Kauf.",
  ],
  "{0}位店长买了西瓜基金": ["Chefs with the fund: {0}", "Chefs mit Fonds: {0}"],
} satisfies Texts;
