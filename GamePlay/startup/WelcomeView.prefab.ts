/*
 * Lays out the street across the whole screen, the team before it, and on top a layer with the
 * sign and `server`, which WelcomeView fills.
 */
import { box, label, mask, prefab, sprite } from "#engine/prefab";
import { sign } from "#uikit/pieces";

export default prefab(
  "lc",
  { w: "fill", h: "fill" },
  {
    _scene: mask({ left: 0, right: 0, top: 0, bottom: 0 }, { _street: sprite("lc/street") }),
    _team: sprite("lc/team", { y: -88 }),
    _top: box(
      { left: 0, right: 0, top: 0, bottom: 0, safe: true },
      { _sign: sign("", { top: 60 }), server: label("", "scene", { top: 160 }) },
    ),
  },
);
