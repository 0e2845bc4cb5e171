// The board on which a team is put together: its stage, and below it everybody who could stand there.
import type { Place } from "#engine/data";
import { box, col, label, list, piece, prefab, row, sprite } from "#engine/prefab";
import { button, chip, emptyList, heroFace, several, squareButton } from "#uikit/pieces";

const STAGE = { w: 720, h: 852 };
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
          { h: 28, gap: 4 },
          { camp: sprite("", { w: 28, h: 28 }), job: sprite("", { w: 28, h: 28 }), level: label("", "seatLevel") },
        ),
      },
    ),
  }),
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

const pennant = () =>
  box(
    { w: 92, h: 108 },
    {
      cloth: sprite("tex/ui/formation/pennant"),
      camp: sprite("", { w: 44, h: 44, top: 12 }),
      count: label("", "levelOnCard", { top: 48 }),
    },
  );

export const stageKids = {
  _street: sprite("tex/scene/team", { top: 0 }),
  beams: sprite("tex/ui/formation/beams", { hidden: true }),
  pennants: several({ left: 16, top: 190, gap: 6 }, pennant()),
  gun: sprite("", { left: 298, top: 238 }),
  pigeon: sprite("tex/ui/formation/pigeon", { left: 340, top: 196 }),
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
  // Whoever hangs from the player's finger.
  hanging: box({ w: 0, h: 0, hidden: true }, { held: sprite("") }),
};

// ---- everybody who could stand there
const COLUMNS = 5;
const HERO = { w: 128, h: 142 };
const POWER = 30;
export const heroCell = (powers: boolean) =>
  box(
    { w: HERO.w, h: HERO.h + (powers ? POWER : 0) },
    {
      ring: sprite("tex/ui/cell/chosen", { left: 1, right: 1, top: -5, h: 126, hidden: true }),
      face: heroFace({ w: 108, h: 108, top: 4 }),
      tick: sprite("tex/ui/mark/tick", { w: 50, h: 50, left: -4, top: -3, hidden: true }),
      name: label("", "tiny", { w: 126, top: 112, fit: "shrink" }),
      strength: row(
        { top: 139, gap: 2, hidden: !powers },
        { _bolt: sprite("tex/ui/icon/power", { w: 28, h: 28 }), power: label("", "seatLevel") },
      ),
    },
  );
const campTab = () =>
  box(
    { w: "fill", h: 56 },
    {
      tile: box({ w: "fill", h: "fill" }, {}),
      icon: sprite("", { w: 48, h: 48 }),
      word: label("", "tabOn", { left: 6, right: 6, fit: "shrink" }),
    },
  );
/** `room`: what stands at the end of the tabs needs it. */
export const heroPickerKids = (powers: boolean, room: number) => ({
  _track: box(
    { pic: "tex/ui/tab/track", left: 0, right: room, top: 0, h: 68 },
    { tabs: several({ left: 6, right: 6 }, campTab()) },
  ),
  lines: list({ left: -12, right: -12, top: 66, bottom: 0, columns: COLUMNS, gap: 6, pad: 5 }, heroCell(powers)),
  none: emptyList({ top: 80, bottom: 0 }),
});
/** Heroes to choose from, by their camps; `powers`: with how strong each would be. */
export const heroPicker = ({ powers = false, room = 0, ...o }: Place & { powers?: boolean; room?: number }) =>
  piece("HeroPicker", o, heroPickerKids(powers, room));

export const board = () =>
  prefab(
    "formationView",
    { w: "fill", h: "fill" },
    {
      // The stage begins at the upper edge of the screen, wherever the board does.
      whole: box(
        { left: 0, right: 0, top: 0, bottom: 0 },
        {
          stage: piece("BoardStage", { ...STAGE, top: 0 }, stageKids),
          reset: button("", { size: "S", color: "second", w: 190, right: 16, top: 190, hidden: true }),
          _panel: box(
            { pic: "tex/ui/panel/panel", left: 12, right: 12, top: STAGE.h, bottom: 4 },
            {
              heroes: heroPicker({ left: 16, right: 16, top: 28, bottom: 8, room: 88 }),
              seated: squareButton("tex/ui/mark/tick", { small: true, color: "second", right: 16, top: 24 }),
            },
          ),
          _sign: row(
            { pic: "tex/ui/panel/sign", top: STAGE.h - 50, h: 78, w: 340, gap: 12 },
            { _word: label("布阵", "light", { y: 3 }), power: chip({ w: 190, y: 3 }) },
          ),
        },
      ),
    },
  );
