// The stage on which a team stands.
import { bar, box, col, label, piece, row, sprite } from "#engine/prefab";
import { campGain, campPennants } from "../camps/parts";
import { gunCart } from "../guns/parts";

export const STAGE = { w: 720, h: 852 };
/** Where the middle of each seat's plate is, from the upper left: as the heroes stand on their stall in battle. */
const plates = {
  3: [104, 472],
  4: [614, 472],
  5: [98, 718],
  1: [270, 718],
  2: [442, 718],
  6: [622, 718],
} as const;
const SEAT = { w: 176, h: 272 };
/** The plate's middle from the upper edge of its seat, and from its middle. */
const PLATE = 190;
const GROUND = SEAT.h / 2 - PLATE;

const card = { pic: "tex/ui/formation/card", w: "fill", top: PLATE + 18, h: 64 } as const;
export const seatKids = {
  plate: sprite("tex/ui/formation/plate", { y: GROUND }),
  flash: sprite("tex/ui/formation/plateOpen", { y: GROUND, hidden: true }),
  // It shrinks and grows from the ground.
  stands: box({ w: 0, h: 0, y: GROUND }, { figure: sprite("", { y: 113 }) }),
  lid: sprite("tex/ui/formation/lid", { y: GROUND + 48, hidden: true }),
  arrow: sprite("tex/ui/formation/arrow", { y: GROUND + 44, hidden: true }),
  card: box(card, {
    _lines: col(
      { left: 8, right: 8, top: 5, gap: -3 },
      {
        name: label("", "seatName", { fit: "shrink" }),
        _about: row(
          { h: 28, gap: 2 },
          { camp: sprite("", { w: 27, h: 27 }), job: sprite("", { w: 27, h: 27 }), level: label("", "seatLevel") },
        ),
      },
    ),
  }),
  hp: bar("tex/ui/bar/goodS", { w: 132, h: 18, top: PLATE + 4, back: "tex/ui/bar/troughS", hidden: true }),
  mark: box(
    { pic: "tex/ui/pill/label", top: PLATE - 22, h: 34, hidden: true },
    { _pad: row({ pad: 12 }, { markText: label("", "tinyLight", { fit: "shrink" }) }) },
  ),
  closed: box(
    { ...card, pic: "tex/ui/formation/cardClosed", hidden: true },
    {
      _line: row(
        { left: 8, right: 8, top: 14, gap: 6 },
        { _lock: sprite("tex/ui/mark/lock", { w: 30, h: 30 }), opens: label("", "seatClosed", { fit: "shrink" }) },
      ),
    },
  ),
};
const seat = (n: keyof typeof plates) =>
  piece("BoardSeat", { ...SEAT, left: plates[n][0] - SEAT.w / 2, top: plates[n][1] - PLATE }, seatKids);

export const stageKids = {
  ground: sprite("tex/scene/team", { top: 0 }),
  _cart: sprite("tex/ui/formation/cart", { top: 0 }),
  beams: sprite("tex/ui/formation/beams", { hidden: true }),
  pennants: campPennants({ left: 8, top: 190 }),
  counter: gunCart({ left: 298, top: 238, at: [270, 430] }),
  gunMark: box(
    { pic: "tex/ui/pill/label", left: 348, w: 160, top: 406, h: 34, hidden: true },
    { gunMarkText: label("", "tinyLight", { left: 10, right: 10, fit: "shrink" }) },
  ),
  gunCard: box(
    { ...card, w: 160, left: 348, top: 438 },
    {
      _lines: col(
        { left: 8, right: 8, top: 5, gap: -3 },
        { gunName: label("", "seatName", { fit: "shrink" }), gunLevel: label("", "seatLevel") },
      ),
    },
  ),
  seat5: seat(5),
  seat1: seat(1),
  seat2: seat(2),
  seat6: seat(6),
  // Their cards stay readable behind the tallest hat.
  seat3: seat(3),
  seat4: seat(4),
  campGain: campGain({ left: 10, top: 302 }),
  // Whoever hangs from the player's finger.
  hanging: box({ w: 0, h: 0, hidden: true }, { held: sprite("") }),
};
