import type { Texts } from "#content/texts";

/** The shops for what players win, each with a keeper of its own. */
export default {
  "奶奶的货架，天天换新": ["Granny has new things every morning.", "Bei Oma gibt es jeden Morgen etwas anderes."],
  奶奶的杂货铺: ["Granny’s Pantry", "Omas Kramladen"],
  竞技售货机: ["Punch-o-Mat", "Kampfomat"],
  奇遇商店: ["Midnight Finds", "Nachtfunde"],
  卷王商店: ["Overtime Shop", "Überstundenladen"],
  网购商店: ["Drop-Off Shop", "Paketladen"],
  "到达第16关，商店就开张": ["The shop opens at stage 16.", "Der Laden öffnet in Runde 16."],
  "到达第18关，竞技售货机就开张": ["Punch-o-Mat opens at stage 18.", "Der Kampfomat öffnet in Runde 18."],
  "到达第24关，奇遇商店就开张": ["Midnight Finds opens at stage 24.", "Nachtfunde öffnen in Runde 24."],
  "到达第32关，卷王商店就开张": ["The Overtime Shop opens at stage 32.", "Überstundenladen: ab Runde 32"],

  // On the tabs
  SHOP_TAB_1: ["每日", "Daily", "Täglich"],
  SHOP_TAB_2: ["擂台", "Arena", "Arena"],
  SHOP_TAB_3: ["夜市", "Night", "Nacht"],
  SHOP_TAB_4: ["商会", "Guild", "Gilde"],
  SHOP_TAB_5: ["切磋", "Duels", "Duelle"],
  SHOP_TAB_6: ["网购", "Parcels", "Pakete"],

  // What their keepers say
  SHOP_HELLO_1: ["刚出笼的，趁热！", "Fresh every morning!", "Jeden Morgen frisch!"],
  SHOP_JOKE_1: ["晚了可就被鸽子叼走啦。", "Be late, and the pigeon eats it.", "Wer trödelt, füttert die Taube."],
  SHOP_HELLO_2: ["只收擂台币！", "Cup Coins only!", "Nur Pokaltaler!"],
  SHOP_JOKE_2: [
    "踢我不掉货。我会踢回来。",
    "Kicking won’t help. I kick back.",
    "Treten hilft nicht. Ich trete zurück.",
  ],
  SHOP_HELLO_3: ["夜市币换好货！", "Night Coins, please!", "Nachttaler, bitte!"],
  SHOP_JOKE_3: [
    "来路很正，就是路有点黑。",
    "It all fell off a cart. On its own.",
    "Alles von selbst vom Wagen gefallen.",
  ],
  SHOP_HELLO_4: ["商会币，点歌啦！", "Guild Coins, please!", "Gildentaler, bitte!"],
  SHOP_JOKE_4: ["返场另外收费。", "Encores cost extra.", "Zugaben kosten extra."],
  SHOP_HELLO_5: ["醒醒，收切磋币啦！", "Wake up! Duel Coins!", "Aufwachen! Duelltaler!"],
  SHOP_JOKE_5: ["睡眠早就卖完了。", "Sleep is sold out.", "Schlaf ist ausverkauft."],
  SHOP_HELLO_6: ["您的包裹到了！", "Your parcel is here!", "Dein Paket ist da!"],
  SHOP_JOKE_6: ["少的那块饼干，别问我。", "One cookie is missing. Don’t ask.", "Ein Keks fehlt. Frag nicht."],

  // On the shelves
  "{0}后换新货": ["New stock in {0}", "Neues\nin {0}"],
  "补货 {0}/{1}": ["Restock {0}/{1}", "Auffüllen {0}/{1}"],
  "今日限购 {0}/{1}": ["Today: {0}/{1}", "Heute: {0}/{1}"],
  "限购 {0}/{1}": ["Left: {0}/{1}", "Noch {0}/{1}"],
  已售罄: ["Sold out", "Ausverkauft"],
  "{0}段位解锁": ["{0} League", "{0}-Liga"],
  "巅峰场前{0}": ["City Cup: top {0}", "Stadtpokal: Top {0}"],
  "主线通关{0}关解锁": ["Stage {0}", "Runde {0}"],
  "开服{0}天解锁": ["From day {0}", "Ab Tag {0}"],
  "英雄{0}星解锁": ["Hero with {0} stars", "Held mit {0} Sternen"],
  "招聘{0}次解锁": ["After {0} hires", "Jobmesse: {0}×"],

  "刷  新": ["Restock", "Auffüllen"],
  SHOP_TIPS1: ["钻石不够，货架先空着", "Not enough diamonds", "Zu wenig Diamanten"],
  SHOP_TIPS2: [
    "把卖掉的都补上？费用：{0}",
    "Put back what was sold? Price: {0}",
    "Verkauftes wieder auffüllen? Preis: {0}",
  ],
  SHOP_TIPS3: [
    "货架上换一批新的？费用：{0}",
    "Put new things on the shelves? Price: {0}",
    "Andere Waren ins Regal? Preis: {0}",
  ],
  货还齐着: ["Nothing sold yet", "Noch alles da"],
  SHOP_RE: ["今天补过货了，明天再来", "No more restocks today", "Mehr Auffüllen geht gerade nicht."],

  // What only they sell
  切磋币: ["Duel Coins", "Duelltaler"],
  "两队人挣一份钱，分的时候又能打一场。": [
    "Two teams earn them together. Sharing is the next duel.",
    "Gelten im Überstundenladen. Beim Teilen gibt es das nächste Duell.",
  ],
  面条围绳: ["Noodle Ropes", "Nudelseile"],
  "擂台同款，弹性十足。别尝，已经有人尝过了。": [
    "As in the arena, and just as bouncy. Somebody has tried a bite.",
    "Wie in der Arena, genauso federnd. Jemand hat schon probiert.",
  ],
  弹走一切差评: ["Bad reviews bounce off.", "Schlechte Kritik prallt ab."],
  夜市月亮: ["Market Moon", "Marktmond"],
  "月亮借来的，天亮前记得还。": [
    "The moon is on loan. Bring it back before breakfast.",
    "Der Mond ist geliehen. Bring ihn vor dem Frühstück zurück.",
  ],
  越晚越亮: ["The later, the brighter", "Je später, desto heller"],
  闹钟外壳: ["Alarm Case", "Weckergehäuse"],
  "指针还在走，走得比谁都急。": [
    "The hands still run. Nobody told them they may walk.",
    "Die Zeiger rennen noch. Gehen hat ihnen keiner erlaubt.",
  ],
  戴上就不会迟到: ["Never late again", "Nie wieder zu spät"],
} satisfies Texts;
