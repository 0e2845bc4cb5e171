import type { Texts } from "#content/texts";

/** Old Pop pops gold. */
export default {
  点金: ["Pop Some Gold", "Goldene Plopps"],
  "到达第21关，点金就开张": ["Old Pop pops gold from stage 21 on.", "Goldene Plopps gibt es ab Runde 21."],
  点一次至少有: ["One pop brings at least", "Ein Plopp bringt mindestens"],
  "哇，爆米花！": ["Oh, popcorn!", "Oh, Popcorn!"],
  点一下: ["Pop", "Plopp"],
  "今天 {0}/{1}": ["Today: {0}/{1}", "Heute: {0}/{1}"],
  "{0}连点金": ["Pops at once: {0}", "Plopps auf einmal: {0}"],
  "点金：{0}次": ["Golden pops: {0}", "Goldene Plopps: {0}"],
  "{00:00}又能点": ["New pops at {00:00}", "Neue Plopps um {00:00}"],
  没有购买次数了: ["No more for today", "Für heute ist Schluss"],
} satisfies Texts;
