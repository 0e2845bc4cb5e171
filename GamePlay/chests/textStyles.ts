/*
 * Defines the `sneeze` text style and adds its name to the engine's `TextStyles` type.
 */
import { defineStyles } from "#engine/textStyles";
import { WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  sneeze: { font: WORDS, size: 46, fill: "#FFF6D0", outline: { color: "#8E1B14", width: 13 } },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
