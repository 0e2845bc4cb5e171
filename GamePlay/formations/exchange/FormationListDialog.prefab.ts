/*
 * Lays out the page for choosing a replacement: the present hero with a speech bubble behind a
 * counter, and the hero list on a panel in front.
 */
import { box, label, sprite } from "#engine/prefab";
import { bubble, page } from "#uikit/pieces";
import { heroPicker } from "../board/pickerParts";

/**
 * Sizes here are a start: the view replaces the panel's height and places the figure by the number
 * of heroes. Both bubble tails exist, and it shows one of them.
 */
export default page(
  "formationView",
  {
    // Behind the counter stands whoever would like a break: the fewer there are to choose from, the larger.
    _counter: box(
      { w: "fill", h: "fill" },
      {
        leaves: sprite("", { bottom: 0 }),
        asks: bubble(
          { left: 250, right: 28, h: 84 },
          {
            aside: sprite("tex/ui/panel/bubbleTail", { left: -32, angle: -90 }),
            down: sprite("tex/ui/panel/bubbleTail", { left: 150, bottom: -31 }),
            says: label("谁来替我看一会儿？", "heading", { left: 24, right: 24, fit: "shrink" }),
          },
        ),
      },
    ),
    panel: box(
      { w: "fill", h: 900 },
      {
        _paper: box(
          { pic: "tex/ui/panel/panel", left: 12, right: 12, top: 0, bottom: 0 },
          { heroes: heroPicker({ powers: true, left: 16, right: 16, top: 18, bottom: 14 }) },
        ),
      },
    ),
  },
  { bar: false },
);
