/*
 * Lays out the dialog about a hero's exclusive item: picture, name, stars and power on top, then
 * stats, skills and one button. Title and texts are empty here because ExclusiveDetailDialog fills
 * them at run time through the keys used below, so a renamed key must change there too.
 */
import { box, col, label, row, sprite } from "#engine/prefab";
import { button, dialog, stars } from "#uikit/pieces";
import { itemSkills, itemStats } from "./parts";

export default dialog(
  "exclusive",
  "",
  {
    _thing: row(
      { w: "fill", h: 150, gap: 24 },
      {
        _cell: box(
          { w: 150, h: 150 },
          { tile: sprite("tex/ui/cell/4", { w: 150, h: 155 }), thing: sprite("", { w: 136, h: 136, y: 2 }) },
        ),
        _about: col(
          { w: "fill", gap: 10, align: "start" },
          {
            name: label("", "q4", { w: "fill", align: "left", fit: "shrink" }),
            stars: stars({ size: "L" }),
            _power: row(
              { gap: 4 },
              { _bolt: sprite("tex/ui/icon/power", { w: 40, h: 40 }), power: label("", "value") },
            ),
          },
        ),
      },
    ),
    stats: itemStats(),
    skills: itemSkills(),
    action: button("", { size: "L" }),
  },
  "explain",
);
