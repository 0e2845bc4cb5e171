import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const styles = {
  /** Gold that the running stage has brought, also while it counts double. */
  gainOnTop: { font: NUMBERS, size: 24, fill: "#A6FF8A" },
  hotGainOnTop: { font: NUMBERS, size: 24, fill: "#F9D759" },
  stageName: { font: WORDS, size: 26, fill: "#FFFFFF", outline: { color: INK, width: 7 } },
} satisfies Record<string, TextStyle>;

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
defineStyles(styles);
