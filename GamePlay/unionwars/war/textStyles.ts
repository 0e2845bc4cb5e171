import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const styles = {
  /** What all spies together do. */
  gainBig: { font: NUMBERS, size: 60, fill: INK },
} satisfies Record<string, TextStyle>;

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
defineStyles(styles);
