import { defineStyles } from "#engine/textStyles";
import { INK, WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** On Catlord's own card. */
  bossCard: { font: WORDS, size: 26, fill: "#FFE483", outline: { color: INK, width: 7 } },
  /** The last line of somebody odd. */
  said: { font: WORDS, size: 32, fill: INK },
  /** Bursts out when a menu is complete. */
  combo: { font: WORDS, size: 40, fill: "#FFF3A8", outline: { color: "#8E1B14", width: 10 } },
  /** Names of blessings on their cards, by quality. */
  treat3: { font: WORDS, size: 26, fill: "#285FA6" },
  treat4: { font: WORDS, size: 26, fill: "#7A35BF" },
  treat5: { font: WORDS, size: 26, fill: "#A35C00" },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
