// Treasures are alive: those that nobody has yet sleep, the others look around, and a whole suit sings.
import { mouths } from "../characters/head";
import { at, flat, INK, oval, stroke } from "../characters/shapes";

export const moods = ["sleep", "awake", "sing", "wow"] as const;
export type Mood = (typeof moods)[number];

const GAP = 23;
const open =
  flat(oval(0, 0, 8.6, 11.5), INK) + flat(oval(-2, -4, 4, 4.6), "#FFF") + flat(oval(2, 6, 3.4, 2.4), "#8C5B36");
const eyes: Record<Mood, string> = {
  sleep: stroke("M-9,-1Q0,7 9,-1", 5),
  awake: open,
  sing: stroke("M-9,3Q0,-11 9,3", 5),
  wow: open,
};
const lips: Record<Mood, () => string> = {
  sleep: mouths.soft,
  awake: mouths.smile,
  sing: mouths.shout,
  wow: mouths.o,
};
const cheek = (x: number) => flat(oval(x, 13, 9, 6), "#FF6B5E", 0.5);

/** Around 0, 0, between the eyes. */
export const face = (mood: Mood): string =>
  (mood === "sleep" ? "" : cheek(-GAP - 12) + cheek(GAP + 12)) +
  at(0, 22, 0, lips[mood](), 1.05) +
  at(-GAP, 0, 0, eyes[mood]) +
  at(GAP, 0, 0, eyes[mood]);
