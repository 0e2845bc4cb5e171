// The wall where the street's mail is sorted. Its pigeonholes are taken at their word.
import { heroes } from "../characters/cast";
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { near } from "../characters/portraits";
import { C } from "../colours";
import type { Pictures } from "../pictures";
import { at, clip, type Drawing, line, path, rect } from "../svg";

/**
 * Draws the sorting wall and the two mail icons, all around one envelope function. The wall is a
 * grid of twelve holes, two rows of six, filled in the order of the holes list; an empty string
 * leaves a hole bare. Each filling is drawn around the middle of its floor and clipped to its
 * hole, and the courier is painted over the finished shelf.
 */
const [W, H] = [720, 262];
const [HOLE, ROW, GAP] = [102, 92, 12];

/** An envelope around 0, 0; `open` shows the paper inside. */
export function letter(w: number, paper = "#FFFDF5", seal = C.red, open = false): string {
  const [x, y, h] = [w / 2, w * 0.34, w * 0.68];
  // The outline grows with the width, so an envelope of 70 gets about 3.2 and one of 62 about 2.8.
  const o = w * 0.045;
  const flap = (d: string, fill: string) =>
    path(d, fill, { stroke: C.ink, "stroke-width": o, "stroke-linejoin": "round" });
  // Only the closed envelope uses this body. An open one is put together in layers instead,
  // because its paper has to lie between the raised flap and the front.
  const body = rect(-x - o, -y - o, w + 2 * o, h + 2 * o, 8 + o, C.ink) + rect(-x, -y, w, h, 8, paper);
  const folds = line(`M${-x + o},${y - o}L${-w * 0.1},${h * 0.08}M${x - o},${y - o}L${w * 0.1},${h * 0.08}`, o, C.edge);
  if (open)
    return (
      flap(`M${-x},${-y}L0,${-y - h * 0.52}L${x},${-y}Z`, C.inset) +
      rect(-x * 0.78 - o, -y * 1.5 - o, x * 1.56 + 2 * o, h, 6, C.ink) +
      rect(-x * 0.78, -y * 1.5, x * 1.56, h, 4, C.white) +
      line(`M${-x * 0.5},${-y * 1.05}H${x * 0.5}M${-x * 0.5},${-y * 0.6}H${x * 0.2}`, o, C.tan) +
      flap(`M${-x},${-y}L0,${h * 0.12}L${x},${-y}V${y}H${-x}Z`, paper) +
      folds
    );
  // The seal goes on last, to hide the flap's tip: at a width of 70 the tip is 7.6 below the
  // middle, and the seal covers down to 12.8.
  return (
    body +
    folds +
    flap(`M${-x + 2},${-y + 1}H${x - 2}L0,${h * 0.16}Z`, C.inset) +
    `<circle cx="0" cy="${h * 0.1}" r="${w * 0.115}" fill="${seal}" stroke="${C.ink}" stroke-width="${o}"/>`
  );
}

const parcel = (w: number) =>
  rect(-w / 2 - 4, -w * 0.8 - 4, w + 8, w * 0.8 + 8, 9, C.ink) +
  rect(-w / 2, -w * 0.8, w, w * 0.8, 6, "#D9A066") +
  rect(-w * 0.1, -w * 0.8, w * 0.2, w * 0.8, 0, "#F0584C");
const bird = (scale: number, open = 0) => at(0, 0, drawCreature(pigeon, { ...resting, open }, "front"), { scale });
/**
 * Offsets and turns come from the index, so a stack looks the same each time. Three letters lie at
 * -25, -38 and -51, shifted by 3 left, right, left, and turned -5, 0 and 5.
 */
const stack = (n: number) =>
  Array.from({ length: n }, (_, i) =>
    at((i % 2) * 6 - 3, -25 - i * 13, letter(62, "#FFFDF5", C.red), { turn: (i % 3) * 5 - 5 }),
  ).join("");

/** What lies in each hole, around the middle of its floor. */
const holes = [
  stack(2),
  bird(0.58),
  parcel(54),
  stack(3),
  "",
  stack(1),
  parcel(46),
  stack(3),
  "",
  bird(0.58, 0.7),
  stack(2),
  parcel(58),
];

/** Pip has one parcel left, and no hole without a tenant. */
function post(): Drawing {
  // What remains beside six holes and five gaps is halved: 720 - 612 - 60 leaves 48, so 24 on each
  // side.
  const left = (W - 6 * HOLE - 5 * GAP) / 2;
  const shelf = holes.map((inside, i) => {
    const [x, y] = [left + (i % 6) * (HOLE + GAP), 22 + Math.floor(i / 6) * (ROW + GAP)];
    return at(
      x,
      y,
      rect(-4, -4, HOLE + 8, ROW + 8, 14, C.ink) +
        clip(
          rect(0, 0, HOLE, ROW, 10, "#000"),
          rect(0, 0, HOLE, ROW, 0, "#8A5228") + rect(0, 0, HOLE, 16, 0, "#6E3E1B") + at(HOLE / 2, ROW - 4, inside),
        ),
    );
  });
  return {
    svg:
      rect(0, 0, W, H, 0, C.woodLight) +
      rect(0, H - 30, W, 30, 0, C.wood) +
      shelf.join("") +
      at(596, 322, near(heroes.courier), { scale: 1.16 }) +
      rect(0, H - 6, W, 6, 0, C.ink),
    w: W,
    h: H,
    drawn: { x: 0, y: 0, w: W, h: H + 80 },
  };
}

/**
 * The middle is set at 50 rather than 44 because the open letter's flap rises about 48.5 above its
 * centre and would otherwise leave the box.
 */
const single = (draw: string): Drawing => ({ svg: at(44, 50, draw), w: 88, h: 88 });
export default {
  "tex/scene/post": post,
  "tex/ui/mail/letter": () => single(letter(70)),
  "tex/ui/mail/letterRead": () => single(letter(70, "#EFE6D3", C.red, true)),
} satisfies Pictures;
