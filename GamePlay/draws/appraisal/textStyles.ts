/*
 * Defines two text styles and merges their names into the engine's `TextStyles`, so that the type
 * checker accepts them wherever styles are named.
 */
import { defineStyles } from "#engine/textStyles";
import { WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  bang: { font: WORDS, size: 62, fill: "#FFFFFF", outline: { color: "#8E1B14", width: 16 } },
  /** What ten would cost one by one. */
  wasPrice: { font: WORDS, size: 24, fill: "#FFE9B0", outline: { color: "#6B3A05", width: 6 } },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
