import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const words = (size: number, fill: string, width: number) => ({
  font: WORDS,
  size,
  fill,
  outline: { color: INK, width },
});

const styles = defineStyles({
  /** Names on television sets: on air, off, and on the large ones. */
  onSet: words(24, "#FFFFFF", 6),
  offSet: words(24, "#D8DDF0", 6),
  onBigSet: words(32, "#FFFFFF", 8),
  /** Levels on knobs and keys. */
  knob: { font: NUMBERS, size: 28, fill: INK },
  knobBig: { font: NUMBERS, size: 46, fill: INK },
  key: { font: NUMBERS, size: 32, fill: "#FFFFFF", outline: { color: INK, width: 7 } },
  /** With a felt pen, on cardboard. */
  crate: { font: WORDS, size: 25, fill: "#C2281F" },
  /** What they add to everybody: on a set, and at a feast. */
  setGain: { font: NUMBERS, size: 22, fill: "#FFFFFF", outline: { color: INK, width: 5 } },
  setGainNext: { font: NUMBERS, size: 22, fill: "#A6FF8A", outline: { color: INK, width: 5 } },
  feastNow: { font: NUMBERS, size: 34, fill: "#7A5A3E" },
  feastNext: { font: NUMBERS, size: 44, fill: "#2E8B2B" },
  feast: words(50, "#FFE483", 10),
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
