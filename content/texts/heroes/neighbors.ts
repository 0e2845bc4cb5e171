import type { Texts } from "#content/texts";

/** The Neighbors, each with the skills of heroBase. */
export default {
  包小达: ["Pip Parcel", "Pit Paket"],
  加急快件: ["Express Drop", "Eilpaket"],
  "包裹从天而降，砸中两群敌人。收件人不在家也照砸。": [
    "Parcels fall on two groups of enemies. No signature needed.",
    "Pakete fallen auf zwei Gegnergruppen. Unterschrift nicht nötig.",
  ],
  超大件: ["Extra Large", "Sperrgut"],
  "这回砸中三群敌人，还有一台洗衣机。": [
    "Now it hits three groups of enemies. One parcel is a washing machine.",
    "Trifft jetzt drei Gegnergruppen. Ein Paket ist eine Waschmaschine.",
  ],
  五星好评: ["Five Stars", "Fünf Sterne"],
  "每打倒一个敌人，伤害提升，最多五层。": [
    "Each beaten enemy raises damage, up to five times.",
    "Jeder besiegte Gegner steigert den Schaden, bis zu fünfmal.",
  ],
  顺路代取: ["On My Way", "Liegt am Weg"],
  "店长出招后，其他店长技能少等一会儿。": [
    "After a Chef skill, the others wait a little less.",
    "Nach einem Cheftrick haben die anderen kürzere Pausen.",
  ],
  熟门熟路: ["Shortcut", "Schleichweg"],
  "抄近道，打要害：暴击提升。": [
    "Knows the short way to every weak spot: more crits.",
    "Kennt den kürzesten Weg ins Ziel: mehr Volltreffer.",
  ],

  面大勺: ["Papa Slurp", "Kalle Kelle"],
  热汤面: ["Hot Noodles", "Nudelsuppe"],
  "给最虚弱的两位伙伴各上一碗面，趁热回血。": [
    "Heals the two weakest on the team. Careful, it’s hot.",
    "Heilt die zwei Schwächsten im Team. Vorsicht, heiß.",
  ],
  拉面功夫: ["Noodle Whip", "Nudelhieb"],
  "每第四次出勺，面条接连抽过三个敌人，自己也暖和了。": [
    "Every fourth hit lashes three enemies with noodles. He heals for a while, too.",
    "Jeder vierte Schlag trifft drei Gegner mit langen Nudeln. Das heilt auch ihn.",
  ],
  汤不浪费: ["No Waste", "Resteschild"],
  "喝不下的面汤变成护盾。": [
    "Healing that nobody needs becomes a shield. Soup is never wasted.",
    "Heilung, die zu viel ist, wird zum Schild. Suppe schüttet man nicht weg.",
  ],
  管饱: ["Second Bowl", "Nachschlag"],
  "全队生命提升。不许剩。": [
    "More health for the whole team. Finish your bowls.",
    "Mehr Leben fürs ganze Team. Teller leer essen.",
  ],

  雨点点: ["Dot Drizzle", "Nieselotte"],
  都来躲雨: ["Room for All", "Platz für alle"],
  "大伞罩住全队，合用一面护盾，雨停了剩下的各自带走。": [
    "The whole team shares one shield: her umbrella. What is left of it, everybody keeps.",
    "Das ganze Team teilt sich einen Schild: ihren Schirm. Was übrig bleibt, behalten alle.",
  ],
  太阳雨: ["Sun Shower", "Sonnenregen"],
  "一朵小云跟着最虚弱的伙伴，下的是汤。": [
    "A little cloud follows the weakest on the team and heals. It rains soup.",
    "Eine kleine Wolke heilt, wo das Team am schwächsten ist. Es regnet Suppe.",
  ],
  淋不着: ["Waterproof", "Wasserdicht"],
  "挨打后甩掉身上的麻烦。": [
    "After a hit, she shakes off bad effects.",
    "Nach einem Treffer schüttelt sie alles Schlechte ab.",
  ],
  雨衣批发: ["Raincoats", "Regenmäntel"],
  "全队受到的技能伤害降低。": [
    "Skills do less damage to the whole team. One size fits nobody.",
    "Gegnerische Tricks schaden dem ganzen Team weniger. Einheitsgröße, passt niemandem.",
  ],

  舞阿姨: ["Aunt Disco", "Tante Tanz"],
  最炫广场舞: ["Dance Class", "Tanzstunde"],
  "全队跟着跳：伤害和暴击提升，好状态更持久。音乐不停，场子不散。": [
    "The team dances: more damage, more crits, longer good effects. Enemies get their toes stepped on.",
    "Das Team tanzt: mehr Schaden, mehr Volltreffer, längere gute Effekte. Gegnern treten wir auf die Füße.",
  ],
  落地音响: ["Boom Box", "Brummbox"],
  "音响绕着主炮转，低音炮轰人。": [
    "A speaker circles the cannon and blasts enemies with bass.",
    "Eine Box kreist um die Kanone und beschallt Gegner, bis es wehtut.",
  ],
  再来一遍: ["Encore", "Zugabe"],
  "每第五次挥扇，从头再跳一遍。": [
    "Every fifth hit starts the dance again.",
    "Jeder fünfte Schlag startet den Tanz von vorn.",
  ],
  抢地盘: ["My Floor", "Meine Fläche"],
  "换了对手就同时扇三个。": [
    "When she turns to a new enemy, she hits three at once.",
    "Nimmt sie sich neue Gegner vor, trifft sie drei auf einmal.",
  ],

  停大姐: ["Polly Stop", "Haltraud"],
  全体停车: ["Full Stop", "Vollstopp"],
  "举起停车牌，目标身边的敌人全体立定。没有例外。": [
    "Holds up her sign, and everybody around the target stops. No excuses.",
    "Hebt die Kelle, und alle rund ums Ziel bleiben stehen. Ohne Ausrede.",
  ],
  绿灯行: ["Green Light", "Grünphase"],
  "灯一绿，全队出手加快。": [
    "The whole team attacks faster for a while. It’s green, after all.",
    "Das ganze Team greift eine Weile schneller an. Es ist ja grün.",
  ],
  超速罚单: ["Speed Ticket", "Strafzettel"],
  "谁打她，谁就可能收到罚单，从此慢下来。": [
    "Whoever hits her may get a ticket, and slows down.",
    "Wer sie schlägt, kriegt leicht einen Strafzettel und wird langsamer.",
  ],
  送你过街: ["Safe Across", "Gut hinüber"],
  "包小达在场时，受到的伤害降低。": [
    "Takes less damage with Pip Parcel on the team.",
    "Nimmt weniger Schaden, wenn Pit Paket im Team ist.",
  ],

  瓜小甜: ["Melonie", "Melonie"],
  机关枪籽: ["Seed Storm", "Kernsturm"],
  "对准一个敌人，连吐八颗瓜籽。一颗也没咽下去过。": [
    "Spits eight seeds at one enemy. She has never swallowed one.",
    "Spuckt acht Kerne auf einen Gegner. Verschluckt hat sie noch keinen.",
  ],
  切一大块: ["Big Slice", "Dicke Scheibe"],
  "每第四次出手扔一大块瓜，溅到目标身边所有敌人。": [
    "Every fourth shot is a whole slice. It splashes everybody near the target.",
    "Jeder vierte Schuss ist eine ganze Scheibe. Sie trifft alle rund ums Ziel.",
  ],
  见者有份: ["Have a Bite", "Beiß ab"],
  "暴击后，给最虚弱的伙伴分一块，回血。": [
    "After a crit, the weakest on the team gets a bite and heals.",
    "Nach Volltreffern beißt ab, wer im Team am schwächsten ist. Das heilt.",
  ],
  饭后水果: ["Dessert", "Nachtisch"],
  "面大勺或笼婆婆在场时，伤害提升。": [
    "More damage with Papa Slurp or Granny Bun on the team.",
    "Mehr Schaden, wenn Kalle Kelle oder Oma Dampf im Team ist.",
  ],
} satisfies Texts;
