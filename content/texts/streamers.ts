import type { Texts } from "#content/texts";

/** Who goes on air for the shop. */
export default {
  吃播小满: ["Munchy Max", "Mampfred"],
  深夜电台老周: ["Late Nate", "Nachthias"],
  砍价女王: ["Bargain Bea", "Rabattina"],
} satisfies Texts;
