import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, WORDS } from "#uikit/textStyles";

const styles = {
  speech: { font: WORDS, size: 34, fill: INK },
  speaker: { font: WORDS, size: 28, fill: "#FFFFFF", outline: { color: INK, width: 6 } },
} satisfies Record<string, TextStyle>;

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
defineStyles(styles);
