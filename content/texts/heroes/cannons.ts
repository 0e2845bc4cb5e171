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
    "When the team uses a skill, the straw is ready sooner.",
    "Nach einem Trick vom Team ist der Strohhalm schneller bereit.",
  ],

  吐司炮·弹弹: ["Toasty", "Toasti"],
  烤过头: ["Burnt Bit", "Angebrannt"],
  "烫得敌人往后跳。每第五炮烤过了头，烫得更久。": [
    "So hot that enemies jump back. Every fifth shot goes on burning.",
    "So heiß, dass Gegner zurückspringen. Jeder fünfte Schuss brennt weiter.",
  ],
  掉渣: ["Crumbs", "Krümel"],
  "时不时掉一把热渣，砸中四个敌人。": [
    "Now and then, hot crumbs rain on four enemies.",
    "Ab und zu regnen heiße Krümel auf vier Gegner.",
  ],
  早餐时间: ["Breakfast", "Frühstück"],
  "隔一阵给全队各发一片，回血。": [
    "From time to time, everybody on the team gets a slice and heals.",
    "Von Zeit zu Zeit gibt es Toast für alle im Team. Der heilt.",
  ],

  甜筒炮·阿凉: ["Swirly", "Schlecki"],
  冻脑门: ["Brain Freeze", "Hirnfrost"],
  "挨一下冷一下，冷三次就冻住。会飞的和大个子不怕。": [
    "Every hit chills, three freeze. Flyers and giants don’t mind.",
    "Jeder Treffer kühlt, drei vereisen. Flieger und Riesen stört das nicht.",
  ],
  彩糖雨: ["Sprinkles", "Streusel"],
  "被打倒的敌人有时变成彩糖，砸中另外三个。": [
    "A beaten enemy sometimes turns into sprinkles that hit three others.",
    "Aus besiegten Gegnern werden manchmal Streusel. Die treffen drei andere.",
  ],
  来两球: ["Two Scoops", "Zwei Kugeln"],
  "隔一阵给最虚弱的两位伙伴各一球，变成护盾。": [
    "From time to time, the two weakest on the team get a scoop: a shield.",
    "Von Zeit zu Zeit kriegen die zwei Schwächsten im Team eine Kugel: einen Schild.",
  ],
} satisfies Texts;
