/*
 * Defines the text style `leaf` and merges its type into the engine's `TextStyles`.
 */
import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const styles = defineStyles({
  /** The month, on the calendar. */
  leaf: { font: NUMBERS, size: 76, fill: INK },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
