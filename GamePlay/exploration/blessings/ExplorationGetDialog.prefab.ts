/*
 * Stacks a line for the menu, the shining card and a hint that a tap closes it, centre stage on
 * the full screen.
 */
import { box, col, label, prefab } from "#engine/prefab";
import { shine } from "#uikit/pieces";
import { blessCard } from "./parts";

export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { gap: 60 },
      {
        suit: label("", "title", { w: 620, fit: "shrink" }),
        _stage: box({ w: 208, h: 400 }, { shine: shine(), card: blessCard() }),
        close: label("随便点一下就关上", "scene", { w: 620, fit: "shrink" }),
      },
    ),
  },
);
