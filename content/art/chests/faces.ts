// Chests are alive: they sleep in the row, wake when they are chosen, and sneeze.
import { flat, INK, oval, shape, stroke } from "../characters/shapes";

/**
 * A new mood has to be added to both tables below, or they no longer compile.
 */
export type Mood = "sleep" | "awake" | "sneeze";

/**
 * The side is -1 for the left eye and 1 for the right. Only the sneeze needs it, to mirror its
 * angles so that both points face the middle: with eyes at 19 they lie at -12 and 12.
 */
const eyes: Record<Mood, (x: number, y: number, side: number) => string> = {
  sleep: (x, y) => stroke(`M${x - 8},${y}q8,8 16,0`, 4.5),
  awake: (x, y) => flat(oval(x, y, 8, 10.5), INK) + flat(oval(x - 2, y - 4, 3.4, 4), "#FFF"),
  sneeze: (x, y, side) => stroke(`M${x + 9 * side},${y - 9}L${x - 7 * side},${y}L${x + 9 * side},${y + 9}`, 6),
};
/**
 * Mouths are centred on x = 0 and take the height of the eyes, from which they hang down.
 */
const mouths: Record<Mood, (y: number) => string> = {
  sleep: (y) => stroke(`M-5,${y + 12}q5,4 10,0`, 4),
  awake: (y) =>
    shape(`M-10,${y + 9}Q0,${y + 12} 10,${y + 9}Q9,${y + 23} 0,${y + 23}Q-9,${y + 23} -10,${y + 9}Z`, "#8C2B34", {
      line: 4,
      plain: true,
      inside: flat(oval(0, y + 23, 7, 5), "#F47C7C"),
    }),
  sneeze: (y) =>
    shape(`M-21,${y + 14}Q0,${y + 5} 21,${y + 14}Q24,${y + 42} 0,${y + 43}Q-24,${y + 42} -21,${y + 14}Z`, "#8C2B34", {
      line: 5,
      plain: true,
      inside:
        flat(oval(0, y + 43, 15, 11), "#F47C7C") + flat(`M-30,${y}H30V${y + 15}Q0,${y + 11} -30,${y + 15}Z`, "#FFF"),
    }),
};
/**
 * face() puts it 15 further out than the eye and 13 lower.
 */
const cheek = (x: number, y: number) => flat(oval(x, y, 8, 5), "#FF7F6B", 0.65);

/** Its eyes stand at this height, so far from the middle. */
export const face = (mood: Mood, y: number, gap = 21): string =>
  cheek(-gap - 15, y + 13) +
  cheek(gap + 15, y + 13) +
  eyes[mood](-gap, y, -1) +
  eyes[mood](gap, y, 1) +
  mouths[mood](y);
