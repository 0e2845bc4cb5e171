import { goggle } from "../creature";
import { P } from "../palette";
import { at, box, flat, oval, shape, starPath, stroke } from "../shapes";
import { type Gun, inStall, moodOf } from "./stall";

const glass = "#5FD0C0";
const bubble = (x: number, y: number, r: number) => shape(oval(x, y, r), "#E6FFF9", { line: 4, plain: true });
const bottle = (x: number, colour: string) =>
  at(
    x,
    -44,
    0,
    shape("M-8,0V-24L-4,-34V-44H4V-34L8,-24V0Z", colour, {
      line: 4,
      dark: [2, 1],
      inside: flat("M-9,-18H9V-8H-9Z", "#FFF"),
    }),
  );
const goods =
  bottle(-92, P.red) +
  bottle(-68, P.orange) +
  bottle(-44, P.green) +
  shape(box(6, -96, 96, 40, 8), P.cream, {
    line: 5,
    plain: true,
    inside: at(54, -76, 0, stroke("M-30,0q8,-12 16,0t16,0t16,0", 6, "#2A9FD6")),
  });

/** A giant bottle of soda, shaken for years. */
export const sodaGun: Gun = {
  shadow: 130,
  draw: (a, aim) => {
    const { angle, firing, eyes } = moodOf(a, aim, { lid: "#3FA999", cover: 0.04 });
    const body =
      "M-96,-44Q-104,-50 -88,-52H18Q52,-52 74,-26L118,-20V20L74,26Q52,52 18,52H-88Q-104,50 -96,44Q-88,0 -96,-44Z";
    const face =
      flat(oval(-36, 18, 11, 7), "#F2705E", 0.6) +
      flat(oval(40, 18, 11, 7), "#F2705E", 0.6) +
      goggle(-17, -8, 18, 20, eyes) +
      goggle(21, -8, 17, 20, eyes) +
      stroke(firing ? "M-32,-40L-8,-32M14,-32L36,-40" : "M-30,-36Q-18,-44 -6,-37M12,-37Q24,-44 34,-36", 6) +
      (firing ? shape(oval(2, 26, 13, 11), P.mouth, { line: 5, plain: true }) : stroke("M-14,20Q2,36 18,20", 6));
    const fizz = firing
      ? at(
          150,
          0,
          0,
          shape(starPath(0, 0, a.mood === "power" ? 54 : 40, 8, 0.6), "#C9FFF2", { line: 6, plain: true }),
        ) +
        bubble(186, -20, 10) +
        bubble(198, 10, 14) +
        bubble(178, 26, 7)
      : shape(box(112, -25, 20, 50, 6), P.yellow, {
          dark: [2, 4],
          inside: stroke("M112,-14h20M112,0h20M112,14h20", 4, "#D98A0B"),
        });
    const machine =
      fizz +
      shape(body, glass, {
        dark: [8, 10],
        light: [5, 5],
        inside:
          flat("M-120,-60H-52V60H-120Z", "#2A9FD6") +
          flat(oval(-76, -20, 7), "#E6FFF9", 0.8) +
          flat(oval(-70, 16, 10), "#E6FFF9", 0.8) +
          flat("M40,-60H58V60H40Z", "#FFFFFF", 0.5),
      }) +
      at(-4, 0, -angle * 0.86, face);
    return inStall(
      a,
      angle,
      { colours: [P.blue, P.white], goods, legs: "M-50,-118L-30,-160M62,-118L40,-160", x: 2 },
      machine,
    );
  },
};
