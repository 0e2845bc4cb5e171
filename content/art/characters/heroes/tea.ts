/*
 * Describes one person as data: colours, measures and a stance, plus functions that return SVG for
 * hair, hat, beard, clothes and tools. Details, hair and beard follow the turn of the head through
 * the view, while hat and tools are fixed drawings. Where one path is stroked twice, the wide
 * stroke must come first, because its rim is the outline of the narrow one. The stance gives a
 * part of the pose and is laid over the standing one.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { f, flat, oval, shape, stroke } from "../shapes";

const COPPER = "#E08A4A";
const JACKET = "#2E8B8B";

export const tea: Person = {
  iris: "#6B4A2E",
  details: (v) =>
    stroke(`M${f(v.on(38).x)},17l7,5M${f(v.on(44).x)},14l5,3`, 2.2, "#B5734A") +
    flat(oval(v.on(-36).x, 22, 2.2), "#9C5A3A"),
  attack: "thrust",
  skin: P.tan,
  brow: "sly",
  mouth: "smirk",
  browColour: "#3E3A52",
  body: { shoulders: 25, belly: 22, height: 58, colour: JACKET, leg: 17, arm: 17 },
  legLength: 46,
  pants: P.cream,
  shoe: P.black,
  sleeveColour: JACKET,
  hair: (v) =>
    cap(
      v.yaw,
      "#54506E",
      [
        [-180, 24],
        [-110, 20],
        [-84, 10],
        [-64, -8],
        [-30, -20],
        [0, -14],
        [30, -20],
        [64, -8],
        [84, 10],
        [110, 20],
      ],
      { radius: 44, top: 44 },
    ),
  // The two loose ends come first, so that the cloth covers where they start; the band goes last,
  // over the lower edge.
  hat: () =>
    stroke("M-12,-56L-34,-50M-8,-58L-30,-66", 9) +
    stroke("M-12,-56L-34,-50M-8,-58L-30,-66", 3.5, P.red) +
    shape("M-14,-42C-30,-58 -20,-80 0,-78C20,-80 28,-58 12,-42Z", "#54506E", { dark: [4, 3] }) +
    stroke("M-13,-45Q0,-52 12,-45", 12) +
    stroke("M-13,-45Q0,-52 12,-45", 6, P.red),
  // Both strands hang from the x of angle 0 and so move together: with m at 0 they start at 4 and
  // -4 and end at 22 and -22.
  beard: (v) => {
    const m = v.on(0, 40).x;
    const ends = `M${f(m + 4)},17Q${f(m + 18)},16 ${f(m + 22)},32M${f(m - 4)},17Q${f(m - 18)},16 ${f(m - 22)},32`;
    return stroke(ends, 5, "#3E3A52");
  },
  // The sash is 100 wide although the shoulders measure 25 to each side: it relies on being cut
  // off at the edge of the trunk.
  wear: (v) =>
    v.back
      ? ""
      : flat("M-3,-60h12v80h-12z", "#256F70") +
        [-38, -24, -10].map((y) => stroke(`M-7,${y}H13`, 4, P.yellow)).join("") +
        flat("M-50,0H50V20H-50Z", P.red),
  /** A kettle with a spout of a metre and a half: whoever wants tea need not come closer. */
  tool: () =>
    stroke("M102,-44Q124,-34 124,26", 9, "#B5652A") +
    stroke("M102,-44Q124,-34 124,26", 4, "#F0B26A") +
    stroke("M8,-14L102,-44", 13) +
    stroke("M8,-14L102,-44", 6, COPPER) +
    shape("M-34,-12C-36,-34 14,-36 16,-14C18,6 8,14 -9,14C-26,14 -34,6 -34,-12Z", COPPER, {
      dark: [6, 5],
      inside: stroke("M-40,-4H24", 4, "#B5652A"),
    }) +
    shape(oval(-10, -34, 6), P.red, { line: 5, plain: true }),
  /** The cup holds three drops. That is plenty, he says. */
  farTool: () =>
    shape("M-11,-14H11Q10,4 0,4Q-10,4 -11,-14Z", P.white, {
      line: 5,
      dark: [3, 3],
      inside: flat("M-14,-6H14V-2H-14Z", P.blue),
    }),
  stand: {
    near: [-152, -8],
    far: { to: [52, -26], side: 1 },
    tool: -4,
    farTool: 0,
    lean: -3,
    head: 3,
    nearLeg: [-20, 8],
    farLeg: [22, -12],
  },
};
