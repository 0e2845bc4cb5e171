import type { Texts } from "#content/texts";

/** Cannons, each with its skills. */
export default {
  爆米花炮·老爆: ["Old Pop", "Knaller"],
  爆香: ["Big Pop", "Riesenplopp"],
  "每第五炮在目标身边炸开。": [
    "Every fifth shot bursts and hits everybody near the target.",
    "Jeder fünfte Schuss platzt und trifft alle rund ums Ziel.",
  ],
  满地开花: ["Pop Party", "Kettenplopp"],
  "打倒敌人时可能把旁边的崩飞。": [
    "A beaten enemy may pop and blow the others away.",
    "Wer besiegt ist, platzt manchmal und pustet die anderen weg.",
  ],
  不打烊: ["Open Late", "Lange offen"],
  "场上的招牌、摊位、音响都多留一会儿。": [
    "Neon signs, repair stalls and speakers stay a little longer.",
    "Leuchtreklamen, Werkbänke und Boxen bleiben etwas länger.",
  ],

  汽水炮·小滋: ["Fizzy", "Zischi"],
  吸管: ["Straw", "Strohhalm"],
  "每第四炮把目标吸过来。": [
    "Every fourth shot sucks its target closer.",
    "Jeder vierte Schuss saugt sein Ziel heran.",
  ],
  第二件半价: ["One More", "Eins mehr"],
  "快递和热汤面都多送一份。": [
    "Express Drop and Hot Noodles reach one more.",
    "Eilpaket und Nudelsuppe treffen einmal mehr.",
  ],
  摇一摇: ["Shake It", "Schütteln"],
  "伙伴放技能，汽水气更足。": [
    "After a skill of the team, the straw is ready sooner.",
    "Nach einem Trick vom Team ist der Strohhalm schneller bereit.",
  ],
} satisfies Texts;
