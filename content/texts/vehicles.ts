import type { Texts } from "#content/texts";

/** What heroes ride to work, what it drinks, and the garage behind the shop. */
export default {
  "充一次电跑一整天。充电要两天。": [
    "Runs all day on one charge. Charging takes two.",
    "Fährt einen Tag. Laden dauert zwei.",
  ],
  "能装下一台冰箱。冰箱不太乐意。": [
    "Carries a whole fridge. The fridge would rather walk.",
    "Trägt einen ganzen Kühlschrank. Der würde lieber laufen.",
  ],
  "刹车靠墙，转弯靠叫。": [
    "Walls are its brakes, screaming is its bell.",
    "Wände sind die Bremse, Schreien ist die Klingel.",
  ],
  "骑多久都行，它自己会还。": [
    "Ride as long as you like. It returns itself.",
    "Fahr, solange du willst. Es gibt sich selbst zurück.",
  ],
  "慢是慢，可是谁也不敢超。": ["Slow, but nobody dares to pass.", "Langsam, aber niemand traut sich vorbei."],
  摇摇马: ["Rocking Horse", "Schaukelpferd"],
  "投一个币，它就唱歌。不投也唱。": [
    "Sings for a coin. Also sings without one.",
    "Singt für eine Münze. Ohne Münze auch.",
  ],
  火箭浴缸: ["Rocket Tub", "Raketenwanne"],
  "三秒到对街。毛巾请自备。": [
    "Across town in three seconds. Bring a towel.",
    "In drei Sekunden durch die Stadt. Handtuch mitbringen.",
  ],
  冰淇淋车: ["Ice Cream Van", "Eiswagen"],
  "听见音乐，连敌人都来排队。": [
    "When it plays its tune, even enemies line up.",
    "Spielt er sein Lied, stehen sogar Gegner Schlange.",
  ],
  外卖飞碟: ["Takeout Saucer", "Flugtasse"],
  "四十分钟送到。从火星算起。": ["There in forty minutes. Counting from Mars.", "In vierzig Minuten da. Vom Mars aus."],
  龙舟: ["Dragon Boat", "Drachenboot"],
  "没有水也划，大家喊得响就行。": ["Needs no water, only loud friends.", "Braucht kein Wasser, nur laute Freunde."],

  摇来摇去: ["Back and Forth", "Hin und her"],
  "全队更会躲。晃着晃着就躲开了。": [
    "Everybody dodges more often. It’s all in the rocking.",
    "Alle weichen öfter aus. Das Schaukeln macht es.",
  ],
  点火: ["Liftoff", "Zündung"],
  "出手更快。水温刚刚好。": [
    "Attacks faster. The water is just right.",
    "Greift schneller an. Das Wasser ist genau richtig.",
  ],
  第二球免费: ["Free Scoop", "Gratiskugel"],
  "隔一阵给全队各发一球，回血。": [
    "Now and then a scoop for everybody: it heals.",
    "Ab und zu eine Kugel für alle: Das heilt.",
  ],
  光束打包: ["Beam Me Out", "Strahlemann"],
  "每第四次出手，把目标吸到半空再放下。": [
    "Every fourth attack lifts its target up and drops it.",
    "Jeder vierte Angriff hebt sein Ziel hoch und lässt es fallen.",
  ],
  喊号子: ["Heave-Ho", "Hau ruck"],
  "全队伤害提升。一二，一二！": [
    "More damage for everybody. One, two, one, two.",
    "Mehr Schaden für alle. Eins, zwei, eins, zwei.",
  ],

  辣椒油: ["Chili Oil", "Chiliöl"],
  "座驾喝一口，跑得飞快。人别学。": [
    "Rides love it and get faster. Please don’t try it yourself.",
    "Damit levelst du Flitzer. Bitte nicht selbst probieren.",
  ],
  "有了座驾，上班不用跑。每位英雄一辆。": [
    "Nobody has to run to work: one ride for each hero.",
    "Niemand muss zur Arbeit rennen: ein Flitzer für jeden Helden.",
  ],
  "上班不用跑了，每位英雄一辆": [
    "One for each hero. No more running to work.",
    "Einer für jeden Helden. Nie wieder zur Arbeit rennen.",
  ],

  星级: ["Stars", "Sterne"],
  被动技能: ["Passive", "Passiv"],
  "{0}星时学会一招": ["Learns a skill at {0} stars.", "Lernt ab {0} Sternen einen Trick."],
  "它没什么绝招，但是很努力": ["Has no skills, but tries hard.", "Kann keine Tricks, gibt sich aber Mühe."],
  HANDBOOK_UI_17: [
    "绝招还在学，星级高了就会",
    "Still learning its skill. More stars help.",
    "Übt den Trick noch. Mehr Sterne helfen.",
  ],

  每颗星多10级: ["+10 levels with each star", "+10 Level mit jedem Stern"],
  先升星: ["Needs a star", "Erst Stern"],
  "已达到等级上限，提升星级可提升上限": ["Another star allows more levels.", "Ein weiterer Stern erlaubt mehr Level."],
  "还差{0}辆新的{1}": ["{1}: {0} more", "{1}: {0} fehlen noch"],
  "用掉{0}辆新的{1}": ["{1}: takes {0} new", "{1}: kostet {0} neue"],

  选座驾: ["Garage", "Garage"],
  很合适: ["Fits", "Passt"],
  让它歇着: ["Let it rest", "Abstellen"],
  换座驾: ["New ride?", "Neuer Flitzer?"],
  骑走: ["Take it", "Nehmen"],
  互换: ["Swap", "Tausch"],
  走路上班中: ["Walks to work", "Geht zu Fuß"],
  看看它: ["Look", "Ansehen"],

  重新开始: ["Start over", "Neu anfangen"],
  花掉的全部还给您: ["You get back all that you spent.", "Du bekommst alles zurück, was drinsteckt."],
  重置成功: ["As good as new", "Wie neu"],
  拆旧车: ["Take apart", "Zerlegen"],
  拆旧车换辣椒油: ["Old rides for Chili Oil", "Alte Flitzer für Chiliöl"],
  拆掉: ["Take apart", "Zerlegen"],
  "拆掉{0}辆": ["Take apart: {0}", "Zerlegen: {0}"],
  紫色及以下全选: ["All up to Epic", "Alle bis Lila"],
  "长按一辆，看看它是谁": ["Hold one to see what it is.", "Halte einen gedrückt, um ihn anzusehen."],
  HANDBOOK_TEXT_1: [
    "里面有难得的好车，拆了就没了。真拆吗？",
    "There are rare rides among them, and they will be gone. Take them apart?",
    "Darunter sind seltene Flitzer, und die sind dann weg. Wirklich zerlegen?",
  ],

  获得新座驾: ["New ride!", "Neuer Flitzer!"],
  "上车！": ["Hop on", "Aufsitzen"],

  "点一位，换座驾": ["Tap whoever needs a ride", "Tipp an, wer einen Flitzer braucht"],
  未达到装备条件: ["Not yet. Win more stages.", "Noch nicht. Weiter die Straße entlang."],
  没有装配座驾: ["Walks to work", "Geht zu Fuß"],
  佩戴: ["Take it", "Nehmen"],
  "现在是{0}在开": ["Driver: {0}", "Am Steuer: {0}"],
  ROLL_ARENA_PLACE_25: ["换座驾", "New ride?", "Neuer Flitzer?"],

  MAIL_FIRST_RIDE_TITLE: ["车库里找到一辆车！", "Look what was in the garage!", "Schau mal in die Garage!"],
  MAIL_FIRST_RIDE_TEXT: [
    "店长：\n后院车库的门终于开了。里面有一辆共享单车，它说是自己骑来的。\n去英雄的装备那里，给它找个伙伴。它爱喝辣椒油。",
    "Chef,\nthe garage door is open at last. Inside was a rental bike. It says it came by itself.\nFind it a rider under Heroes, Gear. It drinks chili oil.",
    "Chef,\ndas Garagentor ist endlich auf. Drin stand ein Leihrad. Es sagt, es kam von allein.\nSuch ihm jemanden unter Helden, Sachen. Es trinkt Chiliöl.",
  ],
} satisfies Texts;
