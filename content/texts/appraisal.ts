import type { Texts } from "#content/texts";

/** Appraisals: treasures come out of the shelves; and the gallery, where they live in rooms. */
export default {
  鉴宝券: ["Treasure Ticket", "Schatzticket"],
  "请笼婆婆掌一次眼。假货她当场拿去腌菜。": [
    "Granny Bun finds you a treasure for it. Fakes end up as pickles.",
    "Dafür findet Oma Dampf dir einen Schatz. Fälschungen legt sie ein.",
  ],
  展馆票: ["Gallery Ticket", "Galerieticket"],
  "进展馆挑一间，请一件宝物回家。请勿喂食。": [
    "Pick a room of the gallery and take a treasure home. Please don’t feed them.",
    "Wähl einen Saal der Galerie und nimm einen Schatz mit. Bitte nicht füttern.",
  ],
  "架子上的宝物都是活的，快去挑一件": [
    "The treasures on these shelves are alive. Go and get one.",
    "Die Schätze in diesen Regalen leben. Hol dir einen.",
  ],
  跳过鉴宝动画: ["Quick finds", "Schnell finden"],
  火眼金睛: ["Eagle Eye", "Adlerauge"],
  "累计鉴宝{0}次": ["Treasure hunts: {0}", "Schatzsuchen: {0}"],

  鉴宝: ["Treasure hunt", "Schatzsuche"],
  鉴宝一次: ["Try one", "Einmal"],
  鉴宝十次: ["Try ten", "Zehnmal"],
  "今日 {0}/{1}": ["{0} of {1} today", "Heute {0} von {1}"],
  "今日钻石 {0}/{1}": ["For diamonds: {0} of {1} today", "Für Diamanten: heute {0} von {1}"],
  奖励: ["Rewards", "Lohn"],
  免费: ["Free", "Gratis"],
  免费抽取: ["Free try", "Gratis"],
  钻石鉴宝次数不足: ["No more diamond tries today", "Heute nicht mehr für Diamanten"],
  鉴宝预览: ["What you can find", "Was du finden kannst"],
  TREASURE_SURE_5: [
    "{0}次内必出<color=%65>传说</color>",
    "Sure <color=%65>Legendary</color>: {0} to go",
    "<color=%65>Legendär</color> bis zum {0}. Versuch",
  ],
  TREASURE_SURE_6: [
    "{0}次内必出<color=%66>神话</color>",
    "Sure <color=%66>Mythic</color>: {0} to go",
    "<color=%66>Mythisch</color> bis zum {0}. Versuch",
  ],
  TREASURE_SURE_7: [
    "{0}次内必出<color=%671>至尊</color>",
    "Sure <color=%671>Supreme</color>: {0} to go",
    "<color=%671>Göttlich</color> bis zum {0}. Versuch",
  ],
  TREASURECARD_TIPS_7: ["每一次都算数", "Every try counts toward it", "Jeder Versuch zählt mit"],
  TREAQU_4: ["史诗宝物", "Epic treasures", "Epische Schätze"],
  TREAQU_5: ["传说宝物", "Legendary treasures", "Legendäre Schätze"],
  TREAQU_6: ["神话宝物", "Mythic treasures", "Mythische Schätze"],
  TREAQU_7: ["至尊宝物", "Supreme treasures", "Göttliche Schätze"],
  "砰！": ["BANG!", "PENG!"],
  TALK_307: [
    "寻宝开张了，架子上有人在打呼噜呢。",
    "Treasures, dear! Somebody on the shelf is snoring.",
    "Schätze, Kind! Da schnarcht jemand im Regal.",
  ],
  TALK_308: [
    "店长，试一次吧。谁醒了，谁就跟您回家。",
    "Try one, dear. Whoever wakes up goes home with you.",
    "Versuch es, Schatz. Wer aufwacht, kommt mit dir nach Hause.",
  ],
  // What Catlord offers for each.
  APPRAISAL_BID_1: ["我出3个金币。", "I bid 3 gold.", "Ich biete 3 Gold."],
  APPRAISAL_BID_2: ["4个，不能再多了。", "4 gold. Final offer.", "4 Gold. Letztes Wort."],
  APPRAISAL_BID_3: ["它会抓老鼠吗？", "Can it catch mice?", "Fängt das Mäuse?"],
  APPRAISAL_BID_4: ["先赊着，行不行？", "I’ll pay on Monday.", "Zahle ich am Montag."],
  APPRAISAL_BID_5: ["它刚才瞪我了。", "It’s staring at me.", "Das starrt mich an."],
  APPRAISAL_BID_6: ["盒子我要了。", "I’ll take the box.", "Ich nehme den Karton."],

  // Presents for coming often.
  鉴宝奖励: ["Finder’s rewards", "Finderlohn"],
  TREASURE_CARDTIMES: ["已鉴宝{0}次", "Tries so far: {0}", "Versuche bisher: {0}"],
  TREASURE_MILESTONE: ["鉴宝{0}次", "{0} tries", "{0} Versuche"],

  // The gallery.
  展馆: ["Gallery", "Galerie"],
  "打烊中…": ["Closed", "Zu"],
  黄金厅: ["Golden Room", "Goldsaal"],
  后厨: ["Back Kitchen", "Hinterküche"],
  早点厅: ["Breakfast Room", "Frühstückssaal"],
  夜市厅: ["Night Room", "Nachtsaal"],
  TREASURE_ROOM_2: [
    "全街最亮的一间，进来请戴墨镜。",
    "The brightest of them all. Bring sunglasses.",
    "Der hellste Saal. Sonnenbrille mitbringen.",
  ],
  TREASURE_ROOM_3: [
    "干活的都在这儿，嘴也不闲着。",
    "They work hard and talk harder.",
    "Sie schuften viel und reden mehr.",
  ],
  TREASURE_ROOM_4: [
    "六点开门，它们五点就吵醒了。",
    "Opens at six. They’re up at five.",
    "Öffnet um sechs. Wach sind sie um fünf.",
  ],
  TREASURE_ROOM_5: [
    "白天睡觉，天黑开唱。",
    "They sleep all day and sing all night.",
    "Tags schlafen sie, nachts singen sie.",
  ],
  TREASURE_ROOM_AWAY: ["再鉴宝{0}次就开门", "Tries to go: {0}", "Noch {0}-mal suchen"],
  TREASURE_NEEDTIMES: ["鉴宝满{0}次，这间就开门", "Opens after {0} treasure hunts", "Öffnet nach {0} Schatzsuchen"],
  开启一次: ["Take one", "Einmal"],
  开启十次: ["Take ten", "Zehnmal"],
} satisfies Texts;
