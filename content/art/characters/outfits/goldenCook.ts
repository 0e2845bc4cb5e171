/*
 * Puts a golden costume on an existing person: the spread of cook comes first, and the colours,
 * hat, clothes and tool after it take the place of his. The body is spread again to keep its
 * measures.
 */
import { cook } from "../heroes/cook";
import { P } from "../palette";
import type { Person } from "../person";
import { at, flat, oval, shape, starPath, stroke } from "../shapes";

/** Papa Slurp has won the gold medal for noodles, and now wears all of it. */
export const goldenCook: Person = {
  ...cook,
  body: { ...cook.body, colour: "#B5383E" },
  pants: "#7A4A52",
  shoe: P.yellow,
  hat: () =>
    shape("M-36,-24C-66,-48 -52,-86 -28,-78C-18,-98 20,-98 28,-80C54,-84 62,-48 36,-24Z", P.yellow, {
      inside: stroke("M-14,-30V-52M12,-30V-54", 4, "#D98A0B"),
    }) +
    shape("M-38,-34Q0,-42 38,-34V-18Q0,-27 -38,-18Z", P.red, { dark: [2, 2] }) +
    shape(starPath(2, -44, 17, 5, 0.5), P.white, { line: 4, dark: [2, 2] }),
  // The medal is drawn after its ribbon and covers the tip at 4,-22. From behind just a cord is
  // seen.
  wear: (v) =>
    v.back
      ? stroke("M-28,-2Q0,6 30,-2", 7, P.yellow)
      : flat("M-28,-34H34V30H-28Z", P.yellow) +
        stroke("M-22,-30V8H28V-30", 3, "#D98A0B") +
        stroke("M-10,-60L4,-22L18,-60", 7, P.red) +
        flat(oval(4, -12, 14), "#D98A0B") +
        flat(oval(4, -12, 11), P.cream) +
        flat(starPath(4, -12, 8, 5, 0.5), "#D98A0B"),
  // The pan is drawn around its own middle and then moved up by 50, which leaves the grip at the
  // origin and covers the handle's upper end.
  tool: () =>
    stroke("M0,8V-26", 11) +
    stroke("M0,8V-26", 3, P.wood) +
    at(
      0,
      -50,
      0,
      shape(oval(0, 0, 31, 27), P.yellow, { dark: [5, 5] }) +
        shape(oval(2, -2, 22, 18), "#D98A0B", { line: 0, plain: true }) +
        stroke("M-14,-4q6,-12 13,-2t14,-2M-12,6q6,-10 12,-2t14,-3", 5, P.cream) +
        flat(oval(-8, -8, 4), P.green) +
        flat(oval(9, 7, 4), P.red),
    ),
};
