// Pip's cat keeps the next reward: it sleeps on it, and waves as soon as somebody may have it.
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { circle, type Drawing } from "../svg";

const [FUR, CREAM, PINK, STRIPE] = ["#F2A248", "#FFF4DC", "#FF9C8A", "#C9702A"];

const ear = (side: number) =>
  shape(`M${side * 40},-6L${side * 37},-38Q${side * 26},-34 ${side * 13},-23Z`, FUR, {
    line: 4,
    dark: [0, 0],
    light: [2, 2],
  }) + flat(`M${side * 33},-15L${side * 32},-28L${side * 21},-21Z`, PINK);
const eyes = {
  asleep: stroke("M-27,-8Q-19,-1 -11,-8M11,-8Q19,-1 27,-8", 4),
  awake:
    flat(oval(-19, -7, 6.5, 8), INK) +
    flat(oval(19, -7, 6.5, 8), INK) +
    circle(-17, -10, 2.6, "#fff") +
    circle(21, -10, 2.6, "#fff"),
};
/** What it looks over covers it from 60 down. */
export const head = (mood: keyof typeof eyes): Drawing => ({
  svg: at(
    60,
    52,
    0,
    ear(-1) +
      ear(1) +
      shape("M-43,16Q-46,-25 0,-27Q46,-25 43,16Q30,30 0,30Q-30,30 -43,16Z", FUR, {
        line: 4,
        dark: [4, 3],
        light: [2, 2],
        inside: flat("M-18,34Q-17,2 0,-4Q17,2 18,34Z", CREAM) + stroke("M-8,-28V-20M0,-28V-17M8,-28V-20", 4, STRIPE),
      }) +
      eyes[mood] +
      flat("M-4,-2H4L0,3Z", "#E0605A"),
  ),
  w: 120,
  h: 84,
});

const paw = (x: number) =>
  at(
    x,
    12,
    0,
    shape(box(-10, -8, 20, 19, 9), CREAM, { line: 4, dark: [2, 2], light: [0, 0] }) + stroke("M-3,3V8M4,3V8", 2.6),
  );
export const paws = (): Drawing => ({ svg: paw(14) + paw(58), w: 72, h: 30 });
/** The arm that waves; it turns around its lower left end. */
export const arm = (): Drawing => ({
  svg:
    stroke("M6,56L34,30", 25) +
    stroke("M6,56L34,30", 17, FUR) +
    at(
      40,
      24,
      34,
      shape(box(-14, -15, 28, 28, 13), CREAM, { line: 4, dark: [2, 2], light: [0, 0] }) +
        flat(oval(0, 4, 5.5, 4.5), PINK) +
        flat(oval(-7, -5, 2.8), PINK) +
        flat(oval(0, -8, 2.8), PINK) +
        flat(oval(7, -5, 2.8), PINK),
    ),
  w: 74,
  h: 72,
});
