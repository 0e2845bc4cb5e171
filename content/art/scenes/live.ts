// On air: a hot pot, a ring of light, callers on phones above it and the street in the first row.
import { bag } from "../characters/enemies/bag";
import { clock } from "../characters/enemies/clock";
import { crab } from "../characters/enemies/crab";
import { pigeon } from "../characters/enemies/pigeon";
import { raccoon } from "../characters/enemies/raccoon";
import { vending } from "../characters/enemies/vending";
import { beast, rays, thing } from "../characters/placed";
import { at, box, curls, flat, INK, oval, shape, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { clip, type Drawing } from "../svg";
import { picture } from "../symbols";

/**
 * Draws the stage of a live show in separate layers: studio, lights, table, phones, pot and the
 * watching street. The pot's parts share one origin, the middle of its rim, so steam, soup, guest
 * and pot fit when laid on the same point. Guests are built once at load, cut off at the soup by
 * inPot, and numbered from 1 in the export, so their order in the list decides their names.
 */
const W = 720;
const STEEL = "#7C8894";
/** Where the stage is small, more of its sides is seen. */
const SIDE = 160;

// ---- the studio
const backdrop = (): Drawing => {
  // One beam falling from a lamp at x; the sign of `to` gives its direction. With 40 and 1 it
  // widens from 40..50 at the top to 80..300 at the foot. The foot lies at 900, below the
  // picture's 860, so no lower edge shows. Inside this function the name hides the bulb called
  // lamp further down.
  const lamp = (x: number, to: number) =>
    flat(`M${x},170L${x + to * 40},900H${x + to * 260}L${x + to * 10},170Z`, "#FFF3C0", 0.2);
  return {
    svg:
      flat(`M0,0H${W}V860H0Z`, "#EE7B45") + rays(360, 490, 18, "#F58F58", 1, 1300, 0.2) + lamp(40, 1) + lamp(680, -1),
    w: W,
    h: 860,
  };
};
const floor = (): Drawing => ({ svg: flat("M0,0H8V8H0Z", "#7E3A5A"), w: 8, h: 8, slice: [2, 2, 2, 2] });
/**
 * Each layer runs the full width, so stretching sideways leaves the ink edges 5 thick; only the
 * ends are kept by the slice.
 */
const pipe = (): Drawing => ({
  svg: flat("M0,0H16V20H0Z", INK) + flat("M0,5H16V15H0Z", STEEL) + flat("M0,5H16V9H0Z", "#C9D3DC"),
  w: 16,
  h: 20,
  slice: [4, 0, 4, 0],
});
/**
 * Painted from back to front: the halo, then the stand, whose upper end the ring covers, then the
 * glass and the ring. The 50 wide ink under the 38 wide white leaves an outline of 6 on both
 * sides. The stand ends at 210, past the box's 200, hence the taller drawn area.
 */
const ring = (): Drawing => ({
  svg:
    stroke(oval(0, 0, 156), 84, "#FFF3C0", 0.35) +
    stroke("M0,156V210", 16) +
    stroke("M0,156V210", 6, STEEL) +
    flat(oval(0, 0, 156), "#FFE08A", 0.75) +
    stroke(oval(0, 0, 156), 50) +
    stroke(oval(0, 0, 156), 38, "#FFFBE6") +
    stroke(oval(0, 0, 168), 6, "#FFE9A8"),
  x: -200,
  y: -200,
  w: 400,
  h: 400,
  drawn: { x: -200, y: -200, w: 400, h: 420 },
});
/** Around the sign that says who is on air. */
const glow = (): Drawing => ({ svg: stroke(box(15, 15, 152, 44, 13), 26, "#FFF3C0", 0.5), w: 182, h: 74 });
const lamp = (): Drawing => ({ svg: shape(oval(11, 11, 9), "#FFFFFF", { line: 3, plain: true }), w: 22, h: 22 });
/** Runs along the bar when a level is reached. */
const light = (): Drawing => ({ svg: flat("M24,0H74L50,36H0Z", "#FFFFFF", 0.8), w: 74, h: 36 });
/** The upper edge of the table; below it, its front goes on. */
const table = (): Drawing => {
  // 720 plus 160 on either side makes 1040, so the edge still reaches across when a small stage
  // shows more of its sides.
  const w = W + 2 * SIDE;
  return {
    svg: flat(`M0,0H${w}V32H0Z`, INK) + flat(`M0,5H${w}V26H0Z`, "#E9B36E") + flat(`M0,5H${w}V12H0Z`, "#FFDCA0"),
    w,
    h: 32,
  };
};
/**
 * The joint between boards lies at 40 to 45, away from both ends, so copies set side by side meet
 * in plain brown and show a joint every 90.
 */
const front = (): Drawing => ({
  svg: flat("M0,0H90V32H0Z", "#A9502F") + flat("M40,0h5V32h-5Z", "#8A3D22"),
  w: 90,
  h: 32,
});
/** For somebody who is still to come. */
const chair = (): Drawing => ({
  svg:
    stroke("M-62,-10V130M62,-10V130", 20) +
    stroke("M-62,-10V130M62,-10V130", 8, "#E9B36E") +
    shape(box(-76, 6, 152, 76, 12), "#2F7F88", { line: 7, dark: [3, 8], light: [2, 4] }) +
    shape(box(-80, 108, 160, 30, 10), "#2F7F88", { line: 7, dark: [3, 4] }),
  x: -88,
  y: -24,
  w: 176,
  h: 160,
  drawn: { x: -88, y: -24, w: 176, h: 180 },
});

// ---- phones
const phone = (frame: string, glass: string, ray: string) => (): Drawing => {
  // The same outline serves three times, as the clip, the glass and the ink line, so they can't
  // drift apart. The slanted ray starts at the frame's corner and runs out to -67 on the left; the
  // clip cuts it to the glass, and the drawn area starts at -70 to take it in.
  const inner = box(12, 31, 102, 106, 14);
  return {
    svg:
      stroke("M41,0V26M85,0V26", 5) +
      shape(box(3, 22, 120, 124, 22), frame, { line: 6, dark: [3, 6], light: [2, 3] }) +
      clip(`<path d="${inner}"/>`, flat(inner, glass) + flat("M3,22h60l-70,130h-60Z", ray)) +
      stroke(inner, 5),
    w: 126,
    h: 152,
    drawn: { x: -70, y: 0, w: 196, h: 152 },
  };
};

// ---- the pot, and who or what is in it
const PUFFS = [
  [-92, -20],
  [92, -26],
] as const;
/**
 * The puffs keep to the sides, at -92 and 92, which leaves the middle free for the guest.
 */
const steam = (): Drawing => ({
  svg: PUFFS.map(([x, y]) => at(x, y, 0, flat(curls(0, 0, 34, 22, 7), "#FFFFFF", 0.85), 0.8)).join(""),
  x: -128,
  y: -52,
  w: 256,
  h: 60,
});
const soup = (): Drawing => ({
  svg:
    shape(oval(0, 0, 92, 21), STEEL, { line: 7, plain: true }) +
    shape(oval(0, 2, 78, 14), "#F0433A", { line: 4, plain: true }) +
    flat(oval(-20, 0, 40, 5), "#FF8A6A"),
  x: -98,
  y: -26,
  w: 196,
  h: 52,
});
/**
 * The handles come first so that the body hides their inner ends. The front lip is a curve with
 * its control point at 42, so it sinks to 21 in the middle, just the half height of the soup's
 * steel rim. Change one and the other no longer fits.
 */
const pot = (): Drawing => ({
  svg:
    shape(oval(-98, 24, 18, 12), STEEL, { line: 6 }) +
    shape(oval(98, 24, 18, 12), STEEL, { line: 6 }) +
    shape("M-92,0Q0,42 92,0Q90,62 52,68H-52Q-90,62 -92,0Z", "#4A86C8", {
      line: 7,
      dark: [12, 8],
      light: [4, 5],
      inside: flat("M-100,40q50,14 100,14t100,-14v10q-50,14 -100,14t-100,-14Z", "#FFF4DC"),
    }),
  x: -122,
  y: -6,
  w: 244,
  h: 80,
});
/** By the rows of vtuberLiveSpe. */
const guests = [
  beast(crab, 4, 26, 0.84, { open: 1, near: [-40, -20], far: [40, 20] }),
  thing("studio-microphone", 0, -34, 112, 14, 5) + stroke("M48,-76l22,-12M54,-56h26M48,-36l22,12", 7, "#FFFFFF"),
  at(0, -40, 0, shape(curls(0, 0, 60, 44, 8), "#FFB3DC", { line: 6, dark: [5, 7] })) +
    [-20, 20].map((x) => flat(oval(x, -42, 7, 9), INK)).join("") +
    stroke("M-9,-24q9,10 18,0", 6),
  thing("satellite-antenna", 0, -34, 116, -8, 5),
  thing("hamburger", 0, -26, 104, -10, 5) +
    flat(oval(46, -52, 20), "#FFE9A8") +
    stroke("M26,-52q4,14 16,12q-2,14 12,18", 6),
  beast(pigeon, 0, 30, 1, { open: 1 }) + thing("love-letter", 52, -14, 50, 14, 4),
  thing("small-airplane", 0, -38, 122, -24, 5),
  thing("house", 0, -42, 124, 5, 5),
];
/**
 * The lower edge of the clip is curved like the soup: 4 at the sides and 15 in the middle, close
 * to the soup's front edge at 16. Guests reach beyond this box before they are cut, so the drawn
 * area is larger than the picture.
 */
const inPot = (svg: string) => (): Drawing => ({
  svg: clip(`<path d="M-90,-130H90V4Q0,26 -90,4Z"/>`, svg),
  x: -90,
  y: -130,
  w: 180,
  h: 156,
  drawn: { x: -140, y: -180, w: 280, h: 280 },
});

// ---- the street watches
const screen = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    turn,
    shape(box(-19, -32, 38, 64, 8), "#54465A", {
      line: 5,
      dark: [2, 2],
      inside: flat(box(-13, -24, 26, 46, 3), "#FFD98A") + thing("red-heart", 0, -1, 20, 0, 2),
    }),
  );
/**
 * The phones are painted last and held up in gaps between the backs: the one at 128, for instance,
 * is between the viewers at 62 and 200. Move a viewer and its neighbouring phone should follow.
 */
const fans = (): Drawing => ({
  svg:
    beast(pigeon, 62, 176, 1.04, {}, "back") +
    beast(raccoon, 200, 186, 1.04, {}, "back") +
    beast(vending, 352, 184, 0.98, {}, "back") +
    beast(bag, 500, 190, 0.96, {}, "back") +
    beast(clock, 640, 180, 0.96, {}, "back") +
    screen(128, 44, -8) +
    screen(430, 40, 6) +
    screen(574, 44, 8),
  w: W,
  h: 230,
  drawn: { x: -40, y: 0, w: 800, h: 230 },
});

export default {
  "tex/live/backdrop": backdrop,
  "tex/live/floor": floor,
  "tex/live/pipe": pipe,
  "tex/live/ring": ring,
  "tex/live/glow": glow,
  "tex/live/lamp": lamp,
  "tex/live/light": light,
  "tex/live/table": table,
  "tex/live/front": front,
  "tex/live/chair": chair,
  "tex/live/phone/free": phone("#FFFFFF", "#BFF0A0", "#D6F7BE"),
  "tex/live/phone/locked": phone("#8A5A9A", "#4B3566", "#5E4580"),
  "tex/live/phone/on": phone("#FFC629", "#A9D6FF", "#CFE8FF"),
  "tex/live/steam": steam,
  "tex/live/soup": soup,
  "tex/live/pot": pot,
  "tex/live/fans": fans,
  "tex/live/fire": () => picture(thing("fire", 0, 0, 40, 0, 3), 42),
  "tex/live/heart": () => picture(thing("red-heart", 0, 0, 44, 0, 4), 46),
  "tex/live/list": () => picture(thing("scroll", 0, 0, 72, 0, 4), 76),
  ...Object.fromEntries(guests.map((svg, i) => [`tex/live/guest/${i + 1}`, inPot(svg)])),
} satisfies Pictures;
