// Boss Street: a winding road from those who are beaten to those who wait in the steam, and the jar for tips.
import { scenery } from "../battle/scenery";
import { grounds, pavement } from "../battle/street";
import { shape } from "../characters/shapes";
import { C, mix, outline } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, circle, clip, type Drawing, line, path, rect } from "../svg";

/**
 * Draws the parts of a winding street and the things along it as separate pictures: two stretches
 * of road, the steam, a lit spot, a washing-up tub, a jar in two layers and some small markers.
 * The stretches are mirror images whose ends meet, so they can be stacked in turn. The jar's back
 * and front share one frame, so that other things can be shown between them. Each entry is a
 * function that builds its SVG when called.
 */
const [W, H] = [720, 360];
/**
 * Gives the road its colours and is also passed to pavement, so the two match.
 */
const ground = grounds[1]!;

const thing = (name: string, x: number, y: number, scale: number): string => {
  // A frame is either finished SVG or a function that makes it, and only the first is used. A name
  // that scenery does not have throws here.
  const [frame] = scenery[name]!;
  return at(x, y, typeof frame === "function" ? frame() : frame!, { scale });
};
/** A bend of the road. It leaves above where the next one, its mirror image, comes in. */
const BEND = "M230 380V360C230 260 490 100 490 0V-20";
/**
 * The plain road enters at x 230 below and leaves at 490 above. Mirrored, it enters at 720 - 230 =
 * 490 and leaves at 230, so either one continues the other.
 */
const street = (mirrored: boolean) => (): Drawing => {
  // The same bend in ever narrower strokes, so each leaves a border of the one before: 6 of joint,
  // then 13 of kerb. The last is moved 5 to the right, which leaves the shade on one side only
  // where the road runs straight up.
  const road =
    line(BEND, 190, ground.joint) +
    line(BEND, 178, ground.kerb) +
    line(BEND, 152, ground.roadShade) +
    at(5, 0, line(BEND, 142, ground.road)) +
    path(BEND, "none", { stroke: "#E6ECF3", "stroke-width": 9, "stroke-dasharray": "34 34" });
  // On the other bend card and boss would hide half of it.
  const beside = mirrored ? thing("plant", 672, 300, 0.8) + thing("bush", 60, 60, 0.7) : "";
  // Only the road is flipped. The pavement instead moves up by H in the mirrored stretch, which
  // thus shows the next 360 of the pattern.
  const turned = mirrored ? `<g transform="translate(${W} 0) scale(-1 1)">${road}</g>` : road;
  return {
    // Two of them are as long as the pavement's pattern.
    svg: clip(rect(0, 0, W, H, 0, "#000"), at(0, mirrored ? -H : 0, pavement(ground).svg) + turned + beside),
    w: W,
    h: H,
  };
};

type Puff = readonly [x: number, y: number, r: number];
/**
 * All the edges come before all the fills, so no edge cuts across a neighbouring puff; being 7
 * lower, they show only along the underside.
 */
const puffs = (all: readonly Puff[], fill: string, edge: string): string =>
  all.map(([x, y, r]) => circle(x, y + 7, r, edge)).join("") + all.map(([x, y, r]) => circle(x, y, r, fill)).join("");
/** Hides the part of the street that is still to come. */
const steam = (): Drawing => {
  // The remainders scatter the puffs but give the same picture each time. With y 76, r 42 and seed
  // 29, puff 3 lies at x 160, y 76 - 15 = 61, with radius 45.
  const row = (y: number, r: number, seed: number): Puff[] =>
    Array.from({ length: 14 }, (_, i) => [i * 60 - 20, y - ((i * seed) % 24), r + ((i * 13) % 12)]);
  return {
    svg: puffs(row(76, 42, 29), "#EAF6FB", "#C6DFEB") + puffs(row(122, 38, 17), "#FFFFFF", "#BFD9E6"),
    w: W,
    h: 180,
    drawn: { x: -80, y: 0, w: W + 160, h: 180 },
  };
};

/** Where the next one waits, in the only light. */
const spot = (): Drawing => ({
  svg:
    circle(210, 200, 200, "#FFFFFF", 0.55) +
    circle(210, 200, 188, "#FFEDB5") +
    rays(210, 200, 188, "#FFF8DC", { count: 12 }) +
    (
      [
        [196, 46, "#FF8A2B"],
        [190, 42, "#FFE483"],
        [176, 36, "#FFF6D2"],
      ] as const
    )
      .map(([rx, ry, fill]) => `<ellipse cx="210" cy="362" rx="${rx}" ry="${ry}" fill="${fill}"/>`)
      .join(""),
  w: 420,
  h: 410,
});

/**
 * Drawn before the tub, whose rim at y 36 hides the lower part of the bubbles.
 */
const soap: Puff[] = [
  [62, 36, 17],
  [86, 28, 20],
  [112, 34, 18],
  [138, 28, 21],
  [164, 34, 18],
  [182, 38, 14],
];
/**
 * Each plate lies 9 higher than the last and is drawn over it, from y 100 up to 46. The sideways
 * steps are 0, 3 and 6, so the rightmost edge with its stroke is 206 + 6 + 30 + 2 = 244, exactly
 * the width of the picture.
 */
const plate = (i: number): string => {
  const [x, y] = [206 + (i % 3) * 3, 100 - i * 9];
  return (
    `<ellipse cx="${x}" cy="${y}" rx="30" ry="9" fill="#FFFDF5" stroke="${C.ink}" stroke-width="4"/>` +
    `<ellipse cx="${x}" cy="${y - 1}" rx="18" ry="4" fill="#A5D5FF"/>`
  );
};
/** Who is beaten washes up. */
const tub = (): Drawing => ({
  svg:
    soap
      .map(
        ([x, y, r]) =>
          circle(x, y, r, C.ink) + circle(x, y, r - 3.5, "#E4F7FF") + circle(x - r / 3, y - r / 3, r / 4, "#FFFFFF"),
      )
      .join("") +
    at(120, 70, shape("M-80,-34H80L66,28Q0,40 -66,28Z", "#5AA9F2", { dark: [8, 5] })) +
    line("M82 52L88 106M120 52V110M158 52L152 106", 4, "#2A6DB5") +
    Array.from({ length: 7 }, (_, i) => plate(i)).join(""),
  w: 244,
  h: 116,
});

const GLASS =
  "M-62 -190H62Q64 -172 78 -162Q88 -152 88 -136V-24Q88 0 62 0H-62Q-88 0 -88 -24V-136Q-88 -152 -78 -162Q-64 -172 -62 -190Z";
/**
 * Puts the middle of the jar's base at 110, 216. Back and front both pass through here, so they
 * fit when laid on each other at the same place.
 */
const inJar = (svg: string): Drawing => ({ svg: at(110, 216, svg), w: 220, h: 236 });
const jar = () =>
  inJar(
    `<ellipse cx="0" cy="2" rx="96" ry="12" fill="${C.ink}" fill-opacity=".25"/>` +
      path(GLASS, C.ink, outline(10)) +
      path(GLASS, "#CDEFF8"),
  );
/** What shines over the things in it. */
const jarFront = () =>
  inJar(
    path("M-74 -150Q-78 -148 -78 -136V-30", "none", {
      stroke: "#FFFFFF",
      "stroke-width": 11,
      "stroke-linecap": "round",
      "stroke-opacity": 0.85,
    }) +
      rect(-74, -204, 148, 24, 10, C.ink) +
      rect(-70, -200, 140, 16, 7, "#E9F8FC") +
      rect(-64, -200, 128, 5, 3, "#FFFFFF"),
  );

const pennant = (face: string, rim: string) => (): Drawing => {
  const flag = "M4 0H84V78L44 100L4 78Z";
  return { svg: path(flag, C.ink, outline(8)) + path(flag, face) + rect(4, 0, 80, 6, 0, rim), w: 88, h: 106 };
};
/**
 * The face is 2 higher and 2 smaller than the rim, so the rim shows 4 below and nothing above. The
 * shadow ends at 33 + 29 = 62, within the height of 63.
 */
const disc = (face: string) => (): Drawing => ({
  svg:
    circle(30, 33, 29, C.ink, 0.25) +
    circle(30, 30, 30, C.ink) +
    circle(30, 30, 25, mix(face, "#5A1646", 0.25)) +
    circle(30, 28, 23, face),
  w: 60,
  h: 63,
});
/**
 * The margins of 28 clear the corner radius of 26; the 34 adds the 6 by which the shadow hangs
 * lower.
 */
const grayCard = (): Drawing => ({
  svg:
    rect(0, 6, 80, 78, 26, C.ink, 0.2) +
    rect(0, 0, 80, 78, 26, C.ink) +
    rect(4, 4, 72, 70, 22, "#A79E90") +
    rect(4, 4, 72, 64, 22, "#E0D9CC"),
  w: 80,
  h: 84,
  slice: [28, 28, 28, 34],
});

export default {
  "tex/bosses/street1": street(false),
  "tex/bosses/street2": street(true),
  "tex/bosses/steam": steam,
  "tex/bosses/spot": spot,
  "tex/bosses/tub": tub,
  "tex/bosses/jar": jar,
  "tex/bosses/jarFront": jarFront,
  "tex/bosses/pennant": pennant("#FFF4DC", "#FFFDF5"),
  "tex/bosses/pennantDone": pennant("#5CC84B", "#A2EB84"),
  "tex/bosses/disc": disc("#FFF4DC"),
  "tex/bosses/grayCard": grayCard,
} satisfies Pictures;
