/*
 * Defines the style of the badge's number and merges its name into the engine's TextStyles type.
 */
import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const styles = defineStyles({
  /** On the badge. */
  masterLevel: { font: NUMBERS, size: 66, fill: "#FFFFFF", outline: { color: INK, width: 13 } },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
