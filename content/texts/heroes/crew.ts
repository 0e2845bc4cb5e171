import type { Texts } from "#content/texts";

/** Heroes, each with the skills of heroBase. */
export default {
  店长·钱多多: ["Chef Cashew", "Chef Cashew"],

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
  "店长出招后，其他店长技能等得少一点。": [
    "After a Chef skill, the others wait a little less.",
    "Nach einem Cheftrick haben die anderen kürzere Pausen.",
  ],
  熟门熟路: ["Short Cut", "Schleichweg"],
  "抄近道，打要害：暴击提升。": [
    "Knows the short way to every weak spot: more crits.",
    "Kennt den kürzesten Weg ins Ziel: mehr Volltreffer.",
  ],

  面大勺: ["Papa Slurp", "Kalle Kelle"],
  热汤面: ["Hot Noodles", "Nudelsuppe"],
  "给最虚弱的两位伙伴各上一碗面，趁热回血。": [
    "Heals the two weakest of the team. Careful, it’s hot.",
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

  丁当当: ["Drill Jill", "Schraubine"],
  电钻开工: ["Drill Time", "Bohrstunde"],
  "先拆护盾，再对准敌人连钻五下。": [
    "Breaks the shield first, then drills the enemy five times.",
    "Knackt erst den Schild, dann bohrt sie fünfmal nach.",
  ],
  流动维修摊: ["Repair Stall", "Werkbank"],
  "支起维修摊，靠近的敌人都被拆成零件。": [
    "Sets up a stall that takes nearby enemies apart. She calls it repairs.",
    "Stellt eine Werkbank auf, die Gegner in der Nähe zerlegt. Sie nennt es Reparatur.",
  ],
  质保期内: ["Warranty", "Garantie"],
  "开场给全队装上护甲，质保二十秒。": [
    "The team starts with armor for 20 seconds. Keep the receipt.",
    "Das Team startet 20 Sekunden lang mit Rüstung. Kassenbon aufheben.",
  ],
  熟能生巧: ["Practice", "Übung"],
  "同样的活，越干越快。": [
    "Did it a thousand times: her skills wait less.",
    "Tausendmal gemacht: Ihre Tricks haben kürzere Pausen.",
  ],

  霓小虹: ["Neonard", "Neonhard"],
  霓虹直线: ["Neon Line", "Neonstrahl"],
  "一道灯光扫过去，挡路的都亮了，漏电的还会晃花眼。": [
    "A beam hits everybody in its way. Whoever gives off sparks is dazzled, too.",
    "Ein Strahl trifft alle, die im Weg stehen. Wer Funken sprüht, wird auch geblendet.",
  ],
  晃花眼: ["Dazzle", "Blendwerk"],
  "命中时可能晃得敌人忘了出手。": [
    "Hits sometimes dazzle enemies. Then they forget to attack.",
    "Treffer blenden Gegner manchmal. Dann vergessen sie anzugreifen.",
  ],
  招牌散步: ["Sign Stroll", "Neonbummel"],
  "一块招牌慢慢往前走，碰到谁电谁。": [
    "A neon sign goes for a walk and zaps whoever it meets.",
    "Eine Leuchtreklame geht spazieren und brutzelt alle, denen sie begegnet.",
  ],
  漏电保护: ["Loose Wire", "Kurzschluss"],
  "暴击让敌人漏电，攒够三层会炸。保护的是我们。": [
    "Crits make enemies give off sparks. The third time, they go bang.",
    "Nach Volltreffern sprühen Gegner Funken. Beim dritten Mal knallt es.",
  ],

  门墩叔: ["Uncle Pow", "Opa Bumm"],
  老年组合拳: ["Triple Pow", "Dreierbumm"],
  "跳到敌人面前连打三拳，打倒了就再来一拳。": [
    "Jumps in and lands three punches. Each knockout earns one more.",
    "Springt hin und schlägt dreimal zu. Fällt jemand um, gibt es Nachschlag.",
  ],
  越打越精神: ["Tough Cookie", "Zäher Kerl"],
  "每丢两成生命，就回一口血。": [
    "Heals a bit each time he has lost 20% of his health.",
    "Heilt sich ein wenig, sooft er 20% Leben verloren hat.",
  ],
  不服老: ["Up Again", "Steht schon"],
  "倒下时数到八，又站起来一次。": [
    "Gets up again once. Nobody has ever counted past eight.",
    "Steht einmal wieder auf. Weiter als acht musste noch niemand zählen.",
  ],
  老街坊照应: ["Neighborly", "Nachbarhilfe"],
  "替后排的伙伴挨一部分打。": [
    "Takes part of the blows meant for the back row.",
    "Steckt einen Teil der Schläge ein, die der hinteren Reihe gelten.",
  ],

  雨点点: ["Dot Drizzle", "Nieselotte"],
  都来躲雨: ["Room for All", "Platz für alle"],
  "大伞罩住全队，合用一面护盾，雨停了剩下的各自带走。": [
    "The whole team shares one shield: her umbrella. What is left of it, everybody keeps.",
    "Das ganze Team teilt sich einen Schild: ihren Schirm. Was übrig bleibt, behalten alle.",
  ],
  太阳雨: ["Sun Shower", "Sonnenregen"],
  "一朵小云跟着最虚弱的伙伴，下的是汤。": [
    "A little cloud follows the weakest of the team and heals. It rains soup.",
    "Eine kleine Wolke heilt, wo das Team am schwächsten ist. Es regnet Suppe.",
  ],
  淋不着: ["Waterproof", "Wasserdicht"],
  "挨打后甩掉身上的麻烦。": [
    "After a hit she shakes off whatever is bad.",
    "Nach einem Treffer schüttelt sie alles Schlechte ab.",
  ],
  雨衣批发: ["Raincoats", "Regenmäntel"],
  "全队受到的技能伤害降低。": [
    "Skills do less damage to the whole team. One size fits nobody.",
    "Gegnerische Tricks schaden dem ganzen Team weniger. Einheitsgröße, passt niemandem.",
  ],

  球先生: ["Ballooni", "Luftikus"],
  帽子里有鸽子: ["Hat Trick", "Huttrick"],
  "变出两只白鸽助阵。鸽子说它们是自愿的。": [
    "Two doves fly out of the hat to help. They say they volunteered.",
    "Zwei Tauben fliegen aus dem Hut und helfen. Freiwillig, sagen sie.",
  ],
  大变活人: ["Double Act", "Doppelgänger"],
  "生命过半时，旁边多了一个自己。": [
    "At half health, a second Ballooni appears. Both say they are the real one.",
    "Bei halbem Leben steht ein zweiter Luftikus da. Beide sagen, sie sind der echte.",
  ],
  气球派对: ["Balloon Bash", "Ballonparty"],
  "有帮手登场，帮手就更来劲，直到挨打。": [
    "Whoever he calls in does more damage, until the first hit scares them.",
    "Herbeigezauberte machen mehr Schaden, bis der erste Treffer sie erschreckt.",
  ],
  捧场: ["Fan Club", "Fanclub"],
  "每有一位潮玩伙伴上阵，伤害提升。": [
    "More damage for every Trendsetter on the team.",
    "Mehr Schaden für jeden Trendsetter im Team.",
  ],
  "搭子来得越多，球先生越卖力。": [
    "The more of them come, the harder Ballooni tries.",
    "Je mehr kommen, desto mehr gibt Luftikus.",
  ],

  夜小困: ["Dawn Yawn", "Gähnina"],
  三倍浓缩: ["Triple Shot", "Wachmacher"],
  "最卖力的四位伙伴出手加快，正在等的技能少等一会儿。": [
    "The four strongest attack faster, and their skills wait less.",
    "Die vier Stärksten greifen schneller an, und ihre Tricks haben kürzere Pausen.",
  ],
  赶作业: ["Last Minute", "Torschluss"],
  "放完大招，下一招来得更快。": [
    "After a big skill, the next one comes sooner.",
    "Nach einem großen Trick kommt der nächste früher.",
  ],
  打个盹: ["Power Nap", "Nickerchen"],
  "挨打太多就睡三秒，醒来把丢的血补回来一些。": [
    "After too many hits she naps for 3 seconds and wakes up healthier.",
    "Nach zu vielen Treffern schläft sie 3 Sekunden und wacht gesünder auf.",
  ],
  咖啡香: ["Coffee Scent", "Kaffeeduft"],
  "潮玩伙伴的控制技能更容易成功。": [
    "Trendsetters dazzle and freeze enemies more often.",
    "Trendsetter blenden und vereisen Gegner öfter.",
  ],
  "一起上阵的搭子，人人有咖啡。": ["Coffee for everybody who comes along.", "Wer mitkommt, kriegt Kaffee."],

  笼婆婆: ["Granny Bun", "Oma Dampf"],
  刚出笼: ["Fresh Buns", "Dampfnudeln"],
  "全队每人一个热包子。": [
    "Heals the whole team: one hot bun each.",
    "Heilt das ganze Team: für jeden eine heiße Dampfnudel.",
  ],
  再蒸一笼: ["Second Batch", "Neue Ladung"],
  "第一位倒下的伙伴，蒸一蒸又是一条好汉。": [
    "The first to fall is back at full health. Steam works wonders.",
    "Wer zuerst umfällt, kommt mit vollem Leben zurück. Dampf wirkt Wunder.",
  ],
  趁热吃: ["Eat It Hot", "Noch warm"],
  "被治疗后继续回血，吃饱为止。": [
    "Once healed, she goes on healing until she is full.",
    "Wird sie geheilt, heilt sie weiter, bis sie satt ist.",
  ],
  多吃点: ["Eat More", "Iss mehr"],
  "护卫和后勤受到的治疗提升。": [
    "Healing does more for guards and helpers.",
    "Heilung wirkt bei Schutz und Hilfe stärker.",
  ],

  刘海哥: ["Hairold", "Haarald"],
  一刀剪: ["Snip Snap", "Ritsch-ratsch"],
  "剪掉敌人眼下生命的一截，和旁边那几位的。": [
    "Cuts a slice off the health that a group of enemies has left.",
    "Schneidet einer Gegnergruppe ein Stück vom restlichen Leben ab.",
  ],
  手感来了: ["In the Zone", "Guter Lauf"],
  "暴击后五秒内，剪得停不下来。": [
    "For 5 seconds after a crit, every second hit snips again.",
    "5 Sekunden nach einem Volltreffer schnippelt jeder zweite Schlag noch mal.",
  ],
  褪个色: ["Washed Out", "Ausgebleicht"],
  "每第五剪，剪掉敌人两个好处。": [
    "Every fifth hit washes two good effects out of the enemy.",
    "Jeder fünfte Schlag wäscht zwei gute Effekte aus dem Gegner.",
  ],
  会员免排队: ["No Line", "Ohne Termin"],
  "自己的招式等得更短。": [
    "His own skills wait less. He has an appointment.",
    "Seine Tricks haben kürzere Pausen. Er hat ja einen Termin.",
  ],

  冻鱼强: ["Cod Todd", "Frostfritz"],
  冰鲜大鱼: ["Fresh Fish", "Frischfisch"],
  "一条大鱼拍下去，拍到的多半冻住。": [
    "A huge fish slaps down. Most of those it hits freeze.",
    "Ein Riesenfisch klatscht herab. Die meisten darunter frieren ein.",
  ],
  冰渣子: ["Cold Hands", "Kalte Finger"],
  "谁打他，谁手冷，冷三次就冻住。": [
    "Whoever hits him may get cold hands. The third time, they freeze.",
    "Wer ihn schlägt, kriegt leicht kalte Finger. Dreimal kalt heißt eingefroren.",
  ],
  躲柜台后面: ["Duck Down", "Abtauchen"],
  "生命不到一半时，受到的伤害降低。": [
    "Takes less damage below half health. The counter is sturdy.",
    "Nimmt unter halbem Leben weniger Schaden. Die Theke hält was aus.",
  ],
  冰柜门: ["Freezer Door", "Kühltür"],
  "举起冰柜门当盾，再拿它拍人。": [
    "Holds up a freezer door as a shield, then swats enemies with it.",
    "Nimmt die Kühltür als Schild und haut dann damit zu.",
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

  潮玩搭子: ["Cool Crowd", "Coole Clique"],

  // Called by skills, and a guest.
  自愿的白鸽: ["Willing Dove", "Ehrentaube"],
  分你一点: ["Half Each", "Halbe-halbe"],
  "每啄三下，给放它出来的人叼一块面包屑。": [
    "Every third peck heals whoever let it out of the hat. With crumbs.",
    "Jedes dritte Picken heilt, wer sie aus dem Hut ließ. Mit Krümeln.",
  ],
  临时工: ["Temp", "Aushilfe"],
  检查组喵组长: ["Checker Cat", "Prüfkater"],

  街坊: ["Neighbors", "Nachbarn"],
  江湖: ["Old Hands", "Alte Hasen"],
  潮玩: ["Trendsetters", "Trendsetter"],
} satisfies Texts;
