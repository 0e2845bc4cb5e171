import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const styles = {
  /** On plates of gold, silver and bronze. */
  plateNumber: { font: NUMBERS, size: 24, fill: INK },
} satisfies Record<string, TextStyle>;

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
defineStyles(styles);
