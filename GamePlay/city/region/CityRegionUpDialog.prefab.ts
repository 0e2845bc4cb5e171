import { box, label, row, sprite } from "#engine/prefab";
import { closeButton, costButton, itemCell, several, sign } from "#uikit/pieces";
import { atDawn, storey, tenant } from "../parts";

/** What the next level changes: before and after. */
const change = box(
  { w: 600, h: 54 },
  {
    icon: sprite("", { left: 0, w: 44, h: 44 }),
    name: label("", "side", { left: 56, w: 220, align: "left", fit: "shrink" }),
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

/** Storeys from above: what changes, who works there, and at the foot what it costs. */
const [NEWS, CREW, PAY] = [446, 196, 226];
/** The digger and its load are above the roof, and plain floors fill what is left. */
const [LOAD, FLOOR, MOST] = [372, 150, 2];
/** Of a screen, above and below what is safe to use. */
const EDGES = 96;
/** What a screen has room for: plain floors, and where the roof is. */
export function built(screen: number): [floors: number, roof: number] {
  const rest = screen - EDGES - LOAD - NEWS - CREW - PAY;
  const floors = Math.min(Math.max(Math.floor(rest / FLOOR), 0), MOST);
  return [floors, LOAD + Math.max(rest - floors * FLOOR, 0)];
}

export default atDawn({
  house: box(
    { w: 698, bottom: -60 },
    {
      _floor: sprite("tex/city/newFloor", { left: 59, top: 120 - LOAD }),
      _digger: sprite("tex/city/digger", { right: -1, top: 48 - LOAD, scale: 0.9 }),
      _wall: box({ pic: "tex/city/wall", w: 698, top: 20, bottom: 0 }, {}),
      _next: storey(
        { top: 0, h: NEWS + 12 },
        {
          _levels: row(
            { top: 36, h: 62, gap: 34 },
            {
              _now: box({ pic: "tex/ui/pill/label", h: 50 }, { _p: row({ pad: 20 }, { level: label("", "chip") }) }),
              _arrow: sprite("tex/ui/mark/up", { angle: -90, scale: 1.6 }),
              _then: box({ pic: "tex/city/hot", h: 62 }, { _p: row({ pad: 26 }, { levelNext: label("", "heading") }) }),
            },
          ),
          changes: several({ dir: "col", top: 108, h: 310, gap: 8 }, change),
        },
      ),
      _crew: storey(
        { top: NEWS, h: CREW + 12 },
        { crew: several({ top: 42, gap: 24 }, box({ w: 180, h: 124 }, { _t: tenant() })) },
      ),
      windows: several(
        { dir: "col", top: NEWS + CREW + 12, gap: 0 },
        box({ w: 680, h: FLOOR }, { _windows: sprite("tex/city/windows") }),
      ),
      _pay: storey(
        { bottom: 60, h: PAY },
        {
          why: label("", "warning", { top: 38, w: 600, fit: "shrink" }),
          costs: several({ left: 42, top: 76, gap: 0 }, price),
          upgrade: costButton({ right: 46, top: 78, w: 330, h: 101 }),
        },
      ),
    },
  ),
  _sign: sign("", { top: 0 }),
  close: closeButton({ right: 20, top: 2 }),
});
