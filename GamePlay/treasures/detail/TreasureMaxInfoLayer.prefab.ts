/*
 * Lays out the preview of a treasure fully grown: portrait, name, stars and level stand fixed, and
 * the sections of effects scroll beneath them.
 */
import { label, row, scroll } from "#engine/prefab";
import { dialog, stars } from "#uikit/pieces";
import { sections, wonder } from "../parts";

export default dialog(
  "treasure",
  "满级预览",
  {
    wonder: wonder({ w: 240, h: 190 }),
    name: label("", "q4", { w: "fill", fit: "shrink" }),
    _grown: row({ gap: 20 }, { stars: stars({ size: "L" }), level: label("", "value") }),
    _does: scroll({ w: "fill", h: 420, dir: "col" }, { does: sections() }),
  },
  "proud",
);
