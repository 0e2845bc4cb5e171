import type { Texts } from "#content/texts";

/** Where players choose their language. What it says in each language itself stands in GamePlay/shell/language. */
export default {
  店长英雄: ["Popcorn Street", "Popcorn Street"],
  语言: ["Language", "Sprache"],
  "这台设备记不住语言，先不换了": ["This device can’t keep a language.", "Dieses Gerät merkt sich keine Sprache."],
} satisfies Texts;
