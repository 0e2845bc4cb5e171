/*
 * Lays out the hosts of the dialogs in a grid, then two stalls with goods, a chalkboard and a
 * menu. The hosts are finished here; the heap, plates, board and menu get their contents from the
 * view.
 */
import { box, col, grid, label, prefab, scroll, sprite } from "#engine/prefab";
import { chalkboard, type HostName, heap, menu, plates } from "#uikit/pieces";
import { stallKids } from "../uikit/parts/hosts";

/**
 * One name gives both pictures and the label: `ask` takes `askBoard` and `ask`. Both fill the same
 * box, so they must be drawn to the same frame to fit together.
 */
const host = (name: HostName) =>
  col(
    { gap: 0 },
    {
      _host: box(
        { w: 228, h: 158 },
        {
          _board: sprite(`tex/ui/host/${name}Board`, { w: "fill", h: "fill" }),
          _who: sprite(`tex/ui/host/${name}`, { w: "fill", h: "fill" }),
        },
      ),
      _name: label(name, "heading"),
    },
  );
/**
 * Shared, so both stalls have the same size.
 */
const window = { w: 682, h: 276 };

export default prefab(
  "showcase",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
    _scroll: scroll(
      { left: 0, right: 0, top: 36, bottom: 48, pad: 16, gap: 20, dir: "col" },
      {
        _hosts: grid(
          3,
          { gap: 0 },
          {
            _ask: host("ask"),
            _warn: host("warn"),
            _sell: host("sell"),
            _proud: host("proud"),
            _sorry: host("sorry"),
            _busy: host("busy"),
          },
        ),
        _counter: box(window, stallKids("counter", undefined, { heap: heap() })),
        _belt: box(window, stallKids("belt", undefined, { plates: plates() })),
        board: chalkboard(),
        menu: menu(),
      },
    ),
  },
);
