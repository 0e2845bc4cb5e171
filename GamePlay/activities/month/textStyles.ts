import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const styles = {
  /** The month, on the calendar. */
  leaf: { font: NUMBERS, size: 76, fill: INK },
} satisfies Record<string, TextStyle>;

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
defineStyles(styles);
