import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const styles = {
  /** On the kitchen's timer. */
  fightTime: { font: NUMBERS, size: 38, fill: INK },
} satisfies Record<string, TextStyle>;

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
defineStyles(styles);
