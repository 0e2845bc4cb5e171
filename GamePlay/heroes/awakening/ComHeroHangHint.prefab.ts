/*
 * Lays out the bubble that ComHeroHangHint fills: a title, a list of gains, a line and a list of
 * stages. Both lists hold one row as a pattern, with its texts left empty.
 */
import { col, label, row, sprite } from "#engine/prefab";
import { hintBubble, several } from "#uikit/pieces";

/**
 * In a stage's row the flame, the gift and two gaps take 30 + 250 + 24 = 304; the stage's name
 * gets the rest and shrinks to fit.
 */
export default hintBubble("common", {
  _pad: col(
    { w: 500, pad: 28, gap: 16 },
    {
      _title: label("这锅菜的功劳", "heading", { w: "fill", fit: "shrink" }),
      gains: several(
        { dir: "col", w: "fill", gap: 6 },
        row(
          { w: "fill", gap: 12 },
          { what: label("", "side", { w: "fill", align: "left", fit: "shrink" }), value: label("", "gain") },
        ),
      ),
      _line: sprite("tex/ui/panel/line", { w: "fill", h: 4 }),
      stages: several(
        { dir: "col", w: "fill", gap: 8 },
        row(
          { w: "fill", h: 40, gap: 12 },
          {
            flame: sprite("", { w: 30, h: 36 }),
            stage: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
            brings: label("", "side", { w: 250, align: "right", fit: "shrink" }),
          },
        ),
      ),
    },
  ),
});
