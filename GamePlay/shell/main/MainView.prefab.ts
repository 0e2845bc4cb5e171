/*
 * Lays a tiled ground over the whole screen and the battle field upon it.
 */
import { prefab, sprite } from "#engine/prefab";
import { battleField } from "../../battle/screens/parts";

export default prefab(
  "mainView",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
    field: battleField(),
  },
);
