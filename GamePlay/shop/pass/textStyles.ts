import { defineStyles, type TextStyle } from "#engine/textStyles";
import { INK, NUMBERS } from "#uikit/textStyles";

const number = (size: number, fill: string, color: string, width: number): TextStyle => ({
  font: NUMBERS,
  size,
  fill,
  outline: { color, width },
});
/** Numbers on the pieces of a skewer, on melons and on the star of a great prize: reached, and ahead. */
const styles = defineStyles({
  stepDone: number(46, "#FFFFFF", INK, 11),
  stepRaw: number(42, "#FFFDF2", "#8A6E5C", 10),
  melonDone: number(46, "#FFFFFF", "#17501A", 10),
  melonRaw: number(40, "#FFFFFF", "#7C8F4B", 9),
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
