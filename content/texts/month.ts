import type { Texts } from "#content/texts";

/** A cookie for each day of the month. */
export default {
  月历: ["Month", "Monat"],
  每天一块饼干: ["A Cookie a Day", "Täglich ein Keks"],
  "另一只的份呢？": ["And my twin’s?", "Und für meinen Zwilling?"],
  "{0}\n1日–{1}日": ["{0}\n1 – {1}", "1.–{1}.\n{0}"],
  "1月": ["January", "Januar"],
  "2月": ["February", "Februar"],
  "3月": ["March", "März"],
  "4月": ["April", "April"],
  "5月": ["May", "Mai"],
  "6月": ["June", "Juni"],
  "7月": ["July", "Juli"],
  "8月": ["August", "August"],
  "9月": ["September", "September"],
  "10月": ["October", "Oktober"],
  "11月": ["November", "November"],
  "12月": ["December", "Dezember"],
  补烤: ["Bake", "Backen"],
  "贵宾{0}双倍": ["VIP {0} ×2", "VIP {0} ×2"],
  "补签次数：{0}": ["Cookies you can bake: {0}", "Chancen zum Nachbacken: {0}"],
  一块没落下: ["You haven’t missed one.", "Du hast keinen verpasst."],
  "今天补过了，明天再烤": ["One baked today. More tomorrow.", "Heute schon gebacken. Morgen wieder."],
  签到天数不足: ["Not enough days yet", "Noch zu wenige Tage"],
  放弃: ["Not now", "Nein"],
  SIGN_SUPP_ILLUSTRATE1: [
    "漏掉的饼干，一天能补烤一块，一个月最多{0}块。",
    "Missed a cookie? Bake one a day, up to {0} a month.",
    "Keks verpasst? Back einen am Tag, höchstens {0} im Monat.",
  ],
  SIGN_SUPP_ILLUSTRATE2: [
    "活跃满{0}的日子，送一次补烤：{1}/{2}",
    "Each day with {0} effort brings one chance: {1}/{2}",
    "Jeder Tag mit {0} Fleiß bringt eine Chance: {1}/{2}",
  ],
  SIGN_SUPP_ILLUSTRATE4: [
    "本月充值也送补烤：{0}/{1}",
    "So do purchases this month: {0}/{1}",
    "Käufe in diesem Monat auch: {0}/{1}",
  ],
  SIGN_GUIDE_ACT: [
    "今天活跃满{0}，就能补烤一块。去看看？",
    "With {0} effort today you can bake one. See the tasks?",
    "Mit {0} Fleiß heute backst du einen nach. Zu den Aufgaben?",
  ],
} satisfies Texts;
