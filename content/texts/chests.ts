import type { Texts } from "#content/texts";

/** Chests: their names, what lies in them, and the cup that fills. */
export default {
  纸袋宝箱: ["Paper Chest", "Papierkiste"],
  "打烊时街上总会落下一个。别捏，它怕痒。": [
    "One drops on the street at closing time. It is ticklish.",
    "Fällt abends auf die Straße und ist kitzlig.",
  ],
  铁盒宝箱: ["Tin Chest", "Blechkiste"],
  "上学带饭的那种。饭早吃完了，宝贝还在。": [
    "Somebody’s old lunch tin. Lunch is gone, the treasure is not.",
    "Eine alte Brotdose. Das Brot ist weg, der Schatz noch da.",
  ],
  蒸笼宝箱: ["Bamboo Chest", "Bambuskiste"],
  "还冒着热气。打开前请先吹三下。": [
    "Still hot. Blow three times, then open.",
    "Noch heiß. Dreimal pusten, dann öffnen.",
  ],
  爆米花宝箱: ["Popcorn Chest", "Popcornkiste"],
  "一打喷嚏就下爆米花雨，请自备雨伞。": [
    "When it sneezes, it rains popcorn. Bring an umbrella.",
    "Wenn sie niest, regnet es Popcorn. Nimm einen Schirm mit.",
  ],
  皇冠宝箱: ["Crown Chest", "Kronenkiste"],
  "它说自己是国王。大家都很配合。": [
    "It says it is the king. Everybody plays along.",
    "Sie sagt, sie ist der König. Alle spielen mit.",
  ],

  CHEST_10: ["打开{0}个", "Open {0}", "{0} öffnen"],
  CHEST_WU: ["没有了", "None left", "Keine da"],
  CHEST_SHU: [
    "这种宝箱没有了，打赢关卡就会掉落",
    "None left. Win stages to get chests.",
    "Keine mehr da. Gewinne Runden.",
  ],
  CHEST_BU: ["积分还不够，再拆几个宝箱", "Not enough points. Open more chests.", "Zu wenig Punkte. Öffne mehr Kisten."],
  CHEST_FEN: ["快了", "Soon", "Bald"],
  CHEST_TAKE: ["领取", "Claim", "Holen"],
  CHEST_NEXT: ["还差{0}分，送{1}", "Points to go: {0} ({1})", "Noch {0} Punkte: {1}"],
  CHEST_READY: ["{0}是您的了", "It’s yours: {0}", "Für dich: {0}"],
  CHEST_11: ["跳过", "Skip", "Schnell"],
  CHEST_UP: [
    "奶茶满了！每个宝箱多带金币：{0}",
    "The cup is full! Gold in every chest: {0}",
    "Becher voll! Gold in jeder Kiste: {0}",
  ],
  CHEST_LEVEL: ["{0}级", "Lv.{0}", "Lv.{0}"],
  CHEST_ODDS: [
    "<color=#00000>&item1 &num1</color>  <color=#00001>&item2 &num2</color>  <color=#00002>&item3 &num3</color>",
    "<color=#00000>&item1 &num1</color>  <color=#00001>&item2 &num2</color>  <color=#00002>&item3 &num3</color>",
    "<color=#00000>&item1 &num1</color>  <color=#00001>&item2 &num2</color>  <color=#00002>&item3 &num3</color>",
  ],
  CHEST_RULE: [
    "每个宝箱里都有金币，外加一样别的东西，概率就写在下面。\n\n每拆一个，杯里的奶茶就涨一点。满一杯升一级，以后每个宝箱的金币更多。\n\n拆箱还攒积分，攒够就送一个新宝箱。\n\n到这一关该来的伙计要是还没来，就在您下次打开的宝箱里睡觉。",
    "Every chest holds gold and one more thing. The odds are below.\n\nEvery chest you open fills the cup. A full cup is a new level: more gold in every chest.\n\nYou also get points. Enough of them bring another chest.\n\nIs somebody missing who should work here by this stage? They are asleep in the next chest you open.",
    "In jeder Kiste liegen Gold und noch etwas. Die Chancen stehen unten.\n\nJede Kiste füllt den Becher. Ist er voll, steigt das Level: mehr Gold in jeder Kiste.\n\nDazu gibt es Punkte. Genug davon bringen eine neue Kiste.\n\nWer in dieser Runde schon hier arbeiten sollte und fehlt, schläft in der nächsten Kiste, die du öffnest.",
  ],
  招聘会: ["Job fair", "Jobmesse"],
  寻宝: ["Treasure", "Schätze"],
  座驾: ["Rides", "Flitzer"],
  返回: ["Back", "Zurück"],
  "阿嚏！": ["A-choo!", "Hatschi!"],
  跳过开箱动画: ["Quick chests", "Schnelle Kisten"],
} satisfies Texts;
