import { defineStyles } from "#engine/textStyles";
import { INK, NUMBERS, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** What a level has brought, over whatever lies below. */
  gainUp: { font: WORDS, size: 28, fill: "#A6FF8A", outline: { color: INK, width: 7 } },
  /** What a skill is worth, in numbers. */
  skillWorth: { font: WORDS, size: 24, fill: "#2E8B2B" },
  /** Levels that an awakening adds. */
  awakening: { font: NUMBERS, size: 32, fill: "#FFFFFF", outline: { color: INK, width: 6 } },
  heroName: { font: WORDS, size: 48, fill: "#FFFFFF", outline: { color: INK, width: 11 } },
  showName: { font: WORDS, size: 44, fill: INK },
  stageStep: { font: NUMBERS, size: 34, fill: "#2E8B2B" },
  stageLater: { font: NUMBERS, size: 34, fill: "#7A5A3E" },
  chipSmall: { font: NUMBERS, size: 26, fill: "#FFFFFF" },
  /** What the handbook adds to everybody. */
  bookShare: { font: NUMBERS, size: 26, fill: "#2E8B2B" },
  bookTaken: { font: WORDS, size: 24, fill: "#2E8B2B" },
  /** On cardboard. */
  applicant: { font: WORDS, size: 25, fill: "#C2281F" },
  /** Below the card of somebody at the last star, or awake. */
  rosterEnd: { font: WORDS, size: 24, fill: "#FFFFFF", outline: { color: INK, width: 6 } },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
