import type { Texts } from "#content/texts";

/** Things that only one hero can have: they sleep until somebody wakes them up. */
export default {
  专属物品: ["Favorites", "Lieblinge"],
  每位英雄都有一件只听自己话的宝贝: [
    "Every hero has a favorite thing. It listens to nobody else.",
    "Jeder Held hat ein Lieblingsding. Es hört auf niemand anderen.",
  ],
  EXCLUSIVE_NONE: ["没有", "None", "Keine"],
  EXCLUSIVE_WAKE: ["唤醒", "Wake up", "Wecken"],
  EXCLUSIVE_AWAKE: ["醒了", "Awake", "Wach"],
  EXCLUSIVE_ASLEEP: ["睡得正香", "Sound asleep", "Schläft tief"],
  EXCLUSIVE_READY: ["可以唤醒了", "Ready to wake up", "Will geweckt werden"],
  激活成功: ["It’s awake!", "Es ist wach!"],
  强化成功: ["It learned a trick!", "Es kann was Neues!"],
  HERO_EXCLUSIVE_3: [
    "这位英雄两手空空，也很开心",
    "Nothing of their own, and happy.",
    "Hat nichts Eigenes und ist zufrieden.",
  ],
  HERO_EXCLUSIVE_4: ["英雄先到{0}，它才肯醒", "Its hero needs: {0}", "Wacht erst auf bei: {0}"],
  HERO_EXCLUSIVE_21: [
    "只有它的主人用得了。唤醒时学会第一招，+5、+10再各学一招。取件单和金线团去首领街拿。",
    "Works for its owner alone. It brings a skill when it wakes up, at +5 and at +10. Claim Slips and Golden Thread come from Boss Street.",
    "Hört nur auf seinen Besitzer. Es bringt einen Trick beim Aufwachen, bei +5 und bei +10. Abholscheine und Goldfaden gibt es in der Boss-Straße.",
  ],
  HERO_EXCLUSIVE_25: ["{0}的宝贝", "{0}’s favorite", "{0}: Liebling"],

  // What they need.
  取件单: ["Claim Slip", "Abholschein"],
  "凭单取回首领顺走的东西。每位英雄都丢过一件。": [
    "Gets back what the bosses took. Every hero is missing something.",
    "Weckt den Liebling eines Helden. Die Bosse hatten ihn mitgenommen.",
  ],
  金线团: ["Golden Thread", "Goldfaden"],
  "旧东西缝一缝，比新的还好用。": [
    "A few stitches, and old things beat new ones.",
    "Macht Lieblinge stärker. Ein paar Stiche, und Altes schlägt Neues.",
  ],
  撕碎的取件单: ["Torn Claim Slip", "Zerrissener Schein"],
  "10张拼一张完整的。胶带自备。": [
    "Ten make a whole one. Bring your own tape.",
    "Zehn ergeben einen ganzen. Klebeband mitbringen.",
  ],
  金线头: ["Thread End", "Fadenrest"],
  "10截搓成一团金线。": ["Ten make a Golden Thread.", "Zehn ergeben einen Goldfaden."],

  // Their skills.
  "第一招变得厉害多了。": ["The first skill becomes much stronger.", "Der erste Trick wird viel stärker."],
  再来一份: ["One More Box", "Eins obendrauf"],
  "每第五次出手多扔一份，砸中一小片。": [
    "Every fifth throw brings a second box. It hits three enemies.",
    "Jeder fünfte Wurf bringt ein zweites Paket. Es trifft drei Gegner.",
  ],
  "和夜小困一起上阵时，伤害提升。": [
    "More damage with Dawn Yawn on the team.",
    "Mehr Schaden, wenn Gähnina im Team ist.",
  ],
  添一勺: ["Extra Ladle", "Extrakelle"],
  "每第五次出手，给最虚弱的伙伴添一勺热汤。": [
    "Every fifth attack brings hot soup to the weakest on the team.",
    "Jeder fünfte Angriff bringt dem Schwächsten heiße Suppe. Sie heilt.",
  ],
  顺手一拧: ["Quick Twist", "Schneller Dreh"],
  "每第五次出手，拧松目标的护甲，狠敲一下。": [
    "Every fifth attack loosens armor and hits hard.",
    "Jeder fünfte Angriff lockert Rüstung und trifft hart.",
  ],
  过载: ["Overload", "Überspannung"],
  "每第五次出手，电流跳到三个敌人身上。": [
    "Every fifth attack, sparks jump at three enemies.",
    "Bei jedem fünften Angriff springen Funken auf drei Gegner.",
  ],
  勒紧腰带: ["Tight Belt", "Enger Gürtel"],
  "每丢两成血，就给自己一层护盾。": [
    "A shield for each 20% of health lost.",
    "Ein Schild für jedes Fünftel Leben, das weg ist.",
  ],
  伞下有人: ["Dry Spot", "Trockenes Plätzchen"],
  "隔一阵就给最虚弱的伙伴撑一层护盾。": [
    "From time to time, the weakest on the team gets a shield.",
    "Von Zeit zu Zeit kriegt der Schwächste im Team einen Schild.",
  ],
  叭叭: ["Honk!", "Tröt!"],
  "每第五次出手，帽子响一声，敌人吓退一步。": [
    "Every fifth attack, the hat honks. Enemies jump back.",
    "Bei jedem fünften Angriff hupt der Hut. Gegner hüpfen zurück.",
  ],
  喝一口: ["A Sip", "Ein Schluck"],
  "造成伤害时喝一口，回一点血。": [
    "A sip for each hit: it heals a little.",
    "Ein Schluck pro Treffer: Das heilt ein wenig.",
  ],
  "越喝越精神：技能增伤提升。": ["Wide awake: skills do more damage.", "Hellwach: Tricks machen mehr Schaden."],
  一大口: ["A Big Gulp", "Ein großer Schluck"],
  "躲开攻击后喝一大口，获得护盾。": [
    "A big gulp after each dodge: it brings a shield.",
    "Ein großer Schluck nach jedem Ausweichen: Das gibt einen Schild.",
  ],
  "热乎乎的：治疗提升。": ["Nice and warm: better healing.", "Schön warm: bessere Heilung."],
} satisfies Texts;
