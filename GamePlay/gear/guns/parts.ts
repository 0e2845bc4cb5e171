// A main gun with its stars: what the next one is worth, and how it shoots.
import { box, col, label, row, sprite } from "#engine/prefab";
import { itemCell, several, skillButton, textBar } from "#uikit/pieces";
import { statCard } from "../../heroes/parts";
import { step } from "../../heroes/stages/parts";

const left = { w: "fill", align: "left", fit: "shrink" } as const;

/** Ways of shooting; a tap on its picture shows one. */
export const gunWays = () => several({ dir: "col", w: "fill", gap: 8 }, way());
const way = () =>
  box(
    { w: "fill", h: 118 },
    {
      card: row(
        { pic: "tex/ui/panel/card", w: "fill", h: "fill", pad: 16, gap: 18 },
        {
          skill: skillButton({ w: 92, h: 92 }),
          _texts: col(
            { w: "fill", gap: 2, align: "start" },
            {
              _head: row({ w: "fill", gap: 12 }, { way: label("", "heading", left), from: label("", "bookTaken") }),
              what: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
              more: label("", "skillWorth", left),
            },
          ),
        },
      ),
    },
  );

export const gains = () => several({ w: "fill", columns: 2, gap: 12 }, box({ w: "fill", h: 82 }, { gain: statCard() }));

export const gunSheet = () => ({
  _parts: row(
    { w: "fill", h: 80, gap: 16 },
    {
      chip: itemCell({ w: 80, h: 80 }),
      _have: col(
        { w: "fill", gap: 8, align: "start" },
        { chipName: label("", "side", left), have: textBar({ w: "fill" }) },
      ),
      next: row({ gap: 8 }, { _star: sprite("tex/ui/mark/starL1", { w: 44, h: 44 }), _step: step() }),
    },
  ),
  worth: gains(),
  ways: gunWays(),
  full: box(
    { pic: "tex/ui/panel/inset", w: "fill", h: 64, hidden: true },
    { _joke: label("星星摘满了，天上都不够了", "body", { w: 600, fit: "shrink" }) },
  ),
});
