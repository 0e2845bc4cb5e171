import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** The player's own name. */
  ownName: { font: WORDS, size: 36, fill: INK },
  ownTitle: { font: WORDS, size: 22, fill: "#FFFFFF", outline: { color: "#17501A", width: 5 } },
  /** At night, on a screen that should shine as little as possible. */
  nightClock: { font: NUMBERS, size: 150, fill: "#D9CFE6" },
  night: { font: WORDS, size: 30, fill: "#B9AEC4" },
  nightSmall: { font: WORDS, size: 24, fill: "#8F849C" },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
