import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** On the kitchen's timer. */
  fightTime: { font: NUMBERS, size: 38, fill: INK },

  /** After a fight: who did how much of it. */
  verdict: { font: WORDS, size: 38, fill: INK },
  onWall: { font: NUMBERS, size: 32, fill: INK },
  bestOnWall: { font: NUMBERS, size: 38, fill: INK },
  /** Written with a crayon. */
  selfie: { font: WORDS, size: 22, fill: "#D9342B" },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
