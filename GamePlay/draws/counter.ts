// The counter at the foot of a draw: what is tapped lies in reach of the thumb.
import { box, type Kids, label, type Names, type Spec } from "#engine/prefab";
import type { Box } from "#engine/Sprite";
import { costButton } from "#uikit/pieces";

export const counter = <K extends Kids>(k: K): Spec<Box, Names<K>> =>
  box(
    { w: 704, h: 270 },
    { _paper: box({ pic: "tex/ui/panel/panel", left: 0, right: 0, top: 0, bottom: 6 }, {}), ...k },
  ) as Spec<Box, Names<K>>;

/** Over each button stands what matters for it. */
export const twoButtons = () => ({
  ones: label("", "side", { left: 16, w: 328, top: 92, fit: "shrink" }),
  tens: label("", "side", { right: 16, w: 328, top: 92, fit: "shrink" }),
  one: costButton({ left: 16, top: 128, w: 328, h: 109 }),
  ten: costButton({ right: 16, top: 128, w: 328, h: 109 }),
});
