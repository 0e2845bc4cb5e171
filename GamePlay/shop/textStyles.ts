import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, WORDS } from "#uikit/textStyles";

const styles = {
  goodsName: { font: WORDS, size: 24, fill: INK },
  /** How many are left, or what must come first. */
  goodsLeft: { font: WORDS, size: 22, fill: "#7A5A3E" },
  stamped: { font: WORDS, size: 30, fill: "#FFE9C2" },
} satisfies Record<string, TextStyle>;

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
defineStyles(styles);
