import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** Gold that the running stage has brought, also while it counts double. */
  gainOnTop: { font: NUMBERS, size: 24, fill: "#A6FF8A" },
  hotGainOnTop: { font: NUMBERS, size: 24, fill: "#F9D759" },
  /** On the roof of what has opened. */
  marquee: { font: WORDS, size: 62, fill: "#FFF3A8", outline: { color: INK, width: 11 } },
  bossName: { font: WORDS, size: 24, fill: "#C8302B" },
  stageName: { font: WORDS, size: 26, fill: "#FFFFFF", outline: { color: INK, width: 7 } },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
