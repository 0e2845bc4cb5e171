/*
 * Describes an old confectioner with a sugar dragon on a stick and a ladle. The dragon is a string
 * built once from one coil path and two colours, and `tool` sets it on the stick. Glasses and
 * beard are placed through the view, while cap, dragon and ladle stay as drawn. Most thin parts
 * use the same trick: a wide stroke for the edge and then a narrow one for the colour.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { f, flat, INK, oval, shape, stroke } from "../shapes";

/**
 * Used for the dragon and again for the syrup that runs from the ladle, so both look like the same
 * sugar.
 */
const GOLD = "#F2A93B";
const SHINE = "#FFE3A0";

/** Drawn in one go, as all the best ones are. */
const coils =
  "M0,-34C-30,-40 -44,-62 -26,-78C-6,-94 22,-74 8,-58C-4,-46 -18,-62 -6,-68M-26,-78C-40,-100 -20,-124 8,-118";
/**
 * The coil is stroked three times, at 21, 11 and 3.5, which gives an edge of 5 on both sides and a
 * thin gleam along the middle. The widest must come first or it would cover the others. The horns
 * are painted before the head so that it hides their roots, and eye and mouth come after it.
 */
export const sugarDragon =
  shape("M-38,-58L-56,-64L-44,-76ZM-38,-88L-54,-100L-36,-104Z", GOLD, { line: 5, dark: [1, 1] }) +
  stroke(coils, 21) +
  stroke(coils, 11, GOLD) +
  stroke(coils, 3.5, SHINE) +
  stroke("M4,-132Q-2,-146 -14,-146M16,-134Q18,-148 30,-150", 9) +
  stroke("M4,-132Q-2,-146 -14,-146M16,-134Q18,-148 30,-150", 3.5, GOLD) +
  shape("M-8,-118C-6,-138 20,-142 30,-128L48,-122Q50,-110 36,-108Q6,-98 -8,-118Z", GOLD, { dark: [3, 4] }) +
  flat(oval(17, -124, 3.4, 4.4), INK) +
  stroke("M28,-112Q38,-110 44,-116", 3);

export const sugar: Person = {
  iris: "#9A5B34",
  // The bridge starts 14 from the middle of the left lens, within its half-width of 16 at k = 1,
  // so the two lines touch when the face looks straight ahead.
  details: (v) =>
    [-26, 26].map((a) => stroke(oval(v.on(a).x, 4, 14 * v.on(a).k + 2, 13), 3, "#B97F3C")).join("") +
    stroke(`M${f(v.on(-26).x + 14)},2Q${f(v.on(0).x)},-2 ${f(v.on(26).x - 13)},2`, 3, "#B97F3C"),
  skin: P.tan,
  brow: "up",
  browColour: "#8C8494",
  mouth: "none",
  body: { shoulders: 20, belly: 22, height: 58, colour: P.cream, leg: 16, arm: 15 },
  legLength: 46,
  pants: "#7A5A8A",
  shoe: P.black,
  sleeveColour: P.cream,
  hair: (v) =>
    cap(
      v.yaw,
      "#CFC7D2",
      [
        [-180, 30],
        [-110, 28],
        [-84, 14],
        [-62, -6],
        [-20, -18],
        [20, -18],
        [62, -6],
        [84, 14],
        [110, 28],
      ],
      { radius: 45, top: 45, round: true },
    ),
  beard: (v) => {
    // Middle of the face, from which both beard and moustache are measured. They move as one
    // piece; a fixed x in either would pull them apart when the head turns.
    const m = v.on(0, 40).x;
    return (
      shape(
        `M${f(m - 9)},28Q${f(m)},25 ${f(m + 9)},28Q${f(m + 6)},52 ${f(m)},58Q${f(m - 6)},52 ${f(m - 9)},28Z`,
        "#CFC7D2",
        {
          line: 5,
          dark: [3, 3],
        },
      ) +
      stroke(`M${f(m)},20Q${f(m + 10)},14 ${f(m + 20)},21M${f(m)},20Q${f(m - 10)},14 ${f(m - 20)},21`, 9) +
      stroke(`M${f(m)},20Q${f(m + 10)},14 ${f(m + 20)},21M${f(m)},20Q${f(m - 10)},14 ${f(m - 20)},21`, 3.5, "#EDE7EF")
    );
  },
  hat: () =>
    shape("M-40,-22C-70,-26 -66,-58 -14,-62C34,-68 62,-50 44,-24Q0,-38 -40,-22Z", "#C2473E", { dark: [7, 4] }) +
    stroke("M-8,-62Q-10,-72 -2,-74", 10) +
    stroke("M-8,-62Q-10,-72 -2,-74", 3.5, "#C2473E"),
  // The bib and its lighter pocket are for the front only. From behind a single strap of 8
  // replaces the two of 6, above the same apron.
  wear: (v) =>
    flat("M-40,-30H40V30H-40Z", "#B8763C") +
    (v.back
      ? flat("M-4,-60h8v40h-8z", "#B8763C")
      : flat("M-13,-60h6v34h-6zM15,-60h6v34h-6z", "#B8763C") + flat("M-10,-16h26v16h-26z", "#D99A58")),
  // The stick reaches up to -36 and the coils start at -34, so the dragon has to be added last to
  // cover the joint.
  tool: () => stroke("M0,22V-36", 10) + stroke("M0,22V-36", 3.5, "#E8C58A") + sugarDragon,
  /** A ladle that is never quite empty. */
  farTool: () =>
    stroke("M0,12V-34", 9) +
    stroke("M0,12V-34", 3, P.steel) +
    shape("M-15,-46H15Q14,-28 0,-28Q-14,-28 -15,-46Z", P.steel, { line: 5, dark: [3, 3] }) +
    shape("M6,-44H17V-26Q12,-18 8,-26Z", GOLD, { line: 4, dark: [1, 2] }),
  stand: { near: [-64, -30], far: [58, 62], tool: -14, farTool: 22, lean: -2, head: 3 },
};
