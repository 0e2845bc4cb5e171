import type { Texts } from "#content/texts";

/** Telling friends of the game, and its club in the messaging app. */
export default {
  分享: ["Share", "Teilen"],
  没有分享出去: ["Nothing was shared.", "Nichts wurde geteilt."],
  "回来得太快了，这次不算": ["Back too soon: this one does not count.", "Zu schnell zurück: Das zählt nicht."],
  "谢谢分享，这次没有奖励": ["Thank you! No reward this time.", "Danke! Diesmal gibt es nichts."],
  "谢谢分享，今天的奖励已经领完了": [
    "Thank you! You have had today’s rewards.",
    "Danke! Für heute hast du schon alles.",
  ],

  "我家小店被购物车围住了，快来搭把手！": [
    "Shopping carts surround my shop. Help!",
    "Einkaufswagen belagern mich. Hilf mir!",
  ],
  "鸽子又把订单吃了，来看热闹吗？": [
    "The pigeon ate an order again. Come and see.",
    "Die Taube hat wieder eine Bestellung gefressen. Komm gucken.",
  ],
  "奶奶的蒸笼会打架，你信不信？": [
    "Granny’s steamers can fight. Believe it?",
    "Omas Dampfkörbe können kämpfen. Glaubst du das?",
  ],
  "这条街缺一位店长，我猜是你": [
    "This street needs a Chef. You, I think.",
    "Dieser Straße fehlt ein Chef. Vielleicht du?",
  ],
  "今天的汤：汤。来一碗？": ["Soup of the day: soup. Want some?", "Tagessuppe: Suppe. Magst du?"],
  我刚雇了一位拳王来切菜: ["My new cook is a boxing champion.", "Mein neuer Koch ist Boxmeister."],
  "爆米花大炮开火了，快捂耳朵": ["Popcorn cannon! Cover your ears.", "Popcornkanone! Ohren zu."],
  "空位两个，自带勺子": ["Two seats free. Bring a spoon.", "Zwei Plätze frei. Bring einen Löffel mit."],

  游戏圈: ["Club", "Club"],
  进入游戏圈: ["To the club", "Zum Club"],
  官方群: ["Group", "Gruppe"],
  加入游戏圈: ["Join the club", "Tritt dem Club bei"],
  今天给街坊点赞3次: ["Like 3 posts today", "Gib heute 3 Likes"],
  今天在圈里说句话: ["Write something there today", "Schreib heute etwas im Club"],
  请在微信里打开: ["The club is in WeChat.", "Den Club gibt es in WeChat."],
  "图片还在路上……": ["The picture is on its way…", "Das Bild ist unterwegs…"],
  "图片没送到，鸽子说不是它吃的。": [
    "The picture got lost. The pigeon says it didn’t eat it.",
    "Das Bild ist weg. Die Taube sagt, sie hat es nicht gefressen.",
  ],
  "长按图片，和街坊们一起聊": ["Hold the picture to join the talk.", "Halte das Bild gedrückt und rede mit."],
} satisfies Texts;
