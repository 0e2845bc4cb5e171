import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, WORDS } from "#uikit/textStyles";

const plate = (outline: string): TextStyle => ({
  font: WORDS,
  size: 30,
  fill: "#FFFFFF",
  outline: { color: outline, width: 7 },
});
const styles = defineStyles({
  /** The names of suits and groups, on a plate of their quality. */
  shelf4: plate("#4A1E78"),
  shelf5: plate("#6B3A05"),
  shelf6: plate("#6B130E"),
  shelf7: plate("#3B1D66"),
  /** Of a burst: it says what it sounds like. */
  click: { font: WORDS, size: 40, fill: "#FFFFFF", outline: { color: "#8E1B14", width: 11 } },
  /** Names of treasures by quality, small; and of those that sleep. */
  wonder4: { font: WORDS, size: 22, fill: "#7A35BF" },
  wonder5: { font: WORDS, size: 22, fill: "#A35C00" },
  wonder6: { font: WORDS, size: 22, fill: "#C2281F" },
  wonder7: { font: WORDS, size: 22, fill: "#8A3CC0" },
  wonderOff: { font: WORDS, size: 22, fill: "#7A6F66" },
  snore: { font: WORDS, size: 30, fill: "#FFFFFF", outline: { color: INK, width: 7 } },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
