import type { Texts } from "#content/texts";

/** Two bargains a day, and a tin for every day with a purchase. */
export default {
  剪价: ["Cuts", "Preise"],
  剪价理发店: ["Price Cuts", "Scharfe Preise"],
  "全场半价！": ["Half off!", "Halber Preis!"],
  大家还剩: ["Left for everyone", "Noch da für alle"],
  "您还能买：{0}": ["Left for you: {0}", "Für dich noch: {0}"],
  "贵宾{0}起": ["VIP {0} and up", "Ab VIP {0}"],
  "贵宾{0}才能买": ["From VIP {0}", "Ab VIP {0}"],
  明天才卖: ["On sale tomorrow", "Morgen im Angebot"],
  您已经买过了: ["You have yours already.", "Du hast deins schon."],
  "再过{0}天": ["Days to go: {0}", "Tage bis dahin: {0}"],

  罐头: ["Cans", "Dosen"],
  五个罐头: ["Five Cans", "Fünf Dosen"],
  "燃料真香。": ["Fuel was tasty.", "Mmh, Treibstoff."],
  "哪天花过钱，哪天就有一罐。七天里攒五罐": [
    "A can for each day with a purchase (CN¥). Get 5 in 7 days",
    "Jeder Tag mit Kauf (CN¥) füllt eine Dose. Fünf in 7 Tagen.",
  ],
  明日再来: ["Come back tomorrow.", "Komm morgen wieder."],
  去商店: ["To the shop", "Zum Laden"],
} satisfies Texts;
