import type { Texts } from "#content/texts";

/** The wheels where vehicles are won. */
export default {
  座驾券: ["Ride Ticket", "Flitzerticket"],
  "转一次车行的轮盘。转到什么，就开什么回家。": [
    "Spins the wheel once. Whatever it stops at is your ride home.",
    "Dreht das Rad einmal. Was du gewinnst, fährt dich heim.",
  ],
  金座驾券: ["Golden Ticket", "Goldticket"],
  "只转金轮盘。普通轮盘转十次，车行送一张。": [
    "For the golden wheel. Ten plain spins bring one.",
    "Für das Goldrad. Zehnmal normal drehen bringt eins.",
  ],
  车行: ["Ride Wheel", "Flitzerrad"],
  "转一转轮盘，开一辆新座驾回家": [
    "Spin the wheel and drive home in a new ride.",
    "Dreh das Rad. Ein neuer Flitzer fährt dich heim.",
  ],

  WEAPONYCARD_TIPS_3: ["转{0}次", "Spin ×{0}", "{0}× drehen"],
  WEAPONYCARD_TIPS_4: ["金轮盘{0}次", "Gold spin ×{0}", "{0}× Goldrad"],
  WEAPONYCARD_TIPS_5: [
    "普通轮盘每转{0}次，送一张金座驾券",
    "{0} plain spins bring a Golden Ticket",
    "{0}× normal drehen bringt ein Goldticket",
  ],
  WEAPONYCARD_TIPS_6: ["普通轮盘", "Plain wheel", "Normales Rad"],
  WEAPONYCARD_TIPS_7: ["金轮盘", "Golden wheel", "Goldrad"],
  WEAYQU_3: ["精良座驾", "Rare rides", "Seltene Flitzer"],
  WEAYQU_4: ["史诗座驾", "Epic rides", "Epische Flitzer"],
  WEAYQU_5: ["传说座驾", "Legendary rides", "Legendäre Flitzer"],
  WEAYQU_6: ["神话座驾", "Mythic rides", "Mythische Flitzer"],
  WEAYQU_7: ["至尊座驾", "Supreme rides", "Göttliche Flitzer"],
  今日次数已用尽: ["No more spins today", "Heute dreht sich nichts mehr"],
  兑换数量不足: ["Keep spinning, it’s on its way", "Dreh weiter, es kommt noch"],
} satisfies Texts;
