import { defineStyles } from "#engine/textStyles";
import { WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** On the rosette, over the level. */
  fairTiny: { font: WORDS, size: 22, fill: "#7A5A3E" },
  /** Counts down to one of the best. */
  fairSure: { font: WORDS, size: 24, fill: "#A35C00" },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
