import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, WORDS } from "#uikit/textStyles";

const styles = {
  /** On the banner. */
  round: { font: WORDS, size: 76, fill: "#FFFFFF", outline: { color: INK, width: 14 } },
} satisfies Record<string, TextStyle>;

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
defineStyles(styles);
