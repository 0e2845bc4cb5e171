import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const styles = {
  /** On the banner. */
  round: { font: WORDS, size: 76, fill: "#FFFFFF", outline: { color: INK, width: 14 } },
  /** On a plate of gold, and on one that is cleaned out. */
  teamLeft: { font: NUMBERS, size: 26, fill: INK },
  teamBeaten: { font: NUMBERS, size: 26, fill: "#6A6256" },
} satisfies Record<string, TextStyle>;

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
defineStyles(styles);
