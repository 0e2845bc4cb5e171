// Where a list has nothing: a window into the place its things come from, with somebody who waits there. The foot stands at
// its lower edge, the row above that, and the rows repeat up to the upper edge. Widths differ: the middle is always seen.
import { resting } from "../characters/creature";
import { drawCreature, drawPerson } from "../characters/draw";
import { clock } from "../characters/enemies/clock";
import { picnicPigeon, pigeon } from "../characters/enemies/pigeon";
import { raccoon } from "../characters/enemies/raccoon";
import { sock } from "../characters/enemies/sock";
import type { Mood } from "../characters/head";
import { barber } from "../characters/heroes/barber";
import { magician } from "../characters/heroes/magician";
import { student } from "../characters/heroes/student";
import { umbrella } from "../characters/heroes/umbrella";
import type { Person, Pose } from "../characters/person";
import { at, box, curls, flat, INK, oval, shape, spark, stroke } from "../characters/shapes";
import { C, mix } from "../colours";
import type { Pictures } from "../pictures";
import { clip, type Drawing, num, rect, times } from "../svg";
import { emoji } from "../symbols";
import gear from "./equipment";
import treasures from "./treasures";

/**
 * The width of the strips that across() makes. Rows are laid out from W / 2 outwards, which keeps
 * their middle in view when the sides are cut.
 */
const W = 720;
/** Of the floor, and of what is drawn on it. */
const FLOOR = 92;

/**
 * turn is in degrees and line is the width of the outline; both may be left out.
 */
const thing = (name: string, x: number, y: number, size: number, turn = 0, line = 4) =>
  at(x, y, turn, emoji(name, size, line));
/** A picture of another scene, by its middle. */
const put = (pictures: Pictures, path: string, x: number, y: number, w: number, turn = 0) => {
  // The picture is drawn anew for each use, and a name that isn't in pictures throws here. Only
  // the width is given, and the height follows: a picture of 120 by 60 put at 300 wide becomes 150
  // high. A missing x or y counts as 0.
  const d = pictures[path]!();
  const h = (d.h * w) / d.w;
  return at(
    x,
    y,
    turn,
    `<svg x="${num(-w / 2)}" y="${num(-h / 2)}" width="${num(w)}" height="${num(h)}" viewBox="${d.x ?? 0} ${d.y ?? 0} ${d.w} ${d.h}">${d.svg}</svg>`,
  );
};
/**
 * The figure is scaled around 0, 0, the point it stands on, so a new size doesn't lift it off the
 * floor.
 */
const somebody = (who: Person, size: number, pose: Partial<Pose> = {}, mood: Mood = {}) =>
  at(0, 0, 0, drawPerson(who, { pose, mood }, 16, false, true), size);
/**
 * flip turns one of the two scales negative, which mirrors the animal without moving it.
 */
const beast = (who: typeof pigeon, x: number, y: number, size: number, flip = false) =>
  at(x, y, 0, drawCreature(who, resting, "front", false), size, flip ? -size : size);

/** What repeats in all directions. */
const tile = (w: number, h: number, colour: string, svg = ""): Drawing => ({
  svg: clip(rect(0, 0, w, h, 0, "#000"), rect(0, 0, w, h, 0, colour) + svg),
  w,
  h,
  drawn: { x: -100, y: -100, w: w + 200, h: h + 200 },
});
/** From the lower edge up, as wide as the screen; what reaches beyond its sides is cut off. */
const across = (h: number, svg: string): Drawing => ({
  svg: clip(rect(0, -h, W, h, 0, "#000"), svg),
  x: 0,
  y: -h,
  w: W,
  h,
  drawn: { x: -200, y: -h - 200, w: W + 400, h: h + 400 },
});
/** The same, for what repeats upwards: a faint ground keeps its height, for empty edges are cut off. */
const repeats = (h: number, svg: string) => across(h, rect(0, -h, W, h, 0, "#FFFFFF", 0.02) + svg);
/**
 * The seams fan out towards the viewer: 100 apart at the far edge and 150 at the near one, with
 * the fourth straight down the middle. The planks start 4 lower than the ink, which leaves a dark
 * line along the far edge, and run 4 below 0, where across() cuts them off.
 */
const boards = (colour: string, seam: string) =>
  rect(0, -FLOOR, W, FLOOR, 0, INK) +
  rect(0, -FLOOR + 4, W, FLOOR, 0, colour) +
  rect(0, -FLOOR + 4, W, 6, 0, "#FFFFFF", 0.3) +
  times(7, (i) => stroke(`M${W / 2 + (i - 3) * 100},${-FLOOR + 12}L${W / 2 + (i - 3) * 150},4`, 4, seam));

/**
 * What one place has to supply; pictures() turns it into six pictures. The first four are
 * functions that draw when called. by and who are strings built while the module loads, so a wrong
 * picture name in them already fails at import.
 */
interface Place {
  /**
   * The tile has to meet itself at all four edges, so its pattern must fit the width and height a
   * whole number of times.
   */
  wall: () => Drawing;
  /** One row or more; then the one above the foot, where somebody may have moved in. */
  rows: () => Drawing;
  /**
   * May differ in height from rows, as the park's 240 and 400 do.
   */
  row: () => Drawing;
  /**
   * Its height is free as well: the plain floors take FLOOR, the park takes 600 for its hills.
   */
  foot: () => Drawing;
  /** Stands at the right end of the foot, drawn from the lower right corner. */
  by: string;
  /** Who waits, standing on 0, 0. */
  who: string;
}

// ---- nobody on the team: the dressing room
const PEGS = 214;
/**
 * These are the first parts of the gear's names; the quality is put behind them, as in
 * tex/gear/hat3. The tilts in pegs() go by the same order.
 */
const hung = ["hat", "apron", "tool", "shoes"];
/**
 * Draws one rail with its four things. With a guest the pigeon hangs on the third peg in place of
 * the tool.
 */
const pegs = (quality: number, guest = false) =>
  rect(0, -196, W, 30, 0, INK) +
  rect(0, -192, W, 22, 0, C.wood) +
  rect(0, -192, W, 6, 0, C.woodLight) +
  rect(0, -166, W, 10, 0, INK, 0.14) +
  hung
    .map((name, i) => {
      // Pegs stand 165 apart around the middle: 112.5, 277.5, 442.5 and 607.5.
      const x = W / 2 + (i - 1.5) * 165;
      const peg = at(x, -178, 0, flat(oval(0, 0, 12), INK) + flat(oval(0, 0, 7), "#C9D3DC"));
      if (guest && i === 2) return peg + beast(pigeon, x, -8, 0.72);
      return peg + put(gear, `tex/gear/${name}${quality}`, x, -98, 158, [-4, 3, 8, -5][i]);
    })
    .join("");
const hanger = "M0,10L-40,32H40Z";
/**
 * From the floor up the qualities run 5, 4 and then 3, 2, 3, 2 and so on, because rows holds two
 * rails and repeats as a pair.
 */
const dressing: Place = {
  wall: () =>
    tile(
      240,
      240,
      "#77BEC4",
      times(36, (i) => flat(oval((i % 6) * 40 + 20, Math.floor(i / 6) * 40 + 20, 4.5), "#3F98A3", 0.35)),
    ),
  rows: () => repeats(2 * PEGS, pegs(3) + at(0, -PEGS, 0, pegs(2))),
  row: () => across(2 * PEGS, pegs(5) + at(0, -PEGS, 0, pegs(4, true))),
  foot: () => across(FLOOR, boards("#E2A45E", "#C98A44")),
  by:
    put(gear, "tex/gear/rug", -186, -42, 300) +
    put(gear, "tex/gear/shoes1", -226, -76, 92, 4) +
    put(gear, "tex/gear/shoes3", -142, -68, 92, -6),
  who: somebody(
    {
      ...barber,
      // Takes the place of the barber's own tool. Hook and hanger are each stroked wide in ink and
      // then narrower on top: 12 and 5 leave an edge of 3.5.
      tool: () =>
        stroke("M0,0V-18Q0,-30 10,-32", 10) +
        stroke("M0,0V-18Q0,-30 10,-32", 4, "#C9D3DC") +
        stroke(hanger, 12) +
        stroke(hanger, 5, C.woodLight),
    },
    1.53,
    { near: [-120, -20], far: [60, 80], tool: 6 },
    { brow: "up", mouth: "smile" },
  ),
};

// ---- no treasures: the cabinet
const cushion = (x: number, colour: string) =>
  at(
    x,
    -62,
    0,
    shape("M-52,-4Q-58,-22 -46,-26Q0,-18 46,-26Q58,-22 52,-4Q58,12 46,14Q0,8 -46,14Q-58,12 -52,-4Z", colour, {
      line: 5,
      dark: [4, 5],
      light: [3, 3],
    }) +
      [-50, 50].map((x) => flat(oval(x, 12, 6), "#FFD34D") + stroke(oval(x, 12, 6), 3.5)).join("") +
      stroke("M-20,-8Q0,2 20,-8", 4, mix(colour, "#5A1646", 0.35)),
  );
const cushions = ["#F0433A", "#4A90E2", "#A45DE0", "#58B368"];
/**
 * The height of one shelf. put() gets the cupboard's height from its own proportions, so shelves
 * join without a gap only while that picture is 720 wide to 300 high.
 */
const SHELF = 300;
/**
 * first shifts the colours: with 1 the row begins at the second and ends with the first. That way
 * the row above the foot doesn't repeat the colours of those over it.
 */
const shelf = (first: number) =>
  put(treasures, "tex/treasure/cupboard", W / 2, -SHELF / 2, W) +
  cushions.map((_, i) => cushion(W / 2 + (i - 1.5) * 168, cushions[(i + first) % 4]!)).join("");
/**
 * The middle of the third cushion, where i is 2 and (2 - 1.5) · 168 makes 84. The pigeon sits
 * there and both sparks are set around it; if the spacing of the cushions changes, this has to
 * follow.
 */
const onShow = W / 2 + 84;
const cabinet: Place = {
  wall: () =>
    tile(
      300,
      150,
      "#8A5528",
      times(4, (i) => rect(i * 75 + 35, 0, 4, 150, 0, "#74451D")),
    ),
  rows: () => repeats(SHELF, shelf(1)),
  row: () =>
    across(
      SHELF,
      shelf(0) +
        beast(pigeon, onShow, -76, 0.86) +
        spark(onShow + 56, -172, 15, "#FFF3A8") +
        spark(onShow - 58, -124, 10, "#FFF3A8"),
    ),
  foot: () => across(FLOOR, boards("#A9682F", "#7C4519")),
  by: thing("magnifying-glass-tilted-left", -90, -74, 96, 12) + thing("old-key", -190, -56, 60, 30),
  who: somebody(magician, 1.5, {}, { brow: "worry", mouth: "smirk" }),
};

// ---- no friends: a picnic in the park
const apples = [
  [-46, -190],
  [14, -140],
  [40, -212],
  [-14, -232],
] as const;
/**
 * x, y is the foot of the trunk. The apples are placed in the tree's own measure and shrink along
 * with it.
 */
const tree = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    0,
    shape("M-16,0L-11,-120H11L16,0Z", "#A9682F") +
      shape(curls(0, -180, 98, 80, 9, 0.6), "#5DB04A", { dark: [12, 12], light: [6, 6] }) +
      apples.map(([a, b]) => shape(oval(a, b, 10), C.red, { line: 4, dark: [2, 2], light: [1, 1] })).join(""),
    size,
  );
const cloud = (x: number, y: number, size: number) =>
  at(x, y, 0, flat(curls(0, 0, 56, 20, 8, 0.6), "#FFFFFF", 0.9), size);
const SKY = "#A9E4F4";
/**
 * Goes 20 beyond either side and below the edge, so the outline is cut off there and only its far
 * edge shows. That edge is bowed: -104 at the ends and -114 in the middle.
 */
const cloth = `M-20,-104Q${W / 2},-124 ${W + 20},-104V20H-20Z`;
/**
 * The foot is painted from far to near: hill, nearer hill, trees, cloth. The tree in the middle
 * stands higher and at 0.4 instead of 0.62, which makes it look farther away.
 */
const park: Place = {
  wall: () => tile(120, 120, SKY),
  rows: () => repeats(400, cloud(130, -70, 1) + cloud(440, -190, 0.8) + cloud(590, -320, 0.9)),
  row: () =>
    across(
      240,
      cloud(200, -90, 0.9) + thing("kite", 470, -110, 110, 8) + stroke("M432,-66Q380,-10 412,0", 3.5, C.white),
    ),
  foot: () =>
    across(
      600,
      flat(`M0,-340Q180,-410 380,-350T${W},-372V0H0Z`, "#8FD05E") +
        flat(`M0,-250Q220,-300 440,-250T${W},-266V0H0Z`, "#A6DE70") +
        tree(380, -268, 0.4) +
        tree(64, -206, 0.62) +
        tree(W - 58, -222, 0.62) +
        shape(cloth, "#FFEBDD", {
          line: 5,
          plain: true,
          inside:
            times(9, (i) => flat(`M${i * 96 - 20},-140h48V30h-48Z`, "#F79A8C", 0.42)) +
            flat(`M-20,-80H${W + 20}v36H-20ZM-20,-10H${W + 20}v36H-20Z`, "#F79A8C", 0.42),
        }),
    ),
  by:
    [
      [-330, -52, -4],
      [-250, -46, 5],
      [-170, -52, -3],
    ]
      .map(([x, y, turn]) => thing("bento-box", x!, y!, 74, turn))
      .join("") + beast(picnicPigeon, -62, -18, 0.6, true),
  who: somebody(umbrella, 1.5, { head: -4 }, { mouth: "smile", brow: "up" }),
};

// ---- a bag with room, from inside
const POCKETS = 226;
/**
 * What is in a pocket comes before its front, so the leather hides the lower part. inner starts
 * from -112, near the rim: the sock at 92 stands at -20, with its feet behind a front that reaches
 * from -118 to -12.
 */
const pocket = (x: number, inner = "") =>
  at(
    x,
    0,
    0,
    at(0, -112, 0, inner) +
      shape("M-90,-118H90V-34Q90,-12 66,-12H-66Q-90,-12 -90,-34Z", "#D98A4A", {
        line: 5,
        dark: [5, 6],
        light: [3, 4],
      }) +
      `<path d="M-77,-104V-36Q-77,-25 -64,-25H64Q77,-25 77,-36V-104" fill="none" stroke="#FFE1A6" stroke-width="4" stroke-dasharray="13 9"/>` +
      rect(-94, -126, 188, 22, 8, INK) +
      rect(-90, -122, 180, 14, 5, "#A85A2A"),
  );
/**
 * Three pockets, at 140, 360 and 580. The list may be shorter than three: a missing entry falls
 * back to an empty pocket, just as an empty string does.
 */
const pockets = (inner: string[]) => times(3, (i) => pocket(W / 2 + (i - 1) * 220, inner[i]));
/**
 * The lining's diagonals are 64 apart in a tile of 128 and go beyond its sides, so that they carry
 * on in the next tile. The raccoon is painted between the back of the bag it wears and the two
 * straps, which is why who has three layers.
 */
const bag: Place = {
  wall: () =>
    tile(
      128,
      128,
      "#B8683A",
      times(5, (i) => stroke(`M${i * 64 - 128},128L${i * 64},0M${i * 64 - 128},0L${i * 64},128`, 3, "#A85A2E")),
    ),
  // Two rows repeat together, so the fly turns up in every second one.
  rows: () =>
    repeats(2 * POCKETS, pockets([]) + at(0, -POCKETS, 0, pockets(["", "", thing("fly", 0, -24, 40, -14, 3)]))),
  // The lower row is drawn first, the upper one moved up by POCKETS.
  row: () =>
    across(
      2 * POCKETS,
      pockets([
        beast(sock, 0, 92, 0.95),
        "",
        thing("fly", 0, -34, 40, -14, 3) + stroke("M-26,-8q-16,10 -4,20t-10,18", 4, "#FFE1A6"),
      ]) + at(0, -POCKETS, 0, pockets(["", thing("spider-web", 10, -24, 84, 0, 3)])),
    ),
  // Higher than FLOOR because the bottom of the bag is bowed: its edge is at -84 at the sides and
  // about -98 in the middle. The brown lies 5 lower than the ink, which leaves the outline.
  foot: () =>
    across(
      110,
      flat(`M0,-84Q${W / 2},-112 ${W},-84V10H0Z`, INK) +
        flat(`M0,-79Q${W / 2},-107 ${W},-79V10H0Z`, "#8E4A26") +
        flat(oval(206, -44, 170, 26), "#F0584C") +
        flat(oval(206, -44, 140, 18), C.cream, 0.9),
    ),
  by: thing("potted-plant", -66, -84, 84),
  who: at(
    -8,
    0,
    0,
    shape("M-118,-60Q-126,-190 -70,-196H70Q126,-190 118,-60V-6H-118Z", "#5AA9F2", {
      dark: [8, 8],
      inside: stroke("M-40,-190V-60M40,-190V-60", 4, "#2A6DB5"),
    }) +
      beast(raccoon, 0, -8, 1.34) +
      shape(box(-142, -96, 46, 92, 18) + box(96, -96, 46, 92, 18), "#5AA9F2", { dark: [4, 6] }),
    1.06,
  ),
};

// ---- nobody to hire, no letters: the desk, and pigeonholes
const HOLES = 180;
/**
 * inner is cut to the opening, so a pigeon or web may be larger than it. Its floor is at -31, and
 * things that stand inside need about that height. The shadow under the upper edge comes last and
 * falls on them too.
 */
const hole = (x: number, inner = "") =>
  at(
    x,
    0,
    0,
    rect(-72, -162, 144, 136, 10, INK) +
      clip(rect(-67, -157, 134, 126, 6, "#000"), rect(-67, -157, 134, 126, 6, "#8A5528") + inner) +
      rect(-67, -157, 134, 12, 0, INK, 0.22),
  );
/**
 * Both envelopes stand on -31, the floor of the hole. x moves the pair sideways, and the front one
 * is another 8 to the right.
 */
const letters = (x: number) =>
  at(x, -31, -5, shape(box(-40, -52, 80, 52, 4), C.cream, { line: 5, inside: stroke("M-40,-52L0,-22L40,-52", 4) })) +
  at(x + 8, -31, 4, shape(box(-42, -34, 84, 34, 4), "#FFE3A6", { line: 5 }));
/**
 * Four holes, at 114, 278, 442 and 606; entries left out at the end of the list stay empty.
 */
const holes = (inner: string[]) =>
  rect(0, -HOLES, W, HOLES, 0, "#C98845") +
  rect(0, -HOLES, W, 6, 0, "#EDB878") +
  times(4, (i) => hole(W / 2 + (i - 1.5) * 164, inner[i]));
/**
 * Five stripes at 46 apart make exactly the tile's 230, so the spacing carries on across its edge.
 */
const desk: Place = {
  wall: () =>
    tile(
      230,
      115,
      "#F5B56B",
      times(5, (i) => rect(i * 46 + 20, 0, 4, 115, 0, "#EBA558")),
    ),
  rows: () => repeats(2 * HOLES, holes(["", letters(0)]) + at(0, -HOLES, 0, holes([letters(-6), "", "", letters(6)]))),
  // 8 higher than two rows of holes: a dark ledge takes the lowest 8, and both rows are moved up
  // by as much.
  row: () =>
    across(
      2 * HOLES + 8,
      rect(0, -8, W, 8, 0, INK) +
        at(0, -8, 0, holes([letters(4), "", beast(pigeon, 0, -30, 0.7)])) +
        at(0, -8 - HOLES, 0, holes(["", letters(-8), "", thing("spider-web", 30, -120, 84, 0, 3)])),
    ),
  foot: () => across(FLOOR, boards("#C98845", "#A9682F")),
  by: thing("briefcase", -84, -66, 96, 4) + thing("memo", -196, -56, 70, -8),
  who: somebody(student, 1.72, { head: 6 }, { eyes: "sleepy", mouth: "yawn" }),
};

// ---- no fight yet: the ring, and seats around it
const SEATS = 150;
/**
 * Whoever sits here is painted between the back and the cushion, which hides the feet: the cushion
 * covers everything from -42 down.
 */
const seat = (x: number, colour: string, inner = "") =>
  at(
    x,
    0,
    0,
    shape("M-58,0V-84Q-58,-118 -28,-118H28Q58,-118 58,-84V0Z", colour, { line: 5, dark: [5, 4], light: [4, 4] }) +
      inner +
      shape(box(-66, -42, 132, 50, 12), mix(colour, "#5A1646", 0.16), { line: 5, dark: [3, 4] }),
  );
/**
 * Seats are 132 wide and 142 apart, so five run from 10 to 710 and leave a gap of 10 between them.
 */
const seats = (colour: string, inner: string[] = []) =>
  times(5, (i) => seat(W / 2 + (i - 2) * 142, colour, inner[i])) + rect(0, -8, W, 8, 0, INK);
/**
 * The blue row is behind the red one and painted before it. In the foot, ropes come first, the
 * post over them, and the boards last, so the post's end at -26 disappears behind the floor, which
 * begins at -92.
 */
const ring: Place = {
  wall: () => tile(120, 120, "#5E86C9"),
  rows: () => repeats(2 * SEATS, at(0, -SEATS, 0, seats("#4A74B8")) + seats("#E0574C")),
  row: () =>
    across(
      2 * SEATS,
      at(0, -SEATS, 0, seats("#4A74B8")) +
        seats("#E0574C", ["", "", "", beast(sock, 0, -18, 0.9) + thing("popcorn", 34, -52, 50, 8, 3)]),
    ),
  // The ropes are stroked twice, 13 in ink and 6 in colour, which leaves an edge of 3.5; the upper
  // one is cream, the lower one red.
  foot: () =>
    across(
      420,
      [-372, -306]
        .map((y, i) => stroke(`M-10,${y}H${W + 10}`, 13) + stroke(`M-10,${y}H${W + 10}`, 6, i ? C.red : C.cream))
        .join("") +
        shape(box(46, -406, 26, 380, 4), C.red, { line: 5, dark: [4, 0] }) +
        boards("#E9B06E", "#C98845"),
    ),
  by: thing("boxing-glove", -84, -60, 84, 14) + thing("bucket", -184, -62, 76),
  who: beast(clock, 4, -4, 2.3),
};

/**
 * Half the width and the height over the ground for whoever waits. A figure has to fit between
 * -190 and 190 and below -440.
 */
const [HALF, TALL] = [190, 440];
/**
 * The keys become the last part of the names, as in tex/empty/park/row. Only the dressing room
 * gets the hat in addition; for the others a false is spread, which adds nothing.
 */
const pictures = ({ wall, rows, row, foot, by, who }: Place): Record<string, () => Drawing> => ({
  wall,
  rows,
  row,
  foot,
  // 0, 0 is the lower right corner, so things here have negative places: the rug at -186 with a
  // width of 300 spans -336 to -36. Beyond -380 or -160 the picture ends.
  by: () => ({ svg: by, x: -380, y: -160, w: 380, h: 160 }),
  // The ground is 10 above the lower edge, which leaves room for feet and outlines that go below
  // 0.
  who: () => ({ svg: who, x: -HALF, y: -TALL, w: 2 * HALF, h: TALL + 10 }),
});
/** It doesn't fit the pigeon. */
const hat = (): Drawing => ({ svg: put(gear, "tex/gear/hat4", 0, 0, 116, -6), x: -64, y: -64, w: 128, h: 128 });
/** By place, for nobody sees two of them at once. */
export const apart: Record<string, Pictures> = Object.fromEntries(
  Object.entries({ dressing, cabinet, park, bag, desk, ring }).map(([name, place]) => [
    name,
    Object.fromEntries(
      Object.entries({ ...pictures(place), ...(name === "dressing" && { hat }) }).map(([part, draw]) => [
        `tex/empty/${name}/${part}`,
        draw,
      ]),
    ),
  ]),
);
