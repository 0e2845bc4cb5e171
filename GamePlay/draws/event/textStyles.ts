import { defineStyles } from "#engine/textStyles";
import { NUMBERS, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** By how much pieces are multiplied. */
  guestLuck: { font: NUMBERS, size: 42, fill: "#FFFFFF", outline: { color: "#17501A", width: 11 } },
  guestLuckSmall: { font: NUMBERS, size: 32, fill: "#FFFFFF", outline: { color: "#17501A", width: 9 } },
  /** What somebody else has drawn. */
  guestNews: { font: WORDS, size: 22, fill: "#FFE483" },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
