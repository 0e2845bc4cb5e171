import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** On the card before a seat; names take the colour of their quality. */
  seatName: { font: WORDS, size: 22, fill: INK },
  seatLevel: { font: NUMBERS, size: 22, fill: "#7A5A3E" },
  /** What opens a closed seat. */
  seatClosed: { font: WORDS, size: 22, fill: "#5B4A3A" },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
