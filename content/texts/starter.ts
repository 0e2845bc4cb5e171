import type { Texts } from "#content/texts";

/** A lunch carrier for a player's first purchase. Prices and rules don't joke. */
export default {
  "午饭盒里有人！": ["Somebody’s in the lunch!", "Da ist jemand im Essen!"],
  "我不是午饭。": ["I’m not lunch.", "Nicht essbar."],
  "只付一次，每层都等您来拿。": [
    "You pay once. Each day’s box waits for you.",
    "Du zahlst einmal. Jede Etage wartet auf dich.",
  ],
  打一场试试: ["Try a fight", "Probekampf"],
  进队看看: ["Bonus", "Bonus"],
  三层都要: ["All three boxes", "Alle drei Etagen"],
  "在店里值{0}元": ["Worth CN¥{0} in the shop", "Im Laden {0} CN¥ wert"],
  今日可领: ["Today", "Heute"],
  明日可领: ["Tomorrow", "Morgen"],
  "3日可领": ["Day 3", "Tag 3"],
  关闭: ["Close", "Schließen"],
  领取奖励: ["Claim", "Holen"],
} satisfies Texts;
