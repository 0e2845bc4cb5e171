import { goggle } from "../creature";
import { P } from "../palette";
import { at, box, flat, INK, oval, shape, starPath, stroke } from "../shapes";
import { type Gun, inStall, moodOf, popcorn } from "./stall";

const iron = "#5C5470";
const tag = at(
  -72,
  -70,
  -6,
  shape("M-30,-18H22L36,0L22,18H-30Z", P.yellow, { line: 5, dark: [3, 3] }) +
    flat(oval(22, 0, 4), INK) +
    stroke("M-18,-6H8M-18,5H2", 4),
);
const goods = tag + popcorn(44, -66, 1.2) + popcorn(72, -60) + popcorn(60, -82) + popcorn(92, -78, 0.9);

/** An old street roaster: it has popped corn at this corner for forty years, and now at enemies. */
export const popcornGun: Gun = {
  shadow: 130,
  draw: (a, aim) => {
    const { angle, firing, eyes } = moodOf(a, aim, { lid: iron, cover: 0.02, reach: 6 });
    const mouth = firing
      ? shape(oval(10, 32, 20, 16), P.mouth, {
          line: 5,
          plain: true,
          inside: flat(oval(12, 46, 14, 8), P.tongue) + flat("M-20,10H40V22H-20Z", "#FFF"),
        })
      : shape("M-14,24Q10,28 32,18Q30,46 10,46Q-10,46 -14,24Z", P.mouth, {
          line: 5,
          plain: true,
          inside: flat("M-20,16H40V28Q10,34 -20,30Z", "#FFF") + flat(oval(12, 48, 14, 8), P.tongue),
        });
    const face =
      flat(oval(-34, 20, 12, 7), "#F2705E", 0.7) +
      flat(oval(44, 16, 11, 7), "#F2705E", 0.7) +
      goggle(-16, -8, 20, 23, eyes) +
      goggle(26, -12, 18, 22, eyes) +
      stroke(firing ? "M-34,-48L-6,-38M18,-42L42,-52" : "M-32,-42Q-20,-52 -6,-44M16,-48Q30,-54 40,-44", 7) +
      mouth;
    const flash = firing
      ? at(
          158,
          0,
          0,
          shape(starPath(0, 0, a.mood === "power" ? 58 : 42, 7, 0.5), "#FFE27A", { line: 6, plain: true }) +
            shape(starPath(0, 0, 22, 7, 0.5), "#FFFFFF", { line: 0, plain: true }),
        ) +
        popcorn(196, -18, 1.2) +
        popcorn(188, 22)
      : "";
    const machine =
      stroke("M-84,0H-112V26", 13) +
      stroke("M-84,0H-112V26", 5, P.steel) +
      shape(box(-122, 20, 20, 22, 7), P.red, { line: 5 }) +
      shape("M58,-30L118,-46Q128,-48 128,-38V38Q128,48 118,46L58,30Z", P.yellow, { dark: [4, 8] }) +
      shape(oval(126, 0, 12, 42), "#3A2030", { plain: true }) +
      shape("M-86,0C-86,-44 -50,-66 -6,-66C40,-66 76,-40 76,0C76,40 40,66 -6,66C-50,66 -86,44 -86,0Z", iron, {
        dark: [10, 10],
        light: [5, 5],
        inside: flat("M-64,-80H-50V80H-64ZM52,-80H64V80H52Z", "#8A80A2"),
      }) +
      at(-4, 0, -angle * 0.86, face) +
      flash;
    return inStall(
      a,
      angle,
      { colours: [P.red, P.white], goods, legs: "M-52,-118L-26,-170M70,-118L44,-170", x: 6, y: -188 },
      machine,
    );
  },
};
