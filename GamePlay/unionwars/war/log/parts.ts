/*
 * Describes one fighter's half of a logged fight, built for either side from the same numbers.
 * `LogSide` fills it, and the log's prefab places one of each side in a row.
 */
import { box, col, label, row, sprite } from "#engine/prefab";
import { playerHead } from "#uikit/pieces";

/** Whoever fought: what post they hold, and what the fight has brought their guild. */
export const logSideKids = (side: "left" | "right") => {
  // Computed keys mirror the layout: for “left” the texts get left 110 and right 0 and align to
  // the start, for “right” the two are swapped and they align to the end.
  const far = side === "left" ? "right" : "left";
  return {
    head: playerHead({ [side]: 0, top: 14, w: 96, h: 96 }),
    result: sprite("", { [side]: -6, top: 88, w: 38, h: 38 }),
    _about: col(
      { [side]: 110, [far]: 0, top: 8, gap: 2, align: side === "left" ? "start" : "end" },
      {
        name: label("", "body", { w: 186, align: side, fit: "shrink" }),
        _power: row(
          { h: 34, gap: 2 },
          { _bolt: sprite("tex/ui/icon/power", { w: 32, h: 33 }), power: label("", "sideValue") },
        ),
        _post: row(
          { h: 42, gap: 10 },
          {
            pill: box({ pic: "tex/war/post/3", h: 42 }, { _pad: row({ pad: 10 }, { post: label("", "tinyLight") }) }),
            points: label("", "gain"),
          },
        ),
      },
    ),
  };
};
