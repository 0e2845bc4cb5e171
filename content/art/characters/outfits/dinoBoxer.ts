/*
 * Puts a costume on an existing person: the spread of boxer comes first, and what follows replaces
 * colours, tail, hood and belly. The body is spread again, so that its measures stay and the
 * colour alone changes. The hood asks the view where its eyes lie, and the tail is mirrored from
 * behind.
 */
import { boxer } from "../heroes/boxer";
import { P } from "../palette";
import type { Person, View } from "../person";
import { f, flat, oval, shape, stroke } from "../shapes";

const HIDE = "#6CC25A";
const BELLY = "#F7E59A";

/** It wags when nobody looks. */
const tail = (v: View) =>
  `<g transform="scale(${v.back ? -1 : 1} 1)">${
    shape("M-14,-62C-60,-66 -74,-34 -96,-34C-88,-10 -40,-6 -8,-34Z", HIDE) +
    [-80, -60, -40]
      .map((x, i) => shape(`M${x - 9},${-44 - i * 7}l6,-17l13,12Z`, P.orange, { line: 4, dark: [1, 2] }))
      .join("")
  }</g>`;

/** Uncle Pow in his pajamas. Nobody has dared to laugh yet. */
export const dinoBoxer: Person = {
  ...boxer,
  body: { ...boxer.body, colour: HIDE },
  pants: HIDE,
  shoe: P.orange,
  sleeve: 1,
  noEars: true,
  behind: tail,
  hat: (v) => {
    // The eye narrows with k as it turns away: half its width is 12 at k 1 and 7 at k 0.5; at 0.1
    // or less it is left out.
    const eye = (angle: number) => {
      const { x, k } = v.on(angle, 38);
      return k > 0.1 && !v.back
        ? shape(oval(x, -50, 10 * k + 2, 12), P.white, { line: 4, plain: true }) +
            flat(oval(x + 2, -48, 5 * k, 7), "#3B2416")
        : "";
    };
    const tooth = (x: number) => `M${x - 7},-21L${x},-8L${x + 7},-21Z`;
    // The spikes come before the hood, which hides their feet. The four teeth are joined into one
    // path and drawn as a single shape.
    return (
      [-18, 2, 22]
        .map((x) => shape(`M${x - 11},-62L${x - 3},-88L${x + 11},-60Z`, P.orange, { line: 5, dark: [2, 3] }))
        .join("") +
      shape(
        "M-49,26C-58,-30 -44,-70 0,-70C46,-70 58,-30 49,26C42,18 44,-14 38,-22Q0,-32 -38,-22C-44,-14 -42,18 -49,26Z",
        HIDE,
      ) +
      (v.back ? "" : shape([-27, -9, 9, 27].map(tooth).join(""), P.white, { line: 3, plain: true })) +
      eye(-24) +
      eye(24)
    );
  },
  wear: (v) =>
    v.back
      ? ""
      : flat("M-18,-70C-26,-30 -22,0 -12,20H22C30,0 34,-30 26,-70Z", BELLY) +
        stroke(`M-30,-36Q4,-28 ${f(38)},-36M-30,-20Q4,-12 38,-20`, 4, "#E0C266"),
};
