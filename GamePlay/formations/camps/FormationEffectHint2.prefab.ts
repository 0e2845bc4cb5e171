import { box, col, label, list, row, sprite } from "#engine/prefab";
import { divider, heroFace, hintBubble } from "#uikit/pieces";
import { campName, campPennant, tierLines } from "./parts";

export default hintBubble("formationView", {
  _pad: col(
    { w: 560, pad: 26, gap: 10, align: "start" },
    {
      _head: row(
        { w: "fill", gap: 16 },
        {
          pennant: campPennant(),
          _about: col(
            { w: "fill", align: "start", gap: 2 },
            { _name: campName(), tips: label("", "side", { w: "fill", align: "left" }) },
          ),
        },
      ),
      tiers: tierLines(),
      all: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
      _crew: divider("_who", "可选英雄"),
      heroes: list(
        { w: "fill", h: 0, columns: 3, gap: 6 },
        box(
          { w: 165, h: 130 },
          {
            face: heroFace({ w: 96, h: 96, top: 4 }),
            tick: sprite("tex/ui/mark/tick", { w: 48, h: 48, right: 22, top: -2 }),
            who: label("", "tiny", { w: 162, top: 102, fit: "shrink" }),
          },
        ),
      ),
    },
  ),
});
