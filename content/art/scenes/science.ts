// The wise broccoli: what is researched hangs in its crown, and somebody has laid the table already.
import { heroes } from "../characters/cast";
import { type Act, type Creature, resting } from "../characters/creature";
import { drawCreature, drawPerson, yaws } from "../characters/draw";
import { raccoon } from "../characters/enemies/raccoon";
import { at, box, curls, f, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { clip, type Drawing } from "../svg";
import { emoji, picture } from "../symbols";

/**
 * Draws a garden, a huge broccoli with two guests, and the parts of a chart in which plates are
 * joined by pipes. Meadow and plant use the coordinates of a screen of 720 by 1560, and are then
 * halved or moved into their own pictures. Plate, rim and face are separate pictures with matching
 * radii, so that they can be stacked for each state. Pipes are drawn in one common set of
 * coordinates, and a second table tells which part of it each picture covers.
 */
const [W, H] = [720, 1560];
/**
 * GREEN is what a floret gets by default, LIGHT is mixed into its upper part, and DEEP draws the
 * small arcs and colours the two florets furthest back.
 */
const [GREEN, LIGHT, DEEP] = ["#5DB84E", "#8EDB6A", "#3F9748"];
/** One floret: bumps all around, lighter towards the sun. */
const floret = (x: number, y: number, rx: number, ry: number, bumps: number, colour = GREEN): string =>
  shape(curls(x, y, rx, ry, bumps), colour, {
    line: 7,
    dark: [10, 14],
    light: [0, 0],
    inside:
      flat(curls(x - 8, y - ry * 0.3, rx * 0.78, ry * 0.62, Math.max(6, bumps - 3)), mix(colour, LIGHT, 0.55)) +
      (
        [
          [-0.5, -0.2],
          [0.1, -0.5],
          [0.45, 0],
          [-0.1, 0.1],
          [-0.35, 0.45],
          [0.3, 0.45],
        ] as const
      )
        .map(([a, b]) => stroke(`M${f(x + a * rx - 7)},${f(y + b * ry)}q7,-9 14,0`, 5, DEEP, 0.55))
        .join(""),
  });

/** Wise, and looking at the table. */
const trunk = (): string => {
  // Height of the eyes. Brows, nose, mouth and cheeks are placed from it, so the whole face moves
  // with this one number, while the trunk stays where it is.
  const y = 880;
  // The pupil sits 16 right and 10 down from the centre, which turns the look towards the table.
  const eye = (x: number) =>
    shape(oval(x, y, 40, 42), "#FFFFFF", { line: 8, plain: true }) +
    flat(oval(x + 16, y + 10, 15, 18), INK) +
    flat(oval(x + 11, y + 2, 5.5), "#FFFFFF");
  return (
    shape("M232,760C262,840 256,960 214,1104H506C464,960 458,840 488,760Z", "#B8E08A", {
      line: 8,
      dark: [20, 6],
      light: [11, 0],
      inside:
        stroke("M268,940Q270,1010 250,1080M452,960Q452,1020 470,1080M300,1020q2,30 -8,60", 6, "#8FC066") +
        flat("M220,750H500V800Q360,840 220,800Z", "#3F7A36", 0.3),
    }) +
    eye(312) +
    eye(408) +
    stroke(`M352,${y - 2}Q360,${y - 10} 368,${y - 2}`, 8) +
    stroke(`M276,${y - 52}L318,${y - 64}M446,${y - 58}L402,${y - 66}`, 9) +
    stroke(`M334,${y + 74}Q352,${y + 58} 366,${y + 72}T398,${y + 70}`, 8) +
    flat(oval(274, y + 58, 17, 11), "#FF9FA0", 0.8) +
    flat(oval(448, y + 58, 17, 11), "#FF9FA0", 0.8)
  );
};
/**
 * `act` is spread after `resting`, so a caller names just what differs from rest.
 */
const beast = (c: Creature, x: number, y: number, size: number, act: Partial<Act>): string =>
  at(x, y, 0, drawCreature(c, { ...resting, ...act }, "front", false), size, -size);
/**
 * Each part is stroked thickly in ink, then thinly in metal. All ink comes first, or the outline
 * of the prongs would cut across the handle. The point 0,0 is on the handle, which ends at 34
 * below it.
 */
const fork =
  stroke("M0,34V-30", 15) +
  stroke("M-15,-64V-42Q-15,-28 0,-28Q15,-28 15,-42V-64M0,-64V-30", 14) +
  stroke("M0,34V-30", 6, "#DCE7EE") +
  stroke("M-15,-64V-42Q-15,-28 0,-28Q15,-28 15,-42V-64M0,-64V-30", 5.5, "#F2F7FA");
/**
 * The handle has the fork's length and origin, so both fit the fists in the same way. The blade is
 * a closed shape and brings its own outline.
 */
const knife =
  stroke("M0,34V-20", 15) +
  stroke("M0,34V-20", 6, "#C98845") +
  shape("M-9,-14V-62Q14,-54 11,-14Z", "#F2F7FA", { line: 5, dark: [3, 3] });
/**
 * Painted after fork and knife and 18 below their origins, so that it closes over the handle.
 */
const fist = (x: number, y: number): string =>
  at(
    x,
    y,
    0,
    shape(box(-16, -15, 32, 30, 13), "#4A4152", { line: 5, dark: [3, 4] }) + stroke("M-5,-9v10M6,-9v10", 3, "#8C8392"),
  );
/** He thinks the time in the panel is for the oven. */
const guest = (x: number, y: number): string =>
  at(
    x,
    y,
    0,
    clip(`<path d="M-76,-300H80V-60H-76Z"/>`, beast(raccoon, 0, -34, 1.42, { open: 1 })) +
      stroke("M-62,-118Q-92,-116 -84,-84M62,-118Q92,-116 86,-84", 29) +
      stroke("M-62,-118Q-92,-116 -84,-84M62,-118Q92,-116 86,-84", 18, "#8C8392") +
      shape("M-44,-152Q0,-132 44,-152Q50,-110 32,-76L0,-50L-32,-76Q-50,-110 -44,-152Z", "#FFFDF5", {
        line: 6,
        dark: [6, 6],
        inside: flat(
          "M-60,-122H60V-114H-60ZM-60,-96H60V-88H-60ZM-24,-160h8V-40h-8ZM14,-160h8V-40h-8Z",
          "#FF9C8A",
          0.75,
        ),
      }) +
      at(-76, -96, -8, fork) +
      at(78, -96, 8, knife) +
      fist(-76, -78) +
      fist(78, -78) +
      flat(oval(0, 34, 128, 15), INK, 0.22) +
      shape(box(-96, -36, 192, 70, 6), "#C98845", {
        line: 6,
        dark: [6, 6],
        inside: stroke("M-100,0H100", 5, "#7C4519"),
      }) +
      shape(
        "M-122,-62H122L130,-14L104,-2L78,-14L52,-2L26,-14L0,-2L-26,-14L-52,-2L-78,-14L-104,-2L-130,-14Z",
        "#FFF9EA",
        {
          line: 6,
          dark: [0, 6],
          inside: [-104, -52, 0, 52, 104].map((q) => flat(`M${q - 13},-70h26V10h-26Z`, "#F0584C", 0.75)).join(""),
        },
      ) +
      shape(oval(0, -54, 56, 13), "#FFFFFF", { line: 5, dark: [0, 4] }) +
      flat(oval(0, -55, 36, 7), "#E3EEF4"),
  );

/** Far away, and drawn at half its size. */
const garden = (): Drawing => ({ svg: at(0, 0, 0, meadow(), 0.5), w: W / 2, h: H / 2 });
/**
 * All numbers are for the full 720 by 1560; `garden` halves them to 360 by 780. The hills begin
 * and end 20 outside, so the stroke along the nearer one has no visible ends.
 */
const meadow = (): string =>
  flat(`M0,0H${W}V${H}H0Z`, "#FFE9A6") +
  rays(360, 420, 1100, "#FFF6CF", { count: 18 }) +
  flat("M-20,950Q140,850 330,920T740,870V1600H-20Z", "#D5EC9B") +
  flat("M-20,1030Q200,970 420,1016T740,990V1600H-20Z", "#A9D86E") +
  stroke("M-20,1030Q200,970 420,1016T740,990", 6, "#CFF08F") +
  (
    [
      [60, 1190],
      [650, 1250],
      [120, 1420],
      [420, 1500],
    ] as const
  )
    .map(([x, y]) => stroke(`M${x - 14},${y}l5,-16M${x},${y}v-20M${x + 14},${y}l-5,-16`, 5, "#8CC455"))
    .join("");
/** It grows over both sides of the screen. */
const SIDE = 70;
/**
 * Moving the plant by 70 puts its x 0 at the inner edge of the left overhang, which makes the
 * picture 860 wide. It also goes up by 90: the guest at 1140 ends up at 1050.
 */
const broccoli = (): Drawing => ({
  svg: at(SIDE, -90, 0, plant()),
  w: W + 2 * SIDE,
  h: 1180,
  drawn: { x: -200, y: -200, w: 1260, h: 1500 },
});
/**
 * The order is the depth. The trunk comes first, so the crown hides its open top at 760; then the
 * two dark florets, then the brighter ones, and the people last. Florets on the left and right
 * mirror each other around 360: their x always add up to 720, as 212 and 508 do. Moving one means
 * moving its partner.
 */
const plant = (): string =>
  at(-44, 0, 0, trunk()) +
  floret(70, 600, 120, 110, 9, DEEP) +
  floret(650, 600, 120, 110, 9, DEEP) +
  floret(150, 380, 150, 140, 10) +
  floret(570, 380, 150, 140, 10) +
  floret(360, 246, 196, 138, 12) +
  floret(110, 560, 136, 112, 10) +
  floret(610, 560, 136, 112, 10) +
  floret(360, 520, 210, 150, 12) +
  floret(212, 694, 160, 100, 10) +
  floret(508, 694, 160, 100, 10) +
  at(
    138,
    1150,
    0,
    drawPerson(
      heroes.umbrella,
      { pose: { near: [-150, -10], far: [60, 40] }, mood: { mouth: "big", eyes: "happy" } },
      yaws.stand,
      true,
      true,
    ),
    1.24,
  ) +
  guest(572, 1140);

/** A small cloud that follows what is being researched. */
const cloudShape = "M-62,26C-92,24 -92,-16 -62,-16C-62,-46 -24,-54 -10,-36C6,-58 46,-50 46,-22C78,-26 88,20 58,26Z";
/**
 * Awake, the eyes arch upwards; asleep, they curve down and the sign for sleep is added at the
 * upper right. Both states have the same measures, with room for that sign, so changing from one
 * to the other does not shift the cloud.
 */
const cloud = (isAwake: boolean) => (): Drawing => ({
  svg:
    shape(cloudShape, "#E8F4FF", { line: 6, dark: [6, 9], light: [4, 5] }) +
    (isAwake ? stroke("M-26,-2q7,-8 14,0M14,-2q7,-8 14,0", 5) : stroke("M-26,-4q7,7 14,0M14,-4q7,7 14,0", 5)) +
    stroke("M-6,8q7,7 14,0", 4.5) +
    flat(oval(-32, 10, 8, 5), "#FF9FB0", 0.8) +
    flat(oval(34, 10, 8, 5), "#FF9FB0", 0.8) +
    (isAwake ? "" : at(58, -40, 0, emoji("zzz", 40, 3))),
  x: -94,
  y: -70,
  w: 190,
  h: 108,
});
const drop = (): Drawing => ({
  svg: shape("M14,5q-9,15 0,19q9,-4 0,-19Z", "#7CD7FF", { line: 4, plain: true }),
  w: 28,
  h: 32,
});

// ---- plates, 128 wide: a rim that fills, and a face
const rim = (colour: string) => (): Drawing => ({ svg: stroke(oval(64, 64, 55), 10, colour), w: 128, h: 128 });
/**
 * The ring has the same radius of 55 and width of 10 as `rim`, so a rim laid on top covers it
 * exactly. The dark middle has a radius of 49. The picture is 8 higher than a rim because the
 * shadow reaches down to 133; centre both on 64, 64 and not on their boxes.
 */
const plate = (isLocked: boolean) => (): Drawing => ({
  svg:
    flat(oval(64, 70, 63), "#1F5A33", 0.3) +
    flat(oval(64, 64, 63), INK) +
    flat(oval(64, 64, 59), isLocked ? "#9C968A" : "#3F6B8F") +
    stroke(oval(64, 64, 55), 10, isLocked ? "#B9B3A6" : "#7A5C43") +
    flat(oval(64, 64, 49), INK),
  w: 128,
  h: 136,
});
/**
 * A radius of 45 leaves 4 of the plate's dark middle around it when the two centres meet. The pale
 * oval is 5 higher, so more of the plain colour shows at the lower edge.
 */
const face = (colour: string) => (): Drawing => ({
  svg: flat(oval(46, 46, 45), colour) + flat(oval(46, 41, 35), "#FFFFFF", 0.32),
  w: 92,
  h: 92,
});
/**
 * Meant to lie behind a plate: its rings have radii of 91, 77 and 72, all more than the plate's
 * 63, so they stay visible around it.
 */
const chosen = (): Drawing => ({
  svg: flat(oval(92, 92, 91), "#FFF3A8", 0.6) + flat(oval(92, 92, 77), "#FF8A2B") + flat(oval(92, 92, 72), "#FFE483"),
  w: 184,
  h: 184,
});

// ---- pipes lead from a complete plate to what it opens
const rows = [212, 366, 520, 674] as const;
/**
 * Each path starts at a height from `rows` and ends at one in the next row, with corners rounded
 * by 16. Group 101 goes down from 360 in the first row to a bar at 290, whose ends drop to 210 and
 * 510 in the second. Group 103 starts at 510 there and leads to 360 and 590 in the third.
 */
const pipes: { [group: number]: string } = {
  101: `M360,${rows[0]}V290M210,${rows[1]}V306Q210,290 226,290H494Q510,290 510,306V${rows[1]}`,
  102: `M210,${rows[1]}V428Q210,444 194,444H146Q130,444 130,460V${rows[2]}`,
  103: `M510,${rows[1]}V444M360,${rows[2]}V460Q360,444 376,444H574Q590,444 590,460V${rows[2]}`,
  104: `M130,${rows[2]}V582Q130,598 146,598H214Q230,598 230,614V${rows[3]}`,
  105: `M590,${rows[2]}V582Q590,598 574,598H506Q490,598 490,614V${rows[3]}`,
};
/**
 * The box around each pipe, which has to follow its path by hand. A stroke of 26 needs 13 on each
 * side, and these boxes leave at least 16: group 102 runs from x 130 to 210, and its box from 110
 * to 230.
 */
const places: { [group: number]: [x: number, y: number, w: number, h: number] } = {
  101: [190, 190, 340, 200],
  102: [110, 350, 120, 190],
  103: [340, 350, 270, 190],
  104: [110, 500, 140, 190],
  105: [470, 500, 140, 190],
};
/**
 * Keys of an object come back as strings, hence the conversion. A group needs an entry in both
 * tables: without its place, taking the four numbers apart would throw as soon as the pipe is
 * drawn.
 */
const pipe = (group: string, isLit: boolean) => (): Drawing => {
  const [x, y, w, h] = places[Number(group)]!;
  const way = pipes[Number(group)]!;
  // Ink of 26 under a filling of 15 leaves an outline of 5.5. Only a lit pipe gets the narrow
  // shine in the middle.
  return {
    svg: stroke(way, 26) + stroke(way, 15, isLit ? "#FFC629" : "#C9DDB0") + (isLit ? stroke(way, 5, "#FFF3A8") : ""),
    x,
    y,
    w,
    h,
  };
};

/**
 * The key ends the texture's name and the value names the emoji, so either can change without the
 * other.
 */
const icons = {
  battery: "battery",
  watch: "stopwatch",
  arm: "flexed-biceps",
  toolbox: "toolbox",
  heart: "red-heart",
  flask: "alembic",
  pepper: "hot-pepper",
  cushion: "couch-and-lamp",
};

/**
 * Every group gives two entries, dark and with Lit at the end. `flatMap` removes just one level of
 * arrays, so the pairs of name and function stay whole for `fromEntries`.
 */
export default {
  "tex/science/garden": garden,
  "tex/science/broccoli": broccoli,
  "tex/science/cloud": cloud(true),
  "tex/science/cloudSleeps": cloud(false),
  "tex/science/drop": drop,
  "tex/science/plate": plate(false),
  "tex/science/plateLocked": plate(true),
  "tex/science/rim": rim("#FFC629"),
  "tex/science/rimFull": rim("#5CC84B"),
  "tex/science/face1": face("#5AA9F2"),
  "tex/science/face2": face("#A45DE0"),
  "tex/science/faceFull": face("#FFF4DC"),
  "tex/science/faceLocked": face("#D8D2C6"),
  "tex/science/chosen": chosen,
  "tex/science/sums": () => picture(emoji("bar-chart", 56, 3), 60),
  ...Object.fromEntries(
    Object.keys(pipes).flatMap((group) => [
      [`tex/science/pipe/${group}`, pipe(group, false)],
      [`tex/science/pipe/${group}Lit`, pipe(group, true)],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(icons).map(([name, symbol]) => [`tex/science/${name}`, () => picture(emoji(symbol, 62, 3), 64)]),
  ),
} satisfies Pictures;
