import { type Act, goggle } from "../creature";
import { P } from "../palette";
import { at, blob, flat, oval, shape, stroke } from "../shapes";
import { skull } from "./catlord";

/** What tells one cat's face from another's. */
interface Coat {
  fur: string;
  /** Ears and whatever else is of another colour, on the head's own place. */
  marks: string;
  /** Share of the eyes under their lids. */
  sleepy?: number;
}
/** A cat's head around 0, 0. */
export function catHead(a: Act, { fur, marks, sleepy = 0.36 }: Coat): string {
  const eye = (s: number) =>
    goggle(4 + s * 36, 0, 24, 24, { lid: fur, cover: sleepy, tilt: -s * 13, look: [2, 6], mood: a.mood });
  const mouth =
    a.open > 0.3
      ? shape(oval(6, 46, 20, 5 + a.open * 11), P.mouth, { line: 5, plain: true })
      : stroke("M6,32V38M6,38Q-10,50 -24,40M6,38Q22,50 36,40", 5);
  return (
    at(
      0,
      232,
      0,
      shape(skull, fur, {
        dark: [10, 7],
        inside:
          marks +
          flat("M-68,-312q18,8 28,20l-28,20zM76,-312q-18,8 -28,20l28,20z", "#F7B7B0") +
          flat(oval(6, -192, 42, 24), P.cream),
      }),
    ) +
    eye(-1) +
    eye(1) +
    shape("M-5,22H17L6,33Z", "#F2705E", { line: 4, plain: true }) +
    mouth +
    stroke("M-48,30L-82,26M-48,38L-80,46M60,30L94,26M60,38L92,46", 3.5)
  );
}

const pad = blob([
  [-22, 2],
  [-14, -16],
  [8, -16],
  [20, 0],
  [12, 18],
  [-12, 18],
]);
export const paw = (x: number, y: number, fur: string, turn = 0): string =>
  at(x, y, turn, shape(pad, fur) + stroke("M-6,-9v9M5,-9v9", 4));
