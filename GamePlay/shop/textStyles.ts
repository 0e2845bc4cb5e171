import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  goodsName: { font: WORDS, size: 24, fill: INK },
  /** How many are left, or what must come first. */
  goodsLeft: { font: WORDS, size: 22, fill: "#7A5A3E" },
  stamped: { font: WORDS, size: 30, fill: "#FFE9C2" },
  onParcel: { font: WORDS, size: 24, fill: INK },
  /** On a tier of the lunch carrier. */
  onTier: { font: WORDS, size: 30, fill: "#FFFFFF", outline: { color: INK, width: 8 } },
  /** Days on a calendar's leaf. */
  leafDays: { font: NUMBERS, size: 54, fill: INK },
  /** What a pop brings. */
  gold: { font: NUMBERS, size: 76, fill: INK },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
