/*
 * Defines the styles for spoken words and speakers' names, and merges them into the engine's
 * TextStyles by declaration merging.
 */
import { defineStyles } from "#engine/textStyles";
import { INK, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  speech: { font: WORDS, size: 34, fill: INK },
  speaker: { font: WORDS, size: 28, fill: "#FFFFFF", outline: { color: INK, width: 6 } },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
