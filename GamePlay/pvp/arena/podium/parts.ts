// The best three on their steamers, or on whatever else is high.
import type { Picture } from "#content/pictures.gen";
import type { Place } from "#engine/data";
import { box, label, piece, row, sprite } from "#engine/prefab";
import { breathing } from "#uikit/breath";
import { figure } from "#uikit/pieces";

/** Over the lower edge of the screen: the panels below the podium, and the podium, which the highest panel leaves free. */
export const [PANEL_FOOT, PODIUM_FOOT] = [168, 862];

export const winnerKids = (place: 1 | 2 | 3, stand: Picture) => ({
  steamers: sprite(stand, { w: 240, h: 430 }),
  _place: box(
    { w: "fill", h: "fill", clips: breathing(0.4 * place, 3.4), play: "idle" },
    { who: figure({ left: 0, right: 0, h: 260 }) },
  ),
  medal: box(
    { w: 76, h: 78 },
    { _cap: sprite(`tex/ui/arena/medal${place}`, { w: "fill", h: "fill" }), _n: label(String(place), "levelOnCard") },
  ),
  plate: box(
    { pic: `tex/ui/arena/plate${place}`, left: 12, right: 12, h: 84 },
    {
      name: label("", "body", { left: 12, right: 12, top: 8, fit: "shrink" }),
      _counts: row(
        { left: 8, right: 8, bottom: 12, h: 32, gap: 4 },
        {
          flash: sprite("tex/ui/icon/power", { w: 26, h: 26 }),
          power: label("", "plateNumber"),
          cap: sprite("", { w: 32, h: 33 }),
          score: label("", "plateNumber"),
        },
      ),
    },
  ),
});

export const podiumKids = (stand: Picture) => {
  const winner = (place: 1 | 2 | 3) => piece("Winner", { w: 240, h: "fill" }, winnerKids(place, stand));
  return { second: winner(2), third: winner(3), first: winner(1) };
};
export const podium = (o: Place = {}, stand: Picture = "tex/arena/steamers") =>
  piece("Podium", { w: 720, ...o }, podiumKids(stand));
