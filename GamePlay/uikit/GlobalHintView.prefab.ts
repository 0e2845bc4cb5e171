/*
 * Puts a shade and the holder for hint panels over the whole area.
 */
import { holder, prefab, sprite } from "#engine/prefab";

export default prefab(
  "common",
  { w: "fill", h: "fill" },
  { black: sprite("tex/ui/panel/shade", { w: "fill", h: "fill" }), panels: holder({ w: "fill", h: "fill" }) },
);
