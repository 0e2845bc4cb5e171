import type { Texts } from "#content/texts";

/** Gear, rides, treasures and what heroes own, with their skills. */
export default {
  早开门: ["Early Bird", "Frühaufsteher"],
  "全队出手加快一点。早起的铺子有包子。": [
    "Everybody is a little faster. Early shops get the buns.",
    "Alle sind etwas schneller. Wer früh öffnet, kriegt die Brötchen.",
  ],
  老主顾: ["Regulars", "Stammgäste"],
  "全队暴击提升。街坊们都来捧场。": [
    "More crits for everybody. The neighbors cheer.",
    "Mehr Volltreffer für alle. Die Nachbarn jubeln.",
  ],

  趁手家伙: ["Trusty Tool", "Werkzeug"],
  厚围裙: ["Thick Apron", "Lederschürze"],
  安全帽: ["Hard Hat", "Schutzhelm"],
  跑腿鞋: ["Errand Shoes", "Flitzschuhe"],

  电驴: ["Zap Donkey", "Stromesel"],
  电驴到站: ["Power Stop", "Ladepause"],
  "造成伤害时回一点血。": ["Doing damage heals a little.", "Wer Schaden macht, heilt sich ein wenig."],
  三轮车: ["Cargo Trike", "Lastenrad"],
  三轮车队: ["Convoy", "Kolonne"],
  "敌人倒下时伤害提升，跑起来谁也拦不住。": [
    "More damage when an enemy falls. And nothing slows you down.",
    "Mehr Schaden, wenn ein Gegner umfällt. Und nichts bremst mehr.",
  ],
  滑板: ["Skateboard", "Skateboard"],
  滑板躲闪: ["Kickflip", "Kickflip"],
  "躲开攻击后获得护盾。": ["Every dodge brings a shield.", "Jedes Ausweichen bringt einen Schild."],
  共享单车: ["Rental Bike", "Leihrad"],
  "敌人走不动的时候再撞一下。": [
    "Runs once more into enemies who can hardly move.",
    "Rempelt Gegner noch einmal an, die kaum vorankommen.",
  ],
  拖拉机: ["Tractor", "Trecker"],
  趁你病: ["Upper Hand", "Oberwasser"],
  "控制住敌人后自己更强。": [
    "More damage after freezing or dazzling an enemy.",
    "Mehr Schaden, sobald ein Gegner vereist oder geblendet ist.",
  ],

  招财猫: ["Lucky Cat", "Winkekatze"],
  算盘: ["Abacus", "Abakus"],
  老收银机: ["Old Till", "Kurbelkasse"],
  搪瓷缸: ["Tin Mug", "Blechtasse"],
  竹蒸笼: ["Bun Steamer", "Dampfkorb"],
  铜铃铛: ["Brass Bell", "Glöckchen"],
  霓虹灯管: ["Neon Tube", "Neonröhre"],
  开业大吉: ["Grand Opening", "Eröffnung"],
  早点铺子: ["Breakfast Stall", "Frühstücksbude"],
  夜市之光: ["Night Glow", "Nachtglanz"],
  开门红: ["Flying Start", "Traumstart"],
  镇店之宝: ["Showpiece", "Prunkstück"],
  吃不完打包: ["Doggy Bag", "Restebox"],
  "治疗溢出时，分给其他伙伴。": [
    "Spare healing goes to the rest of the team.",
    "Heilung, die zu viel ist, bekommt der Rest vom Team.",
  ],
  老搭档: ["Old Friends", "Alte Freunde"],
  "包小达、门墩叔、夜小困、冻鱼强凑在一起更有劲。": [
    "Pip Parcel, Uncle Pow, Dawn Yawn and Cod Todd do more damage.",
    "Pit Paket, Opa Bumm, Gähnina und Frostfritz machen mehr Schaden.",
  ],

  // What one hero owns.
  双人外卖箱: ["Twin Box", "Doppelbox"],
  祖传汤勺: ["Old Ladle", "Erbkelle"],
  "队里后勤越多，治疗越强。": [
    "The more helpers on the team, the better the healing.",
    "Je mehr Hilfe im Team, desto besser die Heilung.",
  ],
  万能扳手: ["Multi Wrench", "Alleskönner"],
  "队里有两位精良以上的伙伴时，更会拆护甲。": [
    "Better against armor with two Rare or better heroes.",
    "Besser gegen Rüstung mit zwei seltenen Helden im Team.",
  ],
  变压器: ["Transformer", "Trafo"],
  "伙伴来自不同阵营时，暴击更疼。": [
    "Crits hurt more when the team comes from different groups.",
    "Volltreffer tun mehr weh, wenn das Team gemischt ist.",
  ],
  金腰带: ["Gold Belt", "Goldgürtel"],
  "有后勤撑腰时，受到的伤害降低。": [
    "Takes less damage with a helper on the team.",
    "Nimmt weniger Schaden, wenn Hilfe im Team ist.",
  ],
  长柄伞: ["Big Umbrella", "Stockschirm"],
  "队里每多一位射手，攻击提升。": [
    "More attack for every shooter on the team.",
    "Mehr Angriff für jeden Fernkämpfer im Team.",
  ],
  会响的礼帽: ["Honking Hat", "Hupender Hut"],
  "潮玩伙伴更会躲。": ["Trendsetters dodge more often.", "Trendsetter weichen öfter aus."],
  保温杯: ["Travel Mug", "Thermobecher"],
  保温壶: ["Thermos", "Thermokanne"],
} satisfies Texts;
