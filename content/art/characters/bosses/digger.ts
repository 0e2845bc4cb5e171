/*
 * Draws an excavator with a dinosaur's head on its boom, in three separate ways. The side view has
 * its own body, tail and profile head and returns early. Front and back share treads, hull and
 * cab, then part again: from behind, the boom and head go under the hull, and from the front they
 * go over it. In each view the boom's end and the head take their place from the same strike
 * values, so a change to one needs the same change to the other.
 */
import { type Creature, goggle } from "../creature";
import { P } from "../palette";
import { at, box, dark, flat, INK, oval, shape, stroke } from "../shapes";

const yellow = P.yellow;
const worn = "#E0901A";
/**
 * Three passes over one path: an edge 46 wide, a dark band of 34 and a yellow one of 27. The last
 * is shifted up and left by 3, so more of the dark shows at the lower right, as shade.
 */
const boom = (d: string) => stroke(d, 46) + stroke(d, 34, dark(yellow)) + at(-3, -3, 0, stroke(d, 27, yellow));
const ball = (x: number, y: number, r = 26) =>
  shape(oval(x, y, r), P.black, { inside: flat(oval(x - 9, y - 10, 6, 5), "#FFF", 0.6) });
const spike = (x: number, y: number) =>
  shape(`M${x - 13},${y}L${x - 4},${y - 26}L${x + 13},${y}Z`, P.red, { dark: [3, 1] });
/**
 * The black band is 14 high and ends at y. Its slanted stripes start at x0 and repeat every 30, so
 * a wider hull needs a larger count.
 */
const hazard = (y: number, x0: number, count: number) =>
  flat(`M-130,${y - 14}H130V${y}H-130Z`, P.black) +
  Array.from({ length: count }, (_, i) => flat(`M${x0 + i * 30},${y}l10,-14h12l-10,14z`, yellow)).join("");
/** The driver has long given up. */
const driver =
  shape(oval(8, -184, 16, 15), "#7BC86B", { line: 4, plain: true }) +
  flat(oval(3, -188, 2.4, 3.4), INK) +
  flat(oval(14, -188, 2.4, 3.4), INK) +
  stroke("M4,-181q4,4 8,0", 3) +
  shape("M-9,-194Q8,-216 25,-194Z", P.orange, { line: 4, plain: true });
/**
 * Seen from behind, the window stays empty, so the flag leaves the driver out.
 */
const cab = (seen: boolean) =>
  shape(box(-34, -236, 84, 84, 12), yellow) +
  shape(box(-22, -224, 58, 50, 7), "#BDEBFA", {
    plain: true,
    line: 5,
    inside: flat("M-22,-174L14,-224H30L-6,-174Z", "#FFF", 0.6) + (seen ? driver : ""),
  }) +
  spike(-20, -236) +
  spike(8, -236) +
  spike(36, -236);

/** A wrecker that thinks it is a dinosaur. */
export const digger: Creature = {
  shadow: 130,
  draw: (a, side) => {
    const strike = Math.max(0, a.strike);
    const wound = Math.max(0, -a.strike);
    // A turn for the side view's lower jaw, from 14 closed to 30 open. The front view slides its
    // jaw down instead, and the back view shows none.
    const jaw = 14 + a.open * 16;
    if (side === "side") {
      // Where the boom ends and the head sits: (50, -262) at rest, (36, -276) wound up and (74,
      // -216) at full strike.
      const neck = { x: 50 + strike * 24 - wound * 14, y: -262 + strike * 46 - wound * 14 };
      // The wheels stay where they are; just their hubs shift with the stride, which hints at
      // rolling.
      const track = [-80, -42, -4, 34, 72].map(
        (x) => shape(oval(x, -31, 15), P.grey, { line: 5, dark: [3, 3] }) + flat(oval(x + a.stride * 6, -31, 4), INK),
      );
      // Drawn around its own origin, so that it can be set on the neck and turned as one piece.
      // The lower jaw comes first and the upper teeth close over it.
      const head =
        at(
          0,
          12,
          jaw,
          shape("M-22,6C-24,36 4,46 40,44L122,36L126,14L112,26L102,10L90,28L78,12L66,30L54,14L42,30L30,12Z", worn),
        ) +
        shape(
          "M-40,8C-50,-36 -20,-60 22,-58C50,-58 62,-44 88,-40C116,-38 132,-24 130,0L126,18L112,2L102,18L90,2L78,18L66,2L54,18L42,4L24,20Q-30,32 -40,8Z",
          yellow,
          { dark: [8, 6], inside: flat(oval(104, -24, 5, 4), INK) + flat(oval(118, -20, 3.5, 4), INK) },
        ) +
        shape(oval(-14, 8, 11), P.grey, { line: 5 }) +
        shape("M-34,-30L-62,-50L-20,-56ZM-12,-52L-24,-82L18,-58Z", P.red, { dark: [2, 2] }) +
        goggle(14, -34, 22, 22, { lid: worn, tilt: 14, look: [7, 4], mood: a.mood }) +
        goggle(56, -36, 19, 20, { lid: worn, tilt: -14, look: [6, 4], mood: a.mood });
      // The chain hangs from the fixed tail end at (-152, -150), and this is the x of its lower
      // end and of the ball. The chain stops at -106, a little inside the ball, whose top is at
      // -110, so no gap shows.
      const swing = -152 - a.stride * 10 - strike * 14;
      return at(
        0,
        0,
        a.lean * 0.5,
        stroke("M-96,-96Q-150,-110 -152,-150", 26) +
          stroke("M-96,-96Q-150,-110 -152,-150", 14, yellow) +
          stroke(`M-152,-150L${swing},-106`, 10) +
          stroke(`M-152,-150L${swing},-106`, 4, P.steel) +
          ball(swing, -84) +
          shape(box(-112, -62, 216, 62, 31), P.black) +
          track.join("") +
          stroke("M-88,-57H80M-88,-5H80", 4, "#7A6A82") +
          shape("M-106,-74L-96,-150Q-94,-160 -84,-160H72Q84,-160 88,-150L98,-74Q0,-62 -106,-74Z", yellow, {
            dark: [9, 7],
            inside: hazard(-82, -100, 7),
          }) +
          at(-62, 0, 0, cab(true)) +
          boom(`M34,-122L${86 + strike * 16},-196L${neck.x},${neck.y}`) +
          shape(oval(86 + strike * 16, -196, 11), P.grey, { line: 5 }) +
          shape(oval(36, -126, 13), P.grey, { line: 5 }) +
          at(neck.x, neck.y - 20, -4 + strike * 16 - wound * 10, head),
      );
    }
    const back = side === "back";
    const tread = (x: number) => {
      // Four ridges, 14 apart, slide up and down with the stride while the tread's outline stands
      // still. That makes the tread seem to run.
      const lines = [0, 1, 2, 3].map((i) => `M${x - 22},${-54 + i * 14 + a.stride * 5}h44`).join("");
      return shape(box(x - 30, -66, 60, 68, 16), P.black, { inside: stroke(lines, 5, "#7A6A82") });
    };
    const hull = shape("M-92,-66L-84,-150Q-82,-160 -72,-160H72Q82,-160 84,-150L92,-66Q0,-56 -92,-66Z", yellow, {
      dark: [9, 7],
      inside: hazard(-74, -110, 8) + (back ? stroke("M-46,-140H46M-46,-126H46M-46,-112H46", 6, worn) : ""),
    });
    // The cab stands on the left from the front and on the right from behind, as on a real machine
    // that turns round.
    const cabin = at(back ? 46 : -52, 0, 0, cab(!back));
    // At full strike this is 60, which takes the front head from -238 to -178; winding up gives
    // -16, a small lift. From behind just 0.3 of it is used, since the blow goes away from the
    // viewer.
    const dip = strike * 60 - wound * 16;
    if (back)
      return at(
        0,
        0,
        a.lean * 0.5,
        boom(`M-24,-122V${-236 + dip * 0.3}`) +
          at(
            -24,
            -262 + dip * 0.3,
            0,
            shape("M-52,22Q-64,-56 0,-60Q64,-56 52,22Q0,34 -52,22Z", yellow, { dark: [8, 6] }) +
              shape("M-14,-56L0,-88L14,-56ZM-12,-20L0,-50L12,-20Z", P.red, { dark: [2, 2] }),
          ) +
          tread(-64) +
          tread(64) +
          hull +
          cabin +
          stroke("M0,-100V-60", 10) +
          stroke("M0,-100V-60", 4, P.steel) +
          ball(a.stride * 12, -44, 28),
      );
    // Listed from left to right, but the head's outline arrives at its right corner, (56, 10). So
    // the points are split, the piece before the first L is dropped, and the rest is reversed:
    // 50,24 comes first and -40,24 last, next to the starting corner. Unreversed, the outline
    // would cross itself.
    const fangs = "L-40,24L-30,6L-18,26L-6,8L6,26L18,8L30,26L40,6L50,24";
    return at(
      0,
      0,
      a.lean * 0.5,
      tread(-64) +
        tread(64) +
        hull +
        cabin +
        boom(`M22,-116V${-214 + dip}`) +
        at(
          22,
          -238 + dip,
          0,
          at(
            0,
            a.open * 16,
            0,
            shape("M-50,14Q-46,58 0,60Q46,58 50,14L38,30L26,14L13,32L0,14L-13,32L-26,14L-38,30Z", worn),
          ) +
            shape(
              `M-56,10C-66,-44 -40,-66 0,-66C40,-66 66,-44 56,10${fangs
                .split("L")
                .slice(1)
                .reverse()
                .map((p) => `L${p}`)
                .join("")}Z`,
              yellow,
              {
                dark: [8, 6],
                inside: flat(oval(-12, -8, 5, 4), INK) + flat(oval(12, -8, 5, 4), INK),
              },
            ) +
            shape("M-40,-54L-52,-84L-18,-64ZM40,-54L52,-84L18,-64Z", P.red, { dark: [2, 2] }) +
            goggle(-24, -34, 21, 21, { lid: worn, tilt: 14, look: [2, 5], mood: a.mood }) +
            goggle(24, -34, 21, 21, { lid: worn, tilt: -14, look: [0, 5], mood: a.mood }),
        ),
    );
  },
};
