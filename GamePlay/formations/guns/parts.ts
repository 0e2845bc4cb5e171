// Main guns: on their carts, and in the list from which one is chosen.
import type { Place } from "#engine/data";
import { box, col, label, list, piece, row, sprite } from "#engine/prefab";
import { button, heroFace, slip, stars, textBar } from "#uikit/pieces";

/** Pictures of what flies have wide empty edges. */
const [SHOT, AMMO] = [270, 190];
/**
 * The gun and the pigeon share a box without size, so GunCart can roll, tilt and squash them as
 * one. The shot stands beside that box: the recoil of the cart then doesn't bend its flight. Both
 * the pigeon and the shot stay hidden until GunCart shows them.
 */
export const gunCartKids = {
  rolls: box(
    { w: 0, h: 0 },
    { gun: sprite(""), pigeon: sprite("tex/ui/formation/pigeon", { x: -38, y: 133, hidden: true }) },
  ),
  shot: sprite("", { w: SHOT, h: SHOT, hidden: true }),
};
/** `side`: 1 comes and goes on the right, -1 on the left. `at`: where its shots go, from its middle. */
export const gunCart = ({ side = 1, at, ...o }: Place & { side?: 1 | -1; at: [x: number, y: number] }) =>
  piece("GunCart", { w: 260, h: 270, side, at, ...o } as Place, gunCartKids);

/**
 * The state text and the button share this width, so the rows line up whichever of the two is
 * visible.
 */
const BUTTON = 150;
/**
 * One row, with its texts and most pictures left empty for GunList to fill. The nesting serves the
 * layout only: GunList reaches inner pieces such as `power` or `shot` directly on the cell.
 * `owned` and `parts` are alternatives, of which a row shows one.
 */
export const gunRow = () =>
  box(
    { w: "fill", h: 140 },
    {
      card: row(
        { pic: "tex/ui/panel/card", left: 0, right: 0, top: 6, h: 132, pad: 16, gap: 16 },
        {
          _face: box(
            { w: 104, h: 104 },
            {
              face: heroFace(),
              _ammo: box({ w: 0, h: 0, right: 24, bottom: 16 }, { shot: sprite("", { w: AMMO, h: AMMO }) }),
            },
          ),
          _texts: col(
            { w: "fill", gap: 2, align: "start" },
            {
              name: label("", "q4", { w: "fill", align: "left", fit: "shrink" }),
              manners: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
              owned: row(
                { h: 34, gap: 8 },
                {
                  stars: stars({ size: "M" }),
                  strength: row(
                    { gap: 2 },
                    { _bolt: sprite("tex/ui/icon/power", { w: 32, h: 32 }), power: label("", "sideValue") },
                  ),
                },
              ),
              parts: textBar({ w: 210, color: "second" }),
            },
          ),
          _right: col(
            { w: BUTTON, gap: 2 },
            {
              state: label("", "side", { w: BUTTON }),
              elsewhere: label("", "tiny", { fit: "shrink" }),
              use: button("", { size: "S", w: BUTTON }),
            },
          ),
        },
      ),
      ring: sprite("tex/ui/cell/chosen", { left: -4, right: -4, top: 2, h: 138, hidden: true }),
      advised: slip("green", "_advised", "推荐", { left: 8, top: -6 }),
    },
  );

/**
 * A row of 140 and the gap of 4 make the 144 per gun with which FormationChangeDialog sizes its
 * list. Three guns get 3 * 144 + 12 = 444; five would need 732 and are held at 600, so these
 * numbers must change together.
 */
export const gunListKids = { rows: list({ w: "fill", h: "fill", gap: 4, pad: 6 }, gunRow()) };
/**
 * The rows fill whatever height the caller gives.
 */
export const gunList = (o: Place = {}) => piece("GunList", { w: "fill", ...o }, gunListKids);
