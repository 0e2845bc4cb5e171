import { box, label, row, sprite } from "#engine/prefab";
import { closeButton, costButton, itemCell, several, sign } from "#uikit/pieces";
import { atDawn, storey, tenant } from "../parts";

/** What the next level changes: before and after. */
const change = box(
  { w: 600, h: 54 },
  {
    icon: sprite("", { left: 0, w: 44, h: 44 }),
    name: label("", "side", { left: 56, w: 160, align: "left", fit: "shrink" }),
    now: label("", "value", { right: 236, w: 160, align: "right", fit: "shrink" }),
    _arrow: sprite("tex/ui/mark/up", { right: 186, angle: -90 }),
    next: label("", "gain", { right: 0, w: 176, align: "right", fit: "shrink" }),
  },
);
const price = box(
  { w: 134, h: 118 },
  {
    item: itemCell({ top: 0, w: 80, h: 80 }),
    amount: label("", "sideValue", { bottom: 0, w: 132, fit: "shrink" }),
  },
);

const HOUSE = 372;
/** Where the floors with writing end, the entrance begins, and how high those in between are. */
const [BUILT, ENTRANCE, FLOOR] = [654, 290, 150];
/** So many plain floors fit on a screen. */
export const floorsOn = (screen: number): number =>
  Math.max(Math.floor((screen - HOUSE - BUILT - ENTRANCE) / FLOOR), 0);

export default atDawn({
  _house: box(
    { w: 698, top: HOUSE, bottom: -60 },
    {
      _wall: box({ pic: "tex/city/wall", w: 698, top: 20, bottom: 0 }, {}),
      _next: storey(
        { top: 0, h: 470 },
        {
          _levels: row(
            { top: 34, h: 62, gap: 34 },
            {
              _now: box({ pic: "tex/ui/pill/label", h: 50 }, { _p: row({ pad: 20 }, { level: label("", "chip") }) }),
              _arrow: sprite("tex/ui/mark/up", { angle: -90, scale: 1.6 }),
              _then: box({ pic: "tex/city/hot", h: 62 }, { _p: row({ pad: 26 }, { levelNext: label("", "heading") }) }),
            },
          ),
          changes: several({ dir: "col", top: 104, gap: 2 }, change),
          why: label("", "warning", { top: 280, w: 600, fit: "shrink" }),
          costs: several({ left: 42, top: 318, gap: 0 }, price),
          upgrade: costButton({ right: 46, top: 316, w: 330, h: 101 }),
        },
      ),
      windows: several(
        { dir: "col", top: BUILT, bottom: ENTRANCE, gap: 0 },
        box({ w: 680, h: FLOOR }, { _windows: sprite("tex/city/windows") }),
      ),
      _entrance: sprite("tex/city/entrance", { bottom: 50 }),
      _crew: storey(
        { top: 458, h: 196 },
        { crew: several({ top: 42, gap: 24 }, box({ w: 180, h: 124 }, { _t: tenant() })) },
      ),
    },
  ),
  _floor: sprite("tex/city/newFloor", { left: 70, top: 120 }),
  _digger: sprite("tex/city/digger", { right: -12, top: 48, scale: 0.9 }),
  _sign: sign("", { top: 0 }),
  close: closeButton({ right: 20, top: 2 }),
});
