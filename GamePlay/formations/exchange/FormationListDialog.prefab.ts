import { box, label, sprite } from "#engine/prefab";
import { bubble, page } from "#uikit/pieces";
import { heroPicker } from "../board/pickerParts";

export default page(
  "formationView",
  {
    // Behind the counter stands whoever would like a break.
    _who: box(
      { w: "fill", h: 156 },
      {
        leaves: sprite("", { w: 302, h: 295, left: -10, top: -46 }),
        _says: bubble(
          { left: 250, right: 28, top: 36, h: 84 },
          {
            _tail: sprite("tex/ui/panel/bubbleTail", { left: -32, angle: -90 }),
            says: label("谁来替我看一会儿？", "heading", { left: 24, right: 24, fit: "shrink" }),
          },
        ),
      },
    ),
    _panel: box(
      { w: "fill", h: "fill" },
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
