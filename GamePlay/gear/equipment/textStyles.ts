import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const styles = {
  /** On the badge. */
  masterLevel: { font: NUMBERS, size: 66, fill: "#FFFFFF", outline: { color: INK, width: 13 } },
} satisfies Record<string, TextStyle>;

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
defineStyles(styles);
