import type { Texts } from "#content/texts";

/** What lies in the bag: names and what players read when they tap it. */
export default {
  金币: ["Gold", "Gold"],
  "街坊们一枚一枚花在店里的。听，叮当响！": [
    "The neighbors spent it in your shop, coin by coin. Hear it jingle?",
    "Münze für Münze von den Nachbarn. Hörst du es klimpern?",
  ],
  钻石: ["Diamonds", "Diamanten"],
  "店长的私房钱，藏在米缸底下，千万别说出去。": [
    "Your secret savings, under the rice. We never saw them.",
    "Dein heimliches Erspartes unter dem Reis. Wir haben nichts gesehen.",
  ],
  业绩: ["Praise", "Lob"],
  "给装备升级用。涨工资的事，我们改天再聊。": [
    "Levels up gear. Let’s talk about that raise another day.",
    "Damit levelst du Sachen. Über mehr Lohn reden wir ein andermal.",
  ],
  特权券: ["Perk Pass", "Vorteilspass"],
  "出示此券，排队的人会自动让开，还会对您点头。": [
    "Show it, and the line lets you through. Some people even nod.",
    "Zeig ihn vor, und die Schlange lässt dich durch. Manche nicken sogar.",
  ],
  夜市币: ["Night Coins", "Nachttaler"],
  "只在夜市里好使。白天拿出来，人家当您玩弹珠。": [
    "Good at the Night Market only. By day, people take them for buttons.",
    "Gelten nur auf dem Nachtmarkt. Am Tag hält man sie für Knöpfe.",
  ],
  商会币: ["Guild Coins", "Gildentaler"],
  "商会自己印的，大厨为这张笑脸练了好几天。": [
    "Made by the guild itself. The head chef practiced that smile for days.",
    "Gelten im Gildenladen. Das Lächeln darauf wurde tagelang geübt.",
  ],
  香草: ["Herbs", "Kräuter"],
  "试菜厨房离不开它。闻一闻，锅都精神了。": [
    "The test kitchen needs them every day. One sniff wakes the pots.",
    "Die Testküche braucht sie jeden Tag. Einmal schnuppern weckt die Töpfe.",
  ],
  蜂蜜: ["Honey", "Honig"],
  "配方和研究都要用。蜜蜂说是借的，没说什么时候还。": [
    "For new recipes and research. The bees call it a loan.",
    "Für neue Rezepte und die Forschung. Die Bienen nennen es geliehen.",
  ],

  进阶勋章: ["Medals", "Orden"],
  "戴在胸口，走路都带风。英雄和店长进阶都要用。": [
    "Needed for every promotion, even yours. They jingle on the stairs.",
    "Für jede Beförderung, auch deine. Auf der Treppe klimpern sie.",
  ],
  代金券: ["Voucher", "Gutschein"],
  "当钱花，还不找零。背面写着：解释权归奶奶所有。": [
    "Pays like money, but gives no change. The back says: Granny is always right.",
    "Gilt wie Geld, nur ohne Wechselgeld. Hinten steht: Oma hat immer recht.",
  ],
  提神奶茶: ["Turbo Tea", "Turbotee"],
  "喝上一杯，全店手脚麻利，半小时内战斗加速。": [
    "Half an hour of faster battles. Everybody talks faster, too.",
    "Eine halbe Stunde schnellere Kämpfe. Alle reden dann auch schneller.",
  ],
  地下街门票: ["Cellar Ticket", "Kellerticket"],
  "撕票口的大爷认票不认人，店长也一样。": [
    "No ticket, no cellar. Not even for you, Chef.",
    "Ohne Ticket kein Keller. Auch nicht für dich, Chef.",
  ],

  彩虹钥匙: ["Rainbow Key", "Buntschlüssel"],
  "能打开这条街上的任何一把锁，除了奶奶家的冰箱。": [
    "Opens every lock on the street, except Granny Bun’s fridge.",
    "Öffnet jedes Schloss der Straße, nur nicht den Kühlschrank von Oma Dampf.",
  ],

  一袋零钱: ["Coin Purse", "Geldbeutel"],
  "沉甸甸的，都是硬币。打开就归您。": ["Full of gold. Open it, keep it.", "Randvoll mit Gold. Aufmachen und behalten."],
  杂货大礼箱: ["Goodie Box", "Wunderkiste"],
  "里面有钱，有勋章，还有半包没吃完的瓜子。瓜子不算。": [
    "Gold, Medals and half a bag of nuts. The nuts don’t count.",
    "Gold, Orden und eine halbe Tüte Nüsse. Die Nüsse zählen nicht.",
  ],
  豪华盒饭: ["Deluxe Lunch", "Festmahl"],
  "打开后全队吃饱，立刻拿到两小时的打工收入。": [
    "Fills the cash box with two hours of work at once. There is dessert, too.",
    "Bringt sofort zwei Stunden Arbeit in die Kasse. Nachtisch ist auch dabei.",
  ],
  员工盒饭: ["Lunch Box", "Pausenbrot"],
  "两荤一素，吃完加班，立刻拿到半小时的打工收入。": [
    "Fills the cash box with half an hour of work at once. Crumbs included.",
    "Bringt sofort eine halbe Stunde Arbeit in die Kasse. Krümel inklusive.",
  ],
  简历自选箱: ["Hiring Box", "Bewerbermappe"],
  "一叠简历挑一份。挑错了别怪人事，这店里没有人事。": [
    "Pick pieces of one hero. All of them say they love early mornings.",
    "Such dir Schnipsel von einem Helden aus. Alle sind angeblich Frühaufsteher.",
  ],
  高手自荐箱: ["Star Hiring Box", "Starmappe"],
  "高手的简历，一份比一份厚。挑一份，剩下的垫桌脚。": [
    "Pick pieces of one of the best heroes. Their letters are very long.",
    "Such dir Schnipsel von einem der Besten aus. Ihre Briefe sind sehr lang.",
  ],

  "{0}碎片": ["{0} Pieces", "Schnipsel von {0}"],
  "{0}的求职简历，撕成了好多片。凑齐{1}片就来上班，以后还能升星。": [
    "A torn letter from {0}, who wants the job. {1} pieces get you the hero, more bring stars.",
    "Eine zerrissene Bewerbung von {0}. Ab {1} Schnipseln klappt es mit dem Job, weitere bringen Sterne.",
  ],
  "{0}零件": ["{0} Parts", "Teile für {0}"],
  "凑齐{0}个，就能拼出一门{1}。说明书早丢了，全靠手感。": [
    "{0} parts make one cannon: {1}. The manual got lost years ago.",
    "{0} Teile ergeben eine Kanone: {1}. Die Anleitung ist seit Jahren weg.",
  ],
  "凑齐30个，能攒出一辆{0}。跑不跑得动，得看运气。": [
    "30 parts make one ride: {0}. It has brakes, most of the time.",
    "30 Teile ergeben einen Flitzer: {0}. Bremsen hat er meistens.",
  ],

  登塔票: ["Tower Ticket", "Turmticket"],
  "每层楼查一次票。过一会儿会自己长出来一张。": [
    "Checked on every floor. After a while, a new one grows back.",
    "Wird in jedem Stock geprüft. Mit der Zeit wächst ein neues nach.",
  ],
  金库门票: ["Vault Ticket", "Tresorticket"],
  "进去能搬多少搬多少。过一会儿会自己长出来一张。": [
    "Take out what you can carry. After a while, a new one grows back.",
    "Trag raus, was du tragen kannst. Mit der Zeit wächst ein neues nach.",
  ],
  年会入场券: ["Party Ticket", "Partyticket"],
  "检查日用一张。喵组长以为是来开年会的。过一会儿会自己长出来一张。": [
    "One for each inspection. The inspector expects a party. A new one grows back.",
    "Eins pro Prüfung. Der Prüfkater erwartet eine Party. Es wächst nach.",
  ],
  挖矿钻头: ["Mining Drill", "Bergbohrer"],
  "嗡嗡嗡。楼上邻居已经来敲过两次门了。": [
    "Brrrrr. The neighbors upstairs have knocked twice.",
    "Bohrt in der Mine. Von oben hat es schon zweimal geklopft.",
  ],
  开播卡: ["Live Card", "Live-Karte"],
  "开播一次用一张。家人们，点点关注。": [
    "One card, one live show. Your aunt is watching.",
    "Eine Karte, eine Livesendung. Deine Tante schaut zu.",
  ],
} satisfies Texts;
