import { defineStyles } from "#engine/textStyles";
import { WORDS } from "#uikit/textStyles";

const styles = defineStyles({
  /** Who speaks, over the tiles. */
  talker: { font: WORDS, size: 22, fill: "#FFE9A8", outline: { color: "#12394A", width: 6 } },
  /** On the lit tin. */
  tinOn: { font: WORDS, size: 28, fill: "#FFFFFF", outline: { color: "#6B3A05", width: 5.6 } },
});

type Named = typeof styles;
declare module "#engine/textStyles" {
  interface TextStyles extends Named {}
}
