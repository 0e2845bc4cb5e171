// The guilds' clash at home: both have put up their stalls and throw what they sell. Greedy Beak eats whatever misses.
import { bun } from "../arena/steamers";
import { heroes } from "../characters/cast";
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { popcorn } from "../characters/guns/stall";
import type { Mood } from "../characters/head";
import { bare, type Person, type Pose } from "../characters/person";
import { at, box, flat, INK, oval, shape, starPath, stroke } from "../characters/shapes";
import { mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { pill } from "../pieces/surfaces";
import { clip, type Drawing } from "../svg";
import { emoji } from "../symbols";
import { close, MOON, NIGHT, plain, pulls, W } from "../union/night";

/**
 * The two guilds' colours, used for stalls, flags, lamps and the scarf alike, so that a side can
 * be told by its colour anywhere.
 */
const [RED, BLUE] = ["#F0584C", "#4A90E2"];
/**
 * `turned` is a sign that mirrors what depends on the side: the slant of a stall and where its
 * shadow falls.
 */
const sides = { ours: { colour: RED, turned: 1 }, theirs: { colour: BLUE, turned: -1 } } as const;
/**
 * Derived from the value, so a colour or sign changed above is followed here; `as const` keeps
 * `turned` at exactly 1 or -1.
 */
type Side = (typeof sides)["ours" | "theirs"];

// ---- the sky
const SKY = 330;
/**
 * Wall, beams, then stars. The checker sees the pairs as lists of unknown length, hence the `!`; a
 * star must have both numbers.
 */
const sky = (): Drawing => ({
  svg:
    flat(`M0,0H${W}V${SKY}H0Z`, NIGHT.sky) +
    rays(360, 110, 700, NIGHT.beam, { count: 20 }) +
    [
      [300, 20],
      [434, 26],
      [28, 190],
      [694, 186],
      [112, 168],
    ]
      .map(([x, y]) => flat(starPath(x!, y!, 6, 4, 0.36), MOON))
      .join(""),
  w: W,
  h: SKY,
});
/** It is the clock, and sleeps until there is something to see. */
const moon = (sleeps: boolean) => (): Drawing => ({
  svg:
    flat(oval(0, 0, 106), "#3F4E8C") +
    flat(oval(0, 0, 84), MOON) +
    [
      [-42, -42, 9],
      [44, 46, 11],
      [52, -30, 7],
      [-48, 34, 6],
    ]
      .map(([x, y, r]) => flat(oval(x!, y!, r!), "#F3DDA0"))
      .join("") +
    (sleeps
      ? stroke("M-42,-4Q-28,8 -14,-4M14,-4Q28,8 42,-4", 7) +
        shape(oval(0, 24, 9, 11), "#8C2B34", { line: 5, plain: true }) +
        flat(oval(-44, 14, 10, 7) + oval(44, 14, 10, 7), "#FF9C8A", 0.7)
      : ""),
  x: -108,
  y: -108,
  w: 216,
  h: 216,
});

// ---- who pulls
const wins: Partial<Pose> = { near: { to: [-64, -92], side: -1 }, far: { to: [64, -92], side: 1 } };
const loses: Partial<Pose> = { near: [-4, 8], far: [6, 8], lean: 10, head: 16 };
/**
 * The keys become the ends of the pictures' names, and a state added here gives a picture for both
 * pullers. Waiting and pulling share pose and yaw, so that just the face changes between them.
 */
const moods: { [state: string]: [pose: Partial<Pose>, mood: Mood, yaw: number] } = {
  wait: [pulls, { mouth: "yawn", eyes: "sleepy" }, 50],
  pull: [pulls, { mouth: "shout" }, 50],
  win: [wins, { eyes: "happy", mouth: "big" }, 14],
  lose: [loses, { mouth: "frown", brow: "worry" }, 20],
};
/**
 * Both frames are 166 wide and mirror each other: -74 to 92 when `side` is 1, -92 to 74 when it is
 * -1. So 0,0 is the same point of the body for both.
 */
const puller = (who: Person, side: 1 | -1, state: string) => (): Drawing => {
  // `state` has to be a key of `moods`. Another one passes the checker because of the `!` and
  // fails when the picture is drawn, not when it is listed.
  const [pose, mood, yaw] = moods[state]!;
  // What reaches over the screen's edge is cut off.
  return { svg: close(who, 0, 0, 0.86, pose, mood, side, yaw), x: side > 0 ? -74 : -92, y: -178, w: 166, h: 184 };
};
/**
 * One path for three strokes: 18 wide for the outline, 10 for the noodle, which leaves 4 of
 * outline on either side, and 3 for the shine.
 */
const rope = "M2,62Q70,36 150,20";
const noodle = (): Drawing => ({
  svg: stroke(rope, 18) + stroke(rope, 10, "#FFE08A") + stroke(rope, 3, "#FFF6D0"),
  x: -10,
  y: 0,
  w: 172,
  h: 76,
});

// ---- the board
const [BW, BH] = [424, 116];
/**
 * Has the same frame as `boardFront`, so that the two can be laid on each other with the display
 * between them. Change the frames together.
 */
const boardBack = (): Drawing => ({
  svg:
    flat(box(-12, -4, BW + 24, BH + 20, 26), INK, 0.3) +
    shape(box(-10, -10, BW + 20, BH + 20, 24), "#A9682F", { line: 6, dark: [0, 7], light: [0, 4] }),
  x: -18,
  y: -16,
  w: BW + 36,
  h: BH + 36,
});
/** Its bulbs, over whatever it shows. */
const boardFront = (): Drawing => ({
  svg:
    flat(`M4,4H${BW - 4}V13H4Z`, "#FFFFFF", 0.18) +
    stroke(box(0, 0, BW, BH, 14), 5) +
    Array.from({ length: 11 }, (_, i) =>
      [2, BH - 2]
        .map(
          (y) =>
            flat(oval(22 + i * 38, y, 9), "#FFE483", 0.35) +
            flat(oval(22 + i * 38, y, 6), INK) +
            flat(oval(22 + i * 38, y, 4), i % 2 ? "#FFFFFF" : "#FFE483"),
        )
        .join(""),
    ).join(""),
  x: -18,
  y: -16,
  w: BW + 36,
  h: BH + 36,
});

// ---- the street: it goes on above for high screens
const [TOP, LOW] = [220, 1010];
/**
 * `side` chooses the edge of the street and `seed` which windows are lit. The wall goes 20 beyond
 * the picture at its outer edge, so no outline is seen there.
 */
const house = (side: 1 | -1, seed: number) => {
  // Starts 20 above the road's picture, so that the upper edge of the wall is cut off and the
  // house seems to go on.
  const [wide, top] = [140, TOP - 20];
  // Where the first column of windows is: 8 on the left, 720 - 140 + 34 = 614 on the right.
  const from = side > 0 ? 8 : W - wide + 34;
  return (
    shape(box(side > 0 ? -20 : W - wide + 20, top, wide, LOW - top, 6), "#323E72", { line: 5, plain: true }) +
    Array.from({ length: 34 }, (_, i) => {
      // Three columns, 36 apart, in rows of 66. Window 7 is in column 1 of row 2: on the left at x
      // = 8 + 36 = 44, y = 200 + 12 + 132 = 344.
      const [x, y] = [from + (i % 3) * 36, top + 12 + Math.floor(i / 3) * 66];
      // Looks random but is the same at each drawing. The remainder moves on by 2 from window to
      // window, so two of any five in a row are lit; with seed 1 these are 0 and 2, with seed 3
      // they are 1 and 4.
      const isUp = (i * 7 + seed) % 5 < 2;
      return x > from + wide - 60 ? "" : flat(box(x, y, 20, 26, 4), isUp ? "#FFD873" : "#28335F", isUp ? 0.85 : 1);
    }).join("")
  );
};
/** Both curbs run together far away. */
const curbs = `M311.5,${TOP}L229,${LOW}M408.5,${TOP}L491,${LOW}`;
/**
 * Houses before the road, curbs after it. The road's corners are the ends of `curbs`, written out
 * a second time, so the two have to be changed together.
 */
const road = (): Drawing => ({
  svg:
    flat(`M0,${TOP}H${W}V${LOW}H0Z`, NIGHT.far) +
    house(1, 1) +
    house(-1, 3) +
    flat(`M311.5,${TOP}H408.5L491,${LOW}H229Z`, NIGHT.road) +
    stroke(curbs, 12) +
    stroke(curbs, 5, NIGHT.curb) +
    [232, 288, 350, 420, 510, 624, 764, 930]
      .map((y) => {
        // How near a dash is: 0.06 at 232 and about 1.06 at 930. Width and length grow with it,
        // from 21 long to 71, and so do the gaps in the list of heights.
        const k = (y - 190) / 700;
        // Starting at `358 - 5 * k` with a width of `4 + 10 * k` keeps the dash centred on 360 for
        // any `k`; the lower edge is a little wider, as the road is.
        return flat(`M${358 - 5 * k},${y}h${4 + 10 * k}l${0.6 + 2 * k},${18 + 50 * k}h${-5 - 14 * k}Z`, "#7D8BC2");
      })
      .join(""),
  y: TOP,
  w: W,
  h: LOW - TOP,
});
/**
 * 0,0 is where the lamp's top hangs, with 10 of cord above. Unlit, it loses the glow behind it and
 * its colour is mixed half with a dull blue, but it keeps its shape.
 */
const lantern = (x: number, y: number, c: string, isOn: boolean) =>
  at(
    x,
    y,
    0,
    (isOn ? flat(oval(0, 16, 40), "#FFE9A8", 0.2) : "") +
      stroke("M0,-10V0", 4) +
      shape(oval(0, 16, 18, 15), isOn ? c : mix(c, "#3A3F70", 0.5), {
        line: 4.5,
        dark: [3, 3],
        inside: stroke("M-7,0V32M7,0V32", 2.5, mix(c, INK, 0.3)),
      }) +
      shape("M-8,-1H8V4H-8ZM-8,28H8V33H-8Z", "#FFC629", { line: 3, plain: true }),
    0.82,
  );
/**
 * The string's height is 4 + 80t(1 - t). The lamps hang at a quarter, a half and three quarters of
 * it, which gives 19, 24 and 19. The 8 added makes up for the cord: 10 at a scale of 0.82 reaches
 * back up to the string.
 */
const lamps = (isOn: boolean) => (): Drawing => ({
  svg:
    stroke("M0,4Q108,44 216,4", 4) +
    [RED, "#FFC629", "#5AA9F2"].map((c, i) => lantern(54 * (i + 1), [19, 24, 19][i]! + 8, c, isOn)).join(""),
  x: -4,
  w: 224,
  h: 82,
});

// ---- a stall, behind and before whoever works there. It stands at an angle to the road.
const leaning = ({ turned }: Side, inner: string) => `<g transform="skewY(${-7 * turned})">${inner}</g>`;
/**
 * Used both to fill the stall and to cut the beams inside it. The posts at -98 and 98 are drawn
 * later and cover its side edges.
 */
const HOLE = "M-96,20H96V206H-96Z";
/**
 * Shadow and light on the ground stay outside `leaning`, since the ground does not slant with the
 * stall. At the edge of the opening, 96 from the middle, the slant of 7 degrees moves things by
 * about 12.
 */
const inside = (side: Side, isLit: boolean) => (): Drawing => ({
  svg:
    flat(oval(20 * side.turned, 266, 128, 20), INK, 0.3) +
    (isLit ? flat(oval(40 * side.turned, 270, 116, 24), "#FFE9A8", 0.14) : "") +
    leaning(
      side,
      flat(HOLE, isLit ? "#FFD873" : "#5A6298") +
        (isLit ? clip(`<path d="${HOLE}"/>`, rays(0, 130, 190, "#FFE9A8", { count: 14 })) : "") +
        flat("M-96,20H96V56H-96Z", "#7C4519", 0.25) +
        stroke("M-98,20V200M98,20V200", 13) +
        stroke("M-98,20V200M98,20V200", 5, "#C98845"),
    ),
  x: -160,
  y: -20,
  w: 320,
  h: 320,
});
/**
 * Has the frame and slant of `inside`, so that someone can be put between the two layers and still
 * fit both.
 */
const front = (side: Side, isLit: boolean) => (): Drawing => ({
  svg: leaning(
    side,
    shape(box(-112, 196, 224, 66, 10), isLit ? "#C98845" : "#8B6F78", {
      line: 5,
      dark: [0, 7],
      light: [0, 5],
      inside: flat("M-130,232H130V244H-130Z", side.colour, isLit ? 1 : 0.6),
    }) +
      shape(box(-118, 186, 236, 20, 8), isLit ? "#F2C88A" : "#B49A9C", { line: 5, plain: true }) +
      Array.from({ length: 9 }, (_, i) => {
        // Nine strips of 25, from -112 to 113. The side's colour is on the even ones, so both ends
        // of the awning show it; the odd ones are pale.
        const cloth = isLit ? side.colour : mix(side.colour, "#3A3F70", 0.4);
        return shape(
          `M${-112 + i * 25},0H${-87 + i * 25}V34Q${-99.5 + i * 25},52 ${-112 + i * 25},34Z`,
          i % 2 ? (isLit ? "#FFF9EA" : "#CBC8DC") : cloth,
          { line: 5, dark: [0, 5], light: [0, 0] },
        );
      }).join(""),
  ),
  x: -160,
  y: -20,
  w: 320,
  h: 320,
});

// ---- he is for whoever feeds him
const scarf = (y: number) =>
  at(
    0,
    y,
    0,
    shape("M-40,-82Q0,-66 40,-82L42,-62Q0,-44 -42,-62Z", RED, {
      line: 5,
      plain: true,
      inside: flat("M0,-80H60V0H0Z", BLUE),
    }) + shape("M8,-60L32,-64L38,-26L16,-22Z", BLUE, { line: 4.5, dark: [2, 2] }),
  );
/**
 * The scarf is a layer of its own over the bird and does not follow the pose. Its 23 belongs to
 * `open` and `strike` at 1: change the pose and this has to be matched again.
 */
const beak = (cheers: boolean) => (): Drawing => ({
  svg:
    drawCreature(pigeon, { ...resting, open: cheers ? 1 : 0, strike: cheers ? 1 : 0 }, "front") +
    scarf(cheers ? 23 : 0),
  x: -120,
  y: -170,
  w: 240,
  h: 190,
});
/**
 * 0,0 is the foot of the pole. `T` mirrors the bend before it, from -104 to -80, so the cloth
 * waves without a kink.
 */
const flag = (colour: string) => (): Drawing => ({
  svg:
    stroke("M0,0V-92", 9) +
    stroke("M0,0V-90", 3, "#D9964F") +
    shape("M2,-92Q24,-104 44,-92T78,-94V-54Q60,-44 42,-54T2,-52Z", colour, { line: 5, dark: [4, 5] }),
  x: -8,
  y: -106,
  w: 94,
  h: 112,
});
/** What they throw. */
const thrown = (svg: string) => (): Drawing => ({ svg, x: -34, y: -34, w: 68, h: 68 });

/**
 * Four pictures for a name, such as `stall/ours`, `stall/oursDark`, `stall/theirs` and
 * `stall/theirsDark`. `draw` is called here for its function; nothing is drawn yet.
 */
const both = (name: string, draw: (side: Side, isLit: boolean) => () => Drawing): Pictures =>
  Object.fromEntries(
    Object.entries(sides).flatMap(([whose, side]) => [
      [`tex/clash/${name}/${whose}`, draw(side, true)],
      [`tex/clash/${name}/${whose}Dark`, draw(side, false)],
    ]),
  );
/**
 * The boxer pulls with side 1 and the fixer with -1, so they face opposite ways. The states come
 * from `moods`, which makes eight pictures from its four entries.
 */
export default {
  "tex/clash/sky": sky,
  "tex/clash/moon": moon(false),
  "tex/clash/moonSleeps": moon(true),
  ...Object.fromEntries(
    Object.keys(moods).flatMap((state) => [
      [`tex/clash/boxer/${state}`, puller(heroes.boxer, 1, state)],
      [`tex/clash/fixer/${state}`, puller(bare(heroes.fixer), -1, state)],
    ]),
  ),
  "tex/clash/noodle": noodle,
  "tex/clash/bun": () => ({ svg: bun(0, 4, 1.15), x: -40, y: -36, w: 80, h: 70 }),
  "tex/clash/boardBack": boardBack,
  "tex/clash/boardFront": boardFront,
  "tex/clash/red": plain("#D9443A"),
  "tex/clash/blue": plain("#3C78C4"),
  "tex/clash/dark": plain("#2A2440"),
  "tex/clash/banner": () => pill(74, "#FFC629", { r: 20, outline: 5 }),
  "tex/clash/bannerLost": () => pill(74, "#8792B8", { r: 20, outline: 5 }),
  "tex/clash/road": road,
  "tex/clash/lamps": lamps(true),
  "tex/clash/lampsOff": lamps(false),
  ...both("stall", inside),
  ...both("counter", front),
  "tex/clash/beak": beak(false),
  "tex/clash/beakCheers": beak(true),
  "tex/clash/flag/ours": flag(RED),
  "tex/clash/flag/theirs": flag(BLUE),
  "tex/clash/thrown/1": thrown(popcorn(0, 0, 1.7)),
  "tex/clash/thrown/2": thrown(emoji("tomato", 52, 4)),
  "tex/clash/thrown/3": thrown(emoji("fried-shrimp", 52, 4)),
  "tex/clash/thrown/4": thrown(emoji("doughnut", 48, 4)),
} satisfies Pictures;
