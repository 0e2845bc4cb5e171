/*
 * Stacks the screen from back to front: a tiled wall, a column with the page area above a bar 166
 * high, an awning, and a head strip with a clock. The page area starts as an empty holder that
 * `VtuberMainView` hands to its `TabLayers`, along with the two tabs. The clock's label is empty
 * until the countdown writes to it.
 */
import { box, col, holder, label, prefab, row, sprite } from "#engine/prefab";
import { awning, backButton, barTab } from "#uikit/pieces";

export default prefab(
  "vtuber",
  { w: "fill", h: "fill" },
  {
    _wall: sprite("tex/streamers/wall", { w: "fill", h: "fill", tiled: true }),
    _all: col(
      { w: "fill", h: "fill" },
      {
        place: holder({ w: "fill", h: "fill" }),
        _bar: box(
          { pic: "tex/ui/tab/bar", w: "fill", h: 166 },
          {
            close: backButton({ left: 24, top: 24 }),
            _tabs: row({ left: 152, w: 496, top: 0, bottom: 0 }, { people: barTab(), shows: barTab() }),
          },
        ),
      },
    ),
    _roof: awning(),
    _head: box(
      { left: 0, right: 0, top: 0, h: 60, safe: true },
      {
        _wait: box(
          { pic: "tex/ui/pill/chip", right: 12, w: 216, h: 48, top: 0 },
          {
            _row: row(
              { gap: 8, left: 14, right: 14 },
              {
                _clock: sprite("tex/ui/icon/clock", { w: 34, h: 34 }),
                wait: label("", "chip", { w: 150, fit: "shrink" }),
              },
            ),
          },
        ),
      },
    ),
  },
);
