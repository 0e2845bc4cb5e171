import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const styles = defineStyles({
  /** On plates of gold, silver and bronze. */
  plateNumber: { font: NUMBERS, size: 24, fill: INK },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
