import { type Creature, glare, leg } from "../creature";
import { P } from "../palette";
import { at, box, flat, INK, oval, shape, stroke } from "../shapes";

const fur = "#8C8392";
const dark = "#4A4152";
const tail = shape("M-34,-30C-74,-20 -96,-54 -80,-84C-72,-98 -56,-92 -58,-78C-62,-58 -46,-56 -30,-62Z", fur, {
  inside: stroke("M-92,-66H-56M-84,-40L-60,-60M-56,-24L-50,-60", 11, dark),
});
const paw = shape("M-10,-4Q-12,6 -5,6H10Q16,6 13,-2Z", dark, { plain: true, line: 5 });
const ears =
  "M-40,-128L-38,-156Q-22,-156 -14,-142Q0,-146 18,-142Q28,-156 42,-154L42,-126C54,-112 52,-86 0,-84C-52,-86 -54,-112 -40,-128Z";
/** A fish bone for a sword. */
const sword =
  stroke("M0,16V-44", 10) +
  stroke("M0,16V-44", 4, P.cream) +
  stroke("M-9,-4H9M-11,-16H11M-9,-28H9", 9) +
  stroke("M-9,-4H9M-11,-16H11M-9,-28H9", 3.5, P.cream) +
  shape("M-12,-40Q0,-66 12,-40Q0,-34 -12,-40Z", P.cream, { line: 4, dark: [2, 1] }) +
  flat(oval(-2, -46, 2.4), INK) +
  shape("M-10,24L0,12L10,24Z", P.cream, { line: 4, plain: true });
/** The lid of its bin for a shield. */
const lid =
  shape(oval(0, 0, 20, 29), "#8CC4A8", { dark: [4, 5] }) +
  stroke(oval(0, 0, 11, 18), 3.5, "#4B7F68") +
  shape(box(-5, -9, 10, 18, 4), P.steel, { line: 4, plain: true });

/** A raccoon that lives in its bin and fights with what it finds there. */
export const raccoon: Creature = {
  shadow: 46,
  draw: (a, side) => {
    const back = side === "back";
    const t = side === "side" ? 11 : 0;
    const mask =
      flat(
        `M-60,-112Q${t - 20},-134 ${t + 2},-112Q${t + 24},-134 64,-112V-96Q30,-88 ${t + 2},-104Q-26,-88 -60,-96Z`,
        dark,
      ) +
      flat(oval(t + 3, -92, 20, 12), P.cream) +
      flat("M-34,-150l12,8l-10,8zM38,-150l-12,8l12,8z", "#F2A7B5");
    const face =
      glare(t + 2, -112, 13, 39, dark, a, side) +
      shape(oval(t * 1.5 + 4, -98, 7, 5), INK, { line: 0, plain: true }) +
      stroke(`M${t - 6},-90Q${t + 4},${-84 + a.open * 6} ${t + 15},-91`, 4) +
      flat(`M${t + 8},-89l4,7l3,-9z`, "#FFF");
    const head = at(
      0,
      -12 * Math.max(0, a.strike) + a.stride * 2,
      a.stride * 3,
      shape(ears, fur, { inside: back ? flat("M-34,-150l10,6l-8,8zM38,-150l-10,6l10,8z", dark) : mask }) +
        (back ? "" : face),
    );
    const label = back
      ? ""
      : flat(box(t - 4, -58, 26, 26, 4), P.cream) + stroke(`M${t + 2},-39l7,-12l7,12z`, 3.5, P.green);
    const bin =
      shape("M-46,-82H50L42,-14Q41,-8 35,-8H-31Q-37,-8 -38,-14Z", "#6FA58C", {
        dark: [8, 5],
        inside: stroke("M-26,-78L-22,-8M-4,-78V-8M20,-78L18,-8", 5, "#4B7F68") + label,
      }) + shape(box(-54, -90, 112, 16, 7), "#8CC4A8", { dark: [2, 3] });
    const turn = a.strike > 0 ? 12 + a.strike * 70 : 12 + a.strike * 50;
    const s = back ? -1 : 1;
    const armed = at(s * 62, -66, s * turn, sword + shape(oval(0, -2, 10), dark, { dark: [2, 2] }));
    const shield = at(s * -52, -52 - Math.max(0, -a.strike) * 14, s * -8, lid);
    return (
      leg(18, -18, a.far, 14, 14, dark, paw) +
      leg(-16, -18, a.near, 14, 14, dark, paw) +
      at(0, 0, a.lean, back ? armed + shield + head + bin + at(70, 0, 0, tail) : tail + head + bin + armed + shield)
    );
  },
};
