/*
 * Draws a toaster-shaped gun as a string of vector markup. The goods beside it never change, so
 * they are built once at load, while draw makes everything else anew from the state and aim it is
 * given. The angle, the firing flag and the eyes come from moodOf; face, slices and lever follow
 * from them, and inStall gets the finished machine. Later strings paint over earlier ones, so the
 * order of joining is part of the picture.
 */
import { goggle } from "../creature";
import { P } from "../palette";
import { at, box, flat, oval, shape, starPath, stroke } from "../shapes";
import { type Gun, inStall, moodOf } from "./stall";

const enamel = "#F0683C";

/** A slice as it flies and as it lies: its crust up. */
export const toast = (x: number, y: number, turn: number, scale = 1) =>
  at(
    x,
    y,
    turn,
    shape("M-19,20V-4Q-27,-20 -12,-23H12Q27,-20 19,-4V20Q0,24 -19,20Z", "#C07A3A", {
      line: 5,
      dark: [3, 3],
      inside: flat("M-13,14V-5Q-18,-16 -8,-17H8Q18,-16 13,-5V14Q0,17 -13,14Z", "#FFDF9E"),
    }),
    scale,
  );
const jar = at(
  -78,
  -46,
  0,
  shape("M-17,0V-28Q-17,-34 -11,-34H11Q17,-34 17,-28V0Z", "#E0346A", {
    line: 5,
    dark: [3, 3],
    inside: flat("M-20,-22H20V-8H-20Z", P.cream),
  }) +
    shape(box(-19, -44, 38, 12, 4), P.white, {
      line: 5,
      dark: [2, 2],
      inside: flat("M-12,-46h8v20h-8zM4,-46h8v20h-8z", P.red),
    }),
);
const butter =
  shape("M0,-48L8,-72H58L62,-48Z", P.yellow, { line: 5, dark: [4, 4] }) +
  shape(box(-8, -50, 78, 9, 4), P.blue, { line: 5, plain: true });
const goods = jar + butter + toast(96, -64, 12, 0.8);

/** The toaster of a guesthouse that closed: it still gets up before everybody else. */
export const toastGun: Gun = {
  shadow: 130,
  draw: (a, aim) => {
    const { angle, firing, eyes } = moodOf(a, aim, { lid: "#C4482A", cover: 0.02 });
    const face =
      flat(oval(-36, 20, 11, 7), "#FFB199", 0.8) +
      flat(oval(40, 18, 11, 7), "#FFB199", 0.8) +
      goggle(-17, -10, 19, 21, eyes) +
      goggle(22, -11, 18, 21, eyes) +
      stroke(firing ? "M-34,-46L-8,-37M16,-37L40,-48" : "M-32,-42Q-19,-51 -6,-43M12,-43Q25,-52 38,-44", 7) +
      (firing
        ? shape(oval(4, 27, 17, 13), P.mouth, { line: 5, plain: true, inside: flat(oval(6, 38, 12, 7), P.tongue) })
        : shape("M-18,20Q4,26 28,18Q26,40 5,40Q-15,40 -18,20Z", P.mouth, {
            line: 5,
            plain: true,
            inside: flat("M-22,14H32V26Q5,30 -22,26Z", "#FFF"),
          }));
    // At rest the slices lie turned by 90 with their centres at x 98, so the body, which ends at x
    // 100 and is painted later, hides their lower halves. Firing moves them out to 150 and 176 and
    // adds a burst, of radius 52 for the power mood and 38 otherwise.
    const slices = firing
      ? toast(150, -26, 70) +
        toast(176, 24, 110) +
        shape(starPath(106, 0, a.mood === "power" ? 52 : 38, 7, 0.5), "#FFE27A", { line: 6, plain: true })
      : toast(98, -24, 90) + toast(98, 24, 90);
    // The arm and its knob share this height: recoil above 0.5 puts them at -34, anything else,
    // 0.5 included, at 12.
    const lever = a.recoil > 0.5 ? -34 : 12;
    // Slices and lever come before the body so that it covers their inner ends. The face comes
    // last and turns against the aim by 0.86 of it: an angle of 50 gives it -43.
    const machine =
      slices +
      stroke(`M-92,${lever}H-114`, 13) +
      stroke(`M-92,${lever}H-114`, 5, P.steel) +
      shape(box(-126, lever - 13, 18, 26, 7), P.black, { line: 5, dark: [2, 3] }) +
      shape("M-94,-30Q-94,-62 -62,-62H70Q100,-62 100,-34V34Q100,62 70,62H-62Q-94,62 -94,30Z", enamel, {
        dark: [9, 10],
        light: [5, 5],
        inside: flat("M72,-70H110V70H72Z", P.steel) + flat("M-74,-70H-62V70H-74Z", P.cream),
      }) +
      stroke("M93,-42V-8M93,8V42", 10) +
      at(-8, 0, -angle * 0.86, face);
    return inStall(
      a,
      angle,
      { colours: [P.orange, P.cream], goods, legs: "M-50,-118L-30,-160M62,-118L40,-160", x: 2 },
      machine,
    );
  },
};
