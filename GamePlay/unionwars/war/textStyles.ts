import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** What all spies together do. */
  gainBig: { font: NUMBERS, size: 60, fill: INK },

  // On the lit board: the points of whoever leads, those of the other one, and until when it stays dark.
  leads: { font: NUMBERS, size: 76, fill: "#FFE483", outline: { color: INK, width: 14 } },
  trails: { font: NUMBERS, size: 64, fill: "#FFFFFF", outline: { color: INK, width: 14 } },
  soon: { font: WORDS, size: 28, fill: "#FFE9A8" },
  until: { font: NUMBERS, size: 66, fill: "#FFE483", outline: { color: INK, width: 12 } },
  /** On the moon. */
  moonTime: { font: NUMBERS, size: 38, fill: INK },
  /** How it ended. */
  won: { font: WORDS, size: 42, fill: "#FFFFFF", outline: { color: "#6B3A05", width: 10 } },
  lost: { font: WORDS, size: 42, fill: "#FFFFFF", outline: { color: INK, width: 10 } },
  door: { font: WORDS, size: 34, fill: INK },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
