// The phone of whoever runs the shop: its case is a box of popcorn, and the crew sits in it.
import { heroes } from "../characters/cast";
import { type Act, resting } from "../characters/creature";
import { drawCreature, drawPerson, yaws } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import type { Moment } from "../characters/motions";
import { corn } from "../chests/popcorn";
import { C, type Face } from "../colours";
import type { Pictures } from "../pictures";
import { at, clip, type Drawing, line, path, rect } from "../svg";
import { emoji } from "../symbols";
import { text } from "../text";

/**
 * The attributes go to `path` as they are; the round joins keep thick lines from making spikes at
 * sharp corners such as the cat's ears.
 */
const outline = (width = 6) => ({ stroke: C.ink, "stroke-width": width, "stroke-linejoin": "round" });
const someone = (name: keyof typeof heroes, moment: Moment = {}) =>
  drawPerson(heroes[name], moment, yaws.stand, false, true);
/**
 * `act` is laid over the resting pose, so a caller names only what differs.
 */
const bird = (act: Partial<Act>, side: "front" | "side") => drawCreature(pigeon, { ...resting, ...act }, side);

const [W, H, CASE] = [656, 912, 26];
/** Stripes that lean, over all of the phone. */
const stripes = (every: number, wide: number, lean: number, fill: string): string =>
  Array.from({ length: Math.ceil((W + H) / every) + 1 }, (_, i) =>
    path(`M${i * every - lean} 0h${wide}l${lean} ${H}h${-wide}Z`, fill),
  ).join("");
/**
 * Each layer lies within the one before, and its corner radius shrinks by as much as its edge
 * moves in, 64 to 58 and 44 to 38, so the ink rims stay even. `stripes` overruns the phone on
 * purpose and `clip` cuts it: with a lean of H the case's stripes run at 45 degrees. The shadow
 * lies 8 lower, hence the height of H + 8.
 */
const phone = (): Drawing => ({
  svg:
    rect(0, 8, W, H, 64, C.ink, 0.4) +
    rect(0, 0, W, H, 64, C.ink) +
    clip(
      rect(6, 6, W - 12, H - 12, 58, "#000"),
      rect(0, 0, W, H, 0, "#FFF9EA") + stripes(80, 40, H, C.red) + rect(0, H - 18, W, 18, 0, C.ink, 0.25),
    ) +
    rect(CASE, CASE, W - 2 * CASE, H - 2 * CASE, 44, C.ink) +
    clip(
      rect(CASE + 6, CASE + 6, W - 2 * CASE - 12, H - 2 * CASE - 12, 38, "#000"),
      rect(0, 0, W, H, 0, "#BFE0E6") + stripes(64, 32, 400, "#B2D8E0"),
    ) +
    rect(W / 2 - 80, H - 58, 160, 10, 5, C.ink, 0.45),
  w: W,
  h: H + 8,
});

/** Down to where the popcorn hides them; their feet are below the picture, at x. */
const sitting = (w: number, h: number, [x, deep]: [x: number, deep: number], scale: number, who: string): Drawing => ({
  svg: clip(rect(0, 0, w, h, 0, "#000"), at(x, h + deep, who, { scale })),
  w,
  h,
  drawn: { x: -60, y: -60, w: w + 120, h: h + 260 },
});

/**
 * Row 1 has one piece less, starts half a step of 36 further right and is painted later, so it
 * fills the gaps in front of row 0. The heap is 8 wider than the phone.
 */
const heap = (): Drawing => {
  const rows = [0, 1].flatMap((row) =>
    Array.from({ length: 18 - row }, (_, i) => {
      // One number from 0 to 8 drives place, size and turn, so the heap looks loose but is the
      // same each time. For i 1 in row 0 it is 7: x 65, y 31, size 1.015 and turn 280.
      const wild = (i * 7 + row * 5) % 9;
      return corn(26 + i * 36 + row * 18 + (wild % 4), 28 + row * 24 + (wild % 3) * 3, 0.84 + wild / 40, wild * 40);
    }),
  );
  return { svg: rows.join(""), w: 664, h: 80 };
};

/**
 * The minus in the scale mirrors the side view, so the bird faces the other way, around x 262.
 * Popcorn is painted first and the bird may cover it.
 */
const thief = (): Drawing => ({
  svg: `${[
    [20, 116],
    [76, 94],
    [122, 112],
    [168, 88],
  ]
    .map(([x, y], i) => corn(x!, y!, 0.62 + (i % 2) * 0.14, i * 70))
    .join("")}<g transform="translate(262 128) scale(-0.86 0.86)">${bird({ strike: 0.3, open: 0.6 }, "side")}</g>`,
  w: 350,
  h: 150,
});

const fur = "#F2A248";
const parcel = (): Drawing => ({
  svg:
    `<ellipse cx="60" cy="60" rx="56" ry="9" fill="${C.ink}" fill-opacity=".22"/>` +
    rect(10, 0, 100, 62, 8, C.ink) +
    rect(16, 6, 88, 50, 4, "#D9A05B") +
    rect(50, 6, 20, 50, 0, C.inset),
  w: 120,
  h: 70,
});
/**
 * Drawn around a point on the floor at 58,76. The head comes after the body and its stripes, so it
 * lies in front. The head's steps to the right add up to 52, and the chin's curve takes the same
 * 52 back to the start.
 */
const cat = (): Drawing => ({
  svg: at(
    58,
    76,
    path("M-40 0Q-46 -34 -6 -38Q40 -38 42 0Z", fur, outline(7)) +
      line("M14 -36v14M28 -31v12", 5, "#D97F22") +
      path("M-52 -4l3 -30l16 11h14l16 -11l3 30q-26 22 -52 0Z", fur, outline(7)) +
      line("M-42 -10q6 5 11 0M-20 -10q6 5 11 0M-28 0h5", 4.5, C.ink),
  ),
  w: 108,
  h: 84,
});
/**
 * The second z is smaller and higher, so they seem to drift away.
 */
const snore = (): Drawing => ({
  svg:
    at(18, 34, text("z", { size: 34, fill: C.white, outline: C.ink, width: 9 }), { turn: 12 }) +
    at(46, 16, text("z", { size: 24, fill: C.white, outline: C.ink, width: 8 }), { turn: 16 }),
  w: 64,
  h: 56,
});

/** Names a title; the ends hang behind. */
const ribbon = (): Drawing => {
  // `way` points from the outer end to the middle. For 4 and 1 the tail goes from x 4 to 30 and
  // back, and the last point at 13,27 cuts the notch into its outer end. The other tail is the
  // mirror image.
  const tail = (x: number, way: 1 | -1) =>
    path(`M${x} 10h${way * 26}v34h${-way * 26}l${way * 9} -17Z`, "#1F6A2A", outline(6));
  // The tails come first, so the band hides their inner ends. The slice keeps 36 at each side,
  // which holds the whole tail, up to x 30, and the band's round corner; the 48 between them are
  // plain and can stretch.
  return {
    svg:
      tail(4, 1) +
      tail(116, -1) +
      rect(14, 0, 92, 42, 8, C.ink) +
      rect(18, 4, 84, 34, 5, "#2E8B2B") +
      rect(18, 4, 84, 5, 3, "#A2EB84"),
    w: 120,
    h: 48,
    slice: [36, 12, 36, 16],
  };
};

/**
 * Gives back a drawing function for one set of colours. The layers overlap so that 4 of `rim` show
 * above the face and 6 of `lip` below it. The corner radius of 26 fits in the slice of 30, and the
 * lower slice has 4 more for the shadow.
 */
const square =
  ({ face, rim, lip }: Pick<Face, "face" | "rim" | "lip">) =>
  (): Drawing => ({
    svg:
      rect(0, 4, 72, 72, 26, C.ink, 0.22) +
      rect(0, 0, 72, 72, 26, C.ink) +
      rect(4, 4, 64, 64, 22, lip) +
      rect(4, 4, 64, 58, 22, rim) +
      rect(4, 8, 64, 54, 21, face),
    w: 72,
    h: 76,
    slice: [30, 30, 30, 34],
  });

const copy = (): Drawing => ({
  svg:
    rect(4, 4, 30, 34, 6, "#163F70") +
    rect(8, 8, 22, 26, 3, C.white) +
    rect(16, 14, 30, 34, 6, "#163F70") +
    rect(20, 18, 22, 26, 3, C.white),
  w: 50,
  h: 52,
});
/**
 * Every bar starts as much higher as it is longer, so all end at y 24: the last goes from 3 to 24.
 */
const signal = (): Drawing => ({
  svg: [0, 1, 2, 3].map((i) => rect(i * 8, 18 - i * 5, 6, 6 + i * 5, 2, C.ink)).join(""),
  w: 32,
  h: 24,
});

const [BOOTH_W, BOOTH_H] = [602, 236];
/** The photo box at the market. Somebody has been waiting for free pictures. */
const booth = (): Drawing => {
  // Folds are 50 apart, and the thirteenth starts at 594, so they reach the right edge at 602.
  const folds = Array.from({ length: 13 }, (_, i) => rect(i * 50 - 6, 0, 26, BOOTH_H, 0, "#B52A22", 0.5)).join("");
  const flash = at(
    74,
    58,
    rect(-44, -30, 88, 60, 12, C.ink) + rect(-38, -24, 76, 48, 8, "#5B4699") + at(0, 0, emoji("camera", 46)),
  );
  // The bird stands at y 256, which is below the booth's 236, so `clip` cuts off its feet behind
  // the lower edge. `drawn` is 60 higher than the picture because the bird reaches down there.
  return {
    svg: clip(
      rect(0, 0, BOOTH_W, BOOTH_H, 20, "#000"),
      rect(0, 0, BOOTH_W, BOOTH_H, 0, "#D9342B") +
        folds +
        rect(0, 0, BOOTH_W, 14, 0, C.ink, 0.25) +
        rect(0, BOOTH_H - 34, BOOTH_W, 34, 0, C.wood) +
        rect(0, BOOTH_H - 38, BOOTH_W, 6, 0, C.ink) +
        flash +
        at(528, 256, bird({ near: [-34, 20], open: 0.3, lean: -8 }, "front"), { scale: 1.12 }),
    ),
    w: BOOTH_W,
    h: BOOTH_H,
    drawn: { x: 0, y: 0, w: BOOTH_W, h: BOOTH_H + 60 },
  };
};

/** Drill Jill looks after the fuses. One switch is Granny Bun's fridge, and stays as it is. */
const fuses = (): Drawing => {
  const [w, h] = [602, 132];
  // Only the handle moves: on it sits at 42, off it is 22 lower, within the same slot.
  const lever = (x: number, on: boolean, colour: string) =>
    rect(x - 20, 34, 40, 62, 10, C.ink) +
    rect(x - 15, 39, 30, 52, 6, "#8C98A4") +
    rect(x - 12, on ? 42 : 64, 24, 24, 6, C.ink) +
    rect(x - 8, on ? 46 : 68, 16, 16, 4, colour);
  // The red lever is the one that is off. The note is painted after the levers and lies across the
  // one at 378. Both people stand at y 182, under the lower edge at 132, so they show from the
  // body up; `drawn` goes down to 202 to take them in.
  return {
    svg: clip(
      rect(0, 0, w, h, 20, "#000"),
      rect(0, 0, w, h, 0, "#C4E2EC") +
        rect(0, h - 16, w, 16, 0, "#EBD6AC") +
        line("M0 24H180M420 24H602", 6, C.ink) +
        rect(176, 10, 250, 110, 14, C.ink) +
        rect(182, 16, 238, 98, 9, "#DCE3E8") +
        lever(214, true, "#5CC84B") +
        lever(264, true, "#FFC629") +
        lever(314, false, C.red) +
        lever(378, true, "#5AA9F2") +
        at(378, 66, rect(-32, -9, 64, 18, 3, C.cream, 0.94) + at(0, 0, emoji("dumpling", 22, 2)), { turn: -12 }) +
        at(96, 182, someone("fixer", { mood: { mouth: "big" } }), { scale: 0.92 }) +
        at(514, 182, someone("granny", { mood: { eyes: "happy" } }), { scale: 0.84 }),
    ),
    w,
    h,
    drawn: { x: 0, y: -90, w, h: h + 160 },
  };
};

/** Something should hang here. He has read it already. */
const blank = (): Drawing => {
  const [w, h] = [602, 250];
  // Two half circles make a round head of radius 9 around x, y.
  const pin = (x: number, y: number, colour: string) =>
    at(x, y, path("M-9 0a9 9 0 1 1 18 0a9 9 0 1 1 -18 0Z", colour, outline(4)));
  // Two torn corners are still under the pins, and the sheet they belong to is by the bird,
  // painted last so that it lies over it. `stripes` is made for the size of the phone, so it runs
  // far past this board until `clip` cuts it.
  return {
    svg:
      rect(0, 0, w, h, 26, C.ink) +
      clip(
        rect(5, 5, w - 10, h - 10, 22, "#000"),
        rect(0, 0, w, h, 0, "#8FD0C4") +
          stripes(96, 40, 60, "#9BD9CD") +
          rect(52, 26, 330, 186, 12, C.ink) +
          rect(57, 31, 320, 176, 9, C.wood) +
          rect(71, 45, 292, 148, 6, "#EDC48C") +
          path("M120 62h40l-12 26l-28 8Z", C.white, outline(4)) +
          path("M316 62h-44l10 18l34 10Z", C.white, outline(4)) +
          pin(132, 66, C.red) +
          pin(304, 66, "#FFC629") +
          rect(0, 216, w, 40, 0, C.woodLight) +
          rect(0, 214, w, 5, 0, C.ink) +
          at(486, 218, bird({}, "front"), { scale: 0.98 }) +
          at(
            418,
            150,
            path("M-34 -44h58l12 12v76h-70Z", C.white, outline(5)) + line("M-20 -20h40M-20 -2h40M-20 16h26", 5, C.soft),
            { turn: -12 },
          ),
      ),
    w,
    h,
    drawn: { x: -700, y: -300, w: 2000, h: 1500 },
  };
};

/**
 * The pair given to `sitting` is x and how far the feet lie below the picture: Granny's are at 290
 * + 38 = 328, so her lowest 38 are cut off. `square` gives back a drawing function and is called
 * right away, while the calls that draw at once are wrapped in a function.
 */
export default {
  "tex/ui/player/phone": phone,
  "tex/ui/player/granny": () => sitting(190, 290, [95, 38], 1.2, someone("granny", { mood: { mouth: "big" } })),
  "tex/ui/player/courier": () =>
    sitting(
      330,
      250,
      [165, 84],
      1.42,
      someone("courier", { pose: { far: [122, -6], thrown: true }, mood: { mouth: "big" } }),
    ),
  "tex/ui/player/magician": () => sitting(276, 270, [160, 74], 1.18, someone("magician")),
  "tex/ui/player/heap": heap,
  "tex/ui/player/thief": thief,
  "tex/ui/player/parcel": parcel,
  "tex/ui/player/cat": cat,
  "tex/ui/player/snore": snore,
  "tex/ui/player/blank": blank,
  "tex/ui/player/ribbon": ribbon,
  "tex/ui/player/purple": square({ face: "#8570CF", rim: "#B7A5EE", lip: "#5B4699" }),
  "tex/ui/player/teal": square({ face: "#35BDAE", rim: "#93E5DA", lip: "#1C8579" }),
  "tex/ui/player/battery": () => ({ svg: at(42, 42, emoji("battery", 80, 4), { turn: -20 }), w: 84, h: 84 }),
  "tex/ui/player/copy": copy,
  "tex/ui/player/signal": signal,
  "tex/ui/player/corn": () => ({ svg: corn(26, 26), w: 52, h: 52 }),
  "tex/ui/player/booth": booth,
  "tex/ui/player/fuses": fuses,
} satisfies Pictures;
