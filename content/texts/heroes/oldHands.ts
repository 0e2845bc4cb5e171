import type { Texts } from "#content/texts";

/** The Old Hands, each with the skills of heroBase. */
export default {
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
    "She has done it a thousand times: her skills wait less.",
    "Tausendmal gemacht: Ihre Tricks haben kürzere Pausen.",
  ],

  门墩叔: ["Uncle Pow", "Opa Bumm"],
  老年组合拳: ["Triple Pow", "Dreierbumm"],
  "跳到敌人面前连打三拳，打倒了就再来一拳。": [
    "Jumps in and lands three punches. Each knockout earns one more.",
    "Springt hin und schlägt dreimal zu. Fällt jemand um, gibt es Nachschlag.",
  ],
  越打越精神: ["Tough Cookie", "Zäher Kerl"],
  "每丢两成生命，就回一口血。": [
    "Heals a bit each time he loses 20% of his health.",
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

  笼婆婆: ["Granny Bun", "Oma Dampf"],
  刚出笼: ["Fresh Buns", "Dampffrisch"],
  "全队每人一个热包子。": [
    "Heals the whole team: one hot bun each.",
    "Heilt das ganze Team: für jeden ein heißes Dampfbrötchen.",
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

  冻鱼强: ["Cod Todd", "Frostfritz"],
  冰鲜大鱼: ["Fresh Fish", "Frischfisch"],
  "一条大鱼拍下去，拍到的多半冻住。": [
    "A huge fish slaps down. Most of those it hits freeze.",
    "Ein Riesenfisch klatscht herab. Die meisten darunter frieren ein.",
  ],
  冰渣子: ["Cold Hands", "Kalte Finger"],
  "谁打他，谁手冷，冷三次就冻住。": [
    "Whoever hits him may get cold hands. The third time, they freeze.",
    "Wer ihn schlägt, kriegt leicht kalte Finger. Dreimal kalt heißt vereist.",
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

  糖三笔: ["Carl Amel", "Karl Amell"],
  糖龙出锅: ["Sugar Dragon", "Zuckerdrache"],
  "一笔画出一条糖龙，从一个敌人飞到另一个，粘得他们走不快。": [
    "Draws a dragon of sugar. It flies from enemy to enemy and leaves them slow and sticky.",
    "Malt einen Drachen aus Zucker. Er fliegt von Gegner zu Gegner und macht sie klebrig und langsam.",
  ],
  粘住了: ["Stuck", "Klebt"],
  "每第三笔，把目标粘在原地。": [
    "Every third hit glues its target to the street.",
    "Jeder dritte Treffer klebt sein Ziel an der Straße fest.",
  ],
  脆糖壳: ["Sugar Shell", "Zuckerkruste"],
  "生命掉到一半时，躲进一层糖壳。味道还不错。": [
    "At half health, he hides in a shield of sugar. It tastes good, too.",
    "Bei halbem Leben schützt ihn ein Schild aus Zucker. Er schmeckt sogar.",
  ],
  配茶正好: ["Sweet Tooth", "Naschzahn"],
  "茶丈八在场时，暴击更疼。": [
    "Crits hurt more with Oolong John on the team.",
    "Volltreffer tun mehr weh, wenn Teeodor im Team ist.",
  ],

  茶丈八: ["Oolong John", "Teeodor"],
  长嘴壶: ["Long Pour", "Langer Guss"],
  "热茶浇过一整排敌人，烫上好一会儿。": [
    "Pours tea over a whole row of enemies. It stays hot for a while.",
    "Gießt Tee über eine ganze Reihe Gegner. Er bleibt eine Weile heiß.",
  ],
  续杯: ["Refill", "Nachschenken"],
  "每第四次出手，给最虚弱的伙伴续上一杯，回血。": [
    "Every fourth hit pours a healing cup for the weakest on the team.",
    "Jeder vierte Schlag schenkt dem Schwächsten im Team nach. Das heilt.",
  ],
  滴水不漏: ["Not a Drop", "Kein Tropfen"],
  "更会躲；躲开了，立刻回敬一壶。": [
    "Dodges more, and strikes back at once when he does. Nothing is spilled.",
    "Weicht öfter aus und schlägt dann sofort zurück. Verschüttet wird nichts.",
  ],
  越泡越浓: ["Strong Brew", "Zieht noch"],
  "糖三笔在场时，出手加快。": [
    "Attacks faster with Carl Amel on the team.",
    "Greift schneller an, wenn Karl Amell im Team ist.",
  ],
} satisfies Texts;
