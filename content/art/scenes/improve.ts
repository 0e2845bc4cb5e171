// The lane that climbs: every shop in which the team gets better stands one flight of stairs above the next.
import { scenery } from "../battle/scenery";
import { heroes } from "../characters/cast";
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { at as turned } from "../characters/shapes";
import { C, mix } from "../colours";
import { someone } from "../hosts";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, circle, clip, type Drawing, line, path, rect, times } from "../svg";
import { emoji } from "../symbols";
import { face, type Mood } from "../treasures/faces";
import { type Wonder, wonders } from "../treasures/wonders";
import { cloud, eyes, foe, hero, slab } from "../windows";

/**
 * Draws the climbing lane and the shops that belong to it. The lane is one tall picture, and part
 * cuts it into three pieces at the terrace lines by moving the whole drawing up and giving it a
 * smaller box. Every shop comes from front, which takes colours and ready-made pictures for
 * window, door and roof and works from a ground line at y 0. Those pictures are svg strings put
 * together once, while the textures themselves are functions drawn on demand.
 */
const W = 720;
/** From one terrace to the next, and where people stand on each. */
const RISE = 416;
/**
 * The ground lines lie at 530, 946 and 1362. Stairs, ledges, figures and the cuts between the
 * parts are all placed from these, so a change of RISE moves them together.
 */
const [UPPER, MIDDLE, LOWER] = [530, 530 + RISE, 530 + 2 * RISE] as const;
const symbol = (name: string, x: number, y: number, size: number, turn = 0) => at(x, y, emoji(name, size, 3), { turn });
const standing = (name: "tree" | "bench") => scenery[name]![0] as string;

// ---- the hill
const wall = (y: number, colour: string, brick: string) =>
  rect(0, y, W, RISE, 0, colour) +
  times(11, (row) =>
    times(7, (i) =>
      (i * 5 + row * 3) % 4 < 2 ? rect(i * 116 - (row % 2) * 58 + 4, y + row * 38 + 4, 108, 30, 8, brick) : "",
    ),
  );
/**
 * It reaches 10 past both sides of the lane, so its ends fall outside the picture. The last strip
 * is the shadow it throws on the wall below and has to come after that wall.
 */
const ledge = (y: number) =>
  rect(-10, y - 2, 740, 50, 0, C.ink) +
  rect(-10, y + 3, 740, 40, 0, "#EED9AE") +
  rect(-10, y + 3, 740, 8, 0, "#FFF6E2") +
  rect(-10, y + 31, 740, 12, 0, "#D2B47C") +
  [60, 190, 330, 470, 600].map((x) => line(`M${x} ${y + 12}L${x - 8} ${y + 29}`, 4, "#D9C08C")).join("") +
  rect(0, y + 48, W, 12, 0, C.ink, 0.16);

const STEPS = 11;
/** From a terrace up to the next one, seen from its foot. */
function stairs(x: number, floor: number): string {
  // Eleven steps share 414, about 37.6 each, so the topmost ends 2 below the next terrace.
  const h = (RISE - 2) / STEPS;
  const step = (i: number) => {
    // Half the width shrinks by 1.6 with each step, from 86 at the foot to 70 at the top, which
    // makes the stairs recede.
    const [y, half] = [floor - (i + 1) * h, 86 - i * 1.6];
    // All boards of a step start at the same height and differ only in how far down they reach.
    // They have to be painted from the tallest to the shortest, or the tall one would hide the
    // others.
    const board = (height: number, fill: string) => rect(x - half + 3, y + 3, 2 * half - 6, height, 0, fill);
    return (
      rect(x - half, y, 2 * half, h + 1, 0, C.ink) +
      board(h - 3, "#D8BE8C") +
      board(h * 0.42, "#FBEFD2") +
      board(4, "#FFFDF5")
    );
  };
  // The rail leans in from 92 to 74, following the narrowing steps. The highlight is moved 3 to
  // the left on both sides, not mirrored, so the light comes from one direction. The knob comes
  // last to cover the lower end of the bar.
  const rail = (side: number) => {
    const bar = (dx: number) => `M${x + side * 92 + dx} ${floor - 8}L${x + side * 74 + dx} ${floor - RISE + 4}`;
    return (
      line(bar(0), 22, C.ink) +
      line(bar(0), 12, "#9DB2C8") +
      line(bar(-3), 3, "#DCE8F2") +
      circle(x + side * 92, floor - 14, 19, C.ink) +
      circle(x + side * 92, floor - 14, 13.5, "#9DB2C8") +
      circle(x + side * 92 - 4, floor - 19, 4, C.white)
    );
  };
  // The dark shape is 8 wider than the steps on each side, at the foot as at the top, and fills
  // the space between them and the rails. It has to lie under everything else.
  return (
    path(`M${x - 94} ${floor}L${x - 78} ${floor - RISE}H${x + 78}L${x + 94} ${floor}Z`, C.ink) +
    times(STEPS, step) +
    rail(-1) +
    rail(1)
  );
}

/** One climbs, one waits below; Greedy Beak could fly, so he takes the lift. */
const lane = (): string =>
  rect(0, -100, W, UPPER + 100, 0, "#A9E0F5") +
  rays(600, 160, 900, "#C3ECFA", { count: 18 }) +
  cloud(560, 190, 1) +
  cloud(690, 268, 0.7) +
  cloud(120, -20, 0.8) +
  path(`M0 ${UPPER}V330Q200 250 420 360T720 330V${UPPER}Z`, "#8FD08A") +
  path(`M300 ${UPPER}Q500 380 720 430V${UPPER}Z`, "#6DB86B") +
  wall(UPPER, "#C3D0E0", "#CEDAE8") +
  wall(MIDDLE, "#B6C4D8", "#C1CEE0") +
  at(672, UPPER + 4, standing("tree"), { scale: 1.15 }) +
  ledge(UPPER) +
  at(574, UPPER + 6, standing("bench"), { scale: 1.1 }) +
  hero("granny", 574, UPPER + 4, 0.84) +
  stairs(106, MIDDLE) +
  ledge(MIDDLE) +
  stairs(614, LOWER) +
  ledge(LOWER) +
  hero("courier", 126, MIDDLE - 62, 0.8, { motion: "walk", frame: 1 }) +
  symbol("sweat-droplets", 164, MIDDLE - 216, 34) +
  foe("raccoon", 626, LOWER + 6, 0.72);
/** Cut where nobody sees it. */
const part = (y: number, to: number) => (): Drawing => ({
  svg: at(0, -y, lane()),
  w: W,
  h: to - y,
  drawn: { x: -40, y: -120 - y, w: W + 80, h: LOWER + 200 },
});

/**
 * The pigeon is drawn after the back post and before the front panel, so it stands inside the lift
 * with its feet hidden. The white lines below have lengths matched to their places by index.
 */
const lift = (): Drawing => ({
  svg: at(
    60,
    96,
    [-22, 2, 26].map((x, i) => line(`M${x} 26v${[26, 40, 22][i]}`, 6, "#FFFFFF")).join("") +
      line("M-30 22v-30", 26, C.ink) +
      line("M-30 22v-30", 15, "#FFC629") +
      slab(-40, -84, 18, 92, 9, "#F0584C", 4) +
      at(4, -8, drawCreature(pigeon, resting, "front", false), { scale: 0.56 }) +
      slab(-42, -14, 84, 26, 10, "#F0584C", 6),
  ),
  w: 120,
  h: 170,
});

// ---- the shops, 500 wide: a window, and a door on the side of the stairs
const [SHOP, DEEP, ABOVE] = [500, 300, 440];
const [PANE_W, PANE_H] = [336, 212];
/**
 * Describes one shop for front. The pictures don't share one origin: each field is drawn from the
 * corner or point at which front places it.
 */
interface Shop {
  wall: string;
  trim: string;
  stripe: [light: string, dark: string];
  /** The door is on its left. */
  left?: true;
  /**
   * Drawn from the top left corner of the pane, 336 by 212. The outer 7 on each side are cut away
   * for the frame.
   */
  inside: string;
  /**
   * Drawn from the top left corner of the doorway, 104 by 200, of which x 6 to 98 remains visible.
   */
  door: string;
  /**
   * Placed with its origin at the middle of the doorway, 6 below the ground line, and painted
   * last, in front of the whole shop.
   */
  atDoor?: string;
  /**
   * In the coordinates of the shop itself. It is painted before the walls, which start at y -320,
   * so whatever reaches lower is hidden behind them.
   */
  roof?: string;
}
/**
 * All flaps are first painted in ink with a thick outline and then once more in colour. The second
 * round covers the ink between neighbours, so only the outer edge of the awning stays outlined.
 */
const awning = ([light, dark]: Shop["stripe"]) => {
  // An odd number gives both ends the coloured stripe, since even flaps are the coloured ones. The
  // 508 of width make each about 46.2 wide.
  const n = 11;
  const [x, y, s] = [-4, -DEEP - 18, (SHOP + 8) / n];
  // Runs back to the left by one flap, so it only fits after a path has gone right by s. The dark
  // hem starts 34 down and adds 6, which brings it to the same 40 as the flap, and both curves
  // coincide.
  const arc = `a${s / 2} ${s * 0.42} 0 0 1 ${-s} 0Z`;
  const flap = (i: number) => `M${x + i * s} ${y}h${s}v40${arc}`;
  return (
    times(n, (i) => path(flap(i), C.ink, { stroke: C.ink, "stroke-width": 8, "stroke-linejoin": "round" })) +
    times(
      n,
      (i) =>
        path(flap(i), i % 2 ? "#FFF9EA" : light) +
        path(`M${x + i * s} ${y + 34}h${s}v6${arc}`, i % 2 ? "#EBD6AC" : dark),
    ) +
    rect(x, y, SHOP + 8, 7, 0, C.white, 0.35)
  );
};
/**
 * Returns the drawing function, so the shop is put together only when its texture is asked for. A
 * shop without atDoor or roof gets empty strings, which add nothing to the svg.
 */
const front =
  ({ wall, trim, stripe, left, inside, door, atDoor = "", roof = "" }: Shop) =>
  (): Drawing => {
    // Window and door change sides but keep margins of 20: the window starts at 20 and the door at
    // 376, or with left the door at 20 and the window at 144. The gap between them is 20 either
    // way.
    const [pane, entry] = left ? [SHOP - 20 - PANE_W, 20] : [20, SHOP - 124];
    return {
      svg:
        rect(10, -6, SHOP - 8, 16, 8, C.ink, 0.25) +
        roof +
        rect(0, -DEEP - 20, SHOP, 320, 18, C.ink) +
        rect(6, -DEEP - 14, SHOP - 12, 308, 12, wall) +
        rect(6, -DEEP - 14, 12, 308, 6, C.white, 0.25) +
        rect(SHOP - 22, -DEEP - 14, 16, 308, 6, "#5A1646", 0.16) +
        rect(6, -34, SHOP - 12, 28, 4, mix(wall, C.ink, 0.28)) +
        rect(pane, -40 - PANE_H, PANE_W, PANE_H, 18, C.ink) +
        at(pane, -40 - PANE_H, clip(rect(7, 7, PANE_W - 14, PANE_H - 14, 12, "#000"), inside)) +
        slab(pane - 10, -50, PANE_W + 20, 24, 9, trim, 5) +
        rect(entry, -206, 104, 206, 16, C.ink) +
        at(entry, -200, clip(rect(6, 0, 92, 200, 11, "#000"), door)) +
        awning(stripe) +
        at(entry + 52, 6, atDoor),
      x: -30,
      y: -ABOVE,
      w: SHOP + 60,
      h: ABOVE + 14,
    };
  };
const lit = rect(0, 0, 104, 200, 0, "#FFE9A8") + path("M0 200L30 170H74L104 200Z", "#E9B36E");
/**
 * Added after the picture inside, so the streak lies over the people too. Closed shops go without
 * it, as shutters cover their window.
 */
const glass = path(`M24 0h30l-70 ${PANE_H}h-30Z`, C.white, { "fill-opacity": 0.16 });

// ---- who works there
/** Whoever has learned enough teaches. Nobody sits at the back. */
const school =
  rect(0, 0, PANE_W, PANE_H, 0, "#CDBBF4") +
  rays(PANE_W / 2, 60, 400, "#DCCFFA", { count: 14 }) +
  rect(14, 22, PANE_W - 28, 96, 8, C.ink) +
  rect(19, 27, PANE_W - 38, 86, 5, "#A9682F") +
  rect(25, 33, PANE_W - 50, 74, 3, "#2F7F6C") +
  line("M44 86L66 58L84 76L112 44M96 44H113V61", 6, "#F4FBF2") +
  line("M248 48h40M248 68h40M248 88h40", 5, "#9CCBB8") +
  someone(heroes.boxer, PANE_W / 2 + 6, PANE_H + 4, 0.98, {}, { mouth: "shout" }, 20) +
  someone(heroes.cook, 50, PANE_H + 60, 0.8, {}, {}, 176) +
  someone(heroes.barber, PANE_W - 50, PANE_H + 66, 0.82, {}, {}, 176);

/**
 * Scales by height / own, so a wonder whose own size is 200 and which is wanted at 100 is drawn at
 * 0.5. The face is added at its own spot before scaling and turning and so stays in place on the
 * drawing. The third entry of the wonder is skipped.
 */
const treasure = (name: keyof typeof wonders, x: number, y: number, height: number, mood: Mood, turn = 0) => {
  const [draw, [fx, fy], , own]: Wonder = wonders[name];
  return at(x, y, draw() + turned(fx, fy, 0, face(mood)), { scale: height / own, turn });
};
/**
 * The coloured ellipse is smaller and sits 2 higher than the ink one, which leaves a thicker dark
 * edge at the bottom than at the top.
 */
const dish = (x: number, colour: string, r = 44) =>
  `<ellipse cx="${x}" cy="${PANE_H - 22}" rx="${r}" ry="10" fill="${C.ink}"/>` +
  `<ellipse cx="${x}" cy="${PANE_H - 24}" rx="${r - 4}" ry="7" fill="${colour}"/>`;
/** The evening concert. It has no seats, for they sing, too. */
const hall =
  rect(0, 0, PANE_W, PANE_H, 0, "#FFD65A") +
  rays(PANE_W / 2, PANE_H - 60, 420, "#FFE994", { count: 16 }) +
  rect(0, PANE_H - 34, PANE_W, 40, 0, C.ink) +
  rect(0, PANE_H - 29, PANE_W, 40, 0, "#C98845") +
  dish(62, "#5AA9F2") +
  dish(PANE_W / 2, "#F0584C", 56) +
  dish(PANE_W - 62, "#A45DE0") +
  treasure("tinMug", 62, PANE_H - 24, 92, "sing", -5) +
  treasure("pan", PANE_W / 2, PANE_H - 24, 172, "sing") +
  treasure("steamer", PANE_W - 58, PANE_H - 24, 130, "sing", 5) +
  symbol("musical-note", 112, 40, 34, -10) +
  symbol("musical-notes", 230, 34, 38, 10);
/** Live: the noodles have more fans than the singer. */
const studio =
  rect(0, 0, PANE_W, PANE_H, 0, "#7FE0D6") +
  rays(PANE_W / 2 - 30, 90, 420, "#B4F2EA", { count: 16 }) +
  someone(heroes.singer, PANE_W / 2 - 30, PANE_H + 36, 1.1, {}, {}, 20) +
  rect(PANE_W - 96, 70, 18, 130, 6, C.ink) +
  symbol("movie-camera", PANE_W - 86, 88, 104) +
  symbol("steaming-bowl", 46, PANE_H - 42, 66) +
  symbol("red-heart", 44, 52, 32, -14) +
  symbol("red-heart", 78, 28, 24, 10) +
  symbol("red-heart", 218, 34, 28, 12);

/**
 * Rounding up means the last slat can overrun the height. For the window, 160 gives twelve slats
 * that end at 168, and the bar at 158 covers them; for the door, 200 gives fifteen that end at
 * 210, where the clip cuts them.
 */
const slats = (w: number, h: number) =>
  times(
    Math.ceil(h / 14),
    (i) => rect(0, i * 14, w, 14, 0, i % 2 ? "#B4BEC8" : "#C6CFD8") + rect(0, i * 14 + 11, w, 3, 0, "#8D97A2"),
  );
/** Those behind the shutter are not patient. */
const dark =
  rect(0, 0, PANE_W, PANE_H, 0, "#2B1B3A") +
  [36, 104, 186, 262].map((x, i) => eyes(x, PANE_H - 26, 8 + ((i * 3) % 4), x < 170 ? 3 : -3)).join("") +
  slats(PANE_W, PANE_H - 52) +
  rect(0, PANE_H - 54, PANE_W, 12, 0, C.ink) +
  rect(0, PANE_H - 54, PANE_W, 8, 0, "#7F8993");
const closed = (left?: true) =>
  front({
    wall: "#AEB6C2",
    trim: "#9AA3AD",
    stripe: ["#98A2AE", "#7F8993"],
    left,
    inside: dark,
    door: slats(104, 200) + rect(0, 188, 104, 12, 0, "#7F8993"),
  });

// ---- on the roofs
const [GABLE, EAVES] = ["M412 -314V-376L462 -418L512 -376V-314Z", "M400 -370L462 -426L524 -370"];
/**
 * The gable ends at y -314, just below the top of the wall, which is painted over it. That way no
 * gap shows between roof and shop.
 */
const bell =
  path(GABLE, "#B99CF0", { stroke: C.ink, "stroke-width": 6, "stroke-linejoin": "round" }) +
  line(EAVES, 18, C.ink) +
  line(EAVES, 9, "#F0584C") +
  symbol("bell", 462, -356, 54);
/**
 * Both rods start from one point at y -316, hidden behind the wall, and spread 40 to either side.
 */
const antenna = [-1, 1]
  .map(
    (side) =>
      line(`M466 -316L${466 + side * 40} -386`, 12, C.ink) +
      line(`M466 -316L${466 + side * 40} -386`, 5, "#C9D3DC") +
      circle(466 + side * 40, -388, 13, C.ink) +
      circle(466 + side * 40, -388, 8, "#F0433A"),
  )
  .join("");

// ---- where something waits
const bulbs = (): Drawing => ({
  svg: times(26, (i) => {
    // Thirteen bulbs stand in each row, 28 apart, from x 24 to 360. As thirteen is odd, the
    // colours alternate between the rows as well: bulb 0 is pale and bulb 13 below it is yellow.
    const [x, y] = [24 + (i % 13) * 28, i < 13 ? 16 : 95];
    return circle(x, y, 15, "#FFE483", 0.4) + circle(x, y, 9.5, C.ink) + circle(x, y, 6, i % 2 ? "#FFE483" : "#FFFDF5");
  }),
  w: 384,
  h: 111,
});
const beams = (): Drawing => ({ svg: rays(260, 180, 700, "#FFE994", { count: 18, alpha: 0.8 }), w: 516, h: 366 });

/**
 * Each part of the lane starts where the one above ends, at UPPER and at MIDDLE. A cut has to be
 * moved in both neighbours, or a strip of the lane is missing or shown twice.
 */
export default {
  "tex/improve/upper": part(-70, UPPER),
  "tex/improve/middle": part(UPPER, MIDDLE),
  "tex/improve/lower": part(MIDDLE, LOWER + 60),
  "tex/improve/lift": lift,
  "tex/improve/school": front({
    wall: "#B99CF0",
    trim: "#E2A45E",
    stripe: ["#8B5FD0", "#6D42AE"],
    inside: school + glass,
    door: lit,
    atDoor: hero("student", 0, 0, 0.8),
    roof: bell,
  }),
  "tex/improve/hall": front({
    wall: "#F2A01F",
    trim: "#FFC629",
    stripe: ["#F0433A", "#C22D26"],
    left: true,
    inside: hall + glass,
    door: lit,
    atDoor: hero("magician", 0, 0, 0.8),
    roof: treasure("luckyCat", 44, -312, 96, "awake"),
  }),
  "tex/improve/studio": front({
    wall: "#2BB7A8",
    trim: "#E2A45E",
    stripe: ["#2A8FA5", "#1F6F84"],
    inside: studio + glass,
    door: lit,
    atDoor: hero("camera", 0, 0, 0.8),
    roof: antenna,
  }),
  "tex/improve/closed": closed(),
  "tex/improve/closedLeft": closed(true),
  "tex/improve/bulbs": bulbs,
  "tex/improve/beams": beams,
} satisfies Pictures;
