import type { Texts } from "#content/texts";

/** The season pass: a barbecue in the park. */
export default {
  烤串: ["Skewer", "Spieß"],
  炭火: ["Coals", "Kohlen"],
  "赛季靠它才有火候。炭越红，串越香。": [
    "They keep the season hot. More coals, better skewers.",
    "Damit bleibt die Saison heiß. Mehr Kohlen, bessere Spieße.",
  ],
  赛季通行证: ["Season pass", "Saisonkarte"],
  "第{0}季": ["Season {0}", "Saison {0}"],
  有通行证: ["With the pass", "Mit der Karte"],
  通行证: ["Pass", "Karte"],
  加几级: ["+ Levels", "+ Level"],
  "{0}级": ["Level {0}", "Level {0}"],
  "{0}级：{1}": ["Level {0}: {1}", "Level {0}: {1}"],
  生的: ["raw", "roh"],
  一分熟: ["sizzling", "brutzelt"],
  五分熟: ["medium", "rosa"],
  全熟: ["well done", "durch"],
  焦香: ["crispy", "knusprig"],
  "烤完了？多出来的炭都换成盒饭": ["Extra coals turn into lunch boxes", "Mehr Kohlen bringen mehr Pausenbrote"],
  "第1到{0}级马上打开": ["Levels 1 to {0} open at once", "Level 1 bis {0} sofort offen"],
  右边一整排都归您: ["The whole right side is yours", "Die ganze rechte Seite gehört dir"],
  全领完了: ["All claimed", "Alles geholt"],
  "锁都掉了！右边的也归您": [
    "No more locks! The right side is yours.",
    "Alle Schlösser ab! Die rechte Seite gehört dir.",
  ],
  "任务给炭火，炭火烤熟一级又一级。有通行证，右边的也归您。没领的，赛季结束时鸽子会送来。": [
    "Tasks bring coals, and coals grill level after level. With the pass, the right side is yours, too. What you don’t claim comes by pigeon when the season ends.",
    "Aufgaben bringen Kohlen, Kohlen grillen Level um Level. Mit der Karte gehört dir auch die rechte Seite. Was liegen bleibt, bringt am Saisonende die Taube.",
  ],
  已达最大购买等级: ["Top level", "Top-Level"],

  "升到{0}级": ["Up to level {0}", "Bis Level {0}"],
  "从{0}级到{1}级": ["From level {0} to {1}", "Von Level {0} bis {1}"],
  "左边大家都有，右边一整排也归您。已经烤熟的，马上能领。": [
    "Everybody gets the left side. The right one is yours, too. Claim what is done right away.",
    "Die linke Seite bekommen alle, die rechte gehört dir auch. Was fertig ist, holst du sofort.",
  ],
  添炭: ["More coals", "Mehr Kohlen"],
  "今日任务{0}后换新": ["Today’s task changes in {0}", "Neue Tagesaufgabe in {0}"],
  "{0}后解锁": ["Opens in {0}", "Öffnet in {0}"],
  解锁: ["Unlock", "Öffnen"],
} satisfies Texts;
