/*
 * Keeps a full-size place for a board between the tiled ground and the awning.
 */
import { holder, prefab, sprite } from "#engine/prefab";
import { awning } from "#uikit/pieces";

export default prefab(
  "formationView",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
    place: holder({ w: "fill", h: "fill" }),
    _roof: awning(),
  },
);
