import { defineStyles } from "#engine/textStyles";
import { INK, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** On the banner. */
  round: { font: WORDS, size: 76, fill: "#FFFFFF", outline: { color: INK, width: 14 } },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
