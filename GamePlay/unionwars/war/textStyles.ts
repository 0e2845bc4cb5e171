import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const styles = defineStyles({
  /** What all spies together do. */
  gainBig: { font: NUMBERS, size: 60, fill: INK },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
