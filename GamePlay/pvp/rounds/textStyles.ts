import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** On the banner. */
  round: { font: WORDS, size: 76, fill: "#FFFFFF", outline: { color: INK, width: 14 } },
  /** What a match was worth, on the plate of its side. */
  worthMore: { font: NUMBERS, size: 34, fill: "#D9F7C8", outline: { color: INK, width: 7 } },
  worthLess: { font: NUMBERS, size: 34, fill: "#FFD0C8", outline: { color: INK, width: 7 } },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
