/*
 * Lays out the city screen as a tree of nested pieces with fixed places and sizes; CityBuildView
 * fills it and gives it behaviour. `area` and `near` share the same full space and take turns: the
 * map scrolls in the first, the close look at one street stands in the second, which starts
 * hidden. `map`, `scene` and `panel` are empty holders that get their content at run time.
 */
import { box, holder, label, mask, prefab, rich, row, scroll, sprite } from "#engine/prefab";
import { backButton, bubble, button, redDot, squareButton, textBar } from "#uikit/pieces";
import { MAP_HEIGHT } from "./map/places";

/**
 * Nested pieces are reached flat from the view, as in `ui.scene` or `ui.fans`, so a name has to
 * stay unique in the whole tree, and renaming one breaks the view.
 */
export default prefab(
  "cityBuild",
  { w: "fill", h: "fill" },
  {
    _grass: box({ pic: "tex/city/grass", w: "fill", h: "fill" }, {}),
    area: scroll({ w: "fill", h: "fill" }, { map: holder({ w: 720, h: MAP_HEIGHT }) }),
    near: box(
      { w: "fill", h: "fill", hidden: true },
      {
        _low: box({ pic: "tex/city/grass", w: "fill", h: "fill" }, {}),
        _sky: mask({ w: "fill", h: "fill" }, { _dawn: sprite("tex/city/sky", { bottom: 660 }) }),
        _safe: box({ w: "fill", h: "fill", safe: true }, { scene: holder({ w: 0, h: 0, bottom: 662 }) }),
      },
    ),
    panel: holder({ w: "fill", h: "fill" }),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        ranks: squareButton("tex/ui/icon/rank", { small: true, color: "second", right: 100, top: 0 }),
        feats: squareButton("tex/ui/icon/feats", { small: true, color: "second", right: 16, top: 0 }),
        people: box(
          { left: 16, top: 64, w: 300, h: 52 },
          {
            fans: textBar({ left: 8, w: 292, size: "L", color: "main" }),
            heart: sprite("tex/ui/icon/fans", { left: -4, w: 58, h: 58 }),
            fansRed: redDot({ right: -8, top: -8 }),
          },
        ),
        guide: bubble(
          { left: 96, right: 24, h: 116, hidden: true },
          {
            who: sprite("", { left: -84, w: 92, h: 92 }),
            speaker: label("", "side", { left: 24, top: 12, w: 300, align: "left", fit: "shrink" }),
            told: rich("", { left: 24, right: 20, top: 42, style: "body" }),
          },
        ),
        _foot: row(
          { left: 16, right: 16, bottom: 8, h: 109, gap: 16 },
          {
            close: backButton(),
            crew: button("派遣", { color: "second", w: 192, icon: "tex/ui/heroIcon/courier" }),
            claim: button("一键领取", { color: "good", size: "L", w: "fill" }),
          },
        ),
      },
    ),
  },
);
