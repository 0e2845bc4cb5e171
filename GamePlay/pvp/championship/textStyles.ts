import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const styles = defineStyles({
  /** On the tomato that counts down. */
  timer: { font: NUMBERS, size: 46, fill: INK },
  /** On the leaves of the odds. */
  odds: { font: NUMBERS, size: 54, fill: "#FFFFFF" },
  oddsHigh: { font: NUMBERS, size: 54, fill: "#B9F59E" },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
