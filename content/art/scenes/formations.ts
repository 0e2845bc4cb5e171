// The team's cart, seen from above under a string of lights: seats are plates, and whoever is closed out waits under a lid.

import { scenery } from "../battle/scenery";
import { grounds, pavement, road, angle as roadAngle } from "../battle/street";
import { cast, people } from "../characters/cast";
import { resting } from "../characters/creature";
import { drawCreature, drawPerson, yaws } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import type { Moment } from "../characters/motions";
import type { Person } from "../characters/person";
import { near } from "../characters/portraits";
import { flat, oval, shape, stroke } from "../characters/shapes";
import { C, faces, outline } from "../colours";
import type { Pictures } from "../pictures";
import { at, circle, clip, type Drawing, line, num, path, rect } from "../svg";

/**
 * Centred on x 0 and moved only by its y, so whoever draws with it must place the result with at
 * or around. The arguments after the fill are y first and then alpha.
 */
const ellipse = (rx: number, ry: number, fill: string, y = 0, alpha = 1) =>
  `<ellipse cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" fill-opacity="${alpha}"/>`;
const ring = (rx: number, ry: number, colour: string) =>
  `<ellipse rx="${rx}" ry="${ry}" fill="none" stroke="${colour}" stroke-width="4"/>`;

// ---- the cart, around the middle of its deck
const [HALF, DEPTH] = [332, 196];
/**
 * Clockwise from the left edge. The far corners are cut 120 wide and 136 high, the near ones 80 by
 * 70, so the deck looks rounder at the back. The same path serves as skirt, as deck and as both
 * clips, which keeps their edges together when HALF or DEPTH changes.
 */
const deck = `M${-HALF} -60Q${14 - HALF} ${-DEPTH} ${120 - HALF} ${-DEPTH}H${HALF - 120}Q${HALF - 14} ${-DEPTH} ${HALF} -60V${DEPTH - 70}Q${HALF - 6} ${DEPTH} ${HALF - 80} ${DEPTH}H${80 - HALF}Q${6 - HALF} ${DEPTH} ${-HALF} ${DEPTH - 70}Z`;
/**
 * Keep it odd: only odd stripes are painted cream, so with 15 the seven cream ones lie between red
 * and both outer ones stay red.
 */
const STRIPES = 15;
const BOARD = 40;

function cart(): string {
  const wide = (2 * HALF) / STRIPES;
  // Stripes start at 40 and run down to 300, far more than is seen. The deck hides them above 196,
  // and the clip cuts them off at the skirt's lower edge, 196 + 44 = 240.
  const skirt = Array.from({ length: STRIPES }, (_, i) =>
    i % 2 ? rect(i * wide - HALF, 40, wide, 260, 0, C.cream) : "",
  );
  const boards = Array.from({ length: 10 }, (_, i) => rect(-HALF, 8 + i * BOARD - DEPTH, 2 * HALF, 4, 0, "#C07C36"));
  // The joints between boards look random but are the same on each drawing. Steps of 197, wrapped
  // at 634, give x -312, -115, 82, 279 and then -158; i % 10 puts each into a row of its own
  // board. The largest possible x is 321, so a joint never leaves the deck.
  const ends = Array.from({ length: 22 }, (_, i) =>
    rect(((i * 197) % (2 * HALF - 30)) + 20 - HALF, 8 + (i % 10) * BOARD - DEPTH, 4, BOARD, 0, "#C07C36"),
  );
  // A wheel's middle is at 226 and its radius is 36, so it ends at 262. The skirt is painted later
  // and ends at 240, which leaves about 22 of the wheel in sight.
  const wheel = (x: number) =>
    at(x, DEPTH + 30, circle(0, 0, 36, C.ink) + circle(0, 0, 28, "#5C5470") + circle(0, 0, 13, faces.main.face));
  // Painted from back to front: shadow, wheels, skirt, stripes, deck, boards. The skirt's clip
  // needs its own translate of 44, because the stripes are given in the cart's coordinates and not
  // in those of the moved skirt. The faint ink strip from DEPTH down is the shade the deck throws
  // on the skirt.
  return (
    ellipse(HALF + 6, 26, C.ink, DEPTH + 48, 0.22) +
    wheel(-HALF * 0.72) +
    wheel(HALF * 0.72) +
    at(0, 44, path(deck, "#C22D26", outline(8))) +
    clip(
      `<path transform="translate(0 44)" d="${deck}"/>`,
      skirt.join("") + rect(-HALF, DEPTH, 2 * HALF, 10, 0, C.ink, 0.2),
    ) +
    path(deck, "#DE9C55", outline(8)) +
    clip(
      `<path d="${deck}"/>`,
      boards.join("") +
        ends.join("") +
        path(deck, "none", { stroke: "#F3BE7C", "stroke-width": 14 }) +
        ellipse(270, 150, "#FFE9B0", 0, 0.32),
    )
  );
}

// ---- the street around it
const [W, H] = [720, 880];
/**
 * A parabola for the cord's height: 172 at x 0 and at x 720, and 44 lower in the middle, 216 at x
 * 360. The cord and its bulbs both ask here, so the bulbs stay on the cord.
 */
const hang = (x: number) => 172 + 44 * (1 - ((x - W / 2) / (W / 2)) ** 2);
const bulbs = ["#FFE483", "#FF9C8A", "#A5D5FF", "#A2EB84"];
const lights = () =>
  line(`M${Array.from({ length: 25 }, (_, i) => `${i * 30} ${num(hang(i * 30))}`).join("L")}`, 5, C.ink) +
  [12, 117, 219, 330, 470, 560, 650, 708]
    .map((x, i) => {
      // Eight bulbs share four colours in turn, so each colour comes twice. The remainder keeps
      // the index inside the list, which is what the exclamation mark relies on.
      const colour = bulbs[i % bulbs.length]!;
      const glass = circle(0, 18, 13, C.ink) + circle(0, 18, 9.5, colour) + circle(-3, 15, 3, C.white);
      return at(x, hang(x), circle(0, 18, 26, colour, 0.35) + rect(-5, 0, 10, 9, 2, C.ink) + glass);
    })
    .join("");

function stage(): Drawing {
  const ground = grounds[1]!;
  // One square of pavement is 720 high and the page 880, so a second one follows at y 720. Each
  // sits in an svg of its own with its own view box.
  const slabs = [0, 720].map(
    (y) => `<svg y="${y}" width="720" height="720" viewBox="0 0 720 720">${pavement(ground).svg}</svg>`,
  );
  const lane = road(ground);
  // Moved to its own middle first, because the group around it scales by 40 along the lane and
  // then rotates. Both act around the origin, so a lane that started at its corner would be thrown
  // far off the page.
  const across = at(-lane.w / 2, -lane.h / 2, lane.svg);
  const [tree] = scenery.tree!;
  // An entry of the scenery may be a finished string or a function that draws one, so both are
  // accepted.
  const trees = typeof tree === "function" ? tree() : tree!;
  return {
    svg:
      slabs.join("") +
      `<g transform="translate(360 560) rotate(${num(roadAngle)}) scale(1.1 40)">${across}</g>` +
      at(36, 420, trees, { scale: 1.1 }) +
      at(700, 420, trees),
    w: W,
    h: H,
    drawn: { x: 0, y: 0, w: W, h: H },
  };
}
/** On whatever ground. */
const cartUnderLights = (): Drawing => ({
  svg: lights() + at(W / 2, 586, cart()),
  w: W,
  h: H,
  drawn: { x: 0, y: 0, w: W, h: H },
});

// ---- seats
const dish = (rim: string, face: string, shade: string) =>
  ellipse(68, 25, C.ink, 5) +
  ellipse(68, 25, C.ink) +
  ellipse(64, 22, face) +
  ring(54, 17, rim) +
  ellipse(42, 12, shade, 1);
/**
 * The page is centred on 0, 0, so the drawing must be too. Leave room for whatever sticks out: the
 * plate's lower ellipse ends at 5 + 25 = 30, and half of its height of 64 is 32.
 */
const around = (svg: string, w: number, h: number): Drawing => ({ svg, x: -w / 2, y: -h / 2, w, h });
const plate = () => around(dish("#5AA9F2", "#FFFDF5", "#EFE6D2"), 144, 64);
/** It can take whoever is held. */
const plateLit = (colour: string) => () =>
  around(
    ellipse(100, 40, "#FFF3A8", 2, 0.65) +
      ellipse(88, 35, C.ink, 2) +
      ellipse(84, 31, colour, 2) +
      line("M-74 -6Q-62 -22 -34 -27M74 -6Q62 -22 34 -27", 4, C.white) +
      dish("#F2A01F", "#FFF9D8", "#FFE9A8"),
    204,
    88,
  );
/** Somebody is in there already, and looks out. */
const lid = (): Drawing => ({
  svg:
    shape("M-58,0C-58,-64 -34,-86 0,-86C34,-86 58,-64 58,0Q0,18 -58,0Z", "#C9D3DC", {
      dark: [12, 6],
      light: [6, 5],
      inside: stroke("M-36,-20Q-34,-52 -14,-66", 9, C.white, 0.9),
    }) +
    shape(oval(0, -94, 11, 10), faces.main.face, { line: 5, dark: [3, 3] }) +
    shape("M-40,-2Q0,-22 40,-2Q0,14 -40,-2Z", "#3A2030", { line: 5, plain: true }) +
    [-13, 10].map((x) => flat(oval(x, -4, 7, 6), C.white) + flat(oval(x + 2, -4, 3.2), C.ink)).join(""),
  x: -66,
  y: -112,
  w: 132,
  h: 128,
});
/**
 * With the stroke painted first the fill covers its inner half, so the triangle keeps its full
 * size and only the outer half of the outline is seen.
 */
const arrow = () =>
  around(path("M-20-18H20L0 10Z", faces.main.face, { ...outline(12), "paint-order": "stroke" }), 60, 52);
/**
 * The lip is the strip of 6 between the face's end at 52 and its own at 58. The fourth margin of
 * the slice is 22 where the others are 18: the face's lower corners begin to bend at 42, which is
 * 20 above the bottom, and have to stay whole when the card is stretched.
 */
const card = (face: string, lip: string) => (): Drawing => ({
  svg: rect(0, 0, 60, 62, 14, C.ink) + rect(4, 4, 52, 54, 10, lip) + rect(4, 4, 52, 48, 10, face),
  w: 60,
  h: 62,
  slice: [18, 18, 18, 22],
});

/** On the string of lights: how many of a group are here. */
const pennant = (face: string, rim: string) => (): Drawing => ({
  svg: at(
    46,
    4,
    path("M-42 0H42V74L0 98L-42 74Z", C.ink, outline(8)) +
      path("M-42 0H42V74L0 98L-42 74Z", face) +
      rect(-42, 0, 84, 6, 0, rim),
  ),
  w: 92,
  h: 108,
});
/** What friends who meet here are served on: for as many faces as there are. */
const tray = (): Drawing => ({
  svg:
    rect(0, 8, 200, 132, 66, C.ink, 0.22) +
    rect(0, 0, 200, 132, 66, C.ink) +
    rect(4, 4, 192, 124, 62, "#EFE6D2") +
    rect(4, 4, 192, 114, 57, C.white) +
    rect(14, 13, 172, 98, 49, "#5AA9F2") +
    rect(18, 17, 164, 90, 45, "#FFFDF5"),
  w: 200,
  h: 140,
  slice: [90, 68, 90, 70],
});
const BEAMS = 14;
/** Behind whoever is in the air. */
const beams = (): Drawing => {
  // Fourteen beams are about 0.449 radians apart and each is 0.22 wide, so beams and gaps are
  // nearly equal. Another number of beams needs another width, or they run into each other.
  const rays = Array.from({ length: BEAMS }, (_, i) => {
    const end = (turn: number) => {
      const a = (i * 2 * Math.PI) / BEAMS + turn;
      return `${num(Math.cos(a) * 168)} ${num(Math.sin(a) * 168)}`;
    };
    return `M0 0L${end(0)}L${end(0.22)}Z`;
  });
  // The beams end at 168, inside the disc of 172, and the page is exactly twice the disc's radius.
  // Joined into one path they share a single opacity.
  return around(circle(0, 0, 172, "#FFF6C8", 0.3) + path(rays.join(""), "#FFF6C8", { "fill-opacity": 0.6 }), 344, 344);
};

// ---- who stands there
const [STAND, HELD] = [0.8, 1.1];
/**
 * The origin is kept low on the page, with 236 above it and 10 below, so that different people
 * stand on the same line.
 */
const standing = (who: Person): Drawing => ({
  svg: at(0, 0, near(who), { scale: STAND }),
  x: -126,
  y: -236,
  w: 252,
  h: 246,
});
/** Lifted by the collar, and enjoying it. */
const dangling: Moment = {
  pose: {
    near: [-136, -22],
    far: [96, 40],
    tool: 6,
    nearLeg: [-40, 46, 0.1],
    farLeg: [34, -56, 0.1],
    lean: -8,
    head: 7,
  },
  mood: { mouth: "big", brow: "up" },
};
const held = (who: Person): Drawing => ({
  svg: at(0, 0, drawPerson(who, dangling, yaws.stand, false, true), { scale: HELD }),
  x: -170,
  y: -330,
  w: 340,
  h: 350,
});
/**
 * Takes the first of the frames it asks for. The name is a plain string, so the compiler won't
 * notice one that is not in cast; it would fail only when the picture is drawn.
 */
const gun = (name: string) => (): Drawing => ({
  svg: at(0, 0, cast[name]!.frames(1, 6)[0]!, { scale: 0.66 }),
  x: -130,
  y: -260,
  w: 260,
  h: 270,
});
/** One after the other, so that the first page has whom players meet first. */
const everybody: Pictures = Object.fromEntries(
  Object.entries(people).flatMap(([name, who]) => [
    [`tex/ui/formation/stand/${name}`, () => standing(who)],
    [`tex/ui/formation/held/${name}`, () => held(who)],
  ]),
);

// ---- changing shifts: the apron stays on its hook, and whoever comes puts it on
const [SHIFT_W, SHIFT_H] = [602, 270];
/**
 * 92 wide from x on. It reaches down to 214, so the floor, which starts at 208 and is painted
 * afterwards, covers its foot.
 */
const locker = (x: number, colour: string) =>
  rect(x, 66, 92, 148, 10, C.ink) +
  rect(x + 4, 70, 84, 140, 7, colour) +
  rect(x + 4, 70, 84, 8, 4, C.white, 0.35) +
  [90, 102, 114].map((y) => rect(x + 26, y, 40, 5, 2, C.ink, 0.35)).join("") +
  circle(x + 74, 146, 6, C.ink);
/**
 * The outer rect only lends its rounded corners to the clip; its black is not seen. The rail is
 * centred at 222 + 79 = 301, half of SHIFT_W, between the two pairs of lockers. The pigeon's x of
 * 62 is the middle of the first locker, 16 + 46.
 */
const shift = (): Drawing => ({
  svg: clip(
    rect(0, 0, SHIFT_W, SHIFT_H, 20, "#000"),
    rect(0, 0, SHIFT_W, SHIFT_H, 0, "#F7D9A8") +
      [16, 112].map((x, i) => locker(x, i ? "#7CC6F2" : "#5AA9F2")).join("") +
      [398, 494].map((x, i) => locker(x, i ? "#F0584C" : "#FF9C8A")).join("") +
      rect(0, 208, SHIFT_W, 62, 0, "#C98845") +
      rect(0, 208, SHIFT_W, 5, 0, C.ink) +
      rect(222, 40, 158, 16, 6, C.ink) +
      rect(226, 44, 150, 8, 4, C.woodLight) +
      at(62, 68, drawCreature(pigeon, resting, "front", false), { scale: 0.4 }),
  ),
  w: SHIFT_W,
  h: SHIFT_H,
});
const apron = (): Drawing => ({
  svg:
    stroke("M-20,0Q0,-34 20,0", 9) +
    stroke("M-20,0Q0,-34 20,0", 3, C.cream) +
    shape("M-26,-4H26L30,34Q52,42 54,52V112Q0,128 -54,112V52Q-52,42 -30,34Z", C.red, {
      line: 5,
      inside: flat("M-36,62H36V94Q0,106 -36,94Z", "#FF9C8A") + stroke("M-60,44H60", 5, C.cream),
    }),
  x: -64,
  y: -28,
  w: 128,
  h: 156,
});

/**
 * plateLit, card, pennant and gun are called here only to fix their colours or name. What they
 * return draws later, like the plain functions beside them. The people are spread last, so on an
 * equal key theirs would win.
 */
export default {
  "tex/scene/team": stage,
  "tex/ui/formation/cart": cartUnderLights,
  "tex/scene/shift": shift,
  "tex/ui/formation/apron": apron,
  "tex/ui/formation/plate": plate,
  "tex/ui/formation/plateOpen": plateLit("#FFCB2E"),
  "tex/ui/formation/plateHere": plateLit("#6FDB52"),
  "tex/ui/formation/lid": lid,
  "tex/ui/formation/arrow": arrow,
  "tex/ui/formation/card": card("#FFFBF0", C.edge),
  "tex/ui/formation/cardClosed": card(faces.off.rim, faces.off.lip),
  "tex/ui/formation/pennant": pennant(C.cream, "#FFFDF5"),
  "tex/ui/formation/pennantNear": pennant(faces.main.face, faces.main.rim),
  "tex/ui/formation/pennantOn": pennant(faces.good.face, faces.good.rim),
  "tex/ui/formation/pennantOn2": pennant(faces.second.face, faces.second.rim),
  "tex/ui/formation/pennantOn3": pennant("#A45DE0", "#CF9DF7"),
  "tex/ui/formation/tray": tray,
  "tex/ui/formation/beams": beams,
  "tex/ui/formation/pigeon": () => ({
    svg: at(0, 0, drawCreature(pigeon, resting, "side", false), { scale: 0.44 }),
    x: -50,
    y: -80,
    w: 100,
    h: 88,
  }),
  "tex/ui/formation/stand/gun": gun("gun"),
  "tex/ui/formation/stand/gun2": gun("gun2"),
  "tex/ui/formation/stand/gun3": gun("gun3"),
  "tex/ui/formation/stand/gun4": gun("gun4"),
  ...everybody,
} satisfies Pictures;
