// The best guilds stand on pancakes, as many as their place is worth.
import type { Place } from "#engine/data";
import { box, piece, sprite } from "#engine/prefab";
import { figure, unionBadge } from "#uikit/pieces";
import { scorePlateKids, wobble } from "../../../social/ranks/parts";

const TABLE = 640;
const pile = (place: 1 | 2 | 3, x: number, top: number) =>
  piece("Scoop", { left: x - 115, top, w: 230, h: TABLE - top, clips: wobble } as Place, {
    ball: sprite(`tex/war/pile/${place}`, { bottom: 0 }),
    who: figure({ top: 0, w: 200, h: 190 }),
    badge: unionBadge(150, { top: 30, hidden: true }),
  });
const plate = (place: number, x: number) =>
  piece("ScorePlate", { left: x - 114, top: TABLE + 14, w: 228, h: 92 }, scorePlateKids(place));

/** 720 by 766. */
export const pancakes = (o: Place = {}) =>
  box(
    { w: 720, h: 766, ...o },
    {
      _sky: sprite("tex/war/breakfast", { left: 0, top: 0 }),
      scoop1: pile(1, 360, 176),
      scoop2: pile(2, 122, 284),
      scoop3: pile(3, 598, 356),
      _table: sprite("tex/war/table", { left: 0, top: TABLE - 6, w: 720, h: 132 }),
      plate2: plate(2, 122),
      plate3: plate(3, 598),
      plate1: plate(1, 360),
    },
  );
