import { holder, mask, prefab, sprite } from "#engine/prefab";
import { awning } from "#uikit/pieces";

/** As high as the team's stage with the bench below it. */
export default prefab(
  "formationView",
  { w: "fill", h: "fill" },
  {
    _card: mask(
      { w: 720, h: 1140 },
      {
        _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
        place: holder({ w: "fill", h: "fill" }),
        _roof: awning(),
      },
    ),
  },
);
