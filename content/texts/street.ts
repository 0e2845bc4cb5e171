import type { Texts } from "#content/texts";

/** What the street tells, and the doors around it. */
export default {
  // Doors behind the tabs
  "更多铺面，正在装修": ["More doors soon", "Bald gibt es mehr"],
  "正在进行：{0}": ["On now: {0}", "Jetzt: {0}"],

  // Boards
  街头新鲜事: ["Street News", "Neues im Viertel"],
  知道了: ["Got it", "Alles klar"],
  下一张: ["Next", "Weiter"],
  "{0}后结束": ["Ends in {0}", "Endet in {0}"],
  活动现在已经关闭: ["This is over now.", "Das ist jetzt vorbei."],
  箱子里有动静: ["Something moved in that chest", "In der Kiste rührt sich was"],
  "打赢的关卡会留下宝箱。新伙计也可能睡在里面。": [
    "Won stages leave chests behind. New crew may be asleep in one.",
    "Nach gewonnenen Runden bleiben Kisten liegen. Vielleicht schläft jemand Neues darin.",
  ],
  "请先敲门。": ["Please knock first.", "Bitte erst anklopfen."],
  钱箱不下班: ["The cash box works late", "Die Kasse macht Überstunden"],
  "您不在的时候，伙计们也在挣钱。钱箱满了，记得来收。": [
    "The crew earns gold while you are away. Empty the box before it’s full.",
    "Die Crew verdient Gold, auch wenn du weg bist. Leere die Kasse, bevor sie voll ist.",
  ],
  "鸽子帮忙数钱，越数越少。": [
    "A pigeon helps us count. There’s less each time.",
    "Eine Taube hilft beim Zählen. Es wird jedes Mal weniger.",
  ],
  今天的活儿上墙了: ["Today’s tasks are up", "Die Aufgaben von heute hängen"],
  "每天都有新任务，做完就能领奖。": [
    "There are new tasks every day. Each one pays a reward.",
    "Jeden Tag gibt es neue Aufgaben. Jede bringt eine Belohnung.",
  ],
  "早起的鸽子已经吃掉了半张单子。": [
    "The early pigeon has eaten half of the list.",
    "Die frühe Taube hat schon die halbe Liste gefressen.",
  ],

  // News that runs over the screen
  街头喇叭: ["Street speaker", "Straßenfunk"],
  "新伙计上岗：<color=%4>{1}</color>，店长是<color=%4>{0}</color>。全街都来围观了！": [
    "New in town: <color=%4>{1}</color>, hired by <color=%4>{0}</color>. The whole street came to look!",
    "Neu im Viertel: <color=%4>{1}</color>, eingestellt von <color=%4>{0}</color>. Die ganze Straße schaut zu!",
  ],
  "装不下啦，快来收！": ["It’s full. Come quick!", "Voll! Komm schnell!"],
} satisfies Texts;
