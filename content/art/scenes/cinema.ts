// Where videos are seen: everybody has come for the popcorn.
import { heroes } from "../characters/cast";
import { pigeon } from "../characters/enemies/pigeon";
import { raccoon } from "../characters/enemies/raccoon";
import { at, box, flat, INK, shape, spark, stroke } from "../characters/shapes";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { emoji, picture } from "../symbols";

/** Wider than the screen: low ones show it smaller. */
const [LEFT, TOP, W, H] = [-240, -160, 1200, 640];
/**
 * 960, which puts the middle of the hall at 360. `H` is a height, but the paths below also use it
 * as a coordinate: the hall ends at -160 + 640 = 480, so what runs down to 640 is cut off by the
 * frame.
 */
const RIGHT = LEFT + W;

/**
 * Drawn for the left side; a `flip` of -1 mirrors it. The inner edge comes to 104 at most, and to
 * 720 - 104 = 616 on the right, so the two frame the film, which spans 110 to 610.
 */
const curtain = (x: number, flip: 1 | -1) =>
  at(
    x,
    0,
    0,
    shape(`M-220,${TOP - 20}H96Q70,120 104,250Q60,330 70,480H-220Z`, "#B52A3A", {
      line: 7,
      dark: [10, 0],
      light: [4, 0],
      inside: [-120, -60, 0, 50]
        .map((s) => stroke(`M${s},${TOP - 20}Q${s - 14},140 ${s + 4},480`, 9, "#8E1F2E"))
        .join(""),
    }),
    1,
    flip,
  );
/** What is on: a crane that has lost its hat, or so it seems. */
const film = () =>
  shape(box(110, 96, 500, 266, 14), "#FFF3C8", {
    line: 9,
    plain: true,
    inside:
      rays(360, 250, 22, "#FFE08A", 0.9, 420) +
      who(
        heroes.magician,
        [360, 430, 1.5],
        { near: [-150, -10], far: [150, 10], head: -4 },
        { mouth: "shout", eyes: "hurt", brow: "worry" },
        { yaw: 8 },
      ),
  });
/**
 * 148 wide and placed 150 apart in the hall, so that the outlines of neighbours meet.
 */
const seat = (x: number) =>
  shape(`M${x - 74},490V426Q${x - 74},396 ${x - 44},396H${x + 44}Q${x + 74},396 ${x + 74},426V490Z`, "#7A2440", {
    line: 7,
    dark: [6, 0],
    light: [4, 6],
  });
const popcorn = (x: number, y: number, turn: number) => at(x, y, turn, emoji("popcorn", 92, 5));

/**
 * The order is the depth: film, curtains, guests, popcorn, seats, floor. The seats hide the guests
 * from 396 down, and the last strip hides the seats' lower ends from 478.
 */
const hall = (): Drawing => ({
  x: LEFT,
  y: TOP,
  w: W,
  h: H,
  svg: [
    flat(`M${LEFT},${TOP}H${RIGHT}V${H}H${LEFT}Z`, "#3B2B52"),
    rays(360, 240, 20, "#4B3966", 1, 900),
    film(),
    curtain(0, 1),
    curtain(720, -1),
    flat(`M${LEFT},430H${RIGHT}V${H}H${LEFT}Z`, "#2A1E3D"),
    beast(raccoon, [172, 500, 1.3], {}, "front"),
    beast(pigeon, [566, 478, 1.12]),
    popcorn(276, 398, -8),
    popcorn(450, 392, 10),
    [60, 210, 360, 510, 660, -90, 810].map(seat).join(""),
    flat(`M${LEFT},478H${RIGHT}V${H}H${LEFT}Z`, "#2A1E3D"),
    stroke(`M${LEFT},478H${RIGHT}`, 7, INK),
    spark(330, 336, 10, "#FFFDE8"),
    spark(410, 330, 12, "#FFFDE8"),
  ].join(""),
});

/**
 * The floor has the colour of the hall's last strip, so that it can go on below the hall without a
 * seam; change both together.
 */
export default {
  "tex/cinema/hall": hall,
  "tex/cinema/floor": () => ({ w: 40, h: 40, svg: flat("M0,0H40V40H0Z", "#2A1E3D") }),
  "tex/cinema/tab": () => picture(emoji("popcorn", 80), 84),
} satisfies Pictures;
