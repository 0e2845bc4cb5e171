/*
 * Describes a tired character in a hood with a blanket on the back and a cup in the hand. Blanket
 * and hood share one blue and carry the same pink and yellow patches, so they read as one piece of
 * cloth. The blanket is the same in either view, while the hood needs two outlines because the
 * face must stay free in front.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { box, flat, oval, shape, stroke } from "../shapes";

export const student: Person = {
  iris: "#5C6FC4",
  details: (v) =>
    flat(oval(v.on(-26).x, 18, 9, 3.6), "#8A6AA0", 0.4) +
    flat(oval(v.on(26).x, 18, 9, 3.6), "#8A6AA0", 0.4) +
    flat(oval(v.on(-54).x, 22, 2), "#F2705E"),
  attack: "thrust",
  skin: P.pale,
  eyes: "sleepy",
  brow: "worry",
  mouth: "yawn",
  body: { shoulders: 20, belly: 22, colour: "#8FB7E8" },
  pants: P.grey,
  shoe: P.pink,
  sleeveColour: "#8FB7E8",
  // The second numbers swing up and down between -50 and 72: -14, -2, -16, -4, -16, -4, -12. That
  // zigzag makes the tufts; evening it out would comb the hair.
  hair: (v) =>
    cap(
      v.yaw,
      "#5E5488",
      [
        [-180, 26],
        [-100, 14],
        [-70, -4],
        [-50, -14],
        [-30, -2],
        [-12, -16],
        [10, -4],
        [30, -16],
        [52, -4],
        [72, -12],
        [100, 14],
      ],
      { radius: 44, top: 46 },
    ),

  pack: () =>
    shape("M-22,-70C-62,-40 -60,16 -64,36Q-40,46 -20,38Q10,46 34,38Q52,44 60,34C54,0 52,-50 22,-72Z", "#5C6FC4", {
      inside:
        flat(box(-54, -4, 24, 22, 3), "#F6B7D0") +
        flat(box(34, -10, 20, 22, 3), P.yellow) +
        stroke("M-42,-30L-54,40M44,-30L50,40", 3, "#46559E"),
    }),
  // From behind the outline closes below the head and hides it. In front it runs over the top and
  // returns along an inner curve, which leaves an opening for the face. The patches have their own
  // places in each outline.
  hat: (v) =>
    v.back
      ? shape("M-50,34C-64,-34 -34,-64 0,-64C34,-64 64,-34 50,34Q0,48 -50,34Z", "#5C6FC4", {
          inside: flat(box(-30, -34, 22, 22, 3), P.yellow) + flat(box(14, -8, 24, 22, 3), "#F6B7D0"),
        })
      : shape(
          "M-47,22C-62,-34 -34,-64 0,-64C34,-64 62,-34 48,20C46,-12 34,-28 2,-28C-30,-28 -46,-12 -47,22Z",
          "#5C6FC4",
          {
            inside: flat(box(-50, -34, 22, 22, 3), P.yellow) + flat(box(14, -62, 24, 22, 3), "#F6B7D0"),
          },
        ),
  // The straw comes first so that the lid, painted last, hides its foot at y -22. The lid reaches
  // down to -15 and the cup starts at -18, so they overlap by 3.
  tool: () =>
    stroke("M8,-22L14,-40L24,-44", 9) +
    stroke("M8,-22L14,-40L24,-44", 3.5, P.red) +
    shape("M-20,-18H20L14,34H-14Z", P.cream, {
      inside: flat("M-24,-4H24V20H-24Z", "#9A5B34") + flat(oval(-12, 8, 5), P.cream),
    }) +
    shape(box(-23, -27, 46, 12, 5), "#9A5B34", { dark: [2, 2] }),
  stand: { near: { to: [4, -8], side: 1 }, far: { to: [26, -6], side: -1 }, tool: 4, head: -7 },
  noEars: true,
};
