// The tip jar. Whoever fell into it rises with the tips.
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { raccoon } from "../characters/enemies/raccoon";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { clip, type Drawing } from "../svg";
import { tip } from "./small";

/** The whole jar; places count from the middle of its upper rim. */
const GLASS =
  "M-84,18H84Q90,56 112,76Q134,96 134,130V470Q134,520 84,520H-84Q-134,520 -134,470V130Q-134,96 -112,76Q-90,56 -84,18Z";
/**
 * Shared by back and front, so that they line up around whatever is shown between them.
 */
const frame = { x: -150, y: -8, w: 300, h: 560 };

/**
 * No outline here. `front` draws it, over the contents, and a second one would show through behind
 * them.
 */
const back = (): Drawing => ({
  svg: flat(oval(0, 530, 150, 17), INK, 0.22) + shape(GLASS, "#C4EBE4", { line: 0, plain: true }),
  ...frame,
});
/** What of the tips can be seen. */
const inside = (): Drawing => ({ svg: flat(GLASS, "#FFFFFF"), x: -134, y: 18, w: 268, h: 502 });
/**
 * The glare is clipped to the glass because its band is a plain rectangle that sticks out to the
 * left. The outline comes after it, and the rim hides the outline's top.
 */
const front = (): Drawing => ({
  svg:
    clip(`<path d="${GLASS}"/>`, flat("M-140,10H-96V530H-140Z", "#FFFFFF", 0.16)) +
    stroke("M-110,140V300M-110,330V346", 13, "#FFFFFF", 0.8) +
    stroke("M96,470Q110,460 110,430", 9, "#FFFFFF", 0.55) +
    stroke(GLASS, 8) +
    shape(box(-98, 0, 196, 28, 13), "#D9F4EF", { line: 7, dark: [0, 5], light: [0, 4] }),
  ...frame,
});
/** All tips that there can be: the upper edge is as high as the score. */
const heap = (): Drawing => ({
  svg:
    flat("M0,24H300V520H0Z", "#B4754A") +
    Array.from({ length: 17 }, (_, row) =>
      Array.from({ length: 7 }, (_, column) => {
        // Row 0 is the lowest and is drawn first, so higher tips lie on lower ones. The remainders
        // shift things a little without chance: the heap looks the same each time. Row 0, column 1
        // lands at 56, 527.
        const y = 22 + (16 - row) * 31 + ((row * 5 + column * 7) % 4) * 3;
        // Odd rows move by half a step to cover the gaps below. The columns run past 300, so the
        // right edge is filled too.
        const x = 10 + column * 50 + (row % 2) * 25 + ((row * 7 + column * 5) % 5) * 2 - 4;
        // Every fourth tip in a row lies flat, and the pattern shifts from row to row.
        const lies = (row * 3 + column * 5) % 4 === 1;
        return tip(x, y, lies ? 0.8 : 1.22, ((row * 37 + column * 53) % 60) - 30, lies ? 1.36 : 1.22);
      }).join(""),
    ).join(""),
  w: 300,
  h: 520,
  drawn: { x: 0, y: -20, w: 300, h: 540 },
});

/**
 * Used twice by `swimmer`: whole for the far side of the ring, and cut for the near side.
 */
const RING = "M-104,0C-104,-34 -58,-48 0,-48C58,-48 104,-34 104,0C104,36 58,50 0,50C-58,50 -104,36 -104,0Z";
const ICING =
  "M-94,-6C-94,-32 -54,-44 0,-44C54,-44 94,-32 94,-6Q92,12 78,12Q66,14 62,24Q52,36 42,24Q32,14 22,26Q10,40 -2,28Q-12,16 -24,26Q-36,38 -46,24Q-54,10 -68,16Q-92,18 -94,-6Z";
const sprinkles: [x: number, y: number, turn: number][] = [
  [-74, -8, 30],
  [-52, 4, -40],
  [-24, 8, 10],
  [6, 12, 60],
  [34, 8, -20],
  [60, 0, 40],
  [80, -10, -60],
  [-84, -18, 80],
];
/** Too greedy to let go. His ring was somebody's dessert. */
const swimmer = (): Drawing => {
  // His lower face is usually hidden by his bin.
  const jaw = "M-45,-99C-38,-85 -18,-79 1,-79C20,-79 40,-85 47,-99";
  // The creature is cut off at y -96 and a jaw put under it. The jaw starts at -99, so the two
  // overlap and leave no gap. Its path is left open for the stroke, or a line would cross the
  // face; the fill and the clip close it with Z.
  const head =
    clip(`<path d="M-60,-190H55V-96H-60Z"/>`, drawCreature(raccoon, resting, "front", false)) +
    clip(`<path d="${jaw}Z"/>`, flat(`${jaw}Z`, "#8C8392") + flat(oval(5, -92, 21, 13), "#FFF4DC")) +
    stroke(jaw, 6) +
    flat(oval(4, -98, 7, 5), INK) +
    stroke("M-6,-89Q4,-82 15,-90", 4) +
    flat("M8,-87l4,7l3,-9z", "#FFF");
  // `side` mirrors place and tilt. The paw itself looks the same from both sides and needs no
  // flipping.
  const arm = (side: 1 | -1) =>
    at(
      side * 62,
      -34,
      side * -14,
      shape(box(-17, -26, 34, 50, 16), "#4A4152", { line: 5, dark: [3, 4], light: [2, 2] }) +
        stroke("M-6,8v11M6,8v11", 3, "#8C8392"),
    );
  const dough = shape(RING, "#E3A152", {
    line: 7,
    dark: [6, 8],
    light: [4, 0],
    inside:
      flat(ICING, "#FF8FB4") +
      stroke(ICING, 4, "#D9557F") +
      sprinkles
        .map(([x, y, turn], i) => at(x, y + 8, turn, stroke("M-5,0H5", 5, ["#FFFDF5", "#FFE483", "#8FD3FF"][i % 3])))
        .join(""),
  });
  // The order puts him into the ring: far side, belly, head, then the near half of the dough, then
  // the paws on top of it. The dough is clipped along a curve, and the stroke just after follows
  // nearly the same curve to hide the cut.
  return {
    svg:
      at(0, -14, 0, shape(RING, "#C98345", { line: 7, plain: true })) +
      shape(oval(0, -26, 62, 40), "#8C8392", { line: 6, dark: [4, 4] }) +
      at(0, 88, 0, head, 1.56) +
      at(
        0,
        -6,
        0,
        clip(`<path d="M-130,-12Q-70,8 0,8Q70,8 130,-12V80H-130Z"/>`, dough) +
          stroke("M-104,-10Q-70,10 0,10Q70,10 104,-10", 6),
      ) +
      arm(-1) +
      arm(1),
    x: -112,
    y: -170,
    w: 224,
    h: 226,
  };
};

const note = (colour: string) => (): Drawing => {
  // Stems and heads both get their wide dark stroke before any colour is laid. Outlined one by
  // one, they would show a line where they join.
  const stems = "M-10,16V-24L18,-30V10";
  const heads = oval(-17, 17, 9, 7) + oval(11, 11, 9, 7);
  return {
    svg: stroke(stems, 14) + stroke(heads, 9) + stroke(stems, 5.5, colour) + flat(heads, colour),
    x: -34,
    y: -42,
    w: 68,
    h: 76,
  };
};
/** On the glass, beside each gift. */
const peg = (colour: string) => (): Drawing => ({
  svg: stroke("M10,12H34", 16) + stroke("M10,12H34", 7, colour),
  w: 44,
  h: 24,
});

export const tips = {
  "tex/tips/back": back,
  "tex/tips/inside": inside,
  "tex/tips/front": front,
  "tex/tips/heap": heap,
  "tex/tips/swimmer": swimmer,
  "tex/tips/note1": note("#FFC629"),
  "tex/tips/note2": note("#FF9ADB"),
  "tex/tips/note3": note("#FFFDF5"),
  "tex/tips/peg": peg("#FFF9EA"),
  "tex/tips/pegLit": peg("#FFC629"),
} satisfies Pictures;
