import { goggle } from "../creature";
import { P } from "../palette";
import { at, box, flat, oval, shape, starPath, stroke } from "../shapes";
import { type Gun, inStall, moodOf } from "./stall";

const wafer = "#EDB25C";
const cream = "#FFF3E0";
const berry = "#FF9AC0";

export const ball = (x: number, y: number, r: number, colour: string) =>
  shape(oval(x, y, r), colour, { line: 5, dark: [r / 5, r / 5] }) +
  flat(oval(x - r * 0.35, y - r * 0.4, r * 0.22), P.white, 0.9);
/** A cone as children hold it. */
export const cone = (x: number, y: number, colour: string) =>
  shape(`M${x - 11},${y - 30}H${x + 11}L${x},${y}Z`, wafer, { line: 5, dark: [2, 1] }) + ball(x, y - 38, 14, colour);
const jar = at(
  -84,
  -46,
  0,
  shape("M-17,0V-36H17V0Z", "#D5F4FF", {
    line: 5,
    dark: [3, 2],
    inside: [P.red, P.yellow, P.blue, P.green, P.pink, P.purple, P.yellow]
      .map((colour, i) => at(-12 + ((i * 9) % 26), -5 - i * 3.6, i * 50, flat(box(-5, -2, 10, 4, 2), colour)))
      .join(""),
  }) + shape(box(-20, -46, 40, 12, 5), P.red, { line: 5, dark: [2, 2] }),
);
const goods =
  jar +
  shape(box(8, -62, 92, 14, 5), P.cream, { line: 5, dark: [2, 2] }) +
  cone(28, -50, P.pink) +
  cone(56, -50, cream) +
  cone(84, -50, "#8FE0C0");

/** It stood on top of a kiosk for thirty summers. Then it came down to help. */
export const iceGun: Gun = {
  shadow: 130,
  draw: (a, aim) => {
    const { angle, firing, eyes } = moodOf(a, aim, { lid: "#D08F3A", cover: 0.06 });
    const face =
      flat(oval(-32, 18, 10, 6), "#F2705E", 0.6) +
      flat(oval(38, 18, 10, 6), "#F2705E", 0.6) +
      goggle(-14, -8, 17, 19, eyes) +
      goggle(21, -8, 17, 19, eyes) +
      stroke(firing ? "M-30,-40L-6,-32M14,-32L36,-40" : "M-28,-37Q-16,-45 -5,-38M12,-38Q23,-45 34,-37", 6) +
      (firing ? shape(oval(4, 24, 12, 10), P.mouth, { line: 5, plain: true }) : stroke("M-10,18Q4,32 19,17", 6));
    const swirl =
      shape("M70,-56C104,-62 122,-38 112,-24C134,-20 138,10 118,18C122,40 100,62 70,56Z", cream, {
        dark: [8, 8],
        inside: stroke("M78,-30Q104,-24 108,-34M80,14Q112,18 118,2", 5, "#F0CFA8"),
      }) +
      shape("M108,-22C140,-26 150,4 124,16C110,12 104,-8 108,-22Z", berry, { line: 5, dark: [4, 4] }) +
      ball(146, -8, 11, P.red);
    const shot = firing
      ? shape(starPath(124, 0, a.mood === "power" ? 56 : 42, 8, 0.6), "#D5F4FF", { line: 6, plain: true }) +
        ball(172, -14, 19, berry) +
        ball(196, 20, 12, cream)
      : "";
    const machine =
      shot +
      (firing ? shape("M66,-54Q96,-30 92,0Q96,30 66,54Z", cream, { dark: [5, 5] }) : swirl) +
      shape("M72,-62Q84,-64 84,-52V52Q84,64 72,62L-112,16Q-128,0 -112,-16Z", wafer, {
        dark: [8, 10],
        light: [5, 5],
        inside:
          stroke(
            "M-110,-30L60,70M-70,-50L90,44M-20,-64L100,8M-110,30L60,-70M-70,50L90,-44M-20,64L100,-8",
            5,
            "#C98434",
          ) + flat("M62,-80H90V80H62Z", "#F7CF8A"),
      }) +
      at(-2, 0, -angle * 0.86, face);
    return inStall(
      a,
      angle,
      { colours: [P.pink, P.white], goods, legs: "M-50,-118L-34,-168M62,-118L38,-160", x: -6 },
      machine,
    );
  },
};
