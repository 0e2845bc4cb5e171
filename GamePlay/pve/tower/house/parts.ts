// The tower from outside: floors that wait in the dusk, the next one with its lights on, and blinds where work is over.
import type { Clips } from "#engine/clip";
import type { Place } from "#engine/data";
import { box, label, list, piece, row, sprite } from "#engine/prefab";
import { breath } from "#uikit/breath";
import { figure, several } from "#uikit/pieces";

export const FLOOR = 192;
/** From the lower edge of the screen: the lit room, and its height with both ceilings. */
export const [GROUND, LIT] = [412, 264];
/** How far the house sinks when a floor is done. */
const STEP = LIT - 20;

const plate = <N extends "" | "next">(next: N) =>
  row({ pic: "tex/ui/pill/night", right: 18, top: 12, h: 40, pad: 14, gap: 8 }, {
    [`${next}level`]: label("", "price"),
    [`${next}name`]: label("", "tinyLight", { fit: "shrink" }),
  } as Record<`${N}level` | `${N}name`, ReturnType<typeof label>>);

/** Now and then it can hardly wait. */
const hop: Clips = {
  hop: {
    loop: true,
    tracks: {
      "": {
        y: [
          [0, 0],
          [3, 0],
          [3.2, 26, "quadOut"],
          [3.4, 0, "quadIn"],
          [3.52, 9, "quadOut"],
          [3.64, 0, "quadIn"],
          [4, 0],
        ],
      },
    },
  },
};
const bucket = <N extends string>(name: N, o: Place) =>
  box({ w: 200, h: 186, clips: hop, play: "hop", ...o }, { [name]: sprite("tex/tower/bucket") } as Record<
    N,
    ReturnType<typeof sprite>
  >);

const floor = box(
  { w: "fill", h: FLOOR },
  {
    wall: sprite("", { w: "fill", h: "fill" }),
    prize: box({ w: "fill", h: "fill" }, { _prize: bucket("bucket", { bottom: -2, x: 4 }) }),
    tenant: figure({ left: 228, w: 190, h: 126, bottom: 12 }),
    lift: box(
      { left: 34, bottom: 24, w: 88, h: 88 },
      { disc: sprite("tex/tower/floor"), number: label("", "levelOnCard") },
    ),
    sign: plate(""),
  },
);

/** Where it stands when its block is done, and seconds until it can hold no longer. */
export const BUCKET = { x: 176 };
export const SQUEEZE = 0.4;
const opening: Clips = {
  burst: {
    tracks: {
      _box: {
        scaleX: [
          [0, 1],
          [SQUEEZE, 1.2, "quadIn"],
          [SQUEEZE + 0.1, 0.85, "quadOut"],
          [SQUEEZE + 0.3, 1, "backOut"],
        ],
        scaleY: [
          [0, 1],
          [SQUEEZE, 0.75, "quadIn"],
          [SQUEEZE + 0.1, 1.25, "quadOut"],
          [SQUEEZE + 0.3, 1, "backOut"],
          [SQUEEZE + 0.6, 1],
        ],
      },
    },
  },
};

const moves: Clips = {
  breathe: {
    loop: true,
    tracks: { hero1: breath(0.2, 3), hero2: breath(0.7, 3), hero3: breath(0, 3), enemy: breath(1, 3) },
  },
  /** The team steps out of the lift, and the lights go on. */
  arrive: {
    tracks: {
      night: {
        opacity: [
          [0, 200],
          [0.45, 200],
          [0.6, 0],
          [0.66, 140],
          [0.75, 0],
        ],
      },
      team: {
        x: [
          [0, -150],
          [0.5, -150],
          [0.9, 0, "backOut"],
        ],
        opacity: [
          [0, 0],
          [0.5, 0],
          [0.6, 255],
        ],
      },
    },
  },
};
/** Work is over here; then the house sinks by a floor. */
const wayUp: Clips = {
  close: {
    tracks: {
      blind: {
        scaleY: [
          [0, 0],
          [0.3, 1, "quadIn"],
        ],
      },
    },
  },
  sink: {
    tracks: {
      "": {
        y: [
          [0, STEP],
          [0.5, 0, "quadInOut"],
        ],
      },
    },
  },
};

export const houseKids = {
  // Shows while the house above it sinks.
  below: sprite("tex/tower/below", { w: "fill", h: GROUND + STEP + 8, bottom: 0, tiled: true }),
  all: box(
    { w: "fill", h: "fill", clips: wayUp },
    {
      floors: list({ w: "fill", h: FLOOR, bottom: GROUND + LIT }, floor),
      next: box(
        { w: "fill", h: LIT, bottom: GROUND, clips: moves, play: "breathe" },
        {
          room: sprite("tex/tower/room/lit", { w: "fill", h: "fill" }),
          box: box(
            { w: "fill", h: "fill", hidden: true, clips: opening },
            { _prize: bucket("_box", { bottom: 22, ...BUCKET }) },
          ),
          enemy: figure({ right: 40, w: 190, h: 176, bottom: 24 }),
          team: box(
            { w: "fill", h: "fill" },
            {
              hero1: figure({ left: 16, w: 150, h: 150, bottom: 28 }),
              hero2: figure({ left: 116, w: 150, h: 156, bottom: 24 }),
              hero3: figure({ left: 226, w: 170, h: 176, bottom: 20 }),
            },
          ),
          nextSign: plate("next"),
          night: sprite("tex/ui/panel/shade", { left: 13, right: 13, top: 24, bottom: 24, opacity: 0 }),
          blind: sprite("tex/tower/blind", { left: 0, w: 632, h: 220, top: 24, scale: 1, hidden: true }),
        },
      ),
    },
  ),
};
export const house = (o: Place = {}) => piece("House", { w: 632, ...o }, houseKids);

const stop = box({ w: 70, h: 66 }, { face: sprite("tex/tower/stop/next"), at: label("", "levelOnCard", { y: 2 }) });
/** The lift's buttons, the lowest floor below. */
export const liftKids = { stops: several({ dir: "col", gap: 0 }, stop) };
export const lift = (o: Place = {}) =>
  piece("Lift", { pic: "tex/tower/strip", dir: "col", pad: 11, w: 72, ...o }, liftKids);
